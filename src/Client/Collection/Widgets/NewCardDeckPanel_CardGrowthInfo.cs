/*
 * Shows a growth percentage for the normal deck, worked out by the player object from card and
 * hero levels, and opens a bar that explains its limit.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Shows how much the levels of all cards and heroes add to the player's strength, if the game has such growth.</summary>
[NeedsRect]
public class NewCardDeckPanel_CardGrowthInfo : Component
{
    [Part] private Text ratioText = null!;
    [Part] private RectTransform populateDescriptionPlace = null!;
    private int arenaLv;

    public void SetData(CardDeckPanelState panelState, EDeckType deckType)
    {
        Object.Active = panelState == CardDeckPanelState.Normal && deckType == EDeckType.Normal && GameDefinitions.Instance.ACRIVE_CARD_AND_CHAR_GROWTH_VALUE;
        // While hidden, nothing is computed, so arenaLv and the text keep the values of the last
        // visible call.
        if (!Object.Active) return;
        var player = Player;
        // Kept for the info button, which passes it to the bar; it is 0 without a player entity.
        arenaLv = player.playerDBEntity?.ArenaLV ?? 0;
        player.GetCardGrowthLv(out int cardLevels, out int heroLevels, deckType);
        ratioText.Content = $"{player.GetNowGrowthRaio(cardLevels, heroLevels, out bool reachLimit):0.0}%";
        ratioText.Color = reachLimit ? Palette.Enemy : SKColors.White;
    }

    public void Onclick_InfoButton()
    {
        Screens.GetPanel<GrowthLimitDescriptionBar>(EUIPanelType.Bar).Init(populateDescriptionPlace, arenaLv, true);
        Screens.ShowBar<GrowthLimitDescriptionBar>();
    }
}
