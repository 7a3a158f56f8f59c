/*
 * Confirms in a popup what was just added, and warns if no payment method is selected for it. The
 * warning also changes the buttons: instead of a single one that closes, there is one to cancel
 * and one that leads to the payment methods. Ways out of the popup go through `leaveFor`, and
 * pages opened from the item are pushed on the navigator of the screen beneath, not on the popup's
 * own.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../../src/kit/Overlay";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { GroceryButton } from "../../../ScreenFooter";
import type { DailySubscriptionSkuData } from "../DailySubscriptionData";
import { DailySubscriptionItem } from "../DailySubscriptionItem";

export interface DailySubscriptionSuccessScreenProps extends ScreenProps {
  data: DailySubscriptionSkuData;
  /** Of the screen beneath: pages open there. */
  parentNavigator: ScreenNavigator;
}

/** What has been subscribed or scheduled, and whether it can be paid. */
export function DailySubscriptionSuccessScreen(props: DailySubscriptionSuccessScreenProps) {
  const { navigator, data, parentNavigator } = props;
  const { sheet, close, leaveFor } = useSheet();
  const { paymentMethod } = data;
  // A missing or empty `subProduct` means a single scheduled delivery; one key in it is enough to
  // make it a subscription. This affects the title only.
  const isOnce = Object.keys(data.subProduct ?? {}).length === 0;
  // Absent payment data is not taken as unpaid, since then nothing is known about it. Only data
  // that is there and names no selected method brings the warning, so `paymentMethod.message` can
  // be read in that branch.
  const isUnpaid = paymentMethod !== undefined && !paymentMethod.selectedPaymentMethod;
  // Called through `leaveFor` and not directly from the button, as the popup has to make way for
  // the modal.
  const choosePayment = () =>
    void navigator.showModal({
      screen: "zarn.DailyPaymentMethodsScreen",
      passProps: {
        validPaymentMethods: paymentMethod?.validPaymentMethods ?? [],
        // The popup keeps no payment state that would have to be refreshed, so the success of the
        // modal changes nothing here.
        onSelectCardSuccess: () => undefined,
      },
    });
  // Stands in for the navigator's own `push` in the copy given to the item, while its other
  // functions, such as `showModal`, remain those of this popup. The promise does not wait for the
  // parent's push to finish.
  const push: ScreenNavigator["push"] = async (page) => leaveFor(() => void parentNavigator.push(page));
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      isPopup
      hideCloseButton
      animationArbitraryHeight={600}
      contentContainerStyle={styles.content}
    >
      {() => (
        <>
          <View style={styles.header}>
            <Image source={ThemeManager.icons.dailySubscriptionSuccess()} style={styles.picture} />
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t(isOnce ? "daily_schedule_added" : "daily_subscription_added")}
            </Text>
          </View>
          {isUnpaid ? (
            <View style={styles.warning}>
              <Image source={ThemeManager.icons.dailyNoPaymentIcon()} style={styles.icon} />
              <Text allowFontScaling style={styles.warningText}>
                {paymentMethod.message}
              </Text>
            </View>
          ) : null}
          <DailySubscriptionItem data={data} navigator={{ ...navigator, push }} isEditDisabled />
          <View style={styles.buttons}>
            {isUnpaid ? (
              <>
                <GroceryButton
                  title={I18n.t("daily_cancel")}
                  isOutlined
                  onPress={close}
                  style={styles.button}
                />
                <GroceryButton
                  title={I18n.t("daily_payment_method")}
                  onPress={() => leaveFor(choosePayment)}
                  style={styles.button}
                />
              </>
            ) : (
              <GroceryButton title={I18n.t("done")} onPress={close} style={styles.button} />
            )}
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * `button` has flex 1, so two buttons share the row equally and a single one fills it.
 */
const styles = StyleSheet.create({
  content: { gap: 6, padding: 20 },
  header: { alignItems: "center", gap: 10, paddingBottom: 8 },
  picture: { width: 56, height: 56 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: "bold", textAlign: "center" },
  warning: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: "$zarnSystemRedTint",
  },
  icon: { width: 20, height: 20 },
  warningText: { flex: 1, fontSize: 13, lineHeight: 19, color: "$redColor" },
  buttons: { flexDirection: "row", gap: 10, marginTop: 8 },
  button: { flex: 1 },
});
