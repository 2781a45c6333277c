import type { host as german } from '../de/host'

export const host: typeof german = {
  hostMailLogin: '{kind}-aanmelding mislukt. Gebruikersnaam of wachtwoord onjuist.',
  hostMailHint: 'Let op ({provider}): {hint}',
  hostMailCertificate:
    'Het certificaat van {address} kon niet worden gecontroleerd. Schakel bij een eigen mailserver met zelfondertekend certificaat, of als u de server via zijn IP-adres in plaats van zijn naam bereikt, de certificaatcontrole uit in de e-mailinstellingen. Bij een gewone aanbieder (Gmail, GMX, uw hoster) wijst deze fout op een probleem in de verbinding — schakel de controle dan NIET uit.',
  hostMailUnencrypted:
    '{address} biedt geen versleuteling; uw wachtwoord is daarom niet verzonden. Staat de mailserver in uw eigen netwerk, vul dan zijn adres in cijfers in plaats van zijn naam in, bijv. 192.168.1.10. Probeer het op een vreemd wifi-netwerk later via een ander netwerk.',
  hostMailTlsOff:
    'Verbindingsfout bij {address}. Verkeerde poort of TLS-instelling? Poort 587/143 verwacht STARTTLS (SSL/TLS uit).',
  hostMailTlsOn:
    'Verbindingsfout bij {address}. Verkeerde poort of TLS-instelling? Poort 465/993 verwacht SSL/TLS (aan).',
  hostMailRefused: 'Verbinding met {address} geweigerd.',
  hostMailImapName:
    'Let op: IMAP-servers beginnen meestal met "imap." in plaats van "smtp." — de host is waarschijnlijk onjuist.',
  hostMailSmtpName: 'Let op: SMTP-servers beginnen meestal met "smtp." in plaats van "imap.".',
  hostMailDroppedAgain:
    'De verbinding met {address} is tijdens de overdracht verbroken. De instellingen kloppen waarschijnlijk. Veelvoorkomende oorzaken: virusscanner met e-mailbeveiliging, firewall/router, VPN of een korte netwerkstoring. Probeer het opnieuw — bij veel bijlagen in kleinere porties.',
  hostMailDropped:
    'De verbinding met {address} is tijdens de overdracht verbroken. De instellingen kloppen waarschijnlijk. Veelvoorkomende oorzaken: virusscanner met e-mailbeveiliging, firewall/router, VPN of een korte netwerkstoring.',
  hostMailRejected: 'De mailserver heeft {addresses} geweigerd. Er is niets verzonden.',
  hostMailTimeout:
    'Time-out bij de verbinding met {address}. Server bereikbaar? Firewall? Poort door de provider geblokkeerd?',
  hostMailFailed: '{kind}-verbinding mislukt: {message}',
  hostMailSendFailed: 'Verzenden via SMTP mislukt.',
  hostMailTestFailed: '{kind}-test mislukt.',
  hostMailService:
    'API-server onbereikbaar. Start Zelvano opnieuw of controleer de installatie van de webserver.',
  hostMailAddress: '«{entry}» is geen e-mailadres. Er is niets verzonden.',
  hostHintWebde:
    'Bij WEB.DE moet POP3/IMAP-toegang eerst in de webmail worden ingeschakeld: Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben». Met tweestapsverificatie is een app-wachtwoord nodig.',
  hostHintGmx:
    'Bij GMX moet POP3/IMAP-toegang eerst in de webmail worden ingeschakeld: Instellingen → POP3/IMAP. Met tweestapsverificatie is een app-wachtwoord nodig.',
  hostHintGmail:
    'Gmail vereist een app-wachtwoord. Met tweestapsverificatie: Google-account → Beveiliging → App-wachtwoorden. Let op: Gmail kopieert verzonden e-mails zelf — de IMAP-kopie wordt overgeslagen.',
  hostHintMicrosoft:
    'Microsoft-accounts vereisen vaak een app-wachtwoord. Met tweestapsverificatie: account.microsoft.com → Beveiliging → App-wachtwoorden.',
  hostHintYahoo: 'Yahoo vereist een app-wachtwoord. Accountbeveiliging → App-wachtwoord genereren.',
  hostHintIcloud:
    'iCloud vereist een appspecifiek wachtwoord. account.apple.com → Inloggen en beveiliging → Appspecifieke wachtwoorden.',
  hostLoginWebde:
    'Bij WEB.DE moet de POP3/IMAP-toegang eerst in de webmail worden ingeschakeld (Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben»). Met tweestapsverificatie is een app-wachtwoord nodig.',
  hostLoginGmx:
    'Bij GMX moet de POP3/IMAP-toegang eerst in de webmail worden ingeschakeld (Instellingen → POP3/IMAP). Met tweestapsverificatie is een app-wachtwoord nodig.',
  hostLoginGmail:
    'Gmail vereist een app-wachtwoord — te maken onder Google-account → Beveiliging → App-wachtwoorden.',
  hostLoginMicrosoft:
    'Microsoft-accounts met tweestapsverificatie vereisen een app-wachtwoord — te maken onder account.microsoft.com → Beveiliging → App-wachtwoorden.',
  hostLoginYahoo: 'Yahoo vereist een app-wachtwoord (Accountbeveiliging → App-wachtwoord).',
  hostLoginIcloud:
    'iCloud vereist een appspecifiek wachtwoord — te maken onder account.apple.com → Inloggen en beveiliging → Appspecifieke wachtwoorden.',
  hostBackupExists: 'Deze back-up bestaat al',
  hostBackupFailed: 'De back-up is mislukt',
  hostBackupNotBegun: 'De back-up kan niet beginnen',
  hostFolderShut: 'De map kan niet worden geopend',
  hostFolderMissing: 'Map niet gevonden',
  hostFolderTaken: 'Deze map hoort bij een ander bedrijf. Kies een eigen map.',
  hostFolderAway: 'De werkmap is onbereikbaar',
  hostFolderWithin: 'De nieuwe map ligt in de huidige',
  hostCompanyShut: 'Het bedrijf kan niet worden geopend',
  hostCompanyKept: 'Het bedrijf kan niet worden losgekoppeld',
  hostCompanyOpen: 'Dit bedrijf is geopend',
  hostPhoneNoNetwork: 'Geen netwerk gevonden. Maak verbinding met wifi en probeer het opnieuw.',
  hostPhoneNotStarted: 'De server kon niet worden gestart.',
  hostImageUnread: 'De afbeelding kon niet worden geladen: {name}',
  hostNoImage: 'Geen afbeeldingsbestand: {name}',
}
