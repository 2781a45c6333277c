/*
 * Supplies the Portuguese wording for the help section on managing documents, as one object
 * literal handed to translateSection. The German section comes in through a type-only import, so
 * it gives the compiler a shape to work with and adds no runtime dependency on the German module.
 * Each article sits under a string id and combines a title, a string of search words and an
 * ordered content array. That array mixes small blocks whose single key, such as text, facts,
 * steps or marks, tells the kinds apart, and its order carries meaning, because a heading
 * introduces the blocks after it. Nothing here keeps state or computes a value.
 */
import { translateSection } from '../articleTexts'
import type { documents as german } from '../de/documents'

/**
 * The call has two stages: the first takes only the German type as an explicit argument, the
 * second takes the texts. Article ids and the keys inside legend and marks are identifiers, so
 * only their values are translated. The same key can carry different text per article: insurance
 * describes splitting an invoice in documents-icons but a customer's confirmation in
 * documents-badges. Names in braces stay untranslated even where they look German, as in
 * {emailSenden}; prefixed forms such as {icon:menu} or {mark:versionSent} do too. Search strings
 * deliberately hold synonyms absent from the prose, for example baixar, descarregar and transferir
 * for downloading.
 */
export const documents = translateSection<typeof german>()({
  title: 'Gerenciar documentos',
  articles: {
    'documents-icons': {
      title: 'O que fazem os ícones e menus de uma linha',
      search:
        'ícones símbolos botões menu três pontos ações lápis editar olho pré-visualização envelope e-mail enviar abrir pasta baixar download descarregar transferir pdf imprimir impressora lixeira excluir eliminar apagar capacete aperto de mão subcontratado fatura emitir recibo nota de crédito fatura de cancelamento contrato de aluguel cessão de crédito assinatura termo de entrega verificar fotos duplicar cópia exportar zip restaurar histórico o que significa o ícone',
      content: [
        {
          text: 'Um clique na linha abre o documento. O resto que você pode fazer com ele fica à direita: os próximos passos como ícones, tudo o mais no menu {icon:menu}.',
        },
        {
          text: 'No computador, os ícones de um serviço aparecem assim que você passa o mouse sobre a linha dele. No celular e no tablet, o menu {icon:menu} fica sempre junto do serviço; no celular, com o próximo passo ao lado.',
        },
        { heading: 'Ícones de um serviço' },
        {
          legend: {
            preview: '**{vorschau}**: mostra o PDF pronto. Nada é enviado.',
            mail: '**{emailSenden}**: abre a pré-visualização do e-mail. Se houver um termo de entrega, escolha primeiro o que enviar: o relatório ou o termo.',
            done: 'O próximo status, por exemplo **{markAccepted}** ou **{markCompleted}**.',
            insurance: '**{direktVersicherung}**: divide a fatura entre a seguradora e o cliente.',
            invoice: '**{createInvoice}**: fatura o trabalho concluído.',
            receipt: '**{quittungSubmenuLabel}**: o cliente paga na hora, e não há fatura.',
            partner:
              '**{subcontractors}** ou **{subAuftragModalTitle}**: remuneração, documentos e pagamento de um trabalho que você passou adiante ou recebeu. Um número como 2/4 diz até onde ele chegou.',
            menu: '**{invoiceTableActions}**: tudo o mais.',
          },
        },
        {
          note: 'Se um contratante não permitiu alterações, o serviço dele não se abre. A linha diz isso quando você clica.',
        },
        { heading: 'Linha de uma fatura' },
        {
          text: 'Um clique na linha mostra a fatura. O próximo passo fica ao lado, com o nome dele: **{issueInvoiceButton}** em um rascunho, pois só a emissão dá o número; depois **{emailSenden}**, **{remindCustomer}** ou **{markPaidShort}**. No menu {icon:menu}, você encontra:',
        },
        {
          legend: {
            history: '**{historie}**: quem fez o que com a fatura e quando.',
            mail: '**{emailSenden}**: na pré-visualização, os relatórios estão disponíveis como outros anexos.',
            print: '**{drucken}**: abre a janela de impressão com o PDF.',
            download: '**{download}**: salva o PDF.',
            folder: '**{ordnerOeffnen}**: a pasta com os PDFs salvos, no computador.',
            payment: '**{paymentReceivedAction}**: o que realmente entrou.',
            creditNote:
              '**{gutschriftErstellen}**: corrige uma fatura que o cliente já tem. Nos países da UE, o item se chama **{stornorechnungErstellen}**.',
            cancel: '**{cancelInvoiceAction}**: a fatura deixa de valer, o número dela fica.',
            delete:
              '**{delete}**: remove rascunhos e faturas nunca enviadas. Em todas as outras, o item leva ao cancelamento.',
          },
        },
        { heading: 'Menu de um serviço' },
        {
          legend: {
            history: '**{historie}**: o que aconteceu, e-mails enviados e versões anteriores.',
            print:
              '**{drucken}**: abre a janela de impressão. Em um serviço com desconto, você escolhe a versão para o cliente ou para a seguradora.',
            download: '**{downloadPDF}**: com a mesma escolha.',
            copy: '**{kopieAction}**: o mesmo documento com a marca «{pdfKopieWatermark}».',
            folder: '**{ordnerOeffnen}**: a pasta do serviço, se houver uma pasta de trabalho.',
            photos:
              '**{fotosPruefen}**: verifica se todas as fotos estão na pasta de trabalho e reencontra as que foram movidas. Diz quantas faltam e nunca exclui nenhuma. {new:4.27}',
            sign: '**{abtretungserklaerungErstellen}**: o cliente cede o crédito dele perante a seguradora. Mais tarde, o item mostra a cessão.',
            insurance: '**{direktVersicherung}**: só se houver uma seguradora no serviço.',
            approve:
              '**{customerApprovalSign}**: o cliente confirma o serviço no dispositivo. Depois, o item mostra a confirmação.',
            rental:
              '**{rentalSubmenuLabel}**: para o carro reserva. Se ainda não houver nenhum carro de aluguel cadastrado, o item leva até lá.',
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: o cliente assina na entrega. Depois, você pode ver o termo ou refazê-lo.',
            billedElsewhere:
              '**{externBilledMenuSet}**: para trabalho que você faturou fora do Zelvano.',
            duplicate: '**{parkDuplicate}**: um novo serviço com os mesmos dados.',
            package:
              '**{jobPackageExport}**: tudo do serviço em um arquivo, para a seguradora, o advogado ou o seu arquivo.',
            transfer: '**{jobTransferExport}**: para outra oficina com Zelvano.',
            restore: '**{wiederherstellen}**: traz de volta um documento arquivado ou cancelado.',
            delete:
              '**{delete}**, em vermelho: remove serviços novos. O que já foi enviado ou faturado vai apenas para o arquivo.',
          },
        },
        {
          note: 'O menu só mostra o que é possível no momento. O próximo passo passa para a linha como ícone, por exemplo a fatura, assim que o trabalho está pronto.',
        },
        {
          tip: '{new:4.25.28} Antes de criar uma fatura, o Zelvano pergunta. Com **{invoiceCreateConfirmDontAskAgain}**, você desliga a pergunta neste dispositivo para sempre. Se faltar algo na fatura, ele pergunta mesmo assim.',
        },
      ],
    },
    'documents-tabs': {
      title: 'Qual documento fica em qual aba',
      search:
        'abas guias separadores listas orçamento proposta relatório de serviço relatório serviço subcontratação subcontratado fatura nota de crédito recibo dinheiro pago carro de aluguel carro reserva contrato de aluguel onde encontro aba faltando não aparece',
      content: [
        {
          text: 'Cada tipo de documento tem a sua aba na parte de cima da janela. Cada linha mostra data, cliente, veículo e status e o que você pode fazer em seguida.',
        },
        {
          facts: [
            [
              '{kostenvoranschlaege}',
              'Propostas sem compromisso, granizo e estacionamento juntos. Quando uma é aceita, ela segue como relatório.',
            ],
            [
              '{arbeitsrapporte}',
              'Os reparos. O filtro {icon:filter} separa granizo e estacionamento por **{typ}**.',
            ],
            [
              '{subArbeit}',
              'Serviços que você passou a um subcontratado ou recebeu de um contratante.',
            ],
            [
              '{rechnungen}',
              'Faturas e notas de crédito ou faturas de cancelamento, em uma tabela própria com valores e prazos.',
            ],
            [
              '{tabQuittungen}',
              'Serviços pagos na hora. O recibo substitui a fatura; os dois juntos nunca existem.',
            ],
            ['{tabMietvertraege}', 'Contratos de carros reserva.'],
          ],
        },
        {
          warning:
            'Se faltar uma aba, ela está desligada. **{tabMietvertraege}** só existe em países com contratos de aluguel, e só depois que você os ativa em _{settings} › {settings.nav.mietfahrzeug}_. **{subArbeit}** precisa do **{subcontractorEnabledLabel}** em _{settings} › {settings.nav.team}_.',
        },
      ],
    },
    'documents-search': {
      title: 'Procurar, filtrar e ordenar documentos',
      search:
        'procurar encontrar buscar busca pesquisar pesquisa em tudo pesquisa geral ctrl+k lupa placa matrícula número do chassi vin chassi cliente nome número filtro filtrar limpar redefinir status tipo granizo estacionamento manual categoria seguradora subcontratado ordenar ordem data valor desconto valor para a seguradora serviço sumiu desapareceu não encontrado',
      content: [
        {
          text: 'Digite no campo de pesquisa acima da lista o que você sabe do carro ou do cliente. Basta uma parte, e a ordem das palavras não importa.',
        },
        { heading: 'Campo de pesquisa da lista' },
        {
          text: 'Nas abas {kostenvoranschlaege}, {arbeitsrapporte} e {subArbeit}, ele encontra número do documento, cliente, empresa, placa, número do chassi, marca, modelo, seguradora, número do serviço e técnico. Espaços e hifens não importam. Se um carro foi encontrado pelo número do chassi, os últimos seis caracteres dele aparecem na linha. {new:4.27}',
        },
        {
          text: 'Nas outras abas, ele procura por número, cliente, veículo e número do relatório. Se nada for encontrado ali, a lista indica as abas em que há resultados.',
        },
        { heading: '{globalSearchTitle}' },
        {
          text: 'A lupa {icon:search} no alto ou [{globalSearchKeys}] pesquisa ao mesmo tempo em serviços, faturas, recibos, contratos de aluguel e clientes. Com [↓] e [↑] você escolhe, [Enter] abre, [Esc] fecha. Um documento aparece marcado na aba dele; um cliente, nos contatos. {new:4.27}',
        },
        { heading: '{listFilters}' },
        {
          text: 'Os status são botões acima da lista; todos os outros filtros ficam em {icon:filter}. Se algum estiver escolhido, **{zuruecksetzen}** mostra tudo de novo.',
        },
        {
          facts: [
            [
              '{status}',
              'Diferentes em cada aba. O número diz quantos documentos são. Os status detalhados de uma fatura ficam em {icon:filter}.',
            ],
            ['{typ}: {arbeitsrapporte}', '{hagelschaden} ou {parkBadge}.'],
            [
              '{typ}: {rechnungen}',
              '{hagelschaden}, {parkBadge}, {invoiceTypeMix}, {invoiceTypeManual}, {gutschrift} e as suas próprias categorias.',
            ],
            ['{versicherung}', 'Todas as que aparecem na lista.'],
            ['{subFirma}', 'Só em {subArbeit}.'],
            [
              '{subStateFilterLabel}',
              'Só em {subArbeit}: até onde chegaram o trabalho e o pagamento dele.',
            ],
            ['{kunde}', 'Ao digitar, aparecem sugestões.'],
          ],
        },
        { heading: 'Ordem' },
        {
          text: 'Clique no título de uma coluna: **{kunde}**, **{versicherung}**, **{betrag}** ou **{datum}**. Um segundo clique inverte a ordem. As faturas são ordenadas por **{invoiceTableNr}** ou **{datum}**, a mais recente primeiro. O dispositivo guarda a sua escolha. Em telas menores, escolha a ordem dos serviços em {icon:menu} acima da lista.',
        },
        {
          note: 'No celular, esse menu não existe. Tudo o que há nele, você encontra lá em {icon:filter}.',
        },
        { heading: 'Valor para o cliente ou para a seguradora' },
        {
          text: 'Em {icon:menu} acima da lista, você escolhe em **{betrag}** entre **{variantKunde}** e **{variantVersicherung}**. A seguradora vê o total sem o desconto do cliente; ele aparece então em azul. Nada é salvo nem recalculado com isso. Pequenas diferenças de arredondamento são possíveis, e a ordem continua seguindo o valor do cliente. {new:4.27}',
        },
        { heading: 'Data de um relatório' },
        {
          text: 'A linha mostra o dia em que o relatório passou pela última vez para **{statusInArbeit}** ou **{statusErledigt}**. Assim, o trabalho atual fica no alto. A data do reparo e a da fatura não mudam.',
        },
      ],
    },
    'documents-badges': {
      title: 'O que significam as etiquetas de uma linha',
      search:
        'etiquetas badges marcas selos cores faturado não faturado quitado vencido atrasado vermelho verde laranja amarelo rascunho versão v2 v3 alterado após o envio cadeado bloqueado sub em aberto sub-in direto técnicos clipe anexos carro reserva nota de crédito fatura de cancelamento pago em parte o que significa a etiqueta',
      content: [
        {
          text: 'As etiquetas dizem em que pé está um serviço. Uma etiqueta colorida significa: há algo a fazer aqui.',
        },
        {
          facts: [
            [
              'Círculo antes da linha',
              'O status. Um clique nele escolhe outro. Verde significa pronto.',
            ],
            ['Ícones pequenos', 'Outros documentos do serviço. Um clique os abre.'],
            [
              'Palavra antes do valor',
              'O mais importante primeiro. Se houver mais, aparece ao lado um número como +2; um clique mostra todas.',
            ],
          ],
        },
        { note: 'No celular, a palavra e os ícones ficam abaixo do serviço.' },
        { heading: 'Palavras em um serviço' },
        {
          marks: {
            billed: 'Há uma fatura. Um clique leva até ela.',
            billOverdue: 'A fatura está vencida.',
            unbilled: 'O trabalho está pronto há alguns dias, mas ninguém o faturou.',
            receipted: 'Pago na hora. Um clique leva ao recibo.',
            billedElsewhere: 'Faturado fora do Zelvano.',
            direct: 'A fatura é dividida entre a seguradora e o cliente.',
            subOpen:
              'Um subcontratado está com o serviço. Ele está {subStateZugewiesen}, {subStateInArbeit}, {subStateOffen} (o trabalho voltou, mas você ainda deve o dinheiro) ou {subStateBezahlt}. {new:4.27}',
            subOutdated: 'O subcontratado ainda tem os números de antes de uma alteração.',
            received: 'O serviço vem de um contratante.',
            technicians:
              'O número de técnicos que trabalham nele. Passe o mouse por cima para ver os nomes.',
            version: 'Editado mais tarde; antes disso, ninguém tinha o documento.',
            versionSent:
              'Editado depois de enviado, confirmado ou faturado. A etiqueta indica o motivo.',
            photosMissing: 'Faltam fotos depois de uma restauração.',
          },
        },
        { heading: 'Ícones em um serviço' },
        {
          legend: {
            rental: 'Há um contrato de aluguel de um carro reserva.',
            mailSent: 'Enviado por e-mail. Passe o mouse por cima para ver o dia e o destinatário.',
            sign: 'O cliente cedeu o crédito dele.',
            insurance: 'O cliente confirmou o serviço.',
            protocolSigned: 'O cliente assinou a entrega.',
            report: 'O número de documentos anexados.',
          },
        },
        { heading: 'Etiquetas de uma fatura' },
        {
          marks: {
            draft: 'Ainda não tem número. Ela o recebe na emissão.',
            partlyPaid: 'Uma parte está paga, o resto continua em aberto.',
            overpaid: 'Entrou mais dinheiro do que o cobrado.',
            settled: 'O saldo em aberto foi baixado.',
            paid: 'O cadeado diz: o status não muda mais. Para corrigir, use uma nota de crédito ou um cancelamento.',
          },
        },
        {
          note: 'Notas de crédito, nos países da UE faturas de cancelamento, têm valores em vermelho. A seta na linha delas leva à fatura.',
        },
        {
          warning:
            'Com {mark:versionSent}, o cliente ou a seguradora tem uma versão diferente da sua. Leia o **{historie}** antes de enviar o documento de novo.',
        },
      ],
    },
    'documents-batch': {
      title: 'Editar vários documentos de uma vez',
      search:
        'selecionar vários selecionar todos marcar todos caixa de seleção seleção em lote ação em massa juntos fatura coletiva e-mail com vários baixar vários pdf excluir eliminar muitos de uma vez marcar como pago',
      content: [
        {
          text: 'Marque os documentos; o que você escolher depois na parte de baixo da tela vale para todos.',
        },
        {
          steps: [
            'Marque a caixa à esquerda em cada linha. A caixa no cabeçalho da lista escolhe todas as linhas que você vê.',
            'Embaixo aparece uma barra escura. Ela diz quantos documentos estão escolhidos e quanto eles somam.',
            'Clique na barra no que deve acontecer com todos. Uma mensagem avisa quando estiver feito.',
          ],
        },
        {
          note: 'No celular, mantenha a primeira linha pressionada e depois toque nas outras. Isso funciona com serviços, não com faturas.',
        },
        {
          facts: [
            ['{downloadPDF}', 'Cada documento como um PDF próprio.'],
            [
              '{emailSenden}',
              'Um único e-mail com todos os documentos. Eles precisam ser do mesmo cliente, e o máximo são dez.',
            ],
            ['{batchInvoiceTooltip}', 'Uma fatura única para serviços do mesmo cliente.'],
            ['{techJobsMarkPaid}', 'Em faturas: todo o valor em aberto entrou hoje.'],
            [
              '{delete}',
              'Remove documentos novos e arquiva os outros. Faturas que o cliente já tem ficam como estão.',
            ],
          ],
        },
        {
          tip: 'Para uma fatura coletiva, escolha primeiro o cliente no filtro {icon:filter}. Assim, a caixa no cabeçalho só marca os serviços dele.',
        },
        {
          warning:
            'Antes de excluir, o Zelvano pergunta só uma vez para todos. Confira o número e os nomes na pergunta. Documentos que você não vê mais depois de uma nova pesquisa continuam escolhidos; a barra indica quantos são.',
        },
      ],
    },
    'documents-archive': {
      title: 'Excluir, arquivar e recuperar',
      search:
        'excluir apagar eliminar arquivo arquivar arquivado restaurar recuperar lixeira reciclagem cancelar cancelado excluído sem querer por engano documento sumiu desapareceu serviço faltando desfazer guardar definitivo excluir um relatório',
      content: [
        {
          text: 'Só se exclui em definitivo o que ninguém além de você tem. Todo o resto vai para o arquivo, e de lá você o recupera.',
        },
        {
          facts: [
            [
              'Serviço novo',
              'Se ele está em {statusEntwurf} ou {statusNeu} e nunca foi enviado nem faturado, **{delete}** o remove em definitivo.',
            ],
            [
              'Qualquer outro serviço',
              'Enviado, aceito ou faturado: **{delete}** o coloca no arquivo. Ele só desaparece da lista.',
            ],
            [
              'Fatura',
              'Se o cliente já a tem, ela é cancelada com um motivo, não excluída. Uma fatura cancelada não volta; no lugar dela entra uma fatura substituta.',
            ],
            [
              'Status {statusStorniert}',
              'O Zelvano pede um motivo; em rascunhos, só um sim. No campo de status não dá para voltar atrás, mas com **{wiederherstellen}** dá.',
            ],
          ],
        },
        { heading: 'Recuperar um documento' },
        {
          steps: [
            'Abra {icon:menu} acima da lista, no celular {icon:filter}, e escolha **{archiviertAnzeigen}**. Na aba {rechnungen}, o item se chama **{storniertAnzeigen}**.',
            'Procure o documento no fim da lista. Ele aparece em cinza.',
            'No menu {icon:menu} dele, escolha **{wiederherstellen}** {icon:restore}. Ele volta a ficar com os outros. Em faturas canceladas, esse item não existe.',
          ],
        },
        {
          tip: 'Falta um documento? Mostre primeiro os arquivados e depois clique em **{zuruecksetzen}**, caso ainda haja um filtro escolhido.',
        },
        {
          warning:
            'Quem exclui de novo um documento arquivado o perde, com fotos e anexos. O Zelvano pergunta antes. No registro fica anotado que o documento existiu e quem o excluiu; assim, a numeração continua compreensível para o cliente e para o fisco.',
        },
      ],
    },
  },
})
