export const addMediaActionMenu = {
  selectMediaType: '',
  gallery: 'Gallery',
  link: '',
  linkSub: '',
  pasteLink: '',
  pasteLinkPlaceholder: '',
  linkError: '',
  linkErrorFileSize: '',
}
