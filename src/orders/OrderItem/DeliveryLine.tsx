import { useId } from "react";
import { View } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { I18n } from "../../i18n/I18n";
import { ProductFlag } from "../../kit/ProductFlag";
import { useTimeLeft } from "../../kit/Timer";
import { DeliveryText } from "../../product/blocks/DeliveryText";
import type { OrderItemData } from "../OrderItemData";
import { styles } from "./styles";

interface Props {
  item: OrderItemData;
  showOrderEstimatedDelivery?: boolean;
}

/** When an item comes, beside the badge of how. What comes by express delivery has its colour behind it. */
export function DeliveryLine({ item, showOrderEstimatedDelivery }: Props) {
  const { flags, estimatedDelivery = "", estimatedDeliveryExpires, estimatedDeliveryWarning } = item;
  const timeDiff = useTimeLeft(estimatedDeliveryExpires);
  const isDartex = ProductFlag.isDartex(flags);
  return (
    <View style={styles.delivery}>
      {isDartex ? <ExpressGround /> : null}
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

/** From nothing at the start to a quarter of the colour at the end. */
function ExpressGround() {
  const id = useId();
  const [start, end] = I18n.isRTL() ? ["1", "0"] : ["0", "1"];
  return (
    <View style={styles.ground} aria-hidden>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1={start} x2={end} y1="0" y2="0">
            <Stop offset="0" stopColor="#F3E00A" stopOpacity={0} />
            <Stop offset="1" stopColor="#F3E00A" stopOpacity={0.27} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
