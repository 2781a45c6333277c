import type { auditLog as german } from '../de/auditLog'

export const auditLog: typeof german = {
  logContactsExported: 'Contactos exportados a {path} ({n} registros)',
  logContactsExportFailed: 'Error al exportar los contactos: {path}',
  logContactsMerged: 'Contactos combinados: {local} aquí + {file} del archivo → {result}',
  logContactsReplaced: 'Contactos reemplazados: {local} aquí → {result} del archivo ({file})',
  logContactsImported:
    'Importación de contactos ({format}): {n} incorporados ({added} nuevos, {revived} reactivados), {known} ya presentes, {incomplete} incompletos ({file})',
  logContactsRemoved: 'Todos los contactos eliminados ({n})',
  logContactRemoved: 'Contacto eliminado de la libreta de direcciones ({name})',
  logContactsCleaned:
    'Contratantes retirados de «Clientes propios»: {archived} archivados, {kept} conservados (documentos propios), {rebound} informes vinculados de nuevo',
  logContactsCompared:
    'Contactos comparados con la carpeta de trabajo: {local} aquí → {merged} después',
  logContactsComparedByHand:
    'Contactos comparados a mano con la carpeta de trabajo: {local} aquí → {merged} después',
  logContactsUnread: 'No se pudo leer la carpeta de trabajo para los contactos.',
  logContactsUnreadYet:
    'No se pudo leer la carpeta de trabajo para los contactos — nuevo intento en el próximo inicio.',
  logCustomersMerged: 'Lista de clientes comparada con la carpeta de trabajo: {old} → {new}',
  logNumbersFromFolder: 'Numeración tomada de la carpeta de trabajo: {numbers}',
  logNumbersFromBackup: 'Numeración tomada de la importación: {numbers}',
  logNumbersChanged: 'Próximos números modificados: {changes}',
  logRestoreStarted: 'Importación de la copia de seguridad iniciada ({date})',
  logRestoreEnded:
    'Importación de la copia de seguridad terminada: {jobs} informes, {invoices} facturas, {receipts} recibos, {rentals} contratos de alquiler, {photos} fotos',
  logBackupByHand: 'Copia manual guardada: {file}',
  logBackupByHandFailed: 'Error en la copia manual.',
  logSealedAfterRestore:
    'Cadena de auditoría sellada de nuevo tras restaurar una copia de seguridad ({n} entradas importadas)',
  logSealedAfterSync:
    'Cadena de auditoría sellada tras sincronizar los dispositivos ({n} entradas importadas)',
  logSealedByHand: 'Cadena de auditoría sellada a mano ({n} roturas aceptadas)',
  logFileMended:
    'Archivo de auditoría reparado: {lines} líneas descodificadas, {doubles} duplicados eliminados ({path}, {sizes})',
  logArchived: 'Entradas de auditoría anteriores al {date} archivadas ({n} entradas)',
  logArchiveRestored: 'Entradas de auditoría restauradas del archivo: {n} ({table})',
  logPdfsRemoved:
    'Instantáneas PDF anteriores al {date} eliminadas de la carpeta de trabajo ({n} archivos, {size} MB)',
  logFolderSwitched:
    'Datos locales descartados, carpeta compartida adoptada ({jobs} informes, {invoices} facturas).',
  logDocumentImported: 'Importación de documento ({kind}) – {n} piezas incorporadas',
  logDocumentRefused: 'Importación de documento ({kind}) no incorporada',
  logPermissionAdded: 'Permiso para crear informes nuevos añadido a {n} asignaciones',
  logScanned: '{scan} ({provider}) – campos: {fields}',
  logScanFailed: '{scan} ({provider}): error – {reason}',
  logScanVin: 'Escaneo del VIN',
  logScanVehicle: 'Escaneo del vehículo',
  logNone: 'ninguno',
  logUnknown: 'desconocido',

  actorUser: 'Usuario',
  actorMigration: 'Migración de datos {label}',
  actorContactsExport: 'Exportación de contactos',
  actorContactsMerge: 'Importación de contactos (combinar)',
  actorContactsReplace: 'Importación de contactos (reemplazar)',
  actorContactsCsv: 'Importación de contactos (CSV)',
  actorContactsCleaning: 'Limpieza de contactos',
  actorContactsCompare: 'Comparación de contactos',
  actorContactsCompareByHand: 'Comparación de contactos (manual)',
  actorSync: 'Sincronización de dispositivos',
  actorFolderScan: 'Análisis de la carpeta de trabajo',
  actorFolderSwitch: 'Cambio de carpeta de trabajo',
  actorRetention: 'Liberación de espacio',
  actorArchive: 'Archivado de auditoría',
  actorRestore: 'Restauración de copia de seguridad',
  actorBackupByHand: 'Copia de seguridad (manual)',
  actorBackupWeekly: 'Copia de seguridad semanal',
  actorBackupBeforeUpdate: 'Copia de seguridad antes de actualizar',
}
