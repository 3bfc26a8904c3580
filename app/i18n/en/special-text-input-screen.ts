export const specialTextInputScreen = {
  charactersLeft: '{{charactersLeft}} characters left',
}
