import { Search } from 'lucide-react'
import { useState } from 'react'
import { Button } from '../Button'
import { Card } from '../Card'
import { Checkbox } from '../Checkbox'
import { DateField } from '../DateField'
import { DropArea } from '../DropArea'
import { Fields } from '../Fields'
import { FileButton } from '../FileButton'
import { NumberField } from '../NumberField'
import { RadioGroup } from '../RadioGroup'
import { SearchList } from '../SearchList'
import { Select } from '../Select'
import { SigningFields, startSigning } from '../SigningFields'
import { SuggestField } from '../SuggestField'
import { Switch } from '../Switch'
import { TextArea } from '../TextArea'
import { TextField } from '../TextField'
import { ToggleChip } from '../ToggleChip'
import { Tooltip } from '../Tooltip'
import { Row, Samples } from './Samples'

export function FieldSamples() {
  return (
    <Samples>
      <TextSamples />
      <FigureSamples />
      <ChoiceSamples />
      <RadioSamples />
      <FileSamples />
      <SearchSamples />
      <SignatureSamples />
    </Samples>
  )
}

function TextSamples() {
  const [text, setText] = useState('Octavia Combi')
  const field = { value: text, onChange: setText }
  return (
    <Card title="Text">
      <Fields columns={4}>
        <TextField label="Modell" {...field} />
        <TextField label="Pflichtfeld" required {...field} />
        <TextField label="Mit Hilfe" hint="Steht so auf der Rechnung." {...field} />
        <TextField label="Mit Fehler" error="Bitte eine Marke eingeben." {...field} />
        <TextField label="Gesperrt" disabled {...field} />
        <TextField label="Nur lesen" readOnly {...field} />
        <TextField label="Leer" placeholder="z. B. ZH 123456" value="" onChange={setText} />
        <TextField label="Suche" icon={Search} placeholder="Suchen..." {...field} />
        <CustomerSearch />
        <TextArea label="Notiz" className="col-span-full" {...field} />
      </Fields>
    </Card>
  )
}

function SearchSamples() {
  const [text, setText] = useState('')
  const found = CUSTOMERS.filter(({ label }) => label.toLowerCase().includes(text.toLowerCase()))
  return (
    <Card flush title="Suche mit Treffern">
      <SearchList
        label="Kunden suchen"
        placeholder="Suchen..."
        value={text}
        onChange={setText}
        groups={found.length > 0 ? [{ label: 'Kunden', items: found }] : []}
        renderItem={({ label }) => label}
        onPick={({ label }) => setText(label)}
      >
        {found.length === 0 && 'Keine Treffer'}
      </SearchList>
    </Card>
  )
}

function SignatureSamples() {
  const [signing, setSigning] = useState(startSigning({ signedBy: 'Anna Muster', place: 'Bern' }))
  return (
    <Card title="Unterschrift">
      <SigningFields label="Unterschrift des Kunden" value={signing} onChange={setSigning} />
    </Card>
  )
}

const CUSTOMERS = [
  { key: 1, label: 'Garage Seeblick AG', detail: 'Uferweg 4, 8810 Horgen' },
  { key: 2, label: 'Carrosserie Hofer', detail: 'Gewerbestrasse 12, 3012 Bern' },
  { key: 3, label: 'Autohaus am Ring', detail: 'Ringstrasse 1, 8005 Zürich' },
]

function CustomerSearch() {
  const [text, setText] = useState('')
  const [picked, setPicked] = useState<number>()
  return (
    <SuggestField
      label="Kunde"
      icon={Search}
      placeholder="Suchen..."
      hint={picked && `Kunde ${picked}`}
      value={text}
      onChange={setText}
      suggestions={CUSTOMERS}
      onPick={(customer) => setPicked(customer.key)}
    />
  )
}

function FigureSamples() {
  const [amount, setAmount] = useState<number | undefined>(1234.5)
  const [count, setCount] = useState<number | undefined>(12)
  const [day, setDay] = useState<string | undefined>('2026-12-22')
  return (
    <Card
      title="Zahlen und Tage"
      action={<output>{JSON.stringify({ amount, count, day })}</output>}
    >
      <Fields columns={4}>
        <NumberField label="Betrag" fixed unit="CHF" value={amount} onChange={setAmount} />
        <NumberField label="Anzahl" decimals={0} value={count} onChange={setCount} />
        <NumberField label="Rabatt" min={0} max={100} unit="%" value={count} onChange={setCount} />
        <NumberField label="Gesperrt" disabled value={amount} onChange={setAmount} />
        <NumberField label="klein" look="tile" decimals={0} value={count} onChange={setCount} />
        <NumberField
          label="mittel"
          look="tile"
          decimals={0}
          placeholder="0"
          value={undefined}
          onChange={setCount}
        />
        <DateField label="Dokumentdatum" value={day} onChange={setDay} />
        <DateField label="Leistungsdatum" value={undefined} onChange={setDay} />
      </Fields>
    </Card>
  )
}

