import { randomUUID } from 'node:crypto'
import type { ReportPayload } from 'app/api/records/community-settings'
import { part, type World } from './world'

export interface Report extends ReportPayload {
  id: string
  reporter_user_id: string
  target: { type: 'user' | 'media' | 'comment' | 'community'; id: string }
  created_at: number
}

export const reports = part((): Report[] => [])

export function addReport(world: World, given: Omit<Report, 'id' | 'created_at'>) {
  reports(world).push({ ...given, id: randomUUID(), created_at: Date.now() })
}
