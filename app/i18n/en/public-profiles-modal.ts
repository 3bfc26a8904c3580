export const publicProfilesModal = {
  publicProfilesLive: 'Public Profiles\nare now live!',
  publicProfilesInfo:
    'Enable message and follow requests! Surface your content to the whole platform without any compromise. Try it out!',
  checkItOut: 'Check it out',
}
