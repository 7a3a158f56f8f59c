/*
 * Draws one filter pill and turns a touch on it into a changed search. A pill that stands for a
 * single value works the change out at once through `pillSearch`; one that stands for a whole
 * facet opens a sheet, which returns the changed search. Both ways end in `handOver`, which passes
 * it to the filters screen or to the listing, and both are reported to analytics.
 */
import { memo, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { FoodFilterTypes } from "../../../../marketplaces/food/FoodConstants";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { Image } from "../../../kit/Image";
import { Loader } from "../../../kit/Loader";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CatalogFacet, CatalogNavPill, CatalogSearchQuery } from "../../CatalogPageData";
import { detailSheet } from "../detailScreen";
import { choicesIn } from "../searchChanges";
import { chosenValue, facetOfPill, isChosen, opensFacet, pillSearch } from "./pillSearch";
import { styles } from "./styles";

export interface CatalogListNavPillProps {
  navPill: CatalogNavPill;
  /** Its place among the pills of its row, and how many there are. */
  index: number;
  length: number;
  /**
   * The search as it stands now; a change is built from it and handed on, never kept here.
   */
  search: CatalogSearchQuery;
  facets?: readonly CatalogFacet[];
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  selectedFromItem?: boolean;
  /** Stands in the search row. */
  isSticky?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  /** Of the filters screen, which tells of a failure itself. */
  onApplyFilter?: (search: CatalogSearchQuery) => Promise<unknown>;
  /** Of a listing: `done` is called when the search has loaded or failed. */
  onSearchChange?: (search: CatalogSearchQuery, done: () => void) => void;
}

/**
 * Leaves out empty parts: "colour" and "a" give "colour/a", while a missing filter gives just "a".
 */
const joined = (...parts: unknown[]) => parts.filter(Boolean).join("/");

/** A pill above a listing: one value of a filter, on or off, or the way to all values of one. */
export const CatalogListNavPill = memo(function CatalogListNavPill(props: CatalogListNavPillProps) {
  const { navPill, index, length, isSticky, search, facets } = props;
  const { navigator, canonicalUrl, selectedFromItem } = props;
  // Whether the pill is on comes from `navPill` and not from `search`, so after a touch it changes
  // only when the parent passes a new pill.
  const { code, name, filter, type, isSelected = false } = navPill;
  const [isLoading, setLoading] = useState(false);
  const isDropdown = opensFacet(navPill);
  // Adds an `id` to a report in the food marketplace alone; spreading undefined elsewhere adds no
  // key.
  const ofFood = (id: unknown) => (Marketplace.isFood() ? { id } : undefined);

  // `onApplyFilter` goes first if both callbacks are given. Its rejection is swallowed here, since
  // the filters screen reports it, and the pill shows no loader on that way.
  const handOver = (changed: CatalogSearchQuery) => {
    if (props.onApplyFilter) {
      props.onApplyFilter(changed).catch(() => undefined);
      return;
    }
    // The pill stays busy until `done` is called, so a listing has to call it after a failure too.
    setLoading(true);
    props.onSearchChange?.(changed, () => setLoading(false));
  };

  // `selected` is read from the changed search, so the reports tell the state after the touch.
  // When the pill is switched off, the touch is reported with an empty label.
  const toggle = () => {
    const changed = pillSearch(search, navPill);
    const selected = isChosen(changed, navPill);
    handOver(changed);
    Analytics.trackTouch({ eventAction: "touch_nav_pill", eventLabel: selected ? code : "" });
    AnalyticsZAT.track("navpill_facet_clicked", {
      code,
      selected,
      value: code,
      curl: canonicalUrl,
      ...ofFood(joined(filter, code)),
    });
  };

  // The sheet gets the current search and the data of the pill's facet, and the type of the facet
  // decides which sheet opens. An empty `filterName` falls back to the pill's name. Radio and sort
  // pills allow one choice even if the pill doesn't say so itself.
  const openFacet = () => {
    const facet = facetOfPill(navPill, facets);
    void navigator.showOverlay({
      screen: detailSheet(facet.type),
      passProps: {
        search,
        data: facet.data,
        code: facet.code,
        canonicalUrl,
        isOverlay: true,
        filterName: navPill.filterName || name,
        isSingleSelection:
          navPill.isSingleSelection || type === FoodFilterTypes.RADIO || type === FoodFilterTypes.SORT,
        selectedFromItem,
        // Settles once the search is handed over, not when it has loaded; on a listing the pill's
        // own loader shows the wait.
        onApplyFilter: async (changed: CatalogSearchQuery) => {
          // A search without a sort leaves both undefined, and `joined` then gives an empty id.
          const { by, dir } = changed.sort ?? {};
          AnalyticsZAT.track("navpill_dropdown_selected", {
            code,
            value: chosenValue(changed, code),
            curl: canonicalUrl,
            ...ofFood(type === FoodFilterTypes.SORT ? joined(by, dir) : joined(filter, code)),
          });
          handOver(changed);
        },
      },
    });
    AnalyticsZAT.track("navpill_dropdown_clicked", { code, curl: canonicalUrl, ...ofFood(navPill.id) });
  };

  // Counted for selected dropdowns only, and shown from 2 upwards: one chosen value leaves the
  // pill without a badge, three give it a "3".
  const count = isDropdown && isSelected ? choicesIn(search, filter ?? code).length : 0;
  const { icons, colors } = ThemeManager;
  // The loader takes the place of badge, chevron and cross, so they never stand beside it. A pill
  // alone in its row is both first and last and gets both styles, unless it is sticky. The
  // caller's style comes last and wins.
  return (
    <Touchable
      accessibilityLabel={name}
      accessibilityRole={isDropdown ? "button" : "checkbox"}
      accessibilityState={isDropdown ? undefined : { checked: isSelected }}
      activeOpacity={props.activeOpacity}
      isBusy={isLoading}
      onPress={isDropdown ? openFacet : toggle}
      style={[
        styles.pill,
        !isSticky && index === 0 && styles.first,
        !isSticky && index === length - 1 && styles.last,
        isSelected && styles.selected,
        isSticky && styles.sticky,
        props.style,
      ]}
    >
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
        {name}
      </Text>
      {count > 1 && !isLoading ? (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      ) : null}
      {isLoading ? <Loader size={14} color={colors.accentColor()} style={styles.loader} /> : null}
      {isDropdown && !isLoading ? <Image source={icons.chevronDown()} style={styles.chevron} /> : null}
      {!isDropdown && isSelected && !isLoading ? <Image source={icons.close()} style={styles.cross} /> : null}
    </Touchable>
  );
});
