import { act, render, screen } from '@testing-library/react'
import { VideoYouTube } from './video-you-tube'

/** The calls that the page receives, and a function that posts its messages. */
function openPage() {
  const { contentWindow } = screen.getByTitle<HTMLIFrameElement>('YouTube')
  const calls: string[] = []
  jest.spyOn(contentWindow as Window, 'postMessage').mockImplementation((call) => void calls.push(call))
  const post = (messageType: string, data: object) =>
    act(() => {
      const message = { source: contentWindow, data: JSON.stringify({ messageType, data }) }
      window.dispatchEvent(new MessageEvent('message', message))
    })
  return { calls, post }
}

test('a ready clip resumes at its position, and reports progress only while playing', () => {
  const onProgress = jest.fn()
  const props = { youtubeEmbedUrl: 'x', startSeconds: 10, endSeconds: 25, seekOnLoad: 7, muted: true, onProgress }
  const { rerender } = render(<VideoYouTube {...props} paused={false} />)
  const { calls, post } = openPage()
  const tellPosition = () => post('playerState', { playerState: { duration: 300, currentTime: 12 } })

  tellPosition()
  expect(onProgress).not.toHaveBeenCalled()
  post('event', { eventType: 'onPlayerReady' })
  expect(calls).toEqual(['seekTo(17)', 'getPlayerState()', 'playVideo()', 'mute()'])
  tellPosition()
  expect(onProgress).toHaveBeenCalledWith({ currentTime: 2, seekableDuration: 15, playableDuration: 15 })

  rerender(<VideoYouTube {...props} paused />)
  expect(calls.slice(-2)).toEqual(['pauseVideo()', 'mute()'])
  tellPosition()
  expect(onProgress).toHaveBeenCalledTimes(1)
})
