/*
 * Draws the sort orders as a radio group inside a collapsible block. It keeps no state: the
 * current sort and the open filter's code come in as props, and choosing, opening and clearing go
 * back to the parent through callbacks. What is ticked therefore changes once the parent passes a
 * new sort down.
 */
import { View } from "react-native";
import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { getGrocerySortOptions, type SortOption } from "../../../../src/catalog/sortOptions";
import { I18n } from "../../../../src/i18n/I18n";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FilterBlock } from "../FilterBlock";

/**
 * Shares the single openedFilter string with the facet codes, so opening the sort block closes
 * whichever facet was open.
 */
export const SORT_BY = "sortBy";

interface Props {
  sort: CatalogSearchQuery["sort"];
  /** The code of the filter that is open. */
  openedFilter: string;
  onSelectSortOption: (option: SortOption) => void;
  onToggleSortFilter: () => void;
  onClearSortFilter: () => void;
}

/** The cheapest first, or the dearest. */
export function GroceryFilterSortOptions(props: Props) {
  const { sort, openedFilter, onSelectSortOption, onToggleSortFilter, onClearSortFilter } = props;
  const options = getGrocerySortOptions();
  const { radio2CheckedGreen, radio2UncheckedGreen } = ThemeManager.icons;
  return (
    <FilterBlock
      title={I18n.t("sort_by")}
      selection={options.find(({ value }) => value === sort?.dir)?.name}
      isOpen={openedFilter === SORT_BY}
      onToggle={onToggleSortFilter}
      onClear={onClearSortFilter}
    >
      <View accessibilityRole="radiogroup">
        {options.map((option) => {
          // Field and direction must both match, as two options may sort by the same field in
          // opposite directions.
          const isSelected = sort?.by === option.by && sort.dir === option.value;
          return (
            <RadioRow
              key={`${option.by}${option.value}`}
              title={option.name}
              isSelected={isSelected}
              mark={isSelected ? radio2CheckedGreen() : radio2UncheckedGreen()}
              onPress={() => onSelectSortOption(option)}
            />
          );
        })}
      </View>
    </FilterBlock>
  );
}
