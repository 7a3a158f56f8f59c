import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { MoneyThemeManager } from "../theme/MoneyThemeManager";
import { styles } from "./styles";

export function MoneySplashScreen() {
  return (
    <View style={styles.container}>
      <Image
        source={ThemeManager.images.logo(Marketplace.moneyContext)}
        style={styles.logo}
        resizeMode="contain"
      />
      <Text style={styles.title}>{I18n.t("money_splash_screen_title")}</Text>
      <Text style={styles.subtitle}>{I18n.t("money_splash_screen_subtitle")}</Text>
      <Loader color={MoneyThemeManager.colors.accentColor()} style={styles.loader} />
    </View>
  );
}
