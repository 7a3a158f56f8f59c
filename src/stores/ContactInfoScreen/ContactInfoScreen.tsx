/*
 * Draws an overlay with an icon, a label, a value and, where there is one, a button for an action.
 * Everything shown comes in as props beside `navigator`, and so does what the button does; the
 * screen loads and keeps nothing itself.
 */
import { View } from "react-native";
import { Button } from "../../kit/Button";
import { Image, type ImageSource } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface ContactInfo {
  icon: ImageSource;
  label: string;
  /**
   * Drawn as selectable text, so it can be copied even where there is no action.
   */
  value: string;
  /** What can be done with it, if anything. */
  action: { name?: string; onPress?: () => void };
}

/** One detail of a seller. */
export function ContactInfoScreen({ navigator, icon, label, value, action }: ContactInfo & ScreenProps) {
  // The name alone decides about the button: an `onPress` without a name draws none. `action`
  // itself must be passed, if only as `{}`, because its name is read unchecked. The overlay is
  // given 0.65 of the screen's height, 520 on a screen of 800.
  return (
    <Overlay navigator={navigator} animationArbitraryHeight={0.65 * ThemeManager.metrics.screenHeight()}>
      {() => (
        <View style={styles.row}>
          <Image source={icon} style={styles.icon} />
          <View style={styles.texts}>
            <Text allowFontScaling style={styles.label}>
              {label}
            </Text>
            <Text allowFontScaling selectable style={styles.value}>
              {value}
            </Text>
          </View>
          {action.name ? (
            <Button
              title={action.name}
              onPress={action.onPress}
              style={styles.button}
              textStyle={styles.buttonText}
            />
          ) : null}
        </View>
      )}
    </Overlay>
  );
}

/**
 * Values that begin with `$` are theme names, which React Native's own `StyleSheet` doesn't know.
 * `flex: 1` gives the texts the width that icon and button leave, so a long value wraps beside
 * them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 28,
    paddingHorizontal: "$edgeSpacing",
  },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 14, color: "$steelColor" },
  value: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: "$charcoalGreyColor" },
  button: { minWidth: 0, paddingHorizontal: 14, borderRadius: 8, backgroundColor: "$accentColor" },
  buttonText: { fontSize: 13, fontWeight: "bold", color: "$whiteColor" },
});
