import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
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
  onSelect: (count: number) => void;
}

/** An option to tick, and where it can be had more than once, to count. */
export function ModifierOption(props: ModifierOptionProps) {
  const { option, modifier, surcharge, count, isFull, onSelect } = props;
  const { maxSingleOption = 1 } = modifier;
  const isChosen = count > 0;
  // What is chosen can always be taken off, also when it has sold out since.
  const isDisabled = !isChosen && Boolean(option?.isOos || (isFull && isMultiple(modifier)));
  const isCounted = maxSingleOption > 1;
  const price = surcharge > 0 ? <Surcharge price={surcharge} /> : null;
  const { checkboxChecked, checkboxUnchecked, radioChecked, radioUnchecked } = ThemeManager.icons;
  const [checked, unchecked] = isMultiple(modifier)
    ? [checkboxChecked, checkboxUnchecked]
    : [radioChecked, radioUnchecked];
  return (
    <View style={[styles.row, isDisabled && styles.disabled]}>
      <Touchable
        accessibilityRole={isMultiple(modifier) ? "checkbox" : "radio"}
        accessibilityLabel={undefined}
        accessibilityState={{ checked: isChosen }}
        disabled={isDisabled}
        onPress={() => onSelect(isChosen ? 0 : 1)}
        style={styles.choice}
      >
        <Image source={isChosen ? checked() : unchecked()} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={[styles.name, isChosen && styles.chosen]}>{option?.name}</Text>
          {option?.itemDesc ? <Text style={styles.description}>{option.itemDesc}</Text> : null}
          {isCounted ? price : null}
        </View>
        {isCounted ? null : price}
      </Touchable>
      {isCounted ? (
        <QuantitySelectorTicker
          quantity={count}
          quantityMin={0}
          quantityMax={isFull || option?.isOos ? count : maxSingleOption}
          size={24}
          disabled={isDisabled}
          onSelectQuantity={onSelect}
        />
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
  choice: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48, paddingVertical: 8 },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: "$appFontSubhead", lineHeight: 20, color: "$foodDarkCharcoal" },
  chosen: { fontWeight: "bold", color: "$foodChineseBlack" },
  description: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  price: { fontSize: 13, color: "$foodSlateGray" },
});
