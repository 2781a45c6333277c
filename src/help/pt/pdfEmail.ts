/*
 * Holds the Portuguese help text for sending e-mail, the kinds of PDF document and printing. The
 * three articles sit in one object literal that goes through `translateSection` and is exported as
 * `pdfEmail`, with the German section imported for its type alone. Within an article the blocks
 * follow reading order: a heading comes directly before the blocks it introduces, and a tip, note
 * or warning follows the text it qualifies. Moving a block therefore changes what it appears to
 * refer to.
 */
import { translateSection } from '../articleTexts'
import type { pdfEmail as german } from '../de/pdfEmail'

/**
 * Array order carries meaning in `steps`: the mailbox article has the reader switch the option on,
 * enter the address, then the password, and only then test and save. `facts` labels may be a
 * token, plain Portuguese or both, as in `{smtpSectionTitle} (recomendado)`.
 * `{figure:mailProviders}` and its relatives name a value instead of spelling out the list, so the
 * sentence around each must still read well with a list in that place. `{new:4.27}` can stand
 * inside a heading or at the end of a note. `{Vorname}` in backticks is literal text for the
 * reader's own templates, so its German name must not be translated.
 */
export const pdfEmail = translateSection<typeof german>()({
  title: 'E-mail, PDF e impressão',
  articles: {
    'pdf-email-send': {
      title: 'Configurar e enviar e-mails',
      search:
        'e-mail email correio mail enviar mandar configurar caixa de e-mail smtp configuração automática servidor porta senha palavra-passe senha de aplicativo gmail gmx outlook hotmail microsoft 365 yahoo icloud t-online bluewin swisscom sunrise hispeed testar conexão certificado autoassinado interrompido erro e-mail não sai não vai não funciona não chega anexo grande demais endereço de resposta remetente destinatário assunto modelo saudação você senhor informal formal tratar por tu',
      content: [
        {
          text: 'O melhor é o Zelvano enviar pela sua própria caixa de e-mail. Você a configura uma vez, em quatro passos.',
        },
        {
          facts: [
            [
              '{smtpSectionTitle} (recomendado)',
              'O cliente vê o seu endereço comercial como remetente. Com **{imapCopyToSent}**, uma cópia fica na sua caixa de e-mail.',
            ],
            [
              'Serviço de envio',
              'Não precisa de configuração. O remetente não é então a sua caixa de e-mail, mas as respostas dos clientes chegam ao endereço da sua empresa. Se ele não estiver disponível, o Zelvano pede a sua caixa de e-mail ao enviar.',
            ],
          ],
        },
        {
          note: 'No tablet, você também escolhe em **{androidEmailModeTitle}** se o próprio Zelvano envia ou se ele abre o seu aplicativo de e-mail.',
        },
        { heading: 'Configurar a caixa de e-mail' },
        {
          steps: [
            'Abra _{settings} › {settings.nav.email}_ e ligue a opção **{smtpEnabled}**.',
            'Digite o seu endereço comercial em **{smtpUser}**. Nos provedores conhecidos, o servidor é preenchido sozinho; **{smtpProviderAutoSetup}** traz esses dados de volta se você os alterou.',
            'Digite a **{smtpPass}**. A maioria dos provedores exige para isso uma senha de aplicativo própria.',
            'Clique em **{smtpTestConnection}**. Se não funcionar logo, o Zelvano tenta as outras configurações usuais e pergunta se deve mantê-las. Quando aparecer «{smtpTestSuccess}», clique em **{save}**.',
          ],
        },
        {
          note: 'São reconhecidos automaticamente {figure:mailProviders}. Em todos os outros, informe o servidor que o seu provedor indica.',
        },
        {
          tip: 'Você cria uma senha de aplicativo no site do provedor; ela só vale para o Zelvano. Ela é necessária em {figure:mailProvidersWithHint}. Em {figure:mailProvidersToOpen}, libere também no webmail o acesso de outros programas. Assim que o Zelvano reconhece o provedor, ele mostra onde isso se faz.',
        },
        {
          note: '**{smtpReplyToLabel}**: se os clientes devem responder a outro endereço, informe-o aqui. Se o campo ficar vazio, eles respondem ao remetente. {new:4.27}',
        },
        { heading: 'Se o certificado for recusado' },
        {
          text: 'O Zelvano verifica se está falando mesmo com o seu servidor de e-mail. Isso quase só falha com um servidor na própria empresa, que emitiu ele mesmo o certificado ou que você acessa pelo endereço IP. O teste de conexão avisa.',
        },
        {
          tip: '**{smtpTlsInsecureLabel}** ajuda, mas só com o seu próprio servidor. Caso contrário, um estranho poderia ler a sua senha.',
        },
        { heading: 'Se a conexão cair durante o envio' },
        {
          text: 'Nesse caso, as suas configurações quase sempre estão certas. A culpa é de um antivírus que verifica e-mails, do firewall do roteador, de uma VPN ou de uma falha breve.',
        },
        {
          steps: [
            'Envie o e-mail mais uma vez.',
            'Se não funcionar, divida os anexos em dois e-mails.',
            'Se isso também não ajudar, verifique o antivírus e o firewall ou use outra rede, por exemplo o ponto de acesso do celular. Quando o e-mail é enviado, o Zelvano avisa.',
          ],
        },
        {
          note: 'A última linha da mensagem de erro, «{emailErrorTechnicalDetail}», é para o suporte.',
        },
        { heading: 'Enviar um e-mail' },
        {
          text: 'Antes de cada envio, abre-se a **{emailPreviewTitle}**. Ali você altera o destinatário, o assunto e o texto e marca quais PDFs vão junto. Se o cliente tiver vários endereços, marque os que quiser; eles passam para o campo **{emailPreviewTo}**. Faturas vão para o **{billingEmail}**, se houver um.',
        },
        {
          text: '**{emailPreviewSend}** envia o e-mail. A fatura fica então em **{statusRechnungZugestellt}**, e o **{historie}** indica o dia e o destinatário.',
        },
        {
          tip: 'Se os anexos forem muito grandes, a pré-visualização avisa. Retire então alguns ou envie dois e-mails.',
        },
        { heading: 'Formal ou informal {new:4.27}' },
        {
          text: 'Em {addressBook}, marque **{perDu}** no cliente, e o Zelvano sugere os e-mails dele em tom informal. Abaixo do texto da pré-visualização, você alterna a qualquer momento entre **{emailToneFormal}** e **{emailToneInformal}**. Se já tiver alterado o texto, o Zelvano pergunta antes de substituí-lo. Ele também oferece guardar a sua escolha no cliente.',
        },
        {
          text: 'Os textos das duas formas ficam em _{settings} › {settings.nav.email} › {emailVorlagenSection}_; **{emailToneEditLabel}** alterna entre eles. O tom informal só existe em alemão e holandês, e não na Austrália. Nos outros idiomas, essa escolha não aparece.',
        },
        {
          text: 'Em **{emailPerDuLabel}**, escreva a **{emailAnredeDuLabel}**. `{Vorname}` se transforma no nome e desaparece se nenhum estiver cadastrado; a pré-visualização abaixo mostra os dois casos. Se você desligar ali o tom informal, a sua empresa escreve a todos em tom formal.',
        },
        {
          warning:
            'Os documentos em si ficam sempre em tom formal. Um PDF é guardado, encaminhado e lido por outras pessoas.',
        },
      ],
    },
    'pdf-types': {
      title: 'Quais documentos existem como PDF',
      search:
        'pdf tipos de documento orçamento relatório de serviço relatório de dano de estacionamento fatura fatura de cancelamento nota de crédito recibo cessão de crédito confirmação do cliente termo de entrega contrato de aluguel folha de rosto ordem de serviço demonstrativo do subcontratado fatura qr código qr seção de pagamento boleto iban falta versão para a seguradora sem desconto',
      content: [
        {
          text: 'Cada documento é criado como um PDF pronto. Quais existem depende da fase do serviço e do seu país.',
        },
        {
          facts: [
            ['{kostenvoranschlag}', 'Quanto o reparo vai custar.'],
            [
              '{arbeitsrapport}',
              'O trabalho em um dano de granizo. Ele é a base da fatura e da cobrança à seguradora.',
            ],
            [
              '{parkschadenrapport}',
              'O mesmo para danos de estacionamento, com a forma de cálculo escolhida.',
            ],
            ['{rechnung}', 'Também como fatura corrigida, {gutschrift} ou {stornorechnungLabel}.'],
            [
              '{quittung}',
              'Confirma um pagamento sem fatura, para clientes que pagam em dinheiro ou na hora.',
            ],
            [
              '{abtretungserklaerung}',
              'O cliente cede à oficina o crédito dele perante a seguradora. Assinada.',
            ],
            [
              '{customerApprovalTitle}',
              'O cliente concorda com o preço e autoriza o serviço. Assinada.',
            ],
            ['{abnahmePdfTitle}', 'A entrega do carro pronto, com ressalvas, se houver. Assinado.'],
            ['{mietvertrag}', 'Para o carro reserva, em países com contratos de aluguel.'],
            ['{deckblatt}', 'A carta à seguradora, quando ela paga diretamente.'],
            ['{workOrderTitle}', 'O que um subcontratado tem a fazer.'],
            ['{subBillingTitle}', 'Quanto ele recebe por cada serviço.'],
          ],
        },
        {
          text: 'Só na Suíça a fatura tem a seção de pagamento QR com IBAN e valor, para clientes na Suíça e em Liechtenstein. Ela precisa da **{qrSlipEnabledLabel}** em _{settings} › {settings.nav.finanzen}_, de um IBAN da Suíça ou de Liechtenstein e do seu endereço completo, com código postal e cidade. Com outro IBAN, a fatura sai sem ela.',
        },
        {
          tip: 'Se um serviço tiver desconto, há duas versões: para o cliente com desconto, para a seguradora sem. Ao baixar, imprimir e enviar, você escolhe qual.',
        },
      ],
    },
    'pdf-print': {
      title: 'Imprimir um documento',
      search:
        'imprimir impressão impressora papel janela de impressão páginas cópias imprimir cópia não imprime pdf não funciona grande demais fotos demais ctrl+p',
      content: [
        {
          text: 'Cada PDF pode ser impresso diretamente, sem que você precise baixá-lo antes.',
        },
        {
          steps: [
            'Abra o menu {icon:menu} na linha do documento.',
            'Escolha {icon:print} **{drucken}**. O Zelvano cria o PDF e abre com ele a janela de impressão.',
            'Escolha como sempre a impressora, as páginas e a quantidade. O documento sai da impressora.',
          ],
        },
        { heading: 'Relatórios com desconto e cópias' },
        {
          text: 'Se um relatório tiver desconto, escolha primeiro a versão para **{variantKunde}** ou **{variantVersicherung}**. Se a folha não deve valer como o próprio documento, use no menu **{kopieAction}** o item **{druckenAlsKopie}**. Nela aparece então «{pdfKopieWatermark}».',
        },
        { heading: 'A partir da pré-visualização' },
        {
          text: 'Cada pré-visualização também tem embaixo o botão {icon:print} **{drucken}**: nas faturas, na cessão de crédito, na confirmação do cliente e nos papéis para a seguradora.',
        },
        {
          tip: 'Se nada acontecer ou se o PDF não puder ser criado, o documento quase sempre é grande demais, ou o serviço de PDF esteve indisponível por um momento. Tente mais uma vez ou retire algumas fotos.',
        },
      ],
    },
  },
})
