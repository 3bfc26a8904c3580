export const communtityEventsScreen = {
  noEvents: 'No events to show',
}
