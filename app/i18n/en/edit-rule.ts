export const editRule = {
  title: '',
  titleInfo: '33 characters max',
  descriptionInfo: '1300 characters max',
  unpublishRule: '',
  deleteRule: '',
  unpublishRuleInfo: '',
  deleteRuleInfo: '',
  unpublishTitle: '',
  unpublishInfo: '',
  deleteTitle: '',
  deleteInfo: '',
}
