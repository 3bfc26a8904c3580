import { Button } from 'app/components/button'
import { Loader } from 'app/components/loader'
import { presets } from 'app/components/text'
import { type TxKey, translate } from 'app/i18n/translate'
import { palette } from 'app/theme'

interface StepButtonProps {
  tx: TxKey
  onPress: () => void
  /** Takes no press meanwhile. */
  isBusy: boolean
}

/** What a step without a field offers to do. */
export const StepButton = ({ tx, isBusy, onPress }: StepButtonProps) => (
  <Button
    tx={tx}
    textStyle={presets.button}
    onPress={isBusy ? undefined : onPress}
    aria-busy={isBusy}
    aria-disabled={isBusy}
    accessibilityLabel={translate(tx)}
  >
    {isBusy ? <Loader color={palette.white} /> : null}
  </Button>
)
