import { Form } from "react-final-form";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { ToggleField } from "../../kit/ToggleField";
import { Validation } from "../../kit/Validation";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { CardToIcon } from "../../theme/CardToIcon";
import { StyleSheet } from "../../theme/StyleSheet";
import { CardInputs } from "../CardInputs";
import type { CardFormData } from "../SavedPaymentCard";

export interface PaymentCardFormProps {
  isLoading: boolean;
  onSubmit: (card: CardFormData) => void;
  /** Keeps the choice to save the card while the form is drawn anew. */
  setCardInitialValue: (values: Pick<CardFormData, "rememberCard">) => void;
  navigator: ScreenNavigator;
}

const validate = ({ cardNumber, expiryDate, cvv }: Partial<CardFormData>) => ({
  cardNumber: Validation.getCardNumberError(cardNumber),
  expiryDate: Validation.getExpiryDateError(expiryDate),
  cvv: Validation.getCVVError(cvv, cardNumber),
});

/** Takes a new card. */
export function PaymentCardForm({ isLoading, onSubmit, setCardInitialValue }: PaymentCardFormProps) {
  const initialValues = useAppSelector(({ paymentCard }) => paymentCard.initialStateValues);
  const accepted = useAppSelector(({ settings }) => settings.cardBrand);
  const brands = Object.entries(CardToIcon).filter(([brand]) => accepted[brand]);

  // The keyboard's return key submits too, also while an answer is awaited.
  const submit = (card: CardFormData) => {
    if (!isLoading) onSubmit({ ...card, cardNumber: card.cardNumber.replace(/\s/g, "") });
  };
  return (
    <Form<CardFormData>
      initialValues={initialValues}
      keepDirtyOnReinitialize
      onSubmit={submit}
      validate={validate}
    >
      {({ handleSubmit, valid }) => (
        <>
          <ScrollView
            isKeyboardAware
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("card_form_title")}
            </Text>
            <Text allowFontScaling style={styles.text}>
              {I18n.t("card_form_text")}
            </Text>
            <View style={styles.brands}>
              {brands.map(([brand, icon]) => (
                <Image key={brand} source={icon()} style={styles.brand} />
              ))}
            </View>
            <CardInputs
              number={{ id: "cardNumber", label: I18n.t("card_number"), placeholder: "0000 0000 0000 0000" }}
              expiry={{
                id: "expiryDate",
                label: I18n.t("card_expiry"),
                placeholder: I18n.t("card_expiry_placeholder"),
              }}
              cvv={{
                id: "cvv",
                label: I18n.t("card_cvv"),
                placeholder: "•••",
                onSubmitEditing: () => void handleSubmit(),
              }}
            />
            <ToggleField
              title={I18n.t("card_remember")}
              input={{
                value: initialValues.rememberCard,
                onChange: (rememberCard: boolean) => setCardInitialValue({ rememberCard }),
              }}
            />
          </ScrollView>
          <View style={styles.bottom}>
            <PrimaryButton
              title={I18n.t("add_new_card")}
              onPress={() => void handleSubmit()}
              isLoading={isLoading}
              disabled={!valid}
            />
          </View>
        </>
      )}
    </Form>
  );
}

const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing", gap: 16 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: "bold" },
  text: { marginTop: -8, fontSize: 14, lineHeight: 20, color: "$steelColor" },
  brands: { flexDirection: "row", gap: 12 },
  brand: { width: 32, height: 20 },
  bottom: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 8,
    paddingBottom: "$safeAreaBottomSpacing + 15",
    backgroundColor: "$whiteColor",
  },
});
