import 'react-native-gesture-handler'
import 'app/platform/mouse-drag'
import { ComponentApp } from 'app/app'
import { finishSignOn } from 'app/platform/in-app-browser'
import { registerRootComponent } from 'expo'

finishSignOn()
registerRootComponent(ComponentApp)
