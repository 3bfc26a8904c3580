import { Linking } from 'react-native'
import type { TakeLaunchLink } from './launch-link.types'

const { takeLaunchLink }: { takeLaunchLink: TakeLaunchLink } = jest.requireActual('./launch-link.ts') // for phones

test('each link that opens the app is taken only once', async () => {
  const links = ['com.tolva://open?1', 'com.tolva://open?1', 'com.tolva://open?2', 'com.tolva://dataUrl=x#text', null]
  const ask = jest.spyOn(Linking, 'getInitialURL')
  const taken = []
  for (const link of links) {
    ask.mockResolvedValueOnce(link as string)
    taken.push(await takeLaunchLink())
  }
  expect(taken).toEqual(['com.tolva://open?1', null, 'com.tolva://open?2', null, null])
})
