/*
 * Chooses between three outcomes for the place above a page: a compact search bar that names the
 * store, the general search bar, or nothing. The store is looked at first, so its page gets a bar
 * even where a page without a store would have none.
 */
import type { Animated } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { StoreInfo } from "../../navigation/storeInfo";
import { SearchBarButton } from "../../search/SearchBarButton";
import { StyleSheet } from "../../theme/StyleSheet";

interface Props {
  navigator: ScreenNavigator;
  storeInfo?: StoreInfo;
  isHomeScreen: boolean;
  isCategoriesScreen: boolean;
  /**
   * Handed on to the store's bar only; the general bar does not get the scroll position.
   */
  pageOffsetYAnimated: Animated.Value;
}

/** The way into search above a page; a home page has it with its marketplaces. */
export function PageSearch(props: Props) {
  const { navigator, storeInfo, isHomeScreen, isCategoriesScreen, pageOffsetYAnimated } = props;
  if (storeInfo) {
    // A store without a name still gets its bar, with an empty brand in the placeholder.
    const brand = storeInfo.settings?.name ?? "";
    return (
      <SearchBarButton
        isCompact
        navigator={navigator}
        placeholderText={I18n.t("search_placeholder_store_page", { brand })}
        pageOffsetYAnimated={pageOffsetYAnimated}
      />
    );
  }
  // Reached only by pages without a store.
  if (isHomeScreen || Marketplace.isMoney()) return null;
  return (
    <SearchBarButton
      navigator={navigator}
      hideForSingleExperience={isCategoriesScreen}
      style={styles.search}
    />
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: "$edgeSpacing", marginVertical: 8 } });
