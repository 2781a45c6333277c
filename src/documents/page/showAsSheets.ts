import { SHEETS_SCRIPT } from './sheetsScript'

const SHEETS_CSS = `
html { background: oklch(0.955 0.006 250) }
body { background: none; padding-top: 12px }
.page, .page + .page, .qr-page { margin-bottom: 12px; background: #fff; box-shadow: 0 1px 4px #0003 }
.watermark { position: absolute; overflow: hidden }
`

/** A document for the screen, as its printed sheets; `top` is how far it is scrolled. */
export const showAsSheets = (html: string, top: number) =>
  html
    .replace('media="print"', 'media="all"')
    .replace(
      '</body>',
      () =>
        `<style>${SHEETS_CSS}</style><script data-top="${top}">${SHEETS_SCRIPT}</script></body>`,
    )
