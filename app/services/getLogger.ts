export type LogLevel = 'debug' | 'info' | 'warn' | 'error';
export type Logger = Record<LogLevel, (...values: unknown[]) => void>;

const COLOURS: Record<LogLevel, number> = { debug: 90, info: 34, warn: 33, error: 31 };

/** Functions that also receive everything that is logged. */
export const logReaders = new Set<(level: LogLevel, name: string, values: unknown[]) => void>();

/** Creates a logger that writes to the console under its own name, asynchronously so as not to delay the caller. */
export function getLogger(name: string): Logger {
  const write =
    (level: LogLevel) =>
    (...values: unknown[]) => {
      logReaders.forEach(read => read(level, name, values));
      const time = new Date().toTimeString().slice(0, 8);
      const label = `\u001b[${COLOURS[level]}m${time} | ${name} | ${level.toUpperCase()} :\u001b[0m`;
      // eslint-disable-next-line no-console -- the one place that writes to the console
      void Promise.resolve().then(() => console[level](label, ...values));
    };
  return { debug: write('debug'), info: write('info'), warn: write('warn'), error: write('error') };
}
