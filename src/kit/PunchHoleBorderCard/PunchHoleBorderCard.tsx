/*
 * Draws a white card that looks perforated, though nothing is cut out: the holes are circles in
 * the page's colour laid over its edges. One hole style, sized from the screen's width, serves the
 * rows above and below and the two notches at the ends of the dashed line. The caller's two parts
 * are drawn on either side of that line.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface PunchHoleBorderCardProps {
  /** The colour of the page, which shows through the holes. */
  bgColor?: string;
  /** Draw the two parts. They are called anew with each drawing, and hold no state. */
  CardUpperComponent?: () => ReactNode;
  CardLowerComponent?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  cardSeparatorStyle?: StyleProp<ViewStyle>;
}

const HOLES = 17;
/**
 * Built once for the module; the positions never change, so the index can serve as the key.
 */
const holes = Array.from({ length: HOLES }, (_, index) => index);

/** A voucher: perforated above and below, with a line to tear along. */
export function PunchHoleBorderCard(props: PunchHoleBorderCardProps) {
  const { bgColor, CardUpperComponent, CardLowerComponent } = props;
  // On a screen 412 wide this is 340 / 17 = 20, which makes circles with a radius of 10 and
  // notches shifted out by 15, leaving 5 of each inside the line's ends.
  const size = (ThemeManager.metrics.screenWidth() - 72) / HOLES;
  // Without bgColor the holes are grey, and the outer view gets no background from here, so the
  // holes may stand out from the page.
  const hole = { width: size, height: size, borderRadius: size / 2, backgroundColor: bgColor ?? "#E3E4E8" };
  const edge = (place: ViewStyle) => (
    <View style={[styles.edge, place]}>
      {holes.map((index) => (
        <View key={index} style={hole} />
      ))}
    </View>
  );
  return (
    <View style={[props.style, bgColor ? { backgroundColor: bgColor } : null]}>
      <View style={[styles.card, props.contentContainerStyle]}>
        {edge(styles.upper)}
        {CardUpperComponent?.()}
        <View style={[styles.separator, props.cardSeparatorStyle]}>
          <View style={[styles.notch, hole, { start: -0.75 * size }]} />
          <View style={[styles.notch, hole, { end: -0.75 * size }]} />
        </View>
        {CardLowerComponent?.()}
        {edge(styles.lower)}
      </View>
    </View>
  );
}

/**
 * The rows of holes reach 12 beyond the card, which its vertical margin of 14 has room for. A
 * smaller margin would let them run over whatever is next to it.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginVertical: 14,
    borderWidth: 1,
    borderColor: "$instantProductBoxBorderGray",
    backgroundColor: "$whiteColor",
  },
  edge: {
    position: "absolute",
    start: 0,
    end: 0,
    flexDirection: "row",
    justifyContent: "space-evenly",
  },
  upper: { top: -12 },
  lower: { bottom: -12 },
  separator: {
    height: 0,
    marginVertical: 8,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: "$zarnGrey4",
  },
  notch: { position: "absolute", top: -9 },
});
