export default `<svg width="108" height="49" viewBox="0 0 108 49" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="108" height="49" rx="9.8" fill="#FFCC66"/></svg>`;
