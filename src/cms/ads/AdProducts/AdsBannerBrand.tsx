/*
 * Stacks a brand's banner header over a strip of small product lines, each 0.7 of the screen wide.
 */
import { View } from "react-native";
import type { LinkContext } from "../../moduleTable";
import { AdBannerBrandHeader } from "./AdBannerBrandHeader";
import { AdBannerProductItem } from "./AdProductItem";
import { AdProductsStrip } from "./AdProductsStrip";
import type { AdProductsRow } from "./records";
import { styles } from "./styles";

/** A brand's banner over a row of its products. */
export function AdsBannerBrand({ bannerBrand, ...page }: LinkContext & { bannerBrand: AdProductsRow }) {
  // A missing header or banner becomes an empty object, so the banner header can count on getting
  // both. The default replaces undefined, not null.
  const { header = {}, banner = {}, label } = bannerBrand;
  return (
    <View style={styles.panel}>
      <AdBannerBrandHeader navigator={page.navigator} header={header} banner={banner} label={label} />
      <AdProductsStrip {...page} row={bannerBrand} Item={AdBannerProductItem} share={0.7} />
    </View>
  );
}
