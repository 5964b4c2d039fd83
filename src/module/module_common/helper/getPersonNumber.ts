/** How many took part: 已领9999份, from ten thousand on 已领1.2万份+. */
export const getPersonNumber = (count: number) =>
  count < 10_000 ? `已领${count}份` : `已领${(count / 10_000).toFixed(1).replace('.0', '')}万份+`;
