import { Eraser } from 'lucide-react'
import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react'
import Pad from 'signature_pad'
import { useI18n } from '../locales/LocaleProvider'
import { Checkbox } from './Checkbox'
import { readDrawnLines } from './drawnLines'
import { IconButton } from './IconButton'
import { RadioGroup } from './RadioGroup'
import { endStillness, keepStill } from './toasts'

type SignatureMode = 'canvas' | 'typed'

type Props = {
  mode: SignatureMode
  /** A PNG image as a data URL, the typed name, or the empty text. */
  signatureData: string
  typedConsent: boolean
  disabled?: boolean
  onModeChange: (mode: SignatureMode) => void
  onSignatureChange: (signature: string) => void
  onTypedConsentChange: (isGiven: boolean) => void
}

/** A signature drawn by hand, or a name typed in its place. */
export function SignaturePad({
  mode,
  signatureData,
  typedConsent,
  disabled = false,
  onModeChange,
  onSignatureChange,
  onTypedConsentChange,
}: Props) {
  const { t } = useI18n()
  function changeMode(mode: SignatureMode) {
    onModeChange(mode)
    onSignatureChange('')
  }
  return (
    <div className="grid gap-3">
      <RadioGroup
        hideLabel
        look="buttons"
        label={t.unterschrift}
        value={mode}
        onChange={changeMode}
        options={[
          { value: 'canvas', label: t.handschriftlichUnterschreiben, disabled },
          { value: 'typed', label: t.nameEingeben, disabled },
        ]}
      />
      {mode === 'canvas' ? (
        <DrawingArea value={signatureData} disabled={disabled} onChange={onSignatureChange} />
      ) : (
        <>
          <input
            aria-label={t.nameEingeben}
            placeholder={t.fullNamePlaceholder}
            autoComplete="name"
            disabled={disabled}
            value={signatureData}
            onChange={(event) => onSignatureChange(event.target.value)}
            className="border-rule-strong h-12 rounded-md border px-3 font-[Brush_Script_MT,Segoe_Script,cursive] text-[22px]"
          />
          <Checkbox
            label={t.abtretungTypedNameConsent}
            disabled={disabled}
            checked={typedConsent}
            onChange={onTypedConsentChange}
          />
        </>
      )}
    </div>
  )
}

type AreaProps = { value: string; disabled: boolean; onChange: (image: string) => void }

function DrawingArea({ value, disabled, onChange }: AreaProps) {
  const { t } = useI18n()
  const canvas = useRef<HTMLCanvasElement>(null)
  const pad = useRef<Pad>(null)
  /** What the area shows. Painting it again would wipe a stroke begun meanwhile. */
  const shown = useRef<string>(null)
  const report = useRef(onChange)
  useLayoutEffect(() => {
    report.current = onChange
  })
  useLayoutEffect(() => {
    const area = canvas.current
    if (!area) return
    const drawn = new Pad(area, PEN)
    drawn.addEventListener('beginStroke', keepStill)
    drawn.addEventListener('endStroke', () => {
      endStillness(BETWEEN_STROKES_MS)
      shown.current = readDrawnLines(area, INK)
      report.current(shown.current)
    })
    pad.current = drawn
    area.addEventListener('touchmove', endGesture, { passive: false })
    // A turned phone gives the area another width.
    const observer = new ResizeObserver(() => paint(area, drawn, shown))
    observer.observe(area)
    return () => {
      observer.disconnect()
      area.removeEventListener('touchmove', endGesture)
      drawn.off()
      endStillness(0)
    }
  }, [])
  useLayoutEffect(() => {
    if (!canvas.current || !pad.current || value === shown.current) return
    shown.current = value
    paint(canvas.current, pad.current, shown)
  }, [value])
  useEffect(() => {
    if (disabled) {
      pad.current?.off()
      endStillness(BETWEEN_STROKES_MS)
    } else pad.current?.on()
  }, [disabled])
  return (
    <div className="border-rule-strong relative h-40 overflow-hidden rounded-md border bg-white">
      <canvas
        ref={canvas}
        role="img"
        aria-label={t.unterschrift}
        className="size-full touch-none"
      />
      <div
        className="border-rule-strong pointer-events-none absolute inset-x-4 border-t"
        style={{ top: `${LINE_HEIGHT * 100}%` }}
      />
      {value && !disabled && (
        <IconButton
          icon={Eraser}
          label={t.unterschriftLoeschen}
          onClick={() => onChange('')}
          className="absolute top-1 right-1"
        />
      )}
    </div>
  )
}

/** A pad that moves under the pen leaves a line that nobody has drawn. */
const BETWEEN_STROKES_MS = 3000

/** Where one writes, as a part of the area from above. */
const LINE_HEIGHT = 0.75

const INK = [26, 26, 46] as const

/** Half a width on each side of the line. */
const PEN = {
  minWidth: 1,
  maxWidth: 1,
  penColor: `rgb(${INK.join(',')})`,
  backgroundColor: '#ffffff',
}

/** Else the browser takes the last stroke for a throw, and the tap that follows only stops it. */
const endGesture = (event: TouchEvent) => event.preventDefault()

/** As sharp as the screen. Setting the size empties the area. */
function paint(area: HTMLCanvasElement, pad: Pad, shown: RefObject<string | null>) {
  const ratio = devicePixelRatio || 1
  area.width = Math.round(area.clientWidth * ratio)
  area.height = Math.round(area.clientHeight * ratio)
  area.getContext('2d')?.scale(ratio, ratio)
  pad.clear()
  const image = shown.current
  if (!image) return
  const drawing = new Image()
  drawing.onload = () => {
    if (shown.current === image) drawInside(area, drawing)
  }
  drawing.onerror = () => console.warn('[signature] the image is unreadable')
  drawing.src = image
}

/** In an area of another width a signature keeps its proportions. */
function drawInside(area: HTMLCanvasElement, drawing: HTMLImageElement) {
  const { width, height } = drawing
  const scale = Math.min(1, area.clientWidth / width, area.clientHeight / height)
  const centred = (area.clientWidth - width * scale) / 2
  const onTheLine = (area.clientHeight - height * scale) * LINE_HEIGHT
  area.getContext('2d')?.drawImage(drawing, centred, onTheLine, width * scale, height * scale)
}
