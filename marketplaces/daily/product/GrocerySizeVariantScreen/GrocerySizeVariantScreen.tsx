/*
 * Shows the sizes of a product from a list in a sheet, each row with its own control for the cart.
 * The head is drawn from what the opener passes, while the rows wait for `useProductDetails` and
 * are drawn by `Sizes` once there is data. There is no chosen size to keep here, unlike in the
 * product's full sheet: a row carries all that its control needs. `Sizes` is not given the
 * overlay's handle, so adding does not close the sheet from there.
 */
import { useRef } from "react";
import { View } from "react-native";
import { GroceryCartAddOrRemoveTrackingSource } from "../../../../src/analytics/GroceryAnalytics";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Discount } from "../../../../src/kit/Discount";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { GroceryAddToCart } from "../../../../src/kit/GroceryAddToCart";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Price } from "../../../../src/kit/Price";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { currentPrice } from "../../../../src/utils/currentPrice";
import { present } from "../../../../src/utils/present";
import type { GroceryProductDetailData } from "../GroceryProductDetailData";
import { firstVariantOf, lineOf, sizeOf } from "../offers";
import { type OpenedProduct, useProductDetails } from "../useProductDetails";

export interface GrocerySizeVariantScreenProps extends ScreenProps, OpenedProduct {
  /**
   * Comes from the opener, so the picture does not wait for the load.
   */
  imageKey?: string;
}

/** The sizes of a product that stands in a list, each to be put into the cart from here. */
export function GrocerySizeVariantScreen(props: GrocerySizeVariantScreenProps) {
  // These feed the head, which stands outside `FeedbackView`: picture, name and close button stay
  // in place while the sizes load and when loading fails.
  const { navigator, imageKey, name, brand } = props;
  const { data, screenState, message, load } = useProductDetails(props);
  // The overlay's own close button is hidden, so the button in the head closes the sheet through
  // this handle.
  const overlay = useRef<OverlayHandle>(null);
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={name}
      hideCloseButton
      animationArbitraryHeight={400}
      childrenContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View style={styles.top}>
            <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
            <View style={styles.titles}>
              <Text style={styles.title}>{name}</Text>
              {brand ? <Text style={styles.brand}>{brand}</Text> : null}
            </View>
            <Button
              title={I18n.t("close")}
              onPress={() => overlay.current?.close(true)}
              textStyle={styles.close}
            />
          </View>
          <FeedbackView
            state={screenState}
            errorView={{ message, buttonAction: () => void load() }}
            offsetHeader="none"
          >
            {() => (data ? <Sizes item={data} {...props} /> : null)}
          </FeedbackView>
        </>
      )}
    </Overlay>
  );
}

/**
 * Tells additions made from this sheet apart from those of the product's full sheet, which has
 * sources of its own.
 */
const { VARIANT_SELECTOR_PLP } = GroceryCartAddOrRemoveTrackingSource;

function Sizes({ item, parentContext }: GrocerySizeVariantScreenProps & { item: GroceryProductDetailData }) {
  // Used only for the highlight, and compared by identity below. The highlight therefore works
  // only while `firstVariantOf` and `present` hand back the very objects of `item.variants`; a
  // copy in either would leave every row plain.
  const shown = firstVariantOf(item);
  // When this is empty the product itself becomes the single row. That works because it has the
  // same offer fields as a size.
  const variants = present(item.variants);
  return (
    <ScrollView withContentTopOffset={false} style={styles.body}>
      <Text accessibilityRole="header" style={styles.header}>
        {I18n.t("grocery_select_variant_size")}
      </Text>
      {(variants.length > 0 ? variants : [item]).map((variant) => {
        // Taken from the row and not from the product, so that code, price and deal belong to the
        // same size.
        const { price, deal, psku_code } = variant;
        // May be undefined, in which case no price is drawn. The discount is a separate test: it
        // needs a deal and also a regular price other than 0 to set it against.
        const paid = currentPrice(price, deal?.deal_price);
        // `pskuCode` is the size that goes into the cart, and `visiblePskuCode` is the product's
        // own code, the same in all rows. It is written after the spread, so it wins over a value
        // that the opener's context may bring; a missing context spreads to nothing. The limit is
        // passed on as it is, because the control, not this row, has to deal with it.
        return (
          <View key={lineOf(variant)} style={[styles.row, variant === shown && styles.shown]}>
            <View style={styles.texts}>
              <Text>{sizeOf(variant)}</Text>
              <View style={styles.prices}>
                {paid === undefined ? null : <Price price={paid} style={styles.price} />}
                {deal && price ? <Discount price={price} salePrice={deal.deal_price} /> : null}
              </View>
            </View>
            <About value={sizeOf(variant)}>
              <GroceryAddToCart
                pskuCode={psku_code}
                expiryLevel={variant.expiry_level}
                itemMaxQuantity={variant.max_qty}
                trackSource={VARIANT_SELECTOR_PLP}
                sku={item.sku}
                price={price}
                dealPrice={deal?.deal_price}
                widgetCode={parentContext?.widgetCode}
                parentContext={{ ...parentContext, visiblePskuCode: item.psku_code }}
              />
            </About>
          </View>
        );
      })}
      <View style={styles.end} />
    </ScrollView>
  );
}

/**
 * `body` may shrink, so with many sizes the list scrolls under the head instead of pushing past
 * the sheet's greatest height. `shown` comes after `row` in the style array and so replaces its
 * border colour. `end` is an empty view behind the last row that keeps it clear of the screen's
 * lower edge.
 */
const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 14, borderTopEndRadius: 14, maxHeight: "0.85 * $screenHeight" },
  top: { flexDirection: "row", alignItems: "flex-start", gap: 12, padding: "$edgeSpacing", paddingBottom: 8 },
  picture: { width: 80, height: 100 },
  titles: { flex: 1, gap: 4, paddingTop: 12 },
  title: { fontSize: 12, fontWeight: "bold" },
  brand: { fontSize: 12, textDecorationLine: "underline" },
  close: { color: "$steelColor" },
  body: { flexShrink: 1, backgroundColor: "$whiteColor" },
  header: { marginHorizontal: "$edgeSpacing", marginBottom: 8, fontSize: 15, fontWeight: "bold" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: "$edgeSpacing",
    marginBottom: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  shown: { borderColor: "$accentColor", backgroundColor: "$groceryLightAccent" },
  texts: { flexShrink: 1, gap: 4 },
  prices: { flexDirection: "row", alignItems: "center", gap: 8 },
  price: { fontWeight: "bold" },
  end: { height: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 12) },
});
