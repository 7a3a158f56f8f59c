/*
 * Draws the heading row of a panel with a back button beside the title. It keeps no state and
 * doesn't navigate: a press just calls onBack, so the caller decides what going back means.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

/** Of a panel that stands in a sheet's content for a while. */
export const PanelTitle = ({ title, onBack }: { title: string; onBack: () => void }) => (
  <View style={styles.row}>
    <Touchable accessibilityLabel={I18n.t("back")} onPress={onBack} style={styles.back}>
      <Image source={MoneyThemeManager.icons.back()} style={styles.icon} />
    </Touchable>
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  </View>
);

/**
 * The 44 by 44 box gives the 24 by 24 icon a larger area to touch, and flex: 1 leaves the title
 * whatever width remains.
 */
const styles = MoneyStyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 56, paddingHorizontal: 4 },
  back: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 24, height: 24 },
  title: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: "bold", color: "$charcoalGreyColor" },
});
