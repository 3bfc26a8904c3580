import { ANDROID_PACKAGE_NAME, IOS_APP_STORE_ID } from 'app/config/build-config'
import { IS_ANDROID, IS_WEB } from 'app/platform/constants'
import { hasAppFor, openOutside } from 'app/platform/links/links'

/** Opens the app's page in its store; a web page just reloads. */
export async function attemptAppUpgrade() {
  if (IS_WEB) return window.location.reload()
  if (IS_ANDROID) return openOutside(`https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE_NAME}`)
  const page = `apps.apple.com/app/id${IOS_APP_STORE_ID}`
  await openOutside((await hasAppFor(`itms-apps://${page}`)) ? `itms-apps://${page}` : `https://${page}`)
}
