import type { FirebaseApp } from 'firebase/app'
import { connectFirestoreEmulator, doc, type Firestore, getFirestore, onSnapshot } from 'firebase/firestore'

let documents: Firestore | undefined

function open(app: FirebaseApp, localServer: string) {
  const opened = getFirestore(app)
  if (localServer) {
    const { hostname, port } = new URL(localServer)
    connectFirestoreEmulator(opened, hostname, Number(port) || 80)
  }
  return opened
}

/** `app` is a parameter because importing it would add its whole module to the first bundle. */
export const watch = (
  { app, LOCAL }: { app: FirebaseApp; LOCAL: string },
  path: string,
  listener: (fields: Record<string, unknown> | undefined) => void,
) => {
  documents ??= open(app, LOCAL)
  return onSnapshot(
    doc(documents, path),
    (snapshot) => listener(snapshot.data()),
    () => {},
  )
}
