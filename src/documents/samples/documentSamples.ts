/*
 * Gathers the samples of the neighbouring modules into one map from name to label and render
 * function, and adds three built from layout pieces. All groups are spread into one object, so if
 * two used the same name, the later one would silently replace the earlier.
 */
import type { TranslationSet } from '../../locales/types'
import { CLAIM_SAMPLES } from './claimSamples'
import { INVOICE_SAMPLES } from './invoiceSamples'
import { JOB_SAMPLES } from './jobSamples'
import { renderPieces } from './PieceSamples'
import { SIGNED_SAMPLES } from './signedSamples'
import { SUB_SAMPLES } from './subSamples'
import { TARIFF_SAMPLES } from './tariffSamples'

/** Every document from sample records, for the eye: on `/documents.html` and as PDFs. */
export const DOCUMENT_SAMPLES: {
  /**
   * Invoice names come from their position: index 0 becomes `invoice1`. Inserting an invoice
   * sample anywhere but at the end renames those after it.
   */
  [name: string]: { label: string; render: (texts: TranslationSet) => string }
} = {
  ...JOB_SAMPLES,
  ...TARIFF_SAMPLES,
  pieces: {
    label: 'Bausteine, mit Fotos',
    render: (texts) =>
      renderPieces(texts, { kind: 'report', rows: 14, currency: 'CHF', photos: 3 }),
  },
  longPieces: {
    label: 'Bausteine, mehrere Seiten',
    render: (texts) => renderPieces(texts, { kind: 'report', rows: 70, currency: 'EUR' }),
  },
  letter: {
    label: 'Bausteine, Brief',
    render: (texts) => renderPieces(texts, { kind: 'letter', rows: 3, currency: 'CHF' }),
  },
  ...SIGNED_SAMPLES,
  ...CLAIM_SAMPLES,
  ...SUB_SAMPLES,
  ...Object.fromEntries(INVOICE_SAMPLES.map((sample, index) => [`invoice${index + 1}`, sample])),
}
