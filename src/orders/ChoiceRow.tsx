import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

interface Props {
  title: string;
  /** Undefined where a press is the whole answer. */
  isChosen?: boolean;
  onPress: () => void;
}

/** One of a few answers. */
export function ChoiceRow({ title, isChosen, onPress }: Props) {
  const { radio2Checked, radio2Unchecked, arrowRight } = ThemeManager.icons;
  const icon = isChosen ? radio2Checked() : radio2Unchecked();
  return (
    <Touchable
      accessibilityLabel={title}
      accessibilityRole={isChosen === undefined ? "button" : "radio"}
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={styles.title}>{title}</Text>
      <Image source={isChosen === undefined ? arrowRight() : icon} style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  title: { flex: 1 },
  icon: { width: 18, height: 18 },
});
