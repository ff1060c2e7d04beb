import type { ProjectStore } from '../../project/projectStore';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';

/** Shows the photo library in a window of its own, which may stand on another screen. */
export async function detachLibrary({ view }: Pick<ProjectStore, 'view'>): Promise<void> {
  view.setState({ isPhotoLibraryFullscreen: false });
  const answer = await hostBridge().openLibraryWindow();
  if (answer.success) view.setState({ isPhotoLibraryDetached: true });
  else notify('error', 'Could not open the Photo Library window');
}
