import type { capture as german } from '../de/capture'

export const capture: typeof german = {
  cameraModalTitle: 'Tirar foto',
  cameraStarting: 'Iniciando a câmera…',
  cameraShutter: 'Tirar foto',
  cameraSwitch: 'Trocar câmera',
  cameraDone: 'Pronto',
  cameraCancel: 'Cancelar',
  cameraRetry: 'Tentar novamente',
  cameraPermissionDenied:
    'Acesso à câmera negado. Permita-o nas configurações do sistema ou do navegador e tente novamente.',
  cameraStartFailed: 'Não foi possível iniciar a câmera.',
  cameraNoDevice: 'Nenhuma câmera encontrada.',
  cameraShotsLeft: '{n} fotos não adicionadas',
  cameraShotsLeftOne: '1 foto não adicionada',
  cameraGuideHolderLabel: 'Dados do proprietário — serão cobertos',
  cameraGuideFrameHint: 'Alinhe o documento com a moldura',
  cameraGuideRotateHint: 'Para um bom resultado, segure o dispositivo na horizontal',
  cameraGuideHolderLabelRemembered: 'Bloco do proprietário — posição salva',
  scanDocOriginGroupLabel: 'Origem do documento',
  scanDocOriginCh: 'CH',
  scanDocOriginEu: 'UE',
  scanDocOriginChTitle: 'Documento de veículo suíço',
  scanDocOriginEuTitle: 'Certificado de registro da UE',
  scanMakeModelMissingHint: 'Marca/modelo não reconhecidos — verifique CH/UE.',
  scanBackToCropButton: 'Voltar ao recorte',
  scanApplied: 'Dados do veículo adicionados',
  scanEnlarge: 'Ampliar a imagem',
  scanValueDoubtful: 'Leitura incerta – verifique',
  settingsScanKeyOther:
    'A chave guardada pertence a {provider}. Introduza a chave deste fornecedor.',
  model: 'Modelo',
  chassisNr: 'Nº do chassi',
  farbe: 'Cor',
  settingsScanRedactPositionTitle: 'Posição da barra vermelha',
  settingsScanRedactPositionDefault: 'Posição padrão',
  settingsScanRedactPositionCustom: 'Ajustada em {datum}',
  settingsScanRedactPositionReset: 'Voltar ao padrão',
  scanRegionCH: 'Suíça',
  scanRegionEU: 'UE',
  scanRegionUS: 'EUA',
  scanGroupCH: 'Suíça – os dados ficam na Suíça',
  scanGroupEU: 'UE – os dados ficam na UE',
  scanGroupUS: 'EUA – os dados saem da Suíça/UE',
  scanUsTransferWarning:
    'Atenção: com este provedor, os dados saem da Suíça/UE (transferência para os EUA). Use somente com contrato válido de tratamento de dados e garantias verificadas (DPF ou cláusulas contratuais padrão).',
  settingsScanAccountId: 'ID do produto',
  settingsScanAccountIdHelp:
    'O ID do produto da sua ferramenta de IA da Infomaniak (no Infomaniak Manager, em «AI Tools»). Não é segredo – é salvo normalmente.',
  settingsScanCommercialWarning:
    'Use uma conta de API/empresarial com contrato de tratamento de dados – NÃO uma assinatura de consumidor (ChatGPT Plus / Claude.ai / Le Chat).',
  settingsScanComplianceTitle: 'Lista de verificação de proteção de dados',
  settingsScanComplianceIntro:
    'O leitor só fica ativo depois que todos os pontos aplicáveis forem confirmados.',
  settingsScanActive: 'Leitor ativo.',
  settingsScanInactive:
    'Leitor inativo – complete a lista de verificação, a chave e (se necessário) o ID do produto.',
  settingsScanKeyHelpInfomaniak:
    'Como configurar a Infomaniak (processamento em Genebra, Suíça):\n1. Crie uma conta em infomaniak.com\n2. No Infomaniak Manager (manager.infomaniak.com), contrate as «AI Tools»\n3. Siga as etapas do pedido\n4. Confirme a sua identidade com a ligação gratuita indicada pelo Manager\n5. Copie o ID do produto e cole-o acima, no campo «ID do produto»\n6. Crie um token de API e cole-o acima como chave – ele é mostrado uma única vez\n\nObservação: use uma conta empresarial com contrato de tratamento de dados.',
  settingsScanKeyHelpMistral:
    '1. Crie uma conta na plataforma de API da Mistral: console.mistral.ai\n2. Em «API Keys», crie uma nova chave e cole-a aqui\n3. Adicione créditos e defina um limite de gastos\n\nObservação: trata-se da plataforma de API, não da assinatura do Le Chat. O processamento ocorre na UE.',
  settingsScanAckDpa: 'Contrato de tratamento de dados (DPA) com o provedor aceito.',
  settingsScanAckDpaLink: 'Abrir contrato',
  settingsScanAckTraining:
    'O treinamento de modelos com os meus dados está desativado (se disponível).',
  settingsScanAckRetention:
    'Conheço as regras de retenção/exclusão das imagens enviadas (de preferência, retenção zero).',
  settingsScanAckTransfer:
    'Há garantias válidas para a transferência aos EUA (certificação DPF ou cláusulas contratuais padrão + complementos suíços).',
  auftragsNr: 'Nº do serviço',
  fremdleistungen: 'Serviços externos',
  make: 'Marca',
  small: 'pequeno (0-25mm)',
  medium: 'médio (25-50mm)',
  large: 'grande (>50mm)',
  price: 'Preço',
  kleinmaterial: 'Material de consumo',
  manual: 'Manual',
  nebenkosten: 'Custos acessórios',
  hourlyRate: 'Valor da hora',
  field: 'Campo',
  klebetechnik: 'Cola',
}
