/*
 * Draws one titled group of account rows and decides what a press on a row does. The rows arrive
 * as data and are drawn by HTOptionSectionItem, which knows nothing of navigation and hands each
 * press back to `choose` here.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTDivider } from "../../kit/HTDivider";
import { DeviceWidth, HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { type HTOptionItem, HTOptionSectionItem } from "./HTOptionSectionItem";

interface HTOptionSectionProps {
  title: string;
  /**
   * Titles must differ within a section, because they are the React keys of the rows.
   */
  items: readonly HTOptionItem[];
  navigator: ScreenNavigator;
}

export function HTOptionSection({ title, items, navigator }: HTOptionSectionProps) {
  const choose = ({ screen, onAction }: HTOptionItem) => {
    // A row may have a screen, an action or both. The push isn't awaited, so the action runs right
    // after it has been started; a row with neither does nothing.
    if (screen) void oneAtATime(navigator).push({ screen });
    onAction?.();
  };
  // A line is drawn before each row but the first, so three rows get two lines.
  return (
    <>
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {items.map((item, index) => (
          <Fragment key={item.title}>
            {index > 0 ? <HTDivider length={DeviceWidth - 48} customStyle={styles.line} /> : null}
            <HTOptionSectionItem {...item} onPress={() => choose(item)} />
          </Fragment>
        ))}
      </View>
      <HTComponentDivider />
    </>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: HTSpacing.level6 },
  title: {
    paddingHorizontal: HTSpacing.level8,
    paddingVertical: HTSpacing.level4,
    color: HTColors.primary,
    fontSize: HTFontSizes.level8,
    fontWeight: "bold",
  },
  line: { alignSelf: "center", opacity: 0.7 },
});
