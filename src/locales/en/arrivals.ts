export const arrivals = {
  conflictsFailed: '{n} errors',
  arrivedFrom: 'From device {name}: {parts}',
  arrivedJobs: '{n} reports',
  arrivedJobsOne: '1 report',
  arrivedInvoices: '{n} invoices',
  arrivedInvoicesOne: '1 invoice',
  arrivedReceipts: '{n} receipts',
  arrivedReceiptsOne: '1 receipt',
  arrivedRentals: '{n} rental agreements',
  arrivedRentalsOne: '1 rental agreement',
  arrivedUndoLate: 'This has been changed since and stays as it is.',
  arrivedUndoKept:
    'What is cancelled stays cancelled, and a payment is removed on the invoice itself.',
  arrivedUndoOut: 'What has been sent, handed over or signed stays as it is.',
  arrivedOutlived: '{labels}: deleted on one device, but changed on another. So it stays.',
  primaryTakeSettings: 'Take over the settings from there',
  clockDiffers:
    'The clock of this device differs by {minutes} minutes from that of the work folder. Please check date and time.',
  clockDiffersByDays:
    'This device believes it is {own}; in the work folder it is {folder}. Please set date and time right: invoices bear them.',
}
