import type { Http } from '../http'

/** Counters on the server; the first one is sent by the web preview. */
export const MetricKinds = {
  WebPreviewDownloadClicked: 'WebPreviewDownloadClicked',
  HandleDynamicLink: 'HandleDynamicLink',
  DidNativeShare: 'DidNativeShare',
} as const

interface Metric {
  kind: keyof typeof MetricKinds
  data: Record<string, string>
}

export const metrics = ({ post }: Http) => {
  const recordMetrics = (metrics: Metric[]) => post('/metrics', { metrics })
  return {
    recordMetrics,
    recordMetric: (kind: Metric['kind'], data: Metric['data']) => recordMetrics([{ kind, data }]),
  }
}
