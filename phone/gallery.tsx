import { Frame } from 'gallery/frame'
import { pages } from 'gallery/pages'
import { AppRegistry } from 'react-native'

/** On phones each gallery page is an app of its own. */
for (const { name, getSamples } of pages) {
  const Samples = getSamples()
  AppRegistry.registerComponent(name, () => () => (
    <Frame>
      <Samples />
    </Frame>
  ))
}
