/*
 * Draws a row with a title and an arrow that leads to another page of the help. The row only
 * passes its code on; opening the page is left to the caller.
 */
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodHelpModuleData } from "../FoodHelpPageData";

interface Props {
  data: FoodHelpModuleData;
  navigateToScreen: (screenCode: string) => void;
}

/**
 * Without a screenCode the row still shows, but a press does nothing.
 */
export const NavigationLink = ({ data: { title, screenCode }, navigateToScreen }: Props) => (
  <Touchable
    accessibilityLabel={title}
    onPress={() => screenCode && navigateToScreen(screenCode)}
    style={styles.row}
  >
    <Text style={styles.title}>{title}</Text>
    <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
  </Touchable>
);

/**
 * The title may shrink, so a long one wraps instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 54,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$foodBrightGray",
  },
  title: { flexShrink: 1, fontSize: "$appFontSubhead", lineHeight: 20, color: "$foodChineseBlack" },
  arrow: { width: 16, height: 16 },
});
