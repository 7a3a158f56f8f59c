/*
 * Shows the customer's names, language and mobile number from the store, with links that open
 * overlays for changing them or the password. The screen edits nothing itself and draws again when
 * the customer in the store changes. It shares a ref with useProfileFailure, which settles whether
 * the profile or the password sheet tells the customer about a message from the server.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { contactText } from "../../../../src/utils/contactText";
import { AccountSubpage } from "../../account/AccountSubpage";
import { HTAccountCover } from "../../account/HTAccountCover";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { htNavigation } from "../../navigation/htNavigation";
import { HTChangeMobileNumber } from "../HTChangeMobileNumber";
import { HTChangePassword } from "../HTChangePassword";
import { HTEditProfile } from "../HTEditProfile";
import { styles } from "./styles";
import { useProfileFailure } from "./useProfileFailure";

/**
 * Translation keys by language code. A code that isn't listed leaves the language undefined, and
 * the row then shows a hyphen.
 */
const languages = new Map([
  ["en", "ht_profile_english"],
  ["ar", "ht_profile_arabic"],
]);

/**
 * A missing or empty value shows as a hyphen, so the row keeps its height. isLast takes off the
 * line beneath it.
 */
const Fact = ({ title, value, isLast }: { title: string; value?: string; isLast?: boolean }) => (
  <View style={[styles.fact, isLast && styles.lastFact]}>
    <Text style={styles.factTitle}>{title}</Text>
    <Text style={styles.value}>{value || "-"}</Text>
  </View>
);

/**
 * It gets no label of its own, which leaves the visible title to name it for a screen reader.
 */
const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.link}>
    <Text style={styles.linkText}>{title}</Text>
  </Touchable>
);

/** Who the customer is to this marketplace. */
export function HTProfileScreen({ navigator }: ScreenProps) {
  // These are fields of the whole customer slice, so a change to another of its fields draws the
  // screen again as well.
  const { firstName, lastName, languageCode, primaryPhoneNumber } = useAppSelector(
    ({ customer }) => customer,
  );
  const language = languages.get(languageCode ?? "");
  const isToldElsewhere = useProfileFailure(navigator);
  const { showOverlay } = htNavigation(oneAtATime(navigator));
  const changePassword = () => {
    // Set before the sheet opens, so that no message can slip through to the profile in between.
    // While it is true the hook neither shows nor clears customer.message.
    isToldElsewhere.current = true;
    const onGone = () => {
      // Put back only once the sheet has gone; left at true, it would keep the profile silent
      // about later failures. Changing a ref renders nothing, so this alone doesn't bring up a
      // message.
      isToldElsewhere.current = false;
    };
    showOverlay(<HTChangePassword navigator={navigator} />, { onGone });
  };
  return (
    <AccountSubpage navigator={navigator} title={I18n.t("ht_profile_profile_details")}>
      <Touchable
        accessibilityLabel={undefined}
        onPress={() => void oneAtATime(navigator).push({ screen: "zarn.HTAccountScreen" })}
      >
        <HTAccountCover />
      </Touchable>
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("ht_profile_profile_details")}
        </Text>
        <Fact title={I18n.t("ht_profile_first_name")} value={firstName} />
        <Fact title={I18n.t("ht_profile_last_name")} value={lastName} />
        <Fact title={I18n.t("ht_profile_language")} value={language && I18n.t(language)} />
        <Link title={I18n.t("ht_profile_edit_info")} onPress={() => showOverlay(<HTEditProfile />)} />
      </View>
      <HTComponentDivider />
      <View style={styles.section}>
        <Fact
          title={I18n.t("ht_profile_mobile_number")}
          value={primaryPhoneNumber && contactText(primaryPhoneNumber)}
          isLast
        />
        <Text allowFontScaling style={styles.note}>
          {I18n.t("ht_profile_unique_phone")}
        </Text>
        <Link
          title={I18n.t("ht_profile_change_mobile_number")}
          // What opens from there doesn't wait until the sheet has been there for a while.
          onPress={() => showOverlay(<HTChangeMobileNumber navigator={{ ...navigator }} />)}
        />
      </View>
      <HTComponentDivider />
      <View style={styles.section}>
        <Link title={I18n.t("ht_profile_change_password")} onPress={changePassword} />
      </View>
    </AccountSubpage>
  );
}
