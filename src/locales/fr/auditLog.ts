import type { auditLog as german } from '../de/auditLog'

export const auditLog: typeof german = {
  logContactsExported: "Carnet d'adresses exporté vers {path} ({n} entrées)",
  logContactsExportFailed: "Échec de l'exportation du carnet d'adresses : {path}",
  logContactsMerged: "Carnet d'adresses fusionné : {local} ici + {file} du fichier → {result}",
  logContactsReplaced: "Carnet d'adresses remplacé : {local} ici → {result} du fichier ({file})",
  logContactsImported:
    'Importation de contacts ({format}) : {n} repris ({added} nouveaux, {revived} réactivés), {known} déjà présents, {incomplete} incomplets ({file})',
  logContactsRemoved: "Tous les contacts retirés du carnet d'adresses ({n})",
  logContactRemoved: "Contact retiré du carnet d'adresses ({name})",
  logContactsCleaned:
    "Donneurs d'ordre retirés de « Vos clients » : {archived} archivés, {kept} conservés (documents propres), {rebound} rapports reliés à nouveau",
  logContactsCompared:
    "Carnet d'adresses comparé au dossier de travail : {local} ici → {merged} ensuite",
  logContactsComparedByHand:
    "Carnet d'adresses comparé à la main au dossier de travail : {local} ici → {merged} ensuite",
  logContactsUnread: "Le dossier de travail n'a pas pu être lu pour le carnet d'adresses.",
  logContactsUnreadYet:
    "Le dossier de travail n'a pas pu être lu pour le carnet d'adresses — nouvel essai au prochain démarrage.",
  logCustomersMerged: 'Liste des clients comparée au dossier de travail : {old} → {new}',
  logNumbersFromFolder: 'Numérotation reprise du dossier de travail : {numbers}',
  logNumbersFromBackup: "Numérotation reprise de l'importation : {numbers}",
  logNumbersChanged: 'Prochains numéros modifiés : {changes}',
  logRestoreStarted: 'Importation de la sauvegarde commencée ({date})',
  logRestoreEnded:
    'Importation de la sauvegarde terminée : {jobs} rapports, {invoices} factures, {receipts} quittances, {rentals} contrats de location, {photos} photos',
  logBackupByHand: 'Sauvegarde manuelle enregistrée : {file}',
  logBackupByHandFailed: 'Échec de la sauvegarde manuelle.',
  logSealedAfterRestore:
    "Chaîne d'audit rescellée après la restauration d'une sauvegarde ({n} entrées importées)",
  logSealedAfterSync:
    "Chaîne d'audit scellée après la synchronisation des appareils ({n} entrées importées)",
  logSealedByHand: "Chaîne d'audit scellée à la main ({n} ruptures acceptées)",
  logFileMended:
    "Fichier d'audit réparé : {lines} lignes décodées, {doubles} doublons supprimés ({path}, {sizes})",
  logArchived: "Entrées d'audit antérieures au {date} archivées ({n} entrées)",
  logArchiveRestored: "Entrées d'audit restaurées depuis les archives : {n} ({table})",
  logPdfsRemoved:
    'Instantanés PDF antérieurs au {date} retirés du dossier de travail ({n} fichiers, {size} Mo)',
  logFolderSwitched:
    'Données locales abandonnées, dossier partagé repris ({jobs} rapports, {invoices} factures).',
  logDocumentImported: 'Importation de document ({kind}) – {n} éléments repris',
  logDocumentRefused: 'Importation de document ({kind}) non reprise',
  logPermissionAdded: 'Autorisation de créer des rapports ajoutée à {n} attribution(s)',
  logScanned: '{scan} ({provider}) – champs : {fields}',
  logScanFailed: '{scan} ({provider}) : échec – {reason}',
  logScanVin: 'Scan du VIN',
  logScanVehicle: 'Scan du véhicule',
  logNone: 'aucun',
  logUnknown: 'inconnu',

  actorUser: 'Utilisateur',
  actorMigration: 'Migration des données {label}',
  actorContactsExport: "Exportation du carnet d'adresses",
  actorContactsMerge: "Importation du carnet d'adresses (fusion)",
  actorContactsReplace: "Importation du carnet d'adresses (remplacement)",
  actorContactsCsv: "Importation du carnet d'adresses (CSV)",
  actorContactsCleaning: "Nettoyage du carnet d'adresses",
  actorContactsCompare: "Comparaison du carnet d'adresses",
  actorContactsCompareByHand: "Comparaison du carnet d'adresses (manuelle)",
  actorSync: 'Synchronisation des appareils',
  actorFolderScan: 'Analyse du dossier de travail',
  actorFolderSwitch: 'Changement de dossier de travail',
  actorRetention: "Libération d'espace",
  actorArchive: "Archivage de l'audit",
  actorRestore: "Restauration d'une sauvegarde",
  actorBackupByHand: 'Sauvegarde (manuelle)',
  actorBackupWeekly: 'Sauvegarde hebdomadaire',
  actorBackupBeforeUpdate: 'Sauvegarde avant mise à jour',
}
