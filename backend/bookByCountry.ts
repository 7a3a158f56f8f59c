import { type Account, accountOf } from "./accounts";
import type { Call } from "./http";
import type { Country } from "./words";

/** What the signed-in customer has in this country. A customer of old has a history, made when it is first asked for. */
export function bookByCountry<Entry>(history: (call: Call) => Entry[]) {
  const books = new WeakMap<Account, Map<Country, Entry[]>>();
  return (call: Call): Entry[] => {
    const account = accountOf(call);
    const book = books.get(account) ?? new Map<Country, Entry[]>();
    books.set(account, book);
    const entries = book.get(call.country) ?? history(call);
    book.set(call.country, entries);
    return entries;
  };
}
