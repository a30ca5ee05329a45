/** The quick part of the tests, run before every landing. */
import { spawn } from 'node:child_process';
import { strFromU8, unzipSync } from 'fflate';
import { tables } from '../tables';
import { makeLayouts } from './build/layouts';
import { makeMessages } from './build/messages';
import { code, needsOf, textsIn } from './build/needs';
import { checkCircles } from './check/circles';
import { checkModules } from './check/modules';
import { checkNodes, checkRefusals, checkVerbs } from './check/names';
import { checkPictures } from './check/pictures';
import { readSources } from './check/sources';
import { checkTables } from './check/tables';

// The types of src/ lean on classes that are generated.
makeMessages();
const layouts = await makeLayouts();

const steps = ['tsc --noEmit -p .', 'biome check --error-on-warnings .'];
const run = (step: string) =>
  new Promise<boolean>(done =>
    spawn(`npx --no-install ${step}`, { shell: true, stdio: 'inherit' }).on('exit', code => done(code === 0)),
  );

function checkSeams() {
  const sources = readSources();
  const { pictures } = needsOf([...code(), ...textsIn(layouts), JSON.stringify(tables)]);
  const screens = JSON.parse(strFromU8(unzipSync(layouts.get('ui.zip') as Uint8Array)['ui.json']));
  const faults = [
    ...checkCircles(sources),
    ...checkNodes(sources, screens),
    ...checkVerbs(sources),
    ...checkRefusals(readSources('server'), tables.LangTxt),
    ...checkModules(),
    ...checkPictures(pictures),
    ...checkTables(tables),
  ];
  for (const fault of faults) console.error(fault);
  return !faults.length;
}

/** Whether each step holds. */
export const held = await Promise.all([...steps.map(run), checkSeams()]);
if (held.includes(false)) process.exitCode = 1;
