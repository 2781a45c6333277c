/*
 * Provides the English messages for trouble with mail servers, backups, work folders, businesses,
 * the phone connection and pictures. The mail part runs from general failures (login, certificate,
 * encryption, port, timeout, refused recipients) to advice for particular providers. Entries are
 * fixed strings; those with braces need a server address, provider, file name or similar value put
 * in before display. Since the German object is used purely as a type, it fixes the set of keys
 * but adds no dependency at run time. Which message fits a failure is not decided here, so the
 * wording has to match the condition its key is used for.
 */
import type { host as german } from '../de/host'

/**
 * Several entries are near twins, and a change to one usually concerns the other. hostMailTlsOff
 * pairs ports 587/143 with STARTTLS, hostMailTlsOn pairs 465/993 with TLS from the start; swapping
 * the pairs would send users to the wrong setting. hostMailDroppedAgain is hostMailDropped plus
 * the advice to retry in smaller portions. Six providers have both a hostHint and a hostLogin
 * text, so a changed menu path must be corrected twice. The WEB.DE path stays in German because
 * users must find those words in its webmail. hostMailCertificate limits switching off the check
 * to one's own server; keep that condition when shortening it.
 */
export const host: typeof german = {
  hostMailLogin: '{kind} login failed. Wrong user name or password.',
  hostMailHint: 'Note ({provider}): {hint}',
  hostMailCertificate:
    'The certificate of {address} could not be checked. For your own mail server with a self-signed certificate, or if you reach the server by its IP address instead of its name, switch off the certificate check in the e-mail settings. With an ordinary provider (Gmail, GMX, your host) this error points to a problem in the connection — then please do NOT switch it off.',
  hostMailUnencrypted:
    '{address} offers no encryption, so your password was not sent. If the mail server is in your own network, enter its address in digits instead of its name, e.g. 192.168.1.10. In a strange Wi-Fi, try again later in another network.',
  hostMailTlsOff:
    'Connection error at {address}. Wrong port or TLS setting? Port 587/143 expects STARTTLS (SSL/TLS off).',
  hostMailTlsOn:
    'Connection error at {address}. Wrong port or TLS setting? Port 465/993 expects SSL/TLS (switched on).',
  hostMailRefused: 'Connection to {address} refused.',
  hostMailImapName:
    'Note: IMAP servers usually begin with "imap." instead of "smtp." — the host is probably wrong.',
  hostMailSmtpName: 'Note: SMTP servers usually begin with "smtp." instead of "imap.".',
  hostMailDroppedAgain:
    'The connection to {address} broke off during the transfer. The settings are probably right. Frequent causes: a virus scanner with mail protection, firewall/router, VPN or a short network failure. Please try again — with many attachments in smaller portions.',
  hostMailDropped:
    'The connection to {address} broke off during the transfer. The settings are probably right. Frequent causes: a virus scanner with mail protection, firewall/router, VPN or a short network failure.',
  hostMailRejected: 'The mail server refused {addresses}. Nothing was sent.',
  hostMailTimeout:
    'The connection to {address} timed out. Is the server within reach? Firewall? A port blocked by the provider?',
  hostMailFailed: '{kind} connection failed: {message}',
  hostMailSendFailed: 'Sending by SMTP failed.',
  hostMailTestFailed: '{kind} test failed.',
  hostMailService:
    'The API server is out of reach. Please restart Zelvano or check the installation of the web server.',
  hostMailAddress: '«{entry}» is no e-mail address. Nothing was sent.',
  hostHintWebde:
    'WEB.DE wants POP3/IMAP access to be switched on in its webmail first: Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben». With two-factor login you need an app password.',
  hostHintGmx:
    'GMX wants POP3/IMAP access to be switched on in its webmail first: Settings → POP3/IMAP. With two-factor login you need an app password.',
  hostHintGmail:
    'Gmail needs an app password. With two-factor login: Google account → Security → App passwords. Note: Gmail copies sent e-mails by itself — the IMAP copy is skipped.',
  hostHintMicrosoft:
    'Microsoft accounts often need an app password. With two-factor login: account.microsoft.com → Security → App passwords.',
  hostHintYahoo: 'Yahoo needs an app password. Account security → Generate app password.',
  hostHintIcloud:
    'iCloud needs an app-specific password. account.apple.com → Sign-In & Security → App-Specific Passwords.',
  hostLoginWebde:
    'With WEB.DE, POP3/IMAP access has to be switched on in the webmail first (Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben»). With two-factor login you need an app password.',
  hostLoginGmx:
    'With GMX, POP3/IMAP access has to be switched on in the webmail first (Settings → POP3/IMAP). With two-factor login you need an app password.',
  hostLoginGmail:
    'Gmail needs an app password — to be made under Google account → Security → App passwords.',
  hostLoginMicrosoft:
    'Microsoft accounts with two-factor login need an app password — to be made under account.microsoft.com → Security → App passwords.',
  hostLoginYahoo: 'Yahoo needs an app password (Account security → App password).',
  hostLoginIcloud:
    'iCloud needs an app-specific password — to be made under account.apple.com → Sign-In and Security → App-Specific Passwords.',
  hostBackupExists: 'This backup exists already',
  hostBackupFailed: 'The backup failed',
  hostBackupNotBegun: "The backup can't be started",
  hostFolderShut: "The folder can't be opened",
  hostFolderMissing: 'Folder not found',
  hostFolderTaken: 'This folder belongs to another business. Please choose one of its own.',
  hostFolderAway: 'The work folder is out of reach',
  hostFolderWithin: 'The new folder lies in the old one',
  hostCompanyShut: "The business can't be opened",
  hostCompanyKept: "The business can't be disconnected",
  hostCompanyOpen: 'This business is open',
  hostPhoneNoNetwork: 'No network found. Connect to the Wi-Fi and try again.',
  hostPhoneNotStarted: 'The server could not be started.',
  hostImageUnread: 'The picture could not be loaded: {name}',
  hostNoImage: 'No picture file: {name}',
}
