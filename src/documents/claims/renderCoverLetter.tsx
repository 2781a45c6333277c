/*
 * Writes the letter that introduces the papers of a claim to the insurer. The job supplies the
 * customer and the case numbers, the assignment fills in numbers that the job lacks, and the
 * settings supply the signer. `renderLetter` adds the page around the content built here.
 */
import { formatDate } from '../../engine/format'
import type { TextTable, TranslationSet } from '../../locales/types'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { todayIso } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts } from '../../utils/joinTexts'
import { sameNormalizedText } from '../../utils/textMatching'
import { renderLetter } from '../page/renderLetter'
import { getSalutationKind, pickSalutationText } from '../salutationText'
import { describeCustomer, getInsured } from './describeCustomer'

/**
 * Bundled so that `writeReference` can take the same input as the letter itself.
 */
type LetterInput = {
  job: EstimateRecord
  /** To this insurer. */
  assignment: AbtretungRecord | undefined
  /**
   * The address is one ready text and goes into the letter as it is.
   */
  insurer: { name: string; addressBlock: string }
}

/** By which the insurer finds the case. */
function writeReference({ job, assignment }: LetterInput, t: TextTable) {
  // Each number falls back on its own. With claim S-1 on the job and policy P-2 on the assignment,
  // both are printed, joined by a dot. With neither, the result is empty.
  const { schadenNr, policyNumber } = job.estimatePayload?.vehicle ?? {}
  const policy = policyNumber || assignment?.policyNumber
  const claim = schadenNr || assignment?.claimNumber
  return [claim && `${t.schadenNr} ${claim}`, policy && `${t.policenNr} ${policy}`]
    .filter(Boolean)
    .join(' · ')
}

/**
 * A business that carries the name of its owner is signed once: the person is left out when both
 * names are the same after normalizing.
 */
function Signer({ settings }: { settings: AppSettings }) {
  const { company, firstName, surname } = settings
  const person = joinNameParts(firstName, surname)
  return (
    <p className="signature">
      <b>{company}</b>
      {!sameNormalizedText(person, company) && person}
    </p>
  )
}

/** The complete letter on top of what the insurer gets. */
export function renderCoverLetterHtml(
  input: LetterInput,
  settings: AppSettings,
  texts: TranslationSet,
) {
  const { job, insurer } = input
  const { t } = texts
  const { reportNumber = '' } = job
  const { customerName = '', customerAddress } = describeCustomer(job, { forBilling: true })
  // The form of address needs the customer's own fields, which `describeCustomer` doesn't return,
  // so it is picked from the full record.
  const kind = getSalutationKind(getInsured(job))
  const intro = pickSalutationText(t, 'deckblattBodyIntroTemplate', kind)
  // Without any case number the subject starts with the customer, not with an empty line.
  const subject = [writeReference(input, t), `${t.kunde}: ${customerName}`].filter(Boolean)
  // The insurer is passed in fields named after a customer, because that is how `renderLetter`
  // takes its recipient. A missing report number leaves the bare label as title.
  return renderLetter({
    title: `${t.deckblatt} ${reportNumber}`.trim(),
    settings,
    texts,
    recipient: { customerCompany: insurer.name, customerAddress: insurer.addressBlock },
    children: (
      <section className="cover-letter">
        <p className="letter-heading">
          <b>{t.deckblattDateLabel}</b> {formatDate(todayIso())}
        </p>
        <div className="subject">
          <p>{t.deckblattBetreffPrefix}</p>
          <p>{subject.join('\n')}</p>
        </div>
        <p>{t.deckblattSalutation}</p>
        <p>{fillPlaceholders(intro, { invoiceNr: reportNumber })}</p>
        <p className="insured">
          <b>{customerName}</b>
          {customerAddress}
        </p>
        <p>{t.deckblattClosing}</p>
        <div>
          {t.deckblattSignOff}
          <Signer settings={settings} />
        </div>
      </section>
    ),
  })
}
