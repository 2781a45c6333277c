import type { history as german } from '../de/history'

export const history: typeof german = {
  auditRecalculated: '{nr} recalculada: {old} → {new}',
  auditRefreshed: '{nr} atualizada (mesmo valor)',
  auditJobImported: 'Relatório individual importado: {nr}',
  auditInvoiceImported: 'Fatura individual importada: {nr}',
  auditExternBilled: 'Marcado manualmente como faturado: {reason}',
  auditExternBilledCleared: 'Marcação «Faturado externamente» removida',
  auditBookedMarked: 'Marcado como contabilizado',
  auditBookedCleared: 'Marcação «contabilizado» removida',
  auditDiscountRemoved: 'Desconto de {percent}% em {nr} removido (seguro direto)',
  auditSharingReverted: 'Compartilhamento desfeito',
  auditPackageExported: 'Pacote do serviço exportado ({nr}): {pdfs}, {photos}, {documents}',
  auditPackagePdfs: '{n} PDFs',
  auditPackagePdfsOne: '{n} PDF',
  auditPackageDocuments: '{n} anexo(s)',
  auditMailPartsMissing:
    'Nem todos os anexos opcionais do e-mail puderam ser preparados ({names}) — verifique os anexos no envio.',
  auditReportsOpen:
    'E-mail da fatura de subcontratação: {open}/{all} avisos de conclusão pendentes',
  auditSigned: 'assinada',
  auditRatesPinned: 'Valores da tarifa fixados (migração v4.24.39): {nr}',
  auditVonSubHealed: 'Base da remuneração do subcontratado corrigida: {nr}',
  auditSubAssignment: 'Atribuição a subcontratado',
  auditOrphanRemoved: 'Atribuição a subcontratado sem serviço removida: {id}',
  auditDuplicateJoined: 'Atribuição duplicada a subcontratado unida: {id} → {survivor}',
  auditSupportScript: 'Script de manutenção do suporte: {op} → {status} ({n})',
  auditCopyFailed:
    'Não foi possível gravar na pasta de trabalho a cópia de backup de {record} (4 tentativas). Haverá nova tentativa ao salvar ou sincronizar.',
  auditCopyLate:
    'Cópia de backup de {record} criada com atraso (verificação da pasta de trabalho, motivo: {reason}).',
  auditNumberTwice:
    'O número de fatura {nr} existe duas vezes — cópia do outro dispositivo adotada (a resolver na aba Faturas).',
  auditDeletedElsewhere: '{record}: removido porque foi excluído em outro dispositivo.',
  auditKeptHere:
    '{record}: mantido. Outro dispositivo excluiu este documento, mas ele ainda está na pasta de trabalho; por segurança não foi removido. Nada a fazer.',
}
