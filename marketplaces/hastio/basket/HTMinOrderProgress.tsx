import { View } from "react-native";
import { Image } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { findIcon } from "../theme/Icons";
import { HTColors } from "../theme/tokens";

interface HTMinOrderProgressProps {
  /** A full bar; none is an empty one. */
  max?: number;
  value?: number;
  color?: keyof typeof HTColors;
  icon?: string;
  /** The icon waits at the end instead of moving with the bar. */
  isVIP?: boolean;
}

/** How far a basket is from an amount that it has to reach. */
export const HTMinOrderProgress = (props: HTMinOrderProgressProps) => {
  const { max = 0, value = 0, color = "primary", icon = "driver", isVIP } = props;
  const percent = max > 0 ? (value / max) * 100 : 0;
  return (
    <View style={styles.room} aria-hidden>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percent}%`, backgroundColor: HTColors[color] }]} />
        <View style={[styles.thumb, isVIP ? styles.goal : { start: `${percent}%` }]}>
          <Image source={findIcon(icon)} style={styles.icon} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flex: 1, padding: 10 },
  track: { height: 5, borderRadius: 5, backgroundColor: HTColors.white },
  fill: { height: 5, maxWidth: "100%", borderRadius: 5 },
  thumb: { position: "absolute", top: -8 },
  goal: { end: 0 },
  icon: { width: 20, height: 20 },
});
