import type { receiving as german } from '../de/receiving'

export const receiving: typeof german = {
  externBilledModalTitle: 'Marquer comme facturé',
  externBilledModalText:
    "Le rapport est marqué comme facturé sans facture dans l'application — p. ex. parce qu'il a été facturé par une facture manuelle ou en externe. Le motif est enregistré dans l'historique.",
  externBilledReasonLabel: 'Motif',
  externBilledReasonPlaceholder:
    'p. ex. facture manuelle MR-12 — véhicule partagé 50/50 avec un partenaire',
  externBilledConfirm: 'Marquer',
  subForwardModalTitle: 'Transmettre à un autre sous-traitant',
  subForwardModalBody:
    "Le mandat de {auftraggeber} est transmis à une autre entreprise. Elle reprend le rapport et facture directement au donneur d'ordre ; votre rapport est archivé.",
  subForwardRecipientTitle: 'Destinataire',
  subForwardModeContact: 'Depuis les contacts',
  subForwardModeManual: 'Saisir à la main',
  subForwardPickContact: 'Choisir un sous-traitant…',
  subForwardManualCompany: 'Entreprise',
  subForwardManualEmail: 'E-mail',
  subForwardSaveContact: 'Enregistrer comme contact',
  subForwardSaveContactHint:
    'La clé de chiffrement est enregistrée — la prochaine transmission à cette entreprise se fait en un clic.',
  subForwardNotifyAuftraggeber: 'Informer {auftraggeber}',
  subForwardNotifyAuftraggeberHint:
    "Après l'envoi, un deuxième e-mail au mandant s'ouvre pour annoncer la transmission (sans fichier joint).",
  subForwardEncryptedAufHint:
    "Votre liaison avec le donneur d'ordre est chiffrée. La clé n'est PAS transmise — la nouvelle entreprise envoie d'abord ses fichiers non chiffrés au donneur d'ordre, jusqu'à ce que celui-ci convienne d'une clé avec elle.",
  subForwardNoEmailHint: "Ce contact n'a pas d'adresse e-mail — téléchargement seulement.",
  subForwardFileOut:
    'Le fichier a-t-il vraiment été enregistré ou envoyé ? Le rapport est maintenant archivé et appartient ensuite à {sub}.',
  subForwardDownloadBtn: 'Télécharger le fichier',
  subForwardSendBtn: 'Envoyer par e-mail',
  subSendFailed: "Échec de l'envoi",
  subSendOriginatedRapportAndInvoice: 'Informer le mandant & envoyer la facture',
  subSendRapportToCustomer: 'Envoyer le rapport au client',
  subSendDeviationAndInvoice: "Envoyer le rapport d'écart & la facture",
  subSendInvoiceNoDeviation: 'Aucun écart — envoyer la facture',
  subPermNoCustomerContactSub: 'Pas de contact client — le mandant informe le client',
  subPermNoCustomerContactSubShort: 'Le mandant informe le client',
  subBaseNetShort: 'Montant net',
  subAuftragModalTitle: 'Mandat de sous-traitance',
  subCompleteJob: 'Terminer le mandat',
  subChangeNoteRequired: 'Veuillez décrire ce qui a été modifié (champ obligatoire).',
  subChangeNotePlaceholder: 'p. ex. une bosse de plus trouvée sur le toit, 3 UV supplémentaires',
  subInvoiceCreated: 'Facture créée',
  subDownloadCompletion: 'Télécharger',
  subCustomerNotifiedBadge: 'Client informé',
  subAuftraggeberNotifiedBadge: 'Mandant informé',
  subCustomerNotYetNotifiedBadge: 'Client pas encore informé',
  subAuftraggeberNotYetNotifiedBadge: 'Mandant pas encore informé',
  subResendInvoiceToAuftraggeber: 'Renvoyer la facture au mandant',
  subResendInvoiceTooltip:
    "Si l'e-mail n'est pas arrivé — la facture existante est réutilisée, aucun nouveau document n'est créé.",
  subCloseModal: 'Fermer',
  subAfterDiscount: 'après rabais',
  subForwardedFromLine: 'Transmis par {sub}',
  subForwardedToLine: 'Transmis à {sub}',
  subAgreedAmountManualHint:
    "Le modèle de rémunération du donneur d'ordre ne donne aucun montant pour ce mandat. Saisissez le montant convenu avec lui — il est utilisé pour la facture et le décompte et envoyé au donneur d'ordre avec le rapport.",
  subAgreedAmountSave: 'Enregistrer le montant',
  subAgreedTerms: 'Conditions convenues',
  subInformParties: 'Informer mandant & client',
  subInformAuftraggeber: 'Informer le mandant',
  subInformAuftraggeberTooltip:
    'Envoyer le rapport + .zvx au mandant — la facture suivra à la fin du mandat.',
  subForwardActiveHint: 'Ce rapport a été transmis à {sub} et archivé.',
  subForwardRevokeBtn: 'Révoquer la transmission',
  subForwardUnarchivedWarn:
    "Le rapport n'est plus archivé, mais la transmission est encore active — les actions financières demandent une confirmation.",
  subForwardOpenBtn: 'Transmettre à un autre sous-traitant',
  subForwardBlockedImported:
    "Seuls vos propres rapports (créés pour le donneur d'ordre) peuvent être transmis — celui-ci vous a été attribué.",
  subForwardBlockedInvoiced: "Déjà facturé — une transmission n'est plus possible.",
  subForwardBlockedChained:
    "Ce mandat vous a déjà été transmis — une nouvelle transmission n'est pas possible.",
  aufRateCaptureTitle: "Saisir les taux du donneur d'ordre",
  aufRateCaptureBody:
    "Aucun taux n'est encore enregistré pour ce donneur d'ordre. Veuillez les saisir une fois — le rapport est calculé avec ces taux.",
  aufDetailsChanged: "Les données du donneur d'ordre ont changé",
  aufFieldCurrent: 'Actuel',
  aufFieldNew: 'Nouveau',
  aufAcceptChanges: 'Mettre à jour',
  aufIgnoreChanges: 'Ignorer',
  aufRegionMismatchWarning:
    "La région {auftraggeberRegion} diffère de votre région {userRegion}. Le rapport est calculé avec les taux du donneur d'ordre ({currency}, TVA {vatRate}%).",
  aufRegionMismatchTitle: 'Région différente',
  aufRegionMismatchBody:
    'Ce rapport est calculé avec les taux de {company} (région {region}, {currency}, TVA {vatRate}%) et non avec vos paramètres (région {userRegion}). Continuer ?',
  vdRate: 'Prépressage (VD)',
  awRateShortLabel: 'AW Rate',
  ansatzDemontageHint:
    'Taux horaire pour les travaux de dé-/montage sur les rapports grêle. Vide = comme le taux débosselage. Ne vaut que pour les nouveaux rapports – les rapports existants gardent leur taux.',
  fortfahren: 'Continuer',
  pricingUnitPerHour: 'par heure (h)',
  pricingUnitPerAw: 'par AW (ancien système)',
  subNoAuftraggeberEmail: 'Aucune adresse e-mail enregistrée pour le mandant.',
  subInvoiceAttachFailed: "Le PDF de la facture n'a pas pu être créé — envoi interrompu.",
  subChangesLabel: 'Modifications',
  subStepCustomer: 'Client',
  subStepAuftraggeber: 'Mandant',
  subSkipCustomer: "Passer l'étape client",
  subNoCustomerEmail: 'Aucun e-mail du client — seul le mandant est informé.',
  subNotASubRapport: 'Pas un mandat de sous-traitance',
  subFertigmeldungEmailSubject: 'Mandat terminé',
  subFertigmeldungEmailBody:
    "Le mandat a été terminé comme convenu, sans écart. Veuillez trouver ci-joint le fichier d'avis de fin pour vos dossiers.",
  subCustomerEmailOnBehalfOf: 'pour le compte de {AuftraggeberCompany}',
  subCompletionEmailSubject: "Rapport d'écart",
  subCompletionEmailBody: "Veuillez trouver ci-joint le rapport d'écart du mandat terminé.",
  subCompletionUpdatedOn: 'Rapport mis à jour',
  subOriginatedEmailSubject: 'Rapport de travail',
  subOriginatedEmailBody:
    'Vous trouverez en annexe le rapport de travail (PDF) ainsi que le fichier de transfert (.zvx) à importer dans Zelvano.',
  subOriginatedInvoiceEmailBody:
    'Le mandat est terminé. Vous trouverez en annexe la facture, le rapport de travail (PDF) ainsi que le fichier de transfert (.zvx) à importer dans Zelvano.',
  subOriginatedCustomerEmailSubject:
    'Mandat de {AuftraggeberCompany} — Rapport de travail {RapportNr}',
  subOriginatedCustomerEmailBody:
    "Bonjour {CustomerSalutation}\n\nJe m'appelle {SubContact}. Pour le compte de {AuftraggeberCompany}, je réaliserai la réparation prévue sur votre véhicule.\n\nVous trouverez en pièce jointe le rapport de travail décrivant les interventions prévues. Pour toute question ou demande de rendez-vous, n'hésitez pas à me contacter directement.",
  auditAuftraggeberInformed: 'Mandant informé',
  auditDeviationResent: 'Écart renvoyé à',
  auditCustomerNotified: 'Client informé par e-mail',
  auditDeletedFinal: 'supprimé définitivement',
  auditDeletedDraft: 'supprimé (brouillon)',
  auditModified: 'modifié',
  auditInvoiceCreatedForSub: 'Facture de sous-traitance créée pour',
  versicherung: 'Assurance',
  pdfGenFailed: 'Impossible de générer le PDF',
  customerGenericSalutation: 'Madame, Monsieur',
  emailSendFailedRetry: "L'e-mail n'a pas pu être ouvert — veuillez réessayer.",
  totalExcl: 'Total',
  subAttachRemembered: '« Le client reçoit » enregistré pour ce client',
  subDelegationReceivedAudit: 'Délégation reçue',
  subDelegationReceivedToast:
    "Mandat reçu de {company} — créez un nouveau rapport pour ce donneur d'ordre ; le client est déjà dans le carnet d'adresses.",
  subJobImported: 'Mandat de sous-traitance importé avec succès',
  subJobRenumbered: 'Il figure ici sous {number}, car {original} est déjà attribué.',
  subPrefixCollisionToast:
    'Conflit de préfixe : {company} utilise déjà {proposed}. Nouveau préfixe : {assigned}.',
  subTermsUpdateReceivedToast:
    'Conditions de {company} reprises — elles valent pour les nouveaux rapports. Les rapports existants gardent les conditions convenues.',
  subTermsUpdateReceivedAudit: 'Conditions mises à jour',
  subReceivedDelegationDismissConfirm:
    "Retirer le mandat de la liste ? Le client reste dans le carnet d'adresses. Un nouveau rapport pour ce donneur d'ordre utilisera ensuite les dernières conditions reçues.",
  subReceivedDelegationDismissAudit: 'Mandat reçu retiré',
  subJobUpdatedToast: 'Mise à jour du mandat appliquée — le rapport {number} a été mis à jour.',
  subResendForwarded:
    'Le rapport {number} a été transmis à {sub} — la mise à jour ne peut pas être reprise ici.',
  subResendArchived: 'Le rapport correspondant est archivé — désarchivez-le et importez à nouveau',
  subCreateRapportBlocked:
    "Nouveaux rapports non autorisés — ce donneur d'ordre ne vous a pas donné d'autorisation",
  auditAufCustomerRevived: "Client du donneur d'ordre réaffiché",
  auditDeviationReceived: 'Écart reçu',
  auditRapportModified: 'Rapport modifié',
  auditRapportUnchanged: 'inchangé',
  auditForwardTermsSet: "Rémunération saisie à l'import",
  auditForwardRevoked: 'Transmission révoquée',
  auditCorrectionImported: "Correction du donneur d'ordre appliquée",
  auditArchivedOnForward: 'Archivé automatiquement (transmission)',
  auditSubAgreedAmountSet: 'Montant convenu saisi',
  auditSubOriginatedImported: 'Rapport sous-traitant importé',
  auditSubOriginatedOverwritten: 'Rapport sous-traitant mis à jour',
  auditSubCustomerNotified: 'Le sous-traitant a informé le client',
  auditSubImported: 'Mandat de sous-traitance importé de',
  auditSubForwarded: 'Transmis à un autre sous-traitant',
  auditSubForwardImported: 'Mandat transmis importé',
  auditSubJobUpdated: 'Mise à jour du mandat appliquée',
  subKeyChangedTitle: 'Clé de chiffrement modifiée',
  subKeyChangedMessage:
    "La clé de chiffrement de {partner} a changé. Accepter la nouvelle clé ? Ne l'acceptez que si vous attendez ce changement.",
  subKeyChangedConfirm: 'Accepter la nouvelle clé',
  subKeyChangedCancel: "Garder l'ancienne clé",
  subOriginatedImportToast: 'Rapport sous-traitant importé',
  subOriginatedOverwriteToast: 'Rapport sous-traitant mis à jour',
  subOriginatedSubChangedWhilePaid:
    'Le rapport {number} est marqué comme payé à {sub} — retirez la marque « payé », puis importez à nouveau.',
  subCompletionImported: 'Avis de fin importé',
  subCompletionImportedModified: 'Écart importé — le rapport a été modifié',
  subCompletionAmbiguousSub:
    "Avis de fin non attribué : plusieurs sous-traitants sont attribués à ce numéro de rapport et l'expéditeur ne correspond clairement à aucun d'eux. Veuillez vérifier les attributions dans la fenêtre « Gérer ».",
  subCompletionNoAssignment:
    'Avis de fin pour {number} non attribué : aucune attribution de sous-traitant ne correspond. Attribuez à nouveau le mandat au sous-traitant et importez le fichier encore une fois.',
  subForwardFromSelf:
    "Cette transmission concerne un mandat dont vous êtes vous-même le donneur d'ordre — le fichier est destiné à une autre entreprise.",
  subForwardInvalidFile: 'Fichier de transmission incomplet — veuillez le redemander.',
  subForwardNoRateSnapshot:
    "Transmission impossible — aucune fiche tarifaire n'est enregistrée pour ce donneur d'ordre.",
  subForwardUpdatedToast: 'Mandat transmis mis à jour.',
  subForwardImportedToast: 'Mandat de {sub} repris — à facturer à {auftraggeber}.',
  subForwardSentToast: 'Mandat {number} transmis à {sub} — le rapport a été archivé.',
  subForwardRevokedToast: 'Transmission révoquée — le rapport est de nouveau actif.',
  subForwardEmailSubject: 'Transmission du mandat',
  subForwardEmailBody:
    "Veuillez trouver ci-joint la transmission du mandat {number} de {auftraggeber}. Importez le fichier .zvx joint dans Zelvano — vous reprenez le rapport et facturez directement au donneur d'ordre.",
  subForwardNotifySubject: 'Mandat {number} — transmission à {sub}',
  subForwardNotifyBody:
    'Le mandat {number} ({vehicle}) sera désormais exécuté par {sub}. Cette entreprise reprend le rapport et vous facture directement.',
  subForwardSoftBlockTitle: 'Le rapport a été transmis',
  subForwardSoftBlockMessage:
    'Ce rapport a été transmis à {sub} — le mandat appartient maintenant à cette entreprise. Continuer quand même ? (Mieux vaut utiliser « Révoquer la transmission » dans la fenêtre « Mandat de sous-traitance ».)',
  subForwardSoftBlockConfirm: 'Continuer quand même',
  subCorrectionNoMatch: 'Aucun rapport ne correspond à cette correction',
  subCorrectionArchived:
    'Le rapport correspondant est archivé — désarchivez-le et importez à nouveau',
  subCorrectionStaleRead: 'Le rapport a changé entre-temps — veuillez importer à nouveau.',
  subCorrectionStornoReason:
    "Correction du donneur d'ordre — rémunération {old} → {new} {currency}",
  subReportStornoReason: 'Rapport modifié — rémunération {old} → {new} {currency}',
  subReplaceInvoiceAndSend: 'Remplacer la facture et l’envoyer',
  subBillChangedMeanwhile:
    'Le rapport ou la facture a changé entre-temps. Veuillez vérifier à nouveau les montants.',
  subBillOutdated:
    'La facture {number} indique {old} pour {report}. Le rapport a été modifié ensuite et donne {new}. « Mandat de sous-traitance » indique ce que vous pouvez faire.',
  subSendOldBill: 'Envoyer l’ancienne facture',
  subCorrectionReplacementFailed:
    "La facture de remplacement n'a pas pu être créée automatiquement — veuillez vérifier la facture vous-même (annulation/note de crédit).",
  subCorrectionImportedToast: 'Correction appliquée — le rapport {number} a été mis à jour.',
  subCorrectionUnchangedToast: 'Correction appliquée — aucun changement de contenu.',
  errorSaving: "Erreur lors de l'enregistrement",
  timelineEventCustomerNotified: 'Client informé',
  timelineEventSubForwarded: 'Transmis à un autre sous-traitant',
  timelineEventSubForwardImported: 'Mandat transmis importé',
  timelineEventForwardTermsSet: 'Rémunération saisie',
  timelineEventForwardRevoked: 'Transmission révoquée',
  timelineEventCorrectionSent: 'Correction envoyée au sous-traitant',
  timelineEventCorrectionImported: 'Correction appliquée',
}
