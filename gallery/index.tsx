import './text-size'
import 'react-native-gesture-handler'
import 'app/platform/focus-ring'
import 'app/platform/mouse-drag'
import 'app/platform/pressed-away'
import { registerRootComponent } from 'expo'
import { Gallery } from './gallery'

registerRootComponent(Gallery)
