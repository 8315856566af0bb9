/** Edges and places may be freed with null; everything else is absent when it has its default. */
type Edge = number | null

export type Align = 'left' | 'center' | 'right'
export type Valign = 'top' | 'middle' | 'bottom'
export type Direction = 'x' | 'y' | 'both' | 'none'
export type Touch = 'auto' | 'solid' | 'through' | 'none'
export type Numbers4 = [number, number, number, number]
export interface Shadow {
  color: string
  blur: number
  x: number
  y: number
}

/** What every node of a scene file may say. */
export interface NodeProps {
  /** The view's member for the node; within a list's cell it is one of the cell. */
  var?: string
  name?: string
  x?: number
  y?: number
  width?: number
  height?: number
  scaleX?: number
  scaleY?: number
  rotation?: number
  skewX?: number
  skewY?: number
  pivotX?: number
  pivotY?: number
  anchorX?: number
  anchorY?: number
  alpha?: number
  visible?: boolean
  depth?: number
  left?: Edge
  right?: Edge
  top?: Edge
  bottom?: Edge
  centerX?: Edge
  centerY?: Edge
  touch?: Touch
  hitRect?: Numbers4
  gray?: boolean
  clip?: boolean | Numbers4
  cached?: boolean
  children?: SceneNode[]
}

export interface TextProps {
  text?: string
  font?: string
  size?: number
  color?: string
  bold?: boolean
  italic?: boolean
  stroke?: number
  strokeColor?: string
  shadow?: Shadow
  align?: Align
  valign?: Valign
  wrap?: boolean
  leading?: number
  overflow?: 'show' | 'clip' | 'scroll'
}

interface PictureProps {
  skin?: string
  /** "top,right,bottom,left" in picture pixels. */
  slice?: string
}

export interface PlainNode extends NodeProps {
  type: 'node' | 'box'
}
export interface LineBoxNode extends NodeProps {
  type: 'hbox' | 'vbox'
  space?: number
  align?: 'start' | 'middle' | 'end'
}
export interface PictureNode extends NodeProps, PictureProps {
  type: 'picture'
}
export interface ProgressNode extends NodeProps, PictureProps {
  type: 'progress'
  barSkin?: string
  barSlice?: string
  inset?: [number, number]
  value?: number
}
export interface LabelNode extends NodeProps, TextProps {
  type: 'label'
}
export interface RichTextNode extends NodeProps {
  type: 'richText'
  markup?: string
  leading?: number
  lineHeight?: number
  align?: Align
  valign?: Valign
  wrap?: boolean
  bold?: boolean
}
export interface InputNode extends NodeProps, TextProps {
  type: 'input'
  prompt?: string
  promptColor?: string
  maxChars?: number
  allow?: string
  multiline?: boolean
  /** Shows dots in place of the letters. */
  masked?: boolean
}
export interface ButtonNode extends NodeProps, PictureProps {
  type: 'button'
  label?: string
  labelSize?: number
  labelColor?: string
  labelStroke?: number
  labelStrokeColor?: string
  labelBold?: boolean
  disabled?: boolean
}
export interface PanelNode extends NodeProps {
  type: 'panel'
  direction?: Direction
  elastic?: boolean
}
export interface ListNode extends NodeProps {
  type: 'list'
  direction?: Exclude<Direction, 'both'>
  elastic?: boolean
  columns?: number
  rows?: number
  spaceX?: number
  spaceY?: number
  cell?: SceneNode
  selectable?: boolean
  sliced?: boolean
}

/** The data of a scene file "UI/X.json"; its root is the view. */
export type SceneNode =
  | PlainNode
  | LineBoxNode
  | PictureNode
  | ProgressNode
  | LabelNode
  | RichTextNode
  | InputNode
  | ButtonNode
  | PanelNode
  | ListNode
