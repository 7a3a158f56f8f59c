/*
 * Draws one option as a row to tick, with a ticker beside it where more than one can be had. Both
 * controls report the wanted count through onSelect, and the row shows whatever count comes back
 * as a prop. A full choice disables its unchosen options only if several can be chosen; in a
 * single choice they stay open, since selectOption puts the new one in place of the old.
 */
import { View } from "react-native";
import { Price } from "../../../../src/kit/Price";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodMenuItemData } from "../../FoodMenuData";
import type { FoodMenuModifierData } from "../../FoodMenuModifierData";
import { isMultiple } from "./modifierSelection";

export interface ModifierOptionProps {
  /** The option's own record. */
  option: FoodMenuItemData | undefined;
  modifier: FoodMenuModifierData;
  /** What one of it adds to the price of the dish. */
  surcharge: number;
  count: number;
  /** No more options can be chosen. */
  isFull: boolean;
  /**
   * Tapping the row asks for 1, or for 0 if it is chosen, so a tap on an option counted twice
   * removes both.
   */
  onSelect: (count: number) => void;
}

/** An option to tick, and where it can be had more than once, to count. */
export function ModifierOption(props: ModifierOptionProps) {
  const { option, modifier, surcharge, count, isFull, onSelect } = props;
  // Without a limit of its own an option can be had once, which means a tick and no ticker.
  const { maxSingleOption = 1 } = modifier;
  const isChosen = count > 0;
  // What is chosen can always be taken off, also when it has sold out since.
  const isDisabled = !isChosen && Boolean(option?.isOos || (isFull && isMultiple(modifier)));
  // The price of a counted option moves into the note under the name, as the ticker takes the
  // place beside the row.
  const isCounted = maxSingleOption > 1;
  // A free option shows no price at all, rather than "+ 0".
  const price = surcharge > 0 ? <Surcharge price={surcharge} /> : null;
  return (
    <View style={[styles.row, isDisabled && styles.disabled]}>
      <RadioRow
        title={option?.name}
        titleStyle={[styles.name, isChosen && styles.chosen]}
        note={
          <>
            {option?.itemDesc ? <Text style={styles.description}>{option.itemDesc}</Text> : null}
            {isCounted ? price : null}
          </>
        }
        isSelected={isChosen}
        isMulti={isMultiple(modifier)}
        disabled={isDisabled}
        onPress={() => onSelect(isChosen ? 0 : 1)}
        style={styles.choice}
      >
        {isCounted ? null : price}
      </RadioRow>
      {isCounted ? (
        <About value={option?.name}>
          <QuantitySelectorTicker
            quantity={count}
            quantityMin={0}
            quantityMax={isFull || option?.isOos ? count : maxSingleOption}
            size={24}
            disabled={isDisabled}
            onSelectQuantity={onSelect}
          />
        </About>
      ) : null}
    </View>
  );
}

const Surcharge = ({ price }: { price: number }) => (
  <Text style={styles.price}>
    {"+ "}
    <Price price={price} isCompact style={styles.price} />
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  disabled: { opacity: 0.4 },
  choice: { flex: 1, paddingVertical: 8 },
  name: { fontSize: "$appFontSubhead", lineHeight: 20, color: "$foodDarkCharcoal" },
  chosen: { color: "$foodChineseBlack" },
  description: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  price: { fontSize: 13, color: "$foodSlateGray" },
});
