import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins'

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

/** The app has no dark theme: without this, Xiaomi phones in dark mode invert its colours, and text disappears. */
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
