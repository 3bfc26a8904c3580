export const memberRoles = {
  owner: '',
  admin: '',
  moderator: '',
  contentPoster: '',
  contentTagger: '',
  member: '',
  ownerDesc: '',
  adminDesc: '',
  moderatorDesc: '',
  contentPosterDesc: '',
  contentTaggerDesc: '',
  memberDesc: '',
}
