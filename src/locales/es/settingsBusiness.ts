/*
 * Supplies the Spanish wording for the business side of the settings: tax rates, invoices,
 * numbering, DATEV export, QR payment slips, document texts and the settings search. The strings
 * sit in one flat object whose shape is taken from its German counterpart, so both languages are
 * read through the same keys. Nothing is computed here apart from one lookup, the language prompt,
 * which is read from a shared table when the module loads. Tokens in braces are plain characters
 * inside the strings, so whoever displays a text has to fill them in first.
 */
import { CHOOSE_LANGUAGE } from '../chooseLanguage'
import type { settingsBusiness as german } from '../de/settingsBusiness'

/**
 * The annotation ties this object to the German one: a key required there but absent here fails
 * type checking, so add or rename keys in both places together. Token names are not translated
 * along with the sentence, hence {satz} and {Nachname} in Spanish text. Some tokens occur twice in
 * one string: with {satz} as 21, vatRateJobsText must show "21 %" in both places, so replacing
 * just the first match would leave a raw token visible. Keys such as 'settings.nav.team' need
 * quotes because of the dots. The \n in the default intro texts breaks the line after the
 * salutation.
 */
export const settingsBusiness: typeof german = {
  vatRateJobsTitle: 'Trabajos con otro tipo impositivo',
  vatRateJobsText:
    'Los trabajos nuevos se calculan al {satz} %. Estos tienen otro tipo y aún no se han facturado. Los marcados pasan al {satz} %, con un nuevo total.',
  vatRateJobsOpen: 'Aún no realizados',
  vatRateJobsDone: 'Realizados o con fecha de reparación',
  vatRateJobsApply: 'Aplicar tipo',
  vatRateJobsNone: 'Todos los trabajos sin facturar tienen este tipo.',
  vatRateJobsButton: 'Trabajos con otro tipo',
  'settings.nav.betrieb': 'Empresa',
  'settings.nav.finanzen': 'Finanzas',
  'settings.nav.dokumente': 'Documentos',
  'settings.nav.email': 'Correo electrónico',
  'settings.nav.team': 'Equipo',
  'settings.nav.anwendung': 'Aplicación',
  'settings.nav.speicher': 'Almacenamiento',
  'settings.nav.support': 'Soporte',
  'settings.nav.hagelschaden': 'Daños por granizo',
  'settings.nav.parkschaden': 'Daños de aparcamiento',
  'settings.nav.mietfahrzeug': 'Coches de alquiler',
  languageQuickTitle: 'Idioma',
  languageQuickApp: 'Aplicación',
  languageQuickDocs: 'PDF y correo',
  firstRunChooseLanguage: CHOOSE_LANGUAGE.es,
  docLangAuto: 'Igual que la aplicación',
  docLangHint:
    'Los PDF y los correos a clientes se escriben en este idioma. La aplicación sigue en el idioma que haya elegido.',
  'settings.nav.language': 'Idioma',
  ansatzBvatLabel: 'Tarifa AW (€/h)',
  ansatzBvatHint: 'Para la lista alemana de AW. Vacío = usar la tarifa de desabollado de arriba.',
  ansatzParkschadenHint:
    'Tarifa horaria para informes de daños de aparcamiento. Vacío = usar la tarifa por defecto.',
  ansatzParkschadenAuHint:
    'Solo para informes de daños de aparcamiento. Vacío = usar la tarifa por defecto. El trabajo se muestra en Units (1 Unit = 6 minutos).',
  ansatzAtHint: 'Tarifa recomendada: 160–190 EUR/h',
  ansatzLabelEu: 'Tarifa de desabollado VFFS/Zúrich (EUR/h)',
  logoErsetzen: 'Sustituir logotipo',
  logoFileHint: 'JPG, JPEG o PNG — la altura máxima se ajusta abajo',
  logoMaxHeightLabel: 'Altura máx. del logotipo (px)',
  logoMaxHeightHint: 'Se aplica a todos los documentos PDF (por defecto: 100 px)',
  uploadLogo: 'Subir logotipo',
  removeLogo: 'Quitar logotipo',
  certImageTitle: 'Sello de calidad / certificado / publicidad',
  certImageUpload: 'Subir imagen',
  certImageReplace: 'Sustituir imagen',
  certImageRemove: 'Quitar imagen',
  certImageFileHint: 'JPG o PNG — aparece abajo a la derecha en las facturas',
  certImageSizeLabel: 'Tamaño en la factura',
  certImageSizeHint: 'Altura máxima en píxeles (por defecto: 100 px)',
  certImageUploadError: 'No se ha podido leer la imagen — elija un archivo JPG o PNG válido.',
  unternehmensdaten: 'Datos de la empresa',
  persoenlicheAngaben: 'Datos personales',
  kontakt: 'Contacto',
  allgemeineAngaben: 'Datos generales',
  inhaberPlaceholder: 'Nombre del titular',
  stateLabel: 'Estado federado',
  invoicePreview: 'Vista previa de la factura',
  mehrereBetriebeTitle: 'Varias empresas',
  mehrereBetriebeDescription:
    'Gestione varias empresas en este ordenador, cada una con sus propios datos y documentos.',
  mehrereBetriebeDifferentFolderWarning:
    'Importante: elija para cada empresa una carpeta de trabajo PROPIA. Si dos empresas comparten la misma carpeta, los números de informe y el índice de clientes entran en conflicto.',
  mehrereBetriebeOpen: 'Abrir',
  mehrereBetriebeRemove: 'Desvincular',
  mehrereBetriebeRemoveConfirm:
    '¿Desvincular «{label}»? Solo se quitan los accesos directos del escritorio y del menú Inicio. Los datos de la empresa se conservan íntegros.',
  mehrereBetriebeErrGeneric: 'No se ha podido configurar la empresa. Inténtelo de nuevo.',
  accountNameLabel: 'Nombre de la cuenta',
  accountNamePlaceholder: 'Nombre del titular de la cuenta',
  accountNumberLabel: 'Número de cuenta',
  datevExport: 'Exportación DATEV',
  datevExportHint: 'Configuración para exportar lotes de asientos a DATEV',
  datevExportButton: 'Exportar CSV',
  datevExportSuccess: 'Asientos exportados',
  datevExportEmpty: 'No hay facturas que exportar.',
  datevExportSuccessOne: 'Asiento exportado',
  datevAdviserInvalid:
    'El número de asesor tiene de 4 a 7 cifras, a partir de 1001. Su asesor fiscal lo conoce.',
  datevClientInvalid: 'El número de cliente tiene de 1 a 5 cifras. Su asesor fiscal lo conoce.',
  datevRevenueInvalid: 'Una cuenta de ingresos tiene de 4 a 8 cifras.',
  datevReceivablesInvalid:
    'La cuenta de clientes tiene tantas cifras como la de ingresos, o una más.',
  datevReplaces:
    'Cada archivo contiene todos los asientos de su año y sustituye a los archivos anteriores de ese año.',
  datevLeftOut: 'Fuera del archivo, por no estar en euros o no tener fecha',
  datevUnsent: 'Aún no entregados y por eso fuera del archivo; el resumen del IVA ya los incluye',
  datevCancelled:
    'Anulados y por eso fuera del archivo, pero ya entregados o pagados. Si su asesor fiscal ya los ha contabilizado, debe anular el asiento',
  qrSlipEnabledLabel: 'Sección de pago QR en las facturas',
  qrSlipEnabledHint:
    'Añade al final de cada factura en CHF o EUR una página con la sección de pago QR suiza.',
  qrSlipIbanNotChWarning:
    'Uno de los IBAN guardados no es de Suiza ni de Liechtenstein (CH/LI). Las facturas propias cuya sección de pago usaría este IBAN se crean sin sección de pago QR: las facturas QR requieren un IBAN CH o LI.',
  qrSlipAddressIncompleteWarning:
    'Falta el código postal o la localidad en los datos de la empresa. Sin una dirección completa no se añade la sección de pago QR (campos obligatorios de la factura QR).',
  qrIbanLabel: 'QR-IBAN (opcional)',
  qrIbanHint:
    'Si lo tiene: el QR-IBAN de su banco. Con él se genera una referencia QR estructurada (QRR). Vacío = IBAN normal con el número de factura como mensaje.',
  qrIbanPlaceholder: 'CH44 3199 9123 0008 8901 2',
  qrCreditorNameLabel: 'Titular de la cuenta (QR, opcional)',
  qrCreditorNamePlaceholder: 'Nombre según la cuenta bancaria',
  qrCreditorNameHint:
    'Rellénelo solo si la cuenta QR está a un nombre distinto del de su empresa. En la factura sigue apareciendo el nombre de la empresa.',
  zugferdSectionTitle: 'ZUGFeRD / Factur-X',
  zugferdSectionHint:
    'Facturas electrónicas estructuradas (XML) para empresas alemanas según EN 16931.',
  zugferdEnabledLabel: 'Activar la exportación ZUGFeRD',
  zugferdEnabledHint:
    'Si está activa, las facturas alemanas se generan con datos XML incrustados. Se puede cambiar para cada cliente.',
  zugferdProfileLabel: 'Perfil',
  zugferdProfileHint:
    'Primera versión: solo EN 16931 para B2B. XRechnung (administraciones públicas) llegará más adelante.',
  steuerlicheAngaben: 'Datos fiscales',
  bankverbindung: 'Datos bancarios',
  mwstPflichtigLabel: 'aplicable',
  mwstPflichtigLabelAu: 'registered?',
  vatRateAu: 'GST Rate',
  nein: 'No',
  bsbLabel: 'BSB',
  bsbHint: 'Número Bank State Branch de 6 cifras',
  vatNumberMissingWarning:
    '«{taxLabel} aplicable» está en «Sí», pero no hay ningún número de {taxLabel} guardado. El impuesto repercutido sin estar registrado se adeuda igualmente: introduzca el número o cámbielo a «No».',
  exportCenter: 'Centro de exportación',
  exportPanelDesc: 'Exportar los datos de facturación para la contabilidad',
  reminderIntervalDaysLabel: 'Intervalo de reclamación (días)',
  reminderIntervalDaysHint:
    'Tiempo hasta el siguiente aviso después de enviar un recordatorio de pago o un requerimiento',
  unbilledThresholdDaysLabel: 'Trabajos sin facturar — avisar tras (días)',
  unbilledThresholdDaysHint:
    'Los trabajos terminados sin factura ni recibo se marcan en el panel y en la lista pasado este número de días. 0 = de inmediato.',
  defaultLabel: 'Por defecto',
  egNumber: 'p. ej. 1001',
  numberingSettings: 'Ajustes de numeración',
  numberingGroupKvHagel: 'Presupuesto (granizo)',
  numberingGroupKvPark: 'Presupuesto (aparcamiento)',
  numberingGroupQuittung: 'Recibo',
  numberingGroupRechnung: 'Factura',
  numberingGroupGutschrift: 'Nota de crédito',
  numberingGroupAbtretung: 'Cesión',
  numberingGroupRapportHagel: 'Informe de daños por granizo',
  numberingGroupRapportPark: 'Informe de daños de aparcamiento',
  numberingGroupRapportHagelAu: 'Trabajo de granizo',
  numberingGroupRapportParkAu: 'Trabajo de aparcamiento',
  reportForceSetTitle: '¿Usar como próximo número?',
  reportForceSetBody:
    'Este número será el próximo número vinculante en todos los dispositivos sincronizados.',
  reportForceSetBelowMaxBody:
    'Atención: ya existen documentos hasta {max}. Los números asignados no se reutilizan nunca: los documentos nuevos empezarán por el siguiente número libre. ¿Usarlo de todos modos?',
  reportForceSetDone: 'El próximo número se está aplicando en todos los dispositivos.',
  invoiceForceSetTitle: '¿Usar este número de factura?',
  invoiceForceSetBody:
    'Este número será el próximo número de factura vinculante en todos los dispositivos sincronizados.',
  invoiceForceSetBelowMaxBody:
    'Atención: ya existen facturas hasta {max}. Los números ya asignados no se pueden reutilizar: el próximo número será como mínimo uno más que el más alto asignado. Si quiere uno más bajo, anule o elimine antes las facturas afectadas. ¿Usarlo de todos modos?',
  invoiceForceSetDone: 'El número de factura se está aplicando en todos los dispositivos.',
  naechsteGutschriftNr: 'Próximo n.º de nota de crédito',
  naechsteNr: 'Próximo n.º',
  naechsteRechnungsnummer: 'Próximo número de factura',
  naechsteAbtretungNr: 'Próximo n.º de cesión',
  invoiceNumberFormatHint:
    'Con ceros a la izquierda (p. ej. 004 → 005, 006…) o sin ellos (4 → 5, 6…)',
  invoiceDbMaxHint: 'N.º más alto asignado',
  offerExistingInvoiceGapsLabel: 'Ofrecer los huecos de numeración existentes',
  offerExistingInvoiceGapsHint:
    'Al crear una factura, ofrece reutilizar los números que faltan en la numeración reciente, con una advertencia, porque un número ya enviado podría asignarse dos veces.',
  praefixLabel: 'Prefijo',
  uebernehmen: 'Aplicar',
  filenameTemplateTitle: 'Plantilla de nombres de archivo',
  filenameTemplateScope:
    'Vale para los PDF de la carpeta de trabajo. Lo que descarga o envía por correo conserva su nombre fijo.',
  filenameTemplateHint: 'Marcadores para nombres de archivo:',
  filenameTemplateRapportLabel: 'Informes / presupuestos / recibos',
  filenameTemplateInvoiceLabel: 'Facturas',
  filenameKennzeichenFallback:
    'Matrícula: si no hay, se usan los 6 últimos caracteres del n.º de bastidor.',
  invoiceRowDetailTemplateTitle: 'Detalles adicionales en las líneas de factura',
  invoiceRowDetailEnabledLabel: 'Mostrar línea de detalle en las facturas',
  invoiceRowDetailEnabledHint:
    'Activado por defecto en instalaciones nuevas. Si está activado, la línea aparece en los PDF de facturas nuevos.',
  invoiceRowDetailTemplateLabel: 'Plantilla de la línea de detalle',
  invoiceRowDetailTemplateHint:
    'Pequeña línea de detalle opcional bajo el nombre del vehículo en cada línea de factura.',
  invoiceRowDetailPreviewLabel: 'Vista previa:',
  invoiceRowDetailFallbackNote:
    'Los campos vacíos se omiten automáticamente, junto con su rótulo y su separador. {Kennzeichen} muestra la matrícula; si no hay, los 6 últimos caracteres del número de bastidor (VIN).',
  invoiceRowDetailPlaceholdersLabel: 'Marcadores:',
  invoiceShowDamageTypeLabel: 'Mostrar el tipo de daño en la factura',
  invoiceShowDamageTypeHint:
    'Muestra bajo el centro de coste el tipo de daño (granizo, aparcamiento o ambos).',
  invoiceShowDiscountLabel: 'Mostrar el descuento del cliente en la factura',
  invoiceShowDiscountHint:
    'Muestra bajo cada línea de factura el «Bruto» y el descuento concedido al cliente, solo a título informativo: el importe facturado, los totales, el IVA y la sección de pago QR no cambian. No aparece nada de esto en las facturas al seguro ni en las facturas sub; las facturas creadas antes de finales de julio de 2026 no cambian. Si «Mostrar detalles del cálculo» está activo, las líneas aparecen allí, en el bloque de detalle.',
  invoiceRowFiguresLabel: 'Mostrar detalles del cálculo',
  invoiceRowFiguresHint:
    'Muestra bajo cada línea de factura los AW de desabollado y de desmontaje/montaje, las tarifas fijas del vehículo o la preparación, la tarifa de desabollado o la tarifa horaria, el material de consumo y el descuento del cliente, de modo que el desglose da el importe de la línea. Los valores que un informe no contiene se omiten; en las facturas al seguro no aparece nada de esto. Las facturas sub tienen su propia casilla abajo.',
  invoiceRowFiguresSubLabel: 'Detalles del cálculo en las facturas sub',
  invoiceRowFiguresSubHint:
    'Muestra bajo la línea de factura cómo se compone la remuneración según el modelo (AW × tarifa, o base × porcentaje, incl. suplementos y exclusiones); el desglose da el importe de la línea. Activado por defecto en las facturas sub nuevas; con importe fijo no aparecen detalles. Las facturas sub creadas antes de esta actualización no cambian.',
  invoiceCategoryManageTitle: 'Gestionar categorías de factura',
  invoiceCategoryManageHint:
    'Categorías propias para facturas manuales. Solo aparecen como distintivo en la lista de facturas, no en el PDF ni en los análisis. Las categorías nuevas se guardan automáticamente al crear una factura.',
  invoiceCategoryDeleteConfirm:
    '¿Eliminar la categoría «{name}»? Las facturas existentes conservan su categoría.',
  invoiceCategoryColorLabel: 'Color',
  invoiceCategoryColorDefault: 'Por defecto',
  invoiceCategoryAddPlaceholder: 'Nueva categoría…',
  invoiceCategoryAdd: 'Añadir',
  invoiceIntroHint:
    'Texto inicial completo (saludo + texto de acompañamiento) de las facturas. Vacío = texto del sistema. Los saltos de línea se mantienen en el PDF.',
  invoiceIntroCompanyLabel: 'Texto inicial – clientes empresa',
  invoiceIntroMaleLabel: 'Texto inicial – cliente particular (Sr.)',
  invoiceIntroFemaleLabel: 'Texto inicial – cliente particular (Sra.)',
  invoiceClosingLabel: 'Texto final por defecto',
  rechnungstextAnrede: 'Texto de factura y saludo',
  rechnungstextPdfScopeHint:
    'Estos textos aparecen en las facturas en PDF. Las plantillas de correo se configuran aparte, en «Correo electrónico → Plantillas de correo».',
  pdfDefaultMaleIntroText:
    'Estimado Sr. {Nachname}:\nLe agradecemos su encargo. A continuación le facturamos el servicio prestado.',
  pdfDefaultFemaleIntroText:
    'Estimada Sra. {Nachname}:\nLe agradecemos su encargo. A continuación le facturamos el servicio prestado.',
  textVorlagen: 'Plantillas de texto',
  vorschau: 'Vista previa',
  zuruecksetzen: 'Restablecer',
  platzhalterLabel: 'Marcador',
  abtretungPrefixLabel: 'Prefijo de cesión',
  abtretungPara1Label: 'Texto de cesión (arriba)',
  abtretungPara2Label: 'Texto de responsabilidad (abajo)',
  abtretungTextHint: 'Adapte los textos de la declaración de cesión. Vacío = texto por defecto.',
  receiptOperatorSignatureTitle: 'Recibo — firma «Importe recibido»',
  receiptOperatorSignatureHint:
    'Guarde aquí su firma una sola vez. Se añade a cada recibo nuevo con la nota «Importe recibido, gracias».',
  receiptOperatorSignatureNameLabel: 'Nombre / cargo (debajo de la firma)',
  receiptOperatorSignatureClear: 'Quitar firma',
  orSeparator: 'o',
  'settings.effect.newJobs': 'Vale para trabajos nuevos. Los existentes quedan como están.',
  'settings.effect.nextSave':
    'Vale también para trabajos existentes en cuanto se guarden de nuevo.',
  'settings.effect.documents':
    'Vale para todos los documentos creados a partir de ahora, también de trabajos antiguos. Lo que los clientes ya tienen no cambia. Lo que vuelva a abrir o enviar lleva la empresa, la dirección y la cuenta de hoy.',
  'settings.effect.nextDocument': 'Vale a partir del próximo documento de este tipo.',
  'settings.effect.statistics': 'Cambia también los meses pasados en el análisis.',
  'settings.effect.device': 'Vale solo en este dispositivo.',
  'settings.search': 'Buscar ajuste',
  'settings.unsavedCount': 'Sin guardar: {n}',
  'settings.unsavedDropped': 'Sus cambios se han descartado.',
  'settings.words.logo': 'Membrete, imagen',
  'settings.words.company': 'Membrete, remitente, pie de página, Suburb',
  ibanMistyped: 'Este IBAN contiene un error de escritura.',
  'settings.terms': 'Plazos',
  'settings.words.rates': 'Tarifa por hora, precio por hora, mano de obra',
  'settings.words.taxes': 'MwSt, USt, TVA, IVA, btw, GST, Impuesto, NIF, IVA, pequeña empresa',
  'settings.words.terms': 'Recordatorio, vencimiento, descuento',
  'settings.words.exports': 'Contabilidad, gestor, deudores, declaración de IVA, Excel, CSV',
  'settings.words.einvoice': 'Factura electrónica, XML',
  'settings.words.swissCurrency': 'Facturar granizo en CHF, francos, euros',
  mehrereBetriebeNew: 'Nombre de la nueva empresa',
  'settings.words.companies': 'Segunda empresa, sucursal, perfil',
  'settings.effect.terms':
    'El plazo de pago vale para las facturas nuevas; los otros dos plazos, de inmediato.',
}
