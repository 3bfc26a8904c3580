import './text-size'
import 'react-native-gesture-handler'
import 'app/platform/accessibility/focus-ring'
import 'app/platform/touch/mouse-drag'
import 'app/platform/accessibility/pressed-away'
import { registerRootComponent } from 'expo'
import { Gallery } from './gallery'

registerRootComponent(Gallery)
