import { db } from '../../storage/database'
import { countAsked } from '../jobFolders/overwriteQuestion'
import { listWaitingPapers, noteAllPapers } from '../papers/waitingPapers'
import { useWorkFolder } from '../useWorkFolder'
import { tellFilled } from './tellFilled'
import { watchFilling } from './watchFilling'

const countPapers = async () => (await listWaitingPapers()).length

/** The same for the folder of a plain browser, which holds only what people look for there. */
export async function fillBrowserFolder() {
  useWorkFolder.setState({ failed: 0, isReached: true })
  const counts = await Promise.all([db.estimates.count(), db.invoices.count()])
  const [estimates = 0, invoices = 0] = counts
  await noteAllPapers()
  const left = await watchFilling(countPapers, () => !useWorkFolder.getState().isReached)
  const asked = countAsked()
  const errors = left - asked
  // The user has been told that he has to allow it, or is asked about the rest.
  if (!useWorkFolder.getState().isReached || (asked > 0 && errors <= 0)) return
  tellFilled({ estimates, invoices, errors })
}
