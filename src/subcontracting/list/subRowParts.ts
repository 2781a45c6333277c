import { assignedMark, bookedMark, subUpdateTask } from './subMarks'
import { toggleSubBooked } from './toggleSubBooked'

/** What subcontracting puts into the rows of the saved jobs. */
export const subRowParts = {
  menu: [toggleSubBooked],
  tasks: [subUpdateTask],
  marks: [assignedMark, bookedMark],
}
