export { VideoYouTube, type YouTubeVideoData } from './video-you-tube'
