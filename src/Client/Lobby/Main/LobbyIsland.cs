/*
 * Fills the hero places from the player's cards and lets the heroes hop. Show picks and ranks the
 * cards, while Cheer sends every index through OnClick_Hero.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The middle of the lobby: the hero of the deck in use on a podium, between the player's two strongest other heroes.</summary>
[NeedsRect]
public class LobbyIsland : Component
{
    /// <summary>In drawing order: the podium last.</summary>
    [Part] private List<Image> heroes = [];

    public void Show(PlayerData player)
    {
        // Null without a matching deck; then no card equals it, and level, then the lower id,
        // decides alone.
        var leader = player.playerDeck?.GetValueOrDefault(player.playerDBEntity!.LastUsedDeckID)?.CharacterCardId;
        var shown = (player.playerCard ?? []).Values
            .Where(static card => card.cardExcel is { cardType: ECardType.Character } hero && hero.GetCardArenaType() == EArenaType.Standard)
            .Where(static card => !card.IsCardNotActiveYet())
            .OrderByDescending(card => card.CardID == leader).ThenByDescending(static card => card.CardLevel).ThenBy(static card => card.CardID)
            .Take(heroes.Count).ToList();
        // Reversed because the podium is last in the list but the leader is first in shown. With
        // three pictures and two cards, the first picture in the list loses its place.
        foreach (var (index, picture) in Enumerable.Reverse(heroes).Index())
        {
            picture.Transform.Parent!.Object.Active = index < shown.Count;
            if (shown.ElementAtOrDefault(index) is not { CardID: var id }) continue;
            picture.Sprite = StaticDataGetter.LoadUIVSChar(id, player.GetNowActiveCharSkinID(id), out _);
        }
    }

    public void Cheer()
    {
        for (var i = 0; i < heroes.Count; i++) OnClick_Hero(i);
    }

    public void OnClick_Hero(int index)
    {
        if (heroes[index].GetComponent<Animator>() is { IsActiveAndEnabled: true } animator) animator.SetTrigger("Hop");
    }
}
