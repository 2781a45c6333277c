import type { ReactNode } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { FIT_SCRIPT } from './fitScript'
import LETTER_CSS from './letter.css?inline'
import { FooterContext } from './Page'
import PAGE_CSS from './page.css?inline'

/** Letters are printed nearer to the edge than they are read on a screen. */
const PRINTED_LETTER_CSS = '.letter{--page-side:16mm;--page-start:12mm}'

type DocumentInput = {
  /** Names the PDF as well. */
  title: string
  language?: string
  /** A letter has the customer's address where the window of an envelope is. */
  kind: 'report' | 'letter'
  /** Stands at the bottom of every page. */
  footer: ReactNode
  /** Each a `Page`, or pages of their own kind such as photos. */
  pages: ReactNode
}

/** The complete page that the host prints: it needs nothing from outside but a logo on the web. */
export const renderDocument = ({ title, language, kind, footer, pages }: DocumentInput) =>
  '<!doctype html>' +
  renderToStaticMarkup(
    <html lang={language || 'de'}>
      <head>
        <meta charSet="utf-8" />
        <title>{title}</title>
        <style>{PAGE_CSS}</style>
        {kind === 'letter' && (
          <>
            <style>{LETTER_CSS}</style>
            <style media="print">{PRINTED_LETTER_CSS}</style>
          </>
        )}
      </head>
      <body className={kind}>
        <FooterContext value={footer}>{pages}</FooterContext>
        <div className="footer-pinned">{footer}</div>
        <script>{FIT_SCRIPT}</script>
      </body>
    </html>,
  )
