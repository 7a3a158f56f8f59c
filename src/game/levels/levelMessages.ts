/*
 * Puts the customer's level progress into words. Both message functions take the same fields and
 * settle on a ready message, the goat level's text or the text for the next level, in that order
 * of preference. Level names and credits pass through escapeHtml before they enter a translation,
 * as the result is HTML; creditText itself returns plain text, which also suits a shared message.
 */
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { escapeHtml } from "../../kit/HtmlView";
import type { LevelFields, ZURLevel } from "../PredictionData";
import { levelName } from "./levelName";

/** Credit comes in whole amounts. */
export const creditText = ({ credit, currency }: Pick<ZURLevel, "credit" | "currency"> = {}): string =>
  getFormattedPrice(credit || 0, currency ?? "", 0).trim();

const creditHtml = (level?: ZURLevel) => escapeHtml(creditText(level));

/**
 * An object without keys counts as no level, just as undefined does; a plain truth test would let
 * {} through.
 */
const isEmptyLevel = (level?: ZURLevel): boolean => !level || Object.keys(level).length === 0;

/** The next level of all: what there is to win, and how far it is. HTML. */
export function nextLevelMessage(fields: LevelFields): string {
  const { levelMessage, nextLevel, goatLevel, badgesToNextLevel } = fields;
  if (levelMessage) return levelMessage;
  if (isEmptyLevel(nextLevel)) {
    return I18n.t("zur_play_for_goat_message", {
      levelName: escapeHtml(levelName(goatLevel?.title)),
      credit: creditHtml(goatLevel),
    });
  }
  return I18n.t("zur_level_desc_long", {
    count: badgesToNextLevel || 0,
    levelName: escapeHtml(levelName(nextLevel?.title)),
    credit: creditHtml(nextLevel),
  });
}

/** The same in few words, for the strip above the matches. */
export function shortLevelMessage(fields: LevelFields): string {
  const { levelMessage, level, nextLevel, goatLevel, badgesToNextLevel } = fields;
  if (levelMessage) return levelMessage;
  // Comes after the ready message, so that one shows even without a level.
  if (!level) return "";
  if (isEmptyLevel(nextLevel)) {
    return I18n.t("zur_play_for_goat_message_short", {
      levelName: escapeHtml(levelName(goatLevel?.title)),
      credit: creditHtml(goatLevel),
    });
  }
  return I18n.t("zur_level_desc_2", { count: badgesToNextLevel || 0, credit: creditHtml(nextLevel) });
}
