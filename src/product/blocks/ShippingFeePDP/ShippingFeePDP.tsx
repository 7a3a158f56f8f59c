/*
 * Draws a pressable row with an icon, a marked-up message about the delivery fee and an arrow. A
 * press opens an overlay with the details that fit where the goods come from.
 */
import { HtmlView } from "../../../kit/HtmlView";
import { Image } from "../../../kit/Image";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { boxStyle } from "../../boxStyle";
import type { OfferTerms } from "../../ProductDetailData";

export interface ShippingFeePDPProps {
  /** The goods come from abroad. */
  isGlobal: boolean;
  /** Text with mark-up. */
  shippingFeeMessage?: string;
  shipmentInfo?: OfferTerms["shipping_banner_details"];
  navigator: ScreenNavigator;
}

/** What delivery costs; a press explains it. */
export function ShippingFeePDP(props: ShippingFeePDPProps) {
  const { isGlobal, shippingFeeMessage = "", shipmentInfo, navigator } = props;
  const { shippingFee, arrowRight } = ThemeManager.icons;
  // The overlay gets the details of one origin only: `global` when isGlobal is true, otherwise
  // `marketplace`. When shipmentInfo or that entry is absent, an empty array is passed instead, so
  // the screen has a list to work with in either case.
  const explain = () =>
    void navigator.showOverlay({
      screen: "zarn.ShippingFeePDPInfoScreen",
      passProps: { details: (isGlobal ? shipmentInfo?.global : shipmentInfo?.marketplace) ?? [] },
    });
  return (
    <Touchable accessibilityLabel={undefined} onPress={explain} style={styles.row}>
      <Image source={shippingFee()} style={styles.icon} />
      <HtmlView value={shippingFeeMessage} stylesheet={textStyle} style={styles.text} />
      <Image source={arrowRight()} style={styles.arrow} />
    </Touchable>
  );
}

const textStyle = StyleSheet.create({ p: { fontSize: 14, color: "$charcoalGreyColor" } });

const styles = StyleSheet.create({
  row: {
    ...boxStyle,
    borderBottomWidth: 1,
  },
  icon: { width: 28, height: 28 },
  text: { flex: 1 },
  arrow: { width: 14, height: 14 },
});
