import { useMemo } from 'react';
import type { LibraryOrder } from '../../lib/photoSorting';
import { setUserSetting, userSetting, useUserSetting } from '../../settings/userSettings';

/** The order that the user chose; all windows share it. */
export function useLibraryOrder(): LibraryOrder {
  const sortBy = useUserSetting('photoLibrarySortBy');
  const direction = useUserSetting('photoLibrarySortDirection');
  const groupByFolder = useUserSetting('photoLibraryGroupByFolder');
  return useMemo(() => ({ sortBy, direction, groupByFolder }), [sortBy, direction, groupByFolder]);
}

const firstDirections = { name: 'asc', modified: 'desc', timeTaken: 'desc' } as const;

/** Where the key is in use already, the direction turns round. */
export function chooseOrder(sortBy: LibraryOrder['sortBy']): void {
  const reversed = userSetting('photoLibrarySortDirection') === 'asc' ? 'desc' : 'asc';
  setUserSetting('photoLibrarySortDirection', userSetting('photoLibrarySortBy') === sortBy ? reversed : firstDirections[sortBy]);
  setUserSetting('photoLibrarySortBy', sortBy);
}

/** The direction that a key's button shows. */
export function directionOf(sortBy: LibraryOrder['sortBy'], order: LibraryOrder): LibraryOrder['direction'] {
  return order.sortBy === sortBy ? order.direction : firstDirections[sortBy];
}
