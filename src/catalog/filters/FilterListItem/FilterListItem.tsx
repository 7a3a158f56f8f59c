/*
 * Shows one filter as a row in a list of filters. Most kinds are a single button with the filter's
 * name and a text for what is chosen, and a press leaves the rest to the filter's own screen. A
 * price range is different: its values are chips in the row, and a press on one applies a new
 * search at once. In both cases what is shown as chosen comes from the search prop, so the row
 * changes when its owner passes a new search.
 */
import { memo, useState } from "react";
import { View } from "react-native";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { Marketplace } from "../../../marketplace/Marketplace";
import { useAppSelector } from "../../../store/AppHooks";
import { FilterTypes } from "../../../store/statuses";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CatalogFacet, CatalogSearchQuery } from "../../CatalogPageData";
import { readOptions } from "../FilterGenericScreen/options";
import { choicesIn, toggle, withChoices } from "../searchChanges";
import { selectionText } from "./selectionText";

interface Props {
  filter: CatalogFacet;
  search: CatalogSearchQuery;
  /** Opens the filter's own screen. */
  onPress: () => void;
  /** For what is changed in the row itself. */
  onApplyFilter: (search: CatalogSearchQuery) => Promise<unknown>;
  selectedFromItem?: boolean;
}

/** A filter among others, with what is chosen of it. */
export const FilterListItem = memo(function FilterListItem(props: Props) {
  const { filter, search, onPress } = props;
  // Read before the price range returns early, though only the other rows use it, because a hook
  // may not be skipped on some renders.
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // This row is no button and doesn't use onPress, as its chips are pressed one by one.
  if (filter.type === FilterTypes.PRICE_RANGE) {
    return (
      <View style={styles.item}>
        <Text allowFontScaling style={styles.name}>
          {filter.name}
        </Text>
        <PriceRanges {...props} />
      </View>
    );
  }
  // When this is empty the second line is left out, and the name stands alone in the middle of the
  // row.
  const selection = selectionText(filter, search, currency);
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={[styles.item, styles.row]}>
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.name}>
          {filter.name}
        </Text>
        {selection ? (
          <Text allowFontScaling numberOfLines={1} style={styles.selection}>
            {selection}
          </Text>
        ) : null}
      </View>
      <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
    </Touchable>
  );
});

/** How dear restaurants are, to be switched on and off at once. */
function PriceRanges({ filter: { code, data }, search, onApplyFilter }: Props) {
  // Disables all the chips while one change is under way. Each press builds on the choice in the
  // search prop: with 1 chosen, pressing 2 asks for 1 and 2, and pressing 3 before the new search
  // arrives would ask for 1 and 3 and lose the 2.
  const [isApplying, setApplying] = useState(false);
  // Not copied into state, so a change that fails leaves the chips as the search has them, with
  // nothing to roll back.
  const chosen = choicesIn(search, code);
  const apply = async (id: string) => {
    setApplying(true);
    // A rejection is swallowed here so that the next line still runs; otherwise the chips would
    // stay disabled. Telling the customer about it is left to onApplyFilter.
    await onApplyFilter(withChoices(search, code, toggle(chosen, id))).catch(() => undefined);
    setApplying(false);
  };
  return (
    <View style={styles.chips}>
      {readOptions(code, data, false).map(({ id, text }) => {
        // A pressed chip is dimmed first and gets its mark only when the new search comes in. The
        // texts are read without counts, which keeps the chips short.
        const isSelected = chosen.includes(id);
        return (
          <Touchable
            key={id}
            accessibilityLabel={text}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isSelected }}
            disabled={isApplying}
            onPress={() => void apply(id)}
            style={[styles.chip, isSelected && styles.selectedChip, isApplying && styles.disabledChip]}
          >
            <Text style={isSelected && styles.selectedText}>{text}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    minHeight: 60,
    marginBottom: 8,
    paddingVertical: 10,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center" },
  texts: { flex: 1 },
  name: { fontWeight: "bold", fontSize: () => (Marketplace.isFood() ? "$appFontBody" : 16) },
  selection: {
    marginTop: 2,
    fontSize: 14,
    // Given as a function, like the size of the name, so that StyleSheet can ask for the
    // marketplace when it needs the value.
    color: () => (Marketplace.isFood() ? "$accentColor" : "$grayColor"),
  },
  arrow: { width: 16, height: 16 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginTop: 8 },
  chip: {
    minWidth: 40,
    minHeight: 36,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: 18,
    backgroundColor: "$lightGrayColor",
  },
  selectedChip: { borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  selectedText: { color: "$accentColor" },
  disabledChip: { opacity: 0.4 },
});
