/*
 * Shares text, a web address or a local file. The content is first split into an attachment and a
 * text, then offered to the browser's own share function; where that is missing, refuses the data
 * or fails, a sheet with single ways to share takes over. The answer tells whether something was
 * chosen or the user left.
 */
import type { ShareContent, Sharing } from "../../platform";
import { Linking } from "../react-native/Linking";
import { element } from "../react-native/phone";
import { clipboard } from "./clipboard";
import { readFile } from "./files";
import { say } from "./say";
import { sheetButton, showSheet } from "./sheet";

async function attachment({ url, fileName }: ShareContent): Promise<File | undefined> {
  // A web address travels within the text; only other addresses are read as files.
  if (!url || /^https?:/.test(url)) return undefined;
  const content = await readFile(url);
  return new File([content], fileName ?? url.split("/").pop() ?? "file", { type: content.type });
}

/**
 * The address gets its own line unless the message already contains it, so it isn't sent twice.
 */
const textOf = ({ message, url }: ShareContent): string =>
  [message, url && /^https?:/.test(url) && !message?.includes(url) ? url : undefined]
    .filter(Boolean)
    .join("\n");

function save(file: File): void {
  const address = URL.createObjectURL(file);
  element("a", { href: address, download: file.name }).click();
  // The browser may still be reading the address after the click, so it is released only a minute
  // later.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}

/** For browsers that have no share sheet of their own. */
function showShareSheet(content: ShareContent, file?: File): Promise<boolean> {
  const text = textOf(content);
  // Encoding keeps an "&" or a line break in the text from ending the parameter early.
  const mail = `mailto:?subject=${encodeURIComponent(content.subject ?? content.title ?? "")}&body=${encodeURIComponent(text)}`;
  return new Promise((resolve) => {
    const row = (title: string, run: () => unknown) =>
      sheetButton(title, () => {
        run();
        // Must come before the closing, which calls resolve(false): a promise keeps its first
        // result.
        resolve(true);
        sheet.close();
      });
    // The rows name this constant before it is assigned, which works because they read it only
    // when pressed.
    const sheet = showSheet(
      content.title ?? say("Share", "مشاركة"),
      [
        element("p", {}, file?.name ?? text),
        ...(file ? [row(say("Save to files", "حفظ في الملفات"), () => save(file))] : []),
        row(say("Copy", "نسخ"), () => clipboard.setString(text)),
        row("WhatsApp", () => sharing.openIn("whatsapp", content)),
        row(say("E-mail", "البريد الإلكتروني"), () => Linking.openURL(mail)),
      ],
      () => resolve(false),
    );
  });
}

export const sharing: Sharing = {
  async open(content) {
    const file = await attachment(content);
    const data: ShareData = { title: content.title, text: textOf(content), ...(file && { files: [file] }) };
    if (!navigator.canShare?.(data)) return showShareSheet(content, file);
    try {
      await navigator.share(data);
      return true;
    } catch (error) {
      // The user closed the browser's sheet, so no second one is shown; other failures fall
      // through to it.
      if (error instanceof DOMException && error.name === "AbortError") return false;
      return showShareSheet(content, file);
    }
  },
  async openIn(app, content) {
    const text = encodeURIComponent(textOf(content));
    const address = {
      whatsapp: `https://wa.me/?text=${text}`,
      twitter: `https://twitter.com/intent/tweet?text=${text}`,
      sms: `sms:?&body=${text}`,
      instagram: undefined,
    }[app];
    // An app without an address to open, here instagram, is reported as not installed.
    if (!address) throw new Error(`${app} is not installed`);
    await Linking.openURL(address);
  },
};
