import {
  Archive,
  Copy,
  EllipsisVertical,
  FileText,
  Pencil,
  Save,
  Search,
  Send,
  Trash2,
} from 'lucide-react'
import { useState } from 'react'
import { Badge, type Tone } from '../Badge'
import { Button } from '../Button'
import { Card } from '../Card'
import { IconButton } from '../IconButton'
import { Kbd } from '../Kbd'
import { Menu } from '../Menu'
import { Spinner } from '../Spinner'
import { showToast } from '../toasts'
import { Row, Samples } from './Samples'

const VARIANTS = ['primary', 'secondary', 'ghost', 'danger'] as const

const TONES: Tone[] = [
  'slate',
  'red',
  'orange',
  'amber',
  'yellow',
  'lime',
  'green',
  'teal',
  'sky',
  'blue',
  'indigo',
  'violet',
  'fuchsia',
  'rose',
]

export function ButtonSamples() {
  return (
    <Samples>
      {(['sm', 'md', 'lg'] as const).map((size) => (
        <Card key={size} title={`Grösse ${size}`}>
          <div className="grid gap-3">
            {VARIANTS.map((variant) => (
              <Row key={variant}>
                <Button variant={variant} size={size}>
                  Speichern
                </Button>
                <Button variant={variant} size={size} icon={Save}>
                  Speichern
                </Button>
                <Button variant={variant} size={size} icon={Save} busy>
                  Speichern
                </Button>
                <Button variant={variant} size={size} disabled>
                  Speichern
                </Button>
              </Row>
            ))}
          </div>
        </Card>
      ))}
      <Card title="Symbole und Menü">
        <Row>
          <IconButton icon={Search} label="Suchen" />
          <IconButton icon={Archive} label="Archiv" pressed />
          <IconButton icon={Pencil} label="Bearbeiten" size="sm" />
          <IconButton icon={Trash2} label="Löschen" tone="danger" />
          <IconButton icon={Trash2} label="Löschen" disabled />
          <MenuSample />
          <div className="bg-ink rounded-lg px-2">
            <Button variant="light" icon={Save}>
              Speichern
            </Button>
            <IconButton icon={Trash2} label="Löschen" tone="light" />
          </div>
          <Kbd>Strg</Kbd>
          <Kbd>S</Kbd>
          <Spinner label="Lädt..." />
        </Row>
      </Card>
      <Card title="Zustände">
        <Row>
          {TONES.map((tone) => (
            <Badge key={tone} tone={tone}>
              {tone}
            </Badge>
          ))}
          <Badge tone="green" icon={Send}>
            Gesendet
          </Badge>
        </Row>
      </Card>
    </Samples>
  )
}

function MenuSample() {
  const [isShown, setShown] = useState(true)
  const tell = (text: string) => () => showToast({ text })
  return (
    <Menu
      trigger={<IconButton icon={EllipsisVertical} label="Mehr Optionen" />}
      items={[
        'separator',
        { label: 'Rechnung erstellen', icon: FileText, onClick: tell('Rechnung') },
        { label: 'Duplizieren', icon: Copy, hint: 'Strg D', onClick: tell('Kopie') },
        { label: 'Mit Fotos', checked: isShown, onClick: () => setShown(!isShown) },
        {
          label: 'Weitergeben',
          icon: Send,
          items: [
            { label: 'Per E-Mail', onClick: tell('E-Mail') },
            { label: 'Als Datei', onClick: tell('Datei') },
          ],
        },
        { label: 'Archivieren', icon: Archive, disabled: true },
        false,
        'separator',
        { label: 'Löschen', icon: Trash2, tone: 'danger', onClick: tell('Gelöscht') },
      ]}
    />
  )
}
