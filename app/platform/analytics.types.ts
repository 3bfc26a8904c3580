type EventPayload = Record<string, string | number | boolean | null | undefined>
export type AnalyticsEvent = string | { name: string; payload?: EventPayload }

/** Named events for the product-analytics service. No call fails or waits, and none may carry a token. */
export interface Analytics {
  heapInit(projectId: string): void
  trackHeapEvent(event: AnalyticsEvent): void
  /** The names of the open route of each navigator, joined by "::". */
  trackScreenView(path: string): void
  heapSetUser(user: { id: string; username: string }): void
  heapResetUser(): void
  heapAddEventProperty(properties: Record<string, string>): void
}
