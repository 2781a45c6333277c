import { StrictMode, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { HailCarDiagram } from '../editor/hail/HailCarDiagram'
import { PanelPickerModal } from '../editor/parking/PanelPickerModal'
import '../styles.css'
import { Button } from '../ui/Button'
import { Card } from '../ui/Card'
import { Gallery } from '../ui/gallery/Gallery'
import { Samples } from '../ui/gallery/Samples'

/** Parts of features stand here, since the looks know nothing of the business. */
function CarSamples() {
  const [active, setActive] = useState('doorFL')
  const [used, setUsed] = useState(['Tür VL', 'Dach', 'Schweller R'])
  const [isOpen, setOpen] = useState(false)
  return (
    <Samples>
      <Card title="Hagel: Werte pro Bauteil">
        <HailCarDiagram
          valuedPanelIds={new Set(['hood', 'roof', 'doorRR'])}
          activePanelId={active}
          onPanelClick={setActive}
        />
      </Card>
      <Card title="Parkschaden">
        <Button onClick={() => setOpen(true)}>Bauteil wählen</Button>
        <p>{used.join(', ')}</p>
      </Card>
      {isOpen && (
        <PanelPickerModal
          usedPanels={used}
          onClose={() => setOpen(false)}
          onSelect={(name) => {
            setUsed([...used, name])
            setOpen(false)
          }}
        />
      )}
    </Samples>
  )
}

const root = document.getElementById('root')
if (root) {
  createRoot(root).render(
    <StrictMode>
      <Gallery more={{ car: { label: 'Auto', content: <CarSamples /> } }} />
    </StrictMode>,
  )
}
