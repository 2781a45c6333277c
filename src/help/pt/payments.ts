/*
 * Holds the Portuguese help text for payments and tax: six articles on recording money received,
 * dunning, writing off a balance, foreign currency, invoices without tax and electronic invoices.
 * Everything is one object literal passed through `translateSection` and exported as `payments`.
 * Each article is keyed by an id and carries a title, one string of search words and an ordered
 * list of content blocks. The German section is brought in with `import type`, so it serves as a
 * type here and is erased at runtime; no German text is loaded through this import.
 */
import { translateSection } from '../articleTexts'
import type { payments as german } from '../de/payments'

/**
 * The first call takes the German type and no value; the second takes the translation, so the type
 * is given by hand while the object is passed separately. Article ids and block keys such as
 * `facts` or `warning` stay in English; only the strings are Portuguese. Each `facts` entry is a
 * label followed by its explanation, so swapping the two would turn `{invoiceTableReceived}` into
 * the description. Names in braces are tokens and keep their spelling, while `{RechnungNr}` in
 * backticks is shown to readers as something they type themselves. `search` deliberately mixes
 * synonyms, German terms and everyday phrases.
 */
export const payments = translateSection<typeof german>()({
  title: 'Pagamentos e imposto',
  articles: {
    'invoices-payment': {
      title: 'Registrar um pagamento recebido',
      search:
        'pagamento pagamento pagamento recebido dinheiro entrou marcar como pago seguradora paga menos seguro paga menos redução reduzido corte dedução desconto por pagamento pagamento parcial pago em parte adiantamento entrada sinal pago a mais valor em aberto saldo restante extrato bancário soma em aberto recebido transferência registrar pagamento pagamento reduzido',
      content: [
        {
          text: 'Se o valor inteiro entrou, clique em **{markPaidShort}** na linha da fatura. Se a seguradora ou o cliente pagou menos, registre o que realmente entrou.',
        },
        {
          text: 'Para isso, escolha no menu {icon:menu} da fatura **{paymentReceivedAction}** {icon:payment}:',
        },
        {
          facts: [
            [
              '{paymentAmountLabel}',
              'O que chegou à conta. Se mais tarde entrar mais alguma coisa, informe-a como **{paymentFurther}**.',
            ],
            ['{paymentDateLabel}', 'O dia no extrato bancário.'],
            [
              '{paymentNoteLabel}',
              'Por que foi menos, por exemplo «a seguradora não aceitou a pintura».',
            ],
          ],
        },
        {
          text: 'Ao digitar, você já vê o que ainda vai faltar como **{invoiceTableOutstanding}** e o que entrou demais como **{paymentOverpayment}**. Na lista, a fatura recebe a etiqueta {mark:partlyPaid}. O saldo dela continua em aberto até ser pago ou baixado.',
        },
        {
          text: '{new:4.27} Acima aparece cada pagamento. **{paymentClear}** retira um errado; se a fatura estava paga com ele, ela volta a ficar em aberto. O que você devolve ao cliente, informe como **{paymentReturned}**.',
        },
        { heading: 'As somas acima da lista' },
        {
          text: '{new:4.26} Para cada moeda está ali quanto dinheiro ainda vem. Contam as faturas que o filtro mostra.',
        },
        {
          facts: [
            ['{invoiceTableOutstanding}', 'O que os clientes ainda devem. Nunca abaixo de zero.'],
            ['{invoiceTableReceived}', 'Todos os pagamentos registrados.'],
            ['{invoiceTableInvoiced}', 'Os valores de todas as faturas.'],
            ['{invoiceTableDeducted}', '{invoiceTableDeductedTooltip}, se houver.'],
            [
              '{overpaidBadge}',
              'Só se alguém pagou demais: você devolve esse dinheiro ou o compensa. {new:4.27}',
            ],
            ['{waitingPayments}', '{waitingPaymentsTooltip}. {new:4.27}'],
          ],
        },
        {
          note: 'O que foi pago a mais aparece em separado. Assim, o dinheiro de um cliente não diminui o que outro deve.',
        },
        {
          tip: 'Você pode registrar um pagamento a qualquer momento, seja qual for o status da fatura, enquanto ela não estiver cancelada. Se uma fatura paga for cancelada e substituída, o dinheiro dela conta para a nova ao mesmo pagador. Na **{exportCenter}**, o valor pago, a parte baixada e a data ficam em colunas próprias.',
        },
      ],
    },
    'invoices-dunning': {
      title: 'Cobrança: quando um cliente não paga',
      search:
        '1ª cobrança enviar uma cobrança cobrar cobrança lembrete de pagamento 1ª cobrança 2ª cobrança primeira cobrança segunda cobrança aviso de cobrança nível de cobrança cliente não paga caloteiro inadimplente devedor vencida atrasada em atraso prazo vencido prazo de pagamento intervalo de cobrança texto de cobrança valores a receber quem deve dinheiro lembrar',
      content: [
        {
          text: 'Quando o prazo passa, a linha da fatura oferece **{remindCustomer}**. Um clique abre o e-mail adequado.',
        },
        {
          warning:
            'O Zelvano nunca cobra sozinho. Ele muda uma fatura vencida para **{statusZahlungserinnerung}**, mas não envia nada nem sobe de nível. Se você não fizer nada, o cliente não fica sabendo de nada.',
        },
        { heading: 'Os três níveis' },
        {
          facts: [
            ['{statusZahlungserinnerung}', 'Amigável, assim que o prazo de pagamento passa.'],
            ['{status1Mahnung}', 'A primeira cobrança formal.'],
            ['{status2Mahnung}', 'A última, antes de você tomar outras medidas.'],
          ],
        },
        { heading: 'Como cobrar' },
        {
          steps: [
            'Clique em **{remindCustomer}** ou, no menu {icon:menu}, em {icon:mail} **{emailSenden}**. Se o cliente já tem a carta do nível atual, o Zelvano propõe a seguinte; a fatura passa para esse nível assim que ela é enviada. Outra carta, ou a última de novo, você escolhe no e-mail em **{mailReminderLetter}**.',
            'Leia o e-mail, altere o que quiser e clique em **{emailPreviewSend}**. O **{historie}** da fatura mostra a cobrança em vermelho.',
          ],
        },
        {
          text: 'Você altera o assunto e o texto dos três níveis em _{settings} › {settings.nav.email} › {emailVorlagenSection}_. Lá, `{RechnungNr}` se transforma no número da fatura.',
        },
        { heading: 'Quem deve quanto?' },
        {
          text: 'Uma fatura está vencida quando o prazo de pagamento dela passou; o nível de cobrança não importa. O prazo padrão fica em _{settings} › {settings.nav.finanzen}_; o de um cliente em particular, em {addressBook}.',
        },
        {
          text: 'Em **{analytics}**, **{analyticsArAging}** agrupa o dinheiro em aberto por dias ({figure:agingBands}), e **{analyticsTopOverdueCustomersTitle}** mostra onde está a maior parte. Uma fatura só desaparece de lá quando você registra o pagamento dela.',
        },
        { heading: 'O que o histórico guarda' },
        {
          text: '{new:4.27} Lembretes e cobranças aparecem em vermelho no **{historie}**, tanto em **{timelineStory}** como em **{timelineDetails}**. Lá você também lê **{dunningInfoDueSince}**, **{dunningInfoSentAt}** e **{dunningInfoNextNotice}**.',
        },
        {
          text: 'O intervalo até o próximo nível é normalmente de {figure:reminderDays} dias. Você o altera em _{settings} › {settings.nav.finanzen}_ como **{reminderIntervalDaysLabel}**. Depois dele, a linha volta a oferecer **{remindCustomer}**. Com `0`, isso não acontece, e falta a última informação.',
        },
        {
          tip: 'Você também pode cancelar ou creditar uma fatura já cobrada. Se o valor dela ainda pode ser alterado, você lê em «{article:invoices-regions}».',
        },
      ],
    },
    'invoices-writeoff': {
      title: 'Dar baixa em um saldo em aberto',
      search:
        'dar baixa baixar baixa saldo restante resto em aberto aceitar redução seguradora corta laudo limite do valor da hora novo por usado depreciação cortesia incobrável perda de crédito perda prejuízo liquidar desfazer baixa cliente não paga mais falência',
      content: [
        {
          text: '{new:4.26} Se você aceita uma redução ou se o dinheiro não vem mais, encerre o saldo com **{writeOffShortfallAction}**. O item fica no menu {icon:menu} da fatura assim que uma parte está paga e ainda há algo em aberto.',
        },
        { heading: 'O motivo' },
        {
          facts: [
            [
              '{writeOffReasonAssessment}',
              'A seguradora reduziu o valor com base em um laudo, e você concorda.',
            ],
            ['{writeOffReasonRateCap}', 'Ela só paga um valor da hora mais baixo.'],
            [
              '{writeOffReasonBetterment}',
              'Ela desconta o que o carro valorizou com as peças novas.',
            ],
            ['{writeOffReasonGoodwill}', 'Você faz um favor ao cliente.'],
            ['{writeOffReasonUncollectible}', 'O cliente não pode ou não quer pagar.'],
          ],
        },
        { heading: 'O lançamento' },
        {
          facts: [
            [
              '{writeOffTreatmentCredit}',
              'É criada uma nota de crédito parcial. A fatura diminui, e o imposto também. É o certo para uma redução aceita.',
            ],
            [
              '{writeOffTreatmentExpense}',
              'O saldo conta como despesa. Você não recebe o imposto de volta.',
            ],
          ],
        },
        {
          text: 'Depois disso, não há mais nada em aberto, e a fatura tem a etiqueta {mark:settled}. Passe o mouse por cima para ver o lançamento. O **{historie}** também registra a baixa.',
        },
        {
          warning:
            'O valor da fatura em si nunca muda. **{writeOffUndoAction}** no menu {icon:menu} reabre o saldo e cancela a nota de crédito criada para isso.',
        },
      ],
    },
    'invoices-currency': {
      title: 'Faturas em moeda estrangeira',
      search:
        'moeda estrangeira moeda euro franco dólar chf eur aud converter câmbio cotação taxa de câmbio extrato bancário valor em francos contabilidade exterior estrangeiro cliente alemanha',
      content: [
        {
          text: 'Cada fatura aparece na lista na moeda dela, e acima da lista cada moeda tem a sua própria soma. Além disso, você registra o que o banco creditou na sua moeda.',
        },
        { heading: 'Registrar o valor do banco' },
        {
          steps: [
            'Abra o menu {icon:menu} da fatura em moeda estrangeira.',
            'Escolha **{manualLocalAmountAction}**. O item indica a sua própria moeda.',
            'Digite o valor do extrato bancário. Na nota, escreva de onde ele vem: «{manualChfNotePlaceholder}».',
            'Clique em **{save}**. O valor aparece em letra pequena abaixo do da fatura. **{manualChfClear}** o retira mais tarde.',
          ],
        },
        {
          tip: 'Isso é só uma anotação para a contabilidade. O Zelvano não converte nada nem busca cotações; o valor da fatura fica como está.',
        },
      ],
    },
    'invoices-reverse-charge': {
      title: 'Quando uma fatura para o exterior não tem imposto',
      search:
        'reverse charge autoliquidação inversão do sujeito passivo iva exterior imposto 0 por cento isento sem iva ue cliente empresa no exterior estrangeiro número de iva uid cliente suíço da alemanha empresa alemã § 3a ustg exportação país terceiro por que não há iva',
      content: [
        {
          text: 'Quando o cliente é uma empresa no exterior, muitas vezes é ele que deve o imposto. O Zelvano reconhece isso sozinho e emite a fatura com 0 %.',
        },
        { heading: 'Empresa em um país da UE' },
        {
          text: 'Se os três pontos se aplicarem, o PDF traz o aviso de que o destinatário deve o imposto (reverse charge) e, no endereço, o número de IVA dele. O fisco dos dois países exige as duas coisas. Isso vale também se a sua empresa estiver na Suíça.',
        },
        {
          facts: [
            [
              'Você',
              'Você está sujeito ao imposto, e o seu número está em _{settings} › {settings.nav.finanzen}_.',
            ],
            ['O país', 'O cliente fica na UE, mas não no seu país.'],
            ['O número dele', 'O **{kundeUstIdNr}** está em {addressBook}.'],
          ],
        },
        {
          warning:
            'Sem esse número, vale a alíquota normal do seu país, também para o exterior. Para pessoas físicas, isso está certo. O Zelvano não consulta o fisco para saber se um número é válido. A responsabilidade é sua.',
        },
        { heading: 'Empresa na UE, cliente fora dela' },
        {
          text: 'Se uma empresa alemã ou austríaca fatura a uma empresa suíça, o serviço não é tributado no próprio país (§ 3a Abs. 2 UStG). Informe a UID da empresa no mesmo campo, por exemplo `CHE-123.456.789`. A fatura sai então em euros e com 0 %, e o cliente paga o imposto no país dele.',
        },
        {
          note: 'Isso vale para faturas de serviços e para faturas manuais. Ao escrever uma fatura manual, um aviso diz quando isso se aplica.',
        },
      ],
    },
    'invoices-zugferd': {
      title: 'Fatura eletrônica (ZUGFeRD)',
      search:
        'zugferd fatura eletrônica factura electrónica e-fatura xrechnung factur-x xml en 16931 comfort obrigatória alemanha cliente empresa órgão público pequena empresa kleinunternehmer § 19 ustg número fiscal importar programa de contabilidade datev',
      content: [
        {
          text: 'Uma fatura eletrônica é um PDF comum que também contém os valores de forma que a contabilidade do cliente possa importá-los. Na Alemanha, as empresas precisam aceitar essas faturas; o envio se torna obrigatório aos poucos. O formato se chama ZUGFeRD.',
        },
        { heading: 'Ativar' },
        {
          text: 'Em _{settings} › {settings.nav.finanzen}_, ligue **{zugferdEnabledLabel}**. Essa opção só existe na região Alemanha. No início ela está desligada; nos dados de demonstração, ligada.',
        },
        {
          text: 'O perfil é EN 16931 (COMFORT) para clientes empresariais. XRechnung para órgãos públicos vem mais tarde. A partir daí, todas as faturas que você baixa ou envia por e-mail contêm os dados. No menu {icon:menu}, **{zugferdExportXmlAction}** salva só os dados.',
        },
        {
          text: 'Se um cliente não quiser, desmarque **{customerAcceptsEInvoicesLabel}** no cadastro dele em {addressBook}. Ele recebe então PDFs comuns.',
        },
        {
          warning:
            'Se faltar um dado, nenhuma fatura eletrônica é criada, e o Zelvano diz o que falta. De você são necessários empresa, número de IVA, rua, código postal, cidade e IBAN; do cliente, nome, rua, código postal, cidade e país. Complete os dados antes de enviar o e-mail. Caso contrário, vai um PDF comum.',
        },
        { heading: 'Pequenas empresas e casos especiais' },
        {
          text: 'Se você, como pequena empresa, não está sujeito ao imposto (§ 19 UStG), basta o número fiscal no lugar do número de IVA. A fatura traz o aviso da isenção. Com um dos dois números, o destinatário a aceita; sem nenhum, ele a recusa.',
        },
        {
          text: 'Faturas a um contratante e as faturas divididas do **{direktVersicherung}** são sempre PDFs comuns, pois nelas quem paga e o cliente não são os mesmos. O item para os dados também não existe nelas.',
        },
        {
          tip: 'Uma cópia nunca contém os dados.',
        },
      ],
    },
  },
})
