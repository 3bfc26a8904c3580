/** Whether the next key press goes to a text field. Irrelevant on phones, whose keyboards press no buttons. */
export const isTyping = () => false
