/*
 * Supplies the Brazilian-style Portuguese wording for work passed between a contracting party and
 * a subcontracted workshop: dialogs, buttons, toasts, e-mail subjects and bodies, audit entries
 * and timeline labels. It is one flat object of constant strings with no logic, so choosing a text
 * and filling in its braces is left to whoever reads the key. The German object of the same name
 * sets the shape, and a key has to exist there as well as here. Because that import is type-only,
 * it is erased on compilation and loads no German text at run time.
 */
import type { receiving as german } from '../de/receiving'

/**
 * The annotation makes the compiler reject a missing or extra key, but it can't see inside the
 * strings, so a lost or misspelt placeholder still compiles. Braces here are ordinary characters,
 * not template literals, and their names are case-sensitive: {auftraggeber} and
 * {AuftraggeberCompany} are different markers. With old 100, new 80 and currency EUR,
 * subCorrectionStornoReason ends in "remuneração 100 → 80 EUR". Where "%" already follows
 * {vatRate}, the value must be a bare number. Audit texts ending in "a" or "de", such as
 * auditSubImported, carry no placeholder and need the name put after them. Keep \n\n in the
 * customer e-mail body, as it separates the paragraphs.
 */
export const receiving: typeof german = {
  externBilledModalTitle: 'Marcar como faturado',
  externBilledModalText:
    'O relatório é marcado como faturado sem fatura no aplicativo — ex.: porque foi cobrado em uma fatura manual ou externamente. O motivo é salvo no histórico.',
  externBilledReasonLabel: 'Motivo',
  externBilledReasonPlaceholder: 'ex.: fatura manual MR-12 — veículo dividido 50/50 com parceiro',
  externBilledConfirm: 'Marcar',
  subForwardModalTitle: 'Encaminhar a outro subcontratado',
  subForwardModalBody:
    'O serviço de {auftraggeber} será encaminhado a outra oficina. Ela assume o relatório e cobra diretamente do contratante; o seu relatório será arquivado.',
  subForwardRecipientTitle: 'Destinatário',
  subForwardModeContact: 'Dos contatos',
  subForwardModeManual: 'Informar manualmente',
  subForwardPickContact: 'Escolher subcontratado…',
  subForwardManualCompany: 'Empresa',
  subForwardManualEmail: 'E-mail',
  subForwardSaveContact: 'Salvar como contato',
  subForwardSaveContactHint:
    'A chave de criptografia é salva — o próximo encaminhamento a esta oficina leva um clique.',
  subForwardNotifyAuftraggeber: 'Avisar {auftraggeber}',
  subForwardNotifyAuftraggeberHint:
    'Após o envio, abre-se um segundo e-mail ao contratante, avisando sobre o encaminhamento (sem arquivo anexo).',
  subForwardEncryptedAufHint:
    'A sua conexão com o contratante é criptografada. A chave NÃO é repassada — no início, a nova oficina envia ao contratante sem criptografia, até que os dois configurem uma chave própria.',
  subForwardNoEmailHint:
    'Este contato não tem endereço de e-mail — só é possível baixar o arquivo.',
  subForwardFileOut:
    'O arquivo foi realmente salvo ou enviado? O relatório é arquivado agora e passa a pertencer a {sub}.',
  subForwardDownloadBtn: 'Baixar arquivo',
  subForwardSendBtn: 'Enviar por e-mail',
  subSendFailed: 'Falha no envio',
  subSendOriginatedRapportAndInvoice: 'Informar contratante e enviar fatura',
  subSendRapportToCustomer: 'Enviar relatório ao cliente',
  subSendDeviationAndInvoice: 'Enviar divergência e fatura',
  subSendInvoiceNoDeviation: 'Sem divergência — enviar fatura',
  subPermNoCustomerContactSub: 'Sem contato com o cliente — o contratante informa o cliente',
  subPermNoCustomerContactSubShort: 'O contratante informa o cliente',
  subBaseNetShort: 'valor líquido',
  subAuftragModalTitle: 'Serviço subcontratado',
  subCompleteJob: 'Finalizar serviço',
  subChangeNoteRequired: 'Descreva o que foi alterado (obrigatório).',
  subChangeNotePlaceholder: 'ex.: encontrado mais um amassado no teto, mais 3 AW',
  subInvoiceCreated: 'Fatura criada',
  subDownloadCompletion: 'Baixar',
  subCustomerNotifiedBadge: 'Cliente informado',
  subAuftraggeberNotifiedBadge: 'Contratante informado',
  subCustomerNotYetNotifiedBadge: 'Cliente ainda não informado',
  subAuftraggeberNotYetNotifiedBadge: 'Contratante ainda não informado',
  subResendInvoiceToAuftraggeber: 'Enviar fatura ao contratante novamente',
  subResendInvoiceTooltip:
    'Caso o e-mail não tenha chegado — a fatura existente é reutilizada, sem novo documento.',
  subCloseModal: 'Fechar',
  subAfterDiscount: 'após desconto',
  subForwardedFromLine: 'Encaminhado por {sub}',
  subForwardedToLine: 'Encaminhado a {sub}',
  subAgreedAmountManualHint:
    'O modelo de remuneração do contratante não resulta em valor para este serviço. Informe o valor combinado com o contratante — ele é usado na fatura e no demonstrativo e enviado ao contratante com o relatório.',
  subAgreedAmountSave: 'Aplicar valor',
  subAgreedTerms: 'Condições combinadas',
  subInformParties: 'Informar contratante e cliente',
  subInformAuftraggeber: 'Informar contratante',
  subInformAuftraggeberTooltip:
    'Enviar relatório + .zvx ao contratante — a fatura segue depois, na finalização do serviço.',
  subForwardActiveHint: 'Este relatório foi encaminhado a {sub} e arquivado.',
  subForwardRevokeBtn: 'Desfazer encaminhamento',
  subForwardUnarchivedWarn:
    'O relatório não está mais arquivado, mas o encaminhamento continua ativo — ações financeiras pedem confirmação.',
  subForwardOpenBtn: 'Encaminhar a outro subcontratado',
  subForwardBlockedImported:
    'Só relatórios próprios (criados para o contratante) podem ser encaminhados — este foi atribuído a você.',
  subForwardBlockedInvoiced: 'Já faturado — não é mais possível encaminhar.',
  subForwardBlockedChained:
    'Este serviço já foi encaminhado a você — não é possível encaminhá-lo de novo.',
  aufRateCaptureTitle: 'Informar tarifas do contratante',
  aufRateCaptureBody:
    'Ainda não há tarifas para este contratante. Informe-as uma única vez — o relatório é calculado com elas.',
  aufDetailsChanged: 'Os dados do contratante mudaram',
  aufFieldCurrent: 'Atual',
  aufFieldNew: 'Novo',
  aufAcceptChanges: 'Atualizar',
  aufIgnoreChanges: 'Ignorar',
  aufRegionMismatchWarning:
    'A região {auftraggeberRegion} é diferente da sua região {userRegion}. O relatório é calculado com as tarifas do contratante ({currency}, {vatRate} % de IVA).',
  aufRegionMismatchTitle: 'Região diferente',
  aufRegionMismatchBody:
    'Este relatório é calculado com as tarifas de {company} (região {region}, {currency}, {vatRate} % de IVA), não com as suas configurações (região {userRegion}). Continuar?',
  vdRate: 'Pré-repuxo (VD)',
  awRateShortLabel: 'Valor AW',
  ansatzDemontageHint:
    'Valor da hora para desmontagem/montagem em relatórios de granizo. Em branco = igual ao valor da hora PDR. Vale só para novos relatórios – os existentes mantêm o seu valor.',
  fortfahren: 'Continuar',
  pricingUnitPerHour: 'por hora (h)',
  pricingUnitPerAw: 'por AW (legado)',
  subNoAuftraggeberEmail: 'Nenhum endereço de e-mail cadastrado para o contratante.',
  subInvoiceAttachFailed: 'Não foi possível criar o PDF da fatura — envio interrompido.',
  subChangesLabel: 'Alterações',
  subStepCustomer: 'Cliente',
  subStepAuftraggeber: 'Contratante',
  subSkipCustomer: 'Pular cliente',
  subNoCustomerEmail: 'Cliente sem e-mail — apenas o contratante será informado.',
  subNotASubRapport: 'Não é um serviço subcontratado',
  subFertigmeldungEmailSubject: 'Serviço finalizado',
  subFertigmeldungEmailBody:
    'O serviço foi finalizado conforme combinado, sem divergência. Segue em anexo o arquivo do aviso de conclusão para o seu controle.',
  subCustomerEmailOnBehalfOf: 'em nome de {AuftraggeberCompany}',
  subCompletionEmailSubject: 'Aviso de divergência',
  subCompletionEmailBody: 'Segue em anexo o aviso de divergência do serviço finalizado.',
  subCompletionUpdatedOn: 'Relatório atualizado',
  subOriginatedEmailSubject: 'Relatório de serviço',
  subOriginatedEmailBody:
    'Seguem em anexo o relatório de serviço (PDF) e o arquivo de serviço (.zvx) para importação no Zelvano.',
  subOriginatedInvoiceEmailBody:
    'O serviço está finalizado. Seguem em anexo a fatura, o relatório de serviço (PDF) e o arquivo de serviço (.zvx) para importação no Zelvano.',
  subOriginatedCustomerEmailSubject:
    'Serviço de {AuftraggeberCompany} — relatório de serviço {RapportNr}',
  subOriginatedCustomerEmailBody:
    'Olá, {CustomerSalutation},\n\nMeu nome é {SubContact}. Em nome de {AuftraggeberCompany}, farei o reparo planejado no seu veículo.\n\nSegue em anexo o relatório de serviço com os trabalhos previstos. Em caso de dúvidas ou para agendar um horário, fale diretamente comigo.',
  auditAuftraggeberInformed: 'Contratante informado',
  auditDeviationResent: 'Aviso de divergência enviado novamente a',
  auditCustomerNotified: 'Cliente informado por e-mail',
  auditDeletedFinal: 'excluído definitivamente',
  auditDeletedDraft: 'excluído (rascunho)',
  auditModified: 'alterado',
  auditInvoiceCreatedForSub: 'Fatura criada para serviço subcontratado a',
  versicherung: 'Seguradora',
  pdfGenFailed: 'Não foi possível criar o PDF',
  customerGenericSalutation: 'prezado(a) cliente',
  emailSendFailedRetry: 'Não foi possível abrir o e-mail — tente novamente.',
  totalExcl: 'Total',
  subAttachRemembered: '«O cliente recebe» salvo para este cliente',
  subDelegationReceivedAudit: 'Atribuição recebida',
  subDelegationReceivedToast:
    'Serviço recebido de {company} — crie um novo relatório para este contratante; o cliente já está nos contatos.',
  subJobImported: 'Serviço subcontratado importado com sucesso',
  subJobRenumbered: 'Aqui consta como {number}, porque {original} já está atribuído.',
  subPrefixCollisionToast:
    'Conflito de prefixo: {company} já usa {proposed}. Novo prefixo: {assigned}.',
  subTermsUpdateReceivedToast:
    'Condições de {company} aplicadas — valem para novos relatórios. Os relatórios existentes mantêm as condições combinadas.',
  subTermsUpdateReceivedAudit: 'Condições atualizadas',
  subReceivedDelegationDismissConfirm:
    'Remover o serviço da lista? O cliente permanece nos contatos. Um novo relatório para este contratante usará as últimas condições recebidas.',
  subReceivedDelegationDismissAudit: 'Serviço recebido removido',
  subJobUpdatedToast: 'Atualização do serviço aplicada — o relatório {number} foi atualizado.',
  subResendForwarded:
    'O relatório {number} foi encaminhado a {sub} — a atualização não pode ser aplicada aqui.',
  subResendArchived: 'O relatório correspondente está arquivado — desarquive-o e importe novamente',
  subCreateRapportBlocked:
    'Novos relatórios não permitidos — este contratante não concedeu permissão a você',
  auditAufCustomerRevived: 'Cliente do contratante reexibido',
  auditDeviationReceived: 'Aviso de divergência recebido',
  auditRapportModified: 'Relatório alterado',
  auditRapportUnchanged: 'sem alterações',
  auditForwardTermsSet: 'Remuneração informada na importação',
  auditForwardRevoked: 'Encaminhamento desfeito',
  auditCorrectionImported: 'Correção do contratante aplicada',
  auditArchivedOnForward: 'Arquivado automaticamente (encaminhamento)',
  auditSubAgreedAmountSet: 'Valor combinado registrado',
  auditSubOriginatedImported: 'Relatório do subcontratado importado',
  auditSubOriginatedOverwritten: 'Relatório do subcontratado atualizado',
  auditSubCustomerNotified: 'O subcontratado informou o cliente',
  auditSubImported: 'Serviço subcontratado importado de',
  auditSubForwarded: 'Encaminhado a outro subcontratado',
  auditSubForwardImported: 'Serviço encaminhado importado',
  auditSubJobUpdated: 'Atualização do serviço aplicada',
  subKeyChangedTitle: 'Chave de criptografia alterada',
  subKeyChangedMessage:
    'A chave de criptografia de {partner} mudou. Usar a nova chave? Aceite somente se você espera essa mudança.',
  subKeyChangedConfirm: 'Usar nova chave',
  subKeyChangedCancel: 'Manter chave antiga',
  subOriginatedImportToast: 'Relatório do subcontratado importado',
  subOriginatedOverwriteToast: 'Relatório do subcontratado atualizado',
  subOriginatedSubChangedWhilePaid:
    'O relatório {number} está marcado como pago a {sub} — remova a marcação de pago e importe novamente.',
  subCompletionImported: 'Aviso de conclusão importado',
  subCompletionImportedModified: 'Aviso de divergência importado — o relatório foi alterado',
  subCompletionAmbiguousSub:
    'Aviso de conclusão sem correspondência: há vários subcontratados atribuídos a este número de relatório e o remetente não corresponde claramente a nenhum. Verifique as atribuições na janela Gerenciar.',
  subCompletionNoAssignment:
    'Aviso de conclusão de {number} sem correspondência: nenhuma atribuição encontrada. Atribua novamente o serviço ao subcontratado e importe o ficheiro outra vez.',
  subForwardFromSelf:
    'Este encaminhamento é de um serviço cujo contratante é você mesmo — o arquivo se destina a outra oficina.',
  subForwardInvalidFile: 'Arquivo de encaminhamento incompleto — solicite-o novamente.',
  subForwardNoRateSnapshot:
    'Encaminhamento impossível — não há tarifas salvas para este contratante.',
  subForwardUpdatedToast: 'Serviço encaminhado atualizado.',
  subForwardImportedToast: 'Serviço recebido de {sub} — a cobrança é feita a {auftraggeber}.',
  subForwardSentToast: 'Serviço {number} encaminhado a {sub} — o relatório foi arquivado.',
  subForwardRevokedToast: 'Encaminhamento desfeito — o relatório está ativo novamente.',
  subForwardEmailSubject: 'Encaminhamento de serviço',
  subForwardEmailBody:
    'Segue em anexo o encaminhamento do serviço {number} de {auftraggeber}. Importe o arquivo .zvx anexo no Zelvano — você assume o relatório e cobra diretamente do contratante.',
  subForwardNotifySubject: 'Serviço {number} — encaminhado a {sub}',
  subForwardNotifyBody:
    'O serviço {number} ({vehicle}) passa a ser executado por {sub}. A oficina assume o relatório e cobra diretamente de você.',
  subForwardSoftBlockTitle: 'O relatório foi encaminhado',
  subForwardSoftBlockMessage:
    'Este relatório foi encaminhado a {sub} — o serviço agora pertence a essa oficina. Continuar mesmo assim? (O correto seria «Desfazer encaminhamento» na janela do serviço subcontratado.)',
  subForwardSoftBlockConfirm: 'Continuar mesmo assim',
  subCorrectionNoMatch: 'Nenhum relatório correspondente a esta correção foi encontrado',
  subCorrectionArchived:
    'O relatório correspondente está arquivado — desarquive-o e importe novamente',
  subCorrectionStaleRead: 'O relatório mudou nesse meio-tempo — importe novamente.',
  subCorrectionStornoReason: 'Correção do contratante — remuneração {old} → {new} {currency}',
  subReportStornoReason: 'Relatório alterado — remuneração {old} → {new} {currency}',
  subReplaceInvoiceAndSend: 'Substituir a fatura e enviar',
  subBillChangedMeanwhile:
    'O relatório ou a fatura mudou entretanto. Verifique novamente os valores.',
  subBillOutdated:
    'A fatura {number} indica {old} para {report}. O relatório foi alterado depois e dá {new}. Em «Serviço subcontratado» vê o que pode fazer.',
  subSendOldBill: 'Enviar a fatura antiga',
  subCorrectionReplacementFailed:
    'Não foi possível criar a fatura substituta automaticamente — verifique a fatura manualmente (cancelamento/nota de crédito).',
  subCorrectionImportedToast: 'Correção aplicada — o relatório {number} foi atualizado.',
  subCorrectionUnchangedToast: 'Correção aplicada — nenhuma alteração de conteúdo.',
  errorSaving: 'Erro ao salvar',
  timelineEventCustomerNotified: 'Cliente informado',
  timelineEventSubForwarded: 'Encaminhado a outro subcontratado',
  timelineEventSubForwardImported: 'Serviço encaminhado importado',
  timelineEventForwardTermsSet: 'Remuneração informada',
  timelineEventForwardRevoked: 'Encaminhamento desfeito',
  timelineEventCorrectionSent: 'Correção enviada ao subcontratado',
  timelineEventCorrectionImported: 'Correção aplicada',
}
