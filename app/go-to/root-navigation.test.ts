import { openApp } from 'app/navigators/testing/open-app'
import { goToLFGScreen } from './'

test('a page requested before the navigators are ready opens as soon as they are', async () => {
  goToLFGScreen()
  const app = openApp()
  await app.do(() => {})
  expect(app.getPages()).toEqual(['homeStack::Home Drawer::LFG Stack::LFG'])
})
