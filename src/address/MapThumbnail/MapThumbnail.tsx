/*
 * Stacks a small square out of layers: the picture, a mark in the middle for collection points,
 * and a strip with the edit text along the bottom. The whole square is one touch target, and
 * without a picture of its own it shows the default one.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface MapThumbnailProps {
  /** The address of the picture. */
  thumbnail?: string;
  onPress?: () => void;
  isCollectionPoint?: boolean;
  /**
   * Goes further than blocking the press: the button role, the label and the strip disappear too.
   */
  editDisabled?: boolean;
}

/** A small picture of a place on the map. */
export function MapThumbnail({
  thumbnail = "",
  onPress,
  isCollectionPoint,
  editDisabled,
}: MapThumbnailProps) {
  // Both the visible strip and the label for screen readers.
  const edit = I18n.t("profile_edit");
  return (
    <Touchable
      accessibilityLabel={editDisabled ? undefined : edit}
      accessibilityRole={editDisabled ? "none" : "button"}
      disabled={editDisabled}
      onPress={onPress}
      style={styles.square}
    >
      <Image source={thumbnail || ThemeManager.images.mapDefaultThumbnail()} style={styles.picture} />
      {isCollectionPoint && (
        <View style={styles.middle}>
          <Image source={ThemeManager.icons.collectionPointThumbnail()} style={styles.mark} />
        </View>
      )}
      {!editDisabled && (
        <View style={styles.strip}>
          <Text style={styles.edit}>{edit}</Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * Pins a layer to the edges of the square. Being absolute, the layers overlap instead of stacking
 * downwards, and later ones are drawn on top.
 */
const all = { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 } as const;

const styles = StyleSheet.create({
  square: { width: 74, height: 74, overflow: "hidden", borderRadius: 6 },
  picture: { ...all, width: 74, height: 74 },
  middle: { ...all, alignItems: "center", justifyContent: "center" },
  mark: { width: 28, height: 28 },
  strip: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    paddingVertical: 3,
    backgroundColor: "rgba(255, 255, 255, 0.7)",
  },
  edit: { textAlign: "center", fontSize: 12, color: "$blueColor" },
});
