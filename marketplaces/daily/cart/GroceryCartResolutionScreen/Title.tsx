/*
 * Draws the heading of the resolution screen from a text with mark-up, which HtmlView renders.
 * When `isAuto` is set, a line naming the mode goes above it and a picture beside it; otherwise
 * the text stands alone.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  /** With mark-up. */
  text: string;
  /** From now on the shop orders by itself. */
  isAuto?: boolean;
}

/**
 * `isAuto` may be undefined, as it is when the screen has no new slot. That counts as false, and
 * both additions are left out together.
 */
export const Title = ({ text, isAuto }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      {isAuto ? (
        <Text allowFontScaling style={styles.mode}>
          {I18n.t("grocery_resolution_title_good_morning_mode")}
        </Text>
      ) : null}
      <HtmlView value={text} stylesheet={{ p: styles.title }} />
    </View>
    {isAuto ? <Image source={ThemeManager.icons.groceryGmmBall()} style={styles.ball} /> : null}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 4 },
  mode: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  title: { fontSize: 20, lineHeight: 27, fontWeight: "bold" },
  ball: { width: 48, height: 48 },
});
