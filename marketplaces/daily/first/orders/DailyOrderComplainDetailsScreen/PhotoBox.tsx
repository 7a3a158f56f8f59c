/*
 * Draws a bordered square with three faces: a loader while a pick is under way, a placeholder
 * before a photo exists, and the photo with a small badge once there is one. It holds no state of
 * its own; the photo and the picking flag come in from the parent, and a press goes back out
 * through the callback.
 */
import { View } from "react-native";
import type { PickedPhoto } from "../../../../../platform";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Loader } from "../../../../../src/kit/Loader";
import { Touchable } from "../../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

interface Props {
  photo?: PickedPhoto;
  /** The customer is in the gallery. */
  isPicking?: boolean;
  onPress: () => void;
}

/** Shows what is wrong. A press chooses a photo, or another one. */
export function PhotoBox({ photo, isPicking, onPress }: Props) {
  const { dailyImagePlaceholder, dailyComplainIcon } = ThemeManager.icons;
  // Tested before photo, so a second pick covers the old photo with the loader. This branch has no
  // Touchable, which keeps another press from starting a pick meanwhile.
  if (isPicking) {
    return (
      <View style={styles.box}>
        <Loader size={14} />
      </View>
    );
  }
  return (
    <Touchable
      accessibilityLabel={I18n.t(photo ? "daily_change_photo" : "daily_add_photo")}
      onPress={onPress}
      style={styles.box}
    >
      {photo ? (
        <>
          <Image source={{ uri: photo.uri }} resizeMode="cover" style={styles.photo} />
          <View style={styles.badge}>
            <Image source={dailyComplainIcon()} style={styles.badgeIcon} />
          </View>
        </>
      ) : (
        <Image source={dailyImagePlaceholder()} style={styles.placeholder} />
      )}
    </Touchable>
  );
}

/**
 * The photo's radius is 7 because the box's 8 loses 1 to the border.
 */
const styles = StyleSheet.create({
  box: {
    width: 80,
    height: 80,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
  },
  photo: { width: "100%", height: "100%", borderRadius: 7 },
  placeholder: { width: 36, height: 36 },
  badge: {
    position: "absolute",
    top: -8,
    end: -8,
    padding: 4,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  badgeIcon: { width: 14, height: 14 },
});
