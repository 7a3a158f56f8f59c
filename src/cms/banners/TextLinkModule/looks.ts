import type { TextStyle, ViewStyle } from "react-native";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CmsModuleItem } from "../../CmsPage";
import { wishedStyle } from "../wishedStyle";

/** A text, as the server may want it. */
type Wishes<Part extends string> = {
  [Member in `${Part}${"Color" | "TextAlign" | "FontWeight" | "BackgroundColor"}`]?: string;
} & { [Member in `${Part}${"FontSize" | "PaddingVertical" | "PaddingHorizontal"}`]?: number };

export interface TextLinks extends CmsModuleItem, Wishes<"title">, Wishes<"summary"> {
  titleText?: string;
  summaryText?: string;
  links?: readonly { linkText?: string; linkUrl?: string }[];
  linkBorderColor?: string;
  linkBorderWidth?: number;
  linkBackgroundColor?: string;
  linkPaddingHorizontal?: number;
  linkPaddingVertical?: number;
  linkTextColor?: string;
  linkTextAlign?: string;
  linkTextFontSize?: number;
  linkTextFontWeight?: string;
}

/** Only what is set: nothing, nought and an empty text leave the standard look. */
const set = (style: ViewStyle): ViewStyle =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value));

const textStyle = (wishes: Parameters<typeof wishedStyle>[0]): TextStyle => ({
  ...wishedStyle(wishes),
  ...(wishes.fontWeight === "semibold" && ThemeManager.styles.semiboldTextStyle()),
});

export const titleStyle = (row: TextLinks): TextStyle => ({
  ...textStyle({
    color: row.titleColor || row.textColor,
    textAlign: row.titleTextAlign,
    fontSize: row.titleFontSize,
    fontWeight: row.titleFontWeight,
  }),
  ...set({
    backgroundColor: row.titleBackgroundColor,
    paddingVertical: row.titlePaddingVertical,
    paddingHorizontal: row.titlePaddingHorizontal,
  }),
});

export const summaryStyle = (row: TextLinks): TextStyle => ({
  ...textStyle({
    color: row.summaryColor || row.textColor,
    textAlign: row.summaryTextAlign,
    fontSize: row.summaryFontSize,
    fontWeight: row.summaryFontWeight,
  }),
  ...set({
    backgroundColor: row.summaryBackgroundColor,
    paddingVertical: row.summaryPaddingVertical,
    paddingHorizontal: row.summaryPaddingHorizontal,
  }),
});

export const linkStyle = (row: TextLinks): ViewStyle =>
  set({
    borderColor: row.linkBorderColor || row.textColor,
    borderWidth: row.linkBorderWidth,
    backgroundColor: row.linkBackgroundColor,
    paddingHorizontal: row.linkPaddingHorizontal,
    paddingVertical: row.linkPaddingVertical,
  });

export const linkTextStyle = (row: TextLinks): TextStyle =>
  textStyle({
    color: row.linkTextColor || row.textColor,
    textAlign: row.linkTextAlign,
    fontSize: row.linkTextFontSize,
    fontWeight: row.linkTextFontWeight,
  });
