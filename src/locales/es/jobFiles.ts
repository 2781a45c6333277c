import type { jobFiles as german } from '../de/jobFiles'

export const jobFiles: typeof german = {
  subImportShareOlderVersionWarning:
    'El sub trabaja con una versión anterior del programa ({sender}) que no conoce la parte del material de consumo. Es probable que su liquidación incluya el material de consumo completo; compruebe el importe antes de pagar.',
  subSenderUnprovenTitle: 'Remitente no verificado',
  subSenderUnproven:
    'Aquí hay guardada una clave para {company}, pero este archivo no está cifrado con ella. Puede proceder de otra persona. Pregunte al remitente antes de aceptarlo.',
  subOlderFileWarning:
    'Este archivo es anterior a la versión que ya tiene este informe: la importación lo devuelve a la versión anterior.',
  subReportReplacesWarning:
    'Ha modificado este informe desde el último intercambio: la importación sustituye el trabajo y las fotos por la versión del subcontratista. Sus precios y sus datos del vehículo se conservan.',
  subSelfImportWarning:
    'Este archivo es de su propia instalación. Un trabajo no se puede enviar a uno mismo.',
  subImportNewerVersionWarning:
    'Este archivo se ha creado con una versión más reciente del programa ({sender}; aquí: {own}). La importación funciona, pero puede que algunos datos nuevos no se muestren.',
  subFertigmeldungImportConfirm: 'Aceptar aviso de finalización',
  subOriginalReport: 'Trabajo original',
  subReportPriceHere: 'Después, el trabajo costará aquí {after} en lugar de {before}.',
  subReportForOlderOrder:
    'El informe responde a un encargo anterior, no al último que usted envió.',
  subReportOfPaidOrder:
    'El informe corresponde al encargo anterior, ya pagado. El nuevo encargo sigue abierto.',
  subReportKeepsEntries: 'Estos datos se quedan como están aquí:',
  subReportOtherEntry: '{own} (en el informe {reported})',
  subAuftraggeberCustomerInformedLine: 'Cliente informado',
  subDuplicateWarning: 'Este trabajo ya se ha importado',
  subDelegationCardTitle: 'Encargo — registrar el daño in situ',
  subDelegationImportHint:
    'La importación añade el contratante y el cliente. Cree después un informe nuevo para este contratante: el cliente ya estará en los contactos.',
  subDelegationImportConfirm: 'Aceptar encargo',
  subJobImportTitle: 'Importar trabajo sub',
  subJobImportConfirm: 'Importar',
  subJobDetails: 'Detalles del trabajo',
  subCompletionImportTitle: 'Importar finalización',
  subCompletionFrom: 'Informe de diferencias de',
  subCompletionImportConfirm: 'Aceptar diferencias',
  subRapportUnchangedHeadline: 'Trabajo completado — sin ajustes',
  subRapportUnchangedSubtext: 'El informe es idéntico al que usted envió.',
  subRapportModifiedHeadline: 'Trabajo completado — con ajustes',
  subRapportModifiedSubtext: 'El sub ha modificado el informe. Revíselo.',
  subUpdateImportTitle: 'Actualización de un trabajo existente',
  subUpdateImportBody: 'Ya importado como {number} — la importación pone al día este informe.',
  subUpdateImportInvoiceHint:
    'Aviso de finalización con factura — el trabajo se marcará como «Terminado».',
  subUpdateInvoiceAffectedHint:
    'Factura afectada{number} — revísela después de importar (anulación/nota de crédito a mano).',
  subKeyDecryptLabel: 'Este archivo está cifrado',
  subKeyWrong: 'Clave incorrecta. Inténtelo de nuevo.',
  subKeyDecryptBtn: 'Descifrar',
  subKeyPlaceholder: 'PDR-… (recibida del contratante)',
  subForwardImportTitle: 'Trabajo reasignado',
  subForwardFrom: 'Reasignado por',
  subForwardAuftraggeberCard: 'Contratante',
  subForwardAuftraggeberHint:
    'El informe se importa como trabajo sub para este contratante — se factura al contratante, no al taller que lo reasigna.',
  subForwardConflictOwn:
    'El informe {number} es suyo — lo reasignó usted mismo. Use «Deshacer reasignación» en el informe archivado.',
  subForwardNumberConflict:
    'El número de informe {number} ya existe en esta empresa — el trabajo no se puede importar aquí.',
  subForwardStandingTermsTitle: 'Remuneración — condiciones existentes',
  subForwardStandingTermsBody: 'Se aplican sus condiciones existentes con {auftraggeber}.',
  subForwardReferenceTitle: 'Condiciones de {sub} (solo informativo)',
  subForwardImportConfirm: 'Aceptar trabajo',
  subForwardTermsTitle: 'Su remuneración con el contratante',
  subForwardTermsBody:
    'En este dispositivo no hay condiciones guardadas para {auftraggeber}. Introduzca la parte acordada antes de aceptar el trabajo.',
  subForwardTermsPercentLabel: 'Parte (% del importe neto)',
  subForwardTermsDaysLabel: 'Plazo de pago (días)',
  subForwardTermsPercentInvalid: 'Introduzca una parte entre el 1 y el 100 %.',
  subForwardTermsPreview: '{percent} % del importe neto · plazo de pago {days} días',
  subForwardTermsPreviewOne: '{percent} % del importe neto · plazo de pago {days} día',
  subCorrectionImportTitle: 'Corrección del contratante',
  subCorrectionImportConfirm: 'Aplicar corrección',
  subCorrectionImportInvoiceConfirm: 'Importar y actualizar factura',
  subCorrectionFrom: 'Corrección de',
  subCorrectionTargetTitle: 'Actualiza el informe {number}',
  subCorrectionTargetBody:
    'El contratante ha ajustado el informe — la importación aplica los cambios al suyo.',
  subCorrectionLocalEditsWarning:
    'Ha editado este informe en este dispositivo desde el último envío — la importación sustituye sus cambios por la versión del contratante.',
  subCorrectionNoTargetHint:
    'En esta empresa no se ha encontrado ningún informe para esta corrección ({number}).',
  subCorrectionInvoiceTitle: 'Factura al contratante',
  subCorrectionInvoiceAutoBody: 'Factura {number}: {old} → {new} (anulación + factura sustitutiva)',
  subCorrectionInvoiceMultiJob:
    'La factura sustitutiva recalcula todos los informes de esta factura: {numbers}',
  subCorrectionInvoiceManualBody: 'La factura no se ajusta automáticamente.',
  subCorrectionInvoiceDelta:
    'Hasta ahora {old} — la corrección da {new}. Después, anule la factura o cree una nota de crédito a mano.',
  subCorrectionInvoiceReasonCancelled: 'La factura ya está anulada.',
  subCorrectionInvoiceReasonPaid:
    'La factura ya tiene un cobro registrado — no se anula automáticamente.',
  subCorrectionInvoiceReasonJobMissing: 'No se ha encontrado uno de los informes de esta factura.',
  subCorrectionInvoiceReasonZeroLine:
    'Una línea de la factura daría 0.00 — aclare primero la remuneración.',
  subCorrectionInvoiceReasonBatchGate:
    'La factura no se puede volver a crear automáticamente (p. ej. por monedas distintas).',
  subTermsUpdateCardTitle: 'Actualización de condiciones',
  subTermsUpdateCardBody:
    '{company} ha cambiado la remuneración de los próximos trabajos. La importación solo aplica estas condiciones: no se crea ningún trabajo nuevo y los informes existentes no cambian.',
  subTermsUpdateImportConfirm: 'Aplicar condiciones',
  mehrereBetriebeCorrectionNoMatchHint:
    'En esta empresa no hay ningún informe para esta corrección. Puede que pertenezca a su otra empresa.',
  mehrereBetriebeCorrectionArchivedHint:
    'El informe correspondiente está archivado en esta empresa — desarchívelo e importe de nuevo. O puede que el archivo sea de su otra empresa.',
  mehrereBetriebeForwardConflictHint:
    'El número de informe ya existe en esta empresa. Puede que la reasignación sea para su otra empresa.',
  mehrereBetriebeCurrentBadge: 'Empresa actual',
  mehrereBetriebeCompletionNoMatchHint:
    'En esta empresa no hay ningún trabajo para este aviso de finalización. Puede que pertenezca a su otra empresa.',
  mehrereBetriebeDefaultLabel: 'Empresa por defecto',
  mehrereBetriebeOpenFileTitle: '¿En qué empresa quiere abrirlo?',
  mehrereBetriebeOpenFileHint:
    'En este ordenador hay varias empresas configuradas. Elija la empresa a la que está destinado este archivo.',
  mehrereBetriebeOpenFileAction: 'Abrir en «{label}»',
  mehrereBetriebeOpenFileWrongKeyHint:
    'No sirve ninguna de las claves guardadas. Si este archivo es para su otra empresa, ábralo allí: puede que tenga guardada la clave adecuada. De lo contrario, introduzca abajo la clave que ha recibido.',
  mehrereBetriebeOpenFileError:
    'No se ha podido iniciar la otra empresa. Ábrala a mano e importe allí el archivo.',
  subBaseNetAfterDiscount: 'neto después del descuento (sin IVA)',
  tage: 'días',
  parkSurchargesTotal: 'Total de suplementos',
  perHourShort: 'h',
  withInvoice: 'con factura',
  analyzing: 'Analizando archivo…',
  importieren: 'Importar',
  fotos: 'Fotos',
  jobTransferExportTitle: 'Traspasar trabajo',
  jobTransferRecipientLabel: 'Destinatario (solo para usted)',
  jobTransferRecipientPlaceholder: 'p. ej. Carrocerías Ejemplo, S. L.',
  jobTransferEncrypt: 'Cifrar archivo',
  jobTransferSignatureNote:
    'Las firmas del cliente, el acta de entrega, las facturas y sus notas internas NO se traspasan.',
  jobTransferEmailSubject: 'Traspaso de trabajo',
  jobTransferEmailBody:
    'Adjunto encontrará el trabajo {nr}. Importe el archivo .zvx adjunto en Zelvano: aparecerá como trabajo propio, con su número y su membrete.',
  jobTransferDoneFull: 'Trabajo {nr} traspasado — la fila está ahora bloqueada.',
  jobTransferDoneShared: 'Trabajo {nr} compartido — su copia sigue activa.',
  jobTransferImportTitle: 'Aceptar trabajo',
  jobTransferFrom: 'De',
  jobTransferOriginalNumber: 'Número de origen',
  jobTransferSenderTotal: 'Total general del remitente',
  jobTransferPhotoCountMismatch: 'El archivo contiene {have} fotos; se habían anunciado {want}.',
  jobTransferSharedNote:
    'Trabajo compartido: cada taller factura su parte. Cree para ello una factura manual; «Crear factura» facturaría el importe completo.',
  jobTransferKeyPlaceholder: 'PDR-… (recibida del otro taller)',
  jobFileDamaged:
    'El archivo «{filename}» está dañado o incompleto. Pida que se lo envíen de nuevo.',
  jobFileUnreadable: 'No se puede leer el archivo «{filename}». Quizá se haya movido o eliminado.',
  jobTransferInvalidFile: 'Archivo no válido',
  jobTransferIsSubFileTitle: 'Esto es un trabajo sub',
  jobTransferIsSubFileBody:
    'Este archivo es un trabajo sub, no un traspaso de trabajo. Ábralo desde la bandeja de entrada sub.',
  jobTransferImported: 'Trabajo importado como {nr}.',
  jobTransferIsTransferFile: 'Esto es un traspaso de trabajo',
  jobTransferIsTransferFileHint:
    'Este archivo no es un trabajo sub, sino un trabajo traspasado. Se importa como trabajo propio, con su número y su membrete.',
  jobTransferOpenImport: 'Abrir traspaso',
  jobTransferModeTitle: 'Tipo de traspaso',
  jobTransferModeFull: 'Traspasar por completo',
  jobTransferModeFullHint:
    'El otro taller se hace cargo y factura el 100 %. Su trabajo pasa a «Traspasado» y queda bloqueado.',
  jobTransferModeShared: 'Compartir con un socio',
  jobTransferModeSharedHint:
    'Los dos talleres trabajan en el vehículo y cada uno factura su parte. Su trabajo sigue activo. Para su parte, cree una factura manual.',
  jobTransferMessageLabel: 'Mensaje para el destinatario (opcional)',
  jobTransferMessagePlaceholder: 'p. ej. faltan las fotos del techo, las envío mañana.',
  jobTransferMessageHint:
    'El destinatario lo ve al importar. Va dentro del archivo, así que en una exportación sin cifrar también va sin cifrar.',
  jobTransferEncryptOn: 'sí',
  jobTransferEncryptOff: 'no',
  jobTransferEncryptHint:
    'La clave se envía POR SEPARADO al destinatario, nunca en el mismo correo que el archivo.',
  jobTransferKeyByEmail: 'Enviar clave por correo',
  jobTransferKeyRegenerate: 'Generar otra',
  jobTransferKeyRegenerateHint:
    'La clave anterior abre el archivo que ya tiene el taller asociado.',
  jobTransferKeyReused: 'Clave anterior — abre también el archivo que ya ha traspasado.',
  jobTransferBlockNotFound: 'Trabajo no encontrado.',
  jobTransferBlockDocType: 'Solo se pueden traspasar presupuestos e informes de trabajo.',
  jobTransferBlockSubRelated:
    'Los trabajos sub no se pueden traspasar — para eso está la reasignación a otro sub.',
  jobTransferBlockInvoiced: 'Ya existe una factura para este trabajo.',
  jobTransferBlockReceipted: 'Este trabajo ya se ha cobrado con un recibo.',
  jobTransferBlockStatus: 'En este estado, el trabajo no se puede traspasar.',
  jobTransferBlockInsurance:
    'Este trabajo tiene en marcha un cobro directo al seguro. Mientras tanto no se puede traspasar ni compartir: termine el proceso o cancélelo.',
  jobTransferBlockRegionTitle: 'Otra región',
  jobTransferBlockRegionBody:
    'Este archivo es de la región {from} y este dispositivo trabaja en {to}. Los importes se redondearían de otra forma; por eso la importación está bloqueada.',
  jobTransferBlockCurrencyTitle: 'Otra moneda de facturación',
  jobTransferBlockCurrencyBody:
    'El remitente factura los daños por granizo de esta tabla de precios en una moneda distinta de la de este dispositivo. Al guardar por primera vez, el trabajo cambiaría de moneda y de redondeo; por eso la importación está bloqueada. Haga coincidir el ajuste «Moneda de facturación para tablas suizas».',
  jobTransferBlockSelfTitle: 'Es su propio archivo de traspaso',
  jobTransferBlockSelfBody:
    'Este archivo lo ha creado usted. Para recuperar el trabajo, use «Deshacer traspaso» en el menú ⋮ de la fila: una importación crearía una segunda copia con un número nuevo.',
  jobTransferBlockDuplicateTitle: 'Ya importado',
  jobTransferBlockDuplicateBody: 'Este traspaso ya se ha importado como {nr}.',
  jobTransferBlockVersionTitle: 'Se necesita una versión más reciente',
  jobTransferBlockVersionBody:
    'Este archivo se ha creado con una versión más reciente de Zelvano. Actualice el programa.',
  jobTransferWarnRental:
    'Este trabajo tiene un contrato de alquiler abierto ({nr}). NO se traspasa y se queda en su empresa.',
  jobTransferWarnAlready:
    'Este trabajo ya se ha traspasado o compartido. Una exportación nueva sustituye la clave guardada; la anterior aparece ya rellenada abajo.',
  jobTransferWarnSameJob:
    'Ya tiene un trabajo para este vehículo y este cliente ({nr}). Compruebe si de verdad se trata de un segundo trabajo.',
  jobTransferConfirmTitle: '¿Archivo entregado?',
  jobTransferConfirmBody:
    '¿El archivo se ha guardado o enviado de verdad? El trabajo pasará ahora a «Traspasado» y quedará bloqueado.',
  jobTransferConfirmYes: 'Sí, entregado',
  jobTransferPlainEmailTitle: '¿Enviar sin cifrar?',
  jobTransferPlainEmailBody:
    'El archivo contiene el nombre y la dirección del cliente y todos los daños, y se envía por correo sin cifrar. En su lugar, puede desplegar «Cifrar archivo» y enviar la clave por separado.',
  jobTransferPlainEmailYes: 'Enviar de todos modos',
  jobTransferCustomerTitle: 'Cliente',
  jobTransferCustomerLink: 'Vincular a un cliente existente',
  jobTransferCustomerMaybe: '¿Podría ser este cliente?',
  jobTransferCustomerSpellingNote: 'grafía distinta',
  jobTransferCustomerSimilarNote: 'nombre parecido — compruébelo',
  jobTransferCustomerAmbiguous: 'varios clientes con este nombre — compruébelo',
  jobTransferCustomerCreate: 'Crear como cliente nuevo',
  jobTransferCustomerNone: 'Importar sin cliente',
  jobTransferCustomerNoneHint: 'Asignarlo más tarde en el trabajo.',
  jobTransferRevertConfirm:
    'El trabajo vuelve a estar disponible y se puede editar y facturar aquí. Asegúrese de que el otro taller NO lo haya aceptado; de lo contrario, habría dos facturas por la misma reparación.',
  jobTransferRevertDone: 'Traspaso deshecho — el trabajo vuelve a estar disponible.',
  jobTransferRevertSharedConfirm:
    'Se quitará la marca «Compartido». El trabajo no ha estado bloqueado en ningún momento y no cambia, pero compruebe que el taller asociado de verdad no haya recibido el archivo.',
  jobTransferRevertSharedDone: 'Ya no se comparte — la marca se ha quitado.',
  auditTransferredOutFull: 'Trabajo traspasado por completo',
  auditTransferredOutShared: 'Trabajo compartido con un socio',
  auditTransferredIn: 'Trabajo recibido',
  timelineEventTransferredOut: 'Trabajo traspasado',
  timelineEventTransferredIn: 'Trabajo recibido',
  timelineEventTransferReverted: 'Traspaso deshecho',
  jobPackageExportMissingAttachments:
    'Paquete creado — no se han podido leer {n} adjunto(s) (sin acceso a la carpeta del trabajo).',
  jobPackageExportWithWarnings:
    'Paquete creado — consulte las notas en README.txt, dentro del ZIP.',
  jobPackageExportFailed: 'La exportación ha fallado.',
  jobPackageReadmeTitle: 'Zelvano — Paquete del trabajo',
  jobPackageReadmeCreated: 'Creado el',
  jobPackageReadmeReport: 'N.º de informe',
  jobPackageReadmeCustomer: 'Cliente',
  jobPackageReadmeVehicle: 'Vehículo',
  jobPackageReadmePlate: 'Matrícula',
  jobPackageReadmeVin: 'N.º de bastidor',
  jobPackageReadmeDate: 'Fecha',
  jobPackageReadmeStatus: 'Estado',
  jobPackageReadmeRegion: 'Región',
  jobPackageReadmeContents: 'Contenido',
  jobPackageReadmeNotes: 'Notas',
  jobPackageReadmePhotos: 'Fotos',
  jobPackageReadmeAttachments: 'Adjuntos',
  jobPackageReadmeHistory: 'Entradas de actividad',
  jobPackageReadmeAttachmentsMissing:
    'No se han podido leer {n} adjunto(s) (sin acceso a la carpeta del trabajo o archivo no encontrado).',
  jobPackageReadmeChainValid: 'Cadena hash comprobada',
  jobPackageReadmeChainInvalid: 'Cadena hash no válida a partir de la entrada {id}',
  jobPackageReadmePdfFallback: 'La conversión a PDF ha fallado — se adjunta el HTML',
  jobPackageReadmeReportFailed: 'No se ha podido generar el informe',
  jobPackageReadmeGenerated: 'Creado con Zelvano',
  subStateZugewiesen: 'asignado',
  subStateInArbeit: 'en curso',
  subStateOffen: 'sin pagar',
  subStateBezahlt: 'pagado',
  subStateStorniert: 'anulado',
}
