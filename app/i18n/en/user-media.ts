export const userMedia = {
  updateRequiredToView: 'Update required to view this content',
  updateApp: 'Update App',
}
