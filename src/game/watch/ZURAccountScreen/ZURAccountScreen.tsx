/*
 * Shows a greeting, links to rewards and phone verification, and links to the pages about the
 * game. It loads nothing itself: the name comes from the customer in the store and the texts and
 * icons are looked up at each render. The links all push through one shared opener, and the
 * verification screen gets a callback that leads back to the start of the stack.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { oneAtATime } from "../../../navigation/oneAtATime";
import type { ScreenProps } from "../../../navigation/screens";
import { useAppSelector } from "../../../store/AppHooks";
import { ScreenState } from "../../../store/states";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { colours } from "../../shell/colours";
import { LinkRow } from "../../shell/LinkRow";
import { ZURScreenView } from "../../shell/ZURScreenView";
import { ZURText } from "../../shell/ZURText";
import { ZURUtil } from "../../ZURUtil";

/** The customer's place in the game, and all about it. */
export function ZURAccountScreen({ navigator }: ScreenProps) {
  const { firstName, lastName } = useAppSelector(({ customer }) => customer);
  // Missing parts are dropped before joining, so a customer with only a last name gets no stray
  // space. With neither part the name is empty, which selects the greeting without a name and
  // leaves out the line below it.
  const name = [firstName, lastName].filter(Boolean).join(" ");
  const opener = oneAtATime(navigator);
  const { icons } = ThemeManager;
  // Calling this during render only makes the press handler; the push happens when the link is
  // pressed. The title is passed already translated, so the static screen receives the same words
  // as the link shows.
  const openPage = (url: string, title: string) => () =>
    void opener.push({ screen: "zarn.ZURStaticScreen", passProps: { url, title } });
  // The callback travels as a prop and uses this screen's navigator. It goes to the first screen
  // of the stack, not just one step back from the verification.
  const verifyPhone = () =>
    void opener.push({
      screen: "zarn.ZURPhoneVerificationScreen",
      passProps: { onVerify: () => void navigator.popToRoot() },
    });
  // The status is fixed at success because there is no request here to wait for or to fail.
  return (
    <ZURScreenView
      canGoBack
      hideAccount
      navigator={navigator}
      pageName="account"
      status={ScreenState.SUCCESS}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View>
          <ZURText style={styles.greeting}>
            {I18n.t(name ? "zur_account_greeting" : "zur_account_greeting_alone")}
          </ZURText>
          {name ? (
            <ZURText accessibilityRole="header" style={[styles.greeting, styles.name]}>
              {name}
            </ZURText>
          ) : null}
        </View>
        <View style={styles.links}>
          <LinkRow
            icon={icons.zurTrophy()}
            text={I18n.t("zur_rewards")}
            onPress={() => void opener.push({ screen: "zarn.ZURRewardsScreen" })}
          />
          <LinkRow icon={icons.zurAccount()} text={I18n.t("zur_verify_phone")} onPress={verifyPhone} />
        </View>
        <ZURText accessibilityRole="header" weight="semibold" style={styles.title}>
          {I18n.t("zur_about_us")}
        </ZURText>
        <View style={styles.links}>
          <LinkRow
            icon={icons.zurHowToPlay()}
            text={I18n.t("zur_howtoplay_title")}
            onPress={openPage("/zur-howtoplay", I18n.t("zur_howtoplay_title"))}
          />
          <LinkRow
            icon={icons.zurFaqs()}
            text={I18n.t("zur_faqs")}
            onPress={openPage("/zur-faqs", I18n.t("zur_faqs"))}
          />
          <LinkRow
            icon={icons.zurTermsConditions()}
            text={I18n.t("zur_terms_and_conditions")}
            onPress={openPage("/zur-tncs", I18n.t("zur_terms_and_conditions"))}
          />
        </View>
      </ScrollView>
    </ZURScreenView>
  );
}

// A function rather than a fixed object, so the options are made when they are asked for.
ZURAccountScreen.options = () => ZURUtil.navigationOptions();

/**
 * Names such as "$zurGold" are for the project's own StyleSheet to resolve; React Native's would
 * not know them as colours. `name` is used on top of `greeting` and adds only the weight.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colours.page },
  content: { gap: 24, padding: 16 },
  greeting: { fontSize: 20, color: "$zurGold" },
  name: { fontWeight: "bold" },
  links: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: "$zurGrayDark" },
  title: { fontSize: 16, color: "$whiteColor" },
});
