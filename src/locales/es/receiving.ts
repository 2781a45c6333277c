import type { receiving as german } from '../de/receiving'

export const receiving: typeof german = {
  externBilledModalTitle: 'Marcar como facturado',
  externBilledModalText:
    'El informe se marca como facturado sin factura en la aplicación, p. ej. porque se cobró con una factura manual o externamente. El motivo se guarda en el historial.',
  externBilledReasonLabel: 'Motivo',
  externBilledReasonPlaceholder:
    'p. ej. factura manual MR-12 — vehículo compartido al 50 % con un socio',
  externBilledConfirm: 'Marcar',
  subForwardModalTitle: 'Reasignar a otro sub',
  subForwardModalBody:
    'El trabajo de {auftraggeber} se reasigna a otro taller. Este se hace cargo del informe y factura directamente al contratante; su informe se archiva.',
  subForwardRecipientTitle: 'Destinatario',
  subForwardModeContact: 'De los contactos',
  subForwardModeManual: 'Introducir a mano',
  subForwardPickContact: 'Elegir sub…',
  subForwardManualCompany: 'Empresa',
  subForwardManualEmail: 'Correo electrónico',
  subForwardSaveContact: 'Guardar como contacto',
  subForwardSaveContactHint:
    'La clave de cifrado se guarda: la próxima reasignación a este taller será un solo clic.',
  subForwardNotifyAuftraggeber: 'Avisar a {auftraggeber}',
  subForwardNotifyAuftraggeberHint:
    'Después del envío se abre un segundo correo que anuncia la reasignación al contratante (sin archivo adjunto).',
  subForwardEncryptedAufHint:
    'Su conexión con el contratante está cifrada. La clave NO se transmite: el nuevo taller enviará primero sin cifrar al contratante, hasta que ambos configuren una clave propia.',
  subForwardNoEmailHint:
    'Este contacto no tiene dirección de correo — solo se puede descargar el archivo.',
  subForwardFileOut:
    '¿Se ha guardado o enviado realmente el archivo? El informe se archiva ahora y pasa a pertenecer a {sub}.',
  subForwardDownloadBtn: 'Descargar archivo',
  subForwardSendBtn: 'Enviar por correo',
  subSendFailed: 'El envío ha fallado',
  subSendOriginatedRapportAndInvoice: 'Informar al contratante y enviar factura',
  subSendRapportToCustomer: 'Enviar informe al cliente',
  subSendDeviationAndInvoice: 'Enviar diferencias y factura',
  subSendInvoiceNoDeviation: 'Sin diferencias — enviar factura',
  subPermNoCustomerContactSub: 'Sin contacto con el cliente — le informa el contratante',
  subPermNoCustomerContactSubShort: 'El contratante informa al cliente',
  subBaseNetShort: 'neto',
  subAuftragModalTitle: 'Trabajo sub',
  subCompleteJob: 'Completar trabajo',
  subChangeNoteRequired: 'Describa qué se ha modificado (campo obligatorio).',
  subChangeNotePlaceholder: 'p. ej. otra abolladura encontrada en el techo, 3 AW más',
  subInvoiceCreated: 'Factura creada',
  subDownloadCompletion: 'Descargar',
  subCustomerNotifiedBadge: 'Cliente informado',
  subAuftraggeberNotifiedBadge: 'Contratante informado',
  subCustomerNotYetNotifiedBadge: 'Cliente aún sin informar',
  subAuftraggeberNotYetNotifiedBadge: 'Contratante aún sin informar',
  subResendInvoiceToAuftraggeber: 'Enviar de nuevo la factura al contratante',
  subResendInvoiceTooltip:
    'Por si el correo no ha llegado: se reutiliza la factura existente, no se crea ningún documento nuevo.',
  subCloseModal: 'Cerrar',
  subAfterDiscount: 'después del descuento',
  subForwardedFromLine: 'Reasignado por {sub}',
  subForwardedToLine: 'Reasignado a {sub}',
  subAgreedAmountManualHint:
    'El modelo de remuneración del contratante no da ningún importe en este trabajo. Introduzca el importe acordado con el contratante: se usa para la factura y la liquidación y se le envía con el informe.',
  subAgreedAmountSave: 'Aplicar importe',
  subAgreedTerms: 'Condiciones acordadas',
  subInformParties: 'Informar al contratante y al cliente',
  subInformAuftraggeber: 'Informar al contratante',
  subInformAuftraggeberTooltip:
    'Envía el informe y el .zvx al contratante; la factura se envía más tarde, al completar el trabajo.',
  subForwardActiveHint: 'Este informe se ha reasignado a {sub} y se ha archivado.',
  subForwardRevokeBtn: 'Deshacer reasignación',
  subForwardUnarchivedWarn:
    'El informe ya no está archivado, pero la reasignación sigue activa — las acciones con dinero pedirán confirmación.',
  subForwardOpenBtn: 'Reasignar a otro sub',
  subForwardBlockedImported:
    'Solo se pueden reasignar los informes propios (creados para el contratante) — este se le ha asignado a usted.',
  subForwardBlockedInvoiced: 'Ya facturado — no se puede reasignar.',
  subForwardBlockedChained:
    'Este trabajo ya se le ha reasignado a usted — no se puede volver a reasignar.',
  aufRateCaptureTitle: 'Introducir tarifas del contratante',
  aufRateCaptureBody:
    'Todavía no hay tarifas de este contratante. Introdúzcalas una sola vez: el informe se calculará con ellas.',
  aufDetailsChanged: 'Los datos del contratante han cambiado',
  aufFieldCurrent: 'Actual',
  aufFieldNew: 'Nuevo',
  aufAcceptChanges: 'Actualizar',
  aufIgnoreChanges: 'Ignorar',
  aufRegionMismatchWarning:
    'La región {auftraggeberRegion} es distinta de la suya ({userRegion}). El informe se calcula con las tarifas del contratante ({currency}, IVA {vatRate} %).',
  aufRegionMismatchTitle: 'Región distinta',
  aufRegionMismatchBody:
    'Este informe se calcula con las tarifas de {company} (región {region}, {currency}, IVA {vatRate} %), no con sus ajustes (región {userRegion}). ¿Continuar?',
  vdRate: 'Desabollado previo (VD)',
  awRateShortLabel: 'Tarifa AW',
  ansatzDemontageHint:
    'Tarifa horaria para el desmontaje/montaje en informes de granizo. Vacío = igual que la tarifa de desabollado. Solo se aplica a informes nuevos; los existentes conservan su tarifa.',
  fortfahren: 'Continuar',
  pricingUnitPerHour: 'por hora (h)',
  pricingUnitPerAw: 'por AW (antiguo)',
  subNoAuftraggeberEmail: 'El contratante no tiene dirección de correo.',
  subInvoiceAttachFailed: 'No se ha podido crear el PDF de la factura — envío cancelado.',
  subChangesLabel: 'Cambios',
  subStepCustomer: 'Cliente',
  subStepAuftraggeber: 'Contratante',
  subSkipCustomer: 'Omitir cliente',
  subNoCustomerEmail: 'El cliente no tiene correo — solo se informa al contratante.',
  subNotASubRapport: 'No es un trabajo sub',
  subFertigmeldungEmailSubject: 'Trabajo completado',
  subFertigmeldungEmailBody:
    'El trabajo se ha completado según lo acordado, sin diferencias. Adjunto encontrará el aviso de finalización para su documentación.',
  subCustomerEmailOnBehalfOf: 'por encargo de {AuftraggeberCompany}',
  subCompletionEmailSubject: 'Informe de diferencias',
  subCompletionEmailBody: 'Adjunto encontrará el informe de diferencias del trabajo completado.',
  subCompletionUpdatedOn: 'Informe actualizado',
  subOriginatedEmailSubject: 'Informe de trabajo',
  subOriginatedEmailBody:
    'Adjunto encontrará el informe de trabajo (PDF) y el archivo de traspaso (.zvx) para importarlo en Zelvano.',
  subOriginatedInvoiceEmailBody:
    'El trabajo está completado. Adjunto encontrará la factura, el informe de trabajo (PDF) y el archivo de traspaso (.zvx) para importarlo en Zelvano.',
  subOriginatedCustomerEmailSubject:
    'Encargo de {AuftraggeberCompany} — informe de trabajo {RapportNr}',
  subOriginatedCustomerEmailBody:
    'Buenos días, {CustomerSalutation}:\n\nMe llamo {SubContact}. Por encargo de {AuftraggeberCompany} realizaré la reparación prevista en su vehículo.\n\nAdjunto encontrará el informe de trabajo con los trabajos previstos. Si tiene alguna pregunta o quiere acordar una cita, póngase en contacto directamente conmigo.',
  auditAuftraggeberInformed: 'Contratante informado',
  auditDeviationResent: 'Informe de diferencias enviado de nuevo a',
  auditCustomerNotified: 'Cliente informado por correo',
  auditDeletedFinal: 'eliminado definitivamente',
  auditDeletedDraft: 'eliminado (borrador)',
  auditModified: 'modificado',
  auditInvoiceCreatedForSub: 'Factura creada por el trabajo sub para',
  versicherung: 'Seguro',
  pdfGenFailed: 'No se ha podido crear el PDF',
  customerGenericSalutation: 'estimado/a cliente',
  emailSendFailedRetry: 'No se ha podido abrir el correo — inténtelo de nuevo.',
  totalExcl: 'Total',
  subAttachRemembered: '«El cliente recibe» guardado para este cliente',
  subDelegationReceivedAudit: 'Encargo recibido',
  subDelegationReceivedToast:
    'Trabajo recibido de {company} — cree un informe nuevo para este contratante; el cliente ya está en los contactos.',
  subJobImported: 'Trabajo sub importado correctamente',
  subJobRenumbered: 'Aquí figura como {number}, porque {original} ya está asignado.',
  subPrefixCollisionToast:
    'Conflicto de prefijos: {company} ya usa {proposed}. Nuevo prefijo: {assigned}.',
  subTermsUpdateReceivedToast:
    'Condiciones de {company} aplicadas — valen para los informes nuevos. Los existentes conservan las condiciones acordadas.',
  subTermsUpdateReceivedAudit: 'Condiciones actualizadas',
  subReceivedDelegationDismissConfirm:
    '¿Quitar el trabajo de la lista? El cliente sigue en los contactos. Un informe nuevo para este contratante usará las últimas condiciones recibidas.',
  subReceivedDelegationDismissAudit: 'Trabajo recibido quitado',
  subJobUpdatedToast: 'Actualización del trabajo aplicada — el informe {number} se ha actualizado.',
  subResendForwarded:
    'El informe {number} se ha reasignado a {sub} — la actualización no se puede aplicar aquí.',
  subResendArchived: 'El informe correspondiente está archivado — desarchívelo e importe de nuevo',
  subCreateRapportBlocked:
    'No se permiten informes nuevos — este contratante no le ha dado permiso',
  auditAufCustomerRevived: 'Cliente del contratante mostrado de nuevo',
  auditDeviationReceived: 'Informe de diferencias recibido',
  auditRapportModified: 'Informe modificado',
  auditRapportUnchanged: 'sin cambios',
  auditForwardTermsSet: 'Remuneración introducida al importar',
  auditForwardRevoked: 'Reasignación deshecha',
  auditCorrectionImported: 'Corrección del contratante aplicada',
  auditArchivedOnForward: 'Archivado automáticamente (reasignación)',
  auditSubAgreedAmountSet: 'Importe acordado registrado',
  auditSubOriginatedImported: 'Informe sub importado',
  auditSubOriginatedOverwritten: 'Informe sub actualizado',
  auditSubCustomerNotified: 'El sub ha informado al cliente',
  auditSubImported: 'Trabajo sub importado de',
  auditSubForwarded: 'Reasignado a otro sub',
  auditSubForwardImported: 'Trabajo reasignado importado',
  auditSubJobUpdated: 'Actualización del trabajo aplicada',
  subKeyChangedTitle: 'Clave de cifrado cambiada',
  subKeyChangedMessage:
    'La clave de cifrado de {partner} ha cambiado. ¿Usar la clave nueva? Acéptela solo si esperaba este cambio.',
  subKeyChangedConfirm: 'Usar la clave nueva',
  subKeyChangedCancel: 'Conservar la anterior',
  subOriginatedImportToast: 'Informe sub importado',
  subOriginatedOverwriteToast: 'Informe sub actualizado',
  subOriginatedSubChangedWhilePaid:
    'El informe {number} está marcado como pagado a {sub} — quite la marca de pagado e importe de nuevo.',
  subCompletionImported: 'Aviso de finalización importado',
  subCompletionImportedModified: 'Informe de diferencias importado — el informe ha cambiado',
  subCompletionAmbiguousSub:
    'Aviso de finalización sin asignar: este número de informe tiene varios subcontratistas asignados y el remitente no coincide claramente con ninguno. Compruebe las asignaciones en el diálogo «Gestionar».',
  subCompletionNoAssignment:
    'Aviso de finalización de {number} sin asignar: no se ha encontrado ninguna asignación sub. Asigne de nuevo el trabajo al subcontratista e importe el archivo otra vez.',
  subForwardFromSelf:
    'Esta reasignación afecta a un trabajo cuyo contratante es usted mismo — el archivo está destinado a otro taller.',
  subForwardInvalidFile: 'El archivo de reasignación está incompleto — pídalo de nuevo.',
  subForwardNoRateSnapshot: 'No se puede reasignar — no hay tarifas guardadas de este contratante.',
  subForwardUpdatedToast: 'Trabajo reasignado actualizado.',
  subForwardImportedToast: 'Trabajo de {sub} recibido — se factura a {auftraggeber}.',
  subForwardSentToast: 'Trabajo {number} reasignado a {sub} — el informe se ha archivado.',
  subForwardRevokedToast: 'Reasignación deshecha — el informe vuelve a estar activo.',
  subForwardEmailSubject: 'Reasignación del trabajo',
  subForwardEmailBody:
    'Adjunto encontrará el trabajo {number} de {auftraggeber}, que le reasignamos. Importe el archivo .zvx adjunto en Zelvano: usted se hace cargo del informe y factura directamente al contratante.',
  subForwardNotifySubject: 'Trabajo {number} — reasignación a {sub}',
  subForwardNotifyBody:
    'El trabajo {number} ({vehicle}) lo realizará ahora {sub}. Este taller se hace cargo del informe y le factura directamente a usted.',
  subForwardSoftBlockTitle: 'El informe se ha reasignado',
  subForwardSoftBlockMessage:
    'Este informe se ha reasignado a {sub} — el trabajo pertenece ahora a ese taller. ¿Continuar de todos modos? (Lo correcto sería «Deshacer reasignación» en la ventana del trabajo sub.)',
  subForwardSoftBlockConfirm: 'Continuar de todos modos',
  subCorrectionNoMatch: 'No se ha encontrado ningún informe para esta corrección',
  subCorrectionArchived:
    'El informe correspondiente está archivado — desarchívelo e importe de nuevo',
  subCorrectionStaleRead: 'El informe ha cambiado entretanto — importe de nuevo.',
  subCorrectionStornoReason: 'Corrección del contratante — remuneración {old} → {new} {currency}',
  subReportStornoReason: 'Informe modificado — remuneración {old} → {new} {currency}',
  subReplaceInvoiceAndSend: 'Sustituir la factura y enviarla',
  subBillChangedMeanwhile:
    'El informe o la factura han cambiado entretanto. Compruebe de nuevo los importes.',
  subBillOutdated:
    'La factura {number} indica {old} para {report}. El informe se modificó después y da {new}. En «Trabajo sub» ve qué puede hacer.',
  subSendOldBill: 'Enviar la factura antigua',
  subCorrectionReplacementFailed:
    'No se ha podido crear automáticamente la factura sustitutiva — revise la factura a mano (anulación/nota de crédito).',
  subCorrectionImportedToast: 'Corrección aplicada — el informe {number} se ha actualizado.',
  subCorrectionUnchangedToast: 'Corrección aplicada — sin cambios de contenido.',
  errorSaving: 'Error al guardar',
  timelineEventCustomerNotified: 'Cliente informado',
  timelineEventSubForwarded: 'Reasignado a otro sub',
  timelineEventSubForwardImported: 'Trabajo reasignado importado',
  timelineEventForwardTermsSet: 'Remuneración registrada',
  timelineEventForwardRevoked: 'Reasignación deshecha',
  timelineEventCorrectionSent: 'Corrección enviada al sub',
  timelineEventCorrectionImported: 'Corrección aplicada',
}
