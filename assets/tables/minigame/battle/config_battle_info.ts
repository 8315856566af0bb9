import word_flights from './word_flights'

type Place = readonly [x: number, y: number]

/** Where the feet of one side stand, the role first, then two pets and three more. */
const places: Place[] = [
  [240, 930],
  [134, 792],
  [138, 1074],
  [322, 848],
  [322, 1030],
  [100, 936],
]
const WIDTH = 750

/** A jolt that fades: each way half as far as the one before. */
const shake = (reach: number, step: number) =>
  [
    [-1, 0.4],
    [0.7, -0.5],
    [-0.4, 0.25],
    [0.2, -0.1],
    [0, 0],
  ].map(([x, y]) => ({ duration: step, props: { x: Math.round(x! * reach), y: Math.round(y! * reach) } }))

export default {
  /** Figures look to the left; the player's side is mirrored. */
  station: [
    ...places.map(([x, y]) => ({ x, y, skew: 180 })),
    ...places.map(([x, y]) => ({ x: WIDTH - x, y, skew: 0 })),
  ],
  /** Design units a second. */
  move_speed: 1300,
  model_scale: 0.58,
  pet_scale: 0.58,
  auto_close_result_cd_sec: 10,
  crit_shock_screen_label_list: shake(18, 45),
  normal_shock_screen_label_list: shake(5, 35),
  ...word_flights,
}
