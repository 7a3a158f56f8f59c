import { View } from "react-native";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { leftToRight } from "../../../src/utils/leftToRight";
import { HTBasketItem } from "../basket/HTBasketList/HTBasketItem";
import type { HTProductData } from "../catalog/HTProductData";
import { HTComponentDivider } from "../kit/HTComponentDivider";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

interface HTReplacedWithProductProps {
  product: HTProductData;
  navigator: ScreenNavigator;
}

/** What was ordered, and what comes instead. */
export const HTReplacedWithProduct = ({ product, navigator }: HTReplacedWithProductProps) => (
  <View style={styles.box}>
    <View style={[styles.half, styles.ordered]}>
      <HTBasketItem product={product} navigator={navigator} hideActions />
    </View>
    <View style={styles.triangle} />
    {product.replacedWith ? (
      <View style={styles.half}>
        <HTBasketItem product={product.replacedWith} navigator={navigator} hideActions />
      </View>
    ) : null}
  </View>
);

export const ReplacedProducts = (props: {
  products: readonly HTProductData[];
  navigator: ScreenNavigator;
}) => (
  <>
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {leftToRight("Replacements")}
      </Text>
      {props.products.map((product) => (
        <HTReplacedWithProduct key={product.productCode} product={product} navigator={props.navigator} />
      ))}
    </View>
    <HTComponentDivider />
  </>
);

const triangle = 8;

const styles = StyleSheet.create({
  section: { gap: HTSpacing.level6, padding: HTSpacing.level8 },
  title: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  box: {
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: HTSpacing.level6,
    borderColor: HTColors.indicatorBackground,
  },
  half: { paddingHorizontal: HTSpacing.level6 },
  ordered: { backgroundColor: HTColors.backgroundCanvas },
  triangle: {
    alignSelf: "center",
    width: 0,
    height: 0,
    borderTopWidth: triangle,
    borderTopColor: HTColors.backgroundCanvas,
    borderStartWidth: triangle,
    borderStartColor: "transparent",
    borderEndWidth: triangle,
    borderEndColor: "transparent",
  },
});
