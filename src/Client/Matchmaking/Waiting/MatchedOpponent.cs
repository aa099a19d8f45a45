/*
 * Fills one rival's card from the battle's data. Rating and win count are both written on each
 * call, but just one of them is visible, depending on the game mode.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An opponent who has just been found: their hero, name, hero level and rating.</summary>
[NeedsRect]
public class MatchedOpponent : Component
{
    [Part] private Image figure = null!;
    [Part] private Text info_name = null!;
    [Part] private LocalizationWithParam info_level = null!;
    [Part] private Text info_rank = null!;
    [Part] private LocalizationWithParam info_winCount = null!;
    [Part] private SceneObject rankPanel = null!;
    [Part] private RatingIcon ratingIcon = null!;

    public void Show(BattlePlayerInfo player, BattleSetting setting)
    {
        // Fair fights have no rating.
        var showsWins = setting.gameMode == EGameMode.PvPFairFight;
        ratingIcon.Show(setting.arenaType);
        figure.Sprite = StaticDataGetter.LoadUIVSChar(player.playerDeck.CharacterCardId, player.charModelID, out _);
        info_name.Content = player.playerAccountName;
        // A hero missing from the level table counts as level 1.
        info_level.Init($"{player.playerCardsLevelTable.GetValueOrDefault(player.playerDeck.CharacterCardId, 1)}");
        rankPanel.Active = !showsWins;
        info_winCount.Object.Active = showsWins;
        info_rank.Content = $"{player.elo}";
        info_winCount.Init($"{player.winCount}");
    }
}
