import { Hono } from 'hono'
import { html, raw } from 'hono/html'
import type { AppEnv } from '../routes/create-router'

/**
 * Runs in the page. The phones' web view calls the functions; in the browser, where the page is another site's frame,
 * the calls arrive as messages.
 */
const script = `
const video = document.querySelector('video')
const query = new URLSearchParams(location.search)
const file = (query.get('embedUrl') ?? '').split('/').pop()
const start = Number(query.get('startSec') ?? 0)
const end = Number(query.get('endSec') ?? Infinity)

const post = (messageType, data) => {
  const text = JSON.stringify({ messageType, data })
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
  else parent.postMessage(text, '*')
}
const functions = {
  getPlayerState: () => post('playerState', { playerState: { duration: video.duration, currentTime: video.currentTime } }),
  playVideo: () => video.play().catch(() => {}),
  pauseVideo: () => video.pause(),
  mute: () => { video.muted = true },
  unMute: () => { video.muted = false },
  seekTo: (seconds) => { video.currentTime = seconds },
}
Object.assign(window, functions)
addEventListener('message', ({ source, data }) => {
  const [, name, number] = /^(\\w+)\\(([\\d.]*)\\)$/.exec(data) ?? []
  if (source === parent && Object.hasOwn(functions, name ?? '')) functions[name](Number(number))
})

video.addEventListener('loadedmetadata', () => {
  video.currentTime = start
  post('event', { eventType: 'onPlayerReady' })
})
video.addEventListener('error', () => post('error', { errorEvent: { data: 100 } }))
video.addEventListener('timeupdate', () => {
  if (video.currentTime >= end) video.currentTime = start
})
video.addEventListener('ended', () => {
  video.currentTime = start
  functions.playVideo()
})
post('event', { eventType: 'onYouTubeIframeAPIReady' })
video.src = '/videos/' + encodeURIComponent(file) + '.mp4'
`

/** Stands in for the page that hosts YouTube's player: the same calls and messages, with a video from here. */
export const youTubePage = new Hono<AppEnv>().get('/youtubeIFrame.html', (c) =>
  c.html(html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>YouTube</title>
  <style>
    html, body { height: 100%; margin: 0; background: #000; }
    video { display: block; width: 100%; height: 100%; }
  </style>
  <video muted playsinline></video>
  <script>${raw(script)}</script>
</html>`),
)
