export const communityEvents = {
  current: 'Current',
  past: 'Past',
  upcoming: 'Upcoming',
  ended: '',
  ongoing: 'Ongoing',
  currentEventsEmpty: 'No current events',
  upcomingEventsEmpty: 'No upcoming events',
  pastEvents: 'Past Events',
  unpublished: 'Unpublished',
}
