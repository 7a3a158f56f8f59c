/*
 * Draws the delivery promise of an item and its badge side by side. The flags of the item decide
 * the look, and the time left until the promise expires goes to the text along with the promise
 * itself.
 */
import { View } from "react-native";
import { Gradient } from "../../kit/Gradient";
import { ProductFlag } from "../../kit/ProductFlag";
import { useTimeLeft } from "../../kit/Timer";
import { DeliveryText } from "../../product/blocks/DeliveryText";
import type { OrderItemData } from "../OrderItemData";
import { styles } from "./styles";

interface Props {
  item: OrderItemData;
  /**
   * Passed on to DeliveryText; whether the line is drawn at all is decided by the caller.
   */
  showOrderEstimatedDelivery?: boolean;
}

/** From nothing to a quarter of the colour. */
const expressGround = { from: "#F3E00A00", to: "#F3E00A45" };

/** When an item comes, beside the badge of how. What comes by express delivery has its colour behind it. */
export function DeliveryLine({ item, showOrderEstimatedDelivery }: Props) {
  const { flags, estimatedDelivery = "", estimatedDeliveryExpires, estimatedDeliveryWarning } = item;
  // Called without a condition, as hooks must be, so an item with no expiry passes undefined.
  const timeDiff = useTimeLeft(estimatedDeliveryExpires);
  // Decides three things at once: the coloured ground, the wording and the bigger badge.
  const isDartex = ProductFlag.isDartex(flags);
  // The gradient comes first because later siblings are painted over earlier ones; placed after
  // the text it would tint that too.
  return (
    <View style={styles.delivery}>
      {isDartex ? <Gradient from={expressGround.from} to={expressGround.to} /> : null}
      <DeliveryText
        timeDiff={timeDiff}
        estimated_delivery={estimatedDelivery}
        isPreOrder={ProductFlag.isPreOrder(flags)}
        isExpress={ProductFlag.isFbz(flags)}
        isDartex={isDartex}
        showOrderEstimatedDelivery={showOrderEstimatedDelivery}
        estimatedDeliveryWarning={estimatedDeliveryWarning}
        inCart
      />
      <ProductFlag flags={flags} isBig={isDartex} />
    </View>
  );
}
