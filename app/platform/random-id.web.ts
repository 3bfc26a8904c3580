export const randomId = () => crypto.randomUUID()
