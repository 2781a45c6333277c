/*
 * Holds the French messages for what can go wrong around mail servers, backups, working folders,
 * company switching, the phone connection and image loading. The mail texts are layered: general
 * failures take an address or a kind, while provider-specific advice is kept in separate strings,
 * and hostMailHint offers a frame with a {provider} and a {hint} slot. Nothing is chosen or filled
 * in here; the table only provides text by key. As the German table is imported purely as a type,
 * it fixes the set of keys without adding a runtime dependency.
 */
import type { host as german } from '../de/host'

/**
 * Several texts promise a state, so each fits only one situation: hostMailUnencrypted says the
 * password was not sent, and hostMailRejected and hostMailAddress say that nothing was sent. The
 * two TLS messages are opposites and must not be swapped: with TLS off the user reads that 587/143
 * expect STARTTLS, with TLS on that 465/993 expect SSL/TLS. hostMailDroppedAgain repeats
 * hostMailDropped and adds the advice to retry, so edit both together. Six providers have both a
 * hostHint and a hostLogin text, so a changed menu path needs correcting twice. The WEB.DE path
 * keeps its German labels so users can match them on screen.
 */
export const host: typeof german = {
  hostMailLogin: "Échec de l'authentification {kind}. Nom d'utilisateur ou mot de passe incorrect.",
  hostMailHint: 'Remarque ({provider}) : {hint}',
  hostMailCertificate:
    "Le certificat de {address} n'a pas pu être vérifié. Pour votre propre serveur de messagerie avec un certificat auto-signé, ou si vous l'atteignez par son adresse IP au lieu de son nom, désactivez la vérification du certificat dans les paramètres e-mail. Chez un fournisseur ordinaire (Gmail, GMX, votre hébergeur), cette erreur indique un problème de connexion — dans ce cas, ne la désactivez PAS.",
  hostMailUnencrypted:
    "{address} ne propose pas de chiffrement ; votre mot de passe n'a donc pas été envoyé. Si le serveur de messagerie se trouve dans votre propre réseau, saisissez son adresse en chiffres au lieu de son nom, p. ex. 192.168.1.10. Sur un Wi-Fi étranger, réessayez plus tard sur un autre réseau.",
  hostMailTlsOff:
    'Erreur de connexion à {address}. Mauvais port ou réglage TLS ? Le port 587/143 attend STARTTLS (SSL/TLS désactivé).',
  hostMailTlsOn:
    'Erreur de connexion à {address}. Mauvais port ou réglage TLS ? Le port 465/993 attend SSL/TLS (activé).',
  hostMailRefused: 'Connexion à {address} refusée.',
  hostMailImapName:
    'Remarque : les serveurs IMAP commencent en général par "imap." et non "smtp." — l\'hôte est probablement faux.',
  hostMailSmtpName:
    'Remarque : les serveurs SMTP commencent en général par "smtp." et non "imap.".',
  hostMailDroppedAgain:
    'La connexion à {address} a été interrompue pendant le transfert. Les réglages sont probablement justes. Causes fréquentes : antivirus avec protection des e-mails, pare-feu/routeur, VPN ou brève panne de réseau. Veuillez réessayer — avec beaucoup de pièces jointes, en plusieurs envois.',
  hostMailDropped:
    'La connexion à {address} a été interrompue pendant le transfert. Les réglages sont probablement justes. Causes fréquentes : antivirus avec protection des e-mails, pare-feu/routeur, VPN ou brève panne de réseau.',
  hostMailRejected: "Le serveur de messagerie a refusé {addresses}. Rien n'a été envoyé.",
  hostMailTimeout:
    'Délai dépassé lors de la connexion à {address}. Serveur joignable ? Pare-feu ? Port bloqué par le fournisseur ?',
  hostMailFailed: 'Échec de la connexion {kind} : {message}',
  hostMailSendFailed: "Échec de l'envoi SMTP.",
  hostMailTestFailed: 'Échec du test {kind}.',
  hostMailService:
    "Serveur API inaccessible. Veuillez redémarrer Zelvano ou vérifier l'installation du serveur web.",
  hostMailAddress: "« {entry} » n'est pas une adresse e-mail. Rien n'a été envoyé.",
  hostHintWebde:
    "WEB.DE exige d'activer d'abord l'accès POP3/IMAP dans sa messagerie web : Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben». Avec l'authentification à deux facteurs, il faut un mot de passe d'application.",
  hostHintGmx:
    "GMX exige d'activer d'abord l'accès POP3/IMAP dans sa messagerie web : Paramètres → POP3/IMAP. Avec l'authentification à deux facteurs, il faut un mot de passe d'application.",
  hostHintGmail:
    "Gmail exige un mot de passe d'application. Avec la validation en deux étapes : compte Google → Sécurité → Mots de passe des applications. Remarque : Gmail copie lui-même les e-mails envoyés — la copie IMAP est omise.",
  hostHintMicrosoft:
    "Les comptes Microsoft exigent souvent un mot de passe d'application. Avec la double authentification : account.microsoft.com → Sécurité → Mots de passe d'application.",
  hostHintYahoo:
    "Yahoo exige un mot de passe d'application. Sécurité du compte → Générer un mot de passe d'application.",
  hostHintIcloud:
    'iCloud exige un mot de passe pour app. account.apple.com → Connexion et sécurité → Mots de passe pour app.',
  hostLoginWebde:
    "Chez WEB.DE, il faut d'abord activer l'accès POP3/IMAP dans la messagerie web (Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben»). Avec l'authentification à deux facteurs, il faut un mot de passe d'application.",
  hostLoginGmx:
    "Chez GMX, il faut d'abord activer l'accès POP3/IMAP dans la messagerie web (Paramètres → POP3/IMAP). Avec l'authentification à deux facteurs, il faut un mot de passe d'application.",
  hostLoginGmail:
    "Gmail exige un mot de passe d'application — à créer sous compte Google → Sécurité → Mots de passe des applications.",
  hostLoginMicrosoft:
    "Les comptes Microsoft avec double authentification exigent un mot de passe d'application — à créer sous account.microsoft.com → Sécurité → Mots de passe d'application.",
  hostLoginYahoo:
    "Yahoo exige un mot de passe d'application (Sécurité du compte → Mot de passe d'application).",
  hostLoginIcloud:
    'iCloud exige un mot de passe pour app — à créer sous account.apple.com → Connexion et sécurité → Mots de passe pour app.',
  hostBackupExists: 'Cette sauvegarde existe déjà',
  hostBackupFailed: 'La sauvegarde a échoué',
  hostBackupNotBegun: 'La sauvegarde ne peut pas commencer',
  hostFolderShut: 'Le dossier ne peut pas être ouvert',
  hostFolderMissing: 'Dossier introuvable',
  hostFolderTaken: 'Ce dossier appartient à une autre entreprise. Veuillez en choisir un propre.',
  hostFolderAway: 'Le dossier de travail est inaccessible',
  hostFolderWithin: "Le nouveau dossier se trouve dans l'ancien",
  hostCompanyShut: "L'entreprise ne peut pas être ouverte",
  hostCompanyKept: "L'entreprise ne peut pas être déconnectée",
  hostCompanyOpen: 'Cette entreprise est ouverte',
  hostPhoneNoNetwork: 'Aucun réseau trouvé. Connectez le Wi-Fi et réessayez.',
  hostPhoneNotStarted: "Le serveur n'a pas pu être démarré.",
  hostImageUnread: "L'image n'a pas pu être chargée : {name}",
  hostNoImage: 'Pas un fichier image : {name}',
}
