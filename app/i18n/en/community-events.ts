export const communityEvents = {
  current: 'Current',
  past: 'Past',
  upcoming: 'Upcoming',
  ended: 'Ended',
  ongoing: 'Ongoing',
  currentEventsEmpty: 'No current events',
  upcomingEventsEmpty: 'No upcoming events',
  pastEvents: 'Past Events',
  unpublished: 'Unpublished',
}
