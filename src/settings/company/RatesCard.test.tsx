/*
 * Checks that the placeholder of the parking rate equals what resolveParkAnsatz gives for the
 * region alone, so that the card can't promise another rate than the one that counts.
 */
import { cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { resolveParkAnsatz } from '../../engine/regions/regionDefaults'
import { useSettings } from '../../storage/stores/settings'
import { RatesCard } from './RatesCard'

afterEach(cleanup)

test.each(['CH', 'DE', 'AT', 'AU'])(
  'an empty parking rate shows what a parking job costs then, in %s',
  (region) => {
    // The hourly rate of 190 would show up if the placeholder were taken from it.
    useSettings.setState({ region, hourlyRate: 190, parkschadenAnsatz: undefined })
    render(<RatesCard />)
    const field = screen.getByRole<HTMLInputElement>('textbox', { name: /^Ansatz Parkschaden/ })
    expect(field.placeholder).toBe(String(resolveParkAnsatz(undefined, { region })))
  },
)
