import type { StyleProp, TextStyle } from "react-native";
import { Price } from "../../kit/Price";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";

/** What the cart comes to, as the marketplace counts it. */
export function CartTotal({ style }: { style?: StyleProp<TextStyle> }) {
  const field = Marketplace.isDaily() ? "taxableTotal" : "total";
  const total = useAppSelector(({ cart }) => cart.invoice?.[field]);
  return <Price price={total} style={style} />;
}
