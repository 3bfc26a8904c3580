export const home = {
  homeTabs: {
    home: 'Home',
    discover: 'Discover',
    events: 'Events',
    messages: 'Messages',
    profile: 'Profile',
  },

  homeScreen: {
    featured: 'FEATURED CONTENT',
    lfgBeacons: 'LFG BEACONS',
    friendActivity: 'ACTIVE LOBBIES',
    patchNotes: 'PATCH NOTES',
    content: 'CONTENT',
    loadMore: 'Load more {{smile}}',
    today: 'TODAY',
    viewResult: 'View Result',
    upcoming: 'UPCOMING',
    greeting: 'Good to see you, {{name}}!',
    gatherFriends: 'Gather your friends',
    feedbackReceived: 'Feedback Received',
    feedbackThanks:
      'Thank you for taking the time to\nprovide feedback! Input from people\nlike you is the best way for us to\ncreate an amazing experience. ',
    leaderWantsToPlay: '{{leader}} wants to play {{game}} - {{matchTypes}}',
    joinOrLeave: 'Would you like to find players with them or leave the lobby.',
    leaveLobby: 'Leave Lobby',
  },
}
