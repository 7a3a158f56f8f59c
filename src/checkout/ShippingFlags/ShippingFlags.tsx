/*
 * Lists the flags of an order as rows keyed by their code, so two flags with the same code would
 * clash.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { present } from "../../utils/present";
import type { ShippingFlag } from "../CheckoutData";
import { FlagRow } from "../FlagRow";

export interface ShippingFlagsProps {
  shippingFlags?: readonly ShippingFlag[] | null;
  style?: StyleProp<ViewStyle>;
}

/** What is special about an order's way. */
export function ShippingFlags({ shippingFlags, style }: ShippingFlagsProps) {
  const flags = present(shippingFlags);
  // An empty wrapper would still take up whatever margins the caller's style sets.
  if (flags.length === 0) return null;
  return (
    <View style={style}>
      {flags.map((flag) => (
        <FlagRow key={flag.code} flag={flag} />
      ))}
    </View>
  );
}
