import { findVideo, sizeOfPicture } from './markdown-embeds'

test.each([
  ['@[youtube](aqz-KE-bpKQ)', 'aqz-KE-bpKQ'],
  ['@[ YouTube ]( https://youtu.be/aqz-KE-bpKQ?t=3 )  ', 'aqz-KE-bpKQ'],
  ['@[youtube](https://www.youtube.com/watch?list=1&v=aqz-KE-bpKQ)', 'aqz-KE-bpKQ'],
  ['@[youtube](https://www.youtube.com/embed/aqz-KE-bpKQ)', 'aqz-KE-bpKQ'],
  ['@[youtube](short)', 'short'],
  ['@[vimeo](https://vimeo.com/12345)', '12345'],
  ['@[elsewhere](aqz-KE-bpKQ)', undefined],
  ['@[youtube](aqz-KE-bpKQ) and more', undefined],
])('%s embeds %s', (line, videoId) => {
  expect(findVideo(line)?.videoId).toBe(videoId)
})

test.each([
  ['a.png?tolvaSize=200x150', 200, 150],
  ['a.png?tolvaSize=50%25x300', '50%', 300],
  ['a.png?tolvaSize=0x0', '100%', 200],
  ['a.png?tolvaSize=widex90', '100%', 90],
  ['a.png', '100%', 200],
  ['a.png?50%&tolvaSize=20x20', '100%', 200],
])('%s is rendered %s wide and %s high', (url, width, height) => {
  expect(sizeOfPicture(url)).toEqual({ width, height })
})
