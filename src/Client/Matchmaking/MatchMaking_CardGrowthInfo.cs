/*
 * Shows the growth bonus as a percentage and explains its limit on request. SetData must run
 * first, because the info button reuses the arena level that it stores.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The bonus that the levels of all cards give; red while the arena caps it.</summary>
[NeedsRect]
public class MatchMaking_CardGrowthInfo : Component
{
    private static readonly SKColor Capped = new(0xFFFF7A6E);

    [Part] private Text ratioText = null!;
    [Part] private RectTransform populateDescriptionPlace = null!;
    [NotCopied] private int arenaLv;

    public void SetData()
    {
        var player = Player;
        Object.Active = GameDefinitions.Instance.ACRIVE_CARD_AND_CHAR_GROWTH_VALUE;
        arenaLv = player.playerDBEntity!.ArenaLV;
        player.GetCardGrowthLv(out var cards, out var heroes, EDeckType.Normal);
        // The percent sign stands outside the number format, so the value isn't multiplied by 100:
        // 12.34 reads "12.3%". The same call tells whether the cap applies, which picks the colour
        // below.
        ratioText.Content = $"{player.GetNowGrowthRaio(cards, heroes, out var isCapped):0.0}%";
        ratioText.Color = isCapped ? Capped : SKColors.White;
    }

    public void Onclick_InfoButton()
    {
        Screens.GetPanel<GrowthLimitDescriptionBar>(EUIPanelType.Bar).Init(populateDescriptionPlace, arenaLv, true);
        Screens.ShowBar<GrowthLimitDescriptionBar>();
    }
}
