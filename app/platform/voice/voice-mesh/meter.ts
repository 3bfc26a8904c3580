/** Levels below this count as silence. */
const QUIET = 0.02

/** Measures the volume of a stream. Close it, since a running context keeps whatever is connected. */
export function createMeter(context: AudioContext, stream: MediaStream) {
  const analyser = context.createAnalyser()
  analyser.fftSize = 8192 // the last sixth of a second, to leave hardly a gap between two reports
  const samples = new Float32Array(analyser.fftSize)
  const source = context.createMediaStreamSource(stream)
  source.connect(analyser)
  return {
    /** From 0 to 1. */
    getLevel() {
      analyser.getFloatTimeDomainData(samples)
      const peak = samples.reduce((top, sample) => Math.max(top, Math.abs(sample)), 0)
      return peak < QUIET ? 0 : Math.min(1, peak)
    },
    close: () => source.disconnect(),
  }
}

export type Meter = ReturnType<typeof createMeter>
