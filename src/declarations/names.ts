export const MAX_NAME_LENGTH = 12

const CHINESE = /[\u4e00-\u9fa5]/g
/** Texts take these for markup or for the end of a notice's number; the rest can't be seen. */
const RESERVED = /[<>{}#|&\p{C}]/u

/** How much room a name takes: a Chinese character counts twice. */
export const NameLength = (name: string): number => name.length + (name.match(CHINESE)?.length ?? 0)

export const HasReservedCharacter = (name: string): boolean => RESERVED.test(name)
