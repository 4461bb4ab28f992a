import { type BabelFileResult, transformSync } from '@babel/core';

test('imports lead directly to the modules of our packages', () => {
  const code = `import { ANDROID, ProgressBar, type Theme } from '@korvane/ui-kit';
import { GetOnboardingDocument, NotThere } from '@korvane/gql';
import { gql } from '@korvane/query';
import { throttle } from 'es-toolkit/function';
export default [ANDROID, ProgressBar, GetOnboardingDocument, NotThere, gql, throttle];`;
  const { code: compiled, ast } = transformSync(code, {
    ast: true,
    babelrc: false,
    configFile: false,
    filename: `${__dirname}/src/screen.ts`,
    plugins: [require.resolve('./direct-imports.cjs')],
    presets: ['@babel/preset-typescript'],
  }) as BabelFileResult;
  expect(compiled?.replaceAll('../../../', '')).toMatch(
    `import { ANDROID } from "libs/platform/src/device";
import { ProgressBar } from "ui-kit/native/src/components/ProgressBar/ProgressBar";
import GetOnboardingDocument from "libs/gql/src/generated/documents/GET_ONBOARDING";
import { NotThere } from '@korvane/gql';
import { gql } from "@apollo/client";
import { throttle } from "es-toolkit/function/throttle";`,
  );
  // The bundler recognises imports by their location.
  expect(ast?.program.body.every(({ loc }) => loc)).toBe(true);
});
