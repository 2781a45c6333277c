/*
 * Supplies the Brazilian-style Portuguese wording for the storage, audit trail, backup, device,
 * sync, contacts and data reset settings as one flat object of strings. It holds no logic: a
 * caller reads a string by key and has to fill the brace placeholders itself. The German object
 * sets the shape, so a key added, renamed or removed there must be changed here too, or type
 * checking fails. The import is type-only and is erased at build time, so no German text is loaded
 * through it. The compiler checks keys but not wording, so a lost or misspelled placeholder goes
 * unnoticed.
 */
import type { settingsStorage as german } from '../de/settingsStorage'

/**
 * Placeholder names must stay untranslated. Keys ending in "One" are singular forms with the 1
 * written out: one break reads "1 quebra sem explicação encontrada", while 3 put into
 * chainBreaksFound gives "3 quebras sem explicação encontradas". Other placeholders remain in
 * singulars, such as {mb} in snapshotSweepSuccessOne and {folder} in resetDataBackupsOne. Keys
 * like 'settings.words.audit' are single flat names containing dots, so they need quotes and
 * bracket access. In autoSaveFolderStructure each doubled backslash yields one.
 * customersBackupDescription repeats the customersBackfillButton label word for word, so reword
 * both together; preUpdateBackupCloudHint takes its label through {button} instead.
 */
