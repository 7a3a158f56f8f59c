/*
 * Shows a sheet on which the customer picks one of their phone numbers and asks to be called back.
 * The numbers load first, and FeedbackView shows the content or the error with a reload button.
 * The content is then one of three: the choice of numbers, an invitation to add one if there are
 * none, or the confirmation once a request has succeeded. The number in use is worked out on each
 * render from the pick and the loaded list.
 */
import { useState } from "react";
import { View } from "react-native";
import { CustomerService } from "../../account/CustomerService";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { WhoamiActions } from "../../marketplace/whoami";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { contactText } from "../../utils/contactText";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import { useNewest } from "../../utils/useNewest";

/**
 * The list sits in a data field inside the answer's body. A body that isn't a record throws, so
 * the screen shows an error and not the invitation to add a number.
 */
const loadPhones = async () => {
  const { data } = await CustomerService.getCustomerPhones();
  if (!isRecord(data)) throw new Error("The answer holds no numbers");
  return { data: present(data.data) };
};

/** The support calls the customer on one of their own numbers. */
export function LoyaltyCallMeBackScreen({ navigator }: ScreenProps) {
  const [phones, state, message, , reload] = useAPI<string[]>(loadPhones, undefined);
  // Stays undefined until a number is tapped, which leaves the default to the loaded list.
  const [picked, setPicked] = useState<string>();
  const [isLoading, setLoading] = useState(false);
  // Turns true only after the server has accepted the request, and is never reset here.
  const [isAsked, setAsked] = useState(false);
  const dispatch = useAppDispatch();
  const begin = useNewest();
  const { sheet, leaveFor } = useSheet();
  // With the numbers A and B, A is used until B is tapped. An empty list gives undefined, which
  // leads to the invitation to add a number. The marked radio and the number sent both come from
  // this value, so they can't differ.
  const phone = picked ?? phones?.[0];

  // The outcome is checked after the await, so a request that is no longer the newest changes
  // nothing. A failure leaves the pick and the form as they were, and the customer can ask again
  // with the same number.
  const ask = async () => {
    if (!phone) return;
    const isStillHere = begin();
    setLoading(true);
    try {
      await CustomerService.requestPhoneCallback({ phone });
      if (isStillHere()) setAsked(true);
    } catch (error) {
      if (isStillHere()) showGenericError(getDefaultApiError(error));
    }
    // Reached after success and failure alike, since the catch doesn't throw on; otherwise the
    // button would stay busy after an error.
    if (isStillHere()) setLoading(false);
  };
  // Opening the modal is handed to leaveFor as a callback, so the sheet decides when it happens.
  const addPhone = () =>
    leaveFor(
      () =>
        void navigator.showModal({
          screen: "zarn.PhoneVerificationScreen",
          passProps: {
            dismissOnVerify: true,
            isPrimaryPhoneUpdate: true,
            isNewPhoneNumber: true,
            // Loads the customer's details into the store again once the new number is verified.
            onVerify: () => dispatch(WhoamiActions.getWhoami()),
          },
        }),
    );
  // A function, so it is evaluated only when the content is due and nothing has been asked yet.
  // The radios are disabled during a request, so the marked number remains the one being sent. The
  // number itself is the key, which expects the list to hold no duplicates.
  const choice = () =>
    phone ? (
      <>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("call_back_title")}
        </Text>
        <View
          accessibilityRole="radiogroup"
          accessibilityLabel={I18n.t("call_back_title")}
          style={styles.phones}
        >
          {phones?.map((number) => (
            <Touchable
              key={number}
              accessibilityRole="radio"
              accessibilityLabel={number}
              accessibilityState={{ checked: number === phone }}
              disabled={isLoading}
              onPress={() => setPicked(number)}
              style={[styles.phone, number === phone && styles.chosenPhone]}
            >
              <Text allowFontScaling style={styles.number}>
                {contactText(number)}
              </Text>
            </Touchable>
          ))}
        </View>
        <PrimaryButton title={I18n.t("call_back_button")} onPress={() => void ask()} isLoading={isLoading} />
      </>
    ) : (
      <>
        <Message title={I18n.t("call_back_no_phone_title")} text={I18n.t("call_back_no_phone_text")} />
        <PrimaryButton title={I18n.t("add_phone_number")} onPress={addPhone} />
      </>
    );
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <FeedbackView
          state={state}
          offsetHeader="none"
          errorView={{ message, buttonAction: () => void reload() }}
          style={styles.content}
        >
          {() =>
            isAsked ? (
              <Message title={I18n.t("call_back_done_title")} text={I18n.t("call_back_done_text")} />
            ) : (
              choice()
            )
          }
        </FeedbackView>
      )}
    </Overlay>
  );
}

/**
 * Shared by the confirmation and the invitation to add a number.
 */
const Message = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.message}>
    <Text allowFontScaling accessibilityRole="header" style={[styles.title, styles.centred]}>
      {title}
    </Text>
    <Text allowFontScaling style={[styles.text, styles.centred]}>
      {text}
    </Text>
  </View>
);

/**
 * The content's minimum height of 200 keeps the sheet from shrinking around a short message, which
 * is centred in that space. chosenPhone replaces only the border colour, so it has to follow phone
 * in the style array.
 */
const styles = StyleSheet.create({
  sheet: { padding: "$edgeSpacing", paddingTop: 28, paddingBottom: "$safeAreaBottomSpacing + 16" },
  content: { flex: 0, gap: 12, minHeight: 200 },
  phones: { gap: 12 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  phone: {
    minHeight: 52,
    justifyContent: "center",
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  chosenPhone: { borderColor: "$accentColor" },
  number: { fontSize: 15, fontWeight: "bold" },
  message: { flex: 1, justifyContent: "center", gap: 8 },
  text: { fontSize: 14, lineHeight: 21, color: "$charcoalGreyColor" },
  centred: { textAlign: "center" },
});
