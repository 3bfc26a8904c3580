test.each([
  ['a phone that lies on its side', 'android', [844, 390], [844, 390], [390, 844, 390]],
  ['half of a phone beside a game', 'android', [411, 280], [411, 890], [411, 280, 411]],
  ['a tablet on its side', 'android', [1280, 800], [1280, 800], [640, 800, 640]],
  ['half of a tablet', 'android', [640, 500], [800, 1280], [640, 500, 640]],
  ['a low browser window', 'web', [500, 300], [1920, 1080], [500, 300, 640]],
  ['a browser on a phone on its side', 'web', [844, 390], [844, 390], [640, 390, 640]],
])('pages have the right size on %s', (_, system, window, screen, sizes) => {
  jest.isolateModules(() => {
    const { Dimensions, Platform } = require('react-native')
    Platform.OS = system
    Dimensions.get = (name: string) => {
      const [width, height] = name === 'window' ? window : screen
      return { width, height }
    }
    const { SCREEN_WIDTH, SCREEN_HEIGHT, PICTURE_WIDTH } = require('./constants')
    expect([SCREEN_WIDTH, SCREEN_HEIGHT, PICTURE_WIDTH]).toEqual(sizes)
  })
})
