import { useState } from "react";
import { View } from "react-native";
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
  const [number, setNumber] = useState(phone);
  return (
    <NumberPage
      navigator={navigator}
      title="Change number"
      text="Please enter your new mobile number and we’ll send you a new PIN"
      footer={
        <View style={styles.footer}>
          <HTScreenActionBtn
            title="Change number"
            action={() => htNavigation(navigator).goToVerifyNumber(number)}
          />
        </View>
      }
    >
      <HTMobileInput hideLabel onChange={setNumber} />
    </NumberPage>
  );
}
