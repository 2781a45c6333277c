/*
 * Provides the Portuguese help section on the analytics page: what the key figures mean, how to
 * filter them, what the sections show and how technicians' pay is worked out. The articles build
 * on one another, and the one on sections sends the reader to the one on technicians through its
 * id, so renaming analytics-team means changing that reference too. The German section is imported
 * for its type alone and handed to translateSection as the type argument. Labels from the
 * interface appear as keys in braces, not as Portuguese words.
 */
import { translateSection } from '../articleTexts'
import type { analytics as german } from '../de/analytics'

/**
 * The empty first call takes the German type and the second takes the texts; TypeScript stops
 * inferring a call's type arguments once one is written out, so the split leaves the second call
 * free to infer. Two headings promise seven fields and seven sections, and the lists beneath hold
 * exactly that many, so adding or dropping an entry means changing the heading. For technicians'
 * shares, the text sets an order: an amount entered by hand (†) wins over assigned parts (‡), and
 * an equal split applies only without either. Dismantling work is the exception and stays equal.
 */
export const analytics = translateSection<typeof german>()({
  title: '{analytics}',
  articles: {
    'analytics-overview': {
      title: 'O que significam os números',
      search:
        'indicadores números estatística análise relatório gerencial receita faturamento quanto ganhei pagamentos recebidos dinheiro entrou valores a receber em aberto média valor do serviço prazo de pagamento quando os clientes pagam conversão taxa aceitos vazio sem dados servidor',
      content: [
        {
          text: 'A aba **{analytics}** transforma os seus relatórios e faturas em números: quanto você faturou, quanto ainda está em aberto e com que rapidez os clientes pagam.',
        },
        {
          warning:
            'O Zelvano calcula tudo isso no seu dispositivo, com os dados que estão nele. Nada vai para um servidor.',
        },
        { heading: 'Os sete campos no alto' },
        {
          facts: [
            [
              '{analyticsKpiReceived}',
              '{new:4.27} O que realmente entrou por faturas. Se uma seguradora paga demais, isso conta aqui, mas não na receita. Assim, os números batem com as tabelas para o imposto. Recibos não contam.',
            ],
            [
              '{analyticsKpiOutstanding}',
              '{new:4.27} O que os clientes ainda devem, depois de pagamentos parciais e baixas. O mesmo total está acima da lista de faturas.',
            ],
            [
              '{analyticsKpiRevenue}',
              'O que você faturou no período, uma linha por moeda. Não importa se já foi pago.',
            ],
            ['{analyticsKpiAvgJob}', 'Quanto um serviço rende em média.'],
            ['{analyticsKpiPaidJobs}', 'Quantos dos serviços estão pagos, também em porcentagem.'],
            ['{analyticsKpiLeadTime}', 'Quantos dias os clientes levam em média para pagar.'],
            ['{analyticsKpiConversion}', 'De quantos serviços resultou uma fatura.'],
          ],
        },
        {
          text: 'Se você ainda não tiver relatórios nem faturas, a página fica vazia. Ela não mostra zeros.',
        },
      ],
    },
    'analytics-filters': {
      title: 'Escolher período e filtros',
      search:
        'período filtro filtrar data de até mês trimestre este ano ano passado últimos 30 dias 90 dias 12 meses moeda região granizo estacionamento tipo de dano limitar comparar franco euro somar',
      content: [
        {
          text: 'O que você escolhe na barra do alto vale para todos os números da página.',
        },
        {
          facts: [
            ['{analyticsDateRange_all}', 'Tudo o que você já registrou.'],
            ['{analyticsDateRange_ytd}', 'Desde 1º de janeiro.'],
            ['{analyticsDateRange_last12m}', 'De hoje até um ano atrás.'],
            ['{analyticsDateRange_last90d}', 'Cerca de um trimestre.'],
            ['{analyticsDateRange_last30d}', 'Cerca de um mês.'],
            ['{analyticsDateRange_custom}', 'Você mesmo escolhe o primeiro e o último dia.'],
          ],
        },
        {
          text: 'Ao lado, escolha a moeda, a região e o tipo de dano, ou seja, granizo ou estacionamento. Moeda e região só aparecem se você realmente trabalha com várias.',
        },
        {
          warning:
            'O Zelvano nunca soma valores em moedas diferentes. Francos, euros e dólares têm cada um a sua linha.',
        },
        {
          tip: 'Clique em uma linha, por exemplo em um cliente em atraso. Você vê então na hora as faturas dele.',
        },
      ],
    },
    'analytics-sections': {
      title: 'As sete seções',
      search:
        'seções blocos gráfico receita mensal fluxo de caixa melhores clientes top clientes seguradoras clientes em atraso funil conversão tamanho dos amassados peças mais frequentes marcas de carro desconto margem subcontratados contratantes organizar mover ordem recolher seção faltando',
      content: [
        {
          text: 'Cada seção responde a uma pergunta sobre a sua empresa. Se não houver dados para ela, a seção não aparece. Quem trabalha sozinho não vê, portanto, quadros vazios.',
        },
        {
          facts: [
            [
              '{analyticsRevenueTitle}',
              'A receita de cada mês em barras, as faturas em aberto pela idade e os cinco clientes que há mais tempo não pagam.',
            ],
            [
              '{analyticsCustomersTitle}',
              'Os seus melhores clientes com o último serviço, as seguradoras mais importantes e a divisão entre empresas, particulares e seguradoras.',
            ],
            [
              '{analyticsFunnelTitle}',
              'Como serviços se tornam faturas e faturas se tornam pagamentos, com a taxa de cada etapa.',
            ],
            [
              '{analyticsOperationsTitle}',
              'O valor dos serviços por tipo de dano, o tamanho dos amassados, as peças e marcas mais frequentes e quanto os descontos custam a você.',
            ],
            [
              '{analyticsTeamTitle}',
              'O que cada técnico fez e quanto recebe por isso. Mais sobre isso: «{article:analytics-team}».',
            ],
            [
              '{analyticsSubTitle}',
              'Só se você passa serviços adiante: remuneração, margem, o que está pago e o que está em aberto e quanto tempo leva até o pagamento, para cada empresa. Os relatórios que ela mesma fez ficam em uma linha própria.',
            ],
            [
              '{analyticsAufTitle}',
              'Só se você trabalha para outras empresas: quantos serviços de cada uma você recebeu, concluiu e faturou e quantos já foram pagos.',
            ],
          ],
        },
        {
          tip: 'Com **{analyticsArrange}** no canto superior direito, você arrasta as seções por {icon:drag} para a sua ordem. **{analyticsArrangeDone}** termina, **{analyticsLayoutReset}** traz de volta a ordem padrão. Um clique em um título recolhe ou abre a seção. Tudo isso só vale para este dispositivo.',
        },
      ],
    },
    'analytics-team': {
      title: 'Quanto cada técnico ganhou',
      search:
        'técnico salário folha de pagamento remuneração bônus comissão pagar pago marcar como pago funcionário empregado desempenho receita por técnico dividir valor do serviço mudar parte ajustar dois técnicos desmontagem/montagem aw copiar excel semana valor da hora montador',
      content: [
        {
          text: 'A seção **{analyticsTeamTitle}** mostra o que cada técnico trabalhou e quanto tem a receber por isso. Ela é a base para salários e prêmios.',
        },
        { heading: 'Como a receita é dividida' },
        {
          text: 'O valor de cada serviço, após o desconto e sem imposto, é dividido entre os técnicos indicados no veículo que reparam os amassados. Ele mede, portanto, o trabalho, e não as faturas; os valores completos delas estão em **{analyticsCustomersTitle}**.',
        },
        {
          text: 'Se não houver ninguém no serviço, ele conta para o usuário principal. É quem está com nome e sobrenome em _{settings} › {settings.nav.betrieb} › {unternehmensdaten}_. Só contam relatórios de serviço concluídos, na data que aparece na lista, sem os arquivados.',
        },
        { heading: 'Os serviços de um técnico' },
        {
          text: 'Clique em um nome para ver os serviços dele. Um clique em um deles abre a pré-visualização do relatório; ali você também o imprime.',
        },
        {
          facts: [
            [
              'Cada linha',
              'Data, empresa, marca, modelo, placa ou número do chassi e o valor do serviço.',
            ],
            ['H e P', 'Granizo e dano de estacionamento, em todos os idiomas.'],
            ['Asterisco *', 'Vários técnicos dividem o serviço.'],
            [
              '{analyticsRrWorkload}',
              'Quem desmonta e monta peças tem uma tabela própria. Ela mostra AW em vez de um valor, pois o valor do serviço vai inteiro para quem repara os amassados.',
            ],
          ],
        },
        { heading: 'Remuneração e «{techJobsColPaid}» {new:4.26}' },
        {
          text: 'Quem repara os amassados recebe uma porcentagem da sua parte. Quem desmonta e monta peças recebe AW × valor da hora × porcentagem; 10 AW são uma hora. As duas coisas ficam em _{settings} › {settings.nav.team}_. Enquanto nada estiver informado ali, aparece aqui um traço.',
        },
        {
          text: 'Quando você tiver pago um serviço ao técnico, marque-o em **{techJobsColPaid}**. Embaixo aparece então quanto ainda falta. Se depois entrar mais trabalho, a linha mostra o resto; um clique na caixa marca também esse valor como pago. Para o usuário principal, essa coluna não existe: ele não paga a si mesmo.',
        },
        { heading: 'Alterar uma parte manualmente' },
        {
          steps: [
            'Na linha, clique no valor do serviço.',
            'Digite o valor e pressione [Enter].',
            'Os outros técnicos recebem o resto. O total do serviço não muda.',
            'O sinal † mostra que alguém alterou a parte.',
            'Se quiser voltar a dividir por igual, clique de novo no valor e depois em {icon:undo}. O † desaparece.',
          ],
        },
        {
          text: 'Esse valor também é após o desconto e sem imposto. O Zelvano guarda a proporção: se o relatório mudar, todas as partes mudam junto. Na desmontagem/montagem, a divisão é sempre por igual.',
        },
        {
          text: 'Se você atribuiu peças a técnicos no serviço de granizo, vale essa divisão. O sinal ‡ mostra isso. Um valor informado manualmente tem prioridade, e {icon:undo} leva de volta às peças. A divisão só é por igual quando não há atribuição.',
        },
        { heading: 'Serviços com outras empresas' },
        {
          warning:
            'Serviços passados adiante, recebidos e feitos como subcontratado não contam para os técnicos que reparam amassados, pois o relatório deles traz o preço inteiro para o cliente. O dinheiro deles está em **{analyticsSubTitle}** e **{analyticsAufTitle}**. A tabela da desmontagem/montagem os inclui.',
        },
        { heading: 'Passar a lista adiante' },
        {
          text: '**{copy}** no canto superior direito leva a lista inteira. Em um e-mail, você a cola como tabela; no Excel, como números. **{techJobsGroupByWeek}** dá a cada semana um título e um total, e com {icon:copy} você copia só uma semana.',
        },
      ],
    },
  },
})
