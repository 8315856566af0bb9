/** What the pictures and the scenes of the themes agree on. */
export const WIDTH = 674
export const DAY_CARD = { width: 176, height: 520 }

/** Of a tab's page: its height, that of its banner and of the draw's stage, and where the role's feet stand. */
const IN_WINDOW = { height: 994, banner: 250, stage: 690, feet: 560 }
const FULL_SCREEN = { height: 1120, banner: 350, stage: 816, feet: 650 }

/** The first two themes have a window; all later ones fill the screen. */
export const hasWindow = (theme: number): boolean => theme <= 2
export const pageOf = (theme: number) => (hasWindow(theme) ? IN_WINDOW : FULL_SCREEN)
export const pictureOf = (theme: number, name: string): string => `res/icon/activity_theme_${theme}/${name}.png`

export type Tab = 'task' | 'gift' | 'login' | 'draw'
