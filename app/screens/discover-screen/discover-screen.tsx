import { useFocusEffect } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { useCallback } from 'react'
import { DefaultPage } from './default-page'
import { DiscoverScreenContext, useDiscoverScreenState } from './discover-screen-context'
import { DynamicSearchBar } from './dynamic-search-bar'
import { SearchPage } from './search-page'
import { useSearch } from './use-search'

/** A search field for everything, with recommendations below it. */
export const DiscoverScreen = ({ route: { params } }: ScreenProps<'discoverScreen'>) => {
  const state = useDiscoverScreenState(params?.initialSeeAllOption ?? null)
  const { searchText, discoverScreenStep, setDiscoverScreenStep } = state
  const { searchNow, searchSoon } = useSearch(searchText.trim(), state.searchPill)
  const setSearchText: typeof state.setSearchText = (text) => {
    searchSoon()
    state.setSearchText(text)
  }
  useFocusEffect(useCallback(() => trackHeapEvent('discover-page-viewed'), []))

  return (
    <Screen
      statusBarColor={palette.navBG}
      backgroundColor={palette.white}
      screenOverlayOptions={{ showLobbyDetailWidget: true }}
    >
      <DiscoverScreenContext value={{ ...state, setSearchText }}>
        <DynamicSearchBar
          onOpen={() => setDiscoverScreenStep('SEARCH')}
          onCancel={() => {
            if (!searchText) setDiscoverScreenStep('DEFAULT')
          }}
          onSubmit={searchNow}
        />
        {discoverScreenStep === 'SEARCH' ? <SearchPage /> : <DefaultPage />}
      </DiscoverScreenContext>
    </Screen>
  )
}
