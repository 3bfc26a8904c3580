import type { WebSocket } from 'ws'
import { stateSlice } from './world'

/** Registered push tokens, each with the token of the session that it belongs to and ends with. */
export const devices = stateSlice(() => new Map<string, string>())

/** Sockets of open apps by push token. */
export const openDevices = stateSlice(() => new Map<string, WebSocket>())
