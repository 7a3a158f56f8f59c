/*
 * Shows the photos of a review form and lets the customer add and remove them. It keeps no state
 * of its own: photos picked now live in the form field "imagesToUpload", and addresses of stored
 * ones in "imageUrls". Both lists are joined for display and for the limit, yet each entry removes
 * itself from the field it came from. Nothing is uploaded here; the picked photos wait in the
 * form.
 */
import { ScrollView, View } from "react-native";
import type { PickedPhoto } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useFormField } from "../../kit/useFormField";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** Told that the customer has been at the photos, also where they stayed the same. */
  onChange?: () => void;
}

/** Stored and picked together. */
const maxNumberOfImages = 5;

/**
 * Translation keys of the hints under the photos. They inform only: size and format are not
 * checked in this component.
 */
const rules = ["review_upload_image_limit", "review_upload_image_size", "review_upload_image_allowed_format"];

/**
 * For 0 photos the text invites a first one, for 1 to 4 another one, and from 5 on it says that
 * the limit is reached.
 */
function getUploadButtonText(count: number): string {
  if (count >= maxNumberOfImages) return I18n.t("return_upload_max_image_button");
  return I18n.t(count > 0 ? "return_upload_another_image_button" : "return_upload_image_button");
}

/** The photos of the enclosing form: those that were picked now, and the addresses of those stored before. */
export function ReviewImageUploader({ navigator, onChange }: Props) {
  const picked = useFormField<readonly PickedPhoto[]>("imagesToUpload");
  const stored = useFormField<readonly string[]>("imageUrls");
  // A field without a value counts as an empty list, so the code below needs no further checks.
  const imagesToUpload = picked.value || [];
  const imageUrls = stored.value || [];
  const count = imagesToUpload.length + imageUrls.length;
  // Uses >= because stored photos alone might already exceed the limit. The disabled button then
  // keeps the selection limit below from reaching zero or less.
  const isFull = count >= maxNumberOfImages;

  // The overlay may pick only what is left: with 2 picked and 1 stored photo, the limit is 5 - 3 =
  // 2.
  const handleUploadingImage = () =>
    void navigator.showOverlay({
      screen: "zarn.ImageUploadOptionsScreen",
      passProps: {
        selectionLimit: maxNumberOfImages - count,
        // New photos go behind those picked earlier. An empty result leaves the field alone, but
        // onChange is still told.
        onSuccess: (photos) => {
          if (photos.length > 0) picked.setValue([...imagesToUpload, ...photos]);
          onChange?.();
        },
      },
    });
  // Removes by position, so an equal entry elsewhere in the list stays. It returns a new list, as
  // the form's value must not be changed in place. The comma after Entry keeps TSX from reading
  // the type parameter as a tag.
  const without = <Entry,>(list: readonly Entry[], index: number) =>
    list.filter((_, place) => place !== index);
  // Picked photos come first, then stored ones. Each index counts within its own list: with 2
  // picked photos, the third tile removes entry 0 of imageUrls.
  const combined = [
    ...imagesToUpload.map(({ uri }, index) => ({
      uri,
      remove: () => picked.setValue(without(imagesToUpload, index)),
    })),
    ...imageUrls.map((uri, index) => ({ uri, remove: () => stored.setValue(without(imageUrls, index)) })),
  ];

  const { returnUploadImage, returnRemoveImage } = ThemeManager.icons;
  return (
    <View style={styles.block}>
      <Text style={styles.title}>
        {I18n.t("reviews_image_uploader_title")}{" "}
        <Text style={styles.note}>{I18n.t("reviews_image_upload_optional")}</Text>
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <Button
          title={getUploadButtonText(count)}
          disabled={isFull}
          onPress={handleUploadingImage}
          renderBefore={() => <Image source={returnUploadImage()} style={styles.camera} />}
          style={[styles.button, isFull && styles.full]}
          textStyle={styles.buttonText}
        />
        {combined.map(({ uri, remove }, index) => (
          <View key={uri}>
            <Image source={{ uri }} resizeMode="cover" style={styles.photo} />
            <Touchable
              accessibilityLabel={I18n.t("return_remove_image", { number: index + 1 })}
              onPress={() => {
                // The field is changed before onChange is told, in the same order as after
                // picking.
                remove();
                onChange?.();
              }}
              style={styles.remove}
            >
              <Image source={returnRemoveImage()} style={styles.removeIcon} />
            </Touchable>
          </View>
        ))}
      </ScrollView>
      <View>
        {rules.map((key) => (
          <Text key={key} style={styles.note}>
            • {I18n.t(key)}
          </Text>
        ))}
      </View>
    </View>
  );
}
