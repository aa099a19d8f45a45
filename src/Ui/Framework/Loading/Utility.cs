using Engine;

namespace ZarnGame.Ui;

public static class Utility
{
    private const int totalTestType = 4;
    private static readonly WorldLocal<int> testingType = new();

    /// <summary>A component of the child at a path such as "container/Title".</summary>
    public static T? TryToGetComponent<T>(SceneObject obj, string transformHierarchy) where T : class =>
        obj.Find(transformHierarchy) is { } child ? child.GetComponent<T>() : null;

    /// <summary>For developers: each call tells another figure of the memory in use.</summary>
    public static void ShowTextureSize()
    {
        testingType.Value = (testingType.Value + 5) % totalTestType;
        var memory = GC.GetGCMemoryInfo();
        var (name, bytes) = testingType.Value switch
        {
            1 => ("allocated", GC.GetTotalMemory(forceFullCollection: false)),
            2 => ("reserved", memory.TotalCommittedBytes),
            3 => ("reserved and unused", memory.TotalCommittedBytes - memory.HeapSizeBytes),
            _ => ("in all", Environment.WorkingSet),
        };
        Log.Info($"Memory {name}: {bytes / 1048576.0:F1} MB, {bytes / 1073741824.0:F2} GB");
    }
}
