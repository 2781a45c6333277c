import type { host as german } from '../de/host'

export const host: typeof german = {
  hostMailLogin: 'Autenticazione {kind} non riuscita. Nome utente o password errati.',
  hostMailHint: 'Nota ({provider}): {hint}',
  hostMailCertificate:
    "Non è stato possibile verificare il certificato di {address}. Per un proprio server di posta con certificato autofirmato, o se raggiunge il server tramite l'indirizzo IP anziché il nome, disattivi la verifica del certificato nelle impostazioni e-mail. Con un fornitore normale (Gmail, GMX, il suo hoster) questo errore indica un problema di connessione — in tal caso NON la disattivi.",
  hostMailUnencrypted:
    "{address} non offre la cifratura, perciò la password non è stata inviata. Se il server di posta è nella sua rete, inserisca l'indirizzo in cifre anziché il nome, ad es. 192.168.1.10. In un Wi-Fi estraneo riprovi più tardi da un'altra rete.",
  hostMailTlsOff:
    'Errore di connessione a {address}. Porta o impostazione TLS errata? La porta 587/143 richiede STARTTLS (SSL/TLS disattivato).',
  hostMailTlsOn:
    'Errore di connessione a {address}. Porta o impostazione TLS errata? La porta 465/993 richiede SSL/TLS (attivato).',
  hostMailRefused: 'Connessione a {address} rifiutata.',
  hostMailImapName:
    'Nota: i server IMAP iniziano di solito con "imap." anziché "smtp." — probabilmente l\'host è errato.',
  hostMailSmtpName: 'Nota: i server SMTP iniziano di solito con "smtp." anziché "imap.".',
  hostMailDroppedAgain:
    'La connessione a {address} si è interrotta durante il trasferimento. Le impostazioni sono probabilmente corrette. Cause frequenti: antivirus con protezione e-mail, firewall/router, VPN o una breve interruzione di rete. Riprovi — con molti allegati in porzioni più piccole.',
  hostMailDropped:
    'La connessione a {address} si è interrotta durante il trasferimento. Le impostazioni sono probabilmente corrette. Cause frequenti: antivirus con protezione e-mail, firewall/router, VPN o una breve interruzione di rete.',
  hostMailRejected: 'Il server di posta ha rifiutato {addresses}. Non è stato inviato nulla.',
  hostMailTimeout:
    'Tempo scaduto nella connessione a {address}. Server raggiungibile? Firewall? Porta bloccata dal provider?',
  hostMailFailed: 'Connessione {kind} non riuscita: {message}',
  hostMailSendFailed: 'Invio SMTP non riuscito.',
  hostMailTestFailed: 'Test {kind} non riuscito.',
  hostMailService:
    "Server API non raggiungibile. Riavvii Zelvano o verifichi l'installazione del server web.",
  hostMailAddress: '«{entry}» non è un indirizzo e-mail. Non è stato inviato nulla.',
  hostHintWebde:
    "WEB.DE richiede di attivare prima l'accesso POP3/IMAP nella webmail: Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben». Con l'autenticazione a due fattori serve una password per le app.",
  hostHintGmx:
    "GMX richiede di attivare prima l'accesso POP3/IMAP nella webmail: Impostazioni → POP3/IMAP. Con l'autenticazione a due fattori serve una password per le app.",
  hostHintGmail:
    'Gmail richiede una password per le app. Con la verifica in due passaggi: account Google → Sicurezza → Password per le app. Nota: Gmail copia da sé le e-mail inviate — la copia IMAP viene saltata.',
  hostHintMicrosoft:
    'Gli account Microsoft richiedono spesso una password per le app. Con la verifica in due passaggi: account.microsoft.com → Sicurezza → Password per le app.',
  hostHintYahoo:
    'Yahoo richiede una password per le app. Sicurezza account → Genera password per app.',
  hostHintIcloud:
    'iCloud richiede una password specifica per le app. account.apple.com → Accesso e sicurezza → Password specifiche per le app.',
  hostLoginWebde:
    "Con WEB.DE l'accesso POP3/IMAP va prima attivato nella webmail (Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben»). Con l'autenticazione a due fattori serve una password per le app.",
  hostLoginGmx:
    "Con GMX l'accesso POP3/IMAP va prima attivato nella webmail (Impostazioni → POP3/IMAP). Con l'autenticazione a due fattori serve una password per le app.",
  hostLoginGmail:
    'Gmail richiede una password per le app — da creare in account Google → Sicurezza → Password per le app.',
  hostLoginMicrosoft:
    'Gli account Microsoft con verifica in due passaggi richiedono una password per le app — da creare in account.microsoft.com → Sicurezza → Password per le app.',
  hostLoginYahoo: 'Yahoo richiede una password per le app (Sicurezza account → Password per app).',
  hostLoginIcloud:
    'iCloud richiede una password specifica per le app — da creare in account.apple.com → Accesso e sicurezza → Password specifiche per le app.',
  hostBackupExists: 'Questo backup esiste già',
  hostBackupFailed: 'Il backup non è riuscito',
  hostBackupNotBegun: 'Il backup non può iniziare',
  hostFolderShut: 'La cartella non si può aprire',
  hostFolderMissing: 'Cartella non trovata',
  hostFolderTaken: "Questa cartella appartiene a un'altra azienda. Ne scelga una propria.",
  hostFolderAway: 'La cartella di lavoro non è raggiungibile',
  hostFolderWithin: 'La nuova cartella si trova in quella attuale',
  hostCompanyShut: "L'azienda non si può aprire",
  hostCompanyKept: "L'azienda non si può scollegare",
  hostCompanyOpen: 'Questa azienda è aperta',
  hostPhoneNoNetwork: 'Nessuna rete trovata. Si colleghi al Wi-Fi e riprovi.',
  hostPhoneNotStarted: 'Non è stato possibile avviare il server.',
  hostImageUnread: "Non è stato possibile caricare l'immagine: {name}",
  hostNoImage: 'Non è un file immagine: {name}',
}
