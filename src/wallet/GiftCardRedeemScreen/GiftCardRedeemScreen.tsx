/*
 * Redeems a gift card on a screen of its own, with one tab for the form and one for the
 * instructions. A single request function serves the button and the keyboard, and its result
 * decides what is drawn: an error stays beside the field, while a success replaces the whole
 * screen with a confirmation that closes the modal. The host is told through onSuccess that the
 * credits may have changed, whether or not this screen is still open.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { isRefusal } from "../../api/isRefusal";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { FieldError } from "../../kit/FieldError";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Tabs } from "../../kit/Tabs";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { useIsHere } from "../../utils/useIsHere";
import { getRedeemError } from "../getRedeemError";
import { WalletService } from "../WalletService";
import { styles } from "./styles";

/**
 * The host passes the currency along with the callback; it is used only to format the amount in
 * the confirmation.
 */
export interface GiftCardRedeemScreenProps extends ScreenProps {
  currencyName: string;
  /** The credits have changed. */
  onSuccess: () => void;
}

/**
 * Translation keys in reading order. The position gives the number shown, so index 0 is drawn as
 * 1, and the key itself serves as the React key and must stay unique.
 */
const steps = ["gift_card_redeem_step_1", "gift_card_redeem_step_2", "gift_card_redeem_step_3"];

/** Turns a gift card into credits. */
export const GiftCardRedeemScreen: ScreenComponent<GiftCardRedeemScreenProps> = (props) => {
  const { navigator, currencyName, onSuccess } = props;
  const [code, setCode] = useState("");
  const [message, setMessage] = useState("");
  const [isLoading, setLoading] = useState(false);
  /** What was added; absent until then. */
  const [added, setAdded] = useState<{ value?: number }>();
  // A ref changes at once, whereas isLoading shows its new value only on the next render. Two
  // quick presses could both read isLoading as false, but the second already finds this set.
  const isSending = useRef(false);
  const isOpen = useIsHere();

  const redeem = async () => {
    // Spaces around a pasted code are dropped before sending, and a code of spaces alone counts as
    // empty. The button's disabled state uses the same trim, so both agree.
    const typed = code.trim();
    if (!typed || isSending.current) return;
    isSending.current = true;
    setLoading(true);
    setMessage("");
    try {
      const { data } = await WalletService.voucher(typed);
      // Comes before the check for an open screen, so the host refreshes even if the user has left
      // while the request ran.
      onSuccess();
      // Wrapped in an object, so a success without a value still counts as one and brings up the
      // confirmation.
      if (isOpen()) setAdded({ value: data?.data?.value });
    } catch (error) {
      // The wallet shows whether the credits have come all the same.
      if (!isRefusal(error)) onSuccess();
      // A refusal leaves the credits as they were and only needs the message. For other errors the
      // outcome is unknown, which is why the host has been told first.
      if (isOpen()) setMessage(getRedeemError(error));
    }
    // Needs no check for an open screen, as changing a ref renders nothing. Left set, it would
    // block every later attempt.
    isSending.current = false;
    if (isOpen()) setLoading(false);
  };

  if (added) {
    // A missing or zero value gives no price, and the title then falls back to the wording without
    // an amount.
    const price = added.value ? getFormattedPrice(added.value, currencyName) : "";
    return (
      <View style={styles.screen}>
        <View style={styles.success}>
          <Image
            source={ThemeManager.images.giftCardsOrderSuccess()}
            resizeMode="contain"
            style={styles.picture}
          />
          <Text allowFontScaling accessibilityRole="header" style={styles.successTitle}>
            {price ? I18n.t("gift_card_redeemed", { price }) : I18n.t("gift_card_redeemed_title")}
          </Text>
          <Text allowFontScaling style={styles.successText}>
            {I18n.t("gift_card_redeemed_text")}
          </Text>
        </View>
        <PrimaryButton
          title={I18n.t("back_zarn_credits")}
          onPress={() => void navigator.dismissModal()}
          style={styles.button}
        />
      </View>
    );
  }

  // Both tab contents are built here and handed to Tabs as elements. The code and the message live
  // in the screen, so the button below the tabs can send the code from either one.
  const form = (
    <ScrollView offsetHeader="none" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.slide}>
      <View style={styles.info}>
        <Image source={ThemeManager.icons.infoBlue()} style={styles.infoIcon} />
        <Text allowFontScaling style={styles.infoText}>
          {I18n.t("gift_card_redeem_info")}
        </Text>
      </View>
      <Text allowFontScaling style={styles.label}>
        {I18n.t("gift_card_input_placeholder")}
      </Text>
      <TextInput
        accessibilityLabel={I18n.t("gift_card_input_placeholder")}
        aria-invalid={message ? true : undefined}
        value={code}
        onChangeText={(text) => {
          setCode(text);
          // An error belongs to the code that was sent, so the first edit clears it and the
          // invalid mark with it.
          setMessage("");
        }}
        onSubmitEditing={() => void redeem()}
        placeholder="ZARN-0000-0000"
        placeholderTextColor={ThemeManager.colors.zarnGrey2()}
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="off"
        style={styles.input}
      />
      <FieldError error={message} style={styles.error} textStyle={styles.errorText} />
    </ScrollView>
  );
  const explanation = (
    <ScrollView offsetHeader="none" contentContainerStyle={styles.slide}>
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <Text style={styles.number}>{index + 1}</Text>
          <Text allowFontScaling style={styles.stepText}>
            {I18n.t(step)}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
  return (
    <View style={styles.screen}>
      <Tabs
        tabs={[I18n.t("gift_card_redeem_tab"), I18n.t("gift_card_help_tab")]}
        views={[form, explanation]}
        slideStyle={styles.tab}
      />
      <PrimaryButton
        title={I18n.t("gift_card_redeem")}
        onPress={() => void redeem()}
        isLoading={isLoading}
        disabled={!code.trim()}
        style={styles.button}
      />
    </View>
  );
};

// A function rather than a fixed object, so the title is translated when the options are asked for
// and not when the module loads.
GiftCardRedeemScreen.options = () => ({ topBar: { title: { text: I18n.t("redeem_gift_card") } } });
