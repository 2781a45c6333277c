/*
 * Builds the English help texts on keeping, moving, sharing, exporting and deleting data. As with
 * the dashboard section, the object is passed to `translateSection` together with the type of its
 * German counterpart, which is a type-only import. The articles lean on each other through
 * `{article:…}` links whose targets are article keys: the device article sends readers to
 * `settings-nas-cloud` for the shared folder, and the one on lost devices to `data-reset` for
 * wiping. Renaming a key therefore means updating the links that name it, and changing a rule in
 * one article means checking those that repeat it, such as what lies inside the work folder.
 */
import { translateSection } from '../articleTexts'
import type { data as german } from '../de/data'

/**
 * Names in backticks, such as `_record.json`, `Rechnungen` and `_index`, are what users find on
 * disk, so they stay untranslated. Backslashes are doubled for the string literal:
 * `\\\\NAS\\Zelvano` reaches the reader as `\\NAS\Zelvano`. Not every `{figure:…}` is a number,
 * since `{figure:resetPhrase}` is text to be typed. Other values are written out, for example the
 * 30 seconds between fetches and the 10 years for old PDFs, and need a manual edit if the
 * behaviour changes. The order inside `steps` matters: for a lost device, another one takes over
 * the settings first, then the server password cuts off new data.
 */
