/*
 * Shows departments in columns that scroll sideways, with a small indicator below for how far
 * along the list is. The flat array is cut into columns, and each column is one item of the list.
 * Three events of the list feed the state: its layout gives the visible width, its content size
 * the full width, and scrolling the offset. From these thumbOf works out the thumb's width and
 * place on each render.
 */
import { useMemo, useState } from "react";
import { I18nManager, type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTDepartment, HTWidgetData } from "../catalog/HTWidgetData";
import { htNavigation } from "../navigation/htNavigation";
import { HTColors, HTSpacing } from "../theme/tokens";
import { HTCategoryItem } from "./HTCategoryItem";
import { HTModuleHeader } from "./HTModuleHeader";
import { thumbOf } from "./thumbOf";

export interface HTDepartmentGridProps {
  data: HTWidgetData;
  navigator: ScreenNavigator;
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * Both the tile size and the column margins count on this one value; innerSpacing from the data
 * reaches just the header.
 */
const GAP = HTSpacing.level6;
/**
 * One shared array, because a new [] on each render would change the memo's dependency and cut the
 * columns anew.
 */
const none: readonly HTDepartment[] = [];

/** Departments one above another, to move through sideways. */
export function HTDepartmentGrid({ data, navigator, customStyle }: HTDepartmentGridProps) {
  const {
    departments = none,
    numPerRow,
    numPerColumn,
    innerSpacing = GAP,
    outerSpacing,
    moduleHeader,
  } = data;
  const { width } = useWindowDimensions();
  const perRow = numPerRow || 4;
  const perColumn = numPerColumn || 2;
  const size = Math.floor((width - 2 * GAP - (perRow - 1) * GAP) / perRow);
  // Fills a column from top to bottom before the next. Five departments at 2 per column make 3
  // columns: two, two, and the last one alone.
  const columns = useMemo(
    () =>
      Array.from({ length: Math.ceil(departments.length / perColumn) }, (_, index) =>
        departments.slice(index * perColumn, (index + 1) * perColumn),
      ),
    [departments, perColumn],
  );
  // Zero until the list reports its layout, which gives a thumb of no width.
  const [shown, setShown] = useState(0);
  // The longer the content, the smaller the thumb: 300 shown of 600 makes it 15 wide, and moves it
  // by 7.5 after 150 are scrolled.
  const [content, setContent] = useState(0);
  // Undefined until the first scroll, to tell a list not yet moved from one at 0, which right to
  // left is the far end.
  const [offset, setOffset] = useState<number>();
  // Counted from the left, where a list that runs right to left has its end.
  const thumb = thumbOf(shown, content, offset ?? (I18nManager.isRTL ? content - shown : 0));

  return (
    <View
      style={[
        {
          marginTop: outerSpacing?.top ?? HTSpacing.level5,
          marginBottom: outerSpacing?.bottom ?? HTSpacing.level5,
        },
        customStyle,
      ]}
    >
      {moduleHeader?.titleText ? (
        <HTModuleHeader title={moduleHeader.titleText} spacing={innerSpacing} customStyle={styles.header} />
      ) : null}
      <OptimizedFlatList
        horizontal
        data={columns}
        keyExtractor={(_column, index) => String(index)}
        initialVisibleItems={perRow}
        initialItemWidth={size}
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setShown(nativeEvent.layout.width)}
        onContentSizeChange={setContent}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
        scrollEventThrottle={15}
        renderItem={({ item: column, index }) => (
          <View style={[styles.column, index === 0 && styles.first]}>
            {column.map((department, place) => (
              <HTCategoryItem
                key={department.departmentCode ?? place}
                text={department.title}
                image={department.imageIcon}
                size={size}
                onPress={() => htNavigation(navigator).goToStoresListing(department)}
              />
            ))}
          </View>
        )}
      />
      <View style={styles.track}>
        <View style={[styles.thumb, { width: thumb.width, left: thumb.offset }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: GAP },
  // The list would cut off what letters reach below the last line.
  column: { gap: GAP, marginEnd: GAP, paddingBottom: HTSpacing.level2 },
  first: { marginStart: GAP },
  track: {
    alignSelf: "center",
    width: 30,
    height: 4,
    marginTop: HTSpacing.level4 - HTSpacing.level2,
    overflow: "hidden",
    borderRadius: 2,
    backgroundColor: HTColors.indicatorBackground,
  },
  thumb: { position: "absolute", height: 4, borderRadius: 2, backgroundColor: HTColors.primary },
});
