import { sadVerificationMascot } from 'app/design-system/assets'
import { Button } from 'app/design-system/components/atoms/button'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import { RadioRow } from 'app/design-system/components/molecules/rows'
import { useRef } from 'react'
import { ScrollView, type TextInput, View } from 'react-native'
import { styles } from './delete-account-screen.styles'

const reasons = [
  'needABreak',
  'troubleGettingStarted',
  'concernedDataPrivacy',
  'alreadyOwnAccount',
  'notEnoughGames',
  'troubleFindingFriends',
  'notEnoughEvents',
  'somethingElse',
] as const
export type Reason = (typeof reasons)[number]

interface ReasonStepProps {
  isTextAsked: boolean
  reason?: Reason
  setReason: (reason: Reason) => void
  text: string
  setText: (text: string) => void
  onNext: () => void
}

export function ReasonStep({ isTextAsked, reason, setReason, text, setText, onNext }: ReasonStepProps) {
  const page = useRef<ScrollView>(null)
  const field = useRef<TextInput>(null)
  const showEnd = () => page.current?.scrollToEnd()
  return (
    <ScrollView
      ref={page}
      // The keyboard opens, and changes the layout, after the field gains focus.
      onLayout={() => field.current?.isFocused() && showEnd()}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <Image source={sadVerificationMascot} withAspectRatio style={styles.mascot} />
      <Text tx="deleteAccount.title" fontPreset="HEADING_BOLD" textAlign="center" accessibilityRole="header" />
      <Headline isStep>
        <Text
          tx={isTextAsked ? 'deleteAccount.reasonTextSubTitle' : 'deleteAccount.reasonSubTitle'}
          fontPreset="BODY_BOOK"
          textAlign="center"
        />
      </Headline>
      {isTextAsked ? (
        <GeneralInput
          inputRef={field}
          multiline
          value={text}
          onChangeText={setText}
          placeholderTx="deleteAccount.tellUsMore"
          onFocus={showEnd}
          containerStyle={styles.field}
        />
      ) : (
        <View style={styles.list}>
          <RadioRow
            sections={reasons.map((value) => ({ value, titleTx: `deleteAccount.${value}` as const }))}
            selectedValue={reason}
            onChange={setReason}
            iconPosition="LEFT"
            selectedIcon="check"
            selectedIconSize={18}
            selectedIconStyle={styles.marker}
            unselectedIcon="blueRing"
            unselectedIconSize={18}
            unselectedIconStyle={styles.marker}
            sectionNumberOfLines={0}
            sectionFontPreset="SUBBODY_BOOK"
            sectionContainerStyle={styles.reason}
          />
        </View>
      )}
      <Button tx="common.next" disabled={!reason} onPress={onNext} style={styles.button} />
    </ScrollView>
  )
}
