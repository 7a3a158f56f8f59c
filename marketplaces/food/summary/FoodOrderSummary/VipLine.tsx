/*
 * Draws one row with a picture, a marked-up sentence and, where a press leads somewhere, an arrow.
 * The sentence goes through HtmlView with the styles that vipNudgeTextStyle builds on each call,
 * so the font of bold words follows the language of that moment.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** For what the server says of the membership. */
export const vipNudgeTextStyle = () => ({
  p: styles.text,
  highlight: styles.highlight,
  b: { fontWeight: "bold", ...(I18n.isRTL() && { fontFamily: "Cairo" }) } as const,
});

interface VipLineProps {
  /** With mark-up. */
  text: string;
  /**
   * Left out or null, it disables the row and hides the arrow; otherwise it gets the same
   * marked-up text that the row shows.
   */
  onPress?: ((text: string) => void) | null;
}

/** What the membership saves, or would save, on this order. */
export const VipLine = ({ text, onPress }: VipLineProps) => (
  <Touchable
    accessibilityLabel={undefined}
    disabled={!onPress}
    onPress={() => onPress?.(text)}
    style={styles.line}
  >
    <Image source={ThemeManager.icons.dailyPdpVip()} resizeMode="contain" style={styles.icon} />
    <HtmlView value={text} stylesheet={vipNudgeTextStyle()} style={styles.texts} />
    {onPress ? <Image source={ThemeManager.icons.arrowRightBlack()} style={styles.arrow} /> : null}
  </Touchable>
);

/**
 * vipNudgeTextStyle reads text and highlight, so a change to them reaches its users outside this
 * row too.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 32 },
  icon: { width: 30, height: 17 },
  texts: { flex: 1 },
  text: { fontSize: "$appFontSubhead", color: "$steelColor" },
  highlight: { ...ThemeManager.styles.semiboldTextStyle(), color: "$accentColor" },
  arrow: { width: 12, height: 12 },
});
