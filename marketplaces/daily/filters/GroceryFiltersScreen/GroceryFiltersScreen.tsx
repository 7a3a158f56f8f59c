/*
 * Lets a shopper sort and filter a grocery listing on a sheet, working on a draft copy of the
 * search. The sort block and the facet controls write their choices into that draft, and nothing
 * is requested until Apply sends it from the first page. An answer with products goes to the
 * parent and closes the sheet; an empty answer or an error shows a message and keeps the draft.
 * Clearing all skips the server and hands back the listing's first answer.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import type {
  CatalogFacet,
  CatalogListing,
  CatalogSearchQuery,
} from "../../../../src/catalog/CatalogPageData";
import { CatalogService } from "../../../../src/catalog/CatalogService";
import { firstPageOf } from "../../../../src/catalog/filters/searchChanges";
import { sortOf } from "../../../../src/catalog/sortOptions";
import type { CategoryNode } from "../../../../src/categories/CategoriesUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { FilterTypes } from "../../../../src/store/statuses";
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import { useNewest } from "../../../../src/utils/useNewest";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { FilterBlock } from "../FilterBlock";
import { GroceryFilterCategory } from "../GroceryFilterCategory";
import { type FilterValue, GroceryFilterGeneric } from "../GroceryFilterGeneric";
import { GroceryFilterSortOptions, SORT_BY } from "../GroceryFilterSortOptions";
import { GroceryRangeSlider } from "../GroceryRangeSlider";
import { choicesOf, chosenPrices, rangeOf, withChoice, withFilters } from "../search";
import { listOf, selectionName } from "../selectionName";
import { styles } from "./styles";

export interface GroceryFiltersScreenProps extends ScreenProps {
  search: CatalogSearchQuery;
  facets: readonly CatalogFacet[];
  /** The answer that the listing began with, which "clear all" brings back. */
  initialData: CatalogListing;
  /**
   * Gets the server's answer with false after Apply, or initialData with true after clearing all.
   */
  onApplyFilter: (answer: CatalogListing, isReset: boolean) => void;
}

const { CATEGORY, PRICE } = FilterTypes;

