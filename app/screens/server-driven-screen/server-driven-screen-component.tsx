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
import { observer } from 'mobx-react-lite'
import { useDeferredValue, useMemo, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { beginningOf } from './beginning'
import { handleTolvaAction } from './handle-tolva-action'

/** A page as the server describes it: its bar, its content, and the state that its components share. */
export const ServerDrivenScreenComponent = observer(({ screenModel }: { screenModel?: ServerDrivenScreen }) => {
  const { mediaStore } = useStores()
  const context = useMemo(() => ({ screenModel }), [screenModel])
  const { navigationBar: bar = {}, component, loading, error } = screenModel ?? {}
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
          loading={loading}
          error={error}
          errorTx="serverDrivenUIScreen.errorLoadingContent"
          onRetry={screenModel?.url ? () => void screenModel.fetchData() : undefined}
          flexDirection="column"
          flex={1}
        >
          <ErrorBoundary resetKey={component}>{loading ? null : <Content component={component} />}</ErrorBoundary>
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
