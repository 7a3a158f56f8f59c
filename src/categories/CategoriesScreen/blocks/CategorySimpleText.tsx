/*
 * Draws a single link as a full row of text.
 */
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { styles } from "../styles";
import type { BlockProps } from "./BlockProps";
import { openLink } from "./openLink";

export function CategorySimpleText({ category, menuName, navigator }: BlockProps) {
  const { name, url, style } = category;
  // Both are needed: without a name there is nothing to show or read aloud, without an address
  // nothing to open.
  if (!name || !url) return null;
  return (
    <Touchable
      accessibilityLabel={name}
      activeOpacity={1}
      onPress={() => openLink({ navigator, url, name, menuName })}
      style={styles.textRow}
    >
      <Text style={[styles.rowText, style === "bold" && styles.bold]}>{name}</Text>
    </Touchable>
  );
}
