/*
 * A page for typing another number when the verification code went to the wrong one. It keeps the
 * number in local state and opens the verification screen with it; nothing is stored here.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { HTScreenActionBtn } from "../../kit/HTScreenActionBtn";
import { htNavigation } from "../../navigation/htNavigation";
import { HTMobileInput } from "../HTMobileInput";
import { NumberPage } from "../NumberPage";
import { styles } from "../styles";

export interface HTChangeNumberScreenProps extends ScreenProps {
  /** It stays where nothing else is typed. */
  phone: string;
}

/** For who sees that the code has gone to a wrong number. */
export function HTChangeNumberScreen({ phone, navigator }: HTChangeNumberScreenProps) {
  // The input isn't given this number, so the customer doesn't see it there, yet the button sends
  // it until onChange reports another.
  const [number, setNumber] = useState(phone);
  return (
    <NumberPage
      navigator={navigator}
      title={I18n.t("ht_profile_change_number")}
      text={I18n.t("ht_profile_new_number")}
      footer={
        <View style={styles.footer}>
          <HTScreenActionBtn
            title={I18n.t("ht_profile_change_number")}
            action={() => htNavigation(navigator).goToVerifyNumber(number)}
          />
        </View>
      }
    >
      <HTMobileInput hideLabel onChange={setNumber} />
    </NumberPage>
  );
}
