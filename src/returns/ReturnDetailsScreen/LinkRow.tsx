/*
 * Draws a pressable row with a title and an arrow, using the styles it shares with
 * AdditionalDetails.
 */
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

/**
 * Later styles win, so rowAbove overrides row where both set a property.
 */
export const LinkRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} style={[styles.row, styles.rowAbove]}>
    <Text style={[styles.rowTexts, styles.rowTitle]}>{title}</Text>
    <Image source={ThemeManager.icons.arrowRightBlack()} style={styles.arrow} />
  </Touchable>
);
