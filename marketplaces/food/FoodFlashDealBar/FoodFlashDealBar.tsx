/*
 * Draws a strip with a deal's title and a countdown, and removes itself when the deal ends.
 * `useIsOver` turns the end time into a flag, by a timeout and by a look at the clock whenever the
 * app becomes active. While the flag is false the bar is drawn, with the theme's colours wherever
 * the caller gives none.
 */
import { useEffect, useState } from "react";
import { AppState, I18nManager, type StyleProp, type ViewStyle } from "react-native";
import { HtmlView } from "../../../src/kit/HtmlView";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { longestTimer } from "../../../src/utils/longestTimer";
import { FoodTimeLeft } from "../FoodTimeLeft";

export interface FoodFlashDealBarProps {
  /** HTML, with a `highlight`. */
  title?: string;
  /** ISO 8601. */
  endsAt: string;
  onPress?: () => void;
  /** Reaches over the margins of its parent. */
  fullBleed?: boolean;
  style?: StyleProp<ViewStyle>;
  titleColor?: string;
  highlightColor?: string;
  bgColor?: string;
  timerColor?: string;
  timerBgColor?: string;
}

/** Also when the end passes while the app is away and its timers stand still. */
function useIsOver(endsAt: string): boolean {
  // A text that is no date parses to NaN. Comparisons with NaN are false, so the flag then stays
  // false.
  const end = Date.parse(endsAt);
  // Worked out in the first render, so a deal that is already over doesn't flash up before the
  // effect runs.
  const [isOver, setOver] = useState(() => end < Date.now());
  useEffect(() => {
    const check = () => {
      if (end <= Date.now()) setOver(true);
    };
    // `check` compares with the clock again and doesn't take the timer's word that the end has
    // come. An end equal to now gives a wait of 0.
    const timer = setTimeout(check, Math.min(end - Date.now(), longestTimer));
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") check();
    });
    // Runs on unmount and when the end changes, so no timer or listener for an old end is left
    // behind.
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [end]);
  return isOver;
}

/** A deal and how long it lasts. It leaves when its time is up. */
export function FoodFlashDealBar(props: FoodFlashDealBarProps) {
  const { title, endsAt, onPress, fullBleed, style, titleColor, highlightColor, bgColor } = props;
  // This return has to stay below the hook and above no other, as hooks must run in the same order
  // in each render.
  if (useIsOver(endsAt)) return null;
  const { colors } = ThemeManager;
  // Applies to the title's `highlight` element. `||` lets an empty colour fall back to the theme
  // too.
  const highlight = { fontWeight: "bold", color: highlightColor || colors.yellowColor() } as const;
  // Without `onPress` the bar is disabled and has no button role, so screen readers don't offer it
  // as one.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole={onPress ? "button" : "none"}
      disabled={!onPress}
      onPress={onPress}
      style={[
        styles.bar,
        { backgroundColor: bgColor || colors.foodBlueColor() },
        fullBleed && styles.fullBleed,
        style,
      ]}
    >
      <HtmlView
        value={title}
        stylesheet={{ p: [styles.title, { color: titleColor || colors.whiteColor() }], highlight }}
        style={styles.text}
      />
      <FoodTimeLeft endsAt={endsAt} color={props.timerColor} bgColor={props.timerBgColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 9,
  },
  fullBleed: { marginHorizontal: "-1 * $edgeSpacing" },
  text: { flex: 1 },
  title: { fontSize: "$appFontCallout", fontWeight: () => (I18nManager.isRTL ? "600" : "500") },
});
