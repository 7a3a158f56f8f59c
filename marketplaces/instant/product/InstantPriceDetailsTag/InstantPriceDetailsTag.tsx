/*
 * Picks one special price out of up to three and draws it as a small coloured tag, with an
 * optional icon and background picture. If the chosen price has an explanation and there is a
 * navigator, the whole tag can be pressed and opens it in an overlay. Otherwise the same content
 * stands in a plain view, and without a usable price nothing is drawn.
 */
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isAmount } from "../../../../src/utils/isAmount";
import type { InstantPrices } from "../../catalog/InstantHit";

interface Props extends InstantPrices {
  navigator?: ScreenNavigator;
  /** On the product's page, where it is larger. */
  isPDP?: boolean;
  /** Where it has little room: the number alone. */
  hideCurrency?: boolean;
  style?: StyleProp<ViewStyle>;
  vipIconStyle?: StyleProp<ImageStyle>;
}

/** A price that not everybody pays. The one for the fewest counts. */
export function InstantPriceDetailsTag(props: Props) {
  const { navigator, isPDP = false, vipIconStyle } = props;
  // The order is the precedence: exclusive, then VIP, then sale. An entry without a usable amount
  // is passed over, so with no exclusive price, a VIP price of 5.5 and a sale price of 6, the tag
  // shows 5.5.
  const details = [props.exclusivePriceDetails, props.vipPriceDetails, props.salePriceDetails].find((one) =>
    isAmount(one?.price),
  );
  if (!details) return null;
  const { price, iconUrl, bgImageUrl } = details;
  // Stays empty without a navigator. The info icon and the press both depend on this one value, so
  // the icon never promises an explanation that can't be opened.
  const popupDetails = navigator && details.popupDetails;
  // Built once for both outcomes below. The background picture comes first in the row, so the icon
  // and the price are painted over it.
  const content = (
    <View style={styles.row}>
      {bgImageUrl ? <Image source={bgImageUrl} resizeMode="cover" style={fill} /> : null}
      {iconUrl ? (
        <Image source={iconUrl} resizeMode="contain" style={[styles.vipIcon, vipIconStyle]} />
      ) : null}
      <Price
        price={price}
        hideCurrency={props.hideCurrency}
        adjustsFontSizeToFit
        style={[styles.price, isPDP && styles.largePrice]}
      />
      {popupDetails ? (
        <Image source={ThemeManager.icons.infoSimple()} style={isPDP ? styles.largeInfo : styles.info} />
      ) : null}
    </View>
  );
  if (!popupDetails) return <View style={[styles.tag, props.style]}>{content}</View>;
  // `void` drops the result of `showOverlay`, so the press handler returns nothing.
  const explain = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantSpecialPricePopupScreen",
      passProps: { popupDetails },
    });
  return (
    <Touchable accessibilityLabel={undefined} onPress={explain} style={[styles.tag, props.style]}>
      {content}
    </Touchable>
  );
}

/**
 * `row` clips what overflows, which keeps the background picture inside the rounded corners.
 * `largePrice` follows `price` in its array and adds only the size.
 */
const styles = StyleSheet.create({
  tag: { alignSelf: "flex-start" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    overflow: "hidden",
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: "$instantFadedBlueColor",
  },
  vipIcon: { width: 12, height: 12 },
  price: { flexShrink: 1, fontWeight: "600" },
  largePrice: { fontSize: 18 },
  info: { width: 12, height: 12 },
  largeInfo: { width: 16, height: 16 },
});
