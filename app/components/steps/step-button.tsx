import { type TxKey, translate } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { Button } from '../legacy/button'
import { Loader } from '../legacy/loader'
import { presets } from '../legacy/text'

interface StepButtonProps {
  tx: TxKey
  onPress: () => void
  /** Shows a loader and ignores presses. */
  isBusy: boolean
}

/** The button of a step without a field. */
export const StepButton = ({ tx, isBusy, onPress }: StepButtonProps) => (
  <Button
    tx={tx}
    textStyle={presets.button}
    onPress={isBusy ? undefined : onPress}
    aria-busy={isBusy}
    aria-disabled={isBusy}
    accessibilityLabel={translate(tx)}
  >
    {isBusy ? <Loader color={themePalette.white} /> : null}
  </Button>
)
