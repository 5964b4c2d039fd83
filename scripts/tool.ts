import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';

/** Of the processors: component tests and journeys run side by side. */
export const HALF = Math.ceil(availableParallelism() / 2);

export interface Outcome {
  ok: boolean;
  output: string;
}

/** Ends a command with a sentence for whoever started it, after the details if there are any. */
export class Problem extends Error {
  constructor(
    sentence: string,
    readonly details = '',
  ) {
    super(sentence);
  }
}

/** Runs one of the project's tools and keeps what it prints. */
export function tool(command: string, env: Record<string, string> = {}): Promise<Outcome> {
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    }
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}
