/*
 * Shows a store's shelves as tabs with the products of the chosen one below, under a bar that
 * leads to the search within the store. On opening it loads the shelves and the basket. The tabs
 * are worked out anew on each render from the loaded rows and the shelf the screen was opened
 * with, and the chosen code decides which products are loaded. Basket data and operations come
 * from the caller and are handed on to the products.
 */
import { useCallback, useEffect, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { HorizontalScrollView } from "../../../src/kit/HorizontalScrollView";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { HTBasketHook } from "../basket/useHTBasket";
import type { HTOperationality } from "../catalog/HTStoreData";
import type { HTSuperCategory } from "../catalog/HTWidgetData";
import { htNavigation } from "../navigation/htNavigation";
import { HTSearchBar } from "../search/HTSearchBar";
import { CategoryProducts } from "./CategoryProducts";
import { StoreServiceabilityBanner } from "./StoreServiceabilityBanner";
import { styles } from "./styles";
import { useHTContentSearch } from "./useHTContentSearch";

export interface HTCategoryTabsProps extends HTBasketHook {
  /** A link knows no more than the code. */
  categoryItem?: Partial<HTSuperCategory>;
  storeCode: string;
  navigator: ScreenNavigator;
  storeOperationality?: HTOperationality;
}

/** The shelves of a store side by side, and what is on the chosen one. */
export function HTCategoryTabs(props: HTCategoryTabsProps) {
  const { categoryItem, storeCode, navigator, storeOperationality } = props;
  const { basket, isLoading, fetchBasket, incrementItemQty, decrementItemQty } = props;
  const { data, dispatchContentSearch } = useHTContentSearch(navigator);
  // The shelf passed in counts just for the first render. After that a press on a tab decides, and
  // a later change of the prop doesn't move the choice.
  const [chosen, setChosen] = useState(categoryItem?.superCategoryCode);
  const loadShelves = useCallback(
    () => void dispatchContentSearch({ type: "super_category", page: 1, "f[store_code]": storeCode }),
    [dispatchContentSearch, storeCode],
  );
  // Runs again when the store code changes, since that makes loadShelves a new function.
  useEffect(() => {
    loadShelves();
    void fetchBasket();
  }, [loadShelves, fetchBasket]);

  // Some rows show a few of them, the last one all.
  const shelves: readonly Partial<HTSuperCategory>[] = [
    ...(data ?? []).flatMap(({ superCategories = [] }) => superCategories),
    ...(categoryItem?.title ? [categoryItem] : []),
  ];
  // A Map keeps the place of a code's first entry but the value of its last. From dairy, bread,
  // dairy come two tabs, dairy and bread, with dairy's later title. The shelf passed in stands
  // last, so its title wins, and until the rows arrive it is the one tab. Without a title it gets
  // no tab of its own.
  const categories = [...new Map(shelves.map((shelf) => [shelf.superCategoryCode, shelf])).values()];
  // With nothing chosen the first shelf counts, as soon as there is one. A code from a link works
  // before its tab is known, so its products needn't wait for the shelves.
  const code = chosen ?? categories[0]?.superCategoryCode;
  // Using the code as key gives each shelf a fresh CategoryProducts, so the pages and errors of
  // one don't carry over to the next. While no code is known, no products are drawn. A retry there
  // also loads the shelves, but just as long as they are missing.
  return (
    <View style={styles.screen}>
      <HTSearchBar
        placeholderText={I18n.t("ht_store_search")}
        customStyle={styles.search}
        onPress={() => htNavigation(navigator).goToStoreSearch("", storeCode)}
      />
      <View role="tablist">
        <HorizontalScrollView
          data={categories}
          extraData={code}
          selectedIndex={categories.findIndex(({ superCategoryCode }) => superCategoryCode === code)}
          keyExtractor={({ superCategoryCode = "" }) => superCategoryCode}
          style={styles.tabs}
          renderItem={({ item: { superCategoryCode, title } }) => {
            const isChosen = superCategoryCode === code;
            return (
              <Touchable
                accessibilityLabel={title}
                accessibilityRole="tab"
                aria-selected={isChosen}
                onPress={() => setChosen(superCategoryCode)}
                style={[styles.tab, isChosen && styles.selectedTab]}
              >
                <Text style={[styles.tabText, isChosen && styles.selectedTabText]}>{title}</Text>
              </Touchable>
            );
          }}
        />
      </View>
      {storeOperationality?.isOperational === false ? (
        <StoreServiceabilityBanner operationality={storeOperationality} />
      ) : null}
      {code ? (
        <CategoryProducts
          key={code}
          superCategoryCode={code}
          onRetry={data ? undefined : loadShelves}
          {...{ storeCode, navigator, basket, isLoading, incrementItemQty, decrementItemQty }}
        />
      ) : null}
    </View>
  );
}
