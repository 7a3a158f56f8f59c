/*
 * Lays out one line of facts: icon, title, and the value at the far end.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface Props {
  renderIcon: () => ReactNode;
  title: string;
  /** At the other end of the line. */
  children: ReactNode;
}

export const InformationRow = ({ renderIcon, title, children }: Props) => (
  <View style={styles.row}>
    {renderIcon()}
    <Text style={styles.title}>{title}</Text>
    <View style={styles.value}>{children}</View>
  </View>
);

/**
 * `value` takes the width left over and pushes its children to the end; a long text in it needs
 * `flexShrink` to leave room for a neighbour such as the address toggle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  title: { fontSize: 14, color: "$foodSlateGray" },
  value: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 10 },
});
