/*
 * Gathers the functions of the repository modules in one object, through which callers read and
 * change jobs, invoices, photos, documents and the rest. Jobs get short names of their own, such
 * as `list` or `save`, while many other modules are spread in whole. So whatever such a module
 * exports becomes a member here under its own name, and a new export there needs no line here.
 * Names have to differ between them, for in an object literal the later of two equal ones silently
 * wins.
 */
import { callLater } from '../../utils/callLater'
import { generateUUID } from '../../utils/uuid'
import { addWithPhotos } from './addWithPhotos'
import * as appStorage from './appStorage'
import * as assignments from './assignments'
import * as auditOutbox from './auditOutbox'
import { changeBillingRows } from './billingRows'
import * as clearing from './clearing'
import { dateDeliveries } from './dateDeliveries'
import { dateUndatedJobs } from './dateUndatedJobs'
import * as documents from './documents'
import { findTransferredJob } from './findTransferredJob'
import { healPhotoPaths } from './healPhotoPaths'
import * as insuranceWorkflows from './insuranceWorkflows'
import * as invoices from './invoices'
import { readAttachments } from './jobAttachments'
import {
  changeJob,
  changeJobs,
  getJob,
  iterateJobs,
  listEstimateIdsWithPhotos,
  listJobs,
  listJobsInHand,
  saveJob,
} from './jobs'
import { joinSubAssignments } from './joinSubAssignments'
import * as numbersInUse from './numbersInUse'
import { changeReportedJob, listJobsNumbered, listNewJobs } from './partnerWork'
import { replacePhotoFolderPrefix } from './photoFolders'
import * as photos from './photos'
import * as receipts from './receipts'
import { removeJob } from './removeJob'
import * as rentals from './rentals'
import { duplicateJob } from './storeJobCopy'
import * as subAssignments from './subAssignments'
import * as subBillingStatements from './subBillingStatements'

/**
 * The module is loaded with the first call that needs it, not together with this one; later calls
 * get the same module again. The exports, the import and findTouchedInvoices go through it, each
 * looking up its function only when it is called.
 */
const exchange = () => import('./recordExchange')

/** The one road to the stored records. */
export const estimateRepo = {
  list: listJobs,
  iterateChunked: iterateJobs,
  get: getJob,
  listJobsInHand,
  listEstimateIdsWithPhotos,
  dateUndatedJobs,
  save: saveJob,
  addWithPhotos,
  findTransferredJob,
  listJobsNumbered,
  listNewJobs,
  change: changeJob,
  changeReported: changeReportedJob,
  changeAll: changeJobs,
  remove: removeJob,
  duplicate: duplicateJob,
  exportOne: callLater(async () => (await exchange()).exportJob),
  exportAll: callLater(async () => (await exchange()).exportJobs),
  exportInvoices: callLater(async () => (await exchange()).exportInvoices),
  findTouchedInvoices: callLater(async () => (await exchange()).findTouchedInvoices),
  import: callLater(async () => (await exchange()).importRecords),
  generateUUID,
  ...numbersInUse,
  ...invoices,
  dateDeliveries,
  changeBillingRows,
  ...receipts,
  ...rentals,
  ...photos,
  replacePhotoFolderPrefix,
  healPhotoPaths,
  ...documents,
  readAttachments,
  ...assignments,
  ...insuranceWorkflows,
  ...subAssignments,
  joinSubAssignments,
  ...subBillingStatements,
  ...appStorage,
  ...auditOutbox,
  ...clearing,
}
