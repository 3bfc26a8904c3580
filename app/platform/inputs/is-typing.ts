/** Whether the next key goes to a text field. A phone's keyboard presses no buttons. */
export const isTyping = () => false
