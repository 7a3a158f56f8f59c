/*
 * Draws one delivery preference as a checkbox row and sends the opposite value when it is pressed.
 * The tick follows the status in the props and not a local copy, so it changes only once the
 * parent passes a fresh preference after onChange.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { untilAnswered } from "../../api/untilAnswered";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import type { OrderPreference } from "../OrderData";
import { OrderService } from "../OrderService";
import { styles } from "./styles";

interface Props {
  preference: OrderPreference;
  orderNumber: string;
  onChange: () => void;
}

/** A wish for the delivery, which can be changed while the parcel is here. */
export function Preference({ preference, orderNumber, onChange }: Props) {
  const { code, name, description, status, isChangeable } = preference;
  const [isBusy, setBusy] = useState(false);
  const isActive = status === "active";
  const toggle = async () => {
    AnalyticsZAT.track("leave_at_door_toggle", { bl: "tracking" });
    setBusy(true);
    try {
      // An active preference sends false, any other status sends true. onChange is reached only if
      // the update didn't throw.
      await untilAnswered(() => OrderService.updateShippingPreference(orderNumber, code, !isActive));
      onChange();
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    // Reached after success and failure alike, since the catch above doesn't rethrow; without it
    // the row would stay busy.
    setBusy(false);
  };
  const { checkbox2Checked, checkbox2Unchecked } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="checkbox"
      aria-checked={isActive}
      disabled={!isChangeable}
      isBusy={isBusy}
      onPress={toggle}
      style={[styles.block, styles.preference, !isChangeable && styles.fixed]}
    >
      <Image source={isActive ? checkbox2Checked() : checkbox2Unchecked()} style={styles.checkbox} />
      <View style={styles.linkTexts}>
        <Text>{name}</Text>
        <Text style={styles.note}>{description}</Text>
      </View>
    </Touchable>
  );
}
