/** Groups of options for the filter menus. */
export const attributes = [
  {
    text: 22312,
    children: ['测试1', '测试2', '测试3', '测试4', '测试5'].map((text, i) => ({ id: i + 2, text })),
  },
  { text: 3, children: [{ id: 7, text: '测试2' }] },
];
