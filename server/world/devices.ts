import type { WebSocket } from 'ws'
import { part } from './world'

/** Registered push tokens, each with the token of the session that it belongs to and ends with. */
export const devices = part(() => new Map<string, string>())

/** Sockets of open apps by push token. */
export const openDevices = part(() => new Map<string, WebSocket>())
