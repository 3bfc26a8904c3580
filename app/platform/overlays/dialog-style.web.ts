import { FONT_FAMILIES } from 'app/theme/typography'

const { book, medium, bold } = FONT_FAMILIES

/** Style of the browser's dialogs, after the phone's alert. Sizes in rem follow the user's text size. */
export const dialogStyle = `
.tolva-dialog { width: min(17.25rem, 100% - 24px); padding: 20px 0 0; border: 0; border-radius: 14px; overflow: auto;
  background: #fff; color: #101010; font: 0.8125rem/1.125rem '${book}', sans-serif; text-align: center;
  box-shadow: 0 12px 40px #0005; outline: 0 }
.tolva-dialog::backdrop { background: #0006 }
.tolva-dialog h2 { margin: 0 16px 4px; font: 1.0625rem/1.375rem '${bold}', sans-serif; white-space: pre-line;
  overflow-wrap: anywhere }
.tolva-dialog p { margin: 0 16px; white-space: pre-line; overflow-wrap: anywhere }
.tolva-dialog input { box-sizing: border-box; width: calc(100% - 32px); margin-top: 12px; padding: 7px 8px;
  border: 1px solid #c7c6ca; border-radius: 7px; font: inherit; font-size: 1rem }
.tolva-dialog input:focus { border-color: #3c68ae; outline: 1px solid #3c68ae }
.tolva-dialog footer { display: flex; margin-top: 18px; border-top: 1px solid #d8d8d8 }
.tolva-dialog footer.column { flex-direction: column }
.tolva-dialog button { flex: 1; min-height: 44px; padding: 8px; border: 0; background: none; color: #3c68ae;
  font: 1rem '${medium}', sans-serif; cursor: pointer }
.tolva-dialog button + button { border-left: 1px solid #d8d8d8 }
.tolva-dialog .column button + button { border-left: 0; border-top: 1px solid #d8d8d8 }
.tolva-dialog button:hover, .tolva-dialog button:focus-visible { background: #efeff4;
  outline: 2px solid transparent; outline-offset: -4px }
.tolva-dialog .cancel { font-family: '${bold}' }
.tolva-dialog .destructive { color: #e02020 }
`
