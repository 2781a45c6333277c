import type { invoicing as german } from '../de/invoicing'

export const invoicing: typeof german = {
  cannotCreditDraft:
    'No se puede hacer una nota de crédito de un borrador — emita primero la factura.',
  cannotCreditCancelled: 'Las facturas anuladas no se pueden abonar.',
  paymentCarriedOver: 'El pago de {amount} cuenta ahora para la nueva factura.',
  paymentOfCancelled:
    'La factura {nummer} se ha anulado entretanto. Registre el pago en la factura nueva.',
  paymentNotCarriedOver:
    'Se han recibido {amount} por {nummer}. La factura nueva tiene otra moneda y no tiene en cuenta este pago.',
  paymentReturned: 'Devuelto',
  paymentReturnedTooMuch:
    'Ese día se pudieron devolver como máximo {amount}: no se había recibido más.',
  paymentReturnedSince:
    'En {nummer}, una parte de este pago se ha devuelto o ha pasado a otra factura desde entonces. Quite allí primero la entrada con el signo menos.',
  paymentReturnedByCredit: 'La nota de crédito {nummer} figura como «Pagada». Anúlela primero.',
  paymentDayAhead: 'La fecha de pago está a más de una semana en el futuro.',
  payInvoicesNotOpen: 'No todas las facturas seleccionadas están pendientes.',
  payInvoicesQuestion: '¿Registrar {count} facturas por un total de {amount} como pagadas hoy?',
  waitingPayment: '{amount} por devolver o facturar de nuevo',
  waitingPayments: 'Saldo a favor',
  waitingPaymentsTooltip: 'Recibido por facturas anuladas: por devolver o facturar de nuevo',
  paymentOfOtherPayer:
    'Se han recibido {amount} por {nummer}. La factura nueva va a otro pagador y no tiene en cuenta este pago.',
  draftBadge: 'Borrador',
  invoiceNoJobsSelected: 'Seleccione al menos un trabajo.',
  invoicePrefix: 'Prefijo de factura',
  invoiceAlreadyInvoicedJobs: 'Algunos de los trabajos seleccionados ya están facturados.',
  invoiceAnother: 'Otra factura',
  invoiceSameCustomerRequired:
    'La factura conjunta solo es posible para trabajos del mismo cliente.',
  invoiceMixedVatBlocked:
    'Estos trabajos tienen tipos impositivos distintos ({saetze}) y no se pueden reunir en una factura conjunta. Factúrelos por separado.',
  invoiceMixedCurrencyBlocked:
    'Estos trabajos se facturan en monedas distintas ({waehrungen}) y no se pueden reunir en una factura conjunta. Factúrelos por separado.',
  invoiceNumberAdvancedToast: 'Número de factura {number} asignado.',
  invoiceRecalcWarning: 'Atención: la factura vinculada',
  invoiceRecalcWarningSuffix: 'ya se ha enviado.',
  invoiceRecalcBlockedCredited:
    'La factura vinculada {number} NO se ha actualizado automáticamente: ha sido abonada. Anúlela y cree una nueva.',
  invoiceRecalcBlockedSplitSub:
    'La factura vinculada {number} NO se ha actualizado automáticamente: las facturas divididas con el seguro y las facturas sub no se pueden recalcular. Anule la factura y créela de nuevo.',
  vatStatusTitle: '¿Con o sin IVA?',
  vatStatusNowMessage:
    '{nummer} por {betrag} no lleva IVA. Hoy usted cobra IVA. ¿Qué debe aplicarse ahora?',
  vatStatusPastMessage:
    '{nummer} por {betrag} lleva IVA. Hoy usted ya no lo cobra. ¿Qué debe aplicarse ahora?',
  vatStatusWithout: 'Sin IVA',
  vatStatusWith: 'Con IVA',
  invoiceDraftExistsTitle: 'La factura ya existe',
  invoiceDraftExistsMessage:
    'Ya existe una factura para este trabajo ({number}). ¿Crear otra de todos modos?',
  invoiceRecalcBlockedRentalVatFlip:
    'La factura vinculada {number} NO se ha actualizado automáticamente: ha cambiado la situación del IVA y la factura contiene una posición de contrato de alquiler con el IVA fijado. Anule la factura y créela de nuevo.',
  issueSuccessToast: 'Factura {number} emitida.',
  issueFailedToast: 'No se ha podido emitir — inténtelo de nuevo.',
  issueOfflineWarn:
    'Número de factura asignado sin conexión — si usa varios dispositivos, es mejor emitir las facturas con conexión.',
  issueNoVaultWarn:
    'Número de factura asignado, pero no hay carpeta de trabajo. Elija una en Ajustes → Almacenamiento y vuelva a hacer clic en «Emitir» para terminar.',
  issueVerifyFailedToast:
    'Emisión incompleta — ha fallado la comprobación del número. Inténtelo de nuevo.',
  issueStaleVaultWarn:
    'Nota: la sincronización lleva un tiempo inactiva — los números de factura son más seguros con una conexión activa.',
  issueBlockedQuittung: 'Ya existe un recibo para este trabajo — la factura no se puede emitir.',
  issueAlreadyInvoicedTitle: 'Trabajo ya facturado',
  issueAlreadyInvoicedMessage:
    'El trabajo {report} ya está facturado con la factura {number}. ¿Emitir de todos modos?',
  jobTransferBlockInsuranceOnJob:
    'El cobro directo al seguro no está disponible para trabajos traspasados o compartidos.',
  pdfDefaultCompanyIntroText:
    'Estimados señores:\nLes agradecemos su encargo. A continuación les facturamos el servicio prestado.',
  pdfManualInvoiceIntroText: 'Estimados señores:\nLes agradecemos su encargo.',
  pdfDefaultClosingText:
    'Rogamos el pago de esta factura en un plazo de {Zahlungsfrist} días. Para cualquier pregunta, estamos a su disposición.\n\nAtentamente',
  pdfSubDeviationNotice: 'Nota: aviso de finalización enviado al contratante el {datum}.',
  pdfSubDeviationNoticeModified:
    'Nota: informe de diferencias con cambios enviado al contratante el {datum}.',
  renumberSentBlocked:
    'Los documentos ya enviados no se renumeran — anúlelos y sustitúyalos (factura rectificativa).',
  subBatchMixedAuftraggeber:
    'Factura conjunta no posible: los trabajos sub seleccionados son de contratantes distintos.',
  subBatchMixedCurrency:
    'Factura conjunta no posible: los trabajos sub seleccionados tienen monedas distintas.',
  subBatchMixedSelection:
    'Factura conjunta no posible: no se pueden mezclar trabajos sub e informes propios.',
  wirdGespeichert: 'Guardando…',
  zugferdRowExportInactive:
    'No hay XML ZUGFeRD para este tipo de factura. En las facturas sub y las facturas parciales al seguro intervienen otras partes, por lo que no pueden generar una factura EN 16931 válida.',
  zugferdValidationTitle: 'Exportación ZUGFeRD — faltan datos',
  gapFillTitle: 'Número de factura libre disponible',
  gapFillBody:
    'Al eliminar el {date} una factura no enviada, ha quedado libre el número {freed}. Puede cerrar el hueco en la numeración o continuar con el siguiente número.',
  gapFillBodyStructural:
    'El número {freed} falta en su numeración de facturas (hueco). Puede usarlo para esta factura. Atención: si ese número ya se asignó en su día a un cliente, podría haber dos facturas con el mismo número.',
  gapFillUseFreed: 'Cerrar el hueco — usar {number}',
  gapFillUseFreedHint: 'Recomendado: la numeración de facturas queda sin huecos.',
  gapFillUseNext: 'Usar el siguiente número — {number}',
  gapFillUseNextHint:
    'El número {freed} queda libre por ahora y se ofrecerá de nuevo más adelante.',
  gapFillNeverAgain: 'No volver a ofrecer este número',
  gapFillFallbackToast:
    'El número libre {freed} ya no estaba disponible — la factura se ha emitido como {number}.',
  insuranceRentalIneligibleAbort:
    'El contrato de alquiler ya no se puede facturar. Compruebe la selección en el diálogo del seguro.',
  insuranceRentalIssueBlocked:
    'El contrato de alquiler {nummer} ya está facturado. Anule primero la factura existente.',
  insuranceRentalAlreadyLinkedElsewhere:
    'El contrato de alquiler {nummer} ya está vinculado a la factura {andere} — la factura {eigene} se ha emitido sin vínculo. Compruébelo.',
  quittungRentalAutoBillSkippedLine:
    'El contrato de alquiler {nummer} no se factura automáticamente: {grund}.',
  quittungRentalSkipReasonVatExempt: 'el trabajo está exento de IVA',
  quittungRentalSkipReasonCurrency: 'moneda distinta',
  quittungRentalSkipReasonVatRate: 'tipo de IVA distinto',
  quittungRentalSkipReasonAlreadyInvoiced: 'ya facturado',
  quittungRentalSkipReasonBilledByReceipt: 'ya cobrado con recibo',
  quittungRentalSkipReasonDraftPending: 'hay un borrador de factura',
  rentalAutoBilledToastSuffix:
    ' · Coche de sustitución (contrato de alquiler {nummer}, {betrag}) incluido en la factura. Si no lo desea: anule la factura (sin sustituirla), cambie la forma de pago y créela de nuevo.',
  rentalAutoBillExtraHint: ' Facture por separado los otros {count} contratos de alquiler.',
  rentalAutoBillOpenEndedWarning:
    'El contrato de alquiler {nummer} sigue abierto (sin fecha final) y NO se ha incluido en la factura. Cierre el contrato y factúrelo por separado.',
  rentalAutoBillBatchHint:
    'Las facturas conjuntas no incluyen automáticamente los contratos de alquiler — facture por separado {count} contrato(s).',
  rentalAutoBillParkSurchargeSkipped:
    'El contrato de alquiler {nummer} NO se ha incluido en la factura: el informe ya contiene un suplemento por coche de sustitución (se facturaría dos veces). Factúrelo por separado.',
  rentalAutoBillDroppedIneligible:
    'El contrato de alquiler {nummer} NO se ha incluido en la factura: {grund}. Factúrelo por separado.',
  rentalAutoAddedIssueBlocked:
    'El contrato de alquiler {nummer} se ha facturado entretanto por otra vía. Elimine este borrador y cree de nuevo la factura: el coche de sustitución ya no se incluirá.',
  abbrechen: 'Cancelar',
  cancellationReasonPlaceholder:
    'p. ej. posiciones erróneas, cliente equivocado, registro duplicado…',
  confirmCancellation: 'Anular',
  dokumentStornieren: 'Anular documento',
  ersatzrechnungErstellen: 'Crear factura sustitutiva',
  gutschriftStornieren: 'Anular nota de crédito',
  gutschriftFuer: '¿Crear una nota de crédito de la factura {nummer}?',
  gutschriftBetragUngueltig: 'Introduzca un importe válido.',
  gutschriftBetragMax: 'Importe máximo: {max}',
  gutschriftBetragMax2: 'máx.',
  creditReasonPlaceholder: 'p. ej. corrección, reclamación, servicio no prestado...',
  gutschriftGrund: 'Motivo de la nota de crédito',
  gutschriftGrundPflicht: 'Indique el motivo.',
  creditReasonTold: 'El cliente puede leer este texto.',
  quittungStornieren: 'Anular recibo',
  rechnungStornieren: 'Anular factura',
  rentalStornieren: 'Anular contrato de alquiler',
  replacementInvoiceHint: 'Se crea una factura nueva con las mismas posiciones, que podrá editar.',
  stornoBestaetigung: '¿Anular la factura {nummer}? Esta acción no se puede deshacer.',
  stornoBestaetigungGutschrift:
    '¿Anular la nota de crédito {nummer}? Esta acción no se puede deshacer.',
  stornoMitGutschrift:
    'La nota de crédito de {betrag} también se anula. La factura nueva vuelve a pedir el importe completo.',
  stornoBestaetigungDokument:
    '¿Anular el documento {nummer}? El documento se conserva y se puede restaurar desde el menú ⋮.',
  stornoBestaetigungQuittung:
    '¿Anular el recibo {nummer}? El informe volverá al estado «Terminado».',
  stornoBestaetigungRental:
    '¿Anular el contrato de alquiler {nummer}? El contrato se conserva como constancia.',
  stornogrundPflicht: 'Indique un motivo de anulación.',
  teilgutschrift: 'Nota de crédito parcial',
  teilgutschriftZeile: 'Nota de crédito parcial',
  teilstornoZeile: 'Anulación parcial',
  billingEmail: 'Correo para facturas',
  calendarTooltip: 'Calendario',
  customerAbnNumber: 'ABN del cliente',
  datePlaceholder: 'DD.MM.AAAA',
  emailPlatzhalterHint: 'Marcadores disponibles',
  manualInvoiceTitle: 'Crear factura manual',
  manualInvoiceNumberPreview: 'N.º {nummer}',
  manualInvoiceCustomerFromBook: 'De los contactos',
  manualInvoiceLineItems: 'Posiciones',
  manualInvoiceAddRow: 'Añadir línea',
  manualInvoiceRemoveRow: 'Quitar línea',
  manualInvoiceColDatum: 'Fecha',
  manualInvoiceColBeschreibung: 'Descripción',
  manualInvoiceColMenge: 'Cantidad',
  manualInvoiceColPreis: 'Precio unitario',
  manualInvoiceColTotal: 'Total',
  manualInvoicePlaceholderDescription: 'p. ej. herramientas, servicios…',
  manualInvoiceCurrency: 'Moneda',
  manualInvoiceIntroText: 'Texto inicial',
  manualInvoiceClosingText: 'Texto final',
  manualInvoicePlaceholderInsert: 'Insertar marcador',
  manualInvoiceDamageTypeLabel: 'Tipo',
  manualInvoiceDamageTypeHint:
    'Marca la factura como daño por granizo o de aparcamiento (distintivo + filtro por tipo). Solo aparece en el PDF si «Mostrar el tipo de daño en la factura» está activado en Documentos.',
  manualInvoiceSubmit: 'Crear factura',
  manualInvoiceReverseChargeHint:
    'Inversión del sujeto pasivo: no se repercute IVA (B2B en la UE con N.º de IVA válido).',
  manualInvoiceReverseChargeTip:
    'Consejo: para aplicar la inversión del sujeto pasivo (sin IVA), indique el N.º de IVA del cliente empresa de la UE.',
  manualInvoiceCustomerName: 'Nombre y apellidos',
  manualInvoiceOutOfScopeHint:
    'Prestación de servicios no sujeta a IVA (art. 3a, apdo. 2, UStG): no se repercute IVA (exportación a empresas de fuera de la UE).',
  manualInvoiceEditTitle: 'Editar factura manual',
  manualInvoiceUpdate: 'Guardar cambios',
  manualInvoiceErrorNoCustomer: 'Falta el cliente (empresa o nombre).',
  manualInvoiceErrorNoLines: 'Hace falta al menos una línea con descripción e importe positivo.',
  manualInvoiceErrorNegative:
    'El total es inferior a cero. Lo que se devuelve al cliente va en un abono.',
  replaceOtherVersionTitle: '¿Sustituir la otra versión?',
  replaceOtherVersionAction: 'Guardar mi versión',
  replaceOtherInvoiceQuestion:
    'Otro dispositivo u otra ventana ha modificado esta factura mientras tanto. ¿Debe valer su versión? La otra se conserva en el historial.',
  manualInvoiceErrorCreate: 'Error al crear la factura manual',
  manualInvoiceAuditLabel: 'Factura manual',
  manualInvoiceOutOfScopeHintGeneric:
    'Prestación de servicios no sujeta a IVA: no se repercute IVA (exportación a empresas de fuera de la UE).',
  manualInvoiceOnlyManualEditable: 'Solo las facturas manuales se pueden editar así.',
  manualInvoiceEditLocked: 'La factura ya se ha enviado — no se puede editar.',
  mwstExkl: 'sin',
  noResults: 'No se han encontrado clientes',
  phRechnungNr: 'Número de factura',
  phKunde: 'Nombre del cliente',
  phDatum: 'Fecha actual',
  phBetrag: 'Importe',
  phFirmaName: 'Nombre de la empresa',
  phZahlungsfrist: 'Plazo de pago (días)',
  rechnungsdatum: 'Fecha de factura',
  invoiceDamageTypeHagel: 'Daños por granizo',
  invoiceDamageTypePark: 'Daños de aparcamiento',
  invoiceCategoryLabel: 'Categoría',
  invoiceCategoryPlaceholder: 'p. ej. coche de sustitución, limpieza a fondo…',
  invoiceCategoryRenameConfirm:
    '¿Cambiar el nombre de la categoría «{old}» a «{new}»? Se modificarán {count} factura(s).',
  invoiceCategoryRenameMergeConfirm:
    '«{new}» ya existe: las categorías se unirán. Se modificarán {count} factura(s).',
  invoiceCategoryChangeTitle: 'Cambiar categoría',
  invoiceCategoryChangeHint:
    'Es solo el distintivo de la lista de facturas: no aparece en el PDF ni en los análisis.',
  invoiceCategoryChangeClear: 'Quitar categoría',
  invoiceTypeMix: 'Mixta',
  invoiceTypeManual: 'Manual',
  invoiceCategoryGroupLabel: 'Categorías',
  manualChfNoteLabel: 'Nota (opcional)',
  manualChfNotePlaceholder: 'p. ej. extracto bancario 12.03.2026, cambio 0,94',
  manualChfClear: 'Quitar entrada',
  paymentReceivedTitle: 'Registrar cobro',
  paymentReceivedIntro:
    'Introduzca el importe realmente recibido. En facturas al seguro: el importe de la liquidación de la aseguradora.',
  paymentAmountLabel: 'Importe recibido',
  paymentDateLabel: 'Fecha de pago',
  paymentNoteLabel: 'Nota (opcional)',
  paymentNotePlaceholder: 'p. ej. recorte del seguro: pintura no aceptada',
  paymentNoDifference: 'Sin diferencia — importe completo recibido',
  paymentClear: 'Quitar entrada',
  writeOffTitle: 'Dar de baja el saldo',
  writeOffIntro:
    'Cierre el importe pendiente, p. ej. un recorte del seguro que acepta o un importe incobrable. El importe de la factura no cambia.',
  writeOffAmountLabel: 'Importe que se da de baja',
  writeOffAmountExceedsHint: 'El importe no puede superar el saldo pendiente.',
  writeOffReasonLabel: 'Motivo',
  writeOffReasonAssessment: 'Recorte aceptado (peritaje)',
  writeOffReasonRateCap: 'Tarifa horaria limitada',
  writeOffReasonBetterment: 'Depreciación por uso',
  writeOffReasonGoodwill: 'Cortesía comercial',
  writeOffReasonUncollectible: 'Incobrable (pérdida por impago)',
  writeOffTreatmentLabel: 'Contabilización',
  writeOffTreatmentCredit: 'Nota de crédito',
  writeOffTreatmentExpense: 'Baja / pérdida por impago',
  writeOffVatNoteCredit: 'Reduce la factura, {tax} incluido.',
  writeOffVatNoteExpense: 'Se contabiliza como gasto; no se recupera el {tax}.',
  writeOffReversed: 'Baja del saldo deshecha',
  auditInvoiceCategoryChanged: 'Categoría cambiada',
  auditInvoiceDamageTypeChanged: 'Tipo cambiado',
  auditPaymentRecorded: 'Cobro',
  auditPaymentCleared: 'Cobro quitado',
  auditCreated: 'creado',
  auditEdited: 'editado',
  auditContextInvoiced: 'facturado',
  auditReplacementCreated: 'Factura sustitutiva creada',
  auditReplacesFor: 'para',
  auditReplacesStorniert: 'anulada',
  auditManualLocalAmountRemoved: 'Entrada en {currency} quitada',
  auditManualLocalAmount: 'Entrada manual en {currency}',
  auditJobs: 'trabajos',
  auditCredited: 'con nota de crédito',
  auditCreditNote: 'Nota de crédito',
  auditSplitInvoice: 'Factura dividida',
  auditInsuranceInvoice: 'Factura al seguro',
  auditInsurance: 'Seguro',
  auditCustomer: 'Cliente',
  auditSubInvoice: 'Factura sub',
  auditInvoiceNotFound: 'Factura no encontrada.',
  auditSplitInvoiceError: 'Error al crear la factura dividida',
  auditSubInvoiceError: 'Error al crear la factura sub',
  auditSubAgreedPercentSet: 'Parte acordada registrada',
  auditShortfallWrittenOff: 'Saldo dado de baja',
  auditIssued: 'emitida',
  auditMietvertragAutoBilled: 'Contrato de alquiler incluido automáticamente en la factura',
  auditMietvertragAutoBillSkipped: 'Contrato de alquiler no incluido automáticamente en la factura',
  duplicateRenumberedAudit: 'Duplicado renumerado',
  saving: '...',
  keineKundenGefunden: 'No se han encontrado clientes',
  invoiceChangedSince: 'La factura se ha modificado entretanto. Revísela de nuevo.',
  invoiceMissingData: 'En la factura aún falta:',
  invoiceJobCancelled: '{nummer} está anulado. Restáurelo antes de facturarlo.',
  remindCustomer: 'Recordar',
  creditedInvoiceKeepsJob:
    'La factura se ha abonado. El trabajo solo podrá volver a facturarse cuando se anule.',
  invoiceDeleteCredited: 'El abono {number} pertenece a esta factura. Anule primero el abono.',
  auditJob: 'trabajo',
  invoiceTableDeducted: 'Deducciones',
  invoiceTableDeductedTooltip: 'Notas de crédito y saldos dados de baja',
  linkedInvoiceStays:
    'La factura {nummer} tiene nota de crédito o está dividida y se queda como está, aunque cambie el importe del trabajo.',
  invoiceChangedAfterSend:
    'La factura {number} se ha adaptado. El cliente tiene todavía la anterior.',
  principalBillStays:
    'La factura {nummer} al contratante queda como está hasta que la sustituya en «Trabajo sub».',
}
