import { Component, type ErrorInfo, type ReactNode } from 'react'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'

/** The last net under the whole application. It stands outside of `LocaleProvider`. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { error: unknown }> {
  override state = { error: undefined as unknown }

  static getDerivedStateFromError(error: unknown) {
    return { error: error ?? new Error() }
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    console.error('[ErrorBoundary] Uncaught error:', error, info.componentStack)
  }

  override render() {
    if (this.state.error === undefined) return this.props.children
    return <CrashCard message={errorText(this.state.error)} />
  }
}

function CrashCard({ message }: { message: string }) {
  const t = currentTexts()
  return (
    <main className="grid min-h-dvh place-items-center p-4">
      <div className="border-rule bg-sheet shadow-sheet grid max-w-md justify-items-center gap-3 rounded-lg border p-6 text-center">
        <span className="grid size-10 place-items-center rounded-full bg-red-100 text-lg font-semibold text-red-700">
          !
        </span>
        <h1 className="text-base font-semibold">{t.crashTitle}</h1>
        <p className="text-ink-soft">{t.crashText}</p>
        {message && (
          <pre className="bg-desk max-h-[120px] w-full overflow-auto rounded-md p-2 text-left text-xs whitespace-pre-wrap">
            {message}
          </pre>
        )}
        <button
          type="button"
          className="bg-accent rounded-md px-4 py-2 font-medium text-white"
          onClick={() => location.reload()}
        >
          {t.crashReload}
        </button>
      </div>
    </main>
  )
}
