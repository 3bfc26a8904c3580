import { useNavigation, useRoute } from '@react-navigation/native'
import { LONGEST } from 'app/api/records/limits'
import type { Result } from 'app/api/result'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { useLeaveGuard } from 'app/dialogs/use-leave-guard'
import type { Stale } from 'app/models/helpers/call-api'
import type { UnsentPost } from 'app/models/media-store/unsent-post'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import type { WithInAppNotification } from 'app/services/in-app-notification'
import { postMedia, postSuccessNavigationFunc, updateMedia } from 'app/services/post-service'
import { useState } from 'react'
import { openBanner } from './posting-banner'

/**
 * Sends the page's post, even if the page closes meanwhile; a failure then shows an alert with "Try again". Before
 * sending, closing the page asks for confirmation.
 */
export function usePosting(
  written: UnsentPost,
  { entryPoint = 'home', communityId }: NonNullable<RouteParams['createPostScreen']>,
  notifications: WithInAppNotification,
) {
  const { mediaStore, userStore } = useStores()
  const navigation = useNavigation()
  const { key: routeKey } = useRoute()
  const [isGone, setIsGone] = useState(false)
  const isBusy = written.state === 'sending'
  const allowLeaving = useLeaveGuard(written.isWritten && !isBusy && !isGone, { isKept: true })

  const send = () => {
    const { isEdit } = written
    const banner = openBanner(userStore, notifications)
    const reporter = {
      showInAppNotification: banner.showInAppNotification,
      mediaStore,
      onSuccess() {
        banner.end()
        trackPost(written, communityId)
        if (written.isOpen) hideKeyboard()
        allowLeaving()
        postSuccessNavigationFunc({
          isEditing: isEdit,
          navigation,
          routeKey,
          entryPoint,
          openedIn: communityId,
          postedBy: written.communityId,
        })
      },
      onError(result: Result | Stale) {
        banner.end()
        if (!written.isOpen) mediaStore.tellUnsentPost(written, result, send)
        else if (isEdit && result.kind === 'not-found') setIsGone(true)
        else showFailure(result, { NotAuthorized: 'reportReview.notAllowed' })
      },
    }
    return isEdit ? updateMedia(written, reporter) : postMedia(written, reporter)
  }

  return {
    isBusy,
    /** The edited post was deleted meanwhile. */
    isGone,
    submit() {
      // The second press of a double one may come before the next render.
      if (written.state === 'sending' || (!written.isEdit && written.isEmpty)) return
      if ((written.text?.length ?? 0) > LONGEST.post)
        return showGeneralAlert({
          titleTx: 'createPostScreen.characterExceededTitle',
          messageTx: 'createPostScreen.characterExceededMessage',
        })
      written.press()
      void send()
    },
  }
}

function trackPost({ media, shareObject, tags }: UnsentPost, communityId?: string) {
  const list = (ids: string[]) => ids.join() || null
  const mediaType = media ? (media.duration ? 'video' : 'image') : 'text'
  trackHeapEvent({
    name: 'user-media-created',
    payload: {
      poster: communityId ? 'community' : 'user',
      media_type: shareObject?.share_type ?? mediaType,
      tagged_users: list(tags.people),
      tagged_communities: list(tags.communities),
      tagged_games: list(tags.games),
      tagged_events: list(tags.events),
    },
  })
}
