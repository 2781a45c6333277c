/*
 * Supplies the Spanish wording for storage and data safety in the settings: the audit log and its
 * chain check, PDF snapshots, the shared work folder, device roles, cloud sync, backups, contact
 * import and data deletion. It is a flat table of constant strings with no logic, shaped by the
 * German table of the same name. That import is type-only and vanishes at run time, so it loads no
 * German text. Many entries describe what a deletion or overwrite will do, so a change in that
 * behaviour has to be carried into the wording here too.
 */
import type { settingsStorage as german } from '../de/settingsStorage'

/**
 * Counted messages often come in pairs: chainBreaksFound takes {n}, while chainBreaksFoundOne has
 * the 1 written out and no count token. A singular form can still need other values, as
 * snapshotSweepSuccessOne keeps {mb} and resetDataBackupsOne keeps {folder}. The numbers in the
 * auditRetention keys are months, so 60 reads "5 años" and 120 reads "10 años" (120 / 12 = 10).
 * The confirmation word SUSTITUIR is itself translated, so the prompt's {phrase} and the check on
 * the typed text must use this same entry. In autoSaveFolderStructure each doubled backslash
 * yields a single one on screen.
 */
export const settingsStorage: typeof german = {
  auditProtokoll: 'Registro de auditoría',
  auditProtokollDesc:
    'Todas las acciones relevantes para su empresa se registran automáticamente. Exporte el registro para una revisión externa.',
  auditExport: 'Exportar registro de auditoría (JSON)',
  auditRetention12: '12 meses',
  auditRetention24: '24 meses',
  auditRetention60: '5 años',
  auditRetention120: '10 años',
  chainCheckButton: 'Comprobar cadena de auditoría',
  chainWholeEntries: '{n} entradas propias comprobadas por completo',
  chainWholeEntriesOne: '1 entrada propia comprobada por completo',
  chainOrderedEntries: '{n} más antiguas solo en su orden',
  chainOrderedEntriesOne: '1 más antigua solo en su orden',
  chainForeignEntries: '{n} de otra procedencia, sin comprobar',
  chainForeignEntriesOne: '1 de otra procedencia, sin comprobar',
  chainBreakChanged: 'Modificada',
  chainBreakAdded: 'Insertada después',
  chainBreakMissing: 'Faltan entradas junto a ella',
  chainChecksHistory: 'Se comprueba el historial, no los importes de los documentos.',
  chainAllValid: 'Cadena de auditoría intacta',
  chainBreaksFound: '{n} roturas sin explicación encontradas',
  chainBreaksFoundOne: '1 rotura sin explicación encontrada',
  chainResealedAt: 'Sellada de nuevo el {date}',
  chainResealSyncDay: '{date} — {count}× sincronización de dispositivos ({timeRange})',
  chainCausesExplainer:
    'Posibles causas: una intervención directa en la base de datos, un esquema anterior de la aplicación o un error al guardar. Exporte el paquete forense de una entrada si quiere pasar el asunto a un perito.',
  chainForensicExport: 'Paquete forense',
  chainForensicTooltip: 'Paquete forense (entrada + entradas vecinas + documento vinculado)',
  chainMoreBreaks: '… y {count} más',
  chainCheckError: 'La comprobación ha fallado',
  chainResealsHeading: 'Nuevos sellados',
  chainResealsShowMore: '+ mostrar {count} más',
  chainResealsShowLess: 'Mostrar menos',
  chainCauseBackupRestore: 'Restauración de copia de seguridad',
  chainCauseVaultSync: 'Sincronización de dispositivos',
  chainCauseManualReseal: 'Sellado a mano',
  chainSealButton: 'Sellar cadena de auditoría',
  chainSealHint:
    'Puede sellar las roturas causadas por restaurar una copia de seguridad o por la sincronización de dispositivos. Las ediciones futuras se seguirán comprobando.',
  chainSealConfirmTitle: '¿Sellar la cadena de auditoría?',
  chainSealConfirmMessage:
    'Acepta {count} roturas sin explicación y sella el estado actual de la cadena de auditoría. Las ediciones futuras se seguirán comprobando. Esta acción también queda registrada.',
  auditRetentionTitle: 'Conservación del registro de auditoría',
  auditRetentionDescription:
    'Pasado el plazo elegido, las entradas de auditoría se trasladan a la carpeta de trabajo, en _audit/archive/. No se eliminan y se pueden restaurar si hace falta.',
  auditRetentionLengthLabel: 'Conservación',
  auditRetentionUnlimited: 'Ilimitada',
  auditRetentionLastLabel: 'Último archivado',
  auditRetentionDegradedTitle: 'Archivado de la auditoría con problemas',
  auditRetentionDegradedSince:
    'Desde {since} no se han podido archivar las entradas de auditoría en la carpeta de trabajo. Se conservan en este dispositivo; cuando la carpeta vuelva a estar disponible, se archivarán automáticamente.',
  auditRetentionNever: 'Todavía no se ha archivado nada',
  auditRetentionRunTitle: '¿Archivar ahora?',
  auditRetentionRunConfirm:
    'Las entradas de auditoría más antiguas que el plazo elegido se trasladan a la carpeta de trabajo («_audit/archive/»). Allí se conservan íntegras y se pueden restaurar en cualquier momento.',
  auditRetentionRunButton: 'Archivar ahora',
  auditRetentionRunSuccess: '{count} entradas de auditoría archivadas.',
  auditRetentionRunSuccessOne: '1 entrada de auditoría archivada.',
  auditRetentionRestoreSection: 'Restaurar entradas archivadas',
  auditRetentionRestoreEmpty: 'Todavía no hay nada archivado.',
  auditRetentionRestoreButton: 'Restaurar',
  auditRetentionRestoreResult: '{restored} restauradas, {skipped} omitidas.',
  pdfArchiv: 'Histórico de PDF',
  pdfSnapshotCount: 'PDF archivados',
  pdfArchivOldest: 'Más antiguo',
  pdfArchivNewest: 'Más reciente',
  pdfArchivFreedLine: 'De los cuales, ya liberados',
  snapshotRetentionLabel: 'Conservar las instantáneas de PDF',
  snapshotRetentionOff: 'Desactivado (no eliminar nada)',
  snapshotRetentionActivate: 'Activar',
  snapshotRetentionWarn:
    'Las instantáneas de PDF son los PDF sin modificar que sus clientes recibieron de verdad. Las copias de trabajo de «<año>/Rechnungen» NO las sustituyen: se generan de nuevo con cada cambio. Si activa el plazo de conservación, Zelvano elimina definitivamente de la carpeta de trabajo las instantáneas más antiguas; la entrada y su suma de comprobación se conservan. Tenga en cuenta el plazo legal de conservación de 10 años.',
  snapshotSweepButton: 'Liberar espacio',
  snapshotSweepConfirm:
    'Se eliminarán de la carpeta de trabajo todas las instantáneas de PDF de más de {months} meses. La entrada y su suma de comprobación se conservan, pero el PDF ya no se podrá abrir.',
  snapshotSweepSuccess: '{count} archivos eliminados — {mb} MB liberados.',
  snapshotSweepSuccessOne: '1 archivo eliminado — {mb} MB liberados.',
  snapshotSweepNothing: 'No hay nada que liberar.',
  snapshotSweepFailed:
    'No se ha podido leer por completo la carpeta de trabajo — no se ha eliminado nada. Inténtelo más tarde.',
  archivGroesse: 'Tamaño del histórico',
  aufbewahrungsfristInfo: 'Plazo legal de conservación: 10 años',
  keineSnapshots: 'No hay PDF archivados',
  vaultCloudSyncHint:
    'Consejo: elija una carpeta sincronizada con Synology Drive o un NAS para mantener sus dispositivos al día automáticamente. Todos los dispositivos pueden trabajar con ella al mismo tiempo.',
  autoRefreshSharedFolderLabel: 'Actualizar automáticamente entre dispositivos',
  autoRefreshSharedFolderHint:
    'Activado: los cambios de otros dispositivos aparecen automáticamente, sin reiniciar. Desactívelo solo si trabaja en un único dispositivo o quiere ahorrar datos (p. ej. datos móviles).',
  settingsLaunchScanCacheLabel: 'Inicio rápido (experimental)',
  settingsLaunchScanCacheDescription:
    'Al iniciar, reutiliza el listado de archivos de la carpeta de trabajo para acelerar la sincronización posterior. Desactivado por defecto.',
  settingsScanCacheLabel: 'Caché de archivos para sincronizar la carpeta de trabajo',
  settingsScanCacheDescription:
    'Evita leer de nuevo los documentos sin cambios en cada sincronización con la carpeta de trabajo. Acelera el inicio y las comprobaciones en carpetas grandes.',
  settingsPerformanceDisclosureLabel: 'Rendimiento',
  vaultRebuildTitle: 'Reconstruir carpeta de trabajo',
  vaultRebuildAdvancedTag: 'Avanzado',
  vaultRebuildDescription:
    'Si la carpeta de trabajo local se ha eliminado por error, se ha dañado por un conflicto de sincronización o se ha creado en un dispositivo nuevo, esta acción vuelve a escribir en ella todos los datos de la base de datos. No hace falta en el uso normal: la carpeta de trabajo se mantiene al día sola.',
  vaultRebuildConfirmTitle: '¿Reconstruir la carpeta de trabajo?',
  vaultRebuildConfirm:
    'Todos los informes, facturas, clientes, contadores y el historial de auditoría se escriben desde la base de datos en la carpeta de trabajo actual. Los archivos existentes se sobrescriben. Puede tardar unos minutos.',
  vaultRebuildConfirmButton: 'Reconstruir',
  vaultRebuildButton: 'Reconstruir ahora',
  vaultRebuildRunning: 'En curso…',
  vaultRebuildResult:
    '{estimates} informes, {invoices} facturas, {customers} clientes, {audit} entradas de auditoría y {photos} fotos escritos.',
  vaultRebuildWithErrors:
    'Carpeta de trabajo reconstruida, {errors} errores. Detalles en la consola.',
  vaultSeedBytesFreed: '{mb} MB eliminados de la base de datos.',
  vaultSeedErrorsSuffix: '{errors} errores — consulte la consola.',
  vaultSeedStagePreparing: 'Preparación',
  vaultSeedStageCounters: 'Contadores',
  vaultSeedStageAudit: 'Auditoría',
  vaultSeedStageTables: 'Tablas',
  vaultSeedStageDone: 'Listo',
  deviceSectionTitle: 'Dispositivos',
  deviceSectionDescription:
    'Un dispositivo por carpeta de trabajo gestiona los ajustes compartidos (logotipo, datos bancarios, plantillas de correo). Los demás dispositivos solo los leen.',
  deviceSectionLoading: 'Cargando estado…',
  deviceNameLabel: 'Nombre del dispositivo',
  deviceNameUsual: 'Dispositivo Zelvano',
  deviceIdLabel: 'ID del dispositivo',
  deviceIdCopyHint: 'Haga clic para copiar',
  primaryDeviceStatusNoFolder:
    'No hay ninguna carpeta de trabajo elegida. Los ajustes solo se guardan en este dispositivo.',
  primaryDeviceStatusNone:
    'Esta carpeta de trabajo no tiene dispositivo principal. Los ajustes solo se guardan localmente hasta que un dispositivo asuma su gestión.',
  primaryDeviceStatusMine: 'Este dispositivo gestiona los ajustes de la carpeta de trabajo.',
  primaryDeviceStatusMineHint:
    'Solo este dispositivo escribe ajustes en la carpeta de trabajo: los cambios se aplican a todos los dispositivos conectados.',
  primaryDeviceStatusOther: 'El dispositivo principal «{name}» gestiona los ajustes.',
  primaryDeviceStatusOtherHint:
    'Los cambios de este dispositivo no se escriben en la carpeta de trabajo.',
  primaryDeviceClaimedOn: 'Asumido el {date}.',
  primaryDeviceSetButton: 'Establecer este dispositivo como principal',
  primaryDeviceClaimButton: 'Asumir como dispositivo principal',
  primaryDeviceClaimConfirmTitle: '¿Asumir como dispositivo principal?',
  primaryDeviceClaimConfirmMessage:
    'Este dispositivo asume la gestión de los ajustes. Sus ajustes actuales se escriben en la carpeta de trabajo y se aplican desde ahora a todos los dispositivos conectados. ¿Continuar?',
  primaryDeviceClaimFailed: 'No se ha podido asumir. Inténtelo de nuevo.',
  autoSaveTitle: 'Carpeta de trabajo',
  autoSaveNoDirectory: 'Ninguna carpeta elegida',
  autoSaveNotSupported: 'El guardado automático solo funciona en Chrome y Edge.',
  autoSaveShowOverwriteDialog: 'Preguntar antes de sobrescribir',
  autoSaveShowOverwriteDialogHint:
    'Desactivado: la carpeta del trabajo se actualiza sin avisar cada vez que guarda.',
  autoSaveFolderStructure: 'Estructura de carpetas: Año \\ Empresa \\ Vehículo - Matrícula',
  autoSaveDescription:
    'Aquí se archivan todos los informes de trabajo, facturas, fotos y documentos. Al guardar, el PDF y la copia JSON de esta carpeta se actualizan automáticamente.',
  autoSavePickDirectory: 'Elegir carpeta',
  cloudSyncTitle: 'Sincronización en la nube (WebDAV)',
  cloudSyncDescription:
    'Guarda los informes, las fotos y el resto de la carpeta de trabajo en un servidor WebDAV (p. ej. Synology) en lugar del almacenamiento local de la aplicación. Se ajusta en cada dispositivo.',
  cloudSyncToggle: 'Usar la sincronización en la nube',
  cloudSyncStatusOn: 'Activado: todo se escribe en el servidor WebDAV configurado.',
  cloudSyncStatusOff:
    'Desactivado: los datos se quedan en el almacenamiento local de la aplicación (por defecto).',
  cloudSyncConfigureFirstHint:
    'Configure arriba la conexión WebDAV antes de activar la sincronización en la nube.',
  cloudSyncConfigTitle: 'Conexión WebDAV',
  cloudSyncConfigDescription:
    'Introduzca la dirección, el nombre de usuario y la contraseña de su servidor WebDAV y compruebe la conexión antes de guardar.',
  cloudSyncConfiguredLabel: 'Configuración actual',
  cloudSyncNotConfigured: 'Todavía sin configurar',
  cloudSyncSetupViaWizardHint:
    'Todavía sin configurar. Configure la conexión arriba con el asistente «Configurar conexión WebDAV».',
  cloudSyncManagedViaWizardHint:
    '¿Cambiar la conexión? Use arriba el asistente «Configurar conexión WebDAV».',
  cloudSyncClearButton: 'Eliminar configuración',
  cloudSyncClearConfirmTitle: '¿Eliminar la configuración de la sincronización en la nube?',
  cloudSyncClearConfirmMessage:
    'Se eliminarán los datos de acceso WebDAV guardados (dirección, nombre de usuario, contraseña) y se desactivará la sincronización en la nube. Los datos locales no cambian.',
  cloudSyncClearSuccess: 'Configuración eliminada',
  cloudSyncClearFailure: 'No se ha podido eliminar la configuración',
  verzeichnisAendern: 'Cambiar carpeta',
  nasCloudSectionTitle: 'Sincronización NAS / nube',
  nasCloudSectionDescription: 'Opciones para compartir la carpeta de trabajo entre dispositivos.',
  webdavSetupLauncherHint:
    'Asistente paso a paso: comprobar el servidor, elegir la carpeta y traer los datos.',
  webdavSetupLauncherButton: 'Iniciar',
  autoBackupTitle: 'Copia de seguridad automática',
  autoBackupDescription:
    'Crea una vez al día una copia ZIP de sus datos (informes, facturas, historial), sin fotos, en la carpeta de trabajo, en «_backups». Protege de los errores al introducir datos, pero no de la pérdida de la propia carpeta de trabajo: para eso están la copia semanal y la copia completa. Las copias manuales no cambian.',
  autoBackupEnabledLabel: 'Activar la copia diaria',
  autoBackupEnabledHint:
    'Una vez al día, al iniciar el programa, se crea una copia de sus datos (sin fotos).',
  autoBackupKeepCountLabel: 'Número de copias que se conservan',
  autoBackupKeepCountHint: 'Las copias más antiguas se eliminan automáticamente.',
  autoBackupLastLabel: 'Última copia',
  autoBackupNever: 'Todavía no hay ninguna copia automática',
  autoBackupVaultFolderLabel: 'Copia en la carpeta de trabajo',
  weeklyBackupTitle: 'Copia de seguridad semanal',
  weeklyBackupDescription:
    'Cada 7 días, una copia completa FUERA de la carpeta de trabajo, con fotos. Es la copia que sobrevive a la pérdida de la carpeta de trabajo (NAS, unidad en la nube, disco externo).',
  weeklyBackupEnabledLabel: 'Copia semanal activada',
  weeklyBackupEnabledHint:
    'Se hace en segundo plano. Los archivos están en la misma carpeta que la copia previa a las actualizaciones; se conservan los cuatro más recientes.',
  weeklyBackupLastLabel: 'Última copia semanal',
  preUpdateBackupTitle: 'Copia antes de actualizar',
  preUpdateBackupLocationLabel: 'Copia antes de las actualizaciones (carpeta local):',
  preUpdateBackupOpenFolder: 'Abrir carpeta',
  preUpdateBackupChooseFolder: 'Elegir carpeta…',
  preUpdateBackupUseDefault: 'Usar la carpeta por defecto',
  preUpdateBackupCustomHint:
    'Antes de cada actualización se guarda aquí automáticamente una copia. La carpeta elegida solo vale para este dispositivo.',
  preUpdateBackupDirInvalid:
    'Esta carpeta no se puede usar. Elija una carpeta normal (no la raíz de una unidad ni la carpeta de usuario).',
  preUpdateBackupDirInsideApp:
    'Esta carpeta está dentro de los datos de la aplicación y no se puede usar.',
  preUpdateBackupDirInsideVault:
    'Esta carpeta está dentro de la carpeta de trabajo. La copia previa a las actualizaciones debe estar fuera de ella.',
  preUpdateBackupResetDone:
    'Se vuelve a usar la carpeta por defecto. Las copias ya creadas se quedan en la carpeta anterior.',
  preUpdateBackupResetFailed:
    'No se ha podido restablecer la carpeta por defecto. Inténtelo de nuevo.',
  preUpdateBackupCloudHint:
    'La carpeta por defecto no está en su lugar habitual (p. ej. por OneDrive o una redirección de red). Si la copia previa a las actualizaciones se atasca, elija una carpeta local con «{button}».',
  autoBackupManualButton: 'Hacer copia ahora',
  autoBackupManualRunning: 'Copia en curso…',
  autoBackupManualSuccess: 'Copia guardada: {filename}',
  autoBackupManualFailed: 'La copia ha fallado. Compruebe la carpeta de trabajo y la conexión.',
  exporting: 'Exportando…',
  sicherungSectionTitle: 'Copia de seguridad',
  sicherungSectionDescription:
    'Copia diaria DENTRO de la carpeta de trabajo (sin fotos), con un botón o automática.',
  customersBackfillButton: 'Cargar ahora los contactos desde la carpeta de trabajo',
  customersBackfillRunButton: 'Cargar ahora',
  customersBackfillHint:
    'Vuelve a leer la lista de clientes guardada en la carpeta de trabajo. Útil si un segundo dispositivo no ha recibido los clientes automáticamente.',
  customersBackfillSuccess: 'Contactos actualizados: {n} registros cargados.',
  customersBackfillNoChange: 'Los contactos ya están al día ({n} registros).',
  customersBackfillFailed:
    'No se ha podido leer la carpeta de trabajo. Compruebe la conexión e inténtelo de nuevo.',
  recordHealButton: 'Restaurar las copias que faltan',
  recordHealHint:
    'Vuelve a escribir las copias de facturas, informes y recibos que no llegaron a la carpeta de trabajo, p. ej. tras un corte de conexión. Solo se escriben los archivos que faltan.',
  recordHealRunButton: 'Comprobar ahora',
  recordHealSuccess: '{n} copia(s) que faltaba(n) restaurada(s).',
  recordHealNoChange: 'Están todas las copias: no hay nada que restaurar.',
  recordHealPartial: '{n} restauradas, {e} con error. Compruebe la conexión e inténtelo de nuevo.',
  recordHealUnchecked: '{n} copias de seguridad no se han podido comprobar.',
  recordHealUncheckedOne: '1 copia de seguridad no se ha podido comprobar.',
  auditRetentionRestoreTooLarge:
    'Este archivo es demasiado grande para restaurarlo aquí. Permanece en el archivo.',
  auditRetentionRestoreUnreadable:
    'No se ha podido leer el archivo. Compruebe si la carpeta de trabajo está accesible.',
  recordHealUnavailable: 'No se puede comprobar. Revise la conexión con la carpeta de trabajo.',
  customersBackupTitle: 'Guardar / restaurar los contactos',
  customersBackupDescription:
    'Escribe la lista de clientes como archivo JSON en la carpeta de trabajo o carga una copia existente. No sustituye a la sincronización: véase arriba «Cargar ahora los contactos desde la carpeta de trabajo».',
  customersBackupExportButton: 'Exportar',
  customersBackupExportSuccess: 'Copia de los contactos guardada: {path}',
  customersBackupExportFailed:
    'La copia ha fallado. Compruebe la carpeta de trabajo y la conexión.',
  customersBackupImportButton: 'Importar…',
  customersBackupImportInvalidFile: 'El archivo no es una copia de contactos válida.',
  customersBackupImportEmpty: 'El archivo no contiene clientes.',
  customersBackupImportChoiceTitle: '¿Cómo quiere importar?',
  customersBackupImportChoiceBody:
    'El archivo «{filename}» contiene {imported} contactos. Ahora mismo tiene {local} contactos.',
  customersBackupImportChoiceMerge: 'Combinar (recomendado)',
  customersBackupImportChoiceMergeHint:
    'Prevalecen los datos más recientes. Las entradas de este dispositivo se conservan y las nuevas del archivo se añaden.',
  customersBackupImportChoiceReplace: 'Sustituir',
  customersBackupImportChoiceReplaceHint:
    'Elimina TODOS los clientes de este dispositivo ({local}) e instala solo las entradas del archivo ({imported}).',
  customersBackupImportReplaceConfirmTitle: '¿Sustituir realmente todos los contactos?',
  customersBackupImportReplaceConfirmBody:
    'Se eliminarán los {local} clientes de este dispositivo. Escriba «{phrase}» para confirmar:',
  customersBackupImportReplaceConfirmPhrase: 'SUSTITUIR',
  customersBackupImportSuccessMerge:
    '{imported} contactos importados. Ahora hay {result} contactos.',
  customersBackupImportSuccessReplace: 'Contactos sustituidos. Ahora hay {result} contactos.',
  customersBackupImportFailed: 'La importación ha fallado.',
  copyFailed: 'No se ha podido copiar.',
  adressbuchSectionTitle: 'Contactos',
  adressbuchSectionDescription:
    'Guardar, restaurar, importar de otros programas o eliminar por completo los contactos de clientes.',
  photoQuotaSuggestFolder:
    'Configure una carpeta de trabajo para que las fotos se guarden en el disco.',
  photoQuotaSuggestArchive:
    'Archive trabajos antiguos o haga una copia de seguridad para liberar espacio.',
  photoQualityTitle: 'Calidad de las fotos',
  storageUsageTitle: 'Uso del almacenamiento',
  storageUsageDescription:
    'Espacio que ocupa la base de datos de la aplicación en el navegador/dispositivo.',
  storageUsageLoading: 'Midiendo…',
  storageUsageUnavailable: 'El navegador no facilita datos sobre el almacenamiento.',
  storageUsageUsedOfQuota: '{used} MB de {quota} MB',
  storageUsagePhotosInDatabase: 'Fotos en la base de datos',
  storageUsageWarnHint: 'El espacio empieza a escasear. Conviene archivar trabajos antiguos.',
  storageUsageFolderActiveHint:
    'Las fotos nuevas se guardan en la carpeta de trabajo. Las que ya están en la base de datos se quedan aquí hasta que se trasladen.',
  storageUsageRefresh: 'Actualizar',
  storageManagePhotoQualityLink: 'Gestionar la calidad de las fotos → Aplicación',
  resetDataTitle: 'Eliminar todos los datos',
  resetDataDescription:
    'Elimina del programa todos los informes, facturas, clientes, ajustes y el historial de auditoría. Esta acción es irreversible.',
  resetDataWhatLabel: 'Se elimina',
  resetDataWhat:
    'Informes, facturas, clientes, perfiles, aseguradoras, subcontratistas, contratantes, ajustes, historial de auditoría, metadatos de las fotos.',
  resetDataKeptLabel: 'No se elimina',
  resetDataKept:
    'Los archivos de su carpeta de trabajo en el disco (PDF, fotos, documentos). Si hace falta, elimínelos usted en el explorador de archivos.',
  resetDataButton: 'Eliminar todos los datos ahora',
  resetDataInProgress: 'Eliminando…',
  resetDataFailed: 'No se han podido eliminar los datos',
  resetDataAlsoEraseFolder: 'Eliminar también los archivos de la carpeta de trabajo',
  resetDataAlsoEraseFolderHint:
    'En carpetas compartidas (NAS / OneDrive / WebDAV) afecta a todos los dispositivos sincronizados: los archivos se eliminan también allí.',
  resetDataAlsoEraseBackups: 'Eliminar también las copias de seguridad de este dispositivo',
  resetDataBackups: '{n} copias en {folder}',
  resetDataBackupsOne: '1 copia en {folder}',
  resetDataFolderConfirmTitle: '¿Eliminar también la carpeta de trabajo?',
  resetDataFolderConfirmMessage:
    'Se eliminarán todos los archivos de la carpeta de trabajo actual:\n{path}\n\nSi la carpeta es compartida (NAS / OneDrive / WebDAV), los datos se eliminarán también en todos los demás dispositivos conectados en la próxima sincronización.\n\n¿Continuar?',
  resetDataFolderConfirmButton: 'Eliminar también la carpeta de trabajo',
  demoLoaderTitle: 'Cargar datos de demostración',
  demoLoaderDescription:
    'Carga una base de datos de ejemplo completa para la región elegida. Antes se eliminan los informes, facturas y clientes existentes.',
  demoLoaderRegionLabel: 'Región',
  demoLoaderConfirmPrompt: 'Escriba «DEMO» para confirmar:',
  demoLoaderButton: 'Cargar ahora los datos de demostración',
  demoLoaderInProgress: 'Cargando datos de demostración…',
  demoLoaderNoFolder: 'Elija primero una carpeta de trabajo.',
  'settings.words.audit': 'Registro, revisión, prueba, hash, historial',
  'settings.words.storageUsage': 'Disco, espacio, lleno, megabytes',
  'settings.words.reset': 'Restablecer, empezar de nuevo, ajustes de fábrica, eliminar',
  storageUsageMeasurePhotos: 'Medir',
  resetDataLeft: 'Todos los datos se han eliminado. No se pudieron eliminar:',
  resetDataLeftSecrets: 'Contraseñas en el almacén de este dispositivo',
  resetDataLeftFiles: 'Archivos en la carpeta de trabajo',
  resetDataLeftFolder: 'El enlace con la carpeta de trabajo',
  resetDataLeftBackups: 'Copias de seguridad de este dispositivo',
  resetDataLeftShared: 'Copias de archivos compartidos',
  resetDataOtherWindow: 'Zelvano sigue abierto en otra ventana. Ciérrela e inténtelo de nuevo.',
}
