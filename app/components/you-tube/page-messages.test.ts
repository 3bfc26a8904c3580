import { clipProgress, readMessage, youTubePageUrl } from './page-messages'

const EMBED = 'https://www.youtube.com/embed/x'

test.each([
  // the clip; the end of the page's address; position and length at 12.5 of 300 seconds
  [{ startSeconds: 10, endSeconds: 25 }, '&startSec=10&endSec=25', 2.5, 15],
  [{ startSeconds: null, endSeconds: 25 }, '&endSec=25', 12.5, 25],
  [{ startSeconds: 1.5 }, '&startSec=1.5', 11, 298.5],
  [{}, '', 12.5, 300],
])('URL and progress of the clip %j', (clip, query, currentTime, seekableDuration) => {
  expect(youTubePageUrl('https://tolva.example', EMBED, clip)).toBe(
    `https://tolva.example/youtubeIFrame.html?embedUrl=${EMBED}${query}`,
  )
  expect(clipProgress({ currentTime: 12.5, duration: 300 }, clip)).toMatchObject({ currentTime, seekableDuration })
})

test.each([
  ['{"messageType":"event","data":{"eventType":"onPlayerReady"}}', { kind: 'onPlayerReady' }],
  ['{"messageType":"event","data":{"eventType":"toString"}}', { kind: 'other' }],
  ['{"messageType":"error","data":{"errorEvent":{"data":150}}}', { kind: 'error' }],
  [
    '{"messageType":"playerState","data":{"playerState":{"duration":9,"currentTime":1}}}',
    { kind: 'playerState', duration: 9, currentTime: 1 },
  ],
  ['{"messageType":"playerState","data":{"playerState":{"duration":null,"currentTime":1}}}', { kind: 'other' }],
  ['not JSON', { kind: 'other' }],
  ['null', { kind: 'other' }],
])('reads the message %s', (text, message) => {
  expect(readMessage(text)).toEqual(message)
})
