using Engine;

namespace ZarnGame;

/// <summary>A component of which there is one. It is made when first asked for, unless a scene brings it.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static T? _instance;

    public static T Instance
    {
        get
        {
            if (_instance == null) new SceneObject(typeof(T).Name).AddComponent<T>();
            return _instance!;
        }
    }

    protected override void OnCreated()
    {
        if (_instance != null && !ReferenceEquals(_instance, this))
        {
            Destroy(this);
            return;
        }
        _instance = (T)this;
        Object.KeepOnSceneChange = true;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this)) _instance = null;
    }
}
