/*
 * Draws a page's feedback questions as rows that unfold into a list of answers, and sends the
 * chosen answer to the server. Every question keeps its own folded state and its own saved answer,
 * so they can be answered in any order. A tap on an answer goes through the shared wait helper to
 * SmartAssistService; success folds the row and shows the answer in it, and both outcomes are
 * reported through onDone.
 */
import { useState } from "react";
import { Platform, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Collapsible } from "../../kit/Collapsible";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { present } from "../../utils/present";
import type { HelpFeedbackQuestion, HelpPage } from "../HelpPageData";
import { SmartAssistService } from "../SmartAssistService";
import { styles } from "./styles";
import type { Help } from "./useHelp";

interface Props {
  page: HelpPage;
  wait: Help["wait"];
  onDone: (message: string, isError?: boolean) => void;
}

/**
 * The question's code is the key, so fold state and saved answer stay with their question if the
 * list changes; codes must therefore be unique within a page.
 */
export const FeedbackQuestions = ({ page, ...rest }: Props) =>
  present(page.feedback_questions).map((question) => (
    <FeedbackQuestion key={question.question_code} question={question} page_code={page.page_code} {...rest} />
  ));

interface QuestionProps extends Omit<Props, "page"> {
  question: HelpFeedbackQuestion;
  page_code: string | undefined;
}

function FeedbackQuestion({ question, page_code, wait, onDone }: QuestionProps) {
  const { question_code } = question;
  const [isCollapsed, setCollapsed] = useState(true);
  // Stays undefined until a save has succeeded, and lives only as long as this component: a
  // remount forgets it.
  const [saved, setSaved] = useState<{ answer_code: string; answer: string }>();

  const toggle = () => {
    // isCollapsed still holds the state before the tap here, so opening is tracked and closing is
    // not.
    if (isCollapsed) AnalyticsZAT.track("feedback_dropdown", { page_code, question_code });
    setCollapsed(!isCollapsed);
  };
  const save = (answer: { answer_code: string; answer: string }) => {
    const body = { questionCode: question_code, answerCode: answer.answer_code, pageCode: page_code };
    // Nothing is marked before the save succeeds. After a failure the row stays as it was, with
    // any earlier answer still selected, and the customer can tap again.
    const keep = () => {
      setSaved(answer);
      setCollapsed(true);
      onDone(I18n.t("feedback_success"));
    };
    void wait(
      () => SmartAssistService.saveFeedback(body),
      keep,
      (message) => onDone(message, true),
    );
  };
  const { chevronDown, chevronUp } = ThemeManager.icons;
  return (
    <View style={[styles.question, saved && styles.answeredQuestion]}>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityState={{ expanded: !isCollapsed }}
        onPress={toggle}
        style={styles.questionHead}
      >
        <View style={styles.texts}>
          <Text allowFontScaling style={styles.elementTitle}>
            {question.question}
          </Text>
          <Text allowFontScaling style={styles.subTitle}>
            {saved && isCollapsed ? saved.answer : I18n.t("feedback_text")}
          </Text>
        </View>
        <Image source={isCollapsed ? chevronDown() : chevronUp()} style={styles.arrow} />
      </Touchable>
      <Collapsible isCollapsed={isCollapsed}>
        <HapticsView
          hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_LIGHT : AndroidHapticsStyles.CONFIRM}
        >
          <View accessibilityRole="radiogroup" accessibilityLabel={question.question}>
            {present(question.answers).map((answer) => {
              // With nothing saved the right side is undefined and matches no answer. The saved
              // answer loses its onPress, so it is not sent twice, while another answer can still
              // replace it.
              const isSaved = answer.answer_code === saved?.answer_code;
              return (
                <RadioRow
                  key={answer.answer_code}
                  title={answer.answer}
                  isSelected={isSaved}
                  isMarkLast
                  onPress={isSaved ? undefined : () => save(answer)}
                  style={styles.answer}
                />
              );
            })}
          </View>
        </HapticsView>
      </Collapsible>
    </View>
  );
}
