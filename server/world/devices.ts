import type { WebSocket } from 'ws'
import { part } from './world'

/** Push tokens that an app has registered, with the id of the person who is signed in there. */
export const devices = part(() => new Map<string, string>())

/** The open apps by their push token. */
export const openDevices = part(() => new Map<string, WebSocket>())
