export default `<svg width="127" height="57" viewBox="0 0 127 57" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="127" height="57" rx="11.4" fill="#FFCC66"/></svg>`;
