/**
 * What the host of the application answers, in German as always: desktop, server and tablet. The page tells it in its
 * own language (`translateGerman`), also where the host is an earlier release.
 */
export const host = {
  hostMailLogin: '{kind}-Authentifizierung fehlgeschlagen. Benutzername oder Passwort falsch.',
  hostMailHint: 'Hinweis ({provider}): {hint}',
  hostMailCertificate:
    'Das Zertifikat von {address} konnte nicht geprüft werden. Bei einem eigenen Mailserver mit selbstsigniertem Zertifikat — oder wenn Sie den Server über seine IP-Adresse statt über seinen Namen ansprechen — aktivieren Sie «Zertifikatsprüfung deaktivieren» in den E-Mail-Einstellungen. Bei einem normalen Anbieter (Gmail, GMX, Ihr Hoster) deutet dieser Fehler auf ein Problem in der Verbindung hin — dann bitte NICHT deaktivieren.',
  hostMailUnencrypted:
    '{address} bietet keine Verschlüsselung an. Ihr Passwort wurde darum nicht gesendet. Steht der Mailserver in Ihrem eigenen Netz, tragen Sie statt seines Namens seine Adresse in Ziffern ein, z. B. 192.168.1.10. In einem fremden WLAN versuchen Sie es später in einem anderen Netz.',
  hostMailTlsOff:
    'Verbindungsfehler bei {address}. Falscher Port oder TLS-Einstellung? Port 587/143 erwartet STARTTLS (SSL/TLS aus).',
  hostMailTlsOn:
    'Verbindungsfehler bei {address}. Falscher Port oder TLS-Einstellung? Port 465/993 erwartet SSL/TLS (eingeschaltet).',
  hostMailRefused: 'Verbindung zu {address} verweigert.',
  hostMailImapName:
    'Hinweis: IMAP-Server beginnen üblicherweise mit "imap." statt "smtp." — vermutlich ist der Host falsch.',
  hostMailSmtpName: 'Hinweis: SMTP-Server beginnen üblicherweise mit "smtp." statt "imap.".',
  hostMailDroppedAgain:
    'Die Verbindung zu {address} wurde während der Übertragung abgebrochen. Die Einstellungen sind vermutlich richtig. Häufige Ursachen: Virenscanner mit E-Mail-Schutz, Firewall/Router, VPN oder ein kurzer Netzausfall. Bitte erneut versuchen — bei vielen Anhängen in kleineren Portionen.',
  hostMailDropped:
    'Die Verbindung zu {address} wurde während der Übertragung abgebrochen. Die Einstellungen sind vermutlich richtig. Häufige Ursachen: Virenscanner mit E-Mail-Schutz, Firewall/Router, VPN oder ein kurzer Netzausfall.',
  hostMailRejected: 'Der Mailserver hat {addresses} abgelehnt. Es wurde nichts versendet.',
  hostMailTimeout:
    'Zeitüberschreitung bei Verbindung zu {address}. Server erreichbar? Firewall? Vom Provider blockierter Port?',
  hostMailFailed: '{kind}-Verbindung fehlgeschlagen: {message}',
  hostMailSendFailed: 'SMTP-Versand fehlgeschlagen.',
  hostMailTestFailed: '{kind}-Test fehlgeschlagen.',
  hostMailService:
    'API-Server nicht erreichbar. Bitte Zelvano neu starten oder die Installation des Webservers prüfen.',
  hostMailAddress: '«{entry}» ist keine E-Mail-Adresse. Es wurde nichts versendet.',
  hostHintWebde:
    'WEB.DE erfordert, dass POP3/IMAP-Zugriff zuerst im Webmail aktiviert wird: Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben». Bei aktivierter 2-Faktor-Authentifizierung muss ein anwendungsspezifisches Passwort verwendet werden.',
  hostHintGmx:
    'GMX erfordert, dass POP3/IMAP-Zugriff zuerst im Webmail aktiviert wird: Einstellungen → POP3/IMAP. Bei aktivierter 2-Faktor-Authentifizierung muss ein anwendungsspezifisches Passwort verwendet werden.',
  hostHintGmail:
    'Gmail erfordert ein anwendungsspezifisches Passwort (App-Passwort). Bei aktiver 2FA: Google-Konto → Sicherheit → App-Passwörter. Hinweis: Gmail kopiert gesendete E-Mails automatisch — die IMAP-Kopie wird übersprungen.',
  hostHintMicrosoft:
    'Microsoft-Konten erfordern oft ein anwendungsspezifisches Passwort. Bei aktiver 2FA: account.microsoft.com → Sicherheit → App-Passwörter.',
  hostHintYahoo:
    'Yahoo erfordert ein anwendungsspezifisches Passwort. Konto-Sicherheit → App-Passwort generieren.',
  hostHintIcloud:
    'iCloud erfordert ein anwendungsspezifisches Passwort. account.apple.com → Anmeldung & Sicherheit → App-spezifische Passwörter.',
  hostLoginWebde:
    'Bei WEB.DE muss der POP3/IMAP-Zugriff zuerst im Webmail aktiviert werden (Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben»). Bei aktiver 2FA ist ein anwendungsspezifisches Passwort nötig.',
  hostLoginGmx:
    'Bei GMX muss der POP3/IMAP-Zugriff zuerst im Webmail aktiviert werden (Einstellungen → POP3/IMAP). Bei aktiver 2FA ist ein anwendungsspezifisches Passwort nötig.',
  hostLoginGmail:
    'Gmail erfordert ein anwendungsspezifisches Passwort (App-Passwort) — erstellen unter Google-Konto → Sicherheit → App-Passwörter.',
  hostLoginMicrosoft:
    'Microsoft-Konten mit aktiver 2FA erfordern ein anwendungsspezifisches Passwort — erstellen unter account.microsoft.com → Sicherheit → App-Kennwörter.',
  hostLoginYahoo:
    'Yahoo erfordert ein anwendungsspezifisches Passwort (Konto-Sicherheit → App-Passwort).',
  hostLoginIcloud:
    'iCloud erfordert ein anwendungsspezifisches Passwort — erstellen unter account.apple.com → Anmeldung und Sicherheit → App-spezifische Passwörter.',
  hostBackupExists: 'Diese Sicherung gibt es schon',
  hostBackupFailed: 'Die Sicherung ist fehlgeschlagen',
  hostBackupNotBegun: 'Die Sicherung lässt sich nicht beginnen',
  hostFolderShut: 'Der Ordner lässt sich nicht öffnen',
  hostFolderMissing: 'Ordner nicht gefunden',
  hostFolderTaken: 'Dieser Ordner gehört zu einem anderen Betrieb. Bitte einen eigenen wählen.',
  hostFolderAway: 'Der Arbeitsordner ist nicht erreichbar',
  hostFolderWithin: 'Der neue Ordner liegt im bisherigen',
  hostCompanyShut: 'Der Betrieb lässt sich nicht öffnen',
  hostCompanyKept: 'Der Betrieb lässt sich nicht trennen',
  hostCompanyOpen: 'Dieser Betrieb ist offen',
  hostPhoneNoNetwork: 'Kein Netzwerk-Interface gefunden. WLAN verbinden und erneut versuchen.',
  hostPhoneNotStarted: 'Server konnte nicht gestartet werden.',
  hostImageUnread: 'Bild konnte nicht geladen werden: {name}',
  hostNoImage: 'Keine Bilddatei: {name}',
}
