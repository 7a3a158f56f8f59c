/*
 * Draws the top of the cart: the title with the item count, a wishlist button for signed-in
 * customers, the delivery information and the messages about the order. It reads all of its data
 * from the store and takes only the navigator and load from its parent. Dismissing a message calls
 * load with both arguments true.
 */
import { Platform, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { OrderMessages } from "../../orders/OrderMessages";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { GlobalInfo } from "../../switcher/GlobalInfo";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import type { CartBodyProps } from "./CartBody";
import { styles } from "./styles";

/**
 * Kept outside the component so that GlobalInfo gets the same object on every render.
 */
const trackingParams = { plx: "page_cart" };
/**
 * The two systems name their haptics differently; whatever is not iOS gets the Android style.
 */
const mediumPress = () =>
  Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_MEDIUM : AndroidHapticsStyles.CONFIRM;

/** What the cart holds, where it goes, and what happened to it. */
export function CartHeader({ navigator, load }: Pick<CartBodyProps, "navigator" | "load">) {
  // An unknown count is treated as 0, which hides both the number in the title and the order
  // messages.
  const cartCount = useAppSelector(({ cart }) => cart.count) ?? 0;
  const orderMessages = useAppSelector(({ cart }) => cart.orderMessages);
  // Decides about the wishlist button alone; the rest of the header is the same for guests.
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const { icons } = ThemeManager;

  // The click is tracked before the push, so it is counted however the navigation turns out.
  const openWishlist = () => {
    AnalyticsZAT.track("wishlist_cart_click");
    void navigator.push({ screen: "zarn.WishlistScreen" });
  };
  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <Text style={styles.title} accessibilityRole="header">
          {I18n.t("tab_cart_zarn")}
          {cartCount > 0 ? <Text style={styles.count}> ({I18n.t("item", { count: cartCount })})</Text> : null}
        </Text>
        {isSignedIn ? (
          <HapticsView hapticsStyle={mediumPress()} disabled={!Marketplace.isZarn()}>
            <Button
              title={I18n.t("wishlist")}
              onPress={openWishlist}
              renderBefore={() => <Image source={icons.moveToWishlist()} style={styles.wishlistIcon} />}
              renderAfter={() => <Image source={icons.arrowRight()} style={styles.wishlistArrow} />}
              style={styles.wishlist}
              textStyle={styles.wishlistText}
            />
          </HapticsView>
        ) : null}
      </View>
      <GlobalInfo navigator={navigator} trackingParams={trackingParams} style={styles.deliverTo} />
      {cartCount > 0 ? (
        <OrderMessages messages={orderMessages} navigator={navigator} onDismiss={() => load(true, true)} />
      ) : null}
    </View>
  );
}
