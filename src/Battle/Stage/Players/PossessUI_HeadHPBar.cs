using Engine;

namespace ZarnGame.Battle;

/// <summary>A life bar that is part of the token on the stage. Battles use <see cref="UI_HPBar"/>, which is part of the interface.</summary>
public class PossessUI_HeadHPBar : PossessUI_Base
{
    [Part] public Text nameText = null!;
    [Part] public SpriteRenderer HPRenderer = null!;
    public SpriteRenderer? HPPanelRenderer;

    /// <summary>The bar's full width, in its parent's units.</summary>
    [NotCopied] private float maxSizeDelta;
    [NotCopied] private bool isInit;

    private float SpriteWidth => HPRenderer.Sprite!.Size.X;

    public void Initial(PlayerBase player, bool isSelf)
    {
        if (!isInit) maxSizeDelta = SpriteWidth * HPRenderer.Transform.LocalScale.X;
        isInit = true;
        SetWidth(maxSizeDelta);
        nameText.Content = Text.Escape(player.info.playerAccountName);
        nameText.Color = isSelf ? BattleDisplayUtilities.BATTLE_ALLY_HP_NAME : BattleDisplayUtilities.BATTLE_RIVAL_HP_NAME;
        HPRenderer.Color = isSelf ? BattleDisplayUtilities.BATTLE_ALLY_HP_BAR : BattleDisplayUtilities.BATTLE_RIVAL_HP_BAR;
    }

    public void SetHPValue(PlayerBase player) => SetWidth(maxSizeDelta * Math.Clamp((float)player.currentLife / Math.Max(1, player.info.maxLife), 0, 1));

    /// <summary>The left end stays where it is.</summary>
    private void SetWidth(float width)
    {
        var bar = HPRenderer.Transform;
        bar.LocalScale = bar.LocalScale with { X = width / SpriteWidth };
        bar.LocalPosition = bar.LocalPosition with { X = (width - maxSizeDelta) / 2 };
    }
}
