/** Below it a room is quiet, though never silent. */
const QUIET = 0.02

/** How loud a sound is at the moment, from 0 to 1. */
export function createMeter(context: AudioContext, stream: MediaStream) {
  const analyser = context.createAnalyser()
  analyser.fftSize = 8192 // the last sixth of a second, so that hardly a sound falls between two reports
  const samples = new Float32Array(analyser.fftSize)
  context.createMediaStreamSource(stream).connect(analyser)
  return () => {
    analyser.getFloatTimeDomainData(samples)
    const peak = samples.reduce((top, sample) => Math.max(top, Math.abs(sample)), 0)
    return peak < QUIET ? 0 : Math.min(1, peak)
  }
}
