/*
 * Draws the photo part of the return form: a button that takes a picture, and the pictures so far,
 * each with its own remove button. The section keeps no state. The photos come in as a prop, and a
 * change goes out through `onChange` as a function from the present photos to the next ones. The
 * upper limit works twice, by disabling the button and by cutting the list.
 */
import { View } from "react-native";
import type { PickedPhoto } from "../../../platform";
import { takePhoto } from "../../device/takePhoto";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { SectionTitle } from "./SectionTitle";
import { styles } from "./styles";

type Photos = readonly PickedPhoto[];

interface Props {
  photos: Photos;
  /**
   * Here it only chooses the note beside the title, with 0 meaning optional; `isComplete` is what
   * holds the form back.
   */
  least: number;
  /** How many a return can have, where the server doesn't say. */
  most?: number;
  /**
   * It hands over a function and not a list, because the camera answers later, when the `photos`
   * of this render may be out of date.
   */
  onChange: (change: (photos: Photos) => Photos) => void;
}

/** What the customer shows of the product. The photos come from the camera, so that they are of today. */
export function PhotoSection({ photos, least, most = Math.max(5, least), onChange }: Props) {
  const { returnUploadImage, returnRemoveImage } = ThemeManager.icons;
  // Without a given `most`, a `least` of 2 makes the limit 5 and a `least` of 6 makes it 6, so the
  // required number can still be reached.
  const isFull = photos.length >= most;
  const addPhoto = async () => {
    // A camera that fails and one that gives no photo end alike: the list stays as it is.
    const photo = await takePhoto().catch(() => undefined);
    if (photo) onChange((now) => [...now, photo].slice(0, most));
  };
  const removeImage = (index: number) => onChange((now) => now.filter((_, place) => place !== index));
  return (
    <View style={styles.section}>
      <SectionTitle
        title={I18n.t("return_upload_image_title")}
        note={
          least > 0 ? I18n.t("return_min_image_required_text", { count: least }) : I18n.t("return_optional")
        }
      />
      <Text style={styles.description}>{I18n.t("return_upload_image_description")}</Text>
      <Button
        title={I18n.t(photos.length > 0 ? "return_upload_another_image" : "return_upload_image")}
        disabled={isFull}
        onPress={() => void addPhoto()}
        renderBefore={() => <Image source={returnUploadImage()} style={styles.cameraIcon} />}
        style={[styles.photoButton, isFull && styles.fullButton]}
        textStyle={styles.photoButtonText}
      />
      <View style={styles.photos}>
        {photos.map(({ uri }, index) => (
          <View key={uri} style={index % 2 === 0 ? styles.evenPhoto : styles.oddPhoto}>
            <Image source={{ uri }} resizeMode="cover" style={styles.photo} />
            <Touchable
              accessibilityLabel={I18n.t("return_remove_image", { number: index + 1 })}
              onPress={() => removeImage(index)}
              style={[styles.remove, index % 2 === 1 && styles.oddRemove]}
            >
              <Image source={returnRemoveImage()} style={styles.removeIcon} />
            </Touchable>
          </View>
        ))}
      </View>
    </View>
  );
}
