export const homeTabs = {
  home: 'Home',
  discover: 'Discover',
  events: 'Events',
  messages: 'Messages',
  profile: 'Profile',
}
