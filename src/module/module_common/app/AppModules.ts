import { MainModuleIndex } from '@feature/main';

/** Every feature's registration; where two of them define the same text, picture or view, the later one wins. */
const AppModules: (() => void)[] = [MainModuleIndex];

for (const register of AppModules) register();
