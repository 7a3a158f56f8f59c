/*
 * Draws a titled list of headers whose texts fold open and shut on a press. What is stored is not
 * which rows are open but which have been pressed an odd number of times. That list goes through
 * useRowState with the data object, and drawing combines it with the starting state that a row
 * brings along. A press changes the list and, where the data has a canonicalUrl, sends an event.
 */
import { memo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { Collapsible } from "../../../kit/Collapsible";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame } from "../../CmsPage";
import { useRowState } from "../../useRowState";

interface TextRow {
  header: string;
  body: string;
  /**
   * Only the state at the start; a row without it begins open.
   */
  isCollapsed?: boolean;
}

export interface ExpandableText extends Frame {
  title?: string;
  rows?: readonly TextRow[];
  canonicalUrl?: string;
}

/** Questions that open to their answers. */
export const ExpandableTextModule = memo(function ExpandableTextModule({ data }: { data: ExpandableText }) {
  const { title, canonicalUrl, rows = [] } = data;
  // Holds positions, not headers, so two rows with the same header fold independently.
  const [pressed, setPressed] = useRowState<readonly number[]>(data, "pressed", []);
  const toggle = (index: number) => {
    // A second press takes the position out again: with [0, 2], pressing 2 gives [0] and pressing
    // 1 gives [0, 2, 1]. A new array is built because React would see no change in one altered in
    // place.
    setPressed(pressed.includes(index) ? pressed.filter((one) => one !== index) : [...pressed, index]);
    // Sent for closing as well as for opening, and the event does not tell which.
    if (canonicalUrl) AnalyticsZAT.track("expandable_text_interaction", { curl: canonicalUrl });
  };
  const { arrowDown, arrowUp } = ThemeManager.icons;
  return (
    <View style={styles.module}>
      {title ? (
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {rows.map(({ header, body, isCollapsed: wasCollapsed = false }, index) => {
        // Unequal means collapsed: a row that starts collapsed and was pressed gives true !==
        // true, so it is open, while one that starts open and was pressed gives false !== true, so
        // it is shut.
        const isCollapsed = wasCollapsed !== pressed.includes(index);
        return (
          <View key={index} style={styles.row}>
            <Touchable
              accessibilityLabel={header}
              accessibilityState={{ expanded: !isCollapsed }}
              onPress={() => toggle(index)}
              style={styles.headerLine}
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
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  module: { paddingHorizontal: "$edgeSpacing" },
  title: { maxWidth: "85%", marginBottom: "$edgeSpacing", fontSize: 30, fontWeight: "bold" },
  row: { marginBottom: "$edgeSpacing", borderBottomWidth: 1, borderColor: "$borderColor" },
  headerLine: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingBottom: "$edgeSpacing",
  },
  header: { maxWidth: "85%", fontSize: 16, fontWeight: "bold" },
  // The arrow itself fills 10 by 6 points of it.
  arrow: { width: 16, height: 16 },
  body: { paddingBottom: "$edgeSpacing", fontSize: 14, lineHeight: 20, color: "$grayColor" },
});
