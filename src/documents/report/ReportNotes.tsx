/*
 * Prints the texts that accompany the figures of a report. What depends on the tariff, such as
 * rates and footnotes, arrives ready in the model; the rest is read from the payload, the settings
 * and the VAT exemption. A block without content is left out together with its heading.
 */
import { getOutOfScopeExportNotice } from '../../engine/regions/regionTexts'
import { isCustomerPlaceholderName } from '../../engine/technicians/technicians'
import { personFullName } from '../../records/contacts/personFullName'
import { translateDemontageParts } from '../../records/jobs/partLabels'
import type { JobReportContext, JobReportModel } from './jobReportModel'

type ReportNotesProps = { context: JobReportContext; model: JobReportModel }

function Technicians({ context, model }: ReportNotesProps) {
  const { payload, settings, texts } = context
  const { t } = texts
  // May hold a placeholder that stands for the customer; the translated word is printed in its
  // place.
  const { demontageTechniker } = payload
  // A list in the model replaces the payload's technician, even if it is empty, and then no such
  // line is printed. Only without a list does the payload count, and an empty name there falls
  // back to the one in the settings.
  const lines = model.technicians ?? [payload.techniker || personFullName(settings)]
  return (
    <>
      {lines.filter(Boolean).map((line, index) => (
        <p key={index}>
          <b>{t.techniker}</b> {line}
        </p>
      ))}
      {demontageTechniker && (
        <p>
          <b>{t.demontageTechniker}</b>{' '}
          {isCustomerPlaceholderName(demontageTechniker) ? t.kunde : demontageTechniker}
        </p>
      )}
    </>
  )
}

/**
 * Reverse charge has its own notice, and an exemption of another kind gets the one for the region.
 * Without an exemption the result is falsy and nothing is printed.
 */
function writeVatNotice({ vatExemption, settings, texts: { t } }: JobReportContext) {
  if (vatExemption === 'reverse_charge') return t.pdfReverseChargeNotice
  return vatExemption && getOutOfScopeExportNotice(t, settings.region)
}

/** What there is to say beside the figures. */
export function ReportNotes({ context, model }: ReportNotesProps) {
  // A note of blanks alone is skipped, but a real one is printed untrimmed. The heading above the
  // footnotes needs at least one with a mark; unmarked ones can stand without it.
  const { payload, texts } = context
  const { t } = texts
  const removals = translateDemontageParts(payload.demontageErforderlich, t)
  const vatNotice = writeVatNotice(context)
  return (
    <div className="notes">
      {model.notes.map((note, index) => (
        <p key={index}>{note}</p>
      ))}
      {removals && (
        <p>
          <b>{t.demontageErforderlich}</b> {removals}
        </p>
      )}
      {payload.notiz?.trim() && (
        <section>
          <h3>{t.notiz}</h3>
          <p className="free-text">{payload.notiz}</p>
        </section>
      )}
      <Technicians context={context} model={model} />
      {vatNotice && <p className="footnote">{vatNotice}</p>}
      {model.footnotes.some(({ mark }) => mark) && <h3>{t.hinweise}</h3>}
      {model.footnotes.map(({ mark, text }, index) => (
        <p key={index} className="footnote">
          {mark && <b className="mark">{mark}</b>} {text}
        </p>
      ))}
    </div>
  )
}
