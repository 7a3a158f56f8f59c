/*
 * Draws one answer in either of two forms, chosen by isChosen alone: a plain row with an arrow
 * when it is undefined, a radio row when it is true or false.
 */
import { Image } from "../kit/Image";
import { RadioRow } from "../kit/RadioRow";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

/**
 * False and undefined differ here: a radio group must pass false for its other rows, or they turn
 * into arrow rows.
 */
interface Props {
  title: string;
  /** Undefined where a press is the whole answer. */
  isChosen?: boolean;
  onPress: () => void;
}

/** One of a few answers. */
export const ChoiceRow = ({ title, isChosen, onPress }: Props) =>
  isChosen === undefined ? (
    <Touchable accessibilityLabel={title} onPress={onPress} style={[styles.row, styles.button]}>
      <Text style={styles.title}>{title}</Text>
      <Image source={ThemeManager.icons.arrowRight()} style={styles.icon} />
    </Touchable>
  ) : (
    <RadioRow title={title} isSelected={isChosen} isMarkLast onPress={onPress} style={styles.row} />
  );

const styles = StyleSheet.create({
  row: { minHeight: 48, borderBottomWidth: 1, borderColor: "$borderColor" },
  button: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
  icon: { width: 18, height: 18 },
});
