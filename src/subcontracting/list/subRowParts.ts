import { manageJob } from '../manage/manageJob'
import { WaitingDelegations } from '../ownReports/WaitingDelegations'
import { DelegateCustomerButton } from '../sending/DelegateCustomerButton'
import { manageSubReport } from '../subReports/manageSubReport'
import { correctionTask, subReportMark } from '../subReports/subReportMarks'
import { assignedMark, subUpdateTask } from './subMarks'
import { toggleSubBooked } from './toggleSubBooked'

/** What subcontracting puts into the rows of the saved jobs. */
export const subRowParts = {
  Above: WaitingDelegations,
  ListStart: DelegateCustomerButton,
  buttons: [manageJob, manageSubReport],
  menu: [toggleSubBooked],
  tasks: [correctionTask, subUpdateTask],
  marks: [subReportMark, assignedMark],
}
