using Engine;

namespace ZarnGame.Client;

/// <summary>A life bar for a figure on a board that always stands at a fifth. No screen uses it.</summary>
public class StoryModeStageBar : PossessUI_Base
{
    private const float Share = 0.2f;

    [Part] public SpriteRenderer HPRenderer = null!;

    /// <summary>The fill's horizontal scale when it is full.</summary>
    [NotCopied] private float? maxSizeDelta;

    public void Initial(bool isOwnSide)
    {
        maxSizeDelta ??= HPRenderer.Transform.LocalScale.X;
        HPRenderer.Color = isOwnSide ? BattleDisplayUtilities.BATTLE_ALLY_HP_BAR : BattleDisplayUtilities.BATTLE_RIVAL_HP_BAR;
        SetHPValue();
    }

    public void SetHPValue() => HPRenderer.Transform.LocalScale = HPRenderer.Transform.LocalScale with { X = (maxSizeDelta ?? 0) * Share };

    protected override void OnCreated() => Initial(isOwnSide: true);
}
