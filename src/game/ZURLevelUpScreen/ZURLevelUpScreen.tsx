/*
 * Celebrates a new level in a sheet with an animation, the level's name, the way to the next one
 * and what has been won so far. All of it comes from the props, and the texts are put together by
 * the shared level helpers. The customer can share the standing, which leaves the sheet to itself,
 * or go on, which closes it through its handle. The overlay reports its dismissal to the caller.
 */
import { useRef } from "react";
import { I18nManager, ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { creditText, nextLevelMessage } from "../levels/levelMessages";
import { levelName } from "../levels/levelName";
import { shareStanding } from "../levels/shareStanding";
import type { LevelFields } from "../PredictionData";
import { colours } from "../shell/colours";
import { GameHtml } from "../shell/GameHtml";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";

/**
 * The level fields are picked from the type of the prediction data, so a renamed field there fails
 * to compile here. All props but the navigator and onClose travel on together as the standing.
 */
export interface ZURLevelUpScreenProps
  extends ScreenProps,
    Pick<LevelFields, "level" | "nextLevel" | "badgesToNextLevel" | "goatLevel"> {
  /**
   * Used along with the credit, both in the text on the sheet and in what is shared.
   */
  currency?: string;
  totalCredit?: number;
  totalTrophies?: number;
  /**
   * Handed to the overlay as its onDismiss. Nothing in this component calls it directly, so a new
   * way out has to go through the overlay as well.
   */
  onClose: () => void;
}

/** Celebrates a level that the customer has reached. */
export function ZURLevelUpScreen({ navigator, onClose, ...standing }: ZURLevelUpScreenProps) {
  // The zeros apply to these local names alone. The standing keeps its gaps, and nextLevelMessage
  // gets it just as it came from the caller.
  const { level, totalCredit = 0, currency, totalTrophies = 0 } = standing;
  // Worked out once because the sheet's accessible label, its header and its title all need it.
  const name = levelName(level);
  // Lets the continue button close the sheet, since the overlay's own close button is hidden. The
  // handle is empty until the overlay has mounted, hence the optional call.
  const sheet = useRef<OverlayHandle>(null);
  // Passes the totals under the shorter names that shareStanding takes, with zero for a missing
  // one.
  const share = () => shareStanding({ level, currency, credit: totalCredit, trophies: totalTrophies });
  // The overlay leaves the scrolling to its content, so the celebration can move while the two
  // buttons beneath it stay in place. The trophy lies over the animation and lets touches through.
  // The credit badge is drawn only for an amount above zero, so a customer who has won nothing
  // isn't told of a credit of 0.
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      onDismiss={onClose}
      hideCloseButton
      accessibilityLabel={I18n.t("zur_level_up_title", { level: name })}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
            <View style={styles.levelBlock}>
              <platform.views.VectorAnimation
                source={ThemeManager.images.aFoodConfetti()}
                autoPlay
                loop
                style={styles.animation}
              />
              <View pointerEvents="none" style={styles.trophyPlace}>
                <Image source={ThemeManager.icons.zurTrophyBig()} style={styles.trophy} />
              </View>
              <ZURText accessibilityRole="header" style={styles.level}>
                {name}
              </ZURText>
            </View>
            <View style={styles.pill}>
              <GameHtml value={nextLevelMessage(standing)} style={styles.pillText} />
            </View>
            <ZURText weight="semibold" style={styles.title}>
              {I18n.t("zur_level_up_title", { level: name })}
            </ZURText>
            <ZURText style={styles.text}>{I18n.t("zur_level_up_text", { count: totalTrophies })}</ZURText>
            {amountOf(totalCredit) > 0 ? (
              <View style={styles.credit}>
                <ZURText weight="semibold" style={styles.creditText}>
                  {I18n.t("zur_level_up_credit", { credit: creditText({ credit: totalCredit, currency }) })}
                </ZURText>
              </View>
            ) : null}
          </ScrollView>
          <View style={styles.buttons}>
            <ZURButton
              title={I18n.t("zur_share")}
              onPress={share}
              renderAfter={() => <Image source={ThemeManager.icons.zurShare()} style={styles.icon} />}
              style={[styles.button, styles.outlined]}
              titleStyle={[styles.buttonText, styles.white]}
            />
            <ZURButton
              title={I18n.t("zur_continue")}
              onPress={() => sheet.current?.close(true)}
              style={[styles.button, styles.filled]}
              titleStyle={styles.buttonText}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * The sheet grows to 95 percent of the height at most. Past that the scroll area gives way, as it
 * may shrink, and the buttons keep their size. The trophy is centred in a place 216 high, so it
 * spans 44 to 172 from the top. The level's name is pulled up by 32 over the animation, to start
 * at 208, clear of the trophy.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: "95%",
    paddingHorizontal: 24,
    // An inset of 34 gives 46. A phone without one reports 0, which || replaces with 10, so the
    // buttons still keep 22 from the edge.
    paddingBottom: () => (ThemeManager.metrics.safeAreaBottomSpacing() || 10) + 12,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: colours.panel,
  },
  scroll: { flexShrink: 1 },
  content: { alignItems: "center" },
  levelBlock: { minHeight: 172, alignItems: "center" },
  animation: { width: 240, height: 240 },
  trophyPlace: {
    position: "absolute",
    top: 0,
    width: 240,
    height: 216,
    alignItems: "center",
    justifyContent: "center",
  },
  trophy: { width: 128, height: 128 },
  level: { marginTop: -32, fontSize: 28, fontWeight: "bold", color: "$whiteColor" },
  pill: {
    minHeight: 64,
    alignSelf: "stretch",
    justifyContent: "center",
    marginVertical: 16,
    paddingHorizontal: 24,
    borderRadius: 32,
    backgroundColor: "#2E3746",
  },
  pillText: {
    fontSize: 12,
    // Text that runs from right to left gets a fixed line height of 20. Elsewhere undefined leaves
    // the height to the font.
    lineHeight: () => (I18nManager.isRTL ? 20 : undefined),
    textAlign: "center",
    color: "$whiteColor",
  },
  title: { fontSize: 22, textAlign: "center", color: "$whiteColor" },
  text: { marginTop: 4, fontSize: 14, textAlign: "center", color: colours.quiet },
  credit: {
    marginTop: 16,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: colours.green,
  },
  creditText: { fontSize: 14, color: "$whiteColor" },
  buttons: { gap: 12, marginTop: 24 },
  button: { height: 52, justifyContent: "center", gap: 8, borderRadius: 26 },
  outlined: { borderWidth: 1, borderColor: "$whiteColor" },
  filled: { backgroundColor: "$zurYellow" },
  buttonText: { fontSize: 15, fontWeight: "bold" },
  white: { color: "$whiteColor" },
  icon: { width: 18, height: 18 },
});
