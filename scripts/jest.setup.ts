import '@common/app/AppGlobals';

/** Records that last as long as one test file. */
jest.mock('@common/storage/keyValueStore', () => {
  const records = new Map<string, string>();
  return {
    keyValueStore: {
      get: (key: string) => records.get(key) ?? null,
      set: (key: string, value: string) => void records.set(key, value),
      remove: (key: string) => void records.delete(key),
      clear: () => records.clear(),
    },
  };
});

// Nothing is laid out here, and a list draws no rows before it knows its size.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (height: number) => () => ({ x: 0, y: 0, width: 375, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(812),
    measureFirstChildLayout: size(812),
    measureItemLayout: size(600),
  };
});

// Its classes need the phone's own code already while they load.
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() }, requestPermissionsAsync: jest.fn() }));
