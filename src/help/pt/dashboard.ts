/*
 * Supplies the Portuguese help texts for the dashboard, in two articles: one explains the figures,
 * lists and backup warning shown there, the other the actions that can be done without opening a
 * job. The texts are passed to translateSection together with the type of the German section,
 * which is imported as a type only, so this import adds no German text at run time. The alias
 * `german` is needed because the exported constant carries the same name as the imported one.
 */
import { translateSection } from '../articleTexts'
import type { dashboard as german } from '../de/dashboard'

/**
 * Even the section title is a token, and so are several headings and fact labels; the wording
 * around them has to fit whatever label is put in. The reminder delay comes from
 * {figure:unbilledDays}, while the five rows per list and the 7-day backup limit are typed into
 * the sentences and need editing by hand if they change. The overdue rule is a strict comparison:
 * with a 30-day term an invoice is not yet overdue 30 days after sending, but is after 31. The
 * term is looked up in order: the invoice's own, then the customer's, then the default.
 */
export const dashboard = translateSection<typeof german>()({
  title: '{dashboard}',
  articles: {
    'dashboard-overview': {
      title: 'O que o painel mostra',
      search:
        'painel dashboard página inicial visão geral início números novos serviços em andamento vencidas atrasadas enviadas em aberto pronto não faturado esquecido a faturar prazo prazo de pagamento quem não pagou ordenar misto backup cópia de segurança aviso amarelo 7 dias hoje tarefas pendências',
      content: [
        {
          text: 'O painel diz o que há para fazer hoje: quais carros esperam, quais estão em andamento e quem ainda não pagou. Um clique em um número abre a lista com exatamente esses documentos.',
        },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Relatórios de granizo e de dano de estacionamento com o status **{statusNeu}**.',
            ],
            ['{dashInArbeit}', 'Relatórios em que se está trabalhando.'],
            [
              '{dashRechnungenZugestellt}',
              'Faturas que o cliente já tem e que ainda estão em aberto. As pagas, canceladas e creditadas não contam.',
            ],
            [
              '{dashUnbilled}',
              'Serviços prontos que estão há dias sem fatura nem recibo. O número é laranja e só aparece quando há algum. Um rascunho já conta como fatura. Na lista, esses mesmos serviços têm a etiqueta {mark:unbilled}.',
            ],
            [
              '{dashOverdue}',
              'Faturas com o prazo de pagamento vencido. O número é vermelho e só aparece quando há alguma.',
            ],
          ],
        },
        {
          text: 'Em _{settings} › {settings.nav.finanzen} › {settings.terms}_, você define depois de quantos dias o Zelvano lembra você de um serviço pronto. No início são {figure:unbilledDays}; com 0, ele lembra na hora.',
        },
        {
          tip: 'Uma fatura está vencida quando passaram mais dias desde o envio do que o prazo permite. Vale o prazo com que ela foi emitida; se não houver, o do cliente; se não houver, o seu prazo padrão. Se você mudar o prazo padrão mais tarde, nada muda nas faturas antigas.',
        },
        { heading: 'As três listas' },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Os próximos cinco, com data do reparo, cliente, veículo, placa, tipo e número do relatório.',
            ],
            [
              '{dashInArbeit}',
              'Até cinco. Com **{markCompleted}** no fim da linha, você conclui o serviço.',
            ],
            [
              '{dashRechnungenZugestellt}',
              'Até cinco. As vencidas estão marcadas em vermelho. Se uma fatura incluir vários carros, aparece **{dashGemischt}** no veículo.',
            ],
          ],
        },
        {
          text: 'Para ordenar os serviços, clique em **{dashRepDatum}**, **{datum}** ou **{rapportNr}**; um segundo clique inverte a ordem. Um clique em uma linha leva ao documento na lista dele.',
        },
        {
          warning:
            'Se houver um aviso amarelo no alto, o último backup automático tem mais de 7 dias. Se algo se perder agora, falta o trabalho desses dias. Clique no aviso e depois em **{autoBackupManualButton}**.',
        },
      ],
    },
    'dashboard-actions': {
      title: 'O que você resolve direto no painel',
      search:
        'concluído botão concluir finalizar avisar pronto terminar serviço desfazer delegação atribuições em aberto entregar cliente subcontratado visão geral quanto devo em aberto pago empresa serviços em andamento remover cruz',
      content: [
        {
          text: 'Três coisas você faz aqui sem abrir nenhum serviço: concluir trabalhos, acompanhar os clientes que passou adiante e ver quanto deve aos subcontratados.',
        },
        { heading: 'Concluir um serviço' },
        {
          text: 'Na lista **{dashInArbeit}**, clique em **{markCompleted}**. O serviço sai da lista e está pronto para ser faturado. Se foi o errado, **{vaultScanUndo}** na mensagem embaixo resolve.',
        },
        {
          tip: 'Assim, no fim do dia, você conclui vários carros prontos em poucos segundos.',
        },
        { heading: '{subOpenDelegationsTitle}' },
        {
          text: 'Aqui estão os clientes que você passou a um subcontratado e para os quais ainda não há relatório: nome, oficina e o dia em que você enviou o arquivo. Quando o serviço pronto volta, o registro desaparece sozinho. Com {icon:dismiss}, você o remove manualmente.',
        },
        { heading: '{subcontractorSummary}' },
        {
          text: 'Bem embaixo, cada subcontratado tem uma linha. Um clique nela mostra todos os serviços dele, com número do relatório, cliente, veículo e valor.',
        },
        {
          facts: [
            [
              '{subJobsInProgress}, {subJobsCompleted}',
              'Quantos serviços ele tem em andamento e quantos estão prontos.',
            ],
            [
              '{subAmountOwed}',
              'O que você ainda deve a ele por trabalho concluído. Francos e euros ficam separados.',
            ],
            ['{subAmountPaid}', 'O que ele já recebeu.'],
          ],
        },
      ],
    },
  },
})
