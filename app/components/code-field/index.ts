export { CodeField } from './code-field'
