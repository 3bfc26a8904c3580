export { FeedList, type FeedListProps } from './feed-list'
export { videoAutoPlayOnVisible } from './video-auto-play-on-visible'
