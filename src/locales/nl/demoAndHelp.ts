import type { demoAndHelp as german } from '../de/demoAndHelp'

export const demoAndHelp: typeof german = {
  backupClearAllConfirm:
    'LET OP: alle gegevens (instellingen, contacten, werkrapporten, facturen) worden definitief verwijderd!\n\nType «{phrase}» om te bevestigen:',
  backupClearAllSuccess: 'Alle gegevens zijn verwijderd.',
  backupLoadDemoConfirm:
    'Demogegevens laden?\n\nBestaande gegevens worden OVERSCHREVEN.\nType «DEMO» om te bevestigen:',
  backupLoadDemoSuccess: 'De demogegevens zijn geladen.',
  errorClearingData: 'Fout bij het verwijderen van de gegevens.',
  errorLoadingDemoData: 'Fout bij het laden van de demogegevens.',
  created: ' aangemaakt',
  welcomeTitle: 'Welkom bij Zelvano',
  welcomeBody:
    'Wilt u demogegevens laden om de applicatie te verkennen?\n\nU kunt de gegevens op elk moment verwijderen via Back-up → Alle gegevens verwijderen.',
  welcomeLoadDemo: 'Demogegevens laden',
  welcomeStartNewAccount: 'Nieuw account starten',
  welcomeRegionLabel: 'Regio kiezen',
  welcomeRegionCH: 'Zwitserland (CHF)',
  welcomeRegionDE: 'Duitsland (EUR)',
  welcomeRegionAT: 'Oostenrijk (EUR)',
  welcomeRegionAU: 'Australië (AUD)',
  welcomeRegionBE: 'België (EUR)',
  welcomeRegionNL: 'Nederland (EUR)',
  welcomeRegionIT: 'Italië (EUR)',
  welcomeNoDemoNote: 'Voor deze regio zijn geen demogegevens beschikbaar — start leeg.',
  onboardingDemoHint: 'Voorbeeldgegevens om de app uit te proberen – altijd weer te verwijderen.',
  onboardingEmptyHint: 'Leeg starten en meteen met uw eigen gegevens beginnen.',
  docLangFirstRunHint:
    'De taal van uw documenten en e-mails aan klanten blijft {sprache} — u kunt dit op elk moment wijzigen met het wereldbolpictogram.',
  demoImportTitle: 'Demogegevens worden geladen…',
  demoImportPhaseLoading: 'Gegevens worden geladen…',
  demoImportPhaseDatabase: 'Database wordt voorbereid…',
  demoImportPhaseImporting: 'Gegevens worden geïmporteerd…',
  demoImportTick1: 'Demogegevens worden geladen — dit kan een paar minuten duren.',
  demoImportTick2: 'Gegevens worden geanalyseerd…',
  demoImportTick3: 'Database wordt gevuld…',
  demoImportTick4: 'Voorbeeldgegevens worden voorbereid…',
  demoImportTick5: 'Laatste aanpassingen…',
  demoPdfGenTitle: 'Demogegevens worden voorbereid…',
  demoPdfGenSubtitle:
    "Pdf's voor alle werkrapporten en facturen worden gemaakt. Een ogenblik geduld.",
  demoReplaceTitle: 'Eigen gegevens vervangen door demogegevens?',
  demoReplaceBody:
    'Op dit apparaat wordt verwijderd: {parts}.\n\nVolledige back-up in:\n{place}\n\nU kunt altijd terug via {menu} → {entry}. Wachtwoorden voert u daarna opnieuw in.',
  demoBackupTitle: 'Eerst wordt een back-up van uw gegevens gemaakt',
  demoBackupFailed:
    'De back-up van uw gegevens is mislukt. Er is niets geladen en niets verwijderd.',
  demoBackupCheckTitle: 'Is de back-up aangekomen?',
  demoBackupCheckBody:
    'Uw browser heeft “{name}” gedownload. Selecteer het bestand hier: het wordt gelezen voordat er iets wordt verwijderd.',
  demoBackupCheckButton: 'Back-up selecteren',
  demoBackupNotWhole:
    'Dit bestand is niet de back-up van zojuist, of het is beschadigd. Er is niets geladen en niets verwijderd.',
  demoFolderHoldsBusiness:
    'In “{path}” staat een bedrijf. Demogegevens komen nooit in dezelfde map: kies een lege. De huidige map blijft zoals hij is; alleen dit apparaat vergeet hem.',
  demoFolderOfPhone:
    'Op deze telefoon staat een bedrijf. Demogegevens kunnen pas worden geladen als alle gegevens zijn verwijderd.',
  demoFolderNotJoined:
    'Deze map bevat demogegevens. Ze worden nooit met eigen gegevens gemengd; kies een andere map.',
  demoBackupNotJoined:
    'Deze back-up bevat demogegevens. Ze worden nooit met eigen gegevens gemengd; u kunt ze alleen op een leeg apparaat terugzetten.',
  demoBackupComesBack: 'Deze back-up bevat demogegevens. Ze komen terug als demo.',
  demoOtherWindowUnsaved:
    'In een ander venster zijn gegevens nog niet opgeslagen. Sla ze daar eerst op.',
  demoWorkedOn:
    'Intussen is op dit apparaat verder gewerkt. Om niets daarvan te verliezen, is alles gebleven zoals het was. Laad de demogegevens nog een keer.',
  demoLeaveTitle: 'Demogegevens verwijderen?',
  demoLeaveBody:
    'Op dit apparaat staan demogegevens. Ze worden volledig verwijderd voordat uw eigen gegevens komen.',
  demoLeaveOwn: 'Daaronder zijn {n} rapporten die u zelf hebt gemaakt.',
  demoLeaveOwnOne: 'Daaronder is 1 rapport dat u zelf hebt gemaakt.',
  demoLeaveButton: 'Demogegevens verwijderen',
  demoLeftForBackup: 'De demogegevens zijn verwijderd. Kies nu uw back-up.',
  demoLeftForFolder: 'De demogegevens zijn verwijderd. Verbind de map nu nog een keer.',
  arbeitsrapporte: 'Opdrachten',
  'help.title': 'Gebruikershandleiding',
  'help.searchPlaceholder': 'Onderwerp zoeken...',
  'help.noResults': 'Geen resultaten',
  'help.news': 'Nieuws',
  'help.newsTitle': 'Nieuws / Wat is er nieuw',
  'help.new': 'Nieuw',
  'help.loadingFailed': 'De hulp kon niet worden geladen.',
  legalModalTitle: 'Juridische informatie',
  impressumTab: 'Colofon',
  datenschutzTab: 'Privacy',
  haftungTab: 'Aansprakelijkheid',
  trunkUpper: 'Achterklep boven',
  trunkLower: 'Achterklep onder',
  doorFL: 'Portier VL',
  doorFR: 'Portier VR',
  doorRL: 'Portier AL',
  doorRR: 'Portier AR',
  fenderFL: 'Spatbord VL',
  fenderFR: 'Spatbord VR',
  quarterPanelL: 'Zijscherm L',
  quarterPanelR: 'Zijscherm R',
  roofRailL: 'Daklijst L',
  roofRailR: 'Daklijst R',
  schwellerL: 'Dorpel L',
  schwellerR: 'Dorpel R',
}
