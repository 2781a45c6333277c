/*
 * Holds the Portuguese help text for the settings: eight articles running from a tour of the tabs
 * through numbering, invoice layout, technicians, francs for hail work and updates to support and
 * privacy. They form one object literal passed through `translateSection` and exported as
 * `settings`, typed against the German section, which is imported as a type only. Articles point
 * to other help topics by id, as `{article:analytics-team}` and `{section:data}` do, and to
 * screens by label tokens such as `{settings.nav.team}`, so those names are references and not
 * wording to translate.
 */
import { translateSection } from '../articleTexts'
import type { settings as german } from '../de/settings'

/**
 * In tokens with a visible part only the last piece is Portuguese: `{link:privacyMail:e-mail}` and
 * `{green:Verde}` keep the key and translate the rest. `{figure:backupsBeforeUpdates}` appears
 * twice in one sentence, so the full backups and those without photos state the same count. The
 * team article gives pay as AW × hourly rate × share, with 10 AW to the hour: 20 AW at 60 per hour
 * and 50 % is 2 × 60 × 0.5 = 60. An empty share means 100 % in the second list but only a dash in
 * the first, so the two explanations can't be merged.
 */
export const settings = translateSection<typeof german>()({
  title: 'Configurações',
  articles: {
    'settings-overview': {
      title: 'Onde você configura o quê',
      search:
        'configurações definições ajustes engrenagem opções ajustar alterar salvar não salva onde encontro aba pesquisa região país idioma dados da empresa endereço logotipo iva imposto valor da hora prazo de pagamento banco iban tabela de preços carro de aluguel time equipe aplicativo armazenamento suporte',
      content: [
        {
          text: 'No canto superior direito, a engrenagem {icon:settings} abre as configurações. À esquerda, você escolhe a aba; à direita, altera algo. Só fica salvo quando você clica embaixo em **{save}**.',
        },
        {
          facts: [
            [
              '{settings.nav.betrieb}',
              'Região e idioma, dados da empresa, valores da hora, o logotipo e uma imagem para a fatura.',
            ],
            [
              '{settings.nav.finanzen}',
              'Imposto, prazos, dados bancários, fatura eletrônica e as exportações para a contabilidade.',
            ],
            [
              '{settings.nav.hagelschaden}',
              'As tabelas de preços que você oferece, a dedução para o pré-repuxo (VD) e as peças que o próprio cliente desmonta e monta.',
            ],
            [
              '{settings.nav.parkschaden}',
              'As formas de calcular que você oferece e os valores delas.',
            ],
            [
              '{settings.nav.mietfahrzeug}',
              'Os seus carros reserva, franquias, serviços e condições de aluguel. Essa aba só existe em países com contratos de aluguel.',
            ],
            [
              '{settings.nav.dokumente}',
              'Números, nomes de arquivo, os textos da fatura e o que ela mostra a mais.',
            ],
            [
              '{settings.nav.email}',
              'Caixa de e-mail, remetente, assinatura e modelos. Aqui você também testa a conexão.',
            ],
            [
              '{settings.nav.team}',
              'Técnicos, a remuneração deles e o trabalho com subcontratados.',
            ],
            [
              '{settings.nav.anwendung}',
              'Qualidade das fotos, fotos do celular, leitor de documentos do veículo e exibição.',
            ],
            [
              '{settings.nav.speicher}',
              'Pasta de trabalho, dispositivos, sincronização, backups, espaço, acervo de PDFs e por quanto tempo o registro é mantido. Bem embaixo, você exclui todos os dados.',
            ],
            ['{settings.nav.support}', 'Atualizações, diagnóstico e o contato com o suporte.'],
          ],
        },
        {
          tip: 'Não sabe em qual aba está uma coisa? Digite uma palavra no alto, em **{settings.search}**, por exemplo «logotipo».',
        },
        { note: 'Como salvar os seus dados está no capítulo «{section:data}».' },
      ],
    },
    'settings-numbering': {
      title: 'Definir números e nomes de arquivo',
      search:
        'número numeração sequência número do documento número da fatura número do relatório prefixo sigla próximo número alterar aumentar começar do zero ano novo número errado nome do arquivo nome do pdf marcadores outro programa continuar contagem',
      content: [
        {
          text: 'Cada documento recebe sozinho o próximo número. Com o que ele começa e de onde ele continua, você define em _{settings} › {settings.nav.dokumente} › {numberingSettings}_.',
        },
        { heading: 'Com o que um número começa' },
        {
          facts: [
            ['{numberingGroupKvHagel}', '{figure:hailEstimatePrefix}'],
            ['{numberingGroupKvPark}', '{figure:parkingEstimatePrefix}'],
            ['{numberingGroupRapportHagel}', '{figure:hailReportPrefix}'],
            ['{numberingGroupRapportPark}', '{figure:parkingReportPrefix}'],
            ['{numberingGroupQuittung}', '{figure:receiptPrefix}'],
            ['{numberingGroupRechnung}', '{figure:invoicePrefix}'],
            [
              '{numberingGroupGutschrift}',
              '{figure:creditNotePrefixCH} na Suíça, {figure:creditNotePrefixEU} nos países do euro',
            ],
            ['{numberingGroupAbtretung}', '{figure:assignmentPrefix}'],
          ],
        },
        {
          note: 'Se quiser, digite outra coisa em **{praefixLabel}**. Na Austrália, são usuais prefixos em inglês ({figure:australianPrefixes}); só a fatura também começa lá com {figure:invoicePrefix}. Com um prefixo novo, o Zelvano volta a contar a partir de 1.',
        },
        { heading: 'Definir você mesmo o próximo número {new:4.26}' },
        {
          text: 'Você precisa disso, por exemplo, se trabalhava antes com outro programa.',
        },
        {
          steps: [
            'Digite o número em **{naechsteNr}** e saia do campo.',
            'Leia o que aparece abaixo, em **{vorschau}**: é assim que o próximo documento vai se chamar de fato.',
            'Clique em **{save}**. A partir de agora, todos os dispositivos com a mesma pasta de trabalho continuam a contar dali.',
          ],
        },
        {
          note: 'Um número já usado não volta, a não ser que você mande preencher as lacunas das faturas com **{offerExistingInvoiceGapsLabel}**. Se o seu número for baixo demais, o Zelvano usa o próximo livre acima dele; a pré-visualização o mostra. Notas de crédito têm um prefixo próprio e uma contagem própria.',
        },
        { heading: 'Como se chamam os PDFs' },
        {
          text: 'Em **{filenameTemplateTitle}**, você define como os arquivos da pasta de trabalho se chamam, em separado para relatórios e faturas. O Zelvano preenche os marcadores `{Nr}`, `{Fahrzeug}`, `{Kennzeichen}`, `{Kunde}` e `{Datum}`. Abaixo você já vê um exemplo, e **{zuruecksetzen}** traz de volta o nome padrão.',
        },
        {
          warning:
            'Escolha os prefixos antes do primeiro documento. Uma alteração posterior só vale para novos documentos, e você fica com duas sequências lado a lado.',
        },
      ],
    },
    'settings-invoice-layout': {
      title: 'O que a fatura pode mostrar a mais',
      search:
        'personalizar fatura aparência layout ajustar linha de detalhes placa número do serviço número do chassi vin tipo de dano centro de custo detalhes do cálculo discriminar preço detalhar cliente não entende a fatura desconto do cliente mostrar desconto bruto selo de qualidade certificado publicidade propaganda imagem canto inferior direito',
      content: [
        {
          text: 'Cinco informações você ativa quando precisa delas. Quatro ficam em _{settings} › {settings.nav.dokumente} › {invoiceRowDetailTemplateTitle}_; a imagem, em _{settings} › {settings.nav.betrieb}_.',
        },
        { heading: 'Placa e número do serviço' },
        {
          text: '**{invoiceRowDetailEnabledLabel}** coloca uma linha pequena abaixo de cada veículo. Se faltar a placa, aparece ali o final do número do chassi; dados vazios ficam de fora. Você pode reescrever a linha, com os marcadores `{Kennzeichen}` e `{AuftragsNr}`.',
        },
        { heading: 'Tipo de dano' },
        {
          text: '**{invoiceShowDamageTypeLabel}** escreve abaixo do centro de custo do que se tratava: dano de granizo, dano de estacionamento ou os dois.',
        },
        { heading: 'Como se forma o preço {new:4.27}' },
        {
          text: '**{invoiceRowFiguresLabel}** mostra abaixo de cada veículo como o valor dele é composto:',
        },
        {
          list: [
            'os AW do reparo dos amassados e da desmontagem/montagem',
            'os valores fixos do veículo na lista AW alemã ou a preparação na tabela austríaca',
            'valor da hora, material de consumo e, por último, o desconto do cliente',
          ],
        },
        {
          text: 'Juntos, eles dão o valor da linha. O que um relatório não contém fica de fora. Para faturas a contratantes, há uma opção própria, **{invoiceRowFiguresSubLabel}**.',
        },
        { heading: 'O desconto do cliente {new:4.27}' },
        {
          text: '**{invoiceShowDiscountLabel}** mostra abaixo de cada veículo o valor antes do desconto e o desconto com a porcentagem. Assim, quem conhece o relatório para a seguradora também se orienta. O valor cobrado, o total, o imposto e a seção de pagamento QR não mudam. Se a fatura já mostra como o preço se forma, o desconto só aparece ali.',
        },
        { heading: 'Um selo ou publicidade' },
        {
          text: 'Em **{certImageTitle}**, carregue uma imagem em JPG ou PNG. Ela aparece no canto inferior direito da fatura. Com o controle deslizante, você a aumenta ou diminui; no início, ela tem no máximo 100 pixels de altura. **{invoicePreview}** mostra a fatura pronta.',
        },
        {
          warning:
            'Faturas a seguradoras e notas de crédito nunca trazem detalhes de preço nem descontos; faturas a contratantes nunca trazem um desconto do cliente. Uma fatura emitida mantém os seus números.',
        },
      ],
    },
    'settings-team': {
      title: 'Cadastrar técnicos e a remuneração deles',
      search:
        'técnico técnicos funcionário empregado novo funcionário time equipe cadastrar martelinho de ouro pdr salário remuneração porcentagem comissão valor da hora desmontagem/montagem desmontagem cliente desmonta estrela padrão subcontratado ativar',
      content: [
        {
          text: 'Cadastre cada pessoa uma vez em _{settings} › {settings.nav.team}_. No serviço, você a escolhe então com um clique.',
        },
        { heading: 'As duas listas' },
        {
          facts: [
            [
              '{technikerliste}',
              'Quem repara os amassados. **{technikerPayoutPctLabel}** é a parte do valor do serviço que ele recebe, sem imposto. Digite 100 se ele recebe tudo; com o campo vazio, as análises mostram só um traço.',
            ],
            [
              '{demontageTechnikerliste}',
              'Quem desmonta e monta peças. Muitas vezes é o próprio cliente, por isso ele já está na lista. Aqui, além da parte, há um valor da hora. A remuneração é AW × valor da hora × parte; 10 AW são uma hora. Uma parte vazia significa 100 %.',
            ],
          ],
        },
        {
          text: 'Com a estrela {icon:standard}, você define uma pessoa da segunda lista como padrão. Ela aparece no PDF quando ninguém foi escolhido no serviço.',
        },
        { heading: '{subcontractorEnabledLabel}' },
        {
          text: 'Ligue-o se você passa serviços adiante ou os recebe de outras empresas. Só então existem a aba nos contatos, a atribuição e as ordens de serviço. Um **{subDefaultAwRateLabel}** já aparece depois em cada nova atribuição.',
        },
        {
          tip: 'Quanto alguém ganhou no último mês, você vê em {analytics}. Mais sobre isso: «{article:analytics-team}».',
        },
      ],
    },
    'settings-swiss-hail-currency': {
      title: 'Cobrar danos de granizo em francos',
      search:
        'franco francos chf euro eur tabela suíça vffs zurique trabalhar na suíça granizo fronteira empresa alemã empresa austríaca moeda de faturamento moeda mudar trocar fatura coletiva impossível',
      content: [
        {
          text: 'Uma empresa da Alemanha, da Áustria, da Bélgica, dos Países Baixos ou da Itália pode registrar e cobrar em francos serviços com uma tabela suíça de granizo. São elas {figure:vffs} e {figure:zurich}.',
        },
        {
          text: 'Para isso, escolha os francos (CHF) em _{settings} › {settings.nav.hagelschaden}_, em **{swissHailCurrencyLabel}**. Todas as outras tabelas continuam em euros. Na Suíça e na Austrália, essa configuração não existe.',
        },
        {
          facts: [
            [
              'Valor da hora',
              'O seu **{ansatzAusbeulLabel}** vale nesses serviços como valor em francos; nada é convertido. Se precisar de outro, informe-o no cliente ou no serviço.',
            ],
            [
              'Valor fixo ou manual',
              'Serviços sem número de amassados também seguem a tabela escolhida.',
            ],
            [
              'Serviços existentes',
              'Eles mudam de moeda assim que você os salva de novo. A volta ao euro funciona do mesmo jeito.',
            ],
            [
              '{awListProfileName} {new:4.27}',
              'É sempre cobrada em euros, também por uma empresa suíça. As tabelas {austrianProfileLabel} e {upexProfileName} ficam na moeda da sua empresa.',
            ],
            ['Documentos enviados', 'Faturas e relatórios já enviados mantêm a moeda deles.'],
          ],
        },
        {
          tip: 'Uma fatura só tem uma moeda. Se você escolher juntos serviços em francos e em euros, o Zelvano diz que não pode fazer com eles uma fatura coletiva.',
        },
      ],
    },
    'settings-update-check': {
      title: 'Atualizar o Zelvano',
      search:
        'atualização atualizar update nova versão baixar descarregar instalar reiniciar apk tablet permissão novidades qual versão tenho sem internet bloqueado atualização falha backup antes da atualização travou parado demora muito pular onedrive pasta downloads',
      content: [
        {
          text: 'Quando há uma nova versão, aparece um pequeno quadro no canto inferior direito. Nada é instalado antes de você concordar.',
        },
        { heading: 'Como atualizar' },
        {
          steps: [
            'Clique em **{updaterDownloadButton}** no quadro. Enquanto isso, você pode continuar trabalhando.',
            'Clique em **{updaterInstallButton}** assim que ele aparecer no quadro. No computador, o Zelvano se abre logo na nova versão, no ponto em que você estava. No tablet, o Android pergunta na primeira vez se o Zelvano pode instalar algo: permita.',
          ],
        },
        {
          text: 'A sua versão está em _{settings} › {settings.nav.support} › {updaterTitle}_; **{updaterCheckButton}** procura uma nova na hora. Se faltar internet ou se o endereço estiver bloqueado, nenhum quadro aparece, e você continua trabalhando como sempre.',
        },
        { heading: 'O backup antes da atualização' },
        {
          text: 'Primeiro o Zelvano salva os seus dados fora da pasta de trabalho. No computador, é a pasta `Zelvano Backups`, junto aos seus documentos.',
        },
        {
          text: '{new:4.27} Você escolhe outra pasta em _{settings} › {settings.nav.speicher} › {preUpdateBackupTitle}_. Ela só vale para este dispositivo. Se no momento não for possível salvar ali, o backup vai para a pasta padrão e, em último caso, para os downloads. O Zelvano diz então onde ele está.',
        },
        {
          text: 'Em cada pasta ficam os últimos {figure:backupsBeforeUpdates} backups completos e os últimos {figure:backupsBeforeUpdates} sem fotos, mesmo que vários dispositivos salvem ali. Nos downloads, o Zelvano nunca apaga nada. O nome do arquivo indica o dia, a hora e a versão antiga, por exemplo `2026-03-14--081500--pre-update-v4.26.63.zip`.',
        },
        {
          text: 'Se o backup completo não funcionar, é feito um sem fotos; o nome dele termina com `--daten`. Se este também não funcionar, o Zelvano pergunta se você quer atualizar mesmo assim.',
        },
        {
          text: 'Uma janela mostra há quanto tempo o backup está em execução. Se ele travar, clique em **{preUpdateBackupSkipButton}** e decida você mesmo se continua sem ele. Quase sempre o OneDrive redirecionou então a pasta padrão. Nesse caso, há um aviso na aba {settings.nav.speicher}; escolha ali uma pasta que só exista neste computador.',
        },
        {
          tip: 'Você recupera um backup no alto da janela com {icon:backup} › **{backupRestoreButton}**.',
        },
      ],
    },
    'settings-support': {
      title: 'Pedir ajuda ao suporte',
      search:
        'suporte ajuda não funciona preciso de ajuda assistência relatar problema erro lento travou fechou sozinho telefone desenvolvedor fabricante contato escrever diagnóstico relatório de diagnóstico registro log fotos órfãs script de manutenção',
      content: [
        {
          text: 'Em _{settings} › {settings.nav.support}_, você vê se algo não está certo e escreve ao suporte.',
        },
        {
          facts: [
            ['{updaterTitle}', 'A sua versão e se há uma nova.'],
            [
              '{diagnoseTitle}',
              'Versão, tipo de dispositivo, região, número de registros, pasta de trabalho com a última sincronização, espaço e fotos sem relatório. {green:Verde} significa bom, amarelo é um aviso, {red:vermelho} um erro. Um clique em um aviso leva ao lugar onde você o resolve.',
            ],
            [
              '{supportContactTitle}',
              'Abre um e-mail ao suporte, com o relatório de diagnóstico em anexo. No computador com Windows, vai junto o registro do programa dos últimos dias. Você pode alterar o assunto e o texto.',
            ],
            [
              '{supportScriptTitle}',
              'Só se o suporte enviar a você um arquivo que corrige um erro: abra-o aqui.',
            ],
          ],
        },
        {
          warning:
            'O relatório e o registro só contêm dados técnicos, por exemplo versão, espaço, tabelas, avisos e erros. Não há neles nada dos seus clientes e serviços. Escreva, portanto, de qual relatório se trata.',
        },
      ],
    },
    'settings-privacy': {
      title: 'Proteção de dados: quais direitos você tem',
      search:
        'proteção de dados privacidade lgpd rgpd gdpr lei de proteção de dados política de privacidade declaração acesso aos dados exclusão mandar excluir oposição dados pessoais direitos quem vê meus dados',
      content: [
        {
          text: 'Você pode pedir **acesso** aos seus dados pessoais, pedir a **exclusão** deles e se **opor** ao uso deles.',
        },
        { text: 'Para isso, escreva ao fabricante um {link:privacyMail:e-mail}.' },
        {
          text: 'Os seus serviços, faturas e clientes ficam nos seus dispositivos e na sua pasta de trabalho. O que o Zelvano envia, quando e para onde, está na parte de baixo da janela, em **{footerDatenschutz}**.',
        },
        {
          tip: 'A {link:privacy:declaração de privacidade completa} também está na internet.',
        },
      ],
    },
  },
})
