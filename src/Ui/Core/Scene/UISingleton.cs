using Engine;

namespace ZarnGame.Ui;

/// <summary>A screen component of which there is one at a time, loaded when it is first asked for.</summary>
public abstract class UISingleton<T> : Component where T : UISingleton<T>
{
    private static readonly WorldLocal<T?> registered = new();
    private static readonly WorldLocal<bool> isLoading = new();

    /// <summary>Returns the registered instance, instantiating the template if needed; <c>null</c> if that fails.</summary>
    public static async Task<T?> GetInstance(string path, Transform parent)
    {
        while (registered.Value == null && isLoading.Value) await Delay.NextFrame();
        if (registered.Value != null) return registered.Value;
        isLoading.Value = true;
        try
        {
            SceneObject.Instantiate(StaticDataGetter.LoadAsset<SceneObject>("", path), parent);
            while (registered.Value == null) await Delay.NextFrame();
            return registered.Value;
        }
        catch (Exception fault)
        {
            Log.Error($"[UISingleton.GetInstance] {fault}");
            return null;
        }
        finally
        {
            isLoading.Value = false;
        }
    }

    /// <summary>The same for a template named after the class, under one of the canvases of <see cref="UITransformReference"/>.</summary>
    protected static async Task<T?> GetInstanceOn(string canvasKey) => UITransformReference.TryGetTransform(canvasKey, out var canvas)
        ? await GetInstance(typeof(T).Name, canvas)
        : throw new InvalidOperationException($"[{typeof(T).Name}.GetInstance] Can't get transform");

    protected override void OnCreated()
    {
        if (registered.Value != null) Destroy(Object);
        else registered.Value = (T)this;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(registered.Value, this)) registered.Value = null;
    }
}
