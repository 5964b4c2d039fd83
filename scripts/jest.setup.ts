import '@common/app/AppGlobals';
