import axios from 'axios'
import type { Transport } from './transport.types'

const client = axios.create({
  responseType: 'json',
  // Success without JSON is a success: many a server says "OK" in plain text.
  transitional: { silentJSONParsing: true, clarifyTimeoutError: true },
})

export const transport: Transport = async (exchange) => {
  const { status, data, headers } = await client.request(exchange)
  return { status, data, date: headers.date }
}
