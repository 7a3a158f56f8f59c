/*
 * Draws a heading with an optional button that opens the heading's own link through openLink.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Text } from "../../../kit/Text";
import { styles } from "../styles";
import type { BlockProps } from "./BlockProps";
import { openLink } from "./openLink";

/** A title, and the way to everything under it. */
export function CategoryHeader({ category, menuName, navigator }: BlockProps) {
  const { name, url } = category;
  // Either one is enough: a name alone gives a plain title, an address alone just the button. The
  // button's label includes the name, which tells several such buttons apart when read aloud.
  if (!name && !url) return null;
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.headerText}>
        {name}
      </Text>
      {url ? (
        <Button
          title={I18n.t("category_view_all")}
          accessibilityLabel={`${I18n.t("category_view_all")} ${name ?? ""}`}
          onPress={() => openLink({ navigator, url, name, menuName })}
          style={styles.headerButton}
          textStyle={[styles.headerAction, styles.bold]}
        />
      ) : null}
    </View>
  );
}
