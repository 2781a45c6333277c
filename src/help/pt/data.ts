/*
 * Supplies the Portuguese help texts on keeping, moving, sharing, exporting and deleting the
 * user's data. The articles follow the data's life: backups, the work folder and its contents,
 * several devices on that folder, a lost device, tables for the accountant, and finally clearing
 * space or resetting. They are handed to translateSection with the type of the German section and
 * exported as one object. Several articles send the reader on through {article:...} references,
 * one of which leads to settings-cloud-sync-android in the cloudsync section, so article keys act
 * as identifiers beyond this object.
 */
import { translateSection } from '../articleTexts'
import type { data as german } from '../de/data'

/**
 * Keys do not follow the section name: settings-nas-cloud and settings-photo-storage live here
 * too, and renaming a key means updating each {article:...} that uses it. `Fotos`, `Dokumente`,
 * `Rechnungen`, `_index` and `_audit` are given as names on disk, so they stay untranslated.
 * Square brackets enclose phrases the reader must type, filled from tokens so that they are not
 * retyped here. Counts such as {figure:backupDays} are tokens, but the 30-second refresh is
 * written out here and in the cloudsync texts, so both need the same edit. `\\\\NAS\\Zelvano`
 * yields \\NAS\Zelvano. Search strings mix Brazilian and European words, such as "arquivos" and
 * "ficheiros", to match either.
 */
