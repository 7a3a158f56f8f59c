/*
 * Draws a strip with an icon and a text, marked as an alert for screen readers. The same
 * offsetHeader goes to the ScreenView and into the negative margin under it, so the two have to
 * change together.
 */
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { ScreenView } from "../ScreenView";
import { Text } from "../Text";
import { type HeaderOffset, UIManager } from "../UIManager";
import { styles } from "./styles";

interface Props {
  text?: string;
  isSuccess: boolean;
  /**
   * Has to match the offset of the body below: with an offset of 80, the margin pulls that body up
   * by 80.
   */
  offsetHeader?: HeaderOffset;
}

export function Banner({ text, isSuccess, offsetHeader = "header" }: Props) {
  const { successMessage, errorMessage } = ThemeManager.icons;
  // What follows starts below the same bar. It need not leave that room twice.
  const marginBottom = -UIManager.contentTopOffset(offsetHeader);
  return (
    <ScreenView offsetHeader={offsetHeader} style={[styles.bannerPlace, { marginBottom }]}>
      <View style={styles.banner} accessibilityRole="alert">
        <Image source={(isSuccess ? successMessage : errorMessage)()} style={styles.bannerIcon} />
        <Text allowFontScaling style={styles.bannerText}>
          {text}
        </Text>
      </View>
    </ScreenView>
  );
}
