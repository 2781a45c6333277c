/*
 * Supplies the Portuguese help texts for linking tablets and a Windows computer to one shared NAS
 * folder, from preparing the server to certificates, password changes and access from outside the
 * workshop. The object literal goes through translateSection, which is given the type of the
 * German section, and the result is exported under the same name as its German counterpart. Each
 * article pairs a title and a string of search words with an ordered list of content blocks. The
 * articles lean on one another through {article:...} references and through a shared set of
 * example values, so a change in one often has to be carried into others.
 */
import { translateSection } from '../articleTexts'
import type { cloudsync as german } from '../de/cloudsync'

/**
 * The empty first call fixes the German type and the second takes the texts, because TypeScript
 * cannot infer one type argument while another is given explicitly. Braces inside these quoted
 * strings are ordinary characters, not interpolation, so tokens like {webdavProbeButton} must
 * survive translation unchanged. The server article ends by pointing to "o próximo artigo", which
 * holds only while the Tailscale entry follows it. Port 5006 and `ZelvanoVault` recur across
 * several articles and must stay equal. The password article repeats the wizard's button order:
 * confirm login, select folder, fetch data. `C:\\Users` needs doubled backslashes to read as
 * C:\Users.
 */
export const cloudsync = translateSection<typeof german>()({
  title: 'NAS e nuvem (tablet)',
  articles: {
    'settings-cloud-sync-android': {
      title: 'Conectar o tablet ao NAS',
      search:
        'tablet celular telemóvel android nas conectar ligar sincronização na nuvem cloud sync ativar webdav endereço usuário utilizador senha certificado pasta compartilhada vários tablets mesmos dados faltam serviços no tablet escritório não vê relatórios',
      content: [
        {
          text: 'Com a **sincronização na nuvem**, todos os tablets e o computador trabalham com os mesmos dados. Serviços, fotos e faturas ficam então em um só lugar, no seu NAS. Sem ela, um tablet guarda os dados só para si.',
        },
        {
          text: 'A conexão se chama WebDAV. Você não precisa saber mais do que o endereço, o nome de usuário e a senha.',
        },
        { heading: 'Como conectar' },
        {
          steps: [
            'Prepare uma pasta no NAS. Como isso se faz está em _{article:settings-webdav-server-setup}_.',
            'Abra _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ e toque em **{webdavSetupLauncherButton}**, em **{webdavSetupTitle}**. Digite os três dados.',
            'Toque em **{webdavSetupStep1Confirm}**. Se algo não estiver certo, o Zelvano diz o que é. Caso contrário, escolha a pasta e busque os dados.',
            'Verifique se **{cloudSyncToggle}** agora está ligado. A partir daí, tudo o que você salva vai para o NAS.',
          ],
        },
        { heading: 'O que você informa' },
        {
          facts: [
            [
              '{cloudSyncBaseUrlLabel}',
              'O endereço do NAS, por exemplo `https://meu-nas.example.com:5006/ZelvanoVault`. O nome da pasta precisa estar exato, também as maiúsculas e minúsculas.',
            ],
            ['{cloudSyncUsernameLabel}', 'A conta que você criou no NAS só para o Zelvano.'],
            ['{cloudSyncPasswordLabel}', 'A senha dessa conta.'],
            [
              '{cloudSyncAllowSelfSigned}',
              'Marque esta opção se você mesmo configurou o NAS. Lá, isso é normal.',
            ],
          ],
        },
        {
          warning:
            'Configure cada dispositivo em separado. O Zelvano não passa a outros nem a sincronização na nuvem nem os dados do servidor. Assim, um tablet pode trabalhar com o NAS e outro sozinho.',
        },
        {
          tip: 'O Zelvano nunca mais mostra uma senha salva. Se você mudar a pasta ou o servidor mais tarde, digite-a de novo.',
        },
      ],
    },
    'settings-webdav-setup-wizard': {
      title: 'O assistente passo a passo',
      search:
        'assistente webdav configurar guiado procurar pasta escolher lista raiz do servidor testar conexão relatório da conexão teste de gravação falhou maiúsculas minúsculas nome da pasta errado buscar dados usar configurações falta logotipo no tablet',
      content: [
        {
          text: 'O assistente **{webdavSetupTitle}** guia você pela conexão. Você escolhe a pasta em uma lista e não precisa digitá-la.',
        },
        {
          text: 'Você o inicia em _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_.',
        },
        {
          steps: [
            '**Entrar:** digite o endereço, o nome de usuário e a senha. Se você mesmo configurou o NAS, marque **{cloudSyncAllowSelfSigned}**. Depois toque em **{webdavSetupStep1Confirm}**.',
            '**Escolher a pasta:** abra a pasta de trabalho dos seus outros dispositivos, ou uma vazia no primeiro dispositivo. Depois toque em **{webdavFolderPickerSelect}**. O endereço se completa sozinho.',
            '**Buscar os dados:** leia o relatório e toque em **{webdavFullScanButton}**. Logo depois, os seus serviços estão nas listas.',
          ],
        },
        { heading: 'O que acontece ao buscar os dados' },
        {
          facts: [
            [
              '{webdavProbeResultTitle}',
              'O Zelvano lê a pasta rapidamente e grava um arquivo de teste. Se funcionar, o nome está certo. Mais tarde, você repete isso com **{webdavProbeButton}**.',
            ],
            [
              '{webdavFullScanButton}',
              'Fecha o assistente. Relatórios, faturas e clientes chegam depois sozinhos; as novidades, mais ou menos a cada 30 segundos.',
            ],
            [
              '«{primaryImportPromptTitle}»',
              'É o que o Zelvano pergunta logo depois, se houver um dispositivo principal. Você recebe o logotipo, os dados bancários, os modelos de e-mail, o idioma dos documentos, o servidor de e-mail e o leitor de documentos do veículo. As senhas dos e-mails ficam em cada dispositivo.',
            ],
          ],
        },
        {
          tip: 'Você sabe o endereço completo? Digite-o no primeiro passo com a pasta no final. No segundo, ela já está aberta. Se quiser outra mais tarde, apague-a ali do endereço.',
        },
        {
          warning:
            'Se o teste de gravação falhar, quase sempre o nome da pasta não está bem certo. Um NAS da Synology diferencia maiúsculas e minúsculas ao gravar, mas não ao ler: `zelvano` e `Zelvano` são duas pastas. Por isso, escolha-a na lista.',
        },
      ],
    },
    'settings-webdav-server-setup': {
      title: 'Preparar um NAS da Synology',
      search:
        'synology dsm 7 preparar nas configurar webdav server pacote central de pacotes instalar https porta 5006 usuário grupo criar conta pasta compartilhada permissões qnap servidor próprio técnico de informática',
      content: [
        {
          text: 'Cinco passos deixam um NAS da Synology com **DSM 7** pronto para os seus tablets. Com QNAP ou um servidor próprio, é parecido. Se não tiver certeza, pergunte ao seu técnico de informática.',
        },
        {
          steps: [
            'Na _Central de Pacotes_, instale o pacote **WebDAV Server**.',
            'Abra-o e ligue **HTTPS**. HTTP fica desligado: caso contrário, alguém na rede poderia ler a senha.',
            'Em _Painel de Controle › Usuário e Grupo_, crie uma conta só para o Zelvano, por exemplo `zelvano`, com uma senha longa.',
            'Em _Painel de Controle › Pasta Compartilhada_, crie a pasta `ZelvanoVault`. A nova conta pode ler e gravar nela. A sua própria conta do DSM também mantém esses direitos; o computador precisa deles mais tarde.',
            'Abra o endereço da pasta em um navegador e entre com a nova conta. Se você vir uma pasta vazia, está tudo pronto.',
          ],
        },
        { heading: 'Em resumo' },
        {
          facts: [
            ['Pacote', 'WebDAV Server'],
            ['Acesso', 'HTTPS, normalmente na porta 5006. HTTP fica desligado.'],
            ['Conta', '`zelvano`, só para o Zelvano'],
            ['Pasta', '`ZelvanoVault`, ler e gravar'],
            ['Endereço para o Zelvano', '`https://meu-nas.example.com:5006/ZelvanoVault`'],
          ],
        },
        {
          warning:
            'O DSM emite o próprio certificado. Isso funciona se você marcar **{cloudSyncAllowSelfSigned}** no tablet. Melhor é um certificado gratuito da Let’s Encrypt, veja _{article:settings-webdav-letsencrypt}_.',
        },
        {
          note: 'Quer trabalhar também fora da oficina? Leia então o próximo artigo.',
        },
      ],
    },
    'settings-webdav-tailscale': {
      title: 'Acessar o NAS fora da oficina (Tailscale)',
      search:
        'tailscale vpn na rua acessar de fora fora da oficina no cliente rede móvel 4g 5g dados móveis em casa acesso remoto roteador abrir porta seguro nas inacessível',
      content: [
        {
          text: 'O **Tailscale** liga os seus dispositivos em uma rede própria e criptografada. Com ele, o tablet chega ao NAS de qualquer lugar. Para estranhos, ele fica invisível, e você não precisa abrir nada no roteador.',
        },
        { note: 'Se você só trabalha na sua própria rede Wi-Fi, não precisa do Tailscale.' },
        {
          steps: [
            'Crie uma conta em `https://tailscale.com`. Para até 3 pessoas e 100 dispositivos, ela não custa nada.',
            'Instale o **Tailscale** na Central de Pacotes do NAS e conecte-o com essa conta.',
            'Instale em cada tablet o aplicativo **Tailscale** da Play Store. Entre com a mesma conta e ligue-o.',
            'O Tailscale dá ao NAS um nome fixo, por exemplo `meu-nas.tail1234.ts.net`. Informe-o no Zelvano, em **{cloudSyncBaseUrlLabel}**, com porta e pasta: `https://meu-nas.tail1234.ts.net:5006/ZelvanoVault`. Se a conexão funcionar, funciona também na rua.',
          ],
        },
        {
          text: 'Você altera o servidor em _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ com **{webdavChangeButton}**.',
        },
        {
          warning:
            'O Tailscale protege a rede, mas não substitui um certificado. Deixe HTTPS ligado, com Let’s Encrypt ou com o certificado do próprio NAS e **{cloudSyncAllowSelfSigned}**.',
        },
        {
          tip: 'Deixe o Tailscale sempre ligado. Ele quase não gasta bateria, e sem ele o Zelvano não encontra mais o NAS.',
        },
      ],
    },
    'settings-webdav-letsencrypt': {
      title: 'O certificado do NAS venceu',
      search:
        'certificado vencido expirado inválido renovar lets encrypt letsencrypt ssl tls https 90 dias dsm tablet não sincroniza mais conexão recusada erro ao salvar nenhum relatório novo do escritório',
      content: [
        {
          text: 'Com o **certificado**, o NAS se identifica perante o tablet. Se ele venceu, o Zelvano recusa a conexão, e a sincronização para.',
        },
        {
          text: 'Os certificados gratuitos da Let’s Encrypt valem 90 dias. O DSM os renova sozinho, a não ser que o NAS estivesse desligado na hora.',
        },
        { heading: 'Como você percebe' },
        {
          list: [
            '**{webdavProbeButton}** mostra um erro com o certificado.',
            'Não chegam novos relatórios do outro dispositivo.',
            'Alterações esperam pela pasta de trabalho e nunca chegam.',
          ],
        },
        { heading: 'Como resolver' },
        {
          steps: [
            'No DSM, veja em _Painel de Controle › Segurança › Certificado_ até quando ele vale.',
            'Renove-o ali. Se não funcionar, o problema quase sempre está no DNS ou no roteador, e não no Zelvano.',
            'Na _Central de Pacotes_, pare o **WebDAV Server** e inicie-o de novo. Só então ele usa o novo certificado.',
            'No Zelvano, toque mais uma vez em **{webdavProbeButton}**. Se aparecer «{webdavProbeWriteOk}», a sincronização continua. No programa, você não precisa alterar nada.',
          ],
        },
        {
          tip: 'É urgente? Use no DSM por enquanto o certificado emitido por ele mesmo e marque **{cloudSyncAllowSelfSigned}** no tablet. Assim, a sincronização continua sem pausa.',
        },
      ],
    },
    'settings-webdav-dsm-password': {
      title: 'Mudar a senha da conta do NAS',
      search:
        'mudar senha alterar senha palavra-passe nova senha nas dsm conta esqueci a senha errada funcionário saiu demitido saída bloquear acesso tablet recusado login usuário ou senha incorretos 401',
      content: [
        {
          text: 'Mude a senha primeiro no NAS e depois **em cada tablet**. O Zelvano nunca passa dados de acesso a outros dispositivos.',
        },
        {
          steps: [
            'No DSM, abra _Painel de Controle › Usuário e Grupo_, edite a conta do Zelvano e dê a ela uma senha nova e longa.',
            'Em cada tablet, toque em **{webdavChangeButton}** em _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ e digite a nova senha. O nome de usuário não muda.',
            'Toque em **{webdavSetupStep1Confirm}** e depois em **{webdavFolderPickerSelect}**; a pasta atual já está aberta. Se aparecer «{webdavProbeWriteOk}», toque em **{webdavFullScanButton}**. O tablet está conectado de novo.',
          ],
        },
        {
          warning:
            'O NAS recusa um tablet com a senha antiga. Ele continua mostrando os próprios serviços, mas não envia nada nem recebe nada dos outros. Por isso, mude todos os tablets no mesmo dia.',
        },
        {
          tip: 'Troque a senha uma vez por ano, e na hora quando alguém que a conhece sai da empresa. O Zelvano nunca mais mostra uma senha salva.',
        },
      ],
    },
    'settings-webdav-cross-platform': {
      title: 'Computador com Windows e tablets juntos',
      search:
        'windows computador pc e tablet juntos mesmos dados synology drive client pasta da equipe console de administração unidade de rede smb explorador de arquivos letra da unidade escritório falta a pasta no computador permissões onedrive dois serviços de nuvem mover dados antigos',
      content: [
        { heading: 'Como tudo se encaixa' },
        {
          text: 'Computador e tablets têm **os mesmos dados** quando todos trabalham com a mesma pasta no NAS. O tablet usa a sincronização na nuvem, como em «{article:settings-cloud-sync-android}». Para o computador, há dois caminhos.',
        },
        { heading: 'Caminho 1: Synology Drive (recomendado)' },
        {
          steps: [
            'No _Console de Administração do Synology Drive_, ative a pasta `ZelvanoVault` como pasta da equipe. Pastas existentes não são isso sozinhas.',
            'Instale no computador o **Synology Drive Client**. Entre com a sua própria conta do DSM, não com a do Zelvano.',
            'Escolha a pasta da equipe para a sincronização e uma pasta no computador para ela, por exemplo `C:\\Users\\Anna\\SynologyDrive\\Zelvano`.',
            'Escolha essa pasta no Zelvano, em _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Depois disso, você vê no computador os serviços dos tablets.',
          ],
        },
        { heading: 'Caminho 2: uma unidade de rede' },
        {
          steps: [
            'No DSM, verifique em _Painel de Controle › Serviços de Arquivo_ se **SMB** está ligado.',
            'No Explorador de Arquivos do Windows, conecte a pasta como unidade de rede, por exemplo como `Z:`.',
            'Escolha essa unidade no Zelvano, em _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Depois disso, você vê no computador os serviços dos tablets.',
          ],
        },
        { heading: 'No dia a dia' },
        {
          text: 'O computador vê as alterações quase na hora. O tablet as busca cerca de 30 segundos depois, enquanto **{autoRefreshSharedFolderLabel}** estiver ligado.',
        },
        {
          text: 'Se a pasta faltar no computador, o problema quase sempre são as permissões: a sua conta do DSM precisa poder ler e gravar nela.',
        },
        {
          text: 'Com o Synology Drive, a pasta também precisa estar ativada como pasta da equipe.',
        },
        {
          warning:
            'Se o computador já tinha uma pasta de trabalho própria e na nova estão os dados dos tablets, o Zelvano pergunta se deve descartar os dados do computador e usar a nova pasta. Se você ainda precisa dos dados antigos, cancele e faça primeiro um backup completo. Para o NAS, eles não vão desse jeito.',
        },
        {
          warning:
            '**Isto não funciona:** OneDrive no computador e o NAS no tablet, pois não há ligação entre os dois. Dois serviços de nuvem, cada um com a própria cópia, também ficam diferentes um do outro. Fique com o NAS, com Synology Drive ou com uma unidade de rede.',
        },
      ],
    },
  },
})
