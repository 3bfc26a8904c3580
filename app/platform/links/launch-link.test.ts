import { Linking } from 'react-native'
import type { TakeLaunchLink } from './launch-link.types'

const { takeLaunchLink }: { takeLaunchLink: TakeLaunchLink } = jest.requireActual('./launch-link.ts') // the phone's implementation

test('the link that opened the app is taken once, and so is the one that opens it anew', async () => {
  const links = ['com.tolva://open?1', 'com.tolva://open?1', 'com.tolva://open?2', 'com.tolva://dataUrl=x#text', null]
  const ask = jest.spyOn(Linking, 'getInitialURL')
  const taken = []
  for (const link of links) {
    ask.mockResolvedValueOnce(link as string)
    taken.push(await takeLaunchLink())
  }
  expect(taken).toEqual(['com.tolva://open?1', null, 'com.tolva://open?2', null, null])
})
