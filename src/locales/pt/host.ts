/*
 * Supplies the Brazilian Portuguese wording for mail connection failures, provider-specific login
 * advice, backup and folder errors, phone server start-up and image loading. It is a flat table of
 * constant strings with no logic; words in braces such as {address} or {kind} are slots, so a text
 * is complete only once values have been put in. The German table is the reference for the shape:
 * it is imported as a type only, which ties the two key sets together at compile time and leaves
 * no import behind at run time. The provider advice comes in two parallel sets, one phrased as a
 * standing hint and one as an explanation for a login problem.
 */
import type { host as german } from '../de/host'

/**
 * The annotation makes a missing or misspelled key a type error, but it can't see inside the
 * strings, so a renamed slot such as {address} still compiles and the braces would stay in the
 * message. Keep near-twins in step: the two dropped-connection texts differ only in the closing
 * advice to retry, in smaller portions when there are many attachments. The TLS pair is split by
 * the current setting: with SSL/TLS off the text names ports 587/143 and STARTTLS, with it on
 * 465/993. The WEB.DE menu path stays in German, while the GMX path is translated.
 */
export const host: typeof german = {
  hostMailLogin: 'Falha na autenticação {kind}. Usuário ou senha incorretos.',
  hostMailHint: 'Observação ({provider}): {hint}',
  hostMailCertificate:
    'Não foi possível verificar o certificado de {address}. Para um servidor de e-mail próprio com certificado autoassinado, ou se você acessa o servidor pelo endereço IP em vez do nome, desative a verificação do certificado nas configurações de e-mail. Com um provedor comum (Gmail, GMX, sua hospedagem), este erro indica um problema na conexão — nesse caso, NÃO a desative.',
  hostMailUnencrypted:
    '{address} não oferece criptografia; por isso sua senha não foi enviada. Se o servidor de e-mail está na sua própria rede, informe o endereço em números em vez do nome, p. ex. 192.168.1.10. Em um Wi-Fi desconhecido, tente mais tarde em outra rede.',
  hostMailTlsOff:
    'Erro de conexão com {address}. Porta ou configuração TLS incorreta? A porta 587/143 espera STARTTLS (SSL/TLS desligado).',
  hostMailTlsOn:
    'Erro de conexão com {address}. Porta ou configuração TLS incorreta? A porta 465/993 espera SSL/TLS (ligado).',
  hostMailRefused: 'Conexão com {address} recusada.',
  hostMailImapName:
    'Observação: servidores IMAP costumam começar com "imap." em vez de "smtp." — o host provavelmente está errado.',
  hostMailSmtpName: 'Observação: servidores SMTP costumam começar com "smtp." em vez de "imap.".',
  hostMailDroppedAgain:
    'A conexão com {address} foi interrompida durante a transferência. As configurações provavelmente estão certas. Causas frequentes: antivírus com proteção de e-mail, firewall/roteador, VPN ou uma breve queda de rede. Tente novamente — com muitos anexos, em porções menores.',
  hostMailDropped:
    'A conexão com {address} foi interrompida durante a transferência. As configurações provavelmente estão certas. Causas frequentes: antivírus com proteção de e-mail, firewall/roteador, VPN ou uma breve queda de rede.',
  hostMailRejected: 'O servidor de e-mail recusou {addresses}. Nada foi enviado.',
  hostMailTimeout:
    'Tempo esgotado na conexão com {address}. Servidor acessível? Firewall? Porta bloqueada pelo provedor?',
  hostMailFailed: 'Falha na conexão {kind}: {message}',
  hostMailSendFailed: 'Falha no envio por SMTP.',
  hostMailTestFailed: 'Falha no teste {kind}.',
  hostMailService:
    'Servidor API inacessível. Reinicie o Zelvano ou verifique a instalação do servidor web.',
  hostMailAddress: '«{entry}» não é um endereço de e-mail. Nada foi enviado.',
  hostHintWebde:
    'O WEB.DE exige ativar primeiro o acesso POP3/IMAP no webmail: Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben». Com autenticação em dois fatores é preciso uma senha de aplicativo.',
  hostHintGmx:
    'O GMX exige ativar primeiro o acesso POP3/IMAP no webmail: Configurações → POP3/IMAP. Com autenticação em dois fatores é preciso uma senha de aplicativo.',
  hostHintGmail:
    'O Gmail exige uma senha de app. Com a verificação em duas etapas: conta Google → Segurança → Senhas de app. Observação: o Gmail copia sozinho os e-mails enviados — a cópia IMAP é omitida.',
  hostHintMicrosoft:
    'Contas Microsoft costumam exigir uma senha de aplicativo. Com a verificação em duas etapas: account.microsoft.com → Segurança → Senhas de aplicativo.',
  hostHintYahoo:
    'O Yahoo exige uma senha de aplicativo. Segurança da conta → Gerar senha de aplicativo.',
  hostHintIcloud:
    'O iCloud exige uma senha específica de app. account.apple.com → Início de sessão e segurança → Senhas específicas de apps.',
  hostLoginWebde:
    'No WEB.DE é preciso ativar primeiro o acesso POP3/IMAP no webmail (Einstellungen → E-Mail → POP3/IMAP Abruf → «POP3 und IMAP Zugriff erlauben»). Com autenticação em dois fatores é preciso uma senha de aplicativo.',
  hostLoginGmx:
    'No GMX é preciso ativar primeiro o acesso POP3/IMAP no webmail (Configurações → POP3/IMAP). Com autenticação em dois fatores é preciso uma senha de aplicativo.',
  hostLoginGmail:
    'O Gmail exige uma senha de app — crie-a em conta Google → Segurança → Senhas de app.',
  hostLoginMicrosoft:
    'Contas Microsoft com verificação em duas etapas exigem uma senha de aplicativo — crie-a em account.microsoft.com → Segurança → Senhas de aplicativo.',
  hostLoginYahoo:
    'O Yahoo exige uma senha de aplicativo (Segurança da conta → Senha de aplicativo).',
  hostLoginIcloud:
    'O iCloud exige uma senha específica de app — crie-a em account.apple.com → Início de sessão e segurança → Senhas específicas de apps.',
  hostBackupExists: 'Este backup já existe',
  hostBackupFailed: 'O backup falhou',
  hostBackupNotBegun: 'Não é possível iniciar o backup',
  hostFolderShut: 'Não é possível abrir a pasta',
  hostFolderMissing: 'Pasta não encontrada',
  hostFolderTaken: 'Esta pasta pertence a outra empresa. Escolha uma própria.',
  hostFolderAway: 'A pasta de trabalho está inacessível',
  hostFolderWithin: 'A pasta nova está dentro da atual',
  hostCompanyShut: 'Não é possível abrir a empresa',
  hostCompanyKept: 'Não é possível desconectar a empresa',
  hostCompanyOpen: 'Esta empresa está aberta',
  hostPhoneNoNetwork: 'Nenhuma rede encontrada. Conecte-se ao Wi-Fi e tente novamente.',
  hostPhoneNotStarted: 'Não foi possível iniciar o servidor.',
  hostImageUnread: 'Não foi possível carregar a imagem: {name}',
  hostNoImage: 'Não é um arquivo de imagem: {name}',
}
