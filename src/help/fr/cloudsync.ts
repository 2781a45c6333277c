/*
 * Holds the French help texts for sharing one data folder on a NAS between tablets and computers.
 * The articles form a route for the reader: connecting a tablet points to preparing the server,
 * which points on to the certificate article, while the mixed computer and tablet article refers
 * back to the tablet connection. Later articles on certificates, passwords and remote access reuse
 * the wizard's button placeholders, so a changed wizard flow touches several of them. As data
 * evaluated once on import, the object goes through translateSection with the German section as
 * its type, and placeholders and emphasis marks stay plain characters in the strings.
 */
import { translateSection } from '../articleTexts'
import type { cloudsync as german } from '../de/cloudsync'

/**
 * Article keys double as link targets: {article:settings-webdav-server-setup} inside a string
 * names a key below, and renaming the key leaves that text unchanged, so search the strings too.
 * Order matters as well: the server article ends with "l’article suivant", meaning the remote
 * access entry placed right after it. The wizard tip speaks of the first and second step, which
 * relies on address first, folder second. The sample folder ZelvanoVault recurs in several
 * articles and must keep identical capitals, since the text itself warns that case matters.
 * Doubled backslashes in the Windows path yield single ones, while backticks within single quotes
 * are ordinary characters.
 */
export const cloudsync = translateSection<typeof german>()({
  title: 'NAS et cloud (tablette)',
  articles: {
    'settings-cloud-sync-android': {
      title: 'Connecter la tablette au NAS',
      search:
        'tablette téléphone android nas connecter synchronisation cloud cloud-sync sync activer webdav adresse nom d’utilisateur mot de passe certificat dossier partagé commun plusieurs tablettes mêmes données mandats manquent sur la tablette le bureau ne voit pas les rapports',
      content: [
        {
          text: 'Avec la **synchronisation cloud**, toutes les tablettes et l’ordinateur travaillent avec les mêmes données. Les mandats, photos et factures se trouvent alors à un seul endroit, sur votre NAS. Sans elle, une tablette garde ses données pour elle.',
        },
        {
          text: 'La connexion s’appelle WebDAV. Il vous suffit de connaître l’adresse, le nom d’utilisateur et le mot de passe.',
        },
        { heading: 'Comment la connecter' },
        {
          steps: [
            'Préparez un dossier sur le NAS. La marche à suivre figure sous _{article:settings-webdav-server-setup}_.',
            'Ouvrez _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ et touchez **{webdavSetupLauncherButton}** sous **{webdavSetupTitle}**. Saisissez les trois indications.',
            'Touchez **{webdavSetupStep1Confirm}**. Si quelque chose ne va pas, Zelvano dit quoi. Sinon, choisissez le dossier et récupérez les données.',
            'Contrôlez si l’option **{cloudSyncToggle}** est maintenant activée. Dès lors, tout ce que vous enregistrez va sur le NAS.',
          ],
        },
        { heading: 'Ce que vous saisissez' },
        {
          facts: [
            [
              '{cloudSyncBaseUrlLabel}',
              'L’adresse du NAS, par exemple `https://mon-nas.example.com:5006/ZelvanoVault`. Le nom du dossier doit être exact, majuscules et minuscules comprises.',
            ],
            [
              '{cloudSyncUsernameLabel}',
              'Le compte que vous avez créé sur le NAS uniquement pour Zelvano.',
            ],
            ['{cloudSyncPasswordLabel}', 'Le mot de passe de ce compte.'],
            [
              '{cloudSyncAllowSelfSigned}',
              'Cochez cette case si vous avez installé le NAS vous-même. C’est normal dans ce cas.',
            ],
          ],
        },
        {
          warning:
            'Configurez chaque appareil séparément. Zelvano ne transmet aux autres ni la synchronisation cloud ni les données du serveur. Une tablette peut ainsi travailler avec le NAS et une autre toute seule.',
        },
        {
          tip: 'Zelvano n’affiche jamais un mot de passe enregistré. Si vous changez plus tard de dossier ou de serveur, saisissez-le encore une fois.',
        },
      ],
    },
    'settings-webdav-setup-wizard': {
      title: 'L’assistant étape par étape',
      search:
        'assistant webdav configurer guidé chercher le dossier choisir liste serveur racine tester la connexion rapport de connexion test d’écriture échoué majuscules minuscules nom du dossier faux récupérer les données reprendre les paramètres logo manque sur la tablette',
      content: [
        {
          text: 'L’assistant **{webdavSetupTitle}** vous guide à travers la connexion. Vous choisissez le dossier dans une liste, sans devoir le taper.',
        },
        {
          text: 'Vous le démarrez dans _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_.',
        },
        {
          steps: [
            '**Se connecter :** saisissez l’adresse, le nom d’utilisateur et le mot de passe. Si vous avez installé le NAS vous-même, cochez **{cloudSyncAllowSelfSigned}**. Touchez ensuite **{webdavSetupStep1Confirm}**.',
            '**Choisir le dossier :** ouvrez le dossier de travail de vos autres appareils, ou un dossier vide sur le premier appareil. Touchez ensuite **{webdavFolderPickerSelect}**. L’adresse se complète toute seule.',
            '**Récupérer les données :** lisez le rapport et touchez **{webdavFullScanButton}**. Peu après, vos mandats figurent dans les listes.',
          ],
        },
        { heading: 'Ce qui se passe à la reprise' },
        {
          facts: [
            [
              '{webdavProbeResultTitle}',
              'Zelvano parcourt brièvement le dossier et y écrit un fichier d’essai. Si cela réussit, le nom est juste. Vous refaites ce test plus tard avec **{webdavProbeButton}**.',
            ],
            [
              '{webdavFullScanButton}',
              'Ferme l’assistant. Les rapports, factures et clients arrivent ensuite tout seuls, les nouveautés environ toutes les 30 secondes.',
            ],
            [
              '«{primaryImportPromptTitle}»',
              'Zelvano le demande juste après, s’il y a un appareil principal. Vous recevez le logo, les coordonnées bancaires, les modèles d’e-mail, la langue des documents, le serveur de messagerie et le scanner de véhicule. Les mots de passe pour les e-mails restent sur chaque appareil.',
            ],
          ],
        },
        {
          tip: 'Vous connaissez l’adresse complète ? Saisissez-la à la première étape, avec le dossier à la fin. À la deuxième, il est alors déjà ouvert. Si vous en voulez un autre plus tard, effacez-le de l’adresse.',
        },
        {
          warning:
            'Si le test d’écriture échoue, c’est en général que le nom du dossier n’est pas tout à fait juste. Un NAS Synology distingue les majuscules à l’écriture, mais pas à la lecture : `zelvano` et `Zelvano` sont deux dossiers. Choisissez-le donc dans la liste.',
        },
      ],
    },
    'settings-webdav-server-setup': {
      title: 'Préparer un NAS Synology',
      search:
        'synology dsm 7 nas préparer installer configurer webdav server paquet centre de paquets https port 5006 utilisateur groupe créer un compte dossier partagé droits autorisations qnap propre serveur informaticien',
      content: [
        {
          text: 'Cinq étapes préparent un NAS Synology avec **DSM 7** pour vos tablettes. Avec QNAP ou votre propre serveur, c’est semblable. Si vous n’êtes pas sûr, demandez à votre informaticien.',
        },
        {
          steps: [
            'Dans le _Centre de paquets_, installez le paquet **WebDAV Server**.',
            'Ouvrez-le et activez **HTTPS**. HTTP reste désactivé : sinon, quelqu’un sur le réseau pourrait lire le mot de passe.',
            'Dans _Panneau de configuration › Utilisateur et groupe_, créez un compte uniquement pour Zelvano, par exemple `zelvano`, avec un long mot de passe.',
            'Dans _Panneau de configuration › Dossier partagé_, créez le dossier `ZelvanoVault`. Le nouveau compte peut y lire et y écrire. Votre propre compte DSM garde aussi ces droits ; l’ordinateur en aura besoin plus tard.',
            'Ouvrez l’adresse du dossier dans un navigateur et connectez-vous avec le nouveau compte. Si vous voyez un répertoire vide, tout est prêt.',
          ],
        },
        { heading: 'En résumé' },
        {
          facts: [
            ['Paquet', 'WebDAV Server'],
            ['Accès', 'HTTPS, en général par le port 5006. HTTP reste désactivé.'],
            ['Compte', '`zelvano`, uniquement pour Zelvano'],
            ['Dossier', '`ZelvanoVault`, lire et écrire'],
            ['Adresse pour Zelvano', '`https://mon-nas.example.com:5006/ZelvanoVault`'],
          ],
        },
        {
          warning:
            'DSM établit lui-même son certificat. Cela marche si vous cochez **{cloudSyncAllowSelfSigned}** sur la tablette. Un certificat gratuit de Let’s Encrypt est préférable, voir _{article:settings-webdav-letsencrypt}_.',
        },
        {
          note: 'Vous voulez aussi travailler hors de l’atelier ? Lisez alors l’article suivant.',
        },
      ],
    },
    'settings-webdav-tailscale': {
      title: 'Accéder au NAS en déplacement (Tailscale)',
      search:
        'tailscale vpn en déplacement en route accéder de l’extérieur hors de l’atelier chez le client réseau mobile lte à la maison accès à distance routeur ouvrir un port sûr sécurisé nas inaccessible',
      content: [
        {
          text: '**Tailscale** relie vos appareils dans un réseau à eux, chiffré. La tablette atteint ainsi le NAS de partout. Pour les inconnus, il reste invisible, et vous n’avez rien à ouvrir sur le routeur.',
        },
        {
          note: 'Si vous ne travaillez que dans votre propre Wi-Fi, vous n’avez pas besoin de Tailscale.',
        },
        {
          steps: [
            'Créez un compte sur `https://tailscale.com`. Jusqu’à 3 personnes et 100 appareils, il ne coûte rien.',
            'Installez **Tailscale** dans le Centre de paquets du NAS et connectez-le avec ce compte.',
            'Installez sur chaque tablette l’application **Tailscale** du Play Store. Connectez-vous avec le même compte et activez-la.',
            'Tailscale donne au NAS un nom fixe, par exemple `mon-nas.tail1234.ts.net`. Saisissez-le dans Zelvano sous **{cloudSyncBaseUrlLabel}**, avec le port et le dossier : `https://mon-nas.tail1234.ts.net:5006/ZelvanoVault`. Si la connexion s’établit, cela marche aussi en déplacement.',
          ],
        },
        {
          text: 'Vous changez de serveur dans _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ avec **{webdavChangeButton}**.',
        },
        {
          warning:
            'Tailscale protège le réseau, mais ne remplace pas un certificat. Laissez HTTPS activé, avec Let’s Encrypt ou avec le certificat du NAS et **{cloudSyncAllowSelfSigned}**.',
        },
        {
          tip: 'Laissez Tailscale toujours activé. Il use à peine la batterie, et sans lui, Zelvano ne trouve plus le NAS.',
        },
      ],
    },
    'settings-webdav-letsencrypt': {
      title: 'Le certificat du NAS a expiré',
      search:
        'certificat expiré échu non valable renouveler lets encrypt letsencrypt ssl tls https 90 jours dsm la tablette ne synchronise plus connexion refusée l’enregistrement échoue pas de nouveaux rapports du bureau',
      content: [
        {
          text: 'Par son **certificat**, le NAS prouve son identité à la tablette. S’il a expiré, Zelvano refuse la connexion, et la synchronisation s’arrête.',
        },
        {
          text: 'Les certificats gratuits de Let’s Encrypt sont valables 90 jours. DSM les renouvelle tout seul, sauf si le NAS était éteint à ce moment.',
        },
        { heading: 'À quoi vous le reconnaissez' },
        {
          list: [
            '**{webdavProbeButton}** signale une erreur de certificat.',
            'Il n’arrive plus de nouveaux rapports de l’autre appareil.',
            'Les modifications attendent le dossier de travail et n’arrivent jamais.',
          ],
        },
        { heading: 'Comment y remédier' },
        {
          steps: [
            'Dans DSM, regardez sous _Panneau de configuration › Sécurité › Certificat_ jusqu’à quand il est valable.',
            'Renouvelez-le à cet endroit. Si cela ne marche pas, la cause est presque toujours le DNS ou le routeur, pas Zelvano.',
            'Dans le _Centre de paquets_, arrêtez **WebDAV Server** et redémarrez-le. C’est seulement alors qu’il prend le nouveau certificat.',
            'Dans Zelvano, touchez encore une fois **{webdavProbeButton}**. Si «{webdavProbeWriteOk}» s’affiche, la synchronisation reprend. Vous n’avez rien à changer dans le programme.',
          ],
        },
        {
          tip: 'C’est urgent ? Prenez provisoirement dans DSM le certificat autosigné et cochez **{cloudSyncAllowSelfSigned}** sur la tablette. La synchronisation continue ainsi sans pause.',
        },
      ],
    },
    'settings-webdav-dsm-password': {
      title: 'Changer le mot de passe du compte NAS',
      search:
        'changer le mot de passe nouveau mot de passe nas dsm compte oublié faux employé part licencié démission départ bloquer l’accès tablette refusée connexion nom d’utilisateur ou mot de passe incorrect 401',
      content: [
        {
          text: 'Changez le mot de passe d’abord sur le NAS, puis **sur chaque tablette séparément**. Zelvano ne transmet jamais les données d’accès à d’autres appareils.',
        },
        {
          steps: [
            'Dans DSM, ouvrez _Panneau de configuration › Utilisateur et groupe_, modifiez le compte de Zelvano et donnez-lui un nouveau mot de passe, long.',
            'Sur chaque tablette, touchez **{webdavChangeButton}** dans _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ et saisissez le nouveau mot de passe. Le nom d’utilisateur reste.',
            'Touchez **{webdavSetupStep1Confirm}**, puis **{webdavFolderPickerSelect}** ; le dossier actuel est déjà ouvert. Quand «{webdavProbeWriteOk}» s’affiche, touchez **{webdavFullScanButton}**. La tablette est de nouveau connectée.',
          ],
        },
        {
          warning:
            'Le NAS refuse une tablette avec l’ancien mot de passe. Elle continue de montrer ses propres mandats, mais n’envoie rien et ne reçoit rien des autres. Changez donc toutes les tablettes le même jour.',
        },
        {
          tip: 'Changez le mot de passe une fois par an, et tout de suite quand une personne qui le connaît quitte l’atelier. Zelvano n’affiche jamais un mot de passe enregistré.',
        },
      ],
    },
    'settings-webdav-cross-platform': {
      title: 'Ordinateurs Windows et tablettes ensemble',
      search:
        'windows ordinateur pc et tablette ensemble commun mêmes données synology drive client dossier d’équipe console d’administration lecteur réseau smb explorateur lettre de lecteur bureau dossier manque sur l’ordinateur droits autorisations onedrive deux services cloud déplacer les anciennes données',
      content: [
        { heading: 'Comment tout s’accorde' },
        {
          text: 'Les ordinateurs et les tablettes ont **les mêmes données** quand ils travaillent avec le même dossier sur le NAS. La tablette utilise la synchronisation cloud, comme dans «{article:settings-cloud-sync-android}». Pour l’ordinateur, il y a deux solutions.',
        },
        { heading: 'Solution 1 : Synology Drive (recommandé)' },
        {
          steps: [
            'Dans la _Console d’administration de Synology Drive_, activez le dossier `ZelvanoVault` comme dossier d’équipe. Les dossiers existants ne le sont pas d’eux-mêmes.',
            'Installez **Synology Drive Client** sur l’ordinateur. Connectez-vous avec votre propre compte DSM, pas avec celui de Zelvano.',
            'Choisissez le dossier d’équipe à synchroniser et, pour lui, un dossier sur l’ordinateur, par exemple `C:\\Users\\Anna\\SynologyDrive\\Zelvano`.',
            'Choisissez ce dossier dans Zelvano, dans _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Vous voyez ensuite les mandats des tablettes sur l’ordinateur.',
          ],
        },
        { heading: 'Solution 2 : un lecteur réseau' },
        {
          steps: [
            'Dans DSM, contrôlez sous _Panneau de configuration › Services de fichiers_ que **SMB** est activé.',
            'Dans l’Explorateur Windows, connectez le dossier comme lecteur réseau, par exemple `Z:`.',
            'Choisissez ce lecteur dans Zelvano, dans _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Vous voyez ensuite les mandats des tablettes sur l’ordinateur.',
          ],
        },
        { heading: 'Au quotidien' },
        {
          text: 'L’ordinateur voit les modifications presque tout de suite. La tablette va les chercher environ 30 secondes plus tard, tant que l’option **{autoRefreshSharedFolderLabel}** est activée.',
        },
        {
          text: 'Si le dossier manque sur l’ordinateur, cela vient presque toujours des droits : votre compte DSM doit pouvoir y lire et y écrire.',
        },
        {
          text: 'Avec Synology Drive, le dossier doit en plus être activé comme dossier d’équipe.',
        },
        {
          warning:
            'Si l’ordinateur avait déjà son propre dossier de travail et que le nouveau contient les données des tablettes, Zelvano demande s’il doit abandonner les données de l’ordinateur et reprendre le nouveau dossier. Si vous avez encore besoin des anciennes données, arrêtez là et faites d’abord une sauvegarde complète. Elles n’arrivent pas sur le NAS de cette façon.',
        },
        {
          warning:
            '**Ce qui ne marche pas :** OneDrive sur l’ordinateur et le NAS sur la tablette, car il n’y a aucun lien entre les deux. Deux services cloud avec chacun leur copie finissent aussi par diverger. Restez-en au NAS, avec Synology Drive ou un lecteur réseau.',
        },
      ],
    },
  },
})
