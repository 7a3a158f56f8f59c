/*
 * Shows the chosen way to pay beside the checkout button, or a single wide button that asks for a
 * choice where none can be used. Both lead to the same list of payment methods. What is chosen
 * there comes back through a callback, which keeps the typed card code here and tells the parent.
 * The code then goes on to the checkout button, so the one typed in the list and the one typed in
 * the footer end up in the same place.
 */
import { Platform, View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { CvvInput } from "../../../../../src/payment/CvvInput";
import { getPaymentMethodData } from "../../../../../src/payment/getPaymentMethodData";
import { PaymentCardActions } from "../../../../../src/payment/PaymentCardActions";
import { PaymentMethods } from "../../../../../src/payment/PaymentMethods";
import { useCardCode } from "../../../../../src/payment/useCardCode";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { isAutoCheckout } from "../../../isAutoCheckout";
import { DailyCheckoutButton } from "../../cart/DailyCheckoutButton";
import type { DailyPaymentCard } from "../../DailyCartData";
import { showPaymentMethods } from "../showPaymentMethods";
import type { DailyCartPaymentProps } from "./DailyCartPayment";
import { styles } from "./styles";

const { CC, APPLE_PAY } = PaymentMethods;

/** How the cart is paid, and the button that orders it, unless the shop does that by itself. */
export function PaymentFooter({ navigator, onSelectPaymentMethod }: DailyCartPaymentProps) {
  const dispatch = useAppDispatch();
  const { dailyPaymentCard, dailyExperience, paymentErrorMessage } = useAppSelector(({ cart }) => cart);
  // Some servers name only other ways than the card.
  const method = useAppSelector(({ cart }) =>
    cart.dailySelectedPaymentMethod === undefined ? CC : cart.dailySelectedPaymentMethod,
  );
  // Without a card the fields below are read from an empty object: no id, no type and no code to
  // ask for.
  const card = dailyPaymentCard ?? {};
  // The code is kept together with the id of the card it belongs to.
  const { cvv, setCvv } = useCardCode(card.id);

  // The callback runs once the customer has chosen. A choice without a code gives an empty text,
  // which replaces the code typed before.
  const onAddCardOrChangePaymentMethod = () =>
    showPaymentMethods(navigator, (typed = "", cardId) => {
      dispatch(PaymentCardActions.clear());
      // The id is handed over because `card` is still the one of the render that opened the list,
      // and the cart may not know the new one yet.
      setCvv(typed, cardId);
      onSelectPaymentMethod?.();
    });

  const { dailyCartError, dailyArrowBlack, dailyArrowDownBlack, couponValid } = ThemeManager.icons;
  // A missing method has become the card above, so it is null or an empty text that ends here.
  // Apple Pay does too on other platforms than iOS, as an order can't be paid with it there. This
  // return has to stay below the hooks, which React needs in the same order on each render.
  if (!method || (method === APPLE_PAY && Platform.OS !== "ios")) {
    return (
      <Touchable
        accessibilityLabel={undefined}
        onPress={onAddCardOrChangePaymentMethod}
        style={styles.select}
      >
        <Image source={dailyCartError()} style={styles.icon} />
        <View style={styles.grow}>
          <Text allowFontScaling style={styles.selectText}>
            {I18n.t("daily_cart_payment_select_payment_method")}
          </Text>
          {paymentErrorMessage ? (
            <Text allowFontScaling style={styles.error}>
              {paymentErrorMessage}
            </Text>
          ) : null}
        </View>
        <Image source={dailyArrowBlack()} style={styles.smallIcon} />
      </Touchable>
    );
  }
  // `image` is a function that gives the source, so it is called where it is drawn.
  const { image } = method === CC ? cardData(card) : getPaymentMethodData(method);
  return (
    <View style={styles.footer}>
      <Touchable
        accessibilityLabel={undefined}
        onPress={onAddCardOrChangePaymentMethod}
        style={styles.method}
      >
        <View style={styles.methodTitle}>
          <Text allowFontScaling style={styles.small}>
            {I18n.t("daily_cart_payment_pay_button")}
          </Text>
          <Image source={dailyArrowDownBlack()} style={styles.tinyIcon} />
        </View>
        <View style={styles.methodTitle}>
          <Image source={image()} resizeMode="contain" style={styles.methodIcon} />
          <Text numberOfLines={1} style={styles.methodText}>
            {method === CC ? numberOf(card) : getPaymentMethodData(method).text}
          </Text>
        </View>
      </Touchable>
      {card.isCvvRequired ? <CvvInput value={cvv} onChange={setCvv} brand={card.ccType} /> : null}
      {isAutoCheckout(dailyExperience) ? (
        <View style={[styles.grow, styles.auto]}>
          <Image source={couponValid()} style={styles.icon} />
          <Text allowFontScaling style={styles.autoText}>
            {I18n.t("daily_cart_payment_auto_checkout")}
          </Text>
        </View>
      ) : (
        <DailyCheckoutButton navigator={navigator} cvv={cvv} />
      )}
    </View>
  );
}

/**
 * Types are looked up in capitals, however the server writes them. Being constants, this and
 * `numberOf` can stand below the component only because they are first called when it renders.
 */
const cardData = ({ ccType, ccMasked }: DailyPaymentCard) =>
  getPaymentMethodData(ccType?.toUpperCase(), ccMasked);

/** Where its code is typed beside it, there is only room for the last digits. */
const numberOf = (card: DailyPaymentCard) =>
  leftToRight(`${card.isCvvRequired ? "" : "****"}${cardData(card).number}`);
