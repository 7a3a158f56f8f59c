import type { ComponentType } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ScreenModel } from "../../store/ScreenModel";
import type { CatalogHit } from "./CatalogHit";
import type { ProductBoxProps } from "./ProductBoxProps";

export interface SubscribeTagProps {
  subDiscount: NonNullable<CatalogHit["sub_discount"]>;
  navigator: ScreenNavigator;
  sku?: string;
  offerCode?: string;
  style?: StyleProp<ViewStyle>;
}

/** The tiles of other marketplaces come after the first home. Until then their places are empty. */
export const lateBox = new ScreenModel<{
  Box?: ComponentType<ProductBoxProps>;
  /** That of the instant marketplace, which changes its cart. */
  InstantBox?: ComponentType<ProductBoxProps>;
  /** Beneath what can be had again and again, in the daily marketplace. */
  SubscribeTag?: ComponentType<SubscribeTagProps>;
}>({});
