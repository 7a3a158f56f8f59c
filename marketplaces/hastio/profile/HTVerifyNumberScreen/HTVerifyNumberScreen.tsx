/*
 * Draws the step in which a phone number is proved by a four-digit code. useVerification does the
 * work: it requests codes, checks what is typed and moves on to the profile, while this screen
 * only turns its attempts and error into text. A full row of boxes goes straight to checkCode, and
 * the link beside the number leads back to changing it.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { FieldError } from "../../../../src/kit/FieldError";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { contactText } from "../../../../src/utils/contactText";
import { HTScreenActionBtn } from "../../kit/HTScreenActionBtn";
import { htNavigation } from "../../navigation/htNavigation";
import { aroundValue } from "../../utils/aroundValue";
import { HTOTPInput } from "../HTOTPInput";
import { NumberPage } from "../NumberPage";
import { styles } from "../styles";
import { useVerification } from "./useVerification";

export interface HTVerifyNumberScreenProps extends ScreenProps {
  /**
   * Goes to the server as it stands; only the text on the screen is passed through contactText.
   */
  phoneNumber: string;
}

/**
 * A number is set into a translated sentence, 0 included. A string is the reason why no code can
 * be had and shows as it is, and before the first answer the line is empty.
 */
function Attempts({ attempts }: { attempts?: number | string }) {
  // The sentence comes in two halves, so that the number between them can be bold wherever a
  // language puts it.
  const [before, after] = aroundValue("ht_profile_attempts");
  return (
    <Text allowFontScaling accessibilityLiveRegion="polite" style={styles.attempts}>
      {typeof attempts === "number" ? (
        <>
          {before}
          <Text style={styles.bold}>{attempts}</Text>
          {after}
        </>
      ) : (
        attempts
      )}
    </Text>
  );
}

/** The customer types the code that has come to the number. The last digit sends it. */
export function HTVerifyNumberScreen({ phoneNumber, navigator }: HTVerifyNumberScreenProps) {
  // Opening the screen already asks for a code. The link for another one needs attempts to be a
  // number above 0, so it stays away at 0, with a reason in its place, and before any answer.
  const { attempts, error, requestCode, checkCode } = useVerification(phoneNumber, navigator);
  return (
    <NumberPage
      navigator={navigator}
      title={I18n.t("ht_profile_verify_number")}
      text={I18n.t("ht_profile_enter_pin")}
      footer={
        <View style={styles.footer}>
          <Attempts attempts={attempts} />
          <HTScreenActionBtn title={I18n.t("ht_profile_verify_pin")} />
        </View>
      }
    >
      <View style={styles.number}>
        <Text style={[styles.text, styles.bold]}>{contactText(phoneNumber)}</Text>
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => htNavigation(navigator).goToChangeNumber(phoneNumber)}
        >
          <Text style={styles.link}>{I18n.t("ht_profile_change")}</Text>
        </Touchable>
      </View>
      <HTOTPInput digitCount={4} onInputComplete={(code) => void checkCode(code)} />
      <FieldError error={error} style={styles.errorPlace} textStyle={styles.error} />
      <Text style={styles.text}>{I18n.t("ht_profile_no_pin")}</Text>
      {typeof attempts === "number" && attempts > 0 ? (
        <Touchable accessibilityLabel={undefined} onPress={() => void requestCode()} style={styles.resend}>
          <Text style={styles.link}>{I18n.t("ht_profile_resend")}</Text>
        </Touchable>
      ) : null}
    </NumberPage>
  );
}
