import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { getImageUrl } from "../../device/getImageUrl";
import { I18n } from "../../i18n/I18n";
import { Slider } from "../../kit/Slider";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { presentTexts } from "../../utils/presentTexts";

interface Props {
  imageKeys: readonly string[] | undefined;
  pictureStyle?: StyleProp<ViewStyle>;
}

/** The pictures of a product in a sheet, one at a time. Two fingers bring them closer. */
export function ZoomableSlides({ imageKeys, pictureStyle }: Props) {
  const { ZoomableImage } = platform.views;
  const keys = presentTexts(imageKeys);
  return (
    <Slider
      itemWidth={ThemeManager.metrics.screenWidth()}
      shouldShowPageIndicator={keys.length > 1}
      views={keys.map((key, index) => (
        <View key={key} style={styles.slide}>
          <ZoomableImage
            source={{ uri: getImageUrl("pdp", { key }) }}
            minimumZoom={1}
            maximumZoom={3}
            accessibilityLabel={I18n.t("gallery_picture", { number: index + 1, count: keys.length })}
            style={[styles.picture, pictureStyle]}
          />
        </View>
      ))}
    />
  );
}

const styles = StyleSheet.create({
  slide: { width: "$screenWidth", alignItems: "center" },
  picture: { width: 240, height: 240, overflow: "hidden", borderRadius: 16 },
});
