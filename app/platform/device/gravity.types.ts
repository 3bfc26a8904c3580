/** Gravity along two of the device's axes, in g: upright, x is 0 and y is -1. */
export interface Pull {
  x: number
  y: number
}

export interface Gravity {
  /** Calls back ten times a second; never without a sensor. */
  onGravity(listener: (pull: Pull) => void): () => void
}
