using Engine;

namespace ZarnGame;

/// <summary>A screen component of which there is one at a time, loaded when it is first asked for.</summary>
public abstract class UISingleton<T> : Component where T : UISingleton<T>
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static T? registered;
    [ThreadStatic] private static bool isLoading;

    /// <summary>The registered one, or a new copy of the template once it has registered itself; none when that fails.</summary>
    public static async Task<T?> GetInstance(string path, Transform parent)
    {
        while (registered == null && isLoading) await Delay.NextFrame();
        if (registered != null) return registered;
        isLoading = true;
        try
        {
            SceneObject.Instantiate(StaticDataGetter.LoadAsset<SceneObject>("", path), parent);
            while (registered == null) await Delay.NextFrame();
            return registered;
        }
        catch (Exception fault)
        {
            Log.Error($"[UISingleton.GetInstance] {fault}");
            return null;
        }
        finally
        {
            isLoading = false;
        }
    }

    protected override void OnCreated()
    {
        if (registered != null) Destroy(Object);
        else registered = (T)this;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(registered, this)) registered = null;
    }
}
