/*
 * Draws a square of 12 turned by 45 degrees, in the card's colour so that both look like one
 * shape. It lies mostly over the card's edge, and only its outer corner stands out.
 */
import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";

/** The corner of a tooltip card that points at what is explained. */
export function TooltipArrow({
  position,
}: {
  position: "topLeft" | "topRight" | "bottomRight" | "bottomLeft";
}) {
  return <View style={[styles.arrow, styles[position]]} />;
}

const styles = StyleSheet.create({
  arrow: {
    position: "absolute",
    width: 12,
    height: 12,
    backgroundColor: "$charcoalGreyColor",
    transform: [{ rotate: "45deg" }],
  },
  topLeft: { top: -5, left: 12 },
  topRight: { top: -5, right: 12 },
  bottomRight: { bottom: -5, right: 12 },
  bottomLeft: { bottom: -5, left: 12 },
});
