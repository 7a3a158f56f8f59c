/*
 * Stacks a product's tag, brand and title, or draws nothing in the daily marketplace. The brand
 * appears only if neither an official store's url nor a storeCode is there, as a link when it has
 * a code and as plain text otherwise.
 */
import { memo } from "react";
import { View } from "react-native";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { BrandUtil } from "../../../stores/BrandUtil";
import { StyleSheet } from "../../../theme/StyleSheet";
import { Tag } from "../../blocks/Tag";
import { TextToggle } from "../../blocks/TextToggle";
import type { ProductData } from "../../ProductDetailData";

interface Props {
  /**
   * Compared by reference in memo, so a changed product has to come as a new object to be drawn
   * again.
   */
  product: ProductData;
  navigator: ScreenNavigator;
  storeCode?: string;
}

/** Who makes the product, and what it is called. */
export const ProductInfo = memo(function ProductInfo({ product, navigator, storeCode }: Props) {
  // A hook added to this component belongs above this return, or the order of hooks would depend
  // on the marketplace.
  if (Marketplace.isDaily()) return null;
  const { brand, brand_code: brandCode, official_brand_store, product_title } = product;
  // A store's pages and the brand's own store lead to the brand by themselves.
  const isBrandShown = brand && !official_brand_store?.url && !storeCode;
  // Shared by both branches below, so the brand looks the same with and without a link.
  const name = (
    <Text allowFontScaling numberOfLines={1} style={styles.brand}>
      {brand}
    </Text>
  );
  // The brand's condition ends in null rather than using &&, because an empty brand would leave ""
  // in the View, and React Native wants strings inside a Text.
  return (
    <View style={styles.block}>
      <Tag catalogTag={product.catalog_tag} catalogTagType={product.catalog_tag_type} fontSize={12} />
      {isBrandShown ? (
        brandCode ? (
          <Touchable
            accessibilityLabel={undefined}
            onPress={() => BrandUtil.goToBrand(navigator, brandCode, storeCode)}
            style={styles.link}
          >
            {name}
          </Touchable>
        ) : (
          name
        )
      ) : null}
      <TextToggle product_title={product_title} />
    </View>
  );
});

/**
 * Without alignSelf the link would stretch over the full width and react to presses far beside the
 * name.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: "$edgeSpacing", gap: 4 },
  link: { alignSelf: "flex-start" },
  brand: { fontSize: 16, fontWeight: "bold", color: "$accentColor" },
});
