/*
 * Supplies the Portuguese wording of the help section on recording and pricing jobs, from hail and
 * parking damage to photos, document import, scanning and keyboard entry. Each article sits under
 * an id and pairs a title and a string of search words with an ordered list of content blocks,
 * such as paragraphs, fact tables, numbered steps, notes and warnings. Braced tokens stand in the
 * prose where button labels, icons, figures and links to other articles belong, so the sentences
 * have to read correctly around them. The object passes through translateSection, typed against
 * the German section, and the result is the file's single export.
 */
import { translateSection } from '../articleTexts'
import type { estimates as german } from '../de/estimates'

/**
 * The German section is imported as a type only, so it adds no runtime import here. Calling in two
 * steps lets the type argument be written out while the second call can still infer from the
 * literal; TypeScript cannot mix both in one call. Article ids are also link targets: renaming
 * 'estimates-park' would strand {article:estimates-park} in 'estimates-forms'. Tokens are plain
 * text inside strings, so keep their spelling exact when rewording. Sizes written as digits, such
 * as 0–25 mm, must be edited by hand here, unlike values behind {figure:...}.
 */
export const estimates = translateSection<typeof german>()({
  title: 'Serviços e preços',
  articles: {
    'estimates-forms': {
      title: 'Registrar um serviço',
      search:
        'novo serviço criar registrar cadastrar abrir relatório orçamento proposta escolher cliente veículo placa matrícula seguradora número do sinistro técnico data do reparo valor da hora preço da hora mudar tabela de preços trocar qual tabela país região salvar guardar janela formulário colunas interrompido rascunho onde está meu serviço',
      content: [
        {
          text: 'Clique no alto em **{newHagelAuftrag}** ou **{newParkschadenAuftrag}**, preencha a janela e clique em **{save}**. Ao salvar pela primeira vez, o serviço recebe o seu número.',
        },
        {
          threeColumns: {
            left: 'Do que se trata',
            leftItems: 'Cliente, veículo, técnicos, documentos, fotos',
            center: '{damageInput}',
            centerItems: 'Amassados e acréscimos por peça, peças, desmontagem/montagem, nota',
            right: 'Preço, no campo azul',
            rightItems: 'Valores da hora, desconto, soma, {gesamttotal}',
            caption:
              'A janela está dividida assim. No celular, os campos ficam um abaixo do outro.',
          },
        },
        { heading: 'Os dados à esquerda' },
        {
          facts: [
            [
              '{kunde}',
              'Empresas e pessoas físicas estão nos mesmos contatos. Com **{selectFromAddressBook}**, você procura o cliente lá.',
            ],
            ['{newPrivateCustomer}', 'Com isso, você digita um cliente novo direto no serviço.'],
            [
              '{insurance}, {schadenNr}',
              'Os dois ficam nos dados do veículo. Você precisa deles mais tarde para a cessão de crédito e para o **{direktVersicherung}**.',
            ],
            [
              '{techniker}',
              'Quem repara os amassados. Você pode indicar vários. A lista deles fica nas configurações, em **{settings.nav.team}**.',
            ],
            [
              '{demontageTechniker}',
              'Quem desmonta peças e as monta de novo. Há uma lista própria para isso no mesmo lugar. Ela começa com o cliente. O nome aparece no relatório.',
            ],
            [
              '{reparaturdatumLabel}',
              'É preenchida assim que o serviço muda para **{statusInArbeit}**. Você pode alterá-la ou apagá-la. Ela aparece no relatório e em uma coluna própria da fatura. Orçamentos não têm esse campo.',
            ],
          ],
        },
        { heading: 'Quanto custa uma hora' },
        {
          text: 'O **{ansatzAusbeulLabel}** fica no campo azul abaixo dos danos. Ele vem de _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_. Para determinadas empresas, você define outro valor nos contatos.',
        },
        {
          text: 'Para a desmontagem/montagem, você pode definir um valor próprio nos mesmos lugares. {new:4.27} Se ele ficar vazio, vale o **{ansatzAusbeulLabel}**. Assim que o serviço tiver desmontagem/montagem em AW, esse valor também aparece no campo azul. Lá você o altera só para este serviço. O relatório indica então os dois.',
        },
        {
          note: 'Relatórios salvos mantêm os seus valores da hora, mesmo que você mude as configurações.',
        },
        { heading: 'Qual tabela de preços vale' },
        {
          text: 'Você escolhe a tabela em cada serviço de granizo, no canto superior esquerdo, em **{pricingTable}**. Quais aparecem lá, você define nas configurações, em **{settings.nav.hagelschaden}**. {new:4.26}',
        },
        {
          facts: [
            [
              '{region.switzerland}',
              'Todas as cinco tabelas. Novos serviços começam com {figure:vffs}. Há ainda {figure:zurich}, a {awListProfileName}, {austrianProfileLabel} e {upexProfileName}.',
            ],
            [
              '{region.germany}',
              'As mesmas tabelas. Novos serviços começam com a **{awListProfileName}**.',
            ],
            [
              '{region.austria}',
              'As mesmas tabelas. Novos serviços começam com **{austrianProfileLabel}**.',
            ],
            [
              '{region.belgium}',
              'As mesmas tabelas. Novos serviços começam com **{upexProfileName}**.',
            ],
            ['{region.netherlands}', 'Como na Alemanha.'],
            ['{region.italy}', 'Como na Alemanha.'],
            [
              '{region.australia}',
              'Nenhuma tabela, mas cinco métodos: «{article:estimates-au-hail}».',
            ],
            [
              '{settings.nav.parkschaden}',
              'Possível em todos os países e sem tabela de preços: «{article:estimates-park}».',
            ],
          ],
        },
        { heading: 'Se você for interrompido' },
        {
          text: 'Se você sair de um serviço sem salvar, ele espera no canto superior direito em **{goOnWithJob}**. Um clique traz os seus dados de volta, mesmo depois de reiniciar o programa.',
        },
        {
          tip: 'Com {icon:preview} ao lado do total geral, você vê o documento antes de salvá-lo ou enviá-lo.',
        },
        {
          tip: 'Para o mesmo cliente, o jeito mais rápido de começar o próximo serviço é pelos contatos: «{article:addressbook-customers}».',
        },
      ],
    },
    'estimates-hail': {
      title: 'Dano de granizo pela tabela suíça (VFFS, Zurique)',
      search:
        'granizo dano de granizo chuva de pedra vffs zurique tabela suíça contar amassados mossas pequeno médio grande classe de tamanho grade peça acréscimo alu alumínio aço de alta resistência cola técnica de cola pré-repuxo vd peça nova para-choque peça própria valor fixo sem tabela peças danificadas peças de reposição frisos preços desmontagem/montagem serviços externos pintor custos acessórios preparação material de consumo desconto ordem organizar',
      content: [
        {
          text: 'Informe, para cada peça, quantos amassados pequenos, médios e grandes ela tem. O Zelvano lê as unidades de trabalho (AW) na tabela e recalcula o preço a cada entrada.',
        },
        {
          panelMap: {
            hood: '{hood}',
            fenderFL: '{fenderFL}',
            fenderFR: '{fenderFR}',
            doorFL: '{doorFL}',
            doorFR: '{doorFR}',
            doorRL: '{doorRL}',
            doorRR: '{doorRR}',
            roofRailL: '{roofRailL}',
            roofRailR: '{roofRailR}',
            roof: '{roof}',
            quarterL: '{quarterPanelL}',
            quarterR: '{quarterPanelR}',
            trunkUpper: '{trunkUpper}',
            trunkLower: '{trunkLower}',
            caption: 'As 14 peças fixas, vistas de cima.',
          },
        },
        {
          text: 'As linhas podem seguir a ordem em que você anda ao redor do carro. Clique em {icon:reorder}, arraste as peças para o lugar delas e termine com **{hailReorderDone}**. **{hailResetPanelOrder}** traz de volta a ordem padrão.',
        },
        { heading: 'Classes de tamanho' },
        {
          facts: [
            ['{austrianKlein}', '0–25 mm em {figure:vffs}, 0–20 mm em {figure:zurich}.'],
            ['{austrianMittel}', '25–50 mm em {figure:vffs}, 20–35 mm em {figure:zurich}.'],
            [
              '{austrianGross}',
              'Acima de 50 mm em {figure:vffs}, acima de 35 mm em {figure:zurich}. Um amassado grande conta {figure:swissLargeDent} vezes um médio.',
            ],
          ],
        },
        { heading: '{zuschlage}' },
        {
          facts: [
            [
              '{aluHf}',
              'Alumínio ou aço de alta resistência: +{figure:swissMetal}. A mesma peça do outro lado do carro muda junto.',
            ],
            [
              '{glueTech}',
              'Técnica de cola: +{figure:swissGlue}. Nas laterais traseiras e nas molduras do teto, ela já vem ligada.',
            ],
            [
              '{vordruckenLong}',
              'O pintor faz o resto: −{figure:swissPush}. Você altera essa dedução nas configurações, em **{settings.nav.hagelschaden}**.',
            ],
            [
              '{neuTeilShort}',
              'A peça é substituída. Os amassados dela não podem mais ser informados e não custam nada.',
            ],
          ],
        },
        {
          note: 'No celular, os acréscimos aparecem assim que você toca no nome da peça.',
        },
        { heading: '{demontageSectionTitle} {new:4.27}' },
        {
          text: 'Abra **{demontageSectionTitle}** e clique nas peças que serão desmontadas. Informe para cada uma os AW ou um valor. Acréscimos não contam aqui, e no relatório a desmontagem/montagem aparece em separado.',
        },
        {
          text: 'Peças sem AW e sem valor são desmontadas pelo próprio cliente. Elas constam do relatório, mas não da fatura. A lista das peças fica nas configurações, em **{settings.nav.hagelschaden}**.',
        },
        { heading: 'Peças próprias {new:4.26}' },
        {
          text: 'Se faltar uma peça, por exemplo o para-choque, clique abaixo da tabela em {icon:new} **{hailAddCustomPanel}** e dê um nome a ela. Ela conta no total. No relatório, leva o sinal °.',
        },
        { heading: 'Valor fixo, sem tabela' },
        {
          steps: [
            'Em **{pricingTable}**, escolha **{pauschalProfileLabel}**. As linhas com as peças desaparecem.',
            'Informe o trabalho em AW ou como valor. Fora da Suíça e da Áustria, só existe o valor.',
            'Se você cobra a preparação, informe-a no campo azul. Ela começa em 0 e só então aparece no relatório.',
            'Se necessário, ajuste lá também o material de consumo, o valor da hora e o desconto.',
            'Acrescente peças danificadas, serviços externos e custos acessórios. Isso funciona em todos os países. O total geral embaixo mostra agora o preço completo.',
          ],
        },
        { heading: '{beschaedigteTeile} {new:4.27}' },
        {
          text: 'Clique nas peças ou escreva os nomes delas. Escolha **{teileModePriced}** para faturá-las, também nas tabelas alemã e belga. Um preço vale para os dois lados do carro. Se os dois estiverem escolhidos, ele conta duas vezes.',
        },
        {
          text: 'A soma aparece na linha **{teileTotalRowLabel}** no campo azul e no documento. As peças, uma a uma, ficam em uma página própria no fim do PDF. A sua nota também aparece no relatório.',
        },
        { heading: '{fremdleistungen} {new:4.27}' },
        {
          text: 'Trabalhos de outras empresas, como o do pintor, você registra com preço em **{fremdleistungen}**. Ative primeiro essa seção e a de **{nebenkosten}** em _{settings} › {settings.nav.hagelschaden} › {fremdleistungenSettingsTitle}_. Lá fica também a lista de opções. No PDF, eles vêm depois das peças.',
        },
        { heading: 'O preço no campo azul' },
        {
          facts: [
            ['{ansatzAusbeulLabel}', 'Quanto custa uma hora. 10 AW são uma hora.'],
            [
              '{verbrauchsmat}',
              '{figure:swissMaterial} do trabalho, no máximo {figure:swissMaterialMax}. Você pode informar outro valor.',
            ],
            [
              '{preparation} {new:4.26}',
              '{figure:swissPreparation} AW; com **{vordruckenLong}** em uma peça, {figure:swissPreparationPushed} AW. O seu próprio valor tem prioridade. Se você esvaziar o campo, volta a valer a regra.',
            ],
            ['{teileTotalRowLabel}', 'A soma das peças com preço.'],
            ['{fremdleistungen}', 'A soma dos trabalhos de outras empresas.'],
            ['{nebenkosten}', 'Por exemplo, teste de rodagem, limpeza e descarte.'],
            [
              '{rabatt}',
              'Vale para o trabalho. Peças, serviços externos e custos acessórios só o recebem se você marcar a opção lá.',
            ],
            [
              '{vorRabatt}, {nachRabatt}',
              'Essas duas linhas só existem com desconto. O PDF leva então no título **{variantKunde}** ou **{variantVersicherung}**.',
            ],
          ],
        },
        {
          note: 'A fatura só menciona peças e serviços externos se **{invoiceRowFiguresLabel}** estiver ligado nas configurações.',
        },
        {
          note: 'Você não pode atribuir a um subcontratado um serviço com preços de peças ou com serviços externos. Preços de peças nunca contam para a remuneração dele.',
        },
        {
          tip: 'Sem mouse é mais rápido: «{article:keyboard-grid}».',
        },
      ],
    },
    'estimates-techniker-zuweisung': {
      title: 'Dividir as peças entre vários técnicos',
      search:
        'atribuir técnico dividir distribuir repartir iniciais sigla quem fez o quê trabalhar em dois vários técnicos parte salário remuneração ponto de interrogação time equipe análise peça',
      content: [
        {
          text: 'Se vários técnicos trabalham no mesmo carro, clique nas iniciais no fim de cada linha. Assim o Zelvano sabe quem reparou qual peça. Isso funciona nas tabelas suíças e na austríaca.',
        },
        {
          steps: [
            'Em **{techniker}**, à esquerda, digite os nomes separados por vírgula ou escolha-os na lista. A partir de dois nomes, cada linha com amassados tem um traço no fim.',
            'Clique no traço. Ele se transforma nas iniciais do primeiro técnico. No celular, você o vê assim que toca no nome da peça.',
            'Continue clicando até aparecerem as iniciais certas. Depois do último, volta o traço. Abaixo da tabela aparece agora quantos AW cada um tem.',
          ],
        },
        {
          text: 'Você também pode atribuir assim a preparação e o material de consumo, tanto nas tabelas suíças como na austríaca.',
        },
        {
          facts: [
            ['Traço', 'Ninguém está atribuído. O trabalho conta para todos em partes iguais.'],
            [
              '?AB em amarelo',
              'Esse nome não consta mais do serviço. Até ele voltar, o trabalho conta para todos em partes iguais.',
            ],
            ['{neuTeil}', 'Perde a atribuição e as iniciais, pois ninguém a repara.'],
            ['{hagelTechTallyLabel}', 'Essa linha abaixo da tabela soma os AW de cada técnico.'],
          ],
        },
        {
          tip: 'Um fez só duas peças e o outro fez o resto? Atribua primeiro as duas. Depois clique em {icon:technician} acima da coluna e em **{hagelTechRest}**.',
        },
        { heading: 'O que resulta disso' },
        {
          text: 'O relatório de serviço imprime as iniciais depois das peças e, para cada técnico, uma linha com a parte dele. Você pode desligar essas linhas: _{settings} › {settings.nav.team} › {settingsPrintTechSplitLabel}_. As análises do time também seguem a atribuição.',
        },
        {
          note: 'Quando um subcontratado avisa que terminou, a atribuição dele vem junto. Quando você passa um serviço a ele, a sua não vai. Ordens de serviço, orçamentos e recibos não imprimem iniciais.',
        },
      ],
    },
    'estimates-bvat': {
      title: 'Dano de granizo pela lista AW alemã e pela Áustria 2025',
      search:
        'lista aw alemã aw alemanha áustria 2025 tabela austríaca unidades de trabalho divisor 10 12 horizontal vertical diâmetro mm valor fixo tempo de preparação acabamento transferência cavidades zona de alcance material de cola ajustar aw alterar lápis asterisco manual preparação horas material de consumo preço errado 20 por cento',
      content: [
        {
          text: 'Informe, para cada peça, quantos amassados têm qual diâmetro. Na lista alemã são oito classes; na austríaca, três. Você escolhe a tabela no canto superior esquerdo, em **{pricingTable}**.',
        },
        { heading: 'Lista AW alemã: os tamanhos' },
        {
          text: 'As colunas vão de 10 a 80 mm. Se os amassados tiverem tamanhos diferentes, vale a média deles. Acréscimos: {aluminium} +{figure:germanMetal}, {glueTech} +{figure:germanGlue}, {vordrucken} −{figure:germanPush}.',
        },
        { heading: 'Horizontal e vertical' },
        {
          text: 'Para peças **horizontais** ({hood}, {roof}, {trunkUpper}) vale uma tabela mais alta do que para as **verticais**. O Zelvano a escolhe sozinho. Ao lado da peça aparece **{orientation.short.h}** ou **{orientation.short.v}**.',
        },
        { heading: 'Duas edições: 10 e 12' },
        {
          text: 'A lista existe com 10 e com 12 AW por hora. A edição fica acima das peças, em **{divider.label}**. Novos serviços começam com 10.',
        },
        {
          warning:
            'Com a edição errada, você cobra cerca de 20 % a mais ou a menos. Antes do primeiro serviço, pergunte à seguradora qual delas vale, e confira o divisor antes de salvar.',
        },
        { heading: '{flatRate.heading}' },
        {
          facts: [
            ['{flatRate.setup}', 'Ligado.'],
            [
              '{flatRate.finish}',
              'Conta sozinho para cada peça com amassados, até um limite. A linha aparece com o primeiro amassado.',
            ],
            [
              '{flatRate.overreach}',
              'Desligada. Ligue-a para veículos a partir de 1,60 m de altura.',
            ],
            ['{flatRate.cavity}', 'Desligada. Ela também soma o material. O teto não entra nela.'],
            ['{flatRate.transfer}', 'Ligados.'],
            [
              '{flatRate.glueMaterial}',
              'Conta sozinho, conforme o número de peças reparadas com cola.',
            ],
          ],
        },
        {
          text: 'Se você calcular com valor fixo, sem tabela, nenhum desses itens é cobrado.',
        },
        { heading: 'Ajustar os AW manualmente {new:4.26}' },
        {
          steps: [
            'Clique nos AW da peça. O lápis {icon:edit} aparece assim que você passa o mouse por cima. Isso só funciona em peças com amassados.',
            'Digite o seu valor e pressione [Enter].',
            'O número agora está em laranja e tem um asterisco. No relatório, aparece a nota de rodapé **{awManuallyAdjusted}**.',
            'Quer voltar ao valor da tabela? Clique de novo no número e depois em {icon:restore}.',
          ],
        },
        { heading: 'Áustria 2025' },
        {
          text: 'Essa tabela calcula em horas, não em AW. As classes são 0–20, 21–30 e 31–45 mm. Para alumínio, ela tem valores próprios, cerca de 23 % mais altos.',
        },
        {
          text: 'O Zelvano conta sozinho a **{vorrichten}**: {figure:austrianPreparation} horas por peça reparada, no máximo {figure:austrianPreparationMax} hora. No campo azul, você pode informar outro valor.',
        },
        {
          note: 'Na tabela austríaca, **{glueTech}** conta como alumínio. **{vordruckenLong}** não muda o preço lá.',
        },
      ],
    },
    'estimates-upex': {
      title: 'Dano de granizo pela tabela belga UPEX',
      search:
        'upex bélgica tabela belga ae unidades de trabalho diâmetro ø10 ø20 ø30 exemplo cálculo como se calcula acréscimo somar ptp push to paint voilage ondulada ondulação perito relatórios antigos registrar de novo substituir valor',
      content: [
        {
          text: 'Informe, para cada peça, quantos amassados medem cerca de 10, 20, 30 mm ou mais. O Zelvano calcula pela tabela UPEX {figure:upexVersion} em unidades de trabalho (AE). 10 AE são uma hora. {new:4.26}',
        },
        { heading: 'Os quatro tamanhos' },
        {
          facts: [
            ['{upexBand10Label}', 'Até 10 mm.'],
            ['{upexBand20Label}', 'Cerca de 20 mm.'],
            ['{upexBand30Label}', 'Cerca de 30 mm.'],
            ['{upexBandOver30Label}', 'Acima de 30 mm, até 50 mm.'],
          ],
        },
        {
          warning:
            'A tabela não conhece amassados acima de 50 mm. Sem acordo, ninguém paga por eles. Combine antes o preço com o perito.',
        },
        { heading: 'Como se forma o valor de uma peça' },
        {
          text: 'Primeiro contam **todos** os amassados juntos na coluna de 10 mm. Depois se soma, para cada classe maior, o que a coluna dela diz para a quantidade **dela**. Um exemplo:',
        },
        {
          facts: [
            [
              'Amassados',
              '{figure:upexDents10} de até 10 mm, {figure:upexDents20} de cerca de 20 mm, {figure:upexDents30} de cerca de 30 mm e {figure:upexDentsOver30} maiores',
            ],
            ['Todos os {figure:upexDents} amassados', '{figure:upexBase} AE'],
            ['{figure:upexDents20} de cerca de 20 mm', '+ {figure:upexAdd20} AE'],
            ['{figure:upexDents30} de cerca de 30 mm', '+ {figure:upexAdd30} AE'],
            ['{figure:upexDentsOver30} acima de 30 mm', '+ {figure:upexAddOver30} AE'],
            ['Total', '**{figure:upexResult} AE**'],
          ],
        },
        {
          note: 'Se uma quantidade não estiver na tabela, vale a linha mais próxima. Se ela ficar exatamente no meio, vale a mais alta.',
        },
        { heading: 'Acréscimos' },
        {
          text: 'Alumínio custa +{figure:upexMetal}; técnica de cola, +{figure:upexGlue}. Os dois juntos são +{figure:upexMetalAndGlue}, pois eles se somam.',
        },
        { heading: 'Pré-repuxo e peças onduladas' },
        {
          text: 'Se o pintor faz o resto, ligue **{upexPtpShort}**: −{figure:upexPush}. Se a peça estiver só ondulada, use **{upexVoilageShort}**: −{figure:upexWavy}. Os dois vêm desligados e não constam da tabela. São uma oferta da sua empresa.',
        },
        { heading: 'Substituir um valor' },
        {
          text: 'Clique nos AE da peça {icon:edit} e digite o seu valor. O relatório indica então os dois: o valor da tabela e o cobrado.',
        },
        {
          note: 'A desmontagem/montagem é somada sem limite. Essa tabela não calcula preparação.',
        },
        { heading: 'Relatórios mais antigos' },
        {
          warning:
            'Relatórios belgas mais antigos mantêm o valor, mas os amassados deles não foram registrados pelos quatro tamanhos. Registre os amassados de novo antes de enviar um relatório desses. Caso contrário, a lista não confere.',
        },
      ],
    },
    'estimates-au-hail': {
      title: 'Calcular dano de granizo na Austrália',
      search:
        'austrália granizo hail australia gst triagem triage nível faixa preço por peça preço por veículo horas método método de cálculo sem tabela desmontagem/montagem',
      content: [
        {
          text: 'Escolha acima das peças um dos cinco métodos e informe o preço ou as horas. Não há tabela de preços para isso. Os métodos só aparecem se a sua empresa estiver na Austrália.',
        },
        {
          facts: [
            [
              '{hailGroupManualPrice}, {hailScopePerPanel}',
              'Um valor para cada peça. Novos serviços começam assim.',
            ],
            ['{hailGroupManualPrice}, {hailScopePerVehicle}', 'Um valor para o carro inteiro.'],
            [
              '{hailGroupHoursUnits}, {hailScopePerPanel}',
              'Horas para cada peça, vezes o seu valor da hora.',
            ],
            [
              '{hailGroupHoursUnits}, {hailScopePerVehicle}',
              'Horas para o carro inteiro, vezes o seu valor da hora.',
            ],
            [
              '{hailModeTriageCategories}',
              'Um preço fixo conforme o número de amassados. O padrão é {figure:triagePrices}. Você altera as faixas nas configurações, em **{settings.nav.hagelschaden}**.',
            ],
          ],
        },
        {
          text: 'Se você calcular **por peça**, também pode registrar abaixo a desmontagem/montagem. Dê a cada item um nome e um preço ou as horas. No relatório, eles ficam em uma seção própria.',
        },
        {
          tip: 'Você pode trocar de método a qualquer momento. O que informou em outro é mantido e reaparece quando você volta a ele.',
        },
        { note: 'GST e desconto são aplicados no final.' },
      ],
    },
    'estimates-park': {
      title: 'Registrar um dano de estacionamento',
      search:
        'dano de estacionamento amassado único mossa amassado na porta risco arranhão preço por peça valor fixo cálculo aw cálculo por horas units smart smart-aw smart-chf tabela de amassados tamanho profundidade características vinco acréscimo deslocamento carro reserva peça de reposição polimento material pintura valor da hora estacionamento dois amassados em dobro',
      content: [
        {
          text: 'Clique em **{newParkschadenAuftrag}**, escolha no alto como quer calcular e clique no carro sobre a peça danificada. Lá você informa os amassados e o preço deles.',
        },
        { heading: 'Seis formas de calcular' },
        {
          facts: [
            ['{parkModeEinzelpreise}', 'Um valor para cada dano.'],
            ['{parkModePauschalpreis}', 'Um valor para o carro inteiro.'],
            [
              '{parkModeAWBerechnung}',
              'AW para cada dano, vezes o seu valor da hora. Na Áustria se chama **{parkModeStundenBerechnung}**; na Austrália, **{parkModeUnitsBerechnung}**.',
            ],
            [
              '{parkGroupDeutschland}: {parkGroupDeAwOption}',
              'Você escolhe para cada amassado o tamanho e as características, de {figure:parkSmallest} a {figure:parkLargest} mm. Os AW vêm da lista alemã. Somam-se {figure:parkPreparation} AW de preparação por peça, no máximo {figure:parkPreparationMax} AW. Se uma peça for pintada de qualquer forma, ligue **{parkBvatPaintRequired}**. Isso reduz o preço em {figure:parkPaint}.',
            ],
            [
              '{parkGroupSmartAwOption}',
              'Como a anterior, mas com valores que você mesmo define. Ela tem quatro características a mais: {smartMerkmalRand}, {smartMerkmalKerbe}, {smartMerkmalZugang} e {smartMerkmalInduktion}. A partir do segundo amassado em uma peça, há um desconto. Se não for possível um resultado totalmente liso, o preço também cai.',
            ],
            [
              '{parkModeDentTable}',
              'Um valor para cada amassado, de uma tabela por tamanho. Na Austrália é o padrão; nos outros países, você a ativa.',
            ],
          ],
        },
        {
          text: 'Quais formas aparecem no serviço e quais valores elas têm, você define nas configurações, em **{settings.nav.parkschaden}**.',
        },
        { heading: 'Com valores por amassado: {parkModeDentTable}' },
        {
          text: 'Escolha o tamanho em centímetros e a profundidade. Outros acréscimos contam em porcentagem ou como valor. A desmontagem/montagem é registrada por peça. Em **{parkDentTableServicesHeading}** há valores fixos, também créditos, por exemplo por um orçamento já pago.',
        },
        {
          text: 'Se faltar um item de desmontagem/montagem, crie-o com **{parkDentTableAddCustomRr}**. {new:4.26} Ele é salvo e fica disponível em todos os serviços.',
        },
        { heading: 'Descrever um dano' },
        {
          text: 'Clique nas opções que descrevem o amassado: tamanho e material; em **{parkMehrOptionen}**, também posição, estado, dificuldade e método. Isso aparece **como texto** no relatório e não custa nada. Nas formas **{parkGroupDeutschland}: {parkGroupDeAwOption}** e **{parkGroupSmartAwOption}**, faltam os botões que já contam como característica.',
        },
        {
          warning:
            'Nessas duas formas, uma característica conta **para cada amassado**. **{bvatMerkmalKante}** em dois amassados custa duas vezes {figure:parkEdge} AW. Se só um dos dois estiver no vinco, registre-os em separado. Caso contrário, você cobra a mais.',
        },
        { heading: '{parkSurchargesAndDiscounts}' },
        {
          facts: [
            ['{surchargAnfahrt}', 'A sua ida até o cliente.'],
            [
              '{surchargeMaterial}',
              'Em **{parkModeAWBerechnung}**, também em porcentagem do trabalho.',
            ],
            ['{surchargeVorbereitung}', 'Em **{parkModeAWBerechnung}**, também em AW.'],
            ['{surchargeDeMontage}', 'Desmontar peças e montá-las de novo.'],
            ['{surchargeSchleifPolier}', 'Lixar e polir.'],
            ['{surchargeErsatzteil}', 'O que você instala.'],
            ['{surchargeErsatzwagen}', 'Com o número de dias.'],
            ['{surchargeBenutzerdefiniert}', 'Todo o resto, com nome e valor próprios.'],
          ],
        },
        {
          note: 'Nas formas **{parkGroupDeutschland}: {parkGroupDeAwOption}** e **{parkGroupSmartAwOption}**, o material, a preparação e o lixamento ficam ocultos. Os valores são mantidos e voltam a contar assim que você muda a forma de calcular.',
        },
        { heading: 'O valor da hora para danos de estacionamento' },
        {
          text: 'Danos de estacionamento podem ter um valor da hora próprio. Você o define em _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_ e, para determinadas empresas, nos contatos.',
        },
        { note: 'Se nenhum estiver informado, o Zelvano calcula com {figure:parkRate} por hora.' },
      ],
    },
    'estimates-photos': {
      title: 'Fotos e documentos do serviço',
      search:
        'foto fotos do celular fotos do telemóvel telefone imagem imagens adicionar câmera iphone android código qr transferir safari conexão não é privada girar rodar ordem ordenar legenda título fotos faltando sumiram desapareceram quantas fotos pdf grande demais zip arquivo documento anexar pdf anexo carta laudo categoria roteador hotspot wi-fi',
      content: [
        {
          text: 'No serviço, em **{photoTitle}**, clique em **{cameraCapture}** ou **{chooseFiles}**. As fotos aparecem depois também no PDF do relatório.',
        },
        {
          facts: [
            ['Fotografar ou escolher', 'Você pode escolher várias imagens de uma vez.'],
            [
              '{photoCaption}',
              'Escreva-a abaixo da foto. Ela também aparece na página de fotos do PDF.',
            ],
            [
              '{photoRotate}',
              '{icon:rotate} gira a foto em 90 graus, também no PDF e nos anexos futuros.',
            ],
            [
              'Ordem',
              'Arraste uma foto para o lugar dela por {icon:drag}, no canto superior esquerdo. O PDF segue essa ordem.',
            ],
          ],
        },
        { heading: 'Quantas fotos entram no PDF {new:4.26}' },
        {
          text: 'Um serviço comporta {figure:photos} fotos. As primeiras {figure:printedPhotos} sempre entram no PDF. Outras seguem enquanto ele não ficar grande demais.',
        },
        {
          text: 'Se o Zelvano não conseguir carregar fotos da pasta de trabalho, ele pergunta antes de baixar, imprimir ou enviar e diz quantas faltam. {new:4.27} Com **{cancel}**, nenhum documento é criado e nada é enviado. Ao abrir um serviço, o Zelvano procura sozinho as fotos perdidas. Manualmente, você faz isso na lista dos serviços: {icon:menu} › **{fotosPruefen}**.',
        },
        { heading: 'Fotos fora do PDF' },
        {
          text: 'O que não cabe no PDF vem junto ao baixar, no arquivo `photos-extra.zip`. Ao enviar um relatório, ele já está marcado. Você pode desmarcá-lo.',
        },
        {
          text: 'Em vez desse arquivo, você também pode anexar a um relatório ou orçamento um ZIP com todas as fotos. {new:4.27} Este não vem marcado. Só é possível **um dos dois**.',
        },
        { heading: 'Fotos direto do celular' },
        {
          steps: [
            'No computador ou no tablet, clique em **{photoCompanionButton}** e leia o código QR com a câmera do celular.',
            'No celular, abre-se uma pequena página de fotos. Tire as fotos ali.',
            'As fotos aparecem na hora no serviço.',
          ],
        },
        {
          text: 'As fotos passam só pela sua rede Wi-Fi, sem nuvem e sem outro aplicativo. Se você não precisa do botão, desligue-o nas configurações, em **{settings.nav.anwendung}**.',
        },
        {
          tip: 'Na primeira vez, o Safari avisa que a conexão não é privada. Toque em «Mostrar detalhes», depois em «visitar este site» e mais uma vez em «Visitar site». Se a conexão não funcionar, o seu roteador separa os aparelhos. Nesse caso, conecte o computador ou o tablet ao ponto de acesso do celular.',
        },
        { heading: 'Anexar documentos PDF' },
        {
          steps: [
            'Em **{documentsTitle}**, clique em **{documentsAdd}** e escolha o PDF.',
            'Com {icon:edit}, dê um nome a ele. Clique no campo colorido até a categoria estar certa: {documentsCategoryInsurance}, {documentsCategoryCustomer}, {documentsCategoryInternal} ou {documentsCategoryOther}.',
            'Salve o serviço. O PDF está agora na pasta do serviço, em `Dokumente`.',
          ],
        },
        {
          note: 'O Zelvano reduz o tamanho das fotos e remove o local em que foram tiradas.',
        },
      ],
    },
    'estimates-docimport': {
      title: 'Importar um cálculo de um PDF',
      search:
        'importar importação ler pdf documento cálculo silverdat dat registro de amassados registo de amolgadelas laudo peritagem copiar digitar aplicar scanner de granizo laudo do perito unidades de tempo ze horas pintura peças de reposição verificação vermelho desfazer anular tampa traseira porta-malas outras classes de tamanho',
      content: [
        {
          text: 'No serviço de granizo, clique em {icon:importDocument} **{docImportButton}** e escolha o PDF. O Zelvano lê nele os amassados e os valores, e você não precisa digitá-los. O arquivo é lido no seu dispositivo; nada é enviado.',
        },
        {
          text: 'O botão fica desligado até você ativá-lo em _{settings} › {settings.nav.hagelschaden} › {docImportSettingsTitle}_. Ele aparece na Suíça, em serviços por {figure:vffs} ou {figure:zurich}, no computador e no Android.',
        },
        { heading: 'Estes documentos o Zelvano entende' },
        {
          facts: [
            ['{docImportKindDellenprotokoll}', 'O número de amassados por peça.'],
            [
              '{docImportKindSilverdat}',
              'Também veículo, desmontagem/montagem, custos acessórios, peças de reposição e pintura. O tempo pode estar em horas ou em unidades de tempo.',
            ],
          ],
        },
        { heading: 'Como fazer' },
        {
          steps: [
            'Escolha o PDF ou arraste-o para a janela do serviço.',
            'Olhe as verificações bem no alto. Verde significa: os números do documento conferem. Se uma estiver vermelha, nada é importado.',
            'Percorra as linhas. Se o serviço disser algo diferente do documento, o valor do serviço está escolhido. Clique no outro se for ele que deve valer.',
            'Clique em **{docImportApply}**. O serviço mostra agora os novos números. Até você salvar, **{docImportUndoBannerAction}** desfaz tudo.',
          ],
        },
        { heading: 'Para onde vão os valores' },
        {
          facts: [
            [
              'Mão de obra',
              'Para a seção **{demontageSectionTitle}**, como valor fixo, tal como está impresso.',
            ],
            ['{nebenkosten}', 'Para a seção **{nebenkosten}**.'],
            [
              '{docImportMoneyLackierung}',
              'Para a seção **{fremdleistungen}**, uma linha por trabalho e uma para o material de pintura. Juntas, elas dão a pintura do documento.',
            ],
            ['{docImportMoneyParts}', 'Para a seção **{beschaedigteTeile}**, com preços.'],
            ['Valor da hora', 'O serviço o adota, a não ser que você desmarque a opção.'],
          ],
        },
        {
          warning:
            'Com valores importados, você não pode mais atribuir o serviço a um subcontratado. A janela os lista antes. A pintura pode ser deixada de fora separadamente.',
        },
        {
          text: 'O Zelvano arredonda cada linha; o documento, só o total. A janela mostra os poucos centavos de diferença. Eles nunca são somados em lugar nenhum.',
        },
        { heading: 'Linhas especiais' },
        {
          facts: [
            [
              'Tempo com asterisco',
              'Foi digitado à mão no documento. Você pode importá-lo como AW fixos. Uma importação posterior corrigida os substitui, mas nunca um valor que você mesmo digitou.',
            ],
            ['Metal leve 25 %', 'O alumínio é ligado na peça.'],
            [
              'Tampa traseira',
              'O documento só tem uma linha para ela. Você escolhe se os amassados contam em cima, embaixo ou divididos. Isso dá AW diferentes.',
            ],
            ['Observações', 'O Zelvano as mostra, mas não as grava no serviço.'],
            [
              'AW diferentes em tamanhos mistos',
              'Vale o valor do documento. Os dois ficam visíveis até você alterar a linha.',
            ],
          ],
        },
        {
          tip: 'Recebeu um PDF corrigido? Basta importá-lo mais uma vez. Ele substitui as linhas da primeira importação, e as suas próprias ficam.',
        },
        {
          warning:
            'Se o documento usar outras classes de tamanho que o serviço, nada é importado. Ajuste primeiro, à esquerda, a tabela de preços certa.',
        },
        {
          note: 'Dois programas podem pesar os tamanhos mistos de forma diferente. Nesse caso, a janela indica a diferença em AW. O número de amassados confere mesmo assim.',
        },
      ],
    },
    'estimates-scanner': {
      title: 'Escanear o documento do veículo e o chassi (VIN)',
      search:
        'documento do veículo escanear digitalizar scanner leitor licenciamento certificado de matrícula registro livrete foto documento placa preencher automaticamente ia inteligência artificial provedor chave api infomaniak mistral proteção de dados privacidade proprietário cobrir tarja vermelha barra vermelha ocultar vin chassi número do chassi ano do modelo id do produto crédito saldo escaneamento não funciona erro',
      content: [
        {
          text: 'Nos dados do veículo, clique em {icon:scanDocument}, fotografe o documento do veículo e adote os valores que o Zelvano sugere. Quem lê a foto é um provedor de IA que você escolhe.',
        },
        {
          text: 'O leitor vem desligado. Em _{settings} › {settings.nav.anwendung} › {settingsScanSection}_, você o ativa, confirma a lista de proteção de dados e salva a sua própria chave do provedor. Só então o botão aparece.',
        },
        {
          facts: [
            [
              '{scanRegionCH}',
              'Os dados ficam na Suíça. Aqui também é necessário um ID do produto.',
            ],
            ['{scanRegionEU}', 'Os dados ficam na UE.'],
            ['{scanRegionUS}', 'Os dados saem da Suíça e da UE. Você confirma isso em separado.'],
          ],
        },
        {
          note: 'Use uma conta comercial com contrato de tratamento de dados. O provedor cobra cada consulta pela sua chave.',
        },
        { heading: 'Como escanear' },
        {
          steps: [
            'Clique em {icon:scanDocument} e fotografe o documento ou escolha uma imagem. No canto superior direito aparece **{scanDocOriginCh}** ou **{scanDocOriginEu}**, conforme o seu país. Disso dependem a posição da barra vermelha e a forma de leitura.',
            'Se a imagem estiver deitada, endireite-a com as duas setas de girar. A barra vermelha vai então para o nome e o endereço do proprietário. A imagem inteira é lida. Com **{scanCrop}**, você a limita a uma moldura azul.',
            'Arraste a barra vermelha até ela cobrir por completo o nome e o endereço. Na imagem enviada, essa parte fica pintada por cima. O dispositivo guarda a posição; **{scanRedactResetButton}** a esquece. Se a barra estiver listrada, ela vem de uma imagem anterior ou deitada. Nesse caso, olhe com atenção redobrada.',
            'Clique em **{scanDocument}**. Com isso, você confirma que o proprietário está coberto.',
            'Compare os valores com a imagem e clique em **{scanApply}**. Os dados do veículo estão agora preenchidos.',
          ],
        },
        {
          text: 'São sugeridos marca, modelo, placa, número do chassi, cor, primeiro registro e a seguradora, se ela constar do documento. O Zelvano a procura nos seus contatos. Na Suíça, ele também escolhe a tabela de preços adequada.',
        },
        { heading: 'Proteção de dados' },
        {
          warning:
            'O Zelvano **não adota dados do proprietário** e não salva a imagem. Ela vai do dispositivo direto ao provedor escolhido. Informe a pessoa em questão. Se ela não concordar, digite os dados manualmente. Isso é sempre possível.',
        },
        {
          warning:
            'Na Suíça, o padrão é a **Infomaniak**. O que esse provedor diz sobre armazenamento, prazo de guarda, treinamento e os seus centros de dados em Genebra aparece, com data, quando você ativa o leitor. Leia as condições de outro provedor antes de trocar. Caso contrário, você não sabe o que acontece com as imagens.',
        },
        { heading: 'Se não funcionar' },
        {
          facts: [
            [
              'Nenhum dado do veículo',
              'Confira o recorte e **{scanDocOriginCh}** ou **{scanDocOriginEu}**. Ou use **{scanRetryFullImage}**.',
            ],
            [
              'Texto em vez de dados, ou cortado',
              'O Zelvano tenta sozinho uma segunda vez, com uma instrução mais rígida. Se não ajudar, clique em **{settingsScanTest}** nas configurações ou escolha outro provedor.',
            ],
            [
              'ID do produto ou modelo não encontrado',
              'Confira o ID do produto nas configurações.',
            ],
            [
              'Crédito esgotado ou consultas demais',
              'Verifique a sua conta no provedor ou espere um pouco.',
            ],
            [
              '{scanDiagTitle}',
              'Essa linha cinza não contém nem veículo nem proprietário. Você pode copiá-la e enviá-la ao suporte.',
            ],
          ],
        },
        { heading: 'Só o número do chassi (VIN)' },
        {
          text: 'Com {icon:scanVin}, você fotografa o número do chassi no para-brisa, na coluna da porta ou no painel do carro. {new:4.25} Só é enviado o recorte com o número. A partir dos 17 caracteres, o Zelvano identifica sem internet a marca e o ano aproximado do modelo. Isso também funciona quando você digita o número.',
        },
        {
          note: 'O ano do modelo é uma referência, não a data do primeiro registro. As duas leituras só existem no computador e em tablets Android.',
        },
      ],
    },
    'keyboard-grid': {
      title: 'Informar amassados pelo teclado',
      search:
        'teclado teclas setas enter tabulação tab atalho mais rápido digitar sem mouse sem rato próxima linha pular número substituir barra de espaço escape ctrl s salvar',
      content: [
        {
          text: 'Digite um número e pressione [Enter]: você já está na próxima peça. Assim você registra um carro inteiro sem tocar no mouse.',
        },
        {
          facts: [
            ['[←] [→]', 'Uma coluna para a esquerda ou para a direita.'],
            ['[↑] [↓]', 'Uma peça para cima ou para baixo.'],
            ['[Enter]', 'Como [↓]: avança para a próxima peça.'],
            ['[Tab]', 'Avança para o próximo campo da linha.'],
            [
              'Digitar um número',
              'Vale na hora, e o preço é recalculado. Você não precisa confirmar nada.',
            ],
            ['[{keySpace}]', '{keysSwitch}.'],
            ['[Esc]', '{keysTakeBack}.'],
            ['[Ctrl] [S]', 'Salvar o serviço.'],
          ],
        },
        {
          tip: 'Quando você entra em um campo, o conteúdo dele fica selecionado. É só digitar: o novo número substitui o antigo.',
        },
        {
          note: 'As setas valem nas tabelas suíça e austríaca, na lista AW alemã, na tabela belga e, na Austrália, com preço ou horas por peça. Nelas, [↑], [↓] e [Enter] levam de peça em peça.',
        },
      ],
    },
  },
})
