export { hide as hideSplash } from 'expo-splash-screen'
