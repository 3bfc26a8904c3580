import { Button } from 'app/components/legacy/button'
import { ServerDrivenScreenModel } from 'app/models/navigation-store/server-driven-screen'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ServerDrivenScreenComponent } from '../server-driven-screen/server-driven-screen-component'
import { convertJSXToSDUIObject } from './convert-jsx'
import { ServerDrivenMatchDetailsCardExample } from './match-details-card-example'
import { PGADetailsShareCardExample } from './pga-details-share-card-example'

/** Creates a page without a URL, so it never loads. An invalid description results in an empty page. */
function build(describe: () => Parameters<typeof ServerDrivenScreenModel.create>[0]) {
  try {
    return ServerDrivenScreenModel.create(describe())
  } catch {
    return undefined
  }
}

/** A page whose description is built into the app. */
export function ServerDrivenUIComponentScreen() {
  const [screenModel] = useState(() => build(() => ServerDrivenMatchDetailsCardExample))
  return <ServerDrivenScreenComponent screenModel={screenModel} />
}

/** A page made of markup. */
export function ServerDrivenUIJSXScreen() {
  const [screenModel] = useState(() =>
    build(() => ({
      navigationBar: { titleText: 'Navbar Title' },
      component: {
        type: 'tolva-view',
        flexDirection: 'column',
        children: [convertJSXToSDUIObject(PGADetailsShareCardExample)],
      },
    })),
  )
  return (
    <View style={styles.page}>
      <ServerDrivenScreenComponent screenModel={screenModel} />
      <Button preset="primary" text="Print SDUI to console" style={styles.button} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, button: { marginBottom: 30 } })
