/*
 * Checks the steps of deviceChoice on a small catalogue of four devices: which values are offered,
 * when a device is found, and what is left once an answer is taken back. The steps are plain
 * functions that leave the choice they are given as it was, so all tests can begin from the same
 * constants.
 */
import { expect, test } from "vitest";
import {
  type DeviceChoice,
  noDevice,
  offeredValues,
  withBrand,
  withModel,
  withoutModel,
  withoutValue,
  withValue,
} from "./deviceChoice";

const brand = { id: "v", label: "Velqor" };
const model = { id: "v1", label: "Velqor One" };
const answer = {
  attributes: [
    { id: "size", label: "Size" },
    { id: "colour", label: "Colour" },
    { id: "sim", label: "SIM" },
  ],
  assets: [
    { id: "1", size: "64", colour: "Black", sim: "One" },
    { id: "2", size: "128", colour: "Blue", sim: "Two" },
    { id: "3", size: "128", colour: "Black", sim: "Two" },
    { id: "4", size: "128", colour: "Black", sim: "Two" },
  ],
};
const start = withModel(withBrand(brand, [model]), model, answer);
/**
 * Answers from position 0 onwards: choose("128", "Black") gives the size and the colour, and
 * leaves the SIM to be asked.
 */
const choose = (...values: string[]): DeviceChoice =>
  values.reduce((choice, value, index) => withValue(choice, index, value), start);

test("each answer leaves what goes with those before it, and the last one finds the device", () => {
  expect(offeredValues(start, 0)).toEqual(["64", "128"]);
  // Devices 2, 3 and 4 have 128, with Blue, Black and Black: the repeat is dropped, and the order
  // is that of the devices.
  expect(offeredValues(choose("128"), 1)).toEqual(["Blue", "Black"]);
  expect(choose("128", "Black").selectedAssetId).toBe("");
  // Devices 3 and 4 both fit these answers, and the first of them is taken.
  expect(choose("128", "Black", "Two").selectedAssetId).toBe("3");
  // A second tap on a chip that is still there.
  expect(withValue(choose("128"), 0, "64")).toEqual(choose("128"));
});

test("an earlier answer can be changed, and all after it are asked again", () => {
  // Position 1 is the colour, so the SIM goes with it and only the size is left.
  const back = withoutValue(choose("128", "Black", "Two"), 1);
  expect(back).toEqual(choose("128"));
  expect(withValue(withValue(back, 1, "Blue"), 2, "Two").selectedAssetId).toBe("2");
  expect(withoutModel(back)).toEqual(withBrand(brand, [model]));
  expect(withoutModel(back).selectedBrand).toBe(brand);
});

test("a model without variants asks nothing", () => {
  // Without assets in the answer withModel falls back to an empty list, so no value is offered
  // although there are attributes.
  const empty = withModel(noDevice, model, { attributes: answer.attributes });
  expect(offeredValues(empty, 0)).toEqual([]);
});
