// What Node and browsers have and the phones' engine, Hermes, lacks. Tests run without it, so that the app can't come to
// need it. Plain JavaScript, since browsers run the file as it stands.
(() => {
  const prototypeOf = Object.getPrototypeOf;
  const lacking = [
    [globalThis, ['FinalizationRegistry', 'Iterator', 'Float16Array', 'Temporal']],
    [Array, ['fromAsync']],
    [Array.prototype, ['toSorted']],
    [prototypeOf(Uint8Array.prototype), ['toReversed', 'toSorted', 'with']],
    [Uint8Array, ['fromBase64', 'fromHex']],
    [Uint8Array.prototype, ['setFromBase64', 'setFromHex', 'toBase64', 'toHex']],
    [Object, ['groupBy']],
    [Map, ['groupBy']],
    [Map.prototype, ['getOrInsert', 'getOrInsertComputed']],
    [WeakMap.prototype, ['getOrInsert', 'getOrInsertComputed']],
    [Math, ['f16round', 'sumPrecise']],
    [RegExp, ['escape']],
    [
      Intl,
      [
        'DisplayNames',
        'DurationFormat',
        'ListFormat',
        'Locale',
        'PluralRules',
        'RelativeTimeFormat',
        'Segmenter',
        'supportedValuesOf',
      ],
    ],
    // The helpers of iterators, such as `map.values().filter(…)`.
    [prototypeOf(prototypeOf([].values())), Object.getOwnPropertyNames(prototypeOf(prototypeOf([].values())))],
  ];
  for (const [owner, names] of lacking) for (const name of names) delete owner[name];
})();
