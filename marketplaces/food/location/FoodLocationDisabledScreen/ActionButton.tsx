/*
 * Draws one row of the sheet that asks where the food goes: a picture, a text and, at the end, an
 * arrow that gives way to a loader while the row is busy.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  /**
   * A text key, not the text itself: the row translates it.
   */
  title: string;
  icon: ImageSource;
  onPress: () => void;
  /**
   * Also passed on to Touchable as isBusy, besides choosing the loader.
   */
  isLoading?: boolean;
  /**
   * Leaves out the line below the row. The row can't tell its own place, so the caller has to say
   * which one ends the list.
   */
  isLast?: boolean;
}

/** One way to say where the food goes. */
export const ActionButton = ({ title, icon, onPress, isLoading, isLast }: Props) => (
  <Touchable
    accessibilityLabel={undefined}
    isBusy={isLoading}
    onPress={onPress}
    style={[styles.row, !isLast && styles.line]}
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.title}>{I18n.t(title)}</Text>
    {isLoading ? (
      <Loader size={18} />
    ) : (
      <Image source={ThemeManager.icons.foodArrowPink()} style={styles.arrow} />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 60 },
  line: { borderBottomWidth: 1, borderColor: "$foodBrightGray" },
  icon: { width: 22, height: 22 },
  title: { flex: 1, fontSize: "$appFontBody", color: "$foodChineseBlack" },
  arrow: { width: 16, height: 16 },
});
