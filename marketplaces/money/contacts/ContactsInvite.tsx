import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

/** Why it is worth sharing the phone book. */
export const ContactsInvite = ({ onShare }: { onShare: () => void }) => (
  <View style={styles.invite}>
    <Image source={MoneyThemeManager.images.moneyContacts()} resizeMode="contain" style={styles.picture} />
    <Text allowFontScaling style={styles.inviteTitle}>
      {I18n.t("money_contacts_access_title")}
    </Text>
    <Text allowFontScaling style={styles.inviteText}>
      {I18n.t("money_contacts_access_subtitle")}
    </Text>
    <MoneyPrimaryButton title={I18n.t("money_share_contacts")} onPress={onShare} />
  </View>
);
