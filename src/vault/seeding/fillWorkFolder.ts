import { countWaitingFiles } from '../../storage/repository/waitingFiles'
import { fillLogs } from '../logs/fillLogs'
import { useWorkFolder } from '../useWorkFolder'
import { seedWorkFolder } from './seedWorkFolder'
import { tellFilled } from './tellFilled'
import { watchFilling } from './watchFilling'

/** Brings everything into the folder that it lacks, and tells when it is there. */
export async function fillWorkFolder() {
  // What failed before is tried again.
  useWorkFolder.setState({ failed: 0 })
  const { estimates, invoices, isShared } = await seedWorkFolder()
  const errors = (await watchFilling(countWaitingFiles)) + (isShared ? 0 : 1)
  void fillLogs()
  tellFilled({ estimates, invoices, errors })
}
