// Follows an empty address, a fragment and a script disguised by white space in a browser's
// document.
test('the page goes to the address, but runs no script that stands in its place', async () => {
  openLink('');
  openLink('#course');
  expect(window.location.hash).toBe('#course');
  openLink(' java\nscript:document.title="taken"');
  // A script address would run only after the present code, so the title is read later.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(document.title).toBe('');
});
