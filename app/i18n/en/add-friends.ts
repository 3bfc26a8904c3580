export const addFriends = {
  addFriendsOnTolva: '',
  searchForFriends: '',
  searchUsersTolva: '',
}
