import type { demoAndHelp as german } from '../de/demoAndHelp'

export const demoAndHelp: typeof german = {
  backupClearAllConfirm:
    'ATTENTION : Toutes les données (paramètres, contacts, rapports, factures) seront supprimées définitivement !\n\nVeuillez saisir «{phrase}» pour confirmer :',
  backupClearAllSuccess: 'Toutes les données ont été supprimées avec succès.',
  backupLoadDemoConfirm:
    'Charger les données de démo ?\n\nLes données existantes seront ÉCRASÉES.\nVeuillez saisir «DEMO» pour confirmer :',
  backupLoadDemoSuccess: 'Les données de démo ont été chargées avec succès.',
  errorClearingData: 'Erreur lors de la suppression des données.',
  errorLoadingDemoData: 'Erreur lors du chargement des données de démo.',
  created: ' créé',
  welcomeTitle: 'Bienvenue dans Zelvano',
  welcomeBody:
    "Voulez-vous charger des données de démo pour découvrir l'application ?\n\nVous pourrez les retirer à tout moment par Sauvegarde → Supprimer toutes les données.",
  welcomeLoadDemo: 'Charger les données de démo',
  welcomeStartNewAccount: 'Créer un nouveau compte',
  welcomeRegionLabel: 'Choisir la région',
  welcomeRegionCH: 'Suisse (CHF)',
  welcomeRegionDE: 'Allemagne (EUR)',
  welcomeRegionAT: 'Autriche (EUR)',
  welcomeRegionAU: 'Australie (AUD)',
  welcomeRegionBE: 'Belgique (EUR)',
  welcomeRegionNL: 'Pays-Bas (EUR)',
  welcomeRegionIT: 'Italie (EUR)',
  welcomeNoDemoNote:
    "Aucune donnée de démonstration n'est disponible pour cette région — démarrez à vide.",
  onboardingDemoHint:
    "Des données d'exemple pour essayer l'application – à supprimer quand vous voulez.",
  onboardingEmptyHint: 'Démarrer à vide et commencer directement avec vos propres données.',
  docLangFirstRunHint:
    "Vos documents et e-mails aux clients gardent leur langue ({sprache}) — vous pouvez la changer à tout moment avec l'icône du globe.",
  demoImportTitle: 'Chargement des données de démo…',
  demoImportPhaseLoading: 'Chargement des données…',
  demoImportPhaseDatabase: 'Préparation de la base de données…',
  demoImportPhaseImporting: 'Import des données…',
  demoImportTick1: 'Chargement des données de démo — cela peut durer quelques minutes.',
  demoImportTick2: 'Analyse des données…',
  demoImportTick3: 'Remplissage de la base de données…',
  demoImportTick4: "Préparation des données d'exemple…",
  demoImportTick5: 'Derniers ajustements…',
  demoPdfGenTitle: 'Préparation des données de démo…',
  demoPdfGenSubtitle:
    'Création des PDF de tous les rapports et factures. Merci de patienter un instant.',
  demoReplaceTitle: 'Remplacer vos propres données par des données de démonstration ?',
  demoReplaceBody:
    'Sera supprimé de cet appareil : {parts}.\n\nSauvegarde complète dans :\n{place}\n\nVous pouvez revenir à tout moment via {menu} → {entry}. Vous devrez saisir à nouveau les mots de passe.',
  demoBackupTitle: 'Vos données sont d’abord sauvegardées',
  demoBackupFailed: 'La sauvegarde de vos données a échoué. Rien n’a été chargé ni supprimé.',
  demoBackupCheckTitle: 'La sauvegarde est-elle bien arrivée ?',
  demoBackupCheckBody:
    'Votre navigateur a téléchargé « {name} ». Sélectionnez le fichier ici : il est relu avant toute suppression.',
  demoBackupCheckButton: 'Sélectionner la sauvegarde',
  demoBackupNotWhole:
    'Ce fichier n’est pas la sauvegarde qui vient d’être faite, ou il est endommagé. Rien n’a été chargé ni supprimé.',
  demoFolderHoldsBusiness:
    '« {path} » contient une entreprise. Les données de démonstration ne vont jamais dans le même dossier : choisissez-en un vide. Le dossier actuel reste tel quel ; seul cet appareil l’oublie.',
  demoFolderOfPhone:
    'Ce téléphone contient une entreprise. Les données de démonstration ne peuvent être chargées qu’après la suppression de toutes les données.',
  demoFolderNotJoined:
    'Ce dossier contient des données de démonstration. Elles ne sont jamais mélangées à vos propres données ; choisissez un autre dossier.',
  demoBackupNotJoined:
    'Cette sauvegarde contient des données de démonstration. Elles ne sont jamais mélangées à vos propres données ; elles ne peuvent être restaurées que sur un appareil vide.',
  demoBackupComesBack:
    'Cette sauvegarde contient des données de démonstration. Elles reviennent en tant que démonstration.',
  demoOtherWindowUnsaved:
    'Une autre fenêtre contient des saisies non enregistrées. Veuillez d’abord les y enregistrer.',
  demoWorkedOn:
    'Entre-temps, on a continué à travailler sur cet appareil. Pour que rien ne se perde, tout est resté tel quel. Veuillez charger les données de démonstration encore une fois.',
  demoLeaveTitle: 'Supprimer les données de démonstration ?',
  demoLeaveBody:
    'Cet appareil contient des données de démonstration. Elles sont entièrement supprimées avant l’arrivée de vos propres données.',
  demoLeaveOwn: 'Parmi elles, {n} rapports que vous avez créés vous-même.',
  demoLeaveOwnOne: 'Parmi elles, 1 rapport que vous avez créé vous-même.',
  demoLeaveButton: 'Supprimer les données de démonstration',
  demoLeftForBackup:
    'Les données de démonstration sont supprimées. Choisissez maintenant votre sauvegarde.',
  demoLeftForFolder:
    'Les données de démonstration sont supprimées. Connectez maintenant le dossier encore une fois.',
  arbeitsrapporte: 'Rapports de travail',
  'help.title': "Manuel d'utilisation",
  'help.searchPlaceholder': 'Rechercher un sujet…',
  'help.noResults': 'Aucun résultat',
  'help.news': 'Nouveautés',
  'help.newsTitle': 'Nouveautés / Quoi de neuf',
  'help.new': 'Nouveau',
  'help.loadingFailed': "L'aide n'a pas pu être chargée.",
  legalModalTitle: 'Informations juridiques',
  impressumTab: 'Mentions légales',
  datenschutzTab: 'Protection des données',
  haftungTab: 'Responsabilité',
  trunkUpper: 'Coffre supérieur',
  trunkLower: 'Coffre inférieur',
  doorFL: 'Porte AV G',
  doorFR: 'Porte AV D',
  doorRL: 'Porte AR G',
  doorRR: 'Porte AR D',
  fenderFL: 'Aile AV G',
  fenderFR: 'Aile AV D',
  quarterPanelL: 'Aile AR G',
  quarterPanelR: 'Aile AR D',
  roofRailL: 'Pavillon G',
  roofRailR: 'Pavillon D',
  schwellerL: 'Bas de caisse G',
  schwellerR: 'Bas de caisse D',
}
