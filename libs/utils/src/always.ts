export const returnTrue = (): true => true;
export const returnFalse = (): false => false;
