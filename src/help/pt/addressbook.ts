/*
 * Provides the Portuguese help section on contacts, with one article on customers and their
 * conditions, one on insurers and their branches and one on importing contacts. The texts pass
 * through translateSection, which receives the type of the German section along with them. That
 * German import is type-only and vanishes when compiled, so this module does not load the German
 * texts. Article ids and names in braces are shared keys, while titles, search words and prose are
 * the translated part.
 */
import { translateSection } from '../articleTexts'
import type { addressbook as german } from '../de/addressbook'

/**
 * Names in braces such as {perDu} or {icon:new} are keys and stay as they are; only the words
 * around them are translated. Search words mix Brazilian and European spellings, such as contatos
 * and contactos, so both kinds of reader find the article. The column titles in backticks stay in
 * English because readers must copy them into their own list. Numbers in the prose go with what
 * follows: three e-mail addresses and ten insurers are announced and then listed. For dismantling,
 * the text describes a chain: the customer's rate, then the company's dismantling rate, then
 * {ansatzAusbeulLabel}.
 */
export const addressbook = translateSection<typeof german>()({
  title: '{addressBook}',
  articles: {
    'addressbook-customers': {
      title: 'Cadastrar clientes e as condições deles',
      search:
        'cliente novo cliente clientes criar cadastrar registrar endereço morada agenda contatos contactos empresa pessoa jurídica pessoa física particular pessoa de contato endereço de cobrança e-mail e-mail de faturamento e-mail da oficina vários endereços informal formal saudação valor da hora preço especial desconto tarifa própria não cobrar preparação desmontagem/montagem estacionamento número de iva reverse charge exterior oficina concessionária parceiro',
      content: [
        {
          text: 'Abra no alto os contatos {icon:addressBook}, escolha **{companyCustomers}** ou **{privateCustomers}** e clique em {icon:new}. Você cadastra cada cliente só uma vez. Depois, ele está disponível em cada novo serviço.',
        },
        { heading: 'Pessoa física ou empresa' },
        {
          facts: [
            ['{privateCustomer}', 'Nome e sobrenome, endereço, e-mail e telefone.'],
            [
              '{companyCustomer}',
              'Empresa, pessoa de contato, endereço, número de IVA, desconto e prazo de pagamento. Somam-se as condições descritas mais abaixo.',
            ],
          ],
        },
        { heading: 'Três endereços de e-mail' },
        {
          facts: [
            ['{mainEmail}', 'Para relatórios e tudo o mais.'],
            ['{billingEmail}', 'As faturas vão primeiro para esse endereço.'],
            [
              '{werkstattEmail}',
              'Para a oficina, se ela tiver um endereço diferente do escritório.',
            ],
          ],
        },
        {
          text: 'Antes do envio, cada endereço salvo aparece com uma caixa para marcar. Isso vale para todos os documentos, também para recibos, contratos de aluguel e termos de entrega.',
        },
        { heading: '{perDu} {new:4.27}' },
        {
          text: 'Com **{perDu}** marcado, o Zelvano escreve os e-mails a esse cliente em tom informal. Antes de cada envio, você pode trocar na pré-visualização. Relatórios e faturas continuam em tom formal. Mais sobre isso em _{section:pdf-email} › {article:pdf-email-send}_.',
        },
        { heading: 'Condições para empresas' },
        {
          facts: [
            [
              '{showContactPersonOnInvoiceLabel} {new:4.27}',
              'Já vem marcado. Sem essa marca, a fatura só traz a empresa e o endereço. Isso vale também para faturas existentes, assim que você as imprimir ou enviar de novo.',
            ],
            [
              '{hagelVorbereitungBelongsToCustomerLabel}',
              'Para clientes que preparam eles mesmos os carros. Novos serviços de granizo começam então sem preparação. No campo azul, na parte de baixo do serviço, você pode informá-la mesmo assim. Danos de estacionamento e relatórios salvos não mudam.',
            ],
            [
              '{ansatzAusbeulLabel} {new:4.27}',
              'O valor combinado vale em todas as tabelas de preços de granizo, também na alemã, na austríaca e na belga. Se o campo ficar vazio, vale o da sua empresa. O que está no campo azul sempre tem prioridade. Relatórios salvos mantêm o valor deles até você escolher o cliente lá de novo e salvar.',
            ],
            [
              '{ansatzAusbeulLabel} {figure:vffs}, {figure:zurich}',
              'Um valor próprio para uma das tabelas suíças, por exemplo por causa de uma parceria com uma seguradora. Se o campo ficar vazio, vale o valor do cliente. Aqui também o campo azul tem prioridade.',
            ],
            [
              '{ansatzParkschadenLabel}',
              'Para danos de estacionamento. Se o campo ficar vazio, vale o valor das configurações para danos de estacionamento.',
            ],
            [
              '{ansatzDemontageLabel} {new:4.27}',
              'Para a desmontagem/montagem em relatórios de granizo. Se o campo ficar vazio, vale o valor da sua empresa para desmontagem/montagem. Se este também estiver vazio, vale o **{ansatzAusbeulLabel}**. Relatórios salvos não mudam.',
            ],
          ],
        },
        { heading: 'Empresas em outro país da UE' },
        {
          text: 'Informe o país e o número de IVA da empresa. A fatura sai então com 0 % de imposto e indica o motivo. Mais sobre isso em _{section:payments} › {article:invoices-reverse-charge}_.',
        },
        { heading: 'Cadastrar uma pessoa física no serviço' },
        {
          text: 'Se um cliente ainda não estiver nos contatos, clique no serviço em **{newPrivateCustomer}**. Com **{saveToContacts}** marcado, ele também entra nos contatos. Sem a marca, ele só consta desse serviço.',
        },
        {
          tip: 'Você também pode iniciar um serviço a partir do cliente. Nos contatos, clique em {icon:preview} na linha dele e depois em **{newHagelAuftrag}** ou **{newParkschadenAuftrag}**.',
        },
      ],
    },
    'addressbook-insurances': {
      title: 'Seguradoras e as filiais delas',
      search:
        'seguradora seguradoras seguro companhia de seguros cadastrar filial filiais unidade unidades matriz sede agência setor de sinistros faturamento direto axa zurich mobiliar baloise vaudoise allianz helvetia generali groupe mutuel smile alterar endereço',
      content: [
        {
          text: 'Nos contatos, as seguradoras têm uma aba própria: **{versicherungen}**. Assim elas ficam separadas dos clientes. Só o nome da empresa é necessário. Endereço, telefone, e-mail, site, pessoa de contato e nota você pode acrescentar.',
        },
        {
          text: 'Se houver uma seguradora em um serviço, você pode cobrá-lo dela pelo **{direktVersicherung}**.',
        },
        { heading: 'Filiais' },
        {
          facts: [
            [
              'Por filial',
              'Nome, rua, código postal, cidade, e-mail e telefone. Com **{insuranceAddOffice}**, você cadastra quantas precisar.',
            ],
            ['Sem filiais', 'Vale a matriz. Os contatos dizem então: «{insuranceNoOffices}»'],
            [
              'Ao enviar',
              'Na janela **{direktVersicherung}**, você escolhe para qual unidade vão os documentos.',
            ],
          ],
        },
        { heading: 'O que já está cadastrado' },
        {
          text: 'Novas empresas na Suíça começam com dez seguradoras: AXA, Zürich, Mobiliar, Baloise, Vaudoise, Allianz Suisse, Helvetia, Generali, Groupe Mutuel e Smile Direct. Você pode alterá-las, acrescentar outras e excluí-las.',
        },
        {
          note: 'Se você restaurar um backup mais tarde, as suas seguradoras que estão nele substituem as que vieram com o programa. Não surgem duplicatas.',
        },
      ],
    },
    'addressbook-contacts-import': {
      title: 'Trazer contatos de outro programa',
      search:
        'importar clientes importar contatos importar contactos importação trazer csv arquivo ficheiro bexio google contatos outlook excel lista mudança outro programa troca ler endereços grupos categorias marcadores duplicados informal tratamento excluir todos os contatos esvaziar contatos backup restaurar',
      content: [
        {
          text: 'No outro programa, salve os contatos como arquivo CSV e importe-o aqui. Isso se faz em _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ ou, nos contatos, por {icon:menu}.',
        },
        {
          facts: [
            ['bexio', 'Exporte lá os seus contatos como arquivo CSV.'],
            ['{contactsImportFormatGoogle}', 'Escolha «Exportar» e, como formato, «Google CSV».'],
            [
              'Microsoft Outlook',
              'Use a função «Importar/Exportar» e exporte os contatos para um arquivo CSV.',
            ],
          ],
        },
        {
          text: 'O Zelvano reconhece sozinho de qual programa vem o arquivo. Salve uma lista própria do Excel como CSV com estes títulos nas colunas: `Company`, `First Name`, `Last Name`, `E-mail Address`, `Mobile Phone`, `Business Phone`, `Business Street`, `Business Postal Code`, `Business City`, `Notes`.',
        },
        { heading: 'Como fazer' },
        {
          steps: [
            'Clique em **{contactsImportButton}** e escolha o arquivo. Uma pré-visualização mostra quantos contatos foram reconhecidos.',
            'Escolha os grupos que você quer trazer. São as categorias do bexio e do Outlook ou os marcadores do Google.',
            'Clique em **{contactsImportConfirmButton}**. Uma mensagem diz quantos contatos entraram. As empresas estão agora em **{companyCustomers}**; as pessoas, em **{privateCustomers}**.',
          ],
        },
        { heading: 'O que acontece com os contatos existentes' },
        {
          list: [
            'Quem já está nos contatos é ignorado e não muda. O Zelvano o reconhece pelo nome e pela empresa; sem nome, pelo endereço de e-mail.',
            'Se você importar o mesmo arquivo mais uma vez, não surgem duplicatas.',
            'Linhas sem nome e sem empresa são ignoradas.',
            'Se no bexio o tratamento for «Du», o Zelvano marca **{perDu}** no cliente. {new:4.27}',
          ],
        },
        {
          warning:
            'Um **{perDu}** importado vale na hora: o próximo e-mail trata o cliente em tom informal. Depois da importação, confira uma vez essas marcas. Antes de cada envio, a pré-visualização mostra a saudação, e você a troca com um clique.',
        },
        {
          tip: 'No mesmo quadro, você salva todos os contatos e os restaura: **{customersBackupTitle}**.',
        },
        {
          note: 'Bem embaixo no quadro está **{deleteAllContactsTitle}**. Para isso, digite primeiro [{deleteAllContactsPhrase}] e depois confirme mais uma vez. Relatórios e faturas existentes mantêm os dados de contato.',
        },
      ],
    },
  },
})
