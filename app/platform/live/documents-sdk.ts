import { connectFirestoreEmulator, doc, getFirestore, onSnapshot } from 'firebase/firestore'
import { app, LOCAL } from './sdk'

const documents = getFirestore(app)
if (LOCAL) {
  const { hostname, port } = new URL(LOCAL)
  connectFirestoreEmulator(documents, hostname, Number(port) || 80)
}

export const watch = (path: string, listener: (fields: Record<string, unknown> | undefined) => void) =>
  onSnapshot(
    doc(documents, path),
    (snapshot) => listener(snapshot.data()),
    () => {},
  )
