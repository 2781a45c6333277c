/*
 * A button that runs a test handed in by its parent and shows beside it whether it passed, with
 * the text to go with it. The parent decides what is tested and when the button is disabled; only
 * the progress and the last result are kept here.
 */
import { CircleAlert, CircleCheck } from 'lucide-react'
import { useState } from 'react'
import { Button } from '../../ui/Button'
import { errorText } from '../../utils/errorText'

type Result = { isPassed: boolean; text: string }

type Props = {
  label: string
  disabled: boolean
  /** Answers what to say when it works, and throws why it doesn't. */
  test: () => Promise<string>
}

/** Its result stays in sight until the next test. */
export function ConnectionTest({ label, disabled, test }: Props) {
  const [isTesting, setTesting] = useState(false)
  const [result, setResult] = useState<Result>()
  // The old result goes first, so it can't be taken for the outcome of the running test.
  async function run() {
    setTesting(true)
    setResult(undefined)
    // Success and rejection both become a result, so a failed test doesn't end the function early
    // and the button stops being busy.
    setResult(
      await test().then(
        (text) => ({ isPassed: true, text }),
        (failure) => ({ isPassed: false, text: errorText(failure) }),
      ),
    )
    setTesting(false)
  }
  const Icon = result?.isPassed ? CircleCheck : CircleAlert
  return (
    <div className="flex flex-wrap items-start gap-3">
      <Button busy={isTesting} disabled={disabled} onClick={run}>
        {label}
      </Button>
      {result && (
        <p
          role="status"
          className={`flex min-w-0 flex-1 basis-64 gap-2 py-1.5 whitespace-pre-line ${result.isPassed ? 'text-emerald-800' : 'text-red-700'}`}
        >
          <Icon aria-hidden className="mt-0.5 size-4 shrink-0" />
          {result.text}
        </p>
      )}
    </div>
  )
}
