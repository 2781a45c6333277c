import type { demoAndHelp as german } from '../de/demoAndHelp'

export const demoAndHelp: typeof german = {
  backupClearAllConfirm:
    'ATENÇÃO: todos os dados (configurações, contatos, relatórios, faturas) serão excluídos definitivamente!\n\nDigite «{phrase}» para confirmar:',
  backupClearAllSuccess: 'Todos os dados foram excluídos com sucesso.',
  backupLoadDemoConfirm:
    'Carregar dados de demonstração?\n\nOs dados existentes serão SOBRESCRITOS.\nDigite «DEMO» para confirmar:',
  backupLoadDemoSuccess: 'Dados de demonstração carregados com sucesso.',
  errorClearingData: 'Erro ao excluir os dados.',
  errorLoadingDemoData: 'Erro ao carregar os dados de demonstração.',
  created: ' criada',
  welcomeTitle: 'Bem-vindo ao Zelvano',
  welcomeBody:
    'Deseja carregar dados de demonstração para conhecer o aplicativo?\n\nOs dados podem ser removidos a qualquer momento em Backup → Excluir todos os dados.',
  welcomeLoadDemo: 'Carregar dados de demonstração',
  welcomeStartNewAccount: 'Iniciar nova conta',
  welcomeRegionLabel: 'Selecione sua região',
  welcomeRegionCH: 'Suíça (CHF)',
  welcomeRegionDE: 'Alemanha (EUR)',
  welcomeRegionAT: 'Áustria (EUR)',
  welcomeRegionAU: 'Austrália (AUD)',
  welcomeRegionBE: 'Bélgica (EUR)',
  welcomeRegionNL: 'Países Baixos (EUR)',
  welcomeRegionIT: 'Itália (EUR)',
  welcomeNoDemoNote: 'Não há dados de demonstração para esta região — comece do zero.',
  onboardingDemoHint:
    'Dados de exemplo para experimentar o aplicativo – podem ser excluídos a qualquer momento.',
  onboardingEmptyHint: 'Comece do zero, diretamente com os seus próprios dados.',
  docLangFirstRunHint:
    'Seus documentos e e-mails para clientes continuam em {sprache} — você pode mudar isso a qualquer momento pelo ícone do globo.',
  demoImportTitle: 'Carregando dados de demonstração…',
  demoImportPhaseLoading: 'Carregando dados…',
  demoImportPhaseDatabase: 'Preparando o banco de dados…',
  demoImportPhaseImporting: 'Importando dados…',
  demoImportTick1: 'Carregando dados de demonstração — isso pode levar alguns minutos.',
  demoImportTick2: 'Analisando dados…',
  demoImportTick3: 'Preenchendo o banco de dados…',
  demoImportTick4: 'Preparando dados de exemplo…',
  demoImportTick5: 'Últimos ajustes…',
  demoPdfGenTitle: 'Preparando dados de demonstração…',
  demoPdfGenSubtitle: 'Criando PDFs de todos os relatórios e faturas. Aguarde um momento.',
  demoReplaceTitle: 'Substituir os seus dados por dados de demonstração?',
  demoReplaceBody:
    'Será excluído deste dispositivo: {parts}.\n\nBackup completo em:\n{place}\n\nVocê pode voltar a qualquer momento em {menu} → {entry}. As senhas terão de ser digitadas novamente.',
  demoBackupTitle: 'Primeiro é feito um backup dos seus dados',
  demoBackupFailed: 'O backup dos seus dados falhou. Nada foi carregado e nada foi excluído.',
  demoBackupCheckTitle: 'O backup chegou?',
  demoBackupCheckBody:
    'O seu navegador baixou “{name}”. Selecione o arquivo aqui: ele é lido antes que algo seja excluído.',
  demoBackupCheckButton: 'Selecionar backup',
  demoBackupNotWhole:
    'Este arquivo não é o backup feito agora ou está danificado. Nada foi carregado e nada foi excluído.',
  demoFolderHoldsBusiness:
    'Em “{path}” há uma empresa. Os dados de demonstração nunca vão para a mesma pasta: escolha uma vazia. A atual fica como está; só este dispositivo a esquece.',
  demoFolderOfPhone:
    'Neste telefone há uma empresa. Os dados de demonstração só podem ser carregados depois que todos os dados forem excluídos.',
  demoFolderNotJoined:
    'Esta pasta contém dados de demonstração. Eles nunca são misturados com os seus dados; escolha outra pasta.',
  demoBackupNotJoined:
    'Este backup contém dados de demonstração. Eles nunca são misturados com os seus dados; só podem ser restaurados em um dispositivo vazio.',
  demoBackupComesBack: 'Este backup contém dados de demonstração. Eles voltam como demonstração.',
  demoOtherWindowUnsaved: 'Em outra janela há dados ainda não salvos. Salve-os lá primeiro.',
  demoWorkedOn:
    'Enquanto isso, continuou-se a trabalhar neste dispositivo. Para que nada se perca, tudo ficou como estava. Carregue os dados de demonstração novamente.',
  demoLeaveTitle: 'Remover dados de demonstração?',
  demoLeaveBody:
    'Neste dispositivo há dados de demonstração. Eles são removidos por completo antes que os seus dados cheguem.',
  demoLeaveOwn: 'Entre eles há {n} relatórios criados por você.',
  demoLeaveOwnOne: 'Entre eles há 1 relatório criado por você.',
  demoLeaveButton: 'Remover dados de demonstração',
  demoLeftForBackup: 'Os dados de demonstração foram removidos. Escolha agora o seu backup.',
  demoLeftForFolder:
    'Os dados de demonstração foram removidos. Conecte agora a pasta mais uma vez.',
  arbeitsrapporte: 'Relatórios',
  'help.title': 'Manual do usuário',
  'help.searchPlaceholder': 'Pesquisar tema...',
  'help.noResults': 'Nenhum resultado',
  'help.news': 'Novidades',
  'help.newsTitle': 'Novidades / o que há de novo',
  'help.new': 'Novo',
  'help.loadingFailed': 'Não foi possível carregar a ajuda.',
  legalModalTitle: 'Informações legais',
  impressumTab: 'Aviso legal',
  datenschutzTab: 'Privacidade',
  haftungTab: 'Responsabilidade',
  trunkUpper: 'Tampa tras. superior',
  trunkLower: 'Tampa tras. inferior',
  doorFL: 'Porta diant. esq.',
  doorFR: 'Porta diant. dir.',
  doorRL: 'Porta tras. esq.',
  doorRR: 'Porta tras. dir.',
  fenderFL: 'Paralama diant. esq.',
  fenderFR: 'Paralama diant. dir.',
  quarterPanelL: 'Lateral tras. esq.',
  quarterPanelR: 'Lateral tras. dir.',
  roofRailL: 'Moldura do teto esq.',
  roofRailR: 'Moldura do teto dir.',
}
