import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { screens } from './screens'
import { openApp } from './testing/open-app'

jest.mock('app/platform/telemetry/crash-reports')

test('a page that fails says so, and can be left or tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let isBroken = true
  screens.alertScreen = () => {
    if (isBroken) throw new Error('no alerts')
    return <p>Two alerts</p>
  }
  const app = openApp()
  await app.do(() => navigationPush('alertScreen'))
  screen.getByText('Something went wrong. Please try again.')
  expect(recordError).toHaveBeenCalledWith(new Error('no alerts'))

  await app.do(() => fireEvent.click(screen.getByText('Back')))
  expect(app.getPages()).toHaveLength(1)

  await app.do(() => navigationPush('alertScreen'))
  isBroken = false
  await app.do(() => fireEvent.click(screen.getByText('Try again')))
  screen.getByText('Two alerts')
})
