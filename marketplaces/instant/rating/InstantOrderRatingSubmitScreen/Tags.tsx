/*
 * Draws the tags of one group as checkboxes that wrap onto further rows, below an optional title
 * and subtitle. It keeps no choice itself: the chosen codes come in, a press reports a code, and
 * the look changes when the owner renders it with a new list. Codes are compared and reported,
 * while texts are only shown.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { InstantOrderRatingTagGroup } from "../InstantOrderRatingData";

interface Props {
  group: InstantOrderRatingTagGroup;
  /** Codes. */
  chosen: readonly string[];
  /**
   * Gets the same code for choosing and for taking back; the receiver tells the two apart by what
   * is chosen already.
   */
  onPress: (code: string) => void;
}

/** Things that can be said with a press. */
export const Tags = ({ group: { title, subtitle, tags }, chosen, onPress }: Props) => (
  <View style={styles.group}>
    {title ? (
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    ) : null}
    {subtitle ? (
      <Text allowFontScaling style={styles.subtitle}>
        {subtitle}
      </Text>
    ) : null}
    <View style={styles.tags}>
      {present(tags).map(({ code, text }, index) => {
        // Two tags with the same code would be chosen together, as only codes are compared. The
        // index in the key below still keeps them apart for React.
        const isChosen = chosen.includes(code);
        return (
          <Touchable
            key={`${code}-${index}`}
            accessibilityLabel={undefined}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onPress(code)}
            style={[styles.tag, isChosen && styles.chosen]}
          >
            <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
            {isChosen ? (
              <Image source={ThemeManager.icons.instantPillSelected()} style={styles.mark} />
            ) : null}
          </Touchable>
        );
      })}
    </View>
  </View>
);

/**
 * The mark is positioned absolutely, 6 beyond the top end corner, so it takes no room in the row.
 * Clipping the tag's overflow would cut it off.
 */
const styles = StyleSheet.create({
  group: { gap: 10 },
  title: { fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  subtitle: { fontSize: 14, color: "$instantGrayColor" },
  tags: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  tag: {
    minHeight: 40,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 10,
  },
  chosen: { borderColor: "$instantCTAColor" },
  text: { fontSize: 14, color: "$instantCTAColor" },
  chosenText: { fontWeight: "bold" },
  mark: {
    position: "absolute",
    top: -6,
    end: -6,
    width: 16,
    height: 16,
    padding: 3,
    borderRadius: 8,
    backgroundColor: "$instantFadedBlueColor",
  },
});
