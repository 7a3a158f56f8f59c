import type { Type } from "typescript/sync";
import { SignatureKind, TypeFormatFlags } from "typescript/sync";
import type { Sources } from "./sources";

interface Part {
  name: string;
  type: string;
  isOptional: boolean;
}

/** A type in the words of the sources. What may be missing is marked by its name. */
export const textOf = (checker: Sources["checker"], type: Type): string =>
  checker
    .typeToString(type, undefined, TypeFormatFlags.NoTruncation)
    .replaceAll(" | undefined", "")
    .replaceAll("; }", " }");

/** Past this depth a record stands for itself. */
const DEEPEST = 3;

/**
 * Values to call a service with, each of which can be told again where it turns up in a request: `read` says what
 * type it was made for.
 */
export class Samples {
  private readonly parts: Part[] = [];
  /** Records and lists by their JSON. */
  private readonly wholes = new Map<string, Part>();

  constructor(private readonly checker: Sources["checker"]) {}

  make(given: Type, name: string, isOptional = false, depth = 0): unknown {
    const { checker } = this;
    const type = checker.getNonNullableType(given);
    const text = textOf(checker, given);
    const part = { name, type: text, isOptional };
    if (checker.getSignaturesOfType(type, SignatureKind.Call).length > 0) return () => undefined;
    if (text.startsWith("FormData")) return new FormData();
    // What only says how to send something, such as the options of the client.
    if (/^(Axios|CancelToken|AbortSignal)/.test(text)) return undefined;

    let whole: unknown;
    if (checker.isArrayLikeType(type) && type.isTypeReference()) {
      const [entry] = checker.getTypeArguments(type);
      if (entry) whole = [this.make(entry, name, false, depth + 1)];
    } else if ((type.isObjectType() || type.isIntersectionType()) && depth < DEEPEST) {
      const members = checker.getPropertiesOfType(type).map((member) => {
        const { name } = member;
        const memberType = checker.getTypeOfSymbol(member);
        const canMiss = /\bundefined$/.test(checker.typeToString(memberType));
        return [name, this.make(memberType, name, canMiss, depth + 1)] as const;
      });
      if (members.length > 0) whole = Object.fromEntries(members);
    }
    if (whole === undefined) {
      const word = `~${this.parts.push(part) - 1}~`;
      const isAnyRecord =
        text === "object" || (type.isObjectType() && checker.getIndexInfosOfType(type).length > 0);
      if (!isAnyRecord) return word;
      whole = { [name]: word };
    }
    this.wholes.set(JSON.stringify(whole), part);
    return whole;
  }

  private find(value: unknown): Part | undefined {
    const index = typeof value === "string" ? /^~(\d+)~$/.exec(value)?.[1] : undefined;
    return index ? this.parts[Number(index)] : this.wholes.get(JSON.stringify(value));
  }

  /** The type of what a request sends. */
  read(value: unknown): string {
    const part = this.find(value);
    if (part) return part.type;
    if (typeof value === "string" && /~\d+~/.test(value)) return "string";
    if (value instanceof FormData) return "FormData";
    if (Array.isArray(value)) return value.length > 0 ? `readonly ${this.read(value[0])}[]` : "[]";
    if (typeof value !== "object" || value === null) return JSON.stringify(value);
    const members = Object.entries(value).map(
      ([name, member]) => `${name}${this.find(member)?.isOptional ? "?" : ""}: ${this.read(member)}`,
    );
    return members.length > 0 ? `{ ${members.join("; ")} }` : "{}";
  }

  /** An address with the names of what stands in it. */
  readAddress = (address: string): string =>
    address.replace(/~(\d+)~/g, (_, index) => `{${this.parts[Number(index)]?.name}}`);
}
