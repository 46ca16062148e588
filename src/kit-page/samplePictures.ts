/** A picture that needs no server. */
export const face = `data:image/svg+xml;utf8,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160"><rect width="160" height="160" fill="#f6c177"/>' +
    '<circle cx="80" cy="66" r="34" fill="#7b4b2a"/><path d="M16 160a64 56 0 0 1 128 0z" fill="#3a7891"/></svg>',
)}`;
