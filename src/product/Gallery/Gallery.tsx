/*
 * Shows the product's pictures in a slider as wide as the screen, and opens the full-screen
 * gallery on a press. The two stay in step through the slider's ref: the current slide is read
 * from it when the modal opens, and the modal calls back with an index that moves it.
 */
import { memo, useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ImageCDN } from "../../kit/ImageCDN";
import { Slider } from "../../kit/Slider";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ProductData } from "../ProductDetailData";
import { indicatorColors, styles } from "./styles";

interface Props {
  product: ProductData;
  navigator: ScreenNavigator;
}

/** The product's pictures; a press shows them on the whole screen. */
export const Gallery = memo(function Gallery({ product, navigator }: Props) {
  const slider = useRef<Slider>(null);
  // The image keys also serve as React's keys for the slides, so they must not repeat.
  const { image_keys: images, product_title } = product;

  // Goes to the modal, which calls it on disappearing, so the slider beneath then stands on the
  // picture seen last. If the slider is gone by that time, nothing happens.
  const sliderUpdateImageCallback = (index: number) => slider.current?.setCurrentSliderView(index);
  // The slide is read from the ref at the moment of the press and not taken from the pressed
  // picture. Without a slider the gallery opens on the first picture, index 0.
  const showImageGallery = () =>
    void navigator.showModal({
      screen: "zarn.ImageGalleryScreen",
      passProps: {
        images,
        currentSelected: slider.current?.getCurrentSlideView() ?? 0,
        sliderUpdateImageCallback,
      },
    });

  return (
    <View style={styles.gallery}>
      <Slider
        ref={slider}
        views={images.map((key, index) => (
          <Touchable
            key={key}
            accessibilityLabel={I18n.t("product_picture", { number: index + 1, count: images.length })}
            activeOpacity={1}
            onPress={showImageGallery}
            style={styles.slide}
          >
            <View style={styles.frame}>
              <ImageCDN
                imageKey={key}
                type="pdp"
                resizeMode="contain"
                accessibilityLabel={product_title}
                style={styles.picture}
              />
            </View>
          </Touchable>
        ))}
        itemWidth={ThemeManager.metrics.screenWidth()}
        shouldShowPageIndicator
        indicatorStyle={styles.dot}
        activeIndicatorStyle={styles.activeDot}
        pagerStyle={styles.dots}
        {...indicatorColors()}
      />
    </View>
  );
});
