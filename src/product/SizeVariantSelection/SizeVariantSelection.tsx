/*
 * Lists a product's named sizes as a radio group in a horizontal row, under a header with a button
 * to the size guide. The chosen variant comes in as a prop and a press goes out through
 * onSelectVariant, so the parent owns the choice. Stock is read from a size's offers, and the
 * subscription mark from a map keyed by sku.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HorizontalScrollView } from "../../kit/HorizontalScrollView";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { BackInStockSubscriptionState } from "../backInStockSubscription";
import { openWebPage } from "../openWebPage";
import type { ProductData, ProductVariant } from "../ProductDetailData";
import { SelectionItem } from "../SelectionItem";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  product: ProductData;
  /** The chosen size. */
  variant?: ProductVariant;
  onSelectVariant: (variant: ProductVariant) => void;
  backInStockSubscriptionSkuMap: BackInStockSubscriptionState["skuListMap"];
  isBackInStockEnabled: boolean;
}

/** The sizes that the product comes in. */
export const SizeVariantSelection = memo(function SizeVariantSelection(props: Props) {
  // memo compares the props shallowly, so a parent that passes a new onSelectVariant on each
  // render makes the row render again too.
  const { navigator, product, variant: chosen, onSelectVariant, isBackInStockEnabled } = props;
  // Goes into extraData with the selection, so that the list draws its rows anew when a mark
  // changes and the sizes don't.
  const skuMap = props.backInStockSubscriptionSkuMap;
  // Variants without a size name are dropped, and with none left the whole block disappears,
  // header included.
  const sizes = product.variants.filter(({ variant }) => variant);
  if (sizes.length === 0) return null;
  // Counted in the filtered list, as are the indexes in renderItem. With the names "S", "" and
  // "M", a chosen M is 1, not 2. With nothing chosen it is -1, which no row's index equals.
  const selectedIndex = sizes.findIndex(({ sku }) => sku === chosen?.sku);
  const title = I18n.t("product_size");
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.block}>
      <View style={styles.header}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Button
          title={I18n.t("size_guide")}
          onPress={() => openWebPage(navigator, "/size-guide")}
          style={styles.guide}
          textStyle={styles.guideText}
        />
      </View>
      <HorizontalScrollView
        data={sizes}
        selectedIndex={selectedIndex}
        keyExtractor={({ sku }) => sku}
        estimatedItemSize={60}
        extraData={[skuMap, isBackInStockEnabled, selectedIndex]}
        renderItem={({ item, index }) => (
          <SelectionItem
            name={item.variant}
            isDisabled={item.offers.length === 0}
            isSelected={index === selectedIndex}
            isFirstItem={index === 0}
            isLastItem={index === sizes.length - 1}
            isSubscribed={skuMap[item.sku]}
            isBackInStockEnabled={isBackInStockEnabled}
            onSelectItem={() => onSelectVariant(item)}
          />
        )}
      />
    </View>
  );
});
