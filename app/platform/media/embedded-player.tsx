import { SITE_URL } from 'app/config/build-config'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import { untilActive } from '../lifecycle/app-state'
import type { EmbeddedPlayerModule } from './embedded-player.types'

const page = `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>html, body { height: 100%; margin: 0; background: #000 } iframe { width: 100%; height: 100%; border: 0 }</style>
<iframe allowfullscreen></iframe>`

/** Sets the address by script, so that no part of it can be parsed as HTML. */
const fill = (url: string) => `
const frame = document.querySelector('iframe')
addEventListener('message', ({ data }) => window.ReactNativeWebView.postMessage(String(data)))
frame.onload = () => frame.contentWindow.postMessage('{"event":"listening"}', '*')
frame.src = ${JSON.stringify(url)}
true`

export const { EmbeddedPlayer }: EmbeddedPlayerModule = {
  EmbeddedPlayer({ url, title, onMessage }) {
    const [life, setLife] = useState(0)
    /** The system may kill the page's process while the app is behind a game: the view would stay blank. */
    const startAnew = () => void untilActive().then(() => setLife(life + 1))
    return (
      <WebView
        key={life}
        source={{ html: page, baseUrl: SITE_URL }} // YouTube refuses to play in a page without an address
        injectedJavaScript={fill(url)}
        accessibilityLabel={title}
        allowsInlineMediaPlayback
        allowsFullscreenVideo
        scrollEnabled={false}
        onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
        onRenderProcessGone={startAnew}
        onContentProcessDidTerminate={startAnew}
        style={StyleSheet.absoluteFill}
      />
    )
  },
}
