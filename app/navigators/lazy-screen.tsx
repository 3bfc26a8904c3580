import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { Loader } from 'app/design-system/components/atoms/loader'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { lazy } from 'app/lazy/lazy'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { palette } from 'app/theme/design-system'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'

/** Whether the page has a back arrow. A tab's first page has none, though "back" would lead to the first tab. */
const isOnStack = (navigation?: NavigationProp<ParamListBase>): boolean => {
  if (!navigation) return false
  const { type, index } = navigation.getState()
  return (type === 'stack' && index > 0) || isOnStack(navigation.getParent())
}

/** Shown while a page's code loads; has the same bar and back arrow. */
const LoadingPage = () => {
  const { margin } = usePageColumn()
  return (
    <View style={[styles.page, { paddingHorizontal: margin }]}>
      <NavigationBar backgroundColor="white" leftPreset={isOnStack(useNavigation()) ? 'back_button' : undefined} />
      <Loader size={30} containerStyle={styles.loader} />
    </View>
  )
}

/** `lazy` for whole pages. */
export const lazyScreen = <Name extends string, Props extends object>(
  importFile: () => Promise<{ [Key in Name]: ComponentType<Props> }>,
  name: Name,
) => lazy(importFile, name, <LoadingPage />)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
