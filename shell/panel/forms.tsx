/*
 * Two forms hand what was typed in them to the handler they were given. Their inputs are
 * uncontrolled: nothing is tracked while typing, and fieldsOf collects the values by input name
 * when the form is submitted. The text therefore stays in place afterwards and can be sent again.
 */
import { type SyntheticEvent, useState } from "react";
import type { PushMessage } from "../../platform";

/**
 * Stops the browser from loading a new page, then returns the trimmed values keyed by input name;
 * " a " becomes "a".
 */
const fieldsOf = (event: SyntheticEvent<HTMLFormElement>): Record<string, string> => {
  event.preventDefault();
  const fields = [...new FormData(event.currentTarget)].map(([name, value]) => [name, String(value).trim()]);
  return Object.fromEntries(fields);
};

export function LinkForm({ onOpen }: { onOpen: (url: string) => void }) {
  return (
    <form
      onSubmit={(event) => {
        // The required attribute lets a field of spaces through, but trimming makes it empty, so
        // nothing is opened.
        const { url } = fieldsOf(event);
        if (url) onOpen(url);
      }}
    >
      <h3>Link</h3>
      <div className="panel-row">
        <input name="url" aria-label="Link" placeholder="zarn://cart" defaultValue="zarn://cart" required />
        <button type="submit">Open link</button>
      </div>
    </form>
  );
}

export function NotificationForm({ onSend }: { onSend: (message: PushMessage) => unknown }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <form
      onSubmit={(event) => {
        // Inputs in a closed details element still belong to the form, so body and link arrive
        // even while folded away.
        const { title, body, link } = fieldsOf(event);
        onSend({ title, body, data: link ? { link } : {} });
      }}
    >
      <h3>Notification</h3>
      <div className="panel-row">
        <input name="title" aria-label="Title" placeholder="Title" defaultValue="Your order is on its way" />
        <button type="submit">Notify</button>
      </div>
      <details open={isOpen} onToggle={(event) => setOpen(event.currentTarget.open)}>
        <summary>Text and link</summary>
        <input name="body" aria-label="Text" placeholder="Text" defaultValue="Tap to follow it." />
        <input
          name="link"
          aria-label="Opens"
          placeholder="Link that it opens"
          defaultValue="zarn://account/orders"
        />
      </details>
    </form>
  );
}
