/*
 * Holds the shared styles for shadows, texts, switches and full-screen pictures, and offers them
 * as methods of one class. Each style is built when it is asked for, so its colours and
 * marketplace are those of that moment. Platform and screen size, by contrast, are read once when
 * the module loads. Text styles come in two kinds: base styles with family, size and colour, and
 * weight styles that are laid over them.
 */
import { Dimensions, I18nManager, Platform } from "react-native";
import type { ScreenOptions } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import { Colors } from "./Colors";
import { Metrics } from "./Metrics";
import { themePart } from "./themePart";

const colors = new Colors();
const metrics = new Metrics();

const isAndroid = Platform.OS === "android";
/**
 * These keep the size the window had at loading, even if it turns later. Lengths that must follow
 * the window come from Metrics.
 */
const { width: screenWidth, height: screenHeight } = Dimensions.get("window");

const font = (latin: string, arabic = "Cairo") => (I18nManager.isRTL ? arabic : latin);

/** Android knows weights by their own font files. */
const weight = (latin: string, arabic: string, fontWeight: "500" | "600") =>
  isAndroid ? { fontFamily: font(latin, arabic) } : { fontWeight };

const styles = {
  // The strength sits in the colour's alpha, so shadowOpacity has to stay 1 or the two would
  // multiply. The argument leaves the elevation as it is.
  shadow: (opacity = 0.04) => ({
    shadowOffset: { width: 1, height: 1 },
    shadowColor: `rgba(0, 0, 0, ${opacity})`,
    shadowOpacity: 1,
    elevation: 1,
  }),
  shadow2: () => ({
    shadowColor: "grey",
    shadowOffset: { width: 0, height: 3.2 },
    shadowOpacity: 0.1,
    shadowRadius: 3.2,
    elevation: 2.5,
  }),
  shadow3: () => ({
    shadowColor: "black",
    shadowOffset: { width: 0, height: 7 },
    shadowOpacity: 0.4,
    shadowRadius: 8,
    elevation: 10,
  }),
  // The constant assertion keeps the position as the literal "absolute"; widened to a plain string
  // it would not fit a style type.
  backgroundImage: () =>
    ({
      position: "absolute",
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      width: screenWidth,
      height: screenHeight,
    }) as const,
  splashCoverImage: () => ({ flex: 1, width: screenWidth, height: screenHeight }),
  baseTextStyle: () => ({
    textAlign: "left" as const,
    fontFamily: font("Proxima Nova"),
    fontSize: 13,
    color:
      Marketplace.isDaily() || Marketplace.isGrocery() ? colors.blackColor() : colors.charcoalGreyColor(),
  }),
  // Unlike the base text style, which says left in both directions, an input has its side chosen
  // by the reading direction.
  baseTextInputStyle: () => ({
    textAlign: I18nManager.isRTL ? ("right" as const) : ("left" as const),
    fontFamily: font("Proxima Nova"),
    color: colors.charcoalGreyColor(),
  }),
  // Android gets just a family and other platforms just a weight. Put it after a base style:
  // placed before, its family would be overwritten on Android.
  semiboldTextStyle: () => weight("Proxima Nova_semibold", "Cairo_semibold", "600"),
  statusBarStyle: (): ScreenOptions => ({
    statusBar: { backgroundColor: colors.whiteColor(), style: "dark" },
  }),
  // Reading left to right it adds no key at all, so a line height set earlier in a merged style
  // survives.
  lineHeightRTL: (lineHeight?: number) => (I18nManager.isRTL ? { lineHeight } : {}),
  // Outside daily the empty object overrides nothing, and the switch keeps whatever else it is
  // given.
  baseSwitchStyles: () =>
    Marketplace.isDaily()
      ? {
          circleSize: 15,
          barHeight: 17,
          circleBorderWidth: 0,
          switchLeftPx: 1.5,
          switchRightPx: 1.5,
          switchWidthMultiplier: 2.5,
          innerCircleStyle: {
            shadowColor: colors.blackColor(),
            shadowOffset: { width: 0, height: 1 },
            shadowOpacity: 0.25,
            shadowRadius: 4,
            elevation: 6,
          },
          backgroundActive: colors.greenColor(),
          backgroundInactive: colors.grayColor(),
        }
      : {},
  instantBaseTextStyle: () => ({
    textAlign: "left" as const,
    fontFamily: font("Proxima Nova"),
    fontSize: 14,
    color: colors.instantCTAColor(),
  }),
  // Names no font family, so that has to come from the style it is combined with.
  instantHeadingStyle: () => ({
    fontSize: metrics.instantHeading(),
    fontWeight: "bold" as const,
    color: colors.instantCTAColor(),
  }),
  instantItemImageBorderStyle: () => ({
    borderWidth: 1,
    borderColor: colors.instantProductBoxBorderGray(),
    borderRadius: 4,
  }),
  zurBaseTextStyle: () => ({
    textAlign: "left" as const,
    fontFamily: font("Inter"),
    fontSize: 13,
    color: colors.blackColor(),
  }),
  zurSemiboldTextStyle: () => weight("Inter-SemiBold", "Cairo_semibold", "600"),
  // In right-to-left layouts Android gets the regular Cairo here, as it is given no medium file of
  // that family.
  zurMediumTextStyle: () => weight("Inter-Medium", "Cairo", "500"),
};

/**
 * The static values can be read without an instance. The direction among them is fixed at loading,
 * while the font choice above asks for it at each call.
 */
export class Styles extends themePart(styles) {
  static readonly isAndroid = isAndroid;
  static readonly isRTL = I18nManager.isRTL;
  static readonly screenWidth = screenWidth;
  static readonly screenHeight = screenHeight;
}
