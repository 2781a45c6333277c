/*
 * Supplies the French wording for the work-related settings: outgoing e-mail with SMTP and IMAP,
 * subcontractors and technicians, hail and parking damage calculation, photo transfer from a
 * phone. It is one flat object of fixed strings with no logic, so whatever shows a text looks it
 * up by key and fills any variable parts itself. The German counterpart is imported as a type
 * only: it dictates which keys must exist here, yet the import vanishes when compiled, so no
 * German text is loaded through it and none serves here as a fallback.
 */
import type { settingsWork as german } from '../de/settingsWork'

/**
 * The annotation makes the compiler reject a required key left out or a key German lacks, so add
 * or rename keys in both languages together. It can't check wording: names in braces such as
 * {port}, {oldPort} or {folder} are ordinary characters in these quoted strings, and a translated
 * or misspelt one still compiles but no longer matches the name a caller replaces. {Vorname} stays
 * German because users type it themselves. Dotted keys like 'settings.effect.mails' are single
 * flat names, not nested objects. Figures such as 10 AW = 1 h (25 AW = 2.5 h) are mere text and
 * don't follow changes in calculations.
 */
export const settingsWork: typeof german = {
  emailSubjectLabel: 'Objet',
  emailBodyLabel: 'Texte',
  emailRapportTemplate: 'Rapport de travail',
  emailParkTemplate: 'Rapport dommages parking',
  emailKvaTemplate: 'Devis',
  emailRechnungTemplate: 'Facture',
  emailGutschriftTemplate: 'E-mail : note de crédit',
  emailZahlungserinnerungTemplate: 'Rappel de paiement',
  emailZahlungserinnerungHint: "Rappel aimable après l'échéance du délai de paiement.",
  emailLogoHint: 'Le logo ne peut malheureusement pas être intégré dans les e-mails en texte brut.',
  emailSignatureLogoTitle: "Logo dans la signature d'e-mail",
  email1MahnungTemplate: '1er rappel',
  email1MahnungHint: "Premier rappel formel en l'absence de paiement.",
  email2MahnungTemplate: '2e rappel',
  email2MahnungHint: "Dernier rappel avant d'autres mesures.",
  emailVorlagenSection: "Modèles d'e-mail",
  emailVorlagenHint:
    'Objet et texte des e-mails sortants. Laisser vide = utiliser le texte standard.',
  emailVorlagenPdfScopeHint:
    'Le texte des factures PDF est configuré séparément sous « Documents → Texte de facture ».',
  emailFooterLabel: 'Signature / pied de page',
  emailFooterHint:
    'Ajoutée à chaque e-mail. Les variables sont remplies automatiquement à partir de vos paramètres.',
  emailFooterPlatzhalter: 'Variables de signature',
  emailFooterEnabledHint: 'Ajoutée automatiquement à tous les e-mails sortants',
  emailFooterDisabledHint: 'Votre application e-mail utilise sa propre signature',
  emailPerDuLabel: 'Tutoiement dans les e-mails',
  emailPerDuEnabledHint:
    "Les e-mails aux clients marqués « Tutoyer » sont rédigés sur un ton informel. Modifiable avant chaque envoi dans l'aperçu.",
  emailPerDuDisabledHint: 'Tous les e-mails sont envoyés avec le vouvoiement.',
  emailToneEditLabel: 'Quelle forme modifier ?',
  emailToneFormal: 'Vous',
  emailToneInformal: 'Tu',
  emailAnredeDuLabel: "Formule d'appel du tutoiement",
  emailAnredeDuHint:
    "Commence chaque e-mail avec tutoiement, p. ex. « Salut {Vorname} » ou « Bonjour {Vorname} ». {Vorname} est remplacé par le prénom du client et disparaît si aucun n'est saisi ; les autres variables ne sont pas remplacées ici.",
  emailAnredeDuPreview: 'Aperçu : « {withName} » — sans prénom : « {noName} »',
  emailAnredeDuSampleName: 'Pierre',
  docLangOverridesHint:
    "Vos propres modèles ne s'appliquent que si la langue du document est celle de l'application. Sinon, les textes fournis dans la langue du document sont utilisés.",
  androidEmailInfoBody:
    "À l'envoi, Zelvano ouvre votre application e-mail avec le destinataire, l'objet, le texte et le PDF joint. Il vous suffit d'y toucher « Envoyer ».",
  androidEmailSignatureHint:
    "Sur Android, la signature de votre application e-mail est utilisée — la signature configurée ci-dessous n'est pas ajoutée ici.",
  androidEmailNativeWarning:
    "Attention : Android n'envoie pas toujours les e-mails des applications en arrière-plan. Si la tablette est verrouillée ou l'application e-mail fermée, des e-mails peuvent rester bloqués dans la boîte d'envoi. Ouvrez régulièrement votre application e-mail pour que les e-mails en attente partent vraiment.",
  androidEmailModeTitle: "Mode d'envoi des e-mails",
  androidEmailModeHint: 'Zelvano peut envoyer les e-mails de deux façons :',
  androidEmailModeNative: "Par l'application e-mail (Gmail, Outlook)",
  androidEmailModeSmtp: 'Envoi direct SMTP (recommandé)',
  androidEmailModeSmtpHint:
    "Les e-mails partent immédiatement de la tablette par votre propre serveur de messagerie — avec logo, signature complète et copie automatique dans votre dossier Envoyés. Les données d'accès SMTP doivent être saisies une fois ci-dessous.",
  smtpSectionTitle: 'Envoi direct SMTP',
  smtpSectionHint:
    "Envoyer les e-mails avec PDF joint directement depuis l'application — sans passer par Outlook/Thunderbird.",
  smtpEnabledHint:
    'Désactivé = envoi par un serveur que le fournisseur du programme doit avoir mis en place. Activé = envoi par votre propre serveur SMTP (expéditeur = l’e-mail de votre entreprise).',
  smtpPortHint: '465 = SSL, 587 = STARTTLS',
  smtpUserPlaceholder: 'info@example.com',
  smtpPassPlaceholder: 'Mot de passe SMTP',
  smtpSecureHint: 'Activer pour le port 465, désactiver pour le port 587',
  smtpTlsInsecureLabel: 'Désactiver la vérification du certificat',
  smtpTlsInsecureHint:
    'Seulement si vous avez votre propre serveur de messagerie avec un certificat autosigné ou si vous y accédez par son adresse IP. Pour Gmail, GMX, etc., laissez la vérification activée.',
  smtpTesting: 'Test de la connexion…',
  smtpFromLabel: "E-mail de l'expéditeur",
  smtpFromHint: "Vide = le nom d'utilisateur sert d'expéditeur",
  smtpPortCorrectedConfirm: 'Voulez-vous utiliser maintenant le port {port} et SSL/TLS={secure} ?',
  switchedOn: 'ACTIVÉ',
  switchedOff: 'DÉSACTIVÉ',
  'settings.effect.mails': "S'applique à tous les e-mails à partir de maintenant.",
  'settings.words.mailServer':
    'Courrier sortant, serveur de messagerie, compte e-mail, fournisseur, Gmail, Outlook',
  'settings.words.mailTexts':
    "Texte de l'e-mail, texte d'accompagnement, objet, message, espace réservé",
  smtpTestConnection: 'Tester la connexion',
  smtpTestSuccess: 'Connexion réussie !',
  smtpTestFailed: 'Échec du test de connexion',
  smtpReplyToLabel: 'Autre adresse de réponse',
  smtpReplyToHint: 'Facultatif : réponse à une autre adresse e-mail',
  smtpReplyToPlaceholder: 'bureau@example.com',
  smtpLogoEmbedLabel: "Intégrer automatiquement le logo de l'entreprise",
  smtpLogoEmbedHint:
    "Intègre le logo enregistré (réduit automatiquement) directement dans l'e-mail. Les applications e-mail modernes affichent correctement les images intégrées.",
  smtpLogoEmbedNoLogo: 'Aucun logo enregistré — ajoutez-en un sous Paramètres → Entreprise.',
  smtpLogoUrl: "URL du logo pour la signature d'e-mail",
  smtpLogoUrlPlaceholder: 'https://www.example.com/logo.png',
  smtpLogoUrlHint:
    'Facultatif : URL publique de votre logo (p. ex. sur votre site web). Si elle est indiquée, elle est utilisée à la place du logo intégré.',
  smtpProviderDetected: '{provider} reconnu',
  smtpProviderAutoSetup: 'Configuration auto',
  smtpProviderAutoSetupTooltip: "Saisir automatiquement le serveur, le port et l'hôte IMAP",
  imapCopyToSentHint: "Après l'envoi, l'e-mail est déposé par IMAP dans votre dossier Envoyés.",
  imapHost: 'Serveur IMAP',
  imapHostPlaceholder: 'Par défaut : comme le serveur SMTP',
  imapPort: 'Port',
  imapPortHint: '993 = SSL/TLS (par défaut)',
  imapUser: "Nom d'utilisateur",
  imapPassPlaceholder: 'Par défaut : mot de passe SMTP',
  imapSecure: 'SSL/TLS',
  imapSecureHint: 'Activer pour le port 993 (par défaut)',
  imapTesting: 'Test IMAP…',
  imapAdvanced: 'Paramètres IMAP avancés',
  imapAdvancedHint: "Nécessaire seulement si les données d'accès IMAP diffèrent du compte SMTP.",
  imapGmailWarning:
    'Gmail enregistre automatiquement les e-mails envoyés. Avec Gmail-SMTP, la copie IMAP est omise pour éviter les doublons.',
  imapPortCorrectedConfirm:
    "La connexion a réussi sur le port {port} (votre réglage était {oldPort}). L'utiliser ?",
  imapHostMissing: "Le serveur IMAP manque. Veuillez l'indiquer sous « Paramètres IMAP avancés ».",
  imapSentFolder: 'Dossier Envoyés',
  imapSentFolderPlaceholder: 'Détection automatique',
  imapSentFolderHint: 'Laisser vide pour la détection automatique (recommandé).',
  imapTestConnection: 'Tester IMAP',
  imapTestSuccess: 'Connexion réussie ! Dossier Envoyés : {folder}',
  imapTestFailed: 'Échec du test de connexion IMAP',
  subcontractorActive: 'Actif',
  subcontractorInactive: 'Inactif',
  subcontractorEnabledLabel: 'Gestion des sous-traitants',
  subcontractorEnabledHint:
    "Activer les fonctions de sous-traitance (onglet du carnet d'adresses, attribution de mandats, ordres de travail)",
  subDefaultAwRateLabel: 'Tarif horaire standard des sous-traitants',
  subDefaultAwRateHint:
    'Tarif horaire standard global pour les nouvelles attributions de sous-traitants. Modifiable par mandat.',
  subBookedMarkerSettingLabel: 'Votre marque pour les mandats comptabilisés',
  subBookedMarkerSettingHint:
    'Montre, sous Sous-traitance, les mandats que vous avez saisis dans votre comptabilité. Ne modifie ni le statut ni la facture.',
  subBookedMarkerTextLabel: 'Libellé',
  subBookedDefaultLabel: 'Terminé',
  technikerNamePlaceholder: 'Saisir le nom…',
  technikerPayoutPctLabel: 'Rémunération %',
  technikerPayoutPctTooltip:
    'Part de la valeur du mandat (net) versée à ce technicien. Vide = 100 %.',
  technikerPayoutPctHint:
    'Rémunération % : part de la valeur du mandat (net) versée au technicien. Vide = 100 %.',
  demontageAnsatzLabel: 'Taux',
  demontageAnsatzTooltip:
    'Taux horaire auquel les AW de dé-/montage de cette personne sont rémunérées (10 AW = 1 h).',
  demontageAnsatzHint:
    'Taux et rémunération % par technicien : rémunération = AW dé-/montage × taux × % (10 AW = 1 h).',
  demontageTechnikerliste: 'Liste des techniciens dé-/montage',
  demontageTechnikerlisteHint: 'Personnes prédéfinies pour le dé-/montage (p. ex. client)',
  settingsPrintTechSplitLabel: 'Répartition par technicien sur le rapport de travail',
  settingsPrintTechSplitHint:
    "Si des éléments sont attribués, imprime sur le rapport de travail une ligne par technicien avec sa part d'AW. Les initiales après les éléments restent inchangées.",
  technikerliste: 'Liste des techniciens',
  technikerlisteHint: 'Techniciens prédéfinis pour un choix rapide dans le mandat',
  addTechniker: 'Ajouter',
  removeTechniker: 'Retirer',
  noTechnicians: 'Aucun technicien défini',
  defaultDemontageTechnikerHint:
    "Cette personne figure sur le PDF si aucun technicien n'est choisi",
  markAsDefault: 'Définir par défaut',
  fremdleistungenSettingsTitle: 'Prestations externes & frais annexes',
  fremdleistungenSettingsHint:
    "Saisissez dans le mandat, avec leur prix, les prestations achetées (p. ex. travaux de peinture ou de tôlerie) et les frais annexes (p. ex. course d'essai, nettoyage, élimination). La liste ci-dessous sert au choix rapide des prestations externes ; les frais annexes se saisissent directement dans l'éditeur grêle.",
  fremdleistungenEnableLabel:
    "Proposer les prestations externes et frais annexes dans l'éditeur grêle",
  fremdleistungenCatalogEmpty: 'Aucune prestation externe enregistrée.',
  fremdleistungenCatalogAddPlaceholder: 'Ajouter une prestation externe…',
  fremdleistungenReset: 'Rétablir la liste standard',
  docImportSettingsTitle: 'Import de documents',
  docImportSettingsHint:
    "Lire les relevés d'impacts et les calculs SilverDAT en PDF au lieu de recopier les chiffres. L'analyse se fait entièrement sur cet appareil.",
  docImportEnableLabel: "Proposer l'import de documents dans l'éditeur grêle",
  swissHailCurrencyLabel: 'Monnaie de facturation des tableaux suisses (VFFS / Zürich)',
  swissHailCurrencyOptionEur: 'EUR (par défaut)',
  swissHailCurrencyHint:
    "CHF = les mandats sur un tableau suisse sont saisis et facturés en CHF ; tous les autres tableaux restent en EUR. Le taux débosselage vaut pour ces mandats comme montant en CHF. Prend effet à l'enregistrement — les documents déjà émis restent inchangés.",
  hagelErfassungPanelTitle: 'Dégâts de grêle',
  hagelErfassungPanelHint: 'Tableaux tarifaires et réglages grêle pour votre région.',
  hagelErfassungTablesHeading: 'Tableaux tarifaires',
  hagelErfassungLastTableWarning: 'Au moins un tableau tarifaire doit rester actif.',
  hagelErfassungRatesHeading: 'Tarifs & déductions',
  auTriageTiersTitle: 'Niveaux de triage',
  auTriageTiersHint:
    'Prix forfaitaires fixes proposés par la méthode de triage pour les mandats grêle AU.',
  auTriageTierLabel: 'Désignation',
  auTriageTierPrice: 'Prix',
  demontagePartsSettingsTitle: 'Liste des pièces dé-/montage',
  demontagePartsSettingsHint:
    "Pièces que le client dépose et repose lui-même avant/après la réparation. Cette liste sert au choix rapide dans l'éditeur grêle.",
  demontagePartsEmpty: 'Aucune pièce enregistrée.',
  demontagePartsMoveUp: 'Vers le haut',
  demontagePartsMoveDown: 'Vers le bas',
  demontagePartsReset: 'Rétablir la liste standard',
  vdRateHint: 'Par défaut : 20% (affiché comme -20%)',
  vdRateAu: 'Push for Paint (P2P) Deduction',
  kleinmaterialDefault: 'Petit matériel par défaut',
  kleinmaterialHint: "Supplément en pour cent sur la main-d'œuvre",
  parkSmartSettingsTitle: 'Smart-AW — Tarif',
  parkSmartSettingsHint:
    'Système de calcul entièrement personnalisable avec vos propres valeurs et remises.',
  parkSmartSettingsAuUnitNote: '10 Units = 1 heure (60 minutes)',
  parkSmartSettingsResetButton: 'Rétablir le standard Smart',
  parkSmartSettingsDent2: 'Remise 2e bosse (%)',
  parkSmartSettingsMerkmalAw: 'UA des suppléments',
  parkSmartSettingsDent3: 'Remise 3e bosse (%)',
  parkSmartSettingsDent4Plus: 'Remise dès la 4e bosse (%)',
  parkSmartSettingsRepairHint:
    "Par niveau : la remise s'applique à partir du résultat de réparation indiqué.",
  parkSmartSettingsRepairHint2:
    'Les seuils sont fixes ; seul le pourcentage de remise est réglable.',
  parkSmartSettingsRepairTierTemplate: 'Résultat de réparation dès {threshold}% =',
  parkSmartSettingsRepairTierSuffix: '%',
  parkSmartSettingsWholesaleHeading: 'Tarif volume',
  parkSmartSettingsWholesaleHint:
    "Remise pour les mandats en volume (p. ex. plusieurs véhicules d'un client le même jour). À activer à la main par mandat ; le tarif normal vaut par défaut.",
  parkSmartSettingsDentDiscountHeading: 'Remise pour bosses multiples',
  parkSmartSettingsRepairHeading: 'Réduction selon le résultat de la réparation',
  smartWholesaleDiscountLabel: 'Remise tarif volume (%)',
  parkErfassungPanelTitle: 'Saisie des dégâts parking',
  parkErfassungPanelHint:
    "Choisissez les systèmes de calcul disponibles dans l'éditeur des dommages parking et adaptez au besoin leurs valeurs par défaut.",
  parkErfassungSystemsHeading: 'Systèmes de calcul disponibles',
  parkErfassungSettingsHeading: 'Réglages du calcul',
  parkErfassungLastModeWarning: 'Au moins un système de calcul doit rester activé.',
  parkBvatSettingsTitle: 'German AW Calculation',
  parkBvatSettingsHint: 'Valeurs AW ajustables ; valeurs par défaut de la German AW List 2025.',
  parkBvatSettingsResetButton: 'Rétablir les valeurs AW par défaut',
  parkBvatSettingsSizeAw: 'UA par taille',
  parkBvatSettingsMerkmalAw: 'UA par caractéristique',
  parkBvatSettingsPrepPerPanel: 'Préparation par pièce (UA)',
  parkBvatSettingsPrepCap: 'Préparation maximum (UA)',
  awListDisclaimer:
    "Ceci est une liste de calcul générale basée sur les AW allemandes. Elle n'a aucun lien avec une association ou des tiers et n'est ni soutenue ni approuvée par eux.",
  parkModeUnitsBerechnung: 'Calcul en Units',
  photoCompanionSettingsTitle: 'Photos du téléphone (transfert QR)',
  photoCompanionSettingsHint:
    "Un code QR dans l'éditeur ouvre une petite page web sur le téléphone ; les photos sont transférées directement dans le mandat par le Wi-Fi local.",
  photoCompanionSettingsEnable: "Afficher le bouton téléphone dans l'éditeur",
  photoCompanionSettingsEnableHint:
    'À désactiver si le transfert par Wi-Fi ne fonctionne pas ou si vous préférez un autre moyen.',
  photoQualityPercent: 'Qualité',
  perPhoto: 'photo',
  displaySettings: 'Affichage',
  displaySettingsHint: 'Présentation de la liste des documents et des éditeurs',
  panelRowHighlightLabel: 'Mise en évidence par fond coloré',
  panelRowHighlightHint:
    'Couleurs de statut sur les cartes de documents et mise en évidence au survol dans la grille des éléments',
  photoQualitySmall: 'Petite (fichiers légers)',
  photoQualityStandard: 'Standard (recommandé)',
  photoQualityHigh: 'Haute qualité (fichiers plus volumineux)',
  photoCompanionStuckNoTrafficTitle: 'Aucun contact du téléphone',
  photoCompanionStuckNoTraffic:
    "Le téléphone n'atteint pas l'ordinateur. Le pare-feu Windows bloque probablement le port, ou le Wi-Fi isole les appareils les uns des autres (isolation AP).",
  photoCompanionStuckNoTrafficAndroid:
    "Le téléphone n'atteint pas la tablette. Les deux ne sont probablement pas dans le même Wi-Fi, ou le Wi-Fi isole les appareils les uns des autres (isolation AP).",
  photoCompanionStuckTlsRejectedTitle: 'Le téléphone refuse le certificat',
  photoCompanionStuckTlsRejected:
    "Le téléphone a atteint l'ordinateur, mais rejette le certificat autosigné sans message – le plus souvent à cause de « HTTPS-Only » ou du mode Isolement d'iOS.",
  photoCompanionStuckTlsRejectedAndroid:
    "Le téléphone a atteint la tablette, mais rejette le certificat autosigné sans message – le plus souvent à cause de « HTTPS-Only » ou du mode Isolement d'iOS.",
  photoCompanionStuckTlsStalledTitle: "La négociation TLS n'avance pas",
  photoCompanionStuckTlsStalled:
    "La connexion du téléphone est arrivée, mais l'avertissement de certificat n'a pas encore été confirmé. Sur le téléphone, touchez « Afficher les détails → visiter ce site web ».",
  photoCompanionFixFirewall:
    'Paramètres Windows → Réseau et Internet → Wi-Fi → mettre le profil réseau sur « Privé ».',
  photoCompanionFixSameNetwork:
    'Vérifier que le téléphone et la tablette sont dans le même Wi-Fi (même nom de réseau).',
  photoCompanionFixHotspot:
    "Ou utiliser le partage de connexion du téléphone (y connecter l'ordinateur).",
  photoCompanionFixHotspotAndroid:
    'Ou utiliser le partage de connexion du téléphone (y connecter la tablette).',
  photoCompanionFixHttpsOnly:
    'iPhone : Réglages → Safari → Avancé → désactiver « HTTPS-Only Mode ».',
  photoCompanionFixLockdown:
    'Réglages → Confidentialité et sécurité → Mode Isolement : désactiver.',
  photoCompanionFixPrivateRelay:
    'Réglages → [Nom] → iCloud → Relais privé : désactiver (pour cette session seulement).',
  photoCompanionNetworkHintTitle: 'Problèmes de connexion ?',
  photoCompanionNetworkHint:
    "Le pare-feu Windows doit autoriser la connexion la première fois. Si le Wi-Fi isole les appareils les uns des autres (isolation AP), utilisez le partage de connexion du téléphone – connectez-y l'ordinateur et scannez à nouveau le QR.",
  photoCompanionNetworkHintAndroid:
    'Le téléphone et la tablette doivent être dans le même Wi-Fi. Si le Wi-Fi isole les appareils les uns des autres (isolation AP), utilisez le partage de connexion du téléphone – connectez-y la tablette et scannez à nouveau le QR.',
  photoCompanionManualUrlHint:
    'Si le scan du QR ne marche pas : saisissez cette adresse dans Safari / Chrome sur le téléphone.',
  photoCompanionPickNetwork: 'Choisir un autre réseau :',
  photoCompanionReceived: 'Reçues',
  photoCompanionExpiresIn: 'Expire dans',
  photoCompanionAllReceived: 'Toutes les places pour photos sont occupées',
  photoCompanionExpired: 'Session expirée',
  photoCompanionStopped: 'Session terminée',
  photoCompanionReceivedSummary: '{n} photo(s) reçue(s) avec succès.',
  photoCompanionRestart: 'Redémarrer',
  weeklyBackupCreated: 'Sauvegarde hebdomadaire créée',
  subFigBase: 'Base (net après rabais)',
  subFigShare: 'Part de rémunération',
}
