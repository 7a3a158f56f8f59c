/*
 * Fades in a dark layer with the marketplaces and a message on it, all but one of them dimmed. A
 * press on the backdrop or a marketplace goes through dismiss, which reports the dismissal, fades
 * out, dismisses the modal and then runs what was asked for, in that order. If the screen goes
 * away by other means, the effect's cleanup makes the report instead. The isClosing flag is shared
 * by both ways and lets the first one through.
 */
import { useCallback, useEffect, useRef } from "react";
import { Animated, Easing, Pressable, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import type { WhoamiData } from "../../marketplace/WhoamiData";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { useLatest } from "../../utils/useLatest";
import { ExperienceRow } from "../ExperienceSwitcher/ExperienceRow";
import { openExperience } from "../experience";
import type { Nudge } from "../HeaderNudgesUtil";
import { CARD_MARGIN, styles } from "./styles";

export interface HeaderNudgesScreenProps extends ScreenProps {
  whoami: WhoamiData;
  nudge: Nudge;
  onDismiss?: () => void;
}

const FADE = { duration: 350, easing: Easing.inOut(Easing.ease), useNativeDriver: true };

/** Dims the screen and points out another marketplace in the switcher. */
export function HeaderNudgesScreen({ whoami, nudge, navigator, onDismiss }: HeaderNudgesScreenProps) {
  const opacity = useRef(new Animated.Value(0)).current;
  // A ref and not state, because it must change at once: a second press can come before the next
  // render.
  const isClosing = useRef(false);
  // Gives access to the newest onDismiss without making reportDismissal depend on it. If
  // reportDismissal changed between renders, the cleanup of the effect below would run and report
  // a dismissal while the screen still stands.
  const latest = useLatest(onDismiss);
  const { experienceName, data } = nudge;
  const entries = ExperienceUtil.getAvailableExperiencesConfig(whoami);
  // Chooses the end of the row to show. Among zarn, food and money, an invitation to money shows
  // money; one to food shows zarn, the first.
  const isLast = entries.at(-1)?.key === experienceName;

  useEffect(() => {
    Animated.timing(opacity, { ...FADE, toValue: 1 }).start();
  }, [opacity]);

  useEffect(() => {
    AnalyticsZAT.track("nudge_shown", { nudge_code: data.nudge_code, for_mp: experienceName });
  }, [data.nudge_code, experienceName]);

  const reportDismissal = useCallback(() => {
    if (isClosing.current) return;
    isClosing.current = true;
    latest.current?.();
  }, []);
  // The phone's back button and a new root close it as well.
  useEffect(() => reportDismissal, [reportDismissal]);

  const dismiss = useCallback(
    (then?: () => void) => {
      // Has to come before reportDismissal, which sets the flag itself. Later presses end here, so
      // neither the fade nor then runs twice.
      if (isClosing.current) return;
      reportDismissal();
      // then waits for dismissModal to succeed; a rejection skips it, so no marketplace opens in
      // that case.
      Animated.timing(opacity, { ...FADE, toValue: 0 }).start(async () => {
        try {
          await navigator.dismissModal();
          then?.();
        } catch {
          // It is gone already.
        }
      });
    },
    [navigator, reportDismissal, opacity],
  );

  // Dimmed marketplaces can still be pressed and open like the one pointed out. The width given to
  // the row leaves out the card's margin on both sides.
  return (
    <Animated.View style={[styles.screen, { opacity }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={I18n.t("common_cancel")}
        onPress={() => dismiss()}
        style={styles.backdrop}
      />
      {/* Touches beside the marketplaces reach the backdrop. */}
      <View pointerEvents="box-none" style={styles.card}>
        <ExperienceRow
          isExpanded
          width={ThemeManager.metrics.screenWidth() - 2 * CARD_MARGIN}
          entries={entries}
          shownKey={isLast ? experienceName : entries[0]?.key}
          buttonStyle={({ key }) => key !== experienceName && styles.dimmed}
          onPress={(entry) => dismiss(() => void openExperience(entry))}
        />
        <View accessibilityLiveRegion="polite" pointerEvents="none" style={styles.message}>
          {data.icon ? <Image source={data.icon} resizeMode="contain" style={styles.icon} /> : null}
          <View style={styles.texts}>
            <Text style={styles.title}>{data.title}</Text>
            <Text style={styles.description}>{data.description}</Text>
          </View>
        </View>
      </View>
    </Animated.View>
  );
}
