/*
 * Draws the bar at the foot of the dish screen: a quantity selector beside a button with the
 * total, or a plain message instead. Quantity and total belong to the caller, which hears of taps
 * through the callbacks and passes new values down. A changed total makes the price inside the
 * button spring for a moment.
 */
import { useEffect, useRef } from "react";
import { Animated, View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { HapticsButton } from "../../../../src/kit/HapticsButton";
import { Price } from "../../../../src/kit/Price";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { useStillness } from "../../../../src/kit/useStillness";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../../src/utils/IOSHapticsStyles";

export interface AddFooterProps {
  title: string;
  /**
   * Already covers the whole quantity; it is shown as given and not multiplied here.
   */
  total: number;
  quantity: number;
  quantityMax: number;
  onSelectQuantity: (quantity: number) => void;
  /**
   * Shows the loader and also locks the selector, so that the quantity on screen stays the one
   * that was sent.
   */
  isAdding: boolean;
  /**
   * Blocks the button alone. The selector stays usable, so that a quantity above the maximum can
   * still be lowered.
   */
  disabled: boolean;
  onAdd: () => void;
}

/** How many, for how much, and into the basket. */
export function AddFooter(props: AddFooterProps) {
  const { title, total, quantity, quantityMax, onSelectQuantity, isAdding, disabled, onAdd } = props;
  return (
    <View style={styles.footer}>
      <QuantitySelectorTicker
        quantity={quantity}
        quantityMax={quantityMax}
        size={28}
        disabled={isAdding}
        onSelectQuantity={onSelectQuantity}
      />
      <HapticsButton
        title={title}
        iosHapticsStyle={IOSHapticsStyles.IMPACT_LIGHT}
        androidHapticsStyle={AndroidHapticsStyles.CONFIRM}
        onPress={onAdd}
        isLoading={isAdding}
        loaderColor={ThemeManager.colors.whiteColor()}
        disabled={disabled}
        renderAfter={() => <Total price={total} />}
        containerStyle={styles.place}
        style={[styles.button, disabled && styles.disabled]}
        textStyle={styles.title}
      />
    </View>
  );
}

/** Stirs when it changes, so that the customer sees what a tap costs. */
function Total({ price }: { price: number }) {
  // Held in a ref, so that every render goes on with the same value and a running spring is not
  // lost.
  const scale = useRef(new Animated.Value(1)).current;
  const isStill = useStillness();
  const lastPrice = useRef(price);
  useEffect(() => {
    // The effect also runs on mounting and when isStill changes; neither is a new price, so
    // nothing moves.
    if (lastPrice.current === price) return;
    // Remembered before the check for stillness, so that a price that changed during stillness
    // does not stir later, when that ends.
    lastPrice.current = price;
    if (isStill) return;
    // Jumps to 115 percent and springs back to 1. Setting the value stops a spring that is still
    // running, so quick taps each start afresh.
    scale.setValue(1.15);
    Animated.spring(scale, { toValue: 1, friction: 4, useNativeDriver: true }).start();
  }, [price, isStill, scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Price price={price} isCompact style={styles.price} />
    </Animated.View>
  );
}

/** Stands in place of the button while the restaurant takes no orders. */
export const ClosedFooter = ({ message }: { message: string | undefined }) => (
  <View style={styles.footer}>
    <Text style={styles.closed}>{message}</Text>
  </View>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    padding: "$edgeSpacing",
    paddingTop: 12,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  place: { flex: 1 },
  button: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingHorizontal: 18,
    borderRadius: 14,
    backgroundColor: "$accentColor",
  },
  disabled: { backgroundColor: "$zarnGrey2" },
  title: { fontSize: "$appFontBody", fontWeight: "bold", color: "$whiteColor" },
  price: { fontSize: "$appFontBody", fontWeight: "bold", color: "$whiteColor" },
  closed: {
    flex: 1,
    textAlign: "center",
    fontSize: "$appFontCallout",
    lineHeight: 20,
    color: "$foodSlateGray",
  },
});
