import { ArrowUpDown, Folder, ListFilter, Search, Star } from 'lucide-react';
import type { ReactNode } from 'react';
import { folderDisplayName } from '../../lib/photoSorting';
import { useUserSetting } from '../../settings/userSettings';
import type { ColorLabel } from '../../types/photos';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { Popover } from '../../ui/Popover';
import type { FiltersProps } from './FilterBar';
import { DisplayChoice, FolderList, labelColors, LabelSwatches, RatingStars, SearchField, searchTooltip, sortings } from './filterControls';
import { chooseOrder, directionOf, useLibraryOrder } from './libraryOrder';

/** One button for each filter, for a tray that is too low to show them. */
export function CompactFilters({ folders, ...props }: FiltersProps) {
  const { display, minRating, labels, search, folders: chosenFolders } = props.filters;
  const hasRatings = useUserSetting('showRatingFilter');
  const hasLabels = useUserSetting('showColorLabelsFilter');
  const order = useLibraryOrder();
  const OrderIcon = order.sortBy === 'name' ? sortings[0]!.icons[order.direction] : ArrowUpDown;
  return (
    <div className="flex items-center gap-1 px-3 py-1.5">
      <Filter tooltip="Filter images" icon={<ListFilter />} isOn={display !== 'all'} heading="Filter">
        <DisplayChoice {...props} />
      </Filter>
      {hasRatings && (
        <Filter tooltip="Minimum rating filter" icon={<Star fill={minRating > 0 ? 'currentColor' : 'none'} />} isOn={minRating > 0} heading="Min Rating">
          <RatingStars {...props} />
        </Filter>
      )}
      {hasLabels && (
        <Filter tooltip="Color label filter" icon={<LabelMark labels={labels} />} isOn={labels.length > 0} heading="Color Labels">
          <LabelSwatches {...props} />
        </Filter>
      )}
      {folders.length > 1 && (
        <Filter
          tooltip={chosenFolders.length > 0 ? `Folder filter: ${chosenFolders.map(folderDisplayName).join(', ')}` : 'Folder filter'}
          icon={<Folder />}
          isOn={chosenFolders.length > 0}
        >
          <FolderList {...props} folders={folders} />
        </Filter>
      )}
      <Filter tooltip="Sort images" icon={<OrderIcon />} heading="Sort By">
        <div className="flex flex-col">
          {sortings.map(({ sortBy, label, icons }) => {
            const Icon = icons[directionOf(sortBy, order)];
            return (
              <Button key={sortBy} variant="quiet" pressed={order.sortBy === sortBy} onClick={() => chooseOrder(sortBy)} className="justify-between! gap-6!">
                {label}
                <Icon />
              </Button>
            );
          })}
        </div>
      </Filter>
      <Filter tooltip={searchTooltip(props.filters)} icon={<Search />} isOn={search !== ''} heading="Search Filename or Folder">
        <SearchField {...props} placeholder="e.g. 356" />
      </Filter>
    </div>
  );
}

interface FilterButtonProps {
  tooltip: string;
  icon: ReactNode;
  isOn?: boolean;
  heading?: string;
  children: ReactNode;
}

function Filter({ tooltip, icon, isOn, heading, children }: FilterButtonProps) {
  return (
    <Popover
      trigger={
        <IconButton label={tooltip} delay={0} pressed={isOn}>
          {icon}
        </IconButton>
      }
    >
      {heading && <p className="mb-2 text-sm text-muted">{heading}</p>}
      {children}
    </Popover>
  );
}

function LabelMark({ labels }: { labels: readonly ColorLabel[] }) {
  if (labels.length === 0) return <span className="size-3.5 rounded-full border-[1.5px] border-current" />;
  const background = labels.length === 1 ? labelColors[labels[0]!] : `linear-gradient(135deg, ${Object.values(labelColors).join(', ')})`;
  return <span className="size-3.5 rounded-full" style={{ background }} />;
}
