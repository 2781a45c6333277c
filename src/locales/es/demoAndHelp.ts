import type { demoAndHelp as german } from '../de/demoAndHelp'

export const demoAndHelp: typeof german = {
  backupClearAllConfirm:
    'ATENCIÓN: ¡todos los datos (ajustes, contactos, informes, facturas) se eliminarán de forma irreversible!\n\nEscriba «{phrase}» para confirmar:',
  backupClearAllSuccess: 'Todos los datos se han eliminado correctamente.',
  backupLoadDemoConfirm:
    '¿Cargar datos de demostración?\n\nLos datos existentes se SOBRESCRIBIRÁN.\nEscriba «DEMO» para confirmar:',
  backupLoadDemoSuccess: 'Los datos de demostración se han cargado correctamente.',
  errorClearingData: 'Error al eliminar los datos.',
  errorLoadingDemoData: 'Error al cargar los datos de demostración.',
  created: ' creado',
  welcomeTitle: 'Bienvenido a Zelvano',
  welcomeBody:
    '¿Desea cargar datos de demostración para conocer la aplicación?\n\nPuede eliminar los datos en cualquier momento en Copia de seguridad → Eliminar todos los datos.',
  welcomeLoadDemo: 'Cargar datos de demostración',
  welcomeStartNewAccount: 'Empezar con una cuenta nueva',
  welcomeRegionLabel: 'Elegir región',
  welcomeRegionCH: 'Suiza (CHF)',
  welcomeRegionDE: 'Alemania (EUR)',
  welcomeRegionAT: 'Austria (EUR)',
  welcomeRegionAU: 'Australia (AUD)',
  welcomeRegionBE: 'Bélgica (EUR)',
  welcomeRegionNL: 'Países Bajos (EUR)',
  welcomeRegionIT: 'Italia (EUR)',
  welcomeNoDemoNote: 'No hay datos de demostración para esta región — empiece sin datos.',
  onboardingDemoHint:
    'Datos de ejemplo para probar la aplicación; se pueden eliminar en cualquier momento.',
  onboardingEmptyHint: 'Empiece sin datos e introduzca directamente los suyos.',
  docLangFirstRunHint:
    'Sus documentos y correos a clientes siguen en {sprache} — puede cambiarlo en cualquier momento con el icono del globo terráqueo.',
  demoImportTitle: 'Cargando datos de demostración…',
  demoImportPhaseLoading: 'Cargando datos…',
  demoImportPhaseDatabase: 'Preparando la base de datos…',
  demoImportPhaseImporting: 'Importando datos…',
  demoImportTick1: 'Cargando datos de demostración — puede tardar unos minutos.',
  demoImportTick2: 'Analizando los datos…',
  demoImportTick3: 'Llenando la base de datos…',
  demoImportTick4: 'Preparando datos de ejemplo…',
  demoImportTick5: 'Últimos ajustes…',
  demoPdfGenTitle: 'Preparando datos de demostración…',
  demoPdfGenSubtitle:
    'Se están creando los PDF de todos los informes y facturas. Espere un momento.',
  demoReplaceTitle: '¿Sustituir sus datos por datos de demostración?',
  demoReplaceBody:
    'Se eliminará de este dispositivo: {parts}.\n\nCopia de seguridad completa en:\n{place}\n\nPuede volver en cualquier momento con {menu} → {entry}. Después tendrá que introducir de nuevo las contraseñas.',
  demoBackupTitle: 'Primero se hace una copia de seguridad de sus datos',
  demoBackupFailed:
    'La copia de seguridad de sus datos ha fallado. No se ha cargado ni eliminado nada.',
  demoBackupCheckTitle: '¿Ha llegado la copia de seguridad?',
  demoBackupCheckBody:
    'Su navegador ha descargado «{name}». Seleccione el archivo aquí: se lee antes de eliminar nada.',
  demoBackupCheckButton: 'Seleccionar copia',
  demoBackupNotWhole:
    'Este archivo no es la copia que se acaba de hacer o está dañado. No se ha cargado ni eliminado nada.',
  demoFolderHoldsBusiness:
    'En «{path}» hay una empresa. Los datos de demostración nunca van a la misma carpeta: elija una vacía. La actual queda como está; solo este dispositivo la olvida.',
  demoFolderOfPhone:
    'En este teléfono hay una empresa. Los datos de demostración solo se pueden cargar cuando se hayan eliminado todos los datos.',
  demoFolderNotJoined:
    'Esta carpeta contiene datos de demostración. Nunca se mezclan con sus datos; elija otra carpeta.',
  demoBackupNotJoined:
    'Esta copia contiene datos de demostración. Nunca se mezclan con sus datos; solo se pueden restaurar en un dispositivo vacío.',
  demoBackupComesBack: 'Esta copia contiene datos de demostración. Vuelven como demostración.',
  demoOtherWindowUnsaved: 'En otra ventana hay datos sin guardar. Guárdelos allí primero.',
  demoWorkedOn:
    'Entretanto se ha seguido trabajando en este dispositivo. Para que no se pierda nada, todo ha quedado como estaba. Cargue los datos de demostración de nuevo.',
  demoLeaveTitle: '¿Eliminar los datos de demostración?',
  demoLeaveBody:
    'En este dispositivo hay datos de demostración. Se eliminan por completo antes de que lleguen sus propios datos.',
  demoLeaveOwn: 'Entre ellos hay {n} informes que ha hecho usted.',
  demoLeaveOwnOne: 'Entre ellos hay 1 informe que ha hecho usted.',
  demoLeaveButton: 'Eliminar datos de demostración',
  demoLeftForBackup:
    'Los datos de demostración se han eliminado. Elija ahora su copia de seguridad.',
  demoLeftForFolder:
    'Los datos de demostración se han eliminado. Conecte ahora la carpeta otra vez.',
  arbeitsrapporte: 'Informes de trabajo',
  'help.title': 'Manual de usuario',
  'help.searchPlaceholder': 'Buscar un tema...',
  'help.noResults': 'Sin resultados',
  'help.news': 'Novedades',
  'help.newsTitle': 'Novedades / Qué hay de nuevo',
  'help.new': 'Nuevo',
  'help.loadingFailed': 'No se pudo cargar la ayuda.',
  legalModalTitle: 'Información legal',
  impressumTab: 'Aviso legal',
  datenschutzTab: 'Privacidad',
  haftungTab: 'Responsabilidad',
  trunkUpper: 'Portón trasero superior',
  trunkLower: 'Portón trasero inferior',
  doorFL: 'Puerta del. izq.',
  doorFR: 'Puerta del. dcha.',
  doorRL: 'Puerta tras. izq.',
  doorRR: 'Puerta tras. dcha.',
  fenderFL: 'Aleta del. izq.',
  fenderFR: 'Aleta del. dcha.',
  quarterPanelL: 'Costado tras. izq.',
  quarterPanelR: 'Costado tras. dcho.',
  roofRailL: 'Larguero techo izq.',
  roofRailR: 'Larguero techo dcho.',
  schwellerL: 'Estribo izq.',
  schwellerR: 'Estribo dcho.',
}
