/*
 * Supplies the Portuguese wording for the business settings: company data, tax, numbering,
 * exports, QR and ZUGFeRD options, invoice texts and the notes saying what a changed setting
 * affects. The German object fixes the set of keys through a type-only import, while
 * CHOOSE_LANGUAGE is a real run-time import whose pt entry feeds firstRunChooseLanguage. The
 * remaining values are literals written here. Several hints describe limits and fallbacks that are
 * not enforced by this object, so editing such a sentence changes what the user reads and not how
 * the program behaves; the two have to be kept in step.
 */
import { CHOOSE_LANGUAGE } from '../chooseLanguage'
import type { settingsBusiness as german } from '../de/settingsBusiness'

/**
 * Dotted names such as 'settings.nav.email' are single flat keys, not nested objects, so they need
 * quotes here and bracket access when read directly. Markers can repeat: vatRateJobsText holds
 * {satz} twice, and a rate of 19 must reach both places, which a plain string replace would not do
 * because it stops at the first match. In invoiceRowDetailFallbackNote, {Kennzeichen} is shown to
 * the user as the name of a field, so it must stay literal. The 'settings.words.*' values are
 * comma-separated terms rather than sentences, and some deliberately keep other languages. Line
 * breaks in the pdfDefault texts split the salutation from the body.
 */
