import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { sortLibraryImages } from '../../lib/photoSorting';
import { imageSpreadNumberMap } from '../../project/derived';
import { useProject, useProjectStore } from '../../project/useProject';
import { onUserSettingChange, userSetting } from '../../settings/userSettings';
import type { ImageFile } from '../../types/photos';
import { filterPhotos, foldersOf, noFilters, type PhotoFilters } from './filters';
import { useLibraryOrder } from './libraryOrder';

/** The photos that the user's filters let through, in the user's order. */
export function useVisiblePhotos() {
  const images = useProject(project => project.images);
  const used = useProject(imageSpreadNumberMap);
  const order = useLibraryOrder();
  const [chosen, setFilters] = useState<PhotoFilters>(() => ({ ...noFilters, display: userSetting('photoLibraryDisplayMode') }));
  useEffect(() => onUserSettingChange('photoLibraryDisplayMode', display => setFilters(before => ({ ...before, display }))), []);

  const folders = useMemo(() => foldersOf(images), [images]);
  const filters = useMemo(() => withoutLostFolders(chosen, folders.map(({ folder }) => folder)), [chosen, folders]);
  const sorted = useMemo(() => sortLibraryImages(images, order), [images, order]);
  const visible = useMemo(() => filterPhotos(sorted, filters, used), [sorted, filters, used]);
  return { filters, setFilters, folders, visible };
}

/** A folder whose photos have left the library would hide all others, and a single folder is no choice. */
function withoutLostFolders(filters: PhotoFilters, existing: readonly string[]): PhotoFilters {
  const folders = existing.length < 2 ? [] : filters.folders.filter(folder => existing.includes(folder));
  return folders.length === filters.folders.length ? filters : { ...filters, folders };
}

/** What the filters hide is no longer selected. */
export function useSelectionWithin(visible: readonly ImageFile[]): void {
  const { view } = useProjectStore();
  useLayoutEffect(() => {
    const visibleIds = new Set(visible.map(({ id }) => id));
    const { selectedPhotoIds } = view.getState();
    const remaining = selectedPhotoIds.filter(id => visibleIds.has(id));
    if (remaining.length < selectedPhotoIds.length) view.setState({ selectedPhotoIds: remaining });
  }, [view, visible]);
}
