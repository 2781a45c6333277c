import { approvalSign, approveJob, assignClaims, assignmentSign } from '../claims/claimActions'
import { insuranceMark, insureDirectly, insureNext } from '../claims/insurance/caseActions'
import {
  copyJobDocument,
  downloadJob,
  downloadSelected,
  printJob,
} from '../delivery/files/jobFileActions'
import { JsonFiles } from '../delivery/jsonFiles/JsonFiles'
import { mailJob, mailSelected } from '../delivery/mailActions'
import { previewJob } from '../delivery/preview/previewJob'
import { documentsSign } from '../editor/documents/documentsSign'
import { openHistorie } from '../history/openHistorie'
import { toggleExternBilled } from '../invoicing/fromJobs/billedExternally'
import { billJob, billSelected, billUnfinishedJob } from '../invoicing/fromJobs/billJob'
import { exportTransfer, revertTransfer, showKey } from '../jobFiles/handOver/handOverActions'
import { exportPackage } from '../jobFiles/package/exportPackage'
import { duplicateJob } from '../jobs/duplicateJob'
import { editJob } from '../jobs/editJob'
import { restoreJob } from '../jobs/lifecycle/restoreJob'
import { acceptJob, finishJob, startJob } from '../jobs/lifecycle/statusActions'
import { deleteJob, deleteSelected } from '../lists/deleteJobs'
import {
  billedMark,
  oldNumberMark,
  originMark,
  rentalSign,
  repairedMark,
  sentSign,
  sharedMark,
  techniciansMark,
  versionMark,
} from '../lists/generalMarks'
import { lateChangeTask, missingPhotosTask, overdueTask, unbilledTask } from '../lists/jobTasks'
import type { RowParts } from '../lists/rowParts'
import { createReceipt } from '../receipts/createReceipt'
import {
  protocolSign,
  signNextProtocol,
  signProtocol,
  signProtocolAnew,
  viewProtocol,
} from '../receipts/protocol/protocolActions'
import { createRental } from '../receipts/rentals/tab/createRental'
import { bookedMark } from '../subcontracting/list/subMarks'
import { subRowParts } from '../subcontracting/list/subRowParts'
import {
  manageReceivedJob,
  principalMark,
  untoldChangeTask,
} from '../subcontracting/received/receivedRowParts'
import { checkPhotos } from '../vault/jobFolders/checkPhotos'
import { openJobFolder } from '../vault/jobFolders/openJobFolder'

/** The rows of the saved jobs, put together from the features: one line for each thing. */
export const documentsScreenHandlers: RowParts = {
  main: editJob,
  buttons: [
    previewJob,
    ...mailJob,
    acceptJob,
    startJob,
    finishJob,
    signNextProtocol,
    insureNext,
    billJob,
    createReceipt,
    manageReceivedJob,
    ...subRowParts.buttons,
  ],
  steps: [acceptJob, startJob, finishJob, insureNext, billJob],
  menu: [
    openHistorie,
    'separator',
    ...printJob,
    ...downloadJob,
    copyJobDocument,
    'separator',
    openJobFolder,
    checkPhotos,
    'separator',
    assignClaims,
    insureDirectly,
    approveJob,
    'separator',
    billUnfinishedJob,
    createRental,
    viewProtocol,
    signProtocol,
    signProtocolAnew,
    toggleExternBilled,
    ...subRowParts.menu,
    'separator',
    duplicateJob,
    exportPackage,
    exportTransfer,
    showKey,
    revertTransfer,
    'separator',
    restoreJob,
    deleteJob,
  ],
  batch: [downloadSelected, mailSelected, billSelected, deleteSelected],
  tasks: [
    untoldChangeTask,
    overdueTask,
    unbilledTask,
    lateChangeTask,
    ...subRowParts.tasks,
    missingPhotosTask,
  ],
  // Only the first has room beside a long name: what a subcontractor is owed stands nowhere else in a row.
  marks: [
    ...subRowParts.marks,
    billedMark,
    insuranceMark,
    principalMark,
    bookedMark,
    sharedMark,
    originMark,
    versionMark,
    repairedMark,
    techniciansMark,
    oldNumberMark,
  ],
  signs: [rentalSign, sentSign, assignmentSign, approvalSign, protocolSign, documentsSign],
  firstOnTab: { tab: 'subarbeit', words: [...subRowParts.tasks, ...subRowParts.marks] },
  Above: subRowParts.Above,
  ListStart: subRowParts.ListStart,
  ListTools: JsonFiles,
}
