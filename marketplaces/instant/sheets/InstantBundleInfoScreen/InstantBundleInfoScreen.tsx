/*
 * Shows the products that make up a bundle, what they cost together, and a button that puts the
 * whole bundle in the cart. RecordSheet loads the details by bundle code and calls the render
 * function with them, so nothing below it has to deal with a load that is pending or has failed.
 * Pressing the button dispatches the cart action and keeps the button in its loading state until
 * the action's callback reports back. The sheet closes itself after a success and stays open after
 * a failure, so the customer can press again.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import type { OverlayHandle } from "../../../../src/kit/Overlay";
import { Price } from "../../../../src/kit/Price";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { isAmount } from "../../../../src/utils/isAmount";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { InstantCartActions } from "../../cart/InstantCartActions";
import { type InstantBundleProduct, InstantCatalogService } from "../../catalog/InstantCatalogService";
import type { InstantProductLabelData } from "../../catalog/InstantHit";
import { RecordSheet } from "../RecordSheet";

export interface InstantBundleInfoScreenProps extends ScreenProps {
  bundleCode?: string;
  /** The one that was pressed. */
  label?: InstantProductLabelData;
  /** Of the screen beneath. */
  parentNavigator?: ScreenNavigator;
}

/** What is cheaper together, to be taken at once. */
export function InstantBundleInfoScreen({ navigator, bundleCode = "" }: InstantBundleInfoScreenProps) {
  const dispatch = useAppDispatch();
  // Filled through RecordSheet, which passes the ref on to its Overlay; it is null until that has
  // mounted, hence the optional call in add.
  const sheet = useRef<OverlayHandle>(null);
  const isHere = useIsHere();
  // True from the press until the callback answers. It reaches the button as isLoading, and add
  // has no check of its own against a second press, so the two belong together.
  const [isAdding, setAdding] = useState(false);
  // Sets the loading state before dispatching, so that the button changes without waiting for the
  // reply. The quantity is fixed at 1: one press adds one whole bundle, whatever the qty of the
  // products in it.
  const add = () => {
    setAdding(true);
    dispatch(
      InstantCartActions.addBundleToCart({ bundleCode, qty: 1 }, (isDone) => {
        // The reply can come after the customer has left the sheet; then there is neither a button
        // to release nor a sheet to close.
        if (!isHere()) return;
        setAdding(false);
        // The loading state is cleared for either outcome, but only a success closes the sheet.
        if (isDone) sheet.current?.close();
      }),
    );
  };
  // The second and third sums appear only if price is an amount and strictly below strikedPrice:
  // 12 against 15 shows 12, then 15 struck through, then a saving of 15 - 12 = 3. Equal sums leave
  // just the price, and an undefined price leaves the row empty. The index in each product's key
  // keeps keys unique when a sku occurs twice in a bundle.
  return (
    <RecordSheet
      ref={sheet}
      navigator={navigator}
      code={bundleCode}
      fetch={(code) => InstantCatalogService.getBundleDetails({ bundleCode: code })}
      style={styles.sheet}
    >
      {({ title, products, price, strikedPrice }) => (
        <View style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.products}
          >
            {present(products).map((product, index) => (
              <BundleProduct key={`${product.sku} ${index}`} product={product} />
            ))}
          </ScrollView>
          <View style={styles.line} />
          <View style={styles.sums}>
            {price === undefined ? null : <Price price={price} style={styles.price} />}
            {isAmount(price) && amountOf(price) < amountOf(strikedPrice) ? (
              <>
                <Price price={strikedPrice} style={[styles.price, styles.struck]} />
                <Price
                  price={amountOf(strikedPrice) - amountOf(price)}
                  localizationId="instant_bundle_saving"
                  style={styles.saving}
                />
              </>
            ) : null}
          </View>
          <PrimaryButton
            title={I18n.t("instant_add_bundle")}
            isLoading={isAdding}
            onPress={add}
            style={styles.button}
          />
        </View>
      )}
    </RecordSheet>
  );
}

function BundleProduct({ product }: { product: InstantBundleProduct }) {
  // The default of 1 stands in only for an undefined qty. Further down, sale_price ?? price lets a
  // sale price of 0 win over the price, since ?? passes over null and undefined alone; title ??
  // name works the same way.
  const { image_key, price, sale_price, title, name, size_info, qty = 1 } = product;
  return (
    <View style={styles.product}>
      <View>
        <ImageCDN imageKey={image_key} resizeMode="contain" style={styles.picture} />
        <View style={styles.badge}>
          <Text style={styles.quantity}>{qty}</Text>
        </View>
      </View>
      <Price price={sale_price ?? price} style={styles.productPrice} currencyStyle={styles.currency} />
      <Text numberOfLines={2} style={styles.name}>
        {title ?? name}
      </Text>
      {size_info ? <Text style={styles.size}>{size_info}</Text> : null}
    </View>
  );
}

/**
 * The badge's outer corner repeats the picture's radius of 8, and product and picture share the
 * width of 126, so change these in pairs. Using start and end for the badge lets it switch sides
 * in a right-to-left layout.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 420 },
  content: { gap: 14, paddingTop: 20, paddingBottom: 16 },
  title: {
    paddingHorizontal: "$edgeSpacing",
    fontSize: "$instantHeading",
    fontWeight: "bold",
    color: "$instantCTAColor",
  },
  products: { gap: 12, paddingHorizontal: "$edgeSpacing" },
  product: { width: 126, gap: 2 },
  picture: {
    width: 126,
    height: 171.8325,
    borderRadius: 8,
    backgroundColor: "$instantLightGrayColor",
  },
  badge: {
    position: "absolute",
    top: 0,
    end: 0,
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderTopEndRadius: 8,
    borderBottomStartRadius: 8,
    backgroundColor: "$instantCTAColor",
  },
  quantity: { fontWeight: "bold", color: "$whiteColor" },
  productPrice: { marginTop: 4, fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
  currency: { fontWeight: "normal" },
  name: { fontSize: 13, lineHeight: 17 },
  size: { fontSize: 12, color: "$steelColor" },
  line: { height: 1, backgroundColor: "$instantProductBoxBorderGray" },
  sums: { flexDirection: "row", flexWrap: "wrap", gap: 10, paddingHorizontal: "$edgeSpacing" },
  price: { fontSize: "$instantHeading", fontWeight: "600", color: "$instantCTAColor" },
  struck: { fontWeight: "normal", textDecorationLine: "line-through", color: "$instantGrayColor" },
  saving: { fontSize: "$instantHeading", fontWeight: "600", color: "$instantGreenColor" },
  button: { minHeight: 48, marginHorizontal: "$edgeSpacing", borderRadius: 10 },
});
