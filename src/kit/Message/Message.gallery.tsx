/*
 * Shows a message as plain text, as mark-up and in its membership look.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { Message } from "./Message";

const icon = ThemeManager.icons.importantOrange;
/**
 * Has both a b and a strong part, because the membership look styles the two differently.
 */
const value = "Order <b>within 2 hours</b> to get it <strong>today</strong>";

export default {
  title: "Message",
  states: [
    { name: "Text", render: () => <Message value="Prices include VAT" icon={icon()} /> },
    { name: "Mark-up", render: () => <Message value={value} icon={icon()} isHtml /> },
    { name: "Membership", render: () => <Message value={value} icon={icon()} isHtml isVipMessage /> },
  ],
} satisfies Story;
