/*
 * Lays out a card with an optional title, a headline, a picture and a row of stars, and puts
 * further content below a dashed line if there is any. The card holds no state: a press goes out
 * through onRate, and the stars change only when the parent passes a new number. The headline is a
 * polite live region, so a screen reader reads it out when its text changes.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ratingWords } from "../ratingWords";
import { Star } from "./Star";

interface Props {
  title?: string;
  /** In large letters. */
  headline: string;
  /**
   * Called on each render and placed beside the texts in the header.
   */
  renderPicture: () => ReactNode;
  /**
   * Goes to each Star as currentRate, beside that star's own number counted from 1.
   */
  stars: number;
  onRate: (stars: number) => void;
  /** What else can be said. */
  children?: ReactNode;
}

/** One matter to rate: stars, and then what there is to say about them. */
export const Card = ({ title, headline, renderPicture, stars, onRate, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.header}>
      <View style={styles.texts}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <Text aria-live="polite" style={styles.headline}>
          {headline}
        </Text>
      </View>
      {renderPicture()}
    </View>
    <View style={styles.stars}>
      {ratingWords.map((word, index) => (
        <Star key={word} index={index + 1} currentRate={stars} onPress={onRate} />
      ))}
    </View>
    {children ? (
      <>
        <View style={styles.separator} />
        {children}
      </>
    ) : null}
  </View>
);

/**
 * `flexShrink` on the texts lets a long headline wrap instead of pushing the picture out of the
 * card.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: "$whiteColor" },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 19, color: "$foodSlateGray" },
  headline: { fontSize: 22, lineHeight: 28, fontWeight: "bold", color: "$foodChineseBlack" },
  stars: { flexDirection: "row", alignItems: "center", gap: 20, height: 50 },
  separator: { borderTopWidth: 1, borderStyle: "dashed", borderColor: "$foodBrightGray" },
});
