export const addMediaActionMenu = {
  selectMediaType: 'Select a media type:',
  gallery: 'Gallery',
  link: 'Link',
  linkSub: 'For clips and videos from social media',
  pasteLink: 'Paste link',
  pasteLinkPlaceholder: 'Twitch, YouTube, Steam',
  linkError: 'Invalid link, please try again',
  linkErrorFileSize: 'Max file size is 500 MB.',
}
