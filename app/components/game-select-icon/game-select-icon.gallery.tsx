import { themePalette } from 'app/theme'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { GameSelectIcon, pendingMark, tempGameIcon } from '.'

export default () => (
  <>
    <Sample name="To select; selected; pending; without a picture; one that doesn’t load" row style={{ gap: 16 }}>
      <GameSelectIcon iconSource={PICTURE} text="Overwatch" selectedText="Overwatch, chosen" />
      <GameSelectIcon iconSource={PICTURE} text="League of Legends: Wild Rift" selectedOverride />
      <GameSelectIcon
        iconSource={PICTURE}
        text="Valorant"
        selectedOverride
        selectedCheckMarkSource={pendingMark}
        iconStyle={{ borderColor: themePalette.yellow2 }}
      />
      <GameSelectIcon fallbackIconSource={tempGameIcon} text="Chess" secondText="new" />
      <GameSelectIcon iconSource="data:image/png;base64,AA==" fallbackIconSource={tempGameIcon} text="Go" />
    </Sample>
    <Sample name="To remove; out of reach; small; a button; disabled" row style={{ gap: 16 }}>
      <GameSelectIcon iconSource={PICTURE} text="Overwatch" removeMode selectedOverride />
      <GameSelectIcon iconSource={PICTURE} text="Valorant" removeMode disabled />
      <GameSelectIcon iconSource={PICTURE} iconSize={60} text="Small" selectedOverride />
      <GameSelectIcon iconSource={PICTURE} iconSize={60} text="Button" isButton />
      <GameSelectIcon iconSource={PICTURE} iconSize={60} text="Disabled" disabled disabledButton />
    </Sample>
  </>
)
