/*
 * Draws the lines of a bill and, below them, coloured banners, in the order in which they were
 * given. Nothing is added up here: titles, values and messages are printed as they come. Presses
 * leave in two ways: a row's link hands its code and event to the caller, while a banner tells the
 * caller and then follows its own link.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { InstantSummaryBanner, InstantSummaryRow } from "../InstantCartData";

/**
 * Cart and order pass the same rows; the callbacks decide how much of them can be pressed.
 */
interface Props {
  orderSummary: readonly InstantSummaryRow[] | undefined;
  banners?: readonly InstantSummaryBanner[];
  /** Gets what the server has put behind a row, and the event that tells of the press. */
  onCTAPress?: (code: string, event?: string) => void;
  /**
   * Called on the press of a banner that has a link, before the link is followed.
   */
  onNudgeClick?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What a cart or an order comes to, as the server adds it up, and what there is to say about it. */
export const InstantOrderSummary = (props: Props) => (
  <View style={[styles.summary, props.style]}>
    {present(props.orderSummary).map((row, index) => (
      <Row key={`${row.title} ${index}`} {...row} onCTAPress={props.onCTAPress} />
    ))}
    {present(props.banners).map((banner) => (
      <Banner key={banner.text} {...banner} onNudgeClick={props.onNudgeClick} />
    ))}
  </View>
);

/**
 * One line of the bill, with its message and link below. The list keys it by title and index
 * together, so two rows called Fee become Fee 0 and Fee 1 and don't clash.
 */
function Row(row: InstantSummaryRow & Pick<Props, "onCTAPress">) {
  const { title, value, isTotal, icon, message, cta, onCTAPress } = row;
  // Used twice, for the title and for the paragraphs of the value, so both sides of a row match.
  // The total's style comes second, and its size of 16 wins over 14.
  const text = [styles.text, isTotal && styles.total];
  // A code that isn't empty also proves that there is a cta, which is why its text and event are
  // read below without a question mark.
  const code = cta?.code;
  // The link needs a code, a text and a handler. A caller that leaves out onCTAPress gets the same
  // rows without links. The total is set apart by a line above it.
  return (
    <View style={[styles.entry, isTotal && styles.last]}>
      <View style={styles.row}>
        {icon ? <StaticImage url={icon} width={16} /> : null}
        <Text allowFontScaling style={[text, styles.title]}>
          {title}
        </Text>
        <HtmlView value={value} stylesheet={{ p: text }} />
      </View>
      {message ? (
        <Text allowFontScaling style={styles.message}>
          {message}
        </Text>
      ) : null}
      {code && cta.text && onCTAPress ? (
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => onCTAPress(code, cta.event)}
          style={styles.cta}
        >
          <HtmlView value={cta.text} stylesheet={{ p: styles.ctaText }} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * A strip in the colours that come with its data, pressed as a whole.
 */
function Banner(banner: InstantSummaryBanner & Pick<Props, "onNudgeClick">) {
  const { text, icon, bgColor, textColor, url, onNudgeClick } = banner;
  // The caller hears of the press first, so its handler has run by the time the deep link starts
  // to lead elsewhere.
  const follow = () => {
    onNudgeClick?.();
    if (url) EventEmitter.handleDeepLink({ link: url, payload: "inAppDeepLink" });
  };
  // Without a url the banner is still drawn, but it can't be pressed and has no arrow.
  return (
    <Touchable
      accessibilityLabel={undefined}
      disabled={!url}
      onPress={follow}
      style={[styles.banner, { backgroundColor: bgColor }]}
    >
      {icon ? <StaticImage url={icon} width={20} /> : null}
      <Text allowFontScaling style={[styles.bannerText, { color: textColor }]}>
        {text}
      </Text>
      {url ? <Image source={ThemeManager.icons.instantArrowGrayLarge()} style={styles.arrow} /> : null}
    </Touchable>
  );
}

/**
 * The title grows and shrinks, which pushes the value to the far end and lets a long title wrap
 * instead of pushing the value out.
 */
const styles = StyleSheet.create({
  summary: { gap: 10 },
  entry: { gap: 4 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  last: { paddingTop: 10, borderTopWidth: 1, borderTopColor: "$instantProductBoxBorderGray" },
  title: { flexGrow: 1, flexShrink: 1 },
  text: { fontSize: 14, color: "$instantGrayColor" },
  total: { fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  message: {
    alignSelf: "flex-start",
    paddingHorizontal: 8,
    paddingVertical: 4,
    fontSize: 12,
    borderRadius: 6,
    color: "$instantGreenColor",
    backgroundColor: "#E3F4E9",
  },
  cta: { alignSelf: "flex-start" },
  ctaText: { fontSize: 12, lineHeight: 18, color: "$instantStatusBlue" },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 44,
    padding: 10,
    borderRadius: 8,
  },
  bannerText: { flex: 1, fontSize: 13, fontWeight: "bold" },
  arrow: { width: 16, height: 16 },
});
