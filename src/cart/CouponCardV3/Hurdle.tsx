/*
 * Draws one hurdle as a row, with a tick once it is taken, or a lock and a progress bar until
 * then.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { ProgressBar } from "../../kit/ProgressBar";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import type { TrayCoupon } from "../CartData";
import { styles } from "./styles";

/** Something to do before a coupon can be used, and how far that has come. */
export function Hurdle({ title, ...hurdle }: NonNullable<TrayCoupon["hurdles"]>[number]) {
  // Unknown progress counts as none, which gives a lock and an empty bar.
  const completionPct = hurdle.completionPct ?? 0;
  // At 40 the bar is drawn, at 99.5 still so; from 100 on the tick replaces both lock and bar.
  const isTaken = completionPct >= 100;
  const { checkCircle, locked } = ThemeManager.icons;
  return (
    <View style={styles.row}>
      <Image source={isTaken ? checkCircle() : locked()} style={styles.hurdleIcon} />
      <View style={styles.texts}>
        <Text style={styles.hurdleText}>{title}</Text>
        {isTaken ? null : (
          <ProgressBar
            value={completionPct}
            barHeight={4}
            showText="none"
            color={ThemeManager.colors.greenColor()}
            backgroundColor={ThemeManager.colors.zarnGrey3()}
          />
        )}
      </View>
    </View>
  );
}
