/*
 * Shows the answers given for a return under a heading that opens and closes them. One flag drives
 * the arrow, the expanded state for screen readers and the Collapsible, so the three can't
 * disagree.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Collapsible } from "../../kit/Collapsible";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ReturnDetailsData } from "../ReturnData";
import { styles } from "./styles";

interface Props {
  /**
   * The caller has to deal with missing answers first. An empty list still draws the heading, and
   * a questionCode may occur only once, being the key.
   */
  answers: NonNullable<ReturnDetailsData["answers"]>;
}

/** What the customer answered when the return was filed. */
export function AdditionalDetails({ answers }: Props) {
  // Starts closed, and does so again whenever the component is mounted anew.
  const [isClosed, setClosed] = useState(true);
  // The answer's text depends on whether isPositive is truthy, so an entry without it reads as a
  // no.
  return (
    <View>
      <Touchable
        accessibilityLabel={undefined}
        aria-expanded={!isClosed}
        onPress={() => setClosed(!isClosed)}
        style={styles.row}
      >
        <Text style={[styles.rowTexts, styles.rowTitle]}>{I18n.t("return_details_additional_details")}</Text>
        <Image
          source={ThemeManager.icons.arrowDown()}
          style={[styles.arrow, !isClosed && styles.openArrow]}
        />
      </Touchable>
      <Collapsible isCollapsed={isClosed}>
        {answers.map(({ questionCode, questionTitle, isPositive }) => (
          <View key={questionCode} style={styles.answer}>
            <Text style={styles.secondary}>{questionTitle}</Text>
            <Text style={styles.text}>
              {I18n.t(isPositive ? "return_question_answer_yes" : "return_question_answer_no")}
            </Text>
          </View>
        ))}
      </Collapsible>
    </View>
  );
}
