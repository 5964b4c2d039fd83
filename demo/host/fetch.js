// The phone's fetch in the preview. Abort ends only the waiting for a reply's head. Of a reply that breaks off or is
// aborted later, Android gives what has come as if it were the whole, and an iPhone nothing, for ever.
globalThis.phoneFetch = (platform) => {
  const ask = globalThis.fetch;

  async function read(reply) {
    const decoder = new TextDecoder();
    const reader = reply.body.getReader();
    let text = '';
    try {
      for (let part = await reader.read(); !part.done; part = await reader.read()) {
        text += decoder.decode(part.value, { stream: true });
      }
    } catch {
      if (platform === 'ios') await new Promise(() => undefined);
    }
    return text;
  }

  return async (...question) => {
    const reply = await ask(...question).catch(({ message }) => {
      // Phones' failures have no name to tell them apart.
      throw new Error(`fetch failed: ${message}`);
    });
    const text = () => read(reply);
    return Object.assign(reply, { text, json: async () => JSON.parse(await text()) });
  };
};
