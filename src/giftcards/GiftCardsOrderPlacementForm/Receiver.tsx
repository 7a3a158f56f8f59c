/*
 * Shows the checkbox for buying for oneself and the fields for the receiver's name and email. A
 * toggle goes through customerStatusHandler, and for a signed-in customer setReceiver then fills
 * both fields from the profile or empties them. Whether a field is locked is worked out from the
 * form's values at each render, not stored. It has to be rendered inside the form, whose context
 * its hooks read.
 */
import { useForm, useFormState } from "react-final-form";
import { View } from "react-native";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FormTextInput } from "../../kit/FormTextInput";
import { Validation } from "../../kit/Validation";
import { CustomerState } from "../../store/states";
import { GiftCardsFormCheckbox } from "../GiftCardsFormCheckbox";
import type { GiftCardsOrderPlacementFormProps } from "./GiftCardsOrderPlacementForm";
import { styles } from "./styles";
import type { GiftCardFormValues } from "./validate";

/**
 * The limit in characters for both the name and the email.
 */
const LONGEST = 255;

/** A friend, or the customer, who is known once signed in. */
export function Receiver({
  navigator,
  customer,
}: Pick<GiftCardsOrderPlacementFormProps, "navigator" | "customer">) {
  const form = useForm<GiftCardFormValues>();
  // Only the values are subscribed to; other form state, such as errors, would need its own entry
  // here before it could be read.
  const { values } = useFormState<GiftCardFormValues>({ subscription: { values: true } });
  const isSignedIn = customer.status === CustomerState.SIGNED_IN;
  // Missing parts are dropped before joining, so a first name alone gets no trailing space, and
  // with neither part the result is an empty text.
  const ownName = [customer.firstName, customer.lastName].filter(Boolean).join(" ");
  // The profile may have been filled in since.
  const isOwn = (value?: string, own?: string) => values.forSelf === true && value === own;

  const setReceiver = (forSelf: boolean) => {
    // Without a signed-in customer there is no profile to fill in from, so the form stays as it
    // is.
    if (!isSignedIn) return;
    AnalyticsZAT.track(forSelf ? "giftcard_buy_self" : "giftcard_gift_friend");
    const { email = "" } = customer;
    // The batch lets the form's listeners see all three changes at once. Without it they would be
    // told of a state in between, such as the flag set while a friend's name is still there.
    form.batch(() => {
      form.change("forSelf", forSelf);
      form.change("receiverName", forSelf ? ownName : "");
      form.change("receiverEmail", forSelf ? email : "");
    });
    // Emptied fields should look unvisited, so their state is reset after the values have changed.
    // For oneself it is kept.
    if (forSelf) return;
    form.resetFieldState("receiverName");
    form.resetFieldState("receiverEmail");
  };
  const toggle = (forSelf: boolean) =>
    customerStatusHandler(
      navigator,
      () => toggle(forSelf),
      () => setReceiver(forSelf),
    );

  // A field is locked only if the order is for oneself, its value equals the profile's and that
  // value passes its check. An empty own name equals the empty field but fails the check, so the
  // customer can still type one.
  const inputOf = (isKnown: boolean) => ({
    placeholder: I18n.t("gc_enter_placeholder"),
    maxLength: LONGEST,
    editable: !isKnown,
    style: isKnown && styles.fixedText,
    labelStyle: isKnown && styles.fixedText,
  });
  return (
    <View style={styles.receiver}>
      <GiftCardsFormCheckbox
        id="forSelf"
        label={I18n.t("gc_buy_for_myself")}
        labelStyle={styles.checkbox}
        onToggle={toggle}
        shouldOverrideToggle={!isSignedIn}
      />
      <FormTextInput
        id="receiverName"
        label={I18n.t("gc_receiver_name_label")}
        {...inputOf(isOwn(values.receiverName, ownName) && !Validation.getEmptyError(ownName))}
      />
      <FormTextInput
        id="receiverEmail"
        label={I18n.t("gc_receiver_email_label")}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        {...inputOf(isOwn(values.receiverEmail, customer.email) && !Validation.getEmailError(customer.email))}
      />
    </View>
  );
}
