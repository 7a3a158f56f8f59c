/*
 * Shows a nudge card with a text, a button and a gift animation that plays a set number of times
 * and then rests. Refs hold the player and the plays left, so the counting causes no render. The
 * finish callback starts the next run, and a return to the app starts the whole series afresh. The
 * impression is tracked once per mount.
 */
import { useEffect, useRef } from "react";
import { AppState, View } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../../platform";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Button } from "../../../../src/kit/Button";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { cardStyles } from "./cardStyles";
import { unscaled } from "./unscaled";

interface Props {
  /** With mark-up. */
  text: string;
  btnText?: string;
  onPress: () => void;
}

const plays = 9;

/** What the membership would bring, beside a present that jumps for a while. */
export function VipNudge({ text, btnText, onPress }: Props) {
  const player = useRef<VectorAnimationHandle>(null);
  const left = useRef(plays);
  useEffect(() => AnalyticsZAT.track("tracking_vip_nudge_impression"), []);
  useEffect(() => {
    let previous: string = AppState.currentState;
    const subscription = AppState.addEventListener("change", (state) => {
      // Only a change into active counts, whether from background or from inactive. The event
      // carries the new state alone, so the previous one is remembered by hand.
      if (state === "active" && previous !== "active") {
        left.current = plays;
        player.current?.reset();
        player.current?.play();
      }
      previous = state;
    });
    // Without this the listener would outlive the card.
    return () => subscription.remove();
  }, []);

  // autoPlay makes the first run, with left at 9. The first eight finishes find 9 down to 2 and
  // start another run; the ninth finds 1 and stops, which makes 9 runs in all. Looping must stay
  // off, as the count relies on each run reporting its end.
  const playAgain = () => {
    if (left.current > 1) {
      player.current?.reset();
      player.current?.play();
    }
    left.current -= 1;
  };
  const { VectorAnimation } = platform.views;
  return (
    <View style={[cardStyles.card, styles.nudge]}>
      <View style={cardStyles.row}>
        <VectorAnimation
          ref={player}
          source={ThemeManager.icons.foodGiftJumpingAnimation()}
          autoPlay
          loop={false}
          onAnimationFinish={playAgain}
          style={styles.gift}
        />
        <HtmlView
          value={text}
          stylesheet={{ p: styles.text }}
          nodeComponentProps={unscaled}
          style={cardStyles.texts}
        />
      </View>
      <Button title={btnText} onPress={onPress} style={styles.button} textStyle={styles.buttonText} />
    </View>
  );
}

const styles = StyleSheet.create({
  nudge: { gap: 10, borderColor: "$foodMustardYellow", backgroundColor: "$foodFloralWhite" },
  gift: { width: 44, height: 44 },
  text: { fontSize: "$increasedBaseFont", lineHeight: 20, color: "$foodChineseBlack" },
  button: {
    minHeight: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "$foodMustardYellow",
  },
  buttonText: { fontSize: "$increasedBaseFont", fontWeight: "bold", color: "$foodChineseBlack" },
});
