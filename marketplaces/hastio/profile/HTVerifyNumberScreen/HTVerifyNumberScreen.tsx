import { View } from "react-native";
import { FieldError } from "../../../../src/kit/FieldError";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { HTScreenActionBtn } from "../../kit/HTScreenActionBtn";
import { htNavigation } from "../../navigation/htNavigation";
import { HTOTPInput } from "../HTOTPInput";
import { NumberPage } from "../NumberPage";
import { styles } from "../styles";
import { useVerification } from "./useVerification";

export interface HTVerifyNumberScreenProps extends ScreenProps {
  phoneNumber: string;
}

const Attempts = ({ attempts }: { attempts?: number | string }) => (
  <Text allowFontScaling accessibilityLiveRegion="polite" style={styles.attempts}>
    {typeof attempts === "number" ? (
      <>
        {"You have "}
        <Text style={styles.bold}>{attempts}</Text>
        {" attempts left"}
      </>
    ) : (
      attempts
    )}
  </Text>
);

/** The customer types the code that has come to the number. The last digit sends it. */
export function HTVerifyNumberScreen({ phoneNumber, navigator }: HTVerifyNumberScreenProps) {
  const { attempts, error, requestCode, checkCode } = useVerification(phoneNumber, navigator);
  return (
    <NumberPage
      navigator={navigator}
      title="Please verify your mobile number"
      text="To use this address, enter the PIN shared with you on"
      footer={
        <View style={styles.footer}>
          <Attempts attempts={attempts} />
          <HTScreenActionBtn title="Verify" />
        </View>
      }
    >
      <View style={styles.number}>
        <Text style={[styles.text, styles.bold]}>{leftToRight(phoneNumber)}</Text>
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => htNavigation(navigator).goToChangeNumber(phoneNumber)}
        >
          <Text style={styles.link}>(Change)</Text>
        </Touchable>
      </View>
      <HTOTPInput digitCount={4} onInputComplete={(code) => void checkCode(code)} />
      <FieldError error={error} style={styles.errorPlace} textStyle={styles.error} />
      <Text style={styles.text}>Didn’t receive the PIN?</Text>
      {typeof attempts === "number" && attempts > 0 ? (
        <Touchable accessibilityLabel={undefined} onPress={() => void requestCode()} style={styles.resend}>
          <Text style={styles.link}>Request OTP again</Text>
        </Touchable>
      ) : null}
    </NumberPage>
  );
}
