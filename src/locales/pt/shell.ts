import type { shell as german } from '../de/shell'

export const shell: typeof german = {
  analytics: 'Análises',
  androidEmailIconTooltipNative:
    'Modo de e-mail: aplicativo de e-mail. Toque para ver os detalhes.',
  androidEmailIconToastNative:
    'Modo de e-mail: pelo aplicativo de e-mail (Gmail/Outlook). Para mudar, acesse Configurações → E-mail.',
  appSubtitle: 'Avaliação profissional de danos',
  backToDashboard: 'Voltar ao painel',
  backupMenu: 'Backup',
  backupClearAll: 'Excluir todos os dados',
  backupLoadDemo: 'Carregar dados de demonstração',
  backupSectionSave: 'Fazer backup',
  backupTierKomplettDesc: 'Todos os dados + fotos',
  backupTierKomplettTooltip:
    'Recomendado. Salva todos os dados, incluindo fotos e registro de auditoria. Ideal para transferir os dados para outro dispositivo.',
  backupRestoreButton: 'Restaurar backup',
  dashboard: 'Painel',
  footerDevBadge: 'Ambiente de desenvolvimento e testes — não use em produção',
  footerChangelog: 'Novidades',
  footerImpressum: 'Aviso legal',
  footerDatenschutz: 'Privacidade',
  footerHaftung: 'Responsabilidade',
  footerHelp: 'Ajuda',
  globalSearchTitle: 'Pesquisa geral',
  globalSearchButtonTitle: 'Pesquisar em tudo',
  globalSearchKeys: 'Ctrl+K',
  globalSearchHint:
    'Digite placa, chassi, nome ou número — a pesquisa inclui serviços, faturas, recibos, contratos de aluguel e clientes de uma só vez.',
  globalSearchNoResults: 'Nenhum resultado',
  globalSearchMoreHits: 'Mais {n} resultado(s)',
  imapPass: 'Senha',
  kostenvoranschlaege: 'Orçamentos',
  newHagelAuftrag: 'Serviço granizo',
  newParkschadenAuftrag: 'Serviço estacionamento',
  newHagelAuftragTitle: 'Iniciar novo serviço de granizo',
  newParkschadenAuftragTitle: 'Iniciar novo serviço de dano de estacionamento',
  notifications: 'Notificações',
  pricingUnitVersion: 'Unidade da tabela',
  smtpEnabled: 'Ativar envio direto por SMTP',
  smtpStatusActive: 'Envio direto por SMTP ativo',
  smtpStatusInactive: 'SMTP não configurado — configure nas configurações',
  subArbeit: 'Subcontratação',
  withDiscount: 'com desconto',
  arbeitsordnerWaehlen: 'Escolher pasta de trabalho',
  autoSaveOverwriteSkippedToast:
    'Pasta do serviço não atualizada — os arquivos na pasta continuam na versão anterior.',
  autoSaveOverwriteInvoiceSkippedToast:
    'PDF da fatura não atualizado — o arquivo na pasta continua na versão anterior.',
  demoNeedsFolderTitle: 'Pasta de trabalho necessária',
  demoNeedsFolderBody:
    'Escolha primeiro uma pasta de trabalho. Sem um local de armazenamento, os dados de demonstração não podem ser salvos corretamente e haverá erros ao salvar mais tarde.',
  fsStatusMissing: 'Falta o local de armazenamento — escolha uma pasta',
  fsStatusDenied: 'Reative o acesso aos arquivos — clique para conectar',
  fsRestoreHeading: 'Reconectar pasta de trabalho',
  fsRestoreDesc:
    'O Zelvano perdeu o acesso à pasta de trabalho. Escolha a pasta novamente para que relatórios, faturas e fotos voltem a ser salvos como arquivos.',
  fsRestoreChooseFolder: 'Escolher pasta de trabalho',
  fsRestoreSkip: 'Mais tarde',
  fsRestoreChoose: 'Escolher',
  photoQuotaExceededToast: 'Armazenamento cheio — não foi possível salvar as fotos.',
  pdfsWaiting:
    'Ainda faltam {n} PDFs na pasta de trabalho: está cheia ou inacessível. O Zelvano irá adicioná-los assim que possível.',
  pdfsWaitingOne:
    'Ainda falta um PDF na pasta de trabalho: está cheia ou inacessível. O Zelvano irá adicioná-lo assim que possível.',
  pickFolderNow: 'Escolher pasta agora',
  demoFunctions: 'Funções de teste beta',
  crashTitle: 'Ocorreu um erro inesperado',
  crashText: 'O aplicativo detectou um erro. Seus dados estão salvos com segurança.',
  crashReload: 'Recarregar a página',
  settingsStorageQuotaExceeded:
    'Armazenamento do navegador cheio — não foi possível salvar as configurações ou os contatos.',
  settingsStorageQuotaSuggest:
    'Encurte os modelos de e-mail, exclua contatos que não usa ou faça um backup.',
  snapshotBackfillDoneToast: 'Valores fixados em {n} serviço(s).',
  snapshotBackfillDoneToastOne: 'Valores fixados em 1 serviço.',
  snapshotBackfillErrorsToast:
    'Valores fixados em {n} serviço(s), {errors} erro(s) — veja o console.',
  vaultConflictAppliedToast: '{count} conflito(s) resolvido(s){failed}',
  emailPhotoZipLabel: 'Outras fotos ({n}) – ZIP',
  emailAllPhotosZipLabel: 'Todas as fotos ({n}) – ZIP',
  emailToneRememberedDu: 'A partir de agora, este cliente receberá e-mails em tom informal.',
  emailToneRememberedSie: 'A partir de agora, este cliente receberá e-mails em tom formal.',
  gmailOutboxHint:
    'E-mail entregue ao Gmail — se o envio não avançar, abra rapidamente o aplicativo do Gmail.',
  jobTransferKeyEmailSubject: 'Chave para a transferência do serviço',
  jobTransferKeyEmailBody:
    'A chave para a transferência do serviço é:\n\n{key}\n\nDigite-a no Zelvano ao importar.',
  jobTransferImportMenu: 'Importar serviço transferido',
  jobTransferBlockInvoiceOnTransferred:
    'Este serviço foi transferido para outra oficina — ele será faturado lá. Para recuperá-lo, use «Desfazer transferência» no menu ⋮.',
  subDelegationDismissConfirm:
    'Remover esta atribuição da lista? O arquivo que está com o subcontratado continua válido.',
  subJobImportHint:
    'Importar um serviço subcontratado ou transferido (.zvx) de outra oficina com Zelvano',
  subJobImportShort: 'Importar serviço/relatório',
  subJobFileTooLarge: 'O arquivo «{filename}» é grande demais (máx. 200 MB).',
  archivieren: 'Arquivar',
  archivierungBestaetigung: 'Arquivar este documento? Você pode restaurá-lo mais tarde.',
  bearbeiten: 'Editar',
  deleteSubcontractorConfirm: 'Deseja realmente excluir o subcontratado?',
  deleteAuftraggeberConfirm: 'Deseja realmente excluir o contratante?',
  duplicateDeleteCopyConfirm:
    'Excluir a cópia duplicada de {number}? A outra fatura com este número será mantida.',
  endgueltigLoeschenBestaetigung:
    'Excluir este registro definitivamente? Não será possível restaurá-lo.',
  errorSavingDetail: 'Erro ao salvar: {message}',
  savedWithoutPrice:
    'Os seus dados foram salvos, mas não foi possível calcular o preço com eles. O preço continua sendo {betrag}. Verifique os dados inseridos.',
  jobChangedSince: 'O serviço foi alterado nesse meio-tempo. Verifique-o novamente.',
  editSentJobInfo: 'O documento foi enviado em {datum}. As alterações são registradas.',
  deleteOnlyArchives: 'Apenas arquivados, não excluídos, e por isso restauráveis: {count}',
  lockMessageDocument: 'Este documento está bloqueado e não pode ser editado.',
  whichValueTitle: 'Qual valor vale?',
  whichValueHint:
    'O mesmo foi alterado em outro lugar nesse meio-tempo. O que você não escolher fica no histórico.',
  whichValueYours: 'você',
  whichValueOtherWindow: 'outra janela',
  whichValueDecided: '{label}: «{kept}» em vez de «{lost}»',
  errorLoadingEstimate: 'Erro ao carregar',
  errorDeletingEstimate: 'Erro ao excluir',
  errorCancellingInvoiceDetail: 'Erro ao cancelar: {message}',
  estimateDeleted: 'Orçamento excluído',
  estimateNotFound: 'Orçamento não encontrado',
  externBilledClearConfirm:
    'Remover a marcação «Faturado externamente»? O relatório voltará a constar como não faturado.',
  forceSetNumberInUse:
    'O número {number} já está em uso (faturas canceladas e arquivadas também ocupam o seu número para sempre). Escolha um número livre.',
  gutschriftErfolgreich: 'Nota de crédito {nummer} criada.',
  gutschriftEntwurfErstellt:
    'Nota de crédito criada como rascunho — o número será atribuído na emissão.',
  hinweis: 'Observação',
  invoiceDeleted: 'Fatura excluída, serviços vinculados liberados novamente.',
  invoiceDeleteDraftConfirm: 'Excluir a fatura? Os serviços vinculados serão liberados novamente.',
  invoiceDeletedDraft: 'Fatura excluída',
  invoiceNotFound: 'Fatura não encontrada',
  invoiceDeleteGapBlockedEu:
    'Esta fatura não pode ser excluída: já existem números de fatura mais recentes. A legislação fiscal não permite lacunas na numeração sequencial. Em vez disso, cancele a fatura – assim o número é mantido.',
  invoiceDeleteGapWarnNonEu:
    'Atenção: a exclusão deixa uma lacuna na numeração das faturas ({number}). Recomendamos cancelar a fatura em vez de excluí-la. Excluir mesmo assim?',
  invoiceDeleteStornoGapBlockedEu:
    'Esta fatura cancelada não pode ser excluída: já existem números de fatura mais recentes. Por motivos fiscais, as faturas canceladas precisam ser mantidas sem lacunas.',
  invoiceKeptCancelled:
    'Cancelado, mas já com o cliente ou pago: {number}. O que já saiu fica salvo com o seu número e não pode ser excluído.',
  invoiceDeleteDraftConfirmNew:
    'Excluir este rascunho? Os serviços vinculados serão liberados novamente.',
  invoiceDeleteStillBilledConfirm:
    'Excluir {number} definitivamente? O serviço continua faturado, pois ainda consta em outra fatura.',
  invoiceDeleteNeverSentConfirm:
    'A fatura {number} ainda não foi enviada. Excluir definitivamente? Os serviços vinculados serão liberados novamente.',
  invoiceDeleteStornoReuseConfirm:
    'Excluir definitivamente a fatura cancelada {number}? O número será liberado e oferecido para reutilização na próxima fatura.',
  kvConvertedToRapport: 'Orçamento aceito — convertido no relatório de serviço {reportNumber}.',
  linkedInvoiceNewCustomer: 'Depois disso, a fatura {nummer} irá para {kunde}.',
  linkedInvoiceKeepsCustomer:
    'A fatura {nummer} continua em nome de {kunde}; só o valor acompanha o serviço. Para outro destinatário, cancele-a e crie uma nova.',
  linkedInvoiceEditWarning:
    'Este relatório está vinculado a uma fatura. A fatura será atualizada automaticamente ao salvar.',
  lockedFinancialChangeBlocked:
    'Esta alteração afeta preços ou valores e não pode ser salva enquanto a fatura {nummer} estiver bloqueada. Use primeiro «Cancelar e editar».',
  saveWithoutLocked: 'Salvar sem estes dados',
  loeschen: 'Excluir',
  nachVersandBearbeitenInfo:
    'A fatura {nummer} foi enviada por e-mail em {datum}. As alterações são registradas. A versão enviada permanece no histórico.',
  nachDruckBearbeitenInfo:
    'A fatura {nummer} foi impressa ou baixada em {datum}. As alterações são registradas. A versão daquele dia permanece no histórico.',
  photoPathHealToast: '{n} foto(s) vinculada(s) novamente',
  photoCheckAllOk: 'Todas as fotos encontradas',
  photoCheckMissing: '{n} foto(s) faltando na pasta de trabalho',
  photoCheckNoPhotos: 'Este serviço não tem fotos',
  photoCheckUnavailable: 'Pasta de trabalho indisponível — não foi possível verificar as fotos',
  reportNumberReusedToast: '{n} (lacuna de um rascunho excluído, reutilizada)',
  saved: 'Salvo com sucesso',
  speichernUndAktualisieren: 'Salvar e atualizar',
  stornoErfolgreich: 'A fatura {nummer} foi cancelada.',
  stornoDraftBestaetigung:
    'Mudar {nummer} para «Cancelado»? Você pode restaurar o documento mais tarde pelo menu ⋮.',
  stornoErfolgreichDokument: '{nummer} foi cancelado.',
  stornoRapportHasInvoice:
    'Este serviço foi faturado com a fatura {nummer}. Cancele primeiro a fatura.',
  stornoRapportHasQuittung:
    'Este serviço foi quitado com o recibo {nummer}. Cancele primeiro o recibo.',
  stornoDokumentNichtGefunden: 'Documento não encontrado.',
  undoWriteOffConfirmTitle: 'Desfazer a baixa?',
  undoWriteOffConfirmMessage:
    'O saldo restante voltará a constar como em aberto. Se ele foi baixado com uma nota de crédito, essa nota de crédito será cancelada.',
  versicherungLoeschen: 'Excluir seguradora',
  auditNumberReused: 'Número reutilizado',
  auditDocument: 'Documento',
  auditContextAfterSend: 'após o envio',
  auditAccepted: 'Orçamento aceito → relatório de serviço',
  auditArchived: 'arquivado',
  auditCancelled: 'cancelado',
  auditCancelledFor: 'cancelada',
  auditRestored: 'restaurado',
  auditRestoredFromCancel: 'restaurado de Cancelado',
  auditEditingAfterSend: 'Editado após o envio',
  auditCancelAndEdit: 'Cancelar e editar',
  classifyPayloadMissing: 'Conteúdo não comparável',
  classifyPriceFieldsChanged: 'campos de preço alterados',
  classifyDocRepaired: 'Documento reparado',
  classifyFieldsChanged: 'campos alterados',
  classifyNoChange: 'Nenhuma alteração relevante',
  verifyChain: 'Verificar integridade',
  autoSaveOverwriteTitle: 'Atualizar a pasta do serviço?',
  autoSaveOverwriteBody:
    'Suas alterações já estão salvas no Zelvano. Trata-se apenas da cópia na pasta do serviço (PDF, fotos, documentos):',
  autoSaveOverwriteUpdateExplain:
    'Os arquivos na pasta são substituídos pela versão atual. Fotos ou documentos que você removeu do relatório também são removidos da pasta.',
  autoSaveOverwriteSkipExplain:
    'A pasta mantém por enquanto a versão anterior; documentos anexados recentemente são salvos mesmo assim. Na próxima vez que você salvar, o Zelvano perguntará de novo.',
  autoSaveOverwriteConfirm: 'Atualizar pasta',
  autoSaveOverwriteCancel: 'Não atualizar',
  autoSaveOverwriteDontAskAgain:
    'Não perguntar mais — atualizar sempre a pasta automaticamente (pode ser alterado nas configurações)',
  autoSaveOverwriteInvoiceTitle: 'Atualizar o PDF da fatura?',
  autoSaveOverwriteInvoiceBody:
    'A fatura já está salva. Trata-se apenas do arquivo PDF na pasta de faturas da pasta de trabalho:',
  autoSaveOverwriteInvoiceUpdateExplain: 'O arquivo PDF na pasta é substituído pela versão atual.',
  autoSaveOverwriteInvoiceSkipExplain:
    'O arquivo PDF na pasta permanece por enquanto na versão anterior.',
  cannotSwitchDoctypeWithSubAssigned: 'Remova o subcontratado antes de mudar o tipo de documento.',
  datePickerTitle: 'Escolher data',
  dateResetToday: 'Voltar para a data de hoje',
  docImportUndoBannerTitle: 'Importação aplicada — ainda não guardada',
  docImportUndoBannerCounts: '{panels} peças · {flags} características · {kept} linhas mantidas',
  docImportUndoBannerAction: 'Anular importação',
  dokumentdatum: 'Data do documento',
  fullNamePlaceholder: 'Nome Sobrenome',
  handschriftlichUnterschreiben: 'Assinar à mão',
  keinAuftraggeber: 'Sem contratante (relatório próprio)',
  kundeBearbeiten: 'Editar cliente',
  lockBannerTitle: 'Fatura {nummer} bloqueada',
  lockBannerEditableHint:
    'Técnico, nota e dados do veículo podem ser alterados e salvos – os valores estão fixados.',
  lockBannerChangeAmounts: 'Alterar valores? A fatura precisa ser cancelada primeiro:',
  namePflichtError: 'Informe o nome ou o sobrenome.',
  nameEingeben: 'Digitar o nome',
  newPrivateCustomer: 'Nova pessoa física',
  omitFromAddressBook: 'Não salvar nos contatos',
  parkschadenBadge: 'Estacionamento',
  peerChangedCurrentRecordBanner:
    'Há outra versão disponível — ao salvar, você decide qual será mantida.',
  numberLike: 'Número, por exemplo {example}',
  numberBetween: 'Número entre {min} e {max}',
  numberAtLeast: 'No mínimo {min}',
  numberAtMost: 'No máximo {max}',
  numberWhole: 'Número inteiro sem decimais',
  numberDecimals: 'No máximo {count} casas decimais',
  dayLike: 'Data válida, por exemplo {example}',
  withoutPrice: '{count} sem preço',
  customerRemoved: 'Cliente removido: {kunde}',
  parkDamageRemoved: 'Removido: {bauteil}',
  skipToDamage: 'Ir para os danos',
  skipToTotal: 'Ir para o total',
  keysTitle: 'Teclas',
  keysNextRow: 'Próxima linha',
  keysMove: 'De célula em célula',
  keysSwitch: 'Ligar ou desligar um acréscimo',
  keysTakeBack: 'Desfazer o que foi digitado',
  keysNextField: 'Próximo campo',
  keySpace: 'Espaço',
  pendingReInvoiceHint:
    'A fatura {nummer} foi cancelada. Ao salvar, uma nova fatura será criada automaticamente.',
  privatBadge: 'Particular',
  privatkundeLabel: 'Pessoa física',
  rechnungStornierenHint:
    'Nenhuma nova fatura será criada – a fatura fica cancelada em definitivo.',
  remove: 'Remover',
  repairDateHint: 'Preenchida automaticamente em «Em andamento» ou «Concluído»',
  reparaturdatumLabel: 'Data do reparo',
  reportNumberGeneratedOnSave: '(gerado ao salvar)',
  saveAndSelect: 'Salvar e selecionar',
  saveNonFinancialHint:
    'Salva apenas alterações não financeiras – os valores estão bloqueados pela fatura vinculada.',
  saveToContacts: 'Salvar nos contatos',
  selectPricingTableHint: 'Escolha a tabela de preços para este orçamento',
  selectCustomer: 'Escolher cliente',
  selectFromAddressBook: 'Escolher dos contatos',
  stornierenUndBearbeiten: 'Cancelar e editar',
  stornierenUndBearbeitenHint:
    'Depois disso, uma nova fatura corrigida será criada automaticamente ao salvar.',
  subArbeitsrapport: 'Relatório de subcontratação',
  subCreateRapportBlockedShort: 'sem permissão',
  unterschriftLoeschen: 'Apagar assinatura',
  arbeitsrapport: 'Relatório de serviço',
  dashEintraege: 'registros',
  dashAuftraege: 'Serviços',
  dashRepDatum: 'Reparo em',
  invoiceNumber: 'Nº da fatura',
  kostenvoranschlag: 'Orçamento',
  nextNumber: 'Próximo número',
  parkschadenrapport: 'Relatório de dano de estacionamento',
  quittung: 'Recibo',
  rechnung: 'Fatura',
  reportNumber: 'Nº do relatório',
  status: 'Status',
  statusEntwurf: 'Rascunho',
  statusAkzeptiert: 'Aceito',
  statusAbgeschlossen: 'Finalizado',
  statusErledigt: 'Concluído',
  statusKundeUebergeben: 'Entregue ao cliente',
  statusBezahlt: 'Pago',
  subWorkZugewiesen: 'Atribuído',
  subWorkInArbeit: 'Em andamento',
  subWorkErledigt: 'Concluído',
  subPayOffen: 'Em aberto',
  subPayAbrechnungErstellt: 'Demonstrativo criado',
  subPayTeilbezahlt: 'Pago em parte',
  subPayBezahlt: 'Pago',
  ansatz: 'Valor da hora',
  austrianProfileLabel: 'Áustria 2025',
  aw: 'AW',
  awListProfileName: 'Lista AW alemã',
  damage: 'Dano',
  demontageAW: 'AW desm./mont.',
  discountPercent: 'Desconto (%)',
  'field.steuernummer': 'Nº fiscal',
  glueTech: 'Cola',
  invoiceTitle: 'INVOICE',
  pdfOutOfScopeExportNotice:
    'Serviço fora do âmbito do IVA. O local da prestação é no exterior (§3a Abs. 2 UStG). O destinatário do serviço é responsável pelo IVA no país de destino.',
  pdfOutOfScopeExportNoticeGeneric:
    'Serviço fora do âmbito do IVA. O local da prestação é no exterior. O destinatário do serviço é responsável pelo IVA no país de destino.',
  pdfKleinunternehmerHinweisGeneric: 'IVA não cobrado (regime especial para pequenas empresas).',
  pdfKleinunternehmerHinweis: 'IVA não cobrado por se tratar de pequena empresa conforme {law}.',
  profileId: 'Tabela de preços',
  roof: 'Teto',
  taxInvoiceTitle: 'TAX INVOICE',
  techniker: 'Técnico',
  upexProfileName: 'Bélgica (UPEX)',
  vatRate: 'Alíquota de IVA',
  vat: 'IVA',
  year: 'Ano',
  zwischentotal: 'Subtotal',
  docImportKindSilverdat: 'Cálculo SilverDAT',
  docImportDents: 'amolgadelas',
  docImportCheckAnzahl: 'Verificação das amolgadelas por linha: {ok} de {n} corretas',
  docImportCheckAnzahlNa: 'Verificação das amolgadelas: coluna de quantidade não encontrada',
  docImportCheckZe: 'Reparação sem pintura: {printed} no documento = {read} lido',
  docImportCheckZeNa: 'Total ZE: o documento não tem bloco de totais',
  docImportCheckAw: 'Verificação AW com a tabela tarifária: {ok} de {n} linhas exatas',
  docImportCheckAwNa: 'Verificação AW com a tabela tarifária: não disponível',
  docImportCheckAwManual:
    'Verificação AW com a tabela tarifária: {ok} de {n} linhas exatas · {m} manuais',
  docImportCheckAwAllManual:
    'Verificação AW com a tabela tarifária: as {m} linhas foram todas introduzidas manualmente',
  docImportCheckAwMixed:
    'Verificação AW com a tabela tarifária: {ok} de {n} linhas exatas · {d} com outra ponderação dos tamanhos mistos',
  docImportNoteMixedSizeRule:
    '{panel}: o Zelvano calcula {appAw} AW, o documento {docAw} AW. O número de amolgadelas coincide — os dois programas ponderam as classes de tamanho de forma diferente. A diferença mantém-se depois de aplicar.',
  docImportCheckPriceUnrated:
    'Verificação de preços {rate}: {ok} de {n} linhas corretas · {u} sem taxa',
  docImportCheckPriceUnratedNa:
    'Verificação de preços: {n} linha(s) sem taxa atribuível — não verificadas',
  docImportNotePriceUnrated:
    '{n} linha(s) de mão de obra sem categoria reconhecível ({labels}) — o preço não foi verificado com nenhuma taxa.',
  docImportCheck25: 'Linhas de 25 %: {ok} de {n} corretas',
  docImportCheck25Na: 'Linhas de 25 %: não existem no documento',
  docImportCheckDvnOk: 'Códigos de peça (DVN): {n} de {n} atribuídos',
  docImportCheckDvnBad: 'Códigos de peça (DVN): {unknown} desconhecidos, {dup} repetidos',
  docImportBlockNoLsfr:
    'Não foi encontrado nenhum bloco «Reparação sem pintura» — o documento não contém números de amolgadelas para importar.',
  docImportNoteInferredDvn:
    'O código de peça {dvn} ({label}) foi deduzido da regra esquerda/direita e não está confirmado por nenhum exemplo — verifique.',
  docImportNoteRateOutOfBand:
    '{label}: {rate} CHF/h está fora do intervalo plausível ({min}–{max}) — a taxa não é importada.',
  docImportNoteUnrecognised: '{n} linha(s) com valor não foram reconhecidas: {labels}',
  docImportTailgateTitle: 'Porta da bagageira — o documento só tem uma linha',
  docImportTailgateHint:
    'O documento trata a porta da bagageira como UMA peça; o Zelvano divide-a em «Tampa traseira superior» e «Tampa traseira inferior». O número de amolgadelas é o mesmo em qualquer opção — os AW não.',
  docImportTailgateUpper: 'só a parte superior',
  docImportTailgateLower: 'só a parte inferior',
  docImportTailgateSplit: 'dividir',
  docImportTailgateUpperShort: 'superior',
  docImportTailgateLowerShort: 'inferior',
  docImportSectionVehicle: 'Veículo e trabalho',
  docImportFolderBearing: 'determina o nome da pasta',
  docImportVehicleFolderWarning:
    'Marca, modelo, matrícula e nº de chassis determinam o nome da pasta deste trabalho. Se o trabalho já estiver guardado, aplicar estes campos muda o nome da pasta da próxima vez que guardar — por isso não estão aqui pré-selecionados.',
  docImportVehicleFolderWillRename:
    'A pasta deste trabalho mudará de nome da próxima vez que guardar.',
  docImportSectionReadOnlyMoney: 'Montantes no documento — lidos, não importados',
  docImportNoteOtherCurrency:
    'O documento está em {currency} e o serviço em CHF. Por isso nenhum valor é trazido, mas todo o resto sim.',
  docImportMoneyNotYet: 'lido, não importado nesta versão',
  docImportMoneyParts: 'Peças de substituição',
  docImportMoneyNebenkosten: 'Custos acessórios',
  docImportMoneyDemontage: 'Desmontagem/montagem (mão de obra)',
  docImportMoneyKleinmaterial: 'Material de consumo',
  docImportMoneyKleinmaterialNote:
    'O Zelvano calcula isto sozinho — nunca é importado (seria faturado a dobrar).',
  docImportMoneyRate: 'Taxa',
  docImportMoneyRateNote: 'Apenas informativo — a taxa do trabalho mantém-se inalterada.',
  docImportMoneyNetto: 'Custos líquidos de reparação no documento',
  docImportSectionMoney: 'Montantes a importar',
  docImportOrderAsDocument: 'Ordem igual à do documento',
  docImportFremdKept: 'mantém-se',
  docImportFremdReplaced: 'será substituída',
  docImportFremdNew: 'nova',
  docImportRabattOutcomes: 'com: {with} · sem: {without} (Δ {delta})',
  docImportNoPrice: '—',
  docImportTeileDualChecksum:
    'Documento {doc} · Zelvano {app} (arredondamento por linha, Δ {delta})',
  docImportTeileWithPrices: 'Importar peças com preços',
  docImportTeileWithoutPricesHint:
    'Sem esta opção, a lista é importada sem preços — o trabalho continua a poder ser atribuído a um subcontratado.',
  docImportPrepOverride:
    'Usar o tempo de preparação do documento, {doc} AW, em vez da regra ({rule} AW)',
  docImportPrepHint: 'Um valor próprio desativa a redução automática para metade no pré-repuxo.',
  docImportPrepHasOverride:
    'O trabalho já tem um valor próprio ({cur} AW) — esta opção substitui-o.',
  docImportFremdIdentityNote:
    'A desmontagem/montagem é faturada como valor fixo, tal como está no documento — o Zelvano não a recalcula.',
  docImportDemontageAlwaysDiscounted:
    'O desconto do cliente aplica-se sempre também à desmontagem/montagem — tal como na coluna de desmontagem/montagem existente.',
  docImportDiscloseRendering: 'Aparece no relatório nas secções {sections}.',
  docImportDiscloseSubBlocked:
    'Deixa de poder ser atribuído a um subcontratado: {items}. Para o atribuir, remova primeiro estes montantes.',
  docImportTeilePricesLabel: 'Preços das peças',
  docImportDiscloseGermanNames:
    '{n} nomes de posições são importados do documento e ficam em alemão.',
  docImportDiscloseTeileReplace:
    '{n} linha(s) existente(s) em «Peças danificadas / peças de reposição» serão SUBSTITUÍDAS pela lista do documento.',
  retry: 'Tentar novamente',
  done: 'Pronto',
  show: 'Mostrar',
  hide: 'Ocultar',
  mietvertrag: 'Contrato de aluguel',
  storedDataUnreadable:
    'Não foi possível ler parte dos dados salvos. Essa parte foi guardada separadamente e não será perdida. Verifique as configurações e os contatos antes de continuar trabalhando.',
  goOnWithJob: 'Continuar com {job}',
  discardEntries: 'Descartar os dados',
  entriesDiscarded: 'Dados descartados: {job}',
  programPartMissing:
    'Esta parte do programa não pode ser carregada no momento. Verifique a conexão e recarregue a página.',
  programPartAwaited:
    'Esta parte do programa ainda está a caminho. Sem conexão, ela se abre assim que a conexão voltar.',
  databaseUnavailable:
    'Não é possível acessar o armazenamento deste dispositivo. Normalmente não há mais espaço: libere espaço e tente novamente.',
  databaseLost:
    'O navegador precisou excluir o banco de dados danificado deste dispositivo. Os relatórios, as faturas e as fotos que ele continha foram perdidos; os arquivos na pasta de trabalho não foram afetados. Verifique também as configurações e os contatos.',
  menu: 'Menu',
}
