/*
 * Shows a scrolling list of the recent searches followed by the shop's modules, and asks for the
 * modules when the store has none. Presses on the chips go straight back to the screen through
 * onSearch and onRemove. The modules come in as a prop, so a request made here returns by way of
 * the store and the screen.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import { keyOfRow } from "../../../../src/cms/useRows";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { RecentSearch } from "../../../../src/search/RecentSearches";
import { SearchActions } from "../../../../src/search/SearchActions";
import type { AppState } from "../../../../src/store/AppState";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { RecentChips } from "./RecentChips";

interface Props {
  navigator: ScreenNavigator;
  /** What the shop proposes. The screen holds it, because this list goes while something is typed. */
  modules: readonly CmsModuleItem[];
  recentSearches: readonly RecentSearch[];
  onSearch: (text: string) => void;
  onRemove: (text: string) => void;
}

/** Before anything is typed: earlier searches, and what the shop proposes. */
export function PresearchList({ navigator, modules, recentSearches, onSearch, onRemove }: Props) {
  const { handler, referenceOf } = useVisibility();
  const store = useStore<AppState>();
  // Runs each time the list is mounted, which is each time the field becomes empty. Reading the
  // store directly avoids a subscription, and the length check keeps modules that have already
  // come from being requested again.
  useEffect(() => {
    // They come with a change to this marketplace. An app that started in it has none yet.
    if (store.getState().search.presearchCMS.length === 0) store.dispatch(SearchActions.getPresearchCMS());
  }, [store]);

  const hasRecent = recentSearches.length > 0;
  // Without data a section stands for a single row, here all the chips together.
  const recent = section({
    renderItem: () => <RecentChips searches={recentSearches} onPress={onSearch} onRemove={onRemove} />,
  });
  // Divides two blocks, so it is used only when both are there: with searches but no modules the
  // list is just the chips.
  const separator = section({ renderItem: () => <View style={styles.separator} /> });
  const proposed = section<CmsModuleItem>({
    data: modules,
    keyExtractor: keyOfRow,
    renderItem: (item, _row, index) => (
      <Module
        ref={referenceOf(keyOfRow(item))}
        navigator={navigator}
        item={item}
        index={index}
        canonicalUrl="/presearch"
        isActiveScreen
      />
    ),
  });
  return (
    <CompoundFlatList
      disableVirtualization
      offsetHeader="none"
      keyboardShouldPersistTaps="handled"
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      compoundData={[
        ...(hasRecent ? [recent] : []),
        ...(hasRecent && modules.length > 0 ? [separator] : []),
        proposed,
      ]}
    />
  );
}

const styles = StyleSheet.create({ separator: { height: 8, backgroundColor: "$instantScreensBGColor" } });
