import { Animated } from 'react-native';
import type { ListFilter } from '@/api/records';
import { FilterItem } from './FilterItem';
import { stylize } from './filterStyles';

type FiltersBarProps = {
  filters: ListFilter[];
  /** Filter id → selected options. */
  filtersBy: Record<string, string[]>;
  setFilterBy: (filterType: string, filterValues: string[]) => void;
  /** Moves it out of view. */
  translateY: Animated.AnimatedInterpolation<number>;
  /** Leaves its left end to a menu button. */
  besideMenu?: boolean;
};

const noValues: string[] = [];

/** What a list can be filtered by: it lies over the list's upper edge. */
export function FiltersBar({ filters, filtersBy, setFilterBy, translateY, besideMenu }: FiltersBarProps) {
  return (
    <Animated.View
      style={[stylize('bar'), besideMenu && stylize('besideMenu'), { transform: [{ translateY }] }]}
    >
      {filters.map(filter => (
        <FilterItem
          key={filter.id}
          filter={filter}
          selectedValues={filtersBy[filter.id] ?? noValues}
          setFilterBy={setFilterBy}
        />
      ))}
    </Animated.View>
  );
}
