/*
 * Checks the form's rules on single modules, from first value to validity to the entries that are
 * sent, and then the tags made from a page's title. No page is rendered: both tables call the
 * plain functions directly.
 */
import { expect, test } from "vitest";
import { chatTagsOf } from "./FoodHelpModule/chatTagsOf";
import type { FoodHelpModuleData } from "./FoodHelpPageData";
import { entriesOf, validateForm, withFirstValue } from "./helpForm";

const items = [{ value: "tea" }, { value: "rice" }];

// Each row gives a module, whether it counts as answered and its entries without their ref. A
// quantity of 0 is no answer but is still sent. A paragraph or an unknown type can't be answered,
// so it sends nothing.
test.each<[FoodHelpModuleData, boolean, object[]]>([
  [{ type: "single_options_selector", items }, false, [{ items: [] }]],
  [{ type: "single_options_selector", items, defaultValue: "tea" }, true, [{ items: ["tea"] }]],
  [
    { type: "multi_options_selector", items, defaultValue: { tea: 0 } },
    false,
    [
      {
        items: [
          { value: "tea", quantity: 0 },
          { value: "rice", quantity: 0 },
        ],
      },
    ],
  ],
  [
    { type: "multi_options_selector", items, defaultValue: { rice: 2 } },
    true,
    [
      {
        items: [
          { value: "tea", quantity: 0 },
          { value: "rice", quantity: 2 },
        ],
      },
    ],
  ],
  [{ type: "text_input" }, false, [{ text: "" }]],
  [{ type: "image_uploader", defaultValue: "https://a/b.png" }, true, [{ url: "https://a/b.png" }]],
  [{ type: "paragraph" }, false, []],
  [{ type: "something_new" }, false, []],
])("%o, if required, is answered: %s, and says %j", (module, isAnswered, entries) => {
  // The ref and isRequired are added here to keep the rows short; the expected entries get the
  // same ref below.
  const modules = [withFirstValue({ externalRef: "x", isRequired: true, ...module })];
  expect(validateForm(modules)).toBe(isAnswered);
  expect(entriesOf(modules)).toEqual(entries.map((entry) => ({ externalRef: "x", ...entry })));
});

// The apostrophe goes and "2nd" splits into "2" and "nd", while Arabic letters stay. A title of
// "?" leaves no word, so its empty tag is dropped. An empty title gives no tags at all, even for a
// VIP.
test.each([
  [
    "Where's my 2nd order?",
    { isVip: true, isAlpha: true },
    ["wheres_my_2_nd_order", "is_vip", "alpha", "decision_tree_chat"],
  ],
  ["أين طلبي؟", {}, ["أين_طلبي", "decision_tree_chat"]],
  ["?", {}, ["decision_tree_chat"]],
  ["", { isVip: true }, undefined],
])("the agents read of %j by %o: %j", (screenTitle, asker, tags) => {
  expect(chatTagsOf({ screenTitle, ...asker })).toEqual(tags);
});
