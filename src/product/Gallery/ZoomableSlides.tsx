import { View } from "react-native";
import { platform } from "../../../platform";
import { getImageUrl } from "../../device/getImageUrl";
import { I18n } from "../../i18n/I18n";
import { Slider } from "../../kit/Slider";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { presentTexts } from "../../utils/presentTexts";

/** The pictures of a product in a sheet, one at a time. Two fingers bring them closer. */
export function ZoomableSlides({ imageKeys }: { imageKeys: readonly string[] | undefined }) {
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
            style={styles.picture}
          />
        </View>
      ))}
    />
  );
}

/** On small phones there is still room beside it for what lies over the sheet's corners. */
const size = () => Math.min(240, ThemeManager.metrics.screenWidth() - 112);

const styles = StyleSheet.create({
  slide: { width: "$screenWidth", alignItems: "center" },
  picture: { width: size, height: size, overflow: "hidden", borderRadius: 16 },
});
