/*
 * Edits the figures of a parking damage tariff: work by dent size, work by feature, and groups of
 * single figures. One component serves both tariffs and is driven by the AwTariff it gets, which
 * names the settings field, the defaults and the labels. Only the business's own figures are
 * stored, and the defaults show as placeholders where one is missing.
 */
import type { ReactNode } from 'react'
import { PARK_SIZE_CLASSES } from '../../engine/parking/parkCatalogue'
import { defaultParkSmartSettings } from '../../engine/parking/parkSettings'
import { ownEntry } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { NumberField } from '../../ui/NumberField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { setSettings } from '../fields/SettingFields'
import {
  type AwTariff,
  BVAT_TARIFF,
  type Override,
  SMART_TARIFF,
  setFigure,
  setWork,
} from './awTariffs'
import { ResetLink } from './ResetLink'

/**
 * Both cards take no props, so each can stand as a settings card of its own with its tariff
 * already bound.
 */
export const BvatTariffCard = () => <AwTariffCard tariff={BVAT_TARIFF} />
export const SmartTariffCard = () => <AwTariffCard tariff={SMART_TARIFF} />

/** What is left empty counts by default. */
function AwTariffCard({ tariff }: { tariff: AwTariff }) {
  const { t } = useI18n()
  const { field, defaults, features } = tariff
  const region = useSettings((settings) => settings.region)
  // The fallback stands outside the selector, which thus returns the stored value itself and not a
  // new empty object on each call.
  const own: Override = useSettings((settings) => settings[field]) ?? {}
  // The whole override of the tariff is replaced, so what is passed must already hold the other
  // own figures; setWork and setFigure get own for that. Undefined is allowed and leaves the
  // tariff without figures of its own.
  const store = (changed: Override | undefined) => setSettings({ [field]: changed })
  // Australians call a tenth of an hour a unit.
  const write = (text: string) => (region === 'AU' ? text.replace(/\bAWs?\b/g, 'Units') : text)

  // In Australia the headings and figure labels pass through write, which turns "AW" and "AWs"
  // into "Units" but leaves longer words that contain the letters alone. Figures whose name ends
  // in Pct are percentages and stop at 100; the others have no upper limit.
  return (
    <div className="space-y-5">
      <p className="text-ink-soft text-sm">
        {t[tariff.hint]}
        {field === 'parkBvatSettings' && ` ${t.awListDisclaimer}`}
        {region === 'AU' && ` ${t.parkSmartSettingsAuUnitNote}`}
      </p>
      <Group title={write(t.parkBvatSettingsSizeAw)}>
        {PARK_SIZE_CLASSES.map((size) => (
          <NumberField
            key={size}
            label={`${size} mm`}
            min={0}
            placeholder={String(defaults.sizeAw[size])}
            value={own.sizeAw?.[size]}
            onChange={(work) => store(setWork(own, 'sizeAw', size, work))}
          />
        ))}
      </Group>
      <Group title={write(t[tariff.featureHeading])}>
        {features.map(({ id, labelKey }) => (
          <NumberField
            key={id}
            label={ownEntry(t, labelKey)}
            title={ownEntry(t, `${labelKey}Tooltip`)}
            min={0}
            placeholder={String(defaults.merkmalAw[id])}
            value={own.merkmalAw?.[id]}
            onChange={(work) => store(setWork(own, 'merkmalAw', id, work))}
          />
        ))}
      </Group>
      {tariff.groups.map(({ heading, hint, figures }, index) => (
        <Group key={heading ?? index} title={heading && t[heading]} hint={hint && t[hint]}>
          {figures.map(({ name, label }) => (
            <NumberField
              key={name}
              label={write(nameFigure(t[label], name))}
              min={0}
              max={/Pct$/.test(name) ? 100 : undefined}
              placeholder={String(defaults[name])}
              value={own[name] as number | undefined}
              onChange={(value) => store(setFigure(own, name, value))}
            />
          ))}
        </Group>
      ))}
      <ResetLink field={field} label={t[tariff.reset]} />
    </div>
  )
}

/** The tiers of the repair's result are named by where they begin. */
function nameFigure(label: string, name: string) {
  // A discount is named by its threshold: the part DiscountPct of its name is swapped for
  // ThresholdPct and looked up in the default settings. Other names are looked up unchanged. The
  // threshold comes from the defaults even where the business has figures of its own.
  const threshold = ownEntry(
    defaultParkSmartSettings(),
    name.replace('DiscountPct', 'ThresholdPct'),
  )
  // An equals sign at the end is cut off with the blanks before it, as the label stands above a
  // box: "5 % =" becomes "5 %".
  return fillPlaceholders(label, { threshold: String(threshold) }).replace(/\s*=$/, '')
}

/**
 * The title must be passed even when it is undefined, so a group without a heading is a deliberate
 * choice.
 */
type GroupProps = { title: string | undefined; hint?: string | undefined; children: ReactNode }

const Group = ({ title, hint, children }: GroupProps) => (
  <section>
    {title && <h3 className="mb-2 font-medium">{title}</h3>}
    {hint && <p className="text-ink-soft mb-2 text-xs">{hint}</p>}
    {/* Some names take two lines; their boxes stand in one all the same. */}
    <Fields columns={4} className="*:content-end [&_label]:whitespace-normal">
      {children}
    </Fields>
  </section>
)
