/*
 * Takes a search text for one store, asks for suggestions limited to it and opens the results
 * there. The store's record is loaded alongside: the suggestion modules wait for it, but searching
 * and the recent searches go on with the bare store code. Each search is stored before the results
 * open.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { HTModuleWrapper } from "../../home/HTModuleWrapper";
import { htNavigation } from "../../navigation/htNavigation";
import { useHTStoreInfo } from "../../store/useHTStoreInfo";
import { HTSearchBar } from "../HTSearchBar";
import { RecentSearches } from "../RecentSearches";
import { styles } from "../styles";
import { useHTGlobalSearch } from "../useHTGlobalSearch";
import { useHTRecentSearch } from "../useHTRecentSearch";

export interface HTStoreSearchScreenProps extends ScreenProps {
  storeCode: string;
}

/** Where the customer says what to look for in a store. */
export const HTStoreSearchScreen: ScreenComponent = ({ storeCode, navigator }: HTStoreSearchScreenProps) => {
  // Shared by the first request and by each later one in change, so the store filter can't get
  // lost when the text changes.
  const suggest = { type: "suggest", "f[store_code]": storeCode } as const;
  const { data, dispatchSearch } = useHTGlobalSearch(suggest);
  const info = useHTStoreInfo(storeCode, navigator);
  const recent = useHTRecentSearch();
  const { addSearchQuery } = recent;
  const [q, setQ] = useState<string>();
  // A search needn't wait for the store's record.
  const store = info.store ?? { storeCode };

  // Passing no text clears the bar and asks for the store's suggestions without a query, again
  // from page 1.
  const change = (query?: string) => {
    setQ(query);
    dispatchSearch({ ...suggest, page: 1, q: query });
  };
  // Passes on the full record if it has arrived, otherwise only the code, in which case the
  // results have no store name to show.
  const search = (query: string) => {
    void addSearchQuery(query);
    htNavigation(navigator).goToSearchResults(query, store);
  };
  // modules stays undefined until the record is there, even if suggestions came first, because the
  // wrapper is given info.store and not the fallback. The footer takes the fallback, so recent
  // searches can be used at once. Unlike clearing, cancel leaves the screen.
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <HTSearchBar
          searchQuery={q}
          placeholderText={I18n.t("ht_search_search_for_item")}
          onSearchQueryChange={change}
          viewClearButton
          goToSearchResults={search}
          navigator={navigator}
          autoFocusOnVisible
          onCancel={() => void navigator.pop()}
        />
      </View>
      <HTModuleWrapper
        modules={info.store && data}
        navigator={navigator}
        showHeaders
        store={info.store}
        onAddSearchQuery={addSearchQuery}
        footer={q ? undefined : <RecentSearches {...recent} navigator={navigator} store={store} />}
      />
    </View>
  );
};

HTStoreSearchScreen.options = () => ({ topBar: { drawBehind: false, title: { text: "" } } });
