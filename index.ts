import 'react-native-gesture-handler'
import 'app/platform/code-files'
import 'app/platform/mouse-drag'
import { ComponentApp } from 'app/app'
import { finishSignOn } from 'app/platform/in-app-browser'
import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'

LogBox.ignoreAllLogs() // notices over a development build's screens; the console has them all
finishSignOn()
registerRootComponent(ComponentApp)
