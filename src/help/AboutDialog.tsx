import { Dialog } from '../ui/Dialog';
import { LogoMark } from '../ui/Logo';
import { useAppInfo } from './useAppInfo';

const year = new Date().getFullYear();

export function AboutDialog({ onClose }: { onClose: () => void }) {
  const info = useAppInfo();
  return (
    <Dialog open onOpenChange={onClose} hasCloseButton={false} size="xs" title={<span className="sr-only">About Kestrolia</span>}>
      <div className="flex flex-col items-center pt-1 pb-6 text-center select-text">
        <LogoMark className="size-16" />
        <p className="mt-3 text-2xl font-semibold">Kestrolia</p>
        <p className="mt-1 text-muted tabular-nums">Version {info?.version ?? '...'}</p>
        <p className="mt-5 text-sm text-faint">
          © {year} {info?.maker}
        </p>
      </div>
    </Dialog>
  );
}
