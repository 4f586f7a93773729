const upTo19 =
  'Zero One Two Three Four Five Six Seven Eight Nine Ten Eleven Twelve Thirteen Fourteen Fifteen Sixteen Seventeen Eighteen Nineteen'.split(
    ' ',
  );
const tens = 'Twenty Thirty Forty Fifty Sixty Seventy Eighty Ninety'.split(' ');

/** Returns the English word for a number below 100. */
export function writeNumber(number: number): string | undefined {
  if (number < 20) return upTo19[number];
  const ten = tens[Math.floor(number / 10) - 2];
  const rest = number % 10;
  return ten && rest ? `${ten}-${upTo19[rest]!.toLowerCase()}` : ten;
}
