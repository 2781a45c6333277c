import type { auditLog as german } from '../de/auditLog'

export const auditLog: typeof german = {
  logContactsExported: 'Contatos exportados para {path} ({n} registros)',
  logContactsExportFailed: 'Falha ao exportar os contatos: {path}',
  logContactsMerged: 'Contatos combinados: {local} aqui + {file} do arquivo → {result}',
  logContactsReplaced: 'Contatos substituídos: {local} aqui → {result} do arquivo ({file})',
  logContactsImported:
    'Importação de contatos ({format}): {n} incorporados ({added} novos, {revived} reativados), {known} já presentes, {incomplete} incompletos ({file})',
  logContactsRemoved: 'Todos os contatos removidos ({n})',
  logContactRemoved: 'Contacto removido do livro de endereços ({name})',
  logContactsCleaned:
    'Contratantes retirados de «Clientes próprios»: {archived} arquivados, {kept} mantidos (documentos próprios), {rebound} relatórios vinculados novamente',
  logContactsCompared:
    'Contatos comparados com a pasta de trabalho: {local} aqui → {merged} depois',
  logContactsComparedByHand:
    'Contatos comparados manualmente com a pasta de trabalho: {local} aqui → {merged} depois',
  logContactsUnread: 'Não foi possível ler a pasta de trabalho para os contatos.',
  logContactsUnreadYet:
    'Não foi possível ler a pasta de trabalho para os contatos — nova tentativa no próximo início.',
  logCustomersMerged: 'Lista de clientes comparada com a pasta de trabalho: {old} → {new}',
  logNumbersFromFolder: 'Numeração obtida da pasta de trabalho: {numbers}',
  logNumbersFromBackup: 'Numeração obtida da importação: {numbers}',
  logNumbersChanged: 'Próximos números alterados: {changes}',
  logRestoreStarted: 'Importação do backup iniciada ({date})',
  logRestoreEnded:
    'Importação do backup concluída: {jobs} relatórios, {invoices} faturas, {receipts} recibos, {rentals} contratos de aluguel, {photos} fotos',
  logBackupByHand: 'Backup manual salvo: {file}',
  logBackupByHandFailed: 'Falha no backup manual.',
  logSealedAfterRestore:
    'Cadeia de auditoria selada novamente após restaurar um backup ({n} entradas importadas)',
  logSealedAfterSync:
    'Cadeia de auditoria selada após a sincronização entre dispositivos ({n} entradas importadas)',
  logSealedByHand: 'Cadeia de auditoria selada manualmente ({n} quebras aceitas)',
  logFileMended:
    'Arquivo de auditoria reparado: {lines} linhas decodificadas, {doubles} duplicatas removidas ({path}, {sizes})',
  logArchived: 'Entradas de auditoria anteriores a {date} arquivadas ({n} entradas)',
  logArchiveRestored: 'Entradas de auditoria restauradas do arquivo: {n} ({table})',
  logPdfsRemoved:
    'Instantâneos PDF anteriores a {date} removidos da pasta de trabalho ({n} arquivos, {size} MB)',
  logFolderSwitched:
    'Dados locais descartados, pasta compartilhada adotada ({jobs} relatórios, {invoices} faturas).',
  logDocumentImported: 'Importação de documento ({kind}) – {n} peças incorporadas',
  logDocumentRefused: 'Importação de documento ({kind}) não incorporada',
  logPermissionAdded: 'Permissão para criar novos relatórios adicionada a {n} atribuições',
  logScanned: '{scan} ({provider}) – campos: {fields}',
  logScanFailed: '{scan} ({provider}): falha – {reason}',
  logScanVin: 'Leitura do VIN',
  logScanVehicle: 'Leitura do veículo',
  logNone: 'nenhum',
  logUnknown: 'desconhecido',

  actorUser: 'Usuário',
  actorMigration: 'Migração de dados {label}',
  actorContactsExport: 'Exportação de contatos',
  actorContactsMerge: 'Importação de contatos (combinar)',
  actorContactsReplace: 'Importação de contatos (substituir)',
  actorContactsCsv: 'Importação de contatos (CSV)',
  actorContactsCleaning: 'Limpeza de contatos',
  actorContactsCompare: 'Comparação de contatos',
  actorContactsCompareByHand: 'Comparação de contatos (manual)',
  actorSync: 'Sincronização entre dispositivos',
  actorFolderScan: 'Varredura da pasta de trabalho',
  actorFolderSwitch: 'Troca de pasta de trabalho',
  actorRetention: 'Liberação de espaço',
  actorArchive: 'Arquivamento da auditoria',
  actorRestore: 'Restauração de backup',
  actorBackupByHand: 'Backup (manual)',
  actorBackupWeekly: 'Backup semanal',
  actorBackupBeforeUpdate: 'Backup antes da atualização',
}