export const data = translateSection<typeof german>()({
  title: 'Data, backup and devices',
  articles: {
    'data-backup': {
      title: 'Backing up data and bringing it back',
      search:
        'backup back up save data restore bring back new computer data gone lost report deleted computer broken hard disk defective full backup daily weekly automatic zip import new device move photos missing address book export import merge replace _record.json _backups browser chrome edge firefox safari without installation web install the program move to the program',
      content: [
        {
          text: 'The installed program backs up your data every day and every week by itself. In a browser, you do it.',
        },
        { heading: 'Making a backup yourself' },
        {
          text: 'Click {icon:backup} at the top of the window and choose **{backupTierKomplett}**. The file is then among your downloads.',
        },
        { heading: 'In a browser' },
        {
          text: 'If you have not installed Zelvano but work in a browser, your jobs are in that browser alone. Nothing is backed up there by itself. Make a **{backupTierKomplett}** every week, and before you delete any data of the browser.',
        },
        {
          text: 'To move to the installed program, make a **{backupTierKomplett}** in the browser. Then choose **{backupRestoreButton}** in the program, and that file.',
        },
        { heading: 'Bringing back a backup' },
        {
          steps: [
            'Click {icon:backup} at the top and choose **{backupRestoreButton}**.',
            'Choose the file. Zelvano sees what kind of backup it is and from when.',
            'Read the overview. It counts reports, invoices, contacts and photos: how many are in the backup, how many will be new and how many are skipped.',
            'Click **{backupRestoreNow}**. What is missing is added. What is there is never replaced.',
            'Wait until it says "{importComplete}". With a lot of data you see step, number and time. You may hide the window; it goes on in the background.',
          ],
        },
        {
          warning:
            'A backup without photos brings none back. They return as soon as Zelvano reads the work folder. Or you click **{backupScanButton}** in the overview and choose the folder where they are.',
        },
        { heading: 'Only one report or one invoice' },
        {
          text: 'In place of a backup, choose the file `_record.json` from the folder of the report, or the file of the invoice from `Rechnungen/backup`. A report that is already there only gets what is newer in the file. An invoice that is already there stays as it is.',
        },
        { heading: 'The four backups' },
        {
          facts: [
            [
              '{backupTierKomplett}',
              'All data with photos in one ZIP file, whenever you like. Make one for a new device, and one each year for the archive.',
            ],
            [
              '{autoBackupTitle}',
              'Once a day after the start, without photos, into the work folder.',
            ],
            [
              '{weeklyBackupTitle}',
              '{new:4.27} Every seven days a whole copy with photos, outside the work folder. It is switched on from the beginning.',
            ],
            [
              '{preUpdateBackupTitle}',
              'Before each new version, in the same folder as the weekly one. If nothing can be saved there, Zelvano uses another one.',
            ],
          ],
        },
        {
          note: 'If the work folder is lost, only backups outside of it count: the weekly one and your last full backup.',
        },
        { heading: 'Daily backup' },
        {
          text: 'In _{settings} › {settings.nav.speicher} › {autoBackupTitle}_ you switch it on or off and choose how many stay; at first {figure:backupDays}. **{autoBackupManualButton}** makes one at once.',
        },
        {
          text: '**{preUpdateBackupOpenFolder}** shows them in the file explorer. They are in the work folder under `_backups`.',
        },
        { heading: 'Weekly backup' },
        {
          text: 'Its switch stands in the same tab under **{weeklyBackupTitle}**. It needs no work folder, and the {figure:backupWeeks} newest stay. A tablet only backs up the data this way; the photos are backed up by a computer on the same work folder.',
        },
        { heading: 'Backup before updates' },
        {
          text: '{new:4.26} Under **{preUpdateBackupTitle}** you choose where this one and the weekly one go. It must not be inside the work folder. If a cloud service has redirected the usual folder, there is a notice. If a backup before the update is stuck, **{preUpdateBackupSkipButton}** helps.',
        },
        {
          note: 'You look for new versions in _{settings} › {settings.nav.support} › {updaterTitle}_.',
        },
        { heading: 'Only the address book' },
        {
          text: 'In _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_, **{customersBackupExportButton}** saves all customers as a file in the work folder.',
        },
        {
          text: '**{customersBackupImportButton}** reads such a file. Zelvano then asks what happens to the customers who are already there:',
        },
        {
          facts: [
            [
              '{customersBackupImportChoiceMerge}',
              'All stay, and new ones are added. Where they differ, the newer detail counts.',
            ],
            [
              '{customersBackupImportChoiceReplace}',
              'Deletes all customers on this device and takes only those from the file. To be safe you type [{customersBackupImportReplaceConfirmPhrase}].',
            ],
          ],
        },
        {
          warning:
            'The daily backups are in the work folder. If it is gone, so are they. So leave the weekly one switched on.',
        },
        {
          tip: 'How to move to a new computer: make a full backup, copy the file over and restore it there.',
        },
      ],
    },
    'settings-nas-cloud': {
      title: 'Putting the work folder on a NAS',
      search:
        'nas network storage server network drive synology qnap synology drive choose work folder change move other computer shared folder cloud onedrive dropbox google drive icloud placeholder where is my data',
      content: [
        {
          text: 'The work folder holds all jobs as files. On a NAS, a storage in your network, all your devices reach it.',
        },
        { heading: 'Computer or NAS?' },
        {
          facts: [
            ['On this computer', 'Usual, and right as long as you only have one device.'],
            ['On a NAS', 'Recommended from two devices on, and with many photos.'],
          ],
        },
        { heading: 'How to set it up' },
        {
          steps: [
            'Connect the folder of the NAS as a network drive in the Windows file explorer, for example `\\\\NAS\\Zelvano` as drive `Z:`.',
            'Choose this drive in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ with **{verzeichnisAendern}**. If it is still empty, Zelvano moves your files there once you agree.',
            'Choose the same folder on the second device. Zelvano sees what is in it and offers to take it over. Nothing is overwritten. After that you see the same jobs on both.',
          ],
        },
        { heading: 'With Synology Drive' },
        {
          text: 'The program Synology Drive Client keeps a copy of the folder on each Windows computer. Set its task like this:',
        },
        {
          facts: [
            ['Direction', 'Two-way sync.'],
            [
              'On-demand sync',
              'Off. Otherwise there are only placeholders here: Zelvano becomes slow and finds nothing without a connection to the NAS.',
            ],
            ['Advanced consistency check', 'On.'],
            ['Filter', 'None for `.json`, `.jsonl`, `.b64` and `.pdf`, and no limit for the size.'],
            [
              'What is synced',
              'The whole folder. Never leave out `_index` and `_audit`: they hold address book, numbers and log.',
            ],
          ],
        },
        {
          warning:
            'OneDrive, Dropbox, Google Drive and iCloud are not supported. They upload by rules of their own. Jobs get lost that way, or the sync never finishes.',
        },
        {
          note: 'What is in the folder is told in "{article:settings-photo-storage}". How the devices work together is told in "{article:data-devices}".',
        },
      ],
    },
    'settings-photo-storage': {
      title: 'What is in the work folder',
      search:
        'work folder folders files explorer open without program find photos where are photos saved jpeg documents invoices pdf update job folder question when saving do not ask again folder deleted damaged rebuild signature assignment of claims customer approval',
      content: [
        {
          text: 'The work folder holds ordinary folders and files. You can look at them at any time, even without Zelvano.',
        },
        { heading: '"{autoSaveOverwriteTitle}"' },
        {
          text: '{new:4.26.40} Zelvano asks this when you save a job for the second time. Your changes are already saved by then. It is only about the copy in the folder.',
        },
        {
          facts: [
            [
              '{autoSaveOverwriteConfirm}',
              'Replaces the files. Photos and documents that you removed from the job disappear from the folder too.',
            ],
            [
              '{autoSaveOverwriteCancel}',
              'Leaves the old version there. New attachments are added all the same, and you are asked again the next time you save.',
            ],
          ],
        },
        {
          tip: 'In the same window you can tick that Zelvano no longer asks and always updates the folder. You switch the question on again in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ with **{autoSaveShowOverwriteDialog}**.',
        },
        { heading: 'Photos and documents' },
        {
          text: 'As soon as you have a work folder, the photos are JPEG files in the folder of their job. Zelvano itself only remembers caption, rotation and order.',
        },
        {
          facts: [
            ['`Fotos`', 'The photos, in the folder of each job.'],
            ['`Dokumente`', 'Attached PDFs and other files, also in each job.'],
            ['`Rechnungen`', 'All invoices of a year, beside the folders of the customers.'],
          ],
        },
        { heading: 'Rebuilding the folder' },
        {
          text: 'If the folder was deleted or damaged, click **{vaultRebuildButton}** under **{autoSaveTitle}**. Zelvano then writes everything anew that it has on this device, including photos that were not in the folder yet. Photos that were only in the old folder are in the weekly backup.',
        },
        {
          text: 'This can take some minutes; you see how far it is. It can do no harm, not even the second time.',
        },
        { heading: 'How much space is used' },
        {
          text: '**{storageUsageTitle}** in the same tab shows it. What you can do when it gets tight is told in "{article:data-reset}".',
        },
        { heading: 'Signed papers' },
        {
          text: 'The assignment of claims and the customer approval go into the folder of the job as PDFs when you save. Zelvano never changes them after that.',
        },
        {
          tip: 'Looking for a job by hand? Open the year, then the company. The folder of the job names number, vehicle and plate: `2026/Muster AG/ARB-012 VW Golf - ZH 12345`.',
        },
      ],
    },
    'data-devices': {
      title: 'Working with several devices',
      search:
        'several devices two computers second device add connect tablet phone office workshop sync synchronise does not sync no longer syncs changes missing do not arrive at the same time conflict duplicate invoice number given twice primary device take over settings green yellow grey undo add a tablet',
      content: [
        {
          text: 'Choose the same work folder on all devices. Then all have the same jobs, invoices and customers.',
        },
        { heading: 'Adding a device' },
        {
          steps: [
            'On the new device, open _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ and click **{autoSavePickDirectory}**.',
            'Choose the work folder of the first device. Both have to reach it: "{article:settings-nas-cloud}".',
            'Click **{workFolderAdoptConfirm}**. After that your jobs are on this device too.',
          ],
        },
        {
          note: 'For an Android tablet, see the help on the tablet itself: "{article:settings-cloud-sync-android}".',
        },
        { heading: 'At the start' },
        {
          text: 'Zelvano reads in what the others have written, with photos and PDFs. If two devices changed the same job, both changes stay. If they concern the same detail, the newer one counts, and the older one stands in the {historie}.',
        },
        {
          text: 'A message says how much has come. It stays for ten seconds. Behind **{peerUpdateMoreInfo}** you see each change and take it back with **{vaultScanUndo}**.',
        },
        { heading: 'While you work' },
        {
          text: '**{autoRefreshSharedFolderLabel}** fetches what is new every 30 seconds. The switch stands in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ and is on at first. Switch it off if you work alone or want to save mobile data on the road.',
        },
        { heading: 'Who is there at the moment' },
        {
          text: '{new:4.27} In the same tab, **{deviceSectionTitle}** shows the other devices. {green:Green}: active in the last {figure:activeMinutes} minutes. Yellow: quiet for longer, but seen today. Grey: gone for longer.',
        },
        {
          text: 'If a device is yellow although somebody works there, its sync is probably stuck, for example Synology Drive. Then issue invoices on one device only. Otherwise a number can be given out twice.',
        },
        { heading: 'When both changed the same thing' },
        {
          text: 'The window **{vaultConflictTitle}** shows both versions side by side. Click the one that is to count. With **{vaultConflictClose}**, Zelvano asks again at the next start.',
        },
        { heading: 'The primary device' },
        {
          text: 'One device manages the shared settings. It is the first one that used the work folder. Zelvano asks all others once whether they take over these settings.',
        },
        {
          text: '{new:4.27} Three things you may change on any device, and they then apply everywhere: which tariff tables and which ways of calculating parking damage you offer, and the order of the panels.',
        },
        {
          text: 'If another device is to manage the settings, click **{primaryDeviceClaimButton}** there under **{deviceSectionTitle}**.',
        },
        {
          facts: [
            [
              'The same on all',
              'Logo, bank and QR payment part, e-mail templates, language of documents, mail server without its password and the vehicle scanner.',
            ],
            ['Merged', 'The address books: what one adds, all get.'],
            ['Only on the device', 'The passwords for e-mails and the lists of technicians.'],
          ],
        },
        { heading: 'A folder that already holds something' },
        {
          text: 'If you choose a folder with data, Zelvano asks whether to take it over. It writes over nothing. If the device already has a work folder of its own with jobs, you would have to give these up. Make a full backup first.',
        },
        {
          tip: 'There are fewest questions if only one device works on a job at a time.',
        },
      ],
    },
    'data-device-gone': {
      title: 'Device stolen, or somebody leaves the business',
      search:
        'new laptop stolen theft lost device gone laptop phone tablet burglary police employee leaves leaving quits resigns dismissed last day change password lock out access old device give away sell primary device gone',
      content: [
        {
          text: 'Customers, prices and photos are on the device. Go through the steps in their order; your other devices go on working meanwhile.',
        },
        { heading: 'A device is stolen or lost' },
        {
          steps: [
            'On another device, open _{settings} › {settings.nav.speicher} › {deviceSectionTitle}_. If the lost one managed the settings, click **{primaryDeviceClaimButton}**. Whatever you never entered here comes from the work folder.',
            'Change the password of the server or cloud service on which the work folder lies. After that, the lost device no longer gets any new data.',
            'Change the password of your mailbox, and enter the new one in _{settings} › {settings.nav.email}_.',
          ],
        },
        { heading: 'Somebody leaves the business' },
        {
          steps: [
            'Empty their device while you still have it: at the very bottom of _{settings} › {settings.nav.speicher}_ with **{resetDataTitle}**. Tick **{resetDataAlsoEraseBackups}**, but not the work folder: the others need it.',
            'Also delete full backups that are still among the downloads, and empty the recycle bin.',
            'Change the passwords of the server and the mailbox that they knew.',
          ],
        },
        {
          note: 'You connect a new device as in “{article:data-devices}”. “{article:data-reset}” tells all about **{resetDataTitle}**.',
        },
      ],
    },
    'data-export': {
      title: 'Data for bookkeeping and tax',
      search:
        'bookkeeping bookkeeper accountant tax adviser tax office export excel csv datev booking batch export centre open receivables who owes invoice list vat return tax return annual accounts quarter revenue account receivables account 8400 1400 consultant number client number',
      content: [
        {
          text: 'The **{exportCenter}** makes tables of your invoices that your accountant or tax adviser can use at once.',
        },
        { text: 'You open it in _{settings} › {settings.nav.finanzen} › {exportCenter}_.' },
        { heading: 'The format' },
        {
          facts: [
            ['{exportFormatExcel}', 'Formatted and with totals, to read and print.'],
            [
              '{exportFormatCsv}',
              'For other programs. A semicolon separates the columns; when reading it in, choose UTF-8 (with BOM).',
            ],
          ],
        },
        { heading: 'What you get' },
        {
          text: 'Each report has a button **{exportButton}** of its own. The columns call the tax what it is called in your country.',
        },
        {
          facts: [
            [
              '{exportOpenDebtorsYear}',
              'What customers owed you on 31 December of last year. You need no date.',
            ],
            ['{exportOpenDebtorsCustom}', 'The same for a period that you choose.'],
            [
              '{exportAllInvoices}',
              'All invoices, credit notes with a minus. A cancelled invoice stays on its day; on the day of the cancellation a second line takes it off again. Each currency has a total of its own.',
            ],
            [
              'Tax',
              'Revenue with and without tax, the tax owed and a sheet by kind of tax. Only in Switzerland, Germany and Austria.',
            ],
          ],
        },
        { heading: 'The period' },
        {
          text: '**{exportFrom}** and **{exportTo}** apply to everything below them. If there is nothing in that time, Zelvano says "{exportNoData}" and makes no file.',
        },
        { heading: 'DATEV, only in Germany' },
        {
          text: 'You save the booking batch for DATEV in _{settings} › {settings.nav.finanzen} › {datevExport}_ with **{datevExportButton}**. Four details belong to it:',
        },
        {
          facts: [
            ['{datevBeraterNr}', 'The number of your tax adviser at DATEV.'],
            ['{datevMandantenNr}', 'Your number there.'],
            ['{datevKontoErloes}', 'Usually 8400.'],
            ['{datevKontoForderungen}', 'Usually 1400.'],
          ],
        },
        {
          text: 'It holds delivered and paid invoices, those with a reminder, credit notes and receipts, but no drafts. Each year gets a file of its own. A new one replaces the earlier ones of the same year.',
        },
        {
          warning:
            'Ask your tax adviser for the accounts first. If they are wrong, each booking has to be changed by hand.',
        },
        {
          tip: 'For the tax return take the tax report, for the annual accounts **{exportOpenDebtorsYear}**.',
        },
      ],
    },
    'data-reset': {
      title: 'Making room and deleting data',
      search:
        'storage full disk space tight clean up delete old pdf pdf archive snapshots retention period 10 years orphaned photos photo quality delete all data delete everything reset factory settings start again from scratch remove demo data sell computer pass on',
      content: [
        {
          text: 'In _{settings} › {settings.nav.speicher}_ you see how full the storage is, and clean up. At the very bottom you delete everything.',
        },
        { heading: 'When space gets tight' },
        {
          text: '**{storageUsageTitle}** shows how much is used, and how much of it goes to photos that are not in the work folder yet.',
        },
        {
          facts: [
            ['From {figure:storageFilling}', 'A yellow notice advises you to archive old jobs.'],
            [
              'From {figure:storageFull}',
              'A red notice says what helps now: if you have no work folder yet, set one up. Otherwise archive old jobs or back them up.',
            ],
          ],
        },
        {
          text: 'Smaller photos need less space: **{storageManagePhotoQualityLink}** leads to the setting. Photos whose report no longer exists are counted by the **{diagnoseTitle}** in the tab {settings.nav.support}.',
        },
        { heading: '{pdfArchiv}' },
        {
          text: 'Zelvano keeps each PDF exactly as your customer got it. The archive names their number, their size and the oldest one. The law wants you to keep such papers for 10 years. The PDFs in the folder `Rechnungen` are no substitute: they are made anew with each change.',
        },
        { heading: 'Deleting old PDFs' },
        {
          text: 'If there is not enough space in the work folder, remove the oldest files from the archive.',
        },
        { text: 'Entry and checksum always stay. The PDF itself is gone after that.' },
        {
          facts: [
            [
              '{snapshotRetentionLabel}',
              'Off at first. If you choose 12 or 24 months, 5 or 10 years, Zelvano deletes every week what is older. Find out first how long you have to keep the PDFs.',
            ],
            [
              '{snapshotSweepButton}',
              'Deletes at once and says how much space was freed. As long as nothing is chosen above, this only concerns files older than 10 years.',
            ],
            ['Several devices', 'Each one cleans up the shared folder when its time has come.'],
          ],
        },
        { heading: '{resetDataTitle}' },
        {
          text: 'With this you start again from scratch, for example before you pass on the computer.',
        },
        {
          steps: [
            'Open **{resetDataTitle}** at the very bottom of the tab. If the files are to go too, tick **{resetDataAlsoEraseFolder}**, and for the backups outside of it **{resetDataAlsoEraseBackups}**; at first neither is ticked.',
            'Type [{figure:resetPhrase}] by hand. Only then can you click **{resetDataButton}**. After that Zelvano starts empty.',
          ],
        },
        {
          facts: [
            [
              '{resetDataWhatLabel}',
              'All documents and contacts, the settings, the history, the whole log and the details of the photos.',
            ],
            ['{resetDataKeptLabel}', 'The files in the work folder, unless you ticked the box.'],
          ],
        },
        {
          warning: 'Make a full backup first. Nobody can bring back what was deleted.',
        },
        {
          warning:
            'If the work folder is on a NAS, ticking the box makes all other devices lose their data too, the next time they sync.',
        },
      ],
    },
  },
})
