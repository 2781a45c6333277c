/*
 * Holds the Spanish guidance for sharing one NAS folder between tablets and a computer, from first
 * connection to certificate and password trouble. Articles lean on one another through
 * `{article:...}` links: the connection article sends readers to the server setup, which leads on
 * to the certificate article, and the computer article points back to the tablet one. They also
 * share example values, so the folder name `ZelvanoVault` and port 5006 have to stay the same
 * wherever they occur, or a reader following two articles ends up with settings that do not match.
 * The object is built once on import and contains no logic.
 */
import { translateSection } from '../articleTexts'
import type { cloudsync as german } from '../de/cloudsync'

/**
 * Key order in `articles` carries meaning: the server setup ends with "el artículo siguiente",
 * which fits only while the Tailscale article comes straight after it. Some facts are stated
 * twice, such as the wait of about 30 seconds in the wizard and computer articles, so both need
 * the same edit. Backslashes in the Windows path are doubled because a single one would start an
 * escape and vanish from the text. The curly apostrophe in "Let’s Encrypt" does not close the
 * single-quoted string, as a straight one would. `zelvano` and `Zelvano` differ on purpose in the
 * warning about case; levelling them removes its point.
 */
export const cloudsync = translateSection<typeof german>()({
  title: 'NAS y nube (tableta)',
  articles: {
    'settings-cloud-sync-android': {
      title: 'Conectar la tableta con el NAS',
      search:
        'tableta tablet móvil android conectar nas sincronización en la nube cloud sync activar webdav dirección nombre de usuario contraseña certificado carpeta compartida varias tabletas mismos datos faltan trabajos en la tableta la oficina no ve los informes',
      content: [
        {
          text: 'Con la **sincronización en la nube**, todas las tabletas y el ordenador trabajan con los mismos datos. Los trabajos, las fotos y las facturas están entonces en un solo sitio, en su NAS. Sin ella, una tableta se guarda sus datos para sí.',
        },
        {
          text: 'La conexión se llama WebDAV. No necesita saber más que la dirección, el nombre de usuario y la contraseña.',
        },
        { heading: 'Cómo se conecta' },
        {
          steps: [
            'Prepare una carpeta en el NAS. Cómo se hace está en _{article:settings-webdav-server-setup}_.',
            'Abra _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ y toque **{webdavSetupLauncherButton}** en **{webdavSetupTitle}**. Escriba los tres datos.',
            'Toque **{webdavSetupStep1Confirm}**. Si algo no es correcto, Zelvano dice qué. Si todo está bien, elija la carpeta y traiga los datos.',
            'Compruebe que **{cloudSyncToggle}** está ahora activado. Desde entonces, todo lo que guarda llega al NAS.',
          ],
        },
        { heading: 'Qué tiene que poner' },
        {
          facts: [
            [
              '{cloudSyncBaseUrlLabel}',
              'La dirección del NAS, por ejemplo `https://mi-nas.example.com:5006/ZelvanoVault`. El nombre de la carpeta tiene que ser exacto, también en mayúsculas y minúsculas.',
            ],
            ['{cloudSyncUsernameLabel}', 'La cuenta que ha creado en el NAS solo para Zelvano.'],
            ['{cloudSyncPasswordLabel}', 'La contraseña de esa cuenta.'],
            [
              '{cloudSyncAllowSelfSigned}',
              'Márquelo si ha configurado el NAS usted mismo. Allí es lo normal.',
            ],
          ],
        },
        {
          warning:
            'Configure cada dispositivo por separado. Zelvano no pasa a otros ni la sincronización en la nube ni los datos del servidor. Así, una tableta puede trabajar con el NAS y otra por su cuenta.',
        },
        {
          tip: 'Zelvano no vuelve a mostrar nunca una contraseña guardada. Si más tarde cambia de carpeta o de servidor, escríbala otra vez.',
        },
      ],
    },
    'settings-webdav-setup-wizard': {
      title: 'El asistente paso a paso',
      search:
        'asistente webdav configurar guiado buscar carpeta elegir lista servidor raíz comprobar conexión informe de conexión prueba de escritura fallida mayúsculas minúsculas nombre de carpeta incorrecto traer datos tomar ajustes falta el logotipo en la tableta',
      content: [
        {
          text: 'El asistente **{webdavSetupTitle}** le guía por la conexión. La carpeta se elige de una lista; no tiene que escribirla.',
        },
        {
          text: 'Se inicia en _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_.',
        },
        {
          steps: [
            '**Iniciar sesión:** escriba la dirección, el nombre de usuario y la contraseña. Si ha configurado el NAS usted mismo, marque **{cloudSyncAllowSelfSigned}**. Después, toque **{webdavSetupStep1Confirm}**.',
            '**Elegir la carpeta:** abra la carpeta de trabajo de sus otros dispositivos, o una vacía en el primer dispositivo. Después toque **{webdavFolderPickerSelect}**. La dirección se completa sola.',
            '**Traer los datos:** lea el informe y toque **{webdavFullScanButton}**. Poco después, sus trabajos están en las listas.',
          ],
        },
        { heading: 'Qué pasa al traer los datos' },
        {
          facts: [
            [
              '{webdavProbeResultTitle}',
              'Zelvano lee la carpeta un momento y escribe un archivo de prueba. Si lo consigue, el nombre es correcto. Más tarde lo repite con **{webdavProbeButton}**.',
            ],
            [
              '{webdavFullScanButton}',
              'Cierra el asistente. Los informes, las facturas y los clientes llegan después solos; lo nuevo, más o menos cada 30 segundos.',
            ],
            [
              '«{primaryImportPromptTitle}»',
              'Zelvano lo pregunta justo después, si hay un dispositivo principal. Recibe el logotipo, los datos bancarios, las plantillas de correo, el idioma de los documentos, el servidor de correo y el escáner de vehículos. Las contraseñas del correo se quedan en cada dispositivo.',
            ],
          ],
        },
        {
          tip: '¿Conoce la dirección completa? Escríbala en el primer paso con la carpeta al final. En el segundo ya está abierta. Si más tarde quiere otra, bórrela allí de la dirección.',
        },
        {
          warning:
            'Si falla la prueba de escritura, casi siempre el nombre de la carpeta no es del todo correcto. Un NAS Synology distingue mayúsculas y minúsculas al escribir, pero no al leer: `zelvano` y `Zelvano` son dos carpetas. Por eso, elíjala de la lista.',
        },
      ],
    },
    'settings-webdav-server-setup': {
      title: 'Preparar un NAS Synology',
      search:
        'synology dsm 7 preparar nas configurar servidor webdav paquete centro de paquetes instalar https puerto 5006 usuario grupo crear cuenta carpeta compartida permisos qnap servidor propio informático',
      content: [
        {
          text: 'Con cinco pasos, un NAS Synology con **DSM 7** está listo para sus tabletas. Con QNAP o un servidor propio es parecido. Si no está seguro, pregunte a su informático.',
        },
        {
          steps: [
            'En el _Centro de paquetes_, instale el paquete **WebDAV Server**.',
            'Ábralo y active **HTTPS**. HTTP se queda desactivado: si no, alguien en la red podría leer la contraseña.',
            'En _Panel de control › Usuario y grupo_, cree una cuenta solo para Zelvano, por ejemplo `zelvano`, con una contraseña larga.',
            'En _Panel de control › Carpeta compartida_, cree la carpeta `ZelvanoVault`. La cuenta nueva puede leer y escribir en ella. Su propia cuenta de DSM conserva también estos permisos; el ordenador los necesita después.',
            'Abra la dirección de la carpeta en un navegador e inicie sesión con la cuenta nueva. Si ve un directorio vacío, está todo listo.',
          ],
        },
        { heading: 'En resumen' },
        {
          facts: [
            ['Paquete', 'WebDAV Server'],
            ['Acceso', 'HTTPS, normalmente por el puerto 5006. HTTP se queda desactivado.'],
            ['Cuenta', '`zelvano`, solo para Zelvano'],
            ['Carpeta', '`ZelvanoVault`, leer y escribir'],
            ['Dirección para Zelvano', '`https://mi-nas.example.com:5006/ZelvanoVault`'],
          ],
        },
        {
          warning:
            'DSM emite él mismo su certificado. Sirve si marca **{cloudSyncAllowSelfSigned}** en la tableta. Es mejor un certificado gratuito de Let’s Encrypt, vea _{article:settings-webdav-letsencrypt}_.',
        },
        {
          note: '¿Quiere trabajar también fuera del taller? Lea entonces el artículo siguiente.',
        },
      ],
    },
    'settings-webdav-tailscale': {
      title: 'Acceder al NAS desde fuera (Tailscale)',
      search:
        'tailscale vpn fuera de viaje acceder desde fuera fuera del taller en casa del cliente datos móviles 4g 5g en casa acceso remoto router abrir puerto seguro no llega al nas nas no disponible',
      content: [
        {
          text: '**Tailscale** une sus dispositivos en una red propia y cifrada. Con ella, la tableta llega al NAS desde cualquier sitio. Para los extraños sigue siendo invisible, y en el router no tiene que abrir nada.',
        },
        { note: 'Si solo trabaja en su propia red wifi, no necesita Tailscale.' },
        {
          steps: [
            'Cree una cuenta en `https://tailscale.com`. Es gratis para un máximo de 3 personas y 100 dispositivos.',
            'Instale **Tailscale** en el Centro de paquetes del NAS e inicie sesión en él con esa cuenta.',
            'Instale en cada tableta la aplicación **Tailscale** desde Play Store. Inicie sesión con la misma cuenta y actívela.',
            'Tailscale da al NAS un nombre fijo, por ejemplo `mi-nas.tail1234.ts.net`. Póngalo en Zelvano, en **{cloudSyncBaseUrlLabel}**, con el puerto y la carpeta: `https://mi-nas.tail1234.ts.net:5006/ZelvanoVault`. Si la conexión funciona, funciona también fuera.',
          ],
        },
        {
          text: 'El servidor se cambia en _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ con **{webdavChangeButton}**.',
        },
        {
          warning:
            'Tailscale protege la red, pero no sustituye a un certificado. Deje activado HTTPS, con Let’s Encrypt o con el certificado propio del NAS y **{cloudSyncAllowSelfSigned}**.',
        },
        {
          tip: 'Deje Tailscale siempre activado. Apenas gasta batería, y sin él Zelvano ya no encuentra el NAS.',
        },
      ],
    },
    'settings-webdav-letsencrypt': {
      title: 'El certificado del NAS ha caducado',
      search:
        'certificado caducado certificado no válido renovar lets encrypt letsencrypt ssl tls https 90 días dsm la tableta ya no sincroniza conexión rechazada no se guarda falla al guardar no llegan informes de la oficina',
      content: [
        {
          text: 'Con el **certificado**, el NAS se identifica ante la tableta. Si ha caducado, Zelvano rechaza la conexión y la sincronización se para.',
        },
        {
          text: 'Los certificados gratuitos de Let’s Encrypt valen 90 días. DSM los renueva por sí mismo, salvo que el NAS estuviera apagado en ese momento.',
        },
        { heading: 'Cómo se nota' },
        {
          list: [
            '**{webdavProbeButton}** da un error con el certificado.',
            'No llegan informes nuevos del otro dispositivo.',
            'Los cambios esperan a la carpeta de trabajo y no llegan nunca.',
          ],
        },
        { heading: 'Cómo se soluciona' },
        {
          steps: [
            'En DSM, mire en _Panel de control › Seguridad › Certificado_ hasta cuándo vale.',
            'Renuévelo allí. Si no se puede, casi siempre se debe al DNS o al router, y no a Zelvano.',
            'En el _Centro de paquetes_, detenga **WebDAV Server** y vuelva a iniciarlo. Solo entonces usa el certificado nuevo.',
            'En Zelvano, toque otra vez **{webdavProbeButton}**. Si pone «{webdavProbeWriteOk}», la sincronización sigue. En el programa no tiene que cambiar nada.',
          ],
        },
        {
          tip: '¿Tiene prisa? Use de momento en DSM el certificado emitido por él mismo y marque **{cloudSyncAllowSelfSigned}** en la tableta. Así, la sincronización sigue sin pausa.',
        },
      ],
    },
    'settings-webdav-dsm-password': {
      title: 'Cambiar la contraseña de la cuenta del NAS',
      search:
        'cambiar contraseña contraseña nueva cuenta nas dsm contraseña olvidada contraseña incorrecta un empleado se va despido baja bloquear acceso tableta rechazada inicio de sesión el nombre de usuario o la contraseña no son correctos 401',
      content: [
        {
          text: 'Cambie la contraseña primero en el NAS y después **en cada tableta por separado**. Zelvano no pasa nunca los datos de acceso a otros dispositivos.',
        },
        {
          steps: [
            'En DSM, abra _Panel de control › Usuario y grupo_, edite la cuenta de Zelvano y póngale una contraseña nueva y larga.',
            'En cada tableta, en _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_, toque **{webdavChangeButton}** y escriba la contraseña nueva. El nombre de usuario no cambia.',
            'Toque **{webdavSetupStep1Confirm}** y después **{webdavFolderPickerSelect}**; la carpeta de antes ya está abierta. Si pone «{webdavProbeWriteOk}», toque **{webdavFullScanButton}**. La tableta vuelve a estar conectada.',
          ],
        },
        {
          warning:
            'El NAS rechaza una tableta con la contraseña antigua. Sigue mostrando sus propios trabajos, pero no envía nada ni recibe nada de los demás. Por eso, cambie todas las tabletas el mismo día.',
        },
        {
          tip: 'Cambie la contraseña una vez al año, y enseguida si se va de la empresa alguien que la conoce. Zelvano no vuelve a mostrar nunca una contraseña guardada.',
        },
      ],
    },
    'settings-webdav-cross-platform': {
      title: 'Ordenador con Windows y tabletas juntos',
      search:
        'windows ordenador pc y tableta juntos compartir mismos datos synology drive client carpeta de equipo consola de administración unidad de red smb explorador letra de unidad oficina falta la carpeta en el ordenador permisos onedrive dos servicios de nube mover datos antiguos',
      content: [
        { heading: 'Cómo encaja todo' },
        {
          text: 'El ordenador y las tabletas tienen **los mismos datos** si los dos trabajan con la misma carpeta del NAS. La tableta usa la sincronización en la nube, como se explica en «{article:settings-cloud-sync-android}». Para el ordenador hay dos opciones.',
        },
        { heading: 'Opción 1: Synology Drive (recomendado)' },
        {
          steps: [
            'En la _Consola de administración de Synology Drive_, active la carpeta `ZelvanoVault` como carpeta de equipo. Las carpetas que ya existen no lo son por sí solas.',
            'Instale **Synology Drive Client** en el ordenador. Inicie sesión con su propia cuenta de DSM, no con la de Zelvano.',
            'Elija la carpeta de equipo para sincronizar y una carpeta del ordenador para ella, por ejemplo `C:\\Users\\Anna\\SynologyDrive\\Zelvano`.',
            'Elija esta carpeta en Zelvano, en _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Después ve en el ordenador los trabajos de las tabletas.',
          ],
        },
        { heading: 'Opción 2: una unidad de red' },
        {
          steps: [
            'En DSM, compruebe en _Panel de control › Servicios de archivos_ que **SMB** está activado.',
            'En el Explorador de archivos de Windows, conecte la carpeta como unidad de red, por ejemplo como `Z:`.',
            'Elija esta unidad en Zelvano, en _{settings} › {settings.nav.speicher} › {autoSaveTitle}_. Después ve en el ordenador los trabajos de las tabletas.',
          ],
        },
        { heading: 'En el día a día' },
        {
          text: 'El ordenador ve los cambios casi al momento. La tableta los trae unos 30 segundos después, mientras esté activado **{autoRefreshSharedFolderLabel}**.',
        },
        {
          text: 'Si en el ordenador falta la carpeta, casi siempre se debe a los permisos: su cuenta de DSM tiene que poder leer y escribir en ella.',
        },
        {
          text: 'Con Synology Drive, la carpeta tiene que estar además activada como carpeta de equipo.',
        },
        {
          warning:
            'Si el ordenador ya tenía una carpeta de trabajo propia y en la nueva están los datos de las tabletas, Zelvano pregunta si descarta los datos del ordenador y usa la carpeta nueva. Si todavía necesita los datos antiguos, cancele y haga antes una copia completa. Al NAS no llegan de esta forma.',
        },
        {
          warning:
            '**Esto no funciona:** OneDrive en el ordenador y el NAS en la tableta, porque entre los dos no hay ninguna conexión. También se separan dos servicios de nube con una copia propia cada uno. Quédese con el NAS, con Synology Drive o con una unidad de red.',
        },
      ],
    },
  },
})
