/*
 * Lists the shop's services for the product as bordered boxes: pickup from a locker, warranty,
 * returns and the shipping fee. The texts come from the page's terms, and a service without a text
 * is left out, except that returns are shown either way, in one of two forms. The first three lead
 * to a web page when pressed, while the shipping fee gets the navigator and its details handed
 * over.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image, type ImageSource } from "../../../kit/Image";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { Returnability } from "../../blocks/Returnability";
import { ShippingFeePDP } from "../../blocks/ShippingFeePDP";
import { boxStyle } from "../../boxStyle";
import { openWebPage } from "../../openWebPage";
import type { ProductPage } from "../page";

/** What the shop does for whoever buys the product. */
export const ServiceRow = memo(function ServiceRow({ page }: { page: ProductPage }) {
  const { offer, terms, navigator } = page;
  // The default stands in for undefined alone: a product that says nothing is returnable, while
  // false and null both lead to the Returnability block.
  const { collection_eligible_text: lockerText, warranty, is_returnable = true } = terms;
  // The icons are functions, called on rendering rather than when the module loads.
  const { zarnLocker, warrantyCheckmark, returnability, arrowRight } = ThemeManager.icons;
  // The box for what can't be returned is built by hand, since Returnability brings its own icon
  // and text where Box takes an image and a string. Both forms open the same page.
  return (
    <View style={styles.boxes}>
      {lockerText ? (
        <Box icon={zarnLocker()} text={lockerText} onPress={() => openWebPage(navigator, "/lockers")} />
      ) : null}
      {warranty ? (
        <Box
          icon={warrantyCheckmark()}
          text={warranty}
          onPress={() => openWebPage(navigator, "/warranty-policy")}
        />
      ) : null}
      {is_returnable ? (
        <Box
          icon={returnability()}
          text={I18n.t("zarn_returnable_text")}
          onPress={() => openWebPage(navigator, "/return-policy")}
        />
      ) : (
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => openWebPage(navigator, "/return-policy")}
          style={styles.box}
        >
          <Returnability navigator={navigator} iconStyle={styles.smallIcon} style={styles.grow} />
          <Image source={arrowRight()} style={styles.arrow} />
        </Touchable>
      )}
      {terms.shipping_fee_message ? (
        <ShippingFeePDP
          isGlobal={ProductFlag.isGlobal(offer?.flags)}
          navigator={navigator}
          shippingFeeMessage={terms.shipping_fee_message}
          shipmentInfo={terms.shipping_banner_details}
        />
      ) : null}
    </View>
  );
});

/**
 * The icon and the arrow have fixed sizes and the text takes the width between them, so the arrows
 * line up whatever the length of the text.
 */
function Box({ icon, text, onPress }: { icon: ImageSource; text: string; onPress: () => void }) {
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.box}>
      <Image source={icon} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {text}
      </Text>
      <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The container draws the top line and each box the line beneath itself, so neighbours share one
 * line instead of doubling it.
 */
const styles = StyleSheet.create({
  boxes: { marginTop: 16, borderTopWidth: 1, borderColor: "$borderColor" },
  box: {
    ...boxStyle,
    borderBottomWidth: 1,
  },
  icon: { width: 28, height: 28 },
  /** As wide as the others with its margins. */
  smallIcon: { marginHorizontal: 5 },
  grow: { flex: 1 },
  text: { flex: 1, fontSize: 14 },
  arrow: { width: 14, height: 14 },
});
