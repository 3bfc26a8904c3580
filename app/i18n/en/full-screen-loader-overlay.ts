export const fullScreenLoaderOverlay = {
  downloadingUpdate: 'Downloading Update',
  installingUpdate: 'Installing Update',
}
