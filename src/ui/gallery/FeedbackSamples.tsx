import { Clock, TrendingUp } from 'lucide-react'
import { useState } from 'react'
import { Badge } from '../Badge'
import { Button } from '../Button'
import { Card } from '../Card'
import { EmptyStateLabel } from '../EmptyStateLabel'
import { FoldingCard, FoldingCards } from '../FoldingCard'
import { KpiCard } from '../KpiCard'
import { Notice } from '../Notice'
import { ProgressBar } from '../ProgressBar'
import { Section } from '../Section'
import { showToast, type ToastTone } from '../toasts'
import { Row, Samples } from './Samples'

const TONES: ToastTone[] = ['info', 'success', 'warning', 'error']

export function FeedbackSamples() {
  const [done, setDone] = useState(30)
  return (
    <Samples>
      <Card title="Hinweise">
        <div className="grid gap-2">
          {TONES.map((tone) => (
            <Notice key={tone} tone={tone}>
              Eine oder mehrere Positionen liegen ausserhalb der Tariftabelle.
            </Notice>
          ))}
          <Notice
            tone="warning"
            title="Ordner nicht erreichbar"
            action={<Button size="sm">Erneut</Button>}
          >
            Die Änderungen bleiben auf diesem Gerät und werden später übertragen.
          </Notice>
        </div>
      </Card>
      <Card title="Kurze Meldungen">
        <Row>
          {TONES.map((tone) => (
            <Button key={tone} onClick={() => showToast({ tone, text: `Meldung ${tone}` })}>
              {tone}
            </Button>
          ))}
          <Button
            onClick={() =>
              showToast({
                text: 'Sicherung im Downloads-Ordner gespeichert.',
                action: { label: 'Ordner öffnen', onClick: () => undefined },
              })
            }
          >
            Mit Aktion
          </Button>
        </Row>
      </Card>
      <Card title="Fortschritt">
        <div className="grid gap-4">
          <ProgressBar label="Fotos werden gesichert" value={done} detail={`${done} / 100`} />
          <ProgressBar label="Ordner wird gelesen" />
          <Row>
            <Button onClick={() => setDone((done + 10) % 110)}>Weiter</Button>
          </Row>
        </div>
      </Card>
      <Card flush>
        <div className="divide-rule grid divide-y sm:grid-cols-3 sm:divide-x sm:divide-y-0">
          <KpiCard isMain label="Umsatz" value="CHF 84’210.50" icon={TrendingUp} />
          <KpiCard label="Offen" value="CHF 12’400.00" sub="32 Rechnungen" icon={Clock} />
          <EmptyStateLabel label="Noch keine Daten" />
        </div>
      </Card>
      <Card flush>
        <Section title="Beschädigte Teile" detail="Emblem, Zierleiste Dach L" summary="240.00">
          Inhalt
        </Section>
        <Section title="De-/Montage" detail="Himmel, Heckleuchte R" summary="12.0 AW" defaultOpen>
          Inhalt
        </Section>
        <Section title="Fremdleistungen" summary="–">
          Inhalt
        </Section>
      </Card>
      <FoldingCards>
        <FoldingCard title="Fahrzeugdaten" detail="SG 123456 · Volkswagen">
          Inhalt
        </FoldingCard>
        <FoldingCard title="Kunde" detail="Reto Zimmermann" badge={<Badge>Privatkunde</Badge>}>
          Inhalt
        </FoldingCard>
      </FoldingCards>
    </Samples>
  )
}
