import './text-size'
import 'react-native-gesture-handler'
import { registerRootComponent } from 'expo'
import { Gallery } from './gallery'

registerRootComponent(Gallery)
