/*
 * Supplies the French wording for storage, backup, audit log, device and data deletion settings.
 * It is a flat object of fixed strings whose keys are dictated by the German object, imported as a
 * type and therefore absent at run time. Several entries form one flow, for instance a button, its
 * confirmation title and message, then the success or failure text, so they need to keep the same
 * terms when one is reworded. Counts, dates, paths and names appear as placeholders in braces,
 * which remain plain text until the displaying code replaces them.
 */
import type { settingsStorage as german } from '../de/settingsStorage'

/**
 * Counted messages often come in pairs: with n = 3, chainWholeEntries reads "3 propres entrées
 * vérifiées entièrement", while chainWholeEntriesOne has the 1 written in and no placeholder. The
 * numbers in the auditRetention keys are months, so 60 is shown as 5 years and 120 as 10. Folder
 * names such as _audit/archive/ and _backups are literal paths and stay untranslated. Some texts
 * quote another label, as customersBackupDescription does with customersBackfillButton, so change
 * both together. The word for {phrase} has its own key, whereas DEMO is written straight into its
 * prompt. In the strings, \n is a line break and \\ yields one backslash.
 */
export const settingsStorage: typeof german = {
  auditProtokoll: "Journal d'audit",
  auditProtokollDesc:
    "Toutes les actions importantes pour l'entreprise sont consignées automatiquement. Exportez le journal pour un contrôle externe.",
  auditExport: "Export d'audit (JSON)",
  auditRetention12: '12 mois',
  auditRetention24: '24 mois',
  auditRetention60: '5 ans',
  auditRetention120: '10 ans',
  chainCheckButton: "Vérifier la chaîne d'audit",
  chainWholeEntries: '{n} propres entrées vérifiées entièrement',
  chainWholeEntriesOne: '1 propre entrée vérifiée entièrement',
  chainOrderedEntries: '{n} plus anciennes seulement dans leur ordre',
  chainOrderedEntriesOne: '1 plus ancienne seulement dans son ordre',
  chainForeignEntries: "{n} venues d'ailleurs, non vérifiées",
  chainForeignEntriesOne: "1 venue d'ailleurs, non vérifiée",
  chainBreakChanged: 'Modifiée',
  chainBreakAdded: 'Insérée après coup',
  chainBreakMissing: 'Des entrées manquent à côté',
  chainChecksHistory: 'Le contrôle porte sur l’historique, pas sur les montants des documents.',
  chainAllValid: "Chaîne d'audit intacte",
  chainBreaksFound: '{n} ruptures inexpliquées trouvées',
  chainBreaksFoundOne: '1 rupture inexpliquée trouvée',
  chainResealedAt: 'Rescellée le {date}',
  chainResealSyncDay: "{date} — {count}× synchronisation d'appareils ({timeRange})",
  chainCausesExplainer:
    "Causes possibles : intervention directe dans la base de données, ancien schéma de l'application ou erreur d'enregistrement. Exportez le paquet d'expertise d'une entrée pour transmettre le cas à un expert.",
  chainForensicExport: "Paquet d'expertise",
  chainForensicTooltip: "Paquet d'expertise (entrée + voisines + document lié)",
  chainMoreBreaks: '… et {count} autres',
  chainCheckError: 'Échec de la vérification',
  chainResealsHeading: 'Rescellements',
  chainResealsShowMore: '+ afficher {count} autres',
  chainResealsShowLess: 'Afficher moins',
  chainCauseBackupRestore: "Restauration d'une sauvegarde",
  chainCauseVaultSync: 'Synchronisation des appareils',
  chainCauseManualReseal: 'Scellée à la main',
  chainSealButton: "Sceller la chaîne d'audit",
  chainSealHint:
    "Vous pouvez sceller les ruptures causées par la restauration d'une sauvegarde ou par la synchronisation des appareils. Les modifications futures restent vérifiées.",
  chainSealConfirmTitle: "Sceller la chaîne d'audit ?",
  chainSealConfirmMessage:
    "Vous acceptez {count} ruptures inexpliquées et scellez l'état actuel de la chaîne d'audit. Les modifications futures restent vérifiées. Cette action est elle-même consignée.",
  auditRetentionTitle: "Conservation des entrées d'audit",
  auditRetentionDescription:
    "À l'expiration du délai réglé, les entrées d'audit sont déplacées dans le dossier de travail sous _audit/archive/. Elles ne sont pas supprimées et peuvent être restaurées au besoin.",
  auditRetentionLengthLabel: 'Conservation',
  auditRetentionUnlimited: 'Illimitée',
  auditRetentionLastLabel: 'Dernier archivage',
  auditRetentionDegradedTitle: "Archivage d'audit perturbé",
  auditRetentionDegradedSince:
    "Depuis {since}, l'archive d'audit n'a pas pu être écrite dans le dossier de travail. Les entrées restent conservées sur cet appareil ; dès que le dossier de travail est de nouveau accessible, l'archivage est rattrapé automatiquement.",
  auditRetentionNever: "Aucun archivage effectué pour l'instant",
  auditRetentionRunTitle: 'Archiver maintenant ?',
  auditRetentionRunConfirm:
    "Les entrées d'audit plus anciennes que la durée de conservation réglée sont déplacées dans le dossier de travail (« _audit/archive/ »). Elles y sont entièrement conservées et peuvent être restaurées à tout moment.",
  auditRetentionRunButton: 'Archiver maintenant',
  auditRetentionRunSuccess: "{count} entrées d'audit archivées.",
  auditRetentionRunSuccessOne: "1 entrée d'audit archivée.",
  auditRetentionRestoreSection: "Restaurer depuis l'archive",
  auditRetentionRestoreEmpty: "Aucun fichier d'archive pour l'instant.",
  auditRetentionRestoreButton: 'Restaurer',
  auditRetentionRestoreResult: '{restored} restaurées, {skipped} ignorées.',
  pdfArchiv: 'Archive PDF',
  pdfSnapshotCount: 'PDF archivés',
  pdfArchivOldest: 'Le plus ancien',
  pdfArchivNewest: 'Le plus récent',
  pdfArchivFreedLine: 'Dont déjà libérés',
  snapshotRetentionLabel: 'Conserver les instantanés PDF',
  snapshotRetentionOff: 'Désactivé (ne rien supprimer)',
  snapshotRetentionActivate: 'Activer',
  snapshotRetentionWarn:
    "Les instantanés PDF sont les PDF inchangés que votre clientèle a réellement reçus. Les copies de travail sous « <année>/Rechnungen » ne sont PAS une archive équivalente — elles sont recréées à chaque modification. Si vous activez la limite de conservation, Zelvano supprime définitivement les anciens instantanés du dossier de travail ; l'entrée et la somme de contrôle sont conservées. Respectez le délai légal de conservation de 10 ans.",
  snapshotSweepButton: "Libérer de l'espace",
  snapshotSweepConfirm:
    "Tous les instantanés PDF de plus de {months} mois sont supprimés du dossier de travail. L'entrée et la somme de contrôle sont conservées, mais le fichier PDF lui-même n'est plus disponible ensuite.",
  snapshotSweepSuccess: '{count} fichiers supprimés — {mb} Mo libérés.',
  snapshotSweepSuccessOne: '1 fichier supprimé — {mb} Mo libérés.',
  snapshotSweepNothing: "Il n'y a rien à libérer.",
  snapshotSweepFailed:
    "Le dossier de travail n'a pas pu être lu entièrement — rien n'a été supprimé. Veuillez réessayer plus tard.",
  archivGroesse: "Taille de l'archive",
  aufbewahrungsfristInfo: 'Délai légal de conservation : 10 ans',
  keineSnapshots: 'Aucun PDF archivé',
  vaultCloudSyncHint:
    'Astuce : placez le dossier dans un emplacement synchronisé par Synology Drive ou un NAS pour synchroniser automatiquement vos appareils. Tous les appareils peuvent y travailler en même temps.',
  autoRefreshSharedFolderLabel: 'Actualiser automatiquement entre les appareils',
  autoRefreshSharedFolderHint:
    'Activé : les modifications des autres appareils apparaissent automatiquement — sans redémarrage. Ne désactivez cette option que si vous travaillez sur un seul appareil ou voulez économiser des données (p. ex. réseau mobile).',
  settingsLaunchScanCacheLabel: 'Démarrage rapide du programme (expérimental)',
  settingsLaunchScanCacheDescription:
    'Réutilise au démarrage la liste des fichiers du dossier de travail pour accélérer la synchronisation qui suit. Désactivé par défaut.',
  settingsScanCacheLabel: 'Cache de fichiers pour la synchronisation du dossier de travail',
  settingsScanCacheDescription:
    'Évite de relire les fichiers inchangés à chaque synchronisation avec le dossier de travail. Accélère le démarrage et les contrôles en cours sur les grands dossiers de travail.',
  settingsPerformanceDisclosureLabel: 'Performances',
  vaultRebuildTitle: 'Reconstruire le dossier de travail',
  vaultRebuildAdvancedTag: 'Avancé',
  vaultRebuildDescription:
    'Si le dossier de travail local a été supprimé par erreur, endommagé par un conflit de synchronisation ou recréé sur un nouvel appareil, cette action réécrit dans le dossier toutes les données de la base de données. Inutile en fonctionnement normal — le dossier de travail reste à jour de lui-même.',
  vaultRebuildConfirmTitle: 'Reconstruire le dossier de travail ?',
  vaultRebuildConfirm:
    "Tous les rapports, factures, clients, compteurs et l'historique d'audit sont écrits de la base de données dans le dossier de travail actuel. Les fichiers existants sont écrasés. L'opération peut durer quelques minutes.",
  vaultRebuildConfirmButton: 'Reconstruire',
  vaultRebuildButton: 'Reconstruire maintenant',
  vaultRebuildRunning: 'En cours…',
  vaultRebuildResult:
    "{estimates} rapports, {invoices} factures, {customers} clients, {audit} entrées d'audit, {photos} photos écrits.",
  vaultRebuildWithErrors:
    'Dossier de travail reconstruit, {errors} erreurs. Détails dans la console.',
  vaultSeedBytesFreed: '{mb} Mo retirés de la base de données.',
  vaultSeedErrorsSuffix: '{errors} erreurs — voir la console.',
  vaultSeedStagePreparing: 'Préparation',
  vaultSeedStageCounters: 'Compteurs',
  vaultSeedStageAudit: 'Audit',
  vaultSeedStageTables: 'Tables',
  vaultSeedStageDone: 'Terminé',
  deviceSectionTitle: 'Appareils',
  deviceSectionDescription:
    "Un seul appareil par dossier de travail gère les paramètres partagés (logo, coordonnées bancaires, modèles d'e-mail). Les autres appareils ne font que les lire.",
  deviceSectionLoading: 'Chargement du statut…',
  deviceNameLabel: "Nom de l'appareil",
  deviceNameUsual: 'Appareil Zelvano',
  deviceIdLabel: "ID de l'appareil",
  deviceIdCopyHint: 'Cliquer pour copier',
  primaryDeviceStatusNoFolder:
    'Aucun dossier de travail choisi. Les paramètres ne sont enregistrés que sur cet appareil.',
  primaryDeviceStatusNone:
    "Aucun appareil principal défini pour ce dossier de travail. Les paramètres ne sont enregistrés que sur cet appareil jusqu'à ce qu'un appareil en prenne la gestion.",
  primaryDeviceStatusMine: 'Cet appareil gère les paramètres du dossier de travail.',
  primaryDeviceStatusMineHint:
    "Seul cet appareil écrit les paramètres dans le dossier de travail – les modifications s'appliquent à tous les appareils connectés.",
  primaryDeviceStatusOther: "Les paramètres sont gérés par l'appareil principal « {name} ».",
  primaryDeviceStatusOtherHint:
    'Les modifications faites sur cet appareil ne sont pas écrites dans le dossier de travail.',
  primaryDeviceClaimedOn: 'Repris le {date}.',
  primaryDeviceSetButton: 'Définir cet appareil comme appareil principal',
  primaryDeviceClaimButton: "Devenir l'appareil principal",
  primaryDeviceClaimConfirmTitle: "Devenir l'appareil principal ?",
  primaryDeviceClaimConfirmMessage:
    "Cet appareil prend la gestion des paramètres. Ses paramètres actuels sont écrits dans le dossier de travail et s'appliquent immédiatement à tous les appareils connectés. Continuer ?",
  primaryDeviceClaimFailed: 'La reprise a échoué. Veuillez réessayer.',
  autoSaveTitle: 'Dossier de travail',
  autoSaveNoDirectory: 'Aucun répertoire choisi',
  autoSaveNotSupported: "L'enregistrement automatique n'est pris en charge que par Chrome et Edge.",
  autoSaveShowOverwriteDialog: "Demander une confirmation avant d'écraser",
  autoSaveShowOverwriteDialogHint:
    'Désactivé : le dossier du mandat est mis à jour sans question à chaque enregistrement.',
  autoSaveFolderStructure:
    'Structure des dossiers : année \\ entreprise \\ véhicule - immatriculation',
  autoSaveDescription:
    'Tous les rapports de travail, factures, photos et documents sont classés ici. À chaque enregistrement, le PDF et la sauvegarde JSON sont mis à jour automatiquement dans ce dossier.',
  autoSavePickDirectory: 'Choisir un répertoire',
  cloudSyncTitle: 'Synchronisation cloud (WebDAV)',
  cloudSyncDescription:
    "Enregistre les rapports, les photos et les données du dossier de travail sur un serveur WebDAV (p. ex. Synology) au lieu du stockage local de l'application. Réglable par appareil.",
  cloudSyncToggle: 'Utiliser la synchronisation cloud',
  cloudSyncStatusOn: 'Actif : les écritures vont au serveur WebDAV configuré.',
  cloudSyncStatusOff:
    "Inactif : les données restent dans le stockage local de l'application (par défaut).",
  cloudSyncConfigureFirstHint:
    "Configurez d'abord la connexion WebDAV ci-dessus avant d'activer la synchronisation cloud.",
  cloudSyncConfigTitle: 'Connexion WebDAV',
  cloudSyncConfigDescription:
    "Saisissez l'adresse, le nom d'utilisateur et le mot de passe de votre serveur WebDAV et testez la connexion avant d'enregistrer.",
  cloudSyncConfiguredLabel: 'Configuration actuelle',
  cloudSyncNotConfigured: 'Pas encore configuré',
  cloudSyncSetupViaWizardHint:
    "Pas encore configuré. Configurez la connexion avec l'assistant « Configurer la connexion WebDAV » ci-dessus.",
  cloudSyncManagedViaWizardHint:
    "Modifier la connexion ? Avec l'assistant « Configurer la connexion WebDAV » ci-dessus.",
  cloudSyncClearButton: 'Supprimer la configuration',
  cloudSyncClearConfirmTitle: 'Supprimer la configuration de la synchronisation cloud ?',
  cloudSyncClearConfirmMessage:
    "Les données d'accès WebDAV enregistrées (adresse, nom d'utilisateur, mot de passe) sont supprimées. La synchronisation cloud est désactivée. Les données locales restent intactes.",
  cloudSyncClearSuccess: 'Configuration retirée',
  cloudSyncClearFailure: "La configuration n'a pas pu être retirée",
  verzeichnisAendern: 'Changer de répertoire',
  nasCloudSectionTitle: 'Synchronisation NAS / cloud',
  nasCloudSectionDescription: 'Options du dossier de travail partagé entre les appareils.',
  webdavSetupLauncherHint:
    'Assistant guidé — tester le serveur, choisir le dossier, récupérer les données.',
  webdavSetupLauncherButton: 'Démarrer',
  autoBackupTitle: 'Sauvegarde automatique',
  autoBackupDescription:
    'Crée une fois par jour une sauvegarde ZIP de vos données (rapports, factures, historique) sans photos dans le dossier de travail sous « _backups ». Elle protège des erreurs de saisie, mais pas de la perte du dossier de travail lui-même — la sauvegarde hebdomadaire et la sauvegarde complète sont là pour cela. Les sauvegardes manuelles ne sont pas touchées.',
  autoBackupEnabledLabel: 'Activer la sauvegarde quotidienne',
  autoBackupEnabledHint:
    'Au démarrage du programme, une sauvegarde de vos données est créée une fois par jour (sans photos).',
  autoBackupKeepCountLabel: 'Nombre de sauvegardes à conserver',
  autoBackupKeepCountHint: 'Les sauvegardes plus anciennes sont retirées automatiquement.',
  autoBackupLastLabel: 'Dernière sauvegarde',
  autoBackupNever: "Aucune sauvegarde automatique créée pour l'instant",
  autoBackupVaultFolderLabel: 'Sauvegarde dans le dossier de travail',
  weeklyBackupTitle: 'Sauvegarde hebdomadaire',
  weeklyBackupDescription:
    "Tous les 7 jours, une copie complète EN DEHORS du dossier de travail — avec les photos. C'est la sauvegarde qui survit à une panne du dossier de travail (NAS, lecteur cloud, disque externe).",
  weeklyBackupEnabledLabel: 'Sauvegarde hebdomadaire active',
  weeklyBackupEnabledHint:
    'Fonctionne en arrière-plan. Les fichiers se trouvent dans le même dossier que la sauvegarde avant les mises à jour ; les quatre plus récents sont conservés.',
  weeklyBackupLastLabel: 'Dernière sauvegarde hebdomadaire',
  preUpdateBackupTitle: 'Sauvegarde avant la mise à jour',
  preUpdateBackupLocationLabel: 'Sauvegarde avant les mises à jour (dossier local) :',
  preUpdateBackupOpenFolder: 'Ouvrir le dossier',
  preUpdateBackupChooseFolder: 'Choisir un dossier…',
  preUpdateBackupUseDefault: 'Utiliser le dossier par défaut',
  preUpdateBackupCustomHint:
    'Une sauvegarde est déposée ici automatiquement avant chaque mise à jour. Le choix du dossier ne vaut que pour cet appareil.',
  preUpdateBackupDirInvalid:
    "Ce dossier ne peut pas être utilisé. Veuillez choisir un dossier normal (pas la racine d'un lecteur ou d'un utilisateur).",
  preUpdateBackupDirInsideApp:
    "Ce dossier se trouve dans les données de l'application et ne peut pas être utilisé.",
  preUpdateBackupDirInsideVault:
    'Ce dossier se trouve dans le dossier de travail. La sauvegarde avant les mises à jour doit être en dehors du dossier de travail.',
  preUpdateBackupResetDone:
    "Le dossier par défaut est de nouveau utilisé. Les sauvegardes déjà créées restent dans l'ancien dossier.",
  preUpdateBackupResetFailed: "Le dossier par défaut n'a pas pu être rétabli. Veuillez réessayer.",
  preUpdateBackupCloudHint:
    "Le dossier par défaut ne se trouve pas à l'endroit habituel (p. ex. à cause de OneDrive ou d'une redirection réseau). Si la sauvegarde avant les mises à jour reste bloquée, choisissez un dossier local avec « {button} ».",
  autoBackupManualButton: 'Sauvegarder maintenant',
  autoBackupManualRunning: 'Sauvegarde en cours…',
  autoBackupManualSuccess: 'Sauvegarde enregistrée : {filename}',
  autoBackupManualFailed: 'Échec de la sauvegarde. Vérifiez le dossier de travail et la connexion.',
  exporting: 'Export en cours…',
  sicherungSectionTitle: 'Sauvegarde',
  sicherungSectionDescription:
    'Sauvegarde quotidienne DANS le dossier de travail (sans photos) — sur demande ou automatiquement.',
  customersBackfillButton: "Charger le carnet d'adresses depuis le dossier de travail",
  customersBackfillRunButton: 'Charger maintenant',
  customersBackfillHint:
    "Relit la liste des clients enregistrée dans le dossier de travail. Utile si un deuxième appareil n'a pas repris les clients automatiquement.",
  customersBackfillSuccess: "Carnet d'adresses mis à jour : {n} contacts repris.",
  customersBackfillNoChange: "Le carnet d'adresses est déjà à jour ({n} contacts).",
  customersBackfillFailed:
    "Le dossier de travail n'a pas pu être lu. Veuillez vérifier la connexion et réessayer.",
  recordHealButton: 'Rétablir les copies de sauvegarde manquantes',
  recordHealHint:
    'Réécrit les copies de sauvegarde des factures, rapports et quittances qui ne sont pas arrivées dans le dossier de travail, p. ex. après une coupure de connexion. Seuls les fichiers manquants sont écrits.',
  recordHealRunButton: 'Comparer maintenant',
  recordHealSuccess: '{n} copie(s) de sauvegarde manquante(s) rétablie(s).',
  recordHealNoChange: 'Toutes les copies de sauvegarde sont présentes – rien à rétablir.',
  recordHealPartial: '{n} rétablie(s), {e} en échec. Veuillez vérifier la connexion et réessayer.',
  recordHealUnchecked: '{n} copies de sécurité n’ont pas pu être vérifiées.',
  recordHealUncheckedOne: '1 copie de sécurité n’a pas pu être vérifiée.',
  auditRetentionRestoreTooLarge:
    'Ce fichier d’archive est trop volumineux pour être restauré ici. Il reste dans l’archive.',
  auditRetentionRestoreUnreadable:
    'Le fichier d’archive n’a pas pu être lu. Veuillez vérifier si le dossier de travail est accessible.',
  recordHealUnavailable:
    'Comparaison impossible. Veuillez vérifier la connexion au dossier de travail.',
  customersBackupTitle: "Sauvegarder / restaurer le carnet d'adresses",
  customersBackupDescription:
    "Écrit la liste des clients dans un fichier JSON du dossier de travail ou charge une sauvegarde existante. Ne remplace pas la synchronisation — voir « Charger le carnet d'adresses depuis le dossier de travail » ci-dessus.",
  customersBackupExportButton: 'Exporter',
  customersBackupExportSuccess: "Sauvegarde du carnet d'adresses enregistrée : {path}",
  customersBackupExportFailed:
    'Échec de la sauvegarde. Vérifiez le dossier de travail et la connexion.',
  customersBackupImportButton: 'Importer…',
  customersBackupImportInvalidFile:
    "Ce fichier n'est pas une sauvegarde valable du carnet d'adresses.",
  customersBackupImportEmpty: 'Le fichier ne contient aucun client.',
  customersBackupImportChoiceTitle: 'Comment importer ?',
  customersBackupImportChoiceBody:
    "Le fichier « {filename} » contient {imported} contacts. Le carnet d'adresses en contient actuellement {local}.",
  customersBackupImportChoiceMerge: 'Fusionner (recommandé)',
  customersBackupImportChoiceMergeHint:
    "Les données les plus récentes l'emportent. Les entrées locales existantes sont conservées, les nouvelles du fichier sont ajoutées.",
  customersBackupImportChoiceReplace: 'Remplacer',
  customersBackupImportChoiceReplaceHint:
    "Supprime TOUS les clients locaux ({local}) et n'installe que les entrées du fichier ({imported}).",
  customersBackupImportReplaceConfirmTitle: "Vraiment remplacer le carnet d'adresses ?",
  customersBackupImportReplaceConfirmBody:
    'Les {local} clients locaux seront tous supprimés. Pour confirmer, saisissez « {phrase} » :',
  customersBackupImportReplaceConfirmPhrase: 'REMPLACER',
  customersBackupImportSuccessMerge:
    "{imported} contacts importés. Le carnet d'adresses contient maintenant {result} contacts.",
  customersBackupImportSuccessReplace:
    "Carnet d'adresses remplacé. Il contient maintenant {result} contacts.",
  customersBackupImportFailed: "Échec de l'import.",
  copyFailed: 'Échec de la copie.',
  adressbuchSectionTitle: "Carnet d'adresses",
  adressbuchSectionDescription:
    "Sauvegarder les contacts clients, les restaurer, les importer d'autres programmes ou les supprimer entièrement.",
  photoQuotaSuggestFolder:
    'Veuillez configurer un dossier de travail pour que les photos soient enregistrées sur le disque.',
  photoQuotaSuggestArchive:
    "Veuillez archiver d'anciens mandats ou créer une sauvegarde pour libérer de l'espace.",
  photoQualityTitle: 'Qualité des photos',
  storageUsageTitle: 'Utilisation du stockage',
  storageUsageDescription:
    "Espace occupé par la base de données de l'application dans le navigateur/l'appareil.",
  storageUsageLoading: 'Mesure en cours…',
  storageUsageUnavailable: 'Informations de stockage non disponibles dans ce navigateur.',
  storageUsageUsedOfQuota: '{used} Mo sur {quota} Mo',
  storageUsagePhotosInDatabase: 'Photos dans la base de données',
  storageUsageWarnHint:
    "L'espace de stockage commence à manquer. Pensez à archiver d'anciens mandats.",
  storageUsageFolderActiveHint:
    "Les nouvelles photos sont enregistrées dans le dossier de travail. Les photos existantes restent dans la base de données jusqu'à leur transfert.",
  storageUsageRefresh: 'Actualiser',
  storageManagePhotoQualityLink: 'Gérer la qualité des photos → Application',
  resetDataTitle: 'Supprimer toutes les données',
  resetDataDescription:
    "Retire du programme tous les rapports, factures, clients, paramètres et l'historique d'audit. Cette action est irréversible.",
  resetDataWhatLabel: 'Sont supprimés',
  resetDataWhat:
    "Rapports, factures, clients, profils, assurances, sous-traitants, donneurs d'ordre, paramètres, historique d'audit, métadonnées des photos.",
  resetDataKeptLabel: 'Sont conservés',
  resetDataKept:
    "Les fichiers de votre dossier de travail sur le disque (PDF, photos, documents). Supprimez-les au besoin vous-même dans l'Explorateur.",
  resetDataButton: 'Supprimer toutes les données maintenant',
  resetDataInProgress: 'Suppression…',
  resetDataFailed: 'Échec de la réinitialisation',
  resetDataAlsoEraseFolder: 'Supprimer aussi les fichiers du dossier de travail',
  resetDataAlsoEraseFolderHint:
    'Avec un dossier partagé (NAS / OneDrive / WebDAV), tous les appareils synchronisés sont concernés — les fichiers y sont aussi supprimés.',
  resetDataAlsoEraseBackups: 'Supprimer aussi les sauvegardes de cet appareil',
  resetDataBackups: '{n} sauvegardes dans {folder}',
  resetDataBackupsOne: '1 sauvegarde dans {folder}',
  resetDataFolderConfirmTitle: 'Supprimer aussi le dossier de travail ?',
  resetDataFolderConfirmMessage:
    'Tous les fichiers du dossier de travail actuel seront supprimés :\n{path}\n\nAvec un dossier partagé (NAS / OneDrive / WebDAV), les données seront aussi supprimées de tous les autres appareils connectés à la prochaine synchronisation.\n\nContinuer ?',
  resetDataFolderConfirmButton: 'Supprimer aussi le dossier de travail',
  demoLoaderTitle: 'Charger les données de démo',
  demoLoaderDescription:
    "Charge une base de données d'exemple complète pour la région choisie. Les rapports, factures et clients existants sont d'abord supprimés.",
  demoLoaderRegionLabel: 'Région',
  demoLoaderConfirmPrompt: 'Saisir « DEMO » pour confirmer :',
  demoLoaderButton: 'Charger les données de démo maintenant',
  demoLoaderInProgress: 'Chargement des données de démo…',
  demoLoaderNoFolder: "Veuillez d'abord choisir un dossier de travail.",
  'settings.words.audit': 'Journal, révision, preuve, hash, historique',
  'settings.words.storageUsage': 'Disque, espace, plein, mégaoctets',
  'settings.words.reset': 'Réinitialiser, recommencer, réglages d’usine, supprimer',
  storageUsageMeasurePhotos: 'Mesurer',
  resetDataLeft: 'Toutes les données sont effacées. N’ont pas pu être effacés :',
  resetDataLeftSecrets: 'Les mots de passe dans le trousseau de cet appareil',
  resetDataLeftFiles: 'Des fichiers dans le dossier de travail',
  resetDataLeftFolder: 'La liaison avec le dossier de travail',
  resetDataLeftBackups: 'Sauvegardes de cet appareil',
  resetDataLeftShared: 'Les copies des fichiers partagés',
  resetDataOtherWindow:
    'Zelvano est encore ouvert dans une autre fenêtre. Veuillez la fermer et réessayer.',
}
