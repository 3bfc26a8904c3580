type EventPayload = Record<string, string | number | boolean | null | undefined>
export type AnalyticsEvent = string | { name: string; payload?: EventPayload }

/** Named events for the product-analytics service. They never fail or block, and must not contain tokens. */
export interface Analytics {
  heapInit(projectId: string): void
  trackHeapEvent(event: AnalyticsEvent): void
  /** Active route names of all navigators, joined by "::". */
  trackScreenView(path: string): void
  heapSetUser(user: { id: string; username: string }): void
  heapResetUser(): void
  heapAddEventProperty(properties: Record<string, string>): void
  /** For Firebase's own usage statistics. May reject. */
  setAudienceUser(user: { id: string; username: string; admin: boolean } | null): Promise<void>
}
