/*
 * Draws a review's photos as square tiles that wrap onto further rows, and opens the gallery at
 * the pressed one. The tiles and the gallery use the same filtered list, so a tile's index is also
 * its place in the gallery.
 */
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { Touchable } from "../kit/Touchable";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { present } from "../utils/present";

interface Props {
  /** Their addresses. */
  photos?: readonly string[];
  /**
   * Width and height of each tile.
   */
  size: number;
  /**
   * Without it the photos are still drawn, but a press does nothing.
   */
  navigator?: ScreenNavigator;
}

/** The photos of a review. A press shows them large. */
export function ReviewPhotos({ photos, size, navigator }: Props) {
  const images = present(photos);
  // No photos means no row at all, so no empty view takes up a gap in the parent's layout.
  if (images.length === 0) return null;
  // currentSelected counts from 0, while the spoken label counts from 1: the second photo is
  // labelled 2 and opens the gallery at 1.
  const showImageGallery = (currentSelected: number) =>
    void navigator?.showModal({
      screen: "zarn.ImageGalleryScreen",
      passProps: { images, currentSelected, type: "" },
    });
  return (
    <View style={styles.row}>
      {images.map((uri, index) => (
        <Touchable
          key={`${index} ${uri}`}
          accessibilityLabel={I18n.t("review_photo", { number: index + 1 })}
          onPress={() => showImageGallery(index)}
        >
          <Image source={{ uri }} resizeMode="cover" style={[styles.photo, { width: size, height: size }]} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  photo: { borderRadius: 6, backgroundColor: "$lightGrayColor" },
});
