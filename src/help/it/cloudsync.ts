/*
 * Contains the Italian instructions for connecting tablets and computers to one shared folder on a
 * NAS. The articles follow the order of the work: connecting, the guided setup, preparing the
 * server, access from outside, then certificate expiry, password change and combined use with a
 * Windows computer. Each one is plain data made of blocks such as text, steps, facts, tips and
 * warnings, and the whole object goes through translateSection when the module is loaded. Button
 * and field names appear as placeholders in braces, while menu names of the NAS system are written
 * out in Italian and have to be maintained by hand.
 */
import { translateSection } from '../articleTexts'
import type { cloudsync as german } from '../de/cloudsync'

/**
 * Article order carries meaning: the closing note of the server setup sends the reader to the next
 * article, which is the Tailscale one, so inserting another between them would misdirect that
 * note. Other references use article ids and must follow a renamed key. Port 5006 and the folder
 * ZelvanoVault recur in the connection, server and Tailscale articles, so change them together;
 * upper and lower case matter. The delay of about 30 seconds is stated in both the wizard and the
 * Windows article. In the Windows path each doubled backslash yields one in the text; a single one
 * would start an escape sequence.
 */
export const cloudsync = translateSection<typeof german>()({
  title: 'NAS e cloud (tablet)',
  articles: {
    'settings-cloud-sync-android': {
      title: 'Collegare il tablet al NAS',
      search:
        'tablet telefono android collegare nas cloud-sync cloud sync sincronizzazione cloud attivare webdav indirizzo nome utente password certificato cartella comune più tablet stessi dati mancano incarichi sul tablet l’ufficio non vede i rapporti',
      content: [
        {
          text: 'Con **Cloud-Sync** tutti i tablet e il computer lavorano con gli stessi dati. Incarichi, foto e fatture sono allora in un solo posto, sul suo NAS. Senza Cloud-Sync un tablet tiene i suoi dati per sé.',
        },
        {
          text: 'La connessione si chiama WebDAV. Non le serve sapere altro che indirizzo, nome utente e password.',
        },
        { heading: 'Come collegarlo' },
        {
          steps: [
            'Prepari una cartella sul NAS. Come si fa lo spiega _{article:settings-webdav-server-setup}_.',
            'Apra _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ e in **{webdavSetupTitle}** tocchi **{webdavSetupLauncherButton}**. Inserisca i tre dati.',
            'Tocchi **{webdavSetupStep1Confirm}**. Se qualcosa non va, Zelvano dice che cosa. Altrimenti scelga la cartella e scarichi i dati.',
            'Controlli che **{cloudSyncToggle}** sia ora attivo. Da qui in poi tutto ciò che salva va sul NAS.',
          ],
        },
        { heading: 'Che cosa inserire' },
        {
          facts: [
            [
              '{cloudSyncBaseUrlLabel}',
              'L’indirizzo del NAS, per esempio `https://mio-nas.example.com:5006/ZelvanoVault`. Il nome della cartella dev’essere esatto, maiuscole e minuscole comprese.',
            ],
            ['{cloudSyncUsernameLabel}', 'L’account che ha creato sul NAS solo per Zelvano.'],
            ['{cloudSyncPasswordLabel}', 'La password di questo account.'],
            [
              '{cloudSyncAllowSelfSigned}',
              'Metta la spunta se ha configurato lei il NAS. In quel caso è normale.',
            ],
          ],
        },
        {
          warning:
            'Configuri ogni dispositivo singolarmente. Zelvano non trasmette ad altri né Cloud-Sync né i dati del server. Così un tablet può lavorare con il NAS e un altro per conto proprio.',
        },
        {
          tip: 'Zelvano non mostra più una password salvata. Se più tardi cambia cartella o server, la inserisca di nuovo.',
        },
      ],
    },
    'settings-webdav-setup-wizard': {
      title: 'La configurazione guidata passo per passo',
      search:
        'configurazione guidata assistente webdav configurare cercare cartella scegliere elenco server radice verificare connessione rapporto di connessione prova di scrittura non riuscita maiuscole minuscole nome della cartella sbagliato scaricare dati riprendere impostazioni manca il logo sul tablet',
      content: [
        {
          text: 'La procedura **{webdavSetupTitle}** la guida nella connessione. La cartella si sceglie da un elenco e non va ricopiata.',
        },
        { text: 'Si avvia in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_.' },
        {
          steps: [
            '**Accedere:** inserisca indirizzo, nome utente e password. Se ha configurato lei il NAS, metta la spunta a **{cloudSyncAllowSelfSigned}**. Poi tocchi **{webdavSetupStep1Confirm}**.',
            '**Scegliere la cartella:** apra la cartella di lavoro degli altri suoi dispositivi, o una vuota sul primo dispositivo. Poi tocchi **{webdavFolderPickerSelect}**. L’indirizzo si completa da solo.',
            '**Scaricare i dati:** legga il rapporto e tocchi **{webdavFullScanButton}**. Poco dopo i suoi incarichi sono negli elenchi.',
          ],
        },
        { heading: 'Che cosa succede' },
        {
          facts: [
            [
              '{webdavProbeResultTitle}',
              'Zelvano scorre la cartella e scrive un file di prova. Se riesce, il nome è giusto. Più tardi si ripete con **{webdavProbeButton}**.',
            ],
            [
              '{webdavFullScanButton}',
              'Chiude la procedura. Rapporti, fatture e clienti arrivano poi da soli, le novità circa ogni 30 secondi.',
            ],
            [
              '«{primaryImportPromptTitle}»',
              'Zelvano lo chiede subito dopo, se c’è un dispositivo principale. Riceve logo, coordinate bancarie, modelli di e-mail, lingua dei documenti, server di posta e lo scanner veicolo. Le password per le e-mail restano su ogni dispositivo.',
            ],
          ],
        },
        {
          tip: 'Conosce l’indirizzo completo? Lo inserisca nel primo passo con la cartella alla fine. Nel secondo è allora già aperta. Se più tardi ne vuole un’altra, la cancelli lì dall’indirizzo.',
        },
        {
          warning:
            'Se la prova di scrittura non riesce, di solito il nome della cartella non è del tutto esatto. Un NAS Synology distingue maiuscole e minuscole quando scrive, non quando legge: `zelvano` e `Zelvano` sono due cartelle. La scelga quindi dall’elenco.',
        },
      ],
    },
    'settings-webdav-server-setup': {
      title: 'Preparare un NAS Synology',
      search:
        'synology dsm 7 preparare nas configurare webdav server pacchetto centro pacchetti installare https porta 5006 utente gruppo creare account cartella condivisa permessi qnap server proprio informatico',
      content: [
        {
          text: 'Cinque passi preparano un NAS Synology con **DSM 7** per i suoi tablet. Con QNAP o con un server proprio è simile. Se non è sicuro, chieda al suo informatico.',
        },
        {
          steps: [
            'Nel _Centro pacchetti_ installi il pacchetto **WebDAV Server**.',
            'Lo apra e attivi **HTTPS**. HTTP resta disattivato: altrimenti qualcuno nella rete potrebbe leggere la password.',
            'In _Pannello di controllo › Utente e gruppo_ crei un account solo per Zelvano, per esempio `zelvano`, con una password lunga.',
            'In _Pannello di controllo › Cartella condivisa_ crei la cartella `ZelvanoVault`. Il nuovo account può leggerla e scriverci. Anche il suo account DSM mantiene questi permessi; al computer servono più tardi.',
            'Apra l’indirizzo della cartella in un browser e acceda con il nuovo account. Se vede una cartella vuota, tutto è pronto.',
          ],
        },
        { heading: 'In breve' },
        {
          facts: [
            ['Pacchetto', 'WebDAV Server'],
            ['Accesso', 'HTTPS, di solito porta 5006. HTTP resta disattivato.'],
            ['Account', '`zelvano`, solo per Zelvano'],
            ['Cartella', '`ZelvanoVault`, lettura e scrittura'],
            ['Indirizzo per Zelvano', '`https://mio-nas.example.com:5006/ZelvanoVault`'],
          ],
        },
        {
          warning:
            'DSM si rilascia da solo il certificato. Funziona se sul tablet mette la spunta a **{cloudSyncAllowSelfSigned}**. È meglio un certificato gratuito di Let’s Encrypt, vedere _{article:settings-webdav-letsencrypt}_.',
        },
        { note: 'Vuole lavorare anche fuori dall’officina? Legga allora il prossimo articolo.' },
      ],
    },
    'settings-webdav-tailscale': {
      title: 'Accedere al NAS in viaggio (Tailscale)',
      search:
        'tailscale vpn in viaggio fuori sede accedere da fuori fuori dall’officina dal cliente rete mobile lte a casa accesso remoto router aprire porta sicuro nas non raggiungibile',
      content: [
        {
          text: '**Tailscale** unisce i suoi dispositivi in una rete propria e cifrata. Il tablet raggiunge così il NAS da ovunque. Per gli estranei resta invisibile, e sul router non deve aprire nulla.',
        },
        { note: 'Se lavora solo nella sua rete WLAN, Tailscale non le serve.' },
        {
          steps: [
            'Crei un account su `https://tailscale.com`. Fino a 3 persone e 100 dispositivi non costa nulla.',
            'Installi **Tailscale** nel Centro pacchetti del NAS e acceda con questo account.',
            'Installi su ogni tablet l’app **Tailscale** dal Play Store. Acceda con lo stesso account e la attivi.',
            'Tailscale dà al NAS un nome fisso, per esempio `mio-nas.tail1234.ts.net`. Lo inserisca in Zelvano, in **{cloudSyncBaseUrlLabel}**, con porta e cartella: `https://mio-nas.tail1234.ts.net:5006/ZelvanoVault`. Se la connessione riesce, funziona anche in viaggio.',
          ],
        },
        {
          text: 'Il server si cambia in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ con **{webdavChangeButton}**.',
        },
        {
          warning:
            'Tailscale protegge la rete, ma non sostituisce un certificato. Lasci attivo HTTPS, con Let’s Encrypt o con il certificato del NAS e **{cloudSyncAllowSelfSigned}**.',
        },
        {
          tip: 'Lasci Tailscale sempre attivo. Consuma pochissima batteria, e senza Tailscale Zelvano non trova più il NAS.',
        },
      ],
    },
    'settings-webdav-letsencrypt': {
      title: 'Il certificato del NAS è scaduto',
      search:
        'certificato scaduto non valido rinnovare lets encrypt letsencrypt ssl tls https 90 giorni dsm il tablet non si sincronizza più connessione rifiutata il salvataggio non riesce nessun nuovo rapporto dall’ufficio',
      content: [
        {
          text: 'Con il **certificato** il NAS si identifica presso il tablet. Se è scaduto, Zelvano rifiuta la connessione, e l’allineamento si ferma.',
        },
        {
          text: 'I certificati gratuiti di Let’s Encrypt valgono 90 giorni. DSM li rinnova da solo, a meno che il NAS fosse spento proprio allora.',
        },
        { heading: 'Come se ne accorge' },
        {
          list: [
            '**{webdavProbeButton}** segnala un errore con il certificato.',
            'Dall’altro dispositivo non arrivano nuovi rapporti.',
            'Le modifiche aspettano la cartella di lavoro e non arrivano mai.',
          ],
        },
        { heading: 'Come risolvere' },
        {
          steps: [
            'In DSM guardi in _Pannello di controllo › Sicurezza › Certificato_ fino a quando vale.',
            'Lo rinnovi lì. Se non riesce, la causa è quasi sempre il DNS o il router e non Zelvano.',
            'Nel _Centro pacchetti_ arresti il **WebDAV Server** e lo riavvii. Solo allora usa il nuovo certificato.',
            'In Zelvano tocchi di nuovo **{webdavProbeButton}**. Se appare «{webdavProbeWriteOk}», l’allineamento riprende. Nel programma non deve cambiare nulla.',
          ],
        },
        {
          tip: 'È urgente? Usi in DSM per un po’ il certificato autofirmato e sul tablet metta la spunta a **{cloudSyncAllowSelfSigned}**. Così l’allineamento continua senza pause.',
        },
      ],
    },
    'settings-webdav-dsm-password': {
      title: 'Cambiare la password dell’account del NAS',
      search:
        'cambiare password nuova password account nas dsm dimenticata sbagliata un collaboratore se ne va licenziato partenza bloccare accesso tablet respinto accesso nome utente o password non corretti 401',
      content: [
        {
          text: 'Cambi la password prima sul NAS e poi **su ogni tablet singolarmente**. Zelvano non trasmette mai i dati d’accesso ad altri dispositivi.',
        },
        {
          steps: [
            'In DSM apra _Pannello di controllo › Utente e gruppo_, modifichi l’account di Zelvano e gli dia una nuova password lunga.',
            'Su ogni tablet, in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_, tocchi **{webdavChangeButton}** e inserisca la nuova password. Il nome utente resta.',
            'Tocchi **{webdavSetupStep1Confirm}** e poi **{webdavFolderPickerSelect}**; la cartella attuale è già aperta. Se appare «{webdavProbeWriteOk}», tocchi **{webdavFullScanButton}**. Il tablet è di nuovo collegato.',
          ],
        },
        {
          warning:
            'Il NAS respinge un tablet con la vecchia password. Mostra ancora i suoi incarichi, ma non invia nulla e non riceve nulla dagli altri. Cambi quindi tutti i tablet lo stesso giorno.',
        },
        {
          tip: 'Cambi la password una volta all’anno, e subito se lascia l’azienda qualcuno che la conosce. Zelvano non mostra più una password salvata.',
        },
      ],
    },
    'settings-webdav-cross-platform': {
      title: 'Computer Windows e tablet insieme',
      search:
        'computer windows pc e tablet insieme stessi dati synology drive client cartella team console di amministrazione unità di rete smb esplora file lettera di unità ufficio manca la cartella sul computer permessi onedrive due servizi cloud spostare vecchi dati',
      content: [
        { heading: 'Come si combinano' },
        {
          text: 'Computer e tablet hanno **gli stessi dati** se lavorano con la stessa cartella sul NAS. Il tablet usa Cloud-Sync, come in «{article:settings-cloud-sync-android}». Per il computer ci sono due vie.',
        },
        { heading: 'Via 1: Synology Drive (consigliata)' },
        {
          steps: [
            'Nella _Console di amministrazione Synology Drive_ attivi la cartella `ZelvanoVault` come cartella team. Le cartelle esistenti non lo sono da sole.',
            'Installi sul computer il **Synology Drive Client**. Acceda con il suo account DSM, non con quello di Zelvano.',
            'Scelga la cartella team da sincronizzare e una cartella sul computer, per esempio `C:\\Users\\Anna\\SynologyDrive\\Zelvano`.',
            'Scelga questa cartella in Zelvano in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Poi vede sul computer gli incarichi dei tablet.',
          ],
        },
        { heading: 'Via 2: un’unità di rete' },
        {
          steps: [
            'In DSM controlli in _Pannello di controllo › Servizi file_ che **SMB** sia attivo.',
            'In Esplora file di Windows colleghi la cartella come unità di rete, per esempio come `Z:`.',
            'Scelga questa unità in Zelvano in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Poi vede sul computer gli incarichi dei tablet.',
          ],
        },
        { heading: 'Nel lavoro di ogni giorno' },
        {
          text: 'Il computer vede le modifiche quasi subito. Il tablet le riceve circa 30 secondi dopo, finché **{autoRefreshSharedFolderLabel}** è attivo.',
        },
        {
          text: 'Se sul computer manca la cartella, la causa sono quasi sempre i permessi: il suo account DSM deve poterla leggere e scriverci.',
        },
        { text: 'Con Synology Drive la cartella dev’essere inoltre attivata come cartella team.' },
        {
          warning:
            'Se il computer aveva già una propria cartella di lavoro e nella nuova ci sono i dati dei tablet, Zelvano chiede se scartare i dati del computer e riprendere la nuova cartella. Se i vecchi dati le servono ancora, annulli e faccia prima un backup completo. Così non arrivano sul NAS.',
        },
        {
          warning:
            '**Così non funziona:** OneDrive sul computer e il NAS sul tablet, perché tra i due non c’è alcun collegamento. Anche due servizi cloud con una propria copia ciascuno si allontanano l’uno dall’altro. Resti con il NAS, con Synology Drive o con un’unità di rete.',
        },
      ],
    },
  },
})
