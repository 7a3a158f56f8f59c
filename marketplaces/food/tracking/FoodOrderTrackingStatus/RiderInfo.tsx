/*
 * Presents the rider who brings the order, with buttons to call or to write on WhatsApp. The
 * card's description comes from the vehicle and its plate, and the buttons exist only where the
 * rider has a phone number. Both handlers start the action first and track it right after, without
 * waiting for an outcome.
 */
import { Linking, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { showGenericError } from "../../../../src/api/showGenericError";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodRiderData } from "../FoodOrderTrackingData";
import { ContactCard } from "./ContactCard";

function callRider(phone: string): void {
  callPhone(phone);
  AnalyticsZAT.track("call_rider");
}

function sendWhatsApp(phone: string): void {
  // Encoding turns a leading plus into %2B, since a bare plus in a query can be read as a space.
  // openURL rejects where nothing on the device handles the scheme, and the customer then gets a
  // message instead of a dead button.
  Linking.openURL(`whatsapp://send?phone=${encodeURIComponent(phone)}`).catch(() =>
    showGenericError(I18n.t("whatsapp_not_supported_error_msg")),
  );
  AnalyticsZAT.track("message_rider");
}

export function RiderInfo({ rider }: { rider: FoodRiderData }) {
  const { name, vehicleType, plateNo, phone } = rider;
  const { icons } = ThemeManager;
  // Empty parts drop out before the join, so no stray dot remains: "Bike" and "A 12" give "Bike ·
  // A 12", while "Bike" alone stays "Bike". With neither, the string is empty and the card falls
  // back to a translated general text.
  const vehicle = [vehicleType, plateNo].filter(Boolean).join(" · ");
  const actions = phone ? (
    <View style={styles.actions}>
      <Touchable
        accessibilityLabel={I18n.t("food_call_rider")}
        onPress={() => callRider(phone)}
        style={styles.action}
      >
        <Image source={icons.foodPhoneFilled()} style={styles.icon} />
      </Touchable>
      <View style={styles.divider} />
      <Touchable
        accessibilityLabel={I18n.t("food_message_rider")}
        onPress={() => sendWhatsApp(phone)}
        style={styles.action}
      >
        <Image source={icons.foodWhatsapp()} style={styles.icon} />
      </Touchable>
    </View>
  ) : null;
  return (
    <ContactCard
      icon={icons.rider()}
      name={name}
      description={vehicle || I18n.t("food_rider")}
      actions={actions}
    />
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  action: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 24, height: 24 },
  divider: { width: 1, height: 24, backgroundColor: "$foodBrightGray" },
});
