import { useId } from "react";
import { View } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { I18n } from "../../i18n/I18n";
import { fill } from "../../theme/fill";

interface Shade {
  color: string;
  opacity?: number;
}

export interface GradientProps {
  from: Shade;
  to: Shade;
}

/** Fills its parent with one shade at the start and another at the end. */
export function Gradient({ from, to }: GradientProps) {
  const id = useId();
  const [start, end] = I18n.isRTL() ? ["1", "0"] : ["0", "1"];
  return (
    <View style={fill} aria-hidden>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1={start} x2={end} y1="0" y2="0">
            <Stop offset="0" stopColor={from.color} stopOpacity={from.opacity} />
            <Stop offset="1" stopColor={to.color} stopOpacity={to.opacity} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
