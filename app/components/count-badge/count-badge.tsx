import { formatCount } from 'app/utils/numbers'
import { View } from 'react-native'
import { Text } from '../legacy/text'
import { styles } from './count-badge.styles'

interface CountBadgeProps {
  count: number
  testID?: string
}

/** The badge on a button's corner; hidden at 0. */
export const CountBadge = ({ count, testID }: CountBadgeProps) =>
  count > 0 ? (
    <View style={styles.badge} testID={testID && `${testID}.View`}>
      <Text
        text={formatCount(count)}
        size={count < 100 ? 10 : 7}
        allowFontScaling={false}
        style={styles.text}
        testID={testID && `${testID}.Text`}
      />
    </View>
  ) : null
