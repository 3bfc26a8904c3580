import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '../../atoms/button'
import { Text } from '../../atoms/text'
import { ActionMenu, type ActionMenuItemType } from '../action-menu'
import { InfoSheet } from '../info-sheet'
import { GeneralInput } from '../inputs'
import { BottomSheet, useSheetRef } from '.'

const Form = () => {
  const sheet = useSheetRef()
  const above = useSheetRef()
  const [text, setText] = useState('')
  return (
    <>
      <Button preset="round_small" text="Form, 50 and 80%" onPress={() => sheet.current?.present()} />
      <BottomSheet sheetRef={sheet} snapPoints={['50%', '80%']} accessibilityLabel="Comment">
        <View style={{ padding: 20, gap: 16 }}>
          <Text text="Say something" fontPreset="HEADING_BOLD" />
          <GeneralInput value={text} onChangeText={setText} placeholderText="Comment" />
          <Button preset="round_small" text="Another above" onPress={() => above.current?.present()} />
        </View>
      </BottomSheet>
      <BottomSheet sheetRef={above} snapPoints={['30%']} useNewHandle accessibilityLabel="Above">
        <Text text="The one above closes first" textAlign="center" style={{ padding: 20 }} />
      </BottomSheet>
    </>
  )
}

const Menu = ({ name, count, title }: { name: string; count: number; title?: string }) => {
  const sheet = useSheetRef()
  const close = () => sheet.current?.dismiss()
  const items: ActionMenuItemType[] = [
    { titleText: 'Share', leftIcon: 'share', onPress: close },
    { titleText: 'Copy link', subTitleText: 'Anyone with the link can watch', leftIcon: 'link', onPress: close },
    { titleText: 'Pin to the top of the community', leftIcon: 'pin', disabled: true, onPress: close },
    { titleText: 'Delete', leftIcon: 'trash', leftIconColor: 'cherryRed', rightIcon: 'rightCarrot', onPress: close },
  ]
  const menuItems = Array.from({ length: count }, (_, index) => items[index % items.length])
  return (
    <>
      <Button preset="round_small" theme="secondary" text={name} onPress={() => sheet.current?.present()} />
      <ActionMenu
        sheetRef={sheet}
        menuItems={menuItems}
        snapPoints={count < 10 ? ['45%'] : undefined}
        actionMenuTitle={title}
        goBack={title ? close : undefined}
      />
    </>
  )
}

const Info = () => {
  const sheet = useSheetRef()
  return (
    <>
      <Button preset="round_small" theme="secondary_grey" text="Info sheet" onPress={() => sheet.current?.present()} />
      <InfoSheet
        bottomSheetRef={sheet}
        title="Penalties"
        data={['Warning', 'Mute', 'Ban', 'Permanent ban'].map((term) => ({
          title: term,
          description:
            'The user is told what was wrong with the post, and keeps every right in the community until the next report.',
        }))}
        bottomTx="useroverview.notification"
      />
    </>
  )
}

export default () => (
  <Sample name="Press to open" style={{ alignItems: 'flex-start', gap: 12 }}>
    <Form />
    <Menu name="Action menu" count={4} />
    <Menu name="Long menu with title" count={24} title="Post" />
    <Info />
  </Sample>
)
