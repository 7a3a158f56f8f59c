/*
 * Lists the programme's questions in one block, each opening to its answer at a tap. Questions
 * maps the server's list to lines, and each line keeps its own open state, so several answers can
 * be open at once and opening one doesn't close another.
 */
import { useState } from "react";
import { View } from "react-native";
import { Collapsible } from "../../../../src/kit/Collapsible";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { InstantReferralDetails, ReferralQuestion } from "../InstantReferralsService";
import { Block } from "./Block";

/** What customers ask about the programme. */
export function Questions(faq: NonNullable<InstantReferralDetails["faqComponent"]>) {
  // The parent spreads faqComponent into the props, and spreading undefined gives no props at all.
  // No keys therefore means the server sent no questions component, and no empty block is drawn.
  if (Object.keys(faq).length === 0) return null;
  // The question itself is the key, so it has to be unique within the list. The line is drawn
  // above each question but the first, which leaves none under the title.
  return (
    <Block title={faq.title}>
      {present(faq.questions).map((line, index) => (
        <View key={line.question} style={index > 0 && styles.divided}>
          <InstantReferralFaqLine {...line} />
        </View>
      ))}
    </Block>
  );
}

function InstantReferralFaqLine({ question, answer }: ReferralQuestion) {
  const [isOpen, setOpen] = useState(false);
  // The touchable wraps the answer as well, so a tap on the opened text closes it again. The arrow
  // is one picture, turned by 180 degrees while open.
  return (
    <Touchable
      accessibilityLabel={undefined}
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={styles.line}
    >
      <View style={styles.row}>
        <Text allowFontScaling style={styles.question}>
          {question}
        </Text>
        <Image
          source={ThemeManager.icons.instantArrowDown()}
          style={[styles.arrow, isOpen && styles.turned]}
        />
      </View>
      <Collapsible isCollapsed={!isOpen}>
        <Text allowFontScaling style={styles.answer}>
          {answer}
        </Text>
      </Collapsible>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  divided: { borderTopWidth: 1, borderTopColor: "$instantProductBoxBorderGray" },
  line: { minHeight: 48, justifyContent: "center", paddingVertical: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  question: { flex: 1, fontSize: 15, fontWeight: "600", color: "$instantCTAColor" },
  arrow: { width: 16, height: 16 },
  turned: { transform: [{ rotate: "180deg" }] },
  answer: { paddingTop: 8, fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
});
