import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Else Android ends all pages when a game controller connects or goes, and half-written posts with them. */
const withControllers: ConfigPlugin = (config) =>
  withAndroidManifest(config, (file) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults)
    const handled = new Set(activity['android:configChanges']?.split('|')).add('navigation')
    activity['android:configChanges'] = [...handled].join('|')
    return file
  })

export default withControllers
