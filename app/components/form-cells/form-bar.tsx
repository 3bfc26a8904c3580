import { Loader } from 'app/design-system/components/atoms/loader'
import { NavigationBar, type NavigationBarProps } from 'app/design-system/components/molecules/navigation-bar'

type FormBarProps = NavigationBarProps & {
  form: { isSaving: boolean; isChanged: boolean; submit(): Promise<void>; leave(): void }
}

/** The bar of a form: "Done" saves what has changed and closes the page. */
export const FormBar = ({ form, ...bar }: FormBarProps) => (
  <NavigationBar
    backgroundColor="white"
    {...bar}
    rightTx={form.isSaving ? undefined : 'common.done'}
    rightComponent={form.isSaving ? <Loader size={20} /> : undefined}
    onRightPress={form.isSaving ? undefined : () => void (form.isChanged ? form.submit() : form.leave())}
  />
)
