/*
 * Provides the Portuguese help section on the history of documents: who changed what, which
 * earlier versions are kept and how the log is archived, exported and checked. It moves from the
 * everyday view in the history panel to the PDF kept with a version, and ends with retention and
 * the check of the chained entries. The texts go to translateSection together with the type of the
 * German section, whose import disappears when compiled. Menu paths and button labels are written
 * as keys in braces, so the prose has to read well around them.
 */
import { translateSection } from '../articleTexts'
import type { audit as german } from '../de/audit'

/**
 * Braces hold two kinds of content: in {icon:history} the part after the colon is a name and
 * stays, while in {green:verde} it is the visible word and is translated. The wording of the
 * version triggers carries meaning: "antes de" says the state before the action is kept, as with
 * sending or cancelling, and "quando" ties the version to the event itself, as with a status
 * change or a signature. Announced counts must match their lists: three things kept, two tabs,
 * four moments for the PDF and two ways to handle a break.
 */
export const audit = translateSection<typeof german>()({
  title: 'Histórico e comprovação',
  articles: {
    'audit-trail': {
      title: 'Quem alterou o quê e quando?',
      search:
        'histórico registro de atividades registro log relógio quem alterou quem mudou quando foi enviado e-mail chegou enviado comprovante prova rastrear fisco fiscalização auditoria auditor seguradora pergunta manipulação à prova de fraude linha do tempo detalhes nota',
      content: [
        {
          text: 'O Zelvano anota em cada documento quem o criou, alterou, enviou ou cancelou e quando. Você não precisa ativar nada para isso. Três coisas são guardadas:',
        },
        {
          facts: [
            [
              '{activityLog}',
              'Cada ação, por exemplo criar, editar, enviar, cancelar e arquivar. Com ela ficam a data, a hora e quem a fez.',
            ],
            [
              '{emailHistory}',
              'Cada e-mail enviado, com destinatário e hora, e se ele foi entregue.',
            ],
            [
              '{documentVersions}',
              'A versão antes de cada alteração importante, com o PDF que o cliente recebeu na época.',
            ],
          ],
        },
        { heading: 'Por que o registro serve como prova' },
        {
          text: 'Cada entrada é encadeada com a anterior. Se alguém alterar uma entrada depois, a cadeia não fecha mais, e uma verificação mostra o ponto.',
        },
        { heading: 'Onde você vê o histórico' },
        {
          text: 'Na linha do documento, abra {icon:menu} e clique em {icon:history} **{historie}**. O histórico se abre à direita, com duas abas:',
        },
        {
          facts: [
            [
              '{timelineStory}',
              'Os passos mais importantes em uma linha do tempo: criado, em andamento, concluído, faturado, pago.',
            ],
            [
              '{timelineDetails}',
              'Tudo, também o que foi salvo no caminho e os recálculos. Aqui ficam também os e-mails e as versões.',
            ],
          ],
        },
        {
          text: 'As cores na linha do tempo: cinza significa criado, azul em andamento, {green:verde} concluído, enviado ou pago, {red:vermelho} cancelado. Bem no alto, você pode registrar uma nota, por exemplo depois de um telefonema.',
        },
      ],
    },
    'audit-versions': {
      title: 'Versões anteriores e o PDF da época',
      search:
        'versão versões v2 v3 versão anterior versão antiga antes depois pdf da época o que o cliente recebeu reclamação disputa redução seguradora corta prova substituído alterado após o envio relatório original reencontrar fatura',
      content: [
        {
          text: 'Se você altera um documento que já foi enviado, a versão anterior dele é mantida. No histórico {icon:history}, em **{timelineDetails}** › **{documentVersions}**, você encontra cada versão.',
        },
        {
          text: 'Na lista, o documento recebe então uma etiqueta: {mark:version}, mais tarde v3 e assim por diante. Em serviços, um clique nela abre as versões.',
        },
        { heading: 'Quando surge uma versão' },
        {
          facts: [
            ['{versionTriggerSend}', 'Antes de o documento sair por e-mail.'],
            ['{versionTriggerHandOut}', 'Quando uma fatura é impressa ou baixada.'],
            ['{versionTriggerEdit}', 'Antes de você alterar um documento já enviado.'],
            [
              '{versionTriggerStatus}',
              'Quando o status muda, por exemplo para **{statusErledigt}**.',
            ],
            ['{versionTriggerCancel}', 'Antes de você cancelar uma fatura.'],
            ['{versionTriggerCreditNote}', 'Antes de você criar uma nota de crédito.'],
            ['{versionTriggerRecalc}', 'Antes de o valor ser recalculado.'],
            ['{versionTriggerCustomerApproval}', 'Quando o cliente assina o relatório na tela.'],
            ['{versionTriggerSyncMerge}', 'Antes de ser adotada a alteração de outro dispositivo.'],
          ],
        },
        { heading: 'O PDF da época' },
        {
          text: 'Em cada envio e em cada conclusão, o Zelvano guarda o PDF como ele era naquele momento. Você o baixa na versão com {icon:download}. Para isso, é preciso ter escolhido uma pasta de trabalho. Ele só é excluído se você ativar isso em _{settings} › {settings.nav.speicher} › {pdfArchiv}_.',
        },
        { text: 'Isso acontece em quatro momentos:' },
        {
          list: [
            'Você envia por e-mail um relatório, uma fatura, uma nota de crédito ou uma cessão de crédito.',
            'Um serviço muda para **{statusErledigt}** ou uma fatura para **{statusRechnungZugestellt}**.',
            'Você cancela uma fatura.',
            'Você cria uma nota de crédito.',
          ],
        },
        {
          tip: 'Se um cliente reclamar ou uma seguradora reduzir o valor, responda com esse PDF. Ele mostra exatamente o que você enviou.',
        },
      ],
    },
    'audit-retention': {
      title: 'Guardar, exportar e verificar o registro',
      search:
        'guarda prazo de guarda retenção arquivo arquivar 10 anos gobd gebüv lei obrigação fiscalização fisco auditor revisor export json entregar registro verificar cadeia quebra quebras selar pacote forense perito registros antigos desapareceram',
      content: [
        {
          text: 'As entradas antigas do registro passam sozinhas para um arquivo. Assim o Zelvano continua rápido, e nada se perde.',
        },
        { heading: 'Quanto tempo as entradas ficam aqui' },
        {
          text: 'Você escolhe o prazo no computador, em _{settings} › {settings.nav.speicher} › {auditRetentionTitle}_. O padrão são **{auditRetention24}**. Também há {auditRetention12}, {auditRetention60}, {auditRetention120} e **{auditRetentionUnlimited}**. O arquivo fica na pasta de trabalho e faz parte, portanto, do backup dela.',
        },
        {
          text: 'Com **{auditRetentionRunButton}**, você arquiva na hora. Em **{auditRetentionRestoreSection}**, você traz de volta anos específicos. No histórico de um documento, a opção **{auditRetentionShowArchived}** também mostra o arquivo.',
        },
        {
          warning:
            'O arquivo faz parte da guarda exigida por lei: 10 anos, conforme a GeBüV na Suíça e a GoBD na Alemanha. O Zelvano não exclui nada dele. Mas, se a pasta de trabalho se perder, o arquivo também falta. Por isso, faça sempre o backup da pasta de trabalho inteira.',
        },
        { heading: 'Entregar o registro' },
        {
          text: 'Se o seu contador ou um fiscal pedir o registro, clique em **{auditExport}** em _{settings} › {settings.nav.speicher} › {auditProtokoll}_. O arquivo contém o registro inteiro.',
        },
        { heading: 'Verificar se nada foi alterado' },
        {
          text: 'No mesmo quadro, clique em **{chainCheckButton}**. Se tudo estiver em ordem, aparece: «{chainAllValid}».',
        },
        {
          text: 'A verificação ignora entradas de um backup ou de um segundo dispositivo. Cada quebra que ela não consegue explicar, ela mostra com data, documento e causa. Você tem então duas possibilidades:',
        },
        {
          facts: [
            [
              '{chainForensicExport}',
              'Salva em um arquivo a entrada, as vizinhas dela e o documento. Com ele, um perito pode investigar o caso.',
            ],
            [
              '{chainSealButton}',
              'Você aceita quebras que vêm de backups antigos ou da sincronização entre dispositivos. Alterações posteriores continuam sendo verificadas. O próprio ato de selar também fica depois no registro.',
            ],
          ],
        },
      ],
    },
  },
})
