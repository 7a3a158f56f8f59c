/*
 * Switches between Arabic and English, offering the one not in use, written in its own script and
 * font.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import { styles } from "./styles";

/** Starts the app again in the other language, and opens this screen there. */
export function LanguageButton() {
  const isArabic = I18n.isRTL();
  const change = async () => {
    // Saved and awaited first: the app starts again with the new language, so this screen has to
    // be noted before that.
    await Marketplace.saveUrl("zarn://sign-in");
    await I18n.setLanguage(isArabic ? "en" : "ar");
  };
  return (
    <Touchable
      accessibilityLabel={isArabic ? "English" : "العربية"}
      onPress={() => void change()}
      style={styles.round}
    >
      <Text style={[styles.language, { fontFamily: isArabic ? "Proxima Nova" : "Cairo" }]}>
        {isArabic ? "EN" : "ع"}
      </Text>
    </Touchable>
  );
}
