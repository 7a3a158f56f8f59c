/*
 * Shows the credits earned through friends and, if need be, a warning that notifications are off.
 * The row leads to the referral history once there is something to see; the warning leads to the
 * phone's settings. A hook asks the phone for the permission on mounting and again whenever the
 * app becomes active, so the warning goes away after the customer returns from the settings with
 * notifications allowed.
 */
import { useCallback, useEffect, useState } from "react";
import { AppState, View } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";

/** Whether the phone keeps our notifications from the customer, who may change that in its settings. */
function useSilencedNotifications(): boolean {
  // False until the phone has answered, so the warning doesn't flash up before anything is known.
  const [isSilenced, setSilenced] = useState(false);
  // Kept the same between renders, so the effect below doesn't subscribe anew each time. "limited"
  // counts as silenced too, any state outside the list as not silenced, and a failed check leaves
  // the last known state.
  const check = useCallback(
    () =>
      platform.permissions.check("notifications").then(
        (state) => setSilenced(["denied", "limited", "blocked"].includes(state)),
        () => undefined,
      ),
    [],
  );
  useEffect(() => {
    void check();
    // Changing a permission in the settings doesn't render this component again; coming back to
    // the foreground is the signal to ask once more.
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") void check();
    });
    // Without this the listener would outlive the component and go on checking.
    return () => subscription.remove();
  }, [check]);
  return isSilenced;
}

interface Props {
  navigator: ScreenNavigator;
  /**
   * Typed as a number, though a formatted string such as "1,250.50" is handled as well.
   */
  creditsEarned?: number;
  subtitle?: string;
  /** Says that notifications are off, where they are. */
  canWarn: boolean;
}

/** What the customer's friends have brought so far. */
export function EarnedCredits({ navigator, creditsEarned = 0, subtitle, canWarn }: Props) {
  // Called whatever canWarn says, since a hook can't be conditional; canWarn is weighed when
  // drawing.
  const isSilenced = useSilencedNotifications();
  // amountOf makes the amount comparable: 12.5 and "1,250.50" both count as earned, while 0 or a
  // missing value doesn't. A plain comparison would turn "1,250.50" into NaN and find nothing
  // earned.
  const hasEarned = amountOf(creditsEarned) > 0;
  const showHistory = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.InstantReferralHistoryScreen",
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // If the settings can't be opened, the customer gets a general error. The event is tracked
  // either way, as it doesn't wait for the outcome.
  const openSettings = () => {
    platform.permissions.openSettings().catch(() => showGenericError(I18n.t("something_went_wrong")));
    AnalyticsZAT.track("enable_perm_ref");
  };
  // Without credits the row stays visible but can't be pressed, and its arrow is left out.
  return (
    <View style={styles.frame}>
      <Touchable
        accessibilityLabel={undefined}
        disabled={!hasEarned}
        onPress={showHistory}
        style={styles.row}
      >
        <View style={styles.texts}>
          <Price price={creditsEarned} style={styles.sum} />
          <Text allowFontScaling style={styles.text}>
            {subtitle}
          </Text>
        </View>
        {hasEarned ? (
          <Image source={ThemeManager.icons.instantArrowRightReferral()} style={styles.arrow} />
        ) : null}
      </Touchable>
      {isSilenced && canWarn ? (
        <Touchable accessibilityLabel={undefined} onPress={openSettings} style={styles.warning}>
          <Image source={ThemeManager.icons.instantAlertBlue()} style={styles.arrow} />
          <HtmlView
            value={I18n.t("instant_notifications_disabled_warning")}
            stylesheet={{ p: styles.warningText }}
            style={styles.texts}
          />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 8 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 72,
    padding: 16,
    borderRadius: 14,
    backgroundColor: "$instantCTAColor",
  },
  texts: { flex: 1 },
  sum: { fontSize: 20, fontWeight: "bold", color: "$whiteColor" },
  text: { fontSize: 14, color: "#D9D5EA" },
  arrow: { width: 18, height: 18 },
  warning: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 44,
    padding: 10,
    borderRadius: 10,
    backgroundColor: "#EAF2FE",
  },
  warningText: { fontSize: 13, lineHeight: 18, color: "$instantCTAColor" },
});
