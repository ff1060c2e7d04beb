import { useEffect, useState } from 'react';
import type { RecentProject } from '../../types/files';
import { EmptyState } from '../../ui/EmptyState';
import { Tooltip } from '../../ui/Tooltip';
import { hostBridge } from '../../window/hostBridge';
import { shortenPath } from './shortenPath';

export function RecentProjects({ onOpenProject }: { onOpenProject: (path: string) => void }) {
  const [projects, setProjects] = useState<readonly RecentProject[]>();
  useEffect(() => {
    let isAsking = false; // a disk that sleeps takes its time, and each question to it holds up others
    async function ask(): Promise<void> {
      if (isAsking) return;
      isAsking = true;
      try {
        setProjects(await hostBridge().getRecentProjects());
      } catch (cause) {
        console.warn('Failed to fetch recent projects:', cause);
        setProjects([]);
      }
      isAsking = false;
    }
    void ask();
    addEventListener('focus', ask); // the user may have connected their disk
    return () => removeEventListener('focus', ask);
  }, []);

  if (!projects) return null;
  if (projects.length === 0) return <EmptyState title="No recent projects" />;
  return (
    <ul className="p-1.5">
      {projects.map(({ name, path }) => (
        <li key={path}>
          <Tooltip text={path} side="right">
            <button
              type="button"
              className="focus-ring flex w-full flex-col rounded-md px-3 py-1 text-left hover:bg-hover active:bg-pressed"
              onClick={() => onOpenProject(path)}
            >
              <span className="w-full truncate font-medium">{name}</span>
              <span className="w-full truncate text-sm text-muted">{shortenPath(path)}</span>
            </button>
          </Tooltip>
        </li>
      ))}
    </ul>
  );
}
