/*
 * Holds the Spanish help for work shared between two companies, told from both sides: the one that
 * hands out a job and the one that carries it out. The articles follow a job from assignment
 * through the returned report to payment, then cover encryption, passing a report on and
 * corrections. As data, they go through translateSection in a single call, typed against the
 * German section by an import that is erased at compile time. Who is addressed as usted changes
 * between articles, and in the correction article even between headings, so a sentence moved
 * elsewhere can end up instructing the wrong company.
 */
import { translateSection } from '../articleTexts'
import type { subcontractor as german } from '../de/subcontractor'

/**
 * Two article ids are also link targets: sub-vonsub-vergutung points to sub-correction, and
 * sub-billing points back to sub-vonsub-vergutung, so those keys must change together with their
 * links. Some prose relies on position: in sub-sub, "los dos últimos pasos" means sending the
 * report and sending the invoice, so a step appended after them would make the sentence false. The
 * figures in sub-billing belong together: ten AW are one hour, so 25 AW are paid as 2.5 hours, and
 * a customer discount of 25 % leaves 100 − 25 = 75 % as the matching material share. An empty
 * share field is described as 100 %, not zero.
 */
export const subcontractor = translateSection<typeof german>()({
  title: 'Subcontratistas',
  articles: {
    'sub-auftraggeber': {
      title: 'Dar un trabajo a un subcontratista',
      search:
        'subcontratista sub subcontratar dar trabajo asignar pasar trabajo empresa externa socio autónomo archivo del trabajo zvx enviar cita remuneración material de consumo preparación contacto con el cliente permisos editar informe encargo sin informe solo cliente contabilidad marca contabilizado respuesta importar demasiado trabajo buscar ayuda película vídeo',
      content: [
        {
          text: 'Asigne el informe a un subcontratista y envíele el archivo del trabajo. El cliente y la factura siguen siendo de usted.',
        },
        {
          warning:
            'Esta función viene desactivada. Active la **{subcontractorEnabledLabel}** en _{settings} › {settings.nav.team}_ y añada al subcontratista en {addressBook}. Hasta entonces, falta todo lo que se explica aquí.',
        },
        {
          steps: [
            'Abra el informe de trabajo y elija la empresa más abajo, en **{assignSubcontractor}**.',
            'Compruebe lo que recibe. La propuesta para granizo y para aparcamiento viene de su contacto; un clic en la línea azul de al lado la cambia para este trabajo. Después, pulse **{assignButton}**.',
            'Pulse **{subSendShort}**: recibe el archivo por correo. Para descargarlo, vaya a **{subManage}**, apartado **{subExportFileSection}**. El informe recibe un número propio como {figure:subReportNumber} y está desde ahora en la pestaña **{subArbeit}**.',
            'Cuando llegue su respuesta, abra el archivo arriba en la ventana con {icon:importDocument} **{subJobImportShort}**. Su informe muestra entonces el trabajo del subcontratista, y solo falta pagarle.',
          ],
        },
        { text: 'Todo el proceso se ve en un {link:video:vídeo corto}.' },
        { heading: 'Qué fija para cada trabajo' },
        {
          text: 'Estos datos están detrás de la línea azul al asignar y, después, en **{subEditTerms}**.',
        },
        {
          facts: [
            ['{subAppointmentLabel}', 'Va en el correo al subcontratista.'],
            [
              '{subInclConsumables}',
              'Desmárquelo si el material lo pone usted. Si cobra por horas, con las tablas suizas el material se suma a la mano de obra. Con los cálculos para Alemania y Austria no va incluido.',
            ],
            ['{subInclVorbereitung}', 'Desmárquelo si prepara usted mismo el coche.'],
            [
              '{subPermNoCustomerContact}',
              'Entonces no le envía nada al cliente. Le informa usted.',
            ],
            [
              '{delegationAttachTitle}',
              'Solo en un encargo sin informe, vea más abajo. Si el informe posterior tiene descuento, el cliente recibe su versión, la del seguro o las dos. La propuesta viene del contacto del cliente. {new:4.27}',
            ],
            [
              '{subCanEditRapport}',
              'Si no, solo puede ver el informe y avisar de que ha terminado.',
            ],
            [
              '{subCanCreateRapports}',
              'También puede hacer informes para usted sin recibir un archivo.',
            ],
          ],
        },
        {
          warning:
            'Puede hacer informes nuevos mientras lo permita el último archivo enviado. Un archivo nuevo sin este permiso se lo quita. Para todos los permisos, **{hasZelvano}** tiene que estar marcado en su contacto. Quien no usa Zelvano solo recibe PDF.',
        },
        { heading: 'Pasar un cliente sin informe' },
        {
          text: 'Si nadie ha visto todavía el coche, pulse **{subNewCustomerAction}** en la pestaña **{subArbeit}**. Solo envía el cliente y la remuneración; el subcontratista anota los daños sobre el terreno. Hasta que llega su informe, el trabajo está en el {dashboard}, en **{subOpenDelegationsTitle}**. Después lleva el distintivo {mark:subOpen}. {new:4.27}',
        },
        { heading: 'Marcar trabajos para su contabilidad' },
        {
          text: 'Si lleva la contabilidad en otro sitio, active **{subBookedMarkerSettingLabel}** en _{settings} › {settings.nav.team}_ y póngale un nombre. Después la pone en la pestaña **{subArbeit}**, en el menú {icon:menu} del trabajo, y el filtro la encuentra. Es solo para usted: no la recibe nadie, y el estado, la factura y la liquidación no cambian.',
        },
      ],
    },
    'sub-vonsub-vergutung': {
      title: 'Comprobar lo que recibe un subcontratista por su informe',
      search:
        'comprobar remuneración el subcontratista cobra demasiado importe no cuadra condiciones importe fijo ajustar diferencia enviar condiciones nuevas cambiar tarifa base de remuneración recalcular recortado recorte informe del sub',
      content: [
        {
          text: 'En la pestaña **{subArbeit}**, pulse el distintivo {mark:subOpen} del informe. La ventana muestra el importe y de dónde sale.',
        },
        {
          text: 'Allí están, en palabras, las condiciones acordadas; si es un importe fijo, con su cuantía. Un importe fijo no cambia, sean cuales sean los AW, el neto y el descuento. {new:4.27}',
        },
        { heading: 'Pagar distinto solo este informe' },
        {
          text: 'Pulse **{vonSubOverrideEdit}**. Solo vale en su empresa: el subcontratista sigue calculando con sus condiciones. Por eso la ventana muestra los dos importes y la diferencia. Si el informe ya está pagado, no se puede ajustar nada.',
        },
        {
          warning:
            'Una factura que el subcontratista ya ha hecho se queda con el importe anterior. Acuerde el ajuste con él antes de pagar.',
        },
        { heading: 'Condiciones nuevas para el futuro' },
        {
          text: 'Cambie la remuneración en su ficha, en {addressBook}, y guarde. Ábrala después con {icon:preview} y pulse **{subSendTermsAction}**. Vale a partir de su próximo informe. Los informes que ya existen y los trabajos abiertos conservan la anterior.',
        },
        { heading: 'Después de recortar un informe' },
        {
          text: 'Al guardar, Zelvano adapta la remuneración. Si en un informe antiguo no es correcta, pulse **{vonSubRefreshExtras}** en la ventana **{subcontractors}**. Lo que está pagado no cambia.',
        },
        {
          tip: 'Envíe una corrección después de cada cambio: «{article:sub-correction}». Si ha llegado, solo lo dice el próximo archivo del subcontratista.',
        },
      ],
    },
    'sub-sub': {
      title: 'Hacer un trabajo para un contratante',
      search:
        'contratante recibir trabajo trabajo recibido archivo zvx abrir importar doble clic trabajar como subcontratista avisar terminado aviso de finalización enviar informe al cliente factura al contratante diferencia explicar cambio nota varias empresas empresa equivocada contratante duplicado unir',
      content: [
        {
          text: 'Abra el archivo que le envía el contratante. De él sale un trabajo completo. Termina en `.zvx` y suele llegar por correo.',
        },
        {
          steps: [
            'Pulse arriba en la ventana {icon:importDocument} **{subJobImportShort}** y elija el archivo. En Windows basta con un doble clic en él, o arrástrelo a la ventana. Después, pulse **{subJobImportConfirm}**.',
            'Edite el trabajo, si el contratante lo permite.',
            'Pulse en la fila {icon:partner} **{subAuftragModalTitle}** y después **{subSendRapportToCustomer}**. El impuesto y la moneda son los del contratante.',
            'Pulse **{subSendInvoiceNoDeviation}**. Con eso queda avisado también que ha terminado, y el paso lleva una marca.',
          ],
        },
        {
          note: 'Si no ve **{subJobImportShort}**, pulse {icon:backup} y elija **{jobTransferImportMenu}**. Abre los mismos archivos.',
        },
        {
          text: 'Los dos últimos pasos no dependen uno del otro. Lo que está hecho lleva una marca y la hora.',
        },
        {
          text: 'Si ha cambiado algo en el informe, Zelvano le pregunta brevemente antes de responder qué es distinto. El botón se llama entonces **{subSendDeviationAndInvoice}**. Si cambia un informe después de la factura, **{subReplaceInvoiceAndSend}** pone una nueva en su lugar.',
        },
        {
          text: 'Si lleva varias empresas en un ordenador, la ventana ofrece abrir el archivo en otra. Casi siempre es de allí cuando no se puede descifrar o falta el trabajo al que pertenece.',
        },
        {
          tip: 'Zelvano reconoce al contratante en cada archivo, también si cambia de dirección. Si aun así está dos veces en {addressBook}, allí aparece un aviso para unir las dos entradas.',
        },
      ],
    },
    'sub-konditionen': {
      title: 'Qué remuneración vale para su próximo informe',
      search:
        'condiciones actualización remuneración cambiada condiciones nuevas del contratante el contratante paga menos trabajos recibidos trabajo sin informe encargo recibido trabajo abierto quitar cruz tarifa equivocada condiciones antiguas zvx',
      content: [
        {
          text: 'Para su próximo informe valen las condiciones habituales que el contratante ha enviado por último, salvo que un trabajo abierto suyo diga otra cosa. Lo que acuerda para un solo coche vale solo para ese.',
        },
        {
          text: 'Las condiciones nuevas llegan como archivo sin trabajo. Ábralo como cualquier otro y pulse **{subTermsUpdateImportConfirm}**. Solo valen para informes nuevos. {new:4.27}',
        },
        { heading: 'Trabajos que llegan sin informe' },
        {
          text: 'Están con sus condiciones en el {dashboard}, en **{subReceivedDelegationsTitle}**. Desde allí empieza directamente el informe de granizo o de aparcamiento. Mientras un informe nuevo no tenga cliente, la remuneración la decide el trabajo abierto más antiguo. Después cuenta el trabajo de ese cliente.',
        },
        {
          warning:
            'Quite con la cruz cualquier trabajo que se haya cancelado o que no vaya a hacer. Si no, sigue decidiendo la remuneración, aunque haya condiciones nuevas desde hace tiempo.',
        },
      ],
    },
    'sub-originated': {
      title: 'Hacer usted mismo un informe para un contratante',
      search:
        'en nombre del contratante crear informe informe nuevo para contratante sin archivo informe sub número sub- prefijo tarifas del contratante aparcamiento porcentaje importe acordado sin remuneración no puedo hacer la factura ocultar clientes del contratante unir neto bruto qué informe recibe el cliente zvx',
      content: [
        {
          text: 'Elija al contratante en un trabajo nuevo, y Zelvano calcula con su país, su tipo impositivo y sus tarifas. No necesita ningún archivo suyo.',
        },
        {
          warning:
            'Solo se puede si él lo permite: con **{subCanCreateRapports}** o con un trabajo sin informe. Si no, aparece en gris en la lista. Pídale entonces un archivo nuevo con este permiso.',
        },
        {
          steps: [
            'Empiece un trabajo nuevo y elija la empresa a la izquierda, en **{auftraggeber}**. Si Zelvano no conoce todavía sus tarifas, escríbalas; se hace una sola vez.',
            'Anote el cliente y los daños, y guarde. El informe recibe un número como {figure:subReportNumber}: un prefijo para ustedes dos y un número correlativo.',
            'Pase el informe a **{statusErledigt}** cuando el trabajo esté hecho.',
            'Pulse en la fila {icon:partner} **{subAuftragModalTitle}** y después **{subSendOriginatedRapportAndInvoice}**. La factura sale con el archivo del informe, y la fila muestra {mark:billed}.',
          ],
        },
        {
          text: 'En los daños de aparcamiento puede elegir **{parkModePauschalpreis}** o **{parkModeEinzelpreise}**. La remuneración la fija el contratante aparte; lo habitual es el {figure:parkingShare}.',
        },
        {
          warning:
            'Si de sus condiciones no sale ningún importe, la ventana pide el **{subAgreedAmount}**. Sin él no hay factura. Ponga solo lo que haya acordado con él. {new:4.26.40}',
        },
        {
          tip: 'Su factura va al contratante. Con el cliente, las cuentas las hace él.',
        },
        { heading: 'Clientes del contratante' },
        {
          text: 'Abra su ficha en {addressBook} con {icon:preview}: allí están los clientes que le ha enviado. Los puede editar {icon:edit}. **{aufCustHide}** quita a uno de la lista hasta que el contratante lo vuelva a enviar. Los duplicados se unen de forma definitiva. {new:4.27}',
        },
        { heading: 'Qué informe recibe el cliente' },
        {
          text: 'Si un informe tiene descuento, hay dos versiones: neta para el cliente y bruta para el seguro. En **{subAttachSectionTitle}**, en la ficha del cliente, fija cuál recibe por correo. {new:4.27}',
        },
      ],
    },
    'sub-billing': {
      title: 'De dónde sale la remuneración y cómo se paga',
      search:
        'modelo de remuneración tarifa tarifa por hora aw porcentaje parte importe fijo material de consumo parte preparación excluir liquidación pagar al subcontratista marcar como pagado deshacer pago material desmontaje/montaje suplementos detalles factura sub descuento 25 % 75 %',
      content: [
        {
          text: 'Hay tres formas de pagar a un subcontratista. Se elige en su contacto y, si hace falta, se cambia para un trabajo concreto.',
        },
        {
          facts: [
            [
              '{subPayModelAwRate}',
              'Una tarifa por hora para los AW realizados; diez AW son una hora. El material de consumo y los suplementos fijos se suman.',
            ],
            [
              '{subPayModelPercentage}',
              'Una parte del neto después del descuento, sin impuesto. Mientras escribe, ve lo que recibe cada uno.',
            ],
            ['{subPayModelFixed}', 'Una cantidad fija por el trabajo.'],
          ],
        },
        { heading: 'Granizo y aparcamiento por separado' },
        {
          text: 'Cada contacto tiene una **{subHagelPaymentModel}** y una **{subParkPaymentModel}**. Los trabajos con las dos cosas siguen la del granizo.',
        },
        { heading: 'Excluir el material de consumo y la preparación' },
        {
          text: 'Si pone usted el material o prepara usted mismo el coche, desmárquelo. El importe baja, y la factura y la liquidación lo indican. Con un importe fijo no cambia nada. Una vez enviado un trabajo, sus condiciones son fijas; otras valen a partir del siguiente.',
        },
        { heading: 'Pagar solo una parte del material' },
        {
          text: 'Con **{subPayModelAwRate}**, fije en **{subConsumablesShareLabel}** cuánto recibe el subcontratista del material de consumo. Si el cliente paga con un 25 % de descuento, lo justo es un 75 %. Un campo vacío significa 100 %. El campo está en el contacto, en la asignación, en el encargo sin informe y en **{vonSubOverrideEdit}**.',
        },
        {
          warning:
            'Esta parte solo cuenta si las dos empresas tienen la versión nueva. Una más antigua calcula con todo el material. Compare entonces el importe antes de pagar.',
        },
        { heading: 'La liquidación' },
        {
          text: 'Cuando el trabajo está terminado, la ventana del trabajo tiene el documento **{subBillingDocument}**. Lleva fecha, vehículo, número de informe, cálculo e importe. Con **{subPayModelAwRate}** van por separado el desabollado, el material, el desmontaje/montaje y los suplementos. El subcontratista puede abrir la misma liquidación en su Zelvano. Con **{invoiceRowFiguresSubLabel}**, en _{settings} › {settings.nav.dokumente}_, el cálculo sale también en su factura.',
        },
        { heading: 'Pagar' },
        {
          text: 'El pago está primero en **{subPayOffen}**, después en **{subPayAbrechnungErstellt}** y al final en **{subPayBezahlt}**. **{subPayTeilbezahlt}** aparece cuando un informe da más después del pago; **{subMarkPaid}** salda el resto. Cada cambio queda en el **{historie}**. Tiene tres posibilidades:',
        },
        {
          facts: [
            [
              '{icon:mail} {subBillingDocument}',
              'Recibe la liquidación por correo. Su importe vale desde ese momento, aunque el trabajo cambie después.',
            ],
            ['{subMarkPaid}', 'Después de la transferencia. El importe queda fijo.'],
            ['{zuruecksetzen}', 'Deshace un pago que ha marcado por error.'],
          ],
        },
        {
          text: 'Un informe que ha hecho el propio subcontratista se paga en la ventana de ese informe: «{article:sub-vonsub-vergutung}».',
        },
      ],
    },
    'sub-encryption': {
      title: 'Cifrar los archivos de trabajo',
      search:
        'cifrado cifrar encriptar clave archivo de clave pdrkey zvx protección de datos seguro no se puede abrir el archivo clave incorrecta clave perdida cambio de ordenador reinstalar volver a enviar sin cifrar pendiente confirmado',
      content: [
        {
          text: 'No tiene que hacer nada: la clave se crea con el primer trabajo y viaja en su archivo. Al importarlo, el subcontratista la recibe sin escribir nada. A partir de ahí, todos los archivos van cifrados en los dos sentidos.',
        },
        { heading: 'Entregar la clave como archivo' },
        {
          text: 'En {addressBook}, abra la ficha en _{subcontractors}_ para editarla y pulse **{subKeyExport}**. El subcontratista importa el archivo en la ficha de usted, en _{auftraggeber}_, con **{subKeyImport}**.',
        },
        {
          note: 'Esa ficha solo la tiene después de importar el primer trabajo.',
        },
        { heading: 'Si se ha perdido la clave' },
        {
          text: 'Si el subcontratista tiene un ordenador nuevo, abra en uno de sus trabajos {icon:partner} **{subcontractors}** y, allí, **{subEncryptionKey}**. Con **{subKeyRetransmit}**, la clave vuelve a ir en el próximo archivo de trabajo. {new:4.27}',
        },
        {
          tip: 'El contacto dice cómo está: **{subKeyStatusNone}**, **{subKeyStatusPending}** o **{subKeyStatusConfirmed}**. Solo con el último es seguro que tiene la clave.',
        },
      ],
    },
    'sub-forward': {
      title: 'Pasar un informe a otro subcontratista',
      search:
        'reasignar reasignación pasar a otro subcontratista otro sub no tengo tiempo enfermo sobrecargado dejar trabajo ceder informe tercera empresa reasignado archivado deshacer reasignación avisar al contratante',
      content: [
        {
          text: 'Si no puede hacer el trabajo usted mismo, pase su informe con las fotos a otro. La otra empresa hace el trabajo y le cobra directamente al contratante.',
        },
        {
          text: 'Se puede con los informes que usted mismo ha hecho para un contratante. No se puede con los que él le ha asignado, los que ya están facturados ni los que le ha pasado otra persona.',
        },
        {
          steps: [
            'Pulse en la fila {icon:partner} **{subAuftragModalTitle}** y, abajo, {icon:handOn} **{subForwardOpenBtn}**.',
            'Elija la empresa entre sus contactos o escriba la empresa y el correo. Con **{subForwardSaveContact}** queda guardada, con su clave, para la próxima vez.',
            'Marque **{subForwardNotifyAuftraggeber}** si el contratante lo debe saber. Se abre entonces un segundo correo para él.',
            'Pulse **{subForwardSendBtn}** o **{subForwardDownloadBtn}**. Su informe queda archivado y lleva el distintivo {mark:forwarded}.',
          ],
        },
        {
          text: 'Si cambia de idea, hágalo visible con **{archiviertAnzeigen}**, en el menú {icon:menu} de encima de la lista. Pulse el distintivo y después **{subForwardRevokeBtn}**. Dígaselo también a la otra empresa, porque el archivo lo sigue teniendo.',
        },
        {
          text: 'En la otra empresa, el informe conserva su número. Valen las condiciones que ella tenga con el contratante. Si todavía no tiene, Zelvano le pregunta una vez por la parte acordada.',
        },
        {
          warning:
            'Su clave con el contratante no se envía. Por eso, los archivos entre ellos dos van al principio sin cifrar, hasta que el contratante le envíe a la nueva empresa un trabajo propio.',
        },
      ],
    },
    'sub-correction': {
      title: 'Corregir un informe del subcontratista',
      search:
        'corrección corregir informe del sub mal error en el informe modificado enviar corrección archivo de corrección importar corrección el contratante ha cambiado factura sustitutiva factura actualizada anulación importe cambiado',
      content: [
        {
          text: 'Cambie el informe y envíele después la corrección al subcontratista. Así, las dos empresas vuelven a tener las mismas cifras.',
        },
        { heading: 'Como contratante' },
        {
          steps: [
            'Después de guardar, pulse {mark:correctionDue} en la fila. El distintivo se lo recuerda mientras el subcontratista tenga la versión antigua.',
            'Pulse en la ventana **{subCorrectionSendBtn}** o descargue el **{subCorrectionDownloadBtn}**. El distintivo desaparece.',
          ],
        },
        { heading: 'Como subcontratista' },
        {
          text: 'Abra el archivo como un trabajo nuevo. Ve qué informe cambia y qué pasa con su factura. Los cambios solo se aplican con **{subCorrectionImportConfirm}**.',
        },
        {
          text: 'Si el informe ya está facturado y su importe cambia, el botón se llama **{subCorrectionImportInvoiceConfirm}**. Zelvano anula la factura antigua, crea la nueva y propone el correo al contratante.',
        },
        {
          warning:
            'Zelvano no toca las facturas pagadas ni las anuladas. Dice la diferencia, y la compensa usted.',
        },
        {
          warning:
            'Si ha cambiado el informe desde el último envío, la corrección sustituye sus cambios. La ventana avisa. Aclare antes con el contratante qué debe valer.',
        },
      ],
    },
  },
})
