/*
 * Lays out the top of a product's page: the pictures with a discount tag and a share button over
 * them, then label, brand, title, size and prices, and last the BNPL callout. It holds no state
 * and draws from `productDetails`. Ways out of the page go through the `links` handed in, or
 * through the navigators passed on to the label and the price tag.
 */
import { Platform, View } from "react-native";
import config from "../../../../src/api/altConfig";
import { shareAddress } from "../../../../src/device/shareAddress";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { ZoomableSlides } from "../../../../src/product/Gallery/ZoomableSlides";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { InstantETA } from "../../cart/InstantETA";
import { InstantProductUrlPrefix } from "../../instantConstants";
import { InstantDiscountTag } from "../InstantDiscountTag";
import { InstantPriceDetailsTag } from "../InstantPriceDetailsTag";
import { InstantPriceDiscounted } from "../InstantPriceDiscounted";
import { InstantProductLabel } from "../InstantProductLabel";
import { InstantBNPLCallout } from "./InstantBNPLCallout";
import type { InstantProductDetailsV2Props } from "./InstantProductDetailsV2";
import type { productLinks } from "./productLinks";

interface Props extends InstantProductDetailsV2Props {
  /**
   * What `productLinks` returns. Its `openPage` closes this page before it pushes on the
   * `parentNavigator`, and its `openLink` also handles web addresses.
   */
  links: ReturnType<typeof productLinks>;
}

/** What the product looks like, what it is, and what it costs. */
export function ProductHead(props: Props) {
  const { productDetails: product, navigator, parentNavigator, closeOverlay, links } = props;
  const { sku, title, brand, brandLink } = product;
  // Where this is 0 or missing, an empty View takes the tag's place. The row spreads its children
  // with `space-between`, and a share button left alone in it would move to the start.
  const discount = amountOf(product.discountPercent);
  const { icons } = ThemeManager;
  // The locale, the prefix and the sku are joined directly, so any slash between them has to be
  // part of `InstantProductUrlPrefix`. For locale "en" and sku "S1" the address ends in "/en", the
  // prefix and "S1".
  const share = () =>
    shareAddress(`${config.instantShareUrl}/${I18n.selectedLocale()}${InstantProductUrlPrefix}${sku}`, title);
  // `box-none` lets touches between the tag and the share button through to the slides beneath.
  // The brand can be pressed, and has the colour of a link, only with both a `parentNavigator` and
  // a `brandLink`. The label doesn't call its `onPress` when pressed: it hands `closeOverlay` on
  // to the discount and freebie sheets.
  return (
    <>
      <View style={styles.gallery}>
        <ZoomableSlides imageKeys={product.imageKeys} />
        <View pointerEvents="box-none" style={styles.top}>
          {discount ? <InstantDiscountTag discountPercent={discount} isPDP /> : <View />}
          <Touchable accessibilityLabel={I18n.t("share")} onPress={share} style={styles.share}>
            <Image
              source={Platform.OS === "android" ? icons.groceryPDPShareAndroid() : icons.groceryPDPShare()}
              style={styles.shareIcon}
            />
          </Touchable>
        </View>
      </View>
      <View style={styles.block}>
        <InstantProductLabel
          label={product.label}
          navigator={navigator}
          parentNavigator={parentNavigator}
          trackingParams={{ sku, lc: "PDP" }}
          onPress={closeOverlay}
        />
        {brand ? (
          <Touchable
            accessibilityLabel={undefined}
            disabled={!parentNavigator || !brandLink}
            onPress={() => brandLink && links.openPage(brandLink)}
            style={styles.brandPlace}
          >
            <Text style={[styles.brand, parentNavigator && brandLink ? styles.brandLink : null]}>
              {brand}
            </Text>
          </Touchable>
        ) : null}
        <Text accessibilityRole="header" allowFontScaling style={styles.title}>
          {title}
        </Text>
        {product.sizeInfo ? <Text style={styles.size}>{product.sizeInfo}</Text> : null}
        <View style={styles.prices}>
          <InstantPriceDetailsTag
            salePriceDetails={product.salePriceDetails}
            vipPriceDetails={product.vipPriceDetails}
            exclusivePriceDetails={product.exclusivePriceDetails}
            navigator={navigator}
            isPDP
          />
          <InstantPriceDiscounted
            offerPrice={product.offerPrice}
            strikedPrice={product.strikedPrice}
            offerPriceStyle={styles.price}
          />
        </View>
        <InstantETA />
      </View>
      <InstantBNPLCallout bnpl={product.bnpl} onLinkPress={links.openLink} />
    </>
  );
}

/**
 * `top` is absolute and adds no height to the gallery, so `minHeight` has to hold it: the share
 * button needs 16 of margin and 36 of height, 52 of the 64. Its radius of 18 is half its width,
 * which makes it a circle. `brandPlace` keeps the area that takes a press as narrow as the brand's
 * text instead of the whole block.
 */
const styles = StyleSheet.create({
  // Without pictures there is still room for what lies over them.
  gallery: { minHeight: 64, paddingTop: 20, paddingBottom: 12 },
  top: {
    position: "absolute",
    top: 0,
    start: "$edgeSpacing",
    end: "$edgeSpacing",
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "space-between",
  },
  share: {
    width: 36,
    height: 36,
    marginTop: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: "$instantLightGrayColor",
  },
  shareIcon: { width: 18, height: 18 },
  block: { gap: 4, paddingHorizontal: "$edgeSpacing", paddingBottom: 16 },
  brandPlace: { alignSelf: "flex-start" },
  brand: { fontWeight: "600", color: "$steelColor" },
  brandLink: { color: "$instantPrimaryColor" },
  title: { fontSize: 19, lineHeight: 25, fontWeight: "bold", color: "$instantCTAColor" },
  size: { color: "$steelColor" },
  prices: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10, marginVertical: 6 },
  price: { fontSize: 20 },
});
