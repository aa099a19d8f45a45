using Engine;

namespace ZarnGame.Battle;

/// <summary>The building of a wonder.</summary>
public class WonderSpriteBehavior : ZarnGameObject
{
    public SceneObject? wonderBody;

    /// <summary>What is only seen while it is being built.</summary>
    public SceneObject? GO_only_show_at_first;
    public Animator? start_anim;
    public ObjectEffectLayerManager? layerManager;

    protected override void OnStarted() => Init();

    public virtual void Init()
    {
        if (layerManager == null) layerManager = Object.GetComponent<ObjectEffectLayerManager>();
        var place = Transform.Position;
        if (layerManager != null) layerManager.SetWonderLayer(place.X, place.Z);
    }

    /// <summary>What the wonder does when somebody visits it.</summary>
    public virtual void FireWonder(Action? finishCallback) => finishCallback?.Invoke();

    public void Hide()
    {
        Show(wonderBody, false);
        Show(GO_only_show_at_first, false);
        if (start_anim != null) start_anim.Enabled = false;
    }

    public void Show() => Show(wonderBody, true);

    /// <summary>The body appears when the building's effect is over.</summary>
    protected void ShowBodyWhenBuilt()
    {
        if (GO_only_show_at_first == null || GO_only_show_at_first.GetComponent<ObjectEffectWithTrigger>() is not { } building) return;
        building.OnFinishDelegate = () =>
        {
            Show(GO_only_show_at_first, false);
            Show();
        };
    }

    protected static void Show(SceneObject? thing, bool show)
    {
        if (thing != null) thing.Active = show;
    }
}
