/*
 * Shows the cart's lines as a strip of tiles that scrolls sideways, with an optional tag above and
 * an optional disclaimer below. The lines come straight from the store; nothing is changed here,
 * as tiles and the title's link both open the edit overlay. The tag's press goes up to the screen
 * with its code and event. The strip's scroll position is kept in a ref, which the nudge for
 * Android relies on.
 */
import { useEffect, useRef, useState } from "react";
import { Platform, ScrollView } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Price } from "../../../../src/kit/Price";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantCartLine } from "../InstantCartData";
import { InstantItemPicture } from "../InstantItemPicture";
import { Section } from "./Section";

interface Props {
  navigator: ScreenNavigator;
  /** Gets what the server has put behind a button, and the event that tells of the press. */
  onCTAPress: (code: string, event: string) => void;
}

/** What is about to be ordered, side by side. A press opens all of it to change. */
export function ItemsSection({ navigator, onCTAPress }: Props) {
  // The tiles are keyed by itemCode. A line without one falls back to sku and position, so two
  // lines of sku A at the start become "A 0" and "A 1" and don't clash.
  const items = useAppSelector(({ instantCart }) => instantCart.cartData.items);
  // The title uses the cart's own count, while the nudge follows the number of lines: a line's
  // quantity may change without a tile coming or going.
  const count = useAppSelector(({ instantCart }) => instantCart.cartData.count);
  const { strip, offset } = useNudgedStrip(items.length);
  const edit = () => void oneAtATime(navigator).showOverlay({ screen: "zarn.InstantCartEditScreen" });
  return (
    <Section
      isWide
      title={I18n.t("instant_cart_count", { count })}
      link={{ text: I18n.t("change"), onPress: edit }}
    >
      <Header onCTAPress={onCTAPress} />
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // A ref and not state, so scrolling doesn't render the section again.
          offset.current = nativeEvent.contentOffset.x;
        }}
        contentContainerStyle={styles.strip}
      >
        {items.map((line, index) => (
          <Tile key={line.itemCode ?? `${line.sku} ${index}`} line={line} onPress={edit} />
        ))}
      </ScrollView>
      <Disclaimer />
    </Section>
  );
}

/** Android draws what has come into a strip, or left it, only once the strip moves. */
function useNudgedStrip(count: number) {
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  // Starts at the present count, so the effect's first run finds no difference and leaves a fresh
  // strip where it is.
  const shown = useRef(count);
  // Runs after the new tiles have been committed; a scroll during render would come before them.
  useEffect(() => {
    if (shown.current === count) return;
    shown.current = count;
    // One point is enough to make it move. If a line is removed at offset 120, the strip goes to
    // 121; at the very start it goes from 0 to 1. Scrolling to the same offset would move nothing.
    if (Platform.OS === "android") strip.current?.scrollTo({ x: offset.current + 1 });
  }, [count]);
  return { strip, offset };
}

/**
 * A tag with the server's text and colours. Without text there is no tag; without a cta it stays
 * as a plain label that can't be pressed.
 */
function Header({ onCTAPress }: Pick<Props, "onCTAPress">) {
  const header = useAppSelector(({ instantCart }) => instantCart.cartData.itemsHeader);
  const { text, textColor, bgColor, icon, cta } = header ?? {};
  if (!text) return null;
  return (
    <Touchable
      accessibilityLabel={undefined}
      disabled={!cta}
      onPress={() => cta && onCTAPress(cta, "action_bundle_tag")}
      style={[styles.header, { backgroundColor: bgColor }]}
    >
      {icon ? <StaticImage url={icon} width={16} /> : null}
      <Text style={[styles.headerText, { color: textColor }]}>{text}</Text>
    </Touchable>
  );
}

/**
 * A priceText from the server, which may hold markup, takes precedence over the bare price. The
 * label is read as "Milk x2"; a missing title leaves just " x2" and not the word undefined.
 */
function Tile({ line, onPress }: { line: InstantCartLine; onPress: () => void }) {
  const { title, qty, price, priceText } = line;
  return (
    <Touchable accessibilityLabel={`${title ?? ""} x${qty}`} onPress={onPress} style={styles.tile}>
      <InstantItemPicture {...line} />
      {priceText ? (
        <HtmlView value={priceText} stylesheet={{ p: styles.price }} />
      ) : (
        <Price price={price} adjustsFontSizeToFit style={styles.price} />
      )}
    </Touchable>
  );
}

/** How something is given back; in one line until it is pressed. */
function Disclaimer() {
  const disclaimer = useAppSelector(({ instantCart }) => instantCart.cartData.warrantyReturnsDisclaimer);
  // Kept in this component alone, so it is closed again after a new mount.
  const [isOpen, setOpen] = useState(false);
  // Stands below both hooks, so that they run whether or not there is a text.
  if (!disclaimer?.text) return null;
  return (
    <Touchable
      accessibilityLabel={undefined}
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={styles.disclaimer}
    >
      {disclaimer.icon ? <StaticImage url={disclaimer.icon} width={16} /> : null}
      <Text numberOfLines={isOpen ? undefined : 1} style={styles.disclaimerText}>
        {disclaimer.text}
      </Text>
    </Touchable>
  );
}

/**
 * The header's radius is half its minimum height, 15 of 30, which makes the ends of a one-line tag
 * fully round.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 6,
    minHeight: 30,
    marginBottom: 10,
    marginHorizontal: "$edgeSpacing",
    paddingHorizontal: 10,
    borderRadius: 15,
  },
  headerText: { fontSize: 13, fontWeight: "600" },
  strip: { gap: 10, paddingHorizontal: "$edgeSpacing" },
  tile: { width: 76, gap: 4, alignItems: "center" },
  price: { fontSize: 13, fontWeight: "bold", color: "$instantCTAColor" },
  disclaimer: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 36,
    marginTop: 8,
    paddingHorizontal: "$edgeSpacing",
  },
  disclaimerText: { flex: 1, fontSize: 13, color: "$instantGrayColor" },
});
