/*
 * Shows the wallet's balance as a price below its title, with a logo laid over the box. An absent
 * balance is passed on as it is, without a 0 in its place.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

export const Balance = ({ balance }: { balance?: number }) => (
  <View style={styles.balance}>
    <Text allowFontScaling style={styles.balanceTitle}>
      {I18n.t("zarn_pay_balance")}
    </Text>
    <Price price={balance} style={styles.sum} />
    <Image source={ThemeManager.images.zarnGrayLogo()} style={styles.logo} />
  </View>
);
