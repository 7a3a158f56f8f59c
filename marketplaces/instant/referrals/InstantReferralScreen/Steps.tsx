/*
 * Draws the steps of an invitation in one block, each with an optional icon, a title and a text.
 * Lines separate the steps from the second one on, and the server may give the block a colour of
 * its own.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantReferralDetails } from "../InstantReferralsService";
import { Block } from "./Block";

/** How an invitation pays off. */
export function Steps({
  title,
  bgColor,
  steps,
}: NonNullable<InstantReferralDetails["referralStepsComponent"]>) {
  // The list is optional in the answer; present makes it one that can be counted and mapped.
  const shown = present(steps);
  // A title without steps still draws a block; it is left out when both are missing.
  if (shown.length === 0 && !title) return null;
  // The index is part of the key, because titles are optional and may repeat: two steps without
  // one become "undefined 0" and "undefined 1".
  return (
    <Block title={title} style={bgColor ? { backgroundColor: bgColor } : undefined}>
      {shown.map((step, index) => (
        <View key={`${step.title} ${index}`} style={[styles.step, index > 0 && styles.divided]}>
          {step.icon ? <Image source={{ uri: step.icon }} resizeMode="contain" style={styles.icon} /> : null}
          <View style={styles.texts}>
            <Text allowFontScaling style={styles.title}>
              {step.title}
            </Text>
            <Text allowFontScaling style={styles.text}>
              {step.subtitle}
            </Text>
          </View>
        </View>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: "row", alignItems: "center", gap: 14, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: "$instantProductBoxBorderGray" },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 14, lineHeight: 19, color: "$instantGrayColor" },
});
