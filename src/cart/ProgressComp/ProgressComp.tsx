/*
 * Draws a small progress ring around a lock. Two circles with the same measures lie on each other:
 * a full grey one, and a coloured one whose dash is as long as the progress. The constants below
 * fix the geometry, so a new size or thickness carries through to both.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { Image } from "../../kit/Image";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface ProgressCompProps {
  /** From 0 to 100. */
  progress?: number;
  style?: StyleProp<ViewStyle>;
}

const size = 28;
const thickness = 2;
/**
 * Half of a stroke falls outside its circle's line. A radius of 13 plus half of the thickness, 1,
 * ends exactly at the edge of the 28 wide drawing, so nothing is cut off.
 */
const radius = (size - thickness) / 2;
/**
 * The circumference, about 81.7. A progress of 25 draws a dash of about 20.4, and the gap after it
 * is a whole circumference long, so that no second dash begins.
 */
const length = 2 * Math.PI * radius;

/** A lock in a ring that closes as its gift comes nearer. */
export function ProgressComp({ progress = 0, style }: ProgressCompProps) {
  const { colors, icons } = ThemeManager;
  // The limits keep the dash between nothing and the full circle: 150 draws the same ring as 100,
  // and -5 the same as 0.
  const share = Math.min(100, Math.max(0, progress)) / 100;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: "none", strokeWidth: thickness };
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`${progress}%`}
      aria-valuenow={progress}
      style={[styles.ring, style]}
    >
      {/* It begins at the top. */}
      <Svg width={size} height={size} style={styles.turned}>
        <Circle {...circle} stroke={colors.grayColor()} />
        <Circle
          {...circle}
          stroke={Marketplace.isDaily() ? colors.greenColor() : colors.yellowColor()}
          strokeDasharray={[share * length, length]}
        />
      </Svg>
      <Image source={icons.cartFreebiesLock()} style={styles.lock} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: size, height: size, alignItems: "center", justifyContent: "center" },
  turned: { position: "absolute", transform: [{ rotate: "-90deg" }] },
  lock: { width: 12, height: 12 },
});
