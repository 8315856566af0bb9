import type { Protocal } from './Protocal'

/** Reads as many entries as the message still holds, whatever its count says. */
export function ReadEach<T>(protocal: Protocal, count: number, read: () => T): T[] {
  const list: T[] = []
  while (list.length < count && protocal.BytesLeft() > 0) list.push(read())
  return list
}

/** The same for records that read themselves. */
export function ReadList<T>(
  protocal: Protocal,
  count: number,
  Record: new () => { ReadFromProtocal(protocal: Protocal): T },
): T[] {
  return ReadEach(protocal, count, () => new Record().ReadFromProtocal(protocal))
}

/** For lists of a fixed length, which travel without a count. */
export const Times = <T>(count: number, read: () => T): T[] => Array.from({ length: count }, read)

export const ReadInt = (protocal: Protocal): number => protocal.ReadFMT('i')[0]
