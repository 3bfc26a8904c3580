import { Loader } from 'app/components/loader'
import { moderateScale } from 'app/theme/scale'

/** At the upper end: older messages are on their way. */
export const OlderLoader = () => <Loader containerStyle={{ alignItems: 'center', padding: moderateScale(12) }} />
