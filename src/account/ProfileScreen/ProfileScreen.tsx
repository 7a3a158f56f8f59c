/*
 * Shows the shop's profile page: who the customer is, then what `ProfilePage` adds beneath.
 * `PersonalInformation` reads the customer from the store and not from props, so it follows a
 * reload without the screen passing anything on. Editing happens in a modal of its own.
 */
import { View } from "react-native";
import { useHelpButton } from "../../help/useHelpButton";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { modalOptions } from "../../navigation/modalOptions";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { ProfilePage } from "./ProfilePage";
import { styles } from "./styles";
import { TextButton } from "./TextButton";

/** Who the customer is to the shop, and how they get in. */
export const ProfileScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  useHelpButton(navigator, "profile_page", styles.help);
  return (
    <ProfilePage navigator={navigator}>
      <PersonalInformation navigator={navigator} />
    </ProfilePage>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
ProfileScreen.options = () => ({ topBar: { title: { text: I18n.t("profile") } } });

/**
 * The parts appear by different rules: the heading needs a first or a last name, the e-mail brings
 * its dot along, and the language icon stays even when no label is found.
 */
export function PersonalInformation({ navigator }: { navigator: ScreenNavigator }) {
  const firstName = useAppSelector(({ customer }) => customer.firstName);
  const lastName = useAppSelector(({ customer }) => customer.lastName);
  const email = useAppSelector(({ customer }) => customer.email);
  const languageCode = useAppSelector(({ customer }) => customer.languageCode);
  // The store holds a code, the customer sees a label. A code that is not in `I18n.languages`
  // gives undefined, and the text is then empty.
  const language = I18n.languages.find(({ id }) => id === languageCode)?.label;
  return (
    <View style={styles.block}>
      {firstName || lastName ? (
        <Text allowFontScaling accessibilityRole="header" style={styles.name}>
          {`${firstName ?? ""} ${lastName ?? ""}`}
        </Text>
      ) : null}
      <View style={styles.facts}>
        {email ? (
          <>
            <Text allowFontScaling style={styles.fact}>
              {email}
            </Text>
            <Text style={styles.dot}>.</Text>
          </>
        ) : null}
        <Image source={ThemeManager.icons.profileLanguage()} style={styles.languageIcon} />
        <Text allowFontScaling style={styles.fact}>
          {language}
        </Text>
      </View>
      <TextButton
        title={I18n.t("edit_personal_info")}
        onPress={() =>
          void oneAtATime(navigator).showModal({ screen: "zarn.ProfileEditScreen", options: modalOptions() })
        }
      />
    </View>
  );
}
