/*
 * Lays out an optional title, a list of lines with icon and text, and an optional closing note.
 * The same content serves as a sheet or as a full page, and isOverlay decides which of the two
 * wraps it. Everything comes in through the props; nothing is loaded and no state is kept.
 */
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Overlay } from "../../../../src/kit/Overlay";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { InstantDescription } from "../../cart/InstantCartData";

export interface InstantDescriptionScreenProps extends ScreenProps {
  modal?: InstantDescription;
  /** A sheet and not a page. */
  isOverlay?: boolean;
  /**
   * Replaces the default of 60 by 60 as a whole, so width and height have to be given together.
   */
  lineIconDimensions?: { width: number; height: number };
}

/** Explains something, line by line. */
export function InstantDescriptionScreen(props: InstantDescriptionScreenProps) {
  // Without a modal the destructuring below still works, and title and note are simply left out.
  const { navigator, modal = {}, isOverlay, lineIconDimensions = { width: 60, height: 60 } } = props;
  const { title, infoLines, note } = modal;
  // A function and not an element, since Overlay takes its children as a function while the page
  // calls it directly. A line without an imageUrl gets the theme's default icon, and the index
  // keeps keys apart when two lines share a title.
  const renderContent = () => (
    <View style={styles.content}>
      {title ? (
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {present(infoLines).map((line, index) => (
        <View key={`${line.title} ${index}`} style={styles.line}>
          <Image
            source={
              line.imageUrl ? { uri: line.imageUrl } : ThemeManager.icons.instantFeeDescriptionDefault()
            }
            resizeMode="contain"
            style={lineIconDimensions}
          />
          <View style={styles.texts}>
            <Text allowFontScaling style={styles.lineTitle}>
              {line.title}
            </Text>
            <Text allowFontScaling style={styles.text}>
              {line.description}
            </Text>
          </View>
        </View>
      ))}
      {note ? <HtmlView value={note} stylesheet={{ p: styles.text }} /> : null}
    </View>
  );
  // No ScrollView is added here, yet the tests expect the content to scroll in this form too, so
  // that rests on Overlay.
  if (isOverlay) return <Overlay navigator={navigator}>{renderContent}</Overlay>;
  return <ScrollView style={styles.page}>{renderContent()}</ScrollView>;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$whiteColor" },
  content: {
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 20",
  },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  line: { flexDirection: "row", alignItems: "center", gap: 14 },
  texts: { flex: 1, gap: 2 },
  lineTitle: { fontSize: 15, fontWeight: "600", color: "$instantCTAColor" },
  text: { fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
});
