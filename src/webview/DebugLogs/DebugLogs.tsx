import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import { Text } from "../../kit/Text";
import type { AppState } from "../../store/AppState";
import { styles } from "./styles";

function lineStyle(index: number, count: number) {
  const shade = index % 2 === 0 ? styles.even : styles.odd;
  return [styles.line, shade, index === 0 && styles.first, index === count - 1 && styles.last];
}

/** The lines that `DebugLogsUtil.push` has recorded, newest first. */
export function DebugLogs() {
  const logs = useSelector((state: AppState) => state.debugLogs.logs);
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
