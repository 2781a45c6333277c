/*
 * Holds the Portuguese texts for the invoice life cycle: drafting, issuing and numbering,
 * payments, credit notes, cancellation, write-offs, rental contracts billed along with a job, and
 * the audit entries that record these steps. The table contains only strings, some of them whole
 * messages and others fragments meant to be joined with a number, a reason or another text. Its
 * keys follow the German table through a type-only import, so adding or removing a key there has
 * to be matched here before the code type-checks. Several messages state business rules, for
 * instance that a draft can't be credited, so their wording has to change along with the rule.
 */
import type { invoicing as german } from '../de/invoicing'

/**
 * Slot names are part of the contract and aren't uniform: {number} and {nummer}, {amount} and
 * {betrag} both occur, so copy them per key. Lower-case rental skip reasons have no full stop
 * because they fit a {grund} slot: contract 7 with the currency reason reads "O contrato de
 * aluguel 7 não será faturado automaticamente: moeda diferente." The leading spaces in
 * rentalAutoBilledToastSuffix and rentalAutoBillExtraHint separate them from preceding text;
 * trimming them would run the words together. The recalculation warning is one sentence in two
 * halves, with room for the invoice between. In gapFillFallbackToast, {freed} is the lost number
 * and {number} the one used.
 */
export const invoicing: typeof german = {
  cannotCreditDraft: 'Um rascunho não pode ser creditado — emita primeiro a fatura.',
  cannotCreditCancelled: 'Faturas canceladas não podem ser creditadas.',
  paymentCarriedOver: 'O pagamento de {amount} agora vale para a nova fatura.',
  paymentOfCancelled:
    'A fatura {nummer} foi cancelada nesse meio-tempo. Registre o pagamento na nova fatura.',
  paymentNotCarriedOver:
    'Foram recebidos {amount} por {nummer}. A nova fatura está em outra moeda e não conta este pagamento.',
  paymentReturned: 'Devolvido',
  paymentReturnedTooMuch:
    'Nesse dia podem ter sido devolvidos no máximo {amount}: não havia entrado mais.',
  paymentReturnedSince:
    'Em {nummer}, parte deste pagamento foi devolvida ou passou para outra fatura desde então. Remova ali primeiro o lançamento com o sinal de menos.',
  paymentReturnedByCredit:
    'A nota de crédito {nummer} está marcada como «Paga». Cancele-a primeiro.',
  paymentDayAhead: 'A data de pagamento está mais de uma semana no futuro.',
  payInvoicesNotOpen: 'Nem todas as faturas selecionadas estão em aberto.',
  payInvoicesQuestion: 'Registrar {count} faturas no total de {amount} como pagas hoje?',
  waitingPayment: '{amount} a devolver ou a faturar de novo',
  waitingPayments: 'Crédito',
  waitingPaymentsTooltip: 'Recebido por faturas canceladas: a devolver ou a faturar de novo',
  paymentOfOtherPayer:
    'Foram recebidos {amount} por {nummer}. A nova fatura vai para outro pagador e não conta este pagamento.',
  draftBadge: 'Rascunho',
  invoiceNoJobsSelected: 'Selecione pelo menos um serviço.',
  invoicePrefix: 'Prefixo da fatura',
  invoiceAlreadyInvoicedJobs: 'Alguns dos serviços selecionados já foram faturados.',
  invoiceAnother: 'Outra fatura',
  invoiceSameCustomerRequired: 'A fatura coletiva só é possível para serviços do mesmo cliente.',
  invoiceMixedVatBlocked:
    'Estes serviços têm alíquotas diferentes ({saetze}) e não podem ser reunidos em uma fatura coletiva. Fature-os separadamente.',
  invoiceMixedCurrencyBlocked:
    'Estes serviços são faturados em moedas diferentes ({waehrungen}) e não podem ser reunidos em uma fatura coletiva. Fature-os separadamente.',
  invoiceNumberAdvancedToast: 'Número de fatura {number} atribuído.',
  invoiceRecalcWarning: 'Atenção: a fatura vinculada',
  invoiceRecalcWarningSuffix: 'já foi enviada.',
  invoiceRecalcBlockedCredited:
    'A fatura vinculada {number} NÃO foi atualizada automaticamente: ela foi creditada. Cancele-a e crie uma nova.',
  invoiceRecalcBlockedSplitSub:
    'A fatura vinculada {number} NÃO foi atualizada automaticamente: faturas divididas com a seguradora e faturas de subcontratação não podem ser recalculadas. Cancele a fatura e crie-a novamente.',
  vatStatusTitle: 'Com ou sem IVA?',
  vatStatusNowMessage:
    '{nummer} de {betrag} não tem IVA. Hoje cobra IVA. O que deve aplicar-se agora?',
  vatStatusPastMessage:
    '{nummer} de {betrag} tem IVA. Hoje já não cobra IVA. O que deve aplicar-se agora?',
  vatStatusWithout: 'Sem IVA',
  vatStatusWith: 'Com IVA',
  invoiceDraftExistsTitle: 'A fatura já existe',
  invoiceDraftExistsMessage:
    'Já existe uma fatura para este serviço ({number}). Criar outra mesmo assim?',
  invoiceRecalcBlockedRentalVatFlip:
    'A fatura vinculada {number} NÃO foi atualizada automaticamente: a situação do IVA mudou e a fatura contém uma posição de contrato de aluguel com IVA fixado. Cancele a fatura e crie-a novamente.',
  issueSuccessToast: 'Fatura {number} emitida.',
  issueFailedToast: 'A emissão falhou — tente novamente.',
  issueOfflineWarn:
    'Número de fatura atribuído sem conexão — se você usa vários dispositivos, é melhor emitir faturas conectado.',
  issueNoVaultWarn:
    'Número de fatura atribuído — nenhuma pasta de trabalho configurada. Escolha uma pasta em Configurações → Armazenamento e clique novamente em «Emitir» para concluir.',
  issueVerifyFailedToast: 'Emissão incompleta — a verificação do número falhou. Tente novamente.',
  issueStaleVaultWarn:
    'Observação: a sincronização está inativa há algum tempo — a numeração das faturas é mais segura com conexão ativa.',
  issueBlockedQuittung: 'Já existe um recibo para este serviço — a fatura não pode ser emitida.',
  issueAlreadyInvoicedTitle: 'Serviço já faturado',
  issueAlreadyInvoicedMessage:
    'O serviço {report} já foi faturado com a fatura {number}. Emitir mesmo assim?',
  jobTransferBlockInsuranceOnJob:
    'O faturamento direto à seguradora não está disponível para serviços transferidos ou compartilhados.',
  pdfDefaultCompanyIntroText:
    'Prezados senhores,\nAgradecemos o seu pedido. Segue a fatura referente aos serviços prestados.',
  pdfManualInvoiceIntroText: 'Prezados senhores,\nAgradecemos o seu pedido.',
  pdfDefaultClosingText:
    'Pedimos que a fatura seja paga em até {Zahlungsfrist} dias. Em caso de dúvidas, estamos à sua disposição.\n\nAtenciosamente',
  pdfSubDeviationNotice: 'Observação: aviso de conclusão enviado ao contratante em {datum}.',
  pdfSubDeviationNoticeModified:
    'Observação: aviso de divergência com alterações enviado ao contratante em {datum}.',
  renumberSentBlocked:
    'Documentos já enviados não são renumerados — cancele e substitua (retificação da fatura).',
  subBatchMixedAuftraggeber:
    'Fatura coletiva impossível: os serviços subcontratados selecionados são de contratantes diferentes.',
  subBatchMixedCurrency:
    'Fatura coletiva impossível: os serviços subcontratados selecionados têm moedas diferentes.',
  subBatchMixedSelection:
    'Fatura coletiva impossível: não é possível misturar serviços subcontratados e relatórios próprios.',
  wirdGespeichert: 'Salvando...',
  zugferdRowExportInactive:
    'O XML ZUGFeRD não está disponível para este tipo de fatura. Faturas de subcontratação e faturas parciais para a seguradora envolvem partes diferentes e não podem gerar uma fatura EN 16931 válida.',
  zugferdValidationTitle: 'Exportação ZUGFeRD — dados faltando',
  gapFillTitle: 'Número de fatura livre disponível',
  gapFillBody:
    'Com a exclusão de uma fatura não enviada em {date}, o número {freed} ficou livre. Você pode fechar a lacuna na sequência ou continuar com o próximo número.',
  gapFillBodyStructural:
    'O número {freed} está faltando na sua sequência de faturas (lacuna). Você pode usá-lo para esta fatura. Atenção: se esse número já tiver sido atribuído a um cliente no passado, pode surgir um número de fatura duplicado.',
  gapFillUseFreed: 'Fechar a lacuna — usar {number}',
  gapFillUseFreedHint: 'Recomendado: a numeração das faturas fica sem lacunas.',
  gapFillUseNext: 'Usar o próximo número — {number}',
  gapFillUseNextHint:
    'O número {freed} continua livre por enquanto e será oferecido novamente mais tarde.',
  gapFillNeverAgain: 'Não oferecer mais este número',
  gapFillFallbackToast:
    'O número livre {freed} não estava mais disponível — a fatura foi emitida como {number}.',
  insuranceRentalIneligibleAbort:
    'O contrato de aluguel não pode mais ser faturado. Verifique a seleção na janela da seguradora.',
  insuranceRentalIssueBlocked:
    'O contrato de aluguel {nummer} já foi faturado. Cancele primeiro a fatura existente.',
  insuranceRentalAlreadyLinkedElsewhere:
    'O contrato de aluguel {nummer} já está vinculado à fatura {andere} — a fatura {eigene} foi emitida sem o vínculo. Verifique.',
  quittungRentalAutoBillSkippedLine:
    'O contrato de aluguel {nummer} não será faturado automaticamente: {grund}.',
  quittungRentalSkipReasonVatExempt: 'o serviço é isento de IVA',
  quittungRentalSkipReasonCurrency: 'moeda diferente',
  quittungRentalSkipReasonVatRate: 'alíquota de IVA diferente',
  quittungRentalSkipReasonAlreadyInvoiced: 'já faturado',
  quittungRentalSkipReasonBilledByReceipt: 'já quitado por recibo',
  quittungRentalSkipReasonDraftPending: 'há um rascunho de fatura',
  rentalAutoBilledToastSuffix:
    ' · Carro reserva (contrato de aluguel {nummer}, {betrag}) faturado junto. Se não for desejado: cancele a fatura (sem substituição), ajuste a forma de pagamento e crie-a novamente.',
  rentalAutoBillExtraHint: ' Fature separadamente mais {count} contrato(s) de aluguel.',
  rentalAutoBillOpenEndedWarning:
    'O contrato de aluguel {nummer} ainda está aberto (sem data final) e NÃO foi faturado junto. Encerre o contrato e fature-o separadamente.',
  rentalAutoBillBatchHint:
    'Faturas coletivas não incluem contratos de aluguel automaticamente — fature separadamente {count} contrato(s) de aluguel.',
  rentalAutoBillParkSurchargeSkipped:
    'O contrato de aluguel {nummer} NÃO foi faturado junto: o relatório já contém um acréscimo de carro reserva (haveria cobrança em dobro). Fature-o separadamente.',
  rentalAutoBillDroppedIneligible:
    'O contrato de aluguel {nummer} NÃO foi faturado junto: {grund}. Fature-o separadamente.',
  rentalAutoAddedIssueBlocked:
    'O contrato de aluguel {nummer} já foi faturado de outra forma. Exclua este rascunho e crie a fatura novamente — o carro reserva não será mais incluído.',
  abbrechen: 'Cancelar',
  cancellationReasonPlaceholder: 'ex.: posições erradas, cliente errado, lançamento duplicado...',
  confirmCancellation: 'Confirmar cancelamento',
  dokumentStornieren: 'Cancelar documento',
  ersatzrechnungErstellen: 'Criar fatura substituta',
  gutschriftStornieren: 'Cancelar nota de crédito',
  gutschriftFuer: 'Criar nota de crédito para a fatura {nummer}?',
  gutschriftBetragUngueltig: 'Informe um valor válido.',
  gutschriftBetragMax: 'Valor máximo: {max}',
  gutschriftBetragMax2: 'máx.',
  creditReasonPlaceholder: 'ex.: correção, reclamação, serviço não prestado...',
  gutschriftGrund: 'Motivo da nota de crédito',
  gutschriftGrundPflicht: 'Informe o motivo.',
  creditReasonTold: 'O cliente pode ler este texto.',
  quittungStornieren: 'Cancelar recibo',
  rechnungStornieren: 'Cancelar fatura',
  rentalStornieren: 'Cancelar contrato de aluguel',
  replacementInvoiceHint:
    'Uma nova fatura com as mesmas posições será criada e poderá ser editada.',
  stornoBestaetigung:
    'Deseja realmente cancelar a fatura {nummer}? Esta ação não pode ser desfeita.',
  stornoBestaetigungGutschrift:
    'Deseja realmente cancelar a nota de crédito {nummer}? Esta ação não pode ser desfeita.',
  stornoMitGutschrift:
    'A nota de crédito de {betrag} também é cancelada. A nova fatura volta a cobrar o valor total.',
  stornoBestaetigungDokument:
    'Deseja realmente cancelar o documento {nummer}? O documento é mantido e pode ser restaurado pelo menu ⋮.',
  stornoBestaetigungQuittung:
    'Deseja realmente cancelar o recibo {nummer}? O relatório voltará para «Concluído».',
  stornoBestaetigungRental:
    'Deseja realmente cancelar o contrato de aluguel {nummer}? O contrato é mantido para consulta.',
  stornogrundPflicht: 'Informe o motivo do cancelamento.',
  teilgutschrift: 'Nota de crédito parcial',
  teilgutschriftZeile: 'Crédito parcial',
  teilstornoZeile: 'Cancelamento parcial',
  billingEmail: 'E-mail de faturamento',
  calendarTooltip: 'Calendário',
  customerAbnNumber: 'Número ABN do cliente',
  datePlaceholder: 'DD.MM.AAAA',
  emailPlatzhalterHint: 'Campos disponíveis',
  manualInvoiceTitle: 'Criar fatura manual',
  manualInvoiceNumberPreview: 'Nº {nummer}',
  manualInvoiceCustomerFromBook: 'Dos contatos',
  manualInvoiceLineItems: 'Posições',
  manualInvoiceAddRow: 'Adicionar linha',
  manualInvoiceRemoveRow: 'Remover linha',
  manualInvoiceColDatum: 'Data',
  manualInvoiceColBeschreibung: 'Descrição',
  manualInvoiceColMenge: 'Quantidade',
  manualInvoiceColPreis: 'Preço unitário',
  manualInvoiceColTotal: 'Total',
  manualInvoicePlaceholderDescription: 'ex.: ferramentas, prestação de serviço…',
  manualInvoiceCurrency: 'Moeda',
  manualInvoiceIntroText: 'Texto de introdução',
  manualInvoiceClosingText: 'Texto final',
  manualInvoicePlaceholderInsert: 'Inserir campo',
  manualInvoiceDamageTypeLabel: 'Tipo',
  manualInvoiceDamageTypeHint:
    'Identifica a fatura como dano de granizo ou de estacionamento (etiqueta + filtro de tipo). Aparece no PDF somente se «Mostrar tipo de dano» estiver ativado em Documentos.',
  manualInvoiceSubmit: 'Criar fatura',
  manualInvoiceReverseChargeHint:
    'Reverse charge: o IVA não é cobrado (B2B na UE com nº de IVA válido).',
  manualInvoiceReverseChargeTip:
    'Dica: para o reverse charge (sem IVA), é preciso informar o nº de IVA do cliente empresarial da UE.',
  manualInvoiceCustomerName: 'Nome e sobrenome',
  manualInvoiceOutOfScopeHint:
    'Serviço fora do âmbito do IVA (§3a Abs. 2 UStG): o IVA não é cobrado (exportação para clientes empresariais fora da UE).',
  manualInvoiceEditTitle: 'Editar fatura manual',
  manualInvoiceUpdate: 'Salvar alterações',
  manualInvoiceErrorNoCustomer: 'Cliente obrigatório (empresa ou nome).',
  manualInvoiceErrorNoLines: 'É necessária pelo menos uma linha com descrição e valor positivo.',
  manualInvoiceErrorNegative:
    'O total é inferior a zero. O que é devolvido ao cliente pertence a uma nota de crédito.',
  replaceOtherVersionTitle: 'Substituir a outra versão?',
  replaceOtherVersionAction: 'Salvar minha versão',
  replaceOtherInvoiceQuestion:
    'Outro dispositivo ou outra janela alterou esta fatura nesse meio-tempo. Usar a sua versão? A outra continua no histórico.',
  manualInvoiceErrorCreate: 'Erro ao criar a fatura manual',
  manualInvoiceAuditLabel: 'Fatura manual',
  manualInvoiceOutOfScopeHintGeneric:
    'Serviço fora do âmbito do IVA: o IVA não é cobrado (exportação para clientes empresariais fora da UE).',
  manualInvoiceOnlyManualEditable: 'Só faturas manuais podem ser editadas desta forma.',
  manualInvoiceEditLocked: 'A fatura já foi enviada — não é possível editá-la.',
  mwstExkl: 'sem',
  noResults: 'Nenhum cliente encontrado',
  phRechnungNr: 'Número da fatura',
  phKunde: 'Nome do cliente',
  phDatum: 'Data atual',
  phBetrag: 'Valor',
  phFirmaName: 'Nome da empresa',
  phZahlungsfrist: 'Prazo de pagamento (dias)',
  rechnungsdatum: 'Data da fatura',
  invoiceDamageTypeHagel: 'Dano de granizo',
  invoiceDamageTypePark: 'Dano de estacionamento',
  invoiceCategoryLabel: 'Categoria',
  invoiceCategoryPlaceholder: 'ex.: carro reserva, estética automotiva …',
  invoiceCategoryRenameConfirm:
    'Renomear a categoria «{old}» para «{new}»? {count} fatura(s) serão ajustadas.',
  invoiceCategoryRenameMergeConfirm:
    '«{new}» já existe — as categorias serão unidas. {count} fatura(s) serão ajustadas.',
  invoiceCategoryChangeTitle: 'Alterar categoria',
  invoiceCategoryChangeHint:
    'Apenas a etiqueta na lista de faturas — não aparece no PDF nem nas análises.',
  invoiceCategoryChangeClear: 'Remover categoria',
  invoiceTypeMix: 'Misto',
  invoiceTypeManual: 'Manual',
  invoiceCategoryGroupLabel: 'Categorias',
  manualChfNoteLabel: 'Nota (opcional)',
  manualChfNotePlaceholder: 'ex.: extrato bancário 12.03.2026, câmbio 0.94',
  manualChfClear: 'Remover lançamento',
  paymentReceivedTitle: 'Registrar pagamento',
  paymentReceivedIntro:
    'Informe o valor efetivamente recebido. Em faturas para a seguradora: o valor conforme o demonstrativo da seguradora.',
  paymentAmountLabel: 'Valor recebido',
  paymentDateLabel: 'Data do pagamento',
  paymentNoteLabel: 'Nota (opcional)',
  paymentNotePlaceholder: 'ex.: redução da seguradora: pintura não reconhecida',
  paymentNoDifference: 'Sem diferença — valor integral recebido',
  paymentClear: 'Remover lançamento',
  writeOffTitle: 'Dar baixa no saldo',
  writeOffIntro:
    'Encerre o saldo em aberto — ex.: uma redução aceita da seguradora ou um valor incobrável. O valor da fatura não é alterado.',
  writeOffAmountLabel: 'Valor a baixar',
  writeOffAmountExceedsHint: 'O valor não pode ser maior que o saldo em aberto.',
  writeOffReasonLabel: 'Motivo',
  writeOffReasonAssessment: 'Redução aceita (laudo)',
  writeOffReasonRateCap: 'Limite do valor da hora',
  writeOffReasonBetterment: 'Depreciação (peça nova por usada)',
  writeOffReasonGoodwill: 'Cortesia comercial',
  writeOffReasonUncollectible: 'Incobrável (perda de crédito)',
  writeOffTreatmentLabel: 'Lançamento contábil',
  writeOffTreatmentCredit: 'Nota de crédito',
  writeOffTreatmentExpense: 'Baixa / perda de crédito',
  writeOffVatNoteCredit: 'Reduz a fatura incl. {tax}.',
  writeOffVatNoteExpense: 'Lançado como despesa; {tax} não é recuperado.',
  writeOffReversed: 'Baixa desfeita',
  auditInvoiceCategoryChanged: 'Categoria alterada',
  auditInvoiceDamageTypeChanged: 'Tipo alterado',
  auditPaymentRecorded: 'Pagamento recebido',
  auditPaymentCleared: 'Pagamento removido',
  auditCreated: 'criado',
  auditEdited: 'editado',
  auditContextInvoiced: 'faturado',
  auditReplacementCreated: 'Fatura substituta criada',
  auditReplacesFor: 'para',
  auditReplacesStorniert: 'cancelado',
  auditManualLocalAmountRemoved: 'Lançamento em {currency} removido',
  auditManualLocalAmount: 'Lançamento manual em {currency}',
  auditJobs: 'serviços',
  auditCredited: 'creditado',
  auditCreditNote: 'Nota de crédito',
  auditSplitInvoice: 'Fatura dividida',
  auditInsuranceInvoice: 'Fatura para a seguradora',
  auditInsurance: 'Seguradora',
  auditCustomer: 'Cliente',
  auditSubInvoice: 'Fatura de subcontratação',
  auditInvoiceNotFound: 'Fatura não encontrada.',
  auditSplitInvoiceError: 'Erro ao criar a fatura dividida',
  auditSubInvoiceError: 'Erro ao criar a fatura de subcontratação',
  auditSubAgreedPercentSet: 'Percentual combinado registrado',
  auditShortfallWrittenOff: 'Saldo baixado',
  auditIssued: 'emitido',
  auditMietvertragAutoBilled: 'Contrato de aluguel faturado automaticamente',
  auditMietvertragAutoBillSkipped: 'Contrato de aluguel não faturado automaticamente',
  duplicateRenumberedAudit: 'Fatura duplicada renumerada',
  saving: '...',
  keineKundenGefunden: 'Nenhum cliente encontrado',
  invoiceChangedSince: 'A fatura foi alterada nesse meio-tempo. Verifique-a novamente.',
  invoiceMissingData: 'Na fatura ainda falta:',
  invoiceJobCancelled: '{nummer} está cancelado. Restaure-o antes de o faturar.',
  remindCustomer: 'Lembrar',
  creditedInvoiceKeepsJob:
    'A fatura foi creditada. O serviço só pode ser faturado de novo depois que ela for cancelada.',
  invoiceDeleteCredited:
    'A nota de crédito {number} pertence a esta fatura. Cancele primeiro a nota de crédito.',
  auditJob: 'serviço',
  invoiceTableDeducted: 'Deduções',
  invoiceTableDeductedTooltip: 'Notas de crédito e baixas',
  linkedInvoiceStays:
    'A fatura {nummer} foi creditada ou dividida e fica como está, mesmo que o valor do serviço mude.',
  invoiceChangedAfterSend: 'A fatura {number} foi ajustada. O cliente ainda tem a anterior.',
  principalBillStays:
    'A fatura {nummer} ao contratante fica como está até a substituir em «Serviço subcontratado».',
}
