export const ageVerification = {
  bottomSheetTitle: 'Age Verification',
  bottomSheetTitleWithAge: '',
  detailsTextGeneral: '',
  detailsTextCommunity: '',
  detailsTextEvent: '',
  acceptedIDs: 'Accepted IDs are:',
  driversLicense: '• Drivers License',
  stateID: '• State ID',
  militaryID: '• Military ID',
  yourPrivacyMatters: 'Your Privacy Matters',
  yourPrivacyMattersText:
    'This is only to verify your age using a valid ID. The personal information contained on your documents is not saved by Tolva; nor is it shared by Tolva with the event organizer, game, or any other entity.',
  verifyNow: 'Verify now',
  idExpired: 'This ID is expired',
  pleaseRetry: 'Please retry with another ID.',
}
