import type { jobFiles as german } from '../de/jobFiles'

export const jobFiles: typeof german = {
  subImportShareOlderVersionWarning:
    'Le sous-traitant travaille avec une ancienne version du programme ({sender}) qui ne connaît pas la part des consommables. Le décompte contient probablement tous les consommables ; comparez le montant avant de payer.',
  subSenderUnprovenTitle: 'Expéditeur non vérifié',
  subSenderUnproven:
    "Une clé est enregistrée ici pour {company}, mais ce fichier n'est pas chiffré avec elle. Il peut provenir de quelqu'un d'autre. Renseignez-vous auprès de l'expéditeur avant de le reprendre.",
  subOlderFileWarning:
    "Ce fichier est plus ancien que la version actuelle de ce rapport — l'importation le ramène à la version antérieure.",
  subReportReplacesWarning:
    "Vous avez modifié ce rapport depuis le dernier échange — l'importation remplace les travaux et les photos par la version du sous-traitant. Vos prix et vos indications sur le véhicule sont conservés.",
  subSelfImportWarning:
    'Ce fichier provient de votre propre installation. Un mandat ne peut pas être envoyé à soi-même.',
  subImportNewerVersionWarning:
    "Ce fichier a été créé avec une version plus récente du programme ({sender} ; ici : {own}). L'import fonctionne, mais certaines nouvelles données ne seront peut-être pas affichées.",
  subFertigmeldungImportConfirm: "Accepter l'avis de fin",
  subOriginalReport: "Mandat d'origine",
  subReportPriceHere: 'Le mandat coûtera ensuite {after} ici au lieu de {before}.',
  subReportForOlderOrder:
    'Le rapport répond à un mandat antérieur, pas au dernier que vous avez envoyé.',
  subReportOfPaidOrder:
    'Le rapport concerne le mandat précédent, déjà payé. Le nouveau mandat reste ouvert.',
  subReportKeepsEntries: "Ces indications restent telles qu'elles figurent ici :",
  subReportOtherEntry: '{own} (dans le rapport {reported})',
  subAuftraggeberCustomerInformedLine: 'Client informé',
  subDuplicateWarning: 'Ce mandat a déjà été importé',
  subDelegationCardTitle: 'Délégation — saisir les dommages sur place',
  subDelegationImportHint:
    "L'import reprend le donneur d'ordre et le client. Créez ensuite un nouveau rapport pour ce donneur d'ordre — le client est déjà dans le carnet d'adresses.",
  subDelegationImportConfirm: 'Accepter la délégation',
  subJobImportTitle: 'Importer un mandat de sous-traitance',
  subJobImportConfirm: 'Importer',
  subJobDetails: 'Détails du mandat',
  subCompletionImportTitle: "Importer l'avis de fin",
  subCompletionFrom: "Rapport d'écart de",
  subCompletionImportConfirm: "Accepter l'écart",
  subRapportUnchangedHeadline: 'Mandat terminé — aucune adaptation',
  subRapportUnchangedSubtext: 'Le rapport est identique à celui que vous avez envoyé.',
  subRapportModifiedHeadline: 'Mandat terminé — avec adaptations',
  subRapportModifiedSubtext: 'Le sous-traitant a modifié le rapport. Veuillez vérifier.',
  subUpdateImportTitle: "Mise à jour d'un mandat existant",
  subUpdateImportBody: "Déjà importé sous {number} — l'import met ce rapport à jour.",
  subUpdateImportInvoiceHint: 'Avis de fin avec facture — le mandat est marqué comme « Terminé ».',
  subUpdateInvoiceAffectedHint:
    "Facture concernée{number} — à vérifier après l'import (annulation/note de crédit à la main).",
  subKeyDecryptLabel: 'Ce fichier est chiffré',
  subKeyWrong: 'Clé incorrecte. Veuillez réessayer.',
  subKeyDecryptBtn: 'Déchiffrer',
  subKeyPlaceholder: "PDR-… (reçue du donneur d'ordre)",
  subForwardImportTitle: 'Mandat transmis',
  subForwardFrom: 'Transmis par',
  subForwardAuftraggeberCard: "Donneur d'ordre",
  subForwardAuftraggeberHint:
    "Le rapport est repris comme mandat de sous-traitance pour ce donneur d'ordre — c'est à lui que vous facturez, et non à l'entreprise qui transmet.",
  subForwardConflictOwn:
    "Le rapport {number} vient de vous — vous l'avez vous-même transmis. Utilisez « Révoquer la transmission » sur le rapport archivé.",
  subForwardNumberConflict:
    'Le numéro de rapport {number} existe déjà dans cette entreprise — le mandat ne peut pas être importé ici.',
  subForwardStandingTermsTitle: 'Rémunération — conditions existantes',
  subForwardStandingTermsBody: 'Vos conditions existantes avec {auftraggeber} sont reprises.',
  subForwardReferenceTitle: 'Conditions de {sub} (pour information)',
  subForwardImportConfirm: 'Reprendre le mandat',
  subForwardTermsTitle: "Votre rémunération avec le donneur d'ordre",
  subForwardTermsBody:
    "Aucune condition n'est enregistrée sur cet appareil pour {auftraggeber}. Saisissez la part convenue avant de reprendre le mandat.",
  subForwardTermsPercentLabel: 'Part (% du montant net)',
  subForwardTermsDaysLabel: 'Délai de paiement (jours)',
  subForwardTermsPercentInvalid: 'Veuillez indiquer une part entre 1 et 100 %.',
  subForwardTermsPreview: '{percent}% du montant net · délai de paiement {days} jours',
  subForwardTermsPreviewOne: '{percent}% du montant net · délai de paiement {days} jour',
  subCorrectionImportTitle: "Correction du donneur d'ordre",
  subCorrectionImportConfirm: 'Appliquer la correction',
  subCorrectionImportInvoiceConfirm: 'Importer & mettre à jour la facture',
  subCorrectionFrom: 'Correction de',
  subCorrectionTargetTitle: 'Met à jour le rapport {number}',
  subCorrectionTargetBody:
    "Le donneur d'ordre a adapté le rapport — l'import reprend les modifications dans votre rapport.",
  subCorrectionLocalEditsWarning:
    "Vous avez modifié ce rapport sur cet appareil depuis le dernier envoi — l'import remplace vos modifications par la version du donneur d'ordre.",
  subCorrectionNoTargetHint:
    'Aucun rapport de cette entreprise ne correspond à cette correction ({number}).',
  subCorrectionInvoiceTitle: "Facture au donneur d'ordre",
  subCorrectionInvoiceAutoBody:
    'Facture {number} : {old} → {new} (annulation + facture de remplacement)',
  subCorrectionInvoiceMultiJob:
    'La facture de remplacement recalcule tous les rapports de cette facture : {numbers}',
  subCorrectionInvoiceManualBody: "La facture n'est pas adaptée automatiquement.",
  subCorrectionInvoiceDelta:
    "Jusqu'ici {old} — la correction donne {new}. Faites ensuite vous-même l'annulation ou la note de crédit.",
  subCorrectionInvoiceReasonCancelled: 'La facture est déjà annulée.',
  subCorrectionInvoiceReasonPaid:
    "Un paiement est déjà saisi sur la facture — elle n'est pas annulée automatiquement.",
  subCorrectionInvoiceReasonJobMissing: 'Un rapport de cette facture est introuvable.',
  subCorrectionInvoiceReasonZeroLine:
    "Une ligne de la facture donnerait 0.00 — veuillez d'abord clarifier la rémunération.",
  subCorrectionInvoiceReasonBatchGate:
    'La facture ne peut pas être recréée automatiquement (p. ex. monnaies différentes).',
  subTermsUpdateCardTitle: 'Mise à jour des conditions',
  subTermsUpdateCardBody:
    "{company} a adapté la rémunération des futurs mandats. L'import ne reprend que ces conditions — aucun nouveau mandat n'est créé et les rapports existants restent inchangés.",
  subTermsUpdateImportConfirm: 'Reprendre les conditions',
  mehrereBetriebeCorrectionNoMatchHint:
    'Aucun rapport de cette entreprise ne correspond à cette correction. Elle appartient peut-être à votre autre entreprise.',
  mehrereBetriebeCorrectionArchivedHint:
    'Le rapport correspondant est archivé dans cette entreprise — désarchivez-le et importez à nouveau. Ou le fichier appartient à votre autre entreprise.',
  mehrereBetriebeForwardConflictHint:
    'Ce numéro de rapport existe déjà dans cette entreprise. La transmission est peut-être destinée à votre autre entreprise.',
  mehrereBetriebeCurrentBadge: 'Entreprise actuelle',
  mehrereBetriebeCompletionNoMatchHint:
    'Aucun mandat de cette entreprise ne correspond à cet avis de fin. Il appartient peut-être à votre autre entreprise.',
  mehrereBetriebeDefaultLabel: 'Entreprise par défaut',
  mehrereBetriebeOpenFileTitle: 'Ouvrir dans quelle entreprise ?',
  mehrereBetriebeOpenFileHint:
    'Plusieurs entreprises sont configurées sur cet ordinateur. Choisissez celle à laquelle ce fichier est destiné.',
  mehrereBetriebeOpenFileAction: 'Ouvrir dans « {label} »',
  mehrereBetriebeOpenFileWrongKeyHint:
    'Aucune clé enregistrée ne convient. Si ce fichier est destiné à votre autre entreprise, ouvrez-le là-bas — la clé y est peut-être enregistrée. Sinon, saisissez ci-dessous la clé reçue.',
  mehrereBetriebeOpenFileError:
    "L'autre entreprise n'a pas pu être démarrée. Veuillez l'ouvrir vous-même et y importer le fichier.",
  subBaseNetAfterDiscount: 'Montant net après rabais (sans TVA)',
  tage: 'jours',
  parkSurchargesTotal: 'Total suppléments',
  perHourShort: 'h',
  withInvoice: 'avec facture',
  analyzing: 'Analyse du fichier…',
  importieren: 'Importer',
  fotos: 'Photos',
  jobTransferExportTitle: 'Transférer le mandat',
  jobTransferRecipientLabel: 'Destinataire (pour vous seulement)',
  jobTransferRecipientPlaceholder: 'p. ex. Carrosserie Exemple SA',
  jobTransferEncrypt: 'Chiffrer le fichier',
  jobTransferSignatureNote:
    'Les signatures des clients, le procès-verbal de réception, les factures et vos notes internes ne sont PAS transférés.',
  jobTransferEmailSubject: 'Transfert du mandat',
  jobTransferEmailBody:
    'Veuillez trouver ci-joint le mandat {nr}. Importez le fichier .zvx joint dans Zelvano — le mandat apparaîtra chez vous comme votre propre mandat, avec votre numéro et votre en-tête.',
  jobTransferDoneFull: 'Mandat {nr} transféré — la ligne est maintenant verrouillée.',
  jobTransferDoneShared: 'Mandat {nr} partagé — votre copie reste active.',
  jobTransferImportTitle: 'Reprendre un mandat',
  jobTransferFrom: 'De',
  jobTransferOriginalNumber: "Numéro chez l'expéditeur",
  jobTransferSenderTotal: "Total général chez l'expéditeur",
  jobTransferPhotoCountMismatch: 'Le fichier contient {have} photos au lieu des {want} annoncées.',
  jobTransferSharedNote:
    'Mandat partagé : chaque entreprise facture elle-même sa part. Créez pour cela une facture manuelle — « Créer une facture » facturerait le montant complet.',
  jobTransferKeyPlaceholder: "PDR-… (reçue de l'entreprise qui transfère)",
  jobFileDamaged:
    'Le fichier « {filename} » est endommagé ou incomplet. Demandez qu’on vous le renvoie.',
  jobFileUnreadable:
    'Le fichier « {filename} » ne peut pas être lu. Il a peut-être été déplacé ou supprimé.',
  jobTransferInvalidFile: 'Fichier non valable',
  jobTransferIsSubFileTitle: "C'est un mandat de sous-traitance",
  jobTransferIsSubFileBody:
    'Ce fichier est un mandat de sous-traitance et non un transfert de mandat. Ouvrez-le par la boîte de réception de sous-traitance.',
  jobTransferImported: 'Mandat repris sous {nr}.',
  jobTransferIsTransferFile: "C'est un transfert de mandat",
  jobTransferIsTransferFileHint:
    "Ce fichier n'est pas un mandat de sous-traitance, mais un mandat transféré. Il est importé comme votre propre mandat, avec votre numéro et votre en-tête.",
  jobTransferOpenImport: 'Ouvrir le transfert',
  jobTransferModeTitle: 'Type de transfert',
  jobTransferModeFull: 'Transférer entièrement',
  jobTransferModeFullHint:
    "L'autre entreprise reprend le mandat et le facture à 100 %. Votre mandat passe au statut « Transféré » et est verrouillé.",
  jobTransferModeShared: 'Partager avec un partenaire',
  jobTransferModeSharedHint:
    'Les deux entreprises travaillent sur le véhicule et facturent chacune leur part. Votre mandat reste actif. Pour votre part, créez une facture manuelle.',
  jobTransferMessageLabel: 'Message au destinataire (facultatif)',
  jobTransferMessagePlaceholder:
    'p. ex. il manque encore les photos du toit, je les envoie demain.',
  jobTransferMessageHint:
    "Affiché au destinataire lors de l'import. Le message voyage dans le fichier — donc non chiffré si l'export ne l'est pas.",
  jobTransferEncryptOn: 'activé',
  jobTransferEncryptOff: 'désactivé',
  jobTransferEncryptHint:
    'La clé est envoyée SÉPARÉMENT au destinataire — jamais dans le même e-mail que le fichier.',
  jobTransferKeyByEmail: 'Envoyer la clé par e-mail',
  jobTransferKeyRegenerate: 'Générer à nouveau',
  jobTransferKeyRegenerateHint:
    "La clé actuelle ouvre le fichier que l'entreprise partenaire possède déjà.",
  jobTransferKeyReused: 'Clé actuelle — elle ouvre aussi le fichier que vous avez déjà transféré.',
  jobTransferBlockNotFound: 'Mandat introuvable.',
  jobTransferBlockDocType: 'Seuls les devis et les rapports de travail peuvent être transférés.',
  jobTransferBlockSubRelated:
    'Les mandats de sous-traitance ne peuvent pas être transférés — utilisez pour cela la transmission à un autre sous-traitant.',
  jobTransferBlockInvoiced: 'Une facture existe déjà pour ce mandat.',
  jobTransferBlockReceipted: 'Ce mandat a déjà été terminé par une quittance.',
  jobTransferBlockStatus: 'Le mandat ne peut pas être transféré dans ce statut.',
  jobTransferBlockInsurance:
    "Une procédure d'assurance directe est en cours pour ce mandat. Le transfert et le partage ne sont alors pas prévus — terminez la procédure ou interrompez-la.",
  jobTransferBlockRegionTitle: 'Autre région',
  jobTransferBlockRegionBody:
    "Ce fichier provient de la région {from}, cet appareil travaille dans la région {to}. Les montants changeraient de règle d'arrondi — l'import est donc bloqué.",
  jobTransferBlockCurrencyTitle: 'Autre monnaie de facturation',
  jobTransferBlockCurrencyBody:
    "L'expéditeur facture les dégâts de grêle de ce tableau tarifaire dans une autre monnaie que cet appareil. Au premier enregistrement, le mandat changerait de monnaie et de règle d'arrondi — l'import est donc bloqué. Alignez le réglage « Monnaie de facturation des tableaux suisses ».",
  jobTransferBlockSelfTitle: "C'est votre propre fichier de transfert",
  jobTransferBlockSelfBody:
    'Vous avez créé ce fichier vous-même. Pour récupérer le mandat, utilisez « Annuler le transfert » dans le menu ⋮ de la ligne — un import créerait une deuxième copie avec un nouveau numéro.',
  jobTransferBlockDuplicateTitle: 'Déjà importé',
  jobTransferBlockDuplicateBody: 'Ce transfert a déjà été importé sous {nr}.',
  jobTransferBlockVersionTitle: 'Version plus récente nécessaire',
  jobTransferBlockVersionBody:
    'Ce fichier a été créé avec une version plus récente de Zelvano. Veuillez mettre à jour le programme.',
  jobTransferWarnRental:
    "Un contrat de location ouvert ({nr}) existe pour ce mandat. Il n'est PAS transféré et reste chez vous.",
  jobTransferWarnAlready:
    'Ce mandat a déjà été transféré ou partagé. Un nouvel export remplace la clé enregistrée — la clé actuelle est préremplie ci-dessous.',
  jobTransferWarnSameJob:
    "Vous avez déjà un mandat pour ce véhicule et ce client ({nr}). Vérifiez qu'il s'agit bien d'un deuxième mandat.",
  jobTransferConfirmTitle: 'Fichier transféré ?',
  jobTransferConfirmBody:
    'Le fichier a-t-il bien été enregistré ou envoyé ? Le mandat passe maintenant au statut « Transféré » et est verrouillé.',
  jobTransferConfirmYes: 'Oui, transféré',
  jobTransferPlainEmailTitle: 'Envoyer sans chiffrement ?',
  jobTransferPlainEmailBody:
    'Le fichier contient le nom du client, son adresse et tous les dommages, et part non chiffré par e-mail. Vous pouvez plutôt déplier « Chiffrer le fichier » et envoyer la clé séparément.',
  jobTransferPlainEmailYes: 'Envoyer quand même',
  jobTransferCustomerTitle: 'Client',
  jobTransferCustomerLink: 'Lier à un client existant',
  jobTransferCustomerMaybe: 'Serait-ce ce client ?',
  jobTransferCustomerSpellingNote: 'orthographe différente',
  jobTransferCustomerSimilarNote: 'nom semblable — veuillez vérifier',
  jobTransferCustomerAmbiguous: 'plusieurs clients portent ce nom — veuillez vérifier',
  jobTransferCustomerCreate: 'Créer comme nouveau client',
  jobTransferCustomerNone: 'Importer sans client',
  jobTransferCustomerNoneHint: 'À attribuer plus tard dans le mandat.',
  jobTransferRevertConfirm:
    "Le mandat est déverrouillé et peut de nouveau être modifié et facturé ici. Assurez-vous que l'autre entreprise ne l'a PAS repris — sinon deux factures seront établies pour la même réparation.",
  jobTransferRevertDone: 'Transfert annulé — le mandat est déverrouillé.',
  jobTransferRevertSharedConfirm:
    "La marque « Partagé » est retirée. Le mandat n'a jamais été verrouillé et reste inchangé — vérifiez toutefois que l'entreprise partenaire n'a vraiment pas reçu le fichier.",
  jobTransferRevertSharedDone: 'Partage annulé — la marque a été retirée.',
  auditTransferredOutFull: 'Mandat entièrement transféré',
  auditTransferredOutShared: 'Mandat partagé avec un partenaire',
  auditTransferredIn: 'Mandat repris',
  timelineEventTransferredOut: 'Mandat transféré',
  timelineEventTransferredIn: 'Mandat repris',
  timelineEventTransferReverted: 'Transfert annulé',
  jobPackageExportMissingAttachments:
    "Paquet créé — {n} pièce(s) jointe(s) n'ont pas pu être lues (pas d'accès au dossier du mandat).",
  jobPackageExportWithWarnings: 'Paquet créé — voir les remarques dans README.txt du ZIP.',
  jobPackageExportFailed: "Échec de l'export.",
  jobPackageReadmeTitle: 'Zelvano — paquet du mandat',
  jobPackageReadmeCreated: 'Créé le',
  jobPackageReadmeReport: 'N° de rapport',
  jobPackageReadmeCustomer: 'Client',
  jobPackageReadmeVehicle: 'Véhicule',
  jobPackageReadmePlate: 'Immatriculation',
  jobPackageReadmeVin: 'N° de châssis',
  jobPackageReadmeDate: 'Date',
  jobPackageReadmeStatus: 'Statut',
  jobPackageReadmeRegion: 'Région',
  jobPackageReadmeContents: 'Contenu',
  jobPackageReadmeNotes: 'Remarques',
  jobPackageReadmePhotos: 'Photos',
  jobPackageReadmeAttachments: 'Pièces jointes',
  jobPackageReadmeHistory: "Entrées d'activité",
  jobPackageReadmeAttachmentsMissing:
    "{n} pièce(s) jointe(s) n'ont pas pu être lues (pas d'accès au dossier du mandat ou fichier introuvable).",
  jobPackageReadmeChainValid: 'Chaîne de hachage vérifiée',
  jobPackageReadmeChainInvalid: "Chaîne de hachage non valable à partir de l'entrée {id}",
  jobPackageReadmePdfFallback: 'Échec de la conversion PDF — HTML joint',
  jobPackageReadmeReportFailed: "Le rapport n'a pas pu être généré",
  jobPackageReadmeGenerated: 'Créé avec Zelvano',
  subStateZugewiesen: 'attribué',
  subStateInArbeit: 'en cours',
  subStateOffen: 'ouvert',
  subStateBezahlt: 'payé',
  subStateStorniert: 'annulé',
}
