import type { TolvaNode } from 'app/api/records/server-driven-ui'
import { Screen } from 'app/components/screen'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { Icon, type IconKey, icons } from 'app/design-system/components/atoms/icon'
import { nodeWords } from 'app/design-system/components/atoms/node-props'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { ServerDrivenScreenContext, TolvaComponent } from 'app/design-system/components/organisms/tolva-component'
import { LoadingView } from 'app/design-system/components/screen-layout'
import { translate } from 'app/i18n/translate'
import type { ServerDrivenScreen } from 'app/models/navigation-store/server-driven-screen'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ColorKeyOrValue } from 'app/theme/design-system'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/load-state'
import { observer } from 'mobx-react-lite'
import { useDeferredValue, useMemo, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { beginningOf } from './beginning'
import { handleTolvaAction } from './handle-tolva-action'

interface Props {
  screenModel?: ServerDrivenScreen
  /** For pages that load. */
  state?: LoadState
  onRetry?: () => void
}

/** A page as the server describes it: its bar, its content, and the state that its components share. */
export const ServerDrivenScreenComponent = observer(({ screenModel, state = 'done', onRetry }: Props) => {
  const { mediaStore } = useStores()
  const context = useMemo(() => ({ screenModel }), [screenModel])
  const { navigationBar: bar = {}, component } = screenModel ?? {}
  const { titleComponent, rightIcon, rightIconColor, onRightPress: action } = bar
  const icon = rightIcon && Object.hasOwn(icons, rightIcon) ? (rightIcon as IconKey) : undefined
  // Without a colour, the icon keeps its own.
  const color = (rightIconColor ?? undefined) as ColorKeyOrValue | undefined

  return (
    <ServerDrivenScreenContext value={context}>
      <Screen statusBarColor={palette.navBG}>
        <NavigationBar
          leftPreset="back_button"
          {...titleOf(bar)}
          titleComponent={titleComponent ? <TolvaComponent data={titleComponent} /> : undefined}
          rightComponent={icon ? <Icon icon={icon} size={18} color={color} /> : undefined}
          rightAccessibilityLabel={action ? translate('common.share') : undefined}
          onRightPress={icon && action ? () => handleTolvaAction(action, { mediaStore }) : undefined}
        />
        <LoadingView
          loading={state === 'pending'}
          error={state === 'error'}
          errorTx="serverDrivenUIScreen.errorLoadingContent"
          onRetry={onRetry}
          flexDirection="column"
          flex={1}
        >
          <ErrorBoundary resetKey={component}>
            {state === 'done' ? <Content component={component} /> : null}
          </ErrorBoundary>
        </LoadingView>
      </Screen>
    </ServerDrivenScreenContext>
  )
})

const titleOf = ({ titleText, titleTx, titleTxOptions }: NonNullable<ServerDrivenScreen['navigationBar']>) => {
  const { text, tx, txOptions } = nodeWords({ text: titleText, tx: titleTx, txOptions: titleTxOptions })
  return { titleText: text, titleTx: tx, titleTxOptions: txOptions }
}

/** Renders the first screenful at once, and the rest of a long document a moment later. */
function Content({ component }: { component: TolvaNode }) {
  const [beginning] = useState(() => beginningOf(component))
  const content = <TolvaComponent data={useDeferredValue(component, beginning)} />
  return hasTabs(component) ? content : <ScrollView contentContainerStyle={styles.page}>{content}</ScrollView>
}

/** Tabs stay in place, and scroll what is below them. */
const hasTabs = (node: TolvaNode): boolean =>
  node?.type === 'tolva-stationary-tab-view' || (node?.type === 'tolva-view' && Boolean(node.children?.some(hasTabs)))

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: moderateScale(30) } })
