/*
 * Holds what the customer has entered in the return form and the rules for it. Every function is
 * pure and returns a new draft, a verdict or a request, so they can serve as state updates. A
 * draft starts as `emptyDraft`, changes through `chooseReason` and `answerQuestion`, is checked by
 * `isComplete` and at last becomes the request in `requestOf`.
 */
import type { PickedPhoto } from "../../../platform";
import type { AddressData } from "../../address/AddressData";
import type { ReturnableProductData, ReturnQuestion, ReturnReason, ReturnSubReason } from "../ReturnData";
import type { SingleReturnRequest } from "../ReturnsService";

export interface AskedQuestion extends ReturnQuestion {
  /** True for yes; undefined until it is answered. */
  answerValue?: boolean;
}

export interface ReturnDraft {
  selectedReason?: ReturnReason;
  selectedSubReason?: ReturnSubReason;
  note: string;
  /**
   * In the order they were asked. Only the last can be unanswered, because the next one appears
   * through an answer.
   */
  questions: readonly AskedQuestion[];
  photos: readonly PickedPhoto[];
  isTermsAccepted: boolean;
}

export const emptyDraft: ReturnDraft = { note: "", questions: [], photos: [], isTermsAccepted: false };

/**
 * Gives a list of one or none, ready to be spread. A null code and a code the reason doesn't know
 * both end the questions.
 */
const questionOf = (reason: ReturnReason | undefined, code: string | null | undefined): AskedQuestion[] => {
  const question = code ? reason?.questions?.questions?.[code] : undefined;
  return question ? [{ ...question }] : [];
};

/**
 * The sub-reason and the questions belong to the old reason and are replaced; note, photos and
 * accepted terms stay.
 */
export const chooseReason = (draft: ReturnDraft, reason: ReturnReason): ReturnDraft => ({
  ...draft,
  selectedReason: reason,
  selectedSubReason: undefined,
  questions: questionOf(reason, reason.questions?.startQuestionCode),
});

/** Another answer leads elsewhere: whatever was asked after it no longer counts. */
export function answerQuestion(draft: ReturnDraft, index: number, answerValue: boolean): ReturnDraft {
  const question = draft.questions[index];
  // A position outside the list changes nothing.
  if (!question) return draft;
  const next = answerValue ? question.positiveNextQuestion : question.negativeNextQuestion;
  return {
    ...draft,
    questions: [
      ...draft.questions.slice(0, index),
      { ...question, answerValue },
      ...questionOf(draft.selectedReason, next),
    ],
  };
}

type Rules = Pick<ReturnableProductData, "isQcAnswersRequired" | "minimumNumberOfImagesRequired">;

export function isComplete(draft: ReturnDraft, rules: Rules): boolean {
  const { selectedReason, selectedSubReason, note, questions, photos, isTermsAccepted } = draft;
  if (!selectedReason || !isTermsAccepted) return false;
  if (selectedReason.subReasonList?.length && !selectedSubReason) return false;
  if (selectedSubReason?.isNoteMandatory && !note) return false;
  // With no questions `some` finds nothing, so the rule then asks for nothing.
  if (rules.isQcAnswersRequired && questions.some(({ answerValue }) => answerValue === undefined))
    return false;
  return photos.length >= (rules.minimumNumberOfImagesRequired ?? 0);
}

export function requestOf(
  { selectedReason, selectedSubReason, note, questions }: ReturnDraft,
  mpItemNr: string | undefined,
  address: AddressData | undefined,
  imagesUrl: readonly string[],
): SingleReturnRequest {
  // Unanswered questions are left out, but a no must be sent. Hence the comparison with undefined
  // and not a test for truth.
  return {
    mpItemNr,
    reasonCode: selectedReason?.code ?? "",
    subReasonCode: selectedSubReason?.code,
    addressCode: address?.addressCode,
    addressVersion: address?.addressVersion,
    note,
    imagesUrl,
    answers: questions.flatMap(({ questionCode, answerValue: isPositive }) =>
      isPositive === undefined ? [] : [{ questionCode, isPositive }],
    ),
  };
}
