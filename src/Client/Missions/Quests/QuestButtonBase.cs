using Engine;

namespace ZarnGame.Client;

/// <summary>A button of the quest popup. It is used again for other missions, so each fill replaces its click action.</summary>
[NeedsRect]
public abstract class QuestButtonBase : Component
{
    [Part] public ButtonAnimationComponent button = null!;
    [Part] public SceneObject canCollectBG = null!;
    [Part] public SceneObject notCheckImage = null!;

    /// <summary>Marks the button whose details are shown.</summary>
    [Part] public SceneObject selection = null!;

    [NotCopied] protected Action? buttonAction;

    public virtual void OnClick() => buttonAction?.Invoke();

    public virtual void SetBgImage(bool canCollect)
    {
        canCollectBG.Active = canCollect;
        SetNotCheckImage(!canCollect);
    }

    public void SetNotCheckImage(bool isCheck) => notCheckImage.Active = !isCheck;
}
