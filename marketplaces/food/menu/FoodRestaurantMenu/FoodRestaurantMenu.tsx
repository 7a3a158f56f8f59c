/*
 * Draws a menu as one long list of courses, with tabs that follow the scrolling and can be pressed
 * to reach a course. The data becomes sections with computed positions, then list rows whose
 * heights come from the same functions. Scroll events pass through a debounced follower that
 * compares the offset with those positions and selects a tab. A press on a tab goes the other way:
 * it selects at once and scrolls to the key of the course's header. The two meet in the jump ref,
 * which holds the follower back while such a scroll is under way.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../../../src/kit/CompoundFlatList";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { debounce } from "../../../../src/utils/debounce";
import { useLatest } from "../../../../src/utils/useLatest";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { FoodMenuCategoryData } from "../../FoodMenuData";
import { FoodHeightsUtil } from "../FoodHeightsUtil";
import { FoodMenuItemWithAdd, type OnPressMenuItem } from "../FoodMenuItemWithAdd";
import { useLinesByItem } from "../useLinesByItem";
import { FoodCategoryFooter, FoodCategoryHeader, isDeal } from "./FoodCategoryHeader";
import { FoodCategoryTabs } from "./FoodCategoryTabs";
import { getMenuSections, getRowHeight, keyOfItem, type MenuContent } from "./menuSections";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface FoodRestaurantMenuHandle {
  scrollToItemCode(itemCode: string): void;
}

export interface FoodRestaurantMenuProps extends MenuContent {
  ref?: Ref<FoodRestaurantMenuHandle>;
  navigator: ScreenNavigator;
  sessionItems: readonly FoodSessionItem[] | undefined;
  onPressItem: OnPressMenuItem;
  /** What the page shows above the menu; it scrolls along. */
  header: ReactNode;
  /** The height of the page's bar, below which the tabs are pinned. */
  topOffset: number;
  /** What is left free at the end of the menu. */
  bottomOffset?: number;
  /** The test says whether the tabs have reached the page's bar at an offset. */
  onScroll?: (event: ScrollEvent, isPastTabs: (offset: number) => boolean) => void;
  onRefresh?: () => void;
  refreshing?: boolean;
}

/**
 * In milliseconds: after this time the tabs follow the scrolling again, even if the pressed course
 * was never reached.
 */
const longestJump = 2000;

