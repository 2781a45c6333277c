/*
 * Supplies the Portuguese help texts for the life of an invoice: creating it from one job, several
 * jobs or by hand, following its status and number, then changing, crediting, cancelling or
 * copying it. Like a plain data table, the module runs no logic of its own beyond passing one
 * object to translateSection and exporting the result. Articles build on each other: the status
 * names explained in one article decide in others what may still be edited, deleted or credited.
 * Some texts also point to another article by its id, so ids and texts belong together.
 */
import { translateSection } from '../articleTexts'
import type { invoices as german } from '../de/invoices'

/**
 * Links such as {article:invoices-cancel} repeat the article keys below, so renaming a key means
 * changing its links too. The invoiceFlow block takes named slots, not a list, so each status key
 * must sit under its matching slot. In invoices-copy, the text ending in "quando" runs on into the
 * list after it; keep the two adjacent. Country rules recur in the numbering, regions and cancel
 * articles and must change together. They turn on newer numbers: deleting unsent invoice 12 as the
 * last makes counting resume at 12, while with 13 already issued, the EU texts allow only
 * cancelling 12.
 */
export const invoices = translateSection<typeof german>()({
  title: '{rechnungen}',
  articles: {
    'invoices-create': {
      title: 'Faturar um serviço',
      search:
        'criar fatura fazer fatura emitir fatura nova fatura escrever fatura faturar serviço faturamento cobrar nota fiscal factura relatório para fatura endereço de cobrança valor líquido iva desconto moeda pronto concluído marca verde',
      content: [
        {
          text: 'Com dois cliques, cada serviço pronto vira uma fatura. Ela traz tudo do serviço.',
        },
        {
          steps: [
            'Abra a aba **{arbeitsrapporte}** e passe o mouse sobre a linha do serviço. No celular, mantenha-a pressionada.',
            'Clique em {icon:invoice} **{createInvoice}**. Se o serviço ainda não estiver pronto, o item fica no menu {icon:menu}.',
            'Confirme com **{invoiceCreateConfirmConfirm}**. Se faltar algo na fatura, a pergunta diz o que é e leva você até lá.',
            'A fatura aparece com o número dela. **{emailSenden}** a leva ao cliente. Agora você a encontra na aba **{rechnungen}**, e o serviço está em **{statusErledigt}**.',
          ],
        },
        {
          note: '**{invoiceCreateConfirmDontAskAgain}** desliga a pergunta neste dispositivo para sempre.',
        },
        { heading: 'O que a fatura traz do serviço' },
        {
          facts: [
            ['{kunde}', 'Nome e endereço. Um {billingAddress} próprio tem prioridade.'],
            ['{fahrzeug}', 'Marca e modelo.'],
            [
              '{datum}',
              'A data do reparo ou, se ela faltar, a do documento, mais o número do relatório.',
            ],
            [
              '{betrag}',
              'O total já com o desconto, como valor líquido. O imposto é somado a ele.',
            ],
            [
              'Imposto',
              'A alíquota de _{settings} › {settings.nav.finanzen}_. Para clientes no exterior, as regras certas valem automaticamente.',
            ],
            ['{currency}', 'A moeda do serviço.'],
          ],
        },
        {
          tip: 'A fatura continua ligada ao serviço. Se você mudar um preço lá, ela acompanha, enquanto não estiver bloqueada. A etiqueta {mark:billed} na linha do serviço leva até ela.',
        },
      ],
    },
    'invoices-batch': {
      title: 'Colocar vários serviços em uma fatura',
      search:
        'fatura coletiva fatura conjunta vários serviços uma fatura faturar juntos reunir agrupar três carros fatura mensal frota empresa mesmo cliente contratante fatura de subcontratação aviso de conclusão moedas diferentes vários carros',
      content: [
        {
          text: 'Marque todos os serviços de um cliente e crie com eles uma fatura coletiva.',
        },
        {
          steps: [
            'Na aba **{arbeitsrapporte}**, marque a caixa à esquerda em pelo menos dois serviços do mesmo cliente. No celular, mantenha a primeira linha pressionada e depois toque nas outras.',
            'Na barra escura embaixo, clique em {icon:invoice} **{batchInvoiceTooltip}**. O número diz quantos são.',
            'A fatura aparece: um número e, para cada serviço, uma linha com data, veículo, número do relatório e valor, o mais recente primeiro.',
          ],
        },
        { heading: 'O que pode ir junto em uma fatura' },
        {
          facts: [
            [
              'O mesmo cliente',
              'Caso contrário, nenhuma fatura é criada, e uma mensagem diz por quê.',
            ],
            ['Ainda não faturado', 'Nenhum dos serviços está em uma fatura ou em um recibo.'],
            ['Uma só moeda', 'Todos os serviços são faturados na mesma moeda.'],
          ],
        },
        {
          tip: 'Não importa qual subcontratado fez o trabalho. Só o cliente precisa ser o mesmo.',
        },
        { heading: 'Se você trabalha para um contratante' },
        {
          text: 'Serviços do mesmo contratante também entram assim em uma fatura para ele. Cada linha indica o valor que você combinou com ele. Os avisos de conclusão que ele ainda não tem vão com a fatura, um arquivo por serviço. Serviços de contratantes diferentes não podem ser misturados.',
        },
        {
          warning:
            'O Zelvano recusa serviços em moedas diferentes e diz quais são as moedas. Crie uma fatura para cada uma.',
        },
      ],
    },
    'invoices-manual': {
      title: 'Escrever uma fatura sem serviço',
      search:
        'fatura manual fatura avulsa fatura livre fatura sem serviço fatura à mão vender ferramenta prestação de serviço repassar custos item linha posição quantidade preço unitário categoria etiqueta cor tipo granizo estacionamento texto de introdução texto final euro franco qr boleto editar',
      content: [
        {
          text: 'Para ferramentas, serviços avulsos ou custos que você repassa, escreva a fatura à mão. Para isso, clique em **{manualInvoiceCreate}** no canto superior direito da aba **{rechnungen}**.',
        },
        {
          steps: [
            'Digite o nome do cliente. Se ele estiver nos contatos, escolha-o; caso contrário, informe o endereço dele. Em empresas no exterior, informe também o número fiscal.',
            'Escreva os itens: **{manualInvoiceColBeschreibung}**, **{manualInvoiceColDatum}**, **{manualInvoiceColMenge}** e **{manualInvoiceColPreis}**. O total se calcula sozinho; [Enter] começa a próxima linha.',
            'Confira **{rechnungsdatum}** e **{manualInvoiceCurrency}**. Já vem escolhida a moeda do seu país; para clientes no exterior, você pode trocá-la. Ela aparece na lista, no PDF e nos arquivos para a contabilidade.',
            'Se a fatura deve ter uma etiqueta colorida na lista, abra **{invoiceCategoryLabel}** e digite um nome. {new:4.27}',
            'Ao lado, em **{manualInvoiceDamageTypeLabel}**, escolha {invoiceDamageTypeHagel} ou {invoiceDamageTypePark} se a fatura for de um dano. {new:4.27}',
            'Altere **{manualInvoiceIntroText}** e **{manualInvoiceClosingText}** se os textos habituais não servirem. O texto final fica abaixo dos totais. O que você apagar não aparece na fatura.',
            'Clique em **{manualInvoiceSubmit}**. A fatura recebe na hora o número dela e aparece marcada na lista.',
          ],
        },
        { heading: 'Categoria e tipo' },
        {
          facts: [
            [
              '{invoiceCategoryLabel}',
              'Um nome que você mesmo escolhe. Ele só aparece na lista de faturas, nunca no PDF nem nas análises.',
            ],
            [
              'Gerenciar categorias',
              'Em _{settings} › {settings.nav.dokumente} › {invoiceCategoryManageTitle}_. Nomes novos também valem para as faturas antigas. Categorias excluídas continuam nelas.',
            ],
            ['{manualInvoiceDamageTypeLabel}', 'Com ele, o filtro da lista reencontra a fatura.'],
            [
              'Tipo no PDF',
              'Só aparece lá se você ativar **{invoiceShowDamageTypeLabel}** em _{settings} › {settings.nav.dokumente}_.',
            ],
            [
              'Alterar depois',
              'A qualquer momento no menu {icon:menu}, com **{invoiceCategoryTypeChangeTitle}**, mesmo depois do envio ou do pagamento. Um tipo novo só aparece em PDFs gerados de novo.',
            ],
          ],
        },
        {
          tip: 'O número vem da mesma sequência sem lacunas de todas as faturas, e para o imposto valem as mesmas regras. Na Suíça, a seção de pagamento QR vai junto se houver um IBAN da Suíça ou de Liechtenstein cadastrado; com outro IBAN, ela não existe.',
        },
        {
          warning:
            'A fatura só pode ser alterada enquanto estiver em **{statusRechnungErstellt}**, no menu {icon:menu} com **{bearbeiten}**. Depois do primeiro envio, ela fica bloqueada. Erros são então corrigidos com uma nota de crédito ou um cancelamento.',
        },
      ],
    },
    'invoices-status': {
      title: 'O que diz o status de uma fatura',
      search:
        'status estado fatura criada enviada paga pago em parte pagamento parcial lembrete de pagamento 1ª cobrança 2ª cobrança nível de cobrança vencida atrasada liquidada baixada cancelada fluxo onde está a fatura',
      content: [
        {
          text: 'O status diz onde está a fatura: ainda com você, com o cliente ou paga. Um clique nele escolhe outro.',
        },
        {
          invoiceFlow: {
            created: '{statusRechnungErstellt}',
            delivered: '{statusRechnungZugestellt}',
            paid: '{statusRechnungBezahlt}',
            dunning: '{statusZahlungserinnerung}',
            cancelled: '{statusStorniert}',
            caption: 'O caminho de uma fatura',
          },
        },
        {
          facts: [
            [
              '{statusRechnungErstellt}',
              'Ela tem número, mas o cliente ainda não a tem. Só até aí ela pode ser alterada livremente em qualquer país.',
            ],
            [
              '{statusRechnungZugestellt}',
              'O cliente a tem. O Zelvano muda o status sozinho assim que o e-mail é enviado. Se você imprimiu a fatura, escolha-o manualmente.',
            ],
            [
              '{partiallyPaidBadge}',
              'Entrou menos dinheiro do que o cobrado. O resto continua em aberto.',
            ],
            ['{statusRechnungBezahlt}', 'Você confirmou o pagamento.'],
            [
              '{statusZahlungserinnerung}, {status1Mahnung}, {status2Mahnung}',
              'Os três níveis para quando o cliente não paga. Se o prazo passou, a data e o valor também aparecem em vermelho na lista.',
            ],
            [
              '{settledBadge}',
              'O saldo em aberto foi baixado. Não há mais nada em aberto, o caso está encerrado.',
            ],
            [
              '{statusStorniert}',
              'Ela deixou de valer, e o motivo está registrado. A linha fica em cinza na lista.',
            ],
          ],
        },
      ],
    },
    'invoices-draft-issue': {
      title: 'Como a numeração das faturas fica sem lacunas',
      search:
        'número da fatura número numeração sequência lacuna sem lacunas contínua número faltando falta um número número livre número duplicado número repetido rascunho emitir excluir fatura eliminar fatura dois dispositivos offline sem internet § 14 ustg fisco receita finanças fiscalização',
      content: [
        {
          text: 'Cada fatura recebe o número ao ser criada, e nenhum número vai para dois clientes. Para isso, o Zelvano verifica a pasta de trabalho e registra o número nela, para que nenhum outro dispositivo o use.',
        },
        { heading: 'Rascunho' },
        {
          text: 'Só quando a emissão foi impedida ou interrompida fica um {mark:draft} sem número. Clique em **{issueInvoiceButton}** na linha dele, e ele o recebe.',
        },
        { heading: 'Excluir uma fatura' },
        {
          text: 'Você pode excluir uma fatura que nunca foi enviada. O número dela fica livre. Se era o último, o Zelvano volta a contar a partir dele, também nos seus outros dispositivos. Se estava no meio, ele o oferece na próxima fatura.',
        },
        {
          text: 'O que o cliente teve ou pagou fica salvo com o seu número, mesmo cancelado. Isso inclui tudo o que foi enviado, impresso, baixado ou marcado como entregue, também como cópia.',
        },
        { heading: 'Fechar uma lacuna' },
        {
          text: 'Se um número estiver livre, a próxima fatura pergunta: use o número livre, que é o recomendado, ou o próximo. **{gapFillNeverAgain}** encerra a pergunta para esse número.',
        },
        {
          text: 'O Zelvano só oferece lacunas mais antigas se você ativar **{offerExistingInvoiceGapsLabel}** em _{settings} › {settings.nav.dokumente}_. Isso vem desligado porque um cliente poderia já ter um número desses.',
        },
        { heading: 'Sem conexão e com vários dispositivos' },
        {
          text: 'Também dá para criar faturas sem internet. Se vários dispositivos trabalham juntos, o melhor é emitir com conexão. Se um número aparecer duas vezes mesmo assim, isso fica em vermelho acima da lista de faturas. **{duplicateAssignNewNumber}** resolve; se as duas já estiverem com o cliente, use **{duplicateResolveStorno}**.',
        },
        {
          warning:
            'Na Alemanha, na Áustria e nos outros países da UE, a sequência não pode ter lacunas (na Alemanha, § 14 UStG). Se já houver números mais recentes, uma fatura não pode ser excluída lá. O Zelvano oferece cancelá-la.',
        },
      ],
    },
    'invoices-regions': {
      title: 'Até quando uma fatura pode ser alterada',
      search:
        'alterar fatura mudar fatura editar fatura corrigir fatura fatura errada valor errado erro na fatura bloqueada cadeado bloqueio suíça alemanha áustria austrália ue país região placa errada cancelar e editar',
      content: [
        {
          text: 'Depende do país e do status. Altere o valor no serviço e salve: o Zelvano pergunta e ajusta a fatura.',
        },
        {
          facts: [
            [
              'Suíça, Austrália',
              '**{statusRechnungErstellt}**: pode ser alterada livremente. A partir de **{statusRechnungZugestellt}** e em qualquer nível de cobrança: pode ser alterada se você confirmar a pergunta. A versão que o cliente tem fica no **{historie}**.',
            ],
            [
              'Alemanha, Áustria e demais países da UE',
              '**{statusRechnungErstellt}**: pode ser alterada se você confirmar a pergunta. A partir de **{statusRechnungZugestellt}** e em qualquer nível de cobrança: só resta cancelar e emitir de novo.',
            ],
            [
              'Em todos os países',
              '**{statusRechnungBezahlt}**: bloqueada. Corrija erros com uma nota de crédito ou um cancelamento.',
            ],
          ],
        },
        {
          text: 'O cadeado {icon:lock} no status mostra que a fatura está bloqueada. Se você abrir o serviço dela, ele oferece **{stornierenUndBearbeiten}**: a fatura é cancelada e, ao salvar, é criada a correta.',
        },
        {
          tip: 'Se o cliente tem uma fatura errada, veja «{article:invoices-cancel}». Se só um valor era alto demais, basta «{article:invoices-credit}».',
        },
        { heading: 'O que ainda é possível com a fatura bloqueada' },
        {
          text: 'Técnico, nota, dados do veículo, número do serviço e data ainda podem ser alterados no serviço; preços e valores, não. A fatura fica como está, mesmo que você a imprima de novo. Se houver nela uma placa errada, só resta cancelar e emitir de novo.',
        },
      ],
    },
    'invoices-credit': {
      title: 'Emitir uma nota de crédito',
      search:
        'nota de crédito fatura de cancelamento nota de crédito parcial cobrei demais valor alto demais fatura errada cliente reclama desconto depois devolver dinheiro reembolso estorno correção',
      content: [
        {
          text: 'Com uma nota de crédito, você retira toda ou parte de uma fatura que o cliente já tem. Na Alemanha, na Áustria e no resto da UE, ela se chama fatura de cancelamento.',
        },
        {
          text: 'No menu {icon:menu} da fatura, escolha **{gutschriftErstellen}**; na UE, **{stornorechnungErstellen}**. Isso é possível assim que ela foi enviada, paga ou cobrada. É obrigatório indicar um motivo.',
        },
        {
          facts: [
            ['Valor total', 'A fatura inteira estava errada, ou o trabalho não foi feito.'],
            ['{teilgutschrift}', 'Só uma parte era demais. Você informa o valor.'],
          ],
        },
        {
          text: 'A nota de crédito é um documento próprio, com numeração própria. O prefixo e o próximo número ficam em _{settings} › {settings.nav.dokumente} › {numberingSettings}_. Você encontra a nota de crédito na aba **{rechnungen}**. Uma fatura creditada por inteiro aparece lá em cinza; sem **{storniertAnzeigen}**, ela fica oculta.',
        },
        {
          tip: 'Um rascunho sem número não pode ser creditado; emita-o primeiro. Uma nota de crédito não tem seção de pagamento QR.',
        },
      ],
    },
    'invoices-cancel': {
      title: 'Cancelar e substituir uma fatura',
      search:
        'cancelar cancelamento anular fatura errada cliente errado faturado duas vezes retirar fatura fatura substituta nova fatura substituir corrigir não consigo excluir fatura corrigir fatura enviada estornar fatura já enviada',
      content: [
        {
          text: 'Uma fatura que o cliente já tem é cancelada, não excluída. Você só pode excluir o que o cliente nunca teve; na Alemanha, na Áustria e no resto da UE, nem isso, se já houver números mais recentes.',
        },
        { heading: 'Como fazer' },
        {
          steps: [
            'No menu {icon:menu} da fatura, escolha **{cancelInvoiceAction}**.',
            'Escreva o motivo, por exemplo «cliente errado» ou «faturado duas vezes».',
            'Deixe **{ersatzrechnungErstellen}** marcado se os mesmos serviços devem ser faturados de novo. A nova fatura pode ser alterada outra vez.',
            'Clique em **{confirmCancellation}**. A fatura antiga fica em cinza na lista, e a nova tem o próximo número.',
          ],
        },
        { heading: 'O que vale depois' },
        {
          facts: [
            ['Número', 'Fica com a fatura cancelada e não é usado de novo.'],
            [
              'PDF',
              'Antes, a fatura é guardada exatamente como o cliente a tem. No **{historie}**, você a baixa de novo.',
            ],
            ['Serviço', 'Está livre de novo e pode ser faturado outra vez.'],
            [
              'Fatura substituta',
              'Tem um número novo. As duas faturas indicam uma à outra, e o dinheiro que já entrou conta para a nova.',
            ],
            [
              'Lista',
              'Faturas canceladas ficam em cinza. **{storniertAnzeigen}** em {icon:menu} acima da lista as oculta e mostra.',
            ],
            ['{historie}', 'Motivo, hora e serviços ficam registrados para sempre.'],
          ],
        },
        {
          warning:
            'Um cancelamento não pode ser desfeito. Se só um valor era alto demais, basta uma **{teilgutschrift}**.',
        },
      ],
    },
    'invoices-copy': {
      title: 'Enviar uma fatura mais uma vez',
      search:
        'cópia duplicata segunda via 2ª via fatura perdida perdeu a fatura reenviar enviar de novo mandar outra vez marca d’água evitar pagamento em dobro imprimir cópia cópia por e-mail baixar cópia cópia do relatório',
      content: [
        {
          text: 'Envie uma cópia. Ela tem a marca «{pdfKopieWatermark}» na diagonal, para que ninguém pague duas vezes.',
        },
        {
          text: 'No menu {icon:menu} da fatura, em **{kopieAction}**, escolha {drucken}, {emailAlsKopie} ou {download}. Isso ajuda, por exemplo, quando',
        },
        {
          list: [
            'o cliente perdeu a fatura,',
            'a seguradora paga e o cliente recebe a fatura para informação.',
          ],
        },
        {
          tip: 'Uma cópia não muda o status nem a data de envio. Corrija erros com uma nota de crédito ou um cancelamento.',
        },
        {
          warning:
            'Não envie uma cópia no lugar da fatura. O nome do arquivo termina com «{kopieFilenameSuffix}», o assunto começa com «{kopieEmailSubjectPrefix}», o **{historie}** a lista em separado, e nela faltam os dados de uma fatura eletrônica.',
        },
        { heading: 'Cópias de orçamentos e relatórios {new:4.27}' },
        {
          text: 'O mesmo menu **{kopieAction}** existe em orçamentos, relatórios de serviço e relatórios de dano de estacionamento. Se o serviço tiver desconto, escolha a versão para o cliente ou para a seguradora.',
        },
        {
          tip: 'Uma cópia por e-mail não conta como envio. O ícone {icon:mailSent}, a data de envio e a etiqueta {mark:versionSent} ficam como estavam.',
        },
      ],
    },
  },
})
