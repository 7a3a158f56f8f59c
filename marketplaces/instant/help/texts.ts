/*
 * Gives the heading of the refunds in English and Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  instant_refund_log_title: ["Your refunds", "المبالغ المستردة"],
} satisfies Texts;
