import { spawn } from 'node:child_process';

/** Runs another tool in a process of its own, so that it always has the newest sources. True when it went well. */
export function runTool(name: string, ...args: string[]): Promise<boolean> {
  // Pictures are drawn in parallel.
  const env = { ...process.env, UV_THREADPOOL_SIZE: '8' };
  const tool = spawn(process.execPath, ['tools/run.mjs', name, ...args], { stdio: 'inherit', env });
  return new Promise(done => tool.on('exit', code => done(code === 0)));
}
