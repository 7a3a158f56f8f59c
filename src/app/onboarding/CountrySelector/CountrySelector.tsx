/*
 * Lists the countries at the end of the welcome and carries out the choice. A press puts the
 * welcome on record and sends the waiting events, and only then stores the locale. Meanwhile
 * `chosen` holds the id of the pressed country, which disables all buttons and shows that one as
 * loading.
 */
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { showGenericError } from "../../../api/showGenericError";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { ThemeManager } from "../../../theme/ThemeManager";
import { OnboardingControl } from "../OnboardingControl";
import { styles } from "./styles";

export function CountrySelector() {
  const { images, icons } = ThemeManager;
  // Empty as long as nothing is chosen, which is what keeps the buttons enabled.
  const [chosen, setChosen] = useState("");

  useEffect(() => AnalyticsZAT.track("country_selector_page"), []);

  const choose = async (country: string) => {
    // Comes before the first `await`, so the buttons are disabled while the rest is under way and
    // a second press starts nothing.
    setChosen(country);
    AnalyticsZAT.track("country_select", { country });
    // Choosing the locale starts the app again: the welcome has to be on record and the event gone by then.
    await Promise.all([OnboardingControl.setOnboardingCompleted(), AnalyticsZAT.sendNow()]);
    try {
      // The language comes from the phone and only the country from the button: a French phone
      // that chooses Egypt ends up with `en-eg`.
      await I18n.setLocale(I18n.getDevicePreferredLang(), country.toLowerCase());
    } catch {
      // Enables the buttons for another try. After a success nothing needs to be reset, because
      // the app starts again.
      setChosen("");
      showGenericError(I18n.t("common_something_went_wrong"));
    }
  };

  return (
    <ScrollView style={styles.container} contentContainerStyle={styles.content} bounces={false}>
      <View style={styles.brand}>
        <Image source={images.logo()} style={styles.logo} resizeMode="contain" />
      </View>
      <View style={styles.sheet}>
        <Image source={images.formBackground()} style={styles.background} resizeMode="cover" />
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("select_country")}
        </Text>
        <Text allowFontScaling style={styles.text}>
          {I18n.t("onboarding_text")}
        </Text>
        {I18n.supportedCountries.map(({ id, label }) => (
          <Button
            key={id}
            title={I18n.t(label)}
            onPress={() => void choose(id)}
            disabled={chosen !== ""}
            isLoading={chosen === id}
            style={styles.country}
            innerStyle={styles.countryInner}
            textStyle={styles.countryName}
            renderBefore={() => <Image source={images.country(id)} style={styles.flag} />}
            renderAfter={() => <Image source={icons.arrowRightBlack()} style={styles.arrow} />}
          />
        ))}
      </View>
    </ScrollView>
  );
}
