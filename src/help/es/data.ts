/*
 * Supplies the Spanish help text on looking after data: backups and restoring, the work folder and
 * its place on a NAS, several devices, a lost device, accounting exports, and freeing space or
 * erasing everything. One nested object goes through translateSection at module load, and the
 * result is exported for use elsewhere. The articles lean on each other through {article:...}
 * references instead of repeating instructions; the lost-device article, for instance, sends the
 * reader to data-devices for connecting a replacement and to data-reset for erasing. The German
 * section is imported as a type only, so it adds nothing at run time.
 */
import { translateSection } from '../articleTexts'
import type { data as german } from '../de/data'

/**
 * Article keys double as link targets: renaming data-reset here also means changing
 * {article:data-reset} in settings-photo-storage and data-device-gone. Targets are not limited to
 * this object, as settings-cloud-sync-android shows. Keys need not start with data-, so the prefix
 * says nothing about the section. Backslashes are doubled for the string literal: four and then
 * two in the NAS example become \\NAS\Zelvano at run time. Folder names such as Rechnungen, Fotos
 * and Dokumente stay German inside the Spanish sentences because they name real folders on disk.
 * The steps arrays are ordered; in data-reset the boxes are ticked before the phrase unlocks the
 * button.
 */
export const data = translateSection<typeof german>()({
  title: 'Datos, copias y dispositivos',
  articles: {
    'data-backup': {
      title: 'Hacer copias de seguridad y recuperarlas',
      search:
        'copia de seguridad backup guardar datos copia completa diaria semanal automática zip restaurar recuperar importar ordenador roto disco duro estropeado datos perdidos he perdido los datos informe eliminado ordenador nuevo dispositivo nuevo cambiar de ordenador faltan fotos exportar contactos importar contactos combinar sustituir _record.json _backups restaurar una copia navegador browser chrome edge firefox safari sin instalación web instalar el programa pasar al programa',
      content: [
        {
          text: 'El programa instalado hace automáticamente una copia de sus datos cada día y cada semana. En un navegador la hace usted.',
        },
        { heading: 'Hacer una copia usted mismo' },
        {
          text: 'Pulse arriba en la ventana {icon:backup} y elija **{backupTierKomplett}**. El archivo queda en sus descargas.',
        },
        { heading: 'En un navegador' },
        {
          text: 'Si no ha instalado Zelvano, sino que trabaja en un navegador, sus trabajos están solo en ese navegador. Allí no se hace ninguna copia automática. Haga un **{backupTierKomplett}** cada semana, y antes de borrar datos del navegador.',
        },
        {
          text: 'Para pasar al programa instalado, haga un **{backupTierKomplett}** en el navegador. Elija después en el programa **{backupRestoreButton}** y ese archivo.',
        },
        { heading: 'Recuperar una copia' },
        {
          steps: [
            'Pulse arriba {icon:backup} y elija **{backupRestoreButton}**.',
            'Elija el archivo. Zelvano reconoce qué tipo de copia es y de cuándo.',
            'Lea el resumen. Cuenta informes, facturas, contactos y fotos: cuántos hay en la copia, cuántos son nuevos y cuántos se omiten.',
            'Pulse **{backupRestoreNow}**. Lo que falta se añade. Lo que ya está no se sustituye nunca.',
            'Espere hasta que ponga «{importComplete}». Con muchos datos ve el paso, la cantidad y el tiempo. Puede ocultar la ventana; sigue en segundo plano.',
          ],
        },
        {
          warning:
            'Una copia sin fotos no recupera ninguna. Vuelven en cuanto Zelvano lee la carpeta de trabajo. O pulse **{backupScanButton}** en el resumen y elija la carpeta donde están.',
        },
        { heading: 'Solo un informe o una factura' },
        {
          text: 'En lugar de una copia, elija el archivo `_record.json` de la carpeta del informe o el archivo de la factura en `Rechnungen/backup`. Un informe que ya está solo recibe lo que es más reciente en el archivo. Una factura que ya está se queda como está.',
        },
        { heading: 'Las cuatro copias' },
        {
          facts: [
            [
              '{backupTierKomplett}',
              'Todos los datos con fotos en un archivo ZIP, cuando usted quiera. Haga una para un dispositivo nuevo y, cada año, otra para el archivo.',
            ],
            [
              '{autoBackupTitle}',
              'Una vez al día, al abrir el programa, sin fotos, en la carpeta de trabajo.',
            ],
            [
              '{weeklyBackupTitle}',
              '{new:4.27} Cada siete días, una copia entera con fotos, fuera de la carpeta de trabajo. Viene activada desde el principio.',
            ],
            [
              '{preUpdateBackupTitle}',
              'Antes de cada versión nueva, en la misma carpeta que la semanal. Si allí no se puede guardar, Zelvano usa otra.',
            ],
          ],
        },
        {
          note: 'Si se pierde la carpeta de trabajo, solo sirven las copias que están fuera de ella: la semanal y su última copia completa.',
        },
        { heading: 'Copia diaria' },
        {
          text: 'En _{settings} › {settings.nav.speicher} › {autoBackupTitle}_ la activa o la desactiva y elige cuántas se conservan; al principio son {figure:backupDays}. **{autoBackupManualButton}** hace una en el momento.',
        },
        {
          text: '**{preUpdateBackupOpenFolder}** las muestra en el Explorador de archivos. Están en la carpeta de trabajo, en `_backups`.',
        },
        { heading: 'Copia semanal' },
        {
          text: 'Se activa en la misma pestaña, en **{weeklyBackupTitle}**. No necesita carpeta de trabajo, y se conservan las {figure:backupWeeks} más recientes. Una tableta guarda así solo los datos; las fotos las guarda un ordenador con la misma carpeta de trabajo.',
        },
        { heading: 'Copia antes de actualizar' },
        {
          text: '{new:4.26} En **{preUpdateBackupTitle}** elige adónde van esta copia y la semanal. No puede ser en la carpeta de trabajo. Si un servicio de nube ha desviado la carpeta habitual, allí hay un aviso. Si una copia se queda parada antes de actualizar, pulse **{preUpdateBackupSkipButton}**.',
        },
        {
          note: 'Las versiones nuevas se buscan en _{settings} › {settings.nav.support} › {updaterTitle}_.',
        },
        { heading: 'Solo los contactos' },
        {
          text: 'En _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_, **{customersBackupExportButton}** guarda todos los clientes como archivo en la carpeta de trabajo.',
        },
        {
          text: '**{customersBackupImportButton}** lee un archivo así. Zelvano pregunta entonces qué pasa con los clientes que ya están:',
        },
        {
          facts: [
            [
              '{customersBackupImportChoiceMerge}',
              'Se quedan todos y se añaden los nuevos. Si hay diferencias, vale el dato más reciente.',
            ],
            [
              '{customersBackupImportChoiceReplace}',
              'Elimina todos los clientes de este dispositivo y toma solo los del archivo. Por seguridad, escriba [{customersBackupImportReplaceConfirmPhrase}].',
            ],
          ],
        },
        {
          warning:
            'Las copias diarias están en la carpeta de trabajo. Si ella desaparece, ellas también. Por eso, deje activada la semanal.',
        },
        {
          tip: 'Así se pasa a un ordenador nuevo: haga una copia completa, lleve el archivo al otro ordenador y recupérela allí.',
        },
      ],
    },
    'settings-nas-cloud': {
      title: 'Poner la carpeta de trabajo en un NAS',
      search:
        'nas almacenamiento en red servidor unidad de red synology qnap synology drive elegir carpeta de trabajo cambiar carpeta mover segundo ordenador carpeta compartida nube cloud onedrive dropbox google drive icloud sincronización sincronizar marcadores de posición dónde están mis datos',
      content: [
        {
          text: 'En la carpeta de trabajo están todos los trabajos como archivos. En un NAS, un almacenamiento en la red, llegan a ella todos sus dispositivos.',
        },
        { heading: '¿Ordenador o NAS?' },
        {
          facts: [
            ['En este ordenador', 'Lo habitual, y lo correcto mientras solo tenga un dispositivo.'],
            ['En un NAS', 'Recomendado a partir de dos dispositivos y con muchas fotos.'],
          ],
        },
        { heading: 'Cómo se configura' },
        {
          steps: [
            'En el Explorador de archivos de Windows, conecte la carpeta del NAS como unidad de red, por ejemplo `\\\\NAS\\Zelvano` como unidad `Z:`.',
            'Elija esta unidad en _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ con **{verzeichnisAendern}**. Si todavía está vacía, Zelvano mueve allí sus archivos, si usted acepta.',
            'Elija la misma carpeta en el segundo dispositivo. Zelvano reconoce lo que hay en ella y ofrece usarlo. No se sobrescribe nada. Después ve en los dos los mismos trabajos.',
          ],
        },
        { heading: 'Con Synology Drive' },
        {
          text: 'El programa Synology Drive Client mantiene en cada ordenador con Windows una copia propia de la carpeta. Configure así su tarea:',
        },
        {
          facts: [
            ['Dirección', 'Sincronización en los dos sentidos.'],
            [
              'Archivos a petición',
              'Desactivado. Si no, aquí solo hay archivos vacíos que hacen de marcador: Zelvano se vuelve lento y no encuentra nada sin conexión con el NAS.',
            ],
            ['Comprobación de coherencia avanzada', 'Activada.'],
            ['Filtros', 'Ninguno para `.json`, `.jsonl`, `.b64` y `.pdf`, y sin límite de tamaño.'],
            [
              'Alcance',
              'La carpeta entera. No deje fuera nunca `_index` ni `_audit`: en ellas están los contactos, los números y el registro.',
            ],
          ],
        },
        {
          warning:
            'OneDrive, Dropbox, Google Drive e iCloud no son compatibles. Suben los archivos según sus propias reglas. Con ello se pierden trabajos o la sincronización no termina nunca.',
        },
        {
          note: 'Qué hay en la carpeta está en «{article:settings-photo-storage}». Cómo trabajan juntos los dispositivos está en «{article:data-devices}».',
        },
      ],
    },
    'settings-photo-storage': {
      title: 'Qué hay en la carpeta de trabajo',
      search:
        'carpeta de trabajo carpeta archivos explorador abrir sin el programa encontrar fotos dónde se guardan las fotos jpeg documentos facturas pdf carpeta del trabajo actualizar pregunta al guardar no preguntar más carpeta eliminada dañada reconstruir firma declaración de cesión confirmación del cliente',
      content: [
        {
          text: 'En la carpeta de trabajo hay carpetas y archivos normales. Los puede mirar en cualquier momento, también sin Zelvano.',
        },
        { heading: '«{autoSaveOverwriteTitle}»' },
        {
          text: '{new:4.26.40} Es lo que pregunta Zelvano cuando guarda un trabajo por segunda vez. Sus cambios ya están guardados. Solo se trata de la copia en la carpeta.',
        },
        {
          facts: [
            [
              '{autoSaveOverwriteConfirm}',
              'Sustituye los archivos. Las fotos y los documentos que ha quitado del trabajo desaparecen también de la carpeta.',
            ],
            [
              '{autoSaveOverwriteCancel}',
              'Deja la versión antigua. Los adjuntos nuevos se añaden de todos modos, y la próxima vez que guarde se le vuelve a preguntar.',
            ],
          ],
        },
        {
          tip: 'En la misma ventana puede marcar que Zelvano no pregunte más y actualice siempre la carpeta. La pregunta se vuelve a activar en _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ con **{autoSaveShowOverwriteDialog}**.',
        },
        { heading: 'Fotos y documentos' },
        {
          text: 'En cuanto tiene una carpeta de trabajo, las fotos están como archivos JPEG en la carpeta de su trabajo. Zelvano solo recuerda la leyenda, el giro y el orden.',
        },
        {
          facts: [
            ['`Fotos`', 'Las fotos, en la carpeta de cada trabajo.'],
            ['`Dokumente`', 'Los PDF y otros archivos adjuntos, también en cada trabajo.'],
            ['`Rechnungen`', 'Todas las facturas de un año, junto a las carpetas de los clientes.'],
          ],
        },
        { heading: 'Reconstruir la carpeta' },
        {
          text: 'Si la carpeta se ha eliminado o está dañada, pulse **{vaultRebuildButton}** en **{autoSaveTitle}**. Zelvano vuelve a escribir en ella todo lo que tiene en este dispositivo, también las fotos que aún no estaban en la carpeta. Las fotos que solo estaban en la carpeta antigua están en la copia semanal.',
        },
        {
          text: 'Puede tardar unos minutos; ve por dónde va. No puede hacer daño, tampoco la segunda vez.',
        },
        { heading: 'Cuánto espacio está ocupado' },
        {
          text: 'Lo muestra **{storageUsageTitle}**, en la misma pestaña. Qué puede hacer si queda poco está en «{article:data-reset}».',
        },
        { heading: 'Papeles firmados' },
        {
          text: 'La declaración de cesión y la confirmación del cliente van, al guardar, como PDF a la carpeta del trabajo. Zelvano no las cambia nunca más.',
        },
        {
          tip: '¿Busca un trabajo a mano? Abra el año y después la empresa. La carpeta del trabajo lleva el número, el vehículo y la matrícula: `2026/Muster AG/ARB-012 VW Golf - ZH 12345`.',
        },
      ],
    },
    'data-devices': {
      title: 'Trabajar con varios dispositivos',
      search:
        'varios dispositivos dos ordenadores segundo dispositivo añadir dispositivo añadir otro ordenador conectar tableta móvil oficina taller sincronización sincronizado sincronizar ya no sincroniza no se sincroniza faltan cambios no llegan a la vez conflicto número de factura duplicado repetido dispositivo principal tomar ajustes verde amarillo gris deshacer',
      content: [
        {
          text: 'Elija en todos los dispositivos la misma carpeta de trabajo. Así tienen todos los mismos trabajos, facturas y clientes.',
        },
        { heading: 'Añadir un dispositivo' },
        {
          steps: [
            'En el dispositivo nuevo, abra _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ y pulse **{autoSavePickDirectory}**.',
            'Elija la carpeta de trabajo del primer dispositivo. Los dos deben poder acceder a ella: «{article:settings-nas-cloud}».',
            'Pulse **{workFolderAdoptConfirm}**. Después tiene sus trabajos también en este dispositivo.',
          ],
        },
        {
          note: 'Para una tableta Android, consulte la ayuda en la propia tableta: «{article:settings-cloud-sync-android}».',
        },
        { heading: 'Al abrir el programa' },
        {
          text: 'Zelvano lee lo que han escrito los demás, con fotos y PDF. Si dos dispositivos han cambiado el mismo trabajo, se conservan los dos cambios. Si afectan al mismo dato, vale el más reciente, y el anterior queda en el {historie}.',
        },
        {
          text: 'Un mensaje dice cuánto ha llegado. Se queda diez segundos. En **{peerUpdateMoreInfo}** ve cada cambio y lo deshace con **{vaultScanUndo}**.',
        },
        { heading: 'Mientras trabaja' },
        {
          text: '**{autoRefreshSharedFolderLabel}** trae cada 30 segundos lo que es nuevo. La opción está en _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ y viene activada. Desactívela si trabaja solo o si quiere ahorrar datos fuera del taller.',
        },
        { heading: 'Quién está trabajando' },
        {
          text: '{new:4.27} En la misma pestaña, **{deviceSectionTitle}** muestra los demás dispositivos. {green:Verde}: activo en los últimos {figure:activeMinutes} minutos. Amarillo: lleva más tiempo callado, pero se ha visto hoy. Gris: hace más que no aparece.',
        },
        {
          text: 'Si un dispositivo está en amarillo aunque alguien trabaje en él, seguramente se ha parado su sincronización, por ejemplo Synology Drive. Emita entonces las facturas solo en un dispositivo. Si no, un número puede salir dos veces.',
        },
        { heading: 'Si los dos han cambiado lo mismo' },
        {
          text: 'La ventana **{vaultConflictTitle}** muestra las dos versiones una al lado de otra. Pulse la que debe valer. Con **{vaultConflictClose}**, Zelvano vuelve a preguntar la próxima vez que se abra.',
        },
        { heading: 'El dispositivo principal' },
        {
          text: 'Un dispositivo gestiona los ajustes comunes. Es el primero que usó la carpeta de trabajo. A todos los demás, Zelvano les pregunta una vez si toman estos ajustes.',
        },
        {
          text: '{new:4.27} Tres cosas las puede cambiar en cualquier dispositivo, y valen después en todos: qué tablas de tarifas ofrece, qué formas de calcular los daños de aparcamiento ofrece y el orden de las piezas.',
        },
        {
          text: 'Si quiere que los ajustes los gestione otro dispositivo, pulse en él **{primaryDeviceClaimButton}**, en **{deviceSectionTitle}**.',
        },
        {
          facts: [
            [
              'Igual en todos',
              'Logotipo, banco y sección de pago QR, plantillas de correo, idioma de los documentos, servidor de correo sin contraseña y el escáner de vehículos.',
            ],
            ['Se unen', 'Los contactos: lo que añade uno lo reciben todos.'],
            ['Solo en el dispositivo', 'Las contraseñas del correo y las listas de técnicos.'],
          ],
        },
        { heading: 'Una carpeta en la que ya hay algo' },
        {
          text: 'Si elige una carpeta con datos, Zelvano pregunta si la usa. No escribe nada encima. Si el dispositivo ya tiene una carpeta de trabajo propia con trabajos, tendría que renunciar a ellos. Haga antes una copia completa.',
        },
        {
          tip: 'Hay menos preguntas si en un trabajo solo trabaja un dispositivo a la vez.',
        },
      ],
    },
    'data-device-gone': {
      title: 'Dispositivo robado, o alguien deja la empresa',
      search:
        'nuevo portátil robado robo perdido dispositivo portátil teléfono móvil tableta policía empleado trabajador se va deja la empresa dimisión despedido último día cambiar contraseña bloquear acceso dispositivo viejo regalar vender dispositivo principal perdido',
      content: [
        {
          text: 'En el dispositivo hay clientes, precios y fotos. Siga los pasos en su orden; los demás dispositivos siguen trabajando.',
        },
        { heading: 'Han robado o se ha perdido un dispositivo' },
        {
          steps: [
            'Abra en otro dispositivo _{settings} › {settings.nav.speicher} › {deviceSectionTitle}_. Si el perdido gestionaba los ajustes, pulse **{primaryDeviceClaimButton}**. Lo que usted nunca ha escrito aquí viene de la carpeta de trabajo.',
            'Cambie la contraseña del servidor o del servicio en la nube donde está la carpeta de trabajo. Desde entonces el dispositivo perdido ya no recibe datos nuevos.',
            'Cambie la contraseña de su buzón de correo y escriba la nueva en _{settings} › {settings.nav.email}_.',
          ],
        },
        { heading: 'Alguien deja la empresa' },
        {
          steps: [
            'Vacíe su dispositivo mientras lo tenga: abajo del todo en _{settings} › {settings.nav.speicher}_ con **{resetDataTitle}**. Marque **{resetDataAlsoEraseBackups}**, pero no la carpeta de trabajo: la necesitan los demás.',
            'Elimine también las copias completas que queden en las descargas, y vacíe la papelera.',
            'Cambie las contraseñas del servidor y del buzón que esa persona conocía.',
          ],
        },
        {
          note: 'Un dispositivo nuevo se conecta como en «{article:data-devices}». «{article:data-reset}» lo explica todo sobre **{resetDataTitle}**.',
        },
      ],
    },
    'data-export': {
      title: 'Datos para la contabilidad y los impuestos',
      search:
        'contabilidad contable gestor gestoría asesor fiscal asesoría hacienda exportar exportación excel csv datev lote de asientos centro de exportación cobros pendientes quién me debe dinero lista de facturas declaración de iva liquidación de iva trimestre trimestral declaración de la renta cierre del año cuenta de ingresos cuenta de clientes 8400 1400 n.º de asesor n.º de cliente',
      content: [
        {
          text: 'El **{exportCenter}** hace con sus facturas tablas que su gestor o asesor fiscal puede usar directamente.',
        },
        { text: 'Se abre en _{settings} › {settings.nav.finanzen} › {exportCenter}_.' },
        { heading: 'El formato' },
        {
          facts: [
            ['{exportFormatExcel}', 'Con formato y sumas, para leer e imprimir.'],
            [
              '{exportFormatCsv}',
              'Para otros programas. Las columnas van separadas por punto y coma; al importarlo, elija UTF-8 (con BOM).',
            ],
          ],
        },
        { heading: 'Qué recibe' },
        {
          text: 'Cada listado tiene su propio botón **{exportButton}**. Las columnas llaman al impuesto como se llama en su país.',
        },
        {
          facts: [
            [
              '{exportOpenDebtorsYear}',
              'Lo que los clientes le debían el 31 de diciembre del año pasado. No hace falta poner fecha.',
            ],
            ['{exportOpenDebtorsCustom}', 'Lo mismo para un periodo que elige usted.'],
            [
              '{exportAllInvoices}',
              'Todas las facturas; las notas de crédito, con signo menos. Una factura anulada se queda en su día; el día de la anulación, una segunda línea la vuelve a restar. Cada moneda tiene su propio total.',
            ],
            [
              'Impuesto',
              'Los ingresos con y sin impuesto, el impuesto que debe pagar y una hoja por tipo de impuesto. Solo en Suiza, Alemania y Austria.',
            ],
          ],
        },
        { heading: 'El periodo' },
        {
          text: '**{exportFrom}** y **{exportTo}** valen para todo lo que está debajo. Si en ese tiempo no hay nada, Zelvano dice «{exportNoData}» y no crea ningún archivo.',
        },
        { heading: 'DATEV, solo en Alemania' },
        {
          text: 'El lote de asientos para DATEV se guarda en _{settings} › {settings.nav.finanzen} › {datevExport}_ con **{datevExportButton}**. Lleva cuatro datos:',
        },
        {
          facts: [
            ['{datevBeraterNr}', 'El número de su asesor fiscal en DATEV.'],
            ['{datevMandantenNr}', 'El número que tiene usted con él.'],
            ['{datevKontoErloes}', 'Casi siempre 8400.'],
            ['{datevKontoForderungen}', 'Casi siempre 1400.'],
          ],
        },
        {
          text: 'Contiene las facturas enviadas, pagadas y reclamadas, las notas de crédito y los recibos, pero no los borradores. Cada año tiene su propio archivo. Uno nuevo sustituye a los anteriores del mismo año.',
        },
        {
          warning:
            'Pregunte antes las cuentas a su asesor fiscal. Si no son correctas, tiene que cambiar cada asiento a mano.',
        },
        {
          tip: 'Para los impuestos, use el listado del impuesto; para el cierre del año, **{exportOpenDebtorsYear}**.',
        },
      ],
    },
    'data-reset': {
      title: 'Liberar espacio y eliminar todos los datos',
      search:
        'memoria llena almacenamiento lleno disco lleno espacio poco espacio liberar espacio limpiar eliminar pdf antiguos histórico de pdf instantáneas conservación plazo de conservación 10 años fotos huérfanas calidad de las fotos eliminar todos los datos borrar todo restablecer valores de fábrica empezar de cero quitar datos de demostración vender el ordenador regalar ordenador delete all data',
      content: [
        {
          text: 'En _{settings} › {settings.nav.speicher}_ ve lo lleno que está el almacenamiento y hace limpieza. Abajo del todo lo elimina todo.',
        },
        { heading: 'Si queda poco espacio' },
        {
          text: '**{storageUsageTitle}** muestra cuánto está ocupado y cuánto de ello son fotos que aún no están en la carpeta de trabajo.',
        },
        {
          facts: [
            [
              'Desde el {figure:storageFilling}',
              'Un aviso amarillo le aconseja archivar trabajos antiguos.',
            ],
            [
              'Desde el {figure:storageFull}',
              'Un aviso rojo dice qué hacer: si todavía no tiene carpeta de trabajo, elija una. Si ya la tiene, archive trabajos antiguos o haga una copia de ellos.',
            ],
          ],
        },
        {
          text: 'Las fotos más pequeñas ocupan menos: **{storageManagePhotoQualityLink}** le lleva al ajuste. Las fotos cuyo informe ya no existe las cuenta el **{diagnoseTitle}**, en la pestaña {settings.nav.support}.',
        },
        { heading: '{pdfArchiv}' },
        {
          text: 'Zelvano conserva cada PDF exactamente como lo recibió su cliente. El histórico dice cuántos hay, cuánto ocupan y cuál es el más antiguo. La ley exige conservar estos papeles 10 años. Los PDF de la carpeta `Rechnungen` no los sustituyen: se crean de nuevo con cada cambio.',
        },
        { heading: 'Eliminar PDF antiguos' },
        {
          text: 'Si no basta el espacio en la carpeta de trabajo, quite del histórico los archivos más antiguos.',
        },
        {
          text: 'La entrada y la suma de comprobación se quedan siempre. El PDF en sí desaparece.',
        },
        {
          facts: [
            [
              '{snapshotRetentionLabel}',
              'Viene desactivado: no se elimina nada. Si elige 12 o 24 meses, 5 o 10 años, Zelvano elimina cada semana lo que es más antiguo. Aclare antes cuánto tiempo tiene que conservar los PDF.',
            ],
            [
              '{snapshotSweepButton}',
              'Elimina en el momento y dice cuánto espacio ha quedado libre. Mientras arriba no haya nada elegido, solo afecta a archivos de más de 10 años.',
            ],
            ['Varios dispositivos', 'Cada uno limpia la carpeta común cuando le toca.'],
          ],
        },
        { heading: '{resetDataTitle}' },
        {
          text: 'Con esto vuelve a empezar de cero, por ejemplo antes de dar el ordenador a otra persona.',
        },
        {
          steps: [
            'Abra **{resetDataTitle}**, abajo del todo en la pestaña. Si también deben desaparecer los archivos, marque **{resetDataAlsoEraseFolder}**, y para las copias que están fuera de ella **{resetDataAlsoEraseBackups}**; al principio no hay nada marcado.',
            'Escriba a mano [{figure:resetPhrase}]. Solo entonces se puede pulsar **{resetDataButton}**. Después, Zelvano empieza vacío.',
          ],
        },
        {
          facts: [
            [
              '{resetDataWhatLabel}',
              'Todos los documentos y contactos, los ajustes, el historial, el registro entero y los datos de las fotos.',
            ],
            [
              '{resetDataKeptLabel}',
              'Los archivos de la carpeta de trabajo, salvo que haya marcado la casilla.',
            ],
          ],
        },
        {
          warning: 'Haga antes una copia completa. Lo que se elimina no lo recupera nadie.',
        },
        {
          warning:
            'Si la carpeta de trabajo está en un NAS y marca la casilla, también pierden sus datos todos los demás dispositivos, en cuanto se sincronicen la próxima vez.',
        },
      ],
    },
  },
})
