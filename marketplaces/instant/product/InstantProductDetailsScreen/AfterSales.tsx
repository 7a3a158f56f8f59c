/*
 * Draws the blocks of a product's page that hold HTML text: payment cards, and rows about returns
 * or warranty. Neither component opens a link itself. Each hands it to a callback, so the caller
 * decides where it leads.
 */
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantAfterSales, InstantProductDetails } from "../../catalog/InstantProductDetails";

/**
 * Cards without content are filtered out before they are numbered. Of two cards where the first is
 * empty, the second is drawn with key 0.
 */
interface CardsProps {
  cards: NonNullable<InstantProductDetails["coBrandedCards"]>;
  onLinkPress: (link: string) => void;
}

/** What the shop's own payment cards give on top. */
export const CoBrandedCards = ({ cards, onLinkPress }: CardsProps) =>
  cards
    .filter(({ content }) => content)
    .map(({ icon, backgroundImage, content }, index) => (
      <View key={index} style={styles.card}>
        {backgroundImage ? <Image source={backgroundImage} resizeMode="cover" style={fill} /> : null}
        {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
        <HtmlView value={content} onLinkPress={onLinkPress} style={styles.words} />
      </View>
    ));

interface RowProps {
  row: InstantAfterSales | undefined;
  /**
   * Gets the row's own link, whichever part of the row is pressed. The text in it is given no link
   * handler.
   */
  onPress: (link: string) => void;
}

/** How the product can be given back, or is guaranteed. */
export function AfterSalesRow({ row, onPress }: RowProps) {
  // The text decides: a row with just an icon or a link draws nothing.
  if (!row?.text) return null;
  const { icon, link, text } = row;
  // Built once, so the row looks the same with and without a link.
  const content = (
    <>
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <HtmlView value={text} style={styles.words} />
    </>
  );
  // Without a link there is nothing to press, so the row is a plain view and has no arrow.
  if (!link) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable accessibilityLabel={undefined} onPress={() => onPress(link)} style={styles.row}>
      {content}
      <Image source={ThemeManager.icons.instantArrowRightLarge()} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The card clips its contents because the background picture fills it and would otherwise stick
 * out at the rounded corners. The words take the width that the icon and arrow leave.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginHorizontal: "$edgeSpacing",
    marginTop: 12,
    padding: 12,
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: "$instantFadedBlueColor",
  },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
  },
  icon: { width: 24, height: 24 },
  words: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
