/*
 * Measures its children once they are laid out and, if they are higher than initialHeight, cuts
 * them to it and adds a button that switches between folded and full. The first layout is
 * unrestricted, and its height decides whether there is anything to fold. The look of the button
 * is chosen by marketplace.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { byMarketplace } from "../../marketplace/byMarketplace";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Button } from "../Button";
import { Image } from "../Image";

export interface ShowMoreContentProps {
  /** Longer content is folded to this height. */
  initialHeight?: number;
  /**
   * Read for the first render only; changing it later neither folds nor unfolds.
   */
  renderExpanded?: boolean;
  children?: ReactNode;
}

/** Folds long content, with a button that shows all of it. */
export function ShowMoreContent(props: ShowMoreContentProps) {
  const { initialHeight = 300, renderExpanded = false, children } = props;
  const [isExpanded, setExpanded] = useState(renderExpanded);
  // Goes from false to true and never back. Content of 500 is long against 300, but once folded it
  // measures 300, which is no longer more than 300; without keeping the earlier answer it would
  // unfold, be measured again and fold without end.
  const [isLong, setLong] = useState(false);
  const look = looks();
  // Names what the next press will do, not the present state.
  const title = I18n.t(isExpanded ? "view_less" : "view_more");
  return (
    <>
      <View
        onLayout={({ nativeEvent }) => setLong((was) => was || nativeEvent.layout.height > initialHeight)}
        // Not held before it is known to be long: a phone measures a text no higher than its frame allows.
        style={[styles.content, isLong && !isExpanded && { height: initialHeight }]}
      >
        {children}
      </View>
      {isLong && (
        <Button
          title={Marketplace.isZarn() ? title.toUpperCase() : title}
          accessibilityState={{ expanded: isExpanded }}
          onPress={() => setExpanded(!isExpanded)}
          style={look.button}
          textStyle={look.text}
          renderAfter={
            Marketplace.isInstant()
              ? () => (
                  <Image
                    source={ThemeManager.icons.instantArrowDown()}
                    style={[styles.arrow, isExpanded && styles.turned]}
                  />
                )
              : undefined
          }
        />
      )}
    </>
  );
}

/**
 * The hidden overflow does the cutting: with a height alone, the rest of the content could run
 * over the button.
 */
const styles = StyleSheet.create({
  content: { overflow: "hidden" },
  arrow: { width: 12, height: 12, marginStart: 4, tintColor: "$instantHighlightBlue" },
  turned: { transform: [{ rotate: "180deg" }] },
});

/**
 * A bare object, so that daily can use it whole and others can spread it and add a border. The
 * const assertion keeps "center" a literal, as the style types require.
 */
const plain = { alignSelf: "center", marginTop: 10, paddingVertical: 9, paddingHorizontal: 50 } as const;

const zarn = StyleSheet.create({
  button: {
    marginTop: 16,
    paddingHorizontal: 16,
    height: 40,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 8,
  },
  text: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
const instant = StyleSheet.create({
  button: { flexDirection: "row", alignSelf: "flex-start", marginTop: 8 },
  text: { ...ThemeManager.styles.semiboldTextStyle(), color: "$instantHighlightBlue" },
});
const daily = StyleSheet.create({
  button: plain,
  text: { fontSize: "$increasedMediumFont", textDecorationLine: "underline", color: "$blackColor" },
});
const others = StyleSheet.create({
  button: { ...plain, borderWidth: 1, borderColor: "$accentColor" },
  text: { fontWeight: "bold", color: "$accentColor" },
});

/**
 * Being a function, it asks for the marketplace at each render and not once when the module loads.
 */
const looks = () => byMarketplace({ default: others, zarn, instant, daily });
