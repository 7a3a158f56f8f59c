import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Validation } from "../../kit/Validation";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { WhenOnline } from "../../ordering/WhenOnline";
import { CvvInput } from "../../payment/CvvInput";
import { CardNumber, CvvHint } from "../../payment/SavedCards";
import { ThemeManager } from "../../theme/ThemeManager";
import type { GiftCardCategory, GiftCardOrderDraft } from "../GiftCardData";
import { OrderSummary } from "./OrderSummary";
import { styles } from "./styles";
import { useCheckout } from "./useCheckout";

export interface GiftCardsCheckoutScreenProps extends ScreenProps {
  orderDetails: GiftCardOrderDraft;
  selectedCategory: GiftCardCategory;
}

/** Sums up an order of gift cards and takes a card to pay it. */
export const GiftCardsCheckoutScreen: ScreenComponent<GiftCardsCheckoutScreenProps> = (props) => {
  const { navigator, orderDetails } = props;
  const checkout = useCheckout(props);
  const { cards, selectedCard, cvv, isLoading, isPlacing, onChangeCvv, onSubmit } = checkout;
  const [taps] = useState(() => oneAtATime(navigator));
  useNoScreenshots();

  const addNewCard = () => {
    AnalyticsZAT.track("giftcard_add_newcard");
    void navigator.showOverlay({
      screen: "zarn.GiftCardsAddCardScreen",
      passProps: {
        onSubmitForNewlyAddedCard: (added) => void checkout.onSubmitForNewlyAddedCard(added),
      },
    });
  };
  const changePaymentMethod = () =>
    void taps.showOverlay({
      screen: "zarn.GiftCardsSelectPaymentMethodScreen",
      passProps: {
        orderDetails,
        paymentCards: cards,
        selectedPaymentCard: selectedCard,
        onSelectPaymentCard: checkout.onSelectPaymentCard,
        onSubmit: (payer) => void onSubmit(payer),
        onChangeCvv,
        addNewCard,
      },
    });

  if (checkout.isLoadingCards) return <Loader size={25} style={styles.loader} />;
  const isReady = selectedCard && !Validation.getCVVErrorFromType(cvv, selectedCard.ccType);
  return (
    <ScreenView isKeyboardAware style={styles.screen}>
      <ScrollView
        offsetHeader="none"
        keyboardShouldPersistTaps="handled"
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <OrderSummary order={orderDetails} />
      </ScrollView>
      <View style={styles.footer}>
        {selectedCard ? (
          <View>
            <View style={styles.payment}>
              <Touchable
                accessibilityLabel={undefined}
                disabled={isPlacing}
                onPress={changePaymentMethod}
                style={styles.card}
              >
                <Text allowFontScaling style={styles.payWith}>
                  {I18n.t("gc_pay_with")}
                </Text>
                <CardNumber card={selectedCard} />
                <Image source={ThemeManager.icons.arrowDown()} style={styles.arrow} />
              </Touchable>
              <CvvInput value={cvv} onChange={onChangeCvv} brand={selectedCard.ccType} />
            </View>
            <CvvHint cvv={cvv} brand={selectedCard.ccType} />
          </View>
        ) : (
          <Button
            title={I18n.t("gc_add_new_card")}
            disabled={isPlacing}
            onPress={addNewCard}
            style={styles.add}
            textStyle={styles.addText}
          />
        )}
        <WhenOnline>
          <PrimaryButton
            title={I18n.t("place_order_button").toUpperCase()}
            onPress={() => void (selectedCard && onSubmit({ cvv, cardId: selectedCard.id }))}
            isLoading={isLoading}
            disabled={!isReady || (isPlacing && !isLoading)}
          />
        </WhenOnline>
      </View>
    </ScreenView>
  );
};

GiftCardsCheckoutScreen.options = () => ({
  topBar: { title: { text: I18n.t("gc_confirm_and_pay") } },
  bottomTabs: { visible: false, drawBehind: true },
});
