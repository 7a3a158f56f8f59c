/*
 * Shows the customer's credit, if there is some, and below it the selected payment method, or a
 * button and a warning where none is selected. Topping up and adding a method each open a modal
 * that gets the same success callback. That callback loads the subscriptions again and gives them
 * to `onUpdate`, so the rows change through new `preferences` and not through anything stored
 * here.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image } from "../../../../../src/kit/Image";
import { Price } from "../../../../../src/kit/Price";
import { Text } from "../../../../../src/kit/Text";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { getPaymentMethodData } from "../../../../../src/payment/getPaymentMethodData";
import { PaymentMethods } from "../../../../../src/payment/PaymentMethods";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { GroceryButton } from "../../../ScreenFooter";
import { useChange } from "../../../useChange";
import type { DailySubscriptionPreferences, DailySubscriptionsData } from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { SettingsSection } from "./SettingsSection";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  preferences: DailySubscriptionPreferences;
  onUpdate: (info?: DailySubscriptionsData) => void;
}

/** What pays the deliveries: the customer's credits, and one method for the rest. */
export function PaymentSettings({ navigator, preferences, onUpdate }: Props) {
  // The defaults stand in for undefined only. An absent card becomes an empty object, so its type
  // and number can be read below without a check.
  const { selectedPaymentMethod, card = {}, availableCredit, validPaymentMethods = [] } = preferences;
  // Decides on the top-up button by country. The button is part of the credit row, so it also
  // takes a credit above zero to appear.
  const walletTopUpEnabled = useAppSelector(({ settings }) => settings.country.walletTopUpEnabled);
  const { isChanging: isLoading, change } = useChange();
  const open = oneAtATime(navigator);
  // Takes no arguments, so whatever a modal passes on success is ignored and the server's fresh
  // answer counts. The section shows its loader during this request.
  const onPaymentChange = () =>
    void change(() => DailySubscriptionService.getSubscriptions("product", undefined, true), onUpdate);
  // The modal gets the methods that the server allows for these deliveries, or an empty list if it
  // named none.
  const onAddPaymentMethod = () =>
    void open.showModal({
      screen: "zarn.DailyPaymentMethodsScreen",
      passProps: { onSelectCardSuccess: onPaymentChange, validPaymentMethods },
    });
  // Refreshes in the same way as a new payment method does, because the credit shown here comes
  // from `preferences` too.
  const topUp = () =>
    void open.showModal({
      screen: "zarn.WalletTopUpScreen",
      passProps: { onTopUpSuccess: onPaymentChange },
    });

  // A card is shown by its own type, since the selected method says only that it is some card.
  const isCard = selectedPaymentMethod === PaymentMethods.CC;
  // Runs even when no method is selected; the result is read only in the branch that has one. For
  // a card the type and the masked number go in, for other methods the method's own code. The
  // number is wrapped by `leftToRight` when shown, so its digits keep their order in right-to-left
  // texts.
  const method = getPaymentMethodData(isCard ? card.ccType : selectedPaymentMethod, card.ccMasked);
  return (
    <SettingsSection title={I18n.t("daily_sub_settings_paying_with")} isLoading={isLoading}>
      {amountOf(availableCredit) > 0 ? (
        <View style={styles.row}>
          <Image source={ThemeManager.icons.zarnCredit()} style={styles.icon} />
          <View style={styles.grow}>
            <Text allowFontScaling style={styles.label}>
              {I18n.t("zarn_credits")}
            </Text>
            <Price
              price={availableCredit}
              precision={2}
              localizationId="zarn_credit_balance"
              style={styles.note}
            />
          </View>
          {walletTopUpEnabled ? (
            <Button title={I18n.t("wallet_topup")} onPress={topUp} textStyle={styles.change} />
          ) : null}
        </View>
      ) : null}
      {selectedPaymentMethod ? (
        <View style={styles.row}>
          <Image source={method.image()} style={styles.icon} />
          <Text allowFontScaling style={styles.label}>
            {method.text} {leftToRight(method.number)}
          </Text>
        </View>
      ) : (
        <>
          <GroceryButton
            title={I18n.t("daily_cart_add_payment_button")}
            isOutlined
            onPress={onAddPaymentMethod}
          />
          <Text allowFontScaling style={styles.error}>
            {I18n.t("daily_sub_settings_add_payment_required")}
          </Text>
        </>
      )}
    </SettingsSection>
  );
}
