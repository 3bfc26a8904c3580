import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Without this, a game controller that connects or disconnects restarts the activity, and unsaved text is lost. */
const withControllers: ConfigPlugin = (config) =>
  withAndroidManifest(config, (file) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults)
    const handled = new Set(activity['android:configChanges']?.split('|')).add('navigation')
    activity['android:configChanges'] = [...handled].join('|')
    return file
  })

export default withControllers
