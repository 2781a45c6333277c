/*
 * Gathers what is stored with one or several jobs and can be added to a mail: documents, the
 * assignment and the approval. Each job is asked for each part in turn, and a part that throws is
 * noted while the rest carry on. If anything failed, the failures go into the history of the
 * mailed record, and a warning for the user is returned beside the attachments that did work.
 */
import { readStoredDocument } from '../../jobs/attachments/readStoredDocument'
import { logHistory } from '../../jobs/writeChange'
import { getDocumentCategoryLabel } from '../../records/jobs/documentCategories'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'
import { buildSystemActor } from '../../storage/audit/auditActors'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { MailAttachment } from '../mailAttachment'
import type { MailedDocuments } from '../mailedDocuments'
import { offerApproval, offerAssignment } from './offerClaims'

function attachDocument(job: EstimateRecord, document: DocumentRecord): MailAttachment {
  const t = currentTexts()
  const { id, filename = 'document', mimeType, sizeBytes = 0, category } = document
  return {
    id,
    filename,
    // The bytes are read only when the attachment is fetched, so a missing file shows up then and
    // not while the list is built. The failure handling in offerStored does not cover it.
    async getFile() {
      const bytes = await readStoredDocument(job, document)
      if (!bytes) throw new Error(t.attachmentMissing)
      return new File([bytes], filename, { type: mimeType || bytes.type })
    },
    sizeBytes,
    label: getDocumentCategoryLabel(category, t) ?? t.documentsCategoryOther,
    historyLabel: filename,
    ownerId: job.id,
    isTicked: false,
  }
}

async function offerDocuments(job: EstimateRecord) {
  const documents = await estimateRepo.getDocumentsForEstimate(job.id)
  return documents.map((document) => attachDocument(job, document))
}

/** What is stored with a job and can go with any mail about it: one line a feature. */
const OFFERS = {
  documents: offerDocuments,
  abtretung: offerAssignment,
  approval: offerApproval,
}

/**
 * The name, part and job id, is for the log; the number is what the user reads in the warning.
 */
type Failure = { name: string; message: string; number: string }

/** A part that can't be read costs only what it offers; the user is told. */
export async function offerStored(jobs: readonly EstimateRecord[], mailed: MailedDocuments) {
  const attachments: MailAttachment[] = []
  const failures: Failure[] = []
  for (const job of jobs) {
    for (const [part, offer] of Object.entries(OFFERS)) {
      const name = `${part}:${job.id}`
      try {
        // The await must stay inside the try, or a rejected offer would end the whole loop. Since
        // the push comes after it, a failed part adds nothing by halves.
        attachments.push(...(await offer(job)))
      } catch (failure) {
        console.error(`[mail] optional-attachment section failed (${name})`, failure)
        failures.push({ name, message: errorText(failure), number: job.reportNumber ?? '' })
      }
    }
  }
  return { attachments, warning: failures.length > 0 ? tellMissing(mailed, failures) : undefined }
}

/**
 * Only the first id of the mail gets the history entry, even if another job failed; the job
 * concerned is found in the section names, such as approval:42.
 */
function tellMissing({ kind, ids: [id = ''] }: MailedDocuments, sections: readonly Failure[]) {
  const names = sections.map(({ name }) => name).join(', ')
  logHistory({ entityType: kind === 'jobs' ? 'estimate' : 'invoice' }, id, (t) => ({
    ...buildSystemActor(),
    eventCategory: 'email',
    eventName: 'email.attachments_partial',
    severity: 'warning',
    summary: fillPlaceholders(t.auditMailPartsMissing, { names }),
    metadata: { sections },
  }))
  // A job can fail in several parts, so its number is listed once: failures for 12, 12 and 15 read
  // "12, 15".
  const numbers = [...new Set(sections.map(({ number }) => number))].join(', ')
  return fillPlaceholders(currentTexts().mailOffersMissing, { numbers })
}
