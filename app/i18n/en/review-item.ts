export const reviewItem = {
  reportedFor: '{{reporterUser}} reported {{reportedUser}} for {{reason}}',
  taggedPost: '{{username}} tagged {{communityName}} in their post',
  takeAction: 'Take Action',
  description: 'Description',
}
