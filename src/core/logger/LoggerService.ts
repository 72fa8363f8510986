import { LOGS_LEVEL } from '#/core/settings/buildConstants';

const LOG_LEVELS = { debug: 0, info: 1, warn: 2, error: 3 } as const;

type LogLevel = keyof typeof LOG_LEVELS;
export type LogDetails = Record<string, unknown>;
export type LogTransport = (level: LogLevel, message: string, details?: LogDetails) => unknown;

/** Records that arrive before the transport is installed wait for it; beyond this many the oldest are dropped. */
const MAX_WAITING = 200;

class Logger {
  private transport: LogTransport | null = null;
  private waiting: Parameters<LogTransport>[] = [];

  setTransport(transport: LogTransport) {
    this.transport = transport;
    const waiting = this.waiting;
    this.waiting = [];
    waiting.forEach((record) => this.deliver(record));
  }

  debug(message: string, details?: LogDetails) {
    this.log('debug', message, details);
  }

  info(message: string, details?: LogDetails) {
    this.log('info', message, details);
  }

  warn(message: string, details?: LogDetails) {
    this.log('warn', message, details);
  }

  error(message: string, details?: LogDetails) {
    this.log('error', message, details);
  }

  /** Runs an operation and logs how long it took, whether it succeeds or fails. */
  async duration<Result>(label: string, operation: () => Promise<Result>, details: LogDetails = {}) {
    const startedAt = Date.now();
    const times = () => {
      const endedAt = Date.now();
      return { startedAt, endedAt, duration: endedAt - startedAt };
    };
    try {
      const response = await operation();
      this.info(label, { ...details, ...times(), response });
      return response;
    } catch (error) {
      this.error(label, { ...details, ...times() });
      throw error;
    }
  }

  private log(...record: Parameters<LogTransport>) {
    if (LOG_LEVELS[record[0]] < (LOG_LEVELS[LOGS_LEVEL] ?? LOG_LEVELS.info)) return;
    if (this.transport) this.deliver(record);
    else this.waiting = [...this.waiting, record].slice(-MAX_WAITING);
  }

  /** Deferred, so that logging neither holds up the caller nor fails it. */
  private deliver(record: Parameters<LogTransport>) {
    setTimeout(async () => {
      try {
        await this.transport?.(...record);
      } catch {
        // There is nowhere to report a failing log call.
      }
    }, 0);
  }
}

export const LoggerService = new Logger();
