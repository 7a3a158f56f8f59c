import type { StyleProp, ViewStyle } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { FlyOutLabel } from "../FlyOutLabel";
import type { CatalogHit } from "./CatalogHit";

interface Props {
  item: CatalogHit;
  isListView?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** That the goods could come sooner another way, the quickest one. */
export function QuickerWay({ item: { instant, dartex, is_buyable }, ...rest }: Props) {
  if (!Marketplace.has("quickerWays") || is_buyable === false) return null;
  if (instant?.sku) return <FlyOutLabel isInstant data={instant} {...rest} />;
  return dartex?.sku_config ? <FlyOutLabel data={dartex} {...rest} /> : null;
}
