import 'app/platform/react-tracks' // before anything that loads React
import 'app/platform/code-files'
import 'app/platform/cover-press'
import 'app/platform/field-zoom'
import 'app/platform/focus-ring'
import 'app/platform/mouse-drag'
import 'app/platform/picked-files'
import 'app/platform/pressed-away'
import 'app/platform/video-cache'
import { ComponentApp } from 'app/app'
import { finishSignOn } from 'app/platform/in-app-browser'
import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'

LogBox.ignoreAllLogs() // warnings over the screens of a development build; they are in the console too
finishSignOn()
registerRootComponent(ComponentApp)
