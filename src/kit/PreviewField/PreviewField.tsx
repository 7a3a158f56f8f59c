/*
 * Draws a label with a value below it and a line under both. It keeps no state and can't be
 * edited.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";

export interface PreviewFieldProps {
  label?: string;
  /**
   * Takes any type and writes it with `String`: 0 reads "0" and false reads "false", while null
   * and undefined leave the line empty.
   */
  value?: unknown;
  style?: StyleProp<ViewStyle>;
}

/** A value that is only read, under its name. */
export function PreviewField({ label, value, style }: PreviewFieldProps) {
  return (
    <View style={[styles.container, style]}>
      <Text allowFontScaling style={styles.label}>
        {label}
      </Text>
      <Text allowFontScaling style={styles.value}>
        {String(value ?? "")}
      </Text>
    </View>
  );
}

/**
 * The minimum heights equal the line heights, so a field without a label or value stays as tall as
 * a filled one: 12 + 18 + 24 + 12 and 1 for the line make 67.
 */
const styles = StyleSheet.create({
  container: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  label: { fontSize: "$appFontFootnote", lineHeight: 18, minHeight: 18, color: "$steelColor" },
  value: { fontSize: "$appFontBody", lineHeight: 24, minHeight: 24, fontWeight: "bold" },
});
