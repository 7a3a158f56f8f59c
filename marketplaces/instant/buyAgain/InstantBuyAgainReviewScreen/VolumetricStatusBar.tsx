/*
 * Shows the load as a bar whose middle is the limit, so that a cart beyond it still has room to
 * grow visibly. The fill comes from fillOf as 0 to 100 per cent of the width, and marks are laid
 * over the track at fixed places. The flags come from the caller and only choose the colours and
 * whether the mark for a big order is there.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Gradient } from "../../../../src/kit/Gradient";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { Volumetrics } from "../BuyAgainPage";
import { fillOf } from "../capacity";

interface Props {
  load: Volumetrics;
  /** The most that a rider takes: it stands in the middle of the bar. */
  limit?: Volumetrics;
  isBulky: boolean;
  isTooMuch: boolean;
}

/**
 * The box is 25% wide and centres its content, so it starts half of that before the mark: for 50
 * it starts at 37.5% and its middle is at 50%.
 */
const Tick = ({ at, text }: { at: 25 | 50; text: string }) => (
  <View style={[styles.place, { start: `${at - 12.5}%` }]}>
    <View style={styles.tick} />
    <Text style={styles.label}>{I18n.t(text)}</Text>
  </View>
);

/** How much of what one rider can carry the cart takes up. */
export function VolumetricStatusBar({ load, limit, isBulky, isTooMuch }: Props) {
  // The fuller of volume and weight decides. With limits of 10, a volume of 5 and a weight of 15
  // give 75, announced as 150 because 100 stands for the limit there. Without a limit the bar is
  // empty.
  const fill = fillOf(load, limit);
  const [from, to] = isTooMuch ? ["#E87442", "#E84442"] : ["#60D12F", "#38AE04"];
  return (
    <View style={styles.bar}>
      <View
        role="progressbar"
        aria-label={I18n.t("instant_maximum_bike_capacity")}
        aria-valuenow={fill * 2}
        aria-valuemin={0}
        aria-valuemax={200}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${fill}%` }]}>
          <Gradient from={from as string} to={to as string} />
        </View>
      </View>
      {isBulky ? <Tick at={25} text="instant_bulky_cart_threshold" /> : null}
      <Tick at={50} text="instant_maximum_bike_capacity" />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 64, marginTop: 12, marginHorizontal: "$edgeSpacing" },
  track: { height: 6, overflow: "hidden", borderRadius: 3, backgroundColor: "$instantLightGrayColor" },
  fill: { height: "100%", overflow: "hidden", borderRadius: 3 },
  place: { position: "absolute", top: -3, width: "25%", alignItems: "center", gap: 4 },
  tick: { width: 2, height: 12, borderRadius: 1, backgroundColor: "$instantCTAColor" },
  label: { fontSize: 11, lineHeight: 14, textAlign: "center", color: "$steelColor" },
});
