/*
 * Draws a titled group of pills, of which several can be chosen at a time. The choice belongs to
 * the parent: a press works out the next list of codes and hands it to onChange, and the pills
 * change when that list comes back as chosen. The free space at the end of the row shrinks as
 * chosen pills grow, to keep the lines as they are.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodRatingPill } from "../../FoodOrderRatingData";

interface Props {
  title: string;
  pills: readonly FoodRatingPill[];
  /** Codes. */
  chosen: readonly string[];
  /**
   * Gets the whole new list, not the code that was pressed.
   */
  onChange: (chosen: readonly string[]) => void;
}

/**
 * The cross takes 10 of width and 4 of margin, as styles.cross says; they must change together
 * with this. With a and c chosen of a to d, 42 - 2 * 14 leaves 14. Choosing only d leaves 42, as
 * just the first three count.
 */
const CROSS = 14;

/** A chosen pill grows by its cross. With room for three of them at the end, no line breaks anew. */
export const getEndInset = (pills: readonly FoodRatingPill[], chosen: readonly string[]): number =>
  3 * CROSS - CROSS * pills.slice(0, 3).filter(({ code }) => chosen.includes(code)).length;

/** Things that can be said with a press. */
export function Pills({ title, pills, chosen, onChange }: Props) {
  // Without pills the title goes too.
  if (pills.length === 0) return null;
  const drawPill = ({ code, name }: FoodRatingPill) => {
    const isChosen = chosen.includes(code);
    // Makes a new list in both cases and leaves the parent's untouched. Codes stand in the order
    // of the presses: "tea" and then "hot" gives ["tea", "hot"].
    const press = () => onChange(isChosen ? chosen.filter((one) => one !== code) : [...chosen, code]);
    return (
      <Touchable
        key={code}
        accessibilityLabel={name}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChosen }}
        onPress={press}
        style={[styles.pill, isChosen && styles.chosen]}
      >
        <Text style={styles.name}>{name}</Text>
        {isChosen ? <Image source={ThemeManager.icons.foodBlackCrossIcon()} style={styles.cross} /> : null}
      </Touchable>
    );
  };
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.pills, { paddingEnd: getEndInset(pills, chosen) }]}>{pills.map(drawPill)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  title: { fontSize: 15, fontWeight: "600", color: "$foodChineseBlack" },
  pills: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 34,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 17,
  },
  chosen: { borderColor: "#D82B6B", backgroundColor: "#FFF4F8" },
  name: { fontSize: 14, color: "$foodChineseBlack" },
  cross: { width: 10, height: 10, marginStart: 4 },
});
