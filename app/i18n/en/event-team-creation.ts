export const eventTeamCreation = {
  nextLowerCase: 'next',
  nameYourTeam: 'Name your team',
  createATeamName: 'Create a team name',
  updateTeamName: 'Update team name',
  enterNewName: 'Enter new name',
  placeholder: 'Team name',
  createTeam: 'Create a team',
  createNewTeam: 'Create New Team',
  createTeamLeaderAlertMessage:
    'You’re currently a team leader. You must delete or leave your current team to create a new team.',
  createTeamMemberAlertMessage:
    'Creating a new team will remove you from your current team. Are you sure you want to create a new team?',
  nameErrorInappropriate: 'Inappropriate team name. Please try again.',
  nameErrorConflict: 'Team name is already taken. Please try again.',
  teamNameSuccess: 'Success! This team name is available',
  createAndJoin: 'Create & Join',
  inviteFriends: 'Invite Friend(s)',
  onOtherTeam: 'On other team',
  notInATeam: 'Not in a team',
  onYourTeam: 'On your team',
  onTeam: 'On team',
  byCheckingThisBox:
    'By checking this box, I confirm that I have reviewed and agree to the Terms of Use and acknowledge the Privacy Policy.',
  errorLoadingTeam: 'Error loading team',
}
