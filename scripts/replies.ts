/*
 * Turns the return types of the `Calls` interface into a JSON table with the help of the
 * TypeScript checker. A type becomes a shape: a string names a record, an array is a list, an
 * object holds fields. Walking the replies also fills `records`, and pruning has to wait until
 * that walk is over, because only then is it known which names lead to a list. Importing the
 * module writes nothing; the JSON is saved only when the script is run directly.
 */
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { format, resolveConfig } from 'prettier';
import ts from 'typescript';

/** The format that `app/api/normalizeReply.ts` reads. */
type Shape = string | Shape[] | Fields;
interface Fields {
  [field: string]: Shape;
}

/**
 * Not a valid identifier, so it cannot clash with the name of a record, which is a plain string
 * too.
 */
const LIST_OR_TEXT = '[] | string';

export const REPLIES = 'app/api/replies.json';

function declaredCalls(): { calls: ts.Symbol[]; checker: ts.TypeChecker } {
  // Paths here are relative, so the script has to run from the project root.
  const config = ts.readConfigFile('tsconfig.json', file => ts.sys.readFile(file));
  const { options } = ts.parseJsonConfigFileContent(config.config, ts.sys, resolve('.'));
  const files = ts.sys.readDirectory('app', ['.ts', '.tsx'], ['**/*.test.*']);
  const program = ts.createProgram(files, options);
  const checker = program.getTypeChecker();
  const declaration = program
    .getSourceFile('app/api/Calls.ts')!
    .statements.find(part => ts.isInterfaceDeclaration(part) && part.name.text === 'Calls');
  const calls = checker.getTypeAtLocation((declaration as ts.InterfaceDeclaration).name);
  return { calls: calls.getProperties(), checker };
}

/**
 * Arrays pass this test as well, which is why `shapeOf` picks them out first.
 */
const isRecord = (type: ts.Type) =>
  type.isIntersection() ||
  (Boolean(type.flags & ts.TypeFlags.Object) && !type.getCallSignatures().length && !type.isClass());

/** Removes everything that contains no list, so that only lists and the paths to them remain. */
function keepOnlyLists(records: Map<string, Fields>): (shape: Shape) => Shape | undefined {
  const recordsWithLists = new Set([LIST_OR_TEXT]);
  const containsList = (shape: Shape): boolean =>
    Array.isArray(shape) ||
    (typeof shape === 'string' ? recordsWithLists.has(shape) : Object.values(shape).some(containsList));
  // Repeats until a pass adds no name, since records can refer to each other. With A { items: [],
  // b: B } and B { a: A }, B is stored first: pass one adds A, pass two adds B, pass three ends
  // the loop.
  for (let before = -1; before < recordsWithLists.size;) {
    before = recordsWithLists.size;
    records.forEach((fields, name) => containsList(fields) && recordsWithLists.add(name));
  }
  const prune = (shape: Shape): Shape | undefined => {
    if (!containsList(shape)) return undefined;
    if (typeof shape === 'string') return shape;
    // The list stays even if its entry is dropped: ["Item"] becomes [] when Item holds no list.
    if (Array.isArray(shape)) return shape.map(prune).filter(entry => entry !== undefined);
    const fields = Object.entries(shape).map(([name, field]) => [name, prune(field)] as const);
    return Object.fromEntries(fields.filter(([, field]) => field !== undefined)) as Fields;
  };
  return prune;
}

/**
 * Returns what the running app needs to know of the types in `Calls`: which responses are lists, by endpoint, and which
 * fields are lists, by the name of the record. A "?" marks a response or a list that the server may leave out.
 */
export async function writeReplies(): Promise<string> {
  const { calls, checker } = declaredCalls();
  const records = new Map<string, Fields>();
  const named = new Map<string, ts.Type>();

  const isOptional = (type: ts.Type) => checker.getNonNullableType(type) !== type;

  const fieldsOf = (type: ts.Type): Fields =>
    Object.fromEntries(
      checker
        .getPropertiesOfType(type)
        .map(field => {
          const type = checker.getTypeOfSymbol(field);
          const shape = shapeOf(type);
          // Only lists get the mark: `tags?: string[]` becomes "tags?": [], while an optional
          // record keeps its bare name.
          return [Array.isArray(shape) && isOptional(type) ? `${field.name}?` : field.name, shape] as const;
        })
        .filter((entry): entry is [string, Shape] => entry[1] !== undefined),
    );

  function shapeOf(type: ts.Type): Shape | undefined {
    const parts = type.isUnion()
      ? type.types.filter(part => checker.getNonNullableType(part) === part)
      : [type];
    const lists = parts.filter(part => checker.isArrayType(part));
    if (lists.length) {
      const others = parts.filter(part => !lists.includes(part));
      // Either a list or a record with a meaning of its own: the code that uses the response has to distinguish them.
      if (others.some(isRecord)) return undefined;
      if (others.length) return LIST_OR_TEXT;
      const entries = lists.map(list => shapeOf(checker.getTypeArguments(list as ts.TypeReference)[0]!));
      return entries.filter(entry => entry !== undefined).slice(0, 1);
    }
    const kinds = parts.filter(isRecord);
    if (kinds.length !== 1)
      return kinds.length ? (Object.assign({}, ...kinds.map(fieldsOf)) as Fields) : undefined;
    const [record] = kinds as [ts.Type];
    // Generic instances and anonymous types are written inline, as one name could not stand for
    // their differing fields.
    const isNamed = record.isClassOrInterface() && !record.typeParameters?.length;
    if (!isNamed) return fieldsOf(record);

    const { name } = record.symbol;
    // The first type to claim a name keeps it; a different type of the same name is written
    // inline.
    if (named.has(name) && named.get(name) !== record) return fieldsOf(record);
    if (!named.has(name)) {
      // Must come before `fieldsOf`, so that a record referring to itself yields its name instead
      // of recursing forever.
      named.set(name, record);
      records.set(name, fieldsOf(record));
    }
    return name;
  }

  const replies = calls.map(call => {
    const reply = checker.getTypeOfSymbol(call).getCallSignatures()[0]!.getReturnType();
    const shape = shapeOf(reply);
    const isAlwaysThere = isRecord(reply) || (Array.isArray(shape) && !isOptional(reply));
    return { name: call.name, shape, isAlwaysThere };
  });
  const prune = keepOnlyLists(records);
  const shapes = replies.flatMap(({ name, shape, isAlwaysThere }) => {
    const lists = shape && prune(shape);
    // A reply that is always there stays as {} even without lists, whereas `Order | null` without
    // lists is left out.
    return lists || isAlwaysThere ? [[isAlwaysThere ? name : `${name}?`, lists ?? {}]] : [];
  });
  const ofRecords = [...records].flatMap(([name, fields]) => {
    const lists = prune(fields);
    return lists ? [[name, lists]] : [];
  });
  // Sorts the top level by name; fields inside an entry keep their order.
  const table = (entries: unknown[]) => JSON.stringify(Object.fromEntries(entries.sort() as []));
  const code = `{"replies":${table(shapes)},"records":${table(ofRecords)}}`;
  return format(code, { ...(await resolveConfig(REPLIES)), parser: 'json' });
}

if (process.argv[1] === __filename) void writeReplies().then(code => writeFileSync(REPLIES, code));
