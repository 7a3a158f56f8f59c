/*
 * Draws a vertical stepper for one team's goals: plus on top, the number in the middle, minus
 * below, all over a gradient. It holds no score of its own. A press only calls the parent's
 * callback, and a new number shows once the parent passes it back as a prop. Both controls go dead
 * when the stepper is disabled; minus also does so at zero, while plus has no upper limit here.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { colours } from "../shell/colours";
import { lightPress } from "../shell/haptics";
import { ZURText } from "../shell/ZURText";

interface Props {
  /**
   * Left undefined it shows as a dash, whereas 0 shows as a number.
   */
  score?: number;
  /** Whose goals they are, for screen readers. */
  team?: string;
  isDisabled?: boolean;
  /**
   * Neither callback carries a number, so the parent works out the next score, its upper limit
   * included.
   */
  onPlusPress: () => void;
  onMinusPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Sets one side's goals. */
export function ZURScoreButton({ score, team = "", isDisabled, onPlusPress, onMinusPress, style }: Props) {
  const { icons } = ThemeManager;
  // An unset score doesn't count as the lowest: minus stays pressable while the dash shows, and
  // the parent has to cope with that press. A score of 0 gives true, 1 gives false.
  const isLowest = typeof score === "number" && score <= 0;
  // One value drives the haptics, the press and the dimmed icon of minus, so that the three can't
  // disagree.
  const hasNoLess = Boolean(isDisabled || isLowest);
  return (
    <View style={[styles.stepper, style]}>
      <platform.views.Gradient
        colors={["#404553", "#343B49"]}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={styles.ground}
      />
      <HapticsView hapticsStyle={lightPress()} disabled={isDisabled}>
        <Touchable
          accessibilityLabel={I18n.t("zur_goal_more", { team })}
          disabled={isDisabled}
          onPress={onPlusPress}
          style={[styles.control, styles.plus]}
        >
          <Image source={icons.zurPlus()} style={styles.icon} />
        </Touchable>
      </HapticsView>
      <ZURText weight="semibold" accessibilityLiveRegion="polite" style={styles.score}>
        {score || score === 0 ? score : "-"}
      </ZURText>
      <HapticsView hapticsStyle={lightPress()} disabled={hasNoLess}>
        <Touchable
          accessibilityLabel={I18n.t("zur_goal_fewer", { team })}
          disabled={hasNoLess}
          onPress={onMinusPress}
          style={[styles.control, styles.minus]}
        >
          <Image source={icons.zurMinus()} style={[styles.icon, hasNoLess && styles.dimmed]} />
        </Touchable>
      </HapticsView>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: {
    width: 40,
    height: 96,
    alignItems: "center",
    justifyContent: "space-between",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: colours.disc,
    borderRadius: 20,
  },
  ground: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
  control: {
    width: 40,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderColor: colours.disc,
    opacity: 0.8,
  },
  plus: { borderBottomWidth: 1 },
  minus: { borderTopWidth: 1 },
  icon: { width: 16, height: 16 },
  dimmed: { opacity: 0.6 },
  score: { fontSize: 18, lineHeight: 24, textAlign: "center", color: "$whiteColor" },
});
