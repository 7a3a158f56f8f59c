import { useContext, useRef } from "react";
import { View } from "react-native";
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** Where the selected marketplace sells. */
export function getSupportedCountries() {
  const closed = Marketplace.isGrocery() ? ["EG", "SA"] : Marketplace.isDaily() ? ["EG"] : [];
  return I18n.supportedCountries.filter(({ id }) => !closed.includes(id));
}

/** Takes the app to another country. */
export function CountrySelectScreen({ navigator }: ScreenProps) {
  const current = useAppSelector(({ settings }) => settings.country.code);
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  const overlay = useRef<OverlayHandle>(null);
  const { icons, images } = ThemeManager;
  const [on, off] = context.isMoney()
    ? [icons.radioChecked, icons.radioUnchecked]
    : [icons.menuRadioChecked, icons.menuRadioUnchecked];

  const onSelectCountry = (id: string) => {
    overlay.current?.close();
    const move = () => void I18n.setCountry(id.toLowerCase());
    // Written first: the new country starts the app again.
    platform.storage.setItem("savedCountryCode", id).then(move, move);
  };
  return (
    <Overlay
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={I18n.t("select_country")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <View accessibilityRole="radiogroup" style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("select_country")}
          </Text>
          {getSupportedCountries().map(({ id, label }) => (
            <Touchable
              key={id}
              accessibilityRole="radio"
              accessibilityLabel={I18n.t(label)}
              accessibilityState={{ checked: id === current }}
              disabled={id === current}
              onPress={() => onSelectCountry(id)}
              style={styles.row}
            >
              <Image source={images.country(id)} style={styles.flag} />
              <Text allowFontScaling style={styles.name}>
                {I18n.t(label)}
              </Text>
              <Image source={id === current ? on() : off()} style={styles.radio} />
            </Touchable>
          ))}
        </View>
      )}
    </Overlay>
  );
}

const shared = {
  content: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 50" },
  title: { marginBottom: 8, fontSize: 18, fontWeight: "bold" },
  flag: { width: 28, height: 20 },
  name: { flex: 1, fontSize: 15 },
  radio: { width: 22, height: 22 },
} as const;
const row = {
  flexDirection: "row",
  alignItems: "center",
  gap: 12,
  minHeight: 52,
  borderBottomWidth: 1,
} as const;

const defaultStyles = StyleSheet.create({
  ...shared,
  sheet: { backgroundColor: "$whiteColor" },
  row: { ...row, borderBottomColor: "$zarnGrey4" },
});
const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  sheet: { backgroundColor: "$lightGrayColor" },
  row: { ...row, borderBottomColor: "$grayColor" },
});
