import { FIREBASE, LOCAL_SERVICES } from 'app/config/build-config'
import { initializeApp } from 'firebase/app'
import { connectAuthEmulator, initializeAuth } from 'firebase/auth'
import { forceWebSockets } from 'firebase/database'
import { persistence } from './persistence'

/** The local server's address when it replaces the service; empty otherwise. */
export const LOCAL = FIREBASE.apiKey ? '' : LOCAL_SERVICES

export const app = initializeApp(LOCAL ? { apiKey: 'local', projectId: 'local', appId: 'local' } : FIREBASE)
export const auth = initializeAuth(app, { persistence })
if (LOCAL) connectAuthEmulator(auth, LOCAL, { disableWarnings: true })

// After one fallback to long polling the client would never return to sockets.
forceWebSockets()

export { signInWithCustomToken, signOut } from 'firebase/auth'
export {
  endAt,
  get,
  getDatabase,
  goOnline,
  limitToLast,
  onChildAdded,
  onChildChanged,
  onDisconnect,
  onValue,
  orderByChild,
  query,
  ref,
  set,
  startAt,
} from 'firebase/database'
