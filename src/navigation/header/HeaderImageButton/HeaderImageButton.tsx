import { type ImageStyle, Pressable, type StyleProp } from "react-native";
import { Image, type ImageSource } from "../../../kit/Image";
import { StyleSheet } from "../../../theme/StyleSheet";

interface Props {
  image: () => ImageSource;
  onPress?: () => void;
  imageStyle?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
}

export function HeaderImageButton({ image, onPress, imageStyle, accessibilityLabel }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={2}
      onPress={() => onPress?.()}
      style={styles.button}
    >
      <Image source={image()} style={imageStyle} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
});
