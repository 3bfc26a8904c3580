export const signupBirthdayScreen = {
  whensYourBirthday: "When's your birthday?",
  birthday: 'Birthday',
}
