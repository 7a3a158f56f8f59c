/*
 * Lets the customer pick another option or size of the product. Both selections get the same
 * product, navigator and back-in-stock data; a chosen option is reported by its SKU, a chosen size
 * as the whole variant. The row itself decides nothing but whether there is space beneath them.
 */
import { memo } from "react";
import { View } from "react-native";
import { StyleSheet } from "../../../theme/StyleSheet";
import { OptionsSelection } from "../../OptionsSelection";
import type { ProductData, ProductVariant } from "../../ProductDetailData";
import { SizeVariantSelection } from "../../SizeVariantSelection";
import type { ProductPage } from "../page";

interface Props {
  page: ProductPage;
  isLoading: boolean;
  onSelectOption: (skuConfig: string, offerCode?: string) => void;
  onSelectVariant: (variant: ProductVariant) => void;
  trackVersionGuide: () => void;
}

/**
 * A variant without offers, or without a name for its size, doesn't count.
 */
const hasSizes = ({ variants }: ProductData) =>
  variants.some(({ offers, variant }) => offers.length > 0 && variant);
/**
 * A missing is_available counts as available; only an explicit false rules an option out.
 */
const hasOptions = ({ groups }: ProductData) =>
  groups.some(({ options }) => options.some(({ is_available }) => is_available !== false));

/** Which one of the product's kind it is to be. */
export const OptionsRow = memo(function OptionsRow(props: Props) {
  const { product, variant, navigator, skuMap, isBackInStockEnabled } = props.page;
  const common = { product, navigator, isBackInStockEnabled, backInStockSubscriptionSkuMap: skuMap };
  // Both selections are rendered in any case; without sizes and options the style is false, so
  // that no empty 16 points remain.
  return (
    <View style={(hasSizes(product) || hasOptions(product)) && styles.options}>
      <OptionsSelection
        {...common}
        isLoading={props.isLoading}
        onSelectOption={props.onSelectOption}
        trackingCb={props.trackVersionGuide}
      />
      <SizeVariantSelection {...common} variant={variant} onSelectVariant={props.onSelectVariant} />
    </View>
  );
});

const styles = StyleSheet.create({ options: { paddingBottom: 16 } });
