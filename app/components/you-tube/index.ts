export { VideoYouTube, type YouTubeVideoData } from './video-you-tube'
export { YouTubePlayer, type YouTubeState } from './you-tube-player'
