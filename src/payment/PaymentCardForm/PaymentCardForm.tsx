/*
 * Asks for a card's number, expiry and security code, checks them with `validate` and hands them
 * to the caller's `onSubmit`. React Final Form holds the values: the inputs find theirs by `id`,
 * and `normalize` reshapes what is typed before it is kept. On submission the spaces that were put
 * in for reading are taken out again. The logos above the fields come from the caller or else from
 * the settings in the store.
 */
import type { ReactNode } from "react";
import { Form } from "react-final-form";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormCheckbox } from "../../kit/FormCheckbox";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { FormTextInput } from "../../kit/FormTextInput";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { CardToIcon } from "../../theme/CardToIcon";
import { StyleSheet } from "../../theme/StyleSheet";
import { formatExpiry } from "../formatExpiry";
import { getPaymentMethodData } from "../getPaymentMethodData";
import type { CardFormData } from "../SavedPaymentCard";
import { validate } from "../validate";

export interface PaymentCardFormProps {
  /** The form waits until this settles. It stays for another try unless its screen closes. */
  onSubmit: (card: CardFormData) => Promise<unknown>;
  /** Of the button. */
  title: string;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Added while something is missing, where `buttonStyle` has a colour. */
  disabledButtonStyle?: StyleProp<ViewStyle>;
  /** The customer isn't asked whether to keep the card for later. */
  isAlwaysKept?: boolean;
  /** The brands that this shop takes, in small letters, where it names them itself. */
  brands?: readonly string[];
  /** What else there is to know or to agree to. */
  children?: ReactNode;
  /** What stands beside the card isn't settled yet. */
  isLocked?: boolean;
}

/**
 * The keys are the `id`s of the fields below, so a field that is renamed in one place has to be
 * renamed in the other, and in `validate` too.
 */
interface CardValues {
  card: string;
  expiry: string;
  cvv: string;
  rememberCard: boolean;
}

/**
 * `rememberCard` starts as true, and that is also what gets submitted where `isAlwaysKept` hides
 * the checkbox.
 */
const initialValues: CardValues = { card: "", expiry: "", cvv: "", rememberCard: true };

/**
 * Sets a no-break space between groups of four, so the number doesn't wrap. Nineteen digits with
 * four spaces take 23 places, which fits the field's limit of 24.
 */
const groupInFours = (previous: string, typed: string) =>
  FormUtils.addCharacterAtPositions(4, "\u00a0", previous, typed);
/**
 * `normalize` also passes the previous text, which the expiry doesn't need. Typing "1239" ends up
 * as "12/39".
 */
const asExpiry = (_previous: string, typed: string) => formatExpiry(typed);

/** Takes a new card. Its screen lets it scroll. */
export function PaymentCardForm(props: PaymentCardFormProps) {
  // `isLocked` is looked at twice below: the button is disabled, and the keyboard's submit key in
  // the code field is ignored, since that key calls `handleSubmit` without going through the
  // button.
  const { onSubmit, title, buttonStyle, disabledButtonStyle, isAlwaysKept, children, isLocked } = props;
  const accepted = useAppSelector(({ settings }) => settings.cardBrand);
  // The shop's own list is used as it stands, in its order, and an empty one hides the whole line
  // of logos. Without a list, the order is that of the keys in `CardToIcon`, reduced to the brands
  // that the settings mark as accepted: a brand that has no icon there isn't shown even if it is
  // accepted.
  const brands = props.brands ?? Object.keys(CardToIcon).filter((brand) => accepted[brand]);
  // `\s` matches the no-break spaces of `groupInFours` as well, so "4242 4242 4242 4242" leaves as
  // sixteen digits. React Final Form takes a value that a submission resolves to for errors, which
  // is why the caller's result is replaced by undefined. The promise is passed on so that the form
  // counts as submitting until it settles.
  const submit = ({ card, expiry, cvv, rememberCard }: CardValues) =>
    onSubmit({ cardNumber: card.replace(/\s/g, ""), expiryDate: expiry, cvv, rememberCard }).then(
      () => undefined,
    );
  return (
    <Form<CardValues> initialValues={initialValues} onSubmit={submit} validate={validate}>
      {({ handleSubmit }) => (
        <View style={styles.content}>
          {brands.length > 0 ? (
            <View style={styles.brands}>
              <Text allowFontScaling style={styles.note}>
                {I18n.t("card_accepted")}
              </Text>
              {brands.map((brand) => (
                <Image
                  key={brand}
                  source={getPaymentMethodData(brand.toUpperCase()).image()}
                  accessibilityLabel={brand}
                  style={styles.brand}
                />
              ))}
            </View>
          ) : null}
          <FormTextInput
            id="card"
            label={I18n.t("card_number")}
            placeholder="1234 1234 1234 1234"
            keyboardType="number-pad"
            autoComplete="cc-number"
            autoFocus
            maxLength={24}
            normalize={groupInFours}
          />
          <View style={styles.row}>
            <FormTextInput
              id="expiry"
              label={I18n.t("card_expiry")}
              placeholder={I18n.t("card_expiry_placeholder")}
              keyboardType="number-pad"
              autoComplete="cc-exp"
              // Some cards and wallets name the whole year.
              maxLength={7}
              normalize={asExpiry}
              containerStyle={styles.half}
            />
            <FormTextInput
              id="cvv"
              label={I18n.t("card_cvv")}
              placeholder={I18n.t("card_cvv_placeholder")}
              keyboardType="number-pad"
              autoComplete="off"
              maxLength={4}
              secureTextEntry
              onSubmitEditing={() => !isLocked && void handleSubmit()}
              containerStyle={styles.half}
            />
          </View>
          <Text allowFontScaling style={styles.note}>
            {I18n.t("card_form_text")}
          </Text>
          {isAlwaysKept ? null : <FormCheckbox id="rememberCard" label={I18n.t("card_remember")} />}
          {children}
          <FormSubmitButton
            title={title}
            disabled={isLocked}
            style={buttonStyle}
            disabledStyle={disabledButtonStyle}
          />
        </View>
      )}
    </Form>
  );
}

/**
 * The values with `$` are names from the theme, which the app's own `StyleSheet` resolves; React
 * Native's wouldn't know them. `half` lets the expiry and the code share their row equally.
 */
const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15", gap: 14 },
  brands: { flexDirection: "row", alignItems: "center", gap: 8 },
  brand: { width: 32, height: 20 },
  row: { flexDirection: "row", gap: 16 },
  half: { flex: 1 },
  note: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
});
