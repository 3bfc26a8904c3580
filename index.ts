import 'react-native-gesture-handler'
import { ComponentApp } from 'app/app'
import { registerRootComponent } from 'expo'

registerRootComponent(ComponentApp)
