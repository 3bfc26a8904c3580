import { type ConfigPlugin, withGradleProperties } from 'expo/config-plugins'

const properties = {
  // Two libraries of the voice engine share a package name, which Android's build tools reject from version 9 on.
  'android.uniquePackageNames': 'false',
  // With Expo's 512 MB of metaspace a release build runs out of memory.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
}

const withOurGradleProperties: ConfigPlugin = (config) =>
  withGradleProperties(config, (file) => {
    const others = file.modResults.filter((line) => line.type !== 'property' || !(line.key in properties))
    const ours = Object.entries(properties).map(([key, value]) => ({ type: 'property' as const, key, value }))
    file.modResults = [...others, ...ours]
    return file
  })

export default withOurGradleProperties
