import { messageOf } from '../../src/lib/errors';
import { isRecord } from '../../src/lib/records';
import type { ProofAnswer } from '../../src/types/proofs';
import type { Host } from '../context';

/** Remembers which project file each proof was made from. */
export function registerProjectLinks({ bridge, preferences }: Host): void {
  const links = (): Record<string, string> => {
    const stored: unknown = preferences.get('proofToProjectMapping');
    return isRecord(stored) ? (stored as Record<string, string>) : {};
  };
  function write(next: Record<string, string>): ProofAnswer<{ success: true }> {
    try {
      preferences.set('proofToProjectMapping', next);
      return { success: true };
    } catch (cause) {
      return { error: messageOf(cause) };
    }
  }

  bridge.handle('proofing:setMapping', (_page, proofId, projectPath) => write({ ...links(), [String(proofId)]: projectPath }));
  bridge.handle('proofing:getMapping', (_page, proofId) => ({ projectPath: links()[String(proofId)] || null }));
  bridge.handle('proofing:removeMapping', (_page, proofId) => {
    const { [String(proofId)]: _gone, ...rest } = links();
    return write(rest);
  });
  bridge.handle('proofing:getAllMappings', () => ({ mappings: links() }));
}
