/*
 * Supplies the Portuguese text of the help section on getting started, from the window layout
 * through setup and the first job to demo data and regions. It is pure data: one object literal
 * goes through translateSection when the module loads, and the result is exported for the help to
 * use. The German section is imported as a type alone, so it fixes what this object is checked
 * against, yet none of the German text is pulled in at runtime by this import. Articles are keyed
 * by id, and each pairs a title and search words with an ordered list of content blocks, read from
 * top to bottom.
 */
import { translateSection } from '../articleTexts'
import type { start as german } from '../de/start'

/**
 * Article ids and names inside braces are identifiers and stay untranslated: {article:start-demo}
 * points at the start-demo key below, so renaming one side breaks the link. In {red:Vermelho} the
 * part after the colon is visible text and is translated. Button names and tax rates come in
 * through placeholders such as {save} and {figure:vatCH}, so the prose need not repeat them. Some
 * counts are written out as words and must follow the lists: "sete passos" matches seven setup
 * steps, "Dez passos" the ten steps to payment, and "onze abas" the eleven settings.nav
 * placeholders. Adding an entry means changing the word too.
 */
export const start = translateSection<typeof german>()({
  title: 'Primeiros passos',
  articles: {
    'start-orientation': {
      title: 'Como o Zelvano está organizado',
      search:
        'organização estrutura visão geral orientação novo aqui começar primeiros passos introdução conhecer onde encontro menu cabeçalho parte de cima ícones símbolos logotipo página inicial painel telas abas ícone vermelho iniciar novo serviço voltar',
      content: [
        {
          text: 'Na parte de cima da janela, você inicia serviços, troca de tela e abre as ferramentas. Abaixo fica aquilo em que você está trabalhando.',
        },
        { heading: 'As quatro telas' },
        {
          facts: [
            [
              '{dashboard}',
              'O que há para fazer hoje. O dia começa aqui, e um clique no logotipo traz você de volta de qualquer lugar.',
            ],
            [
              'Serviço',
              'Aqui você registra o cliente, o veículo e os danos. A tela se abre com um novo serviço e a cada clique em um serviço salvo.',
            ],
            [
              'Listas',
              'Cada tipo de documento tem a sua aba abaixo do logotipo: {kostenvoranschlaege}, {arbeitsrapporte}, {rechnungen} e outras.',
            ],
            ['{analytics}', 'Receita, valores em aberto e o trabalho da equipe em números.'],
          ],
        },
        { heading: 'Iniciar um serviço' },
        {
          text: 'Ao lado do logotipo há sempre dois botões: **{newHagelAuftrag}** e **{newParkschadenAuftrag}**.',
        },
        { heading: 'Os ícones no canto superior direito' },
        {
          legend: {
            addressBook: '**{addressBook}**: clientes, seguradoras e parceiros.',
            backup: '**{backupMenu}**: salvar todos os dados e recuperá-los.',
            settings:
              '**{settings}**: tudo o que você pode ajustar, em onze abas: {settings.nav.betrieb}, {settings.nav.finanzen}, {settings.nav.hagelschaden}, {settings.nav.parkschaden}, {settings.nav.mietfahrzeug}, {settings.nav.dokumente}, {settings.nav.email}, {settings.nav.team}, {settings.nav.anwendung}, {settings.nav.speicher} e {settings.nav.support}.',
            mail: '**{email}**: mostra se o Zelvano pode enviar pela sua caixa de e-mail. {red:Vermelho} significa: ainda não configurado. Um clique leva você até lá. Se já estiver configurado, um clique testa a conexão.',
            folderMissing:
              '**{autoSaveTitle}**: este ícone é sempre {red:vermelho} e só aparece quando falta algo. Nesse caso, nenhuma pasta foi escolhida ou o Zelvano não consegue acessá-la. Um clique resolve.',
          },
        },
        {
          text: 'Há ainda {icon:search} para pesquisar em tudo e {icon:language} para o idioma. No celular e em uma janela estreita, a maioria desses ícones fica no menu {icon:headerMenu}.',
        },
        {
          tip: 'Esta ajuda também tem um campo de pesquisa no alto. Basta uma palavra, por exemplo «cobrança».',
        },
      ],
    },
    'start-setup': {
      title: 'Configurar o Zelvano para a sua empresa',
      search:
        'configurar configuração instalação instalar começar empresa endereço logotipo carregar valor da hora imposto iva banco iban fatura qr boleto números numeração prefixo e-mail caixa de e-mail técnicos pasta de trabalho local de armazenamento o que configurar primeiro lista de verificação',
      content: [
        {
          text: 'Bastam sete passos nas configurações. Abra-as no canto superior direito com {icon:settings}; as abas ficam à esquerda.',
        },
        {
          steps: [
            '**{settings.nav.betrieb}**: escolha primeiro a **{region.label}** e o **{settings.nav.language}**. A região define a moeda, o imposto e as tabelas de preços.',
            'Na mesma aba, preencha a empresa, o endereço e os valores da hora, e carregue o seu logotipo.',
            '**{settings.nav.finanzen}**: confira a alíquota do imposto. Acrescente o seu número fiscal e os dados bancários. A seção de pagamento QR só existe com um IBAN da Suíça ou de Liechtenstein.',
            '**{settings.nav.dokumente}**: defina o prefixo e o próximo número de cada tipo de documento.',
            '**{settings.nav.email}**: ligue a opção **{smtpEnabled}** e digite o seu endereço comercial e a senha. Nos provedores conhecidos, o Zelvano preenche sozinho o servidor, a porta e o servidor IMAP.',
            '**{settings.nav.team}**: cadastre os seus técnicos.',
            '**{settings.nav.speicher}**: escolha a **{autoSaveTitle}** para fotos, PDFs e backups, e clique em **{save}**. Quando tudo estiver pronto, não há mais nenhum ícone vermelho no canto superior direito.',
          ],
        },
        {
          warning:
            'Defina a região, os prefixos e os números antes do primeiro documento. O que já foi emitido mantém o seu número e a sua alíquota.',
        },
        {
          tip: 'Quer praticar antes? Com os dados de demonstração, não há risco: «{article:start-demo}».',
        },
      ],
    },
    'start-first-job': {
      title: 'Do primeiro serviço até o pagamento',
      search:
        'fluxo primeiro serviço instruções passo a passo como funciona orçamento proposta relatório de serviço diferença aceito converter status novo em andamento concluído fatura recibo dinheiro cartão pagamento pago foto salvar guardar número cliente paga na hora',
      content: [
        {
          text: 'Dez passos levam do formulário vazio até o dinheiro. Antes, decida com qual documento começar.',
        },
        { heading: '{kostenvoranschlag} ou {arbeitsrapport}?' },
        {
          facts: [
            [
              '{kostenvoranschlag}',
              'Nada foi reparado ainda; o cliente quer saber o preço. Se ele concordar, mude o documento para **{statusAkzeptiert}**. Ele se torna então um relatório de serviço com o status **{statusNeu}** e um número novo.',
            ],
            [
              '{arbeitsrapport}',
              'O reparo está combinado. A fatura ou o recibo é criado a partir dele.',
            ],
          ],
        },
        { heading: 'Dez passos até o dinheiro' },
        {
          steps: [
            'Clique no alto em **{newHagelAuftrag}** ou **{newParkschadenAuftrag}**. Se o reparo já estiver combinado, escolha logo **{arbeitsrapport}** em **{documentType}**.',
            'Traga o cliente com **{selectFromAddressBook}** ou digite os dados dele em **{newPrivateCustomer}**.',
            'Registre o veículo. Se uma seguradora pagar, preencha também **{insurance}** e **{schadenNr}**.',
            'Registre os danos. O total embaixo é calculado na hora.',
            'Adicione fotos {icon:camera} e clique em **{save}**. Agora o serviço recebe o seu número.',
            'Quando começar o reparo, mude o relatório para **{statusInArbeit}** na lista. Para isso, clique no círculo no início da linha.',
            'Quando o carro estiver pronto, mude-o para **{statusErledigt}**. A partir daí, a fatura e o recibo ficam disponíveis.',
            'Veja o PDF {icon:preview} ou envie-o ao cliente {icon:mail}.',
            'Clique em **{createInvoice}** {icon:invoice}. Se o cliente pagar na hora em dinheiro, com cartão ou com TWINT, escolha em vez disso **{quittungSubmenuLabel}** no menu {icon:menu}.',
            'Quando o dinheiro da fatura chegar, escolha **{paymentReceivedAction}** no menu {icon:menu} dela. Se tudo estiver pago, ela recebe a etiqueta {mark:paid}.',
          ],
        },
        {
          warning:
            'Um serviço termina com uma fatura ou com um recibo, nunca com os dois. Caso contrário, você cobra duas vezes.',
        },
        {
          tip: 'Cada vez que você salva, o Zelvano grava sozinho o PDF e uma cópia de segurança do serviço na pasta de trabalho.',
        },
      ],
    },
    'start-companies': {
      title: 'Gerenciar várias empresas em um computador',
      search:
        'várias empresas segunda empresa outra empresa mais uma empresa filial duas empresas separadas separar atalho área de trabalho menu iniciar perfil trocar de empresa números misturados',
      content: [
        {
          text: 'Cada empresa tem os seus próprios dados, números e configurações. Você cria mais uma em _{settings} › {settings.nav.betrieb} › {mehrereBetriebeTitle}_. O Zelvano a abre logo em uma janela própria e cria atalhos para ela na área de trabalho e no menu Iniciar. Isso só funciona no computador, não no tablet nem no navegador.',
        },
        {
          warning:
            'Escolha uma pasta de trabalho própria para cada empresa. Se duas usarem a mesma, os números e as listas de clientes se misturam.',
        },
      ],
    },
    'start-demo': {
      title: 'Praticar com dados de demonstração',
      search:
        'demo demonstração dados de demonstração dados de exemplo dados de teste praticar experimentar testar conhecer brincar treinamento formação aprender empresa fictícia carregar remover excluir apagar começar do zero vazio recuperar meus dados',
      content: [
        {
          text: 'Em uma empresa fictícia, você experimenta tudo sem que um cliente real perceba nada.',
        },
        { heading: 'O que você recebe' },
        {
          text: 'Clientes, seguradoras e subcontratados, além de orçamentos, relatórios de serviço, recibos e faturas. Eles estão em todas as fases: recém-criados, enviados, pagos, cobrados ou cancelados. Tudo é calculado pelas tabelas e pelos impostos da região escolhida.',
        },
        { heading: 'Como carregar os dados de demonstração' },
        {
          steps: [
            'Abra {icon:settings} _{settings} › {settings.nav.speicher} › {demoLoaderTitle}_. Para isso, você precisa de uma pasta de trabalho vazia.',
            'Escolha a **{demoLoaderRegionLabel}** e digite [{figure:demoPhrase}].',
            'Clique em **{demoLoaderButton}**. O Zelvano primeiro exclui os relatórios, as faturas e os clientes deste dispositivo. Se forem os seus próprios, ele faz antes um backup e pergunta mais uma vez. Em poucos segundos, aparece o {dashboard} da empresa de demonstração.',
          ],
        },
        {
          note: 'Na primeira vez que você abre o programa, é ainda mais rápido: abaixo da escolha da região fica **{welcomeLoadDemo}**.',
        },
        { heading: 'Como se livrar deles' },
        {
          text: 'Na mesma aba, abra **{resetDataTitle}**, digite [{figure:resetPhrase}] e clique em **{resetDataButton}**. Depois disso, o Zelvano começa vazio. Os PDFs e as fotos ficam na pasta de trabalho se você desmarcar **{resetDataAlsoEraseFolder}**.',
        },
        {
          text: 'Se antes você tinha dados próprios, escolha em vez disso {icon:backup} › **{backupRestoreButton}**. O Zelvano remove os dados de demonstração e recupera o seu backup.',
        },
        {
          warning:
            'Nunca carregue dados de demonstração onde você trabalha com serviços reais. Eles desaparecem do dispositivo e só voltam a partir do backup.',
        },
      ],
    },
    'start-regions': {
      title: 'Região, idioma e moeda',
      search:
        'região país suíça alemanha áustria bélgica países baixos holanda itália austrália moeda franco euro dólar alíquota imposto iva gst fatura qr idioma língua mudar trocar inglês francês italiano alemão português idioma dos documentos pdf em outro idioma fatura em francês cliente não fala português globo',
      content: [
        {
          text: 'A região define a moeda, o imposto, as tabelas de preços e os tipos de documento. O idioma é independente dela, e você o escolhe em separado para si e para os seus clientes.',
        },
        { heading: 'O que a região define' },
        {
          facts: [
            [
              '{region.switzerland}',
              'CHF, {figure:vatCH} de imposto, seção de pagamento QR na fatura',
            ],
            ['{region.germany}', 'EUR, {figure:vatDE}'],
            ['{region.austria}', 'EUR, {figure:vatAT}'],
            ['{region.belgium}', 'EUR, {figure:vatBE}'],
            ['{region.netherlands}', 'EUR, {figure:vatNL}'],
            ['{region.italy}', 'EUR, {figure:vatIT}'],
            ['{region.australia}', 'AUD, {figure:vatAU} de GST'],
          ],
        },
        {
          text: 'Você escolhe a região em _{settings} › {settings.nav.betrieb}_. A seção de pagamento QR só existe na Suíça e só com um IBAN da Suíça ou de Liechtenstein.',
        },
        {
          warning:
            'Se você mudar a região mais tarde, ela só vale para novos documentos. Se já houver documentos, o Zelvano pergunta antes.',
        },
        { heading: 'O idioma do aplicativo' },
        {
          text: 'Ele fica logo ao lado da região. As opções são {figure:languages}; na Austrália, apenas inglês.',
        },
        { heading: 'O idioma dos seus documentos' },
        {
          text: '{new:4.27} PDFs e e-mails podem ter um idioma diferente do aplicativo. Clique em {icon:language} ao lado da pesquisa: a janela pergunta uma vez pelo idioma do aplicativo e outra pelo de **{languageQuickDocs}**. A mesma opção fica em _{settings} › {settings.nav.betrieb}_ como **{docLangTitle}**.',
        },
        {
          text: 'No início, vale o idioma do aplicativo. Há uma exceção: quem abre o Zelvano pela primeira vez em um idioma diferente do habitual no seu país escreve aos clientes no idioma habitual. Se o aplicativo mudar de idioma depois, os documentos mantêm o deles. Se eles devem acompanhar, escolha **{docLangAuto}**.',
        },
        {
          warning:
            'Os seus próprios modelos de e-mail e textos de fatura só valem no idioma em que você os escreveu. Em documentos em outro idioma, o Zelvano usa os textos dele. Só as condições de aluguel ficam sempre como você as escreveu.',
        },
        {
          warning:
            'O Zelvano traduz os nomes prontos que você escolhe com um clique: peças danificadas, desmontagem/montagem e serviços externos. O que você mesmo digitou ou renomeou fica como está.',
        },
        {
          text: 'Se você trabalha para um contratante, vale o idioma dele. O Zelvano o lê no arquivo de serviço; se não estiver certo, altere-o no cadastro dele nos contatos.',
        },
      ],
    },
  },
})
