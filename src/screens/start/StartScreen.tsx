import { FolderOpen, Plus } from 'lucide-react';
import { useState } from 'react';
import { ApplicationMenuButton } from '../../shell/ApplicationMenuButton';
import { Button } from '../../ui/Button';
import { Segmented } from '../../ui/Segmented';
import { Logo } from '../../ui/Logo';
import background from './background.webp';
import { ClientProofs } from './ClientProofs';
import { RecentProjects } from './RecentProjects';

interface StartScreenProps {
  onCreateNew: () => void;
  /** Opens any project file. */
  onOpenRecent: () => void;
  onOpenProject: (path: string, proofId?: number) => void;
  proofingEnabled: boolean;
}

export function StartScreen({ onCreateNew, onOpenRecent, onOpenProject, proofingEnabled }: StartScreenProps) {
  const [tab, setTab] = useState<'projects' | 'proofs'>('projects');
  return (
    <main data-allow-tab-navigation="screen" className="relative isolate grid h-full place-items-center overflow-y-auto p-6">
      <img src={background} alt="" className="absolute inset-0 -z-10 size-full object-cover opacity-40 dark:opacity-50" />
      <div className="absolute inset-0 -z-10 bg-linear-to-b from-white/30 to-white/50 dark:from-black/50 dark:to-black/70" />
      <div className="absolute top-2 left-2">
        <ApplicationMenuButton />
      </div>
      <div className="flex w-105 max-w-full flex-col gap-4">
        <Logo className="mb-2 self-center" />
        <Button variant="primary" size="lg" className="h-11" onClick={onCreateNew}>
          <Plus /> New Project
        </Button>
        {proofingEnabled && (
          <Segmented
            label="Projects"
            value={tab}
            onValueChange={setTab}
            options={[
              { value: 'projects', label: 'Recent Projects' },
              { value: 'proofs', label: 'Client Proofs' },
            ]}
          />
        )}
        <section className="h-60 overflow-y-auto rounded-lg border border-line bg-panel/90">
          {proofingEnabled && tab === 'proofs' ? <ClientProofs onOpenProject={onOpenProject} /> : <RecentProjects onOpenProject={onOpenProject} />}
        </section>
        <Button size="lg" className="h-11" onClick={onOpenRecent}>
          <FolderOpen /> Open Other Project...
        </Button>
      </div>
    </main>
  );
}
