import { screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { ServerDrivenUIComponentScreen, ServerDrivenUIJSXScreen } from './example-screens'

test('the example screens render, including the one written as JSX', async () => {
  Object.assign(screens, {
    serverDrivenUIComponentScreen: ServerDrivenUIComponentScreen,
    serverDrivenUIJSXScreen: ServerDrivenUIJSXScreen,
  })
  const app = openApp()
  await app.do(() => navigationPush('settingsStack', { screen: 'serverDrivenUIComponentScreen' }))
  await screen.findByText('Old Mill')
  await app.do(() => navigationPush('serverDrivenUIJSXScreen'))
  await screen.findByText('Heron Links')
  expect(screen.getByText('Navbar Title')).toBeTruthy()
})
