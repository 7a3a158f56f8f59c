/*
 * Lays out a pressable row: an optional icon, a title with an optional note under it, and an arrow
 * at the end. It knows nothing of where it leads, since onPress decides that.
 */
import { View } from "react-native";
import { Image, type ImageSource } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

interface Props {
  icon?: ImageSource;
  title?: string;
  /**
   * An empty text counts as none, so the title stays alone and centred in the row.
   */
  description?: string;
  onPress: () => void;
}

/** A row that leads on. */
export const LinkRow = ({ icon, title, description, onPress }: Props) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.row}>
    {icon ? <Image source={icon} style={styles.icon} /> : null}
    <View style={styles.texts}>
      <Text>{title}</Text>
      {description ? <Text style={styles.note}>{description}</Text> : null}
    </View>
    <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
  </Touchable>
);

/**
 * The texts take all the room between the pictures, which keeps the arrows of several rows in
 * line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  note: { fontSize: 13, color: "$grayColor" },
  arrow: { width: 14, height: 14 },
});
