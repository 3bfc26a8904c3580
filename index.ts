import 'react-native-gesture-handler'
import 'app/platform/mouse-drag'
import { ComponentApp } from 'app/app'
import { registerRootComponent } from 'expo'

registerRootComponent(ComponentApp)
