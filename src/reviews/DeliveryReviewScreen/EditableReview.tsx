/*
 * Lets the customer give stars and reasons, which save themselves through `FormAutoSave`. A new
 * star goes through `onRate`, which either marks the form as ready to be saved or first opens the
 * sheet of reasons. While the sheet is open, saving is paused and the preview hidden; an answer
 * writes star and reasons together, and giving up ends the pause. It has to stand inside a
 * react-final-form `Form`, whose values it reads and changes.
 */
import type { FormApi } from "final-form";
import { useState } from "react";
import { useForm, useFormState } from "react-final-form";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FormAutoSave } from "../../kit/FormAutoSave";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { present } from "../../utils/present";
import { FormRatingField } from "../FormRatingField";
import type { DeliveryReasons, ReviewPrompts } from "../ReviewRecords";
import { ReasonPills } from "./ReasonPills";
import { isDifferentRatingQuality, qualityOf } from "./starQuality";
import { styles } from "./styles";
import type { DeliveryValues } from "./useDeliverySaves";

interface Props {
  navigator: ScreenNavigator;
  reasons: DeliveryReasons;
  prompts: ReviewPrompts;
  /**
   * When set, a star without a fitting reason opens the sheet instead of being saved.
   */
  isCommentRequired?: boolean;
  /**
   * Compared with the current stars to ask about a changed mind: four before and two now asks,
   * five before and four now does not.
   */
  oldRatingValue?: number;
  /**
   * Called before the form is changed, so that the cause is known by the time the save starts.
   */
  onTrigger: (trigger: "rating" | "tags") => void;
  /** Goes back to what is saved. */
  startAgain: (form: FormApi<DeliveryValues>) => void;
  /** The customer has left the reasons without choosing any. */
  onDropOff: () => void;
}

/**
 * Milliseconds without a further change before a save, so three stars corrected to five at once
 * are sent as five.
 */
const untilSaved = 300;

/** Stars, and reasons that fit them. */
export function EditableReview(props: Props) {
  const { navigator, reasons, prompts, isCommentRequired, oldRatingValue } = props;
  const { onTrigger, startAgain, onDropOff } = props;
  const form = useForm<DeliveryValues>();
  const { values } = useFormState<DeliveryValues>({ subscription: { values: true } });
  const { rating, tags = [] } = values;
  /** The reasons are being chosen: what the form says meanwhile is not to be saved, nor shown. */
  const [isPickerOpen, setPickerOpen] = useState(false);

  // Batched, so that the form's listeners hear of the changes together and no save can start from
  // new reasons with an old star.
  const change = (next: Partial<DeliveryValues>) =>
    form.batch(() => {
      for (const [name, value] of Object.entries(next)) form.change(name as keyof DeliveryValues, value);
    });
  /** `before` is the star that the chosen reasons were for. */
  const selectReasons = (star = rating, before = rating) => {
    // Fixed for this opening: two stars give "went_wrong", which picks both the reasons offered
    // and the title above them.
    const quality = qualityOf(star);
    /** A star that needs a reason goes with the sheet. */
    const giveUp = () => {
      // Ends the pause however the sheet went. Where a reason is required, the form also returns
      // to the last saved review, since it may hold a star that has none.
      setPickerOpen(false);
      if (isCommentRequired) startAgain(form);
    };
    // Comes before the sheet is asked for: the form may already hold the new star, and the
    // debounce could otherwise send it while the sheet is still opening.
    setPickerOpen(true);
    const opening = navigator.showOverlay({
      screen: "zarn.DeliverySelectRatingReasonsScreen",
      passProps: {
        tags: present(reasons[quality]),
        selectedTags: isDifferentRatingQuality(star, before) ? [] : tags,
        popupTitle: prompts[quality],
        isCommentRequired,
        // Writes the star again with its reasons, so that the two fit whatever happened to the
        // form in the meantime.
        onSubmit: (chosen) => {
          onTrigger("tags");
          setPickerOpen(false);
          change({ tags: chosen, allowAutoSubmission: true, rating: star });
        },
        // The sheet calls either this or `onClose` when it is given up, so a drop-off is counted
        // here and not for a sheet that was merely looked at.
        onDismiss: () => {
          onDropOff();
          giveUp();
        },
        onClose: giveUp,
      },
    });
    // `isPickerOpen` is the value from the render in which the press came, not the one just set.
    // It is false for a first press, so a missing sheet ends the pause; it is true for a second,
    // which leaves the open sheet alone.
    opening.then(
      (sheet) => {
        // A second press opens nothing, but the sheet of the first is there.
        if (!sheet && !isPickerOpen) giveUp();
      },
      (error) => {
        // Ends the pause first, so stars can still be saved, and then throws on, so that the
        // failure is reported as an unhandled rejection.
        giveUp();
        throw error;
      },
    );
  };
  /** The form holds the new star already; `rating` is still the one that was drawn. */
  const onRate = (star: number) => {
    onTrigger("rating");
    // False for a first star, since there is no earlier one to differ from.
    const isDifferent = isDifferentRatingQuality(star, rating);
    // From five stars with "kind", four keeps the reason and just allows saving. Two opens the
    // sheet where a reason is required, and otherwise clears the reasons and is saved without any.
    if (isCommentRequired && (tags.length === 0 || isDifferent)) selectReasons(star, rating);
    else change({ ...(isDifferent && { tags: [], rating: star }), allowAutoSubmission: true });
  };
  return (
    <>
      <Text style={styles.question}>{prompts.delivery_cta_rating}</Text>
      {!isCommentRequired && isDifferentRatingQuality(rating, oldRatingValue) ? (
        <Text accessibilityRole="alert" style={styles.changed}>
          {prompts.changed_mind_tell_us_more}
        </Text>
      ) : null}
      <View style={styles.rating}>
        <FormRatingField id="rating" onChange={onRate} style={styles.grows} starStyle={styles.star} />
        {tags.length === 0 ? (
          <Button
            title={I18n.t("delivery_reasons_button")}
            disabled={!rating}
            onPress={() => selectReasons()}
            style={[styles.reasonsButton, !rating && styles.disabled]}
            textStyle={styles.reasonsText}
          />
        ) : null}
      </View>
      {tags.length > 0 && !isPickerOpen ? (
        <View style={styles.preview}>
          <View style={styles.header}>
            <Text style={[styles.grows, styles.bold]}>{prompts[qualityOf(rating)]}</Text>
            <Button
              title={I18n.t("edit")}
              onPress={() => selectReasons()}
              style={styles.edit}
              textStyle={styles.link}
            />
          </View>
          <ReasonPills review={values} reasons={reasons} />
        </View>
      ) : null}
      <FormAutoSave debounceMs={untilSaved} isPaused={isPickerOpen} />
    </>
  );
}
