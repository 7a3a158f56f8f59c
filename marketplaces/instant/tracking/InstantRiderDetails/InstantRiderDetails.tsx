import { type StyleProp, View, type ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantPaymentMethodDetails } from "../../cart/InstantCartData";
import type { TippedOrder } from "../../tips/InstantPostOrderTip";
import type { InstantRiderData } from "../InstantOrderTrackingData";
import { RiderInfo } from "./RiderInfo";
import { RiderTipInfo } from "./RiderTipInfo";

export interface InstantRiderDetailsProps {
  rider?: InstantRiderData;
  navigator: ScreenNavigator;
  orderNr: string;
  orderStatus?: string;
  style?: StyleProp<ViewStyle>;
  /** On the page that follows the order, and not on the one that tells all about it. */
  isTracking?: boolean;
  /** At both sides of the content. */
  padding?: number;
  poTipPaymentMethodConfigs?: InstantPaymentMethodDetails["paymentMethodConfigs"];
  /** Gets the order as it is after each change of the tip. */
  onPostOrderTipScreenUpdated?: (order: TippedOrder) => void;
}

/** Who brings the order, how to reach them, and how to thank them. */
export function InstantRiderDetails(props: InstantRiderDetailsProps) {
  const { rider, padding = ThemeManager.metrics.edgeSpacing(), style } = props;
  if (!rider?.title) return null;
  return (
    <View style={[styles.block, style]}>
      <RiderInfo {...props} rider={rider} padding={padding} />
      <RiderTipInfo {...props} rider={rider} padding={padding} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 14, marginTop: 8, paddingVertical: 16, backgroundColor: "$whiteColor" },
});
