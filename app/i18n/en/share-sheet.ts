export const shareSheet = {
  searchFriends: 'Search friends',
  sendAsDirect: 'Send as a direct message:',
  noMessages: 'No messages to show',
  sharingError: 'Oops! Something went wrong sharing this content',
  commentPlaceholder: 'Add a comment...',
}
