import { manageJob } from '../manage/manageJob'
import { assignedMark, bookedMark, subUpdateTask } from './subMarks'
import { toggleSubBooked } from './toggleSubBooked'

/** What subcontracting puts into the rows of the saved jobs. */
export const subRowParts = {
  buttons: [manageJob],
  menu: [toggleSubBooked],
  tasks: [subUpdateTask],
  marks: [assignedMark, bookedMark],
}
