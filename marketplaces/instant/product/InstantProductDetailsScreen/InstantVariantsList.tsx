/*
 * Draws a horizontally scrolling row of choices for each group of variants and hands the sku of a
 * pressed choice to the caller. No choice is remembered here: the marked chip follows `isSelected`
 * in the data, so a press changes what is shown only once new `variants` are passed in.
 */
import { View } from "react-native";
import { HorizontalScrollView } from "../../../../src/kit/HorizontalScrollView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";

interface Props {
  variants: InstantProductDetails["variants"];
  /**
   * Not called for a choice that is already selected, which has no handler, nor for one with
   * `isOos`, which is disabled.
   */
  onVariantPress: (sku: string) => void;
}

/** The same product in other sizes, tastes or makes. */
export function InstantVariantsList({ variants, onVariantPress }: Props) {
  const groups = present(variants);
  // Without groups the whole box goes, or its top border and padding would stand there alone.
  if (groups.length === 0) return null;
  return (
    <View style={styles.groups}>
      {groups.map(({ variant, options }, index) => {
        // The row's data and its `selectedIndex` must come from this same list: an index counted
        // in `options` would be off if `present` left out an entry before it. With the second of
        // three choices selected the index is 1; with none selected it is -1.
        const choices = present(options);
        return (
          <View key={variant ?? index} accessibilityRole="radiogroup" accessibilityLabel={variant}>
            <Text accessibilityRole="header" style={styles.name}>
              {variant}
            </Text>
            <HorizontalScrollView
              data={choices}
              keyExtractor={({ sku }) => sku}
              selectedIndex={choices.findIndex(({ isSelected }) => isSelected)}
              contentContainerStyle={styles.row}
              renderItem={({ item: { value, sku, isSelected = false, isOos } }) => (
                <Touchable
                  accessibilityLabel={undefined}
                  accessibilityRole="radio"
                  aria-checked={isSelected}
                  disabled={isOos}
                  onPress={isSelected ? undefined : () => onVariantPress(sku)}
                  style={[styles.chip, isOos && styles.goneChip, isSelected && styles.selectedChip]}
                >
                  <Text style={[isOos && styles.gone, isSelected && styles.selected]}>{value}</Text>
                </Touchable>
              )}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * Later styles win, so a chip that is both `isOos` and selected keeps the disabled ground but gets
 * the blue border and text. In `row` the end padding of 8 and the last chip's margin of 8 make up
 * the 16 of the start.
 */
const styles = StyleSheet.create({
  groups: { gap: 12, paddingVertical: 16, borderTopWidth: 1, borderColor: "$instantProductBoxBorderGray" },
  name: { marginHorizontal: "$edgeSpacing", marginBottom: 8, fontSize: 15, fontWeight: "bold" },
  row: { paddingStart: 16, paddingEnd: 8 },
  chip: {
    minHeight: 40,
    justifyContent: "center",
    marginEnd: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$instantProductBoxBorderGray",
  },
  goneChip: { backgroundColor: "$instantDisabledButtonColor" },
  selectedChip: { borderColor: "$instantHighlightBlue" },
  gone: { color: "$instantGrayColor" },
  selected: { fontWeight: "600", color: "$instantHighlightBlue" },
});
