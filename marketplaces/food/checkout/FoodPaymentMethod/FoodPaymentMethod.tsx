import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { RequestState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodAdcbCard } from "../../bankPoints/FoodAdcbCard";
import { resetPayment, setPaymentMethodRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { FoodCredits } from "./FoodCredits";
import { FoodPaymentCards } from "./FoodPaymentCards";
import { type OfferedMethod, offeredMethods } from "./offeredMethods";
import { styles } from "./styles";
import { useApplePay } from "./useApplePay";

/** How the customer pays: one method, and credits for all or a part of it. */
export function FoodPaymentMethod({ checkout }: CheckoutPartProps) {
  const state = useCheckoutState(checkout);
  const { selectedPaymentMethod, requestState, lastUsedPaymentDetails, data } = state;
  const [isLoading, setLoading] = useState(false);
  const isApplePayAvailable = useApplePay();
  const methods = offeredMethods(state, isApplePayAvailable === true);
  const isBusy = requestState === RequestState.LOADING;

  const select = async (method: string) => {
    resetPayment(checkout);
    checkout.set({ selectedPaymentMethod: method });
    // The basket hears of a card once one is chosen.
    if (method === PaymentMethods.CC) return;
    setLoading(true);
    await setPaymentMethodRequest(checkout, { walletAmount: data?.walletAmount ?? 0 }).catch(() => undefined);
    setLoading(false);
  };

  const { paymentMethod: lastUsed } = lastUsedPaymentDetails;
  const selectLastUsed = useEffectEvent(() => {
    const method = methods.find(({ code }) => code === lastUsed);
    const isOutOfLimits = lastUsed === PaymentMethods.ADCB_TOUCHPOINTS;
    if (!selectedPaymentMethod && method && (!method.denial || isOutOfLimits)) void select(method.code);
  });
  useEffect(() => {
    if (lastUsed && isApplePayAvailable !== undefined) selectLastUsed();
  }, [lastUsed, isApplePayAvailable]);

  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  const drawMethod = ({ code, icon, title, denial }: OfferedMethod, index: number) => {
    const isSelected = code === selectedPaymentMethod;
    return (
      <View key={code} style={index > 0 && styles.separated}>
        <Touchable
          accessibilityLabel={undefined}
          accessibilityRole="radio"
          aria-checked={isSelected}
          disabled={isBusy || isSelected || Boolean(denial)}
          onPress={() => void select(code)}
          style={[styles.row, denial ? styles.denied : null]}
        >
          {isSelected && isLoading ? (
            <Loader size={15} style={styles.radio} />
          ) : (
            <Image source={(isSelected ? radioChecked : radioUnchecked)()} style={styles.radio} />
          )}
          <View style={styles.texts}>
            <Text style={[styles.title, isSelected && styles.selected]}>{title}</Text>
            {denial ? <Text style={styles.denial}>{denial}</Text> : null}
          </View>
          <Image source={icon()} resizeMode="contain" style={styles.icon} />
        </Touchable>
        {isSelected && code === PaymentMethods.CC ? (
          <FoodPaymentCards checkout={checkout} setLoading={setLoading} />
        ) : null}
        {isSelected && code === PaymentMethods.ADCB_TOUCHPOINTS && !denial ? (
          <FoodAdcbCard checkout={checkout} setLoading={setLoading} />
        ) : null}
      </View>
    );
  };
  return (
    <View>
      <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("food_payment_method")}>
        {methods.map(drawMethod)}
      </View>
      <FoodCredits checkout={checkout} isSeparated={methods.length > 0} />
    </View>
  );
}
