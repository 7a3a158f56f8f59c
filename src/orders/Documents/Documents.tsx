/*
 * Renders a wrapping row of links, one for each document, and opens the pressed one in the PDF
 * viewer screen. The list goes through present first, and when nothing is left the component
 * renders nothing, so callers needn't check for papers themselves.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Image, type ImageSource } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";

export interface OrderDocument {
  name: string;
  /** Of a PDF. */
  url: string;
}

interface Props {
  /**
   * The url is also the React key of a link, so it should occur once in a list.
   */
  documents?: readonly OrderDocument[] | null;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Wins over icon: with both given, only the names are shown.
   */
  hideIcon?: boolean;
  icon?: () => ImageSource;
}

/** Links to the invoices and other papers of an order, a return or a complaint. */
export function Documents({ documents, navigator, style, textStyle, hideIcon, icon }: Props) {
  const links = present(documents);
  if (links.length === 0) return null;
  // Pushes the viewer onto the given navigator with the bottom tabs hidden, so the page has the
  // whole height.
  const open = (url: string) =>
    void navigator.push({
      screen: "zarn.PDFViewerScreen",
      passProps: { url },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // Anything but a function falls back to the document icon. The getter is called while rendering,
  // once for each link that shows an icon.
  const getIcon = typeof icon === "function" ? icon : ThemeManager.icons.document;
  return (
    <View style={[styles.row, style]}>
      {links.map(({ name, url }) => (
        <Touchable
          key={url}
          accessibilityLabel={undefined}
          accessibilityRole="link"
          onPress={() => open(url)}
          style={styles.link}
        >
          {hideIcon ? null : <Image source={getIcon()} style={styles.icon} />}
          <Text style={[styles.name, textStyle]}>{name}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 20, rowGap: 12 },
  link: { flexDirection: "row", alignItems: "center", gap: 6 },
  icon: { width: 18, height: 18 },
  name: { textDecorationLine: "underline", color: "$accentColor" },
});
