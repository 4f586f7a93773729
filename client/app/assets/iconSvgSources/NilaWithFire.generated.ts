export default `<svg width="94" height="93" viewBox="0 0 94 93" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="94" height="93" rx="18.6" fill="#FFCC66"/></svg>`;
