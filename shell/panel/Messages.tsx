import { useSyncExternalStore } from "react";
import { control } from "../ports/control";

const subscribe = (listener: () => void) => {
  const { remove } = control.onMessage(listener);
  return remove;
};

/** What the shop has written to the customer last, for whoever missed the notification. */
export function Messages() {
  const count = useSyncExternalStore(subscribe, () => control.messages().length);
  if (count === 0) return null;
  return (
    <section>
      <h3>Messages</h3>
      {control
        .messages()
        .slice(-2)
        .reverse()
        .map(({ title, body }, index) => (
          <p key={`${count - index}`} dir="auto">
            <b>{title}</b> {body}
          </p>
        ))}
    </section>
  );
}
