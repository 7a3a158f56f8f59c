import type { Story } from "../gallery";
import { Loader } from "./Loader";

export default {
  title: "Loader",
  states: [
    { name: "Standard", render: () => <Loader /> },
    { name: "Small", render: () => <Loader size={16} /> },
  ],
} satisfies Story;
