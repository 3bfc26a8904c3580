import { videoAutoPlayOnVisible } from './video-auto-play-on-visible'

test('the first visible video plays; the one that has been visible longest takes over', () => {
  const visible = new Set<string>()
  let playing = ''
  const store = {
    playingMediaId: () => playing,
    setPlayingMediaId: (_screen: string, id: string | null) => {
      playing = id ?? ''
    },
  }
  const change = (id: string, isViewable: boolean, type = 'video') => {
    videoAutoPlayOnVisible([{ item: { id, type }, isViewable }], visible, store, 'home')
    return playing
  }
  expect(change('picture', true, 'image')).toBe('')
  expect(change('a', true)).toBe('a')
  expect(change('b', true, 'youtube')).toBe('a')
  expect(change('c', true, 'twitch-clip')).toBe('a')
  expect(change('a', false)).toBe('b')
  expect(change('c', false)).toBe('b')
  expect(change('b', false)).toBe('')

  expect(change('refused by the browser', true)).toBe('refused by the browser')
  change('next', true)
  playing = ''
  expect(change('refused by the browser', false)).toBe('next')
})
