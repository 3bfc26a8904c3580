export const upperFirst = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '')
