/** Changes one entry of a list that the server has sent. An index outside it is ignored, so that it gets no holes. */
export function Replace<T>(list: T[] | undefined, index: number, value: T): void {
  if (list && index in list) list[index] = value
}
