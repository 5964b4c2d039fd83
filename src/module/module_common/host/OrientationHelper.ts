/*
 * Asks the host how the phone is held, locks it, and passes its turns on to listeners. Commands
 * and questions go through callHost, with answers arriving by callback. Both kinds of turn events
 * share one map keyed by the listener function, so the same function must be given to remove it.
 */
import { type EventHandle, EventListenerHelper } from '@common/event/EventListenerHelper';
import { callHost } from './callHost';
import { nativeModules } from './nativeModules';

/** Others count as not landscape. */
export type Orientation = 'LANDSCAPE' | 'PORTRAIT' | (string & {});

type Answer = (error: unknown, orientation: Orientation) => void;
type Listener = (orientation: Orientation) => void;

/** One subscription for each listener. */
const listeners = new Map<Listener, EventHandle>();

/**
 * The former subscription goes first: once its handle is overwritten in the map, nothing could end
 * it. Adding a listener again therefore replaces it, even for the other event.
 */
function listen(event: string, field: string, listener: Listener) {
  listeners.get(listener)?.remove();
  const handle = EventListenerHelper.addEventListener<Record<string, Orientation>>(event, (turn) =>
    listener(turn[field]),
  );
  listeners.set(listener, handle);
}

function forget(listener: Listener) {
  listeners.get(listener)?.remove();
  listeners.delete(listener);
}

/**
 * Callers' arguments, such as a press event, are not handed to the host.
 */
const ask = (method: string) => () => callHost('Orientation', method);

/** How the phone is held. In browsers nothing answers: they turn by themselves. */
export const OrientationHelper = {
  getOrientation: (answer: Answer) => callHost('Orientation', 'getOrientation', answer),
  getSpecificOrientation: (answer: Answer) => callHost('Orientation', 'getSpecificOrientation', answer),
  getInitialOrientation: (): Orientation | undefined => nativeModules.Orientation?.initialOrientation,

  // Locks only once the answer is there; whatever is not 'LANDSCAPE' leads to landscape.
  switchScreen: () =>
    OrientationHelper.getOrientation((_, orientation) =>
      orientation === 'LANDSCAPE' ? OrientationHelper.lockToPortrait() : OrientationHelper.lockToLandscape(),
    ),
  lockToPortrait: ask('lockToPortrait'),
  lockToLandscape: ask('lockToLandscape'),
  lockToLandscapeRight: ask('lockToLandscapeRight'),
  lockToLandscapeLeft: ask('lockToLandscapeLeft'),
  unlockAllOrientations: ask('unlockAllOrientations'),

  addOrientationListener: (listener: Listener) => listen('orientationDidChange', 'orientation', listener),
  removeOrientationListener: forget,
  addSpecificOrientationListener: (listener: Listener) =>
    listen('specificOrientationDidChange', 'specificOrientation', listener),
  removeSpecificOrientationListener: forget,
};
