/*
 * Supplies the Portuguese help on subcontracting, told from both sides: the business that hands a
 * job out and the one that carries it out. The articles follow a job file from assignment through
 * import, report and invoice to payment, with separate ones for terms, encryption, forwarding and
 * corrections. They lean on each other: the billing article sends readers to sub-vonsub-vergutung,
 * which in turn points to sub-correction, so a changed rule often has to be changed in more than
 * one place. As static data, the object is passed once through translateSection at module load,
 * with the German section serving purely as its type.
 */
import { translateSection } from '../articleTexts'
import type { subcontractor as german } from '../de/subcontractor'

/**
 * The empty first call takes the German type explicitly, and the second receives the object, whose
 * own type can then still be inferred. Several figures are plain prose and must agree with the
 * billing rules: ten AW make one hour, so 25 AW are paid as 2.5 hours, and a customer discount of
 * 25 % leaves 75 % as the fair consumables share, while an empty field means 100 %. In sub-sub,
 * "Os dois últimos passos" refers to steps by position, so reordering them changes its meaning.
 * The permission {subCanCreateRapports} is explained in sub-auftraggeber and required again in
 * sub-originated; keep both in step.
 */
export const subcontractor = translateSection<typeof german>()({
  title: 'Subcontratados',
  articles: {
    'sub-auftraggeber': {
      title: 'Passar um serviço a um subcontratado',
      search:
        'subcontratado subempreiteiro sub terceirizar terceirizado passar serviço atribuir delegar repassar outra empresa parceiro arquivo de serviço zvx enviar agendamento data remuneração material de consumo preparação contato com o cliente permissões editar relatório delegação sem relatório só cliente contabilidade marcação contabilizado resposta importar trabalho demais pedir ajuda vídeo filme',
      content: [
        {
          text: 'Você atribui o relatório a um subcontratado e envia a ele o arquivo de serviço. O cliente e a fatura ficam com você.',
        },
        {
          warning:
            'A função vem desligada. Em _{settings} › {settings.nav.team}_, ligue o **{subcontractorEnabledLabel}** e cadastre o subcontratado nos contatos. Antes disso, falta tudo o que está descrito aqui.',
        },
        {
          steps: [
            'Abra o relatório de serviço e escolha a oficina mais abaixo, em **{assignSubcontractor}**.',
            'Confira quanto ela recebe. A sugestão para granizo e dano de estacionamento vem do contato dela; um clique na linha azul ao lado a altera para este serviço. Depois clique em **{assignButton}**.',
            'Clique em **{subSendShort}**: o subcontratado recebe o arquivo por e-mail. Para baixá-lo, use **{subExportFileSection}** em **{subManage}**. O relatório recebe um número próprio como {figure:subReportNumber} e fica a partir de agora na aba **{subArbeit}**.',
            'Quando chegar a resposta dele, abra o arquivo no alto da janela com {icon:importDocument} **{subJobImportShort}**. O seu relatório mostra depois o trabalho dele, e só falta o pagamento.',
          ],
        },
        { text: 'Um {link:video:vídeo curto} mostra todo o processo.' },
        { heading: 'O que você define para cada serviço' },
        {
          text: 'Na atribuição, esses dados ficam por trás da linha azul; depois, em **{subEditTerms}**.',
        },
        {
          facts: [
            ['{subAppointmentLabel}', 'Aparece no e-mail ao subcontratado.'],
            [
              '{subInclConsumables}',
              'Desmarque se é você que o fornece. Se ele cobra por hora, o material se soma à remuneração nas tabelas suíças. Nos cálculos para a Alemanha e a Áustria, ele não está incluído.',
            ],
            ['{subInclVorbereitung}', 'Desmarque se é você mesmo que prepara o carro.'],
            [
              '{subPermNoCustomerContact}',
              'Ele não envia então nada ao cliente. Quem o informa é você.',
            ],
            [
              '{delegationAttachTitle}',
              'Só em um serviço sem relatório, veja abaixo. Se o relatório feito depois tiver desconto, o cliente recebe a versão dele, a da seguradora ou as duas. A sugestão vem do contato do cliente. {new:4.27}',
            ],
            ['{subCanEditRapport}', 'Sem isso, ele só pode ver o relatório e avisar que terminou.'],
            [
              '{subCanCreateRapports}',
              'Ele pode escrever relatórios para você também sem arquivo.',
            ],
          ],
        },
        {
          warning:
            'Ele pode escrever novos relatórios enquanto o último arquivo enviado permitir. Um novo arquivo sem essa permissão a retira. Todas as permissões exigem que **{hasZelvano}** esteja marcado no contato dele. Quem não usa o Zelvano só recebe PDFs.',
        },
        { heading: 'Passar um cliente sem relatório' },
        {
          text: 'Se ninguém viu o carro ainda, clique em **{subNewCustomerAction}** na aba **{subArbeit}**. Você envia só o cliente e a remuneração; o subcontratado registra o dano no local. Até chegar o relatório dele, o serviço fica no painel, em **{subOpenDelegationsTitle}**. Depois, ele tem a etiqueta {mark:subOpen}. {new:4.27}',
        },
        { heading: 'Marcar serviços para a sua contabilidade' },
        {
          text: 'Se a sua contabilidade é feita em outro lugar, ligue **{subBookedMarkerSettingLabel}** em _{settings} › {settings.nav.team}_ e dê um nome a ela. Na aba **{subArbeit}**, você a coloca então pelo menu {icon:menu} do serviço, e o filtro a encontra. Ela é só para você: ninguém a recebe, e status, fatura e demonstrativo não mudam.',
        },
      ],
    },
    'sub-vonsub-vergutung': {
      title: 'Conferir quanto um subcontratado recebe pelo relatório dele',
      search:
        'conferir remuneração subcontratado cobra demais valor não confere condições valor fixo ajustar divergência diferença enviar novas condições mudar percentual base da remuneração recalcular reduzido redução relatório do subcontratado',
      content: [
        {
          text: 'Na aba **{subArbeit}**, clique na etiqueta {mark:subOpen} do relatório. A janela mostra o valor e como ele se forma.',
        },
        {
          text: 'Ali estão as condições combinadas por extenso; no caso de um valor fixo, com a quantia. Um valor fixo não muda, sejam quais forem os AW, o valor líquido e o desconto. {new:4.27}',
        },
        { heading: 'Pagar só este relatório de outra forma' },
        {
          text: 'Clique em **{vonSubOverrideEdit}**. Isso só vale na sua empresa: o subcontratado continua calculando com as condições dele. Por isso, a janela mostra os dois valores e a diferença. Se o relatório já estiver pago, não dá mais para ajustar nada.',
        },
        {
          warning:
            'Uma fatura que o subcontratado já emitiu fica com o valor antigo. Combine o ajuste com ele antes de pagar.',
        },
        { heading: 'Novas condições para o futuro' },
        {
          text: 'Altere a remuneração no contato dele e salve. Abra-o depois com {icon:preview} e clique em **{subSendTermsAction}**. Ela vale a partir do próximo relatório dele. Relatórios existentes e serviços em aberto mantêm a antiga.',
        },
        { heading: 'Depois que você reduziu um relatório' },
        {
          text: 'Ao salvar, o Zelvano ajusta a remuneração. Se ela não estiver certa em um relatório mais antigo, use na janela, em **{subcontractors}**, o botão **{vonSubRefreshExtras}**. O que está pago fica como está.',
        },
        {
          tip: 'Envie uma correção depois de cada alteração: «{article:sub-correction}». Só o próximo arquivo do subcontratado mostra se ela chegou.',
        },
      ],
    },
    'sub-sub': {
      title: 'Fazer um serviço para um contratante',
      search:
        'contratante cliente principal recebi um serviço receber arquivo zvx abrir importar clique duplo trabalhar como subcontratado avisar pronto aviso de conclusão enviar relatório ao cliente fatura ao contratante divergência alteração justificar nota várias empresas empresa errada contratante duplicado unir',
      content: [
        {
          text: 'Abra o arquivo que o contratante envia a você. Ele se torna um serviço completo. O nome do arquivo termina em `.zvx`, e ele quase sempre chega por e-mail.',
        },
        {
          steps: [
            'Clique no alto da janela em {icon:importDocument} **{subJobImportShort}** e escolha o arquivo. No Windows, basta um clique duplo nele, ou arraste-o para a janela. Depois clique em **{subJobImportConfirm}**.',
            'Trabalhe no serviço, se o contratante permitir.',
            'Na linha, clique em {icon:partner} **{subAuftragModalTitle}** e depois em **{subSendRapportToCustomer}**. O imposto e a moeda são os do contratante.',
            'Clique em **{subSendInvoiceNoDeviation}**. Com isso, o trabalho também está avisado como pronto, e o passo fica marcado como feito.',
          ],
        },
        {
          note: 'Se você não vê **{subJobImportShort}**, clique em {icon:backup} e escolha **{jobTransferImportMenu}**. Esse item abre os mesmos arquivos.',
        },
        {
          text: 'Os dois últimos passos não dependem um do outro. O que está feito aparece marcado, com a hora.',
        },
        {
          text: 'Se você alterou algo no relatório, o Zelvano pergunta rapidamente, antes da resposta, o que é diferente. O botão se chama então **{subSendDeviationAndInvoice}**. Se você alterar um relatório só depois da fatura, **{subReplaceInvoiceAndSend}** coloca uma nova no lugar dela.',
        },
        {
          text: 'Se você gerencia várias empresas em um computador, a janela oferece abrir o arquivo em outra. Quase sempre é lá o lugar dele, quando não dá para descriptografá-lo ou quando falta o serviço correspondente.',
        },
        {
          tip: 'O Zelvano reconhece o contratante em cada arquivo, mesmo depois de uma mudança de endereço. Se mesmo assim ele estiver duas vezes nos contatos, aparece ali um aviso com que você une os dois.',
        },
      ],
    },
    'sub-konditionen': {
      title: 'Qual remuneração vale para o seu próximo relatório',
      search:
        'condições remuneração alterada novas condições do contratante contratante paga menos serviços recebidos serviço sem relatório delegação recebida serviço em aberto remover cruz percentual errado condições antigas zvx',
      content: [
        {
          text: 'Para o seu próximo relatório valem as condições habituais que o contratante enviou por último, a não ser que um serviço em aberto dele diga outra coisa. O que ele combina para um único carro vale só para esse.',
        },
        {
          text: 'Novas condições chegam como um arquivo sem serviço. Abra-o como qualquer outro e clique em **{subTermsUpdateImportConfirm}**. Elas só valem para novos relatórios. {new:4.27}',
        },
        { heading: 'Serviços que chegam sem relatório' },
        {
          text: 'Eles ficam no painel, com as condições, em **{subReceivedDelegationsTitle}**. De lá, você já começa o relatório de granizo ou de dano de estacionamento. Enquanto um novo relatório ainda não tem cliente, o serviço em aberto mais antigo define a remuneração. Depois disso, conta o serviço para esse cliente.',
        },
        {
          warning:
            'Remova com a cruz cada serviço que foi cancelado ou que você nunca vai fazer. Caso contrário, ele continua definindo a remuneração, mesmo que já haja novas condições há muito tempo.',
        },
      ],
    },
    'sub-originated': {
      title: 'Escrever você mesmo um relatório para um contratante',
      search:
        'em nome do contratante criar relatório novo relatório para contratante sem arquivo relatório de subcontratação número sub- prefixo valores da hora do contratante registrar dano de estacionamento percentual valor combinado sem remuneração fatura não funciona clientes do contratante ocultar unir líquido bruto relatório que o cliente recebe zvx',
      content: [
        {
          text: 'Escolha o contratante em um novo serviço, e o Zelvano calcula com o país, a alíquota e os valores da hora dele. Você não precisa de nenhum arquivo dele.',
        },
        {
          warning:
            'Isso só é possível se ele permitir: com **{subCanCreateRapports}** ou com um serviço sem relatório. Caso contrário, ele aparece em cinza na lista. Peça então a ele um novo arquivo com essa permissão.',
        },
        {
          steps: [
            'Inicie um novo serviço e escolha a empresa à esquerda, em **{auftraggeber}**. Se o Zelvano ainda não conhecer os valores da hora dele, informe-os; isso só acontece uma vez.',
            'Registre o cliente e o dano e salve. O relatório recebe um número como {figure:subReportNumber}: um prefixo para vocês dois e um número em sequência.',
            'Mude o relatório para **{statusErledigt}** assim que o trabalho estiver feito.',
            'Na linha, clique em {icon:partner} **{subAuftragModalTitle}** e depois em **{subSendOriginatedRapportAndInvoice}**. A fatura vai com o arquivo do relatório, e a linha mostra {mark:billed}.',
          ],
        },
        {
          text: 'Em danos de estacionamento, as opções são **{parkModePauschalpreis}** e **{parkModeEinzelpreise}**. O contratante define a remuneração deles em separado; normalmente são {figure:parkingShare}.',
        },
        {
          warning:
            'Se as condições dele não derem nenhum valor, a janela pergunta por **{subAgreedAmount}**. Sem ele, não há fatura. Informe só o que você combinou com ele. {new:4.26.40}',
        },
        {
          tip: 'A sua fatura vai para o contratante. Com o cliente, é ele que acerta as contas.',
        },
        { heading: 'Clientes do contratante' },
        {
          text: 'Abra o registro dele nos contatos com {icon:preview}: ali estão os clientes que ele enviou a você. Você pode editá-los {icon:edit}. **{aufCustHide}** tira um deles da lista até o contratante enviá-lo de novo. Duplicatas, você une em definitivo. {new:4.27}',
        },
        { heading: 'Qual relatório o cliente recebe' },
        {
          text: 'Se um relatório tiver desconto, há duas versões: líquida para o cliente e bruta para a seguradora. Em **{subAttachSectionTitle}**, você define no cliente qual ele recebe por e-mail. {new:4.27}',
        },
      ],
    },
    'sub-billing': {
      title: 'Como se forma a remuneração e como você a paga',
      search:
        'forma de remuneração valor da hora aw percentual porcentagem parte valor fixo material de consumo preparação excluir demonstrativo pagar subcontratado marcar como pago desfazer pagamento redefinir desmontagem/montagem acréscimos fatura de subcontratação detalhes desconto 25 % 75 %',
      content: [
        {
          text: 'Há três formas de pagar um subcontratado. Você escolhe uma no contato dele e, se necessário, a altera para um serviço específico.',
        },
        {
          facts: [
            [
              '{subPayModelAwRate}',
              'Um valor da hora para as unidades de trabalho realizadas; dez AW são uma hora. Material de consumo e acréscimos fixos se somam.',
            ],
            [
              '{subPayModelPercentage}',
              'Uma parte do valor líquido após o desconto, sem imposto. Enquanto digita, você vê quanto cada um recebe.',
            ],
            ['{subPayModelFixed}', 'Uma quantia fixa pelo serviço.'],
          ],
        },
        { heading: 'Granizo e dano de estacionamento em separado' },
        {
          text: 'Cada contato tem uma **{subHagelPaymentModel}** e uma **{subParkPaymentModel}**. Serviços com os dois seguem a remuneração para granizo.',
        },
        { heading: 'Deixar de fora material de consumo e preparação' },
        {
          text: 'Se você fornece o material ou prepara o carro, desmarque a opção. O valor diminui, e a fatura e o demonstrativo registram isso. Com um valor fixo, nada muda. Depois que um serviço foi enviado, as condições dele estão definidas; outras só valem no próximo.',
        },
        { heading: 'Pagar só uma parte do material' },
        {
          text: 'Com **{subPayModelAwRate}**, você define em **{subConsumablesShareLabel}** quanto do material de consumo o subcontratado recebe. Se o cliente paga com 25 % de desconto, 75 % é justo. Um campo vazio significa 100 %. Você encontra o campo no contato, na atribuição, no serviço sem relatório e em **{vonSubOverrideEdit}**.',
        },
        {
          warning:
            'Essa parte só conta se as duas empresas tiverem a nova versão. Uma versão mais antiga calcula com o material inteiro. Compare então o valor antes de pagar.',
        },
        { heading: 'O demonstrativo' },
        {
          text: 'Quando o trabalho está pronto, o documento **{subBillingDocument}** fica na janela do serviço. Ele indica data, veículo, número do relatório, cálculo e valor. Com **{subPayModelAwRate}**, o reparo dos amassados, o material de consumo, a desmontagem/montagem e os acréscimos aparecem um a um. O subcontratado pode abrir o mesmo demonstrativo no programa dele. Com **{invoiceRowFiguresSubLabel}** em _{settings} › {settings.nav.dokumente}_, o cálculo também aparece na fatura dele.',
        },
        { heading: 'Pagar' },
        {
          text: 'O pagamento está primeiro **{subPayOffen}**, depois **{subPayAbrechnungErstellt}** e no fim **{subPayBezahlt}**. **{subPayTeilbezahlt}** aparece quando um relatório dá mais depois do pagamento; **{subMarkPaid}** quita o resto. Cada mudança fica no **{historie}**. Você tem três possibilidades:',
        },
        {
          facts: [
            [
              '{icon:mail} {subBillingDocument}',
              'Ele recebe o demonstrativo por e-mail. O valor dele vale a partir de agora, mesmo que o serviço ainda mude.',
            ],
            ['{subMarkPaid}', 'Depois da transferência. Com isso, o valor fica fixo.'],
            ['{zuruecksetzen}', 'Desfaz um pagamento que você marcou por engano.'],
          ],
        },
        {
          text: 'Um relatório que o próprio subcontratado escreveu, você paga na janela desse relatório: «{article:sub-vonsub-vergutung}».',
        },
      ],
    },
    'sub-encryption': {
      title: 'Criptografar arquivos de serviço',
      search:
        'criptografia criptografar encriptar cifrar chave arquivo de chave pdrkey zvx proteção de dados seguro arquivo não abre chave errada chave perdida novo computador reinstalado transmitir novamente sem criptografia pendente confirmado',
      content: [
        {
          text: 'Você não precisa fazer nada: a chave é criada com o primeiro serviço e vai junto no arquivo dele. Na importação, o subcontratado a recebe sem digitar nada. A partir daí, todos os arquivos são criptografados nos dois sentidos.',
        },
        { heading: 'Passar a chave como arquivo' },
        {
          text: 'Nos contatos, em _{subcontractors}_, abra o contato para editar e clique em **{subKeyExport}**. O subcontratado lê o arquivo no registro que tem de você, em _{auftraggeber}_, com **{subKeyImport}**.',
        },
        {
          note: 'Esse registro só existe para ele depois que importou o primeiro serviço.',
        },
        { heading: 'Se a chave se perdeu' },
        {
          text: 'Se o subcontratado tem um computador novo, abra em um dos serviços dele {icon:partner} **{subcontractors}** e ali **{subEncryptionKey}**. Com **{subKeyRetransmit}**, a chave vai de novo junto com o próximo arquivo de serviço. {new:4.27}',
        },
        {
          tip: 'Em que ponto isso está, você lê no contato: **{subKeyStatusNone}**, **{subKeyStatusPending}** ou **{subKeyStatusConfirmed}**. Só com o último é certo que ele tem a chave.',
        },
      ],
    },
    'sub-forward': {
      title: 'Encaminhar um relatório a outro subcontratado',
      search:
        'encaminhar encaminhamento outro subcontratado sem tempo doente sobrecarregado repassar serviço ceder relatório terceira empresa encaminhado arquivado desfazer encaminhamento avisar contratante',
      content: [
        {
          text: 'Se você não der conta do trabalho, encaminhe o seu relatório com as fotos. A outra oficina faz o serviço e acerta as contas diretamente com o contratante.',
        },
        {
          text: 'Isso funciona com relatórios que você mesmo escreveu para um contratante. Não podem ser encaminhados relatórios que ele atribuiu a você, que já estão faturados ou que alguém encaminhou a você.',
        },
        {
          steps: [
            'Na linha, clique em {icon:partner} **{subAuftragModalTitle}** e, embaixo, em {icon:handOn} **{subForwardOpenBtn}**.',
            'Escolha a oficina nos seus contatos ou digite empresa e e-mail. Com **{subForwardSaveContact}**, ela fica salva com a chave para a próxima vez.',
            'Marque **{subForwardNotifyAuftraggeber}** se o contratante deve ficar sabendo. Abre-se então um segundo e-mail, para ele.',
            'Clique em **{subForwardSendBtn}** ou **{subForwardDownloadBtn}**. O seu relatório está depois arquivado e tem a etiqueta {mark:forwarded}.',
          ],
        },
        {
          text: 'Se você mudou de ideia, traga-o de volta à vista com **{archiviertAnzeigen}** no menu {icon:menu} acima da lista. Clique na etiqueta e depois em **{subForwardRevokeBtn}**. Avise também a outra oficina, pois o arquivo fica com ela.',
        },
        {
          text: 'Na outra oficina, o relatório mantém o número dele. Valem as condições próprias dela com o contratante. Se ela ainda não tiver nenhuma, o Zelvano pergunta a ela uma vez pela parte combinada.',
        },
        {
          warning:
            'A sua chave com o contratante não vai junto. Por isso, os arquivos entre os dois ficam no início sem criptografia, até o contratante enviar à nova oficina um serviço próprio.',
        },
      ],
    },
    'sub-correction': {
      title: 'Corrigir um relatório do subcontratado',
      search:
        'correção corrigir relatório do subcontratado errado erro no relatório alterado enviar correção arquivo de correção importar correção contratante alterou fatura substituta fatura ajustada cancelamento valor alterado',
      content: [
        {
          text: 'Altere o relatório e envie depois a correção ao subcontratado. Assim, as duas empresas voltam a ter os mesmos números.',
        },
        { heading: 'Como contratante' },
        {
          steps: [
            'Depois de salvar, clique em {mark:correctionDue} na linha. A etiqueta lembra você enquanto ele tiver a versão antiga.',
            'Na janela, clique em **{subCorrectionSendBtn}** ou baixe o **{subCorrectionDownloadBtn}**. A etiqueta desaparece.',
          ],
        },
        { heading: 'Como subcontratado' },
        {
          text: 'Abra o arquivo como um novo serviço. Você vê qual relatório ele altera e o que acontece com a sua fatura. Só **{subCorrectionImportConfirm}** adota a correção.',
        },
        {
          text: 'Se o relatório já estiver faturado e o seu valor mudar, o botão se chama **{subCorrectionImportInvoiceConfirm}**. O Zelvano cancela a fatura antiga, cria a nova e sugere o e-mail ao contratante.',
        },
        {
          warning:
            'O Zelvano não mexe em faturas pagas e canceladas. Ele indica a diferença, e você mesmo a acerta.',
        },
        {
          warning:
            'Se você alterou o relatório desde o último envio, a correção substitui as suas alterações. A janela avisa. Combine antes com o contratante o que deve valer.',
        },
      ],
    },
  },
})
