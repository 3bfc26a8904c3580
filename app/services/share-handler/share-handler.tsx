import { Overlay } from 'app/components/overlay'
import { Loader } from 'app/design-system/components/atoms/loader'
import type { RootStore } from 'app/models/root-store/root-store'
import { shareObjectFromExternalMedia } from 'app/models/share-object'
import { waitForNavAnim } from 'app/navigators/go-to'
import type { ContainerRef } from 'app/navigators/root-navigation'
import { useSharedText } from 'app/platform/shared-text'
import { palette } from 'app/theme/design-system'
import { generalErrorAlert, showGeneralAlert } from 'app/utils/alerts'
import { wait } from 'app/utils/wait'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, useEffect, useRef, useState } from 'react'
import { styles } from './share-handler.styles'

type Props = PropsWithChildren<{ navigationRef: ContainerRef; rootStore: RootStore }>

const findLink = (text: string) => text.match(/\bhttps?::?\/\/\S+/i)?.[0]

/** Takes what other apps share into this one and opens the composer with it. */
export const ShareHandler = observer(({ navigationRef, rootStore, children }: Props) => {
  const { isLoggedIn } = rootStore.userStore
  const [isVisible, setIsVisible] = useState(false)
  const pending = useRef('')

  const refuse = () =>
    showGeneralAlert({
      titleTx: 'shareHandler.unsupportedUrl',
      buttons: [{ text: 'Ok', onPress: () => setIsVisible(false) }],
    })

  const accept = async (text: string) => {
    setIsVisible(true)
    await wait(500)
    const url = findLink(text)
    if (!url) return refuse()
    const result = await rootStore.mediaStore.validateExternalMediaUrl(url)
    if (result.kind === 'unauthorized') generalErrorAlert()
    if (result.kind !== 'ok' || !result.externalMedia) return refuse()
    setIsVisible(false)
    const shareObject = shareObjectFromExternalMedia({ url, ...result.externalMedia })
    navigationRef.current?.navigate('createPostScreen', { entryPoint: 'share', shareObject })
  }

  useSharedText((text) => {
    if (!text) return
    if (isLoggedIn) void accept(text)
    else pending.current = text
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: a share waits for the sign-in and for nothing else
  useEffect(() => {
    if (!isLoggedIn || !pending.current) return
    const text = pending.current
    pending.current = ''
    waitForNavAnim(() => void accept(text))
  }, [isLoggedIn])

  return (
    <>
      {children}
      <Overlay isVisible={isVisible} style={styles.overlay}>
        <Loader color={palette.white} size={40} />
      </Overlay>
    </>
  )
})
