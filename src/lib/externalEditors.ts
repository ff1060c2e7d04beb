/** Page event without detail: the user chose another program for one of the external editors. */
export const externalEditorsChangedEvent = 'kestrolia:external-editors-changed';

/** How long a toast tells that a photo went to an external editor. */
export const externalEditToastMs = 5000;

/** The name of the program behind a path, as menus show it. */
export function externalEditorName(path: string | null | undefined): string {
  return (
    path
      ?.split(/[/\\]/)
      .findLast(part => part !== '')
      ?.replace(/\.(app|exe|appimage)$/i, '') || 'Photoshop'
  );
}
