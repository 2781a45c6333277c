import type { capture as german } from '../de/capture'

export const capture: typeof german = {
  cameraModalTitle: 'Hacer foto',
  cameraStarting: 'Iniciando la cámara…',
  cameraShutter: 'Disparar',
  cameraSwitch: 'Cambiar de cámara',
  cameraDone: 'Listo',
  cameraCancel: 'Cancelar',
  cameraRetry: 'Reintentar',
  cameraPermissionDenied:
    'Acceso a la cámara denegado. Permítalo en los ajustes del sistema o del navegador e inténtelo de nuevo.',
  cameraStartFailed: 'No se ha podido iniciar la cámara.',
  cameraNoDevice: 'No se ha detectado ninguna cámara.',
  cameraShotsLeft: '{n} fotos sin añadir',
  cameraShotsLeftOne: '1 foto sin añadir',
  cameraGuideHolderLabel: 'Datos del titular — se taparán',
  cameraGuideFrameHint: 'Encaje el documento en el marco',
  cameraGuideRotateHint: 'Para un buen resultado, sujete el dispositivo en horizontal',
  cameraGuideHolderLabelRemembered: 'Bloque del titular — posición guardada',
  scanDocOriginGroupLabel: 'Origen del documento',
  scanDocOriginCh: 'CH',
  scanDocOriginEu: 'UE',
  scanDocOriginChTitle: 'Permiso de circulación suizo',
  scanDocOriginEuTitle: 'Permiso de circulación de la UE',
  scanMakeModelMissingHint: 'Marca/modelo no reconocidos — compruebe CH/UE.',
  scanBackToCropButton: 'Volver al recorte',
  scanApplied: 'Datos del vehículo añadidos',
  scanEnlarge: 'Ampliar la imagen',
  scanValueDoubtful: 'Lectura dudosa: compruébela',
  settingsScanKeyOther:
    'La clave guardada pertenece a {provider}. Introduzca la clave para {chosen}.',
  model: 'Modelo',
  chassisNr: 'N.º de bastidor',
  farbe: 'Color',
  settingsScanRedactPositionTitle: 'Posición de la barra roja',
  settingsScanRedactPositionDefault: 'Posición por defecto',
  settingsScanRedactPositionCustom: 'Ajustada el {datum}',
  settingsScanRedactPositionReset: 'Restablecer posición',
  scanRegionCH: 'Suiza',
  scanRegionEU: 'UE',
  scanRegionUS: 'EE. UU.',
  scanGroupCH: 'Suiza — los datos se quedan en Suiza',
  scanGroupEU: 'UE — los datos se quedan en la UE',
  scanGroupUS: 'EE. UU. — los datos salen de Suiza/la UE',
  scanUsTransferWarning:
    'Atención: con este proveedor, los datos salen de Suiza/la UE (transferencia a EE. UU.). Úselo solo con un contrato de encargo de tratamiento en vigor y garantías comprobadas (DPF o cláusulas contractuales tipo).',
  settingsScanAccountId: 'ID de producto',
  settingsScanAccountIdHelp:
    'El ID de producto de su herramienta de IA de Infomaniak (en el Manager de Infomaniak, en «Herramientas de IA»). No es secreto: se guarda de forma normal.',
  settingsScanCommercialWarning:
    'Use una cuenta de API/empresa con contrato de encargo de tratamiento, NO una suscripción de consumidor (ChatGPT Plus / Claude.ai / Le Chat).',
  settingsScanComplianceTitle: 'Lista de comprobación de privacidad',
  settingsScanComplianceIntro:
    'El escáner solo se activa cuando se han confirmado todos los puntos aplicables.',
  settingsScanActive: 'Escáner activo.',
  settingsScanInactive:
    'Escáner inactivo: complete la lista de comprobación, la clave y (si hace falta) el ID de producto.',
  settingsScanKeyHelpInfomaniak:
    'Cómo configurar Infomaniak (tratamiento en Ginebra, Suiza):\n1. Cree una cuenta en infomaniak.com\n2. Contrate las «Herramientas de IA» en el Manager de Infomaniak (manager.infomaniak.com)\n3. Siga los pasos del pedido\n4. Confirme su identidad con la llamada gratuita que muestra el Manager\n5. Copie el ID de producto y péguelo arriba, en el campo «ID de producto»\n6. Cree un token de API y péguelo arriba como clave: se muestra una sola vez\n\nNota: use una cuenta de empresa con contrato de encargo de tratamiento.',
  settingsScanKeyHelpMistral:
    '1. Cree una cuenta en la plataforma de API de Mistral: console.mistral.ai\n2. Cree una clave nueva en «API Keys» y péguela aquí\n3. Ingrese saldo y fije un límite de gasto\n\nNota: se trata de la plataforma de API, no de la suscripción a Le Chat. El tratamiento se realiza en la UE.',
  settingsScanAckDpa: 'Contrato de encargo de tratamiento (DPA) con el proveedor aceptado.',
  settingsScanAckDpaLink: 'Abrir contrato',
  settingsScanAckTraining:
    'El entrenamiento de modelos con mis datos está desactivado (si está disponible).',
  settingsScanAckRetention:
    'Conozco la conservación y el borrado de las imágenes enviadas (preferible: conservación cero).',
  settingsScanAckTransfer:
    'Para la transferencia a EE. UU. existen garantías vigentes (certificación DPF o cláusulas contractuales tipo + complementos suizos).',
  auftragsNr: 'N.º de trabajo',
  fremdleistungen: 'Servicios externos',
  make: 'Marca',
  small: 'pequeña (0-25mm)',
  medium: 'mediana (25-50mm)',
  large: 'grande (>50mm)',
  price: 'Precio',
  kleinmaterial: 'Material de consumo',
  manual: 'Manual',
  nebenkosten: 'Gastos accesorios',
  hourlyRate: 'Tarifa',
  field: 'Campo',
  klebetechnik: 'Pegado',
}
