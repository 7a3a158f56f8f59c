/*
 * Lists titled texts one below another in an overlay, whose content is given as a function.
 */
import { View } from "react-native";
import { Overlay } from "../kit/Overlay";
import { Text } from "../kit/Text";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Titles serve as keys, so no two in a sheet may be the same. Without a text, the heading stands
   * alone.
   */
  blocks: readonly { title: string; text: string | undefined }[];
}

/** A few texts, each under its heading. */
export const InfoSheet = ({ navigator, blocks }: Props) => (
  <Overlay navigator={navigator}>
    {() => (
      <View style={styles.content}>
        {blocks.map(({ title, text }, index) => (
          <View key={title} style={index === blocks.length - 1 && styles.last}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
    )}
  </Overlay>
);

/**
 * Only the final block gets the minimum height: of three, the one at index 2. The others get
 * false, which React Native skips.
 */
const styles = StyleSheet.create({
  content: {
    gap: 16,
    padding: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  last: { minHeight: 80 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  text: { fontSize: 15, lineHeight: 22 },
});
