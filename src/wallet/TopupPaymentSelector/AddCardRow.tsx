/*
 * Draws a pressable row with a plus, a label and an arrow that offers to add a card. It keeps no
 * state and leaves what happens to onPress, so the method list and the chosen-method view can
 * share it.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

export const AddCardRow = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityLabel={I18n.t("wallet_top_up_add_new_card")} onPress={onPress} style={styles.row}>
    <Image source={ThemeManager.icons.plus()} resizeMode="contain" style={styles.plus} />
    <Text allowFontScaling style={styles.text}>
      {I18n.t("wallet_top_up_add_new_card")}
    </Text>
    <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
  </Touchable>
);
