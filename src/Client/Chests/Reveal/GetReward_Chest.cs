using Engine;

namespace ZarnGame.Client;

/// <summary>The chest of a reveal: it wobbles until it is clicked, shakes, throws off its lid, and jumps with each reward.</summary>
[NeedsRect]
public class GetReward_Chest : Component
{
    [Part] public Image topChestImage = null!;

    /// <summary>The right half of a lid in two parts.</summary>
    [Part] public Image secondTopChestImage = null!;
    [Part] public Image botChestImage = null!;
    [Part] public Image openChestImage = null!;
    [Part] public List<ParticleSystem> loot = [];
    [Part] public List<ParticleSystem> sparks = [];
    [NotCopied] public Action? shakeFinishCallback;

    public Animator anim => GetComponent<Animator>()!;

    public void Init(ChestMainExcelEntity type)
    {
        topChestImage.Sprite = StaticDataGetter.LoadUIChestTopBotSprite(type.topChestImageName);
        botChestImage.Sprite = StaticDataGetter.LoadUIChestTopBotSprite(type.botChestImageName);
        openChestImage.Sprite = StaticDataGetter.LoadUIChestTopBotSprite(type.openImageName);
        secondTopChestImage.Enabled = type.secondTopChestImageName != "";
        if (secondTopChestImage.Enabled) secondTopChestImage.Sprite = StaticDataGetter.LoadUIChestTopBotSprite(type.secondTopChestImageName);
    }

    public void FinishMoving() => anim.SetTrigger("StartShakeIdle");

    public void ShakeAndShowTotalSlot()
    {
        anim.SetTrigger("StartShake");
        AudioManager.Instance.PlaySound(SoundEvent.ChestFirstOpen);
    }

    /// <summary>Clip event.</summary>
    public void AnimCallBack_ShakeFinish()
    {
        foreach (var burst in loot) burst.Play();
        anim.SetTrigger("ThrowLid");
        shakeFinishCallback?.Invoke();
    }

    /// <summary>Opens the chest if it is still closed; a running shake doesn't report its end then.</summary>
    public void PopAnim()
    {
        anim.ResetTrigger("StartShake");
        anim.Play("PopReward");
        foreach (var burst in sparks) burst.Play();
    }
}
