import type { World } from '../world/world'
import type { PictureKind } from './draw-picture'

/** A made-up picture for whatever has that id: always the same one. */
export const pictureUrl = (world: World, kind: PictureKind, id: string) =>
  `${world.url}/pictures/${kind}/${encodeURIComponent(id)}`
