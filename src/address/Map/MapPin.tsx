/*
 * Draws an icon in the middle of a round, shadowed disc whose measures all follow from one size.
 */
import { View } from "react-native";
import { Image, type ImageSource } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** A picture on a white disc, for who and what stands on a map. */
export function MapPin({ icon, size = 44 }: { icon: ImageSource; size?: number }) {
  // Leaves a white rim around the icon. The default 44 gives 25.52, rounded to 26, so about 9
  // remain on each side.
  const iconSize = Math.round(size * 0.58);
  return (
    <View style={[styles.pin, { width: size, height: size, borderRadius: size / 2 }]}>
      <Image source={icon} style={{ width: iconSize, height: iconSize }} />
    </View>
  );
}

const styles = StyleSheet.create({
  pin: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.3),
  },
});