/** How a listing of groceries is sorted and narrowed down. Nothing changes in it until this is applied. */
export function GroceryFiltersScreen(props: GroceryFiltersScreenProps) {
  const { navigator, initialData, onApplyFilter } = props;
  // The props only seed the draft and its facets; later changes to them are not picked up while
  // the sheet is mounted.
  const [search, setSearch] = useState(props.search);
  const [facets, setFacets] = useState(props.facets);
  const [openedFilter, setOpenedFilter] = useState("");
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.SUCCESS);
  // The hit count before the next Apply, kept for analytics. It is a ref because nothing drawn
  // depends on it.
  const currentNbHits = useRef(initialData.nbHits ?? 0);
  // A ref rather than state, because it must block a second press that arrives before the next
  // render.
  const isApplying = useRef(false);
  const begin = useNewest();
  const currencyName = useAppSelector(({ groceryCart }) => groceryCart.cartData.currencyCode);
  const overlay = useRef<OverlayHandle>(null);

  // One string holds the open filter, so opening one closes the other; pressing the open one again
  // leaves "" and none open.
  const toggleFilter = (code: string) => setOpenedFilter((opened) => (opened === code ? "" : code));

  const updateFilter = async () => {
    if (isApplying.current) return;
    isApplying.current = true;
    // The returned check is asked again after the await, so that an answer arriving once the sheet
    // is gone is dropped without a message or callback.
    const isHere = begin();
    setScreenState(ScreenState.RELOADING);
    // Built once, so that the request, the analytics and the fallback below all use the same
    // search.
    const wanted = firstPageOf(search);
    try {
      const { data } = await CatalogService.getCatalogData(wanted);
      if (!isHere()) return;
      const nbHits = amountOf(data.nbHits);
      GroceryAnalytics.trackApplyFilterPlp(wanted, currentNbHits.current, nbHits);
      // Updated before the zero check, so a failed narrowing counts as well: after 40 hits and
      // then 0, the next Apply reports 0 as its count before.
      currentNbHits.current = nbHits;
      if (nbHits === 0) {
        showGenericError(I18n.t("no_products_matched"));
      } else {
        // The server's own version of the search replaces the draft when it sends one; otherwise
        // what was asked for stays.
        setSearch(data.search ?? wanted);
        setFacets(withoutNulls(present(data.facets)));
        onApplyFilter(data, false);
        overlay.current?.close();
      }
    } catch (error) {
      if (!isHere()) return;
      showGenericError(getDefaultApiError(error));
    }
    // Reached after success, after an empty answer and after an error, so the sheet can be applied
    // again with the same choices.
    isApplying.current = false;
    setScreenState(ScreenState.SUCCESS);
  };
  // Makes no request: the listing gets back the answer it began with.
  const clearAll = () => {
    overlay.current?.close();
    onApplyFilter(initialData, true);
  };

  // Picks the control by facet code: a category tree, a price slider, or a plain list of values
  // for other codes. Each one writes a new search into the draft.
  const controlOf = (facet: CatalogFacet) => {
    if (facet.code === CATEGORY) {
      return (
        <GroceryFilterCategory
          data={listOf<CategoryNode>(facet)}
          search={search}
          onSelect={(code) => setSearch(withFilters(search, { category: [code] }))}
        />
      );
    }
    if (facet.code === PRICE) {
      // Without a readable range, or when both ends are equal, there is nothing to slide between
      // and no slider is drawn. An end that hasn't been chosen stands at the end of the range.
      const range = rangeOf(facet.data);
      const { min, max } = chosenPrices(search);
      return range && range.max > range.min ? (
        <GroceryRangeSlider
          rtl={I18n.isRTL()}
          currencyName={currencyName}
          lowerValue={min ?? range.min}
          upperValue={max ?? range.max}
          minValue={range.min}
          maxValue={range.max}
          onChangeComplete={(priceMin, priceMax) => setSearch(withFilters(search, { priceMin, priceMax }))}
        />
      ) : null;
    }
    return (
      <GroceryFilterGeneric
        selectedItems={choicesOf(search, facet.code)}
        // Some are numbers; what is chosen is kept as texts.
        data={listOf<FilterValue>(facet).map((value) => ({ ...value, code: String(value.code) }))}
        onSelect={(values) =>
          setSearch(
            withChoice(
              search,
              facet.code,
              values.map(({ code }) => code),
            ),
          )
        }
      />
    );
  };
  // Categories and lists are emptied, but a price goes back to its full range: with a facet from
  // 0.50 to 99.50 the search then holds priceMin 0.5 and priceMax 99.5. If the range can't be
  // read, the price stays as it was.
  const clearFilter = (facet: CatalogFacet) => {
    if (facet.code === CATEGORY) setSearch(withFilters(search, { category: [] }));
    else if (facet.code !== PRICE) setSearch(withChoice(search, facet.code, []));
    else {
      const range = rangeOf(facet.data);
      if (range) setSearch(withFilters(search, { priceMin: range.min, priceMax: range.max }));
    }
  };

  const compoundData = [
    section({
      renderItem: () => (
        <GroceryFilterSortOptions
          openedFilter={openedFilter}
          sort={search.sort}
          onSelectSortOption={(option) => setSearch({ ...firstPageOf(search), sort: sortOf(option) })}
          onToggleSortFilter={() => toggleFilter(SORT_BY)}
          onClearSortFilter={() => setSearch({ ...search, sort: null })}
        />
      ),
    }),
    section<CatalogFacet>({
      data: facets,
      // The index keeps keys apart even if two facets share a code.
      keyExtractor: ({ code }, index) => `${code}-${index}`,
      // The control is mounted just while its filter is open, so state of its own, such as text
      // typed into a list's search, is lost on closing. The choices survive, as they live in the
      // draft.
      renderItem: (facet) => (
        <FilterBlock
          title={facet.name}
          selection={selectionName(facet, search, currencyName)}
          isOpen={openedFilter === facet.code}
          onToggle={() => toggleFilter(facet.code)}
          onClear={() => clearFilter(facet)}
        >
          {openedFilter === facet.code ? controlOf(facet) : null}
        </FilterBlock>
      ),
    }),
  ];

  // While a request runs the sheet is told that it can't be closed, and the feedback view gets the
  // reloading state.
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={I18n.t("grocery_sort_filter")}
      hideCloseButton
      canBeClosed={screenState !== ScreenState.RELOADING}
      shouldHandleKeyboard
      animationArbitraryHeight={700}
      childrenContainerStyle={styles.sheet}
    >
      {() => (
        <FeedbackView state={screenState} offsetHeader="none">
          {() => (
            <>
              <View style={styles.header}>
                <Button title={I18n.t("grocery_clear_all")} onPress={clearAll} textStyle={styles.clearAll} />
                <Text accessibilityRole="header" style={styles.title}>
                  {I18n.t("grocery_sort_filter")}
                </Text>
                <Button title={I18n.t("common_cancel")} onPress={() => overlay.current?.close(true)} />
              </View>
              <CompoundFlatList
                compoundData={compoundData}
                isKeyboardAware
                keyboardShouldPersistTaps="handled"
                offsetHeader="none"
              />
              <View style={styles.footer}>
                <PrimaryButton
                  title={I18n.t("apply")}
                  onPress={() => void updateFilter()}
                  style={styles.apply}
                />
              </View>
            </>
          )}
        </FeedbackView>
      )}
    </Overlay>
  );
}
