/*
 * Explains why the checkout can't go on and turns the server's proposed actions into buttons. With
 * items concerned, the message becomes a banner above their list; without them it stands under a
 * picture. Each button passes its action to press, which picks one of the parent's callbacks or
 * opens the orders, so nothing is settled in here.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { OrderItem } from "../../orders/OrderItem";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { ResolutionAction, SessionResolution } from "../CheckoutSessionData";
import { openOrders } from "../orderList";
import { styles } from "../styles";

interface Props {
  /**
   * May be undefined: the screen then shows the general message, no items and no buttons.
   */
  resolution: SessionResolution | undefined;
  onGoToCart: () => void;
  onRefresh: () => void;
  onChangeAddress: () => void;
  onGetOrderStatus: (orderNumber: string) => void;
  /**
   * Gets the params of an "api" action untouched, hence unknown: this component never looks into
   * them.
   */
  onResolve: (params: unknown) => void;
}

/** Something has to be settled before the customer can order: says what, and offers the server's ways on. */
export function CheckoutV2Resolution({ resolution, ...on }: Props) {
  const items = present(resolution?.items);
  const actions = present(resolution?.actions);
  // The callbacks are gathered in "on" by the rest pattern in the parameters, so a new one in
  // Props is reachable here without further wiring.
  const press = ({ action, params }: ResolutionAction) => {
    // The server's action names are matched exactly, and one that isn't listed does nothing when
    // pressed. An order status needs its number: { action: "goto-order-status", params: { orderNr:
    // "12" } } calls onGetOrderStatus("12"), whereas without orderNr the press ends with no call.
    if (action === "goto-cart") on.onGoToCart();
    else if (action === "goto-orders") openOrders();
    else if (action === "refresh-page") on.onRefresh();
    else if (action === "change-address") on.onChangeAddress();
    else if (action === "goto-order-status" && params?.orderNr) on.onGetOrderStatus(params.orderNr);
    else if (action === "api") on.onResolve(params);
  };
  // An empty error counts as none because of ||, so the alert is not left blank.
  const message = resolution?.error || I18n.t("common_something_went_wrong");
  return (
    <View style={styles.grow}>
      {items.length > 0 ? (
        <>
          <View accessibilityRole="alert" style={own.banner}>
            <Image source={ThemeManager.icons.errorMessage()} style={styles.icon} />
            <Text style={[styles.text, styles.grow]}>{message}</Text>
          </View>
          <ScrollView offsetHeader="none">
            {items.map((item, index) => (
              <OrderItem key={index} item={item} isClickable={false} showDeliveryTime={false} />
            ))}
          </ScrollView>
        </>
      ) : (
        <View style={styles.resolution}>
          <Image source={ThemeManager.images.resolution()} resizeMode="contain" style={own.picture} />
          <Text accessibilityRole="alert" style={styles.message}>
            {message}
          </Text>
        </View>
      )}
      {actions.length > 0 ? (
        <View style={styles.actions}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("resolution_question")}
          </Text>
          {actions.map((action, index) => (
            <PrimaryButton
              key={`${action.action}-${index}`}
              title={action.title?.toUpperCase()}
              isOutlined={!action.styleEmphasis}
              onPress={() => press(action)}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const own = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: "$edgeSpacing",
    backgroundColor: "$lightOrangeColor",
  },
  picture: { alignSelf: "center", width: 180, height: 180 },
});
