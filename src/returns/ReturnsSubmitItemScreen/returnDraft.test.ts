/*
 * Tests the draft's functions as plain data, without drawing the form. One test walks through a
 * small tree of questions and back, and a table checks which drafts are complete under which
 * rules.
 */
import { expect, test } from "vitest";
import type { ReturnReason } from "../ReturnData";
import {
  answerQuestion,
  chooseReason,
  emptyDraft,
  isComplete,
  type ReturnDraft,
  requestOf,
} from "./returnDraft";

/**
 * `yes` and `no` are the codes of the questions that follow each answer; null ends the questions
 * there.
 */
const question = (questionCode: string, yes: string | null, no: string | null) => ({
  questionCode,
  positiveNextQuestion: yes,
  negativeNextQuestion: no,
});
/**
 * No to "tags" leads to "worn", and yes to that leads to "washed". Yes to "tags" ends it at once.
 */
const size: ReturnReason = {
  code: "size",
  name: "Wrong size",
  subReasonList: [
    { code: "small", name: "Too small" },
    { code: "odd", name: "Odd", isNoteMandatory: true },
  ],
  questions: {
    startQuestionCode: "tags",
    questions: {
      tags: question("tags", null, "worn"),
      worn: question("worn", "washed", null),
      washed: question("washed", null, null),
    },
  },
};
const mind: ReturnReason = { code: "mind", name: "Changed my mind" };
const photo = { uri: "file:///a.jpg", type: "image/jpeg", fileName: "a.jpg", width: 1, height: 1 };

test("another answer to an earlier question drops what followed from the first", () => {
  const asked = (draft: ReturnDraft) => draft.questions.map(({ questionCode }) => questionCode);
  const chosen = chooseReason({ ...emptyDraft, note: "kept", photos: [photo] }, size);
  const worn = answerQuestion(answerQuestion(chosen, 0, false), 1, true);
  expect(asked(worn)).toEqual(["tags", "worn", "washed"]);
  // "washed" has been asked but not answered, so it is missing from the request.
  expect(requestOf(worn, "1", undefined, []).answers).toEqual([
    { questionCode: "tags", isPositive: false },
    { questionCode: "worn", isPositive: true },
  ]);
  // Yes to the first question has no successor, so both later ones go.
  expect(asked(answerQuestion(worn, 0, true))).toEqual(["tags"]);
  expect(chooseReason(worn, mind)).toMatchObject({ note: "kept", photos: [photo], questions: [] });
});

const complete: ReturnDraft = { ...emptyDraft, selectedReason: mind, isTermsAccepted: true };
const [small, odd] = size.subReasonList ?? [];

// Each row has a name, a draft, the product's rules and the expected result. The row with a single
// blank pins down that a needed note is checked for being empty, not for having words.
test.each<[string, ReturnDraft, object, boolean]>([
  ["a reason and the terms are enough", complete, {}, true],
  ["not without the terms", { ...complete, isTermsAccepted: false }, {}, false],
  ["not without the sub-reason", { ...complete, selectedReason: size }, {}, false],
  ["not without a needed note", { ...complete, selectedReason: size, selectedSubReason: odd }, {}, false],
  ["blanks are a note", { ...complete, selectedReason: size, selectedSubReason: odd, note: " " }, {}, true],
  ["not with too few photos", { ...complete, photos: [photo] }, { minimumNumberOfImagesRequired: 2 }, false],
  ["no question needs no answer", complete, { isQcAnswersRequired: true }, true],
  [
    "not with a needed answer missing",
    { ...chooseReason(complete, size), selectedSubReason: small },
    { isQcAnswersRequired: true },
    false,
  ],
])("%s", (_name, draft, rules, expected) => {
  expect(isComplete(draft, rules)).toBe(expected);
});
