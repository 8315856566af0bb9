/** What the other players have chosen for their pictures. */
export const PORTRAITS = [
  'fox',
  'panda',
  'frog',
  'cat-face',
  'dog-face',
  'lion',
  'koala',
  'rabbit-face',
  'owl',
  'tiger-face',
  'hamster',
  'unicorn',
  'bear',
  'penguin',
  'raccoon',
  'pig-face',
  'sunflower',
  'monkey-face',
  'octopus',
  'strawberry',
  'wolf',
  'mushroom',
  'spouting-whale',
]

export const portraitPath = (name: string) => `res/icon/head/${name}.png`
