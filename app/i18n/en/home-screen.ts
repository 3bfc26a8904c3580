export const homeScreen = {
  featured: 'FEATURED CONTENT',
  lfgBeacons: 'LFG BEACONS',
  friendActivity: 'ACTIVE LOBBIES',
  patchNotes: 'PATCH NOTES',
  content: 'CONTENT',
  loadMore: 'Load more {{smile}}',
  today: 'TODAY',
  viewResult: 'View Result',
  upcoming: 'UPCOMING',
  feedbackReceived: 'Feedback Received',
  feedbackThanks:
    'Thank you for taking the time to\nprovide feedback! Input from people\nlike you is the best way for us to\ncreate an amazing experience. ',
  leaderWantsToPlay: '{{leader}} wants to {{game}} - {{matchTypes}}',
  joinOrLeave: 'Would you like to find players with them or leave the lobby.',
  leaveLobby: 'Leave Lobby',
}
