using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Gives unused memory back to the system. A game at rest allocates so little that the collector wouldn't run for hours, and the usual allocator of Linux
/// keeps what native code has freed: hundreds of megabytes, after pictures were drawn.
/// </summary>
internal static partial class FreedMemory
{
    private static bool isMissing = !OperatingSystem.IsLinux();

    /// <summary>To be called on a worker.</summary>
    public static void Return()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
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
