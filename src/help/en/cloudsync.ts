/*
 * Gives the English instructions for letting tablets and a computer share one folder on a NAS. The
 * articles follow the work in practice: connect a tablet, go through the wizard, prepare the
 * server, reach it from outside, then deal with an expired certificate, a new password and a
 * Windows computer. They lean on one another through {article:…} links and repeat the same button
 * markers, so a change to one procedure often touches several articles. As data, it is one object
 * handed to translateSection on load, with the German section used purely as a type.
 */
import { translateSection } from '../articleTexts'
import type { cloudsync as german } from '../de/cloudsync'

/**
 * The {article:…} links name keys of this object, so a key and its links must be renamed together.
 * The server article ends with "read the next article", which holds only while the Tailscale entry
 * comes right after it. The sample folder name recurs in several articles and must keep the same
 * capitals, since the wizard article warns that writing tells upper from lower case. Backslashes
 * in the Windows path are doubled because a single one would vanish from the string: '\\Users'
 * reads as \Users, '\Users' as Users. The curly apostrophe in "Let’s" keeps the single-quoted
 * string from ending early.
 */
export const cloudsync = translateSection<typeof german>()({
  title: 'NAS and cloud (tablet)',
  articles: {
    'settings-cloud-sync-android': {
      title: 'Connecting the tablet to the NAS',
      search:
        'tablet phone android connect nas cloud sync switch on webdav address user name password certificate shared folder several tablets same data jobs missing on the tablet office does not see reports',
      content: [
        {
          text: 'With **cloud sync**, all tablets and the computer work with the same data. Jobs, photos and invoices are then in one place, on your NAS. Without cloud sync, a tablet keeps its data to itself.',
        },
        {
          text: 'The connection is called WebDAV. You need to know no more than address, user name and password.',
        },
        { heading: 'How to connect it' },
        {
          steps: [
            'Prepare a folder on the NAS. How to do that is told in _{article:settings-webdav-server-setup}_.',
            'Open _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ and tap **{webdavSetupLauncherButton}** under **{webdavSetupTitle}**. Enter the three details.',
            'Tap **{webdavSetupStep1Confirm}**. If something is wrong, Zelvano says what. Otherwise choose the folder and fetch the data.',
            'Check that **{cloudSyncToggle}** is now switched on. From then on everything you save goes to the NAS.',
          ],
        },
        { heading: 'What you enter' },
        {
          facts: [
            [
              '{cloudSyncBaseUrlLabel}',
              'The address of the NAS, for example `https://my-nas.example.com:5006/ZelvanoVault`. The name of the folder must match exactly, capital letters included.',
            ],
            [
              '{cloudSyncUsernameLabel}',
              'The account that you created on the NAS for Zelvano alone.',
            ],
            ['{cloudSyncPasswordLabel}', 'The password of this account.'],
            [
              '{cloudSyncAllowSelfSigned}',
              'Tick it if you set up the NAS yourself. That is normal there.',
            ],
          ],
        },
        {
          warning:
            'Set up each device by itself. Zelvano passes on neither cloud sync nor the details of the server to others. So one tablet can work with the NAS and another one on its own.',
        },
        {
          tip: 'Zelvano never shows a stored password again. If you change the folder or the server later, type it once more.',
        },
      ],
    },
    'settings-webdav-setup-wizard': {
      title: 'The wizard step by step',
      search:
        'wizard assistant set up webdav guided find folder choose list server root check connection report write test failed upper lower case folder name wrong fetch data take over settings logo missing on the tablet',
      content: [
        {
          text: 'The wizard **{webdavSetupTitle}** leads you through the connection. You choose the folder from a list and need not type it.',
        },
        {
          text: 'You start it in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_.',
        },
        {
          steps: [
            '**Signing in:** Type address, user name and password. If you set up the NAS yourself, tick **{cloudSyncAllowSelfSigned}**. Then tap **{webdavSetupStep1Confirm}**.',
            '**Choosing the folder:** Open the folder that your other devices use as their work folder, or an empty one on the first device. Then tap **{webdavFolderPickerSelect}**. The address completes itself.',
            '**Fetching the data:** Read the report and tap **{webdavFullScanButton}**. Soon after, your jobs stand in the lists.',
          ],
        },
        { heading: 'What happens when you take over' },
        {
          facts: [
            [
              '{webdavProbeResultTitle}',
              'Zelvano reads the folder briefly and writes a file as a test. If that works, the name is right. Later you repeat it with **{webdavProbeButton}**.',
            ],
            [
              '{webdavFullScanButton}',
              'Closes the wizard. Reports, invoices and customers then come by themselves, anything new about every 30 seconds.',
            ],
            [
              '"{primaryImportPromptTitle}"',
              'Zelvano asks this right after, if there is a primary device. You get logo, bank details, e-mail templates, language of documents, mail server and the vehicle scanner. Passwords for e-mails stay on each device.',
            ],
          ],
        },
        {
          tip: 'You know the whole address? Type it in the first step with the folder at the end. In the second one it is then already open. If you want another one later, delete it from the address there.',
        },
        {
          warning:
            'If the write test fails, the folder name is mostly not quite right. A Synology NAS tells upper from lower case when writing, but not when reading: `zelvano` and `Zelvano` are two folders. So choose it from the list.',
        },
      ],
    },
    'settings-webdav-server-setup': {
      title: 'Preparing a Synology NAS',
      search:
        'synology dsm 7 prepare nas set up webdav server package center install https port 5006 user group create account shared folder rights permissions qnap own server it specialist',
      content: [
        {
          text: 'Five steps get a Synology NAS with **DSM 7** ready for your tablets. It is similar with QNAP or a server of your own. If you are unsure, ask your IT specialist.',
        },
        {
          steps: [
            'Install the package **WebDAV Server** in the _Package Center_.',
            'Open it and switch on **HTTPS**. HTTP stays off: otherwise somebody on the network could read the password.',
            'In _Control Panel › User & Group_ create an account for Zelvano alone, for example `zelvano`, with a long password.',
            'In _Control Panel › Shared Folder_ create the folder `ZelvanoVault`. The new account may read and write in it. Your own DSM account keeps these rights too; the computer needs them later.',
            'Open the address of the folder in a browser and sign in with the new account. If you see an empty directory, everything is ready.',
          ],
        },
        { heading: 'In short' },
        {
          facts: [
            ['Package', 'WebDAV Server'],
            ['Access', 'HTTPS, usually port 5006. HTTP stays off.'],
            ['Account', '`zelvano`, for Zelvano alone'],
            ['Folder', '`ZelvanoVault`, read and write'],
            ['Address for Zelvano', '`https://my-nas.example.com:5006/ZelvanoVault`'],
          ],
        },
        {
          warning:
            'DSM issues its certificate itself. That works if you tick **{cloudSyncAllowSelfSigned}** on the tablet. A free certificate from Let’s Encrypt is better, see _{article:settings-webdav-letsencrypt}_.',
        },
        { note: 'Do you want to work outside the workshop too? Then read the next article.' },
      ],
    },
    'settings-webdav-tailscale': {
      title: 'Reaching the NAS on the road (Tailscale)',
      search:
        'tailscale vpn on the road from outside away from the workshop at the customer mobile data lte home remote access open router port safe nas not reachable',
      content: [
        {
          text: '**Tailscale** joins your devices in an encrypted network of your own. With it the tablet reaches the NAS from anywhere. It stays invisible to strangers, and you need to open nothing on the router.',
        },
        { note: 'If you only work in your own Wi-Fi, you do not need Tailscale.' },
        {
          steps: [
            'Create an account on `https://tailscale.com`. For up to 3 people and 100 devices it costs nothing.',
            'Install **Tailscale** in the Package Center of the NAS and sign it in with this account.',
            'Install the app **Tailscale** from the Play Store on each tablet. Sign in with the same account and switch it on.',
            'Tailscale gives the NAS a fixed name, for example `my-nas.tail1234.ts.net`. Enter it in Zelvano under **{cloudSyncBaseUrlLabel}**, with port and folder: `https://my-nas.tail1234.ts.net:5006/ZelvanoVault`. If the connection is made, it works on the road too.',
          ],
        },
        {
          text: 'You change the server in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ with **{webdavChangeButton}**.',
        },
        {
          warning:
            'Tailscale protects the network but replaces no certificate. Leave HTTPS on, with Let’s Encrypt or with the NAS’s own certificate and **{cloudSyncAllowSelfSigned}**.',
        },
        {
          tip: 'Leave Tailscale on at all times. It hardly uses any battery, and without Tailscale, Zelvano no longer finds the NAS.',
        },
      ],
    },
    'settings-webdav-letsencrypt': {
      title: 'The certificate of the NAS has expired',
      search:
        'certificate expired invalid renew lets encrypt letsencrypt ssl tls https 90 days dsm tablet no longer syncs connection refused saving fails no new reports from the office',
      content: [
        {
          text: 'With its **certificate** the NAS proves to the tablet who it is. Once it has expired, Zelvano refuses the connection, and the sync stops.',
        },
        {
          text: 'The free certificates from Let’s Encrypt last 90 days. DSM renews them by itself, unless the NAS was switched off just then.',
        },
        { heading: 'How you notice it' },
        {
          list: [
            '**{webdavProbeButton}** reports an error with the certificate.',
            'No new reports come from the other device.',
            'Changes wait for the work folder and never arrive.',
          ],
        },
        { heading: 'How to mend it' },
        {
          steps: [
            'Look in DSM under _Control Panel › Security › Certificate_ until when it is valid.',
            'Renew it there. If that fails, it is almost always the DNS or the router and not Zelvano.',
            'Stop the **WebDAV Server** in the _Package Center_ and start it again. Only then does it take the new certificate.',
            'Tap **{webdavProbeButton}** in Zelvano again. If it says "{webdavProbeWriteOk}", the sync goes on. You need to change nothing in the program.',
          ],
        },
        {
          tip: 'In a hurry? Use the self-issued certificate in DSM for a while and tick **{cloudSyncAllowSelfSigned}** on the tablet. So the sync goes on without a break.',
        },
      ],
    },
    'settings-webdav-dsm-password': {
      title: 'Changing the password of the NAS account',
      search:
        'change password new password nas dsm account forgotten wrong employee leaves dismissed lock out access tablet refused login user name or password wrong 401',
      content: [
        {
          text: 'Change the password on the NAS first and then **on each tablet by itself**. Zelvano never passes on login details to other devices.',
        },
        {
          steps: [
            'Open _Control Panel › User & Group_ in DSM, edit the account of Zelvano and give it a new, long password.',
            'On each tablet, tap **{webdavChangeButton}** in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ and enter the new password. The user name stays.',
            'Tap **{webdavSetupStep1Confirm}** and then **{webdavFolderPickerSelect}**; the one used so far is already open. If it says "{webdavProbeWriteOk}", tap **{webdavFullScanButton}**. The tablet is back.',
          ],
        },
        {
          warning:
            'The NAS refuses a tablet with the old password. It goes on showing its own jobs, but sends nothing and gets nothing from the others. So change all tablets on the same day.',
        },
        {
          tip: 'Change the password once a year, and at once when somebody leaves the business who knows it. Zelvano never shows a stored password again.',
        },
      ],
    },
    'settings-webdav-cross-platform': {
      title: 'Windows computer and tablets together',
      search:
        'windows computer pc and tablet together shared same data synology drive client team folder admin console network drive smb explorer drive letter office folder missing on the computer rights onedrive two cloud services move old data',
      content: [
        { heading: 'How it fits together' },
        {
          text: 'Computer and tablets have **the same data** if both work with the same folder on the NAS. The tablet uses cloud sync, as in "{article:settings-cloud-sync-android}". For the computer there are two ways.',
        },
        { heading: 'Way 1: Synology Drive (recommended)' },
        {
          steps: [
            'In the _Synology Drive Admin Console_, enable the folder `ZelvanoVault` as a team folder. Existing folders are not enabled by themselves.',
            'Install the **Synology Drive Client** on the computer. Sign in with your own DSM account, not with that of Zelvano.',
            'Choose the team folder for the sync and a folder on the computer for it, for example `C:\\Users\\Anna\\SynologyDrive\\Zelvano`.',
            'Choose this folder in Zelvano in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. After that you see the jobs of the tablets on the computer.',
          ],
        },
        { heading: 'Way 2: a network drive' },
        {
          steps: [
            'Check in DSM under _Control Panel › File Services_ that **SMB** is switched on.',
            'Connect the folder as a network drive in the Windows file explorer, for example as `Z:`.',
            'Choose this drive in Zelvano in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. After that you see the jobs of the tablets on the computer.',
          ],
        },
        { heading: 'In daily work' },
        {
          text: 'The computer sees changes almost at once. The tablet fetches them about 30 seconds later, as long as **{autoRefreshSharedFolderLabel}** is switched on.',
        },
        {
          text: 'If the folder is missing on the computer, it is almost always the rights: your DSM account must be allowed to read and write in it.',
        },
        { text: 'With Synology Drive, the folder must also be enabled as a team folder.' },
        {
          warning:
            'If the computer already had a work folder of its own and the new one holds the data of the tablets, Zelvano asks whether to discard the data of the computer and take over the new folder. If you still need the old data, cancel and make a full backup first. This way it does not get onto the NAS.',
        },
        {
          warning:
            '**This does not work:** OneDrive on the computer and the NAS on the tablet, since there is no connection between the two. Two cloud services with a copy each drift apart too. Stay with the NAS, and with Synology Drive or a network drive.',
        },
      ],
    },
  },
})
