import { StackActions } from '@react-navigation/native'
import { Overlay } from 'app/components/overlay'
import { Loader } from 'app/design-system/components/atoms/loader'
import { useOpenSheets } from 'app/design-system/components/molecules/bottom-sheet'
import { generalErrorAlert, showGeneralAlert } from 'app/dialogs/alerts'
import { waitForNavAnim } from 'app/go-to'
import type { ContainerRef } from 'app/go-to/root-navigation'
import { shareObjectFromExternalMedia } from 'app/models/media-store/share-object'
import type { RootStore } from 'app/models/root-store/root-store'
import { useSharedText } from 'app/platform/sharing/shared-text'
import { palette } from 'app/theme/design-system'
import { wait } from 'app/utils/wait'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'

interface Props {
  navigationRef: ContainerRef
  rootStore: RootStore
}

const findLink = (text: string) => text.match(/\bhttps?::?\/\/\S+/i)?.[0]

/** Opens the post editor with content shared from other apps. */
export const ShareHandler = observer(({ navigationRef, rootStore }: Props) => {
  const { userStore, mediaStore, navigationStore } = rootStore
  const { dismissAll } = useOpenSheets()
  // During onboarding the post editor doesn't exist yet.
  const isInApp = userStore.isLoggedIn && !navigationStore.showAuthFlow
  const [isVisible, setIsVisible] = useState(false)
  const pending = useRef('')

  const validate = async (text: string) => {
    await wait(500)
    const url = findLink(text)
    if (!url) return null
    const result = await mediaStore.validateExternalMediaUrl(url)
    if (result.kind === 'stale') return
    if (result.kind === 'unauthorized') generalErrorAlert()
    if (result.kind === 'ok' && result.externalMedia)
      return shareObjectFromExternalMedia({ url, ...result.externalMedia })
    return null
  }

  const accept = async (text: string) => {
    setIsVisible(true)
    const shareObject = await validate(text)
    setIsVisible(false)
    if (shareObject) {
      // Always opens a new page, since the user may be writing another post.
      navigationRef.current?.dispatch(StackActions.push('createPostScreen', { entryPoint: 'share', shareObject }))
      dismissAll() // it would open under an open sheet
    } else if (shareObject === null)
      showGeneralAlert({ titleTx: 'shareHandler.unsupportedUrl', buttons: [{ text: 'Ok' }] })
  }

  useSharedText((text) => {
    if (!text) return
    if (isInApp) void accept(text)
    else pending.current = text
  })

  // Opens a share that arrived before the sign-in, once.
  useEffect(() => {
    if (!isInApp || !pending.current) return
    const text = pending.current
    pending.current = ''
    waitForNavAnim(() => void accept(text))
  }, [isInApp])

  return (
    <Overlay isVisible={isVisible} style={styles.overlay}>
      <Loader color={palette.white} size={40} />
    </Overlay>
  )
})

const styles = StyleSheet.create({ overlay: { alignItems: 'center', justifyContent: 'center' } })
