/*
 * Shows a sheet that gets photos from the camera or the library and hands them to the opener
 * through `onSuccess`. Both buttons go through `PermissionsProvider.requestCamera` first. A camera
 * photo is passed on as it comes, while library picks are cut to the limit and then filtered by
 * size and type, with an alert for each kind of refusal.
 */
import { Alert, View } from "react-native";
import { type PickedPhoto, platform } from "../../../platform";
import { PermissionsProvider } from "../../device/PermissionsProvider";
import { SafeArea } from "../../device/SafeArea";
import { photoSize } from "../../device/takePhoto";
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";

export interface ImageUploadOptionsScreenProps extends ScreenProps {
  /** How many photos the opener takes. */
  selectionLimit: number;
  onSuccess: (photos: readonly PickedPhoto[]) => void;
}

const largestFile = 5_000_000;
/**
 * The limit itself passes: 5,000,000 is accepted and 5,000,001 is not. A photo with no `fileSize`
 * counts as 0 and passes too.
 */
const isTooLarge = ({ fileSize = 0 }: PickedPhoto) => fileSize > largestFile;
/**
 * Matches anywhere in the type and in either case, so `image/jpg` and `image/PNG` pass. A photo
 * without a type is refused.
 */
const isTypeAllowed = ({ type }: PickedPhoto) => /jpe?g|heif|png/i.test(type ?? "");

/**
 * The kind becomes part of the translation keys: `large_image` reads
 * `review_large_image_error_title`.
 */
const explain = (kind: "unsupported_image_type" | "large_image") =>
  Alert.alert(I18n.t(`review_${kind}_error_title`), I18n.t(`review_${kind}_error_description`), [
    { text: I18n.t("review_upload_image_error_button") },
  ]);

/** Where photos come from: the camera or the phone's library. */
export function ImageUploadOptionsScreen(props: ImageUploadOptionsScreenProps) {
  const { navigator, selectionLimit, onSuccess } = props;
  const { sheet, close } = useSheet();
  const takePhotoFromCamera = async () => {
    const photo = await platform.photos.take(photoSize).catch(() => undefined);
    // A capture that fails or yields nothing still calls back, with an empty list, and closes the
    // sheet. The library path does neither when nothing is picked.
    onSuccess(photo ? [photo] : []);
    close();
  };
  const selectImageFromLibrary = async () => {
    const picked = await platform.photos.pickSeveral({ ...photoSize, selectionLimit }).catch(() => []);
    const photos = picked.slice(0, selectionLimit);
    if (photos.length === 0) return;
    // Size comes first, so a photo that fails both tests counts only as too large. Of 5 picks, 1
    // too large and 1 of a wrong type, `small` keeps 4 and `accepted` 3, and both alerts are
    // raised.
    const small = photos.filter((photo) => !isTooLarge(photo));
    const accepted = small.filter(isTypeAllowed);
    onSuccess(accepted);
    if (accepted.length < small.length) explain("unsupported_image_type");
    if (small.length < photos.length) explain("large_image");
    close();
  };
  return (
    <Overlay {...sheet} navigator={navigator} accessibilityLabel={I18n.t("review_add_photo")}>
      {() => (
        <View style={styles.content}>
          <PrimaryButton
            title={I18n.t("review_take_photo").toUpperCase()}
            onPress={() => void PermissionsProvider.requestCamera(takePhotoFromCamera)}
          />
          <PrimaryButton
            isOutlined
            title={I18n.t("review_pick_photo_from_library").toUpperCase()}
            onPress={() => void PermissionsProvider.requestCamera(selectImageFromLibrary)}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 12,
    padding: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
});
