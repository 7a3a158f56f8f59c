/*
 * Shows how the order is paid and lets the customer change it. The chosen method, or a row to add
 * one, opens the sheet with the methods; below it a switch turns the use of credits on or off.
 * Both read the payment details from the cart in the store, and the switch sends its change
 * through a store action instead of keeping a state of its own.
 */
import { View } from "react-native";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { SwitchFace } from "../../../../src/kit/Switch";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { PaymentMethodLine } from "../../../../src/payment/PaymentMethodPreview";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { ActivationNote } from "../ActivationNote";
import { GroceryCheckoutActions } from "../GroceryCheckoutActions";
import { hasMethod, paidBy } from "../paidBy";
import { Section } from "../Section";

interface Props {
  navigator: ScreenNavigator;
  zarnCreditsBalance: number;
}

/** How the order is paid: by what the customer has chosen, and by credits first, if they like. */
export function PaymentSection({ navigator, zarnCreditsBalance }: Props) {
  // The fallback stands outside the selector on purpose: made inside, it would be a new object on
  // each run and would look like a change to the store's subscribers.
  const payment = useAppSelector(({ groceryCart }) => groceryCart.cartData.paymentDetails) ?? {};
  const choose = () =>
    void navigator.showModal({
      screen: "zarn.GroceryPaymentMethodsScreen",
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  // Decides where the sheet is opened from: the link in the section's title if there is a method,
  // otherwise the row that adds one.
  const isChosen = hasMethod(payment);
  // Credits are hidden only by a balance of exactly 0 or an explicit false in canUseCredits. With
  // a balance of 20 and canUseCredits missing, the switch is shown.
  return (
    <Section title={I18n.t("grocery_checkout_pay_with")} link={isChosen ? { onPress: choose } : undefined}>
      <ActivationNote />
      {isChosen ? (
        <PaymentMethodLine {...paidBy(payment)} />
      ) : (
        <Touchable accessibilityLabel={undefined} onPress={choose} style={styles.row}>
          <Image source={ThemeManager.icons.groceryAddNewCard()} style={styles.icon} />
          <Text allowFontScaling style={styles.add}>
            {I18n.t("daily_cart_add_payment_button")}
          </Text>
        </Touchable>
      )}
      {zarnCreditsBalance !== 0 && payment.canUseCredits !== false ? (
        <Credits balance={zarnCreditsBalance} />
      ) : null}
    </Section>
  );
}

/** Without a method the server is told that there is none, and that one is taken off again. */
const methodBeside = (code: string | null | undefined) =>
  !code ? PaymentMethods.NO_PAYMENT : code === PaymentMethods.NO_PAYMENT ? null : (code as "cod");

/**
 * The switch shows what the cart says, so it moves when the store's payment details change and not
 * at the press itself.
 */
function Credits({ balance }: { balance: number }) {
  const dispatch = useAppDispatch();
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const { paymentDetails, checkoutMode } = useAppSelector(({ groceryCart }) => groceryCart.cartData);
  const { paymentMethodCode, creditCardMask, paymentToken, useCredits = false } = paymentDetails ?? {};
  // The loading flag is read from the store at the press, because the value of the last render
  // could be out of date.
  const toggleZarnCredits = () => {
    // The loader over the screen takes touches, but no keys.
    if (appStore.getState()?.groceryCart.isPaymentLoading) return;
    // The current method is sent along with the reversed switch. With no code and credits off,
    // NO_PAYMENT goes out with useCredits true; if the cart then holds NO_PAYMENT, the next press
    // sends null with useCredits false. Any other code goes out unchanged. The callback uses the
    // same useCredits as the request, so what is tracked matches what was sent.
    dispatch(
      GroceryCheckoutActions.setPaymentMethod(
        {
          paymentMethodCode: methodBeside(paymentMethodCode),
          creditCardMask,
          useCredits: !useCredits,
          paymentToken,
          checkoutMode,
        },
        () => GroceryAnalytics.trackCredits(!useCredits, balance),
      ),
    );
  };
  // The whole row is the switch, for touch and for screen readers. The drawn switch takes no
  // touches, so a press on it reaches the row.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      aria-checked={useCredits}
      onPress={toggleZarnCredits}
      style={[styles.row, styles.credits]}
    >
      <Image source={ThemeManager.icons.zarnCredit()} style={styles.icon} />
      <Text allowFontScaling style={styles.creditsText}>
        {I18n.t("grocery_checkout_zarn_credits", {
          zarnCreditsBalanceFormatted: getFormattedPrice(balance, currencyName),
        })}
      </Text>
      <View pointerEvents="none">
        <SwitchFace value={useCredits} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 44 },
  icon: { width: 22, height: 22 },
  add: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  credits: { paddingTop: 12, borderTopWidth: 1, borderTopColor: "$borderColor" },
  creditsText: { flex: 1, fontSize: 14 },
});
