/*
 * Shows the restaurant's pictures in a slider as wide as the screen, with a dark gradient over its
 * upper half. The box and each picture get the same size, whose height comes from
 * `getPictureHeight`.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Slider } from "../../../../src/kit/Slider";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/**
 * Shared with the loading outline: both have to be equally high, or the content below would jump
 * when the pictures replace it.
 */
export function getPictureHeight(): number {
  const { widePictureHeight, productBoxImageAspectRatio } = ThemeManager.metrics;
  return widePictureHeight(productBoxImageAspectRatio());
}

/** Several turn their pages by themselves. */
export function RestaurantPictures({ images }: { images: readonly string[] }) {
  const hasMore = images.length > 1;
  const size = { width: ThemeManager.metrics.screenWidth(), height: getPictureHeight() };
  // The gradient runs from 70% black at the top to clear at half the height. Its wrapper lets
  // touches through, so that swipes still reach the slider beneath.
  return (
    <View style={[styles.pictures, size]}>
      <Slider
        infinite={hasMore}
        autoScroll={hasMore}
        isViewable
        pagerStyle={styles.dots}
        indicatorActiveColor={ThemeManager.colors.whiteColor()}
        views={images.map((image) => (
          <ImageCDN key={image} imageKey={image} type="foodOutletBanner" resizeMode="contain" style={size} />
        ))}
      />
      <View pointerEvents="none" style={fill}>
        <platform.views.Gradient
          colors={["rgba(0, 0, 0, 0.7)", "rgba(0, 0, 0, 0)"]}
          locations={[0, 0.5]}
          style={fill}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: { backgroundColor: "$foodLightGray" },
  dots: { position: "absolute", bottom: 8, start: 0, end: 0, justifyContent: "center" },
});
