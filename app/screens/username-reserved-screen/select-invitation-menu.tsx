import { ActionMenu } from 'app/components/action-menu'
import { navigate } from 'app/go-to/navigate'
import { translate } from 'app/i18n/translate'

interface SelectInvitationMenuProps {
  hideMenu: () => void
  onPressTwitch: () => void
}

const toTheRight = { rightIcon: 'back', rightIconStyle: { transform: [{ rotate: '180deg' }] } } as const

export function SelectInvitationMenu({ hideMenu, onPressTwitch }: SelectInvitationMenuProps) {
  const choose = (open: () => void) => () => {
    open()
    hideMenu()
  }
  return (
    <ActionMenu
      headerTx="usernameReserved.howWereYouInvited"
      style={{ backgroundColor: 'transparent' }} // the sheet's own has round corners
      actions={[
        {
          title: translate('usernameReserved.byTwitch'),
          icon: 'twitchClip',
          action: choose(onPressTwitch),
          ...toTheRight,
        },
        {
          title: translate('usernameReserved.byEmail'),
          icon: 'mail',
          action: choose(() => navigate('verifyEmailScreen', { type: 'invitation-verification' })),
          ...toTheRight,
        },
      ]}
    />
  )
}
