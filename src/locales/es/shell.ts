/*
 * Supplies the Spanish wording for the application's general interface: menus, toasts,
 * confirmations, status labels, invoice and numbering warnings, audit entries, and the messages
 * shown when a document is imported into a job. It is one flat table of plain strings with no
 * logic, so a text is found by its key alone. The German table is brought in purely as a type,
 * which sets the keys this table must have and is erased at compile time, so no German text is
 * pulled in at run time. Names in braces mark where values go and have to survive translation
 * unchanged.
 */
import type { shell as german } from '../de/shell'

/**
 * The annotation makes the compiler reject a key that German lacks, or a required one left out
 * here, so add or rename keys in both tables together. It can't see inside the strings: a mistyped
 * {nummer} still compiles. Placeholder names vary by entry ({n}, {count}, {number}, {nummer}), so
 * keep each as it stands. With 3 for {n}, snapshotBackfillDoneToast reads "Valores fijados en 3
 * trabajos."; its One variant has the singular written out. In vaultConflictAppliedToast, {failed}
 * follows the text without a space, so its value must bring its own separator. The dot in
 * 'field.steuernummer' belongs to the key, hence the quotes.
 */
export const shell: typeof german = {
  analytics: 'Análisis',
  androidEmailIconTooltipNative:
    'Modo de correo: aplicación de correo. Toque para ver los detalles.',
  androidEmailIconToastNative:
    'Modo de correo: mediante la aplicación de correo (Gmail/Outlook). Puede cambiarlo en Ajustes → Correo electrónico.',
  appSubtitle: 'Registro profesional de daños',
  backToDashboard: 'Volver al panel',
  backupMenu: 'Copia de seguridad',
  backupClearAll: 'Eliminar todos los datos',
  backupLoadDemo: 'Cargar datos de demostración',
  backupSectionSave: 'Guardar copia',
  backupTierKomplettDesc: 'Todos los datos + fotos',
  backupTierKomplettTooltip:
    'Recomendado. Guarda todos los datos, incluidas las fotos y el registro de auditoría. Ideal para pasar sus datos a otro dispositivo.',
  backupRestoreButton: 'Restaurar copia de seguridad',
  dashboard: 'Panel',
  footerDevBadge: 'Entorno de desarrollo y pruebas — no apto para uso real',
  footerChangelog: 'Historial de cambios',
  footerImpressum: 'Aviso legal',
  footerDatenschutz: 'Privacidad',
  footerHaftung: 'Responsabilidad',
  footerHelp: 'Ayuda',
  globalSearchTitle: 'Búsqueda general',
  globalSearchButtonTitle: 'Buscar en todo',
  globalSearchKeys: 'Ctrl+K',
  globalSearchHint:
    'Escriba una matrícula, un número de bastidor, un nombre o un número: busca a la vez en trabajos, facturas, recibos, contratos de alquiler y clientes.',
  globalSearchNoResults: 'Sin resultados',
  globalSearchMoreHits: '{n} resultados más',
  imapPass: 'Contraseña',
  kostenvoranschlaege: 'Presupuestos',
  newHagelAuftrag: 'Trabajo de granizo',
  newParkschadenAuftrag: 'Trabajo de aparcamiento',
  newHagelAuftragTitle: 'Empezar un trabajo de granizo',
  newParkschadenAuftragTitle: 'Empezar un trabajo de daño de aparcamiento',
  notifications: 'Notificaciones',
  pricingUnitVersion: 'Unidad de la tarifa',
  smtpEnabled: 'Activar el envío directo por SMTP',
  smtpStatusActive: 'Envío directo por SMTP activo',
  smtpStatusInactive: 'SMTP sin configurar — configúrelo en los ajustes',
  subArbeit: 'Trabajo sub',
  withDiscount: 'con descuento',
  arbeitsordnerWaehlen: 'Elegir carpeta de trabajo',
  autoSaveOverwriteSkippedToast:
    'Carpeta del trabajo sin actualizar — los archivos de la carpeta siguen en la versión anterior.',
  autoSaveOverwriteInvoiceSkippedToast:
    'PDF de la factura sin actualizar — el archivo de la carpeta sigue en la versión anterior.',
  demoNeedsFolderTitle: 'Se necesita una carpeta de trabajo',
  demoNeedsFolderBody:
    'Elija primero una carpeta de trabajo. Sin una ubicación, los datos de demostración no se pueden archivar bien y más adelante habrá errores al guardar.',
  fsStatusMissing: 'Falta la ubicación — elíjala',
  fsStatusDenied: 'Hay que renovar el acceso a los archivos — haga clic para conectar',
  fsRestoreHeading: 'Volver a conectar la carpeta de trabajo',
  fsRestoreDesc:
    'Zelvano ya no tiene acceso a la carpeta de trabajo. Elija de nuevo la carpeta para que los informes, las facturas y las fotos se vuelvan a guardar como archivos.',
  fsRestoreChooseFolder: 'Elegir carpeta de trabajo',
  fsRestoreSkip: 'Más tarde',
  fsRestoreChoose: 'Elegir',
  photoQuotaExceededToast: 'Almacenamiento lleno — no se han podido guardar las fotos.',
  pdfsWaiting:
    'Aún faltan {n} PDF en la carpeta de trabajo: está llena o no se puede acceder a ella. Zelvano los añadirá en cuanto pueda.',
  pdfsWaitingOne:
    'Aún falta un PDF en la carpeta de trabajo: está llena o no se puede acceder a ella. Zelvano lo añadirá en cuanto pueda.',
  pickFolderNow: 'Elegir carpeta ahora',
  demoFunctions: 'Funciones de prueba beta',
  crashTitle: 'Se ha producido un error inesperado',
  crashText: 'La aplicación ha detectado un error. Sus datos están guardados de forma segura.',
  crashReload: 'Volver a cargar la página',
  settingsStorageQuotaExceeded:
    'Almacenamiento del navegador lleno — no se han podido guardar los ajustes o los contactos.',
  settingsStorageQuotaSuggest:
    'Acorte las plantillas de correo, elimine contactos que no use o haga una copia de seguridad.',
  snapshotBackfillDoneToast: 'Valores fijados en {n} trabajos.',
  snapshotBackfillDoneToastOne: 'Valores fijados en 1 trabajo.',
  snapshotBackfillErrorsToast:
    'Valores fijados en {n} trabajos, {errors} errores — consulte la consola.',
  vaultConflictAppliedToast: '{count} conflicto(s) resuelto(s){failed}',
  emailPhotoZipLabel: 'Más fotos ({n}) — ZIP',
  emailAllPhotosZipLabel: 'Todas las fotos ({n}) — ZIP',
  emailToneRememberedDu: 'A partir de ahora se tuteará a este cliente.',
  emailToneRememberedSie: 'A partir de ahora se tratará de usted a este cliente.',
  gmailOutboxHint:
    'Correo entregado a Gmail — si el envío se atasca, abra un momento la aplicación de Gmail.',
  jobTransferKeyEmailSubject: 'Clave para el traspaso del trabajo',
  jobTransferKeyEmailBody:
    'La clave para el traspaso del trabajo es:\n\n{key}\n\nIntrodúzcala en Zelvano al importar el archivo.',
  jobTransferImportMenu: 'Importar trabajo traspasado',
  jobTransferBlockInvoiceOnTransferred:
    'Este trabajo se ha traspasado a otro taller, que es quien lo factura. Puede recuperarlo con «Deshacer traspaso» en el menú ⋮.',
  subDelegationDismissConfirm:
    '¿Quitar este encargo de la lista? El archivo que ya tiene el subcontratista sigue siendo válido.',
  subJobImportHint:
    'Importar un trabajo sub o un trabajo traspasado (.zvx) de otro taller con Zelvano',
  subJobImportShort: 'Importar sub/informe',
  subJobFileTooLarge: 'El archivo «{filename}» es demasiado grande (máx. 200 MB).',
  archivieren: 'Archivar',
  archivierungBestaetigung: '¿Archivar este documento? Podrá restaurarlo más adelante.',
  bearbeiten: 'Editar',
  deleteSubcontractorConfirm: '¿Eliminar este subcontratista?',
  deleteAuftraggeberConfirm: '¿Eliminar este contratante?',
  duplicateDeleteCopyConfirm:
    '¿Eliminar la copia duplicada de {number}? La otra factura con este número se conserva.',
  endgueltigLoeschenBestaetigung:
    '¿Eliminar esta entrada de forma definitiva? No se podrá restaurar.',
  errorSavingDetail: 'Error al guardar: {message}',
  savedWithoutPrice:
    'Sus datos están guardados, pero no se pudo calcular el precio. Se mantiene {betrag}. Revise los datos introducidos.',
  jobChangedSince: 'El trabajo se ha modificado entretanto. Revíselo de nuevo.',
  editSentJobInfo: 'El documento se envió el {datum}. Los cambios quedan registrados.',
  deleteOnlyArchives: 'Solo se archivan, no se eliminan, y se pueden restaurar: {count}',
  lockMessageDocument: 'Este documento está bloqueado y no se puede editar.',
  whichValueTitle: '¿Qué valor vale?',
  whichValueHint:
    'Lo mismo se ha modificado también en otro lugar mientras tanto. Lo que no elija queda en el historial.',
  whichValueYours: 'usted',
  whichValueOtherWindow: 'otra ventana',
  whichValueDecided: '{label}: «{kept}» en lugar de «{lost}»',
  errorLoadingEstimate: 'Error al cargar',
  errorDeletingEstimate: 'Error al eliminar',
  errorCancellingInvoiceDetail: 'Error al anular: {message}',
  estimateDeleted: 'Presupuesto eliminado',
  estimateNotFound: 'Presupuesto no encontrado',
  externBilledClearConfirm:
    '¿Quitar la marca «Facturado externamente»? El informe volverá a constar como no facturado.',
  forceSetNumberInUse:
    'El número {number} ya está asignado (las facturas anuladas y archivadas conservan su número para siempre). Elija un número libre.',
  gutschriftErfolgreich: 'Nota de crédito {nummer} creada.',
  gutschriftEntwurfErstellt:
    'Nota de crédito creada como borrador — recibirá su número al emitirla.',
  hinweis: 'Nota',
  invoiceDeleted: 'Factura eliminada; los trabajos vinculados vuelven a estar disponibles.',
  invoiceDeleteDraftConfirm:
    '¿Eliminar esta factura? Los trabajos vinculados volverán a estar disponibles.',
  invoiceDeletedDraft: 'Factura eliminada',
  invoiceNotFound: 'Factura no encontrada',
  invoiceDeleteGapBlockedEu:
    'Esta factura no se puede eliminar: ya existen números de factura posteriores y la normativa fiscal no permite huecos en la numeración correlativa. Anule la factura en su lugar: así se conserva el número.',
  invoiceDeleteGapWarnNonEu:
    'Atención: al eliminarla queda un hueco en la numeración de facturas ({number}). Es preferible anular la factura. ¿Eliminarla de todos modos?',
  invoiceDeleteStornoGapBlockedEu:
    'Esta factura anulada no se puede eliminar: ya existen números de factura posteriores. Por motivos fiscales, las facturas anuladas deben conservarse sin huecos.',
  invoiceKeptCancelled:
    'Anulado, pero ya en manos del cliente o pagado: {number}. Lo que ha salido queda guardado con su número y no se puede eliminar.',
  invoiceDeleteDraftConfirmNew:
    '¿Eliminar este borrador? Los trabajos vinculados volverán a estar disponibles.',
  invoiceDeleteStillBilledConfirm:
    '¿Eliminar {number} definitivamente? El trabajo sigue facturado, pues aún figura en otra factura.',
  invoiceDeleteNeverSentConfirm:
    'La factura {number} todavía no se ha enviado. ¿Eliminarla de forma definitiva? Los trabajos vinculados volverán a estar disponibles.',
  invoiceDeleteStornoReuseConfirm:
    '¿Eliminar de forma definitiva la factura anulada {number}? El número queda libre y se ofrecerá de nuevo al crear la próxima factura.',
  kvConvertedToRapport:
    'Presupuesto aceptado — convertido en el informe de trabajo {reportNumber}.',
  linkedInvoiceNewCustomer: 'La factura {nummer} se emitirá después a {kunde}.',
  linkedInvoiceKeepsCustomer:
    'La factura {nummer} sigue a nombre de {kunde}; solo su importe sigue el trabajo. Para otro destinatario hay que anularla y crearla de nuevo.',
  linkedInvoiceEditWarning:
    'Este informe está vinculado a una factura. La factura se actualizará automáticamente al guardar.',
  lockedFinancialChangeBlocked:
    'Este cambio afecta a precios o importes y no se puede guardar mientras la factura {nummer} esté bloqueada. Use primero «Anular y editar».',
  saveWithoutLocked: 'Guardar sin estos datos',
  loeschen: 'Eliminar',
  nachVersandBearbeitenInfo:
    'La factura {nummer} se envió por correo el {datum}. Los cambios quedan registrados. La versión enviada se conserva en el historial.',
  nachDruckBearbeitenInfo:
    'La factura {nummer} se imprimió o descargó el {datum}. Los cambios quedan registrados. La versión de ese día se conserva en el historial.',
  photoPathHealToast: '{n} foto(s) vinculada(s) de nuevo',
  photoCheckAllOk: 'No falta ninguna foto',
  photoCheckMissing: 'Falta(n) {n} foto(s) en la carpeta de trabajo',
  photoCheckNoPhotos: 'Este trabajo no tiene fotos',
  photoCheckUnavailable: 'Carpeta de trabajo no disponible — no se han podido comprobar las fotos',
  reportNumberReusedToast: '{n} (hueco de un borrador eliminado, reutilizado)',
  saved: 'Guardado correctamente',
  speichernUndAktualisieren: 'Guardar y actualizar',
  stornoErfolgreich: 'La factura {nummer} se ha anulado.',
  stornoDraftBestaetigung:
    '¿Marcar {nummer} como «Anulado»? Podrá restaurar el documento más adelante desde el menú ⋮.',
  stornoErfolgreichDokument: '{nummer} se ha anulado.',
  stornoRapportHasInvoice:
    'Este trabajo está facturado con la factura {nummer}. Anule primero la factura.',
  stornoRapportHasQuittung:
    'Este trabajo está cobrado con el recibo {nummer}. Anule primero el recibo.',
  stornoDokumentNichtGefunden: 'Documento no encontrado.',
  undoWriteOffConfirmTitle: '¿Deshacer la baja del saldo?',
  undoWriteOffConfirmMessage:
    'El importe restante volverá a constar como pendiente. Si se dio de baja con una nota de crédito, esa nota se anulará.',
  versicherungLoeschen: 'Eliminar aseguradora',
  auditNumberReused: 'Número reutilizado',
  auditDocument: 'Documento',
  auditContextAfterSend: 'después del envío',
  auditAccepted: 'Presupuesto aceptado → informe de trabajo',
  auditArchived: 'archivado',
  auditCancelled: 'anulado',
  auditCancelledFor: 'anulada',
  auditRestored: 'restaurado',
  auditRestoredFromCancel: 'restaurado tras la anulación',
  auditEditingAfterSend: 'Edición después del envío',
  auditCancelAndEdit: 'Anular y editar',
  classifyPayloadMissing: 'Contenido no comparable',
  classifyPriceFieldsChanged: 'Campos de precio modificados',
  classifyDocRepaired: 'Documento reparado',
  classifyFieldsChanged: 'Campos modificados',
  classifyNoChange: 'Sin cambios relevantes',
  verifyChain: 'Comprobar integridad',
  autoSaveOverwriteTitle: '¿Actualizar la carpeta del trabajo?',
  autoSaveOverwriteBody:
    'Sus cambios ya están guardados en Zelvano. Solo falta decidir sobre la copia de la carpeta del trabajo (PDF, fotos, documentos):',
  autoSaveOverwriteUpdateExplain:
    'Los archivos de la carpeta se sustituyen por la versión actual. Las fotos y los documentos que haya quitado del informe se quitan también de la carpeta.',
  autoSaveOverwriteSkipExplain:
    'La carpeta conserva por ahora la versión anterior; los documentos recién adjuntados se archivan igualmente. Zelvano volverá a preguntar la próxima vez que guarde.',
  autoSaveOverwriteConfirm: 'Actualizar carpeta',
  autoSaveOverwriteCancel: 'No actualizar',
  autoSaveOverwriteDontAskAgain:
    'No volver a preguntar — actualizar siempre la carpeta automáticamente (se puede cambiar en los ajustes)',
  autoSaveOverwriteInvoiceTitle: '¿Actualizar el PDF de la factura?',
  autoSaveOverwriteInvoiceBody:
    'La factura ya está guardada. Solo falta decidir sobre el PDF de la carpeta de facturas, dentro de la carpeta de trabajo:',
  autoSaveOverwriteInvoiceUpdateExplain: 'El PDF de la carpeta se sustituye por la versión actual.',
  autoSaveOverwriteInvoiceSkipExplain: 'El PDF de la carpeta se queda por ahora como está.',
  cannotSwitchDoctypeWithSubAssigned:
    'Quite primero el subcontratista antes de cambiar el tipo de documento.',
  datePickerTitle: 'Elegir fecha',
  dateResetToday: 'Volver a la fecha de hoy',
  docImportUndoBannerTitle: 'Importación aplicada — aún sin guardar',
  docImportUndoBannerCounts:
    '{panels} piezas · {flags} características · {kept} líneas conservadas',
  docImportUndoBannerAction: 'Deshacer importación',
  dokumentdatum: 'Fecha del documento',
  fullNamePlaceholder: 'Nombre y apellidos',
  handschriftlichUnterschreiben: 'Firmar a mano',
  keinAuftraggeber: 'Sin contratante (informe propio)',
  kundeBearbeiten: 'Editar cliente',
  lockBannerTitle: 'La factura {nummer} está bloqueada',
  lockBannerEditableHint:
    'Puede cambiar y guardar el técnico, la nota y los datos del vehículo; los importes están fijados.',
  lockBannerChangeAmounts: '¿Quiere cambiar importes? Primero hay que anular la factura:',
  namePflichtError: 'Introduzca el nombre o los apellidos.',
  nameEingeben: 'Introduzca el nombre',
  newPrivateCustomer: 'Nuevo cliente particular',
  omitFromAddressBook: 'No guardar en los contactos',
  parkschadenBadge: 'Aparcamiento',
  peerChangedCurrentRecordBanner:
    'Hay otra versión disponible — al guardar decidirá cuál se conserva.',
  numberLike: 'Número, por ejemplo {example}',
  numberBetween: 'Número entre {min} y {max}',
  numberAtLeast: 'Como mínimo {min}',
  numberAtMost: 'Como máximo {max}',
  numberWhole: 'Número entero sin decimales',
  numberDecimals: 'Como máximo {count} decimales',
  dayLike: 'Fecha válida, por ejemplo {example}',
  withoutPrice: '{count} sin precio',
  customerRemoved: 'Cliente quitado: {kunde}',
  parkDamageRemoved: 'Quitado: {bauteil}',
  skipToDamage: 'Ir a los daños',
  skipToTotal: 'Ir al total',
  keysTitle: 'Teclas',
  keysNextRow: 'Fila siguiente',
  keysMove: 'De celda en celda',
  keysSwitch: 'Activar o desactivar un suplemento',
  keysTakeBack: 'Deshacer lo escrito',
  keysNextField: 'Campo siguiente',
  keySpace: 'Espacio',
  pendingReInvoiceHint:
    'La factura {nummer} se ha anulado. Al guardar se creará automáticamente una nueva.',
  privatBadge: 'Particular',
  privatkundeLabel: 'Cliente particular',
  rechnungStornierenHint: 'No se crea ninguna factura nueva: la anulación es definitiva.',
  remove: 'Quitar',
  repairDateHint: 'Se fija automáticamente al pasar a «En curso» o «Terminado»',
  reparaturdatumLabel: 'Fecha de reparación',
  reportNumberGeneratedOnSave: '(se genera al guardar)',
  saveAndSelect: 'Guardar y elegir',
  saveNonFinancialHint:
    'Guarda solo los cambios no económicos: los importes están bloqueados por la factura vinculada.',
  saveToContacts: 'Guardar en los contactos',
  selectPricingTableHint: 'Elija la tabla de tarifas para este presupuesto',
  selectCustomer: 'Elegir cliente',
  selectFromAddressBook: 'Elegir de los contactos',
  stornierenUndBearbeiten: 'Anular y editar',
  stornierenUndBearbeitenHint:
    'Después, al guardar, se crea automáticamente una factura nueva y corregida.',
  subArbeitsrapport: 'Informe de trabajo sub',
  subCreateRapportBlockedShort: 'sin permiso',
  unterschriftLoeschen: 'Borrar firma',
  arbeitsrapport: 'Informe de trabajo',
  dashEintraege: 'entradas',
  dashAuftraege: 'Trabajos',
  dashRepDatum: 'Fecha rep.',
  invoiceNumber: 'N.º de factura',
  kostenvoranschlag: 'Presupuesto',
  nextNumber: 'Próximo número',
  parkschadenrapport: 'Informe de daños de aparcamiento',
  quittung: 'Recibo',
  rechnung: 'Factura',
  reportNumber: 'N.º de informe',
  status: 'Estado',
  statusEntwurf: 'Borrador',
  statusAkzeptiert: 'Aceptado',
  statusAbgeschlossen: 'Completado',
  statusErledigt: 'Terminado',
  statusKundeUebergeben: 'Entregado al cliente',
  statusBezahlt: 'Pagado',
  subWorkZugewiesen: 'Asignado',
  subWorkInArbeit: 'En curso',
  subWorkErledigt: 'Terminado',
  subPayOffen: 'Pendiente',
  subPayAbrechnungErstellt: 'Liquidación creada',
  subPayTeilbezahlt: 'Pagado en parte',
  subPayBezahlt: 'Pagado',
  ansatz: 'Tarifa',
  austrianProfileLabel: 'Austria 2025',
  aw: 'AW',
  awListProfileName: 'Lista alemana de AW',
  damage: 'Daño',
  demontageAW: 'AW desm./mont.',
  discountPercent: 'Descuento (%)',
  'field.steuernummer': 'Número fiscal',
  glueTech: 'Pegado',
  invoiceTitle: 'INVOICE',
  pdfOutOfScopeExportNotice:
    'Prestación de servicios no sujeta a IVA. El lugar de prestación está en el extranjero (art. 3a, apdo. 2, UStG). El destinatario es el deudor del IVA en el país de destino.',
  pdfOutOfScopeExportNoticeGeneric:
    'Prestación de servicios no sujeta a IVA. El lugar de prestación está en el extranjero. El destinatario es el deudor del IVA en el país de destino.',
  pdfKleinunternehmerHinweisGeneric: 'No se repercute IVA (régimen de pequeñas empresas).',
  pdfKleinunternehmerHinweis:
    'No se repercute IVA por tratarse de una pequeña empresa conforme a {law}.',
  profileId: 'Tabla de tarifas',
  roof: 'Techo',
  taxInvoiceTitle: 'TAX INVOICE',
  techniker: 'Técnico',
  upexProfileName: 'Bélgica (UPEX)',
  vatRate: 'Tipo de IVA',
  vat: 'IVA',
  year: 'Año',
  zwischentotal: 'Subtotal',
  docImportKindSilverdat: 'Cálculo de SilverDAT',
  docImportDents: 'abolladuras',
  docImportCheckAnzahl: 'Comprobación de abolladuras por línea: {ok} de {n} coinciden',
  docImportCheckAnzahlNa: 'Comprobación de abolladuras: no hay columna de cantidad',
  docImportCheckZe: 'Reparación sin pintura: {printed} según el documento = {read} leído',
  docImportCheckZeNa: 'Total ZE: el documento no tiene bloque de totales',
  docImportCheckAw: 'Comprobación de AW con la tabla tarifaria: {ok} de {n} líneas exactas',
  docImportCheckAwNa: 'Comprobación de AW con la tabla tarifaria: no disponible',
  docImportCheckAwManual:
    'Comprobación de AW con la tabla tarifaria: {ok} de {n} líneas exactas · {m} manuales',
  docImportCheckAwAllManual:
    'Comprobación de AW con la tabla tarifaria: las {m} líneas se introdujeron a mano',
  docImportCheckAwMixed:
    'Comprobación de AW con la tabla tarifaria: {ok} de {n} líneas exactas · {d} con otra ponderación de tamaños mixtos',
  docImportNoteMixedSizeRule:
    '{panel}: Zelvano calcula {appAw} AW; el documento, {docAw} AW. El número de abolladuras coincide: los dos programas ponderan de forma distinta las clases de tamaño. La diferencia se mantiene después de aplicar.',
  docImportCheckPriceUnrated:
    'Comprobación de precios {rate}: {ok} de {n} líneas coinciden · {u} sin tarifa',
  docImportCheckPriceUnratedNa:
    'Comprobación de precios: {n} línea(s) sin tarifa asignable — no comprobadas',
  docImportNotePriceUnrated:
    '{n} línea(s) de mano de obra sin categoría reconocible ({labels}) — su precio no se ha comprobado con ninguna tarifa.',
  docImportCheck25: 'Líneas del 25 %: {ok} de {n} coinciden',
  docImportCheck25Na: 'Líneas del 25 %: no hay ninguna en el documento',
  docImportCheckDvnOk: 'Códigos de pieza (DVN): {n} de {n} asignados',
  docImportCheckDvnBad: 'Códigos de pieza (DVN): {unknown} desconocidos, {dup} duplicados',
  docImportBlockNoLsfr:
    'No se ha encontrado ningún bloque «Reparación sin pintura»: el documento no contiene abolladuras que importar.',
  docImportNoteInferredDvn:
    'El código de pieza {dvn} ({label}) se ha deducido de la regla izquierda/derecha y no está confirmado con ninguna muestra — compruébelo.',
  docImportNoteRateOutOfBand:
    '{label}: {rate} CHF/h está fuera del rango plausible ({min}–{max}) — la tarifa no se aplica.',
  docImportNoteUnrecognised: 'No se han reconocido {n} línea(s) con importe: {labels}',
  docImportTailgateTitle: 'Portón trasero — el documento solo tiene una línea',
  docImportTailgateHint:
    'El documento trata el portón trasero como UNA pieza; Zelvano lo divide en «Portón trasero superior» e «inferior». El número de abolladuras es el mismo con cualquier opción; los AW, no.',
  docImportTailgateUpper: 'solo portón trasero superior',
  docImportTailgateLower: 'solo portón trasero inferior',
  docImportTailgateSplit: 'repartir',
  docImportTailgateUpperShort: 'superior',
  docImportTailgateLowerShort: 'inferior',
  docImportSectionVehicle: 'Vehículo y trabajo',
  docImportFolderBearing: 'determina el nombre de la carpeta',
  docImportVehicleFolderWarning:
    'La marca, el modelo, la matrícula y el n.º de bastidor determinan el nombre de la carpeta del trabajo. Si el trabajo ya está guardado, al aplicar estos datos la carpeta cambiará de nombre la próxima vez que guarde; por eso no están preseleccionados aquí.',
  docImportVehicleFolderWillRename:
    'La carpeta del trabajo cambiará de nombre la próxima vez que guarde.',
  docImportSectionReadOnlyMoney: 'Importes del documento — leídos, no aplicados',
  docImportNoteOtherCurrency:
    'El documento está en {currency} y el trabajo en CHF. Por eso no se traspasa ningún importe, pero sí todo lo demás.',
  docImportMoneyNotYet: 'leído, no se aplica en esta versión',
  docImportMoneyParts: 'Piezas de recambio',
  docImportMoneyNebenkosten: 'Gastos accesorios',
  docImportMoneyDemontage: 'Desmontaje/montaje (mano de obra)',
  docImportMoneyKleinmaterial: 'Material de consumo',
  docImportMoneyKleinmaterialNote:
    'Zelvano lo calcula por su cuenta: nunca se importa (se facturaría dos veces).',
  docImportMoneyRate: 'Tarifa',
  docImportMoneyRateNote: 'Solo informativo: la tarifa del trabajo no cambia.',
  docImportMoneyNetto: 'Coste neto de la reparación según el documento',
  docImportSectionMoney: 'Importes que se aplicarán',
  docImportOrderAsDocument: 'Mismo orden que en el documento',
  docImportFremdKept: 'se conserva',
  docImportFremdReplaced: 'se sustituye',
  docImportFremdNew: 'nuevo',
  docImportRabattOutcomes: 'con: {with} · sin: {without} (Δ {delta})',
  docImportNoPrice: '—',
  docImportTeileDualChecksum: 'Documento {doc} · Zelvano {app} (redondeo por línea, Δ {delta})',
  docImportTeileWithPrices: 'Importar las piezas con precios',
  docImportTeileWithoutPricesHint:
    'Si no lo marca, la lista se importa sin precios y el trabajo se podrá seguir asignando a un subcontratista.',
  docImportPrepOverride:
    'Usar el tiempo de preparación del documento, {doc} AW, en lugar de la regla ({rule} AW)',
  docImportPrepHint:
    'Un valor propio desactiva la reducción automática a la mitad en el desabollado previo.',
  docImportPrepHasOverride:
    'El trabajo ya tiene un valor propio ({cur} AW): si marca esta casilla, se sobrescribe.',
  docImportFremdIdentityNote:
    'El desmontaje/montaje se factura como importe fijo, tal como figura en el documento; Zelvano no lo recalcula.',
  docImportDemontageAlwaysDiscounted:
    'El descuento del cliente se aplica siempre también al desmontaje/montaje, igual que en la columna habitual de desmontaje/montaje.',
  docImportDiscloseRendering: 'Aparece en el informe, en los apartados {sections}.',
  docImportDiscloseSubBlocked:
    'Ya no se podrá asignar a un subcontratista: {items}. Quite antes estos importes si quiere asignarlo.',
  docImportTeilePricesLabel: 'Precios de las piezas',
  docImportDiscloseGermanNames:
    '{n} nombres de posiciones se toman del documento y se quedan en alemán.',
  docImportDiscloseTeileReplace:
    '{n} línea(s) de «Piezas dañadas / recambios» se SUSTITUIRÁN por la lista del documento.',
  retry: 'Reintentar',
  done: 'Listo',
  show: 'Mostrar',
  hide: 'Ocultar',
  mietvertrag: 'Contrato de alquiler',
  storedDataUnreadable:
    'Una parte de los datos guardados no se ha podido leer. Se ha apartado y no se pierde. Revise los ajustes y los contactos antes de seguir trabajando.',
  goOnWithJob: 'Continuar con {job}',
  discardEntries: 'Descartar lo introducido',
  entriesDiscarded: 'Datos descartados: {job}',
  programPartMissing:
    'Esta parte del programa no se puede cargar en este momento. Compruebe la conexión y vuelva a cargar la página.',
  programPartAwaited:
    'Esta parte del programa aún está en camino. Sin conexión, se abrirá en cuanto vuelva a haberla.',
  databaseUnavailable:
    'No se puede acceder al almacenamiento de este dispositivo. Normalmente ya no queda espacio: libere espacio e inténtelo de nuevo.',
  databaseLost:
    'El navegador ha tenido que eliminar la base de datos dañada de este dispositivo. Los informes, las facturas y las fotos que contenía se han perdido; los archivos de la carpeta de trabajo no se ven afectados. Revise también los ajustes y los contactos.',
  menu: 'Menú',
}
