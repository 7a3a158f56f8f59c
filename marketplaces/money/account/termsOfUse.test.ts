/*
 * Checks that the country's case doesn't matter, and that Egypt gets the English UAE terms even
 * right to left.
 */
import { expect, test } from "vitest";
import { termsOfUse } from "./termsOfUse";

test.each([
  ["SA", true, "AR_KSA"],
  ["sa", false, "EN_KSA"],
  ["AE", true, "AR_UAE"],
  ["ae", false, "EN_UAE"],
  ["EG", true, "EN_UAE"],
])("in %s, right to left: %s, the terms %s hold", (country, isRTL, file) => {
  expect(termsOfUse(country, isRTL)).toBe(
    `https://documents.zarn.example/s/app/com/Pay/Zarn_Terms_and_Conditions_${file}.docx.pdf`,
  );
});
