/*
 * Turns the outcome of a paid order into one of three views: the delivered codes, a loader, or a
 * message that the order failed or is still open. useOrderEnd follows the order by its id, and
 * until it has a result the loader shows. The button to go on is built once and placed where the
 * customer may leave: under the codes, under a message, or under the loader once the asking has
 * ended.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useNoWayBack } from "../../navigation/useNoWayBack";
import { useLeaving } from "../../ordering/byCard/useLeaving";
import { useOrderEnd } from "../../ordering/byCard/useOrderEnd";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { creamOptions } from "../creamOptions";
import { gameCardOrders } from "../gameCardOrders";
import { Delivered } from "./Delivered";
import { styles } from "./styles";

export interface GameCardsPaymentStatusScreenProps extends ScreenProps {
  orderId: string;
}

/** Follows a paid order until its codes are there. There is no way back to the payment. */
export const GameCardsPaymentStatusScreen: ScreenComponent<GameCardsPaymentStatusScreenProps> = ({
  navigator,
  orderId,
}) => {
  const result = useOrderEnd(gameCardOrders, orderId);
  const leave = useLeaving(navigator);
  useNoWayBack();

  // There is no result at first, and destructuring undefined would throw. The empty object leaves
  // both end and order undefined, which leads to the loader without a button.
  const { end, order } = result ?? {};
  const onward = (
    <PrimaryButton
      title={I18n.t("gm_c_continue_shopping")}
      onPress={() => leave("/gamecards")}
      style={styles.button}
    />
  );
  const renderContent = () => {
    // Checked before end is looked at, so an order with the status SUCCESS shows its codes
    // whatever end says.
    if (order?.status === "SUCCESS") {
      return (
        <Delivered navigator={navigator} order={order}>
          {onward}
        </Delivered>
      );
    }
    const isFailed = end === "failed";
    // An order counts as stuck when the asking ended with it open, or when it is paid but not
    // delivered. A status such as ON_HOLD is neither failed nor stuck and falls through to the
    // loader, there with the button.
    const isStuck = end === "open" || order?.status === "PURCHASE_PENDING";
    if (!isFailed && !isStuck) {
      return (
        <View style={styles.waiting}>
          <Loader size={25} color="#000000" />
          <Text allowFontScaling style={styles.text}>
            {I18n.t("gm_c_placing_order")}
          </Text>
          {/* The server has said something else, and isn't asked again. */}
          {end ? onward : null}
        </View>
      );
    }
    // Failed and stuck orders share this layout, and isFailed picks the heading and the
    // explanation. The order number comes from the props, so it can be shown even when no order
    // was received.
    return (
      <ScrollView offsetHeader="statusbar" style={styles.screen} contentContainerStyle={styles.waiting}>
        <Image
          source={ThemeManager.images.gameCardsNoPayment()}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t(isFailed ? "gm_c_transaction_failed" : "gm_c_transaction_pending")}
        </Text>
        <Text allowFontScaling style={styles.order}>
          {I18n.t("gm_c_order_id")}: {leftToRight(orderId)}
        </Text>
        <Text allowFontScaling style={styles.text}>
          {I18n.t(isFailed ? "gm_c_transaction_unsuccessful" : "gm_c_transaction_stuck")}
        </Text>
        {onward}
      </ScrollView>
    );
  };
  // The region stays mounted while its content changes, which lets a screen reader on Android
  // announce the new state without cutting off what it is saying.
  return (
    <View accessibilityLiveRegion="polite" style={styles.region}>
      {renderContent()}
    </View>
  );
};

GameCardsPaymentStatusScreen.options = () => ({
  ...creamOptions(""),
  topBar: { visible: false },
  popGesture: false,
});
