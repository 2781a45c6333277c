import type { claims as german } from '../de/claims'

export const claims: typeof german = {
  abtretungNichtGefunden: 'Cessão de crédito não encontrada',
  abtretungInsurerLabel: 'Seguradora',
  abtretungSignedNote: 'Registrada digitalmente e assinada no local em',
  abtretungEditWarning:
    'A cessão de crédito já foi assinada. Ao editá-la, a assinatura perde a validade e precisa ser feita novamente.',
  abtretungEditConfirm: 'Editar e apagar assinatura',
  abtretungLocked: 'Esta cessão de crédito já foi enviada e não pode mais ser editada.',
  abtretungDeleteConfirm: 'Excluir a cessão de crédito {number}?',
  abtretungEmailHint: 'Os documentos do sinistro são enviados para lá.',
  abtretungDeleted: 'Cessão de crédito excluída.',
  abtretungSaved: 'Cessão de crédito salva.',
  abtretungPdfDownload: 'Baixar PDF',
  abtretungSignerName: 'Nome completo',
  abtretungSignerNamePlaceholder: 'Nome Sobrenome',
  abtretungSignerNameHint: 'Aparece no PDF abaixo da assinatura, para deixar claro quem assinou.',
  abtretungConsentText:
    'Eu, {Kundenname}, cedo pela presente à {Firma} os meus direitos decorrentes do sinistro (nº do sinistro {SchadenNr}) perante a {Versicherung}. A {Firma} fica autorizada a cobrar os custos de reparo no valor de {Betrag} diretamente da seguradora.',
  abtretungConsentPara1:
    'Pela presente, cedo os meus direitos ao reembolso dos custos de reparo decorrentes do sinistro acima, perante a seguradora, à seguinte oficina:',
  abtretungConsentPara2:
    'A oficina fica autorizada a cobrar os custos de reparo diretamente da seguradora. Se a seguradora não assumir os custos ou assumi-los apenas em parte, o proprietário do veículo continua obrigado a pagar o valor em aberto.',
  statusErstellt: 'Criada',
  statusVersendet: 'Enviada',
  abtretungserklaerung: 'Cessão de crédito',
  abtretungserklaerungTitle: 'Cessão de crédito',
  versicherungsnehmer: 'Segurado',
  versicherungsgesellschaft: 'Seguradora',
  versicherungsadresse: 'Endereço da seguradora',
  schadensdatum: 'Data do dano',
  reparaturdatum: 'Data do reparo',
  unterschrift: 'Assinatura',
  unterschriftDesVersicherungsnehmers: 'Assinatura do segurado',
  erstellenUndUnterschreiben: 'Criar e assinar',
  speichernUndUnterschreiben: 'Salvar e assinar',
  ortDatum: 'Local, data',
  fahrgestellNr: 'Nº do chassi',
  addressPlaceholder: 'Rua, CEP cidade',
  auditUpdated: 'atualizado',
  customerApprovalTitle: 'Confirmação do cliente',
  customerApprovalConfirm: 'Confirmar',
  customerApprovalAmountUntaxed: 'Valor aprovado',
  customerApprovalAmountLabel: 'Valor aprovado (incl. IVA)',
  customerApprovalSignatureLabel: 'Assinatura do cliente',
  customerApprovalConsentText: 'Confirmo que o orçamento está correto e autorizo o reparo.',
  customerApprovalDownload: 'Baixar PDF',
  customerApprovalSendEmail: 'Enviar por e-mail',
  customerApprovalSavedNotice: 'Confirmação do cliente salva. Baixe o PDF ou envie-o por e-mail.',
  customerApprovalReSign: 'Confirmar novamente',
  customerApprovalReSignWarningTitle: 'Deseja registrar uma nova assinatura?',
  customerApprovalReSignReassurance:
    'A confirmação atual (nome, data, assinatura) permanece completa no histórico. A nova confirmação é salva adicionalmente.',
  customerApprovalReSignConfirm: 'Pedir nova assinatura',
  customerApprovalReSignHint:
    'Renovar a confirmação (substitui a assinatura ativa; a anterior fica no histórico)',
  currentApprovalLabel: 'Confirmação atual',
  printedNameHint: 'Aparece no PDF abaixo da assinatura, para deixar claro quem assinou.',
  signedDateLabel: 'Data',
  placeAndDateLabel: 'Local, data',
  signatureRequired: 'A assinatura é obrigatória.',
  approvedOn: 'Confirmado em',
  approvedVersionLabel: 'Versão confirmada',
  changedAfterApprovalNotice:
    'Este documento foi alterado após a confirmação do cliente. Recomendamos uma nova confirmação.',
  auditCustomerApproved: 'confirmado pelo cliente',
  auditCustomerReApproved: 'confirmado novamente pelo cliente',
  deckblattBetreffPrefix: 'Assunto:',
  deckblattDateLabel: 'Data:',
  deckblattSalutation: 'Prezados senhores,',
  deckblattBodyIntroTemplate:
    'Segue em anexo o relatório de serviço {invoiceNr} referente ao segurado:',
  deckblattBodyIntroTemplateMr:
    'Segue em anexo o relatório de serviço {invoiceNr} referente ao segurado:',
  deckblattBodyIntroTemplateMrs:
    'Segue em anexo o relatório de serviço {invoiceNr} referente à segurada:',
  deckblattClosing:
    'Esperamos ter atendido à sua solicitação e permanecemos à disposição para qualquer dúvida.',
  deckblattSignOff: 'Atenciosamente',
  deckblattCheckboxLabel: 'Criar folha de rosto para a seguradora',
  deckblatt: 'Folha de rosto',
  deckblattFilenamePrefix: 'Folha-de-rosto',
  insuranceOfficeSelectLabel: 'Unidade / filial',
  insuranceHeadOffice: 'Matriz',
  insuranceAnhaengeGesendet: 'Anexos enviados',
  insuranceNoAddress: 'Nenhum endereço cadastrado para a seguradora',
  insuranceNoEmail: 'Nenhum endereço de e-mail cadastrado para a seguradora',
  insuranceEmailSubjectDefault: 'Aviso de sinistro {SchadenNr} – {Fahrzeug}',
  insuranceEmailBodyDefault:
    'Prezados senhores,\n\nSeguem em anexo o relatório de serviço {RapportNr} e a cessão de crédito referentes ao sinistro acima.\n\nAtenciosamente\n{FirmaName}',
  insuranceEmailBodyUnassigned:
    'Prezados senhores,\n\nSegue em anexo o relatório de serviço {RapportNr} referente ao sinistro acima.\n\nAtenciosamente\n{FirmaName}',
  insuranceVatModeLabel: 'Tratamento do IVA',
  insuranceVatModePrivate: 'Particular / sem dedução do IVA',
  insuranceVatModeCompanyFullDeduction: 'Empresa com dedução integral do IVA',
  insuranceVatModePrivateHint:
    'A seguradora paga o valor bruto menos a franquia. O cliente paga a franquia.',
  insuranceVatModeCompanyHint:
    'A seguradora paga o valor líquido menos a franquia. O cliente paga a franquia mais o IVA integral (recuperável pela dedução do IVA).',
  insuranceKopieMissingEmail: 'Nenhum endereço de e-mail cadastrado para o cliente.',
  insuranceKopieEmailSubject: 'Cópia: fatura {invoiceNr} — {customerName}',
  insuranceKopieEmailBody:
    'Prezado(a) {customerSalutationName},\n\nPara sua informação, seguem em anexo cópias dos documentos do seu sinistro.\n\nAtenciosamente\n{userName}\n{userCompany}',
  insuranceKundeKopieRapport: 'Cópia do relatório',
  insuranceKundeKopieRechnung: 'Cópia da fatura para a seguradora',
  insuranceKundeRealRechnung: 'Fatura (franquia)',
  insuranceDiscountWarningTitle: 'Atenção – desconto no relatório',
  insuranceDiscountWarningBody:
    '{rapportNr} tem um desconto de {pct} % ({amount}).\n\nPara o faturamento direto à seguradora, o desconto é removido do relatório.',
  insuranceDiscountWarningConfirm: 'Remover desconto e continuar',
  insuranceDiscountWarningCancel: 'Cancelar',
  resetWorkflowConfirmTitle: 'Redefinir o faturamento direto à seguradora?',
  resetWorkflowDone: 'Faturamento direto à seguradora redefinido',
  resetWorkflowDiscount: 'O desconto de {pct} % continua removido do relatório.',
  resetWorkflowConfirmBody:
    'O processo com a seguradora será removido deste serviço (incl. franquia). A cessão de crédito e eventuais faturas são mantidas. Continuar?',
  resetWorkflowBlockedInvoices:
    'Cancele primeiro a(s) fatura(s) criada(s); depois você pode redefinir o processo.',
  customerCopyEmailSubject: 'Cópia dos seus documentos — {customerName}',
  customerCopyEmailBody:
    'Prezados senhores,\n\nSegue em anexo uma cópia dos documentos do seu serviço.\n\nAtenciosamente\n{userCompany}',
  splitRechnung: 'Fatura dividida',
  splitRechnungErstellen: 'Criar fatura dividida',
  splitInvoicesCreated: 'Faturas divididas criadas',
  rechnungVersicherung: 'Fatura para a seguradora',
  rechnungKunde: 'Fatura para o cliente (franquia)',
  rechnungErstellen: 'Criar fatura',
  kundeZahltSelbstbehalt: 'O cliente paga a franquia',
  kundeZahltNichts: 'O cliente não paga nada',
  kundeZahlt: 'O cliente paga',
  werkstattUebernimmtTeilweise: '{company} assume uma parte',
  werkstattUebernimmtVollstaendig: '{company} assume tudo',
  werkstatt: 'Oficina',
  werkstattKulanz: 'Cortesia de {company}',
  versicherungsfall: 'Sinistro',
  abtretungFormerInsurer:
    'Assinada para {angaben}. Para {versicherung} é necessária uma nova assinatura.',
  abtretungEmpfehlung: 'Recomendado: assinada antes do envio',
  erneutSenden: 'Enviar novamente',
  kontrolltotal: 'Total de controle',
  keinSelbstbehalt: 'Sem franquia — apenas fatura para a seguradora',
  prozent: 'Percentual',
  festbetrag: 'Valor fixo',
  invoiceNachStep3Hint: 'A fatura só fica disponível depois de criada (etapa 3).',
  kopieRechnungNachStep4Hint:
    'A cópia da fatura para a seguradora só fica disponível depois que a fatura for criada (etapa 3).',
  versicherungsrechnung: 'Fatura para a seguradora',
  hagelschadenLabel: 'Dano de granizo',
  dokumenteVersenden: 'Enviar documentos',
  sektionVersicherung: 'Para a seguradora',
  sektionKunde: 'Para o cliente',
  anVersicherungSenden: 'Enviar à seguradora',
  anKundeSenden: 'Enviar ao cliente',
  autoCompleteHint: 'O serviço passa automaticamente para «Concluído» quando a fatura é criada',
  insuranceRentalPayerLabel: 'Quem paga o carro de aluguel?',
  insuranceRentalPayerInsurance: 'Seguradora',
  insuranceRentalPayerCustomer: 'Cliente',
  insuranceRentalPayerNone: 'Não faturar junto',
  insuranceRentalContractLine:
    'Contrato de aluguel {nummer} — {fahrzeug}, {tage} dias ({periode}) · {betrag}',
  insuranceRentalContractLineOne:
    'Contrato de aluguel {nummer} — {fahrzeug}, {tage} dia ({periode}) · {betrag}',
  insuranceRentalPickerLabel: 'Contrato de aluguel',
  insuranceRentalOpenEndedHint:
    'Registre primeiro a devolução — então se sabe quanto custa o veículo.',
  insuranceRentalAlreadyBilledHint: 'Já faturado',
  insuranceRentalCurrencyMismatchHint: 'Moeda diferente — fature separadamente',
  insuranceRentalVatRateMismatchHint: 'Alíquota de IVA diferente — fature separadamente',
  insuranceRentalVatExemptHint:
    'Serviço isento de IVA — fature o contrato de aluguel separadamente',
  insuranceRentalPendingSplitHint:
    'Bloqueado por rascunhos de fatura dividida — escolha abaixo «Descartar rascunhos».',
  insuranceRentalDraftPendingHint:
    'Um rascunho de fatura se refere a este contrato de aluguel — veja a aba Faturas.',
  insuranceRentalMoreContractsHint: 'Fature os demais contratos de aluguel separadamente.',
  insuranceRentalSeedCashHint:
    'Conforme o contrato de aluguel, já pago em dinheiro ou de outra forma — padrão: não faturar junto.',
  insuranceRentalCashOverrideHint:
    'Conforme o contrato de aluguel, já pago em dinheiro ou de outra forma — verifique se não haverá cobrança em dobro.',
  insuranceRentalPreviewDavon: 'sendo carro reserva ({nummer})',
  insuranceRentalKontrolltotalSuffix: '(incl. carro reserva)',
  insuranceRentalBilledSummary:
    'Carro reserva (contrato de aluguel {nummer}) faturado: {zahler}, {betrag}',
  insuranceRentalNotBilledSummary: 'Carro reserva: não faturado junto',
  insuranceRentalNotBilledYetHint:
    'Contrato de aluguel ainda não faturado — fature-o separadamente.',
  insuranceRentalForeignInvoiceWarning:
    'O contrato de aluguel foi faturado separadamente — verifique os valores.',
  insuranceRentalSnapshotMismatchWarning:
    'O contrato de aluguel foi alterado após o faturamento — verifique os valores.',
  insuranceRentalParkSurchargeConfirm:
    'O relatório já contém um acréscimo de carro reserva ({zuschlag}). Faturar junto o contrato de aluguel {nummer} ({betrag}) mesmo assim?',
  insuranceRentalStalePickConfirm:
    'O contrato de aluguel {nummer} não é mais a seleção mais recente. Continuar com este contrato mesmo assim?',
  insuranceRentalDiscardDrafts: 'Descartar rascunhos',
  insuranceRentalDiscardDraftsConfirm:
    'Descartar definitivamente os dois rascunhos de fatura dividida? Nenhum número de fatura foi atribuído ainda.',
  insuranceRentalProbeError:
    'Não foi possível verificar os contratos de aluguel — abra a janela novamente.',
  insuranceRentalBilledSummarySplit:
    'Carro reserva (contrato de aluguel {nummer}) {gesamt} faturado: seguradora {netto} (líquido), cliente {mwst} ({steuer})',
  insuranceRentalReasonBilledByReceipt:
    'Já faturado por recibo — para a fatura dividida, cancele primeiro o recibo.',
  rentalInvoiceInsuranceAgreed:
    'Foi combinado que a seguradora paga o carro reserva. Esta fatura vai para o locatário.',
  rentalInvoiceParkSurchargeWarning:
    'Observação: o dano de estacionamento correspondente já contém um acréscimo de carro reserva. Verifique se não haverá cobrança em dobro.',
  auditSplitDraftsDiscarded: 'Rascunhos de fatura dividida descartados',
  color: 'Cor',
  insurance: 'Seguradora',
  schadenNr: 'Nº do sinistro',
  drucken: 'Imprimir',
  fahrzeug: 'Veículo',
  insuranceBilledAs: 'Na fatura {nummer} consta: {angaben}',
  insuranceLockedHint:
    'A franquia e o tratamento do IVA ficam como foram faturados. Para alterá-los, cancele primeiro as faturas.',
  insuranceDiscountStays:
    'O desconto em {rapportNr} não pode ser removido aqui, porque esta versão não conhece a tarifa. Atualize o Zelvano.',
  receiptInsuranceHint:
    'Seguro direto: {versicherung} deve pagar {betrag} deste valor. Com este recibo, o cliente paga tudo.',
  insuranceNotNamed: 'O serviço não indica nenhuma seguradora.',
  insuranceHalfMissing:
    '{betrag} não estão faturados: uma das duas faturas falta ou está cancelada. Remova também a outra para faturar de novo.',
  invoiceInsuranceHint:
    'Seguro direto: {versicherung} deve pagar {betrag} deste valor. Com esta fatura, o cliente paga tudo.',
  insuranceDeductibleLimit:
    'A franquia deve ser inferior a {limit}; caso contrário, não resta nada para a seguradora pagar.',
  selbstbehalt: 'Franquia',
  dokumente: 'Documentos',
  preparing: 'Preparando...',
  gesendet: 'Enviado',
  erstellt: 'Criado',
  abtretung: 'Cessão de crédito',
  erstellen: 'Criar',
  anzeigen: 'Ver',
  netto: 'Líquido',
  rapport: 'Relatório',
  loading: 'Carregando...',
  errorGeneric: 'Ocorreu um erro.',
  errorPrintJob: 'Erro ao imprimir',
  nurRechnung: 'Só a fatura',
}
