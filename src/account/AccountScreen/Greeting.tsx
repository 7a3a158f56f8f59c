/*
 * Draws the top of the account tab: a plain welcome for guests, or a pressable card with name,
 * email and profile progress for a signed-in customer. All of it comes from the customer part of
 * the store, so the card follows a change of the profile without being told. ProfileProgress reads
 * the store on its own and decides for itself whether there is anything to show.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

/** Greets the customer by name; a press leads to the profile. */
export function Greeting({ navigator }: { navigator: ScreenNavigator }) {
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const firstName = useAppSelector(({ customer }) => customer.firstName);
  const email = useAppSelector(({ customer }) => customer.email);

  // This covers every status but SIGNED_IN, so the guest text also stands there while the status
  // is still unknown or could not be fetched.
  if (!isSignedIn) {
    return (
      <View style={styles.greeting}>
        <Text allowFontScaling accessibilityRole="header" style={styles.hello}>
          {I18n.t("hello_guest")}
        </Text>
        <Text allowFontScaling style={styles.underHello}>
          {I18n.t("hello_guest_subtext")}
        </Text>
      </View>
    );
  }
  const editProfile = () => {
    AnalyticsZAT.track("edit_profile_click");
    const passProps = { trackingParams: { plx: "page_account" } };
    void navigator.push({ screen: "zarn.ProfileEditScreenV2", passProps });
  };
  // A missing or empty first name is dropped before joining, so no space trails behind. "Hello"
  // and "Sara" give "Hello Sara"; without a name it is just "Hello".
  const hello = [I18n.t("hello"), firstName].filter(Boolean).join(" ");
  // The whole card is one button, so its label joins the greeting with what a press does.
  return (
    <Touchable
      accessibilityLabel={`${hello}. ${I18n.t("edit_profile")}`}
      onPress={editProfile}
      style={styles.greeting}
    >
      <View style={styles.person}>
        <View style={styles.names}>
          <Text allowFontScaling style={styles.hello}>
            {hello}
          </Text>
          {email ? (
            <Text allowFontScaling numberOfLines={2} style={styles.underHello}>
              {email}
            </Text>
          ) : null}
        </View>
        <View style={styles.edit}>
          <Image source={ThemeManager.icons.editProfile()} style={styles.editIcon} />
          <Text allowFontScaling style={styles.editText}>
            {I18n.t("edit_profile")}
          </Text>
        </View>
      </View>
      <ProfileProgress />
    </Touchable>
  );
}

/** How much of the profile is filled, until all of it is. */
function ProfileProgress() {
  const isLoading = useAppSelector(({ customer }) => customer.isLoading);
  const completion = useAppSelector(({ customer }) => customer.profileCompletionPercentage);
  // Compared with undefined and not just tested for truth, because 0 is a real value that should
  // show an empty bar.
  if (isLoading || completion === undefined || completion === 100) return null;
  const { Gradient } = platform.views;
  // A completion of 60 fills 60% of the track. In right-to-left languages start and end of the
  // gradient swap, so the first colour stays on the side where reading begins.
  return (
    <View style={styles.progress}>
      <View style={styles.progressLine}>
        <View style={styles.track}>
          <Gradient
            colors={["#DAF91C", "#74DA5B"]}
            locations={[0.1, 1]}
            start={{ x: I18n.isRTL() ? 1 : 0, y: 0 }}
            end={{ x: I18n.isRTL() ? 0 : 1, y: 0 }}
            style={[styles.filled, { width: `${completion}%` }]}
          />
        </View>
        <Text allowFontScaling style={styles.percent}>
          {completion}%
        </Text>
      </View>
      <Text allowFontScaling style={styles.progressTitle}>
        {I18n.t("account_profile_progress_title")}
      </Text>
    </View>
  );
}
