using Engine;

namespace ZarnGame.Unseen;

/// <summary>Looks where the figure looks whose turn it is.</summary>
public class FlippingEffectByPlayerFlipItemController : ItemControllerBase
{
    public List<ParticleSystem> particleFlipRendererList = [];

    /// <summary>How it is drawn beside a figure that isn't mirrored.</summary>
    public bool defaultFlip;

    public override void InitController()
    {
        if (ClientBattleControllerBase.Instance is not { } battle) return;
        var isMirrored = battle.GetCharacter(battle.runtimeModel.currentPlayerIndex) is RigBattleCharacter { rigBillboard.isFlip: true };
        SetIsFlip(isMirrored != defaultFlip);
    }

    public void SetIsFlip(bool setFlip)
    {
        foreach (var particles in particleFlipRendererList) particles.FlipX = !setFlip;
    }
}
