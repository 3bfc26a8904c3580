export { View as Box } from 'react-native'
