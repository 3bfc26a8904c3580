import * as shared from 'app/screens/shared-assets'
import * as welcome from 'app/screens/welcome-screen/assets'
import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { Image } from '../components/atoms/image'
import * as design from './index'

const onBlue = { backgroundColor: palette.tolvaBlue, padding: 12 }

export default () => (
  <>
    <Sample name="Design system" row>
      {Object.entries(design).map(([name, picture]) => (
        <Image key={name} source={picture} resizeMode="contain" style={{ width: 110, height: 110 }} />
      ))}
    </Sample>
    <Sample name="Logo: as it is, tinted, small" style={onBlue}>
      <Image source={shared.tolvaLogo} withAspectRatio style={{ width: 180 }} />
    </Sample>
    <Sample name="">
      <Image source={shared.tolvaLogo} tintColor={palette.tolvaBlue} withAspectRatio style={{ width: 72 }} />
    </Sample>
    <Sample name="Shared by screens" row>
      {Object.entries(shared).map(([name, picture]) => (
        <Image key={name} source={picture} resizeMode="contain" style={{ width: 170, height: 120 }} />
      ))}
    </Sample>
    <Sample name="Welcome" style={onBlue}>
      <Image source={welcome.welcomeScreenArtwork} withAspectRatio style={{ width: '100%' }} />
    </Sample>
    <Image source={welcome.pushNotification} withAspectRatio style={{ width: '80%' }} />
  </>
)
