export const shareHandler = {
  invalidTwitchClipUrl: '',
  unsupportedUrl: '',
}
