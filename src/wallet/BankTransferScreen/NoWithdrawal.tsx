/*
 * Lays out the notice that takes the place of the withdrawal form: an optional amount over a
 * message, a picture, and a button at the lower edge that calls `onLeave`. The amount and the
 * separator under it come and go together, so a message on its own has no line above it. An empty
 * amount is treated like one that was left out.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  /** What there is to withdraw. Left out where it isn't the reason. */
  amount?: string;
  message: string;
  onLeave: () => void;
}

/** Why nothing can be withdrawn, and the way back. */
export const NoWithdrawal = ({ amount, message, onLeave }: Props) => (
  <View style={styles.screen}>
    <View style={styles.reason}>
      <View style={styles.box}>
        {amount ? (
          <>
            <Text allowFontScaling style={styles.nothing}>
              {amount}
            </Text>
            <View style={styles.separator} />
          </>
        ) : null}
        <Text allowFontScaling style={styles.reasonText}>
          {message}
        </Text>
      </View>
      <Image source={ThemeManager.images.emptyBankTransfers()} resizeMode="contain" style={styles.picture} />
    </View>
    <View style={styles.bottom}>
      <PrimaryButton title={I18n.t("back_zarn_credits")} onPress={onLeave} />
    </View>
  </View>
);
