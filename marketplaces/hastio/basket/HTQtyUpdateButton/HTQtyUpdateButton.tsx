/*
 * Puts a minus and a plus button around the count of a product. It keeps no count of its own: a
 * press reports the product code, and the number changes when a new qty comes in. At one, the
 * minus turns into a bin, yet calls the same callback.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes } from "../../theme/tokens";
import { isAtLimit } from "../isAtLimit";
import { HTUpdateButton } from "./HTUpdateButton";

export interface HTQtyUpdateButtonProps {
  /** In the basket; at least one. */
  qty: number;
  /**
   * Checked through isAtLimit, which disables only the plus; taking away stays possible.
   */
  maxQty?: number;
  /** A loader takes the number's place. The buttons still work: whoever keeps the basket counts on. */
  isLoading?: boolean;
  productCode: string;
  /**
   * What it returns is dropped, so a promise's failure has to be handled by whoever passes the
   * callback.
   */
  incrementItemQty: (productCode: string) => unknown;
  /** Of the last one it takes the product out. */
  decrementItemQty: (productCode: string) => unknown;
  customContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to both buttons alike.
   */
  customBtnStyle?: StyleProp<ViewStyle>;
  qtyTextSytle?: StyleProp<TextStyle>;
}

/** Plus and minus for a line of a basket. */
export const HTQtyUpdateButton = (props: HTQtyUpdateButtonProps) => {
  const { qty, maxQty, isLoading, productCode, customBtnStyle } = props;
  // The live region lets a screen reader announce the new number after a press.
  return (
    <View style={[styles.stepper, props.customContainerStyle]}>
      <HTUpdateButton
        type={qty === 1 ? "remove" : "decrement"}
        action={() => void props.decrementItemQty(productCode)}
        customBtnStyle={customBtnStyle}
      />
      <View style={styles.count}>
        {isLoading ? (
          <Loader size={16} color={HTColors.primary} />
        ) : (
          <Text accessibilityLiveRegion="polite" style={[styles.qty, props.qtyTextSytle]}>
            {qty}
          </Text>
        )}
      </View>
      <HTUpdateButton
        type="increment"
        action={() => void props.incrementItemQty(productCode)}
        isDisabled={isAtLimit(qty, maxQty)}
        customBtnStyle={customBtnStyle}
      />
    </View>
  );
};

/**
 * The least width of the count keeps the buttons in place when the loader of 16 replaces the
 * number. With the buttons' own size, 24 + 28 + 24 and the padding of 4 make 80, which fits in the
 * 88.
 */
const styles = StyleSheet.create({
  stepper: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minWidth: 88,
    minHeight: 28,
    paddingHorizontal: 2,
    borderRadius: 18,
    backgroundColor: HTColors.white,
    elevation: 10,
    shadowColor: HTColors.shadow,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 1,
    shadowRadius: 13,
  },
  count: { minWidth: 28, alignItems: "center" },
  qty: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.primary },
});
