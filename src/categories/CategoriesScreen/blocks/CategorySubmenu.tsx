/*
 * Draws a title row that shows or hides the grids of a block. Its entries go straight to the grid
 * component and not through the choice by type, so their type decides only the columns and whether
 * presses are remembered.
 */
import { useState } from "react";
import { View } from "react-native";
import { Analytics } from "../../../analytics/Analytics";
import { Collapsible } from "../../../kit/Collapsible";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { ThemeManager } from "../../../theme/ThemeManager";
import { present } from "../../../utils/present";
import { styles } from "../styles";
import type { BlockProps } from "./BlockProps";
import { Category } from "./Category";

/** A title that opens its grids. */
export function CategorySubmenu({ category, ...rest }: BlockProps) {
  // Starts closed, and lasts only as long as the component stays mounted.
  const [isOpen, setOpen] = useState(false);
  const { name } = category;
  const blocks = present(category.items);
  // Comes after the hook, which has to run on every render; a title with nothing under it isn't
  // drawn.
  if (!name || blocks.length === 0) return null;
  const toggle = () => {
    // Sent on closing as well as on opening, with the name as label since no address is involved.
    Analytics.trackTouch({ eventAction: "touch_category", eventLabel: name });
    setOpen(!isOpen);
  };
  return (
    <View style={styles.submenu}>
      <Touchable
        accessibilityLabel={name}
        accessibilityState={{ expanded: isOpen }}
        onPress={toggle}
        style={styles.submenuHeader}
      >
        <Text style={[styles.rowText, styles.bold]}>{name}</Text>
        <Image
          source={ThemeManager.icons.arrowDown()}
          style={[styles.submenuArrow, isOpen && styles.upsideDown]}
        />
      </Touchable>
      <Collapsible isCollapsed={!isOpen}>
        {blocks.map((block, index) => (
          <Category key={index} {...rest} category={block} />
        ))}
      </Collapsible>
    </View>
  );
}
