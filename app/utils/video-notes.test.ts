import { blankVideoNotes } from './video-notes'

const COUNT = 200_000

/** Boxes of eight bytes, each inside or after the previous one. */
function boxes(name: string, areNested: boolean) {
  const video = Buffer.alloc(8 * COUNT, `0000${name}`)
  for (let at = 0; at < video.length; at += 8) video.writeUInt32BE(areNested ? video.length - at : 8, at)
  return video
}

test.each([
  ['boxes within each other', boxes('moov', true), undefined],
  ['hundreds of thousands of them', boxes('free', false), 'Not a video'],
])('a file of %s is handled without reading every box', async (_, video, refusal) => {
  const read = jest.fn((at: number, length: number) => new Uint8Array(video.subarray(at, at + length)))
  const failure = await blankVideoNotes(read, video.length).then(() => undefined, String)
  expect(failure).toEqual(refusal && expect.stringContaining(refusal))
  expect(read.mock.calls.length).toBeLessThan(100_000)
})
