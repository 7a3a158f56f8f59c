/*
 * Lays out a fee as a sheet: a title with the total amount on top, then a scrolling list with an
 * optional message and the groups that make up the fee. FeeSheet draws the frame and Group draws
 * one part with its price and its items. Amounts and group titles go through HtmlView because they
 * may carry mark-up, while the sheet's title, the message, subtitles and items are shown as plain
 * text.
 */
import { ScrollView, View } from "react-native";
import { SafeArea } from "../device/SafeArea";
import { HtmlView } from "../kit/HtmlView";
import { Overlay } from "../kit/Overlay";
import { Text } from "../kit/Text";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { present } from "../utils/present";
import type { FeeGroup, FeeGroupDetails } from "./CartData";

interface Props {
  navigator: ScreenNavigator;
  title?: string;
  /** Text with mark-up. */
  amount?: string;
  details: FeeGroupDetails;
}

/** A sheet that explains a fee, part by part. */
export function FeeSheet({ navigator, title, amount, details }: Props) {
  // The heading style is given to the p tag of the amount, so that an amount wrapped in a
  // paragraph matches the title beside it. Title and amount stand outside the ScrollView and stay
  // in view while the groups scroll. Groups have no identifier and are keyed by position, which
  // holds as long as they are not reordered while shown.
  return (
    <Overlay
      scrollsItself
      navigator={navigator}
      accessibilityLabel={title}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View style={styles.row}>
            <Text style={[styles.heading, styles.grow]} accessibilityRole="header">
              {title}
            </Text>
            <HtmlView value={amount} stylesheet={{ p: styles.heading }} />
          </View>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll}>
            {details.message ? <Text style={styles.message}>{details.message}</Text> : null}
            {present(details.groups).map((group, index) => (
              <Group key={index} {...group} />
            ))}
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

/**
 * Items are keyed by their own text, which counts on no two items of a group being alike. A group
 * without items is just its title and price.
 */
const Group = ({ title, subtitle, price, items }: FeeGroup) => (
  <View style={styles.group}>
    <View style={styles.row}>
      <View style={styles.grow}>
        <HtmlView value={title} />
        {subtitle ? (
          <Text style={styles.subtitle} numberOfLines={1}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      <HtmlView value={price} />
    </View>
    {present(items).map((item) => (
      <Text key={item} style={styles.item} numberOfLines={1}>
        - {item}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    padding: "$edgeSpacing",
    // Takes the place of the general padding at the bottom edge: the safe area's spacing where one
    // is required, otherwise 20.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 20),
  },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  grow: { flex: 1 },
  heading: { fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  scroll: { maxHeight: "0.7 * $screenHeight" },
  message: { marginTop: 12, padding: "$baseSpacing", backgroundColor: "$lightOrangeColor" },
  group: { marginTop: 16 },
  subtitle: { marginTop: 2, fontSize: 11 },
  item: { width: "80%", marginTop: 4, fontSize: 12, color: "$steelColor" },
});
