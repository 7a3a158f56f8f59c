/*
 * Draws a strip of tags, one for each kind of goods, and reports the code of a pressed tag to its
 * caller. It keeps no state: the selected code comes in as a prop, and a press changes nothing
 * here until the caller passes a new one. Pressing the selected tag calls the same handler again,
 * so whether that means taking the choice back is up to the caller.
 */
import { HorizontalScrollView } from "../../../src/kit/HorizontalScrollView";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTSuperCategory } from "../catalog/HTWidgetData";
import { HTTag } from "../kit/HTTag";
import { DeviceWidth, HTColors, HTSpacing } from "../theme/tokens";

interface SuperCategoryTagsProps {
  superCategories: readonly HTSuperCategory[];
  selectedSuperCategoryCode?: string;
  handleSelectSuperCategory: (code: string) => void;
}

/** The kinds of goods among which something was found. */
export function SuperCategoryTags(props: SuperCategoryTagsProps) {
  const { superCategories, selectedSuperCategoryCode: selected, handleSelectSuperCategory } = props;
  // With no kinds to choose from, nothing is drawn, so the strip's minimum height doesn't leave a
  // gap.
  if (superCategories.length === 0) return null;
  // This is -1 when nothing is selected or the code isn't in the list. The strip then gets index
  // 0, yet no tag is marked, because marking compares codes and not positions.
  const index = superCategories.findIndex(({ superCategoryCode }) => superCategoryCode === selected);
  return (
    <HorizontalScrollView
      data={superCategories}
      extraData={selected}
      selectedIndex={Math.max(0, index)}
      alwaysBounceHorizontal={false}
      keyExtractor={({ superCategoryCode }, position) => `${superCategoryCode} ${position}`}
      renderItem={({ item: { superCategoryCode, title } }) => {
        const isSelected = superCategoryCode === selected;
        return (
          <HTTag
            type="basic"
            text={title}
            isSelected={isSelected}
            customStyle={[styles.tag, isSelected && styles.selected]}
            customTextStyle={isSelected && styles.selectedText}
            onPress={() => handleSelectSuperCategory(superCategoryCode)}
          />
        );
      }}
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, alignSelf: "center", width: DeviceWidth - HTSpacing.level6, minHeight: 46 },
  tag: { marginHorizontal: HTSpacing.level2, marginVertical: HTSpacing.level4 },
  selected: { backgroundColor: HTColors.black },
  selectedText: { color: HTColors.white },
});
