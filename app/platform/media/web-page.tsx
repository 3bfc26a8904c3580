import { useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import type { WebPageModule } from './web-page.types'

export const { WebPage }: WebPageModule = {
  WebPage({ ref, url, title, onMessage, onError }) {
    const view = useRef<WebView<object>>(null)
    useImperativeHandle(ref, () => ({ run: (call) => view.current?.injectJavaScript(`${call}; true`) }), [])
    return (
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <WebView
          ref={view}
          source={{ uri: url }}
          accessibilityLabel={title}
          allowsInlineMediaPlayback
          mediaPlaybackRequiresUserAction={false}
          scrollEnabled={false}
          onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
          onError={onError}
          onHttpError={onError}
          // The system may kill the page's process while the app is behind a game: the view would stay blank.
          onRenderProcessGone={onError}
          onContentProcessDidTerminate={onError}
          style={styles.page}
        />
      </View>
    )
  },
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } })
