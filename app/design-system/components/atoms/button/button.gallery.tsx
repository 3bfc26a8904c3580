import { Sample } from 'gallery/sample'
import { Icon } from '../icon'
import { Button } from './button'
import type { ButtonPreset, ButtonTheme } from './button.styles'

const presets: ButtonPreset[] = [
  'round_large',
  'round_medium',
  'round_small',
  'round_xsmall',
  'cta_large',
  'cta_medium',
  'cta_small',
]

const themes: ButtonTheme[] = [
  'primary',
  'primary_grey',
  'primary_passive_grey',
  'primary_light_blue',
  'primary_cherry_red',
  'primary_tolva_blue',
  'primary_black',
  'primary_online_green',
  'secondary',
  'secondary_blue',
  'secondary_light_blue',
  'secondary_grey',
  'secondary_alert_red',
  'secondary_black',
]

export default () => (
  <>
    <Sample name="Sizes, and each while busy" row>
      {presets.map((preset) => (
        <Button key={preset} preset={preset} text={preset.includes('xsmall') ? 'Join' : preset} fontSize="small" />
      ))}
      {presets.map((preset) => (
        <Button key={preset} preset={preset} text="Join" loading />
      ))}
    </Sample>
    <Sample name="Themes: at rest, busy, disabled">
      {themes.map((theme) => (
        <Sample key={theme} name={theme} row>
          <Button preset="cta_small" theme={theme} text="Join" />
          <Button preset="cta_small" theme={theme} text="Join" loading />
          <Button preset="cta_small" theme={theme} text="Join" disabled />
        </Sample>
      ))}
    </Sample>
    <Sample name="Long label; with an icon; own colours; disabled without dimming">
      <Button text="Invite everyone from the last lobby to the next game" />
      <Button text="Start voice" leftComponent={<Icon icon="mic" color="white" size={20} />} />
      <Button text="Own fill" style={{ backgroundColor: '#9146FF' }} />
      <Button text="Own gradient" theme="secondary" backgroundGradient={['#FF8B00', '#D42E2F']} />
      <Button text="Not yet" disabled dimWhenDisabled={false} theme="secondary_grey" />
    </Sample>
  </>
)
