/*
 * Lets the customer search for a nationality and pick one from a sheet. The typed text is the only
 * state kept here: it and the countries go through nationalityRows, which gives one flat list of
 * section headers and countries, and renderRow tells the two apart. A press closes the sheet and
 * reports the choice to the caller, who owns the selected code and passes it back in for the tick.
 */
import { useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { SearchInput } from "../../kit/SearchInput";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { NationalityList } from "../CustomerService";
import { type NationalityRow, nationalityRows } from "./nationalityRows";

export interface PersonalizedExperienceNationalityListingScreenProps extends ScreenProps {
  countries: NationalityList | null;
  selectedCountryCode?: string;
  /**
   * Called once for each press on a country, also when that country is already the selected one.
   */
  onSelectCountry: (name: string, countryCode: string) => void;
}

export function PersonalizedExperienceNationalityListingScreen(
  props: PersonalizedExperienceNationalityListingScreenProps,
) {
  const { navigator, countries, selectedCountryCode, onSelectCountry } = props;
  const [search, setSearch] = useState("");
  // Rebuilt only when the countries or the text change. A search for " Ind " is trimmed and
  // lowercased to "ind", so it finds both "India" and "Indonesia" under one results header. Blank
  // text brings back the two usual sections, and a section without countries loses its header too.
  const rows = useMemo(() => nationalityRows(countries, search), [countries, search]);
  const overlay = useRef<OverlayHandle>(null);

  // A row without a country is a header, whose text is a translation key. A country may stand in
  // both usual sections; its row key starts with the section's header, so the two rows don't clash
  // in the list.
  const renderRow = ({ header, country }: NationalityRow) => {
    if (!country) {
      return (
        <Text allowFontScaling accessibilityRole="header" style={styles.header}>
          {I18n.t(header ?? "")}
        </Text>
      );
    }
    const { name, countryCode } = country;
    // The first test keeps a country without a code from being ticked when nothing is selected,
    // since undefined equals undefined.
    const isSelected = Boolean(selectedCountryCode) && selectedCountryCode === countryCode;
    // The sheet is told to close before the caller hears of the choice, so onSelectCountry runs
    // when closing has already been asked for.
    const choose = () => {
      overlay.current?.close();
      onSelectCountry(name, countryCode);
    };
    return (
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={name}
        accessibilityState={{ checked: isSelected }}
        onPress={choose}
        style={styles.row}
      >
        <Text allowFontScaling style={styles.name}>
          {name}
        </Text>
        {isSelected ? <Image source={ThemeManager.icons.tick()} style={styles.tick} /> : null}
      </Touchable>
    );
  };
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={I18n.t("select_nationality")}
      shouldHandleKeyboard
      childrenContainerStyle={styles.sheet}
    >
      {() => (
        <View style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("select_nationality")}
          </Text>
          <SearchInput onChangeText={setSearch} placeholder={I18n.t("search")} />
          <FlatList
            data={rows}
            accessibilityRole="radiogroup"
            offsetHeader="none"
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ key }) => key}
            renderItem={({ item }) => renderRow(item)}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The sheet has a set height, half the screen, so it doesn't depend on how many rows a search
 * leaves.
 */
const styles = StyleSheet.create({
  sheet: { height: "$screenHeight / 2" },
  content: { flex: 1, gap: 12, padding: "$edgeSpacing", paddingBottom: 0 },
  title: { fontSize: 18, fontWeight: "bold" },
  header: { paddingTop: 16, paddingBottom: 8, fontSize: 13, fontWeight: "bold", color: "$steelColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: "$zarnGrey4",
  },
  name: { flex: 1, fontSize: 15 },
  tick: { width: 20, height: 20 },
});
