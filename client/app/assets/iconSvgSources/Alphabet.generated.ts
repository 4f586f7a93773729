export default `<svg width="66" height="73" viewBox="0 0 66 73" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="66" height="73" rx="13.2" fill="#FFCC66"/></svg>`;
