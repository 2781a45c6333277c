import type { claims as german } from '../de/claims'

export const claims: typeof german = {
  abtretungNichtGefunden: 'Cession introuvable',
  abtretungInsurerLabel: 'Assureur',
  abtretungSignedNote: 'Saisi numériquement et signé sur place le',
  abtretungEditWarning:
    "La déclaration de cession est déjà signée. Si vous la modifiez, la signature n'est plus valable et doit être apposée à nouveau.",
  abtretungEditConfirm: 'Modifier et effacer la signature',
  abtretungLocked: 'Cette déclaration de cession a déjà été envoyée et ne peut plus être modifiée.',
  abtretungDeleteConfirm: 'Supprimer la déclaration de cession {number} ?',
  abtretungEmailHint: 'Les documents du sinistre y sont envoyés.',
  abtretungDeleted: 'Déclaration de cession supprimée.',
  abtretungSaved: 'Déclaration de cession enregistrée.',
  abtretungPdfDownload: 'Télécharger le PDF',
  abtretungSignerName: 'Nom complet',
  abtretungSignerNamePlaceholder: 'Prénom Nom',
  abtretungSignerNameHint:
    "Figure dans le PDF sous la signature, pour que l'on sache clairement qui a signé.",
  abtretungConsentText:
    "Par la présente, je, {Kundenname}, cède mes droits relatifs au sinistre d'assurance (N° de sinistre {SchadenNr}) à l'encontre de {Versicherung} à {Firma}. {Firma} est autorisé à faire valoir les frais de réparation d'un montant de {Betrag} directement auprès de la compagnie d'assurance.",
  abtretungConsentPara1:
    "Par la présente, je cède mes droits au remboursement des frais de réparation résultant du sinistre mentionné ci-dessus à l'entreprise de réparation suivante :",
  abtretungConsentPara2:
    "L'entreprise de réparation est autorisée à régler les frais de réparation directement avec la compagnie d'assurance. Si l'assurance ne prend pas en charge les frais en totalité ou en partie, le propriétaire du véhicule reste tenu au paiement des créances ouvertes.",
  statusErstellt: 'Créé',
  statusVersendet: 'Envoyé',
  abtretungserklaerung: 'Déclaration de cession',
  abtretungserklaerungTitle: 'Déclaration de cession',
  versicherungsnehmer: "Preneur d'assurance",
  versicherungsgesellschaft: "Compagnie d'assurance",
  versicherungsadresse: "Adresse de l'assurance",
  schadensdatum: 'Date du sinistre',
  reparaturdatum: 'Date de réparation',
  unterschrift: 'Signature',
  unterschriftDesVersicherungsnehmers: "Signature du preneur d'assurance",
  erstellenUndUnterschreiben: 'Créer & Signer',
  speichernUndUnterschreiben: 'Enregistrer & Signer',
  ortDatum: 'Lieu, Date',
  fahrgestellNr: 'N° de châssis',
  addressPlaceholder: 'Rue, NPA Localité',
  auditUpdated: 'mis à jour',
  customerApprovalTitle: 'Confirmation client',
  customerApprovalConfirm: 'Confirmer',
  customerApprovalAmountUntaxed: 'Montant approuvé',
  customerApprovalAmountLabel: 'Montant approuvé (TVA incl.)',
  customerApprovalSignatureLabel: 'Signature du client',
  customerApprovalConsentText: "Je confirme l'exactitude du devis et donne l'ordre de réparation.",
  customerApprovalDownload: 'Télécharger le PDF',
  customerApprovalSendEmail: 'Envoyer par e-mail',
  customerApprovalSavedNotice:
    'Confirmation client enregistrée. Téléchargez le PDF ou envoyez-le par e-mail.',
  customerApprovalReSign: 'Confirmer à nouveau',
  customerApprovalReSignWarningTitle: 'Voulez-vous saisir une nouvelle signature ?',
  customerApprovalReSignReassurance:
    "La confirmation actuelle (nom, date, signature) est entièrement conservée dans l'historique. La nouvelle confirmation est enregistrée en plus.",
  customerApprovalReSignConfirm: 'Faire signer à nouveau',
  customerApprovalReSignHint:
    "Renouveler la confirmation (remplace la signature active ; l'ancienne reste dans l'historique)",
  currentApprovalLabel: 'Confirmation actuelle',
  printedNameHint:
    "Figure dans le PDF sous la signature, pour que l'on sache clairement qui a signé.",
  signedDateLabel: 'Date',
  placeAndDateLabel: 'Lieu, Date',
  signatureRequired: 'La signature est requise.',
  approvedOn: 'Confirmé le',
  approvedVersionLabel: 'Version confirmée',
  changedAfterApprovalNotice:
    'Ce document a été modifié après la confirmation du client. Une nouvelle confirmation est recommandée.',
  auditCustomerApproved: 'confirmé par le client',
  auditCustomerReApproved: 'confirmé à nouveau par le client',
  deckblattBetreffPrefix: 'Objet :',
  deckblattDateLabel: 'Date :',
  deckblattSalutation: 'Madame, Monsieur,',
  deckblattBodyIntroTemplate:
    "Vous trouverez ci-joint le rapport n° {invoiceNr} concernant l'assuré(e) suivant(e) :",
  deckblattBodyIntroTemplateMr:
    "Vous trouverez ci-joint le rapport n° {invoiceNr} concernant l'assuré suivant :",
  deckblattBodyIntroTemplateMrs:
    "Vous trouverez ci-joint le rapport n° {invoiceNr} concernant l'assurée suivante :",
  deckblattClosing:
    'Nous espérons que ces documents vous seront utiles et restons à votre disposition pour toute question.',
  deckblattSignOff: 'Cordialement',
  deckblattCheckboxLabel: "Créer une page de couverture pour l'assurance",
  deckblatt: 'Page de couverture',
  deckblattFilenamePrefix: 'PageDeCouverture',
  insuranceOfficeSelectLabel: 'Site / succursale',
  insuranceHeadOffice: 'Siège principal',
  insuranceAnhaengeGesendet: 'Pièces jointes envoyées',
  insuranceNoAddress: 'Aucune adresse enregistrée pour l’assurance',
  insuranceNoEmail: "Aucune adresse e-mail enregistrée pour l'assurance",
  insuranceEmailSubjectDefault: 'Déclaration de sinistre {SchadenNr} – {Fahrzeug}',
  insuranceEmailBodyDefault:
    'Madame, Monsieur\n\nVeuillez trouver ci-joint le rapport de travail {RapportNr} ainsi que la déclaration de cession pour le sinistre mentionné en objet.\n\nCordialement\n{FirmaName}',
  insuranceEmailBodyUnassigned:
    'Madame, Monsieur\n\nVeuillez trouver ci-joint le rapport de travail {RapportNr} pour le sinistre mentionné en objet.\n\nCordialement\n{FirmaName}',
  insuranceVatModeLabel: 'Traitement de la TVA',
  insuranceVatModePrivate: "Privé / sans déduction de l'impôt préalable",
  insuranceVatModeCompanyFullDeduction: "Entreprise avec déduction complète de l'impôt préalable",
  insuranceVatModePrivateHint:
    "L'assurance paie le montant brut moins la franchise. Le client paie la franchise.",
  insuranceVatModeCompanyHint:
    "L'assurance paie le montant net moins la franchise. Le client paie la franchise et toute la TVA (récupérable par la déduction de l'impôt préalable).",
  insuranceKopieMissingEmail: 'Aucune adresse e-mail enregistrée pour le client.',
  insuranceKopieEmailSubject: 'Copie : Facture {invoiceNr} — {customerName}',
  insuranceKopieEmailBody:
    'Madame, Monsieur {customerSalutationName}\n\nVeuillez trouver ci-joint une copie des documents relatifs à votre sinistre pour vos dossiers.\n\nCordialement\n{userName}\n{userCompany}',
  insuranceKundeKopieRapport: 'Copie du rapport',
  insuranceKundeKopieRechnung: "Copie de la facture d'assurance",
  insuranceKundeRealRechnung: 'Facture (franchise)',
  insuranceDiscountWarningTitle: 'Attention – rabais sur le rapport',
  insuranceDiscountWarningBody:
    "Un rabais de {pct}% ({amount}) est enregistré sur {rapportNr}.\n\nPour l'assurance directe, le rabais est retiré du rapport.",
  insuranceDiscountWarningConfirm: 'Retirer le rabais et continuer',
  insuranceDiscountWarningCancel: 'Annuler',
  resetWorkflowConfirmTitle: "Réinitialiser l'assurance directe ?",
  resetWorkflowDone: 'Assurance directe réinitialisée',
  resetWorkflowDiscount: 'Le rabais de {pct}% reste retiré du rapport.',
  resetWorkflowConfirmBody:
    "Les étapes d'assurance de ce mandat sont retirées (franchise comprise). La déclaration de cession et les factures éventuelles sont conservées. Continuer ?",
  resetWorkflowBlockedInvoices:
    "Veuillez d'abord annuler la ou les factures créées, puis vous pourrez réinitialiser les étapes.",
  customerCopyEmailSubject: 'Copie de vos documents — {customerName}',
  customerCopyEmailBody:
    'Madame, Monsieur\n\nVeuillez trouver ci-joint une copie des documents relatifs à votre commande.\n\nCordialement\n{userCompany}',
  splitRechnung: 'Facture fractionnée',
  splitRechnungErstellen: 'Créer les factures fractionnées',
  splitInvoicesCreated: 'Factures fractionnées créées',
  rechnungVersicherung: 'Facture assurance',
  rechnungKunde: 'Facture client (franchise)',
  rechnungErstellen: 'Créer la facture',
  kundeZahltSelbstbehalt: 'Le client paie la franchise',
  kundeZahltNichts: 'Le client ne paie rien',
  kundeZahlt: 'Le client paie',
  werkstattUebernimmtTeilweise: '{company} prend en charge une partie',
  werkstattUebernimmtVollstaendig: '{company} prend tout en charge',
  werkstatt: 'Atelier',
  werkstattKulanz: 'Geste commercial {company}',
  versicherungsfall: "Cas d'assurance",
  abtretungFormerInsurer:
    'Signée pour {angaben}. Pour {versicherung}, il faut une nouvelle signature.',
  abtretungEmpfehlung: "Recommandé : signée avant l'envoi",
  erneutSenden: 'Renvoyer',
  kontrolltotal: 'Total de contrôle',
  keinSelbstbehalt: "Pas de franchise — facture d'assurance seulement",
  prozent: 'Pour cent',
  festbetrag: 'Montant fixe',
  invoiceNachStep3Hint: 'Facture disponible seulement après sa création (étape 3).',
  kopieRechnungNachStep4Hint:
    "La copie de la facture d'assurance n'est disponible qu'après la création de la facture (étape 3).",
  versicherungsrechnung: "Facture d'assurance",
  hagelschadenLabel: 'Dégâts de grêle',
  dokumenteVersenden: 'Envoyer les documents',
  sektionVersicherung: "À l'assurance",
  sektionKunde: 'Au client',
  anVersicherungSenden: "Envoyer à l'assurance",
  anKundeSenden: 'Envoyer au client',
  autoCompleteHint: 'Le mandat passe automatiquement à « Terminé » à la création de la facture',
  insuranceRentalPayerLabel: 'Qui paie le véhicule de location ?',
  insuranceRentalPayerInsurance: 'Assurance',
  insuranceRentalPayerCustomer: 'Client',
  insuranceRentalPayerNone: 'Ne pas facturer ici',
  insuranceRentalContractLine:
    'Contrat de location {nummer} — {fahrzeug}, {tage} jours ({periode}) · {betrag}',
  insuranceRentalContractLineOne:
    'Contrat de location {nummer} — {fahrzeug}, {tage} jour ({periode}) · {betrag}',
  insuranceRentalPickerLabel: 'Contrat de location',
  insuranceRentalOpenEndedHint:
    'Saisissez d’abord la restitution — le prix du véhicule est alors connu.',
  insuranceRentalAlreadyBilledHint: 'Déjà facturé',
  insuranceRentalCurrencyMismatchHint: 'Autre monnaie — veuillez facturer séparément',
  insuranceRentalVatRateMismatchHint: 'Autre taux de TVA — veuillez facturer séparément',
  insuranceRentalVatExemptHint:
    'Mandat exonéré de TVA — veuillez facturer le contrat de location séparément',
  insuranceRentalPendingSplitHint:
    'Bloqué par des brouillons fractionnés ouverts — choisissez ci-dessous « Abandonner les brouillons fractionnés ».',
  insuranceRentalDraftPendingHint:
    "Un brouillon de facture renvoie à ce contrat de location — voir l'onglet Factures.",
  insuranceRentalMoreContractsHint: 'Veuillez facturer séparément les autres contrats de location.',
  insuranceRentalSeedCashHint:
    'Déjà payé en espèces/autrement selon le contrat de location — par défaut : ne pas facturer ici.',
  insuranceRentalCashOverrideHint:
    "Déjà payé en espèces/autrement selon le contrat de location — veuillez vérifier qu'il n'est pas facturé deux fois.",
  insuranceRentalPreviewDavon: 'dont véhicule de remplacement ({nummer})',
  insuranceRentalKontrolltotalSuffix: '(véhicule de remplacement incl.)',
  insuranceRentalBilledSummary:
    'Véhicule de remplacement (contrat de location {nummer}) facturé : {zahler}, {betrag}',
  insuranceRentalNotBilledSummary: 'Véhicule de remplacement : non facturé ici',
  insuranceRentalNotBilledYetHint:
    'Contrat de location pas encore facturé — veuillez le facturer séparément.',
  insuranceRentalForeignInvoiceWarning:
    'Le contrat de location a été facturé séparément — vérifiez les montants.',
  insuranceRentalSnapshotMismatchWarning:
    'Le contrat de location a été modifié après la facturation — vérifiez les montants.',
  insuranceRentalParkSurchargeConfirm:
    'Le rapport contient déjà un supplément pour véhicule de remplacement ({zuschlag}). Facturer quand même le contrat de location {nummer} ({betrag}) ?',
  insuranceRentalStalePickConfirm:
    "Le contrat de location choisi {nummer} n'est plus le choix le plus récent. Continuer quand même avec ce contrat ?",
  insuranceRentalDiscardDrafts: 'Abandonner les brouillons fractionnés',
  insuranceRentalDiscardDraftsConfirm:
    "Abandonner définitivement les deux brouillons fractionnés ? Aucun numéro de facture n'a encore été attribué.",
  insuranceRentalProbeError:
    "Les contrats de location n'ont pas pu être vérifiés — veuillez rouvrir la fenêtre.",
  insuranceRentalBilledSummarySplit:
    'Véhicule de remplacement (contrat de location {nummer}) {gesamt} facturé : assurance {netto} (net), client {mwst} ({steuer})',
  insuranceRentalReasonBilledByReceipt:
    "Déjà facturé par une quittance — pour la facture fractionnée, annulez d'abord la quittance.",
  rentalInvoiceInsuranceAgreed:
    'Il est convenu que l’assurance paie le véhicule de remplacement. Cette facture est adressée au locataire.',
  rentalInvoiceParkSurchargeWarning:
    "Remarque : le rapport dommages parking correspondant contient déjà un supplément pour véhicule de remplacement. Veuillez vérifier qu'il n'est pas facturé deux fois.",
  auditSplitDraftsDiscarded: 'Brouillons fractionnés abandonnés',
  color: 'Couleur',
  insurance: 'Assurance',
  schadenNr: 'N° de sinistre',
  drucken: 'Imprimer',
  fahrzeug: 'Véhicule',
  insuranceBilledAs: 'Sur la facture {nummer} figure : {angaben}',
  insuranceLockedHint:
    'La franchise et le traitement de la TVA restent tels qu’ils ont été facturés. Pour les modifier, annulez d’abord les factures.',
  insuranceDiscountStays:
    'Le rabais sur {rapportNr} ne peut pas être supprimé ici, car cette version ne connaît pas le tarif. Veuillez mettre Zelvano à jour.',
  receiptInsuranceHint:
    'Assurance directe : {versicherung} doit en payer {betrag}. Avec cette quittance, le client paie la totalité.',
  insuranceNotNamed: 'Aucune assurance n’est indiquée dans le mandat.',
  insuranceHalfMissing:
    '{betrag} ne sont pas facturés : une des deux factures manque ou est annulée. Supprimez aussi l’autre pour facturer à nouveau.',
  invoiceInsuranceHint:
    'Assurance directe : {versicherung} doit en payer {betrag}. Avec cette facture, le client paie la totalité.',
  insuranceDeductibleLimit:
    'La franchise doit être inférieure à {limit}, sinon l’assurance n’a plus rien à payer.',
  selbstbehalt: 'Franchise',
  dokumente: 'Documents',
  preparing: 'Préparation…',
  gesendet: 'Envoyé',
  erstellt: 'Créé',
  abtretung: 'Déclaration de cession',
  erstellen: 'Créer',
  anzeigen: 'Afficher',
  netto: 'Net',
  rapport: 'Rapport',
  loading: 'Chargement…',
  errorGeneric: 'Une erreur est survenue.',
  errorPrintJob: "Impossible d'imprimer",
  nurRechnung: 'Facture seulement',
}
