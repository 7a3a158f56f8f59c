/*
 * Draws the customer's progress towards the membership's next benefit as a white box in a gradient
 * frame. The box holds a marked-up message with its icon, a bar, or both. FoodVipProgressBar
 * decides which parts have enough data, and Bar turns the progress into flex shares.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodVipProgressData } from "../FoodVipProgressData";

interface FoodVipProgressBarProps {
  vipProgressBar: FoodVipProgressData;
  /** A picture's address. */
  vipIcon?: string;
}

/**
 * A function rather than a constant, so that the writing direction is read at each call. In
 * right-to-left layouts bold text also gets the Cairo font.
 */
export const vipProgressStyle = () => ({
  p: styles.text,
  highlight: styles.highlight,
  b: { fontWeight: "bold", ...(I18n.isRTL() && { fontFamily: "Cairo" }) } as const,
});

/**
 * Expects a progress above 0, which the caller ensures. The filled and the empty part share the
 * row by flex: 0.4 gives 0.4 and 0.6, with the thumb between them. From 1 on, the thumb and the
 * empty part go, and an animated tick that plays once replaces the grey one.
 */
function Bar({ progress }: { progress: number }) {
  // Read while rendering, since the platform has to be provided before its views can be used.
  const { VectorAnimation } = platform.views;
  // Values above 1 count as done as well, and the fill is capped at 1.
  const isDone = progress >= 1;
  return (
    <View style={styles.bar}>
      <View style={[styles.done, { flex: Math.min(progress, 1) }, isDone && styles.full]} />
      {isDone ? null : (
        <>
          <View style={styles.thumb} />
          <View style={[styles.left, { flex: 1 - progress }]} />
        </>
      )}
      <View style={styles.tickBox}>
        {isDone ? (
          <VectorAnimation
            source={ThemeManager.images.foodSuccessTick()}
            autoPlay
            loop={false}
            style={styles.successTick}
          />
        ) : (
          <Image source={ThemeManager.images.foodGreyTick()} resizeMode="contain" style={styles.tick} />
        )}
      </View>
    </View>
  );
}

export function FoodVipProgressBar({ vipProgressBar, vipIcon }: FoodVipProgressBarProps) {
  const { message, progress = 0 } = vipProgressBar;
  // A message needs its icon: without vipIcon the text is left out too.
  const hasMessage = Boolean(message && vipIcon);
  // With neither part to show, the coloured frame would stand there empty. A progress of 0 or
  // below draws no bar.
  if (!hasMessage && progress <= 0) return null;
  return (
    <View style={styles.frame}>
      <platform.views.Gradient
        colors={[ThemeManager.colors.foodZarnOneYellow(), ThemeManager.colors.foodZarnOnePink()]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.gradient}
      />
      <View style={styles.box}>
        {hasMessage ? (
          <View style={styles.message}>
            <Image source={{ uri: vipIcon }} resizeMode="contain" style={styles.icon} />
            <HtmlView value={message} stylesheet={vipProgressStyle()} style={styles.texts} />
          </View>
        ) : null}
        {progress > 0 ? <Bar progress={progress} /> : null}
      </View>
    </View>
  );
}

const rounded = 4;
/**
 * The thumb's margins of -2 let it overlap the bar on both sides, so that its round edge leaves no
 * gap. The success tick, at 52, is larger than its box of 20, which keeps the row's height the
 * same when the ticks change.
 */
const styles = StyleSheet.create({
  frame: { width: "100%", padding: 3, overflow: "hidden", borderTopStartRadius: 8, borderTopEndRadius: 8 },
  gradient: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
  box: {
    gap: 8,
    padding: 10,
    borderTopStartRadius: 8,
    borderTopEndRadius: 8,
    backgroundColor: "$whiteColor",
  },
  message: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 30, height: 17 },
  texts: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20, color: "$foodPaleBlack" },
  highlight: { ...ThemeManager.styles.semiboldTextStyle(), color: "$accentColor" },
  bar: { flexDirection: "row", alignItems: "center" },
  done: {
    height: 7,
    borderTopStartRadius: rounded,
    borderBottomStartRadius: rounded,
    backgroundColor: "$foodZarnOnePink",
  },
  full: { marginEnd: 6, borderRadius: rounded },
  thumb: {
    zIndex: 1,
    width: 11,
    height: 11,
    marginHorizontal: -2,
    borderRadius: 6,
    backgroundColor: "$foodZarnOnePink",
  },
  left: {
    height: 7,
    marginEnd: 6,
    borderTopEndRadius: rounded,
    borderBottomEndRadius: rounded,
    backgroundColor: "$foodGreyProgress",
  },
  tickBox: { width: 20, height: 20, alignItems: "center", justifyContent: "center" },
  tick: { width: 20, height: 20 },
  successTick: { width: 52, height: 52 },
});
