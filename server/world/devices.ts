import type { WebSocket } from 'ws'
import { part } from './world'

/** Registered push tokens, with the signed-in user's id. */
export const devices = part(() => new Map<string, string>())

/** Sockets of open apps by push token. */
export const openDevices = part(() => new Map<string, WebSocket>())
