/*
 * Shows why an order can't go on and a button for each action the server offers. A press is
 * translated by the action's name into a new preview with overrides, a change of address or a
 * return to the root screen. The preview and the address change belong to the parent and are
 * reached through callbacks; the one thing written to the store here is the payment method. The
 * reason appears either as a banner above the affected items or, without items, beside a picture.
 */
import { View } from "react-native";
import type { ResolutionAction, ResolutionData } from "../../cart/CartData";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { useAppDispatch } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CheckoutActions } from "../CheckoutActions";
import type { CheckoutOrderInfo } from "../CheckoutData";
import { keyOfLine, OrderLine } from "../OrderLine";

export interface CheckoutResolutionProps {
  /**
   * Without it the component draws nothing.
   */
  resolution?: ResolutionData;
  navigator: ScreenNavigator;
  /** Asks for the preview again, with these wishes instead of the customer's. */
  orderPreview: (overrides: CheckoutOrderInfo) => void;
  /**
   * Called for "reset-address" alone.
   */
  changeAddress: () => void;
}

/** Something has to change before the order can be placed: says what, and offers the server's ways on. */
export function CheckoutResolution(props: CheckoutResolutionProps) {
  const { resolution, navigator, orderPreview, changeAddress } = props;
  // Must stay above the early return, since React needs the same hooks to run in each render.
  const dispatch = useAppDispatch();
  if (!resolution) return null;
  const items = present(resolution.items);
  const actions = present(resolution.actions);
  // `||` also skips empty strings: with message "" and error "Too heavy" the customer reads "Too
  // heavy". The general text is the last resort, so the screen has a reason to show in any case.
  const text = resolution.message || resolution.error || I18n.t("common_something_went_wrong");

  // Used by both "goto-checkout" and "reset-payment".
  const resetPayment = () => {
    dispatch(CheckoutActions.setPaymentMethod(PaymentMethods.NO_PAYMENT));
    // The method is named in the request as well as in the store, so this call doesn't depend on
    // the new state having reached the parent through a render.
    orderPreview({ paymentMethod: PaymentMethods.NO_PAYMENT });
  };
  // Maps the server's action name to a step. An unknown name still gets its button, but pressing
  // it does nothing. Only "api" uses `params`: { cancel: "N1" } is passed on unread as the wish {
  // action: { cancel: "N1" } }.
  const press = ({ action, params }: ResolutionAction) => {
    if (action === "goto-checkout" || action === "reset-payment") resetPayment();
    else if (action === "reset-shipping") {
      // Both keys are written out on purpose: these wishes stand in for the customer's, and a key
      // that is left out would say nothing about the earlier choice.
      orderPreview({ shippingMethod: undefined, shippingPreferences: {} });
    } else if (action === "reset-address") changeAddress();
    else if (action === "goto-cart") void navigator.popToRoot();
    else if (action === "api") orderPreview({ action: params });
  };

  // The two places for the text exclude each other by the number of items, so a screen reader
  // meets one alert. The buttons carry their index in the key because the server may send the same
  // action twice, and all but those styled "emphasis" are outlined.
  return (
    <View style={styles.screen}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("take_action")}
      </Text>
      {items.length > 0 ? (
        <Text allowFontScaling accessibilityRole="alert" style={styles.banner}>
          {text}
        </Text>
      ) : null}
      <ScrollView offsetHeader="none" contentContainerStyle={items.length === 0 && styles.empty}>
        {items.map((item) => (
          <OrderLine key={keyOfLine(item)} item={item} navigator={navigator} />
        ))}
        {items.length === 0 ? (
          <>
            <Image source={ThemeManager.images.resolution()} resizeMode="contain" style={styles.picture} />
            <Text allowFontScaling accessibilityRole="alert" style={styles.text}>
              {text}
            </Text>
          </>
        ) : null}
      </ScrollView>
      {actions.length > 0 ? (
        <View style={styles.actions}>
          <Text allowFontScaling accessibilityRole="header" style={styles.question}>
            {I18n.t("resolution_question")}
          </Text>
          {actions.map((action, index) => (
            <PrimaryButton
              key={`${action.action}-${index}`}
              title={action.label?.toUpperCase()}
              isOutlined={action.style !== "emphasis"}
              onPress={() => press(action)}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  title: { marginVertical: 16, fontSize: 19, fontWeight: "bold", textAlign: "center" },
  banner: {
    paddingVertical: 12,
    paddingHorizontal: "$edgeSpacing",
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    backgroundColor: "$zarnSystemOrangeTint",
  },
  empty: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 24, gap: 24 },
  picture: { width: 180, height: 180 },
  text: { fontSize: 17, lineHeight: 25, fontWeight: "bold", textAlign: "center" },
  actions: {
    gap: 10,
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 15",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
  question: { fontSize: 16, fontWeight: "bold" },
});
