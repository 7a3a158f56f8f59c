/*
 * Explains a discount, lets the customer copy its code, and leads on to the cart. RecordSheet
 * fetches the title, subtitle and points by discount code, while the store tells whether that same
 * code is already the selected coupon in the cart. Copying only touches the clipboard and a local
 * flag that shows a toast. Going to the cart closes this sheet, lets the opener close itself
 * through onPress, and then follows the link.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import type { OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { Toast } from "../../../../src/kit/Toast";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { presentTexts } from "../../../../src/utils/presentTexts";
import { InstantCatalogService } from "../../catalog/InstantCatalogService";
import type { InstantProductLabelData } from "../../catalog/InstantHit";
import { followLink } from "../../followLink";
import { RecordSheet } from "../RecordSheet";

export interface InstantOfferInfoScreenProps extends ScreenProps {
  discountCode?: string;
  /** The one that was pressed. */
  label?: InstantProductLabelData;
  /** Of the screen beneath. */
  parentNavigator?: ScreenNavigator;
  /** Who leads on from here: a product's page closes itself. */
  onPress?: () => void;
}

/** Explains a discount, and hands over its code. */
export function InstantOfferInfoScreen(props: InstantOfferInfoScreenProps) {
  const { navigator, discountCode = "", onPress, screenTabIndex } = props;
  const sheet = useRef<OverlayHandle>(null);
  // Shows the toast while true. The toast's onHide resets it, which unmounts the toast and lets a
  // later press show it afresh.
  const [isCopied, setCopied] = useState(false);
  // Undefined as long as the cart has no coupon component, and undefined never equals a string, so
  // the offer then counts as not applied. Selecting just this field spares the sheet a render on
  // other changes to the cart.
  const applied = useAppSelector(({ instantCart }) => instantCart.cartData.couponComponent?.selectedCoupon);
  // An exact comparison, so case matters: HELLO10 in the cart doesn't mark an offer whose code is
  // hello10. The result switches both the wording beside the code and its green styling.
  const isApplied = applied === discountCode;
  // Writes the code as it was passed in. The visible text goes through leftToRight, which is for
  // display and has no part in what gets pasted.
  const copy = () => {
    platform.clipboard.setString(discountCode);
    setCopied(true);
  };
  // The order matters: this sheet goes first, then onPress gives the screen beneath its chance to
  // close, and only then is the cart opened. Following the link earlier would start the move while
  // those are still in place.
  const goToCart = () => {
    sheet.current?.close();
    // Optional, because an opener that can stay where it is has nothing to do here.
    onPress?.();
    // The tab index is handed on with the link; void marks the promise as deliberately not
    // awaited, this being the last step.
    void followLink("/cart", screenTabIndex);
  };
  // The inner presentTexts lets points be spread even when the record has none; the outer one then
  // sorts out a missing subtitle, so subtitle and points end up as one list of paragraphs. The
  // toast is a sibling of the content and not part of it, which keeps it out of the column's gap
  // and padding.
  return (
    <RecordSheet
      ref={sheet}
      navigator={navigator}
      code={discountCode}
      fetch={(code) => InstantCatalogService.getDiscountDetails({ discountCode: code })}
      style={styles.sheet}
    >
      {({ title, subtitle, points }) => (
        <>
          <View style={styles.content}>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {presentTexts([subtitle, ...presentTexts(points)]).map((text) => (
              <HtmlView key={text} value={text} stylesheet={{ p: styles.text }} />
            ))}
            <View style={styles.row}>
              <Touchable
                accessibilityLabel={`${I18n.t("instant_copy_code")} ${discountCode}`}
                onPress={copy}
                style={styles.code}
              >
                <Text style={styles.codeText}>{leftToRight(discountCode)}</Text>
                <Image source={ThemeManager.icons.copyIcon()} style={styles.icon} />
              </Touchable>
              <View style={[styles.info, isApplied && styles.activeInfo]}>
                <Text style={[styles.infoText, isApplied && styles.activeInfoText]}>
                  {I18n.t(isApplied ? "instant_offer_in_cart" : "instant_offer_for_cart")}
                </Text>
              </View>
            </View>
            <PrimaryButton
              isOutlined
              title={I18n.t("instant_see_cart")}
              onPress={goToCart}
              style={styles.button}
              textStyle={styles.buttonText}
            />
          </View>
          {isCopied ? (
            <Toast
              message={I18n.t("instant_code_copied")}
              renderLeft={() => null}
              onHide={() => setCopied(false)}
              style={styles.toast}
              messageStyle={styles.toastText}
            />
          ) : null}
        </>
      )}
    </RecordSheet>
  );
}

/**
 * The toast is centred by hand: it starts at 50% and is pulled back by 100, half its width of 200.
 * On a sheet 390 wide it runs from 195 - 100 = 95 to 295. Whoever changes the width has to change
 * marginStart to half of it.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 220 },
  content: { gap: 10, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 16 },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12, marginTop: 6 },
  code: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 38,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 6,
    borderColor: "$instantStatusBlue",
    backgroundColor: "#EAF2FE",
  },
  codeText: { fontSize: 15, fontWeight: "600", color: "$instantCTAColor" },
  icon: { width: 16, height: 16 },
  info: { flexShrink: 1, height: 35, justifyContent: "center" },
  activeInfo: { paddingHorizontal: 12, borderRadius: 6, backgroundColor: "#E3F4E9" },
  infoText: { fontSize: 13, fontWeight: "600", color: "$instantPrimaryColor" },
  activeInfoText: { color: "$instantGreenColor" },
  button: { minHeight: 48, marginTop: 14, borderRadius: 10, borderColor: "$instantCTAColor" },
  buttonText: { color: "$instantCTAColor" },
  toast: {
    bottom: 40,
    start: "50%",
    end: undefined,
    width: 200,
    marginStart: -100,
    backgroundColor: "$instantCTAColor",
  },
  toastText: { textAlign: "center", fontWeight: "600" },
});
