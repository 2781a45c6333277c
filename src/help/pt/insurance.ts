/*
 * Supplies the Portuguese help texts on billing an insurer directly and on having the customer
 * confirm a repair by signing on the device. The module holds data only: one object literal is
 * passed to translateSection, and the result is exported. Inside it, each article is keyed by an
 * id and carries a title, a string of search words and an ordered content array whose blocks each
 * have a single key naming their kind, such as text, steps or facts. The German section is
 * imported as a type, so this import adds no German text at runtime.
 */
import { translateSection } from '../articleTexts'
import type { insurance as german } from '../de/insurance'

/**
 * The empty first call only fixes the type argument; the texts go into the second call. Names in
 * braces, such as {selbstbehalt} or {icon:menu}, are keys rather than prose, so they keep their
 * spelling while the sentence around them is translated. File names in backticks stay German for
 * the same reason: users look for them literally. The two VAT facts must add up to the same total.
 * With 1000 net, 100 tax and a deductible of 200, a private customer pays 200 and the insurer 900;
 * a company pays 200 plus 100 and the insurer 800. Both give 1100.
 */
export const insurance = translateSection<typeof german>()({
  title: 'Seguradora',
  articles: {
    'insurance-abtretung': {
      title: 'Cobrar diretamente da seguradora',
      search:
        'cobrar da seguradora seguro paga faturamento direto à seguradora cessão de crédito ceder crédito assinatura franquia fatura dividida duas faturas número do sinistro número da apólice folha de rosto dedução do iva empresa particular cortesia carro reserva carro de aluguel seguradora paga remover desconto unidade filial redefinir casco seguro contra granizo',
      content: [
        {
          text: 'O Zelvano divide o valor em duas faturas: a seguradora recebe a parte dela, o cliente a franquia. Para que ela transfira o dinheiro direto a você, o cliente cede antes o crédito dele a você.',
        },
        { heading: '{abtretungserklaerung}' },
        {
          text: 'No menu {icon:menu} do serviço, escolha {icon:sign} **{abtretungserklaerungErstellen}**. Confira a seguradora e o número do sinistro; depois, o cliente assina na tela. A partir daí, o ícone {icon:sign} na linha reabre a cessão.',
        },
        { heading: '{direktVersicherung}' },
        {
          text: 'O item {icon:insurance} **{direktVersicherung}** existe em relatórios de serviço que têm uma seguradora. Ele fica no menu {icon:menu}; com o trabalho pronto, na linha. No alto da janela, você vê o valor líquido, o IVA e o total.',
        },
        {
          steps: [
            '**{versicherungsfall}**: informe a **{selbstbehalt}** e se você assume uma parte dela como cortesia. Escolha se o cliente é particular ou uma empresa que recupera o IVA inteiro.',
            '**{abtretungserklaerung}**: se ela ainda faltar, clique em **{erstellen}** e peça a assinatura do cliente.',
            '**{splitRechnung}**: os valores são calculados enquanto você digita. Se estiverem certos, clique em **{splitRechnungErstellen}**. Sem franquia, só existe a fatura para a seguradora.',
            '**{dokumenteVersenden}**: à esquerda, envie à seguradora folha de rosto, relatório, cessão e fatura; à direita, ao cliente a fatura dele e cópias. Você pode ver tudo antes {icon:preview}. Abaixo de cada botão fica depois o que foi enviado e quando.',
          ],
        },
        {
          facts: [
            [
              '{insuranceVatModePrivate}',
              'A seguradora paga o valor com imposto, menos a franquia. O cliente paga a franquia.',
            ],
            [
              '{insuranceVatModeCompanyFullDeduction}',
              'A seguradora paga o valor sem imposto e menos a franquia. O cliente paga a franquia e o imposto inteiro.',
            ],
          ],
        },
        {
          warning:
            'Se o relatório tiver um desconto, o Zelvano pergunta antes de faturar e o remove. A seguradora paga o preço cheio. Se você precisar do desconto mais tarde, terá de informá-lo de novo.',
        },
        {
          text: 'A etiqueta {mark:direct} fica no serviço. Um clique nela mostra o que já foi feito e quando. Enquanto não houver para ele uma fatura válida, **{zuruecksetzen}** remove todo o processo, com a franquia.',
        },
        { heading: 'O que está nos documentos' },
        {
          list: [
            'No campo de endereço das duas faturas está o cliente; abaixo, como referência, os números do sinistro e da apólice. {new:4.25.28}',
            'A **{deckblatt}** traz o endereço completo da seguradora. Se ela tiver vários, escolha o certo em **{insuranceOfficeSelectLabel}**.',
            'A fatura QR para a seguradora não indica quem paga, pois o cliente não a paga.',
          ],
        },
        { heading: 'Se o cliente teve um carro reserva' },
        {
          text: 'O aluguel entra nas mesmas faturas. {new:4.27} Em **{insuranceRentalPayerLabel}**, escolha {insuranceRentalPayerInsurance}, {insuranceRentalPayerCustomer} ou {insuranceRentalPayerNone}. A sugestão segue a forma de pagamento do contrato de aluguel. Para isso são necessárias três coisas:',
        },
        {
          list: [
            'O contrato de aluguel tem uma data final, ou a devolução está registrada. Então contam os dias até ela.',
            'Ele é válido, não é gratuito e ainda não foi faturado.',
            'A moeda e a alíquota são as mesmas do serviço, e o serviço não é isento de imposto.',
          ],
        },
        {
          text: 'Com um cliente particular, o aluguel inteiro fica em uma das duas faturas. Com uma empresa, a seguradora paga o aluguel sem imposto. O imposto sobre ele aparece em uma linha própria na fatura do cliente. Por isso, a cópia da fatura da seguradora para o cliente também mostra o aluguel sem imposto.',
        },
        {
          warning:
            'Enquanto o aluguel estiver faturado, a duração, a diária e o veículo ficam bloqueados no contrato de aluguel. Confira-os antes; caso contrário, você precisa cancelar a fatura. Todo o resto ainda pode ser alterado.',
        },
        { note: 'Contratos que não se encaixam aqui, você cobra com uma fatura própria.' },
        { heading: 'O que acontece com a assinatura' },
        {
          text: 'A assinatura fica no PDF e no histórico e não muda mais. Se você alterar a cessão, o cliente assina mais uma vez. Depois de enviada, ela fica bloqueada.',
        },
        {
          tip: 'O PDF assinado também fica na pasta do serviço. O nome dele começa com `Abtretungserklärung_`, seguido do número. Onde está a pasta de trabalho, você vê em _{settings} › {settings.nav.speicher}_.',
        },
      ],
    },
    'insurance-customer-approval': {
      title: 'Pedir ao cliente que confirme o reparo no dispositivo',
      search:
        'assinatura do cliente confirmação do cliente cliente confirma autorizar serviço autorização de reparo aprovação aprovar de acordo assinar orçamento tablet no local nome em letra de forma alterado após a confirmação confirmar novamente cliente diz que nunca pediu isso não autorizei',
      content: [
        {
          text: 'O cliente assina no local, no tablet ou no celular, que o orçamento está certo e que você pode fazer o reparo.',
        },
        {
          steps: [
            'No menu {icon:menu} do serviço, escolha {icon:approve} **{customerApprovalSign}**.',
            'Entregue o dispositivo ao cliente. Ele vê o carro dele, o valor e a frase que confirma.',
            'Ele escreve o nome em letra de forma e assina embaixo.',
            'Toque em **{customerApprovalConfirm}**. O PDF aparece, e você já pode baixá-lo ou enviá-lo por e-mail.',
          ],
        },
        {
          text: 'Depois, o ícone {icon:insurance} fica na linha. Passe o mouse por cima para ver quem confirmou e quando. Um clique abre o PDF.',
        },
        {
          text: 'Se o serviço for alterado mais tarde, surge a etiqueta {mark:changedAfterApproval}. O PDF indica então a versão confirmada e a atual. A assinatura continua valendo só para a confirmada. Com **{customerApprovalReSign}**, o cliente assina a nova versão.',
        },
        {
          tip: 'Se você enviar o relatório por e-mail, marque na pré-visualização a confirmação como outro anexo.',
        },
        {
          note: 'O PDF assinado fica na pasta do serviço como `Kundenbestätigung.pdf`. Ele não muda, mesmo que você altere o relatório mais tarde.',
        },
      ],
    },
  },
})
