/*
 * Draws the grocery listing in two forms: the home, with a search bar on top, and a listing page
 * with a header and filters. `useListing` holds the content and `useFilterRequests` tells whether
 * a narrowing is under way; pills and top filters both send their requests through the latter, so
 * they share one listing and replace each other's requests. The same block of pills and rows
 * serves both forms. A sticky cart follows the screen in either case.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, View } from "react-native";
import type { CatalogListProps } from "../../../../src/catalog/listing/CatalogList";
import { ListingEmpty } from "../../../../src/catalog/listing/ListingEmpty";
import { ListingRows } from "../../../../src/catalog/listing/ListingRows";
import { useListing, useListingState } from "../../../../src/catalog/listing/useListing";
import { withActiveScreen } from "../../../../src/cms/IsActiveScreen";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import type { CompoundFlatListHandle } from "../../../../src/kit/CompoundFlatList";
import { HidableView } from "../../../../src/kit/HidableView";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { present } from "../../../../src/utils/present";
import { GroceryGmmReminder } from "../../GroceryGmmReminder";
import { GroceryStickyCart } from "../../GroceryStickyCart";
import { GroceryPLPNavPills } from "../GroceryPLPNavPills";
import { GroceryPLPTopFilters } from "../GroceryPLPTopFilters";
import { ListSkeleton } from "./ListSkeleton";
import { HomeSearchBarArea, PLPHeaderArea } from "./SearchArea";
import { styles } from "./styles";
import { useFilterRequests } from "./useFilterRequests";

/** Groceries that the customer pages through and narrows down in place; on the home below what the shop puts there. */
export const GroceryCatalogList = withActiveScreen<CatalogListProps>(function GroceryCatalogList(props) {
  const { navigator, isHomeScreen = false } = props;
  const list = useRef<CompoundFlatListHandle>(null);
  // Kept in a ref so that renders share one animated value. The rows receive it as their page
  // offset, and it is set back to zero when the identity changes.
  const offset = useRef(new Animated.Value(0)).current;
  const listing = useListing(props, list);
  const state = useListingState(listing);
  // What is left in `request` is the listing and the two answer callbacks, spread into pills and
  // top filters alike. They differ in the flag given beforehand: pills pass false and keep the
  // rows in view, top filters pass true and bring up the skeleton.
  const { isFiltering, isChangingSubCategory, onBeforeFilterRequest, ...request } = useFilterRequests(
    listing.content,
  );

  /** With another value the list is a new one, at its top, and its pills are back. */
  const identity = state.screenId;
  // Lags behind `identity` until `HidableView` calls `dataChangeReset`. The difference between the
  // two is what tells that view of new data.
  const [shownIdentity, setShownIdentity] = useState(identity);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list has not been scrolled
  useEffect(() => offset.setValue(0), [identity, offset]);

  const { mainCategory, subCategories, navPills } = state.categoryNavigationStructure ?? {};
  // Without a selected shelf the pills fall back to the code of the main category.
  const shelf = present(subCategories).find(({ isSelected }) => isSelected);
  // Content from the shop counts too: no products but two `cms` entries is not empty.
  const isEmpty = state.hits.length + state.cms.length === 0;
  // Facets without shelves get a single button that opens the filter sheet. With shelves, without
  // facets, or on an empty listing, the top filters stand there instead.
  const isV1FiltersUI = state.facets.length > 0 && present(subCategories).length === 0;

  const empty = <ListingEmpty host={props} listing={listing} />;
  const pills = (
    <GroceryPLPNavPills
      {...request}
      navPills={present(navPills).map((row) => present(row).filter(hasMembers))}
      selectedMainFilterCode={shelf?.code ?? mainCategory?.code}
      isFiltering={isFiltering}
      onBeforeFilterRequest={() => onBeforeFilterRequest(false)}
    />
  );
  // The pills stay above the empty message, so a customer who has narrowed the listing down to
  // nothing can still take a pill off. In the filled list, `key={identity}` mounts the rows anew
  // for each new list.
  const contentAndNavPills = isEmpty ? (
    <View style={styles.content}>
      {pills}
      {empty}
    </View>
  ) : (
    <HidableView
      header={pills}
      dataChange={identity !== shownIdentity}
      dataChangeReset={() => setShownIdentity(identity)}
      content={
        isChangingSubCategory ? (
          <ListSkeleton />
        ) : (
          <ListingRows
            key={identity}
            ref={list}
            host={props}
            listing={listing}
            pageOffsetYAnimated={offset}
          />
        )
      }
    />
  );
  // A change of shelf needs no spinner of its own, as the skeleton stands in for the rows; loading
  // a page shows the spinner in any case.
  const isWaiting = state.isLoadingPage || (isFiltering && !isChangingSubCategory);
  const spinner = isWaiting ? <Loader style={styles.spinner} /> : null;

  if (isHomeScreen) {
    return (
      <>
        <ScreenView offsetHeader="none">
          <GroceryGmmReminder navigator={navigator} isHomeScreen />
          <HomeSearchBarArea {...props} />
          {contentAndNavPills}
          {spinner}
        </ScreenView>
        <GroceryStickyCart />
      </>
    );
  }
  return (
    <>
      <ScreenView offsetHeader={navigator.isTabScreen() ? "header" : "statusbar"}>
        <GroceryGmmReminder navigator={navigator} isHomeScreen={false} />
        <PLPHeaderArea {...props} category={mainCategory?.name} wanted={state.search.q} />
        {isV1FiltersUI && !isEmpty ? (
          <Button
            title={I18n.t("grocery_sort_filter")}
            onPress={listing.goToGroceryFilter}
            // Its answer would come after what the sheet finds.
            disabled={isFiltering}
            renderAfter={() => (
              <Image source={ThemeManager.icons.dailyDeliverySlotArrow()} style={styles.filterArrow} />
            )}
            style={styles.filterButton}
            textStyle={styles.filterText}
          />
        ) : (
          <GroceryPLPTopFilters
            {...request}
            mainCategory={mainCategory}
            subCategories={subCategories}
            isFiltering={isFiltering}
            onBeforeFilterRequest={() => onBeforeFilterRequest(true)}
          />
        )}
        {contentAndNavPills}
        {spinner}
      </ScreenView>
      <GroceryStickyCart />
    </>
  );
});
