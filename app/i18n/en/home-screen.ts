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
}
