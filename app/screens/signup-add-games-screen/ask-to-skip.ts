import { showGeneralAlert } from 'app/dialogs/alerts'

/** Asks twice: without a game there are no events and no rewards. */
export const askToSkip = (skip: () => void) =>
  showGeneralAlert({
    titleTx: 'signupAddGamesScreen.firstSkip',
    messageTx: 'signupAddGamesScreen.firstSkipDescription',
    buttons: [
      { tx: 'common.cancel', style: 'cancel' },
      {
        tx: 'common.skip',
        style: 'destructive',
        onPress: () =>
          showGeneralAlert({
            titleTx: 'signupAddGamesScreen.secondSkip',
            messageTx: 'signupAddGamesScreen.secondSkipDescription',
            buttons: [
              { tx: 'common.cancel', style: 'cancel' },
              { tx: 'common.skip', style: 'destructive', onPress: skip },
            ],
          }),
      },
    ],
  })
