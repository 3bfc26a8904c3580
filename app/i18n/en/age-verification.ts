export const ageVerification = {
  bottomSheetTitle: 'Age Verification',
  bottomSheetTitleWithAge: 'Age Verification ({{age}}+)',
  detailsTextGeneral:
    'Age verification is used for certain events and communities that require being above legal age limits, as they have prizes and/or content intended for a mature audience.',
  detailsTextCommunity:
    'This community is intended for adults above the legal drinking age as it has prizes and/or content intended for a mature audience. To join this community you must verify you’re 21+.',
  detailsTextEvent:
    'This event is intended for adults above the legal drinking age as it has prizes and/or content intended for a mature audience. To join this event you must verify you’re 21+.',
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
