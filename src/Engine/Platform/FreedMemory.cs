using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Gives memory that native code has freed back to the system. The usual allocator of Linux keeps it: hundreds of megabytes, after pictures were drawn.
/// </summary>
internal static partial class FreedMemory
{
    private static bool isMissing = !OperatingSystem.IsLinux();

    public static void Return()
    {
        if (isMissing) return;
        try
        {
            Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // Another allocator than glibc's.
            isMissing = true;
        }
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
