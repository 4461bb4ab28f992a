// Lets JavaScript measure texts for Yoga. This is how yoga.wasm was built, in the project's folder
// and on Debian with clang-19, lld-19, wasi-libc, libc++-19-dev-wasm32 and
// libclang-rt-19-dev-wasm32:
//
//   yoga=node_modules/react-native/ReactCommon/yoga
//   clang++-19 --target=wasm32-wasi --sysroot=/usr -mexec-model=reactor -std=c++20 -Os \
//     -fno-exceptions -fno-rtti -Wl,--export-dynamic,--strip-all -I$yoga \
//     -o phones/layout/yoga.wasm phones/layout/yoga.cpp $(find $yoga -name '*.cpp')
//
// Yoga is under the licence in LICENSE-yoga.txt.
#include <yoga/Yoga.h>

#define IMPORT(name) __attribute__((import_module("view"), import_name(name)))

extern "C" {
IMPORT("measure")
void measure(YGNodeConstRef, float, YGMeasureMode, float, YGMeasureMode, YGSize*);

YG_EXPORT void YGNodeMeasureInView(YGNodeRef node) {
  YGNodeSetMeasureFunc(node, [](auto... question) {
    YGSize size;
    measure(question..., &size);
    return size;
  });
}
}
