/*
 * Plugs partner files into the opening of job files: isMeant recognises them by a sender and a
 * job, and open reads the file, refuses an incomplete one and returns the import view with the
 * handlers given at creation.
 */
import { isRecord } from '../../engine/values'
import type { JobFileKind } from '../../jobFiles/opening/jobFileKind'
import { type PartnerFile, readPartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { PartnerFileImport } from './PartnerFileImport'
import type { PartnerFileHandlers } from './partnerHandlers'

/** What an import can't do without. */
function refuseIncomplete({ kind, manifest }: PartnerFile) {
  // Other kinds pass without an assignment, as the views treat it as optional.
  if (kind === 'job' && !manifest.assignment) {
    throw new Error('Invalid .zelvano file: missing assignment block')
  }
  // A missing forwardOrigin fails here in the same way as a missing snapshot.
  if (kind === 'forward' && !manifest.forwardOrigin?.rateSnapshot) {
    throw new Error('Invalid forward file: missing Auftraggeber rate snapshot')
  }
}

/** What goes between a principal and his subcontractors. */
export const createPartnerFiles = (handlers: PartnerFileHandlers): JobFileKind => ({
  isMeant: ({ sender, job }) => isRecord(sender) && isRecord(job),
  async open(opened) {
    const file = await readPartnerFile(opened)
    refuseIncomplete(file)
    return <PartnerFileImport file={file} openedBy={opened.key} handlers={handlers} />
  },
})
