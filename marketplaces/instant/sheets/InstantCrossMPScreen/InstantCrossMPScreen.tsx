/*
 * Tells the customer that a product belongs to another marketplace and lets them choose between
 * going there and staying. Both buttons close the sheet through the same ref; the one that leads
 * on then calls onPress, which the opener supplies, because this screen does no navigating of its
 * own. The product is drawn by a small local box, cropped and shaded, with a label about its
 * availability laid across it.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PriceDiscounted } from "../../../../src/kit/Price";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import type { CatalogHit } from "../../../../src/kit/ProductBox";
import { Rating } from "../../../../src/kit/ProductBox/parts";
import { ProductFlag } from "../../../../src/kit/ProductFlag";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

export interface InstantCrossMPScreenProps extends ScreenProps {
  /** Of another marketplace. */
  product: CatalogHit;
  /** Leads to it there. */
  onPress: () => void;
}

/** Says that a product isn't sold here but next door, before the customer finds themselves there. */
export function InstantCrossMPScreen({ navigator, product, onPress }: InstantCrossMPScreenProps) {
  // Gives the buttons a way to close the Overlay from outside its own controls; null before it has
  // mounted.
  const sheet = useRef<OverlayHandle>(null);
  const close = () => sheet.current?.close();
  // Closes first, so that the sheet has been told to go before onPress starts whatever comes next.
  // Nothing is awaited in between, so onPress runs in the same tick as the call to close.
  const goOn = () => {
    close();
    onPress();
  };
  return (
    <Overlay ref={sheet} navigator={navigator} childrenContainerStyle={styles.sheet}>
      {() => (
        <View style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("instant_cross_title")}
          </Text>
          <ProductBox product={product} />
          <HtmlView value={I18n.t("instant_cross_details")} stylesheet={{ p: styles.details }} />
          <PrimaryButton title={I18n.t("instant_cross_open")} onPress={goOn} style={styles.button} />
          <Button
            title={I18n.t("instant_cross_stay")}
            onPress={close}
            style={styles.stay}
            textStyle={styles.stayText}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * Not the kit's ProductBox, from which only the CatalogHit type is taken: this one has no press
 * handler, so the way on is the button below it.
 */
function ProductBox({ product }: { product: CatalogHit }) {
  const { brand, name, image_key, price, sale_price, estimated_delivery_date, flags } = product;
  // The box takes its width from the theme's metrics, and everything else is measured from that.
  const width = ThemeManager.metrics.productBoxWidth(2);
  // The full height of the picture, of which the window shows a quarter. A width of 160 and a
  // ratio of 1.25 would give a picture 200 high in a window of 50. The window aligns its content
  // to the end and hides what overflows, so it is the bottom quarter that stays visible.
  const height = width * ThemeManager.metrics.productBoxImageAspectRatio();
  // The shade is the last child of the box, so it is painted over picture and facts alike. The tag
  // sits outside the box because the box hides its overflow and would cut off the tag's ends.
  // Brand and name are filtered before joining, so a missing brand leaves no leading space.
  return (
    <View style={[styles.place, { width }]}>
      <View style={styles.box}>
        <View style={[styles.window, { height: height / 4 }]}>
          <ImageCDN imageKey={image_key} resizeMode="cover" style={[styles.picture, { height }]} />
        </View>
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.name}>
            {[brand, name].filter(Boolean).join(" ")}
          </Text>
          <Text style={styles.small}>{I18n.t("instant_cross_items", { count: 1 })}</Text>
          <PriceDiscounted price={price} salePrice={sale_price} isCompact hideOffText showDiscountInline />
          {estimated_delivery_date ? (
            <Text style={styles.small}>
              {I18n.t("product_delivery_by", { date: estimated_delivery_date })}
            </Text>
          ) : null}
          <View style={styles.flags}>
            <ProductFlag flags={flags} />
            <Rating rating={product.product_rating} />
          </View>
        </View>
        <View style={[fill, styles.shade]} />
      </View>
      <Text style={styles.tag}>{I18n.t("instant_cross_availability")}</Text>
    </View>
  );
}

/**
 * The tag's start and end of -16 make it 32 wider than the box: 192 for a box of 160. The facts
 * keep 44 of padding at the bottom because the tag lies over that strip, 10 above the lower edge;
 * a taller tag needs more of it.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: "#ECEFF8" },
  content: {
    alignItems: "center",
    gap: 14,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  title: { textAlign: "center", fontSize: 20, fontWeight: "bold", color: "$instantCTAColor" },
  place: { alignItems: "center" },
  box: { width: "100%", overflow: "hidden", borderRadius: 10, backgroundColor: "$whiteColor" },
  window: { justifyContent: "flex-end", overflow: "hidden" },
  picture: { width: "100%" },
  facts: { gap: 4, padding: 10, paddingBottom: 44 },
  name: { minHeight: 36, lineHeight: 18 },
  small: { fontSize: 12, color: "$steelColor" },
  flags: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 6 },
  shade: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
  tag: {
    position: "absolute",
    bottom: 10,
    start: -16,
    end: -16,
    paddingVertical: 6,
    textAlign: "center",
    fontSize: 13,
    fontWeight: "bold",
    borderRadius: 6,
    color: "$instantCTAColor",
    backgroundColor: "$whiteColor",
  },
  details: { textAlign: "center", fontSize: 16, lineHeight: 23, color: "$instantCTAColor" },
  button: {
    alignSelf: "stretch",
    minHeight: 48,
    marginTop: 4,
    borderRadius: 10,
    backgroundColor: "$instantDarkRedColor",
  },
  stay: { minHeight: 44, minWidth: 140, alignItems: "center", justifyContent: "center" },
  stayText: { fontSize: 15, fontWeight: "bold", color: "$instantDarkRedColor" },
});
