export const communtityEventsScreen = {
  noEvents: '',
}
