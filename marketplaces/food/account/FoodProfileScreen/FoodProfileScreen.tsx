import { View } from "react-native";
import { ProfilePage } from "../../../../src/account/ProfileScreen";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

function Fact({ title, value }: { title: string; value?: string }) {
  if (!value) return null;
  return (
    <View style={styles.fact}>
      <Text style={styles.factTitle}>{title}</Text>
      <Text style={styles.factValue}>{value}</Text>
    </View>
  );
}

/** Who the customer is, in the colours of the food marketplace. */
export const FoodProfileScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const { firstName, lastName, email, languageCode } = useAppSelector(({ customer }) => customer);
  const language = I18n.languages.find(({ id }) => id === languageCode)?.label;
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
          <Touchable
            accessibilityLabel={undefined}
            onPress={() => void navigator.showModal({ screen: "zarn.ProfileEditScreen" })}
          >
            <Text style={styles.edit}>{I18n.t("edit_personal_info")}</Text>
          </Touchable>
        </View>
      </View>
      <View style={styles.facts}>
        <Fact title={I18n.t("common_email")} value={email} />
        <Fact title={I18n.t("common_language")} value={language} />
      </View>
    </ProfilePage>
  );
};

FoodProfileScreen.options = () => ({ topBar: { title: { text: I18n.t("profile") } } });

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
  fact: { gap: 2 },
  factTitle: { fontSize: 13, color: "$foodSlateGray" },
  factValue: { fontSize: "$appFontBody", color: "$foodChineseBlack" },
});