export const settingsStorage: typeof german = {
  auditProtokoll: 'Registro de auditoria',
  auditProtokollDesc:
    'Todas as ações relevantes para o negócio são registradas automaticamente. Exporte o registro para verificação externa.',
  auditExport: 'Exportar auditoria (JSON)',
  auditRetention12: '12 meses',
  auditRetention24: '24 meses',
  auditRetention60: '5 anos',
  auditRetention120: '10 anos',
  chainCheckButton: 'Verificar cadeia de auditoria',
  chainWholeEntries: '{n} entradas próprias verificadas por inteiro',
  chainWholeEntriesOne: '1 entrada própria verificada por inteiro',
  chainOrderedEntries: '{n} mais antigas apenas na ordem',
  chainOrderedEntriesOne: '1 mais antiga apenas na ordem',
  chainForeignEntries: '{n} de outra origem, não verificadas',
  chainForeignEntriesOne: '1 de outra origem, não verificada',
  chainBreakChanged: 'Alterada',
  chainBreakAdded: 'Inserida depois',
  chainBreakMissing: 'Faltam entradas ao lado',
  chainChecksHistory: 'É verificado o histórico, não os valores nos documentos.',
  chainAllValid: 'Cadeia de auditoria íntegra',
  chainBreaksFound: '{n} quebras sem explicação encontradas',
  chainBreaksFoundOne: '1 quebra sem explicação encontrada',
  chainResealedAt: 'Selada novamente em {date}',
  chainResealSyncDay: '{date} — {count}× sincronização entre dispositivos ({timeRange})',
  chainCausesExplainer:
    'Possíveis causas: intervenção direta no banco de dados, esquema antigo do aplicativo ou um erro ao salvar. Exporte o pacote forense de um registro para encaminhar o caso a um perito.',
  chainForensicExport: 'Pacote forense',
  chainForensicTooltip: 'Pacote forense (registro + vizinhos + documento vinculado)',
  chainMoreBreaks: '… e mais {count}',
  chainCheckError: 'A verificação falhou',
  chainResealsHeading: 'Novas selagens',
  chainResealsShowMore: '+ mostrar mais {count}',
  chainResealsShowLess: 'Mostrar menos',
  chainCauseBackupRestore: 'Restauração de backup',
  chainCauseVaultSync: 'Sincronização entre dispositivos',
  chainCauseManualReseal: 'Selada manualmente',
  chainSealButton: 'Selar cadeia de auditoria',
  chainSealHint:
    'Você pode selar quebras causadas por uma restauração de backup ou pela sincronização entre dispositivos. Edições futuras continuam sendo verificadas.',
  chainSealConfirmTitle: 'Selar a cadeia de auditoria?',
  chainSealConfirmMessage:
    'Você aceita {count} quebras sem explicação e sela o estado atual da cadeia de auditoria. Edições futuras continuam sendo verificadas. Esta ação também é registrada.',
  auditRetentionTitle: 'Retenção da auditoria',
  auditRetentionDescription:
    'Após o prazo definido, os registros de auditoria são movidos para a pasta de trabalho, em _audit/archive/. Eles não são excluídos e podem ser restaurados quando necessário.',
  auditRetentionLengthLabel: 'Retenção',
  auditRetentionUnlimited: 'Ilimitada',
  auditRetentionLastLabel: 'Último arquivamento',
  auditRetentionDegradedTitle: 'Arquivamento da auditoria com falha',
  auditRetentionDegradedSince:
    'Desde {since}, não foi possível gravar o arquivo de auditoria na pasta de trabalho. Os registros são mantidos localmente; assim que a pasta de trabalho estiver disponível, o arquivamento será feito automaticamente.',
  auditRetentionNever: 'Nenhum arquivamento realizado ainda',
  auditRetentionRunTitle: 'Arquivar agora?',
  auditRetentionRunConfirm:
    'Registros de auditoria mais antigos que a retenção definida são movidos para a pasta de trabalho («_audit/archive/»). Eles são mantidos lá por completo e podem ser restaurados a qualquer momento.',
  auditRetentionRunButton: 'Arquivar agora',
  auditRetentionRunSuccess: '{count} registros de auditoria arquivados.',
  auditRetentionRunSuccessOne: '1 registro de auditoria arquivado.',
  auditRetentionRestoreSection: 'Restaurar registros arquivados',
  auditRetentionRestoreEmpty: 'Nada arquivado ainda.',
  auditRetentionRestoreButton: 'Restaurar',
  auditRetentionRestoreResult: '{restored} restaurados, {skipped} ignorados.',
  pdfArchiv: 'Acervo de PDFs',
  pdfSnapshotCount: 'PDFs arquivados',
  pdfArchivOldest: 'Mais antigo',
  pdfArchivNewest: 'Mais recente',
  pdfArchivFreedLine: 'Dos quais já liberados',
  snapshotRetentionLabel: 'Manter PDFs arquivados',
  snapshotRetentionOff: 'Desativado (não excluir nada)',
  snapshotRetentionActivate: 'Ativar',
  snapshotRetentionWarn:
    'PDFs arquivados são os PDFs inalterados que os seus clientes de fato receberam. As cópias de trabalho em «<ano>/Rechnungen» NÃO substituem esse acervo — elas são geradas de novo a cada alteração. Se a retenção for ativada, o Zelvano exclui definitivamente da pasta de trabalho os PDFs arquivados mais antigos; o registro e a soma de verificação são mantidos. Respeite o prazo legal de guarda de 10 anos.',
  snapshotSweepButton: 'Liberar espaço',
  snapshotSweepConfirm:
    'Todos os PDFs arquivados com mais de {months} meses serão excluídos da pasta de trabalho. O registro e a soma de verificação são mantidos, mas o arquivo PDF não poderá mais ser aberto.',
  snapshotSweepSuccess: '{count} arquivos excluídos — {mb} MB liberados.',
  snapshotSweepSuccessOne: '1 arquivo excluído — {mb} MB liberados.',
  snapshotSweepNothing: 'Não há nada a liberar.',
  snapshotSweepFailed:
    'Não foi possível ler a pasta de trabalho por completo — nada foi excluído. Tente novamente mais tarde.',
  archivGroesse: 'Tamanho do acervo',
  aufbewahrungsfristInfo: 'Prazo legal de guarda: 10 anos',
  keineSnapshots: 'Nenhum PDF arquivado',
  vaultCloudSyncHint:
    'Dica: escolha uma pasta sincronizada pelo Synology Drive ou por um NAS para manter os dispositivos sincronizados automaticamente. Todos os dispositivos podem trabalhar com ela ao mesmo tempo.',
  autoRefreshSharedFolderLabel: 'Atualizar automaticamente entre dispositivos',
  autoRefreshSharedFolderHint:
    'Ativo: alterações de outros dispositivos aparecem automaticamente — sem reiniciar. Desative esta opção somente se você trabalha em um único dispositivo ou quer economizar dados (ex.: rede móvel).',
  settingsLaunchScanCacheLabel: 'Início rápido (experimental)',
  settingsLaunchScanCacheDescription:
    'Reutiliza a listagem da pasta de trabalho ao iniciar, para acelerar a sincronização que vem em seguida. Desativado por padrão.',
  settingsScanCacheLabel: 'Cache de arquivos para a sincronização da pasta de trabalho',
  settingsScanCacheDescription:
    'Evita ler de novo arquivos de documentos inalterados a cada sincronização com a pasta de trabalho. Acelera o início e as verificações contínuas em pastas grandes.',
  settingsPerformanceDisclosureLabel: 'Desempenho',
  vaultRebuildTitle: 'Reconstruir pasta de trabalho',
  vaultRebuildAdvancedTag: 'Avançado',
  vaultRebuildDescription:
    'Se a pasta de trabalho local foi excluída por engano, danificada por um conflito de sincronização ou criada em um novo dispositivo, esta ação grava de novo todos os dados do banco de dados na pasta. Não é necessária no uso normal — a pasta de trabalho se mantém atualizada sozinha.',
  vaultRebuildConfirmTitle: 'Reconstruir a pasta de trabalho?',
  vaultRebuildConfirm:
    'Todos os relatórios, faturas, clientes, contadores e o histórico de auditoria são gravados do banco de dados na pasta de trabalho atual. Arquivos existentes são sobrescritos. O processo pode levar alguns minutos.',
  vaultRebuildConfirmButton: 'Reconstruir',
  vaultRebuildButton: 'Reconstruir agora',
  vaultRebuildRunning: 'Em execução…',
  vaultRebuildResult:
    '{estimates} relatórios, {invoices} faturas, {customers} clientes, {audit} registros de auditoria e {photos} fotos gravados.',
  vaultRebuildWithErrors: 'Pasta de trabalho reconstruída, {errors} erro(s). Detalhes no console.',
  vaultSeedBytesFreed: '{mb} MB removidos do banco de dados.',
  vaultSeedErrorsSuffix: '{errors} erro(s) — veja o console.',
  vaultSeedStagePreparing: 'Preparação',
  vaultSeedStageCounters: 'Contadores',
  vaultSeedStageAudit: 'Auditoria',
  vaultSeedStageTables: 'Tabelas',
  vaultSeedStageDone: 'Pronto',
  deviceSectionTitle: 'Dispositivos',
  deviceSectionDescription:
    'Um dispositivo por pasta de trabalho gerencia as configurações compartilhadas (logotipo, dados bancários, modelos de e-mail). Os outros dispositivos apenas as leem.',
  deviceSectionLoading: 'Carregando status…',
  deviceNameLabel: 'Nome do dispositivo',
  deviceNameUsual: 'Dispositivo Zelvano',
  deviceIdLabel: 'ID do dispositivo',
  deviceIdCopyHint: 'Clique para copiar',
  primaryDeviceStatusNoFolder:
    'Nenhuma pasta de trabalho escolhida. As configurações são salvas apenas localmente.',
  primaryDeviceStatusNone:
    'Nenhum dispositivo principal definido para esta pasta de trabalho. As configurações são salvas apenas localmente até que um dispositivo assuma o gerenciamento.',
  primaryDeviceStatusMine: 'Este dispositivo gerencia as configurações da pasta de trabalho.',
  primaryDeviceStatusMineHint:
    'Só este dispositivo grava configurações na pasta de trabalho – as alterações valem para todos os dispositivos conectados.',
  primaryDeviceStatusOther: 'As configurações são gerenciadas pelo dispositivo principal «{name}».',
  primaryDeviceStatusOtherHint:
    'Alterações neste dispositivo não são gravadas na pasta de trabalho.',
  primaryDeviceClaimedOn: 'Assumido em {date}.',
  primaryDeviceSetButton: 'Definir este dispositivo como principal',
  primaryDeviceClaimButton: 'Assumir como dispositivo principal',
  primaryDeviceClaimConfirmTitle: 'Assumir como dispositivo principal?',
  primaryDeviceClaimConfirmMessage:
    'Este dispositivo assume o gerenciamento das configurações. As configurações atuais dele são gravadas na pasta de trabalho e valem imediatamente para todos os dispositivos conectados. Continuar?',
  primaryDeviceClaimFailed: 'Não foi possível assumir. Tente novamente.',
  autoSaveTitle: 'Pasta de trabalho',
  autoSaveNoDirectory: 'Nenhuma pasta escolhida',
  autoSaveNotSupported: 'O salvamento automático só é compatível com Chrome e Edge.',
  autoSaveShowOverwriteDialog: 'Pedir confirmação antes de sobrescrever',
  autoSaveShowOverwriteDialogHint:
    'Desativado: a pasta do serviço é atualizada sem perguntar sempre que você salva.',
  autoSaveFolderStructure: 'Estrutura de pastas: Ano \\ Empresa \\ Veículo - Placa',
  autoSaveDescription:
    'Aqui ficam todos os relatórios de serviço, faturas, fotos e documentos. Ao salvar, o PDF e o backup JSON desta pasta são atualizados automaticamente.',
  autoSavePickDirectory: 'Escolher pasta',
  cloudSyncTitle: 'Sincronização na nuvem (WebDAV)',
  cloudSyncDescription:
    'Salva relatórios, fotos e os demais dados da pasta de trabalho em um servidor WebDAV (ex.: Synology), em vez do armazenamento local do aplicativo. Configurável por dispositivo.',
  cloudSyncToggle: 'Usar sincronização na nuvem',
  cloudSyncStatusOn: 'Ativo: os dados são gravados no servidor WebDAV configurado.',
  cloudSyncStatusOff: 'Inativo: os dados ficam no armazenamento local do aplicativo (padrão).',
  cloudSyncConfigureFirstHint:
    'Configure primeiro a conexão WebDAV acima antes de ativar a sincronização na nuvem.',
  cloudSyncConfigTitle: 'Conexão WebDAV',
  cloudSyncConfigDescription:
    'Informe o endereço, o usuário e a senha do seu servidor WebDAV e teste a conexão antes de salvar.',
  cloudSyncConfiguredLabel: 'Configuração atual',
  cloudSyncNotConfigured: 'Ainda não configurado',
  cloudSyncSetupViaWizardHint:
    'Ainda não configurado. Configure a conexão pelo assistente «Configurar conexão WebDAV» acima.',
  cloudSyncManagedViaWizardHint:
    'Alterar a conexão? Use o assistente «Configurar conexão WebDAV» acima.',
  cloudSyncClearButton: 'Excluir configuração',
  cloudSyncClearConfirmTitle: 'Excluir a configuração da sincronização na nuvem?',
  cloudSyncClearConfirmMessage:
    'Os dados de acesso WebDAV salvos (endereço, usuário, senha) serão excluídos. A sincronização na nuvem será desativada. Os dados locais não são afetados.',
  cloudSyncClearSuccess: 'Configuração removida',
  cloudSyncClearFailure: 'Não foi possível remover a configuração',
  verzeichnisAendern: 'Alterar pasta',
  nasCloudSectionTitle: 'Sincronização NAS / nuvem',
  nasCloudSectionDescription: 'Opções para a pasta de trabalho compartilhada entre dispositivos.',
  webdavSetupLauncherHint:
    'Assistente passo a passo — verificar servidor, escolher pasta, buscar dados.',
  webdavSetupLauncherButton: 'Iniciar',
  autoBackupTitle: 'Backup automático',
  autoBackupDescription:
    'Cria uma vez por dia um backup ZIP dos seus dados (relatórios, faturas, histórico), sem fotos, na pasta de trabalho, em «_backups». Ele protege contra erros de operação, mas não contra a perda da própria pasta de trabalho — para isso existem o backup semanal e o backup completo. Backups manuais não são afetados.',
  autoBackupEnabledLabel: 'Ativar backup diário',
  autoBackupEnabledHint:
    'Ao iniciar o programa, é criado uma vez por dia um backup dos seus dados (sem fotos).',
  autoBackupKeepCountLabel: 'Número de backups a manter',
  autoBackupKeepCountHint: 'Backups mais antigos são removidos automaticamente.',
  autoBackupLastLabel: 'Último backup',
  autoBackupNever: 'Nenhum backup automático criado ainda',
  autoBackupVaultFolderLabel: 'Backup na pasta de trabalho',
  weeklyBackupTitle: 'Backup semanal',
  weeklyBackupDescription:
    'A cada 7 dias, uma cópia completa FORA da pasta de trabalho — com fotos. É o backup que sobrevive à perda da pasta de trabalho (NAS, nuvem, disco externo).',
  weeklyBackupEnabledLabel: 'Backup semanal ativo',
  weeklyBackupEnabledHint:
    'É feito em segundo plano. Os arquivos ficam na mesma pasta que o backup antes de atualizações; os quatro mais recentes são mantidos.',
  weeklyBackupLastLabel: 'Último backup semanal',
  preUpdateBackupTitle: 'Backup antes da atualização',
  preUpdateBackupLocationLabel: 'Backup antes de atualizações (pasta local):',
  preUpdateBackupOpenFolder: 'Abrir pasta',
  preUpdateBackupChooseFolder: 'Escolher pasta…',
  preUpdateBackupUseDefault: 'Usar pasta padrão',
  preUpdateBackupCustomHint:
    'Antes de cada atualização, um backup é salvo aqui automaticamente. A escolha da pasta vale apenas para este dispositivo.',
  preUpdateBackupDirInvalid:
    'Esta pasta não pode ser usada. Escolha uma pasta comum (não a raiz de uma unidade ou do usuário).',
  preUpdateBackupDirInsideApp:
    'Esta pasta fica dentro dos dados do aplicativo e não pode ser usada.',
  preUpdateBackupDirInsideVault:
    'Esta pasta fica na pasta de trabalho. O backup antes de atualizações precisa ficar fora da pasta de trabalho.',
  preUpdateBackupResetDone:
    'A pasta padrão é usada novamente. Os backups já criados continuam na pasta anterior.',
  preUpdateBackupResetFailed: 'Não foi possível restaurar a pasta padrão. Tente novamente.',
  preUpdateBackupCloudHint:
    'A pasta padrão não está no local habitual (ex.: por causa do OneDrive ou de um redirecionamento de rede). Se o backup antes de atualizações travar, escolha uma pasta local em «{button}».',
  autoBackupManualButton: 'Fazer backup agora',
  autoBackupManualRunning: 'Backup em andamento …',
  autoBackupManualSuccess: 'Backup salvo: {filename}',
  autoBackupManualFailed: 'O backup falhou. Verifique a pasta de trabalho e a conexão.',
  exporting: 'Exportando...',
  sicherungSectionTitle: 'Backup',
  sicherungSectionDescription:
    'Backup diário NA pasta de trabalho (sem fotos) — com um clique ou automaticamente.',
  customersBackfillButton: 'Carregar contatos da pasta de trabalho agora',
  customersBackfillRunButton: 'Carregar agora',
  customersBackfillHint:
    'Lê novamente a lista de clientes salva na pasta de trabalho. Útil se um segundo dispositivo não recebeu os clientes automaticamente.',
  customersBackfillSuccess: 'Contatos atualizados: {n} registros carregados.',
  customersBackfillNoChange: 'Os contatos já estão atualizados ({n} registros).',
  customersBackfillFailed:
    'Não foi possível ler a pasta de trabalho. Verifique a conexão e tente novamente.',
  recordHealButton: 'Restaurar cópias de backup que faltam',
  recordHealHint:
    'Grava de novo as cópias de faturas, relatórios e recibos que não chegaram à pasta de trabalho, ex.: após uma queda de conexão. Só são gravados os arquivos que faltam.',
  recordHealRunButton: 'Verificar agora',
  recordHealSuccess: '{n} cópia(s) de backup restaurada(s).',
  recordHealNoChange: 'Todas as cópias de backup existem – nada a restaurar.',
  recordHealPartial: '{n} restaurada(s), {e} com falha. Verifique a conexão e tente novamente.',
  recordHealUnchecked: '{n} cópias de segurança não puderam ser verificadas.',
  recordHealUncheckedOne: '1 cópia de segurança não pôde ser verificada.',
  auditRetentionRestoreTooLarge:
    'Este ficheiro de arquivo é demasiado grande para ser reposto aqui. Continua no arquivo.',
  auditRetentionRestoreUnreadable:
    'Não foi possível ler o ficheiro de arquivo. Verifique se a pasta de trabalho está acessível.',
  recordHealUnavailable: 'Verificação impossível. Verifique a conexão com a pasta de trabalho.',
  customersBackupTitle: 'Backup / restauração dos contatos',
  customersBackupDescription:
    'Grava a lista de clientes como arquivo JSON na pasta de trabalho ou carrega um backup existente. Não substitui a sincronização — veja «Carregar contatos da pasta de trabalho agora» acima.',
  customersBackupExportButton: 'Exportar',
  customersBackupExportSuccess: 'Backup dos contatos salvo: {path}',
  customersBackupExportFailed: 'O backup falhou. Verifique a pasta de trabalho e a conexão.',
  customersBackupImportButton: 'Importar…',
  customersBackupImportInvalidFile: 'O arquivo não é um backup de contatos válido.',
  customersBackupImportEmpty: 'O arquivo não contém clientes.',
  customersBackupImportChoiceTitle: 'Como importar?',
  customersBackupImportChoiceBody:
    'O arquivo «{filename}» contém {imported} contatos. Atualmente há {local} contatos na lista.',
  customersBackupImportChoiceMerge: 'Unir (recomendado)',
  customersBackupImportChoiceMergeHint:
    'Os dados mais recentes prevalecem. Os registros locais são mantidos e os novos do arquivo são adicionados.',
  customersBackupImportChoiceReplace: 'Substituir',
  customersBackupImportChoiceReplaceHint:
    'Exclui TODOS os clientes locais ({local}) e instala apenas os registros do arquivo ({imported}).',
  customersBackupImportReplaceConfirmTitle: 'Deseja realmente substituir os contatos?',
  customersBackupImportReplaceConfirmBody:
    'Todos os {local} clientes locais serão excluídos. Digite «{phrase}» para confirmar:',
  customersBackupImportReplaceConfirmPhrase: 'SUBSTITUIR',
  customersBackupImportSuccessMerge:
    '{imported} contatos importados. Agora há {result} contatos na lista.',
  customersBackupImportSuccessReplace:
    'Contatos substituídos. Agora há {result} contatos na lista.',
  customersBackupImportFailed: 'A importação falhou.',
  copyFailed: 'Falha ao copiar.',
  adressbuchSectionTitle: 'Contatos',
  adressbuchSectionDescription:
    'Fazer backup dos contatos de clientes, restaurá-los, importá-los de outros programas ou excluir todos.',
  photoQuotaSuggestFolder:
    'Configure uma pasta de trabalho para que as fotos sejam salvas no disco.',
  photoQuotaSuggestArchive: 'Arquive serviços antigos ou faça um backup para liberar espaço.',
  photoQualityTitle: 'Qualidade das fotos',
  storageUsageTitle: 'Uso do armazenamento',
  storageUsageDescription:
    'Espaço ocupado pelo banco de dados do aplicativo no navegador/dispositivo.',
  storageUsageLoading: 'Medindo…',
  storageUsageUnavailable: 'O navegador não informa os dados de armazenamento.',
  storageUsageUsedOfQuota: '{used} MB de {quota} MB',
  storageUsagePhotosInDatabase: 'Fotos no banco de dados',
  storageUsageWarnHint:
    'O armazenamento está ficando cheio. Vale a pena arquivar serviços antigos.',
  storageUsageFolderActiveHint:
    'Novas fotos são salvas na pasta de trabalho. As fotos existentes no banco de dados ficam aqui até serem movidas.',
  storageUsageRefresh: 'Atualizar',
  storageManagePhotoQualityLink: 'Gerenciar qualidade das fotos → Aplicativo',
  resetDataTitle: 'Excluir todos os dados',
  resetDataDescription:
    'Remove do programa todos os relatórios, faturas, clientes, configurações e o histórico de auditoria. Esta ação não pode ser desfeita.',
  resetDataWhatLabel: 'Será excluído',
  resetDataWhat:
    'Relatórios, faturas, clientes, perfis, seguradoras, subcontratados, contratantes, configurações, histórico de auditoria, metadados das fotos.',
  resetDataKeptLabel: 'Não será excluído',
  resetDataKept:
    'Arquivos na sua pasta de trabalho no disco (PDFs, fotos, documentos). Se necessário, exclua-os manualmente no gerenciador de arquivos.',
  resetDataButton: 'Excluir todos os dados agora',
  resetDataInProgress: 'Excluindo...',
  resetDataFailed: 'Falha ao redefinir',
  resetDataAlsoEraseFolder: 'Excluir também os arquivos na pasta de trabalho',
  resetDataAlsoEraseFolderHint:
    'Em pastas compartilhadas (NAS / OneDrive / WebDAV), todos os dispositivos sincronizados são afetados — os arquivos também são excluídos neles.',
  resetDataAlsoEraseBackups: 'Excluir também os backups deste dispositivo',
  resetDataBackups: '{n} backups em {folder}',
  resetDataBackupsOne: '1 backup em {folder}',
  resetDataFolderConfirmTitle: 'Excluir também a pasta de trabalho?',
  resetDataFolderConfirmMessage:
    'Todos os arquivos da pasta de trabalho atual serão excluídos:\n{path}\n\nEm uma pasta compartilhada (NAS / OneDrive / WebDAV), os dados também serão excluídos em todos os outros dispositivos conectados na próxima sincronização.\n\nContinuar?',
  resetDataFolderConfirmButton: 'Excluir também a pasta de trabalho',
  demoLoaderTitle: 'Carregar dados de demonstração',
  demoLoaderDescription:
    'Carrega um banco de dados de exemplo completo para a região escolhida. Relatórios, faturas e clientes existentes são excluídos antes.',
  demoLoaderRegionLabel: 'Região',
  demoLoaderConfirmPrompt: 'Digite «DEMO» para confirmar:',
  demoLoaderButton: 'Carregar dados de demonstração agora',
  demoLoaderInProgress: 'Carregando dados de demonstração...',
  demoLoaderNoFolder: 'Escolha primeiro uma pasta de trabalho.',
  'settings.words.audit': 'Registro, revisão, prova, hash, histórico',
  'settings.words.storageUsage': 'Disco, espaço, cheio, megabytes',
  'settings.words.reset': 'Redefinir, recomeçar, padrão de fábrica, remover',
  storageUsageMeasurePhotos: 'Medir',
  resetDataLeft: 'Todos os dados foram apagados. Não foi possível apagar:',
  resetDataLeftSecrets: 'Senhas no cofre deste dispositivo',
  resetDataLeftFiles: 'Arquivos na pasta de trabalho',
  resetDataLeftFolder: 'A ligação com a pasta de trabalho',
  resetDataLeftBackups: 'Backups deste dispositivo',
  resetDataLeftShared: 'Cópias de ficheiros partilhados',
  resetDataOtherWindow: 'O Zelvano ainda está aberto em outra janela. Feche-a e tente novamente.',
}
