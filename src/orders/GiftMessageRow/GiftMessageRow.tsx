/*
 * Renders a tinted row with an optional icon, the gift message as HTML, and a link to further
 * notes. The notes are filtered once, and the same filtered list decides whether the link appears
 * and fills the sheet that it opens. The row keeps no state, so what it shows follows from its
 * props.
 */
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image, type ImageSource } from "../../kit/Image";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { presentTexts } from "../../utils/presentTexts";

export interface GiftMessageRowProps {
  /** Text with mark-up. */
  message?: string;
  /**
   * A getter rather than a picture, called on each render; without it the message starts at the
   * edge of the row.
   */
  icon?: () => ImageSource;
  /** More to know, in a sheet that the navigator opens. */
  notes?: readonly string[] | null;
  /**
   * Pass it along with notes: the link depends on the notes alone, and without a navigator its
   * press does nothing.
   */
  navigator?: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  messageStyle?: StyleProp<ViewStyle>;
  /**
   * Adds the theme's shadow between the row's own look and style, so style can still override it.
   */
  showShadow?: boolean;
}

/** Says that something is a gift, and what was written to go with it. */
export function GiftMessageRow(props: GiftMessageRowProps) {
  const { message, icon, navigator, showShadow } = props;
  // What presentTexts leaves of the notes; if that is empty, the link isn't drawn.
  const messages = presentTexts(props.notes);
  const showNotes = () => {
    if (!navigator) return;
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.LearnMoreScreen",
      passProps: { icon: ThemeManager.images.giftYellow, title: I18n.t("gift_order"), messages },
    });
  };
  return (
    <View style={[styles.row, showShadow && ThemeManager.styles.shadow2(), props.style]}>
      {typeof icon === "function" ? <Image source={icon()} style={[styles.icon, props.iconStyle]} /> : null}
      <HtmlView
        value={message}
        stylesheet={{ p: styles.text }}
        style={[styles.message, props.messageStyle]}
      />
      {messages.length > 0 ? (
        <Button title={I18n.t("learn_more")} onPress={showNotes} textStyle={styles.link} />
      ) : null}
    </View>
  );
}

/**
 * The message takes the width that icon and link leave. The text style reaches only the paragraphs
 * of the HTML, by their p tag.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$zarnSystemOrangeTint",
  },
  icon: { width: 20, height: 20 },
  message: { flex: 1 },
  text: { fontSize: 13, lineHeight: 19 },
  link: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
