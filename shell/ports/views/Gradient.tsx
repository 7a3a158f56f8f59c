/*
 * Turns start and end points, given as fractions of the box, into a CSS linear gradient behind the
 * children.
 */
import { View, type ViewStyle } from "react-native";
import type { GradientProps } from "../../../platform";

function gradientImage({ colors, locations, start, end }: GradientProps): string {
  const from = start ?? { x: 0.5, y: 0 };
  const to = end ?? { x: 0.5, y: 1 };
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  // CSS counts clockwise from upwards while y grows downwards, hence -dy: from top to bottom is
  // atan2(0, -1), or 180 degrees.
  const angle = (Math.atan2(dx, -dy) * 180) / Math.PI;
  // Along one side of the box the gradient may begin and end within it.
  const isStraight = dx === 0 || dy === 0;
  const length = isStraight ? Math.abs(dx + dy) : 1;
  // The part of the side before the gradient begins. From x 0.25 to 0.75 it is 0.25 with length
  // 0.5, so two colours stand at 25% and 75%.
  const before = !isStraight ? 0 : dx > 0 ? from.x : dx < 0 ? 1 - from.x : dy > 0 ? from.y : 1 - from.y;
  const stops = colors.map((color, index) => {
    // Colours without locations are spread evenly; the 1 avoids dividing by zero for a single
    // colour.
    const at = locations?.[index] ?? index / Math.max(1, colors.length - 1);
    return `${color} ${+((before + at * length) * 100).toFixed(2)}%`;
  });
  return `linear-gradient(${+angle.toFixed(2)}deg, ${stops.join(", ")})`;
}

export function Gradient(props: GradientProps) {
  const { style, children } = props;
  return <View style={[style, { backgroundImage: gradientImage(props) } as ViewStyle]}>{children}</View>;
}
