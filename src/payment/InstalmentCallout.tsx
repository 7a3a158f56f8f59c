/*
 * Shows a provider's instalment text in a box that can be pressed, and opens the provider's
 * explanation in a web view. The caller supplies the provider's name, colour, logo and address
 * along with what is being bought. A press first has to pass `mayOpen`; then the modal is shown
 * and an event is tracked, whose name and parameters depend on whether a product or a cart was
 * given.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { HtmlView } from "../kit/HtmlView";
import { Image, type ImageSource } from "../kit/Image";
import { Touchable } from "../kit/Touchable";
import { mayOpen } from "../navigation/oneAtATime";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { OrderItemData } from "../orders/OrderItemData";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import { present } from "../utils/present";

export interface InstalmentCalloutProps {
  navigator: ScreenNavigator;
  /** On the page of a product, its SKU; in the cart, what is in it. */
  pdpSku?: string;
  cartItems?: readonly OrderItemData[];
  cartCount?: number;
  /** Text with mark-up. */
  installmentsText?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `provider` is also the first part of the event's name, so another spelling here would rename
 * what is tracked.
 */
interface Props extends InstalmentCalloutProps {
  provider: "tabby" | "tamara";
  name: string;
  color: string;
  logo: ImageSource;
  /** The provider's own explanation. */
  uri: string;
}

/** What a purchase comes to with a provider that divides it, and the way to how that works. */
export function InstalmentCallout(props: Props) {
  const { navigator, provider, name, color, logo, uri, pdpSku, cartItems, cartCount, installmentsText } =
    props;
  const explain = () => {
    // Comes before both the modal and the tracking, so a press that is turned down leaves no event
    // behind either.
    if (!mayOpen(navigator)) return;
    void navigator.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps: { uri } });
    // Empty entries are dropped here, so the two lists below keep the same length and order. The
    // result is read only where `cartItems` was given.
    const items = present(cartItems);
    // With "tabby", a `pdpSku` of "Z1" gives `tabby_learn_more` and `{ sku: "Z1" }`; without a SKU
    // the event is `tabby_cart_learn_more`. A missing value, or a count of 0, spreads to nothing,
    // so its key is absent and not undefined or 0.
    AnalyticsZAT.track(pdpSku ? `${provider}_learn_more` : `${provider}_cart_learn_more`, {
      ...(pdpSku && { sku: pdpSku }),
      ...(cartItems && {
        skus: items.map(({ skuConfig }) => skuConfig),
        offerCodes: items.map(({ offerCode }) => offerCode),
      }),
      ...(cartCount && { cartCount }),
    });
  };
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={explain}
      style={[styles.callout, { borderColor: color }, props.style]}
    >
      <View style={styles.logoPlace}>
        <Image source={logo} accessibilityLabel={name} resizeMode="contain" style={styles.logo} />
      </View>
      <HtmlView value={installmentsText} stylesheet={{ p: styles.text }} style={styles.words} />
      <Image source={ThemeManager.icons.arrowRightBlack()} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The logo is 24 high and starts 12 above the box, so about half of it rises over the edge, and
 * its white ground hides the border behind it. The top padding of 16 keeps the text clear of the
 * lower half.
 */
const styles = StyleSheet.create({
  callout: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    marginTop: 12,
    paddingTop: 16,
    paddingBottom: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  /** Sits on the border. */
  logoPlace: { position: "absolute", top: -12, start: 8, backgroundColor: "$whiteColor" },
  logo: { width: 60, height: 24 },
  words: { flex: 1 },
  text: { fontSize: 14, color: "$charcoalGreyColor" },
  arrow: { width: 10, height: 10 },
});
