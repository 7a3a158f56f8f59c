/*
 * Lets the customer pick a country from a radio list in an overlay, and moves the app there. The
 * list is what I18n supports less what the marketplace closes, and the store's country marks the
 * selected row. A choice closes the overlay, saves the code and only then changes the country. The
 * looks follow the marketplace found in the React context.
 */
import { useContext, useRef } from "react";
import { View } from "react-native";
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** Where the selected marketplace sells. */
export function getSupportedCountries() {
  // A marketplace without `closedIn` sells everywhere, so nothing is filtered out. With ["EG"]
  // only the entry whose id is exactly "EG" goes.
  const { closedIn = [] } = Marketplace.shop;
  return I18n.supportedCountries.filter(({ id }) => !closedIn.includes(id));
}

/** Takes the app to another country. */
export function CountrySelectScreen({ navigator }: ScreenProps) {
  // Compared with each id as it stands. The matching row is both marked and disabled, so choosing
  // the present country can't set off the move.
  const current = useAppSelector(({ settings }) => settings.country.code);
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  const overlay = useRef<OverlayHandle>(null);
  const { images } = ThemeManager;

  // The same `move` handles success and failure of the write, so a storage error doesn't keep the
  // customer from changing the country. The two uses of the id differ in letter case: for "EG" the
  // storage gets "EG" while setCountry gets "eg".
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
            <RadioRow
              key={id}
              title={I18n.t(label)}
              icon={<Image source={images.country(id)} style={styles.flag} />}
              isSelected={id === current}
              isMarkLast
              disabled={id === current}
              onPress={() => onSelectCountry(id)}
              style={styles.row}
            />
          ))}
        </View>
      )}
    </Overlay>
  );
}

/**
 * Plain objects and not a sheet yet, because two different sheet makers take them in below, each
 * with its own colour names. Names used here must therefore be known to both.
 */
const shared = {
  content: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 50" },
  title: { marginBottom: 8, fontSize: 18, fontWeight: "bold" },
  flag: { width: 28, height: 20 },
} as const;
/**
 * Kept apart from `shared` because spreading is shallow: a `row` in there would be replaced whole
 * by the one that sets the border's colour, and lose its height and border width.
 */
const row = { minHeight: 52, borderBottomWidth: 1 } as const;

const defaultStyles = StyleSheet.create({
  ...shared,
  sheet: { backgroundColor: "$whiteColor" },
  row: { ...row, borderBottomColor: "$zarnGrey4" },
});
/**
 * Must offer the same keys as the default sheet, since the screen reads them without knowing which
 * of the two it got.
 */
const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  sheet: { backgroundColor: "$lightGrayColor" },
  row: { ...row, borderBottomColor: "$grayColor" },
});
