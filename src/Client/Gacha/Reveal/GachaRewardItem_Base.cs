using Engine;

namespace ZarnGame.Client;

/// <summary>A drawn item. It stays hidden until its turn in the reveal.</summary>
[NeedsRect]
public abstract class GachaRewardItem_Base : Component
{
    [Part] private SceneObject body = null!;
    [Part] private RectTransform effectTrans = null!;

    /// <summary>Whether the item is rare enough for the grand entrance.</summary>
    protected abstract bool IsHigh { get; }

    private Animator anim => GetComponent<Animator>()!;

    public abstract void Init(SingleFinalRewardData reward);

    /// <summary>For hosts that animate the item themselves.</summary>
    public void ShowBody() => body.Active = true;

    public virtual void PlayGetReward()
    {
        body.Active = true;
        anim.SetTrigger(IsHigh ? "ShowHigh" : "ShowNormal");
        AudioManager.Instance.PlaySound(IsHigh ? "RevealEpic" : "CardReveal");
    }

    public virtual void SkipGetReward()
    {
        body.Active = true;
        anim.SetTrigger("Skip");
    }

    protected void AddParticles(string name) => SceneObject.Instantiate(StaticDataGetter.Load_Homeland_Rarity_Partical_Prefab(name), effectTrans);
}
