/*
 * Supplies the French wording for the business side of the settings: tax rates, invoices,
 * numbering, accounting export, bank details and text templates. The result is one flat object of
 * strings, with nothing computed except the language prompt, which is read from the shared
 * CHOOSE_LANGUAGE table. The German object serves purely as a type: its import is erased at
 * compile time, so no German text is pulled in through this import. That type fixes the set of
 * keys, and the French strings fill it. Text in braces stays literal here, so whoever displays a
 * string has to put the values in.
 */
import { CHOOSE_LANGUAGE } from '../chooseLanguage'
import type { settingsBusiness as german } from '../de/settingsBusiness'

/**
 * The annotation makes the compiler reject a key that is missing here or unknown to the German
 * object, so a key has to be added, renamed or removed in both. It does not look inside the
 * strings: a misspelt {satz}, {max} or {taxLabel} still compiles, so copy placeholder names
 * exactly. With a rate of 8.1, replacing {satz} must cover both places in vatRateJobsText. Keys
 * ending in One hold the singular wording beside a plural one. Figures such as 100 px are typed
 * into the sentences, so a changed default does not update them. Dotted keys need quotes; they are
 * flat names, not nested objects.
 */
export const settingsBusiness: typeof german = {
  vatRateJobsTitle: 'Mandats avec un autre taux de TVA',
  vatRateJobsText:
    'Les nouveaux mandats sont calculés à {satz} %. Ceux-ci ont un autre taux et ne sont pas encore facturés. Ceux qui sont cochés passent à {satz} %, avec un nouveau total.',
  vatRateJobsOpen: 'Pas encore exécutés',
  vatRateJobsDone: 'Exécutés ou avec une date de réparation',
  vatRateJobsApply: 'Appliquer le taux',
  vatRateJobsNone: 'Tous les mandats non encore facturés ont ce taux.',
  vatRateJobsButton: 'Mandats avec un autre taux',
  'settings.nav.betrieb': 'Entreprise',
  'settings.nav.finanzen': 'Finances',
  'settings.nav.dokumente': 'Documents',
  'settings.nav.email': 'E-mail',
  'settings.nav.team': 'Équipe',
  'settings.nav.anwendung': 'Application',
  'settings.nav.speicher': 'Stockage',
  'settings.nav.support': 'Support',
  'settings.nav.hagelschaden': 'Dégâts de grêle',
  'settings.nav.parkschaden': 'Dégâts parking',
  'settings.nav.mietfahrzeug': 'Véhicule de location',
  languageQuickTitle: 'Langue',
  languageQuickApp: 'Application',
  languageQuickDocs: 'PDF & e-mail',
  firstRunChooseLanguage: CHOOSE_LANGUAGE.fr,
  docLangAuto: "Comme l'application",
  docLangHint:
    "Les PDF et les e-mails aux clients sont rédigés dans cette langue. L'application elle-même garde la langue que vous avez choisie.",
  'settings.nav.language': 'Langue',
  ansatzBvatLabel: 'Taux AW (€/h)',
  ansatzBvatHint: 'Pour la German AW List. Vide = utiliser le taux débosselage ci-dessus.',
  ansatzParkschadenHint:
    'Taux horaire pour les rapports dommages parking. Vide = utiliser le taux standard.',
  ansatzParkschadenAuHint:
    'Seulement pour les rapports dommages parking. Vide = utiliser le taux standard. Le travail est affiché en Units (1 Unit = 6 minutes).',
  ansatzAtHint: 'Taux recommandé : 160–190 EUR/h',
  ansatzLabelEu: 'Taux débosselage VFFS/Zürich (EUR/h)',
  logoErsetzen: 'Remplacer le logo',
  logoFileHint: 'JPG, JPEG ou PNG — la hauteur maximale se règle ci-dessous',
  logoMaxHeightLabel: 'Hauteur max du logo (px)',
  logoMaxHeightHint: "S'applique à tous les documents PDF (par défaut : 100 px)",
  uploadLogo: 'Choisir un logo',
  removeLogo: 'Retirer le logo',
  certImageTitle: 'Label de qualité / certificat / publicité',
  certImageUpload: 'Choisir une image',
  certImageReplace: "Remplacer l'image",
  certImageRemove: "Retirer l'image",
  certImageFileHint: 'JPG ou PNG — apparaît en bas à droite des factures',
  certImageSizeLabel: 'Taille sur la facture',
  certImageSizeHint: 'Hauteur maximale en pixels (par défaut : 100 px)',
  certImageUploadError:
    "L'image n'a pas pu être lue — veuillez choisir un fichier JPG ou PNG valable.",
  unternehmensdaten: "Données de l'entreprise",
  persoenlicheAngaben: 'Données personnelles',
  kontakt: 'Contact',
  allgemeineAngaben: 'Informations générales',
  inhaberPlaceholder: 'Nom du propriétaire',
  stateLabel: 'État',
  invoicePreview: 'Aperçu de la facture',
  mehrereBetriebeTitle: 'Plusieurs entreprises',
  mehrereBetriebeDescription:
    'Gérez plusieurs entreprises sur cet ordinateur — chacune avec ses propres données et documents.',
  mehrereBetriebeDifferentFolderWarning:
    "Important : choisissez pour chaque entreprise son PROPRE dossier de travail. Si deux entreprises partagent le même dossier, les numéros de rapport et l'index des clients entrent en conflit.",
  mehrereBetriebeOpen: 'Ouvrir',
  mehrereBetriebeRemove: 'Détacher',
  mehrereBetriebeRemoveConfirm:
    "Détacher « {label} » ? Seuls les raccourcis sur le bureau et dans le menu Démarrer sont retirés. Les données de l'entreprise sont entièrement conservées.",
  mehrereBetriebeErrGeneric: "L'entreprise n'a pas pu être configurée. Veuillez réessayer.",
  accountNameLabel: 'Nom du compte',
  accountNamePlaceholder: 'Nom du titulaire du compte',
  accountNumberLabel: 'Numéro de compte',
  datevExport: 'DATEV Export',
  datevExportHint: "Configuration de l'export des écritures DATEV",
  datevExportButton: 'Exporter en CSV',
  datevExportSuccess: 'Écritures exportées',
  datevExportEmpty: 'Aucune facture à exporter trouvée.',
  datevExportSuccessOne: 'Écriture exportée',
  datevAdviserInvalid:
    'Le numéro de conseiller a de 4 à 7 chiffres, à partir de 1001. Votre conseiller fiscal vous le donnera.',
  datevClientInvalid:
    'Le numéro de mandant a de 1 à 5 chiffres. Votre conseiller fiscal vous le donnera.',
  datevRevenueInvalid: 'Un compte de produits a de 4 à 8 chiffres.',
  datevReceivablesInvalid:
    'Le compte de créances a autant de chiffres que le compte de produits, ou un de plus.',
  datevReplaces:
    'Chaque fichier contient toutes les écritures de son année et remplace les fichiers précédents de cette année.',
  datevLeftOut: 'Absents du fichier, car pas en euros ou sans date',
  datevUnsent:
    'Pas encore remis et donc absents du fichier ; le récapitulatif de TVA les contient déjà',
  datevCancelled:
    "Annulés et donc absents du fichier, mais déjà remis ou payés. Si votre conseiller fiscal les a déjà comptabilisés, il doit annuler l'écriture",
  qrSlipEnabledLabel: 'Section paiement QR sur les factures',
  qrSlipEnabledHint:
    'Ajoute à la fin de chaque facture en CHF ou en EUR une page avec la section paiement de la QR-facture suisse.',
  qrSlipIbanNotChWarning:
    "Un IBAN enregistré n'est ni suisse ni liechtensteinois (CH/LI). Vos factures dont la section paiement utiliserait cet IBAN sont créées sans section paiement QR — les QR-factures exigent un IBAN CH ou LI.",
  qrSlipAddressIncompleteWarning:
    "Le NPA ou la localité manque dans les données de votre entreprise. Sans adresse complète, aucune section paiement QR n'est ajoutée (champs obligatoires de la QR-facture).",
  qrIbanLabel: 'QR-IBAN (facultatif)',
  qrIbanHint:
    'Si vous en avez un : le QR-IBAN de votre banque. Il permet de créer une référence QR structurée (QRR). Vide = IBAN normal avec le numéro de facture comme communication.',
  qrIbanPlaceholder: 'CH44 3199 9123 0008 8901 2',
  qrCreditorNameLabel: 'Titulaire du compte (QR, facultatif)',
  qrCreditorNamePlaceholder: 'Nom selon le compte bancaire',
  qrCreditorNameHint:
    "À remplir seulement si le compte QR est à un autre nom que celui de votre entreprise. La facture indique toujours le nom de l'entreprise.",
  zugferdSectionTitle: 'ZUGFeRD / Factur-X',
  zugferdSectionHint:
    'Factures électroniques structurées (XML) pour les clients professionnels allemands selon EN 16931.',
  zugferdEnabledLabel: "Activer l'export ZUGFeRD",
  zugferdEnabledHint:
    'Si cette option est active, les factures allemandes sont créées avec des données XML intégrées. Modifiable par client.',
  zugferdProfileLabel: 'Profil',
  zugferdProfileHint:
    'Première version : seulement EN 16931 pour le B2B. XRechnung (clients publics) suivra plus tard.',
  steuerlicheAngaben: 'Informations fiscales',
  bankverbindung: 'Coordonnées bancaires',
  mwstPflichtigLabel: 'applicable ?',
  mwstPflichtigLabelAu: 'registered?',
  vatRateAu: 'GST Rate',
  nein: 'Non',
  bsbLabel: 'BSB',
  bsbHint: 'N° Bank State Branch à 6 chiffres',
  vatNumberMissingWarning:
    "« {taxLabel} applicable ? » est réglé sur « Oui », mais aucun numéro {taxLabel} n'est enregistré. La taxe indiquée sans enregistrement est due — saisissez le numéro ou choisissez « Non ».",
  exportCenter: "Centre d'export",
  exportPanelDesc: 'Exporter les données de facturation pour la comptabilité',
  reminderIntervalDaysLabel: 'Intervalle de rappel (jours)',
  reminderIntervalDaysHint:
    "Délai entre l'envoi d'un rappel de paiement ou d'un rappel et le niveau de rappel suivant",
  unbilledThresholdDaysLabel: 'Mandats non facturés — avertir après (jours)',
  unbilledThresholdDaysHint:
    'Les mandats terminés sans facture ni quittance sont signalés après ce nombre de jours sur le Dashboard et dans la liste. 0 = immédiatement.',
  defaultLabel: 'Standard',
  egNumber: 'p. ex. 1001',
  numberingSettings: 'Paramètres de numérotation',
  numberingGroupKvHagel: 'Devis (grêle)',
  numberingGroupKvPark: 'Devis (dommages parking)',
  numberingGroupQuittung: 'Quittance',
  numberingGroupRechnung: 'Facture',
  numberingGroupGutschrift: 'Note de crédit',
  numberingGroupAbtretung: 'Cession',
  numberingGroupRapportHagel: 'Rapport dommages grêle',
  numberingGroupRapportPark: 'Rapport dommages parking',
  numberingGroupRapportHagelAu: 'Hail Job',
  numberingGroupRapportParkAu: 'Park Job',
  reportForceSetTitle: 'Appliquer le prochain numéro ?',
  reportForceSetBody:
    'Ce numéro devient le prochain numéro obligatoire sur tous les appareils synchronisés.',
  reportForceSetBelowMaxBody:
    "Attention : il existe déjà des documents jusqu'à {max}. Les numéros attribués ne sont jamais réutilisés — les nouveaux documents commencent au prochain numéro libre. Appliquer quand même ?",
  reportForceSetDone: 'Le prochain numéro est appliqué à tous les appareils.',
  invoiceForceSetTitle: 'Appliquer le numéro de facture ?',
  invoiceForceSetBody:
    'Ce numéro devient le prochain numéro de facture obligatoire sur tous les appareils synchronisés.',
  invoiceForceSetBelowMaxBody:
    "Attention : il existe déjà des factures jusqu'à {max}. Les numéros déjà attribués ne peuvent pas être réutilisés — le prochain numéro reste supérieur d'au moins un au plus haut numéro attribué. Annulez ou supprimez d'abord les factures concernées si vous souhaitez un numéro plus bas. Appliquer quand même ?",
  invoiceForceSetDone: 'Le numéro de facture est appliqué à tous les appareils.',
  naechsteGutschriftNr: 'Prochain n° de note de crédit',
  naechsteNr: 'Prochain n°',
  naechsteRechnungsnummer: 'Prochain numéro de facture',
  naechsteAbtretungNr: 'Prochain n° de cession',
  invoiceNumberFormatHint: 'Avec des zéros initiaux (p. ex. 004 → 005, 006…) ou sans (4 → 5, 6…)',
  invoiceDbMaxHint: 'Plus haut n° attribué',
  offerExistingInvoiceGapsLabel: 'Proposer les lacunes de numérotation existantes',
  offerExistingInvoiceGapsHint:
    "À la création d'une facture, propose de réutiliser les numéros manquants de la numérotation récente – avec un avertissement, car un numéro déjà envoyé pourrait être attribué deux fois.",
  praefixLabel: 'Préfixe',
  uebernehmen: 'Appliquer',
  filenameTemplateTitle: 'Modèle de nom de fichier',
  filenameTemplateScope:
    "S'applique aux PDF du dossier de travail. Ce que vous téléchargez ou envoyez par e-mail garde son nom fixe.",
  filenameTemplateHint: 'Variables pour les noms de fichiers :',
  filenameTemplateRapportLabel: 'Rapports / devis / quittances',
  filenameTemplateInvoiceLabel: 'Factures',
  filenameKennzeichenFallback:
    'Immatriculation : sans plaque, les 6 derniers caractères du n° de châssis sont utilisés.',
  invoiceRowDetailTemplateTitle: 'Détails supplémentaires des lignes de facture',
  invoiceRowDetailEnabledLabel: 'Afficher la ligne de détail sur les factures',
  invoiceRowDetailEnabledHint:
    'Active par défaut dans les nouvelles installations. Si cette option est activée, la ligne apparaît sur les nouveaux PDF de facture.',
  invoiceRowDetailTemplateLabel: 'Modèle de la ligne de détail',
  invoiceRowDetailTemplateHint:
    'Petite ligne de détail facultative sous le nom du véhicule de chaque ligne de facture.',
  invoiceRowDetailPreviewLabel: 'Aperçu :',
  invoiceRowDetailFallbackNote:
    "Les champs vides sont omis automatiquement, avec leur libellé et leur séparateur. {Kennzeichen} affiche l'immatriculation — à défaut, les 6 derniers caractères du numéro de châssis (VIN).",
  invoiceRowDetailPlaceholdersLabel: 'Variables :',
  invoiceShowDamageTypeLabel: 'Afficher le type de dommage sur la facture',
  invoiceShowDamageTypeHint:
    'Affiche sous le centre de coûts le type de dommage (dégâts de grêle, de stationnement ou les deux).',
  invoiceShowDiscountLabel: 'Afficher le rabais client sur la facture',
  invoiceShowDiscountHint:
    "Affiche sous chaque ligne de facture « Brut » et le rabais client accordé — à titre d'information : le montant facturé, les totaux, la TVA et la section paiement QR restent inchangés. Rien de cela n'apparaît sur les factures d'assurance et de sous-traitance ; les factures créées avant fin juillet 2026 restent inchangées. Si « Afficher les détails du calcul » est actif, les lignes apparaissent dans ce bloc de détails.",
  invoiceRowFiguresLabel: 'Afficher les détails du calcul',
  invoiceRowFiguresHint:
    "Affiche sous chaque ligne de facture les AW de débosselage et de dé-/montage, les forfaits véhicule ou la préparation, le taux débosselage ou horaire, les consommables et le rabais client — le détail donne ainsi le montant de la ligne. Les valeurs absentes du rapport sont omises ; rien de cela n'apparaît sur les factures d'assurance. Les factures de sous-traitance ont leur propre case à cocher ci-dessous.",
  invoiceRowFiguresSubLabel: 'Détails du calcul sur les factures de sous-traitance',
  invoiceRowFiguresSubHint:
    "Affiche sous la ligne de facture la composition de la rémunération — selon le modèle de rémunération (UV × tarif ou base × pourcentage, suppléments et exclusions compris) ; le détail donne le montant de la ligne. Actif par défaut pour les nouvelles factures de sous-traitance ; aucun détail n'apparaît pour une rémunération forfaitaire. Les factures de sous-traitance créées avant cette mise à jour restent inchangées.",
  invoiceCategoryManageTitle: 'Gérer les catégories de factures',
  invoiceCategoryManageHint:
    "Vos propres catégories pour les factures manuelles. Elles n'apparaissent que comme badge dans la liste des factures — ni sur le PDF ni dans les analyses. Les nouvelles catégories sont retenues automatiquement à la création d'une facture.",
  invoiceCategoryDeleteConfirm:
    'Supprimer la catégorie « {name} » ? Les factures existantes gardent leur catégorie.',
  invoiceCategoryColorLabel: 'Couleur',
  invoiceCategoryColorDefault: 'Standard',
  invoiceCategoryAddPlaceholder: 'Nouvelle catégorie…',
  invoiceCategoryAdd: 'Ajouter',
  invoiceIntroHint:
    "Texte d'introduction complet (formule d'appel + texte d'accompagnement) des factures. Laisser vide = texte standard du système. Les retours à la ligne sont repris dans le PDF.",
  invoiceIntroCompanyLabel: "Texte d'introduction – clients entreprises",
  invoiceIntroMaleLabel: "Texte d'introduction – client privé (Monsieur)",
  invoiceIntroFemaleLabel: "Texte d'introduction – client privé (Madame)",
  invoiceClosingLabel: 'Texte de conclusion standard',
  rechnungstextAnrede: "Texte de facture & formule d'appel",
  rechnungstextPdfScopeHint:
    "Ces textes apparaissent dans les factures PDF. Les modèles d'e-mail se règlent séparément sous « E-mail → Modèles d'e-mail ».",
  pdfDefaultMaleIntroText:
    'Monsieur {Nachname},\nNous vous remercions de votre commande et nous permettons de vous facturer la prestation effectuée.',
  pdfDefaultFemaleIntroText:
    'Madame {Nachname},\nNous vous remercions de votre commande et nous permettons de vous facturer la prestation effectuée.',
  textVorlagen: 'Modèles de texte',
  vorschau: 'Aperçu',
  zuruecksetzen: 'Réinitialiser',
  platzhalterLabel: 'Variables',
  abtretungPrefixLabel: 'Préfixe de cession',
  abtretungPara1Label: 'Texte de cession (en haut)',
  abtretungPara2Label: 'Texte de responsabilité (en bas)',
  abtretungTextHint:
    'Adaptez les textes de la déclaration de cession. Laissez vide pour le texte standard.',
  receiptOperatorSignatureTitle: 'Quittance — signature « Montant reçu »',
  receiptOperatorSignatureHint:
    'Enregistrez ici votre signature une fois pour toutes. Elle est insérée sur chaque nouvelle quittance avec la mention « Montant reçu avec nos remerciements ».',
  receiptOperatorSignatureNameLabel: 'Nom / fonction (sous la signature)',
  receiptOperatorSignatureClear: 'Retirer la signature',
  orSeparator: 'ou',
  'settings.effect.newJobs':
    'Valable pour les nouveaux mandats. Les mandats existants ne changent pas.',
  'settings.effect.nextSave':
    'Valable aussi pour les mandats existants dès qu’ils sont de nouveau enregistrés.',
  'settings.effect.documents':
    'Valable pour tous les documents créés à partir de maintenant, aussi ceux d’anciens mandats. Ce que vos clients ont déjà ne change pas. Ce que vous rouvrez ou renvoyez porte l’entreprise, l’adresse et le compte d’aujourd’hui.',
  'settings.effect.nextDocument': 'Valable dès le prochain document de ce type.',
  'settings.effect.statistics': 'Modifie aussi les mois passés dans les statistiques.',
  'settings.effect.device': 'Valable uniquement sur cet appareil.',
  'settings.search': 'Chercher un réglage',
  'settings.unsavedCount': 'Non enregistré : {n}',
  'settings.unsavedDropped': 'Vos modifications ont été annulées.',
  'settings.words.logo': 'En-tête, image',
  'settings.words.company': 'En-tête, expéditeur, pied de page, Suburb',
  ibanMistyped: 'Cet IBAN contient une faute de frappe.',
  'settings.terms': 'Délais',
  'settings.words.rates': 'Taux horaire, tarif horaire, prix de l’heure',
  'settings.words.taxes': 'MwSt, USt, TVA, IVA, btw, GST, Impôt, IDE, TVA, petite entreprise',
  'settings.words.terms': 'Rappel, échéance, escompte',
  'settings.words.exports': 'Comptabilité, fiduciaire, débiteurs, décompte TVA, Excel, CSV',
  'settings.words.einvoice': 'Facture électronique, XML',
  'settings.words.swissCurrency': 'Facturer la grêle en CHF, francs, euros',
  mehrereBetriebeNew: 'Nom de la nouvelle entreprise',
  'settings.words.companies': 'Deuxième entreprise, mandant, succursale, profil',
  'settings.effect.terms':
    'Le délai de paiement vaut pour les nouvelles factures, les deux autres délais dès maintenant.',
}
