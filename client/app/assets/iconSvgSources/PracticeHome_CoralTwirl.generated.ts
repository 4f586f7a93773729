export default `<svg width="511" height="361" viewBox="0 0 511 361" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="511" height="361" rx="72.2" fill="#FFCC66"/></svg>`;
