/*
 * Renders a row of pressable words that scrolls sideways, taking the words from the module's item
 * and sending each press with its link to ModuleHelper.
 */
import { ScrollView } from "react-native";
import { ModuleHelper } from "../../cms/ModuleHelper";
import type { ModuleInputs } from "../../cms/moduleTable";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";

interface Word {
  /**
   * Doubles as React key and accessibility label, so it has to be unique within a row.
   */
  text: string;
  link?: string;
}

/** What others search for. */
export function WordPills({ item, navigator, canonicalUrl }: ModuleInputs) {
  // The cast is unchecked; an item without pills gives an empty row.
  const { pills = [] } = item as { pills?: readonly Word[] };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
      {pills.map(({ text, link }) => (
        <Touchable
          key={text}
          accessibilityLabel={text}
          onPress={() => ModuleHelper.handlePress({ item, linkUrl: link, navigator, canonicalUrl })}
          style={styles.pill}
        >
          <Text style={styles.text}>{text}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * A radius of 22 is half the minimum height of 44, which makes the ends round.
 */
const styles = StyleSheet.create({
  pills: { gap: 8, paddingHorizontal: "$edgeSpacing" },
  pill: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: "$zarnGrey4",
  },
  text: { fontSize: 14, fontWeight: "600", color: "$blackColor" },
});
