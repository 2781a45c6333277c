import type { capture as german } from '../de/capture'

export const capture: typeof german = {
  cameraModalTitle: 'Scatta foto',
  cameraStarting: 'Avvio della fotocamera…',
  cameraShutter: 'Scatta',
  cameraSwitch: 'Cambia fotocamera',
  cameraDone: 'Fatto',
  cameraCancel: 'Chiudi',
  cameraRetry: 'Riprova',
  cameraPermissionDenied:
    'Accesso alla fotocamera negato. Consentirlo nelle impostazioni del sistema o del browser e riprovare.',
  cameraStartFailed: 'Impossibile avviare la fotocamera.',
  cameraNoDevice: 'Nessuna fotocamera riconosciuta.',
  cameraShotsLeft: '{n} foto non aggiunte',
  cameraShotsLeftOne: '1 foto non aggiunta',
  cameraGuideHolderLabel: 'Dati del detentore — vengono coperti',
  cameraGuideFrameHint: 'Allineare la licenza al riquadro',
  cameraGuideRotateHint: 'Per un buon risultato tenere il dispositivo in orizzontale',
  cameraGuideHolderLabelRemembered: 'Dati del detentore — posizione salvata',
  scanDocOriginGroupLabel: 'Provenienza del documento',
  scanDocOriginCh: 'CH',
  scanDocOriginEu: 'UE',
  scanDocOriginChTitle: 'Licenza di circolazione svizzera',
  scanDocOriginEuTitle: 'Carta di circolazione UE',
  scanMakeModelMissingHint: 'Marca/modello non riconosciuti — controllare CH/UE.',
  scanBackToCropButton: 'Torna al ritaglio',
  scanApplied: 'Dati del veicolo ripresi',
  scanChangedTariff:
    'Con questa assicurazione vale la tariffa {tarif}: {nachher} invece di {vorher}.',
  scanEnlarge: 'Ingrandisci l’immagine',
  scanValueDoubtful: 'Lettura incerta – da verificare',
  settingsScanKeyOther:
    'La chiave salvata appartiene a {provider}. Inserire la chiave per {chosen}.',
  model: 'Modello',
  chassisNr: 'N° telaio',
  farbe: 'Colore',
  settingsScanRedactPositionTitle: 'Posizione della barra rossa',
  settingsScanRedactPositionDefault: 'Posizione standard',
  settingsScanRedactPositionCustom: 'Adattata il {datum}',
  settingsScanRedactPositionReset: 'Ripristina posizione standard',
  scanRegionCH: 'Svizzera',
  scanRegionEU: 'UE',
  scanRegionUS: 'USA',
  scanGroupCH: 'Svizzera — i dati restano in Svizzera',
  scanGroupEU: "UE — i dati restano nell'UE",
  scanGroupUS: "USA — i dati lasciano la Svizzera/l'UE",
  scanUsTransferWarning:
    "Attenzione: con questo fornitore i dati lasciano la Svizzera/l'UE (trasmissione negli USA). Usarlo solo con un contratto valido per il trattamento dei dati su incarico e garanzie verificate (DPF o clausole contrattuali tipo).",
  settingsScanAccountId: 'ID prodotto',
  settingsScanAccountIdHelp:
    "L'ID prodotto del proprio strumento IA di Infomaniak (nel manager Infomaniak alla voce «Strumenti IA»). Non è un segreto — viene salvato normalmente.",
  settingsScanCommercialWarning:
    'Usare un account API/aziendale con contratto per il trattamento dei dati su incarico — NON un abbonamento privato (ChatGPT Plus / Claude.ai / Le Chat).',
  settingsScanComplianceTitle: 'Lista di controllo protezione dati',
  settingsScanComplianceIntro:
    'Lo scanner è attivo solo quando tutti i punti pertinenti sono confermati.',
  settingsScanActive: 'Scanner attivo.',
  settingsScanInactive:
    'Scanner non attivo — completare lista di controllo, chiave e (se necessario) ID prodotto.',
  settingsScanKeyHelpInfomaniak:
    "Come configurare Infomaniak (trattamento a Ginevra, Svizzera):\n1. Creare un account su infomaniak.com\n2. Nel manager Infomaniak (manager.infomaniak.com) ordinare gli «Strumenti IA»\n3. Seguire i passaggi dell'ordine\n4. Confermare l'identità con la telefonata gratuita indicata dal manager\n5. Copiare l'ID prodotto e incollarlo sopra nel campo «ID prodotto»\n6. Creare un token API e incollarlo sopra come chiave — viene mostrato una sola volta\n\nAvviso: usare un account aziendale con contratto per il trattamento dei dati su incarico.",
  settingsScanKeyHelpMistral:
    "1. Creare un account sulla piattaforma API di Mistral: console.mistral.ai\n2. In «API Keys» creare una nuova chiave e incollarla qui\n3. Caricare del credito e impostare un limite di spesa\n\nAvviso: si intende la piattaforma API, non l'abbonamento Le Chat. Il trattamento avviene nell'UE.",
  settingsScanAckDpa:
    'Contratto per il trattamento dei dati su incarico (DPA) con il fornitore accettato.',
  settingsScanAckDpaLink: 'Apri contratto',
  settingsScanAckTraining:
    "L'addestramento dei modelli con i miei dati è disattivato (se disponibile).",
  settingsScanAckRetention:
    'Conosco le regole di conservazione/eliminazione delle immagini inviate (di preferenza Zero Retention).',
  settingsScanAckTransfer:
    'Per la trasmissione negli USA esistono garanzie valide (certificazione DPF o clausole contrattuali tipo + integrazioni svizzere).',
  auftragsNr: 'N° incarico',
  fremdleistungen: 'Prestazioni esterne',
  make: 'Marca',
  small: 'piccola (0-25mm)',
  medium: 'media (25-50mm)',
  large: 'grande (>50mm)',
  price: 'Prezzo',
  kleinmaterial: 'Materiale di consumo',
  manual: 'Manuale',
  nebenkosten: 'Spese accessorie',
  hourlyRate: 'Tariffa',
  field: 'Campo',
  klebetechnik: 'Colla',
}
