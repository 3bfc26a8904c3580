import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins'

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

/** Else Xiaomi's phones in dark mode turn the colours around, and words vanish: the app has none of its own for the dark. */
const withOwnColors: ConfigPlugin = (config) =>
  withAndroidStyles(config, (file) => {
    file.modResults = assignStylesValue(file.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    })
    return file
  })

export default withOwnColors
