/*
 * Draws a dish's picture over the width of the screen with a dark shade on its top. The gradient
 * comes after the picture, so it lies over it, and fades from 70 percent black at the upper edge
 * to nothing at 30 percent of the height.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** A dish from edge to edge, shaded where the buttons and the phone's clock lie over it. */
export function ItemPicture({ imageKey }: { imageKey: string }) {
  const { Gradient } = platform.views;
  return (
    <View style={styles.frame}>
      <ImageCDN imageKey={imageKey} type="foodMenuItemBig" resizeMode="cover" style={styles.picture} />
      <Gradient
        colors={["rgba(0, 0, 0, 0.7)", "rgba(0, 0, 0, 0)"]}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={styles.shade}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: "$screenWidth",
    // The picture's 100% and the shade's 30% are taken from this height, so without it they have
    // nothing to measure by.
    height: () => ThemeManager.metrics.widePictureHeight(0.75),
    backgroundColor: "$foodLightGray",
  },
  picture: { width: "100%", height: "100%" },
  shade: { position: "absolute", top: 0, start: 0, end: 0, height: "30%" },
});
