/*
 * Draws a grey rounded block whose opacity follows a pulse shared by all blocks, so they fade in
 * step.
 */
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { usePulse } from "./usePulse";

/** One block of a page that is still loading. */
export function LoadingSkeleton({ componentStyle }: { componentStyle?: StyleProp<ViewStyle> }) {
  const opacity = usePulse();
  // The opacity stands last and so wins over one in componentStyle.
  return <Animated.View style={[styles.block, componentStyle, { opacity }]} />;
}

const styles = StyleSheet.create({ block: { backgroundColor: "$lightGrayColor", borderRadius: 8 } });
