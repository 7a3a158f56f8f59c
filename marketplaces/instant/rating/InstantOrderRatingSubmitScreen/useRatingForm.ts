/*
 * Keeps the rating, the chosen codes and the comment, and derives from them which tags count and
 * whether a comment can be given. What is sent is built from the derived values, so it matches
 * what is on screen. A successful submit dismisses the form and then reports the answer; a failed
 * one shows an error and leaves the input for another try.
 */
import { useRef, useState } from "react";
import { Keyboard } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { untilAnswered } from "../../../../src/api/untilAnswered";
import { isRecord } from "../../../../src/utils/isRecord";
import { present } from "../../../../src/utils/present";
import { presentTexts } from "../../../../src/utils/presentTexts";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { InstantOrderService } from "../../orders/InstantOrderService";
import type { InstantOrderRatingForm } from "../InstantOrderRatingData";
import type { InstantOrderRatingSubmitScreenProps } from "./InstantOrderRatingSubmitScreen";

interface Options extends InstantOrderRatingSubmitScreenProps {
  form: InstantOrderRatingForm;
}

/** What the customer says, from what they have said before, and its way to the server. */
export function useRatingForm(props: Options) {
  const { form, navigator, orderNumber, location, selectedRating, onRatingSubmitSuccess } = props;
  // The star that led here goes before the rating given earlier: with 5 and 2 the form starts at
  // 5. Without either it is 0.
  const [rating, chooseRating] = useState(selectedRating ?? form.rating ?? 0);
  // May hold codes that the current stars don't offer, so everything else reads tags instead.
  const [chosen, setChosen] = useState(presentTexts(form.tags));
  const [comment, setComment] = useState(form.comment ?? "");
  const [isLoading, setLoading] = useState(false);
  const isBusy = useRef(false);
  const isHere = useIsHere();

  const group = form.tagGroups?.[rating];
  const offered = present(group?.tags);
  // Other stars may bring other tags, and what these lack isn't said any more.
  const tags = chosen.filter((code) => offered.some((tag) => tag.code === code));
  // Hiding the box keeps its text in state, and choosing such a tag again brings it back.
  const canComment = offered.some(({ code, withComment }) => withComment && tags.includes(code));
  // Building on tags rather than chosen means that a press drops the codes not on offer for good.
  // Until then, going back to the former stars brings them back.
  const toggleTag = (code: string) =>
    setChosen(tags.includes(code) ? tags.filter((one) => one !== code) : [...tags, code]);

  const submit = async () => {
    // The loading state only shows after a render, so a ref has to stop a second press before
    // that.
    if (isBusy.current) return;
    isBusy.current = true;
    Keyboard.dismiss();
    setLoading(true);
    AnalyticsZAT.track("submit_rating", { lc: location, oid: orderNumber, star: rating });
    const request = {
      orderNr: orderNumber,
      questionCode: form.questionCode,
      rating,
      tags,
      comment: canComment ? comment.trim() : "",
    };
    try {
      const { data } = await untilAnswered(() => InstantOrderService.submitOrderRating(request));
      // Once the form has gone, dismissing could close another modal. A dismissal that fails is
      // swallowed, as the rating has been accepted and must not end in the error below.
      if (isHere()) await navigator.dismissModal().catch(() => undefined);
      onRatingSubmitSuccess?.(isRecord(data) ? data : {});
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    isBusy.current = false;
    setLoading(false);
  };
  return { rating, chooseRating, group, tags, toggleTag, canComment, comment, setComment, isLoading, submit };
}
