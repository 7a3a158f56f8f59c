/*
 * Checks the shared link for a path with a query of its own and for one without.
 */
import { afterEach, expect, test } from "vitest";
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { shareLink } from "./shareLink";

// The tests change state that whole modules share, so it is put back after each one.
afterEach(() => {
  config.env = "production";
  I18n._selectedLocale = null;
});

test.each([
  ["/phone/Z1/p", "https://www.zarn.example/ar-sa/phone/Z1/p?utm_source=C1000094L&utm_medium=referral"],
  ["/p?o=1", "https://www.zarn.example/ar-sa/p?o=1&utm_source=C1000094L&utm_medium=referral"],
])("%s is shared from the real shop, also by a build for tests", (path, link) => {
  // With staging set, a link that followed the environment would fail the comparison.
  config.env = "staging";
  I18n._selectedLocale = "ar-sa";
  expect(shareLink(path)).toBe(link);
});
