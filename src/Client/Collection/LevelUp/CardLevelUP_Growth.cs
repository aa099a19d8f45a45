using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The level-up popup's last row: how the player's growth ratio changes.</summary>
[NeedsRect]
public class CardLevelUP_Growth : Component
{
    [Part] public SingleAttributeInLevelUpPanel_Growth levelUpGrowth = null!;

    /// <summary>The new ratio has reached the arena's limit.</summary>
    public SKColor growthLimitColor = new(0xFFFF8F86);
    public SKColor growthNoLimitColor = SKColors.White;

    /// <summary>Call it before the levels are added to the player's cards.</summary>
    public void Init(int cardLevels, int heroLevels)
    {
        levelUpGrowth.Object.Active = false;
        var player = Player;
        player.GetCardGrowthLv(out var cards, out var heroes, EDeckType.Normal);
        var before = MathF.Round(player.GetNowGrowthRaio(cards, heroes, out _), 1);
        var after = MathF.Round(player.GetNowGrowthRaio(cards + cardLevels, heroes + heroLevels, out var isAtLimit), 1);
        levelUpGrowth.Init(Localizer.GetLocalization("UIPreBattle", "growthTitleText"), "", "%", before, MathF.Round(after - before, 1));
        levelUpGrowth.valueText.Color = isAtLimit ? growthLimitColor : growthNoLimitColor;
    }

    public void StartAnim()
    {
        levelUpGrowth.Object.Active = true;
        levelUpGrowth.StartAnim();
    }

    public void QuickEnd()
    {
        levelUpGrowth.Object.Active = true;
        levelUpGrowth.Skip();
    }
}
