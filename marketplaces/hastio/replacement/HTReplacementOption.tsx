/*
 * Draws one of two fixed choices, accepting or rejecting, as a radio row. The type picks texts and
 * colour from a table, and the caller owns the selection.
 */
import { I18n } from "../../../src/i18n/I18n";
import { RadioRow } from "../../../src/kit/RadioRow";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

interface HTReplacementOptionProps {
  type: "accept" | "reject";
  isSelected: boolean;
  onPress: () => void;
}

/**
 * `as const` keeps the text keys as literal types rather than plain strings. A further choice
 * needs an entry here and a member in the `type` union.
 */
const options = {
  accept: {
    header: "ht_replacement_order_accept_changes",
    description: "ht_replacement_order_total_price_will_update",
    color: HTColors.fadedGreen,
  },
  reject: {
    header: "ht_replacement_order_remove_item",
    description: "ht_replacement_order_item_will_be_removed",
    color: HTColors.statusClosedBackground,
  },
} as const;

/** To take what the store proposes, or to go without. */
export function HTReplacementOption({ type, isSelected, onPress }: HTReplacementOptionProps) {
  const { header, description, color } = options[type];
  // The colour fills background and border only while the row is selected. It comes after
  // `styles.box` in the list, so it wins over the border colour there.
  return (
    <RadioRow
      isSelected={isSelected}
      mark={isSelected ? Icons.radioSelected() : Icons.tickUnselected()}
      title={I18n.t(header)}
      titleStyle={styles.title}
      note={
        <Text numberOfLines={2} style={styles.description}>
          {I18n.t(description)}
        </Text>
      }
      onPress={onPress}
      style={[styles.box, isSelected && { backgroundColor: color, borderColor: color }]}
    />
  );
}

/**
 * The border is there in both states, so selecting a row changes its colour but not its size.
 */
const styles = StyleSheet.create({
  box: {
    padding: HTSpacing.level6,
    borderWidth: 1,
    borderRadius: HTSpacing.level4,
    borderColor: HTColors.indicatorBackground,
  },
  title: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
  description: { fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
});
