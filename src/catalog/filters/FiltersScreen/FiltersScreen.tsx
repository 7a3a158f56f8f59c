/*
 * Lists the filters, sort orders and pills of a search and lets the customer refine it before
 * anything changes in the listing. If the search came with options of its own, these alone decide
 * which rows appear and in what order; otherwise the rows are built from the facets and the pills.
 * Each choice, made here or on a detail screen, goes through updateFilter, which loads an answer
 * and redraws the rows from it. The bar at the bottom then applies the outcome or resets it.
 */
import { Fragment } from "react";
import { ScrollView } from "react-native";
import { FoodFilterTypes } from "../../../../marketplaces/food/FoodConstants";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { FeedbackView } from "../../../kit/FeedbackView";
import { ScreenView } from "../../../kit/ScreenView";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenProps } from "../../../navigation/screens";
import { FilterTypes } from "../../../store/statuses";
import { StyleSheet } from "../../../theme/StyleSheet";
import { hasMembers } from "../../../utils/hasMembers";
import { present } from "../../../utils/present";
import type { CatalogFacet, CatalogNavPill, SearchOption } from "../../CatalogPageData";
import { getSortOptions, sortIdOf, sortOf } from "../../sortOptions";
import { IS_FBZ } from "../deliveryOptions";
import { detailScreen } from "../detailScreen";
import type { SortEntry } from "../FilterGenericScreen/options";
import { FilterListItem } from "../FilterListItem";
import { ButtonBar } from "./ButtonBar";
import { MorePills } from "./MorePills";
import { SortSection } from "./SortSection";
import { type RefinementProps, useRefinement } from "./useRefinement";

export type FiltersScreenProps = RefinementProps;

const { SORT, MULTI_SELECT, RADIO, NAVPILL } = FoodFilterTypes;
const { PRODUCT_RATING, PRICE_RANGE } = FilterTypes;

/** Ratings are worth a row only where they differ; the delivery has a control of its own above the listing. */
const isListed = ({ code, type, data }: CatalogFacet) =>
  type === PRODUCT_RATING ? Object.keys(data ?? {}).length > 1 : code !== IS_FBZ;

/** All that a listing can be narrowed by. Each step is counted at once and shown in the listing when applied. */
export function FiltersScreen(props: FiltersScreenProps & ScreenProps) {
  const { navigator } = props;
  const refinement = useRefinement(props, navigator);
  // The refined values replace the props of the same name here, so the rows show the latest answer
  // and not the one the screen was opened with.
  const { search, facets, navPills, nbHits = 0, canonicalUrl, updateFilter, applyFilters } = refinement;
  const searchOptions = present(refinement.searchOptions);
  // Switches the whole screen between the two sources of rows. An empty list of options counts as
  // none and falls back to the facets.
  const selectedFromItem = searchOptions.length > 0;

  // The hook has already shown the error by the time the promise rejects; the catch only prevents
  // an unhandled rejection.
  const refine = (changed: typeof search) => void updateFilter(changed).catch(() => undefined);

  // The detail screen gets the search as it is now and hands its change to updateFilter, not to
  // the listing. Only the radio type limits it to a single choice.
  const openFilter = ({ name = "", type, code, data }: CatalogFacet) => {
    AnalyticsZAT.track("filter_category_dropdown", { category_name: name });
    void navigator.push({
      screen: detailScreen(type),
      passProps: {
        search,
        data,
        code,
        canonicalUrl,
        onApplyFilter: updateFilter,
        isOverlay: false,
        isSingleSelection: type === RADIO,
        selectedFromItem,
        filterName: name,
      },
    });
  };

  const filterRow = (filter: CatalogFacet) => (
    <FilterListItem
      filter={filter}
      search={search}
      onPress={() => openFilter(filter)}
      onApplyFilter={updateFilter}
      selectedFromItem={selectedFromItem}
    />
  );

  // The key joins the number of hits and of pills, so an answer that changes either one mounts a
  // new strip: going from 120 hits to 45 with 6 pills turns "120-6" into "45-6". State kept inside
  // the old strip is lost then.
  const morePills = (pills: readonly CatalogNavPill[]) => (
    <MorePills
      key={`${nbHits}-${pills.length}`}
      pills={pills}
      search={search}
      facets={facets}
      canonicalUrl={canonicalUrl}
      navigator={navigator}
      onApplyFilter={updateFilter}
      selectedFromItem={props.searchOptions !== undefined}
    />
  );

  // Here the entries themselves say which one is selected, and a missing flag counts as not
  // selected.
  const serverSort = (entries: readonly SortEntry[]) => (
    <SortSection
      options={entries.map(({ name = "", sortBy, sortDir, isSelected }) => ({
        name,
        isSelected: isSelected === true,
        // Replaces only the sort and keeps the rest of the search, so the filters chosen so far
        // stay in force.
        onPress: () => refine({ ...search, sort: { by: sortBy, dir: sortDir } }),
      }))}
    />
  );

  // Offers the app's own sort orders, for when the search brings no options. The selected one is
  // found by comparing ids with the sort of the current search.
  const ownSort = () => (
    <SortSection
      options={getSortOptions().map((option) => ({
        name: option.name,
        isSelected: option.id === sortIdOf(search.sort),
        onPress: () => refine({ ...search, sort: sortOf(option) }),
      }))}
    />
  );

  // Turns one option into its row. A type not listed here draws nothing, so a new type needs a
  // case of its own.
  const optionRow = (option: SearchOption) => {
    // Data that is not an array gives no entries. Only the sort and pill cases use them; the
    // filter rows get the option's data untouched.
    const entries = present(Array.isArray(option.data) ? option.data : []);
    switch (option.type) {
      case SORT:
        return serverSort(entries as SortEntry[]);
      case NAVPILL:
        return morePills(entries as CatalogNavPill[]);
      case MULTI_SELECT:
      case PRICE_RANGE:
        // A row needs a code to find its choices in the search, so the type stands in where the
        // option has none.
        return filterRow({ ...option, code: option.code ?? option.type });
      case RADIO:
        // Radio options go by the type even where they have a code of their own.
        return filterRow({ ...option, code: RADIO });
      default:
        return null;
    }
  };

  // The list and the bar are both drawn inside the feedback view, which is told of each reload
  // through the screen state. Keys include the index because types and codes may repeat or be
  // missing.
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView state={refinement.screenState}>
        {() => (
          <>
            <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
              {selectedFromItem ? (
                searchOptions.map((option, index) => (
                  <Fragment key={`${option.type}-${option.code}-${index}`}>{optionRow(option)}</Fragment>
                ))
              ) : (
                <>
                  {Marketplace.isFood() && ownSort()}
                  {present(facets)
                    .filter(isListed)
                    .map((facet, index) => (
                      <Fragment key={`${facet.code}-${index}`}>{filterRow(facet)}</Fragment>
                    ))}
                  {morePills(present(navPills).filter(hasMembers))}
                </>
              )}
            </ScrollView>
            <ButtonBar
              nbHits={nbHits}
              onReset={() => void applyFilters(true)}
              onApply={() => void applyFilters()}
            />
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}

/**
 * The background is a function, so the marketplace is not asked while this module loads.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: () => (Marketplace.isFood() ? "$lightGrayColor" : "$whiteColor") },
  list: { flex: 1, paddingTop: 8 },
});
