import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins'

const imports = `import android.content.Intent
import expo.modules.shareintent.ExpoShareIntentSingleton`

/** Android restores a killed app with its original launch intent, which may be an old link or push message. */
const plainStart = `    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0)
      intent = Intent(Intent.ACTION_MAIN)`

/**
 * A pressed notification or link arrives as a new intent, which React Native drops until the app's JavaScript listens.
 * While the app starts, that intent therefore becomes its launch intent. Later it must not: the link that ends a
 * sign-in in the browser would pass for the one that opened the app.
 *
 * `onRestart` clears the launch intent, which the user has seen by then: an over-the-air update restarts only the
 * JavaScript, which would open it again.
 */
const earlyIntents = `  private var isStarting = true

  override fun onResume() {
    super.onResume()
    isStarting = false
  }

  override fun onRestart() {
    super.onRestart()
    intent = Intent(Intent.ACTION_MAIN)
  }

  override fun onNewIntent(intent: Intent) {
    if (isStarting) {
      setIntent(intent)
      ExpoShareIntentSingleton.intent = intent
    }
    super.onNewIntent(intent)
  }
`

const withEarlyIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (file) => {
    const add = (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
      const merged = CodeGenerator.mergeContents({
        src: file.modResults.contents,
        tag,
        newSrc,
        anchor,
        offset,
        comment: '//',
      })
      file.modResults.contents = merged.contents
    }
    add('early-intents-imports', imports, /^import android\.os\.Bundle/, 1)
    add('early-intents', earlyIntents, /^class MainActivity/, 1)
    add('plain-start', plainStart, /super\.onCreate\(null\)/, 0)
    return file
  })

export default withEarlyIntents
