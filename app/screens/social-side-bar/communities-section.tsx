import { GOOGLE_FORM_URL } from 'app/config/build-config'
import { goToCommunityScreen, goToDiscoverScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { openOutside } from 'app/platform/links/links'
import { observer } from 'mobx-react-lite'
import { PlacesSection } from './places-section'
import type { SearchedSectionProps } from './side-bar-section'

export const CommunitiesSection = observer(function CommunitiesSection({ text, navigation }: SearchedSectionProps) {
  const { userCommunities, communitiesState, fetchUserCommunities } = useStores().communityStore
  return (
    <PlacesSection
      tx="common.communities"
      addTx="socialSideBar.newCommunity"
      onAdd={() => void openOutside(GOOGLE_FORM_URL)}
      places={userCommunities}
      areVerified
      text={text}
      state={communitiesState}
      onRetry={() => void fetchUserCommunities()}
      onOpen={(communityId) => goToCommunityScreen(navigation, { communityId })}
      empty={{
        section: 'COMMUNITIES',
        buttonOnPress: () => goToDiscoverScreen(navigation, { initialSeeAllOption: 'COMMUNITIES' }),
      }}
    />
  )
})
