/*
 * Turns the flat members of a text link row into styles for its title, summary and links. Member
 * names are built from a prefix and a suffix, in the types and in the lookups alike, so one
 * function serves several texts. Colours fall back to the row's `textColor`, and unset values are
 * left out so that the standard styles under them show through.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame } from "../../CmsPage";
import { wishedStyle } from "../wishedStyle";

type Heading = "title" | "summary";

/**
 * These prefixes must match the names in the data: "linkText" with "Color" reads `linkTextColor`.
 */
type Wished = Heading | "linkText";

/** A text, as the server may want it. */
type TextWishes = { [Member in `${Wished}Color`]?: string } & {
  [Member in `${Wished}TextAlign`]?: "left" | "center" | "right";
} & { [Member in `${Wished}FontWeight`]?: "normal" | "semibold" | "bold" } & {
  [Member in `${Wished}FontSize`]?: number;
};

/**
 * Only the headings have a ground and room of their own here; those of a link are plain members of
 * TextLinks.
 */
type HeadingWishes = { [Member in `${Heading}BackgroundColor`]?: string } & {
  [Member in `${Heading}${"PaddingVertical" | "PaddingHorizontal"}`]?: number;
};

export interface TextLinks extends Frame, TextWishes, HeadingWishes {
  titleText?: string;
  summaryText?: string;
  links?: readonly { linkText?: string; linkUrl?: string }[];
  linkBorderColor?: string;
  linkBorderWidth?: number;
  linkBackgroundColor?: string;
  linkPaddingHorizontal?: number;
  linkPaddingVertical?: number;
}

/** Only what is set: nothing, nought and an empty text leave the standard look. */
const set = (style: ViewStyle): ViewStyle =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value));

/**
 * Semibold is spread last, so the theme's semibold style wins over what `wishedStyle` gives for
 * the same keys. For other weights the spread of false adds nothing.
 */
function textStyle(row: TextLinks, text: Wished): TextStyle {
  const fontWeight = row[`${text}FontWeight`];
  return {
    ...wishedStyle({
      color: row[`${text}Color`] || row.textColor,
      textAlign: row[`${text}TextAlign`],
      fontSize: row[`${text}FontSize`],
      fontWeight,
    }),
    ...(fontWeight === "semibold" && ThemeManager.styles.semiboldTextStyle()),
  };
}

const headingStyle = (row: TextLinks, text: Heading): TextStyle => ({
  ...textStyle(row, text),
  ...set({
    backgroundColor: row[`${text}BackgroundColor`],
    paddingVertical: row[`${text}PaddingVertical`],
    paddingHorizontal: row[`${text}PaddingHorizontal`],
  }),
});

export const titleStyle = (row: TextLinks) => headingStyle(row, "title");
export const summaryStyle = (row: TextLinks) => headingStyle(row, "summary");
export const linkTextStyle = (row: TextLinks) => textStyle(row, "linkText");

/**
 * A border width of 0 is dropped by `set`, so the standard width of 1 stays.
 */
export const linkStyle = (row: TextLinks): ViewStyle =>
  set({
    borderColor: row.linkBorderColor || row.textColor,
    borderWidth: row.linkBorderWidth,
    backgroundColor: row.linkBackgroundColor,
    paddingHorizontal: row.linkPaddingHorizontal,
    paddingVertical: row.linkPaddingVertical,
  });
