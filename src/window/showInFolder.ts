import { hostBridge } from './hostBridge';
import { notify } from './notify';

/** Shows a file in the system's file browser, and says so when there is none that could. */
export async function showInFolder(path: string): Promise<void> {
  const answer = await hostBridge().showItemInFolder(path);
  if (!answer.success) notify('error', `The folder can't be shown. ${answer.error}`, { detail: path });
}
