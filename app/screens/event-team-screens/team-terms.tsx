import { TextCheckbox, type TextCheckboxProps } from 'app/design-system/components/molecules/text-checkbox'

/** Whoever founds a team or joins one agrees to its terms. */
export const TeamTerms = (
  props: Pick<TextCheckboxProps, 'checked' | 'handleTouches' | 'onChange' | 'containerStyle'>,
) => <TextCheckbox tx="eventTeamCreation.byCheckingThisBox" fontPreset="TINY_BOOK" {...props} />
