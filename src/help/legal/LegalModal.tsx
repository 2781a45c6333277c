/*
 * Shows the imprint, privacy and liability texts as three tabs of one dialog. The tab to start
 * with comes from the shared legalTarget, the wording from getLegalText, and the publisher's
 * details from PUBLISHER. The imprint has a component of its own because it mixes text with those
 * details, while the other two tabs are lists of blocks that writeBlock turns into elements.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Dialog } from '../../ui/Dialog'
import { Tabs } from '../../ui/Tabs'
import { PUBLISHER, writeNoticeLine } from '../../utils/publisher'
import { type LegalTab, legalTarget } from './legalTarget'
import type { LegalBlock, LegalText } from './legalText'
import { getLegalText } from './legalTexts'

export function LegalModal() {
  const { t, locale } = useI18n()
  // The function runs on the first render only, so a later change of the target does not move an
  // open dialog to another tab.
  const [tab, setTab] = useState<LegalTab>(() => legalTarget.get() ?? 'impressum')
  const text = getLegalText(locale)
  return (
    <Dialog
      size="md"
      closeOnBackdrop
      title={t.legalModalTitle}
      onClose={() => legalTarget.close()}
      footer={<p className="text-ink-soft text-xs">{writeNoticeLine()}</p>}
    >
      <Tabs
        label={t.legalModalTitle}
        value={tab}
        onChange={setTab}
        items={[
          { value: 'impressum', label: t.impressumTab },
          { value: 'datenschutz', label: t.datenschutzTab },
          { value: 'haftung', label: t.haftungTab },
        ]}
      >
        <div lang={text === getLegalText('en') ? 'en' : undefined} className="space-y-3 pt-3">
          {tab === 'impressum' ? <Imprint text={text.imprint} /> : text[tab].map(writeBlock)}
        </div>
      </Tabs>
    </Dialog>
  )
}

/**
 * Used directly as a map callback, so each element has to bring its own key: the text of a
 * paragraph, or the fixed word for a list.
 */
function writeBlock(block: LegalBlock) {
  if ('text' in block)
    return (
      <p key={block.text}>
        {block.heading && <strong className="block font-semibold">{block.heading}</strong>}
        {block.text}
      </p>
    )
  return (
    <ul key="list" className="list-disc space-y-1 pl-5">
      {block.list.map(([name, text]) => (
        <li key={name}>
          <strong className="font-semibold">{name}:</strong> {text}
        </li>
      ))}
    </ul>
  )
}

function Imprint({ text }: { text: LegalText['imprint'] }) {
  const { locale } = useI18n()
  const { company, owner, street, place, country, registration, phone, mail } = PUBLISHER
  // Without a company the other details are not shown either, even if some are filled in.
  if (!company) return <p>{text.missing}</p>
  // The check comes first because `of('')` throws a RangeError. With the locale 'de', 'CH' becomes
  // 'Schweiz'.
  const countryName = country && new Intl.DisplayNames(locale, { type: 'region' }).of(country)
  // Each filled detail brings its own line break, which whitespace-pre-line makes visible, so an
  // empty one leaves no blank line.
  return (
    <>
      <p className="whitespace-pre-line">
        <strong className="font-semibold">{company}</strong>
        {[owner, street, place, countryName, registration].map((line) => line && `\n${line}`)}
      </p>
      {(mail || phone) && (
        <p>
          <strong className="block font-semibold">{text.contact}</strong>
          {mail && (
            <a href={`mailto:${mail}`} className="underline">
              {mail}
            </a>
          )}
          {phone && <span className="block">{phone}</span>}
        </p>
      )}
    </>
  )
}
