import { useAutoRetry } from 'app/components/use-auto-retry'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { NotFoundScreen } from '../not-found-screen'
import { ServerDrivenScreenComponent } from './server-driven-screen-component'

/** The server-driven page at a URL. */
export const ServerDrivenScreen = observer(({ route }: ScreenProps<'serverDrivenScreen'>) => {
  const screenModel = useScreenModel('ServerDriven', route.params?.url ?? '')
  const { error, loading } = screenModel
  const { state, retry } = useAutoRetry(loading ? 'pending' : error ? 'error' : 'done', screenModel.fetchData)

  if (screenModel.isGone) return <NotFoundScreen />
  return <ServerDrivenScreenComponent screenModel={screenModel} state={state} onRetry={retry} />
})