export const data = translateSection<typeof german>()({
  title: 'Dados, backup e dispositivos',
  articles: {
    'data-backup': {
      title: 'Fazer e restaurar um backup',
      search:
        'novo computador backup cópia de segurança salvar guardar dados backup completo diário semanal automático zip restaurar recuperar importação computador quebrou disco rígido com defeito dados sumiram perdidos relatório excluído novo computador novo dispositivo mudar de computador faltam fotos exportar contatos importar unir substituir _record.json _backups navegador browser chrome edge firefox safari sem instalação web instalar o programa passar para o programa',
      content: [
        {
          text: 'O programa instalado salva os seus dados sozinho todos os dias e todas as semanas. No navegador, quem salva é você.',
        },
        { heading: 'Fazer um backup você mesmo' },
        {
          text: 'Clique no alto da janela em {icon:backup} e escolha **{backupTierKomplett}**. O arquivo fica depois nos seus downloads.',
        },
        { heading: 'No navegador' },
        {
          text: 'Se você não instalou o Zelvano e trabalha em um navegador, os seus trabalhos estão só nesse navegador. Lá nada é salvo sozinho. Faça um **{backupTierKomplett}** toda semana, e antes de apagar dados do navegador.',
        },
        {
          text: 'Para passar para o programa instalado, faça um **{backupTierKomplett}** no navegador. Depois escolha no programa **{backupRestoreButton}** e esse arquivo.',
        },
        { heading: 'Recuperar um backup' },
        {
          steps: [
            'Clique no alto em {icon:backup} e escolha **{backupRestoreButton}**.',
            'Escolha o arquivo. O Zelvano reconhece que tipo de backup é e de quando.',
            'Leia o resumo. Ele conta relatórios, faturas, contatos e fotos: quantos estão no backup, quantos são novos e quantos são ignorados.',
            'Clique em **{backupRestoreNow}**. O que falta é acrescentado. O que já existe nunca é substituído.',
            'Espere até aparecer «{importComplete}». Com muitos dados, você vê a etapa, a quantidade e a duração. Você pode ocultar a janela; tudo continua em segundo plano.',
          ],
        },
        {
          warning:
            'Um backup sem fotos não traz nenhuma de volta. Elas voltam assim que o Zelvano lê a pasta de trabalho. Ou clique no resumo em **{backupScanButton}** e escolha a pasta em que elas estão.',
        },
        { heading: 'Só um relatório ou uma fatura' },
        {
          text: 'Em vez de um backup, escolha o arquivo `_record.json` da pasta do relatório ou o arquivo da fatura em `Rechnungen/backup`. Um relatório que já existe só recebe o que for mais novo no arquivo. Uma fatura que já existe fica como está.',
        },
        { heading: 'Os quatro backups' },
        {
          facts: [
            [
              '{backupTierKomplett}',
              'Todos os dados com fotos em um arquivo ZIP, sempre que você quiser. Faça um para um novo dispositivo e, todo ano, um para o arquivo.',
            ],
            [
              '{autoBackupTitle}',
              'Uma vez por dia, depois que o programa é aberto, sem fotos, na pasta de trabalho.',
            ],
            [
              '{weeklyBackupTitle}',
              '{new:4.27} A cada sete dias, uma cópia inteira com fotos, fora da pasta de trabalho. Ele vem ligado desde o início.',
            ],
            [
              '{preUpdateBackupTitle}',
              'Antes de cada nova versão, na mesma pasta do semanal. Se não for possível salvar ali, o Zelvano usa outra.',
            ],
          ],
        },
        {
          note: 'Se a pasta de trabalho se perder, só contam os backups que estão fora dela: o semanal e o seu último backup completo.',
        },
        { heading: 'Backup diário' },
        {
          text: 'Em _{settings} › {settings.nav.speicher} › {autoBackupTitle}_, você o liga ou desliga e escolhe quantos são mantidos; no início são {figure:backupDays}. **{autoBackupManualButton}** faz um na hora.',
        },
        {
          text: '**{preUpdateBackupOpenFolder}** os mostra no Explorador de Arquivos. Eles ficam na pasta de trabalho, em `_backups`.',
        },
        { heading: 'Backup semanal' },
        {
          text: 'Ele é ligado na mesma aba, em **{weeklyBackupTitle}**. Não precisa de pasta de trabalho, e os {figure:backupWeeks} mais recentes são mantidos. Um tablet só salva assim os dados; as fotos são salvas por um computador com a mesma pasta de trabalho.',
        },
        { heading: 'Backup antes de atualizações' },
        {
          text: '{new:4.26} Em **{preUpdateBackupTitle}**, você escolhe para onde vão este backup e o semanal. Não pode ser na pasta de trabalho. Se um serviço de nuvem redirecionou a pasta padrão, há ali um aviso. Se um backup antes da atualização travar, use **{preUpdateBackupSkipButton}**.',
        },
        {
          note: 'Você procura novas versões em _{settings} › {settings.nav.support} › {updaterTitle}_.',
        },
        { heading: 'Só os contatos' },
        {
          text: 'Em _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_, **{customersBackupExportButton}** salva todos os clientes como arquivo na pasta de trabalho.',
        },
        {
          text: '**{customersBackupImportButton}** lê um arquivo desses. O Zelvano pergunta então o que acontece com os clientes que já existem:',
        },
        {
          facts: [
            [
              '{customersBackupImportChoiceMerge}',
              'Todos ficam, e os novos são acrescentados. Em caso de diferença, vale o dado mais recente.',
            ],
            [
              '{customersBackupImportChoiceReplace}',
              'Exclui todos os clientes deste dispositivo e usa só os do arquivo. Por segurança, digite [{customersBackupImportReplaceConfirmPhrase}].',
            ],
          ],
        },
        {
          warning:
            'Os backups diários ficam na pasta de trabalho. Se ela sumir, eles somem também. Por isso, deixe o semanal ligado.',
        },
        {
          tip: 'Para mudar para um novo computador: faça um backup completo, copie o arquivo para lá e recupere-o ali.',
        },
      ],
    },
    'settings-nas-cloud': {
      title: 'Colocar a pasta de trabalho em um NAS',
      search:
        'nas armazenamento em rede servidor unidade de rede synology qnap synology drive pasta de trabalho escolher alterar mover segundo computador pasta compartilhada pasta partilhada nuvem cloud onedrive dropbox google drive icloud sincronização sincronizar onde estão meus dados',
      content: [
        {
          text: 'Na pasta de trabalho ficam todos os serviços, como arquivos. Em um NAS, um armazenamento na rede, todos os seus dispositivos têm acesso a ela.',
        },
        { heading: 'Computador ou NAS?' },
        {
          facts: [
            ['Neste computador', 'O habitual, e o certo enquanto você só tiver um dispositivo.'],
            ['Em um NAS', 'Recomendado a partir de dois dispositivos e com muitas fotos.'],
          ],
        },
        { heading: 'Como configurar' },
        {
          steps: [
            'No Explorador de Arquivos do Windows, conecte a pasta do NAS como unidade de rede, por exemplo `\\\\NAS\\Zelvano` como unidade `Z:`.',
            'Escolha essa unidade em _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ com **{verzeichnisAendern}**. Se ela ainda estiver vazia, o Zelvano move os seus arquivos para lá, se você concordar.',
            'Escolha a mesma pasta no segundo dispositivo. O Zelvano reconhece o que há nela e oferece usá-lo. Nada é sobrescrito. Depois disso, você vê os mesmos serviços nos dois.',
          ],
        },
        { heading: 'Com Synology Drive' },
        {
          text: 'O programa Synology Drive Client mantém em cada computador com Windows uma cópia própria da pasta. Configure a tarefa dele assim:',
        },
        {
          facts: [
            ['Direção', 'Sincronização nos dois sentidos.'],
            [
              'Sincronização sob demanda',
              'Desligada. Caso contrário, só há aqui arquivos vazios no lugar dos verdadeiros: o Zelvano fica lento e, sem conexão com o NAS, não encontra nada.',
            ],
            ['Verificação avançada de consistência', 'Ligada.'],
            [
              'Filtro',
              'Nenhum para `.json`, `.jsonl`, `.b64` e `.pdf`, e nenhum limite de tamanho.',
            ],
            [
              'Abrangência',
              'A pasta inteira. Nunca deixe de fora `_index` e `_audit`: neles estão os contatos, os números e o registro.',
            ],
          ],
        },
        {
          warning:
            'OneDrive, Dropbox, Google Drive e iCloud não são compatíveis. Eles enviam os arquivos segundo regras próprias. Com isso, serviços se perdem ou a sincronização nunca termina.',
        },
        {
          note: 'O que há na pasta está em «{article:settings-photo-storage}». Como os dispositivos trabalham juntos está em «{article:data-devices}».',
        },
      ],
    },
    'settings-photo-storage': {
      title: 'O que há na pasta de trabalho',
      search:
        'pasta de trabalho pasta arquivos ficheiros explorador abrir sem o programa encontrar fotos onde ficam as fotos salvas jpeg documentos faturas pdf pasta do serviço atualizar pergunta ao salvar não perguntar mais pasta excluída danificada reconstruir assinatura cessão de crédito confirmação do cliente',
      content: [
        {
          text: 'Na pasta de trabalho há pastas e arquivos comuns. Você pode vê-los a qualquer momento, mesmo sem o Zelvano.',
        },
        { heading: '«{autoSaveOverwriteTitle}»' },
        {
          text: '{new:4.26.40} É isso que o Zelvano pergunta quando você salva um serviço pela segunda vez. As suas alterações já estão salvas nesse momento. Trata-se só da cópia na pasta.',
        },
        {
          facts: [
            [
              '{autoSaveOverwriteConfirm}',
              'Substitui os arquivos. Fotos e documentos que você removeu do serviço também desaparecem da pasta.',
            ],
            [
              '{autoSaveOverwriteCancel}',
              'Deixa a versão antiga. Novos anexos entram mesmo assim, e na próxima vez que você salvar, a pergunta volta.',
            ],
          ],
        },
        {
          tip: 'Na mesma janela, você pode marcar que o Zelvano não pergunte mais e sempre atualize a pasta. A pergunta volta a ser ligada em _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ com **{autoSaveShowOverwriteDialog}**.',
        },
        { heading: 'Fotos e documentos' },
        {
          text: 'Assim que você tem uma pasta de trabalho, as fotos ficam como arquivos JPEG na pasta do serviço delas. O próprio Zelvano só guarda a legenda, a rotação e a ordem.',
        },
        {
          facts: [
            ['`Fotos`', 'As fotos, na pasta de cada serviço.'],
            ['`Dokumente`', 'PDFs anexados e outros arquivos, também em cada serviço.'],
            ['`Rechnungen`', 'Todas as faturas de um ano, ao lado das pastas dos clientes.'],
          ],
        },
        { heading: 'Reconstruir a pasta' },
        {
          text: 'Se a pasta foi excluída ou danificada, clique em **{vaultRebuildButton}**, em **{autoSaveTitle}**. O Zelvano grava então de novo nela tudo o que tem neste dispositivo, também fotos que ainda não estavam na pasta. Fotos que só existiam na pasta antiga estão no backup semanal.',
        },
        {
          text: 'Isso pode levar alguns minutos; você vê até onde já chegou. Não pode causar nenhum dano, nem na segunda vez.',
        },
        { heading: 'Quanto espaço está ocupado' },
        {
          text: '**{storageUsageTitle}**, na mesma aba, mostra isso. O que você pode fazer quando o espaço fica curto está em «{article:data-reset}».',
        },
        { heading: 'Papéis assinados' },
        {
          text: 'Ao salvar, a cessão de crédito e a confirmação do cliente vão como PDF para a pasta do serviço. Depois disso, o Zelvano nunca mais as altera.',
        },
        {
          tip: 'Está procurando um serviço à mão? Abra o ano e depois a empresa. A pasta do serviço indica número, veículo e placa: `2026/Muster AG/ARB-012 VW Golf - ZH 12345`.',
        },
      ],
    },
    'data-devices': {
      title: 'Trabalhar com vários dispositivos',
      search:
        'vários dispositivos dois computadores segundo dispositivo adicionar conectar tablet celular telemóvel escritório oficina sincronização sincronizado sincronizar sync não funciona mais faltam alterações não chegam ao mesmo tempo conflito número de fatura duplicado usado duas vezes dispositivo principal usar configurações verde amarelo cinza desfazer',
      content: [
        {
          text: 'Escolha a mesma pasta de trabalho em todos os dispositivos. Assim todos têm os mesmos serviços, faturas e clientes.',
        },
        { heading: 'Adicionar um dispositivo' },
        {
          steps: [
            'No novo dispositivo, abra _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ e clique em **{autoSavePickDirectory}**.',
            'Escolha a pasta de trabalho do primeiro dispositivo. Os dois precisam ter acesso a ela: «{article:settings-nas-cloud}».',
            'Clique em **{workFolderAdoptConfirm}**. Depois disso, os seus serviços estão também neste dispositivo.',
          ],
        },
        {
          note: 'Para um tablet Android, veja a ajuda no próprio tablet: «{article:settings-cloud-sync-android}».',
        },
        { heading: 'Ao abrir o programa' },
        {
          text: 'O Zelvano lê o que os outros gravaram, com fotos e PDFs. Se dois dispositivos alteraram o mesmo serviço, as duas alterações ficam. Se elas tratam do mesmo dado, vale a mais recente, e a mais antiga fica no {historie}.',
        },
        {
          text: 'Uma mensagem diz quanto chegou. Ela fica dez segundos na tela. Em **{peerUpdateMoreInfo}**, você vê cada alteração e a reverte com **{vaultScanUndo}**.',
        },
        { heading: 'Durante o trabalho' },
        {
          text: '**{autoRefreshSharedFolderLabel}** busca a cada 30 segundos o que há de novo. A opção fica em _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ e vem ligada. Desligue-a se você trabalha sozinho ou quer economizar dados na rua.',
        },
        { heading: 'Quem está trabalhando no momento' },
        {
          text: '{new:4.27} Na mesma aba, **{deviceSectionTitle}** mostra os outros dispositivos. {green:Verde}: ativo nos últimos {figure:activeMinutes} minutos. Amarelo: quieto há mais tempo, mas visto hoje. Cinza: ausente há mais tempo.',
        },
        {
          text: 'Se um dispositivo está amarelo embora alguém trabalhe nele, provavelmente a sincronização dele travou, por exemplo o Synology Drive. Nesse caso, emita faturas só em um dispositivo. Caso contrário, um número pode ser usado duas vezes.',
        },
        { heading: 'Se os dois alteraram a mesma coisa' },
        {
          text: 'A janela **{vaultConflictTitle}** mostra as duas versões lado a lado. Clique na que deve valer. Com **{vaultConflictClose}**, o Zelvano pergunta de novo na próxima vez que for aberto.',
        },
        { heading: 'O dispositivo principal' },
        {
          text: 'Um dispositivo administra as configurações comuns. É o primeiro que usou a pasta de trabalho. A todos os outros, o Zelvano pergunta uma vez se querem usar essas configurações.',
        },
        {
          text: '{new:4.27} Três coisas você pode alterar em qualquer dispositivo, e elas valem depois em todos: quais tabelas de preços e quais formas de calcular danos de estacionamento você oferece, e a ordem das peças.',
        },
        {
          text: 'Se outro dispositivo deve administrar as configurações, clique nele, em **{deviceSectionTitle}**, em **{primaryDeviceClaimButton}**.',
        },
        {
          facts: [
            [
              'Igual em todos',
              'Logotipo, banco e seção de pagamento QR, modelos de e-mail, idioma dos documentos, servidor de e-mail sem a senha e o leitor de documentos do veículo.',
            ],
            ['Reunidos', 'Os contatos: o que um acrescenta, todos recebem.'],
            ['Só no dispositivo', 'As senhas dos e-mails e as listas de técnicos.'],
          ],
        },
        { heading: 'Uma pasta em que já há algo' },
        {
          text: 'Se você escolher uma pasta com dados, o Zelvano pergunta se deve usá-la. Ele não sobrescreve nada. Se o dispositivo já tiver uma pasta de trabalho própria com serviços, você teria de abrir mão deles. Faça antes um backup completo.',
        },
        {
          tip: 'Há menos perguntas quando só um dispositivo trabalha em cada serviço.',
        },
      ],
    },
    'data-device-gone': {
      title: 'Dispositivo roubado, ou alguém deixa a empresa',
      search:
        'notebook novo roubado roubo furto perdido dispositivo notebook celular tablet polícia funcionário sai deixa a empresa demissão demitido último dia mudar senha bloquear acesso dispositivo antigo doar vender dispositivo principal perdido',
      content: [
        {
          text: 'No dispositivo há clientes, preços e fotos. Siga os passos na ordem; os outros dispositivos continuam trabalhando.',
        },
        { heading: 'Um dispositivo foi roubado ou perdido' },
        {
          steps: [
            'Em outro dispositivo, abra _{settings} › {settings.nav.speicher} › {deviceSectionTitle}_. Se o perdido administrava as configurações, clique em **{primaryDeviceClaimButton}**. O que você nunca digitou aqui vem da pasta de trabalho.',
            'Mude a senha do servidor ou do serviço de nuvem em que está a pasta de trabalho. A partir daí, o dispositivo perdido não recebe mais dados novos.',
            'Mude a senha da sua caixa de e-mail e digite a nova em _{settings} › {settings.nav.email}_.',
          ],
        },
        { heading: 'Alguém deixa a empresa' },
        {
          steps: [
            'Esvazie o dispositivo da pessoa enquanto ele está com você: bem embaixo em _{settings} › {settings.nav.speicher}_ com **{resetDataTitle}**. Marque **{resetDataAlsoEraseBackups}**, mas não a pasta de trabalho: os outros precisam dela.',
            'Exclua também os backups completos que ainda estão nos downloads e esvazie a lixeira.',
            'Mude as senhas do servidor e da caixa de e-mail que a pessoa conhecia.',
          ],
        },
        {
          note: 'Um novo dispositivo se conecta como em “{article:data-devices}”. “{article:data-reset}” explica tudo sobre **{resetDataTitle}**.',
        },
      ],
    },
    'data-export': {
      title: 'Dados para a contabilidade e o imposto',
      search:
        'contabilidade contador contabilista escritório contábil consultor fiscal fisco receita finanças exportar exportação excel csv datev lançamentos central de exportação valores a receber devedores quem deve lista de faturas declaração de iva apuração declaração de imposto fechamento anual balanço trimestre conta de receita conta de clientes 8400 1400 número do consultor número do cliente',
      content: [
        {
          text: 'A **{exportCenter}** transforma as suas faturas em tabelas que o seu contador pode usar diretamente.',
        },
        { text: 'Você a abre em _{settings} › {settings.nav.finanzen} › {exportCenter}_.' },
        { heading: 'O formato' },
        {
          facts: [
            ['{exportFormatExcel}', 'Formatado e com somas, para ler e imprimir.'],
            [
              '{exportFormatCsv}',
              'Para outros programas. As colunas são separadas por ponto e vírgula; ao importar, escolha UTF-8 (com BOM).',
            ],
          ],
        },
        { heading: 'O que você recebe' },
        {
          text: 'Cada tabela tem o seu próprio botão **{exportButton}**. As colunas chamam o imposto pelo nome que ele tem no seu país.',
        },
        {
          facts: [
            [
              '{exportOpenDebtorsYear}',
              'O que os clientes deviam a você em 31 de dezembro do ano passado. Você não precisa de data.',
            ],
            ['{exportOpenDebtorsCustom}', 'O mesmo para um período que você escolhe.'],
            [
              '{exportAllInvoices}',
              'Todas as faturas, notas de crédito com sinal de menos. Uma fatura cancelada continua no dia dela; no dia do cancelamento, uma segunda linha a desconta. Cada moeda tem o seu total.',
            ],
            [
              'Imposto',
              'Receita com e sem imposto, o imposto devido e uma folha por tipo de imposto. Só na Suíça, na Alemanha e na Áustria.',
            ],
          ],
        },
        { heading: 'O período' },
        {
          text: '**{exportFrom}** e **{exportTo}** valem para tudo o que está abaixo. Se não houver nada nesse período, o Zelvano diz «{exportNoData}» e não cria nenhum arquivo.',
        },
        { heading: 'DATEV, só na Alemanha' },
        {
          text: 'Você salva o lote de lançamentos para a DATEV em _{settings} › {settings.nav.finanzen} › {datevExport}_ com **{datevExportButton}**. Quatro dados são necessários:',
        },
        {
          facts: [
            ['{datevBeraterNr}', 'O número do seu contador na DATEV.'],
            ['{datevMandantenNr}', 'O seu número com ele.'],
            ['{datevKontoErloes}', 'Quase sempre 8400.'],
            ['{datevKontoForderungen}', 'Quase sempre 1400.'],
          ],
        },
        {
          text: 'Nele estão faturas enviadas, pagas e cobradas, notas de crédito e recibos, mas não rascunhos. Cada ano recebe um arquivo próprio. Um novo substitui os anteriores do mesmo ano.',
        },
        {
          warning:
            'Pergunte primeiro ao seu contador quais são as contas. Se elas estiverem erradas, ele terá de corrigir cada lançamento à mão.',
        },
        {
          tip: 'Para o imposto, use a tabela do imposto; para o fechamento anual, **{exportOpenDebtorsYear}**.',
        },
      ],
    },
    'data-reset': {
      title: 'Liberar espaço e excluir dados',
      search:
        'armazenamento cheio memória cheia espaço espaço acabando liberar limpar excluir pdfs antigos acervo de pdfs prazo de guarda 10 anos fotos órfãs qualidade das fotos excluir todos os dados apagar tudo redefinir restaurar padrão de fábrica começar do zero remover dados de demonstração vender computador delete all data',
      content: [
        {
          text: 'Em _{settings} › {settings.nav.speicher}_, você vê o quanto o armazenamento está cheio e libera espaço. Bem embaixo, você exclui tudo.',
        },
        { heading: 'Quando o espaço fica curto' },
        {
          text: '**{storageUsageTitle}** mostra quanto está ocupado e quanto disso são fotos que ainda não estão na pasta de trabalho.',
        },
        {
          facts: [
            [
              'A partir de {figure:storageFilling}',
              'Um aviso amarelo aconselha você a arquivar serviços antigos.',
            ],
            [
              'A partir de {figure:storageFull}',
              'Um aviso vermelho diz o que ajuda agora: se você ainda não tem uma pasta de trabalho, configure uma. Caso contrário, arquive serviços antigos ou faça um backup deles.',
            ],
          ],
        },
        {
          text: 'Fotos menores precisam de menos espaço: **{storageManagePhotoQualityLink}** leva à configuração. O **{diagnoseTitle}** na aba {settings.nav.support} conta as fotos cujo relatório não existe mais.',
        },
        { heading: '{pdfArchiv}' },
        {
          text: 'O Zelvano guarda cada PDF exatamente como o seu cliente o recebeu. O acervo indica a quantidade, o tamanho e o mais antigo. A lei exige que você guarde esses papéis por 10 anos. Os PDFs na pasta `Rechnungen` não os substituem: eles são gerados de novo a cada alteração.',
        },
        { heading: 'Excluir PDFs antigos' },
        {
          text: 'Se faltar espaço na pasta de trabalho, remova do acervo os arquivos mais antigos.',
        },
        {
          text: 'O registro e a soma de verificação ficam sempre. O PDF em si desaparece.',
        },
        {
          facts: [
            [
              '{snapshotRetentionLabel}',
              'Vem desligado. Se você escolher 12 ou 24 meses, 5 ou 10 anos, o Zelvano exclui toda semana o que for mais antigo. Verifique antes por quanto tempo você precisa guardar os PDFs.',
            ],
            [
              '{snapshotSweepButton}',
              'Exclui na hora e diz quanto espaço ficou livre. Enquanto nada estiver escolhido acima, só atinge arquivos com mais de 10 anos.',
            ],
            ['Vários dispositivos', 'Cada um limpa a pasta comum quando chega a vez dele.'],
          ],
        },
        { heading: '{resetDataTitle}' },
        {
          text: 'Com isso, você recomeça do zero, por exemplo antes de passar o computador adiante.',
        },
        {
          steps: [
            'Abra **{resetDataTitle}**, bem embaixo na aba. Se os arquivos também devem sumir, marque **{resetDataAlsoEraseFolder}**, e para os backups que ficam fora dela **{resetDataAlsoEraseBackups}**; no início, nada está marcado.',
            'Digite à mão [{figure:resetPhrase}]. Só então é possível clicar em **{resetDataButton}**. Depois disso, o Zelvano começa vazio.',
          ],
        },
        {
          facts: [
            [
              '{resetDataWhatLabel}',
              'Todos os documentos e contatos, as configurações, o histórico, o registro inteiro e os dados sobre as fotos.',
            ],
            [
              '{resetDataKeptLabel}',
              'Os arquivos na pasta de trabalho, a não ser que você tenha marcado a caixa.',
            ],
          ],
        },
        {
          warning: 'Faça primeiro um backup completo. O que foi excluído, ninguém traz de volta.',
        },
        {
          warning:
            'Se a pasta de trabalho estiver em um NAS e a caixa estiver marcada, todos os outros dispositivos também perdem os dados deles na próxima sincronização.',
        },
      ],
    },
  },
})
