import { type ReturnType, useUpdateReturnTypes } from '@korvane/settings';
import { useDispatch } from 'react-redux';
import { setReturnType } from '../../store/settings-slice';

/** Shows all returns the given way: at once on this device, and soon wherever else the person is. */
export const useSetReturnType = () => {
  const dispatch = useDispatch();
  const { updateReturnType } = useUpdateReturnTypes();
  return (type: ReturnType) => {
    dispatch(setReturnType(type));
    updateReturnType(type);
  };
};
