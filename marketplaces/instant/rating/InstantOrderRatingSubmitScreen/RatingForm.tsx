/*
 * Lays out the rating form around the state kept by useRatingForm and holds none of its own. A
 * star sets the rating, which picks the face, fills the stars up to it and selects the group of
 * tags; the chosen tags then decide whether the comment box appears. The submit button stands
 * below the scroll view, so it stays in view however long the tags get. Presses on stars and tags
 * count even while the keyboard is up, because the scroll view leaves handled taps alone.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { StarButton } from "../../../../src/kit/StarButton";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { sheetStyles } from "../../orders/sheetStyles";
import type { InstantOrderRatingForm } from "../InstantOrderRatingData";
import { STARS } from "../STARS";
import type { InstantOrderRatingSubmitScreenProps } from "./InstantOrderRatingSubmitScreen";
import { RatingFace } from "./RatingFace";
import { Tags } from "./Tags";
import { useRatingForm } from "./useRatingForm";

interface Props extends InstantOrderRatingSubmitScreenProps {
  /**
   * Has to be loaded before the first render. Its rating, tags and comment are read once as
   * starting values; a later object would change the tag groups on offer but not what is already
   * filled in.
   */
  form: InstantOrderRatingForm;
}

/**
 * Counts characters as typed, spaces at the ends included, since trimming waits until the rating
 * is sent.
 */
const LONGEST_COMMENT = 300;

/** Stars first, and then what goes with them. */
export function RatingForm(props: Props) {
  const { title, subtitle } = props.form;
  // The rest variable named form holds toggleTag, setComment and submit, and isn't the record from
  // the server, which is props.form. A rating of 0 means no star yet: no star is filled, the
  // divider is left out and the button is disabled. With 3, the stars 1 to 3 are filled because
  // each compares itself with the rating.
  const { rating, chooseRating, group, tags, canComment, comment, isLoading, ...form } = useRatingForm(props);
  return (
    <>
      <ScrollView
        isKeyboardAware
        offsetHeader="none"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.question}>
          <RatingFace rating={rating} />
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={[sheetStyles.heading, styles.centred]}>
              {title}
            </Text>
          ) : null}
          {subtitle ? (
            <Text allowFontScaling style={[sheetStyles.text, styles.centred]}>
              {subtitle}
            </Text>
          ) : null}
          <View style={styles.stars}>
            {STARS.map((star) => (
              <StarButton
                key={star}
                index={star}
                isFilled={star <= rating}
                size={38}
                onPress={chooseRating}
              />
            ))}
          </View>
        </View>
        {rating > 0 ? <View style={styles.divider} /> : null}
        {group ? <Tags group={group} chosen={tags} onPress={form.toggleTag} /> : null}
        {canComment ? (
          <View style={styles.comment}>
            <View style={styles.divider} />
            <TextInput
              accessibilityLabel={group?.commentPlaceholder || I18n.t("instant_rating_comment")}
              value={comment}
              onChangeText={form.setComment}
              placeholder={group?.commentPlaceholder}
              placeholderTextColor={ThemeManager.colors.steelColor()}
              maxLength={LONGEST_COMMENT}
              numberOfLines={4}
              autoCorrect
              multiline
              style={styles.input}
            />
          </View>
        ) : null}
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton
          title={I18n.t("instant_submit_rating")}
          disabled={rating === 0}
          isLoading={isLoading}
          onPress={() => void form.submit()}
          style={sheetStyles.button}
        />
      </View>
    </>
  );
}

/**
 * On Android a multi-line input centres its text vertically unless textAlignVertical says
 * otherwise. In the footer, paddingBottom replaces the general padding on that edge alone, which
 * keeps the button above the safe area.
 */
const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: "$edgeSpacing", paddingBottom: 24 },
  question: { alignItems: "center", gap: 12 },
  centred: { textAlign: "center" },
  stars: { flexDirection: "row", gap: 12 },
  divider: { height: 1, backgroundColor: "$borderColor" },
  comment: { gap: 20 },
  input: {
    height: 104,
    padding: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
    textAlignVertical: "top",
  },
  footer: {
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
  },
});
