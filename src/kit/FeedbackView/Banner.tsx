import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { ScreenView } from "../ScreenView";
import { Text } from "../Text";
import type { HeaderOffset } from "../UIManager";
import { styles } from "./styles";

interface Props {
  text?: string;
  isSuccess: boolean;
  offsetHeader?: HeaderOffset;
}

export function Banner({ text, isSuccess, offsetHeader }: Props) {
  const { successMessage, errorMessage } = ThemeManager.icons;
  return (
    <ScreenView offsetHeader={offsetHeader} style={styles.bannerPlace}>
      <View style={styles.banner} accessibilityRole="alert">
        <Image source={(isSuccess ? successMessage : errorMessage)()} style={styles.bannerIcon} />
        <Text style={styles.bannerText}>{text}</Text>
      </View>
    </ScreenView>
  );
}
