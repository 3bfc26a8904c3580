import type { Page, WebSocketRoute } from '@playwright/test'

export interface Heard {
  connections: RTCPeerConnection[]
  microphones: MediaStreamTrack[]
}

/** Call it before opening the page: records the browser's own audio state, independent of the app's. */
export const listenIn = (page: Page) =>
  page.addInitScript(() => {
    const heard: Heard = { connections: [], microphones: [] }
    const { mediaDevices } = navigator
    if (!mediaDevices) return // on an empty page
    const open = mediaDevices.getUserMedia.bind(mediaDevices)
    mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted)
      heard.microphones.push(...stream.getTracks())
      return stream
    }
    globalThis.RTCPeerConnection = new Proxy(RTCPeerConnection, {
      construct(Connection, options) {
        const connection = new Connection(...options)
        heard.connections.push(connection)
        return connection
      },
    })
    Object.assign(globalThis, { heard })
  })

/** The number of others heard within 1.5 seconds: the fake microphone beeps once a second. */
export const countVoices = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const { connections } = (globalThis as unknown as { heard: Heard }).heard
    const measure = async (connection: RTCPeerConnection) => {
      const reports = [...(await connection.getStats()).values()]
      return reports.find(({ type }) => type === 'inbound-rtp')?.totalAudioEnergy ?? 0
    }
    const before = await Promise.all(connections.map(measure))
    await new Promise((resolve) => setTimeout(resolve, 1500))
    const after = await Promise.all(connections.map(measure))
    return after.filter((energy, index) => energy - (before[index] ?? 0) > 0.001).length
  })

export const isMicrophoneOpen = (page: Page) =>
  page.evaluate(() =>
    (globalThis as unknown as { heard: Heard }).heard.microphones.some(({ readyState }) => readyState === 'live'),
  )

/** Ends the microphone as browsers do when its device is gone. */
export const unplugMicrophone = (page: Page) =>
  page.evaluate(() => {
    for (const track of (globalThis as unknown as { heard: Heard }).heard.microphones) {
      track.stop()
      track.dispatchEvent(new Event('ended'))
    }
  })

/** Replaces the fake microphone, whose beeps are too short to count as talking, by a continuous sound. */
export const talk = (page: Page) =>
  page.evaluate(() => {
    const { mediaDevices } = navigator
    const open = mediaDevices.getUserMedia.bind(mediaDevices)
    mediaDevices.getUserMedia = async (wanted) => {
      const [track] = (await open(wanted)).getTracks()
      const context = new AudioContext()
      const voice = context.createOscillator()
      const outlet = context.createMediaStreamDestination()
      voice.connect(outlet)
      voice.start()
      const [sound] = outlet.stream.getTracks()
      // Ending the sound ends the microphone.
      if (sound && track) sound.stop = () => track.stop()
      return outlet.stream
    }
  })

/** Call it before opening the page. The returned function blocks or unblocks its voice or push sockets. */
export async function makeBreakable(page: Page, path = /\/voice$/) {
  const lines = new Set<[WebSocketRoute, WebSocketRoute]>()
  let isCut = false
  await page.routeWebSocket(path, (line) => {
    if (isCut) void line.close()
    else lines.add([line, line.connectToServer()])
  })
  return async (cut: boolean) => {
    isCut = cut
    for (const ends of cut ? lines : []) for (const end of ends) await end.close()
  }
}
