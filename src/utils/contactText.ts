import { leftToRight } from "./leftToRight";

/** An e-mail address, or a phone number as people write it: on the wire its parts are joined by dashes. */
export const contactText = (contact: string | null | undefined): string =>
  leftToRight(contact?.includes("@") ? contact : contact?.replaceAll("-", " "));
