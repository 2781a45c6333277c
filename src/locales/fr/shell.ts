import type { shell as german } from '../de/shell'

export const shell: typeof german = {
  analytics: 'Analyses',
  androidEmailIconTooltipNative: 'Mode e-mail : application e-mail. Touchez pour les détails.',
  androidEmailIconToastNative:
    "Mode e-mail : via l'application e-mail (Gmail/Outlook). Modifiable sous Paramètres → E-mail.",
  appSubtitle: 'Saisie professionnelle des dommages',
  backToDashboard: 'Retour au Dashboard',
  backupMenu: 'Sauvegarde',
  backupClearAll: 'Supprimer toutes les données',
  backupLoadDemo: 'Charger les données de démo',
  backupSectionSave: 'Sauvegarder',
  backupTierKomplettDesc: 'Toutes les données + photos',
  backupTierKomplettTooltip:
    "Recommandé. Sauvegarde toutes les données, y compris les photos et le journal d'audit. Idéal pour transférer les données sur un autre appareil.",
  backupRestoreButton: 'Restaurer la sauvegarde',
  dashboard: 'Dashboard',
  footerDevBadge: 'Environnement de développement et de test — ne pas utiliser en production',
  footerChangelog: 'Changelog',
  footerImpressum: 'Mentions légales',
  footerDatenschutz: 'Protection des données',
  footerHaftung: 'Responsabilité',
  footerHelp: 'Aide',
  globalSearchTitle: 'Recherche globale',
  globalSearchButtonTitle: 'Rechercher partout',
  globalSearchKeys: 'Ctrl+K',
  globalSearchHint:
    'Saisissez une immatriculation, un numéro de châssis, un nom ou un numéro — mandats, factures, quittances, contrats de location et clients en une seule recherche.',
  globalSearchNoResults: 'Aucun résultat',
  globalSearchMoreHits: '{n} autres résultats',
  imapPass: 'Mot de passe',
  kostenvoranschlaege: 'Devis',
  newHagelAuftrag: 'Mandat grêle',
  newParkschadenAuftrag: 'Mandat dommages parking',
  newHagelAuftragTitle: 'Commencer un nouveau mandat grêle',
  newParkschadenAuftragTitle: 'Commencer un nouveau mandat dommages parking',
  notifications: 'Notifications',
  pricingUnitVersion: 'Unité tarifaire',
  smtpEnabled: "Activer l'envoi direct SMTP",
  smtpStatusActive: 'Envoi direct SMTP actif',
  smtpStatusInactive: 'SMTP non configuré — à configurer dans les paramètres',
  subArbeit: 'Sous-traitance',
  withDiscount: 'avec rabais',
  arbeitsordnerWaehlen: 'Choisir le dossier de travail',
  autoSaveOverwriteSkippedToast:
    'Dossier du mandat non mis à jour — les fichiers du dossier sont encore dans leur ancienne version.',
  autoSaveOverwriteInvoiceSkippedToast:
    'PDF de la facture non mis à jour — le fichier du dossier est encore dans son ancienne version.',
  demoNeedsFolderTitle: 'Dossier de travail requis',
  demoNeedsFolderBody:
    "Veuillez d'abord choisir un dossier de travail. Sans emplacement de stockage, les données de démo ne peuvent pas être classées correctement et des erreurs surviendront plus tard à l'enregistrement.",
  fsStatusMissing: 'Emplacement de stockage manquant — veuillez le choisir',
  fsStatusDenied: "Réactiver l'accès aux fichiers — cliquer pour connecter",
  fsRestoreHeading: 'Reconnecter le dossier de travail',
  fsRestoreDesc:
    "L'accès au dossier de travail est perdu. Choisissez à nouveau le dossier pour que les rapports, factures et photos soient de nouveau enregistrés sous forme de fichiers.",
  fsRestoreChooseFolder: 'Choisir le dossier de travail',
  fsRestoreSkip: 'Plus tard',
  fsRestoreChoose: 'Choisir',
  photoQuotaExceededToast: "Espace de stockage plein — les photos n'ont pas pu être enregistrées.",
  pdfsWaiting:
    '{n} PDF manquent encore dans le dossier de travail : il est plein ou inaccessible. Zelvano les ajoutera dès que possible.',
  pdfsWaitingOne:
    'Un PDF manque encore dans le dossier de travail : il est plein ou inaccessible. Zelvano l’ajoutera dès que possible.',
  pickFolderNow: 'Choisir le dossier maintenant',
  demoFunctions: 'Fonctions de test bêta',
  crashTitle: 'Une erreur inattendue est survenue',
  crashText: "L'application a constaté une erreur. Vos données sont enregistrées en sécurité.",
  crashReload: 'Recharger la page',
  settingsStorageQuotaExceeded:
    "Stockage du navigateur plein — les paramètres ou le carnet d'adresses n'ont pas pu être enregistrés.",
  settingsStorageQuotaSuggest:
    "Veuillez raccourcir les modèles d'e-mail, supprimer les entrées inutilisées du carnet d'adresses ou créer une sauvegarde.",
  snapshotBackfillDoneToast: '{n} mandats figés.',
  snapshotBackfillDoneToastOne: '1 mandat figé.',
  snapshotBackfillErrorsToast: '{n} mandats figés, {errors} erreurs — voir la console.',
  vaultConflictAppliedToast: '{count} conflit(s) résolu(s){failed}',
  emailPhotoZipLabel: 'Autres photos ({n}) – ZIP',
  emailAllPhotosZipLabel: 'Toutes les photos ({n}) – ZIP',
  emailToneRememberedDu: 'Le client sera désormais tutoyé.',
  emailToneRememberedSie: 'Le client sera désormais vouvoyé.',
  gmailOutboxHint:
    "E-mail transmis à Gmail — si l'envoi reste bloqué, ouvrez brièvement l'application Gmail.",
  jobTransferKeyEmailSubject: 'Clé pour le transfert de mandat',
  jobTransferKeyEmailBody:
    "Voici la clé pour le transfert de mandat :\n\n{key}\n\nVeuillez la saisir dans Zelvano lors de l'import.",
  jobTransferImportMenu: 'Importer un transfert de mandat',
  jobTransferBlockInvoiceOnTransferred:
    "Ce mandat a été transféré à une autre entreprise — c'est elle qui le facture. Pour le récupérer, choisissez « Annuler le transfert » dans le menu ⋮.",
  subDelegationDismissConfirm:
    'Retirer la délégation de la liste ? Le fichier chez le sous-traitant reste valable.',
  subJobImportHint:
    "Importer un mandat de sous-traitance ou un mandat transféré (.zvx) d'une autre entreprise Zelvano",
  subJobImportShort: 'Import sous-traitance & rapport',
  subJobFileTooLarge: 'Fichier « {filename} » trop volumineux (max 200 Mo).',
  archivieren: 'Archiver',
  archivierungBestaetigung: 'Archiver ce document ? Il pourra être restauré plus tard.',
  bearbeiten: 'Modifier',
  deleteSubcontractorConfirm: 'Voulez-vous vraiment supprimer ce sous-traitant ?',
  deleteAuftraggeberConfirm: "Voulez-vous vraiment supprimer ce donneur d'ordre ?",
  duplicateDeleteCopyConfirm:
    "Supprimer la copie en double de {number} ? L'autre facture portant ce numéro est conservée.",
  endgueltigLoeschenBestaetigung:
    'Supprimer définitivement cette entrée ? Elle ne pourra pas être restaurée.',
  errorSavingDetail: "Erreur lors de l'enregistrement : {message}",
  savedWithoutPrice:
    "Vos données sont enregistrées, mais le prix n'a pas pu être calculé. Il reste à {betrag}. Veuillez vérifier les saisies.",
  jobChangedSince: 'Le mandat a été modifié entre-temps. Veuillez le vérifier.',
  editSentJobInfo: 'Le document a été envoyé le {datum}. Les modifications sont consignées.',
  deleteOnlyArchives: 'Seulement archivés, pas supprimés, et donc restaurables : {count}',
  lockMessageDocument: 'Ce document est verrouillé et ne peut pas être modifié.',
  whichValueTitle: 'Quelle valeur retenir ?',
  whichValueHint:
    "La même chose a été modifiée ailleurs entre-temps. Ce que vous ne choisissez pas reste dans l'historique.",
  whichValueYours: 'vous',
  whichValueOtherWindow: 'autre fenêtre',
  whichValueDecided: '{label} : « {kept} » au lieu de « {lost} »',
  errorLoadingEstimate: 'Erreur lors du chargement',
  errorDeletingEstimate: 'Erreur lors de la suppression',
  errorCancellingInvoiceDetail: "Erreur lors de l'annulation : {message}",
  estimateDeleted: 'Offre supprimée',
  estimateNotFound: 'Offre introuvable',
  externBilledClearConfirm:
    'Retirer la marque « Facturé en externe » ? Le rapport sera de nouveau considéré comme non facturé.',
  forceSetNumberInUse:
    'Le numéro {number} est déjà attribué (les factures annulées ou archivées gardent elles aussi leur numéro). Veuillez choisir un numéro libre.',
  gutschriftErfolgreich: 'Note de crédit {nummer} créée.',
  gutschriftEntwurfErstellt:
    "Note de crédit créée comme brouillon — le numéro sera attribué lors de l'émission.",
  hinweis: 'Remarque',
  invoiceDeleted: 'Facture supprimée, mandats liés de nouveau disponibles.',
  invoiceDeleteDraftConfirm:
    'Supprimer la facture ? Les mandats liés seront de nouveau disponibles.',
  invoiceDeletedDraft: 'Facture supprimée',
  invoiceNotFound: 'Facture introuvable',
  invoiceDeleteGapBlockedEu:
    "Cette facture ne peut pas être supprimée : il existe déjà des numéros de facture plus récents. Une lacune dans la numérotation continue n'est pas admise fiscalement. Veuillez plutôt annuler la facture – son numéro est ainsi conservé.",
  invoiceDeleteGapWarnNonEu:
    "Attention : la suppression laisse une lacune dans la numérotation des factures ({number}). Il est recommandé d'annuler plutôt la facture. Supprimer quand même ?",
  invoiceDeleteStornoGapBlockedEu:
    'Cette facture annulée ne peut pas être supprimée : il existe déjà des numéros de facture plus récents. Pour des raisons fiscales, les factures annulées doivent être conservées sans lacune.',
  invoiceKeptCancelled:
    'Annulé, mais déjà chez le client ou payé : {number}. Ce qui est sorti reste enregistré sous son numéro et ne peut pas être supprimé.',
  invoiceDeleteDraftConfirmNew:
    'Supprimer ce brouillon ? Les mandats liés seront de nouveau disponibles.',
  invoiceDeleteStillBilledConfirm:
    'Supprimer {number} définitivement ? Le mandat reste facturé, car il figure encore sur une autre facture.',
  invoiceDeleteNeverSentConfirm:
    "La facture {number} n'a pas encore été envoyée. La supprimer définitivement ? Les mandats liés seront de nouveau disponibles.",
  invoiceDeleteStornoReuseConfirm:
    'Supprimer définitivement la facture annulée {number} ? Son numéro sera libéré et proposé à nouveau lors de la prochaine création.',
  kvConvertedToRapport: 'Devis accepté — converti en rapport de travail {reportNumber}.',
  linkedInvoiceNewCustomer: 'La facture {nummer} sera ensuite adressée à {kunde}.',
  linkedInvoiceKeepsCustomer:
    'La facture {nummer} reste au nom de {kunde} ; seul son montant suit le mandat. Pour un autre destinataire, elle doit être annulée et établie à nouveau.',
  linkedInvoiceEditWarning:
    "Ce rapport est lié à une facture. La facture sera mise à jour automatiquement après l'enregistrement.",
  lockedFinancialChangeBlocked:
    "Cette modification concerne des prix ou des montants et ne peut pas être enregistrée tant que la facture {nummer} est verrouillée. Veuillez d'abord utiliser « Annuler & modifier ».",
  saveWithoutLocked: 'Enregistrer sans ces données',
  loeschen: 'Supprimer',
  nachVersandBearbeitenInfo:
    "La facture {nummer} a été envoyée par e-mail le {datum}. Les modifications sont consignées. La version envoyée est conservée dans l'historique.",
  nachDruckBearbeitenInfo:
    "La facture {nummer} a été imprimée ou téléchargée le {datum}. Les modifications sont consignées. La version de ce jour-là reste dans l'historique.",
  photoPathHealToast: '{n} photo(s) de nouveau liée(s)',
  photoCheckAllOk: 'Toutes les photos sont présentes',
  photoCheckMissing: '{n} photo(s) manquante(s) dans le dossier de travail',
  photoCheckNoPhotos: "Ce mandat n'a pas de photos",
  photoCheckUnavailable: "Dossier de travail inaccessible — les photos n'ont pas pu être vérifiées",
  reportNumberReusedToast: "{n} (numéro d'un brouillon supprimé, réutilisé)",
  saved: 'Enregistré avec succès',
  speichernUndAktualisieren: 'Enregistrer & mettre à jour',
  stornoErfolgreich: 'La facture {nummer} a été annulée.',
  stornoDraftBestaetigung:
    'Passer {nummer} au statut « Annulé » ? Vous pourrez restaurer le document plus tard par le menu ⋮.',
  stornoErfolgreichDokument: '{nummer} a été annulé.',
  stornoRapportHasInvoice:
    "Ce mandat figure sur la facture {nummer}. Veuillez d'abord annuler la facture.",
  stornoRapportHasQuittung:
    "Ce mandat est acquitté par la quittance {nummer}. Veuillez d'abord annuler la quittance.",
  stornoDokumentNichtGefunden: 'Document introuvable.',
  undoWriteOffConfirmTitle: 'Annuler le passage en perte ?',
  undoWriteOffConfirmMessage:
    "Le solde restant figurera de nouveau comme ouvert. S'il a été passé en perte par une note de crédit, celle-ci sera annulée.",
  versicherungLoeschen: "Supprimer l'assurance",
  auditNumberReused: 'Numéro réutilisé',
  auditDocument: 'Document',
  auditContextAfterSend: "après l'envoi",
  auditAccepted: 'Devis accepté → rapport de travail',
  auditArchived: 'archivé',
  auditCancelled: 'annulé',
  auditCancelledFor: 'annulée',
  auditRestored: 'restauré',
  auditRestoredFromCancel: 'restauré après annulation',
  auditEditingAfterSend: "Modification après l'envoi",
  auditCancelAndEdit: 'Annuler & modifier',
  classifyPayloadMissing: 'Contenu non comparable',
  classifyPriceFieldsChanged: 'Champs de prix modifiés',
  classifyDocRepaired: 'Document réparé',
  classifyFieldsChanged: 'Champs modifiés',
  classifyNoChange: 'Aucune modification importante',
  verifyChain: "Vérifier l'intégrité",
  autoSaveOverwriteTitle: 'Mettre à jour le dossier du mandat ?',
  autoSaveOverwriteBody:
    "Vos modifications sont déjà enregistrées dans Zelvano. Il ne s'agit plus que de la copie dans le dossier du mandat (PDF, photos, documents) :",
  autoSaveOverwriteUpdateExplain:
    'Les fichiers du dossier sont remplacés par la version actuelle. Les photos ou documents que vous avez retirés du rapport sont aussi retirés du dossier.',
  autoSaveOverwriteSkipExplain:
    "Le dossier garde pour l'instant l'ancienne version ; les documents ajoutés y sont tout de même déposés. Zelvano vous reposera la question au prochain enregistrement.",
  autoSaveOverwriteConfirm: 'Mettre à jour le dossier',
  autoSaveOverwriteCancel: 'Ne pas mettre à jour',
  autoSaveOverwriteDontAskAgain:
    "Ne plus demander — mettre à jour le dossier automatiquement à l'avenir (modifiable dans les paramètres)",
  autoSaveOverwriteInvoiceTitle: 'Mettre à jour le PDF de la facture ?',
  autoSaveOverwriteInvoiceBody:
    "La facture est déjà enregistrée. Il ne s'agit que du fichier PDF dans le dossier des factures du dossier de travail :",
  autoSaveOverwriteInvoiceUpdateExplain:
    'Le fichier PDF du dossier est remplacé par la version actuelle.',
  autoSaveOverwriteInvoiceSkipExplain:
    "Le fichier PDF du dossier reste pour l'instant dans son ancienne version.",
  cannotSwitchDoctypeWithSubAssigned:
    "Veuillez d'abord retirer le sous-traitant avant de changer le type de document.",
  datePickerTitle: 'Choisir une date',
  dateResetToday: 'Revenir à la date du jour',
  docImportUndoBannerTitle: 'Import appliqué — pas encore enregistré',
  docImportUndoBannerCounts:
    '{panels} éléments · {flags} caractéristiques · {kept} lignes conservées',
  docImportUndoBannerAction: "Annuler l'import",
  dokumentdatum: 'Date du document',
  fullNamePlaceholder: 'Prénom Nom',
  handschriftlichUnterschreiben: 'Signer à la main',
  keinAuftraggeber: "Aucun donneur d'ordre (votre propre rapport)",
  kundeBearbeiten: 'Modifier le client',
  lockBannerTitle: 'La facture {nummer} est verrouillée',
  lockBannerEditableHint:
    'Le technicien, la note et les données du véhicule peuvent être modifiés et enregistrés – les montants sont figés.',
  lockBannerChangeAmounts: "Modifier des montants ? La facture doit d'abord être annulée :",
  namePflichtError: 'Veuillez saisir un prénom ou un nom.',
  nameEingeben: 'Saisir le nom',
  newPrivateCustomer: 'Nouveau client privé',
  omitFromAddressBook: "Ne pas enregistrer dans le carnet d'adresses",
  parkschadenBadge: 'Parking',
  peerChangedCurrentRecordBanner:
    "Autre version disponible — à l'enregistrement, vous choisirez celle à conserver.",
  numberLike: 'Nombre, par exemple {example}',
  numberBetween: 'Nombre entre {min} et {max}',
  numberAtLeast: 'Au moins {min}',
  numberAtMost: 'Au plus {max}',
  numberWhole: 'Nombre entier sans décimales',
  numberDecimals: 'Au plus {count} décimales',
  dayLike: 'Date valable, par exemple {example}',
  withoutPrice: '{count} sans prix',
  customerRemoved: 'Client retiré : {kunde}',
  parkDamageRemoved: 'Retiré : {bauteil}',
  skipToDamage: 'Aller aux dommages',
  skipToTotal: 'Aller au total',
  keysTitle: 'Touches',
  keysNextRow: 'Ligne suivante',
  keysMove: 'De cellule en cellule',
  keysSwitch: 'Activer ou désactiver un supplément',
  keysTakeBack: 'Annuler la saisie',
  keysNextField: 'Champ suivant',
  keySpace: 'Espace',
  pendingReInvoiceHint:
    "La facture {nummer} a été annulée. Une nouvelle facture sera créée automatiquement à l'enregistrement.",
  privatBadge: 'Privé',
  privatkundeLabel: 'Client privé',
  rechnungStornierenHint:
    "Aucune nouvelle facture n'est créée – la facture reste définitivement annulée.",
  remove: 'Retirer',
  repairDateHint: 'Définie automatiquement au statut « En cours » ou « Terminé »',
  reparaturdatumLabel: 'Date de réparation',
  reportNumberGeneratedOnSave: "(généré à l'enregistrement)",
  saveAndSelect: 'Enregistrer & Sélectionner',
  saveNonFinancialHint:
    "N'enregistre que les modifications non financières – les montants sont verrouillés par la facture liée.",
  saveToContacts: 'Enregistrer dans les contacts',
  selectPricingTableHint: 'Choisissez le tableau tarifaire pour cette offre',
  selectCustomer: 'Choisir un client',
  selectFromAddressBook: "Choisir dans le carnet d'adresses",
  stornierenUndBearbeiten: 'Annuler & modifier',
  stornierenUndBearbeitenHint:
    "Une nouvelle facture corrigée sera ensuite créée automatiquement à l'enregistrement.",
  subArbeitsrapport: 'Rapport sous-traitant',
  subCreateRapportBlockedShort: "pas d'autorisation",
  unterschriftLoeschen: 'Effacer la signature',
  arbeitsrapport: 'Rapport de travail',
  dashEintraege: 'Entrées',
  dashAuftraege: 'Mandats',
  dashRepDatum: 'Date rép.',
  invoiceNumber: 'Numéro de facture',
  kostenvoranschlag: 'Devis',
  nextNumber: 'Prochain numéro',
  parkschadenrapport: 'Rapport dommages parking',
  quittung: 'Quittance',
  rechnung: 'Facture',
  reportNumber: 'N° de rapport',
  status: 'Statut',
  statusEntwurf: 'Brouillon',
  statusAkzeptiert: 'Accepté',
  statusAbgeschlossen: 'Terminé',
  statusErledigt: 'Terminé',
  statusKundeUebergeben: 'Remis au client',
  statusBezahlt: 'Payé',
  subWorkZugewiesen: 'Attribué',
  subWorkInArbeit: 'En cours',
  subWorkErledigt: 'Terminé',
  subPayOffen: 'Ouvert',
  subPayAbrechnungErstellt: 'Décompte créé',
  subPayTeilbezahlt: 'Payé en partie',
  subPayBezahlt: 'Payé',
  ansatz: 'Taux',
  austrianProfileLabel: 'Autriche 2025',
  aw: 'AW',
  awListProfileName: 'German AW List',
  damage: 'Dommage',
  demontageAW: 'AW dé-/montage',
  discountPercent: 'Rabais (%)',
  'field.steuernummer': 'Numéro fiscal',
  glueTech: 'Colle',
  invoiceTitle: 'INVOICE',
  pdfOutOfScopeExportNotice:
    "Prestation non imposable. Le lieu de la prestation se situe à l'étranger (§3a al. 2 UStG). La TVA est due par le bénéficiaire dans le pays de destination.",
  pdfOutOfScopeExportNoticeGeneric:
    "Prestation non imposable. Le lieu de la prestation se situe à l'étranger. La TVA est due par le bénéficiaire dans le pays de destination.",
  pdfKleinunternehmerHinweisGeneric: 'Pas de TVA facturée (franchise en base de TVA).',
  pdfKleinunternehmerHinweis:
    'Pas de TVA facturée — exonération pour micro-entreprise conformément au {law}.',
  profileId: 'Tableau tarifaire',
  roof: 'Toit',
  taxInvoiceTitle: 'TAX INVOICE',
  techniker: 'Technicien',
  upexProfileName: 'Belgique (UPEX)',
  vatRate: 'Taux de TVA',
  vat: 'TVA',
  year: 'Année',
  zwischentotal: 'Sous-total intermédiaire',
  docImportKindSilverdat: 'Calcul SilverDAT',
  docImportDents: 'impacts',
  docImportCheckAnzahl: 'Contrôle des impacts par ligne : {ok} sur {n} concordent',
  docImportCheckAnzahlNa: 'Contrôle des impacts : aucune colonne de nombre trouvée',
  docImportCheckZe: 'Réparation sans peinture : {printed} selon le document = {read} lus',
  docImportCheckZeNa: 'Total ZE : aucun bloc de totaux dans le document',
  docImportCheckAw: 'Contrôle des UT avec la table tarifaire : {ok} lignes sur {n} exactes',
  docImportCheckAwNa: 'Contrôle des UT avec la table tarifaire : non disponible',
  docImportCheckAwManual:
    'Contrôle des UT avec la table tarifaire : {ok} lignes sur {n} exactes · {m} manuelles',
  docImportCheckAwAllManual:
    'Contrôle des UT avec la table tarifaire : les {m} lignes sont toutes saisies à la main',
  docImportCheckAwMixed:
    'Contrôle des UT avec la table tarifaire : {ok} lignes sur {n} exactes · {d} avec une autre pondération des tailles mixtes',
  docImportNoteMixedSizeRule:
    "{panel} : Zelvano calcule {appAw} UT, le document {docAw} UT. Les nombres d'impacts concordent — les deux programmes pondèrent différemment les classes de taille. La différence subsiste après la reprise.",
  docImportCheckPriceUnrated:
    'Contrôle des prix {rate} : {ok} lignes sur {n} concordent · {u} sans taux',
  docImportCheckPriceUnratedNa:
    'Contrôle des prix : {n} ligne(s) sans taux attribuable — non contrôlée(s)',
  docImportNotePriceUnrated:
    "{n} ligne(s) de main-d'œuvre sans catégorie reconnaissable ({labels}) — leur prix n'a été comparé à aucun taux.",
  docImportCheck25: 'Lignes à 25 % : {ok} sur {n} concordent',
  docImportCheck25Na: 'Lignes à 25 % : absentes du document',
  docImportCheckDvnOk: "Codes d'éléments (DVN) : {n} sur {n} attribués",
  docImportCheckDvnBad: "Codes d'éléments (DVN) : {unknown} inconnus, {dup} en double",
  docImportBlockNoLsfr:
    "Aucun bloc « Lackschadenfreie Reparatur » (réparation sans peinture) trouvé dans le document — il ne contient aucun nombre d'impacts à reprendre.",
  docImportNoteInferredDvn:
    "Le code d'élément {dvn} ({label}) est déduit de la règle gauche/droite et non attesté par un modèle — veuillez vérifier.",
  docImportNoteRateOutOfBand:
    "{label} : {rate} CHF/h se situe hors de la plage plausible ({min}–{max}) — le taux n'est pas repris.",
  docImportNoteUnrecognised: '{n} ligne(s) avec montant non reconnue(s) : {labels}',
  docImportTailgateTitle: "Hayon — le document ne connaît qu'une ligne",
  docImportTailgateHint:
    "Le document traite le hayon comme UNE pièce, Zelvano comme « Coffre supérieur » et « inférieur ». Le nombre d'impacts reste le même quel que soit votre choix — pas les UT.",
  docImportTailgateUpper: 'coffre supérieur seulement',
  docImportTailgateLower: 'coffre inférieur seulement',
  docImportTailgateSplit: 'répartir',
  docImportTailgateUpperShort: 'supérieur',
  docImportTailgateLowerShort: 'inférieur',
  docImportSectionVehicle: 'Véhicule & mandat',
  docImportFolderBearing: 'détermine le nom du dossier',
  docImportVehicleFolderWarning:
    "La marque, le modèle, l'immatriculation et le n° de châssis déterminent le nom du dossier du mandat. Sur un mandat déjà enregistré, la reprise renomme ce dossier au prochain enregistrement — c'est pourquoi ces champs ne sont pas présélectionnés ici.",
  docImportVehicleFolderWillRename: 'Le dossier du mandat sera renommé au prochain enregistrement.',
  docImportSectionReadOnlyMoney: 'Montants du document — lus, non repris',
  docImportNoteOtherCurrency:
    'Le document est en {currency}, le mandat en CHF. Aucun montant n’est donc repris, mais tout le reste l’est.',
  docImportMoneyNotYet: 'lu, non repris dans cette version',
  docImportMoneyParts: 'Pièces de rechange',
  docImportMoneyNebenkosten: 'Frais annexes',
  docImportMoneyDemontage: "Dépose/repose (main-d'œuvre)",
  docImportMoneyKleinmaterial: 'Petites fournitures',
  docImportMoneyKleinmaterialNote:
    'Zelvano les calcule lui-même — jamais importées (sinon facturées deux fois).',
  docImportMoneyRate: 'Taux',
  docImportMoneyRateNote: 'Pour information — le taux du mandat reste inchangé.',
  docImportMoneyNetto: 'Coûts de réparation nets selon le document',
  docImportSectionMoney: 'Montants repris',
  docImportOrderAsDocument: 'Ordre du document',
  docImportFremdKept: 'conservé',
  docImportFremdReplaced: 'remplacé',
  docImportFremdNew: 'nouveau',
  docImportRabattOutcomes: 'avec : {with} · sans : {without} (Δ {delta})',
  docImportNoPrice: '—',
  docImportTeileDualChecksum: 'Document {doc} · Zelvano {app} (arrondi par ligne, Δ {delta})',
  docImportTeileWithPrices: 'Reprendre les pièces avec les prix',
  docImportTeileWithoutPricesHint:
    "Si la case n'est pas cochée, la liste est reprise sans prix — le mandat peut toujours être confié à un sous-traitant.",
  docImportPrepOverride:
    'Reprendre le temps de préparation de {doc} UT au lieu de la règle ({rule} UT)',
  docImportPrepHint:
    'Une valeur propre désactive la réduction automatique de moitié en cas de prépressage.',
  docImportPrepHasOverride:
    'Le mandat a déjà une valeur propre ({cur} UT) — cette case la remplace.',
  docImportFremdIdentityNote:
    "La dépose/repose est facturée au forfait, telle qu'elle figure dans le document — Zelvano ne la recalcule pas.",
  docImportDemontageAlwaysDiscounted:
    "Le rabais client s'applique toujours aussi à la dépose/repose — comme dans l'ancienne colonne dé-/montage.",
  docImportDiscloseRendering: 'Apparaît sur le rapport dans les sections {sections}.',
  docImportDiscloseSubBlocked:
    "Ne peut plus être confié à un sous-traitant : {items}. Pour déléguer, retirez d'abord ces montants.",
  docImportTeilePricesLabel: 'Prix des pièces',
  docImportDiscloseGermanNames:
    '{n} noms de positions sont repris du document et restent en allemand.',
  docImportDiscloseTeileReplace:
    '{n} ligne(s) existante(s) sous « Pièces endommagées / pièces de rechange » seront REMPLACÉES par la liste du document.',
  retry: 'Réessayer',
  done: 'Terminé',
  show: 'Afficher',
  hide: 'Masquer',
  mietvertrag: 'Contrat de location',
  storedDataUnreadable:
    "Une partie des données enregistrées n'a pas pu être lue. Elle a été mise de côté et n'est pas perdue. Veuillez vérifier les paramètres et le carnet d'adresses avant de continuer.",
  goOnWithJob: 'Reprendre : {job}',
  discardEntries: 'Abandonner la saisie',
  entriesDiscarded: 'Saisie abandonnée : {job}',
  programPartMissing:
    'Cette partie du programme ne peut pas être chargée pour le moment. Veuillez vérifier la connexion et recharger la page.',
  programPartAwaited:
    'Cette partie du programme est encore en chemin. Sans connexion, elle s’ouvre dès que celle-ci est rétablie.',
  databaseUnavailable:
    "La mémoire de cet appareil n'est pas accessible. Le plus souvent, il n'y a plus de place : libérez de l'espace et réessayez.",
  databaseLost:
    "Le navigateur a dû supprimer la base de données endommagée de cet appareil. Les rapports, factures et photos qu'elle contenait sont perdus ; les fichiers du dossier de travail ne sont pas touchés. Veuillez aussi vérifier les paramètres et le carnet d'adresses.",
  menu: 'Menu',
}
