// First: without it, parts of the app that load later are never fetched.
import 'expo';
import '@common/app/start';
