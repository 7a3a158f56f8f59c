/*
 * Shows the logo, an endless animation and two lines of text. It takes no props and sets no timer,
 * so whoever renders it decides when it goes.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

export function MoneySplashScreen() {
  const { icons, images } = MoneyThemeManager;
  // The empty share on top pushes the rest down: of a height of 800, the animation takes 80 and
  // each share 240, so the animation starts at 480.
  return (
    <View style={styles.column}>
      <View style={styles.share} />
      <View style={[styles.share, styles.centred]}>
        <Image source={images.moneySplashScreenLogo()} resizeMode="contain" style={styles.logo} />
      </View>
      <platform.views.VectorAnimation
        source={icons.moneyLoadingAnimation()}
        autoPlay
        loop
        style={styles.animation}
      />
      <View style={styles.share}>
        <Text style={styles.line}>{I18n.t("money_splash_screen_title")}</Text>
        <Text style={styles.line}>{I18n.t("money_splash_screen_subtitle")}</Text>
      </View>
    </View>
  );
}
