import type { claims as german } from '../de/claims'

export const claims: typeof german = {
  abtretungNichtGefunden: 'Cesión no encontrada',
  abtretungInsurerLabel: 'Aseguradora',
  abtretungSignedNote: 'Registrado digitalmente y firmado in situ el',
  abtretungEditWarning:
    'La declaración de cesión ya está firmada. Si la edita, la firma deja de ser válida y habrá que firmar de nuevo.',
  abtretungEditConfirm: 'Editar y borrar la firma',
  abtretungLocked: 'Esta declaración de cesión ya se ha enviado y no se puede editar.',
  abtretungDeleteConfirm: '¿Eliminar la declaración de cesión {number}?',
  abtretungEmailHint: 'Allí se envían los documentos del siniestro.',
  abtretungDeleted: 'Declaración de cesión eliminada.',
  abtretungSaved: 'Declaración de cesión guardada.',
  abtretungPdfDownload: 'Descargar PDF',
  abtretungSignerName: 'Nombre completo',
  abtretungSignerNamePlaceholder: 'Nombre y apellidos',
  abtretungSignerNameHint:
    'Aparece en el PDF debajo de la firma, para que quede claro quién ha firmado.',
  abtretungConsentText:
    'Por la presente, yo, {Kundenname}, cedo a {Firma} mis derechos frente a {Versicherung} derivados del siniestro asegurado (n.º de siniestro {SchadenNr}). {Firma} queda autorizada a reclamar directamente a la aseguradora los costes de reparación por importe de {Betrag}.',
  abtretungConsentPara1:
    'Por la presente cedo al siguiente taller de reparación mis derechos frente a la aseguradora al reembolso de los costes de reparación derivados del siniestro arriba indicado:',
  abtretungConsentPara2:
    'El taller de reparación queda autorizado a liquidar los costes de reparación directamente con la aseguradora. Si la aseguradora no asume los costes o los asume solo en parte, el titular del vehículo sigue obligado a pagar el importe pendiente.',
  statusErstellt: 'Creada',
  statusVersendet: 'Enviada',
  abtretungserklaerung: 'Declaración de cesión',
  abtretungserklaerungTitle: 'Declaración de cesión',
  versicherungsnehmer: 'Tomador del seguro',
  versicherungsgesellschaft: 'Compañía de seguros',
  versicherungsadresse: 'Dirección de la aseguradora',
  schadensdatum: 'Fecha del siniestro',
  reparaturdatum: 'Fecha de reparación',
  unterschrift: 'Firma',
  unterschriftDesVersicherungsnehmers: 'Firma del tomador del seguro',
  erstellenUndUnterschreiben: 'Crear y firmar',
  speichernUndUnterschreiben: 'Guardar y firmar',
  ortDatum: 'Lugar, fecha',
  fahrgestellNr: 'N.º de bastidor',
  addressPlaceholder: 'Calle, código postal y localidad',
  auditUpdated: 'actualizado',
  customerApprovalTitle: 'Confirmación del cliente',
  customerApprovalConfirm: 'Confirmar',
  customerApprovalAmountUntaxed: 'Importe aprobado',
  customerApprovalAmountLabel: 'Importe aprobado (IVA incl.)',
  customerApprovalSignatureLabel: 'Firma del cliente',
  customerApprovalConsentText:
    'Por la presente confirmo que el presupuesto es correcto y encargo la reparación.',
  customerApprovalDownload: 'Descargar PDF',
  customerApprovalSendEmail: 'Enviar por correo',
  customerApprovalSavedNotice:
    'Confirmación del cliente guardada. Descargue el PDF o envíela por correo.',
  customerApprovalReSign: 'Confirmar de nuevo',
  customerApprovalReSignWarningTitle: '¿Desea recoger una firma nueva?',
  customerApprovalReSignReassurance:
    'La confirmación actual (nombre, fecha, firma) se conserva íntegra en el historial. La nueva se guarda además de ella.',
  customerApprovalReSignConfirm: 'Pedir firma de nuevo',
  customerApprovalReSignHint:
    'Renovar la confirmación (sustituye a la firma activa; la anterior queda en el historial)',
  currentApprovalLabel: 'Confirmación actual',
  printedNameHint: 'Aparece en el PDF debajo de la firma, para que quede claro quién ha firmado.',
  signedDateLabel: 'Fecha',
  placeAndDateLabel: 'Lugar, fecha',
  signatureRequired: 'Falta la firma.',
  approvedOn: 'Confirmado el',
  approvedVersionLabel: 'Versión confirmada',
  changedAfterApprovalNotice:
    'Este documento se ha modificado después de la confirmación del cliente. Se recomienda una nueva confirmación.',
  auditCustomerApproved: 'confirmado por el cliente',
  auditCustomerReApproved: 'confirmado de nuevo por el cliente',
  deckblattBetreffPrefix: 'Asunto:',
  deckblattDateLabel: 'Fecha:',
  deckblattSalutation: 'Estimados señores:',
  deckblattBodyIntroTemplate:
    'Adjunto les remitimos el informe de trabajo {invoiceNr} relativo al tomador del seguro:',
  deckblattBodyIntroTemplateMr:
    'Adjunto les remitimos el informe de trabajo {invoiceNr} relativo al tomador del seguro:',
  deckblattBodyIntroTemplateMrs:
    'Adjunto les remitimos el informe de trabajo {invoiceNr} relativo a la tomadora del seguro:',
  deckblattClosing:
    'Esperamos que esta información les sea útil y quedamos a su disposición para cualquier pregunta.',
  deckblattSignOff: 'Atentamente',
  deckblattCheckboxLabel: 'Crear carta de presentación para la aseguradora',
  deckblatt: 'Carta de presentación',
  deckblattFilenamePrefix: 'Carta-de-presentacion',
  insuranceOfficeSelectLabel: 'Sede / sucursal',
  insuranceHeadOffice: 'Sede central',
  insuranceAnhaengeGesendet: 'Adjuntos enviados',
  insuranceNoAddress: 'La aseguradora no tiene dirección',
  insuranceNoEmail: 'La aseguradora no tiene dirección de correo',
  insuranceEmailSubjectDefault: 'Parte de siniestro {SchadenNr} – {Fahrzeug}',
  insuranceEmailBodyDefault:
    'Estimados señores:\n\nAdjunto les remitimos el informe de trabajo {RapportNr} y la declaración de cesión del siniestro arriba indicado.\n\nAtentamente\n{FirmaName}',
  insuranceEmailBodyUnassigned:
    'Estimados señores:\n\nAdjunto les remitimos el informe de trabajo {RapportNr} del siniestro arriba indicado.\n\nAtentamente\n{FirmaName}',
  insuranceVatModeLabel: 'Tratamiento del IVA',
  insuranceVatModePrivate: 'Particular / sin deducción del IVA',
  insuranceVatModeCompanyFullDeduction: 'Empresa con deducción total del IVA',
  insuranceVatModePrivateHint:
    'El seguro paga el bruto menos la franquicia. El cliente paga la franquicia.',
  insuranceVatModeCompanyHint:
    'El seguro paga el neto menos la franquicia. El cliente paga la franquicia más todo el IVA (que puede deducirse).',
  insuranceKopieMissingEmail: 'El cliente no tiene dirección de correo.',
  insuranceKopieEmailSubject: 'Copia: factura {invoiceNr} — {customerName}',
  insuranceKopieEmailBody:
    'Estimado/a {customerSalutationName}:\n\nAdjunto encontrará, para su información, una copia de los documentos de su siniestro.\n\nAtentamente\n{userName}\n{userCompany}',
  insuranceKundeKopieRapport: 'Copia del informe',
  insuranceKundeKopieRechnung: 'Copia de la factura al seguro',
  insuranceKundeRealRechnung: 'Factura (franquicia)',
  insuranceDiscountWarningTitle: 'Atención — descuento en el informe',
  insuranceDiscountWarningBody:
    '{rapportNr} tiene un descuento del {pct} % ({amount}).\n\nPara el cobro directo al seguro, el descuento se quita del informe.',
  insuranceDiscountWarningConfirm: 'Quitar descuento y continuar',
  insuranceDiscountWarningCancel: 'Cancelar',
  resetWorkflowConfirmTitle: '¿Restablecer el cobro directo al seguro?',
  resetWorkflowDone: 'Cobro directo al seguro restablecido',
  resetWorkflowDiscount: 'El descuento del {pct} % sigue quitado del informe.',
  resetWorkflowConfirmBody:
    'Se quitará de este trabajo el proceso del seguro (franquicia incluida). La declaración de cesión y las facturas que pueda haber se conservan. ¿Continuar?',
  resetWorkflowBlockedInvoices:
    'Anule primero la(s) factura(s) creada(s); después podrá restablecer el proceso.',
  customerCopyEmailSubject: 'Copia de su documentación — {customerName}',
  customerCopyEmailBody:
    'Estimado/a cliente:\n\nAdjunto encontrará una copia de la documentación de su encargo.\n\nAtentamente\n{userCompany}',
  splitRechnung: 'Factura dividida',
  splitRechnungErstellen: 'Crear factura dividida',
  splitInvoicesCreated: 'Facturas divididas creadas',
  rechnungVersicherung: 'Factura al seguro',
  rechnungKunde: 'Factura al cliente (franquicia)',
  rechnungErstellen: 'Crear factura',
  kundeZahltSelbstbehalt: 'El cliente paga la franquicia',
  kundeZahltNichts: 'El cliente no paga nada',
  kundeZahlt: 'El cliente paga',
  werkstattUebernimmtTeilweise: '{company} asume una parte',
  werkstattUebernimmtVollstaendig: '{company} asume todo',
  werkstatt: 'Taller',
  werkstattKulanz: 'Cortesía de {company}',
  versicherungsfall: 'Siniestro',
  abtretungFormerInsurer:
    'Firmada para {angaben}. Para {versicherung} se necesita una nueva firma.',
  abtretungEmpfehlung: 'Recomendado: firmar antes de enviar',
  erneutSenden: 'Enviar de nuevo',
  kontrolltotal: 'Total de control',
  keinSelbstbehalt: 'Sin franquicia — solo factura al seguro',
  prozent: 'Porcentaje',
  festbetrag: 'Importe fijo',
  invoiceNachStep3Hint: 'La factura solo está disponible después de crearla (paso 3).',
  kopieRechnungNachStep4Hint:
    'La copia de la factura al seguro solo está disponible después de crearla (paso 3).',
  versicherungsrechnung: 'Factura al seguro',
  hagelschadenLabel: 'Daños por granizo',
  dokumenteVersenden: 'Enviar documentos',
  sektionVersicherung: 'A la aseguradora',
  sektionKunde: 'Al cliente',
  anVersicherungSenden: 'Enviar a la aseguradora',
  anKundeSenden: 'Enviar al cliente',
  autoCompleteHint: 'Al crear la factura, el trabajo pasa automáticamente a «Terminado»',
  insuranceRentalPayerLabel: '¿Quién paga el coche de alquiler?',
  insuranceRentalPayerInsurance: 'Seguro',
  insuranceRentalPayerCustomer: 'Cliente',
  insuranceRentalPayerNone: 'No facturar aquí',
  insuranceRentalContractLine:
    'Contrato de alquiler {nummer} — {fahrzeug}, {tage} días ({periode}) · {betrag}',
  insuranceRentalContractLineOne:
    'Contrato de alquiler {nummer} — {fahrzeug}, {tage} día ({periode}) · {betrag}',
  insuranceRentalPickerLabel: 'Contrato de alquiler',
  insuranceRentalOpenEndedHint:
    'Registre primero la devolución — entonces se sabe cuánto cuesta el vehículo.',
  insuranceRentalAlreadyBilledHint: 'Ya facturado',
  insuranceRentalCurrencyMismatchHint: 'Otra moneda — factúrelo por separado',
  insuranceRentalVatRateMismatchHint: 'Otro tipo de IVA — factúrelo por separado',
  insuranceRentalVatExemptHint:
    'Trabajo exento de IVA — facture el contrato de alquiler por separado',
  insuranceRentalPendingSplitHint:
    'Bloqueado por borradores divididos abiertos — elija abajo «Descartar borradores divididos».',
  insuranceRentalDraftPendingHint:
    'Un borrador de factura hace referencia a este contrato de alquiler — consulte la pestaña Facturas.',
  insuranceRentalMoreContractsHint: 'Facture por separado los demás contratos de alquiler.',
  insuranceRentalSeedCashHint:
    'Según el contrato de alquiler, ya se ha pagado en efectivo o de otra forma — por defecto, no se factura aquí.',
  insuranceRentalCashOverrideHint:
    'Según el contrato de alquiler, ya se ha pagado en efectivo o de otra forma — compruebe que no se facture dos veces.',
  insuranceRentalPreviewDavon: 'del cual, coche de sustitución ({nummer})',
  insuranceRentalKontrolltotalSuffix: '(coche de sustitución incl.)',
  insuranceRentalBilledSummary:
    'Coche de sustitución (contrato de alquiler {nummer}) facturado: {zahler}, {betrag}',
  insuranceRentalNotBilledSummary: 'Coche de sustitución: no facturado aquí',
  insuranceRentalNotBilledYetHint:
    'Contrato de alquiler todavía sin facturar — factúrelo por separado.',
  insuranceRentalForeignInvoiceWarning:
    'El contrato de alquiler se ha facturado por separado — compruebe los importes.',
  insuranceRentalSnapshotMismatchWarning:
    'El contrato de alquiler se ha modificado después de facturarlo — compruebe los importes.',
  insuranceRentalParkSurchargeConfirm:
    'El informe ya contiene un suplemento por coche de sustitución ({zuschlag}). ¿Facturar también el contrato de alquiler {nummer} ({betrag})?',
  insuranceRentalStalePickConfirm:
    'El contrato de alquiler elegido, {nummer}, ya no es la selección más reciente. ¿Continuar con este contrato de todos modos?',
  insuranceRentalDiscardDrafts: 'Descartar borradores divididos',
  insuranceRentalDiscardDraftsConfirm:
    '¿Descartar definitivamente los dos borradores divididos? Todavía no se ha asignado ningún número de factura.',
  insuranceRentalProbeError:
    'No se han podido comprobar los contratos de alquiler — vuelva a abrir el diálogo.',
  insuranceRentalBilledSummarySplit:
    'Coche de sustitución (contrato de alquiler {nummer}) {gesamt} facturado: seguro {netto} (neto), cliente {mwst} ({steuer})',
  insuranceRentalReasonBilledByReceipt:
    'Ya facturado con recibo — para la factura dividida, anule primero el recibo.',
  rentalInvoiceInsuranceAgreed:
    'Se acordó que la aseguradora paga el coche de sustitución. Esta factura va dirigida al arrendatario.',
  rentalInvoiceParkSurchargeWarning:
    'Nota: el daño de aparcamiento correspondiente ya contiene un suplemento por coche de sustitución. Compruebe que no se facture dos veces.',
  auditSplitDraftsDiscarded: 'Borradores divididos descartados',
  color: 'Color',
  insurance: 'Seguro',
  schadenNr: 'N.º de siniestro',
  drucken: 'Imprimir',
  fahrzeug: 'Vehículo',
  insuranceBilledAs: 'En la factura {nummer} figura: {angaben}',
  insuranceLockedHint:
    'La franquicia y el tratamiento del IVA quedan como se facturaron. Para cambiarlos, anule primero las facturas.',
  insuranceDiscountStays:
    'El descuento de {rapportNr} no se puede quitar aquí porque esta versión no conoce la tarifa. Actualice Zelvano.',
  receiptInsuranceHint:
    'Seguro directo: {versicherung} debe pagar {betrag} de este importe. Con este recibo el cliente lo paga todo.',
  insuranceNotNamed: 'El trabajo no indica ninguna aseguradora.',
  insuranceHalfMissing:
    '{betrag} no están facturados: una de las dos facturas falta o está anulada. Elimine también la otra para facturar de nuevo.',
  invoiceInsuranceHint:
    'Seguro directo: {versicherung} debe pagar {betrag} de este importe. Con esta factura el cliente lo paga todo.',
  insuranceDeductibleLimit:
    'La franquicia debe ser inferior a {limit}; si no, a la aseguradora no le queda nada por pagar.',
  selbstbehalt: 'Franquicia',
  dokumente: 'Documentos',
  preparing: 'Preparando…',
  gesendet: 'Enviado',
  erstellt: 'Creado',
  abtretung: 'Declaración de cesión',
  erstellen: 'Crear',
  anzeigen: 'Ver',
  netto: 'Neto',
  rapport: 'Informe',
  loading: 'Cargando…',
  errorGeneric: 'Se ha producido un error.',
  errorPrintJob: 'Error al imprimir',
  nurRechnung: 'Solo factura',
}
