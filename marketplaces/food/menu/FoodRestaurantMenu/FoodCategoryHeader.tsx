/*
 * Draws the heading above a course and, for the deals of the day, the decorated edges above and
 * below it. The header takes its total height from the shared height helper and fits its parts
 * into it, while the footer has a fixed height of its own. The test for a deal is exported along
 * with them, so that others can tell which courses are deals.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodMenuCategoryData } from "../../FoodMenuData";
import { FoodHeightsUtil } from "../FoodHeightsUtil";

/** The art fills the width of the screen, its top in the middle. */
const cutToFit = "xMidYMin slice";

/**
 * An exact comparison, so a course without a type counts as an ordinary one.
 */
export const isDeal = ({ categoryType }: FoodMenuCategoryData) => categoryType === "dotd";

/** The name of a course; that of the deals of the day with a star and a cut edge. */
export function FoodCategoryHeader({ category }: { category: FoodMenuCategoryData }) {
  const { VectorAnimation } = platform.views;
  const { icons } = ThemeManager;
  // Only the outer view gets this height. The separator takes 8 of it and the row fills the rest,
  // so changing the separator alters the room for the name and not the height of the header.
  const height = FoodHeightsUtil.getCategoryItemHeaderHeight(category);
  return (
    <View style={{ height }}>
      <View style={styles.separator} />
      {isDeal(category) ? (
        <View style={[styles.row, styles.deal]}>
          <View style={styles.edge}>
            <icons.foodDealCategoryHeader width="100%" preserveAspectRatio={cutToFit} />
          </View>
          <VectorAnimation
            source={icons.foodDealCategoryTitleAnimation()}
            autoPlay
            loop
            style={styles.star}
          />
          <Name text={category.name} />
        </View>
      ) : (
        <View style={styles.row}>
          <Name text={category.name} />
        </View>
      )}
    </View>
  );
}

/**
 * Kept to one line, since the header's height is fixed and a second line wouldn't add to it. The
 * text may be undefined, which leaves the heading empty.
 */
const Name = ({ text }: { text: string | undefined }) => (
  <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
    {text}
  </Text>
);

/** The other edge of the deals of the day. */
export const FoodCategoryFooter = () => (
  <View style={styles.footer}>
    <ThemeManager.icons.foodDealCategoryFooter width="100%" preserveAspectRatio={cutToFit} />
  </View>
);

/**
 * The deal's top padding of 16 equals the height of its edge, which is positioned absolutely and
 * takes up no room; the two have to change together or the art runs into the title. Edge and
 * footer clip art that is taller than they are.
 */
const styles = StyleSheet.create({
  separator: { height: 8, backgroundColor: "$foodLightGray" },
  row: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingTop: 14,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  deal: { paddingTop: 16, backgroundColor: "$foodGhostPurple" },
  edge: { position: "absolute", top: 0, start: 0, end: 0, height: 16, overflow: "hidden" },
  star: { width: 28, height: 28 },
  name: { flex: 1, fontSize: 20, fontWeight: "bold", color: "$foodChineseBlack" },
  footer: { height: 16, overflow: "hidden", backgroundColor: "$foodGhostPurple" },
});
