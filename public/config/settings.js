// What the app must know of this school, as README.md tells. For example:
// schoolSettings = { PRIVACY_URL: 'https://school.example/privacy' };
