export const addFriends = {
  addFriendsOnTolva: 'Add friends on Tolva',
  searchForFriends: 'Search for your friends',
  searchUsersTolva: 'Search users on Tolva',
}
