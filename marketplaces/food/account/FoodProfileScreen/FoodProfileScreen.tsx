/*
 * Shows the customer's name, email and language from the store, laid out inside the shared profile
 * page. Nothing is edited here: the link beneath the name and the language row both open the same
 * modal for that. The language is stored as a code and turned into its label for display.
 */
import { View } from "react-native";
import { ProfilePage } from "../../../../src/account/ProfileScreen";
import { I18n } from "../../../../src/i18n/I18n";
import { FixedField } from "../../../../src/kit/FixedField";
import { Image } from "../../../../src/kit/Image";
import { PreviewField } from "../../../../src/kit/PreviewField";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** Who the customer is, in the colours of the food marketplace. */
export const FoodProfileScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const { firstName, lastName, email, languageCode } = useAppSelector(({ customer }) => customer);
  // A code that isn't among the languages, or none at all, leaves the row in place with an empty
  // value.
  const language = I18n.languages.find(({ id }) => id === languageCode)?.label ?? "";
  // The navigator is wrapped at the moment of the press, and the result isn't awaited.
  const edit = () => void oneAtATime(navigator).showModal({ screen: "zarn.ProfileEditScreen" });
  // Missing parts of the name are dropped before joining, so "Layla" without a last name comes out
  // without a trailing space. The email's row is left out when there is no email, whereas the
  // language's row is drawn in either case.
  return (
    <ProfilePage navigator={navigator}>
      <View style={styles.header}>
        <View style={styles.disc}>
          <Image source={ThemeManager.icons.profile()} style={styles.icon} />
        </View>
        <View style={styles.person}>
          <Text allowFontScaling accessibilityRole="header" style={styles.name}>
            {[firstName, lastName].filter(Boolean).join(" ")}
          </Text>
          <Touchable accessibilityLabel={undefined} onPress={edit}>
            <Text style={styles.edit}>{I18n.t("edit_personal_info")}</Text>
          </Touchable>
        </View>
      </View>
      <View style={styles.facts}>
        {email ? <PreviewField label={I18n.t("common_email")} value={email} /> : null}
        <FixedField title={I18n.t("common_language")} value={language} onPress={edit} />
      </View>
    </ProfilePage>
  );
};

// A function rather than an object, so the title is translated when the options are asked for and
// not when the module is loaded.
FoodProfileScreen.options = () => ({ topBar: { title: { text: I18n.t("profile") } } });

/**
 * The disc's radius of 28 is half its side of 56, which makes it a circle. The flex of person
 * gives the name the width that is left beside it.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 24,
    backgroundColor: "$accentColor",
  },
  disc: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
  },
  icon: { width: 28, height: 28 },
  person: { flex: 1, gap: 4 },
  name: { fontSize: 22, lineHeight: 30, fontWeight: "bold", color: "$whiteColor" },
  edit: { fontSize: 14, textDecorationLine: "underline", color: "$whiteColor" },
  facts: { gap: 14, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
});
