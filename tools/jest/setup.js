globalThis.fetch = globalThis.nodeFetch;
