export default `<svg width="53" height="71" viewBox="0 0 53 71" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="53" height="71" rx="10.6" fill="#FFCC66"/></svg>`;
