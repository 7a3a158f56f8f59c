/*
 * Draws a horizontal strip of buttons, one for each whole number from a minimum to a maximum,
 * inside a wrapper that folds. The exported component gives the collapse flag to the wrapper and
 * hands the other props to Strip, which turns the bounds into an array of numbers, marks the chip
 * that equals the current quantity and reports a press through onSelectQuantity. No selection is
 * stored here, so the mark moves when the owner passes a new quantity.
 */
import { useRef } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { Button } from "../Button";
import { Collapsible } from "../Collapsible";
import { HapticsView } from "../HapticsView";
import { Text } from "../Text";
import { VirtualList, type VirtualListHandle } from "../VirtualList";
import { dailyLook, mainLook } from "./styles";

export interface QuantitySelectorProps {
  quantity?: number;
  quantityMin?: number;
  quantityMax: number;
  isCollapsed: boolean;
  onSelectQuantity: (quantity: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** All quantities that can be ordered, in a strip that unfolds under the one that is. */
export function QuantitySelector({ isCollapsed, ...strip }: QuantitySelectorProps) {
  return (
    <Collapsible isCollapsed={isCollapsed}>
      <Strip {...strip} />
    </Collapsible>
  );
}

function Strip(props: Omit<QuantitySelectorProps, "isCollapsed">) {
  const { onSelectQuantity, style } = props;
  // A server may count in texts.
  const quantity = Number(props.quantity ?? 0);
  const quantityMax = Number(props.quantityMax);
  const list = useRef<VirtualListHandle>(null);
  const { styles, width, gap } = Marketplace.isDaily() ? dailyLook : mainLook;
  // A minimum that is missing, zero or not a number becomes 1.
  const first = Number(props.quantityMin) || 1;
  // Both ends count: a minimum of 3 and a maximum of 6 give the length 4 and the numbers 3, 4, 5,
  // 6. A maximum below the minimum gives an empty strip.
  const numbers = Array.from({ length: Math.max(0, quantityMax - first + 1) }, (_, index) => first + index);
  // This is -1 when the quantity is not in the strip, such as 0 before anything has been ordered.
  const selected = numbers.indexOf(quantity);

  // Runs at the list's layout. The chips' offsets are computed, not measured: 48 wide and 10
  // apart, the chip at index 4 starts at 4 * 58 = 232.
  const showSelected = () => {
    // Index 0 already stands at the start and -1 has no chip, so neither scrolls. A viewPosition
    // of 0.5 asks for the middle of the strip.
    if (selected > 0) list.current?.scrollToIndex({ index: selected, viewPosition: 0.5, animated: false });
  };
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("quantity")} style={style}>
      {first > 1 ? (
        <Text style={styles.header}>
          <Text style={styles.title}>{I18n.t("quantity")}</Text>{" "}
          <Text style={styles.minimum}>{I18n.t("item_minimum_quantity", { quantityMin: first })}</Text>
        </Text>
      ) : null}
      <HapticsView
        hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_LIGHT : AndroidHapticsStyles.CONFIRM}
        disabled={!Marketplace.isZarn()}
      >
        <VirtualList
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          data={numbers}
          extraData={quantity}
          keyExtractor={String}
          getItemLayout={(_data, index) => ({ index, length: width + gap, offset: index * (width + gap) })}
          onLayout={showSelected}
          contentContainerStyle={styles.strip}
          renderItem={({ item }) => (
            <Button
              title={String(item)}
              testID={item === quantity ? "quantity_selected_value" : "quantity_selectable_value"}
              accessibilityRole="radio"
              accessibilityState={{ checked: item === quantity }}
              onPress={() => onSelectQuantity(item)}
              style={[
                styles.chip,
                item === quantityMax && styles.lastChip,
                item === quantity && styles.selectedChip,
              ]}
              textStyle={[styles.text, item === quantity && styles.selectedText]}
            />
          )}
        />
      </HapticsView>
    </View>
  );
}