const TARIFFS = [
  { value: 'vffs-2025', label: 'VFFS 2025 (0–25 / 25–50 mm)', group: 'Schweiz' },
  { value: 'zurich-2024', label: 'Zürich 2024', group: 'Schweiz' },
  { value: 'bvat_2025', label: 'BVAT 2025', group: 'Deutschland' },
]

function ChoiceSamples() {
  const [tariff, setTariff] = useState('vffs-2025')
  const [isOn, setOn] = useState(true)
  const choice = { checked: isOn, onChange: setOn }
  return (
    <Card title="Auswahl">
      <div className="grid gap-4">
        <Fields columns={4}>
          <Select label="Tariftabelle" options={TARIFFS} value={tariff} onChange={setTariff} />
          <Select
            label="Leer"
            placeholder="Bitte wählen"
            options={TARIFFS}
            value={undefined}
            onChange={setTariff}
          />
          <Select
            label="Nicht mehr angeboten"
            options={TARIFFS}
            value="vffs-2019"
            onChange={setTariff}
          />
          <Select label="Gesperrt" disabled options={TARIFFS} value={tariff} onChange={setTariff} />
        </Fields>
        <Row>
          <Checkbox label="Fotos anhängen" {...choice} />
          <Checkbox label="Alle" indeterminate {...choice} />
          <Checkbox label="Gesperrt" disabled {...choice} />
          <Checkbox label="Mit Hilfe" hint="Nur das erste Foto." {...choice} />
        </Row>
        <Switch label="Automatisch speichern" hint="Alle fünf Minuten." {...choice} />
        <Switch label="Gesperrt" disabled {...choice} />
        <Row>
          {(['green', 'outline', 'red', 'accent'] as const).map((tone) => (
            <ToggleChip key={tone} tone={tone} pressed={isOn} onChange={setOn}>
              ALU/HF
            </ToggleChip>
          ))}
          <ToggleChip pressed={!isOn} onChange={(pressed) => setOn(!pressed)}>
            Klebe
          </ToggleChip>
          <ToggleChip pressed={false} disabled onChange={setOn}>
            Neu
          </ToggleChip>
          <ToggleChip pressed={false} isDoubtful onChange={setOn}>
            ALU/HF
          </ToggleChip>
        </Row>
      </div>
    </Card>
  )
}

function RadioSamples() {
  const [mode, setMode] = useState('full')
  const choice = { value: mode, onChange: setMode }
  return (
    <Card title="Eine von mehreren">
      <div className="flex flex-wrap gap-8">
        <RadioGroup
          label="Art der Übergabe"
          options={[
            {
              value: 'full',
              label: 'Vollständig übergeben',
              hint: 'Der andere Betrieb verrechnet.',
            },
            { value: 'part', label: 'Nur die Arbeit übergeben', hint: 'Wir verrechnen.' },
            { value: 'none', label: 'Gesperrt', disabled: true },
          ]}
          {...choice}
        />
        <RadioGroup
          label="Ansicht"
          look="buttons"
          options={[
            { value: 'full', label: 'Liste' },
            { value: 'part', label: 'Karten' },
            { value: 'none', label: 'Gesperrt', disabled: true },
          ]}
          {...choice}
        />
        <Tooltip text="Der Preis stammt aus der Tariftabelle und lässt sich im Auftrag ändern.">
          <Button>Warum?</Button>
        </Tooltip>
      </div>
    </Card>
  )
}

function FileSamples() {
  const [names, setNames] = useState('')
  const show = (files: File[]) => setNames(files.map((file) => file.name).join(', '))
  return (
    <Card title="Dateien">
      <DropArea onFiles={show}>
        <Row>
          <FileButton multiple onFiles={show}>
            Dateien wählen
          </FileButton>
          {names || 'oder hierher ziehen'}
        </Row>
      </DropArea>
    </Card>
  )
}
