export default `<svg width="49" height="71" viewBox="0 0 49 71" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="49" height="71" rx="9.8" fill="#FFCC66"/></svg>`;
