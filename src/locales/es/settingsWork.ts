/*
 * Supplies the Spanish wording for the settings screens that cover outgoing mail, SMTP and IMAP,
 * subcontractors, technicians, hail and parking damage, and phone photo transfer. It is one flat
 * object of plain strings with no logic, so a caller picks a text by key and has to fill in any
 * brace marker itself. The German object of the same name serves purely as the type that fixes the
 * key set. Because that import is type-only, it is erased on compilation and this module loads no
 * German text at run time. Nothing depends on the order of the entries.
 */
import type { settingsWork as german } from '../de/settingsWork'

/**
 * The annotation makes a missing key, or an extra one written in this literal, a type error, so
 * keys must be added or removed together with the German object. The compiler does not compare
 * wording: brace markers such as {port}, {oldPort}, {threshold} or {n} must keep their exact
 * spelling when a sentence is reworded. With port 993 and oldPort 143 filled in,
 * imapPortCorrectedConfirm reads «…en el puerto 993 (su ajuste era 143)». Some values are
 * fragments, such as 'de calidad' or the lone '%', and make sense only beside other text. Keys
 * containing dots need their quotes and are single flat names, not nested paths.
 */
export const settingsWork: typeof german = {
  emailSubjectLabel: 'Asunto',
  emailBodyLabel: 'Texto',
  emailRapportTemplate: 'Informe de trabajo',
  emailParkTemplate: 'Informe de daños de aparcamiento',
  emailKvaTemplate: 'Presupuesto',
  emailRechnungTemplate: 'Factura',
  emailGutschriftTemplate: 'Correo: nota de crédito',
  emailZahlungserinnerungTemplate: 'Recordatorio de pago',
  emailZahlungserinnerungHint: 'Recordatorio amable tras vencer el plazo de pago.',
  emailLogoHint:
    'Por desgracia, en los correos de texto sin formato no se puede insertar un logotipo.',
  emailSignatureLogoTitle: 'Logotipo en la firma de correo',
  email1MahnungTemplate: '1.er requerimiento',
  email1MahnungHint: 'Primer requerimiento formal si no se recibe el pago.',
  email2MahnungTemplate: '2.º requerimiento',
  email2MahnungHint: 'Último requerimiento antes de tomar otras medidas.',
  emailVorlagenSection: 'Plantillas de correo',
  emailVorlagenHint: 'Asunto y texto de los correos enviados. Vacío = usar el texto por defecto.',
  emailVorlagenPdfScopeHint:
    'El texto de las facturas en PDF se configura aparte, en «Documentos → Texto de factura».',
  emailFooterLabel: 'Firma / pie',
  emailFooterHint:
    'Se añade a todos los correos. Los marcadores se rellenan automáticamente con sus ajustes.',
  emailFooterPlatzhalter: 'Marcadores de la firma',
  emailFooterEnabledHint: 'Se añade automáticamente a todos los correos enviados',
  emailFooterDisabledHint: 'Su programa de correo usa su propia firma',
  emailPerDuLabel: 'Tuteo en los correos',
  emailPerDuEnabledHint:
    'Los correos a clientes con «Tuteo» se redactan de forma informal. Se puede cambiar en la vista previa antes de cada envío.',
  emailPerDuDisabledHint: 'Todos los correos se envían con trato de usted.',
  emailToneEditLabel: '¿Qué tratamiento quiere editar?',
  emailToneFormal: 'Usted',
  emailToneInformal: 'Tú',
  emailAnredeDuLabel: 'Saludo al tutear',
  emailAnredeDuHint:
    'Encabeza cada correo con tuteo, p. ej. «Hola, {Vorname}:» o «Buenas, {Vorname}:». {Vorname} se sustituye por el nombre del cliente y se omite si no hay ninguno; aquí no se sustituyen otros marcadores.',
  emailAnredeDuPreview: 'Vista previa: «{withName}» — sin nombre: «{noName}»',
  emailAnredeDuSampleName: 'Pedro',
  docLangOverridesHint:
    'Las plantillas propias solo se aplican si el idioma del documento es el mismo que el de la aplicación. Si no, se usan los textos incluidos en el idioma del documento.',
  androidEmailInfoBody:
    'Al enviar, Zelvano abre su aplicación de correo con el destinatario, el asunto, el texto y el PDF adjunto. Allí toque «Enviar».',
  androidEmailSignatureHint:
    'En Android se usa la firma de su aplicación de correo; la firma configurada abajo no se añade.',
  androidEmailNativeWarning:
    'Atención: Android no envía de forma fiable en segundo plano los correos de las aplicaciones de correo. Si la tableta está bloqueada o la aplicación cerrada, los correos pueden quedarse en la bandeja de salida. Abra con regularidad la aplicación de correo para que los pendientes se envíen de verdad.',
  androidEmailModeTitle: 'Forma de envío de los correos',
  androidEmailModeHint: 'Zelvano puede enviar correos de dos formas:',
  androidEmailModeNative: 'Con la aplicación de correo (Gmail, Outlook)',
  androidEmailModeSmtp: 'Envío directo por SMTP (recomendado)',
  androidEmailModeSmtpHint:
    'Los correos se envían al momento desde la tableta a través de su propio servidor de correo, con logotipo, firma completa y copia automática en su carpeta de enviados. Hay que introducir abajo una sola vez los datos de acceso SMTP.',
  smtpSectionTitle: 'Envío directo por SMTP',
  smtpSectionHint:
    'Envíe correos con PDF adjunto directamente desde la aplicación, sin pasar por Outlook/Thunderbird.',
  smtpEnabledHint:
    'Desactivado = envío a través de un servidor que el proveedor del programa debe haber configurado. Activado = envío a través de su propio servidor SMTP (remitente = el correo de su empresa).',
  smtpPortHint: '465 = SSL, 587 = STARTTLS',
  smtpUserPlaceholder: 'info@example.com',
  smtpPassPlaceholder: 'Contraseña SMTP',
  smtpSecureHint: 'Actívelo para el puerto 465 y desactívelo para el puerto 587',
  smtpTlsInsecureLabel: 'Desactivar la comprobación del certificado',
  smtpTlsInsecureHint:
    'Solo con un servidor de correo propio con certificado autofirmado o si se conecta al servidor por su dirección IP. Con Gmail, GMX y similares, deje la comprobación activada.',
  smtpTesting: 'Probando la conexión…',
  smtpFromLabel: 'Correo del remitente',
  smtpFromHint: 'Vacío = se usa el nombre de usuario como remitente',
  smtpPortCorrectedConfirm: '¿Quiere aplicar ahora el puerto {port} y SSL/TLS={secure}?',
  switchedOn: 'ACTIVADO',
  switchedOff: 'DESACTIVADO',
  'settings.effect.mails': 'Se aplica a todos los correos a partir de ahora.',
  'settings.words.mailServer':
    'Correo saliente, servidor de correo, cuenta de correo, proveedor, Gmail, Outlook',
  'settings.words.mailTexts': 'Texto del correo, texto adjunto, asunto, mensaje, marcador',
  smtpTestConnection: 'Probar conexión',
  smtpTestSuccess: '¡Conexión correcta!',
  smtpTestFailed: 'La prueba de conexión ha fallado',
  smtpReplyToLabel: 'Dirección de respuesta alternativa',
  smtpReplyToHint: 'Opcional: las respuestas llegan a otra dirección de correo',
  smtpReplyToPlaceholder: 'oficina@example.com',
  smtpLogoEmbedLabel: 'Insertar automáticamente el logotipo de la empresa',
  smtpLogoEmbedHint:
    'Inserta en el correo el logotipo guardado de la empresa (reducido automáticamente). Los programas de correo actuales muestran bien las imágenes insertadas.',
  smtpLogoEmbedNoLogo: 'No hay ningún logotipo guardado — suba uno en Ajustes → Empresa.',
  smtpLogoUrl: 'URL del logotipo para la firma de correo',
  smtpLogoUrlPlaceholder: 'https://www.example.com/logo.png',
  smtpLogoUrlHint:
    'Opcional: URL pública de su logotipo (p. ej. en su página web). Si se indica, se usa en lugar del logotipo insertado.',
  smtpProviderDetected: '{provider} detectado',
  smtpProviderAutoSetup: 'Configurar',
  smtpProviderAutoSetupTooltip: 'Rellena automáticamente el servidor, el puerto y el host IMAP',
  imapCopyToSentHint: 'Después del envío, el correo se archiva por IMAP en su carpeta de enviados.',
  imapHost: 'Servidor IMAP',
  imapHostPlaceholder: 'Por defecto: igual que el servidor SMTP',
  imapPort: 'Puerto',
  imapPortHint: '993 = SSL/TLS (por defecto)',
  imapUser: 'Nombre de usuario',
  imapPassPlaceholder: 'Por defecto: contraseña SMTP',
  imapSecure: 'SSL/TLS',
  imapSecureHint: 'Actívelo para el puerto 993 (por defecto)',
  imapTesting: 'Probando IMAP…',
  imapAdvanced: 'Ajustes avanzados de IMAP',
  imapAdvancedHint:
    'Solo hace falta si los datos de acceso IMAP son distintos de los de la cuenta SMTP.',
  imapGmailWarning:
    'Gmail guarda automáticamente los correos enviados. Con el SMTP de Gmail se omite la copia IMAP para evitar duplicados.',
  imapPortCorrectedConfirm:
    'La conexión ha funcionado en el puerto {port} (su ajuste era {oldPort}). ¿Aplicarlo?',
  imapHostMissing: 'Falta el servidor IMAP. Indíquelo en «Ajustes avanzados de IMAP».',
  imapSentFolder: 'Carpeta de enviados',
  imapSentFolderPlaceholder: 'Detección automática',
  imapSentFolderHint: 'Déjelo vacío para detectarla automáticamente (recomendado).',
  imapTestConnection: 'Probar IMAP',
  imapTestSuccess: '¡Conexión correcta! Carpeta de enviados: {folder}',
  imapTestFailed: 'La prueba de conexión IMAP ha fallado',
  subcontractorActive: 'Activo',
  subcontractorInactive: 'Inactivo',
  subcontractorEnabledLabel: 'Gestión de subcontratistas',
  subcontractorEnabledHint:
    'Activar las funciones de subcontratistas (pestaña en los contactos, asignación de trabajos, órdenes de trabajo)',
  subDefaultAwRateLabel: 'Tarifa horaria por defecto para subcontratistas',
  subDefaultAwRateHint:
    'Tarifa horaria general para nuevas asignaciones de subcontratistas. Se puede cambiar en cada trabajo.',
  subBookedMarkerSettingLabel: 'Marca propia para trabajos contabilizados',
  subBookedMarkerSettingHint:
    'Muestra en el trabajo sub qué trabajos ha registrado en su contabilidad. No cambia ni el estado ni la factura.',
  subBookedMarkerTextLabel: 'Rótulo',
  subBookedDefaultLabel: 'Completado',
  technikerNamePlaceholder: 'Escriba el nombre…',
  technikerPayoutPctLabel: 'Remuneración %',
  technikerPayoutPctTooltip:
    'Parte del valor del trabajo (neto) que se paga a este técnico. Vacío = 100 %.',
  technikerPayoutPctHint:
    'Remuneración %: parte del valor del trabajo (neto) que se paga al técnico. Vacío = 100 %.',
  demontageAnsatzLabel: 'Tarifa',
  demontageAnsatzTooltip:
    'Tarifa horaria a la que se pagan los AW de desmontaje/montaje de esta persona (10 AW = 1 h).',
  demontageAnsatzHint:
    'Tarifa y remuneración % por técnico: remuneración = AW de desmontaje/montaje × tarifa × % (10 AW = 1 h).',
  demontageTechnikerliste: 'Técnicos de desmontaje/montaje',
  demontageTechnikerlisteHint:
    'Personas predefinidas para el desmontaje/montaje (p. ej. el cliente)',
  settingsPrintTechSplitLabel: 'Reparto por técnicos en el informe de trabajo',
  settingsPrintTechSplitHint:
    'Si hay piezas asignadas, imprime en el informe de trabajo una línea por técnico con su parte de AW. Las iniciales detrás de las piezas no cambian.',
  technikerliste: 'Lista de técnicos',
  technikerlisteHint: 'Técnicos predefinidos para elegirlos rápidamente en el trabajo',
  addTechniker: 'Añadir',
  removeTechniker: 'Quitar',
  noTechnicians: 'No hay técnicos definidos',
  defaultDemontageTechnikerHint:
    'Esta persona aparece en el PDF si no se ha elegido ningún técnico',
  markAsDefault: 'Establecer por defecto',
  fremdleistungenSettingsTitle: 'Servicios externos y gastos accesorios',
  fremdleistungenSettingsHint:
    'Registre en el trabajo, con su precio, servicios contratados a terceros (p. ej. trabajos de pintura o chapa) y gastos accesorios (p. ej. prueba en carretera, limpieza, eliminación de residuos). La lista de abajo es la selección rápida de servicios externos; los gastos accesorios se introducen directamente en el editor de granizo.',
  fremdleistungenEnableLabel:
    'Ofrecer servicios externos y gastos accesorios en el editor de granizo',
  fremdleistungenCatalogEmpty: 'No hay servicios externos guardados.',
  fremdleistungenCatalogAddPlaceholder: 'Añadir servicio externo…',
  fremdleistungenReset: 'Restaurar lista por defecto',
  docImportSettingsTitle: 'Importación de documentos',
  docImportSettingsHint:
    'Lea hojas de abolladuras y cálculos de SilverDAT en PDF en lugar de copiar los números. Todo se analiza en este dispositivo.',
  docImportEnableLabel: 'Ofrecer la importación de documentos en el editor de granizo',
  swissHailCurrencyLabel: 'Moneda de facturación para tablas suizas (VFFS / Zúrich)',
  swissHailCurrencyOptionEur: 'EUR (por defecto)',
  swissHailCurrencyHint:
    'CHF = los trabajos con una tabla suiza se registran y facturan en CHF; todas las demás tablas siguen en EUR. En estos trabajos, la tarifa de desabollado se entiende en CHF. Se aplica al guardar; los documentos ya emitidos no cambian.',
  hagelErfassungPanelTitle: 'Daños por granizo',
  hagelErfassungPanelHint: 'Tablas de tarifas y ajustes de granizo para su región.',
  hagelErfassungTablesHeading: 'Tablas de tarifas',
  hagelErfassungLastTableWarning: 'Debe quedar activa al menos una tabla de tarifas.',
  hagelErfassungRatesHeading: 'Tarifas y deducciones',
  auTriageTiersTitle: 'Niveles de triaje',
  auTriageTiersHint:
    'Precios fijos que ofrece el método de triaje en los trabajos de granizo de AU.',
  auTriageTierLabel: 'Descripción',
  auTriageTierPrice: 'Precio',
  demontagePartsSettingsTitle: 'Lista de piezas de desmontaje/montaje',
  demontagePartsSettingsHint:
    'Piezas que el propio cliente desmonta y monta antes/después de la reparación. Esta lista aparece como selección rápida en el editor de granizo.',
  demontagePartsEmpty: 'No hay piezas guardadas.',
  demontagePartsMoveUp: 'Subir',
  demontagePartsMoveDown: 'Bajar',
  demontagePartsReset: 'Restaurar lista por defecto',
  vdRateHint: 'Por defecto: 20 % (se muestra como -20 %)',
  vdRateAu: 'Push for Paint (P2P) Deduction',
  kleinmaterialDefault: 'Material de consumo por defecto',
  kleinmaterialHint: 'Porcentaje que se añade a la mano de obra',
  parkSmartSettingsTitle: 'Smart-AW — Tarifa',
  parkSmartSettingsHint:
    'Sistema de cálculo totalmente ajustable, con valores y descuentos propios.',
  parkSmartSettingsAuUnitNote: '10 Units = 1 hora (60 minutos)',
  parkSmartSettingsResetButton: 'Restablecer valores Smart',
  parkSmartSettingsDent2: 'Descuento 2.ª abolladura (%)',
  parkSmartSettingsMerkmalAw: 'AW de suplementos',
  parkSmartSettingsDent3: 'Descuento 3.ª abolladura (%)',
  parkSmartSettingsDent4Plus: 'Descuento 4.ª abolladura o más (%)',
  parkSmartSettingsRepairHint:
    'Por nivel: el descuento se aplica a partir del resultado de reparación indicado.',
  parkSmartSettingsRepairHint2:
    'Los umbrales son fijos; solo se puede ajustar el porcentaje de descuento.',
  parkSmartSettingsRepairTierTemplate: 'Resultado de la reparación desde {threshold} % =',
  parkSmartSettingsRepairTierSuffix: '%',
  parkSmartSettingsWholesaleHeading: 'Tarifa por volumen',
  parkSmartSettingsWholesaleHint:
    'Descuento para encargos de volumen (p. ej. varios vehículos de un cliente en un día). Se activa a mano en cada trabajo; por defecto se usa la tarifa normal.',
  parkSmartSettingsDentDiscountHeading: 'Descuento por varias abolladuras',
  parkSmartSettingsRepairHeading: 'Reducción según el resultado de la reparación',
  smartWholesaleDiscountLabel: 'Descuento por volumen (%)',
  parkErfassungPanelTitle: 'Registro de daños de aparcamiento',
  parkErfassungPanelHint:
    'Elija qué sistemas de cálculo estarán disponibles en el editor de daños de aparcamiento y ajuste sus valores por defecto si hace falta.',
  parkErfassungSystemsHeading: 'Sistemas de cálculo disponibles',
  parkErfassungSettingsHeading: 'Ajustes de cálculo',
  parkErfassungLastModeWarning: 'Debe quedar activado al menos un sistema de cálculo.',
  parkBvatSettingsTitle: 'Cálculo alemán en AW',
  parkBvatSettingsHint: 'Valores AW ajustables; por defecto, la lista alemana de AW 2025.',
  parkBvatSettingsResetButton: 'Restablecer valores AW',
  parkBvatSettingsSizeAw: 'AW por tamaño',
  parkBvatSettingsMerkmalAw: 'AW por característica',
  parkBvatSettingsPrepPerPanel: 'Preparación por pieza (AW)',
  parkBvatSettingsPrepCap: 'Preparación máxima (AW)',
  awListDisclaimer:
    'Esta es una lista de cálculo alemana general basada en AW. No tiene relación con ninguna asociación ni con terceros, que no la respaldan ni la han aprobado.',
  parkModeUnitsBerechnung: 'Cálculo en Units',
  photoCompanionSettingsTitle: 'Fotos del móvil (transferencia por QR)',
  photoCompanionSettingsHint:
    'El código QR del editor abre una pequeña página web en el móvil; las fotos llegan al trabajo directamente por la red wifi local.',
  photoCompanionSettingsEnable: 'Mostrar el botón del móvil en el editor',
  photoCompanionSettingsEnableHint:
    'Desactívelo si la transferencia por wifi no funciona o prefiere otras vías.',
  photoQualityPercent: 'de calidad',
  perPhoto: 'foto',
  displaySettings: 'Visualización',
  displaySettingsHint: 'Aspecto de la lista de documentos y de los editores',
  panelRowHighlightLabel: 'Resaltado con fondo de color',
  panelRowHighlightHint:
    'Colores de estado en las tarjetas de documentos y resaltado de las piezas al pasar el ratón',
  photoQualitySmall: 'Pequeña (archivos pequeños)',
  photoQualityStandard: 'Estándar (recomendada)',
  photoQualityHigh: 'Alta calidad (archivos más grandes)',
  photoCompanionStuckNoTrafficTitle: 'El móvil no conecta',
  photoCompanionStuckNoTraffic:
    'El móvil no llega al ordenador. Probablemente el cortafuegos de Windows bloquea el puerto o la red wifi aísla los dispositivos entre sí (aislamiento de AP).',
  photoCompanionStuckNoTrafficAndroid:
    'El móvil no llega a la tableta. Probablemente no están en la misma red wifi o esta aísla los dispositivos entre sí (aislamiento de AP).',
  photoCompanionStuckTlsRejectedTitle: 'El móvil rechaza el certificado',
  photoCompanionStuckTlsRejected:
    'El móvil ha llegado al ordenador, pero rechaza sin avisar el certificado autofirmado, normalmente por «Solo HTTPS» o por el modo de aislamiento de iOS.',
  photoCompanionStuckTlsRejectedAndroid:
    'El móvil ha llegado a la tableta, pero rechaza sin avisar el certificado autofirmado, normalmente por «Solo HTTPS» o por el modo de aislamiento de iOS.',
  photoCompanionStuckTlsStalledTitle: 'La conexión TLS se ha quedado parada',
  photoCompanionStuckTlsStalled:
    'La conexión del móvil ha llegado, pero todavía no se ha confirmado la advertencia del certificado. En el móvil, toque «Mostrar detalles → visitar este sitio web».',
  photoCompanionFixFirewall:
    'Configuración de Windows → Red → Wi-Fi → ponga el perfil de red en «Privado».',
  photoCompanionFixSameNetwork:
    'Compruebe que el móvil y la tableta estén en la misma red wifi (mismo nombre de red).',
  photoCompanionFixHotspot: 'O use el punto de acceso del móvil (conecte el ordenador a él).',
  photoCompanionFixHotspotAndroid: 'O use el punto de acceso del móvil (conecte la tableta a él).',
  photoCompanionFixHttpsOnly: 'iPhone: Ajustes → Safari → Avanzado → desactive «Solo HTTPS».',
  photoCompanionFixLockdown: 'Ajustes → Privacidad y seguridad → Modo de aislamiento: desactívelo.',
  photoCompanionFixPrivateRelay:
    'Ajustes → [Nombre] → iCloud → Relay privado: desactívelo (solo para esta sesión).',
  photoCompanionNetworkHintTitle: '¿Problemas de conexión?',
  photoCompanionNetworkHint:
    'La primera vez, el cortafuegos de Windows debe permitir la conexión. Si la red wifi aísla los dispositivos entre sí (aislamiento de AP), use el punto de acceso del móvil: conecte el ordenador a él y escanee de nuevo el QR.',
  photoCompanionNetworkHintAndroid:
    'El móvil y la tableta deben estar en la misma red wifi. Si esta aísla los dispositivos entre sí (aislamiento de AP), use el punto de acceso del móvil: conecte la tableta a él y escanee de nuevo el QR.',
  photoCompanionManualUrlHint:
    'Si el QR no funciona: escriba esta dirección en Safari / Chrome en el móvil.',
  photoCompanionPickNetwork: 'Elegir otra red:',
  photoCompanionReceived: 'Recibidas',
  photoCompanionExpiresIn: 'Caduca en',
  photoCompanionAllReceived: 'No caben más fotos',
  photoCompanionExpired: 'Sesión caducada',
  photoCompanionStopped: 'Sesión terminada',
  photoCompanionReceivedSummary: '{n} foto(s) recibida(s) correctamente.',
  photoCompanionRestart: 'Reiniciar',
  weeklyBackupCreated: 'Copia semanal creada',
  subFigBase: 'Base (neto después del descuento)',
  subFigShare: 'Parte de remuneración',
}
