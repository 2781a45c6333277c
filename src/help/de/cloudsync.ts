/*
 * Assembles the German help section for connecting tablets and a Windows computer to one shared
 * NAS folder. The articles start with the connection and its guided setup, then cover preparing
 * the server, remote access, an expired certificate, a changed password and mixed use with a
 * computer. They lean on each other: the connection article sends readers to the server
 * preparation first, which in turn points to the certificate article, and the password article
 * reuses the wizard's buttons in the same order. Everything is static text passed to writeSection,
 * so a change to the described procedure has to be carried through by hand.
 */
import { writeSection } from '../articleTexts'

/**
 * Article order carries meaning: the note ending settings-webdav-server-setup says "nächsten
 * Artikel", which is the Tailscale one only while that key comes directly after it. Keys start
 * with settings- although the export is cloudsync, and article references repeat them literally,
 * so rename both together. The sample folder, port 5006 and the 30-second delay recur in several
 * articles and must agree; folder spelling counts, since the wizard text treats zelvano and
 * Zelvano as two folders. Steps are sequential, with login before folder choice before fetching.
 * The Windows path needs doubled backslashes, because a single one before a capital letter would
 * vanish from the string.
 */
export const cloudsync = writeSection({
  title: 'NAS und Cloud (Tablet)',
  articles: {
    'settings-cloud-sync-android': {
      title: 'Das Tablet mit dem NAS verbinden',
      search:
        'tablet handy android nas verbinden cloud-sync cloud sync einschalten webdav adresse benutzername passwort zertifikat gemeinsamer ordner mehrere tablets gleiche daten aufträge fehlen auf dem tablet büro sieht rapporte nicht',
      content: [
        {
          text: 'Mit **Cloud-Sync** arbeiten alle Tablets und der Computer mit denselben Daten. Aufträge, Fotos und Rechnungen liegen dann an einem Ort, auf Ihrem NAS. Ohne Cloud-Sync behält ein Tablet seine Daten für sich.',
        },
        {
          text: 'Die Verbindung heisst WebDAV. Mehr als Adresse, Benutzername und Passwort brauchen Sie nicht zu kennen.',
        },
        { heading: 'So verbinden Sie es' },
        {
          steps: [
            'Bereiten Sie auf dem NAS einen Ordner vor. Wie das geht, steht in _{article:settings-webdav-server-setup}_.',
            'Öffnen Sie _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ und tippen Sie bei **{webdavSetupTitle}** auf **{webdavSetupLauncherButton}**. Geben Sie die drei Angaben ein.',
            'Tippen Sie auf **{webdavSetupStep1Confirm}**. Stimmt etwas nicht, sagt Zelvano, was. Sonst wählen Sie den Ordner und holen die Daten.',
            'Prüfen Sie, ob **{cloudSyncToggle}** jetzt eingeschaltet ist. Von da an kommt alles, was Sie speichern, auf das NAS.',
          ],
        },
        { heading: 'Was Sie eintragen' },
        {
          facts: [
            [
              '{cloudSyncBaseUrlLabel}',
              'Die Adresse des NAS, zum Beispiel `https://mein-nas.example.com:5006/ZelvanoVault`. Der Name des Ordners muss genau stimmen, auch gross und klein.',
            ],
            [
              '{cloudSyncUsernameLabel}',
              'Das Konto, das Sie auf dem NAS nur für Zelvano angelegt haben.',
            ],
            ['{cloudSyncPasswordLabel}', 'Das Passwort dieses Kontos.'],
            [
              '{cloudSyncAllowSelfSigned}',
              'Kreuzen Sie es an, wenn Sie das NAS selbst eingerichtet haben. Das ist dort normal.',
            ],
          ],
        },
        {
          warning:
            'Richten Sie jedes Gerät einzeln ein. Zelvano gibt weder Cloud-Sync noch die Angaben zum Server an andere weiter. So kann ein Tablet mit dem NAS arbeiten und ein anderes für sich allein.',
        },
        {
          tip: 'Ein gespeichertes Passwort zeigt Zelvano nie mehr an. Ändern Sie später Ordner oder Server, tippen Sie es noch einmal.',
        },
      ],
    },
    'settings-webdav-setup-wizard': {
      title: 'Den Assistenten Schritt für Schritt',
      search:
        'assistent webdav einrichten geführt ordner suchen auswählen liste server wurzel verbindung prüfen verbindungsbericht schreibtest fehlgeschlagen gross kleinschreibung ordnername falsch daten holen einstellungen übernehmen logo fehlt auf dem tablet',
      content: [
        {
          text: 'Der Assistent **{webdavSetupTitle}** führt Sie durch die Verbindung. Den Ordner wählen Sie aus einer Liste und müssen ihn nicht abtippen.',
        },
        {
          text: 'Sie starten ihn in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_.',
        },
        {
          steps: [
            '**Anmelden:** Tippen Sie Adresse, Benutzername und Passwort. Haben Sie das NAS selbst eingerichtet, kreuzen Sie **{cloudSyncAllowSelfSigned}** an. Dann tippen Sie auf **{webdavSetupStep1Confirm}**.',
            '**Ordner wählen:** Öffnen Sie den Ordner, den Ihre anderen Geräte als Arbeitsordner haben, beim ersten Gerät einen leeren. Dann tippen Sie auf **{webdavFolderPickerSelect}**. Die Adresse ergänzt sich von selbst.',
            '**Daten holen:** Lesen Sie den Bericht und tippen Sie auf **{webdavFullScanButton}**. Bald darauf stehen Ihre Aufträge in den Listen.',
          ],
        },
        { heading: 'Was beim Übernehmen geschieht' },
        {
          facts: [
            [
              '{webdavProbeResultTitle}',
              'Zelvano liest den Ordner kurz durch und schreibt zur Probe eine Datei. Gelingt das, stimmt der Name. Später wiederholen Sie es mit **{webdavProbeButton}**.',
            ],
            [
              '{webdavFullScanButton}',
              'Schliesst den Assistenten. Rapporte, Rechnungen und Kunden kommen danach von selbst, Neues etwa alle 30 Sekunden.',
            ],
            [
              '«{primaryImportPromptTitle}»',
              'Das fragt Zelvano gleich danach, wenn es ein Primärgerät gibt. Sie bekommen Logo, Bankverbindung, E-Mail-Vorlagen, Sprache der Dokumente, Mailserver und den Fahrzeug-Scanner. Passwörter für E-Mails bleiben auf jedem Gerät.',
            ],
          ],
        },
        {
          tip: 'Sie kennen die ganze Adresse? Tippen Sie sie im ersten Schritt mit dem Ordner am Ende. Im zweiten ist er dann schon offen. Wollen Sie später einen anderen, löschen Sie ihn dort aus der Adresse.',
        },
        {
          warning:
            'Scheitert der Schreibtest, stimmt meistens der Ordnername nicht ganz. Ein Synology-NAS unterscheidet beim Schreiben gross und klein, beim Lesen nicht: `zelvano` und `Zelvano` sind zwei Ordner. Wählen Sie ihn darum aus der Liste.',
        },
      ],
    },
    'settings-webdav-server-setup': {
      title: 'Ein Synology-NAS vorbereiten',
      search:
        'synology dsm 7 nas vorbereiten einrichten webdav server paket paket-zentrum installieren https port 5006 benutzer gruppe konto anlegen freigegebener ordner rechte qnap eigener server informatiker',
      content: [
        {
          text: 'Fünf Schritte machen ein Synology-NAS mit **DSM 7** bereit für Ihre Tablets. Bei QNAP oder einem eigenen Server geht es ähnlich. Sind Sie unsicher, fragen Sie Ihren Informatiker.',
        },
        {
          steps: [
            'Installieren Sie im _Paket-Zentrum_ das Paket **WebDAV Server**.',
            'Öffnen Sie es und schalten Sie **HTTPS** ein. HTTP bleibt aus: Sonst könnte jemand im Netzwerk das Passwort mitlesen.',
            'Legen Sie in _Systemsteuerung › Benutzer & Gruppe_ ein Konto nur für Zelvano an, zum Beispiel `zelvano`, mit einem langen Passwort.',
            'Erstellen Sie in _Systemsteuerung › Freigegebener Ordner_ den Ordner `ZelvanoVault`. Das neue Konto darf darin lesen und schreiben. Ihr eigenes DSM-Konto behält diese Rechte auch; der Computer braucht sie später.',
            'Öffnen Sie die Adresse des Ordners in einem Browser und melden Sie sich mit dem neuen Konto an. Sehen Sie ein leeres Verzeichnis, ist alles bereit.',
          ],
        },
        { heading: 'Zusammengefasst' },
        {
          facts: [
            ['Paket', 'WebDAV Server'],
            ['Zugang', 'HTTPS, üblich ist Port 5006. HTTP bleibt aus.'],
            ['Konto', '`zelvano`, nur für Zelvano'],
            ['Ordner', '`ZelvanoVault`, lesen und schreiben'],
            ['Adresse für Zelvano', '`https://mein-nas.example.com:5006/ZelvanoVault`'],
          ],
        },
        {
          warning:
            'DSM stellt sich sein Zertifikat selbst aus. Das geht, wenn Sie auf dem Tablet **{cloudSyncAllowSelfSigned}** ankreuzen. Besser ist ein kostenloses Zertifikat von Let’s Encrypt, siehe _{article:settings-webdav-letsencrypt}_.',
        },
        {
          note: 'Wollen Sie auch ausserhalb der Werkstatt arbeiten? Dann lesen Sie den nächsten Artikel.',
        },
      ],
    },
    'settings-webdav-tailscale': {
      title: 'Unterwegs auf das NAS zugreifen (Tailscale)',
      search:
        'tailscale vpn unterwegs von aussen zugreifen ausserhalb der werkstatt beim kunden mobilfunk lte zu hause fernzugriff router port freigeben sicher nas nicht erreichbar',
      content: [
        {
          text: '**Tailscale** verbindet Ihre Geräte zu einem eigenen, verschlüsselten Netz. Das Tablet erreicht das NAS damit von überall. Für Fremde bleibt es unsichtbar, und am Router müssen Sie nichts öffnen.',
        },
        { note: 'Arbeiten Sie nur im eigenen WLAN, brauchen Sie Tailscale nicht.' },
        {
          steps: [
            'Erstellen Sie auf `https://tailscale.com` ein Konto. Für bis zu 3 Personen und 100 Geräte kostet es nichts.',
            'Installieren Sie **Tailscale** im Paket-Zentrum des NAS und melden Sie es mit diesem Konto an.',
            'Installieren Sie auf jedem Tablet die App **Tailscale** aus dem Play Store. Melden Sie sich mit demselben Konto an und schalten Sie sie ein.',
            'Tailscale gibt dem NAS einen festen Namen, zum Beispiel `mein-nas.tail1234.ts.net`. Tragen Sie ihn in Zelvano bei **{cloudSyncBaseUrlLabel}** ein, mit Port und Ordner: `https://mein-nas.tail1234.ts.net:5006/ZelvanoVault`. Kommt die Verbindung zustande, geht es auch unterwegs.',
          ],
        },
        {
          text: 'Den Server ändern Sie in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ mit **{webdavChangeButton}**.',
        },
        {
          warning:
            'Tailscale schützt das Netz, ersetzt aber kein Zertifikat. Lassen Sie HTTPS eingeschaltet, mit Let’s Encrypt oder mit dem eigenen Zertifikat des NAS und **{cloudSyncAllowSelfSigned}**.',
        },
        {
          tip: 'Lassen Sie Tailscale immer eingeschaltet. Es braucht kaum Akku, und ohne Tailscale findet Zelvano das NAS nicht mehr.',
        },
      ],
    },
    'settings-webdav-letsencrypt': {
      title: 'Das Zertifikat des NAS ist abgelaufen',
      search:
        'zertifikat abgelaufen ungültig erneuern lets encrypt letsencrypt ssl tls https 90 tage dsm tablet synchronisiert nicht mehr verbindung abgelehnt speichern schlägt fehl keine neuen rapporte vom büro',
      content: [
        {
          text: 'Mit dem **Zertifikat** weist sich das NAS beim Tablet aus. Ist es abgelaufen, lehnt Zelvano die Verbindung ab, und der Abgleich steht still.',
        },
        {
          text: 'Die kostenlosen Zertifikate von Let’s Encrypt gelten 90 Tage. DSM erneuert sie von selbst, ausser das NAS war gerade ausgeschaltet.',
        },
        { heading: 'Daran merken Sie es' },
        {
          list: [
            '**{webdavProbeButton}** meldet einen Fehler mit dem Zertifikat.',
            'Vom anderen Gerät kommen keine neuen Rapporte.',
            'Änderungen warten auf den Arbeitsordner und kommen nie an.',
          ],
        },
        { heading: 'So beheben Sie es' },
        {
          steps: [
            'Sehen Sie in DSM unter _Systemsteuerung › Sicherheit › Zertifikat_ nach, bis wann es gilt.',
            'Erneuern Sie es dort. Geht das nicht, liegt es fast immer am DNS oder am Router und nicht an Zelvano.',
            'Stoppen Sie im _Paket-Zentrum_ den **WebDAV Server** und starten Sie ihn wieder. Erst dann nimmt er das neue Zertifikat.',
            'Tippen Sie in Zelvano noch einmal auf **{webdavProbeButton}**. Steht «{webdavProbeWriteOk}» da, geht der Abgleich weiter. Im Programm müssen Sie nichts ändern.',
          ],
        },
        {
          tip: 'Eilt es? Nehmen Sie in DSM vorübergehend das selbst ausgestellte Zertifikat und kreuzen Sie auf dem Tablet **{cloudSyncAllowSelfSigned}** an. So geht der Abgleich ohne Pause weiter.',
        },
      ],
    },
    'settings-webdav-dsm-password': {
      title: 'Das Passwort des NAS-Kontos ändern',
      search:
        'passwort ändern neues passwort nas dsm konto vergessen falsch mitarbeiter geht gekündigt austritt zugang sperren tablet abgelehnt anmeldung benutzername oder passwort stimmt nicht 401',
      content: [
        {
          text: 'Ändern Sie das Passwort zuerst auf dem NAS und danach **auf jedem Tablet einzeln**. Zugangsdaten gibt Zelvano nie an andere Geräte weiter.',
        },
        {
          steps: [
            'Öffnen Sie in DSM _Systemsteuerung › Benutzer & Gruppe_, bearbeiten Sie das Konto von Zelvano und geben Sie ihm ein neues, langes Passwort.',
            'Tippen Sie auf jedem Tablet in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ auf **{webdavChangeButton}** und geben Sie das neue Passwort ein. Der Benutzername bleibt.',
            'Tippen Sie auf **{webdavSetupStep1Confirm}** und dann auf **{webdavFolderPickerSelect}**; der bisherige ist schon offen. Steht «{webdavProbeWriteOk}» da, tippen Sie auf **{webdavFullScanButton}**. Das Tablet ist wieder dabei.',
          ],
        },
        {
          warning:
            'Ein Tablet mit dem alten Passwort weist das NAS ab. Es zeigt seine eigenen Aufträge weiter, sendet aber nichts und bekommt nichts von den anderen. Ändern Sie darum alle Tablets am selben Tag.',
        },
        {
          tip: 'Wechseln Sie das Passwort einmal im Jahr, und sofort, wenn jemand den Betrieb verlässt, der es kennt. Ein gespeichertes Passwort zeigt Zelvano nie mehr an.',
        },
      ],
    },
    'settings-webdav-cross-platform': {
      title: 'Windows-Computer und Tablets gemeinsam',
      search:
        'windows computer pc und tablet zusammen gemeinsam gleiche daten synology drive client teamordner admin console netzlaufwerk smb explorer laufwerk buchstabe büro ordner fehlt am computer rechte onedrive zwei cloud-dienste alte daten verschieben',
      content: [
        { heading: 'Wie es zusammenpasst' },
        {
          text: 'Computer und Tablets haben **dieselben Daten**, wenn beide mit demselben Ordner auf dem NAS arbeiten. Das Tablet nutzt Cloud-Sync, wie in «{article:settings-cloud-sync-android}». Für den Computer gibt es zwei Wege.',
        },
        { heading: 'Weg 1: Synology Drive (empfohlen)' },
        {
          steps: [
            'Aktivieren Sie in der _Synology Drive Admin-Konsole_ den Ordner `ZelvanoVault` als Teamordner. Bestehende Ordner sind das nicht von selbst.',
            'Installieren Sie am Computer den **Synology Drive Client**. Melden Sie sich mit Ihrem eigenen DSM-Konto an, nicht mit dem von Zelvano.',
            'Wählen Sie den Teamordner für den Abgleich und einen Ordner auf dem Computer dafür, zum Beispiel `C:\\Users\\Anna\\SynologyDrive\\Zelvano`.',
            'Wählen Sie diesen Ordner in Zelvano in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Danach sehen Sie am Computer die Aufträge der Tablets.',
          ],
        },
        { heading: 'Weg 2: ein Netzlaufwerk' },
        {
          steps: [
            'Prüfen Sie in DSM unter _Systemsteuerung › Dateidienste_, ob **SMB** eingeschaltet ist.',
            'Verbinden Sie den Ordner im Windows-Explorer als Netzlaufwerk, zum Beispiel als `Z:`.',
            'Wählen Sie dieses Laufwerk in Zelvano in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Danach sehen Sie am Computer die Aufträge der Tablets.',
          ],
        },
        { heading: 'Im Alltag' },
        {
          text: 'Der Computer sieht Änderungen fast sofort. Das Tablet holt sie etwa 30 Sekunden später, solange **{autoRefreshSharedFolderLabel}** eingeschaltet ist.',
        },
        {
          text: 'Fehlt am Computer der Ordner, liegt es fast immer an den Rechten: Ihr DSM-Konto muss darin lesen und schreiben dürfen.',
        },
        { text: 'Bei Synology Drive muss der Ordner zudem als Teamordner aktiviert sein.' },
        {
          warning:
            'Hatte der Computer schon einen eigenen Arbeitsordner und liegen im neuen die Daten der Tablets, fragt Zelvano, ob es die Daten des Computers verwerfen und den neuen Ordner übernehmen soll. Brauchen Sie die alten Daten noch, brechen Sie ab und machen zuerst ein Komplettbackup. Auf das NAS gelangen sie so nicht.',
        },
        {
          warning:
            '**Das geht nicht:** OneDrive am Computer und das NAS am Tablet, denn zwischen den beiden gibt es keine Verbindung. Auch zwei Cloud-Dienste mit je einer eigenen Kopie laufen auseinander. Bleiben Sie beim NAS, mit Synology Drive oder einem Netzlaufwerk.',
        },
      ],
    },
  },
})
