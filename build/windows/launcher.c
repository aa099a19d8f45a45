// What players start on Windows. It runs the game in the folder beside it, as .NET's own launcher does. That one says nothing when the folder is missing,
// as it is after a double click inside the archive: Windows then unpacks only the program.
#include <windows.h>

#define LONGEST_PATH 32768

typedef int (*run_app)(int argc, const wchar_t **argv, const wchar_t *program, const wchar_t *runtime, const wchar_t *app);

static wchar_t program[LONGEST_PATH], runtime[LONGEST_PATH + 32], host[LONGEST_PATH + 32], app[LONGEST_PATH + 32];

static int say_that_files_are_missing(void)
{
    int is_chinese = PRIMARYLANGID(GetUserDefaultUILanguage()) == LANG_CHINESE;
    MessageBoxW(NULL,
        is_chinese ? L"找不到遊戲的其他檔案。請先解壓縮整個壓縮檔，再從解壓縮後的資料夾啟動 TolvaneFight。"
                   : L"The other files of the game are missing. Unpack the whole archive first, then start TolvaneFight from the unpacked folder.",
        L"Tolvane Fight", MB_OK | MB_ICONINFORMATION);
    return 1;
}

int wmain(int argc, const wchar_t **argv)
{
    DWORD length = GetModuleFileNameW(NULL, program, LONGEST_PATH);
    while (length > 0 && program[length - 1] != L'\\') length--;
    lstrcpynW(runtime, program, length + 1);
    lstrcatW(runtime, L"game");
    lstrcatW(lstrcpyW(host, runtime), L"\\hostfxr.dll");
    lstrcatW(lstrcpyW(app, runtime), L"\\TolvaneFight.dll");

    HMODULE library = LoadLibraryExW(host, NULL, LOAD_WITH_ALTERED_SEARCH_PATH);
    run_app run = library ? (run_app)(void *)GetProcAddress(library, "hostfxr_main_startupinfo") : NULL;
    if (!run || GetFileAttributesW(app) == INVALID_FILE_ATTRIBUTES) return say_that_files_are_missing();
    return run(argc, argv, program, runtime, app);
}
