/*
 * Collects the French texts for the whole life of an invoice: drafting, issuing and numbering,
 * payments, credit notes, write-offs, cancellation and replacement, along with rental contracts
 * billed alongside and the matching audit labels. Some entries are full sentences, others are
 * fragments that only read properly once joined to a number, a reason or another entry. No
 * amounts, tax or numbering are computed here, and the braced slots stay literal until a caller
 * replaces them. The German table contributes its type only, which keeps both languages on the
 * same keys at compile time.
 */
import type { invoicing as german } from '../de/invoicing'

/**
 * Slot names mix languages and capitals, as in {nummer}, {number}, {betrag} and {Zahlungsfrist};
 * they are identifiers, so translating or recasing one breaks its replacement without a compile
 * error. Fragments depend on their shape: the quittungRentalSkipReason texts are lowercase without
 * a full stop because they fit after a colon, so {nummer} M-3 with {grund} "monnaie différente"
 * ends "M-3 n'est pas facturé automatiquement : monnaie différente." The leading spaces in
 * rentalAutoBilledToastSuffix and rentalAutoBillExtraHint separate them from the text before. In
 * the pdf texts, \n is a line break and \n\n leaves a blank line before the closing salutation.
 */
export const invoicing: typeof german = {
  cannotCreditDraft: "Un brouillon ne peut pas être crédité — émettez d'abord la facture.",
  cannotCreditCancelled: 'Les factures annulées ne peuvent pas être créditées.',
  paymentCarriedOver: 'Le paiement de {amount} vaut désormais pour la nouvelle facture.',
  paymentOfCancelled:
    'La facture {nummer} a été annulée entre-temps. Veuillez saisir le paiement pour la nouvelle facture.',
  paymentNotCarriedOver:
    '{amount} ont été reçus pour {nummer}. La nouvelle facture est dans une autre monnaie et ne tient pas compte de ce paiement.',
  paymentReturned: 'Remboursé',
  paymentReturnedTooMuch:
    "Ce jour-là, {amount} au maximum ont pu être remboursés : rien de plus n'avait été reçu.",
  paymentReturnedSince:
    'Sur {nummer}, une partie de ce paiement a depuis été remboursée ou affectée à une autre facture. Supprimez-y d’abord l’entrée précédée du signe moins.',
  paymentReturnedByCredit: 'La note de crédit {nummer} est marquée « Payée ». Annulez-la d’abord.',
  paymentDayAhead: "La date de paiement se situe à plus d'une semaine dans le futur.",
  payInvoicesNotOpen: 'Certaines des factures choisies ne sont pas ouvertes.',
  payInvoicesQuestion:
    'Enregistrer {count} factures pour un total de {amount} comme payées aujourd’hui ?',
  waitingPayment: '{amount} à rembourser ou à refacturer',
  waitingPayments: 'Avoir',
  waitingPaymentsTooltip: 'Reçu pour des factures annulées : à rembourser ou à refacturer',
  paymentOfOtherPayer:
    '{amount} ont été reçus pour {nummer}. La nouvelle facture s’adresse à un autre payeur et ne tient pas compte de ce paiement.',
  draftBadge: 'Brouillon',
  invoiceNoJobsSelected: 'Veuillez choisir au moins un mandat.',
  invoicePrefix: 'Préfixe de facture',
  invoiceAlreadyInvoicedJobs: 'Certains des mandats choisis sont déjà facturés.',
  invoiceAnother: 'Autre facture',
  invoiceSameCustomerRequired:
    'Facture groupée possible uniquement pour des mandats du même client.',
  invoiceMixedVatBlocked:
    'Ces mandats ont des taux de TVA différents ({saetze}) et ne peuvent pas être réunis sur une facture groupée. Veuillez les facturer séparément.',
  invoiceMixedCurrencyBlocked:
    'Ces mandats sont facturés dans des monnaies différentes ({waehrungen}) et ne peuvent pas être réunis sur une facture groupée. Veuillez les facturer séparément.',
  invoiceNumberAdvancedToast: 'Numéro de facture {number} attribué.',
  invoiceRecalcWarning: 'Attention : la facture liée',
  invoiceRecalcWarningSuffix: 'a déjà été remise.',
  invoiceRecalcBlockedCredited:
    "La facture liée {number} n'a PAS été actualisée automatiquement : elle a fait l'objet d'un avoir. Veuillez l'annuler et la recréer.",
  invoiceRecalcBlockedSplitSub:
    "La facture liée {number} n'a PAS été mise à jour automatiquement : les factures fractionnées d'assurance et les factures de sous-traitance ne peuvent pas être recalculées. Veuillez annuler la facture et la recréer.",
  vatStatusTitle: 'Avec ou sans TVA ?',
  vatStatusNowMessage:
    "{nummer} de {betrag} est sans TVA. Aujourd'hui, vous facturez la TVA. Que faut-il appliquer maintenant ?",
  vatStatusPastMessage:
    "{nummer} de {betrag} comprend la TVA. Aujourd'hui, vous n'en facturez plus. Que faut-il appliquer maintenant ?",
  vatStatusWithout: 'Sans TVA',
  vatStatusWith: 'Avec TVA',
  invoiceDraftExistsTitle: 'La facture existe déjà',
  invoiceDraftExistsMessage:
    'Une facture existe déjà pour ce mandat ({number}). En créer une autre quand même ?',
  invoiceRecalcBlockedRentalVatFlip:
    "La facture liée {number} n'a PAS été mise à jour automatiquement : le statut TVA a changé et la facture contient une position de contrat de location à TVA figée. Veuillez annuler la facture et la recréer.",
  issueSuccessToast: 'Facture {number} émise.',
  issueFailedToast: "Échec de l'émission — veuillez réessayer.",
  issueOfflineWarn:
    'Numéro de facture attribué sans connexion — si vous utilisez plusieurs appareils, émettez de préférence en étant connecté.',
  issueNoVaultWarn:
    "Numéro de facture attribué — aucun dossier de travail n'est configuré. Choisissez un dossier sous Paramètres → Stockage et cliquez à nouveau sur « Émettre » pour terminer.",
  issueVerifyFailedToast:
    'Émission incomplète — la vérification du numéro a échoué. Veuillez réessayer.',
  issueStaleVaultWarn:
    'Remarque : la synchronisation est restée longtemps inactive — les numéros de facture sont les plus sûrs avec une connexion active.',
  issueBlockedQuittung:
    'Une quittance existe déjà pour ce mandat — la facture ne peut pas être émise.',
  issueAlreadyInvoicedTitle: 'Mandat déjà facturé',
  issueAlreadyInvoicedMessage:
    'Le mandat {report} figure déjà sur la facture {number}. Émettre quand même ?',
  jobTransferBlockInsuranceOnJob:
    "L'assurance directe n'est pas disponible pour les mandats transférés ou partagés.",
  pdfDefaultCompanyIntroText:
    'Mesdames, Messieurs,\nNous vous remercions de votre commande et nous permettons de vous facturer la prestation effectuée.',
  pdfManualInvoiceIntroText: 'Mesdames, Messieurs,\nNous vous remercions de votre commande.',
  pdfDefaultClosingText:
    'Nous vous prions de bien vouloir régler cette facture dans les {Zahlungsfrist} jours. Pour toute question, nous restons à votre entière disposition.\n\nCordialement',
  pdfSubDeviationNotice: 'Remarque : rapport de clôture envoyé au mandant le {datum}.',
  pdfSubDeviationNoticeModified:
    "Remarque : rapport d'écart avec modifications envoyé au mandant le {datum}.",
  renumberSentBlocked:
    'Les documents déjà remis ne sont pas renumérotés — veuillez les annuler et les remplacer (rectification de facture).',
  subBatchMixedAuftraggeber:
    "Facture groupée impossible : les mandats de sous-traitance choisis proviennent de donneurs d'ordre différents.",
  subBatchMixedCurrency:
    'Facture groupée impossible : les mandats de sous-traitance choisis ont des monnaies différentes.',
  subBatchMixedSelection:
    'Facture groupée impossible : les mandats de sous-traitance et vos propres rapports ne peuvent pas être mélangés.',
  wirdGespeichert: 'Enregistrement…',
  zugferdRowExportInactive:
    "Aucun XML ZUGFeRD n'est disponible pour ce type de facture. Les factures de sous-traitance et les factures partielles d'assurance mentionnent d'autres parties et ne peuvent pas donner une facture EN 16931 valable.",
  zugferdValidationTitle: 'Export ZUGFeRD — données manquantes',
  gapFillTitle: 'Numéro de facture libre disponible',
  gapFillBody:
    "La suppression, le {date}, d'une facture non envoyée a libéré le numéro {freed}. Vous pouvez combler la lacune dans la numérotation ou continuer avec le prochain numéro.",
  gapFillBodyStructural:
    "Le numéro {freed} manque dans votre suite de numéros de facture (lacune). Vous pouvez l'utiliser pour cette facture. Attention : si ce numéro a déjà été attribué à un client par le passé, deux factures risquent de porter le même numéro.",
  gapFillUseFreed: 'Combler la lacune — utiliser {number}',
  gapFillUseFreedHint: 'Recommandé : la numérotation des factures reste sans lacune.',
  gapFillUseNext: 'Utiliser le prochain numéro — {number}',
  gapFillUseNextHint:
    "Le numéro {freed} reste libre pour l'instant et sera proposé à nouveau plus tard.",
  gapFillNeverAgain: 'Ne plus proposer ce numéro',
  gapFillFallbackToast:
    "Le numéro libre {freed} n'était plus disponible — la facture a été émise sous le numéro {number}.",
  insuranceRentalIneligibleAbort:
    "Le contrat de location ne peut plus être facturé. Veuillez vérifier le choix dans la fenêtre de l'assurance.",
  insuranceRentalIssueBlocked:
    "Le contrat de location {nummer} est déjà facturé. Veuillez d'abord annuler la facture existante.",
  insuranceRentalAlreadyLinkedElsewhere:
    'Le contrat de location {nummer} est déjà lié à la facture {andere} — la facture {eigene} a été émise sans ce lien. Veuillez vérifier.',
  quittungRentalAutoBillSkippedLine:
    "Le contrat de location {nummer} n'est pas facturé automatiquement : {grund}.",
  quittungRentalSkipReasonVatExempt: 'le mandat est exonéré de la TVA',
  quittungRentalSkipReasonCurrency: 'monnaie différente',
  quittungRentalSkipReasonVatRate: 'taux de TVA différent',
  quittungRentalSkipReasonAlreadyInvoiced: 'déjà facturé',
  quittungRentalSkipReasonBilledByReceipt: 'déjà facturé par une quittance',
  quittungRentalSkipReasonDraftPending: 'un brouillon de facture existe',
  rentalAutoBilledToastSuffix:
    " · Véhicule de remplacement (contrat de location {nummer}, {betrag}) facturé en même temps. Si ce n'est pas souhaité : annulez la facture (sans remplacement), adaptez le mode de paiement et recréez-la.",
  rentalAutoBillExtraHint: ' Veuillez facturer séparément {count} autres contrats de location.',
  rentalAutoBillOpenEndedWarning:
    "Le contrat de location {nummer} est encore ouvert (sans date de fin) et n'a PAS été facturé en même temps. Veuillez clore le contrat et le facturer séparément.",
  rentalAutoBillBatchHint:
    'Les factures groupées ne facturent pas les contrats de location automatiquement — veuillez facturer séparément {count} contrat(s) de location.',
  rentalAutoBillParkSurchargeSkipped:
    "Le contrat de location {nummer} n'a PAS été facturé en même temps : le rapport contient déjà un supplément pour véhicule de remplacement (double facturation). Veuillez le facturer séparément.",
  rentalAutoBillDroppedIneligible:
    "Le contrat de location {nummer} n'a PAS été facturé en même temps : {grund}. Veuillez le facturer séparément.",
  rentalAutoAddedIssueBlocked:
    "Le contrat de location {nummer} a entre-temps été facturé ailleurs. Supprimez ce brouillon et recréez la facture — le véhicule de remplacement n'y figurera plus.",
  abbrechen: 'Annuler',
  cancellationReasonPlaceholder: 'p. ex. positions erronées, mauvais client, double saisie…',
  confirmCancellation: 'Confirmer l’annulation',
  dokumentStornieren: 'Annuler le document',
  ersatzrechnungErstellen: 'Créer une facture de remplacement',
  gutschriftStornieren: 'Annuler la note de crédit',
  gutschriftFuer: 'Créer une note de crédit pour la facture {nummer} ?',
  gutschriftBetragUngueltig: 'Veuillez saisir un montant valable.',
  gutschriftBetragMax: 'Montant maximal : {max}',
  gutschriftBetragMax2: 'max',
  creditReasonPlaceholder: 'p. ex. correction, réclamation, prestation non fournie...',
  gutschriftGrund: 'Motif de la note de crédit',
  gutschriftGrundPflicht: 'Veuillez indiquer un motif.',
  creditReasonTold: 'Le client peut lire ce texte.',
  quittungStornieren: 'Annuler la quittance',
  rechnungStornieren: 'Annuler la facture',
  rentalStornieren: 'Annuler le contrat de location',
  replacementInvoiceHint:
    'Une nouvelle facture avec les mêmes positions est créée et peut être modifiée.',
  stornoBestaetigung: 'Annuler la facture {nummer} ? Cette action est irréversible.',
  stornoBestaetigungGutschrift:
    'Voulez-vous vraiment annuler la note de crédit {nummer} ? Cette action est irréversible.',
  stornoMitGutschrift:
    'La note de crédit de {betrag} est annulée aussi. La nouvelle facture demande de nouveau le montant entier.',
  stornoBestaetigungDokument:
    'Voulez-vous vraiment annuler le document {nummer} ? Il est conservé et peut être restauré par le menu ⋮.',
  stornoBestaetigungQuittung:
    'Voulez-vous vraiment annuler la quittance {nummer} ? Le rapport revient au statut « Terminé ».',
  stornoBestaetigungRental:
    'Voulez-vous vraiment annuler le contrat de location {nummer} ? Le contrat est conservé à des fins de traçabilité.',
  stornogrundPflicht: "Veuillez indiquer un motif d'annulation.",
  teilgutschrift: 'Note de crédit partielle',
  teilgutschriftZeile: 'Note de crédit partielle',
  teilstornoZeile: 'Annulation partielle',
  billingEmail: 'E-mail de facturation',
  calendarTooltip: 'Calendrier',
  customerAbnNumber: 'Numéro ABN du client',
  datePlaceholder: 'JJ.MM.AAAA',
  emailPlatzhalterHint: 'Variables disponibles',
  manualInvoiceTitle: 'Créer une facture manuelle',
  manualInvoiceNumberPreview: 'N° {nummer}',
  manualInvoiceCustomerFromBook: "Depuis le carnet d'adresses",
  manualInvoiceLineItems: 'Positions',
  manualInvoiceAddRow: 'Ajouter une ligne',
  manualInvoiceRemoveRow: 'Retirer la ligne',
  manualInvoiceColDatum: 'Date',
  manualInvoiceColBeschreibung: 'Description',
  manualInvoiceColMenge: 'Qté',
  manualInvoiceColPreis: 'Prix unitaire',
  manualInvoiceColTotal: 'Total',
  manualInvoicePlaceholderDescription: 'p. ex. outil, prestation…',
  manualInvoiceCurrency: 'Monnaie',
  manualInvoiceIntroText: "Texte d'introduction",
  manualInvoiceClosingText: 'Texte de conclusion',
  manualInvoicePlaceholderInsert: 'Insérer une variable',
  manualInvoiceDamageTypeLabel: 'Type',
  manualInvoiceDamageTypeHint:
    "Marque la facture comme dégâts de grêle ou de stationnement (badge + filtre par type). N'apparaît sur le PDF que si « Afficher le type de dommage » est activé sous Documents.",
  manualInvoiceSubmit: 'Créer la facture',
  manualInvoiceReverseChargeHint:
    "Autoliquidation : aucune TVA n'est calculée (B2B dans l'UE avec n° de TVA valable).",
  manualInvoiceReverseChargeTip:
    "Astuce : pour l'autoliquidation (sans TVA), indiquez le n° de TVA du client professionnel de l'UE.",
  manualInvoiceCustomerName: 'Prénom et nom',
  manualInvoiceOutOfScopeHint:
    "Prestation non imposable (§3a al. 2 UStG) : aucune TVA n'est calculée (exportation à des clients professionnels hors de l'UE).",
  manualInvoiceEditTitle: 'Modifier la facture manuelle',
  manualInvoiceUpdate: 'Enregistrer les modifications',
  manualInvoiceErrorNoCustomer: 'Client requis (entreprise ou nom).',
  manualInvoiceErrorNoLines:
    'Au moins une ligne avec une description et un montant positif est requise.',
  manualInvoiceErrorNegative:
    'Le total est inférieur à zéro. Ce qui est remboursé au client relève d’un avoir.',
  replaceOtherVersionTitle: "Remplacer l'autre version ?",
  replaceOtherVersionAction: 'Enregistrer ma version',
  replaceOtherInvoiceQuestion:
    'Un autre appareil ou une autre fenêtre a modifié cette facture entre-temps. Votre version doit-elle être retenue ? L’autre reste conservée dans l’historique.',
  manualInvoiceErrorCreate: 'Impossible de créer la facture manuelle',
  manualInvoiceAuditLabel: 'Facture manuelle',
  manualInvoiceOutOfScopeHintGeneric:
    "Prestation non imposable : aucune TVA n'est calculée (exportation à des clients professionnels hors de l'UE).",
  manualInvoiceOnlyManualEditable: 'Seules les factures manuelles peuvent être modifiées ainsi.',
  manualInvoiceEditLocked: 'La facture a déjà été envoyée — modification impossible.',
  mwstExkl: 'hors',
  noResults: 'Aucun client trouvé',
  phRechnungNr: 'Numéro de facture',
  phKunde: 'Nom du client',
  phDatum: 'Date du jour',
  phBetrag: 'Montant',
  phFirmaName: "Nom de l'entreprise",
  phZahlungsfrist: 'Délai de paiement (jours)',
  rechnungsdatum: 'Date de facture',
  invoiceDamageTypeHagel: 'Dégâts de grêle',
  invoiceDamageTypePark: 'Dégâts de stationnement',
  invoiceCategoryLabel: 'Catégorie',
  invoiceCategoryPlaceholder: 'p. ex. véhicule de remplacement, préparation esthétique…',
  invoiceCategoryRenameConfirm:
    'Renommer la catégorie « {old} » en « {new} » ? {count} facture(s) seront adaptées.',
  invoiceCategoryRenameMergeConfirm:
    '« {new} » existe déjà — les catégories seront fusionnées. {count} facture(s) seront adaptées.',
  invoiceCategoryChangeTitle: 'Changer la catégorie',
  invoiceCategoryChangeHint:
    "Seulement le badge dans la liste des factures — n'apparaît ni sur le PDF ni dans les analyses.",
  invoiceCategoryChangeClear: 'Retirer la catégorie',
  invoiceTypeMix: 'Mixte',
  invoiceTypeManual: 'Manuelle',
  invoiceCategoryGroupLabel: 'Catégories',
  manualChfNoteLabel: 'Note (facultatif)',
  manualChfNotePlaceholder: 'p. ex. relevé bancaire 12.03.2026, cours 0.94',
  manualChfClear: "Retirer l'entrée",
  paymentReceivedTitle: 'Saisir le paiement reçu',
  paymentReceivedIntro:
    "Saisissez le montant effectivement reçu. Pour les factures d'assurance : le montant selon le décompte de l'assurance.",
  paymentAmountLabel: 'Montant reçu',
  paymentDateLabel: 'Date de paiement',
  paymentNoteLabel: 'Note (facultatif)',
  paymentNotePlaceholder: "p. ex. réduction de l'assurance : peinture non reconnue",
  paymentNoDifference: 'Aucune différence — montant reçu en totalité',
  paymentClear: "Retirer l'entrée",
  writeOffTitle: 'Passer le solde en perte',
  writeOffIntro:
    "Clôturez le solde ouvert — p. ex. une réduction acceptée de l'assurance ou un montant irrécouvrable. Le montant de la facture reste inchangé.",
  writeOffAmountLabel: 'Montant à passer en perte',
  writeOffAmountExceedsHint: 'Le montant ne peut pas dépasser le solde ouvert.',
  writeOffReasonLabel: 'Motif',
  writeOffReasonAssessment: 'Réduction acceptée (expertise)',
  writeOffReasonRateCap: 'Plafonnement du taux horaire',
  writeOffReasonBetterment: 'Déduction pour vétusté',
  writeOffReasonGoodwill: 'Geste commercial',
  writeOffReasonUncollectible: 'Irrécouvrable (perte sur débiteurs)',
  writeOffTreatmentLabel: 'Comptabilisation',
  writeOffTreatmentCredit: 'Note de crédit',
  writeOffTreatmentExpense: 'Passage en perte / perte sur débiteurs',
  writeOffVatNoteCredit: 'Réduit la facture, {tax} incl.',
  writeOffVatNoteExpense: 'Comptabilisé comme charge ; {tax} non récupérée.',
  writeOffReversed: 'Passage en perte annulé',
  auditInvoiceCategoryChanged: 'Catégorie modifiée',
  auditInvoiceDamageTypeChanged: 'Type modifié',
  auditPaymentRecorded: 'Paiement reçu',
  auditPaymentCleared: 'Paiement reçu retiré',
  auditCreated: 'créé',
  auditEdited: 'modifié',
  auditContextInvoiced: 'facturé',
  auditReplacementCreated: 'Facture de remplacement créée',
  auditReplacesFor: 'pour',
  auditReplacesStorniert: 'annulé',
  auditManualLocalAmountRemoved: 'Entrée en {currency} retirée',
  auditManualLocalAmount: 'Entrée manuelle en {currency}',
  auditJobs: 'Mandats',
  auditCredited: 'crédité',
  auditCreditNote: 'Note de crédit',
  auditSplitInvoice: 'Facture fractionnée',
  auditInsuranceInvoice: "Facture d'assurance",
  auditInsurance: 'Assurance',
  auditCustomer: 'Client',
  auditSubInvoice: 'Facture de sous-traitance',
  auditInvoiceNotFound: 'Facture introuvable.',
  auditSplitInvoiceError: 'Impossible de créer la facture fractionnée',
  auditSubInvoiceError: 'Impossible de créer la facture de sous-traitance',
  auditSubAgreedPercentSet: 'Part convenue saisie',
  auditShortfallWrittenOff: 'Solde passé en perte',
  auditIssued: 'émise',
  auditMietvertragAutoBilled: 'Contrat de location facturé automatiquement',
  auditMietvertragAutoBillSkipped: 'Contrat de location non facturé automatiquement',
  duplicateRenumberedAudit: 'Doublon renuméroté',
  saving: '…',
  keineKundenGefunden: 'Aucun client trouvé',
  invoiceChangedSince: 'La facture a été modifiée entre-temps. Veuillez la vérifier à nouveau.',
  invoiceMissingData: 'Il manque encore sur la facture :',
  invoiceJobCancelled: '{nummer} est annulé. Veuillez le restaurer avant de le facturer.',
  remindCustomer: 'Relancer',
  creditedInvoiceKeepsJob:
    'La facture a fait l’objet d’un avoir. Le mandat ne pourra être refacturé qu’une fois la facture annulée.',
  invoiceDeleteCredited:
    'L’avoir {number} se rapporte à cette facture. Veuillez d’abord annuler l’avoir.',
  auditJob: 'Mandat',
  invoiceTableDeducted: 'Déductions',
  invoiceTableDeductedTooltip: 'Notes de crédit et pertes sur débiteurs',
  linkedInvoiceStays:
    'La facture {nummer} est créditée ou partagée et reste telle quelle, même si le montant du mandat change.',
  invoiceChangedAfterSend: 'La facture {number} est adaptée. Le client a encore la précédente.',
  principalBillStays:
    'La facture {nummer} au donneur d’ordre reste telle quelle jusqu’à ce que vous la remplaciez sous « Mandat de sous-traitance ».',
}
