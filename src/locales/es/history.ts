import type { history as german } from '../de/history'

export const history: typeof german = {
  auditRecalculated: '{nr} recalculada: {old} → {new}',
  auditRefreshed: '{nr} actualizada (mismo importe)',
  auditJobImported: 'Informe individual importado: {nr}',
  auditInvoiceImported: 'Factura individual importada: {nr}',
  auditExternBilled: 'Marcado a mano como facturado: {reason}',
  auditExternBilledCleared: 'Marca «Facturado externamente» quitada',
  auditBookedMarked: 'Marcado como contabilizado',
  auditBookedCleared: 'Marca «contabilizado» quitada',
  auditDiscountRemoved: 'Descuento del {percent}% en {nr} quitado (seguro directo)',
  auditSharingReverted: 'Uso compartido deshecho',
  auditPackageExported: 'Paquete del trabajo exportado ({nr}): {pdfs}, {photos}, {documents}',
  auditPackagePdfs: '{n} PDF',
  auditPackagePdfsOne: '{n} PDF',
  auditPackageDocuments: '{n} adjunto(s)',
  auditMailPartsMissing:
    'No se pudieron preparar todos los adjuntos opcionales del correo ({names}) — revise los adjuntos al enviar.',
  auditReportsOpen: 'Correo de la factura sub: {open}/{all} avisos de finalización pendientes',
  auditSigned: 'firmada',
  auditRatesPinned: 'Valores de la tarifa fijados (migración v4.24.39): {nr}',
  auditVonSubHealed: 'Base de remuneración DEL SUB corregida: {nr}',
  auditSubAssignment: 'Asignación a subcontratista',
  auditOrphanRemoved: 'Asignación a subcontratista sin trabajo eliminada: {id}',
  auditDuplicateJoined: 'Asignación doble a subcontratista unida: {id} → {survivor}',
  auditSupportScript: 'Script de mantenimiento del soporte: {op} → {status} ({n})',
  auditCopyFailed:
    'No se pudo escribir en la carpeta de trabajo la copia de seguridad de {record} (4 intentos). Se volverá a intentar al guardar o sincronizar.',
  auditCopyLate:
    'Copia de seguridad de {record} creada con retraso (control de la carpeta de trabajo, motivo: {reason}).',
  auditNumberTwice:
    'El número de factura {nr} existe dos veces — copia del otro dispositivo recuperada (se resuelve en la pestaña Facturas).',
  auditDeletedElsewhere: '{record}: eliminado aquí porque se eliminó en otro dispositivo.',
  auditKeptHere:
    '{record}: conservado. Otro dispositivo eliminó este documento, pero sigue en la carpeta de trabajo; por seguridad no se eliminó. No hay nada que hacer.',
}
