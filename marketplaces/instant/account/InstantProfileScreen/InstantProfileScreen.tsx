/*
 * Shows the customer's personal details below a headline, inside the shared profile page. The
 * details are read from the customer in the store and drawn as labelled boxes, two to a row, which
 * can't be edited in place. The button opens the edit screen as a modal and passes it nothing of
 * the customer. A change therefore appears here once it has reached the store.
 */
import { View } from "react-native";
import { ProfilePage } from "../../../../src/account/ProfileScreen";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Text } from "../../../../src/kit/Text";
import { modalOptions } from "../../../../src/navigation/modalOptions";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** Who the customer is to the shop, and how they get in. */
export const InstantProfileScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <ProfilePage navigator={navigator}>
    <View style={styles.header}>
      <Text allowFontScaling accessibilityRole="header" style={styles.headline}>
        {I18n.t("instant_profile_headline")}
      </Text>
      <Text allowFontScaling style={styles.subline}>
        {I18n.t("instant_profile_subline")}
      </Text>
    </View>
    <PersonalInformation navigator={navigator} />
  </ProfilePage>
);

// A function, so the title is translated when the options are asked for and not when the module
// loads.
InstantProfileScreen.options = () => ({ topBar: { title: { text: I18n.t("profile") } } });

function PersonalInformation({ navigator }: { navigator: ScreenNavigator }) {
  // languageCode is just an id; the name to show is looked up in the list of languages below.
  const { firstName, lastName, email, languageCode } = useAppSelector(({ customer }) => customer);
  // Pairs of label and value, in the order they are shown. The label is also the React key, so no
  // two facts may share one. A language code that isn't in the list finds no label, and like an
  // empty or missing name it shows as a dash.
  const facts = [
    [I18n.t("common_first_name"), firstName],
    [I18n.t("common_last_name"), lastName],
    [I18n.t("common_email"), email],
    [I18n.t("common_language"), I18n.languages.find(({ id }) => id === languageCode)?.label],
  ];
  // A value is held to one line and its font shrinks to fit, so a long email gets smaller instead
  // of wrapping in its narrow box.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("instant_profile_personal")}
        </Text>
        <Button
          title={I18n.t("edit_profile")}
          onPress={() =>
            void oneAtATime(navigator).showModal({
              screen: "zarn.ProfileEditScreen",
              options: modalOptions(),
            })
          }
          style={styles.edit}
          textStyle={styles.editText}
        />
      </View>
      <View style={styles.facts}>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Text allowFontScaling style={styles.label}>
              {label}
            </Text>
            <View style={styles.box}>
              <Text allowFontScaling adjustsFontSizeToFit numberOfLines={1} style={styles.value}>
                {value || "–"}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Each fact takes 48% of the row, and space-between leaves the other 4% between the two: in a row
 * of 300 that is 144, 12 and 144. Two facts side by side are stretched to the same height, and the
 * box grows to fill its own, so both end level even when one label wraps. In header, marginBottom
 * replaces the edge spacing on that side only.
 */
const styles = StyleSheet.create({
  header: {
    gap: 4,
    margin: "$edgeSpacing",
    marginBottom: 8,
    padding: 20,
    borderRadius: 14,
    backgroundColor: "$instantCTAColor",
  },
  headline: { textAlign: "center", fontSize: 20, fontWeight: "bold", color: "$whiteColor" },
  subline: { textAlign: "center", fontSize: 14, lineHeight: 20, color: "#D9D5EA" },
  block: { padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold", color: "$instantCTAColor" },
  edit: { minHeight: 44, minWidth: 44, justifyContent: "center" },
  editText: { fontSize: 14, fontWeight: "bold", color: "$instantPrimaryColor" },
  facts: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 14 },
  fact: { width: "48%", gap: 4 },
  label: { fontSize: 13, color: "$instantGrayColor" },
  box: {
    flexGrow: 1,
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: "$instantLightGrayColor",
  },
  value: { fontSize: 14, lineHeight: 19, color: "$instantCTAColor" },
});
