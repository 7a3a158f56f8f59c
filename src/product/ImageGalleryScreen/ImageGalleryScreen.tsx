/*
 * Shows pictures on the whole screen in a zoomable slider, with a counter above and a strip of
 * thumbnails below. activeImage is what these parts share, and it follows the slider: pressing a
 * thumbnail moves the slider through its ref, and the slider's report of the visible slide then
 * updates the counter and the marked thumbnail. The screen sets the slider when it appears and
 * reports the last picture when it disappears.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { getImageUrl, type ImageType } from "../../device/getImageUrl";
import { I18n } from "../../i18n/I18n";
import { HorizontalScrollView } from "../../kit/HorizontalScrollView";
import { Image } from "../../kit/Image";
import { ScreenView } from "../../kit/ScreenView";
import { Slider } from "../../kit/Slider";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";
import { useSwipeDown } from "./useSwipeDown";

export interface ImageGalleryScreenProps extends ScreenProps {
  /** Keys of the image service; addresses where `type` is empty. */
  images: readonly string[];
  /** The picture to open on. */
  currentSelected?: number;
  /**
   * An empty string means that images are used as addresses. Leaving the prop out is different: it
   * then defaults to "pdp" and images are taken as keys.
   */
  type?: ImageType | "";
  /** Told the picture that was seen last. */
  sliderUpdateImageCallback?: (index: number) => void;
}

/** Pictures on the whole screen, to look at closely. */
export function ImageGalleryScreen(props: ImageGalleryScreenProps) {
  const { navigator, images, currentSelected = 0, type = "pdp", sliderUpdateImageCallback } = props;
  const slider = useRef<Slider>(null);
  // The prop sets the first value alone; a later change of it does not move the gallery.
  const [activeImage, setActiveImage] = useState(currentSelected);
  // onZoom is split off because it belongs to the pictures, while the rest of the result is spread
  // on the view around the slider.
  const { onZoom, ...swipe } = useSwipeDown(() => void navigator.dismissModal());
  // Does not set activeImage itself; that follows when the slider reports its new slide.
  const onSelectImage = (index: number) => slider.current?.setCurrentSliderView(index);

  // An effect event sees the newest activeImage without being a dependency of the effect below. As
  // a dependency, activeImage would renew both subscriptions at each slide.
  const open = useEffectEvent(() => onSelectImage(activeImage));
  const leave = useEffectEvent(() => sliderUpdateImageCallback?.(activeImage));
  useEffect(() => {
    // The slider is moved on appearing, when its ref can be filled, and not during the render.
    // Should the screen appear again, it goes to the picture seen last and not to currentSelected.
    const subscriptions = [navigator.onAppear(() => open()), navigator.onDisappear(() => leave())];
    // Runs when the screen unmounts or the navigator changes, so no old listener goes on calling.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator]);

  // Keeps the order and length of images, so one index means the same picture in the slider, in
  // the strip and in the callback.
  const addresses = images.map((image) => (type ? getImageUrl(type, { key: image }) : image));
  const count = images.length;
  const { ZoomableImage } = platform.views;
  // Indexes count from 0 and the texts from 1: index 2 of 5 pictures reads as 3 of 5. Slides and
  // thumbnails are keyed by position, so the same picture may occur twice.
  return (
    <ScreenView>
      <Text allowFontScaling accessibilityLiveRegion="polite" style={styles.counter}>
        {activeImage + 1} {I18n.t("product_gallery_of")} {count}
      </Text>
      <View {...swipe} style={styles.pager}>
        <Slider
          ref={slider}
          shouldShowPageIndicator={false}
          onVisibleSlideChange={setActiveImage}
          views={addresses.map((uri, index) => (
            <ZoomableImage
              key={index}
              source={{ uri }}
              minimumZoom={0.5}
              maximumZoom={3}
              onZoom={onZoom}
              accessibilityLabel={I18n.t("gallery_picture", { number: index + 1, count })}
              style={styles.photo}
            />
          ))}
        />
      </View>
      <HorizontalScrollView
        accessibilityRole="radiogroup"
        data={addresses}
        extraData={activeImage}
        keyExtractor={(_uri, index) => String(index)}
        selectedIndex={activeImage}
        style={styles.strip}
        contentContainerStyle={styles.thumbnails}
        renderItem={({ item, index }) => (
          <Touchable
            accessibilityLabel={I18n.t("gallery_picture", { number: index + 1, count })}
            accessibilityRole="radio"
            accessibilityState={{ checked: index === activeImage }}
            onPress={() => onSelectImage(index)}
            style={[
              styles.thumbnail,
              index === activeImage && { borderColor: ThemeManager.colors.accentColor() },
            ]}
          >
            <Image source={item} resizeMode="contain" style={styles.small} />
          </Touchable>
        )}
      />
    </ScreenView>
  );
}
