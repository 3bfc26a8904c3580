import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import type { Platform } from '../packages'
import type { Route } from './network'

/** The native half of React Native's `Image`. */
export const createPictures = (platform: Platform, route: Route) => ({
  async getSize(address: string) {
    const isFile = address.startsWith('file:')
    const picture = isFile ? fileURLToPath(address) : await (await fetch(route(address))).arrayBuffer()
    const { width, height } = await sharp(picture).metadata()
    return platform === 'ios' ? [width, height] : { width, height }
  },
})
