/*
 * Thanks the customer in a sheet and offers a button that leads to the orders. Pressing it records
 * the event for the reviewed item, then leaves the sheet and sends an in-app deep link through
 * EventEmitter. The item serves tracking alone and isn't drawn.
 */
import { View } from "react-native";
import config from "../../api/altConfig";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ReviewReminderItem } from "../ReviewRecords";
import { trackReminder } from "../reminderEvent";

export interface ReviewReminderSuccessScreenProps extends ScreenProps {
  item: ReviewReminderItem;
}

/**
 * Only the scheme is swapped, from https: to zarn:, so the link keeps the host of the configured
 * base URL and adds the orders path. It is built once, when the module loads.
 */
const ordersLink = `${config.productionBaseUrl.replace("https:", "zarn:")}/account/orders`;

/** Thanks, and the way to what else waits for a review. */
export function ReviewReminderSuccessScreen({ navigator, item }: ReviewReminderSuccessScreenProps) {
  const { sheet, leaveFor } = useSheet();
  const openOrders = () => {
    trackReminder("touch_reviewreminder_viewmore", item);
    // The link is handed to leaveFor as a callback, not followed here, so that leaving the sheet
    // and opening the orders are left to one place to put in order.
    leaveFor(() => EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link: ordersLink }));
  };
  return (
    <Overlay {...sheet} navigator={navigator}>
      {() => (
        <View style={styles.content}>
          <Image source={ThemeManager.icons.tick()} style={styles.tick} />
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("review_success_title")}
          </Text>
          <Text style={styles.text}>{I18n.t("review_success_description")}</Text>
          <PrimaryButton
            isOutlined
            title={I18n.t("want_to_review_more").toUpperCase()}
            onPress={openOrders}
            style={styles.button}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    gap: 12,
    padding: "$edgeSpacing",
    paddingTop: 28,
    // Where no safe area is required, the bottom gets the same spacing as the sides.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  tick: { width: 50, height: 50 },
  title: { fontSize: 19, fontWeight: "bold", textAlign: "center" },
  text: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
