/*
 * Strips the line feeds from a server text, wraps it in a container and a paragraph, and hands it
 * to HtmlRenderer with the theme's tag styles and a way to draw pictures. The caller's stylesheet
 * replaces the base styles tag by tag, except that its p is merged over the base text style and
 * serves the container too. Null and undefined draw as an empty text.
 */
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { HtmlRenderer, type HtmlRendererProps } from "./HtmlRenderer";
import { type MarkupElement, pictureAddress } from "./markup";

export interface HtmlViewProps extends Omit<HtmlRendererProps, "value" | "addLineBreaks" | "renderNode"> {
  value?: string | null;
}

const bold: TextStyle = { fontWeight: "bold" };

/** The shop's own tags beside the usual ones. */
const baseStyle = (): Record<string, TextStyle> => {
  const { colors, styles } = ThemeManager;
  return {
    highlight: { ...bold, color: colors.greenColor() },
    gray: { ...bold, color: colors.charcoalGreyColor() },
    b: bold,
    a: { color: colors.blueColor() },
    em: bold,
    error: { color: colors.redColor() },
    semibold: styles.semiboldTextStyle(),
    instantblue: { color: colors.instantStatusBlue() },
    steel: { color: colors.steelColor() },
    large: { fontSize: 19 },
  };
};

const standardSize = 20;

function drawPicture({ name, attribs }: MarkupElement) {
  if (name !== "img") return undefined;
  const uri = pictureAddress(attribs.src);
  // Unlike undefined, an empty string tells the renderer that the element is dealt with, so a
  // refused address draws nothing.
  if (!uri) return "";
  // A missing length parses to NaN and, like 0, falls back to the other side and then to
  // standardSize: a width of "24px" alone gives 24 by 24.
  const [width, height] = [attribs.width, attribs.height].map((length) => Number.parseInt(length ?? "", 10));
  return (
    <Image
      source={{ uri }}
      accessibilityLabel={attribs.alt || undefined}
      resizeMode="contain"
      style={{ width: width || height || standardSize, height: height || width || standardSize }}
    />
  );
}

/** A short text from the server with its bold parts, colours, links and small pictures. */
export function HtmlView({ value, stylesheet, ...rest }: HtmlViewProps) {
  const paragraph: StyleProp<TextStyle> = StyleSheet.flatten([
    ThemeManager.styles.baseTextStyle(),
    stylesheet?.p,
  ]);
  return (
    <HtmlRenderer
      {...rest}
      value={`<container><p>${String(value ?? "").replace(/[\r\n]/g, "")}</p></container>`}
      stylesheet={{ ...baseStyle(), ...stylesheet, p: paragraph, container: paragraph }}
      addLineBreaks
      renderNode={drawPicture}
    />
  );
}
