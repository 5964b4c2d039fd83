// Runs on every page of the web build. A school replaces this file to tell its visitors something.
