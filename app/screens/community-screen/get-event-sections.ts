import type { Event } from 'app/models/event-store/event'

const startOf = ({ start_timestamp }: Event) => start_timestamp?.getTime() ?? 0
const endOf = ({ end_timestamp, finalized_at }: Event) => (end_timestamp ?? new Date(finalized_at ?? 0)).getTime()

/** Groups a community's events; the published ones are sorted, nearest first. */
export function getEventSections(events: readonly Event[]) {
  const published = events.filter((event) => event.published)
  return {
    unpublished: events.filter((event) => !event.published),
    current: published.filter((event) => event.hasStarted && !event.hasEnded).sort((a, b) => startOf(b) - startOf(a)),
    upcoming: published.filter((event) => !event.hasStarted).sort((a, b) => startOf(a) - startOf(b)),
    past: published.filter((event) => event.hasEnded).sort((a, b) => endOf(b) - endOf(a)),
  }
}
