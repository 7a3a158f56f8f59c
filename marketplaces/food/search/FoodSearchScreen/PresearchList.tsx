/*
 * Puts up to three sections into one scrolling list: earlier searches, a grey band and the modules
 * that the server proposes. The sections are built anew on each render, and whether there are
 * earlier searches decides which of them go in. Pressing an earlier search hands its text to
 * `onSearch`, and the header's control calls `onClear`; both change nothing here, since the
 * searches belong to the parent. The modules are tied to `useVisibility`, whose handler sits on
 * the list and whose references sit on the modules.
 */
import { View } from "react-native";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import { keyOfRow } from "../../../../src/cms/useRows";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { RecentSearch } from "../../../../src/search/RecentSearches";
import { RecentSearchesHeader } from "../../../../src/search/RecentSearchesHeader";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  navigator: ScreenNavigator;
  /** What the server proposes. The screen holds it, because this list goes while something is typed. */
  modules: readonly CmsModuleItem[];
  recentSearches: readonly RecentSearch[];
  onSearch: (text: string) => void;
  onClear: () => void;
}

/** What can be chosen before anything is typed: earlier searches, and what the server proposes. */
export function PresearchList({ navigator, modules, recentSearches, onSearch, onClear }: Props) {
  // Two halves of one mechanism: `handler` gives the list its viewability callbacks, and
  // `referenceOf` gives out a ref for a module's key. The ref uses `keyOfRow`, as the section's
  // `keyExtractor` does, and the two must stay the same for a row to be matched with its module.
  const { handler, referenceOf } = useVisibility();
  const hasRecent = recentSearches.length > 0;

  const recent = section<RecentSearch>({
    data: recentSearches,
    renderHeader: () => <RecentSearchesHeader onClear={onClear} />,
    renderItem: (entry) => {
      // An entry is either the bare text or an object that holds it in `query`. Both are brought
      // down to one string, which is shown and also searched for.
      const text = typeof entry === "string" ? entry : entry.query;
      return (
        <Touchable accessibilityLabel={undefined} onPress={() => onSearch(text)} style={styles.recent}>
          <Image source={ThemeManager.icons.research()} style={styles.icon} />
          <Text style={styles.text} numberOfLines={1}>
            {text}
          </Text>
        </Touchable>
      );
    },
  });
  // A section without data, for one fixed row. It goes in when there is something on both sides of
  // it; with two searches and no modules, the list ends after the searches.
  const separator = section({ renderItem: () => <View style={styles.separator} /> });
  const proposed = section<(typeof modules)[number]>({
    data: modules,
    keyExtractor: keyOfRow,
    // The space above a module is needed just below the earlier searches. Without them the style
    // is `false`, which React Native ignores, and the first module starts at the top.
    renderItem: (item, index) => (
      <View style={hasRecent && styles.module}>
        <Module
          ref={referenceOf(keyOfRow(item))}
          navigator={navigator}
          item={item}
          index={index}
          canonicalUrl="/presearch"
          isActiveScreen
        />
      </View>
    ),
  });
  return (
    <CompoundFlatList
      isKeyboardAware
      disableVirtualization
      offsetHeader="none"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      compoundData={[
        ...(hasRecent ? [recent] : []),
        ...(hasRecent && modules.length > 0 ? [separator] : []),
        proposed,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  recent: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 44,
    paddingHorizontal: "$edgeSpacing",
  },
  icon: { width: 18, height: 18 },
  text: { flex: 1, fontSize: "$appFontBody", color: "$foodChineseBlack" },
  separator: { height: 8, marginTop: 8, backgroundColor: "$foodLightGray" },
  module: { paddingTop: 8 },
});
