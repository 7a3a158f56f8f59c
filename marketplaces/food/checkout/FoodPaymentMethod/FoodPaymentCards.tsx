import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { CvvInput } from "../../../../src/payment/CvvInput";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentCardService } from "../../../../src/payment/PaymentCardService";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import type { SavedPaymentCard } from "../../../../src/payment/SavedPaymentCard";
import { RequestState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { present } from "../../../../src/utils/present";
import { setPaymentMethodRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { styles } from "./styles";

interface FoodPaymentCardsProps extends CheckoutPartProps {
  setLoading: (isLoading: boolean) => void;
}

/** The customer's cards to choose from, and the way to a new one. */
export function FoodPaymentCards({ checkout, setLoading }: FoodPaymentCardsProps) {
  const { data, requestState, paymentCardID, paymentCardCVV = "", ...state } = useCheckoutState(checkout);
  const [cards, setCards] = useState<readonly SavedPaymentCard[]>();
  const isBusy = requestState === RequestState.LOADING;

  const choose = async ({ id, ccMasked, ccType }: SavedPaymentCard, cvv?: string) => {
    checkout.set({
      selectedPaymentMethod: PaymentMethods.CC,
      paymentCardID: id,
      paymentCardMask: ccMasked,
      ccType,
      paymentCardCVV: cvv,
    });
    setLoading(true);
    await setPaymentMethodRequest(checkout, { walletAmount: data?.walletAmount ?? 0 }).catch(() => undefined);
    setLoading(false);
  };

  const load = useEffectEvent(async () => {
    try {
      const answer = await PaymentCardService.getPaymentCards();
      const list = present(answer.data?.data);
      setCards(list);
      const { paymentCardID: lastUsed } = state.lastUsedPaymentDetails;
      const card = list.find(({ id }) => id === lastUsed) ?? list.find(({ isDefault }) => isDefault);
      // The customer may have gone on to another way to pay meanwhile.
      const { selectedPaymentMethod, paymentCardID: chosen } = checkout.state;
      if (card && !chosen && selectedPaymentMethod === PaymentMethods.CC) await choose(card);
    } catch (error) {
      setCards([]);
      showGenericError(getDefaultApiError(error));
    }
  });
  useEffect(() => void load(), []);

  const addCard = () =>
    void checkout.opener.showOverlay({
      screen: "zarn.FoodPaymentCardsScreen",
      passProps: {
        onCreatCardSuccess: (card, cvv) => {
          if (!card) return void load();
          setCards((list = []) => [...list, card]);
          void choose(card, cvv);
        },
      },
    });

  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  if (!cards) return <Loader style={styles.cardsLoader} />;
  return (
    <View style={styles.cards}>
      {cards.map((card) => {
        const isSelected = card.id === paymentCardID;
        return (
          <View key={card.id} style={styles.card}>
            <Touchable
              accessibilityLabel={undefined}
              accessibilityRole="radio"
              aria-checked={isSelected}
              disabled={isBusy || isSelected}
              onPress={() => void choose(card)}
              style={styles.cardChoice}
            >
              <Image source={(isSelected ? radioChecked : radioUnchecked)()} style={styles.radio} />
              <Image
                source={getPaymentMethodData(card.ccType).image()}
                resizeMode="contain"
                style={styles.icon}
              />
              <Text style={styles.cardNumber}>{leftToRight(`•••• ${card.ccMasked?.slice(-4) ?? ""}`)}</Text>
            </Touchable>
            {isSelected && data?.paymentRequireCvv ? (
              <CvvInput
                value={paymentCardCVV}
                onChange={(code) => checkout.set({ paymentCardCVV: code })}
                brand={card.ccType}
                autoFocus={!state.isOverlayVisible}
                placeholder={I18n.t("food_cvv")}
                style={styles.cvv}
              />
            ) : null}
          </View>
        );
      })}
      <Button
        title={I18n.t("add_new_card")}
        disabled={isBusy}
        onPress={addCard}
        style={styles.addCard}
        textStyle={[styles.addCardText, isBusy && styles.disabledText]}
      />
    </View>
  );
}
