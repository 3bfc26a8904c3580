import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { VerifiedText } from './verified-text'

const LONG = 'The friendly and rather long-winded community of evening players'

export default () => (
  <Sample name="Verified and not; large; centred; long on one line and two">
    {[
      <VerifiedText key="plain" text="Red Fox" fontPreset="SMALL_BOOK" />,
      <VerifiedText key="verified" text="Red Fox" fontPreset="SMALL_BOOK" verified />,
      <VerifiedText key="large" text="Red Fox" textStyle={{ fontSize: 28 }} verified verifiedIconColor="cherryRed" />,
      <VerifiedText key="centered" text="Red Fox" fontPreset="CALLOUT_MEDIUM" verified centered onPress={() => {}} />,
      <VerifiedText key="cut" text={LONG} fontPreset="SUBBODY_MEDIUM" verified />,
      <VerifiedText key="two" text={LONG} fontPreset="SUBBODY_MEDIUM" verified numberOfLines={2} />,
    ].map((name) => (
      <View key={name.key} style={{ flexDirection: 'row', backgroundColor: '#F9F9F9' }}>
        {name}
      </View>
    ))}
  </Sample>
)
