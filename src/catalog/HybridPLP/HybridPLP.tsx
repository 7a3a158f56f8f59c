/*
 * Shows quick filters in a row that scrolls sideways, and turns a press into a new search. What is
 * chosen is not kept here but read from `search`, so the row changes only when the parent passes a
 * new one. A press makes a changed search with `withChoices` and gives it to `refetchCatalogData`.
 * Filters that come into view are reported through `trackHplpItem`.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { OptimizedFlatList } from "../../kit/OptimizedFlatList";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CatalogSearchQuery } from "../CatalogPageData";
import { choicesIn, withChoices } from "../filters/searchChanges";
import type { QuickFilter } from "./QuickFilter";

interface HybridPLPProps {
  canonicalUrl?: string;
  quickFilters: readonly QuickFilter[];
  /**
   * Also given to the list as `extraData`: a new choice leaves `quickFilters` as it was, and the
   * entries would otherwise not be drawn again.
   */
  search: CatalogSearchQuery;
  refetchCatalogData: (search: CatalogSearchQuery, done?: () => void) => void;
  /** Takes the record of each filter that is shown. */
  trackHplpItem: (item: Record<string, unknown>) => void;
}

/** Between two filters. */
const slideSpacing = 15;

/** A row above the tiles whose pictures lead deeper into a department. */
export function HybridPLP(props: HybridPLPProps) {
  const { canonicalUrl, quickFilters, search, refetchCatalogData, trackHplpItem } = props;
  return (
    <OptimizedFlatList
      horizontal
      data={quickFilters}
      keyExtractor={({ code }) => code}
      extraData={search}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      ItemSeparatorComponent={Gap}
      onItemTrackingChange={(isSeen, index) => {
        // Going out of view is not recorded, nor is an index that has no filter in the current
        // list.
        const entry = quickFilters[index];
        if (!isSeen || !entry) return;
        trackHplpItem({ curl: canonicalUrl, toURL: entry.toURL ?? entry.code, name: entry.text });
      }}
      renderItem={({ item }) => {
        // A filter that names no field of the search narrows by category.
        const { code, parentCode, filter = "category" } = item;
        // `includes` compares strictly, so the code is made a string like the choices.
        const isChosen = choicesIn(search, filter).includes(String(code));
        // One choice replaces the others. With `dresses` under `women`, a press goes from `women`
        // to `dresses`, and a second press goes back to `women`. Without a parent the second press
        // leaves an empty list of choices.
        const wanted = isChosen ? parentCode : code;
        return (
          <Entry
            {...item}
            isChosen={isChosen}
            onPress={() => refetchCatalogData(withChoices(search, filter, wanted ? [wanted] : []))}
          />
        );
      }}
    />
  );
}

/**
 * Stands only between entries; the space at both ends comes from the padding of `row`.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * With a picture, the choice shows as a ring around it and the text stands below. Without one, the
 * text is a pill whose background changes. `aria-pressed` tells a screen reader the same in both
 * cases.
 */
function Entry({
  text,
  imageUrl,
  isChosen,
  onPress,
}: QuickFilter & { isChosen: boolean; onPress: () => void }) {
  const semibold = ThemeManager.styles.semiboldTextStyle();
  return (
    <Touchable
      accessibilityLabel={text}
      aria-pressed={isChosen}
      onPress={onPress}
      style={imageUrl ? styles.entry : [styles.textEntry, isChosen && styles.chosenText]}
    >
      {imageUrl ? (
        <>
          <View style={[styles.frame, isChosen && styles.chosen]}>
            <Image source={{ uri: imageUrl }} style={styles.picture} />
          </View>
          <Text numberOfLines={2} style={[semibold, styles.label]}>
            {text}
          </Text>
        </>
      ) : (
        <Text style={[semibold, styles.text]}>{text}</Text>
      )}
    </Touchable>
  );
}

/**
 * The frame has its border even when it is not chosen, only transparent, so choosing it changes a
 * colour and moves nothing. Border and padding take 4 from each side, which leaves 56 of the 64
 * for the picture.
 */
const styles = StyleSheet.create({
  gap: { width: slideSpacing },
  row: { paddingHorizontal: "$edgeSpacing", paddingVertical: 12 },
  entry: { width: 72, alignItems: "center" },
  frame: {
    width: 64,
    height: 64,
    padding: 2,
    borderRadius: 50,
    borderWidth: 2,
    borderColor: "transparent",
    overflow: "hidden",
  },
  chosen: { borderColor: "$accentColor" },
  picture: { width: "100%", height: "100%", borderRadius: 50 },
  label: { marginTop: 4, textAlign: "center", fontSize: 14, lineHeight: 17 },
  textEntry: {
    alignSelf: "center",
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: "$zarnGrey4",
  },
  chosenText: { backgroundColor: "$lightBlueColor" },
  text: {
    // A width of exactly 360 still gets the smaller text: 360 gives 12, 361 gives 13.
    fontSize: () => (ThemeManager.metrics.screenWidth() <= 360 ? 12 : 13),
    textTransform: "uppercase",
  },
});
