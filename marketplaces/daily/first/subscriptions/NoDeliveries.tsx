/*
 * Shows a centred notice of picture, title and text, with room beneath for whatever the caller
 * adds, such as a button.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  title: string;
  text: string;
  /**
   * Without one, the theme's picture for an empty day is used, looked up at each render.
   */
  picture?: ImageSource;
  /** A way on. */
  children?: ReactNode;
}

/** That nothing is delivered: on a day, in a week, or at all. */
export const NoDeliveries = ({ title, text, picture, children }: Props) => (
  <View style={styles.container}>
    <Image source={picture ?? ThemeManager.images.dailySubscriptionEmptyDay()} style={styles.picture} />
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text allowFontScaling style={styles.text}>
      {text}
    </Text>
    {children}
  </View>
);

/**
 * `flexGrow` lets the notice fill the free height of its parent and centre itself there.
 * `maxWidth` keeps the lines of the text short on wide screens.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 10, padding: 24 },
  picture: { width: 110, height: 110, marginBottom: 6 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: "bold", textAlign: "center" },
  text: { maxWidth: 300, fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
});
