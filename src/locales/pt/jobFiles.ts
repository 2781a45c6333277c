/*
 * Provides the Portuguese texts for exchanging jobs as files: subcontracted work with its
 * completion reports, corrections and forwarding, and jobs handed over to or shared with another
 * workshop. It also covers choosing the right company when several are set up, decrypting a file
 * with a key, and the labels of the README placed in an exported job package. As a plain string
 * table it makes no decisions; many entries are alternative outcomes of one import or export, such
 * as a block, a warning or a confirmation. The German table, imported as a type only, dictates
 * which keys must exist.
 */
import type { jobFiles as german } from '../de/jobFiles'

/**
 * In subUpdateInvoiceAffectedHint the {number} slot touches the word before it, so the value must
 * bring its own leading space: " 12" gives "Fatura afetada 12", and an empty value leaves the
 * sentence intact. The terms preview has a singular twin because only the last word changes: 60
 * and 14 give "60 % do valor líquido · prazo de pagamento 14 dias", while one day needs "dia".
 * Keep full transfer and sharing distinct, since the first locks the sender's job and the second
 * leaves it active. Button names quoted in messages, such as «Criptografar arquivo» from
 * jobTransferEncrypt, must be changed together with their label.
 */
export const jobFiles: typeof german = {
  subImportShareOlderVersionWarning:
    'O subcontratado usa uma versão mais antiga do programa ({sender}), que não conhece a parte do material de consumo. O demonstrativo dele deve conter o material de consumo integral; confira o valor antes de pagar.',
  subSenderUnprovenTitle: 'Remetente não verificado',
  subSenderUnproven:
    'Há aqui uma chave salva para {company}, mas este arquivo não está criptografado com ela. Ele pode vir de outra pessoa. Pergunte ao remetente antes de aceitá-lo.',
  subOlderFileWarning:
    'Este arquivo é mais antigo do que a versão que este relatório já tem — a importação traz de volta a versão anterior.',
  subReportReplacesWarning:
    'Você alterou este relatório desde a última troca — a importação substitui o trabalho e as fotos pela versão do subcontratado. Os seus preços e os seus dados do veículo são mantidos.',
  subSelfImportWarning:
    'Este arquivo vem da sua própria instalação. Não é possível enviar um serviço a si mesmo.',
  subImportNewerVersionWarning:
    'Este arquivo foi criado com uma versão mais nova do programa ({sender}; aqui: {own}). A importação funciona, mas alguns dados novos talvez não apareçam.',
  subFertigmeldungImportConfirm: 'Aceitar aviso de conclusão',
  subOriginalReport: 'Serviço original',
  subReportPriceHere: 'Depois disso, o serviço custa aqui {after} em vez de {before}.',
  subReportForOlderOrder:
    'O relatório responde a um pedido anterior, não ao último que você enviou.',
  subReportOfPaidOrder:
    'O relatório pertence ao pedido anterior, já pago. O novo pedido continua em aberto.',
  subReportKeepsEntries: 'Estes dados ficam como estão aqui:',
  subReportOtherEntry: '{own} (no relatório {reported})',
  subAuftraggeberCustomerInformedLine: 'Cliente informado',
  subDuplicateWarning: 'Este serviço já foi importado',
  subDelegationCardTitle: 'Atribuição — registrar dano no local',
  subDelegationImportHint:
    'A importação adiciona o contratante e o cliente. Depois, crie um novo relatório para este contratante — o cliente já estará nos contatos.',
  subDelegationImportConfirm: 'Aceitar atribuição',
  subJobImportTitle: 'Importar serviço subcontratado',
  subJobImportConfirm: 'Importar',
  subJobDetails: 'Detalhes do serviço',
  subCompletionImportTitle: 'Importar conclusão',
  subCompletionFrom: 'Aviso de divergência de',
  subCompletionImportConfirm: 'Aceitar divergência',
  subRapportUnchangedHeadline: 'Serviço finalizado — sem ajustes',
  subRapportUnchangedSubtext: 'O relatório é idêntico ao que você enviou.',
  subRapportModifiedHeadline: 'Serviço finalizado — com ajustes',
  subRapportModifiedSubtext: 'O subcontratado alterou o relatório. Verifique.',
  subUpdateImportTitle: 'Atualização de um serviço existente',
  subUpdateImportBody:
    'Já importado como {number} — a importação atualiza este relatório para a versão mais recente.',
  subUpdateImportInvoiceHint:
    'Aviso de conclusão com fatura — o serviço será marcado como «Concluído».',
  subUpdateInvoiceAffectedHint:
    'Fatura afetada{number} — verifique após a importação (cancelamento/nota de crédito manual).',
  subKeyDecryptLabel: 'Este arquivo está criptografado',
  subKeyWrong: 'Chave errada. Tente novamente.',
  subKeyDecryptBtn: 'Descriptografar',
  subKeyPlaceholder: 'PDR-… (recebida do contratante)',
  subForwardImportTitle: 'Serviço encaminhado',
  subForwardFrom: 'Encaminhado por',
  subForwardAuftraggeberCard: 'Contratante',
  subForwardAuftraggeberHint:
    'O relatório é assumido como serviço subcontratado deste contratante — a cobrança é feita ao contratante, não à oficina que o encaminhou.',
  subForwardConflictOwn:
    'O relatório {number} é seu — você mesmo o encaminhou. Use «Desfazer encaminhamento» no relatório arquivado.',
  subForwardNumberConflict:
    'O número de relatório {number} já existe nesta empresa — o serviço não pode ser importado aqui.',
  subForwardStandingTermsTitle: 'Remuneração — condições existentes',
  subForwardStandingTermsBody: 'As suas condições existentes com {auftraggeber} serão usadas.',
  subForwardReferenceTitle: 'Condições de {sub} (apenas informativo)',
  subForwardImportConfirm: 'Assumir serviço',
  subForwardTermsTitle: 'A sua remuneração com o contratante',
  subForwardTermsBody:
    'Não há condições salvas para {auftraggeber} neste dispositivo. Informe a parte combinada antes de assumir o serviço.',
  subForwardTermsPercentLabel: 'Parte (% do valor líquido)',
  subForwardTermsDaysLabel: 'Prazo de pagamento (dias)',
  subForwardTermsPercentInvalid: 'Informe uma parte entre 1 e 100 %.',
  subForwardTermsPreview: '{percent} % do valor líquido · prazo de pagamento {days} dias',
  subForwardTermsPreviewOne: '{percent} % do valor líquido · prazo de pagamento {days} dia',
  subCorrectionImportTitle: 'Correção do contratante',
  subCorrectionImportConfirm: 'Aplicar correção',
  subCorrectionImportInvoiceConfirm: 'Importar e atualizar fatura',
  subCorrectionFrom: 'Correção de',
  subCorrectionTargetTitle: 'Atualiza o relatório {number}',
  subCorrectionTargetBody:
    'O contratante ajustou o relatório — a importação aplica as alterações ao seu relatório.',
  subCorrectionLocalEditsWarning:
    'Você editou este relatório localmente após o último envio — a importação substitui as suas alterações pela versão do contratante.',
  subCorrectionNoTargetHint:
    'Nenhum relatório correspondente a esta correção foi encontrado nesta empresa ({number}).',
  subCorrectionInvoiceTitle: 'Fatura ao contratante',
  subCorrectionInvoiceAutoBody: 'Fatura {number}: {old} → {new} (cancelamento + fatura substituta)',
  subCorrectionInvoiceMultiJob:
    'A fatura substituta recalcula todos os relatórios desta fatura: {numbers}',
  subCorrectionInvoiceManualBody: 'A fatura não é ajustada automaticamente.',
  subCorrectionInvoiceDelta:
    'Até agora {old} — a correção resulta em {new}. Depois, cancele ou credite manualmente.',
  subCorrectionInvoiceReasonCancelled: 'A fatura já está cancelada.',
  subCorrectionInvoiceReasonPaid:
    'Já há um pagamento registrado nesta fatura — ela não será cancelada automaticamente.',
  subCorrectionInvoiceReasonJobMissing: 'Um relatório desta fatura não foi encontrado.',
  subCorrectionInvoiceReasonZeroLine:
    'Uma linha da fatura resultaria em 0.00 — esclareça primeiro a remuneração.',
  subCorrectionInvoiceReasonBatchGate:
    'A fatura não pode ser criada de novo automaticamente (ex.: moedas diferentes).',
  subTermsUpdateCardTitle: 'Atualização de condições',
  subTermsUpdateCardBody:
    '{company} ajustou a remuneração para serviços futuros. A importação aplica apenas estas condições — nenhum serviço novo é criado e os relatórios existentes não mudam.',
  subTermsUpdateImportConfirm: 'Aplicar condições',
  mehrereBetriebeCorrectionNoMatchHint:
    'Não há relatório correspondente a esta correção nesta empresa. Talvez ela pertença à sua outra empresa.',
  mehrereBetriebeCorrectionArchivedHint:
    'O relatório correspondente está arquivado nesta empresa — desarquive-o e importe novamente. Ou o arquivo pertence à sua outra empresa.',
  mehrereBetriebeForwardConflictHint:
    'O número de relatório já existe nesta empresa. Talvez o encaminhamento pertença à sua outra empresa.',
  mehrereBetriebeCurrentBadge: 'Empresa atual',
  mehrereBetriebeCompletionNoMatchHint:
    'Não há serviço correspondente a este aviso de conclusão nesta empresa. Talvez ele pertença à sua outra empresa.',
  mehrereBetriebeDefaultLabel: 'Empresa padrão',
  mehrereBetriebeOpenFileTitle: 'Abrir em qual empresa?',
  mehrereBetriebeOpenFileHint:
    'Há várias empresas configuradas neste computador. Escolha a empresa à qual este arquivo se destina.',
  mehrereBetriebeOpenFileAction: 'Abrir em «{label}»',
  mehrereBetriebeOpenFileWrongKeyHint:
    'Nenhuma chave salva serve. Se este arquivo for da sua outra empresa, abra-o lá — a chave certa talvez esteja salva lá. Caso contrário, digite abaixo a chave recebida.',
  mehrereBetriebeOpenFileError:
    'Não foi possível iniciar a outra empresa. Abra-a manualmente e importe o arquivo lá.',
  subBaseNetAfterDiscount: 'valor líquido após desconto (sem IVA)',
  tage: 'dias',
  parkSurchargesTotal: 'Total de acréscimos',
  perHourShort: 'h',
  withInvoice: 'com fatura',
  analyzing: 'Analisando o arquivo...',
  importieren: 'Importar',
  fotos: 'Fotos',
  jobTransferExportTitle: 'Transferir serviço',
  jobTransferRecipientLabel: 'Destinatário (só para você)',
  jobTransferRecipientPlaceholder: 'ex.: Funilaria Modelo Ltda.',
  jobTransferEncrypt: 'Criptografar arquivo',
  jobTransferSignatureNote:
    'Assinaturas de clientes, termo de entrega, faturas e suas notas internas NÃO são transferidos.',
  jobTransferEmailSubject: 'Transferência de serviço',
  jobTransferEmailBody:
    'Segue em anexo o serviço {nr}. Importe o arquivo .zvx anexo no Zelvano — o serviço aparecerá como serviço próprio, com o seu número e o seu timbre.',
  jobTransferDoneFull: 'Serviço {nr} transferido — a linha agora está bloqueada.',
  jobTransferDoneShared: 'Serviço {nr} compartilhado — a sua cópia continua ativa.',
  jobTransferImportTitle: 'Assumir serviço',
  jobTransferFrom: 'De',
  jobTransferOriginalNumber: 'Número no remetente',
  jobTransferSenderTotal: 'Total geral no remetente',
  jobTransferPhotoCountMismatch: 'O arquivo contém {have} fotos; foram anunciadas {want}.',
  jobTransferSharedNote:
    'Serviço compartilhado: cada oficina fatura a sua parte. Crie para isso uma fatura manual — «Criar fatura» cobraria o valor total.',
  jobTransferKeyPlaceholder: 'PDR-… (recebida da outra oficina)',
  jobFileDamaged:
    'O arquivo «{filename}» está danificado ou incompleto. Peça que o enviem novamente.',
  jobFileUnreadable:
    'Não é possível ler o arquivo «{filename}». Talvez ele tenha sido movido ou excluído.',
  jobTransferInvalidFile: 'Arquivo inválido',
  jobTransferIsSubFileTitle: 'Este é um serviço subcontratado',
  jobTransferIsSubFileBody:
    'Este arquivo é um serviço subcontratado, não uma transferência de serviço. Abra-o pela caixa de entrada de subcontratação.',
  jobTransferImported: 'Serviço assumido como {nr}.',
  jobTransferIsTransferFile: 'Esta é uma transferência de serviço',
  jobTransferIsTransferFileHint:
    'Este arquivo não é um serviço subcontratado, e sim um serviço transferido. Ele é importado como serviço próprio, com o seu número e o seu timbre.',
  jobTransferOpenImport: 'Abrir transferência',
  jobTransferModeTitle: 'Tipo de transferência',
  jobTransferModeFull: 'Transferir por completo',
  jobTransferModeFullHint:
    'A outra oficina assume e fatura 100 %. O seu serviço passa para «Transferido» e fica bloqueado.',
  jobTransferModeShared: 'Compartilhar com parceiro',
  jobTransferModeSharedHint:
    'As duas oficinas trabalham no veículo e cada uma fatura a sua parte. O seu serviço continua ativo. Para a sua parte, crie uma fatura manual.',
  jobTransferMessageLabel: 'Mensagem ao destinatário (opcional)',
  jobTransferMessagePlaceholder: 'ex.: ainda faltam fotos do teto, envio amanhã.',
  jobTransferMessageHint:
    'É mostrada ao destinatário na importação. Ela vai dentro do arquivo — portanto, sem criptografia se a exportação não for criptografada.',
  jobTransferEncryptOn: 'sim',
  jobTransferEncryptOff: 'não',
  jobTransferEncryptHint:
    'A chave vai SEPARADAMENTE ao destinatário — nunca no mesmo e-mail que o arquivo.',
  jobTransferKeyByEmail: 'Enviar chave por e-mail',
  jobTransferKeyRegenerate: 'Gerar nova',
  jobTransferKeyRegenerateHint: 'A chave anterior abre o arquivo que a oficina parceira já tem.',
  jobTransferKeyReused: 'Chave anterior — ela também abre o arquivo que você já transferiu.',
  jobTransferBlockNotFound: 'Serviço não encontrado.',
  jobTransferBlockDocType: 'Só orçamentos e relatórios de serviço podem ser transferidos.',
  jobTransferBlockSubRelated:
    'Serviços subcontratados não podem ser transferidos — use o encaminhamento a outro subcontratado.',
  jobTransferBlockInvoiced: 'Já existe uma fatura para este serviço.',
  jobTransferBlockReceipted: 'Este serviço já foi quitado com um recibo.',
  jobTransferBlockStatus: 'O serviço não pode ser transferido neste status.',
  jobTransferBlockInsurance:
    'Há um faturamento direto à seguradora em andamento neste serviço. Nesse caso, não é possível transferir nem compartilhar — conclua o processo ou cancele-o.',
  jobTransferBlockRegionTitle: 'Região diferente',
  jobTransferBlockRegionBody:
    'Este arquivo vem da região {from}; este dispositivo trabalha em {to}. Os valores mudariam de regra de arredondamento — por isso a importação está bloqueada.',
  jobTransferBlockCurrencyTitle: 'Moeda de faturamento diferente',
  jobTransferBlockCurrencyBody:
    'O remetente fatura danos de granizo nesta tabela de preços em moeda diferente da deste dispositivo. Ao salvar pela primeira vez, o serviço mudaria de moeda e de arredondamento — por isso a importação está bloqueada. Ajuste a configuração «Moeda de faturamento das tabelas suíças».',
  jobTransferBlockSelfTitle: 'Este é o seu próprio arquivo de transferência',
  jobTransferBlockSelfBody:
    'Você mesmo criou este arquivo. Para recuperar o serviço, use «Desfazer transferência» no menu ⋮ da linha — uma importação criaria uma segunda cópia com novo número.',
  jobTransferBlockDuplicateTitle: 'Já importado',
  jobTransferBlockDuplicateBody: 'Esta transferência já foi importada como {nr}.',
  jobTransferBlockVersionTitle: 'É necessária uma versão mais nova do programa',
  jobTransferBlockVersionBody:
    'Este arquivo foi criado com uma versão mais nova do Zelvano. Atualize o programa.',
  jobTransferWarnRental:
    'Há um contrato de aluguel em aberto para este serviço ({nr}). Ele NÃO é transferido e fica com você.',
  jobTransferWarnAlready:
    'Este serviço já foi transferido ou compartilhado. Uma nova exportação substitui a chave salva — a anterior já está preenchida abaixo.',
  jobTransferWarnSameJob:
    'Você já tem um serviço para este veículo e este cliente ({nr}). Verifique se este é realmente um segundo serviço.',
  jobTransferConfirmTitle: 'Arquivo entregue?',
  jobTransferConfirmBody:
    'O arquivo foi de fato salvo ou enviado? O serviço passará agora para «Transferido» e ficará bloqueado.',
  jobTransferConfirmYes: 'Sim, entregue',
  jobTransferPlainEmailTitle: 'Enviar sem criptografia?',
  jobTransferPlainEmailBody:
    'O arquivo contém nome e endereço do cliente e todo o dano, e vai por e-mail sem criptografia. Em vez disso, você pode abrir «Criptografar arquivo» e enviar a chave separadamente.',
  jobTransferPlainEmailYes: 'Enviar mesmo assim',
  jobTransferCustomerTitle: 'Cliente',
  jobTransferCustomerLink: 'Vincular a um cliente existente',
  jobTransferCustomerMaybe: 'Será que é este cliente?',
  jobTransferCustomerSpellingNote: 'grafia diferente',
  jobTransferCustomerSimilarNote: 'nome semelhante — verifique',
  jobTransferCustomerAmbiguous: 'vários clientes com este nome — verifique',
  jobTransferCustomerCreate: 'Cadastrar como novo cliente',
  jobTransferCustomerNone: 'Importar sem cliente',
  jobTransferCustomerNoneHint: 'Atribua mais tarde no serviço.',
  jobTransferRevertConfirm:
    'O serviço será liberado novamente e poderá ser editado e faturado aqui. Certifique-se de que a outra oficina NÃO o assumiu — caso contrário, haverá duas faturas para o mesmo reparo.',
  jobTransferRevertDone: 'Transferência desfeita — o serviço está liberado novamente.',
  jobTransferRevertSharedConfirm:
    'A marcação «Compartilhado» será removida. O serviço nunca esteve bloqueado e não muda — mas verifique se a oficina parceira realmente não recebeu o arquivo.',
  jobTransferRevertSharedDone: 'Compartilhamento desfeito — a marcação foi removida.',
  auditTransferredOutFull: 'Serviço transferido por completo',
  auditTransferredOutShared: 'Serviço compartilhado com parceiro',
  auditTransferredIn: 'Serviço assumido',
  timelineEventTransferredOut: 'Serviço transferido',
  timelineEventTransferredIn: 'Serviço assumido',
  timelineEventTransferReverted: 'Transferência desfeita',
  jobPackageExportMissingAttachments:
    'Pacote criado — {n} anexo(s) não puderam ser lidos (sem acesso à pasta do serviço).',
  jobPackageExportWithWarnings: 'Pacote criado — veja as observações em README.txt no ZIP.',
  jobPackageExportFailed: 'A exportação falhou.',
  jobPackageReadmeTitle: 'Zelvano — Pacote do serviço',
  jobPackageReadmeCreated: 'Criado em',
  jobPackageReadmeReport: 'Nº do relatório',
  jobPackageReadmeCustomer: 'Cliente',
  jobPackageReadmeVehicle: 'Veículo',
  jobPackageReadmePlate: 'Placa',
  jobPackageReadmeVin: 'Nº do chassi',
  jobPackageReadmeDate: 'Data',
  jobPackageReadmeStatus: 'Status',
  jobPackageReadmeRegion: 'Região',
  jobPackageReadmeContents: 'Conteúdo',
  jobPackageReadmeNotes: 'Observações',
  jobPackageReadmePhotos: 'Fotos',
  jobPackageReadmeAttachments: 'Anexos',
  jobPackageReadmeHistory: 'Registros de atividade',
  jobPackageReadmeAttachmentsMissing:
    '{n} anexo(s) não puderam ser lidos (sem acesso à pasta do serviço ou arquivo não encontrado).',
  jobPackageReadmeChainValid: 'Cadeia de hash verificada',
  jobPackageReadmeChainInvalid: 'Cadeia de hash inválida a partir do registro {id}',
  jobPackageReadmePdfFallback: 'Falha na conversão para PDF — HTML anexado',
  jobPackageReadmeReportFailed: 'Não foi possível gerar o relatório',
  jobPackageReadmeGenerated: 'Criado com o Zelvano',
  subStateZugewiesen: 'atribuído',
  subStateInArbeit: 'em andamento',
  subStateOffen: 'não pago',
  subStateBezahlt: 'pago',
  subStateStorniert: 'cancelado',
}
