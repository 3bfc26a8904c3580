import { Loader } from 'app/components/legacy/loader'
import { moderateScale } from 'app/theme/scale'

/** Shown above the messages while older ones load. */
export const OlderLoader = () => <Loader containerStyle={{ alignItems: 'center', padding: moderateScale(12) }} />
