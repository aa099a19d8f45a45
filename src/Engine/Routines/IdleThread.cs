using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Runs long work that nobody waits for on a thread of its own, which gives way to all others.</summary>
public static partial class IdleThread
{
    private const int LowestPriority = 19;

    public static Task Run(Action work)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        new Thread(() =>
        {
            // The runtime sets no priorities on Linux, where a thread can have its own.
            if (OperatingSystem.IsLinux()) _ = SetPriority(0, 0, LowestPriority);
            try
            {
                work();
                done.SetResult();
            }
            catch (Exception fault)
            {
                done.SetException(fault);
            }
        }) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();
        return done.Task;
    }

    /// <summary>Zeros stand for the calling thread.</summary>
    [LibraryImport("libc", EntryPoint = "setpriority")]
    private static partial int SetPriority(int which, uint who, int priority);
}
