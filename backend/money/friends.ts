import { readIdentifier } from "../accounts";

/** Somebody who can be sent credits. */
export interface Friend {
  customerCode: string;
  name: string;
  phoneNumber: string;
  email: string;
  /** What becomes of transfers to them: their bank thinks about each for minutes, or takes none. */
  habit?: "slow" | "refuses";
  /** Says yes to whoever asks for credits, after a while. */
  isGenerous?: boolean;
}

/** Most stand in the phone's address book, too. Whoever else does has no account yet. */
export const friends: readonly Friend[] = [
  ["ZC10021", "Fatima Al Zaabi", "+971-55-5550178", "fatima@mail.example", { isGenerous: true }],
  ["ZC10034", "Yousef Al Blooshi", "+971-58-5550126", "yousef@mail.example", { habit: "slow" }],
  ["ZC10047", "Noura Al Suwaidi", "+971-56-5550154", "noura@mail.example", { habit: "refuses" }],
  ["ZC10058", "أمينة المنصوري", "+971-50-5550112", "amina@mail.example"],
  ["ZC10063", "Khalid Al Harbi", "+966-55-5550121", "khalid.harbi@mail.example"],
  ["ZC10071", "سارة العتيبي", "+966-53-5550137", "sara@mail.example", { isGenerous: true }],
  ["ZC10085", "Ahmed Hassan", "+20-100-5550134", "ahmed.hassan@mail.example"],
  ["ZC10092", "Omar Farouk", "+20-106-5550192", "omar.farouk@mail.example", { isGenerous: true }],
].map(([customerCode, name, phoneNumber, email, more]) => ({
  ...(more as Partial<Friend>),
  customerCode: customerCode as string,
  name: name as string,
  phoneNumber: phoneNumber as string,
  email: email as string,
}));

/** The merchant of the coffee link. */
export const coffee: Friend = {
  customerCode: "ZC90001",
  name: "Dostek Coffee",
  phoneNumber: "+971-4-5550100",
  email: "pay@dostek-coffee.example",
};

/** "+971555550178", as the service writes numbers. */
export const written = (contact: string): string =>
  contact.startsWith("+") ? contact.replaceAll("-", "") : contact;

export const friendByCode = (code: unknown): Friend | undefined =>
  [...friends, coffee].find(({ customerCode }) => customerCode === code);

/** By a phone number or an e-mail address, however it was typed. */
export function friendByContact(contact: unknown): Friend | undefined {
  const identifier = readIdentifier(contact);
  return [...friends, coffee].find(
    ({ phoneNumber, email }) => identifier !== undefined && [phoneNumber, email].includes(identifier),
  );
}

/** "F***** A* Z****": enough to recognise a friend by, and nobody else. */
export const masked = (name: string): string =>
  name
    .split(" ")
    .map((word) => (word[0] ?? "") + "*".repeat(Math.max(0, word.length - 1)))
    .join(" ");
