export { FlashList as PlatformList } from '@shopify/flash-list'
