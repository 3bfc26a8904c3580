export const editRule = {
  title: 'Edit Rule',
  titleInfo: '33 characters max',
  descriptionInfo: '1300 characters max',
  unpublishRule: 'Unpublish Rule',
  deleteRule: 'Delete Rule',
  unpublishRuleInfo: 'Members will no longer see this rule. You can publish it again later.',
  deleteRuleInfo: 'This rule will be permanently deleted.',
  unpublishTitle: 'Unpublish rule?',
  unpublishInfo: 'This will move the rule to your drafts. Members will no longer see it.',
  deleteTitle: 'Delete rule?',
  deleteInfo: 'Are you sure? This action cannot be undone.',
}
