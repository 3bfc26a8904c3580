import type { World } from '../world/world'
import type { PictureKind } from './draw-picture'

/** URL of a generated picture, always the same for an id. */
export const pictureUrl = (world: World, kind: PictureKind, id: string) =>
  `${world.url}/pictures/${kind}/${encodeURIComponent(id)}`

/** Descriptions of pictures by URL, for screen readers. */
export const namePictures = (world: World, named: (readonly [kind: PictureKind, id: string, name?: string])[]) =>
  Object.fromEntries(named.map(([kind, id, name = id]) => [pictureUrl(world, kind, id), name]))

/** Darkens a course, a banner or an event's picture, as a background for white text. */
export const darkened = (url: string) => `${url}?dark=true`
