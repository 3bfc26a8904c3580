/** Below it counts as silence. */
const QUIET = 0.02

/** The current volume of a stream, from 0 to 1. */
export function createMeter(context: AudioContext, stream: MediaStream) {
  const analyser = context.createAnalyser()
  analyser.fftSize = 8192 // the last sixth of a second, to leave hardly a gap between two reports
  const samples = new Float32Array(analyser.fftSize)
  context.createMediaStreamSource(stream).connect(analyser)
  return () => {
    analyser.getFloatTimeDomainData(samples)
    const peak = samples.reduce((top, sample) => Math.max(top, Math.abs(sample)), 0)
    return peak < QUIET ? 0 : Math.min(1, peak)
  }
}
