/*
 * Draws one tile of a grid, an optional image above a caption, with the width and gap that the
 * grid worked out. A tile without an address is shown but can't be pressed.
 */
import { memo } from "react";
import { StaticImage } from "../../../kit/StaticImage";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CategoryLink } from "../../CategoryMenuData";
import { styles } from "../styles";

interface Props {
  item: CategoryLink;
  width: number;
  /** After the tile. */
  spacing: number;
  onPress: (item: CategoryLink) => void;
}

/**
 * The handler takes the item, so a grid can give all its tiles one stable function and memo can
 * skip those unchanged.
 */
export const CategoryItem = memo(function CategoryItem({ item, width, spacing, onPress }: Props) {
  const { name, image, url, style } = item;
  const isSmall = ThemeManager.metrics.screenWidth() <= 320;
  return (
    <Touchable
      accessibilityLabel={name}
      activeOpacity={1}
      disabled={!url}
      onPress={() => onPress(item)}
      style={[styles.tile, { width, marginEnd: spacing }]}
    >
      {image ? <StaticImage url={image} width={width} /> : null}
      <Text style={[styles.caption, isSmall && styles.smallCaption, style === "bold" && styles.bold]}>
        {name}
      </Text>
    </Touchable>
  );
});
