import { Alert, View } from "react-native";
import { type PickedPhoto, platform } from "../../../platform";
import { PermissionsProvider } from "../../device/PermissionsProvider";
import { SafeArea } from "../../device/SafeArea";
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

const size = { quality: 0.8, maxWidth: 1200, maxHeight: 1200 };
const isSupported = ({ type }: PickedPhoto) => /jpe?g|heif|png/i.test(type);

/** Where a photo comes from: the camera or the phone's library. */
export function ImageUploadOptionsScreen({ navigator, onSuccess }: ImageUploadOptionsScreenProps) {
  const { sheet, close } = useSheet();
  const finish = (photos: readonly PickedPhoto[]) => {
    onSuccess(photos);
    close();
  };
  const take = async () => {
    const photo = await platform.photos.take(size).catch(() => undefined);
    finish(photo ? [photo] : []);
  };
  const pick = async () => {
    const photo = await platform.photos.pick(size).catch(() => undefined);
    if (!photo) return;
    finish([photo].filter(isSupported));
    if (isSupported(photo)) return;
    Alert.alert(
      I18n.t("review_unsupported_image_type_error_title"),
      I18n.t("review_unsupported_image_type_error_description"),
      [{ text: I18n.t("review_upload_image_error_button") }],
    );
  };
  return (
    <Overlay {...sheet} navigator={navigator} accessibilityLabel={I18n.t("review_add_photo")}>
      {() => (
        <View style={styles.content}>
          <PrimaryButton
            title={I18n.t("review_take_photo")}
            onPress={() => void PermissionsProvider.requestCamera(take)}
          />
          <PrimaryButton
            title={I18n.t("review_pick_photo_from_library")}
            onPress={() => void PermissionsProvider.requestCamera(pick)}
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
