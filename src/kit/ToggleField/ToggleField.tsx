/*
 * Draws a title with a switch beside it and, where there is one, a description below. It keeps no
 * state: the value comes from the form's binding, and a press hands the opposite back through
 * onChange, so the owner must store it for the switch to move.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { FieldBinding } from "../FieldBinding";
import { Switch } from "../Switch";
import { Text } from "../Text";

export interface ToggleFieldProps {
  input: Pick<FieldBinding<boolean>["input"], "value" | "onChange">;
  title: string;
  description?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The value that counts is the one in the binding, not what the switch reports. One that is not
 * set yet shows as off, and the first press makes it true. An empty description draws nothing.
 */
export function ToggleField({ input, title, description, style }: ToggleFieldProps) {
  const { accentColor, darkGrayColor } = ThemeManager.colors;
  return (
    <View style={[styles.container, style]}>
      <View style={styles.row}>
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
        <Switch
          accessibilityLabel={title}
          value={Boolean(input.value)}
          onValueChange={() => input.onChange(!input.value)}
          circleSize={16}
          barHeight={20}
          switchLeftPx={1.7}
          switchRightPx={1.7}
          switchWidthMultiplier={2.5}
          backgroundActive={accentColor()}
          backgroundInactive={darkGrayColor()}
        />
      </View>
      {description ? (
        <Text allowFontScaling style={styles.description}>
          {description}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: 20 },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  title: { flex: 1, fontSize: 14, fontWeight: "bold" },
  description: { fontSize: 13, marginTop: 4 },
});
