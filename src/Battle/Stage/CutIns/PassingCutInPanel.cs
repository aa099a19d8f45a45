using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Crosses the whole screen for a moment and then calls back.</summary>
public abstract class PassingCutInPanel : CharacterCutIn
{
    /// <summary>Darkens the battle behind it.</summary>
    public SceneObject? maskObject;
    [NotCopied] protected Action? StoreHideCallBack;

    /// <summary>Whether it has begun to leave.</summary>
    [field: NotCopied]
    public bool lag { get; private set; }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        StartRoutine(ExtendShowTime());
    }

    public virtual IEnumerator ExtendShowTime()
    {
        yield return Stay();
        SetMask(false);
        lag = true;
        Hide(StoreHideCallBack);
    }

    /// <summary>What to wait for before it goes.</summary>
    protected abstract object Stay();

    protected void Prepare(Action? hideCallBack)
    {
        lag = false;
        StoreHideCallBack = hideCallBack;
        SetMask(true);
    }

    private void SetMask(bool isOn)
    {
        if (maskObject != null) maskObject.Active = isOn;
    }
}
