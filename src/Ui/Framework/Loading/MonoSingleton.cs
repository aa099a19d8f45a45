using Engine;

namespace ZarnGame.Ui;

/// <summary>A component of which there is one. It is made when first asked for, unless a scene brings it.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    private static readonly WorldLocal<T?> _instance = new();

    public static T Instance
    {
        get
        {
            if (_instance.Value == null) new SceneObject(typeof(T).Name).AddComponent<T>();
            return _instance.Value!;
        }
    }

    protected override void OnCreated()
    {
        if (_instance.Value != null && !ReferenceEquals(_instance.Value, this))
        {
            Destroy(this);
            return;
        }
        _instance.Value = (T)this;
        Object.KeepOnSceneChange = true;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance.Value, this)) _instance.Value = null;
    }
}
