import { DOWNLOAD_URL } from 'app/config/build-config'

export const inviteFriends = {
  inviteYourFriends: 'Invite Your\nFriends',
  inviteYourFriendsSubtitle:
    'Let’s expand the Tolva community!\nInvite your friends - form a team, create\nlobbies and participate in events together.',
  inviteFriends: 'Invite Friends',
  permissionError: "Couldn't Load Users",
  permissionErrorMessage: "Go to Settings > Privacy > Contacts to allow Tolva to access your device's contacts.",
  contacts: 'Contacts',
  androidContactsMessage: 'This app would like to view your contacts.',
  addFriends: 'Add Friends',
  inviteContacts: 'Invite Contacts',
  requested: 'Requested',
  inviteSMSBody: `Join me on Tolva! Connect your games, join Communities, participate in Events, and win Rewards.\n\n${DOWNLOAD_URL}`,
  searchUsers: 'Search Users...',
  dontWantToInvite: "I don't want to invite my friends",
  noResultsTitle: "We didn't find a match!",
  noResultsSubtitle: 'Try something else instead',
}
