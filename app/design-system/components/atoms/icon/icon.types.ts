/** A picture on a grid of 24 by 24, drawn in `fill` (black when absent) unless it is tinted. */
export type IconPicture = {
  d: string
  fill?: string
  /** Only the path's edge is drawn. */
  outline?: true
}

export type IconSet = Record<string, IconPicture>
