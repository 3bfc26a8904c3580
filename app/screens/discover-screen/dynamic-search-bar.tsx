import { useNavigation, useRoute } from '@react-navigation/native'
import { useStepBack } from 'app/components/steps/use-step-back'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Icon } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { Field, FieldBox } from 'app/design-system/components/molecules/inputs/field'
import {
  NavBarBackButton,
  NavBarNotifications,
  NavBarSocialSideBar,
} from 'app/design-system/components/molecules/navigation-bar'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { Reachable } from 'app/platform/accessibility/reachable'
import { onFieldPress } from 'app/platform/inputs/field-press'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { unseenField } from 'app/platform/inputs/unseen-field'
import { useFocus } from 'app/utils/use-focus'
import { useTimer } from 'app/utils/use-timer'
import { use, useLayoutEffect, useRef, useState } from 'react'
import { type TextInput, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { DiscoverScreenContext } from './discover-screen-context'
import { SLIDE_MILLIS, styles } from './dynamic-search-bar.styles'

interface DynamicSearchBarProps {
  /** Called on a press, a typed character or the return key, but not when Tab merely passes the field. */
  onOpen: () => void
  /** Called by "Cancel" only: losing the focus, e.g. to an alert, doesn't end the search. */
  onCancel: () => void
  onSubmit: () => void
}

/** The top bar, whose search field expands over the controls beside it while it is open. */
export function DynamicSearchBar({ onOpen, onCancel, onSubmit }: DynamicSearchBarProps) {
  const { discoverStore } = useStores()
  const { params } = useRoute<ScreenProps<'discoverScreen'>['route']>()
  const { searchText, setSearchText, defaultPageSeeAllOption, discoverScreenStep } = use(DiscoverScreenContext)
  const field = useRef<TextInput>(null)
  /** Set once the centred text has slid to the left, where the field's own text replaces it. */
  const [hasSlid, setHasSlid] = useState(false)
  const slide = useTimer()
  const press = onFieldPress(onOpen)
  const { isFocused, listeners } = useFocus(press)
  const isOpen = isFocused && discoverScreenStep === 'SEARCH'
  useLayoutEffect(() => {
    if (!isOpen) return
    if (searchText) slide.start(() => setHasSlid(true), SLIDE_MILLIS)
    else setHasSlid(true)
    return () => {
      slide.stop()
      setHasSlid(false)
    }
  }, [isOpen])
  const isInTab = params?.inTabNavigator ?? true
  const submit = () => {
    onOpen()
    onSubmit()
    const text = searchText.trim()
    if (text) void discoverStore.postUserSearchHistory({ object_type: 'text', text })
  }

  return (
    <View style={styles.bar}>
      <Headline style={styles.name}>
        <Text tx="discoverScreen.discover" />
      </Headline>
      <View style={styles.row}>
        <Animated.View style={[styles.left, isOpen && styles.leftAway]}>
          <Reachable isReachable={!isOpen} style={styles.leftControl}>
            <LeftControl isInTab={isInTab} />
          </Reachable>
        </Animated.View>
        {defaultPageSeeAllOption && discoverScreenStep === 'DEFAULT' ? (
          <View style={styles.title}>
            <Text tx="discoverScreen.recommended" fontPreset="CALLOUT_MEDIUM" numberOfLines={1} />
          </View>
        ) : (
          <FieldBox inputRef={field} style={[styles.field, isFocused && !isOpen && styles.passed]}>
            <Field
              {...press}
              {...listeners}
              ref={field}
              value={searchText}
              onChangeText={(text) => {
                onOpen()
                setSearchText(text)
              }}
              onSubmitEditing={submit}
              accessibilityLabel={translate('discoverScreen.searchTolva')}
              returnKeyType="search"
              autoCorrect={false}
              autoComplete="off"
              spellCheck={false}
              style={[styles.text, !hasSlid && unseenField]}
            />
            <View style={styles.placeholder} aria-hidden>
              <Animated.View style={[styles.beforeText, isOpen && styles.noRoom]} />
              <Icon icon="discover" size={16} color="grey" />
              <Text
                text={searchText || translate('discoverScreen.searchTolva')}
                fontPreset="BODY_BOOK"
                color={searchText ? 'black' : 'grey'}
                numberOfLines={1}
                style={[styles.placeholderText, hasSlid && styles.hidden]}
              />
              <View style={styles.afterText} />
            </View>
            {searchText && isOpen ? (
              <View {...keepFocus} style={styles.clear}>
                <IconButton
                  icon="x"
                  size={16}
                  color="grey"
                  hitSlop={15}
                  focusable={false} // disappears with the field's focus, like "Cancel"; keyboard users have Escape
                  accessibilityLabel={translate('common.clear')}
                  onPress={() => setSearchText('')}
                />
              </View>
            ) : null}
          </FieldBox>
        )}
        <Animated.View style={[styles.right, isOpen && styles.rightWide]}>
          {isInTab ? (
            <Animated.View style={[styles.rightControl, isOpen && styles.away]}>
              <Reachable isReachable={!isOpen}>
                <NavBarNotifications />
              </Reachable>
            </Animated.View>
          ) : null}
          <Animated.View
            {...keepFocus} // otherwise the press would blur the field and hide "Cancel" before it counts
            style={[styles.rightControl, !isOpen && styles.away]}
            pointerEvents={isOpen ? 'auto' : 'none'}
          >
            <Reachable isReachable={isOpen}>
              <TextButton
                tx="common.cancel"
                fontPreset="SUBBODY_BOOK"
                maxFontSizeMultiplier={1.1}
                focusable={false}
                hitSlop={{ top: 12, bottom: 12 }}
                onPress={() => {
                  field.current?.blur()
                  onCancel()
                }}
              />
            </Reachable>
          </Animated.View>
        </Animated.View>
      </View>
    </View>
  )
}

/** Steps back within the screen, where there is a way back. */
function LeftControl({ isInTab }: { isInTab: boolean }) {
  const navigation = useNavigation()
  const { params } = useRoute<ScreenProps<'discoverScreen'>['route']>()
  const { discoverScreenStep, searchPill, defaultPageSeeAllOption, ...set } = use(DiscoverScreenContext)

  const stepBack = () => {
    if (discoverScreenStep === 'DEFAULT') {
      if (params?.initialSeeAllOption) navigation.goBack()
      else set.setDefaultPageSeeAllOption(null)
    } else if (searchPill === 'ALL') {
      set.setDiscoverScreenStep('DEFAULT')
      set.setSearchText('')
    } else set.setSearchPill('ALL')
  }
  const isSearching = discoverScreenStep === 'SEARCH'
  const hasOwnWayBack = Boolean(defaultPageSeeAllOption && !params?.initialSeeAllOption)
  useStepBack(isSearching ? (searchPill === 'ALL' ? 1 : 2) : Number(hasOwnWayBack), () => {
    hideKeyboard()
    stepBack()
  })
  if (isSearching || defaultPageSeeAllOption) return <NavBarBackButton onPress={stepBack} />
  return isInTab ? <NavBarSocialSideBar /> : <NavBarBackButton />
}
