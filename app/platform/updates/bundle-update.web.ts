import { LOCAL_SERVICES } from 'app/config/build-config'
import { wait } from 'app/utils/wait'
import { getLastUse } from '../lifecycle/last-use'
import { restartApp } from '../lifecycle/restart-app'
import { readText, writeText } from '../storage/key-value'
import type { BundleUpdate } from './bundle-update.types'

const INSTALLED_KEY = 'installed-bundle'

/** What was downloaded runs from the next start on. */
const running = readText(INSTALLED_KEY) ?? ''

const forever = new Promise<never>(() => {})

/** The timeout of a check: the app may be covered until the response arrives. */
const CHECK_MILLIS = 10_000

async function ask(path: string, signal?: AbortSignal) {
  const answer = await fetch(LOCAL_SERVICES + path, { signal })
  if (!answer.ok) throw new Error(`The update service answered ${answer.status}`)
  return answer
}

const check = () => ask('/bundle', AbortSignal.timeout(CHECK_MILLIS))

/** Reloading the page is the update; the download is only simulated. */
export const { syncBundle, getBundleLabel }: BundleUpdate = {
  async syncBundle({ onStatus, onProgress, mayInstall }) {
    onStatus('CHECKING_FOR_UPDATE')
    const { label }: { label: string } = await (await check()).json()
    if (!label || label === running) return onStatus('UP_TO_DATE')

    onStatus('DOWNLOADING_PACKAGE')
    const { body, headers } = await ask(`/bundle/${encodeURIComponent(label)}`)
    const reader = body?.getReader()
    const total = Number(headers.get('content-length'))
    let received = 0
    for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
      received += piece.value.length
      onProgress(received / total)
    }
    writeText(INSTALLED_KEY, label)

    let askedAt: number
    do {
      await mayInstall()
      askedAt = Date.now()
      await check() // without a network the page would not come back
    } while (getLastUse() > askedAt)
    onStatus('INSTALLING_UPDATE')
    await wait(1000)
    restartApp()
    return forever
  },
  getBundleLabel: () => running,
}
