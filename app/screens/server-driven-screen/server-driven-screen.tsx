import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import type { ScreenProps } from 'app/navigators/routes'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { NotFoundScreen } from '../not-found-screen'
import { ServerDrivenScreenComponent } from './server-driven-screen-component'

/** The server-driven page at a URL. */
export const ServerDrivenScreen = observer(({ route }: ScreenProps<'serverDrivenScreen'>) => {
  const screenModel = useScreenModel('ServerDriven', route.params?.url ?? '')
  const hasFailed = screenModel.error

  // Retries after a reconnect or a return to the app.
  useEffect(() => (hasFailed ? onReturn(() => void screenModel.fetchData()) : undefined), [hasFailed, screenModel])

  if (screenModel.isGone) return <NotFoundScreen />
  return <ServerDrivenScreenComponent screenModel={screenModel} />
})
