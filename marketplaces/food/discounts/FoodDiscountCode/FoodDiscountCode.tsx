/*
 * Draws an offer as a dashed ticket with two lines of text, and a stub below it that carries the
 * third. The texts are HTML and are rendered with centred paragraphs at sizes taken from the
 * theme. The whole is one touch target, which is disabled when no handler is given.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodDiscountData } from "../../FoodDiscountData";

export interface FoodDiscountCodeProps {
  content: FoodDiscountData["generated"];
  /**
   * Changes only the stub's border to grey; whether the ticket can be pressed depends on onPress
   * alone.
   */
  isAutoapplied?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Ticket and stub have fixed heights, 56 and 28, so text that grew with the system's font size
 * would not fit.
 */
const unscaled = { allowFontScaling: false };

/** An offer as a ticket, with its code on the stub. */
export function FoodDiscountCode({ content, isAutoapplied, onPress, style }: FoodDiscountCodeProps) {
  // An offer without generated texts takes up no room at all.
  if (!content) return null;
  const { couponMessage1, couponMessage2, couponMessage3 } = content;
  const { appFontCallout, appFontFootnote, increasedBaseFont } = ThemeManager.metrics;
  const centred = (fontSize: number) => ({ p: { fontSize, textAlign: "center" as const } });
  return (
    <Touchable accessibilityLabel={undefined} disabled={!onPress} onPress={onPress} style={style}>
      <View style={styles.ticket}>
        <HtmlView
          value={couponMessage1}
          stylesheet={centred(appFontCallout())}
          nodeComponentProps={unscaled}
        />
        <HtmlView
          value={couponMessage2}
          stylesheet={centred(appFontFootnote())}
          nodeComponentProps={unscaled}
          style={styles.second}
        />
        <View style={[styles.notch, styles.startNotch]} />
        <View style={[styles.notch, styles.endNotch]} />
      </View>
      <View style={[styles.stub, isAutoapplied && styles.greyStub]}>
        <HtmlView
          value={couponMessage3}
          stylesheet={centred(increasedBaseFont())}
          nodeComponentProps={unscaled}
        />
      </View>
    </Touchable>
  );
}

/**
 * Spread into ticket, notches and stub so that their outlines match; as const keeps "dashed" a
 * literal type.
 */
const dashed = { borderWidth: 1, borderStyle: "dashed", borderColor: "$foodGreen" } as const;

/**
 * The notches are white circles cut off by the ticket's hidden overflow: 16 wide and moved out by
 * 10, each shows 6. Inside its borders the ticket is 54 high, so a top of 19 centres them: (54 -
 * 16) / 2. The stub's margin of -1 lays its top border over the ticket's bottom one.
 */
const styles = StyleSheet.create({
  ticket: {
    ...dashed,
    minWidth: 150,
    height: 56,
    justifyContent: "center",
    paddingHorizontal: 18,
    overflow: "hidden",
    borderRadius: 6,
    backgroundColor: "#EAF6EF",
  },
  second: { marginTop: 2 },
  notch: {
    ...dashed,
    position: "absolute",
    top: 19,
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  startNotch: { start: -10 },
  endNotch: { end: -10 },
  stub: {
    ...dashed,
    height: 28,
    justifyContent: "center",
    marginTop: -1,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: "$whiteColor",
  },
  greyStub: { borderColor: "$darkGrayColor" },
});
