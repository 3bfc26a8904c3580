import 'app/platform/telemetry/react-tracks' // before anything that loads React
import 'app/platform/updates/code-files'
import 'app/platform/touch/block-second-press'
import 'app/platform/inputs/field-zoom'
import 'app/platform/accessibility/focus-ring'
import 'app/platform/touch/mouse-drag'
import 'app/platform/touch/wheel-beside'
import 'app/platform/media/picked-files'
import 'app/platform/accessibility/pressed-away'
import 'app/platform/media/video-cache'
import { ComponentApp } from 'app/app'
import { finishSignOn } from 'app/platform/links/in-app-browser'
import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'

LogBox.ignoreAllLogs() // hides warnings over the screens of development builds: the console shows them, too
finishSignOn()
registerRootComponent(ComponentApp)
