import { FIREBASE, LOCAL_SERVICES } from 'app/config/build-config'
import { initializeApp } from 'firebase/app'
import { connectAuthEmulator, initializeAuth } from 'firebase/auth'
import { forceWebSockets } from 'firebase/database'
import { persistence } from './persistence'

/** Where the local server stands in for the service; empty with the real one. */
export const LOCAL = FIREBASE.apiKey ? '' : LOCAL_SERVICES

export const app = initializeApp(LOCAL ? { apiKey: 'local', projectId: 'local', appId: 'local' } : FIREBASE)
export const auth = initializeAuth(app, { persistence })
if (LOCAL) connectAuthEmulator(auth, LOCAL, { disableWarnings: true })

// A client that once fell back to long polling stays there, even when the server is back.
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
