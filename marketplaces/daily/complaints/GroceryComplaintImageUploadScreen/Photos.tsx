/*
 * Shows the picked photos as tiles, each with a button that takes it away, followed by a tile for
 * adding more while there is room. The list isn't kept here: adding and removing both go to the
 * caller through onChange, as functions that turn the old list into a new one. While isFixed is
 * set, neither button reacts.
 */
import { View } from "react-native";
import type { PickedPhoto } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { styles } from "./styles";

const mostPhotos = 5;

interface Props {
  photos: readonly PickedPhoto[];
  /** They are on their way. */
  isFixed: boolean;
  /**
   * Takes a function and not a finished list, because photos may have changed since this render by
   * the time the picking overlay answers.
   */
  onChange: (change: (photos: readonly PickedPhoto[]) => readonly PickedPhoto[]) => void;
  navigator: ScreenNavigator;
}

/** What the customer shows of the problem. */
export function Photos({ photos, isFixed, onChange, navigator }: Props) {
  // The overlay is told how many places are left: with 3 photos chosen it gets 5 - 3 = 2.
  const add = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.ImageUploadOptionsScreen",
      passProps: {
        selectionLimit: mostPhotos - photos.length,
        // That limit was counted when the overlay opened, so the list is cut again here: 4 photos
        // and 2 more make 6, of which the first 5 stay.
        onSuccess: (more: readonly PickedPhoto[]) =>
          onChange((all) => [...all, ...more].slice(0, mostPhotos)),
      },
    });
  const { returnUploadImage, returnRemoveImage } = ThemeManager.icons;
  return (
    <View style={styles.photos}>
      {photos.map(({ uri }, index) => (
        <View key={uri}>
          <Image source={{ uri }} resizeMode="cover" style={styles.photo} />
          <Touchable
            accessibilityLabel={I18n.t("return_remove_image", { number: index + 1 })}
            disabled={isFixed}
            onPress={() => onChange((all) => all.filter((photo) => photo.uri !== uri))}
            style={styles.remove}
          >
            <Image source={returnRemoveImage()} style={styles.removeIcon} />
          </Touchable>
        </View>
      ))}
      {photos.length < mostPhotos ? (
        <Touchable
          accessibilityLabel={undefined}
          disabled={isFixed}
          onPress={add}
          style={[styles.photo, styles.add]}
        >
          <Image source={returnUploadImage()} style={styles.camera} />
          <Text style={styles.addText}>{I18n.t("grocery_complaint_add_photo")}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}
