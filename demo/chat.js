// Stands in for the customer service's outside chat.
globalThis.mantis = {
  requestChat: () => window.open('/demo/chat', 'chat'),
  switchProbe: () => window.open('/demo/chat', 'chat'),
};
