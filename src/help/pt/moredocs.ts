/*
 * Supplies the Portuguese help texts for receipts, rental contracts, signed handover forms, the
 * ZIP package of a job and the transfer of a job to another workshop. The texts are plain data:
 * each article sits under an id and has a title, a string of search words and an ordered list of
 * content blocks. The whole object goes through translateSection, which receives the type of the
 * German section as its type argument. That section is imported as a type only, so this import
 * loads no German text at runtime. Control passes through here once, when the module is first
 * loaded and the exported value is built.
 */
import { translateSection } from '../articleTexts'
import type { moredocs as german } from '../de/moredocs'

/**
 * The first call takes only the type argument, the second the texts, so the German type can be
 * named while the argument's own type is still inferred. Translate the prose, but keep article
 * ids, the keys inside marks and legend, and brace tokens such as {icon:menu} or
 * {article:insurance-abtretung} unchanged, since they are identifiers. Backticked names such as
 * `{fahrzeug}` are shown to readers as placeholders to type, so translating them would teach a
 * wrong name. Search strings deliberately hold words the article avoids: partilhar and encriptar
 * stand there, while the text says compartilhar and criptografar. Steps depend on their order.
 */
export const moredocs = translateSection<typeof german>()({
  title: 'Outros documentos',
  articles: {
    'invoices-quittung': {
      title: 'Emitir um recibo quando o cliente paga na hora',
      search:
        'recibo comprovante comprovante de pagamento talão dinheiro em espécie pagamento em dinheiro cartão pagamento com cartão twint transferência pago na hora paga ao retirar o carro confirmar recebimento quitação quitado assinatura em vez de fatura enviar recibo cancelar recibo recibo errado',
      content: [
        {
          text: 'O recibo comprova que o cliente pagou ao retirar o carro. Um serviço recebe uma fatura ou um recibo, nunca os dois.',
        },
        {
          steps: [
            'Na aba **{arbeitsrapporte}**, abra o menu {icon:menu} de um relatório com o status **{statusErledigt}** e escolha **{quittungSubmenuLabel}**.',
            'Escolha **{receiptModalMethodLabel}** e **{receiptModalPaymentDateLabel}**. O valor vem do relatório.',
            'Se quiser, peça a assinatura do cliente.',
            'Clique em **{receiptModalConfirm}**. O PDF aparece, e o recibo está na aba **{tabQuittungen}**.',
          ],
        },
        {
          text: 'As opções são {paymentMethodCash}, {paymentMethodCard}, {paymentMethodTransfer} e {paymentMethodOther}; na Suíça, também {paymentMethodTwint}.',
        },
        { heading: 'Número, pasta e assinatura' },
        {
          list: [
            'Os recibos têm números próprios, por exemplo {figure:receiptNumber}.',
            'O PDF fica na pasta de trabalho, dentro do ano, em _{figure:receiptsFolder}_. Cada recibo tem ali a sua própria pasta.',
            'O relatório recebe a etiqueta {mark:receipted} e está encerrado. Um clique nela leva ao recibo.',
            'A sua própria assinatura você registra uma vez em _{settings} › {settings.nav.dokumente} › {receiptOperatorSignatureTitle}_. Ela aparece em cada recibo novo.',
          ],
        },
        { heading: 'Ver e enviar' },
        {
          text: 'Um clique na linha mostra o recibo {icon:preview}. Ao lado, à direita, você o envia por e-mail {icon:mail} ou o imprime. **{download}** e **{historie}** ficam no menu {icon:menu}.',
        },
        {
          text: 'O e-mail oferece o relatório e o contrato de aluguel como outros anexos, se existirem. Marque o que deve ir junto; o recibo vai sempre. {new:4.27}',
        },
        { heading: 'Cancelar um recibo' },
        {
          text: 'No menu {icon:menu} do recibo, escolha **{stornieren}** e indique o motivo. O serviço volta para **{statusErledigt}**, e você pode emitir um novo recibo. O antigo fica em cinza na lista e mantém o PDF dele.',
        },
      ],
    },
    'invoices-mietvertrag': {
      title: 'Alugar um carro reserva ao cliente',
      search:
        'contrato de aluguel carro de aluguel carro reserva veículo de substituição viatura de substituição carro emprestado emprestar alugar frota diária preço por dia franquia responsabilidade civil recém-habilitado calendário duração do aluguel data final em aberto devolução devolver hora de retirada atrasado grátis condições de aluguel marcadores assinatura emitir novamente erro de digitação cancelar contrato',
      content: [
        {
          text: 'O cliente assina o contrato de aluguel na tela, e depois da devolução você fatura o aluguel. Isso existe nestes países: {region.switzerland}, {region.germany}, {region.austria}, {region.belgium} e {region.netherlands}. {new:4.26}',
        },
        {
          steps: [
            'Em _{settings} › {settings.nav.mietfahrzeug}_, bem no alto, ligue **{mietfahrzeugEnableTitle}**, cadastre abaixo os seus carros e salve.',
            'No menu {icon:menu} de um orçamento ou relatório de serviço, escolha **{rentalSubmenuLabel}** e peça a assinatura do cliente.',
            'Quando o carro voltar, clique em {icon:rental} **{rentalRecordReturn}** no contrato, na aba **{tabMietvertraege}**. Informe o dia em que ele realmente voltou.',
            'Clique ali em {icon:invoice} **{rentalCreateInvoiceAction}** e emita a fatura. A coluna **{rentalInvoicedBadge}** indica depois o número dela.',
          ],
        },
        {
          note: 'Na linha aparece o próximo passo: {icon:rental} em um carro atrasado, {icon:invoice} em um devolvido. Fora disso, você encontra os dois no menu {icon:menu}.',
        },
        { heading: 'O que você define nas configurações' },
        {
          list: [
            '**{mietfahrzeugFleetTitle}**: marca, modelo, placa e diária. A diária inclui o IVA.',
            '**{mietfahrzeugExcessTitle}**: o que o locatário paga do próprio bolso depois de um dano, para {mietfahrzeugExcessHaftpflicht}, {mietfahrzeugExcessNeulenker}, {mietfahrzeugExcessUnder25} e {mietfahrzeugExcessVollkasko}. Campos vazios não aparecem no contrato.',
            '**{mietfahrzeugIncludedTitle}**: o que está incluído no preço do aluguel.',
            '**{mietfahrzeugTermsTitle}**: o texto de cada contrato. Em um contrato específico, você pode alterá-lo.',
            '**{mietfahrzeugInvoiceTextTitle}**: `{fahrzeug}`, `{vertrag}` e `{tage}` são preenchidos pelo Zelvano.',
            '**{mietfahrzeugEmailTextTitle}**: com `{nummer}` e `{datum}`. Se o Zelvano acrescenta a sua assinatura, deixe de fora a despedida; caso contrário, ela apareceria duas vezes. {new:4.27}',
          ],
        },
        { heading: 'Duração e preço do aluguel' },
        {
          list: [
            'Um carro livre já vem escolhido.',
            'Só a data inicial é obrigatória. Sem data final, a duração fica em aberto.',
            'Você pode deixar vazias a hora de retirada e a de devolução. Se o carro voltar no mesmo dia, o Zelvano sugere a devolução uma hora depois da retirada.',
            'No calendário, escolha primeiro **{rentalSelectStartHint}** ou **{rentalSelectEndHint}** e depois o dia. O período aparece colorido.',
            'Embaixo, o valor líquido, o IVA e o total são calculados na hora. O primeiro e o último dia contam.',
            'A diária pode ser alterada para este contrato. Com **{rentalKostenlosLabel}**, não há diária, valor nem fatura.',
          ],
        },
        {
          warning:
            'Dias em vermelho no calendário já estão alugados. O Zelvano avisa, mas não impede: escolha outro carro, ou dois clientes vão esperar pelo mesmo.',
        },
        { heading: 'O que diz o status' },
        {
          marks: {
            rentalPlanned: 'O aluguel ainda não começou.',
            rentalRunning: 'O carro está com o cliente.',
            rentalOverdue: 'A data final passou, e ninguém registrou a devolução.',
            rentalReturned: 'O carro voltou.',
            cancelled: 'O contrato deixou de valer. O motivo está no **{historie}**.',
          },
        },
        { heading: 'Encontrar, corrigir e cancelar contratos' },
        {
          list: [
            'Todos os contratos ficam na aba **{tabMietvertraege}**. No serviço, o carro {icon:rental} na linha leva até lá.',
            'Os números são assim: {figure:rentalNumber}. O PDF fica na pasta de trabalho, dentro do ano, em _{figure:rentalsFolder}_.',
            'Erros de digitação você corrige no menu com {icon:correct} **{rentalEditSubmenuLabel}**. O número e a assinatura ficam.',
            'Se foi combinada outra coisa, escolha **{rentalReissueAction}**. O novo contrato tem um número novo, e o cliente assina mais uma vez.',
            'Um contrato faturado só pode ser cancelado depois que você cancelou a fatura ou o recibo dele.',
          ],
        },
        {
          tip: 'Se a duração estava em aberto, cobre pela fatura: ela conta os dias até a devolução registrada. Não acrescente a data final no contrato assinado. Assim ele fica como o cliente o assinou.',
        },
        {
          warning:
            'Se um dano de estacionamento já tiver um acréscimo para o carro reserva, a fatura do aluguel avisa. Retire então um dos dois, ou o cliente paga o carro duas vezes.',
        },
        {
          text: 'Se uma seguradora paga, o aluguel entra na fatura dividida. Como isso funciona está em «{article:insurance-abtretung}». {new:4.27}',
        },
      ],
    },
    'mietvertrag-autobill': {
      title: 'Quando o aluguel entra sozinho na fatura',
      search:
        'faturar carro reserva automaticamente carro de aluguel na fatura contrato de aluguel forma de pagamento fatura para o locatário fatura para a seguradora dinheiro grátis data final falta o carro na fatura carro faturado duas vezes faturado errado fatura substituta recibo com carro de aluguel fatura coletiva versão antiga dispositivos',
      content: [
        {
          text: 'A **{rentalModalPayment}** no contrato de aluguel decide se o aluguel entra na próxima fatura ou no próximo recibo do serviço.',
        },
        {
          facts: [
            [
              '{rentalPaymentInvoiceRenter}, {rentalPaymentInvoiceInsurance}',
              'O aluguel entra sozinho, assim que o contrato tem uma data final ou o carro voltou.',
            ],
            [
              '{rentalPaymentCash}, {rentalPaymentOther}, {rentalKostenlosLabel}',
              'O aluguel nunca entra sozinho.',
            ],
          ],
        },
        {
          list: [
            'Um aluguel que ainda está **{rentalStatusPlanned}** também é faturado. Se ele não acontecer, cancele antes o contrato.',
            'Sem data final, o aluguel fica de fora até você registrar a devolução no menu do contrato: **{rentalRecordReturn}**. Então contam os dias até ela.',
            'Com **{rentalCreateInvoiceAction}** no contrato, você fatura o aluguel em separado. Isso funciona com qualquer forma de pagamento.',
          ],
        },
        {
          tip: 'Se um aluguel faltar na fatura, o Zelvano diz logo depois da emissão qual é e por quê. Isso vale também para faturas coletivas e para um segundo contrato de aluguel: fature-os em separado.',
        },
        { heading: 'O aluguel não deveria estar na fatura' },
        {
          steps: [
            'Cancele a fatura e, ao fazê-lo, desmarque **{ersatzrechnungErstellen}**.',
            'No contrato de aluguel, escolha outra **{rentalModalPayment}**, por exemplo **{rentalPaymentCash}**.',
            'Crie a fatura de novo. O aluguel não está mais nela.',
          ],
        },
        {
          warning:
            'Uma fatura substituta assume o aluguel da fatura cancelada, mas só uma vez. Com **{ersatzrechnungErstellen}** marcado, ele estaria lá de novo.',
        },
        { heading: 'No recibo' },
        {
          text: 'Para recibos valem as mesmas regras. Antes de assinar, o cliente vê três valores: o serviço, o aluguel e os dois juntos.',
        },
        {
          note: 'Um aluguel pago assim aparece entre os recibos nos arquivos para a contabilidade. Na receita das análises ele falta, pois lá só contam faturas.',
        },
        {
          warning:
            'Só ative os contratos de aluguel quando todos os seus dispositivos tiverem a nova versão. Versões mais antigas recalculam uma fatura dessas sem o aluguel, e o valor deixa de estar certo.',
        },
      ],
    },
    'documents-abnahme': {
      title: 'Entregar o carro com um termo de entrega assinado',
      search:
        'termo de entrega entrega devolução do carro aceite retirar o carro buscar o carro devolver veículo quilometragem combustível tanque defeito defeitos ressalva reclamação garantia lista de verificação assinatura do cliente oficina pronto',
      content: [
        {
          text: 'No termo de entrega, o cliente confirma que recebeu o carro pronto. O termo pertence ao relatório e não tem número próprio. Ele existe nestes países: {region.switzerland}, {region.germany}, {region.austria} e {region.australia}.',
        },
        {
          legend: {
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: na linha ou no menu {icon:menu} de um relatório concluído, de serviço ou de dano de estacionamento, mesmo que ele já esteja faturado. O cliente e o carro já estão preenchidos. Você pode alterar o nome e o local.',
            edit: '**Dados e assinatura**: quilometragem, nível do tanque e a assinatura no dispositivo. Sem ela, o campo fica vazio, e o cliente assina no papel. A sua assinatura salva é acrescentada automaticamente.',
            warning:
              '**Ressalva**: se o cliente não estiver satisfeito, marque **{abnahmeWithReservationsToggle}** e anote o que ele reclama. A declaração no termo muda então. A garantia legal dele fica em qualquer caso.',
            protocolSigned:
              '**Três itens**: o reparo está pronto, os danos restantes foram discutidos, o carro está limpo. O que estiver marcado aparece no PDF.',
            preview:
              '**{abnahmeSubmenuViewLabel}**: daqui você imprime ou envia o termo mais uma vez. **{abnahmeSubmenuResignLabel}** o substitui por um novo, depois de uma pergunta.',
          },
        },
        { note: 'O aviso legal no fim do termo depende do seu país.' },
      ],
    },
    'moredocs-jobpackage': {
      title: 'Passar adiante tudo de um serviço em um arquivo',
      search:
        'pacote do serviço zip exportar exportação tudo junto serviço inteiro documentação dossiê processo seguradora advogado caso jurídico disputa tribunal justiça arquivo prova readme fotos documentos anexos backup',
      content: [
        {
          text: 'No menu {icon:menu} do serviço, escolha **{jobPackageExport}**. Você recebe um arquivo ZIP para a seguradora, um caso jurídico ou o seu arquivo. O nome dele é formado pelo número do relatório e pelo cliente.',
        },
        { heading: 'O que há dentro' },
        {
          facts: [
            ['{rapport}', 'O relatório como um PDF novo.'],
            [
              '{rechnung}',
              'A fatura em que o serviço está, com as notas de crédito ou faturas de cancelamento dela. Se ela for dividida com uma seguradora, são as duas partes.',
            ],
            ['{abtretungserklaerung}', 'Com a assinatura do cliente, se houver uma.'],
            ['`fotos/`', 'Todas as fotos do serviço.'],
            ['`dokumente/`', 'Os arquivos que você anexou.'],
            [
              '`backup/`',
              'O histórico, o registro de todas as alterações e um backup completo dos dados do serviço.',
            ],
            [
              '`README.txt`',
              'A folha de rosto: cliente, carro, placa, data, status e uma lista do conteúdo.',
            ],
          ],
        },
        { heading: 'Se faltarem anexos' },
        {
          text: 'Os anexos vêm da pasta do serviço. Se ela não estiver acessível ou se um arquivo tiver sido movido, o pacote é criado mesmo assim. Uma mensagem diz quantos anexos faltam. O mesmo está no `README.txt`.',
        },
        {
          tip: 'Leia o `README.txt` antes de passar o pacote adiante. Ele comprova o que há dentro.',
        },
      ],
    },
    'moredocs-jobtransfer': {
      title: 'Transferir um serviço a outra oficina ou compartilhá-lo com ela',
      search:
        'transferir serviço transferência compartilhar partilhar passar adiante repassar entregar outra oficina parceiro oficina parceira colega zvx enviar arquivo importar assumir criptografar encriptar chave compartilhado assumido 50/50 recuperar desfazer transferência desfazer compartilhamento trabalho demais',
      content: [
        {
          text: 'Envie o serviço à outra oficina como arquivo `.zvx`. Ela cria com ele um serviço próprio, com o número, o cabeçalho e os dados bancários dela. Com um subcontratado, ao contrário, o serviço e o cliente ficam com você.',
        },
        {
          text: 'Para isso, escolha no menu {icon:menu} de um orçamento ou relatório de serviço **{jobTransferExport}**. Defina o **{jobTransferModeTitle}** e clique em **{emailSenden}** ou **{download}**.',
        },
        { heading: 'Transferir ou compartilhar' },
        {
          facts: [
            [
              '{jobTransferModeFull}',
              'A outra oficina faz e fatura tudo. O seu serviço recebe o status **{statusUebergeben}** e aparece em violeta na lista. Você só pode vê-lo e arquivá-lo. Ele não conta mais para a receita nem para a remuneração dos técnicos.',
            ],
            [
              '{jobTransferModeShared}',
              'As duas trabalham no carro, e cada uma fatura a sua parte. O seu serviço continua ativo e tem a etiqueta {mark:shared}.',
            ],
          ],
        },
        {
          warning:
            'Fature a sua parte de um serviço compartilhado com **{manualInvoiceCreate}** na aba **{rechnungen}**. **{createInvoice}** no serviço cobra do cliente o valor total.',
        },
        { heading: 'O que vai junto e o que fica' },
        {
          facts: [
            ['Vai junto', 'Cliente, carro, danos, preços e fotos.'],
            [
              'Fica com você',
              'Assinaturas, termo de entrega, faturas, documentos anexados, contratos de aluguel e notas internas.',
            ],
          ],
        },
        {
          warning:
            'Se houver um **{direktVersicherung}** em andamento, o serviço não pode ser transferido nem compartilhado. Redefina-o primeiro. Depois de uma transferência ou de um compartilhamento, ele não existe mais para esse serviço.',
        },
        { heading: 'Criptografar o arquivo' },
        {
          text: '**{jobTransferEncrypt}** vem desligado. Quando você o liga, é criada uma chave. **{jobTransferKeyByEmail}** a envia em um e-mail separado, para que as duas coisas não caiam juntas em mãos erradas. Mais tarde, você a encontra no menu da linha em **{jobTransferShowKey}**.',
        },
        {
          warning:
            'Sem criptografia, qualquer pessoa com o arquivo pode ler o nome, o endereço e o dano do cliente. Antes do envio por e-mail, o Zelvano pergunta uma vez; com **{download}**, não.',
        },
        { heading: 'Assumir um arquivo' },
        {
          text: 'No computador, basta um clique duplo no arquivo. Ou clique no alto da janela em {icon:backup} e escolha **{jobTransferImportMenu}**. Você vê o remetente, o cliente, o carro e o número de fotos. Se o arquivo estiver criptografado, digite a chave.',
        },
        {
          text: 'Depois você escolhe o que acontece com o cliente: vincular, criar um novo ou deixar de fora. Se o mesmo nome já estiver nos contatos, mesmo «Mueller» em vez de «Müller», o Zelvano sugere vincular. Se for só parecido, ele pergunta; se você não confirmar, ele cria um novo cliente. O mesmo endereço de e-mail, sozinho, nunca basta.',
        },
        {
          warning:
            'Se as duas oficinas cobrarem danos de granizo em moedas diferentes, o arquivo é recusado. Ajuste primeiro a configuração **{swissHailCurrencyLabel}** para que seja igual.',
        },
        {
          warning:
            'Também são recusados um arquivo de outro país, um que já foi assumido e o seu próprio.',
        },
        { heading: 'Desfazer uma transferência' },
        {
          text: '**{jobTransferRevert}** no menu da linha libera o serviço de novo. O histórico registra isso. **{jobTransferRevertShared}** remove a etiqueta {mark:shared}.',
        },
        {
          warning:
            'Só desfaça uma transferência se a outra oficina não assumiu o serviço. Caso contrário, o cliente recebe duas faturas pelo mesmo reparo.',
        },
      ],
    },
  },
})
