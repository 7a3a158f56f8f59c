/*
 * Draws a one-row strip that shows the delivery message beside a small vector animation. Siblings
 * are painted in order, so the map picture lies lowest, the yellow gradient tints it, and the
 * message and animation come out on top. The animation starts by itself and plays once.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { Gradient } from "../../kit/Gradient";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** An express delivery, on its way over the map. */
export const ExpressBanner = ({ message }: { message: string }) => (
  <View style={styles.banner}>
    <Image source={ThemeManager.icons.checkoutDartexMap()} resizeMode="cover" style={fill} />
    <Gradient from="#F3E00A" to="#F3E00A88" locations={[0.4, 1]} />
    <HtmlView value={message} style={styles.message} />
    <platform.views.VectorAnimation
      source={ThemeManager.icons.checkoutDartexAnimation()}
      autoPlay
      loop={false}
      style={styles.ride}
    />
  </View>
);

/**
 * Without the clipping, the map and the gradient would stick out past the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: "hidden",
  },
  message: { flex: 1 },
  ride: { width: 64, height: 40 },
});
