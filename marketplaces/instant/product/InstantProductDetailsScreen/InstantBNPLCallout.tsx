/*
 * Draws a bordered callout about paying later, with a header that folds its details in and out.
 * Whether it is open is the only state: a press on the header flips it, and the arrow,
 * aria-expanded and the Collapsible follow. Links within the details go to the caller.
 */
import { useState } from "react";
import { View } from "react-native";
import { Collapsible } from "../../../../src/kit/Collapsible";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";

interface Props {
  bnpl: InstantProductDetails["bnpl"];
  onLinkPress: (link: string) => void;
}

/**
 * Turns a payment method's code into its picture, both for the header's icons and for the rows
 * beneath. It expects a code, so a row without an icon must not draw it.
 */
const Method = ({ code }: { code: string }) => (
  <Image source={getPaymentMethodData(code).image()} resizeMode="contain" style={styles.method} />
);

/** Who lets the customer pay later, and how once it is opened. */
export function InstantBNPLCallout({ bnpl, onLinkPress }: Props) {
  // Stands before the early return because hooks must run in the same order at every render, even
  // when bnpl comes or goes.
  const [isExpanded, setExpanded] = useState(false);
  // An empty object counts as nothing to offer, just like a missing one. A single key is enough
  // for the callout to appear.
  if (!bnpl || Object.keys(bnpl).length === 0) return null;
  // The header's pictures are keyed by their code, so the codes have to differ from each other.
  // The rows are keyed by position, and a line is drawn above each but the first: three rows have
  // two lines.
  return (
    <View style={styles.callout}>
      <Touchable
        accessibilityLabel={undefined}
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.row}
      >
        <Text style={styles.title}>{bnpl.title}</Text>
        {presentTexts(bnpl.icons).map((code) => (
          <Method key={code} code={code} />
        ))}
        <Image
          source={ThemeManager.icons.instantArrowDown()}
          style={[styles.arrow, isExpanded && styles.turned]}
        />
      </Touchable>
      <Collapsible isCollapsed={!isExpanded}>
        {present(bnpl.bnplItems).map(({ icon, content }, index) => (
          <View key={index} style={[styles.row, index > 0 && styles.divided]}>
            {icon ? <Method code={icon} /> : null}
            <HtmlView
              value={content}
              onLinkPress={onLinkPress}
              stylesheet={{ p: styles.content }}
              style={styles.words}
            />
          </View>
        ))}
      </Collapsible>
    </View>
  );
}

/**
 * The row style serves the header and the details alike, so a change to it moves both. The title's
 * flex pushes the pictures and the arrow to the far end of the header.
 */
const styles = StyleSheet.create({
  callout: {
    marginHorizontal: "$edgeSpacing",
    marginBottom: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$instantProductBoxBorderGray",
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44, paddingVertical: 8 },
  divided: { borderTopWidth: 1, borderColor: "$instantProductBoxBorderGray" },
  title: { flex: 1, fontWeight: "600" },
  method: { width: 36, height: 22 },
  arrow: { width: 14, height: 14 },
  turned: { transform: [{ rotate: "180deg" }] },
  words: { flex: 1 },
  content: { fontSize: 14 },
});
