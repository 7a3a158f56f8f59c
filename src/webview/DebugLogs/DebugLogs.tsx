/*
 * Draws the recorded log lines from the store in one scrolling list, with alternating shades to
 * tell them apart. `lineStyle` works from index and count, so the styles follow when lines are
 * added.
 */
import { ScrollView } from "react-native";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * A single line has index 0 and count 1, so it is first and last at once and gets both paddings.
 */
function lineStyle(index: number, count: number) {
  const shade = index % 2 === 0 ? styles.even : styles.odd;
  return [styles.line, shade, index === 0 && styles.first, index === count - 1 && styles.last];
}

/** The lines that `DebugLogsUtil.push` has recorded, newest first. */
export function DebugLogs() {
  const logs = useAppSelector((state) => state.debugLogs.logs);
  return (
    <ScrollView>
      {logs.map((line, index) => (
        <Text key={index} selectable style={lineStyle(index, logs.length)}>
          {line}
        </Text>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: "$edgeSpacing", paddingVertical: 8, fontSize: "$appFontFootnote" },
  even: { backgroundColor: "$whiteColor" },
  odd: { backgroundColor: "$ghostWhiteColor" },
  first: { paddingTop: "$edgeSpacing" },
  last: { paddingBottom: "$edgeSpacing" },
});
