export default `<svg width="63" height="71" viewBox="0 0 63 71" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="63" height="71" rx="12.6" fill="#FFCC66"/></svg>`;
