/*
 * Offers what the customer can still change about an order's delivery: switches for wishes, and a
 * button for another day. It draws nothing when neither is possible. A switch hands its wish to
 * the screen's updateShippingPreferences, and the day is chosen in an overlay that hands back a
 * changed order for showOrder. No state is held here, so what is shown follows from the order in
 * the props.
 */
import { View } from "react-native";
import { ShippingPreferencesUtil } from "../../checkout/ShippingPreferencesUtil";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { SwitchFace } from "../../kit/Switch";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import type { OrderPreference } from "../OrderData";
import type { OrderDetailsProps } from "./OrderDetailsScreen";
import { styles } from "./styles";

/** What can still be changed about the delivery. */
export function DeliveryOptions(props: OrderDetailsProps) {
  const { order, navigator, orderNumber, showOrder, notify, updateShippingPreferences } = props;
  // The preferences may come in groups or as one list, so they are flattened first. A changeable
  // one with status "available" or "active" stays, and so does one without a status; "disabled"
  // drops out.
  const changeable = ShippingPreferencesUtil.flattenPreferences(order.shippingPreferences).filter(
    ({ isChangeable, status }) => isChangeable && status !== "disabled",
  );
  // Avoids a heading with nothing under it. One of the two is enough for the block to appear.
  if (!order.isRescheduleAllowed && changeable.length === 0) return null;

  const openRescheduleOverlay = () =>
    void navigator.showOverlay({
      screen: "zarn.ShipmentRescheduleScreen",
      passProps: {
        orderNumber,
        // The overlay brings the order along, so it is shown first and then the success is told.
        onDeliveryDateChanged: (changed) => {
          showOrder(changed);
          notify(I18n.t("reschedule_delivery_success"));
        },
        // The order stays untouched here. The second argument sets this notice apart from the one
        // for success.
        onFailure: () => notify(I18n.t("reschedule_delivery_error"), true),
      },
    });
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("delivery_options_title")}
      </Text>
      {changeable.map((preference) => (
        <ChangeablePreference
          key={preference.code}
          preference={preference}
          onChange={(isSelected) => updateShippingPreferences(preference.code, isSelected)}
        />
      ))}
      {order.isRescheduleAllowed ? (
        <Button
          title={I18n.t("reschedule_order")}
          onPress={openRescheduleOverlay}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      ) : null}
    </View>
  );
}

interface PreferenceProps {
  preference: OrderPreference;
  /**
   * Gets the state wanted next, not the present one.
   */
  onChange: (isSelected: boolean) => void;
}

/**
 * One wish with its icon, texts and switch. The Touchable carries the role, label and checked
 * state for screen readers, while SwitchFace is given just the value to draw.
 */
function ChangeablePreference({ preference, onChange }: PreferenceProps) {
  const { code, name, description, status } = preference;
  // Read from the order and not kept locally, so a press alone doesn't move the switch. It moves
  // when an order with the new status arrives, and stays put if the server refuses.
  const isOn = status === "active";
  return (
    <View style={styles.row}>
      <Image source={ThemeManager.icons.shippingMethod(code)} style={styles.icon} />
      <View style={styles.texts}>
        <Text>{name}</Text>
        {description ? <Text style={styles.note}>{description}</Text> : null}
      </View>
      <Touchable
        accessibilityRole="switch"
        accessibilityLabel={name}
        accessibilityState={{ checked: isOn }}
        onPress={() => onChange(!isOn)}
      >
        <SwitchFace value={isOn} />
      </Touchable>
    </View>
  );
}
