/*
 * Reads the referral state from the store and shows one of three things: nothing, a button that
 * asks for a code, or the code with a button to edit it. Both buttons go through `open`, which
 * tracks the press and then opens the same input overlay. The row keeps no state of its own and
 * follows the loyalty record in the store.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { I18n } from "../i18n/I18n";
import { Button } from "../kit/Button";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { oneAtATime } from "../navigation/oneAtATime";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useAppSelector } from "../store/AppHooks";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import { VIPUtil } from "./VIPUtil";

interface Props {
  navigator: ScreenNavigator;
  /** Where the row stands, for events. */
  place: string;
}

/** The friend's code that the customer joins with, or the way to enter one. */
export function ReferralRow({ navigator, place }: Props) {
  const loyalty = useAppSelector(({ customer }) => customer.loyalty);
  // The empty object lets this work before the loyalty record or its banners exist. Eligibility is
  // then undefined, which hides the row.
  const { isReferralEligible, referralPrompt } = loyalty?.banners?.misc ?? {};
  const code = loyalty?.referralCode;
  // Only a strict `true` passes: a missing flag hides the row even when a code is stored.
  if (isReferralEligible !== true) return null;
  const open = (event: string) => {
    AnalyticsZAT.track(event, { pn: place, version: "v2" });
    // An empty code is passed on as undefined, so the overlay gets either a code with text in it
    // or none.
    VIPUtil.showReferralsInputOverlay(oneAtATime(navigator), code || undefined);
  };
  if (!code) {
    return (
      <Button
        title={referralPrompt}
        onPress={() => open("zarnone_input_referralcode")}
        style={styles.prompt}
        textStyle={styles.link}
      />
    );
  }
  return (
    <View style={styles.row}>
      <Text allowFontScaling numberOfLines={1} style={styles.code}>
        {code}
      </Text>
      <Image source={ThemeManager.icons.checkCircle()} style={styles.check} />
      <Button
        title={I18n.t("edit")}
        onPress={() => open("zarnone_edit_referralcode")}
        style={styles.edit}
        textStyle={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { alignSelf: "center", minHeight: 28, justifyContent: "center" },
  link: { fontSize: 14, color: "$blueColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 30,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: "#DFF1DA",
  },
  code: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  check: { width: 16, height: 16 },
  edit: { marginStart: "auto" },
});
