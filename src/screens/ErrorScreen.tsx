import { Copy, RotateCw, TriangleAlert } from 'lucide-react';
import { Button } from '../ui/Button';

interface ErrorScreenProps {
  message: string;
  /** Undefined while the project is being kept. */
  isBackedUp: boolean | undefined;
  onReload: () => void;
  onCopyError: () => void;
}

export function ErrorScreen({ message, isBackedUp, onReload, onCopyError }: ErrorScreenProps) {
  return (
    <div role="alert" className="grid h-full place-items-center p-6">
      <div className="floating flex w-105 max-w-full flex-col items-center p-8 text-center">
        <div className="mb-4 grid size-12 place-items-center rounded-full bg-danger text-white">
          <TriangleAlert />
        </div>
        <h1 className="text-xl font-semibold">Something went wrong</h1>
        <p className="mt-2 text-muted">
          The application encountered an unexpected error. {isBackedUp && 'Your project data has been auto-saved. '}Please reload to continue.
        </p>
        {message && (
          <pre className="mt-4 max-h-32 w-full overflow-y-auto rounded-md bg-app p-3 text-left font-mono text-sm break-all whitespace-pre-wrap select-text">
            {message}
          </pre>
        )}
        <div className="mt-6 grid w-full grid-cols-2 gap-2">
          <Button size="lg" onClick={onCopyError}>
            <Copy /> Copy Details
          </Button>
          <Button size="lg" variant="primary" disabled={isBackedUp === undefined} onClick={onReload}>
            <RotateCw /> Reload App
          </Button>
        </div>
      </div>
    </div>
  );
}
