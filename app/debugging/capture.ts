import axios, { type AxiosResponse } from 'axios';
import { observable, runInAction } from 'mobx';
import { http } from '@/api/fetchFactory';
import { type LogLevel, logReaders } from '@/services/getLogger';

export interface ConsoleLine {
  time: string;
  level: LogLevel;
  text: string;
}

/** The maximum number of lines that are kept. */
const MOST = 500;

/** The app's requests and logs since its start, newest first. */
export const consoleLines = observable.array<ConsoleLine>([], { deep: false });

function keep(level: LogLevel, ...parts: unknown[]): void {
  const text = parts
    .filter(part => part !== undefined && part !== '')
    .map(textOf)
    .join(' ');
  const time = new Date().toTimeString().slice(0, 8);
  // Deferred, because a line may be logged during a render.
  queueMicrotask(() =>
    runInAction(() => {
      consoleLines.unshift({ time, level, text });
      if (consoleLines.length > MOST) consoleLines.length = MOST;
    }),
  );
}

function textOf(part: unknown): string {
  if (part instanceof Error) return part.message;
  if (typeof part === 'string') return part;
  try {
    return JSON.stringify(part) ?? typeof part;
  } catch {
    return typeof part;
  }
}

/** Logs a request without its token and payload. Failed requests are logged by `fetchFactory` already. */
function keepAnswered({ config, status, data }: AxiosResponse<unknown>): void {
  const { success, code, desc } = (data ?? {}) as { success?: boolean; code?: number; desc?: string };
  if (success !== false) keep('info', config.url?.replace(/[?#].*/s, ''), status, code, desc);
}

/** Starts to record requests and logs. */
export function startCapture(): void {
  logReaders.add((level, name, values) => keep(level, `${name}:`, ...values));
  for (const client of [axios, http]) {
    client.interceptors.response.use(response => {
      keepAnswered(response);
      return response;
    });
  }
}
