/*
 * Draws the questions asked so far, each with a yes and a no button, and reports a press as the
 * question's position and a boolean. What is asked next is not decided here: the parent passes the
 * press to `answerQuestion`, and the changed list comes back through `questions`.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { AskedQuestion } from "./returnDraft";
import { SectionTitle } from "./SectionTitle";
import { styles } from "./styles";

interface Props {
  questions: readonly AskedQuestion[];
  isRequired: boolean;
  /**
   * `index` is the position in `questions`, the place where `answerQuestion` cuts the list.
   */
  onAnswer: (index: number, answer: boolean) => void;
}

/** Yes or no, one after the other. */
export function QuestionsSection({ questions, isRequired, onAnswer }: Props) {
  // Without questions the title and the description go too, so no empty section is left.
  if (questions.length === 0) return null;
  const answers = [
    { value: true, title: I18n.t("return_question_answer_yes") },
    { value: false, title: I18n.t("return_question_answer_no") },
  ];
  return (
    <View style={styles.section}>
      <SectionTitle
        title={I18n.t("return_additional_questions_title")}
        note={isRequired ? undefined : I18n.t("return_optional")}
      />
      <Text style={styles.description}>{I18n.t("return_additional_questions_description")}</Text>
      {questions.map(({ questionCode, question, answerValue }, index) => (
        <View key={`${index} ${questionCode}`} style={styles.question}>
          <Text style={styles.questionText}>
            {index + 1}. {question}
          </Text>
          <View style={styles.answers}>
            {answers.map(({ value, title }) => {
              // An unanswered question has undefined here, which equals neither true nor false, so
              // both buttons stay open. The chosen one is disabled, since answering the same again
              // would drop the later answers.
              const isSelected = answerValue === value;
              return (
                <Touchable
                  key={title}
                  accessibilityLabel={`${title}, ${question}`}
                  aria-pressed={isSelected}
                  disabled={isSelected}
                  onPress={() => onAnswer(index, value)}
                  style={[styles.answer, isSelected && styles.selectedAnswer]}
                >
                  <Text style={[styles.answerText, isSelected && styles.selectedAnswerText]}>{title}</Text>
                </Touchable>
              );
            })}
          </View>
        </View>
      ))}
    </View>
  );
}
