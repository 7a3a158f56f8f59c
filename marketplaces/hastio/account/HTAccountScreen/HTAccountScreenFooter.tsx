/*
 * Draws the foot of the account screen: one row to sign in or out, the version and build, a strip
 * of legal links and the rights notice. The customer's status in the store picks the sign row and
 * the customer's language picks the legal addresses, so both follow the store without any state
 * here. Signing in opens a modal and a legal link opens a web view, both through the navigator
 * that the screen passes down.
 */
import { Fragment } from "react";
import { ScrollView, View } from "react-native";
import { useSignOut } from "../../../../src/account/useSignOut";
import config from "../../../../src/api/altConfig";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTDivider } from "../../kit/HTDivider";
import { htNavigation } from "../../navigation/htNavigation";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { getLegalDocsUrl } from "../../utils/getLegalDocsUrl";

interface FooterProps {
  navigator: ScreenNavigator;
}

/**
 * Without an action the row is still drawn but can't be pressed. That is how a sign-out under way
 * keeps a second press from starting another.
 */
const HTSignContainer = ({ title, action }: { title?: string; action?: () => void }) => (
  <Touchable accessibilityLabel={title} disabled={!action} onPress={action} style={styles.sign}>
    <Image source={Icons.lock()} style={styles.lock} />
    <Text style={styles.signText}>{title}</Text>
  </Touchable>
);

function HTTermsAndPolicies({ navigator }: FooterProps) {
  // This reads the customer's record, not the language that the app speaks, while the labels come
  // from I18n. With a record of "en" in an app that speaks Arabic, the labels are Arabic and
  // `isArabic` is false.
  const isArabic = useAppSelector(({ customer }) => customer.languageCode === "ar");
  const { termsOfSaleUrl, termsOfUser, privacyPolicy } = getLegalDocsUrl(isArabic);
  // Each key serves twice, as the React key and as the name of the text. `as const` keeps every
  // entry a pair, so that the key and the address keep their own types when they are taken apart
  // below.
  const links = [
    ["terms_of_sale", termsOfSaleUrl],
    ["terms_of_use", termsOfUser],
    ["privacy_policy", privacyPolicy],
  ] as const;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.links}
    >
      {links.map(([key, address], index) => (
        <Fragment key={key}>
          {index > 0 ? <HTDivider alignment="vertical" length={10} /> : null}
          <Touchable
            accessibilityLabel={undefined}
            accessibilityRole="link"
            onPress={() => htNavigation(navigator).goToWebView(address)}
          >
            <Text style={styles.link}>{I18n.t(key)}</Text>
          </Touchable>
        </Fragment>
      ))}
    </ScrollView>
  );
}

/** The way in or out, which app this is, and what holds for its customers. */
export function HTAccountScreenFooter({ navigator }: FooterProps) {
  const status = useAppSelector(({ customer }) => customer.status);
  const { isLeaving, signOut } = useSignOut();
  const signIn = () => void oneAtATime(navigator).showModal({ screen: "zarn.SingleLoginSignUpScreen" });
  // The map is partial: a status with no entry gives undefined, and spreading that passes no
  // props, which leaves a disabled lock without a title. While `isLeaving` holds, the signed-in
  // entry keeps its title and loses only its action.
  const ways: Partial<Record<CustomerState, { title: string; action?: () => void }>> = {
    [CustomerState.SIGNED_IN]: { title: I18n.t("sign_out"), action: isLeaving ? undefined : signOut },
    [CustomerState.SIGNED_OUT]: { title: I18n.t("sign_in"), action: signIn },
  };
  return (
    <View style={styles.footer}>
      <HTSignContainer {...ways[status]} />
      <Text style={styles.version}>
        {`${I18n.t("ht_account_version")} ${config.version} (${config.build})`}
      </Text>
      <HTTermsAndPolicies navigator={navigator} />
      <Text style={styles.version}>{I18n.t("ht_account_all_rights_reserved")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: "center", gap: HTSpacing.level6, paddingVertical: HTSpacing.level10 },
  sign: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4, minHeight: 44 },
  lock: { width: 16, height: 16 },
  signText: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level6, fontWeight: "bold" },
  version: { color: HTColors.fontChild, fontSize: HTFontSizes.level6, textAlign: "right" },
  strip: { flexGrow: 0, maxWidth: "100%" },
  links: { alignItems: "center", gap: HTSpacing.level6, paddingHorizontal: HTSpacing.level8 },
  link: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level6, lineHeight: 32 },
});
