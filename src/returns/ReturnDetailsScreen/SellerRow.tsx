import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { MailIcon } from "../MailIcon";
import { styles } from "./styles";

interface Props {
  unread: number | undefined;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Leads to the conversation with the seller. */
export function SellerRow({ unread = 0, onPress, style }: Props) {
  const description = I18n.t(
    unread > 0 ? "return_seller_message_description_new" : "return_seller_message_description",
  );
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={[styles.row, style]}>
      <View style={styles.rowTexts}>
        <View style={styles.sellerTitle}>
          <MailIcon unread={unread} />
          <Text style={styles.rowTitle}>{I18n.t("return_seller_messages_title")}</Text>
        </View>
        <Text style={styles.secondary}>{description}</Text>
      </View>
      <Image source={ThemeManager.icons.arrowRightBlack()} style={styles.arrow} />
    </Touchable>
  );
}
