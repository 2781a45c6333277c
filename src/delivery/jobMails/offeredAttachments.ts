/*
 * Collects the optional attachments for the mail of a single job: the report in its other variant,
 * zips of photos and the stored documents. All offers take the same description of the mailed job,
 * run one after the other and add to one list. A failing offer is logged to the console and to the
 * job's history, and the caller learns from isComplete that something is absent. For a copy of an
 * earlier mail, reports and photos are left out.
 */
import { buildSystemActor } from '../../data/audit/auditActors'
import { getDocumentCategoryLabel } from '../../data/jobs/documentCategories'
import { hasDiscount } from '../../data/jobs/jobDiscount'
import type { CustomerSnapshot, EstimateRecord } from '../../data/records/estimate'
import type { PhotoRecord } from '../../data/records/photo'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { buildPhotosZip } from '../../documents/jobPdf/buildPhotosZip'
import type { JobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { getJobFileStem } from '../../documents/jobPdf/jobFileNames'
import { readStoredDocument } from '../../jobs/attachments/readStoredDocument'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { logHistory } from '../../jobs/writeChange'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { MailAttachment } from '../mailAttachment'
import { offerReport } from './offerReport'

/**
 * What the offers need to know about the mail. The page supplies the photo lists, so the zips
 * match the report that was laid out for this mail.
 */
type MailedJob = {
  job: EstimateRecord
  customer: CustomerSnapshot | null
  /** The report that goes along anyway. */
  page: JobPage
  /**
   * The variant of the report that already goes along; the other report is offered with the
   * opposite value.
   */
  withDiscount: boolean
  /** Of what was sent before: then only the stored documents are offered. */
  asCopy: boolean
}

/**
 * An offer may answer at once or with a promise; the loop awaits both alike.
 */
type Offer = (mailed: MailedJob) => MailAttachment[] | Promise<MailAttachment[]>

/** The insurer's report knows nothing of the discount, so there may be another one for the customer. */
const offerOtherReport: Offer = ({ job, customer, withDiscount, asCopy }) =>
  asCopy || !hasDiscount(job) ? [] : [offerReport(job, customer, !withDiscount)]

/**
 * The outer call only fixes the photos and the name. Packing starts when the returned function is
 * called, so an unticked zip costs no work here.
 */
const zipPhotos = (photos: readonly PhotoRecord[], filename: string) => async () => {
  const zip = await buildPhotosZip(photos)
  if (!zip) throw new Error(currentTexts().attachmentMissing)
  return new File([zip], filename, { type: zip.type })
}

/**
 * Offers up to two zips. The overflow is ticked beforehand because the report lacks those photos;
 * the full set is left to the user.
 */
function offerPhotos({ job, page, asCopy }: MailedJob) {
  if (asCopy) return []
  const { emailPhotoZipLabel, emailAllPhotosZipLabel } = currentTexts()
  const offer = (id: string, photos: readonly PhotoRecord[], text: string, isTicked: boolean) => {
    // Only the ending of the id is turned into a file extension: photos-all-zip gives "<stem> -
    // photos-all.zip".
    const filename = `${getJobFileStem(job)} - ${id.replace('-zip', '.zip')}`
    const label = fillPlaceholders(text, { n: photos.length })
    const getFile = zipPhotos(photos, filename)
    const look = { id, filename, label, historyLabel: label, sizeBytes: 0, group: 'photo-zip' }
    // Zero photos give an empty list, so spreading it below leaves no trace of that zip.
    return photos.length > 0 ? [{ ...look, getFile, ownerId: job.id, isTicked }] : []
  }
  return [
    ...offer('photos-extra-zip', page.overflowPhotos, emailPhotoZipLabel, true),
    ...offer('photos-all-zip', page.allPhotos, emailAllPhotosZipLabel, false),
  ]
}

/**
 * Takes just the job and does not look at asCopy, which is why stored documents are offered for
 * copies as well.
 */
export const offerDocuments = async ({
  job,
}: Pick<MailedJob, 'job'>): Promise<MailAttachment[]> => {
  const t = currentTexts()
  const documents = await estimateRepo.getDocumentsForEstimate(job.id)
  return documents.map((document) => {
    // A document saved without a name or size still gets an attachment, named "document" with 0
    // bytes.
    const { id, filename = 'document', mimeType, sizeBytes = 0, category } = document
    return {
      id,
      filename,
      async getFile() {
        const bytes = await readStoredDocument(job, document)
        // Thrown when the attachment is fetched, long after listOfferedAttachments has returned,
        // so whoever calls getFile has to handle it.
        if (!bytes) throw new Error(t.attachmentMissing)
        return new File([bytes], filename, { type: mimeType || bytes.type })
      },
      sizeBytes,
      label: getDocumentCategoryLabel(category, t) ?? t.documentsCategoryOther,
      historyLabel: filename,
      ownerId: job.id,
      isTicked: false,
    }
  })
}

/** What else can go with the mail of a job, in the order of the dialog: one line a feature. */
const OFFERS = { rapport: offerOtherReport, photoZip: offerPhotos, documents: offerDocuments }

/** A part that fails costs the user only what it offers; he is told. */
export async function listOfferedAttachments(mailed: MailedJob) {
  const attachments: MailAttachment[] = []
  const failures: { name: string; message: string }[] = []
  // Object.entries keeps the order in which OFFERS is written, and the awaits run in sequence, so
  // the attachments come out in that order too.
  for (const [name, offer] of Object.entries<Offer>(OFFERS)) {
    try {
      // Awaited within the try so that a rejection is caught here and the next offer still gets
      // its turn.
      attachments.push(...(await offer(mailed)))
    } catch (failure) {
      console.error(`[emailJobPDF] optional-attachment section failed (${name})`, failure)
      failures.push({ name, message: errorText(failure) })
    }
  }
  // One entry covers all failed parts. If the zips and the documents both fail, it names
  // "photoZip, documents".
  if (failures.length > 0) logMissingOffers(mailed.job.id, failures)
  return { attachments, isComplete: failures.length === 0 }
}

/**
 * Typed for the names alone, but the sections arrive with their error messages, and these are kept
 * in the metadata.
 */
function logMissingOffers(jobId: string, sections: { name: string }[]) {
  const names = sections.map(({ name }) => name).join(', ')
  logHistory(STORED_JOBS, jobId, () => ({
    ...buildSystemActor(),
    eventCategory: 'email',
    eventName: 'email.attachments_partial',
    severity: 'warning',
    summary: `Optionale E-Mail-Anhänge konnten nicht vollständig vorbereitet werden (${names}) — bitte Anhänge im Versand-Dialog prüfen.`,
    metadata: { sections },
  }))
}
