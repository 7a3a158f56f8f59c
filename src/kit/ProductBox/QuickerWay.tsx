import type { StyleProp, ViewStyle } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { FlyOutLabel } from "../FlyOutLabel";
import type { CatalogHit } from "./CatalogHit";

interface Props {
  item: CatalogHit;
  isListView?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How soon the goods could come another way, the quickest one that says so. */
export function QuickerWay({ item: { instant, dartex, is_buyable }, ...rest }: Props) {
  if (!Marketplace.has("quickerWays") || is_buyable === false) return null;
  if (instant?.sku && instant.estimation_text) return <FlyOutLabel isInstant data={instant} {...rest} />;
  return dartex?.sku_config && dartex.estimation_text ? <FlyOutLabel data={dartex} {...rest} /> : null;
}
