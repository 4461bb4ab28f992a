import { type ReturnType, useUpdateReturnTypes } from '@korvane/settings';
import { useDispatch } from 'react-redux';
import { setReturnType } from '../../store/settings-slice';

/** Changes how all returns are shown, on this device and on the server for other devices. */
export const useSetReturnType = () => {
  const dispatch = useDispatch();
  const { updateReturnType } = useUpdateReturnTypes();
  return (type: ReturnType) => {
    dispatch(setReturnType(type));
    updateReturnType(type);
  };
};
