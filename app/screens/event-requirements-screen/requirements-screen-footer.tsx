import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextCheckbox } from 'app/design-system/components/molecules/text-checkbox'
import type { Event } from 'app/models/event-store/event'
import { IS_IOS } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFooter } from './get-footer'

interface RequirementsScreenFooterProps {
  event: Event
  joinOnPress: () => void
  loadingJoin?: boolean
}

export const RequirementsScreenFooter = observer(function RequirementsScreenFooter({
  event,
  joinOnPress,
  loadingJoin = false,
}: RequirementsScreenFooterProps) {
  const [hasAgreed, setHasAgreed] = useState(false)
  const { hasTerms = false, hasJoin, note } = getFooter(event)
  if (!hasJoin && !note) return null
  return (
    <View style={styles.footer}>
      {hasTerms ? (
        <TextCheckbox
          tx="eventDetails.termsCheckboxText"
          fontPreset="TINY_BOOK"
          checked={hasAgreed}
          onChange={setHasAgreed}
          containerStyle={styles.terms}
        />
      ) : null}
      {hasJoin ? (
        <Button
          tx="eventDetails.join"
          preset="round_small"
          disabled={!hasTerms || !hasAgreed}
          loading={loadingJoin}
          onPress={joinOnPress}
        />
      ) : null}
      {note ? <Text {...note} fontPreset="TINY_BOOK" color="grey" textAlign="center" style={styles.note} /> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: IS_IOS ? 28 : 20,
    backgroundColor: palette.white,
  },
  terms: { paddingVertical: 12 },
  note: { marginVertical: 15, marginHorizontal: 20 },
})
