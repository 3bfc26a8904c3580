export const homeScreen = {
  featured: '',
  lfgBeacons: '',
  friendActivity: '',
  patchNotes: '',
  content: '',
  loadMore: '',
  today: '',
  viewResult: '',
  upcoming: '',
}
