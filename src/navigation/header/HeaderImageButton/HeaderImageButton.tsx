import type { ImageStyle, StyleProp } from "react-native";
import { Image, type ImageSource } from "../../../kit/Image";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";

interface Props {
  image: () => ImageSource;
  onPress?: () => void;
  imageStyle?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
}

export function HeaderImageButton({ image, onPress, imageStyle, accessibilityLabel }: Props) {
  return (
    <Touchable accessibilityLabel={accessibilityLabel} onPress={() => onPress?.()} style={styles.button}>
      <Image source={image()} style={imageStyle} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
});
