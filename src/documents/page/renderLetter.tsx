import type { ReactNode } from 'react'
import type { TranslationSet } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { AddressWindow, type Recipient } from './AddressWindow'
import { CompanyFooter } from './CompanyFooter'
import { Logo } from './Logo'
import { Page } from './Page'
import { renderDocument } from './renderDocument'

type LetterInput = {
  /** Names the PDF as well. */
  title: string
  /** Of the business that writes it. */
  settings: AppSettings
  texts: TranslationSet
  recipient: Recipient
  /** Below his address. */
  lastAddressLine?: string | undefined
  /** Without one the letter ends with all that the business has to tell. */
  footer?: ReactNode
  /** Across every page. */
  watermarks?: ReactNode
  /** A page of its own behind the letter. */
  appendix?: ReactNode
  children: ReactNode
}

/** A paper that is sent or handed to a customer, with his address in the window of the envelope. */
export function renderLetter({ settings, texts, recipient, ...letter }: LetterInput) {
  const { customerCountry } = recipient
  return renderDocument({
    title: letter.title,
    language: texts.locale,
    kind: 'letter',
    footer: letter.footer ?? <CompanyFooter {...{ settings, texts, customerCountry }} />,
    pages: (
      <>
        {letter.watermarks}
        <Page
          opening={
            <>
              <Logo settings={settings} />
              <AddressWindow
                recipient={recipient}
                region={settings.region}
                locale={texts.locale}
                lastLine={letter.lastAddressLine}
              />
            </>
          }
        >
          {letter.children}
        </Page>
        {letter.appendix}
      </>
    ),
  })
}
