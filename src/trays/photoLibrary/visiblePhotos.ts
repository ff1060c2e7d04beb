import { useCallback, useEffect, useLayoutEffect, useMemo } from 'react';
import { sortLibraryImages } from '../../lib/photoSorting';
import { imageSpreadNumberMap } from '../../project/derived';
import { type PhotoFilters, useEditorView } from '../../project/editorView';
import { useProject, useProjectStore } from '../../project/useProject';
import { onUserSettingChange, userSetting, useUserSetting } from '../../settings/userSettings';
import type { ImageFile } from '../../types/photos';
import type { ListSelection } from '../listSelection';
import { filterPhotos, foldersOf, noFilters, offeredFilters } from './filters';
import { useLibraryOrder } from './libraryOrder';

/** The photos that the user's filters let through, in the user's order. */
export function useVisiblePhotos() {
  const images = useProject(project => project.images);
  const used = useProject(imageSpreadNumberMap);
  const order = useLibraryOrder();
  const { view } = useProjectStore();
  const photoFilters = useEditorView(state => state.photoFilters);
  const chosen = useMemo(() => ({ ...noFilters, display: userSetting('photoLibraryDisplayMode'), ...photoFilters }), [photoFilters]);
  const changeFilters = useCallback(
    (change: Partial<PhotoFilters>): void => view.setState(state => ({ photoFilters: { ...state.photoFilters, ...change } })),
    [view],
  );
  useEffect(() => onUserSettingChange('photoLibraryDisplayMode', display => changeFilters({ display })), [changeFilters]);

  const folders = useMemo(() => foldersOf(images), [images]);
  const hasRatings = useUserSetting('showRatingFilter');
  const hasLabels = useUserSetting('showColorLabelsFilter');
  const filters = useMemo(() => offeredFilters(chosen, { hasRatings, hasLabels, folders }), [chosen, hasRatings, hasLabels, folders]);
  useEffect(() => {
    if (filters === chosen) return;
    const { minRating, labels, folders: remaining } = filters;
    changeFilters({ minRating, labels, folders: remaining }); // or they would hide photos again later
  }, [filters, chosen, changeFilters]);
  const sorted = useMemo(() => sortLibraryImages(images, order), [images, order]);
  const visible = useMemo(() => filterPhotos(sorted, filters, used), [sorted, filters, used]);
  return { filters, changeFilters, folders, visible };
}

/** What the filters hide is no longer selected, and no click with Shift reaches from there. */
export function useSelectionWithin(visible: readonly ImageFile[], anchor: ListSelection['anchor'], setAnchor: (anchor: null) => void): void {
  const { view } = useProjectStore();
  useLayoutEffect(() => {
    const visibleIds = new Set(visible.map(({ id }) => id));
    const { selectedPhotoIds } = view.getState();
    const remaining = selectedPhotoIds.filter(id => visibleIds.has(id));
    if (remaining.length < selectedPhotoIds.length) view.setState({ selectedPhotoIds: remaining });
    if (anchor !== null && !visibleIds.has(anchor)) setAnchor(null);
  }, [view, visible, anchor, setAnchor]);
}
