import { existsSync, readFileSync } from "node:fs";
import { dirname, resolve } from "node:path";
import type { Node } from "typescript/ast";
import { API } from "typescript/sync";

/** What the compiler knows of the app's sources. */
export function openSources(root: string) {
  const api = new API({ cwd: root });
  const snapshot = api.createSnapshot({ openProjects: [`${root}/tsconfig.json`] });
  const [project] = snapshot.getProjects();
  if (!project) throw new Error("The compiler knows of no project");
  const { program, checker } = project;

  /** The types that a file declares, each as it is written there, with its comment. */
  const declared = new Map<string, Map<string, string>>();
  function typesOf(file: string): Map<string, string> {
    const known = declared.get(file);
    if (known) return known;
    const types = new Map<string, string>();
    declared.set(file, types);
    const source = program.getSourceFile(file);
    source?.forEachChild((node: Node) => {
      const text = source.text.slice(node.pos, node.end).trim();
      const name = /^(?:\/\*\*[\s\S]*?\*\/\s*)?(?:export )?(?:interface|type) (\w+)/.exec(text)?.[1];
      if (name) types.set(name, text.replace(/^((?:\/\*\*[\s\S]*?\*\/\s*)?)export /, "$1"));
    });
    return types;
  }

  /** Where a file has a name from, when it imports it. */
  function importOf(name: string, file: string): string | undefined {
    const text = program.getSourceFile(file)?.text ?? "";
    const from = new RegExp(`import [^;]*\\b${name}\\b[^;]* from "(\\.[^"]+)"`).exec(text)?.[1];
    const path = from && resolve(dirname(file), from);
    return path ? [`${path}.ts`, `${path}.tsx`, `${path}/index.ts`].find(existsSync) : undefined;
  }

  const own = program.getSourceFileNames().filter((name) => !/node_modules|\.d\.ts$/.test(name));

  /** The type that a name stands for in a file, and else the only one of this name. */
  function findType(name: string, file: string): { file: string; text: string } | undefined {
    const places = [file, importOf(name, file), ...own].filter((place) => place !== undefined);
    for (const place of places) {
      const text = typesOf(place).get(name);
      if (text) return { file: place, text };
    }
    return undefined;
  }

  const texts = own
    .filter((name) => !/\.(test|gallery)\./.test(name))
    .map((name) => ({ name, text: readFileSync(name, "utf8") }));
  const isNamed = (word: string, text: string) => new RegExp(`\\b${word}\\b`).test(text);

  /** Whether anything but the file of a service names one of its functions. */
  const isAsked = (service: string, work: string, file: string): boolean =>
    texts.some(({ name, text }) => name !== file && text.includes(service) && isNamed(work, text));

  return { program, checker, findType, isAsked, close: () => api.close() };
}

export type Sources = ReturnType<typeof openSources>;
