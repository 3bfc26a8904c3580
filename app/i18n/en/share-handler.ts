export const shareHandler = {
  invalidTwitchClipUrl: 'Twitch clip URL is not valid',
  unsupportedUrl: 'Shared URL is not supported',
}
