/*
 * Draws the head of one day in the list of matches: a title row, then a banner if the day has one,
 * then a box if it has no matches. Whether day.data is empty decides both the layout of the row
 * and the box. The styles here take their heights from headerHeights, which the list counts with
 * too, so a change there moves both. No state is kept; presses go to the parent through onShare
 * and onLeaveCard.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { BannerBox } from "../DayList/BannerBox";
import { colours } from "../shell/colours";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import type { ZURMatchDay } from "../util/formatting";

/** As high as the list counts them. */
export const headerHeights = { full: 36, withoutMatches: 20, emptyBox: 84 };

interface Props {
  navigator: ScreenNavigator;
  day: ZURMatchDay;
  onShare: (day: ZURMatchDay) => void;
  /** The box of a day without matches was pressed. */
  onLeaveCard: () => void;
}

/** The title of a day, its banner, and what stands there when nobody plays. */
export function DayHeader({ navigator, day, onShare, onLeaveCard }: Props) {
  const { icons } = ThemeManager;
  // With matches, title and stage stand one above the other; without, side by side in a lower row.
  const isEmpty = day.data.length === 0;
  // A note of blanks alone becomes "", and filter(Boolean) drops it like a missing stage, so no
  // separator is left over: stage "Final" with note " " reads "Final".
  const note = day.matchUnlockMessage?.trim();
  return (
    <>
      <View style={isEmpty ? styles.low : styles.full}>
        <View style={isEmpty ? styles.line : styles.texts}>
          <ZURText weight="semibold" accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {day.title}
          </ZURText>
          <ZURText numberOfLines={1} style={[styles.stage, isEmpty && styles.rest]}>
            {[day.stage, note].filter(Boolean).join(" · ")}
          </ZURText>
        </View>
        {day.showShareCta ? (
          <ZURButton
            title={I18n.t("zur_share")}
            onPress={() => onShare(day)}
            renderAfter={() => <Image source={icons.zurShare()} style={styles.shareIcon} />}
            style={styles.share}
            titleStyle={styles.shareText}
          />
        ) : null}
      </View>
      {day.topBanner ? <BannerBox navigator={navigator} row={day.topBanner} index={day.index} /> : null}
      {isEmpty ? (
        <View style={styles.emptyPlace}>
          <ZURButton onPress={onLeaveCard} style={styles.empty}>
            <Image source={icons.zurCalendar()} style={styles.calendar} />
            <ZURText style={styles.stage}>{I18n.t("zur_no_match_scheduled")}</ZURText>
          </ZURButton>
        </View>
      ) : null}
    </>
  );
}

/**
 * The line heights have to fit the fixed rows: 19 for the title and 16 for the stage make 35 of
 * 36, and side by side the 19 fits into 20. The empty place is 84 high with 12 of padding on top,
 * which leaves 72 for its button.
 */
const styles = StyleSheet.create({
  full: { height: headerHeights.full, flexDirection: "row", alignItems: "center" },
  low: { height: headerHeights.withoutMatches, flexDirection: "row", alignItems: "center" },
  texts: { flex: 1 },
  line: { flex: 1, flexDirection: "row", alignItems: "baseline", gap: 8 },
  rest: { flex: 1 },
  title: { fontSize: 15, lineHeight: 19, color: "$whiteColor" },
  stage: { fontSize: 12, lineHeight: 16, color: colours.quiet },
  share: { gap: 6, height: 32, paddingHorizontal: 8 },
  shareText: { fontSize: 13, color: "$whiteColor" },
  shareIcon: { width: 16, height: 16 },
  emptyPlace: { height: headerHeights.emptyBox, paddingTop: 12 },
  empty: {
    height: headerHeights.emptyBox - 12,
    justifyContent: "center",
    gap: 8,
    borderRadius: 16,
    backgroundColor: colours.card,
  },
  calendar: { width: 20, height: 20 },
});
