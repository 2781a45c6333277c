/*
 * Supplies the French help on storing, sharing, exporting and deleting data, as a single object
 * passed through translateSection with the German section's type. Nothing is computed here: the
 * strings keep their brace tokens, and whatever displays the articles has to replace them. The
 * articles lean on each other through {article:…} tokens, so the NAS article hands over to the
 * ones on folder contents and on several devices, and the one on departing staff hands over to the
 * reset article. Several of them describe the same work folder and backups, so a changed rule
 * usually has to be corrected in more than one article.
 */
import { translateSection } from '../articleTexts'
import type { data as german } from '../de/data'

/**
 * Article keys double as link targets: renaming 'data-reset' also means changing
 * {article:data-reset} in 'settings-photo-storage' and 'data-device-gone'. In {green:Vert} the
 * part after the colon is French text, whereas in {figure:backupDays} it is a key and stays
 * untranslated. Underscores wrap menu paths, so article text puts names like `_index` in
 * backticks. Backslashes are doubled in the source: '\\\\NAS\\Zelvano' becomes \\NAS\Zelvano at
 * run time. The order of `steps` is the procedure itself; for a lost device, taking over the
 * settings comes before changing the server password. Intervals such as "30 secondes" are typed
 * out, not tokens.
 */
export const data = translateSection<typeof german>()({
  title: 'Données, sauvegarde, appareils',
  articles: {
    'data-backup': {
      title: 'Sauvegarder et restaurer les données',
      search:
        'backup sauvegarde sauvegarder restaurer récupérer nouvel ordinateur changer d’ordinateur données perdues disparues sauvegarde complète chaque jour quotidienne chaque semaine hebdomadaire automatique zip import ordinateur en panne cassé disque dur défectueux rapport supprimé nouvel appareil déménager photos manquent exporter le carnet d’adresses importer fusionner remplacer _record.json _backups navigateur browser chrome edge firefox safari sans installation web installer le programme passer au programme',
      content: [
        {
          text: 'Le programme installé sauvegarde vos données tout seul, chaque jour et chaque semaine. Dans un navigateur, c’est à vous de le faire.',
        },
        { heading: 'Faire soi-même une sauvegarde' },
        {
          text: 'Cliquez en haut de la fenêtre sur {icon:backup} et choisissez **{backupTierKomplett}**. Le fichier se trouve ensuite dans vos téléchargements.',
        },
        { heading: 'Dans un navigateur' },
        {
          text: 'Si vous n’avez pas installé Zelvano et travaillez dans un navigateur, vos dossiers se trouvent uniquement dans ce navigateur. Rien n’y est sauvegardé tout seul. Faites un **{backupTierKomplett}** chaque semaine, et avant d’effacer des données du navigateur.',
        },
        {
          text: 'Pour passer au programme installé, faites un **{backupTierKomplett}** dans le navigateur. Choisissez ensuite **{backupRestoreButton}** dans le programme, puis ce fichier.',
        },
        { heading: 'Restaurer une sauvegarde' },
        {
          steps: [
            'Cliquez en haut sur {icon:backup} et choisissez **{backupRestoreButton}**.',
            'Choisissez le fichier. Zelvano reconnaît de quelle sauvegarde il s’agit et de quand elle date.',
            'Lisez l’aperçu. Il compte les rapports, factures, contacts et photos : combien il y en a dans la sauvegarde, combien s’ajoutent et combien sont ignorés.',
            'Cliquez sur **{backupRestoreNow}**. Ce qui manque s’ajoute. Ce qui est là n’est jamais remplacé.',
            'Attendez que «{importComplete}» s’affiche. Avec beaucoup de données, vous voyez l’étape, le nombre et la durée. Vous pouvez masquer la fenêtre ; la restauration continue en arrière-plan.',
          ],
        },
        {
          warning:
            'Une sauvegarde sans photos n’en ramène aucune. Elles reviennent dès que Zelvano lit le dossier de travail. Ou cliquez dans l’aperçu sur **{backupScanButton}** et choisissez le dossier où elles se trouvent.',
        },
        { heading: 'Un seul rapport ou une seule facture' },
        {
          text: 'Au lieu d’une sauvegarde, choisissez le fichier `_record.json` du dossier du rapport ou le fichier de la facture dans `Rechnungen/backup`. Un rapport déjà présent ne reçoit que ce qui est plus récent dans le fichier. Une facture déjà présente reste telle quelle.',
        },
        { heading: 'Les quatre sauvegardes' },
        {
          facts: [
            [
              '{backupTierKomplett}',
              'Toutes les données avec les photos dans un fichier ZIP, quand vous voulez. Faites-en une pour un nouvel appareil et une chaque année pour vos archives.',
            ],
            [
              '{autoBackupTitle}',
              'Une fois par jour après le démarrage, sans photos, dans le dossier de travail.',
            ],
            [
              '{weeklyBackupTitle}',
              '{new:4.27} Tous les sept jours, une copie complète avec les photos, hors du dossier de travail. Elle est activée dès le départ.',
            ],
            [
              '{preUpdateBackupTitle}',
              'Avant chaque nouvelle version, dans le même dossier que la sauvegarde hebdomadaire. Si rien ne peut y être enregistré, Zelvano en prend un autre.',
            ],
          ],
        },
        {
          note: 'Si le dossier de travail se perd, seules comptent les sauvegardes qui se trouvent ailleurs : celle de la semaine et votre dernière sauvegarde complète.',
        },
        { heading: 'Sauvegarde quotidienne' },
        {
          text: 'Dans _{settings} › {settings.nav.speicher} › {autoBackupTitle}_, vous l’activez ou la désactivez et choisissez combien sont conservées ; au départ, c’est {figure:backupDays}. **{autoBackupManualButton}** en fait une tout de suite.',
        },
        {
          text: '**{preUpdateBackupOpenFolder}** les montre dans l’Explorateur. Elles se trouvent dans le dossier de travail, sous `_backups`.',
        },
        { heading: 'Sauvegarde hebdomadaire' },
        {
          text: 'Vous l’activez ou la désactivez dans le même onglet, sous **{weeklyBackupTitle}**. Elle n’a pas besoin de dossier de travail, et les {figure:backupWeeks} plus récentes sont conservées. Une tablette ne sauvegarde ainsi que les données ; les photos, c’est un ordinateur avec le même dossier de travail qui les sauvegarde.',
        },
        { heading: 'Sauvegarde avant les mises à jour' },
        {
          text: '{new:4.26} Sous **{preUpdateBackupTitle}**, vous choisissez où vont cette sauvegarde et l’hebdomadaire. Ce ne peut pas être dans le dossier de travail. Si un service cloud a redirigé le dossier habituel, un message le signale. Si une sauvegarde avant la mise à jour reste bloquée, cliquez sur **{preUpdateBackupSkipButton}**.',
        },
        {
          note: 'Vous cherchez les nouvelles versions dans _{settings} › {settings.nav.support} › {updaterTitle}_.',
        },
        { heading: 'Seulement le carnet d’adresses' },
        {
          text: 'Dans _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_, **{customersBackupExportButton}** enregistre tous les clients dans un fichier du dossier de travail.',
        },
        {
          text: '**{customersBackupImportButton}** lit un tel fichier. Zelvano demande alors ce qui arrive aux clients déjà présents :',
        },
        {
          facts: [
            [
              '{customersBackupImportChoiceMerge}',
              'Tous restent, et les nouveaux s’ajoutent. En cas de différence, l’indication la plus récente l’emporte.',
            ],
            [
              '{customersBackupImportChoiceReplace}',
              'Supprime tous les clients de cet appareil et ne prend que ceux du fichier. Par sécurité, vous saisissez [{customersBackupImportReplaceConfirmPhrase}].',
            ],
          ],
        },
        {
          warning:
            'Les sauvegardes quotidiennes se trouvent dans le dossier de travail. S’il disparaît, elles aussi. Laissez donc la sauvegarde hebdomadaire activée.',
        },
        {
          tip: 'Pour passer à un nouvel ordinateur : faites une sauvegarde complète, copiez-y le fichier et restaurez-le là.',
        },
      ],
    },
    'settings-nas-cloud': {
      title: 'Mettre le dossier de travail sur un NAS',
      search:
        'nas stockage réseau serveur lecteur réseau synology qnap synology drive dossier de travail choisir changer déplacer autre ordinateur dossier partagé commun cloud onedrive dropbox google drive icloud où sont mes données',
      content: [
        {
          text: 'Le dossier de travail contient tous les mandats sous forme de fichiers. Sur un NAS, un stockage dans le réseau, tous vos appareils y ont accès.',
        },
        { heading: 'Ordinateur ou NAS ?' },
        {
          facts: [
            [
              'Sur cet ordinateur',
              'Le cas habituel, et le bon choix tant que vous n’avez qu’un appareil.',
            ],
            ['Sur un NAS', 'Recommandé à partir de deux appareils et avec beaucoup de photos.'],
          ],
        },
        { heading: 'Comment l’installer' },
        {
          steps: [
            'Dans l’Explorateur Windows, connectez le dossier du NAS comme lecteur réseau, par exemple `\\\\NAS\\Zelvano` comme lecteur `Z:`.',
            'Choisissez ce lecteur dans _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ avec **{verzeichnisAendern}**. S’il est encore vide, Zelvano y déplace vos fichiers, si vous êtes d’accord.',
            'Choisissez le même dossier sur le deuxième appareil. Zelvano reconnaît ce qu’il contient et propose de le reprendre. Rien n’est écrasé. Vous voyez ensuite les mêmes mandats sur les deux.',
          ],
        },
        { heading: 'Avec Synology Drive' },
        {
          text: 'Le programme Synology Drive Client garde sur chaque ordinateur Windows sa propre copie du dossier. Réglez sa tâche ainsi :',
        },
        {
          facts: [
            ['Sens', 'Synchronisation dans les deux sens.'],
            [
              'Synchronisation à la demande',
              'Désactivée. Sinon, les fichiers ne se trouvent pas vraiment sur l’ordinateur : Zelvano devient lent et ne trouve rien sans connexion au NAS.',
            ],
            ['Vérification avancée de la cohérence', 'Activée.'],
            [
              'Filtre',
              'Aucun pour `.json`, `.jsonl`, `.b64` et `.pdf`, et aucune limite de taille.',
            ],
            [
              'Étendue',
              'Tout le dossier. N’excluez jamais `_index` ni `_audit` : ils contiennent le carnet d’adresses, les numéros et le journal.',
            ],
          ],
        },
        {
          warning:
            'OneDrive, Dropbox, Google Drive et iCloud ne sont pas pris en charge. Ils envoient les fichiers selon leurs propres règles. Des mandats se perdent, ou la synchronisation ne finit jamais.',
        },
        {
          note: 'Pour le contenu du dossier, voyez «{article:settings-photo-storage}». Pour le travail à plusieurs appareils, voyez «{article:data-devices}».',
        },
      ],
    },
    'settings-photo-storage': {
      title: 'Ce que contient le dossier de travail',
      search:
        'dossier de travail dossiers fichiers explorateur ouvrir sans programme trouver les photos où sont enregistrées les photos jpeg documents factures pdf dossier du mandat mettre à jour question à l’enregistrement ne plus demander dossier supprimé endommagé reconstruire signature déclaration de cession confirmation client',
      content: [
        {
          text: 'Le dossier de travail contient des dossiers et des fichiers ordinaires. Vous pouvez les regarder à tout moment, même sans Zelvano.',
        },
        { heading: '«{autoSaveOverwriteTitle}»' },
        {
          text: '{new:4.26.40} Zelvano le demande quand vous enregistrez un mandat pour la deuxième fois. Vos modifications sont alors déjà enregistrées. Il s’agit seulement de la copie dans le dossier.',
        },
        {
          facts: [
            [
              '{autoSaveOverwriteConfirm}',
              'Remplace les fichiers. Les photos et documents que vous avez enlevés du mandat disparaissent aussi du dossier.',
            ],
            [
              '{autoSaveOverwriteCancel}',
              'Laisse l’ancienne version en place. Les nouvelles pièces jointes s’ajoutent quand même, et la question revient au prochain enregistrement.',
            ],
          ],
        },
        {
          tip: 'Dans la même fenêtre, vous pouvez cocher que Zelvano ne pose plus la question et met toujours le dossier à jour. Vous rétablissez la question dans _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ avec **{autoSaveShowOverwriteDialog}**.',
        },
        { heading: 'Photos et documents' },
        {
          text: 'Dès que vous avez un dossier de travail, les photos se trouvent en fichiers JPEG dans le dossier de leur mandat. Zelvano lui-même ne retient que la légende, la rotation et l’ordre.',
        },
        {
          facts: [
            ['`Fotos`', 'Les photos, dans le dossier de chaque mandat.'],
            ['`Dokumente`', 'Les PDF et autres fichiers joints, également dans chaque mandat.'],
            ['`Rechnungen`', 'Toutes les factures d’une année, à côté des dossiers des clients.'],
          ],
        },
        { heading: 'Reconstruire le dossier' },
        {
          text: 'Si le dossier a été supprimé ou endommagé, cliquez sous **{autoSaveTitle}** sur **{vaultRebuildButton}**. Zelvano y récrit alors tout ce qu’il a sur cet appareil, y compris les photos qui n’étaient pas encore dans le dossier. Les photos qui n’étaient que dans l’ancien dossier se trouvent dans la sauvegarde hebdomadaire.',
        },
        {
          text: 'Cela peut durer quelques minutes ; vous voyez l’avancement. Cela ne peut pas faire de dégâts, même la deuxième fois.',
        },
        { heading: 'La place occupée' },
        {
          text: '**{storageUsageTitle}** dans le même onglet le montre. Si la place manque, voyez «{article:data-reset}».',
        },
        { heading: 'Papiers signés' },
        {
          text: 'À l’enregistrement, la déclaration de cession et la confirmation client vont en PDF dans le dossier du mandat. Zelvano ne les modifie plus jamais ensuite.',
        },
        {
          tip: 'Vous cherchez un mandat à la main ? Ouvrez l’année, puis l’entreprise. Le dossier du mandat indique le numéro, le véhicule et l’immatriculation : `2026/Muster AG/ARB-012 VW Golf - ZH 12345`.',
        },
      ],
    },
    'data-devices': {
      title: 'Travailler avec plusieurs appareils',
      search:
        'plusieurs appareils deux ordinateurs deuxième appareil ajouter connecter tablette téléphone bureau atelier synchronisation synchronisé synchroniser ne synchronise plus la synchronisation ne marche plus modifications manquent n’arrivent pas en même temps conflit numéro de facture en double attribué deux fois appareil principal reprendre les paramètres vert jaune gris annuler ajouter un appareil',
      content: [
        {
          text: 'Choisissez le même dossier de travail sur tous les appareils. Ils ont alors tous les mêmes mandats, factures et clients.',
        },
        { heading: 'Ajouter un appareil' },
        {
          steps: [
            'Sur le nouvel appareil, ouvrez _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ et cliquez sur **{autoSavePickDirectory}**.',
            'Choisissez le dossier de travail du premier appareil. Les deux doivent y avoir accès : «{article:settings-nas-cloud}».',
            'Cliquez sur **{workFolderAdoptConfirm}**. Vos mandats sont ensuite aussi sur cet appareil.',
          ],
        },
        {
          note: 'Pour une tablette Android, voyez l’aide sur la tablette : «{article:settings-cloud-sync-android}».',
        },
        { heading: 'Au démarrage' },
        {
          text: 'Zelvano lit ce que les autres ont écrit, avec les photos et les PDF. Si deux appareils ont modifié le même mandat, les deux modifications restent. Si elles concernent la même indication, la plus récente l’emporte, et l’ancienne figure dans l’{historie}.',
        },
        {
          text: 'Un message dit combien de nouveautés sont arrivées. Il reste dix secondes. Derrière **{peerUpdateMoreInfo}**, vous voyez chaque modification et vous revenez en arrière avec **{vaultScanUndo}**.',
        },
        { heading: 'Pendant le travail' },
        {
          text: '**{autoRefreshSharedFolderLabel}** va chercher les nouveautés toutes les 30 secondes. L’option se trouve dans _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ et est activée au départ. Désactivez-la si vous travaillez seul ou si vous voulez économiser des données en déplacement.',
        },
        { heading: 'Qui est là en ce moment' },
        {
          text: '{new:4.27} Dans le même onglet, **{deviceSectionTitle}** montre les autres appareils. {green:Vert} : actif dans les {figure:activeMinutes} dernières minutes. Jaune : silencieux depuis plus longtemps, mais vu aujourd’hui. Gris : absent depuis un moment.',
        },
        {
          text: 'Si un appareil est jaune alors que quelqu’un y travaille, sa synchronisation est sans doute bloquée, par exemple Synology Drive. N’établissez alors des factures que sur un seul appareil. Sinon, un numéro peut être attribué deux fois.',
        },
        { heading: 'Si les deux ont modifié la même chose' },
        {
          text: 'La fenêtre **{vaultConflictTitle}** montre les deux versions côte à côte. Cliquez sur celle que vous voulez garder. Avec **{vaultConflictClose}**, Zelvano vous pose de nouveau la question au prochain démarrage.',
        },
        { heading: 'L’appareil principal' },
        {
          text: 'Un appareil gère les paramètres communs. C’est le premier qui a utilisé le dossier de travail. Zelvano demande une fois à tous les autres s’ils reprennent ces paramètres.',
        },
        {
          text: '{new:4.27} Vous pouvez modifier trois choses sur chaque appareil, et elles s’appliquent ensuite partout : les tableaux tarifaires que vous proposez, les modes de calcul des dommages parking que vous proposez, et l’ordre des éléments.',
        },
        {
          text: 'Pour qu’un autre appareil gère les paramètres, cliquez sur **{primaryDeviceClaimButton}** sous **{deviceSectionTitle}**, sur cet appareil-là.',
        },
        {
          facts: [
            [
              'Identique partout',
              'Logo, banque et section paiement QR, modèles d’e-mail, langue des documents, serveur de messagerie sans mot de passe et scanner de véhicule.',
            ],
            ['Mis en commun', 'Les carnets d’adresses : ce que l’un ajoute, tous le reçoivent.'],
            [
              'Seulement sur l’appareil',
              'Les mots de passe pour les e-mails et les listes des techniciens.',
            ],
          ],
        },
        { heading: 'Un dossier qui contient déjà quelque chose' },
        {
          text: 'Si vous choisissez un dossier avec des données, Zelvano demande s’il doit le reprendre. Il n’écrit rien par-dessus. Si l’appareil a déjà son propre dossier de travail avec des mandats, vous devriez y renoncer. Faites d’abord une sauvegarde complète.',
        },
        {
          tip: 'Vous aurez le moins de questions si un seul appareil à la fois travaille sur un mandat.',
        },
      ],
    },
    'data-device-gone': {
      title: 'Appareil volé, ou quelqu’un quitte l’entreprise',
      search:
        'nouveau portable volé vol perdu appareil disparu ordinateur portable téléphone tablette cambriolage police collaborateur employé part quitte démission licencié dernier jour changer mot de passe bloquer accès ancien appareil donner vendre appareil principal disparu',
      content: [
        {
          text: 'L’appareil contient des clients, des prix et des photos. Suivez les étapes dans l’ordre ; vos autres appareils continuent de fonctionner.',
        },
        { heading: 'Un appareil est volé ou perdu' },
        {
          steps: [
            'Sur un autre appareil, ouvrez _{settings} › {settings.nav.speicher} › {deviceSectionTitle}_. Si l’appareil perdu gérait les paramètres, cliquez sur **{primaryDeviceClaimButton}**. Ce que vous n’avez jamais saisi ici vient du dossier de travail.',
            'Changez le mot de passe du serveur ou du service cloud où se trouve le dossier de travail. L’appareil perdu ne reçoit alors plus de nouvelles données.',
            'Changez le mot de passe de votre boîte e-mail et saisissez le nouveau dans _{settings} › {settings.nav.email}_.',
          ],
        },
        { heading: 'Quelqu’un quitte l’entreprise' },
        {
          steps: [
            'Videz son appareil tant que vous l’avez : tout en bas de _{settings} › {settings.nav.speicher}_ avec **{resetDataTitle}**. Cochez **{resetDataAlsoEraseBackups}**, mais pas le dossier de travail : les autres en ont besoin.',
            'Supprimez aussi les sauvegardes complètes qui restent dans les téléchargements, et videz la corbeille.',
            'Changez les mots de passe du serveur et de la boîte e-mail que cette personne connaissait.',
          ],
        },
        {
          note: 'Pour connecter un nouvel appareil, voir « {article:data-devices} ». « {article:data-reset} » explique tout sur **{resetDataTitle}**.',
        },
      ],
    },
    'data-export': {
      title: 'Données pour la comptabilité et les impôts',
      search:
        'comptabilité comptable fiduciaire expert-comptable fisc impôts export exporter excel csv datev centre d’export débiteurs ouverts créances qui doit de l’argent liste des factures décompte tva déclaration de tva déclaration d’impôts clôture annuelle bouclement trimestre compte de produits compte de créances 8400 1400 n° de conseiller n° de mandant',
      content: [
        {
          text: 'Le **{exportCenter}** fait de vos factures des tableaux que votre fiduciaire ou votre expert-comptable peut utiliser directement.',
        },
        { text: 'Vous l’ouvrez dans _{settings} › {settings.nav.finanzen} › {exportCenter}_.' },
        { heading: 'Le format' },
        {
          facts: [
            ['{exportFormatExcel}', 'Mis en forme et avec des totaux, pour lire et imprimer.'],
            [
              '{exportFormatCsv}',
              'Pour d’autres programmes. Un point-virgule sépare les colonnes ; à l’import, choisissez UTF-8 (avec BOM).',
            ],
          ],
        },
        { heading: 'Ce que vous recevez' },
        {
          text: 'Chaque tableau a son propre bouton **{exportButton}**. Les colonnes nomment la taxe comme dans votre pays.',
        },
        {
          facts: [
            [
              '{exportOpenDebtorsYear}',
              'Ce que les clients vous devaient au 31 décembre de l’année passée. Vous n’avez pas besoin de date.',
            ],
            ['{exportOpenDebtorsCustom}', 'La même chose pour une période que vous choisissez.'],
            [
              '{exportAllInvoices}',
              'Toutes les factures, les notes de crédit avec un moins. Une facture annulée reste à sa date ; à la date de l’annulation, une deuxième ligne la déduit. Chaque monnaie a son propre total.',
            ],
            [
              'TVA',
              'Le chiffre d’affaires avec et sans TVA, la TVA due et une feuille par type de TVA. Seulement en Suisse, en Allemagne et en Autriche.',
            ],
          ],
        },
        { heading: 'La période' },
        {
          text: '**{exportFrom}** et **{exportTo}** s’appliquent à tout ce qui se trouve en dessous. S’il n’y a rien pendant ce temps, Zelvano dit «{exportNoData}» et ne fait pas de fichier.',
        },
        { heading: 'DATEV, seulement en Allemagne' },
        {
          text: 'Vous enregistrez le lot d’écritures pour DATEV dans _{settings} › {settings.nav.finanzen} › {datevExport}_ avec **{datevExportButton}**. Il faut quatre indications :',
        },
        {
          facts: [
            ['{datevBeraterNr}', 'Le numéro de votre conseiller fiscal chez DATEV.'],
            ['{datevMandantenNr}', 'Votre numéro chez lui.'],
            ['{datevKontoErloes}', 'En général 8400.'],
            ['{datevKontoForderungen}', 'En général 1400.'],
          ],
        },
        {
          text: 'Il contient les factures remises, payées ou relancées, les notes de crédit et les quittances, mais pas les brouillons. Chaque année a son propre fichier. Un nouveau fichier remplace les précédents de la même année.',
        },
        {
          warning:
            'Demandez d’abord les comptes à votre conseiller fiscal. S’ils sont faux, il doit changer chaque écriture à la main.',
        },
        {
          tip: 'Pour la déclaration de TVA, prenez le tableau de la TVA, pour la clôture annuelle **{exportOpenDebtorsYear}**.',
        },
      ],
    },
    'data-reset': {
      title: 'Faire de la place et supprimer des données',
      search:
        'stockage plein mémoire pleine espace de stockage place manque ranger nettoyer supprimer les anciens pdf archive pdf instantanés conservation durée de conservation 10 ans photos orphelines qualité des photos supprimer toutes les données tout supprimer tout effacer réinitialiser réglages d’usine recommencer à zéro enlever les données de démonstration vendre l’ordinateur donner delete all data',
      content: [
        {
          text: 'Dans _{settings} › {settings.nav.speicher}_, vous voyez si le stockage est plein et vous faites de la place. Tout en bas, vous supprimez tout.',
        },
        { heading: 'Quand la place manque' },
        {
          text: '**{storageUsageTitle}** montre combien de place est occupée, et combien par des photos qui ne sont pas encore dans le dossier de travail.',
        },
        {
          facts: [
            [
              'À partir de {figure:storageFilling}',
              'Un message jaune vous conseille d’archiver d’anciens mandats.',
            ],
            [
              'À partir de {figure:storageFull}',
              'Un message rouge dit ce qu’il faut faire : si vous n’avez pas encore de dossier de travail, créez-en un. Sinon, archivez ou sauvegardez d’anciens mandats.',
            ],
          ],
        },
        {
          text: 'Des photos plus petites prennent moins de place : **{storageManagePhotoQualityLink}** mène au réglage. Le **{diagnoseTitle}** dans l’onglet {settings.nav.support} compte les photos dont le rapport n’existe plus.',
        },
        { heading: '{pdfArchiv}' },
        {
          text: 'Zelvano garde chaque PDF exactement comme votre client l’a reçu. L’archive indique le nombre, la taille et le plus ancien. La loi exige que vous conserviez ces papiers 10 ans. Les PDF du dossier `Rechnungen` ne les remplacent pas : ils sont recréés à chaque modification.',
        },
        { heading: 'Supprimer les anciens PDF' },
        {
          text: 'Si la place ne suffit plus dans le dossier de travail, enlevez les fichiers les plus anciens de l’archive.',
        },
        {
          text: 'L’entrée et la somme de contrôle restent toujours. Le PDF lui-même a ensuite disparu.',
        },
        {
          facts: [
            [
              '{snapshotRetentionLabel}',
              'Désactivé au départ. Si vous choisissez 12 ou 24 mois, 5 ou 10 ans, Zelvano supprime chaque semaine ce qui est plus ancien. Renseignez-vous d’abord sur la durée pendant laquelle vous devez conserver les PDF.',
            ],
            [
              '{snapshotSweepButton}',
              'Supprime tout de suite et dit combien de place s’est libérée. Tant que rien n’est choisi au-dessus, cela ne touche que les fichiers de plus de 10 ans.',
            ],
            [
              'Plusieurs appareils',
              'Chacun fait de la place dans le dossier commun quand son tour vient.',
            ],
          ],
        },
        { heading: '{resetDataTitle}' },
        {
          text: 'Vous recommencez ainsi à zéro, par exemple avant de donner l’ordinateur à quelqu’un d’autre.',
        },
        {
          steps: [
            'Ouvrez **{resetDataTitle}** tout en bas de l’onglet. Si les fichiers doivent disparaître aussi, cochez **{resetDataAlsoEraseFolder}**, et pour les sauvegardes qui se trouvent ailleurs **{resetDataAlsoEraseBackups}** ; au départ, rien n’est coché.',
            'Saisissez à la main [{figure:resetPhrase}]. Ce n’est qu’alors que vous pouvez cliquer sur **{resetDataButton}**. Ensuite, Zelvano démarre vide.',
          ],
        },
        {
          facts: [
            [
              '{resetDataWhatLabel}',
              'Tous les documents et contacts, les paramètres, l’historique, tout le journal et les données sur les photos.',
            ],
            [
              '{resetDataKeptLabel}',
              'Les fichiers du dossier de travail, sauf si vous avez coché la case.',
            ],
          ],
        },
        {
          warning:
            'Faites d’abord une sauvegarde complète. Personne ne peut récupérer ce qui est supprimé.',
        },
        {
          warning:
            'Si le dossier de travail se trouve sur un NAS, la case cochée fait aussi perdre leurs données à tous les autres appareils, dès leur prochaine synchronisation.',
        },
      ],
    },
  },
})
