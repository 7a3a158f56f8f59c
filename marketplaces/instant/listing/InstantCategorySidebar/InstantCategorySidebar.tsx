/*
 * Lists the shelves as tiles in a scrolling strip and slides an indicator to the selected one. The
 * selected index lives here: it is taken from the pills once, and after that changes only when a
 * tile is pressed. Tiles report their heights after layout, and the heights above the selected
 * tile add up to the indicator's offset, so a new selection and a new measurement both set it
 * moving.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing } from "react-native";
import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { useStillness } from "../../../../src/kit/useStillness";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantNavPill } from "../InstantListing";
import type { OnLoadDone } from "../InstantListingContent";
import { InstantCategoryNav } from "./InstantCategoryNav";

interface Props {
  navPills: readonly InstantNavPill[];
  search: CatalogSearchQuery;
  canonicalUrl?: string;
  /** The pills say where the customer is. They don't while another shelf is on its way, or has failed to come. */
  areMarksCurrent: boolean;
  onSearchChange: (search: CatalogSearchQuery, onDone: OnLoadDone) => void;
}

/**
 * Stands in until the selected tile has reported its height; the indicator is then 89 - 12 = 77
 * high. The 12 leaves 6 free at either end, matching `top: 6` in the styles.
 */
const UNMEASURED = 89;

/** The shelves next door, beside the products. It keeps its place and the customer's choice through every load. */
export function InstantCategorySidebar({ navPills, ...tile }: Props) {
  // By index, filled in whatever order the tiles are laid out. An unchanged height returns the
  // same array, so React has nothing to render.
  const [heights, setHeights] = useState<readonly number[]>([]);
  const [selected, setSelected] = useState(() =>
    tile.areMarksCurrent ? navPills.findIndex(({ isSelected }) => isSelected) : -1,
  );
  const offset = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();

  // With heights 80, 96 and 88 and index 2 selected, the offset is 176. An index of -1 is raised
  // to 0, which gives an empty slice and offset 0. Tiles not measured yet count as 0.
  const place = heights.slice(0, Math.max(0, selected)).reduce((sum, height = 0) => sum + height, 0);
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: place,
      duration: isStill ? 0 : 350,
      easing: Easing.cubic,
      useNativeDriver: true,
    });
    slide.start();
    return () => slide.stop();
  }, [offset, place, isStill]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (navPills.length === 0) return null;
  return (
    <ScrollView
      offsetHeader="none"
      showsVerticalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.strip}
    >
      {navPills.map((navPill, index) => (
        <InstantCategoryNav
          key={`${navPill.code}-${index}`}
          {...tile}
          navPill={navPill}
          isSelected={index === selected}
          onSelect={() => setSelected(index)}
          onHeight={(height) =>
            setHeights((known) =>
              known[index] === height ? known : Object.assign([...known], { [index]: height }),
            )
          }
        />
      ))}
      <Animated.View
        aria-hidden
        style={[
          styles.indicator,
          { height: (heights[selected] ?? UNMEASURED) - 12, transform: [{ translateY: offset }] },
        ]}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: "$instantCategorySidebarWidth",
    borderEndWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  indicator: {
    position: "absolute",
    top: 6,
    end: 0,
    width: 4,
    borderTopStartRadius: 4,
    borderBottomStartRadius: 4,
    backgroundColor: "$instantPrimaryColor",
  },
});
