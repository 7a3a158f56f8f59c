/*
 * Shows the failure state first and then one state per type, taking the names from the component's
 * own table.
 */
import type { Story } from "../gallery";
import { EmptyView, type EmptyViewType } from "./EmptyView";

const press = () => undefined;

export default {
  title: "EmptyView",
  states: [
    { name: "Failure", render: () => <EmptyView buttonAction={press} /> },
    ...(Object.keys(EmptyView.TYPES) as EmptyViewType[]).map((type) => ({
      name: type,
      // Only ADDRESSES gets an action, so the other types appear without a button.
      render: () => <EmptyView type={type} buttonAction={type === "ADDRESSES" ? press : undefined} />,
    })),
  ],
} satisfies Story;
