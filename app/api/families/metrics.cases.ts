import type { Cases } from '../testing/cases'
import type { metrics } from './metrics'

export const metricsCases: Cases<typeof metrics> = {
  recordMetrics: {
    args: [[{ kind: 'k', data: {} }]],
    asks: 'POST /metrics',
    sends: { metrics: [{ kind: 'k', data: {} }] },
  },
  recordMetric: {
    args: ['DidNativeShare', { url: 'u' }],
    asks: 'POST /metrics',
    sends: { metrics: [{ kind: 'DidNativeShare', data: { url: 'u' } }] },
  },
}
