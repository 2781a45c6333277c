import type { capture as german } from '../de/capture'

export const capture: typeof german = {
  cameraModalTitle: 'Prendre une photo',
  cameraStarting: "Démarrage de l'appareil photo…",
  cameraShutter: 'Déclencher',
  cameraSwitch: "Changer d'appareil photo",
  cameraDone: 'Terminé',
  cameraCancel: 'Annuler',
  cameraRetry: 'Réessayer',
  cameraPermissionDenied:
    "Accès à l'appareil photo refusé. Veuillez l'autoriser dans les paramètres du système ou du navigateur, puis réessayer.",
  cameraStartFailed: "L'appareil photo n'a pas pu démarrer.",
  cameraNoDevice: 'Aucun appareil photo détecté.',
  cameraShotsLeft: '{n} photos non ajoutées',
  cameraShotsLeftOne: '1 photo non ajoutée',
  cameraGuideHolderLabel: 'Données du détenteur — masquées',
  cameraGuideFrameHint: 'Placer le permis dans le cadre',
  cameraGuideRotateHint: "Pour un bon résultat, tenez l'appareil à l'horizontale",
  cameraGuideHolderLabelRemembered: 'Bloc du détenteur — position enregistrée',
  scanDocOriginGroupLabel: 'Origine du document',
  scanDocOriginCh: 'CH',
  scanDocOriginEu: 'UE',
  scanDocOriginChTitle: 'Permis de circulation suisse',
  scanDocOriginEuTitle: "Certificat d'immatriculation UE",
  scanMakeModelMissingHint: 'Marque/modèle non reconnus — vérifiez CH/UE.',
  scanBackToCropButton: 'Retour au cadrage',
  scanApplied: 'Données du véhicule reprises',
  scanChangedTariff:
    'Avec cette assurance, le tarif {tarif} s’applique : {nachher} au lieu de {vorher}.',
  scanEnlarge: 'Agrandir l’image',
  scanValueDoubtful: 'Lecture incertaine – à vérifier',
  settingsScanKeyOther:
    'La clé enregistrée appartient à {provider}. Veuillez saisir la clé pour {chosen}.',
  model: 'Type',
  chassisNr: 'N° de châssis',
  farbe: 'Couleur',
  settingsScanRedactPositionTitle: 'Position de la barre rouge',
  settingsScanRedactPositionDefault: 'Position par défaut',
  settingsScanRedactPositionCustom: 'Adaptée le {datum}',
  settingsScanRedactPositionReset: 'Revenir à la position par défaut',
  scanRegionCH: 'Suisse',
  scanRegionEU: 'UE',
  scanRegionUS: 'États-Unis',
  scanGroupCH: 'Suisse – les données restent en Suisse',
  scanGroupEU: "UE – les données restent dans l'UE",
  scanGroupUS: "États-Unis – les données quittent la Suisse/l'UE",
  scanUsTransferWarning:
    "Attention : avec ce fournisseur, les données quittent la Suisse/l'UE (transmission aux États-Unis). À n'utiliser qu'avec un contrat de sous-traitance du traitement des données valable et des garanties vérifiées (DPF ou clauses contractuelles types).",
  settingsScanAccountId: 'ID de produit',
  settingsScanAccountIdHelp:
    "L'ID de produit de votre outil d'IA Infomaniak (dans le Manager Infomaniak, sous « AI Tools »). Ce n'est pas un secret – il est enregistré normalement.",
  settingsScanCommercialWarning:
    'Utilisez un compte API/professionnel avec contrat de sous-traitance du traitement des données – PAS un abonnement grand public (ChatGPT Plus / Claude.ai / Le Chat).',
  settingsScanComplianceTitle: 'Liste de contrôle de la protection des données',
  settingsScanComplianceIntro:
    "Le scanner n'est actif que lorsque tous les points applicables sont confirmés.",
  settingsScanActive: 'Scanner actif.',
  settingsScanInactive:
    "Scanner inactif – veuillez compléter la liste de contrôle, la clé et (si nécessaire) l'ID de produit.",
  settingsScanKeyHelpInfomaniak:
    "Pour configurer Infomaniak (traitement à Genève, Suisse) :\n1. Créer un compte sur infomaniak.com\n2. Dans le Manager Infomaniak (manager.infomaniak.com), commander les « AI Tools »\n3. Suivre les étapes de la commande\n4. Confirmer votre identité par l'appel téléphonique gratuit que le Manager affiche\n5. Copier l'ID de produit et le coller ci-dessus dans le champ « ID de produit »\n6. Créer un jeton API et le coller ci-dessus comme clé – il n'est affiché qu'une fois\n\nRemarque : utilisez un compte professionnel avec contrat de sous-traitance du traitement des données.",
  settingsScanKeyHelpMistral:
    "1. Créer un compte sur la plateforme API de Mistral : console.mistral.ai\n2. Sous « API Keys », créer une nouvelle clé et la coller ici\n3. Verser un crédit et fixer une limite de dépenses\n\nRemarque : il s'agit de la plateforme API et non de l'abonnement Le Chat. Le traitement a lieu dans l'UE.",
  settingsScanAckDpa:
    'Contrat de sous-traitance du traitement des données (DPA) accepté avec le fournisseur.',
  settingsScanAckDpaLink: 'Ouvrir le contrat',
  settingsScanAckTraining:
    "L'entraînement des modèles avec mes données est désactivé (si disponible).",
  settingsScanAckRetention:
    'Je connais les règles de conservation/suppression des images envoyées (de préférence Zero Retention).',
  settingsScanAckTransfer:
    'Des garanties valables existent pour la transmission aux États-Unis (certification DPF ou clauses contractuelles types + compléments suisses).',
  auftragsNr: 'N° de commande',
  fremdleistungen: 'Prestations externes',
  make: 'Marque',
  small: 'petit (0-25mm)',
  medium: 'moyen (25-50mm)',
  large: 'grand (>50mm)',
  price: 'Prix',
  kleinmaterial: 'Petit matériel',
  manual: 'Manuel',
  nebenkosten: 'Frais annexes',
  hourlyRate: 'Taux',
  field: 'Champ',
  klebetechnik: 'Colle',
}
