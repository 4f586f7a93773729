export default `<svg width="119" height="166" viewBox="0 0 119 166" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="119" height="166" rx="23.8" fill="#FFCC66"/></svg>`;
