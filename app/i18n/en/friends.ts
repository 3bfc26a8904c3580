import { DOWNLOAD_URL } from 'app/config/build-config'

export const friends = {
  addFriends: {
    addFriendsOnTolva: 'Add friends on Tolva',
    searchForFriends: 'Search for your friends',
    searchUsersTolva: 'Search users on Tolva',
    nothingFound: 'Nothing found. Please refine your search.',
  },

  inviteFriends: {
    inviteYourFriends: 'Invite Your\nFriends',
    inviteYourFriendsSubtitle:
      'Let’s expand the Tolva community!\nInvite your friends - form a team, create\nlobbies and participate in events together.',
    inviteFriends: 'Invite Friends',
    permissionError: "Couldn't Load Users",
    permissionErrorMessage: "Go to Settings > Privacy > Contacts to allow Tolva to access your device's contacts.",
    contacts: 'Contacts',
    contactsMessage:
      'Tolva sends the names and phone numbers of your contacts to its server, to show you which of them are already here.',
    addFriends: 'Add Friends',
    inviteContacts: 'Invite Contacts',
    requested: 'Requested',
    inviteSMSBody: `Join me on Tolva! Connect your games, join Communities, participate in Events, and win Rewards.\n\n${DOWNLOAD_URL}`,
    searchUsers: 'Search Users...',
    copyInviteLink: 'Copy invite link',
    dontWantToInvite: "I don't want to invite my friends",
    noResultsTitle: "We didn't find a match!",
    noResultsSubtitle: 'Try something else instead',
  },

  friendActivity: {
    lobby: 'Lobby',
    inVoiceChat: 'in voice chat',
    requestToJoin: 'Request to Join',
    joinLobby: 'Join Lobby',
    lobbyEnded: 'This lobby has ended.',
    lobbyPrivate: 'This lobby is private now.',
    userRequestedToLobbyTitle: '{{user}} has requested to join your lobby',
    userRequestedToLobbyDescription: 'Accepting this will add them to your current lobby.',
    userLobbyInviteTitle: '{{username}}\ninvited you to a lobby',
    userLobbyInviteDescription: 'Accepting this invite will remove you from your current lobby.',
    lobbyAcceptError: 'Lobby Accept Error',
    userGroupInviteTitle: '{{username}} has invited you to join a Group: {{groupName}}',
    userGroupInviteDescription: 'Accepting this will add you to the group.',
  },

  mentionsView: {
    noResultsFor: 'No results for',
  },

  socialSideBar: {
    createLobby: 'Create Lobby',
    viewLobby: 'View Lobby',
    searchBarPlaceholder: 'Search Friends & Communities',
    friendsEmptyTitle: "It's dangerous to go alone!",
    friendsEmptySubtitle: 'Bring some friends with you',
    friendsEmptyButton: 'Invite Friends',
    groupsEmptyTitle: 'Party up!',
    groupsEmptySubtitle: 'Create your first group',
    groupsEmptyButton: 'Create Group',
    communitiesEmptyTitle: 'Where the gamers at?',
    communitiesEmptySubtitle: 'Join your first community',
    communitiesEmptyButton: 'Discover',
    newCommunity: 'Start a Community',
    noResults: 'No results!',
    trySomethingElse: 'Try something else instead',
  },
}
