import { View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useKeptPlace } from "../../useKeptPlace";
import { AdBannerBrandHeader } from "./AdBannerBrandHeader";
import { AdBannerProductItem } from "./AdProductItem";
import type { AdContext, AdProductsRow } from "./records";
import { styles } from "./styles";

/** A brand's banner over a row of its products. */
export function AdsBannerBrand({ bannerBrand, ...context }: AdContext & { bannerBrand: AdProductsRow }) {
  const { header = {}, banner = {}, label, products = [] } = bannerBrand;
  const place = useKeptPlace(bannerBrand);
  const width = 0.7 * ThemeManager.metrics.screenWidth();
  return (
    <View style={styles.panel}>
      <AdBannerBrandHeader navigator={context.navigator} header={header} banner={banner} label={label} />
      <OptimizedFlatList
        {...place}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={products}
        initialVisibleItems={2}
        initialItemWidth={width}
        renderItem={({ item }) => (
          <View style={{ width }}>
            <AdBannerProductItem {...context} product={item} />
          </View>
        )}
      />
    </View>
  );
}
