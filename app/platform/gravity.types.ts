/** How the device is pulled along two of its edges, in g: held upright, x is 0 and y is -1. */
export interface Pull {
  x: number
  y: number
}

export interface Gravity {
  /** Calls back ten times a second; never on a device that cannot tell. */
  onGravity(listener: (pull: Pull) => void): () => void
}
