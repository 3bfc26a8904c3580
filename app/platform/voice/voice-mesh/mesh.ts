import { createMeter, type Meter } from './meter'

/** WebRTC signalling between two pages. */
export interface Signal {
  sdp?: RTCSessionDescriptionInit
  ice?: RTCIceCandidateInit
}

interface Peer {
  connection: RTCPeerConnection
  audio: HTMLAudioElement
  /** Set once the peer's audio arrives. */
  meter?: Meter
}

/** A WebRTC mesh: sends the microphone to each member, and plays theirs. */
export function createMesh(microphone: MediaStream, tell: (name: string, signal: Signal) => void) {
  const context = new AudioContext()
  const peers = new Map<string, Peer>()
  let ownMeter = createMeter(context, microphone)
  /** Kept also for members who have not connected yet. */
  const volumes = new Map<string, number>()
  let isDeaf = false
  /** TURN servers, if the server names any. All sound goes through them: direct connections reveal network addresses. */
  let relays: RTCIceServer[] = []

  const drop = (name: string) => {
    const peer = peers.get(name)
    if (!peer) return
    peers.delete(name)
    peer.connection.close()
    peer.audio.srcObject = null
    peer.meter?.close()
  }

  const meet = (name: string) => {
    drop(name)
    const connection = new RTCPeerConnection(relays.length ? { iceServers: relays, iceTransportPolicy: 'relay' } : {})
    const peer: Peer = { connection, audio: new Audio() }
    peer.audio.muted = isDeaf
    peer.audio.volume = volumes.get(name) ?? 1
    peers.set(name, peer)
    for (const track of microphone.getTracks()) connection.addTrack(track, microphone)
    connection.onicecandidate = ({ candidate }) => candidate && tell(name, { ice: candidate })
    connection.ontrack = ({ streams: [stream] }) => {
      if (!stream) return
      peer.audio.srcObject = stream // even the meter needs an element that plays the sound
      peer.audio.play().catch(() => {}) // rejects when the peer leaves at once
      peer.meter = createMeter(context, stream)
    }
    return connection
  }

  const describe = async (name: string, connection: RTCPeerConnection) => {
    await connection.setLocalDescription()
    tell(name, { sdp: connection.localDescription ?? undefined })
  }

  return {
    drop,
    /** The newcomer calls everybody, to avoid two offers at once. */
    call: (name: string) => describe(name, meet(name)),
    async receive(name: string, { sdp, ice }: Signal) {
      const connection = sdp?.type === 'offer' ? meet(name) : peers.get(name)?.connection
      if (ice) await connection?.addIceCandidate(ice)
      if (sdp) await connection?.setRemoteDescription(sdp)
      if (connection && sdp?.type === 'offer') await describe(name, connection)
    },
    /** For connections made afterwards. */
    setRelays(servers: RTCIceServer[]) {
      relays = servers
    },
    replaceMicrophone(next: MediaStream) {
      microphone = next
      ownMeter.close()
      ownMeter = createMeter(context, next)
      const [track = null] = next.getTracks()
      for (const { connection } of peers.values())
        for (const sender of connection.getSenders()) void sender.replaceTrack(track)
    },
    getOwnLevel: () => ownMeter.getLevel(),
    getLevels: () => [...peers].map(([name, { meter }]) => ({ name, level: meter?.getLevel() ?? 0 })),
    muteOthers(isMuted: boolean) {
      isDeaf = isMuted
      for (const { audio } of peers.values()) audio.muted = isMuted
    },
    setVolume(name: string, volume: number) {
      volumes.set(name, volume)
      const peer = peers.get(name)
      if (peer) peer.audio.volume = volume
    },
    close() {
      for (const name of [...peers.keys()]) drop(name)
      void context.close()
    },
  }
}

export type Mesh = ReturnType<typeof createMesh>