export const settingsBusiness: typeof german = {
  vatRateJobsTitle: 'Serviços com outra alíquota',
  vatRateJobsText:
    'Os novos serviços são calculados a {satz} %. Estes têm outra alíquota e ainda não foram faturados. Os marcados passam a {satz} %, com um novo total.',
  vatRateJobsOpen: 'Ainda não realizados',
  vatRateJobsDone: 'Realizados ou com data do reparo',
  vatRateJobsApply: 'Aplicar alíquota',
  vatRateJobsNone: 'Todos os serviços ainda não faturados têm esta alíquota.',
  vatRateJobsButton: 'Serviços com outra alíquota',
  'settings.nav.betrieb': 'Empresa',
  'settings.nav.finanzen': 'Finanças',
  'settings.nav.dokumente': 'Documentos',
  'settings.nav.email': 'E-mail',
  'settings.nav.team': 'Time',
  'settings.nav.anwendung': 'Aplicativo',
  'settings.nav.speicher': 'Armazenamento',
  'settings.nav.support': 'Suporte',
  'settings.nav.hagelschaden': 'Granizo',
  'settings.nav.parkschaden': 'Estacionamento',
  'settings.nav.mietfahrzeug': 'Carros de aluguel',
  languageQuickTitle: 'Idioma',
  languageQuickApp: 'Aplicativo',
  languageQuickDocs: 'PDF e e-mail',
  firstRunChooseLanguage: CHOOSE_LANGUAGE.pt,
  docLangAuto: 'Igual ao do aplicativo',
  docLangHint:
    'PDFs e e-mails para clientes são escritos neste idioma. O aplicativo continua no idioma que você definiu.',
  'settings.nav.language': 'Idioma',
  ansatzBvatLabel: 'Valor da hora AW (€/h)',
  ansatzBvatHint: 'Para a lista AW alemã. Em branco = usar o valor da hora PDR acima.',
  ansatzParkschadenHint:
    'Valor da hora para relatórios de dano de estacionamento. Em branco = usar o valor padrão.',
  ansatzParkschadenAuHint:
    'Só para relatórios de dano de estacionamento. Em branco = usar o valor padrão. A mão de obra aparece em Units (1 Unit = 6 minutos).',
  ansatzAtHint: 'Valor recomendado: 160–190 EUR/h',
  ansatzLabelEu: 'Valor da hora PDR VFFS/Zurique (EUR/h)',
  logoErsetzen: 'Substituir logotipo',
  logoFileHint: 'JPG, JPEG ou PNG — a altura máxima é definida abaixo',
  logoMaxHeightLabel: 'Altura máx. do logotipo (px)',
  logoMaxHeightHint: 'Vale para todos os documentos PDF (padrão: 100 px)',
  uploadLogo: 'Carregar logotipo',
  removeLogo: 'Remover logotipo',
  certImageTitle: 'Selo de qualidade / certificado / publicidade',
  certImageUpload: 'Carregar imagem',
  certImageReplace: 'Substituir imagem',
  certImageRemove: 'Remover imagem',
  certImageFileHint: 'JPG ou PNG — aparece no canto inferior direito das faturas',
  certImageSizeLabel: 'Tamanho na fatura',
  certImageSizeHint: 'Altura máxima em pixels (padrão: 100 px)',
  certImageUploadError: 'Não foi possível ler a imagem — escolha um arquivo JPG ou PNG válido.',
  unternehmensdaten: 'Dados da empresa',
  persoenlicheAngaben: 'Dados pessoais',
  kontakt: 'Contato',
  allgemeineAngaben: 'Dados gerais',
  inhaberPlaceholder: 'Nome do titular',
  stateLabel: 'Estado',
  invoicePreview: 'Pré-visualização da fatura',
  mehrereBetriebeTitle: 'Várias empresas',
  mehrereBetriebeDescription:
    'Administre várias empresas neste computador — cada uma com os seus próprios dados e documentos.',
  mehrereBetriebeDifferentFolderWarning:
    'Importante: escolha uma pasta de trabalho PRÓPRIA para cada empresa. Se duas empresas usarem a mesma pasta, os números de relatório e o índice de clientes entrarão em conflito.',
  mehrereBetriebeOpen: 'Abrir',
  mehrereBetriebeRemove: 'Desvincular',
  mehrereBetriebeRemoveConfirm:
    'Desvincular «{label}»? Apenas os atalhos na área de trabalho e no menu Iniciar são removidos. Os dados da empresa são mantidos por completo.',
  mehrereBetriebeErrGeneric: 'Não foi possível configurar a empresa. Tente novamente.',
  accountNameLabel: 'Nome da conta',
  accountNamePlaceholder: 'Nome do titular da conta',
  accountNumberLabel: 'Número da conta',
  datevExport: 'Exportação DATEV',
  datevExportHint: 'Configuração da exportação de lançamentos para o DATEV',
  datevExportButton: 'Exportar CSV',
  datevExportSuccess: 'Lançamentos exportados',
  datevExportEmpty: 'Nenhuma fatura para exportar.',
  datevExportSuccessOne: 'Lançamento exportado',
  datevAdviserInvalid:
    'O número do consultor tem de 4 a 7 dígitos, a partir de 1001. O seu consultor fiscal sabe qual é.',
  datevClientInvalid:
    'O número do cliente tem de 1 a 5 dígitos. O seu consultor fiscal sabe qual é.',
  datevRevenueInvalid: 'Uma conta de receitas tem de 4 a 8 dígitos.',
  datevReceivablesInvalid:
    'A conta a receber tem tantos dígitos quanto a conta de receitas, ou um a mais.',
  datevReplaces:
    'Cada arquivo contém todos os lançamentos do seu ano e substitui arquivos anteriores desse ano.',
  datevLeftOut: 'Fora do arquivo, por não estarem em euros ou não terem data',
  datevUnsent: 'Ainda não entregues e por isso fora do arquivo; o resumo do IVA já os inclui',
  datevCancelled:
    'Cancelados e por isso fora do arquivo, mas já entregues ou pagos. Se o seu consultor fiscal já os lançou, ele precisa estornar o lançamento',
  qrSlipEnabledLabel: 'Seção de pagamento QR nas faturas',
  qrSlipEnabledHint:
    'Adiciona ao final de cada fatura em CHF ou EUR uma página com a seção de pagamento QR suíça.',
  qrSlipIbanNotChWarning:
    'Um dos IBANs salvos não é da Suíça nem de Liechtenstein (CH/LI). Faturas próprias cuja seção de pagamento usaria esse IBAN são criadas sem ela — faturas QR exigem um IBAN CH ou LI.',
  qrSlipAddressIncompleteWarning:
    'Falta o CEP ou a cidade nos dados da empresa. Sem endereço completo, a seção de pagamento QR não é anexada (campos obrigatórios da fatura QR).',
  qrIbanLabel: 'QR-IBAN (opcional)',
  qrIbanHint:
    'Se houver: QR-IBAN do seu banco. Com ele é gerada uma referência QR estruturada (QRR). Em branco = IBAN normal com o número da fatura como mensagem.',
  qrIbanPlaceholder: 'CH44 3199 9123 0008 8901 2',
  qrCreditorNameLabel: 'Titular da conta (QR, opcional)',
  qrCreditorNamePlaceholder: 'Nome conforme a conta bancária',
  qrCreditorNameHint:
    'Preencha somente se a conta QR estiver em nome diferente do da sua empresa. A fatura continua mostrando o nome da empresa.',
  zugferdSectionTitle: 'ZUGFeRD / Factur-X',
  zugferdSectionHint:
    'Faturas eletrônicas estruturadas (XML) para clientes empresariais alemães conforme EN 16931.',
  zugferdEnabledLabel: 'Ativar exportação ZUGFeRD',
  zugferdEnabledHint:
    'Quando ativo, as faturas alemãs são geradas com dados XML incorporados. Pode ser definido de outra forma para cada cliente.',
  zugferdProfileLabel: 'Perfil',
  zugferdProfileHint:
    'Primeira versão: só EN 16931 para B2B. XRechnung (órgãos públicos) virá mais tarde.',
  steuerlicheAngaben: 'Dados fiscais',
  bankverbindung: 'Dados bancários',
  mwstPflichtigLabel: 'aplicável?',
  mwstPflichtigLabelAu: 'registered?',
  vatRateAu: 'GST Rate',
  nein: 'Não',
  bsbLabel: 'BSB',
  bsbHint: 'Número Bank State Branch de 6 dígitos',
  vatNumberMissingWarning:
    '«{taxLabel} aplicável?» está em «Sim», mas nenhum número de {taxLabel} foi salvo. O imposto indicado sem registro é devido mesmo assim — informe o número ou mude para «Não».',
  exportCenter: 'Central de exportação',
  exportPanelDesc: 'Exportar dados de faturas para a contabilidade',
  reminderIntervalDaysLabel: 'Intervalo de cobrança (dias)',
  reminderIntervalDaysHint:
    'Tempo até o próximo nível de cobrança após o envio de um lembrete de pagamento ou de uma cobrança',
  unbilledThresholdDaysLabel: 'Serviços não faturados — aviso após (dias)',
  unbilledThresholdDaysHint:
    'Serviços prontos sem fatura ou recibo são destacados no painel e na lista após este número de dias. 0 = imediatamente.',
  defaultLabel: 'Padrão',
  egNumber: 'ex.: 1001',
  numberingSettings: 'Configurações de numeração',
  numberingGroupKvHagel: 'Orçamento (granizo)',
  numberingGroupKvPark: 'Orçamento (estacionamento)',
  numberingGroupQuittung: 'Recibo',
  numberingGroupRechnung: 'Fatura',
  numberingGroupGutschrift: 'Nota de crédito',
  numberingGroupAbtretung: 'Cessão de crédito',
  numberingGroupRapportHagel: 'Relatório de dano de granizo',
  numberingGroupRapportPark: 'Relatório de dano de estacionamento',
  numberingGroupRapportHagelAu: 'Serviço de granizo',
  numberingGroupRapportParkAu: 'Serviço de estacionamento',
  reportForceSetTitle: 'Usar como próximo número?',
  reportForceSetBody:
    'Este número passa a ser o próximo número obrigatório em todos os dispositivos sincronizados.',
  reportForceSetBelowMaxBody:
    'Atenção: já existem documentos até {max}. Números atribuídos nunca são usados de novo — novos documentos começam no próximo número livre acima. Usar mesmo assim?',
  reportForceSetDone: 'O próximo número será aplicado a todos os dispositivos.',
  invoiceForceSetTitle: 'Usar este número de fatura?',
  invoiceForceSetBody:
    'Este número passa a ser o próximo número de fatura obrigatório em todos os dispositivos sincronizados.',
  invoiceForceSetBelowMaxBody:
    'Atenção: já existem faturas até {max}. Números já atribuídos não podem ser reutilizados — o próximo número fica sempre pelo menos um acima do maior número atribuído. Se quiser um número menor, cancele ou exclua primeiro as faturas em questão. Usar mesmo assim?',
  invoiceForceSetDone: 'O número da fatura será aplicado a todos os dispositivos.',
  naechsteGutschriftNr: 'Próxima nota de crédito nº',
  naechsteNr: 'Próximo nº',
  naechsteRechnungsnummer: 'Próximo número de fatura',
  naechsteAbtretungNr: 'Próxima cessão nº',
  invoiceNumberFormatHint: 'Com zeros à esquerda (ex.: 004 → 005, 006…) ou sem (4 → 5, 6…)',
  invoiceDbMaxHint: 'Maior nº atribuído',
  offerExistingInvoiceGapsLabel: 'Oferecer lacunas existentes na numeração',
  offerExistingInvoiceGapsHint:
    'Ao criar uma fatura, oferece para reutilização números que faltam na sequência recente – com aviso, pois um número já enviado poderia ser atribuído duas vezes.',
  praefixLabel: 'Prefixo',
  uebernehmen: 'Aplicar',
  filenameTemplateTitle: 'Modelo do nome do arquivo',
  filenameTemplateScope:
    'Vale para os PDFs na pasta de trabalho. O que você baixa ou envia por e-mail mantém o nome fixo.',
  filenameTemplateHint: 'Campos para nomes de arquivo:',
  filenameTemplateRapportLabel: 'Relatórios / orçamentos / recibos',
  filenameTemplateInvoiceLabel: 'Faturas',
  filenameKennzeichenFallback:
    'Placa: se não houver, são usados os últimos 6 caracteres do número do chassi.',
  invoiceRowDetailTemplateTitle: 'Detalhes adicionais nas linhas da fatura',
  invoiceRowDetailEnabledLabel: 'Mostrar linha de detalhes nas faturas',
  invoiceRowDetailEnabledHint:
    'Ativo por padrão em novas instalações. Quando ativado, a linha aparece nos novos PDFs de fatura.',
  invoiceRowDetailTemplateLabel: 'Modelo da linha de detalhes',
  invoiceRowDetailTemplateHint:
    'Pequena linha opcional abaixo do nome do veículo em cada linha da fatura.',
  invoiceRowDetailPreviewLabel: 'Pré-visualização:',
  invoiceRowDetailFallbackNote:
    'Campos vazios são omitidos automaticamente, com rótulo e separador. {Kennzeichen} mostra a placa — se não houver, os últimos 6 caracteres do número do chassi (VIN).',
  invoiceRowDetailPlaceholdersLabel: 'Campos:',
  invoiceShowDamageTypeLabel: 'Mostrar tipo de dano na fatura',
  invoiceShowDamageTypeHint:
    'Mostra abaixo do centro de custo o tipo de dano (granizo, estacionamento ou ambos).',
  invoiceShowDiscountLabel: 'Mostrar desconto do cliente na fatura',
  invoiceShowDiscountHint:
    'Mostra abaixo de cada linha da fatura «Bruto» e o desconto concedido ao cliente — apenas informativo: valor faturado, totais, IVA e seção de pagamento QR não mudam. Nada disso aparece em faturas para a seguradora nem em faturas de subcontratação; faturas criadas antes do fim de julho de 2026 não mudam. Se «Mostrar detalhes do cálculo» estiver ativo, as linhas aparecem lá, no bloco de detalhes.',
  invoiceRowFiguresLabel: 'Mostrar detalhes do cálculo',
  invoiceRowFiguresHint:
    'Mostra AW de PDR, AW de desmontagem/montagem, valores fixos do veículo ou preparação, valor da hora, material de consumo e desconto do cliente abaixo de cada linha da fatura — assim, o detalhamento resulta no valor da linha. Valores que o relatório não contém são omitidos; nada disso aparece em faturas para a seguradora. Para faturas de subcontratação há uma opção própria abaixo.',
  invoiceRowFiguresSubLabel: 'Detalhes do cálculo em faturas de subcontratação',
  invoiceRowFiguresSubHint:
    'Mostra abaixo da linha da fatura como a remuneração é composta — conforme o modelo de remuneração (AW × valor da hora ou base × percentual, incl. acréscimos e exclusões); o detalhamento resulta no valor da linha. Ativo por padrão em novas faturas de subcontratação; com valor fixo, não aparecem detalhes. Faturas de subcontratação criadas antes desta atualização não mudam.',
  invoiceCategoryManageTitle: 'Gerenciar categorias de faturas',
  invoiceCategoryManageHint:
    'Categorias próprias para faturas manuais. Aparecem apenas como etiqueta na lista de faturas — não no PDF nem nas análises. Novas categorias são memorizadas automaticamente ao criar uma fatura.',
  invoiceCategoryDeleteConfirm:
    'Excluir a categoria «{name}»? As faturas existentes mantêm a sua categoria.',
  invoiceCategoryColorLabel: 'Cor',
  invoiceCategoryColorDefault: 'Padrão',
  invoiceCategoryAddPlaceholder: 'Nova categoria…',
  invoiceCategoryAdd: 'Adicionar',
  invoiceIntroHint:
    'Texto de introdução completo (saudação + texto) para faturas. Em branco = padrão do sistema. As quebras de linha são mantidas no PDF.',
  invoiceIntroCompanyLabel: 'Texto de introdução – pessoas jurídicas',
  invoiceIntroMaleLabel: 'Texto de introdução – pessoa física (Sr.)',
  invoiceIntroFemaleLabel: 'Texto de introdução – pessoa física (Sra.)',
  invoiceClosingLabel: 'Texto final padrão',
  rechnungstextAnrede: 'Texto da fatura e tratamento',
  rechnungstextPdfScopeHint:
    'Estes textos aparecem nas faturas em PDF. Os modelos de e-mail são definidos separadamente em «E-mail → Modelos de e-mail».',
  pdfDefaultMaleIntroText:
    'Prezado Sr. {Nachname},\nAgradecemos o seu pedido. Segue a fatura referente aos serviços prestados.',
  pdfDefaultFemaleIntroText:
    'Prezada Sra. {Nachname},\nAgradecemos o seu pedido. Segue a fatura referente aos serviços prestados.',
  textVorlagen: 'Modelos de texto',
  vorschau: 'Pré-visualização',
  zuruecksetzen: 'Redefinir',
  platzhalterLabel: 'Campo',
  abtretungPrefixLabel: 'Prefixo da cessão de crédito',
  abtretungPara1Label: 'Texto da cessão (em cima)',
  abtretungPara2Label: 'Texto de responsabilidade (embaixo)',
  abtretungTextHint: 'Ajuste os textos da cessão de crédito. Em branco = texto padrão.',
  receiptOperatorSignatureTitle: 'Recibo — assinatura «Valor recebido»',
  receiptOperatorSignatureHint:
    'Salve aqui uma única vez a sua assinatura. Ela é inserida em cada novo recibo com a nota «Valor recebido — agradecemos».',
  receiptOperatorSignatureNameLabel: 'Nome / função (abaixo da assinatura)',
  receiptOperatorSignatureClear: 'Remover assinatura',
  orSeparator: 'ou',
  'settings.effect.newJobs': 'Vale para novos serviços. Os existentes ficam como estão.',
  'settings.effect.nextSave':
    'Vale também para serviços existentes, assim que forem salvos de novo.',
  'settings.effect.documents':
    'Vale para todos os documentos criados a partir de agora, também de serviços antigos. O que os clientes já têm não muda. O que voltar a abrir ou enviar leva a empresa, o endereço e a conta de hoje.',
  'settings.effect.nextDocument': 'Vale a partir do próximo documento deste tipo.',
  'settings.effect.statistics': 'Altera também os meses passados na análise.',
  'settings.effect.device': 'Vale apenas neste dispositivo.',
  'settings.search': 'Pesquisar nas configurações',
  'settings.unsavedCount': 'Não salvo: {n}',
  'settings.unsavedDropped': 'As suas alterações foram descartadas.',
  'settings.words.logo': 'Papel timbrado, imagem',
  'settings.words.company': 'Papel timbrado, remetente, rodapé, Suburb',
  ibanMistyped: 'Este IBAN contém um erro de digitação.',
  'settings.terms': 'Prazos',
  'settings.words.rates': 'Valor por hora, preço por hora, mão de obra',
  'settings.words.taxes': 'MwSt, USt, TVA, IVA, btw, GST, Imposto, NIF, IVA, pequena empresa',
  'settings.words.terms': 'Lembrete, vencimento, desconto',
  'settings.words.exports': 'Contabilidade, contador, devedores, declaração de IVA, Excel, CSV',
  'settings.words.einvoice': 'Fatura eletrônica, XML',
  'settings.words.swissCurrency': 'Faturar granizo em CHF, francos, euros',
  mehrereBetriebeNew: 'Nome da nova empresa',
  'settings.words.companies': 'Segunda empresa, filial, perfil',
  'settings.effect.terms':
    'O prazo de pagamento vale para novas faturas; os outros dois prazos, imediatamente.',
}
