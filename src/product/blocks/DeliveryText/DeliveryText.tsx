import type { StyleProp, ViewStyle } from "react-native";
import { HtmlView } from "../../../kit/HtmlView";
import type { TimeLeft } from "../../../utils/Timer";

export interface DeliveryTextProps {
  /** Text with mark-up. */
  estimated_delivery: string;
  /** Until the estimate no longer holds. */
  timeDiff?: TimeLeft;
  isPreOrder?: boolean;
  isExpress?: boolean;
  isDartex?: boolean;
  inPdp?: boolean;
  inCart?: boolean;
  cityName?: string;
  delivery_icon?: string;
  showVipPreference?: boolean;
  showOrderEstimatedDelivery?: boolean;
  estimatedDeliveryWarning?: string;
  style?: StyleProp<ViewStyle>;
}

/** When something arrives, in the server's words. */
export function DeliveryText({ estimated_delivery, style }: DeliveryTextProps) {
  return <HtmlView value={estimated_delivery} stylesheet={{ p: { fontSize: 14 } }} style={style} />;
}
