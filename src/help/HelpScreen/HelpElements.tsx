/*
 * Turns the elements of a help page into things to tap. HelpOptions draws those of type "option",
 * HelpButtons those of type "button" and "feedback_button", and an element of another type, or of
 * none, appears in neither. The page type only chooses the layout. Neither component decides where
 * a tap leads: both hand the whole element to onPress, and the caller acts on it.
 */
import { View } from "react-native";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import type { HelpElement } from "../HelpPageData";
import { SmartAssistPageTypes as PageTypes } from "../SmartAssistCodes";
import { styles } from "./styles";

interface Props {
  elements: readonly HelpElement[];
  pageType: string | undefined;
  onPress: (element: HelpElement) => void;
}

/**
 * Draws nothing without an image, so callers can place it unconditionally.
 */
const Icon = ({ element, style }: { element: HelpElement; style: object }) =>
  element.element_misc?.image ? (
    <Image source={{ uri: element.element_misc.image }} resizeMode="contain" style={style} />
  ) : null;

const Texts = ({ element, isAnswer }: { element: HelpElement; isAnswer?: boolean }) => (
  <View style={styles.texts}>
    <Text allowFontScaling numberOfLines={2} style={isAnswer ? styles.answerTitle : styles.elementTitle}>
      {element.title}
    </Text>
    {element.sub_title ? (
      <Text allowFontScaling numberOfLines={3} style={styles.subTitle}>
        {element.sub_title}
      </Text>
    ) : null}
  </View>
);

/** The ways on to further pages. */
export function HelpOptions({ elements, pageType, onPress }: Props) {
  // Filtering comes first because the grid below reasons with index and length, which must count
  // options alone and not the buttons mixed in with them.
  const options = elements.filter(({ type }) => type === "option");
  if (options.length === 0) return null;
  if (pageType === PageTypes.VERTICAL_SELECTION) {
    return (
      <View style={styles.grid}>
        {options.map((option, index) => {
          // The grid has two columns, so a last option at an even index has no neighbour and takes
          // the wide box. With three options the last index is 2, which is even, so it is wide;
          // with four it is 3, and both rows are full.
          const isAlone = index === options.length - 1 && index % 2 === 0;
          return (
            <Touchable
              key={index}
              accessibilityLabel={undefined}
              onPress={() => onPress(option)}
              style={[styles.box, isAlone && styles.wideBox]}
            >
              <View style={styles.iconBox}>
                <Icon element={option} style={styles.boxIcon} />
              </View>
              <Texts element={option} />
            </Touchable>
          );
        })}
      </View>
    );
  }
  // Both page types get the answer look for row and title; other types, an undefined one included,
  // get the plain row.
  const isAnswer = pageType === PageTypes.ANSWERS || pageType === PageTypes.QUESTIONS;
  return (
    <View style={styles.rows}>
      {options.map((option, index) => (
        <Touchable
          key={index}
          accessibilityLabel={undefined}
          onPress={() => onPress(option)}
          style={[styles.row, isAnswer && styles.answerRow]}
        >
          <Icon element={option} style={styles.rowIcon} />
          <Texts element={option} isAnswer={isAnswer} />
          <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
        </Touchable>
      ))}
    </View>
  );
}

/** What leaves the help: screens, web pages and people to talk to. */
export function HelpButtons({ elements, pageType, onPress }: Props) {
  // Maps the full list without filtering, so buttons keep the server's order and the index serves
  // as key even where an element yields null.
  return elements.map((element, index) => {
    const press = () => onPress(element);
    if (element.type === "feedback_button") {
      return (
        <Touchable key={index} accessibilityLabel={undefined} onPress={press} style={styles.feedbackButton}>
          <Text allowFontScaling style={styles.elementTitle}>
            {element.title}
          </Text>
          {element.sub_title ? <HtmlView value={element.sub_title} stylesheet={subTitleStyle} /> : null}
        </Touchable>
      );
    }
    // Feedback buttons have been returned above, so this drops options and unknown types. What is
    // left is a row with text and icon on a feedback page, and an outlined button elsewhere.
    if (element.type !== "button") return null;
    return pageType === PageTypes.FEEDBACK ? (
      <Touchable key={index} accessibilityLabel={undefined} onPress={press} style={styles.row}>
        <Texts element={element} />
        <Icon element={element} style={styles.rowIcon} />
      </Touchable>
    ) : (
      <PrimaryButton key={index} title={element.title} isOutlined onPress={press} style={styles.button} />
    );
  });
}

/**
 * Declared below its use, which works because it is read only on rendering, after the module has
 * run. As a constant it also gives HtmlView the same object each time.
 */
const subTitleStyle = { p: styles.subTitle };
