/*
 * Draws the bar with sort, filter and share, and a tooltip above it that points out sharing. The
 * bar holds no state: presses go straight to the callbacks, and the only thing that varies with
 * the listing is the filter icon. Showing the tooltip is reported to analytics from here.
 */
import { memo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Recommendation } from "../../analytics/Recommendation";
import { I18n } from "../../i18n/I18n";
import { HapticsButton } from "../../kit/HapticsButton";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Tooltip, TooltipArrow } from "../../kit/Tooltip";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";

interface Props {
  /**
   * Chooses between the two filter icons and changes nothing else.
   */
  isFiltered: boolean;
  onSort: () => void;
  onFilter: () => void;
  onShare: () => void;
}

/**
 * Spread into all three buttons. Share then sets a lighter impact for iOS after the spread, and
 * keeps the Android style from here; set before the spread, it would be lost.
 */
const firm = {
  iosHapticsStyle: IOSHapticsStyles.IMPACT_MEDIUM,
  androidHapticsStyle: AndroidHapticsStyles.CONFIRM,
};

/** What the customer does with a whole listing, within reach of the thumb. */
export const SortAndFilterBar = memo(function SortAndFilterBar(props: Props) {
  // The memo compares the callbacks by identity, so the bar skips a redraw only if its owner
  // passes the same functions again.
  const { isFiltered, onSort, onFilter, onShare } = props;
  const { sortIcon, filterIcon, filtersAppliedIcon, sharePLP } = ThemeManager.icons;
  // What sort and filter have in common, so that they stay alike in size, text and feedback.
  const button = { ...firm, containerStyle: styles.place, style: styles.button, textStyle: styles.text };
  // The tooltip is placed from the end edge, which lies on the left in right-to-left languages.
  // Its arrow has to change sides with it to go on pointing at share.
  return (
    <View style={styles.bar}>
      <Tooltip
        name="PlpShareButton1"
        style={styles.tooltip}
        onShow={() =>
          AnalyticsZAT.track("share_tooltip_impression", { pn: Recommendation.EVENTS.PAGE_CATALOG })
        }
      >
        <HtmlView value={I18n.t("plp_tool_tip_text")} stylesheet={{ p: styles.tooltipText }} />
        <TooltipArrow position={I18n.isRTL() ? "bottomLeft" : "bottomRight"} />
      </Tooltip>
      <HapticsButton
        {...button}
        title={I18n.t("sort")}
        onPress={onSort}
        renderAfter={() => <Image source={sortIcon()} style={styles.icon} />}
      />
      <View style={styles.divider} />
      <HapticsButton
        {...button}
        title={I18n.t("filter")}
        onPress={onFilter}
        renderAfter={() => (
          <Image source={isFiltered ? filtersAppliedIcon() : filterIcon()} style={styles.icon} />
        )}
      />
      <HapticsButton
        {...firm}
        iosHapticsStyle={IOSHapticsStyles.IMPACT_LIGHT}
        accessibilityLabel={I18n.t("share")}
        onPress={onShare}
        style={styles.share}
      >
        <Image source={sharePLP()} style={styles.shareIcon} />
      </HapticsButton>
    </View>
  );
});

/**
 * In a bar 360 wide, share takes 56 and the divider 1, which leaves 303, or 151.5 each for sort
 * and filter. The tooltip is positioned absolutely at a bottom of 100%, so it stands above the bar
 * and takes no room in it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  tooltip: { position: "absolute", bottom: "100%", end: 10, zIndex: 1, marginBottom: 8 },
  tooltipText: { fontSize: 13, color: "$whiteColor" },
  place: { flex: 1 },
  button: { flexDirection: "row", minHeight: 48 },
  text: { fontWeight: "600" },
  icon: { width: 18, height: 18, marginStart: 8 },
  divider: { width: 1, height: 24, backgroundColor: "$borderColor" },
  share: { width: 56, minWidth: 56, minHeight: 48, borderStartWidth: 1, borderColor: "$borderColor" },
  shareIcon: { width: 20, height: 20 },
});
