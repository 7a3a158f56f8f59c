/*
 * Draws the editable part of a seller review: stars, the as-described question, the comment and
 * the anonymity row. The fields work on the surrounding form, so they must be rendered inside one.
 * The question is more than a plain field, as its answer is turned into one line per product,
 * sometimes after a detour through a product list. Edits are reported through onEdit, with a
 * trigger for stars and answers and without one for the comment and anonymity.
 */
import { useForm, useFormState } from "react-final-form";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { FormTextInput } from "../../kit/FormTextInput";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { AnonymityRow } from "../AnonymityRow";
import { FormRatingField } from "../FormRatingField";
import type { ReviewableSeller, ReviewPrompts } from "../ReviewRecords";
import { type YesNo, YesNoQuestionField } from "../YesNoQuestionField";
import { linesOf, type SellerReviewValues } from "./sellerReviewForm";

interface Props {
  navigator: ScreenNavigator;
  seller: ReviewableSeller;
  prompts: ReviewPrompts;
  displayName: string;
  /** For analytics: the order and who is reviewed. */
  event: Record<string, unknown>;
  /** Told what the customer did, where that is counted. */
  onEdit: (trigger?: "rating" | "pad_yes" | "pad_no") => void;
}

const longestComment = 1000;

/** Stars, whether everything was as described, and words. */
export function SellerReviewFields({ navigator, seller, prompts, displayName, event, onEdit }: Props) {
  const form = useForm<SellerReviewValues>();
  const { values } = useFormState<SellerReviewValues>({ subscription: { values: true } });
  const items = present(seller.items);

  const trackIncomplete = (tgr: string) =>
    AnalyticsZAT.track("touch_revieworder_incomplete", { ...event, tgr });
  // Stores an answer as lines and as the yes or no on display. The function passed in decides for
  // each sku whether it was as described.
  const answer = (isAsDescribed: YesNo, isProductAsDescribed: (sku: string) => boolean) => {
    const trigger = isAsDescribed ? "pad_yes" : "pad_no";
    // Read from the form itself, not from the rendered values, because this may run from the
    // overlay long after the render that made it.
    if (!form.getState().values.rating) trackIncomplete(trigger);
    // Batched so that validation and listeners see both changes together, never lines that
    // disagree with the answer.
    form.batch(() => {
      form.change("lines", linesOf(items, isProductAsDescribed));
      form.change("isAsDescribed", isAsDescribed);
    });
    onEdit(trigger);
  };
  const onAnswer = (isAsDescribed: YesNo) => {
    // Without products there are no lines to store, so the press is dropped and the question stays
    // unanswered.
    if (items.length === 0) return;
    // "Yes" covers all products, and "No" with one product can only mean that one, so neither
    // needs the list.
    if (isAsDescribed || items.length === 1) {
      answer(isAsDescribed, () => Boolean(isAsDescribed));
      return;
    }
    // The list returns the skus that were not as described. With A, B and C on offer and A and B
    // chosen, only C is stored as described.
    const onSelect = (skus: readonly string[]) => answer(0, (sku) => !skus.includes(sku));
    // Nothing in the form changes until onSelect is called; leaving the list without it keeps the
    // earlier answer. The current lines go along so the list can start from them.
    void navigator.showOverlay({
      screen: "zarn.ReviewProductList",
      passProps: {
        products: items,
        reviewLines: values.lines,
        isSelectable: true,
        onSelect,
        title: prompts.seller_title_notwelldescribed,
        notAsDescribedLabel: prompts.seller_label_notwelldescribed,
      },
    });
  };
  const onRate = () => {
    // Stars given before the question is answered count as incomplete; missing and empty lines are
    // treated alike.
    if (!form.getState().values.lines?.length) trackIncomplete("rating");
    onEdit("rating");
  };
  return (
    <>
      <View style={styles.block}>
        <Text style={styles.title}>{prompts.seller_cta_rating}</Text>
        <FormRatingField id="rating" showRatingText onChange={onRate} />
      </View>
      <YesNoQuestionField
        title={prompts.seller_cta_welldescribed_sing}
        input={{ value: values.isAsDescribed, onChange: onAnswer }}
      />
      <View style={styles.block}>
        <Text style={styles.title}>
          {prompts[seller.review?.comment ? "seller_cta_editreview" : "seller_cta_comment"]}
        </Text>
        <FormTextInput
          id="comment"
          placeholder={prompts.seller_guide_comment}
          maxLength={longestComment}
          showRemainingChars
          remainingCharsCountUp
          shouldHideError
          multiline
          autoCorrect
          autoCapitalize="sentences"
          onChange={() => onEdit()}
          style={styles.comment}
        />
      </View>
      <AnonymityRow displayName={displayName} onChange={() => onEdit()} />
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  title: { fontSize: 16, fontWeight: "bold" },
  comment: { minHeight: 96, textAlignVertical: "top" },
});
