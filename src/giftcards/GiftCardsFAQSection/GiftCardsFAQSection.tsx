/*
 * Shows a titled list of questions, each of which folds open and shut by itself. The rows are
 * taken into state at mount, and a press replaces the one row whose flag it flips. The arrow, the
 * spoken expanded state and the Collapsible are all drawn from that flag, so they agree.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Collapsible } from "../../kit/Collapsible";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface Question {
  header: string;
  /** The answer. */
  body: string;
  /**
   * Missing means open: a row starts folded only if this is true.
   */
  isCollapsed?: boolean;
}

interface Props {
  data: { title: string; rows: readonly Question[] };
}

/** Questions whose answers fold open. */
export function GiftCardsFAQSection({ data }: Props) {
  // The prop only seeds the state. Rows passed in later don't show until the component is mounted
  // anew, while the title follows its prop.
  const [rows, setRows] = useState(data.rows);
  const { arrowDown, arrowUp } = ThemeManager.icons;
  const toggle = (pressed: number) => {
    // Counted from 1, so the first row reports question 1. Folding a row shut is reported as well
    // as opening it.
    AnalyticsZAT.track("giftcard_faq_click", { question: pressed + 1 });
    // Built from the last rows, so quick presses add up. A missing flag flips to true, which folds
    // a row that began open.
    setRows((last) =>
      last.map((row, index) => (index === pressed ? { ...row, isCollapsed: !row.isCollapsed } : row)),
    );
  };
  return (
    <View>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {data.title}
      </Text>
      {rows.map(({ header, body, isCollapsed = false }, index) => (
        <View key={index} style={styles.row}>
          <Touchable
            accessibilityLabel={header}
            accessibilityState={{ expanded: !isCollapsed }}
            onPress={() => toggle(index)}
            style={styles.question}
          >
            <Text allowFontScaling style={styles.header}>
              {header}
            </Text>
            <Image source={isCollapsed ? arrowDown() : arrowUp()} style={styles.arrow} />
          </Touchable>
          <Collapsible isCollapsed={isCollapsed}>
            <Text allowFontScaling style={styles.body}>
              {body}
            </Text>
          </Collapsible>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8, textAlign: "center", fontSize: 19, lineHeight: 27, fontWeight: "bold" },
  row: { borderBottomWidth: 1, borderBottomColor: "$zarnGrey3" },
  question: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52 },
  header: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: "600" },
  arrow: { width: 16, height: 16 },
  body: { paddingBottom: 14, fontSize: 14, lineHeight: 21, color: "$steelColor" },
});
