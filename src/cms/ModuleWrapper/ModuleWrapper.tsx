/*
 * Draws the box around a module: margins, ground, header, and either the content alone or an
 * outline while products are awaited. The content can report through the `FrameOfRow` context that
 * it has nothing to show. The frame then hides itself with `display: "none"` instead of
 * unmounting, so the content stays mounted and can bring the frame back later.
 */
import { memo, type ReactNode, useState } from "react";
import { View } from "react-native";
import { FoodBottomZigZag } from "../../../marketplaces/food/FoodBottomZigZag";
import { Image } from "../../kit/Image";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CmsModuleItem, Spacing } from "../CmsPage";
import { ModuleHeader, type ModuleHeaderExtras } from "../ModuleHeader";
import { FrameOfRow } from "./EmptyRow";
import { RowSkeleton } from "./RowSkeleton";
import { styles } from "./styles";

export interface ModuleWrapperProps extends ModuleHeaderExtras {
  item: CmsModuleItem | null | undefined;
  children?: ReactNode;
  hideHeader?: boolean;
  /** Its products are on their way: their outline stands for them, so that nothing below jumps when they come. */
  isAwaited?: boolean;
  /** Goes before the row's own. */
  margin?: Spacing;
}

/**
 * Keeps a 0 but refuses other types: with a fallback of 20, 0 stays 0, while "8" and undefined
 * give 20.
 */
const numberOr = (value: unknown, fallback: number) => (typeof value === "number" ? value : fallback);

/** The frame of a module: its room, its ground and its header. */
export const ModuleWrapper = memo(function ModuleWrapper(props: ModuleWrapperProps) {
  // What is left in `header` goes to `ModuleHeader` as it is. A side of `margin` that is 0 counts
  // as not given, and the row's own margin is used for it.
  const { item, children, hideHeader, isAwaited, margin, ...header } = props;
  // Stands before the early return, because hooks have to run in the same order on every render.
  const [isEmpty, setEmpty] = useState(false);
  if (!item) return null;
  const { outerSpacing, bgImage, couponEdge, moduleHeader } = item;
  const edge = couponEdge?.bottom;
  const backgroundColor = item.bgColor || item.widgetBgColor;
  // The header is left out while products are awaited, since `RowSkeleton` draws a bar in its
  // place. A coupon edge hangs below the inner box in the same colour, and the bottom margin is 0
  // then.
  return (
    <View
      testID="page-row"
      style={{
        display: isEmpty && !isAwaited ? "none" : "flex",
        marginTop: margin?.top || numberOr(item.margin?.top, 0),
        marginBottom: edge ? 0 : margin?.bottom || numberOr(item.margin?.bottom, 0),
      }}
    >
      <View
        style={[
          {
            paddingTop: numberOr(outerSpacing?.top, 20),
            paddingBottom: numberOr(outerSpacing?.bottom, 20),
            backgroundColor,
          },
          Marketplace.isInstant() && item.isCurved && styles.curved,
        ]}
      >
        {bgImage ? <Image source={bgImage} resizeMode="cover" style={styles.ground} /> : null}
        {moduleHeader && !hideHeader && !isAwaited ? (
          <ModuleHeader
            {...header}
            data={moduleHeader}
            widgetCode={item.widgetCode}
            textColor={item.textColor}
            type={item.type}
            showScrollerArrow={item.showScrollerArrow}
          />
        ) : null}
        {isAwaited ? <RowSkeleton /> : null}
        <FrameOfRow value={setEmpty}>{children}</FrameOfRow>
      </View>
      {edge ? <FoodBottomZigZag color={backgroundColor} bgColor={edge.secondaryColor} /> : null}
    </View>
  );
});
