/*
 * Draws a bordered box with a text and an icon, all of it pressable. It keeps no state: the caller
 * supplies the text and decides what a press does.
 */
import { Image, type ImageSource } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

interface Props {
  /**
   * A choice or a placeholder alike, which is why isAnswered comes separately.
   */
  text: string;
  /** It stands there in a darker colour then. */
  isAnswered: boolean;
  /**
   * Called on each render. Leaving it out or passing undefined gives the down arrow, so a wrapper
   * can hand on its own optional icon.
   */
  icon?: () => ImageSource;
  onPress: () => void;
}

/** What is chosen, or to be chosen, somewhere else. */
export const ChoiceField = ({ text, isAnswered, icon = ThemeManager.icons.arrowDown, onPress }: Props) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.button}>
    <Text style={[styles.text, isAnswered && styles.answered]}>{text}</Text>
    <Image source={icon()} style={styles.arrow} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  text: { flex: 1, fontSize: 15, color: "$steelColor" },
  answered: { fontWeight: "600", color: "$blackColor" },
  arrow: { width: 16, height: 16 },
});
