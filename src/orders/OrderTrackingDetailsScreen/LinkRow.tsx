/*
 * Draws a pressable row with an optional icon, a title, an optional description and an arrow at
 * its end. Where it leads is up to the caller.
 */
import { View } from "react-native";
import { Image, type ImageSource } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  /**
   * Without an icon no space is kept for one, so the texts start at the row's edge.
   */
  icon?: ImageSource;
  title?: string;
  description?: string;
  /**
   * Called for a press anywhere on the row, as the whole of it is one Touchable.
   */
  onPress: () => void;
}

/** A row that leads on. */
export const LinkRow = ({ icon, title, description, onPress }: Props) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.linkRow}>
    {icon ? <Image source={icon} style={styles.stepIcon} /> : null}
    <View style={styles.linkTexts}>
      <Text>{title}</Text>
      {description ? <Text style={styles.note}>{description}</Text> : null}
    </View>
    <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
  </Touchable>
);
