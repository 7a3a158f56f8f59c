/*
 * Switches between a plus and a stepper by the quantity it is given. It holds no count of its own:
 * a press calls the operation, and the view changes when the parent passes a new qty. The basket
 * operations' types are picked from the basket hook, so cards and hook can't drift apart.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { HTQtyUpdateButton } from "../basket/HTQtyUpdateButton";
import type { HTBasketHook } from "../basket/useHTBasket";
import type { HTProductData } from "../catalog/HTProductData";
import { HTButton } from "../kit/HTButton";
import { Icons } from "../theme/Icons";
import { styles } from "./styles";

export type BasketOperations = Pick<
  HTBasketHook,
  "basket" | "isLoading" | "incrementItemQty" | "decrementItemQty"
>;

interface ProductQuantityProps extends Pick<BasketOperations, "incrementItemQty" | "decrementItemQty"> {
  product: HTProductData;
  /** In the basket. */
  qty: number;
  isLoading?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the stepper's buttons; the plus keeps its own round style.
   */
  customBtnStyle?: StyleProp<ViewStyle>;
}

/** A plus that becomes a stepper once the product is in the basket. */
export function ProductQuantity(props: ProductQuantityProps) {
  const { product, qty, isLoading, incrementItemQty, decrementItemQty, customStyle, customBtnStyle } = props;
  const { productCode, name, maxQty } = product;
  // Used by both forms. It sends the quantity held before the press: with maxQty 2, a first press
  // sends 0 and 2, the next one 1 and 2.
  const add = () => void incrementItemQty(productCode, qty, maxQty);
  return (
    <View pointerEvents="box-none" style={customStyle}>
      {qty > 0 ? (
        <HTQtyUpdateButton
          qty={qty}
          maxQty={maxQty}
          isLoading={isLoading}
          productCode={productCode}
          incrementItemQty={add}
          decrementItemQty={decrementItemQty}
          customBtnStyle={customBtnStyle}
        />
      ) : (
        <HTButton
          variant="icon"
          icon={Icons.plusWhite()}
          accessibilityLabel={[I18n.t("ht_add"), name].filter(Boolean).join(": ")}
          isLoading={isLoading}
          disabled={isLoading}
          onPress={add}
          style={styles.add}
        />
      )}
    </View>
  );
}
