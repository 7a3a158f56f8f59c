/*
 * Draws a horizontally scrolling bar of pills: one for sorting, one for all filters, and one for
 * each custom pill. It keeps no state, so what looks selected comes from the props. Most presses
 * open a screen through the navigator, handing it the current search and a callback that brings
 * the answer back. A toggle pill opens nothing: it works out the changed search itself and passes
 * it to onQuickPillPress.
 */
import type { ComponentProps } from "react";
import { Animated, ScrollView } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { codesOf, withFilter } from "../../../../src/catalog/filters/searchChanges";
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type {
  InstantCustomPill,
  InstantFilterAttribute,
  InstantListing,
  InstantSortAttribute,
} from "../InstantListing";
import type { OnLoadDone } from "../InstantListingContent";
import { getSortPillTitle } from "./getSortPillTitle";
import { InstantCatalogFilterPill } from "./InstantCatalogFilterPill";
import { InstantFilterPillTypes } from "./InstantFilterPillTypes";

interface Props {
  navigator: ScreenNavigator;
  style?: ComponentProps<typeof Animated.View>["style"];
  filterAttributes?: readonly InstantFilterAttribute[];
  sortAttributes?: readonly InstantSortAttribute[];
  customPills?: readonly InstantCustomPill[];
  search: CatalogSearchQuery;
  /** What clearing all filters leads back to. */
  initialSearch: CatalogSearchQuery;
  nbHits?: number;
  selectedFiltersCount?: number;
  /**
   * Takes a finished listing, since a filter screen answers with one, whereas onQuickPillPress
   * takes a search that has still to be loaded.
   */
  onApplyFilter: (answer: InstantListing) => void;
  onApplySort: (attribute: InstantSortAttribute) => void;
  onQuickPillPress: (search: CatalogSearchQuery, onDone: OnLoadDone) => void;
}

/**
 * A count that is zero or undefined leaves the title bare: "Filter" with 1 gives "Filter (1)",
 * "Brand" with 0 stays "Brand".
 */
const withCount = (title: string, count = 0) => (count > 0 ? `${title} (${count})` : title);

const { SORT, FILTER, DROPDOWN, PRICE } = InstantFilterPillTypes;

/** Sorting, all filters, and those that the shop puts forward, side by side above a listing. */
export function InstantCatalogFilterPills(props: Props) {
  const { search, initialSearch, nbHits, selectedFiltersCount = 0, onApplyFilter, onApplySort } = props;
  const navigator = oneAtATime(props.navigator);
  const [filterAttributes, sortAttributes] = [present(props.filterAttributes), present(props.sortAttributes)];
  const customPills = present(props.customPills);
  // With nothing to offer, the bar goes altogether instead of leaving an empty strip 48 high. No
  // hooks are called in this component, so it may return early.
  if (filterAttributes.length + sortAttributes.length + customPills.length === 0) return null;

  const openSort = () => {
    AnalyticsZAT.track("sort_click");
    const passProps = { sortAttributes, onApplySort };
    void navigator.showOverlay({ screen: "zarn.InstantSortScreen", passProps });
  };
  const openFilters = () => {
    AnalyticsZAT.track("filter_click");
    const passProps = { search, nbHits, filterAttributes, initialSearch, onApplyFilter };
    void navigator.showModal({ screen: "zarn.InstantFiltersScreen", passProps });
  };
  // Reshapes the pill into the single filter attribute that the screen expects, with attributeCode
  // passed on as code.
  const openOptions = ({ attributeCode: code, options, title }: InstantCustomPill) => {
    AnalyticsZAT.track("filter_pill_dropdown_click", { fc: code });
    const filterAttribute = { code, options, title };
    const passProps = { filterAttribute, search, onApplyFilter, isOverlay: true };
    void navigator.showOverlay({ screen: "zarn.InstantFilterGenericScreen", passProps });
  };
  // The four bounds go under data, where the options screen gets a list of options instead. Unlike
  // the other pills, this one tracks no event.
  const openPrice = (pill: InstantCustomPill) => {
    const { attributeCode: code, title, minDefault, maxDefault, minUser, maxUser } = pill;
    const filterAttribute = { code, data: { minDefault, maxDefault, minUser, maxUser }, title };
    const passProps = { filterAttribute, search, onApplyFilter, isOverlay: true };
    void navigator.showOverlay({ screen: "zarn.InstantFilterPriceScreen", passProps });
  };
  const toggle = ({ attributeCode, optionCode = "", isSelected }: InstantCustomPill, onDone: OnLoadDone) => {
    const name = isSelected ? "filter_pill_clear" : "filter_pill_click";
    // The server may send a code as a number. As text, 7 becomes "7", which the strict comparison
    // below can match.
    const option = String(optionCode);
    AnalyticsZAT.track(name, { fc: attributeCode, fv: [option] });
    // The option is taken out first in either case, so adding it can't list it twice. From
    // ["light"], pressing an unselected "organic" gives ["light", "organic"], and pressing a
    // selected "light" gives [].
    const others = codesOf(search.f?.[attributeCode]).filter((code) => code !== option);
    const codes = isSelected ? others : [...others, option];
    props.onQuickPillPress(withFilter(search, attributeCode, codes), onDone);
  };

  const { instantSort, instantFilter, instantFilterDropdownArrow, instantModalClose } = ThemeManager.icons;
  // An empty sort object counts as unsorted, so the pill then keeps its general title and isn't
  // marked.
  const isSorted = Boolean(search.sort && Object.keys(search.sort).length > 0);
  return (
    <Animated.View style={[styles.bar, props.style]}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {sortAttributes.length > 0 ? (
          <InstantCatalogFilterPill
            key={SORT}
            title={isSorted ? getSortPillTitle(search.sort, sortAttributes) : I18n.t("instant_sort")}
            isSelected={isSorted}
            icon={instantSort()}
            endIcon={instantFilterDropdownArrow()}
            onPress={openSort}
          />
        ) : null}
        {filterAttributes.length > 0 ? (
          <InstantCatalogFilterPill
            key={FILTER}
            title={withCount(I18n.t("instant_filter"), selectedFiltersCount)}
            isSelected={selectedFiltersCount > 0}
            icon={instantFilter()}
            endIcon={instantFilterDropdownArrow()}
            onPress={openFilters}
          />
        ) : null}
        {customPills.map((pill, index) => {
          const { type, title = "", isSelected = false } = pill;
          // The index is needed because pills may share both type and attribute, as two options of
          // one filter do. They become "single-0" and "single-1".
          const key = `${type}-${index}`;
          if (type === DROPDOWN) {
            return (
              <InstantCatalogFilterPill
                key={key}
                title={withCount(title, pill.countSelected)}
                isSelected={isSelected}
                endIcon={instantFilterDropdownArrow()}
                onPress={() => openOptions(pill)}
              />
            );
          }
          // The closing icon stands on a selected price or toggle pill. Pressing a price pill
          // opens its screen whether or not it is selected.
          const endIcon = isSelected ? instantModalClose() : undefined;
          const look = { title, isSelected, endIcon };
          // The toggle is the fallback: a pill with an unknown type, or none, ends up there too.
          return type === PRICE ? (
            <InstantCatalogFilterPill key={key} {...look} onPress={() => openPrice(pill)} />
          ) : (
            <InstantCatalogFilterPill
              key={key}
              {...look}
              isToggle
              onPress={(onDone) => toggle(pill, onDone)}
            />
          );
        })}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 48, justifyContent: "center" },
  row: { alignItems: "center", gap: 8, paddingStart: 8, paddingEnd: 16 },
});
