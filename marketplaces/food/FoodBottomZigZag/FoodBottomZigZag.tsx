/*
 * Draws a row of teeth as wide as the screen, as one closed SVG path.
 */
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ThemeManager } from "../../../src/theme/ThemeManager";

const TOOTH = { width: 12, height: 6 };

/** The torn edge of a coupon. */
export function FoodBottomZigZag({ color, bgColor }: { color?: string; bgColor?: string }) {
  const width = ThemeManager.metrics.screenWidth();
  // Rounded up so that no gap stays at the right: a width of 375 gives 32 teeth, 384 wide, and the
  // view clips the rest.
  const teeth = Math.ceil(width / TOOTH.width);
  const tooth = `l${TOOTH.width / 2} ${TOOTH.height}l${TOOTH.width / 2} ${-TOOTH.height}`;
  return (
    <View style={{ height: TOOTH.height, backgroundColor: bgColor, overflow: "hidden" }}>
      <Svg width={teeth * TOOTH.width} height={TOOTH.height}>
        <Path d={`M0 0${tooth.repeat(teeth)}z`} fill={color || ThemeManager.colors.whiteColor()} />
      </Svg>
    </View>
  );
}
