// Removes what Node and browsers have but Hermes, the phones' JavaScript engine, lacks, so that tests fail if the app
// uses it. Plain JavaScript, since browsers load this file as it is.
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
    // Iterator helpers, such as `map.values().filter(…)`.
    [prototypeOf(prototypeOf([].values())), Object.getOwnPropertyNames(prototypeOf(prototypeOf([].values())))],
  ];
  for (const [owner, names] of lacking) for (const name of names) delete owner[name];
})();