/** The body of a restaurant's page: the menu below whatever the page has to say. */
export function FoodRestaurantMenu(props: FoodRestaurantMenuProps) {
  const { ref, navigator, restaurant, menuItemsMap, buyXGetYDiscountsMap, onPressItem, topOffset } = props;
  const list = useRef<CompoundFlatListHandle>(null);
  const [selectedIndex, setSelectedIndex] = useState(0);
  const [isPinned, setPinned] = useState(false);
  // An estimate from the restaurant's data, needed because the tabs and positions are computed
  // before anything is laid out. The measured height replaces it on layout.
  const [headerHeight, setHeaderHeight] = useState(
    () =>
      FoodHeightsUtil.getRestaurantHeaderHeight(restaurant) +
      FoodHeightsUtil.getDiscountsHeight(restaurant) +
      FoodHeightsUtil.getReorderSectionHeight(restaurant),
  );
  const linesOf = useLinesByItem(props.sessionItems);
  const sections = useMemo(
    () => getMenuSections({ restaurant, menuItemsMap, buyXGetYDiscountsMap }),
    [restaurant, menuItemsMap, buyXGetYDiscountsMap],
  );
  const categories = useMemo(() => sections.map(({ category }) => category), [sections]);
  // The tabs lie right below the header. With a header of 200 and a bar of 50 they touch the bar
  // at offset 150, so 151 is past them and 150 is not.
  const isPastTabs = (offset: number) => offset > headerHeight - topOffset;

  const rows = useMemo(
    () =>
      sections.map(({ category, items }) => {
        const { foodGhostPurple, foodGhostPurple2 } = ThemeManager.colors;
        const ground = isDeal(category) ? foodGhostPurple() : null;
        const spacer = isDeal(category) ? foodGhostPurple2() : null;
        return section({
          data: items,
          // The course is part of the key because a dish may stand in several courses, and keys
          // must differ within the list. Scrolling to a dish builds the same key.
          keyExtractor: ({ itemCode }) => keyOfItem(category, itemCode),
          // Must be the height that the sections were measured with and that the row is given
          // below; otherwise the selected tab and the scroll targets drift away from what is
          // drawn.
          height: (item) => getRowHeight(item, buyXGetYDiscountsMap),
          renderItem: (item, _index, indexInSection) => (
            <FoodMenuItemWithAdd
              item={item}
              itemCode={item.itemCode}
              sessionItems={linesOf(item.itemCode)}
              height={getRowHeight(item, buyXGetYDiscountsMap)}
              isLast={indexInSection === items.length - 1}
              onPress={onPressItem}
              bxgyDiscount={buyXGetYDiscountsMap[item.itemCode]}
              itemExclusionLabel={restaurant.itemExclusionTitle}
              bgColor={ground}
              spacerBgColor={spacer}
              isClosed={restaurant.isAcceptingOrders === false}
            />
          ),
          renderHeader: () => <FoodCategoryHeader category={category} />,
          // The key that a press on a tab scrolls to.
          headerKeyExtractor: () => category.categoryCode,
          headerHeight: () => FoodHeightsUtil.getCategoryItemHeaderHeight(category),
          renderFooter: isDeal(category) ? () => <FoodCategoryFooter /> : undefined,
          footerKeyExtractor: () => `${category.categoryCode}-footer`,
          footerHeight: () => FoodHeightsUtil.getCategoryItemFooterHeight(category),
        });
      }),
    [
      sections,
      linesOf,
      onPressItem,
      buyXGetYDiscountsMap,
      restaurant.itemExclusionTitle,
      restaurant.isAcceptingOrders,
    ],
  );

  // A press on a tab scrolls past the courses in between, which are not meant.
  const jump = useRef({ index: 0, endsBy: 0 });
  const followScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    // Turns the list's offset into a position among the sections. The height of the tabs cancels
    // out, as they lie above the first course and also cover the top of the screen once pinned.
    // With a header of 200, a bar of 50 and an offset of 1150 this gives 1005, so a course at 1000
    // is selected; the 5 lets a course count slightly before it arrives.
    const top = contentOffset.y - headerHeight + topOffset + 5;
    // Above the first course, or without any, the search gives -1, which becomes the first index.
    const index = Math.max(
      0,
      sections.findLastIndex(({ position }) => position < top),
    );
    // The last courses may be too short to reach the top: they stay selected where the list ends.
    const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
    // Holds until the pressed course is reached, the list ends or the time is up, whichever comes
    // first. Without the check for the end, a short last course that can't reach the top would
    // block the tabs until the time is up.
    const isOnTheWay = index !== jump.current.index && !isAtEnd && Date.now() < jump.current.endsBy;
    if (isOnTheWay) return;
    // The jump is over, so the next scroll is followed at once, even back over the courses just
    // passed.
    jump.current.endsBy = 0;
    // If the last tab, 7, was pressed and the list ends with course 5 at the top, 7 stays
    // selected. Away from the end the computed index wins.
    setSelectedIndex((selected) => (isAtEnd && selected > index ? selected : index));
  };
  const latestFollow = useLatest(followScroll);
  // Made once, so that all renders share one pending call. It goes through the latest follower
  // because the sections or the header's height may change before it fires.
  const [followSoon] = useState(() =>
    debounce((event: NativeScrollEvent) => latestFollow.current(event), 50),
  );
  // Drops a pending call when the menu is taken away, so that it no longer sets state.
  useEffect(() => followSoon.cancel, [followSoon]);

  const lastScroll = useRef<NativeScrollEvent>(undefined);
  // Another menu may have other courses where the customer is.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sections are what has changed
  useEffect(() => {
    // A known offset is measured against the new sections. If nothing has scrolled yet there is no
    // offset to go by, and the first course is selected.
    if (lastScroll.current) latestFollow.current(lastScroll.current);
    else setSelectedIndex(0);
  }, [sections]);

  const onScroll = (event: ScrollEvent) => {
    // Copied because the debounced follower and the effect above read it after the event is over.
    lastScroll.current = { ...event.nativeEvent };
    // Not debounced, unlike the selection: the pinned tabs have to appear just as the scrolling
    // ones reach the bar.
    setPinned(isPastTabs(event.nativeEvent.contentOffset.y));
    followSoon(lastScroll.current);
    props.onScroll?.(event, isPastTabs);
  };

  const selectCategory = (category: FoodMenuCategoryData, index: number) => {
    // Set before the scrolling starts, so that the first events on the way already find the
    // target.
    jump.current = { index, endsBy: Date.now() + longestJump };
    list.current?.scrollToItemKey(category.categoryCode, { shouldSeekIt: true });
    setSelectedIndex(index);
  };

  // Without a dependency list the handle is renewed after each render, so it searches the current
  // categories.
  useImperativeHandle(ref, () => ({
    scrollToItemCode(itemCode) {
      // The first course that lists the dish wins, even if the customer is looking at a later one
      // that has it too.
      const category = categories.find(({ items }) => items?.includes(itemCode));
      list.current?.scrollToItemKey(category ? keyOfItem(category, itemCode) : itemCode);
    },
  }));

  // Used twice below: inside the list's header, where it scrolls along, and in the pinned copy
  // over the list. Without courses it is false and neither is shown.
  const tabs = categories.length > 0 && (
    <FoodCategoryTabs
      navigator={navigator}
      categories={categories}
      selectedIndex={selectedIndex}
      onSelectCategory={selectCategory}
    />
  );
  return (
    <View style={styles.container}>
      <CompoundFlatList
        ref={list}
        compoundData={rows}
        fixedItemsHeight
        scrollExtraOffset={topOffset + FoodHeightsUtil.getCategoriesTabsHeight()}
        offsetHeader="none"
        onScroll={onScroll}
        onRefresh={props.onRefresh}
        refreshing={props.refreshing}
        ListHeaderComponent={
          <>
            <View
              onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
              style={styles.header}
            >
              {props.header}
            </View>
            {tabs}
          </>
        }
        contentContainerStyle={{ paddingBottom: props.bottomOffset }}
      />
      {isPinned && tabs ? <View style={[styles.pinned, { top: topOffset }]}>{tabs}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  // A tooltip in it may reach over the tabs.
  header: { zIndex: 1 },
  pinned: { position: "absolute", start: 0, end: 0, ...ThemeManager.styles.shadow2() },
});
