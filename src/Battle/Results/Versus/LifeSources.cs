namespace ZarnGame.Battle;

/// <summary>A player's maximum life, split into what the hero, the deck and card growth contribute.</summary>
public readonly record struct LifeSources(int Hero, int Deck, int Growth, int Total)
{
    public static LifeSources Of(PlayerBase player)
    {
        var total = player.info.maxLife;
        var hero = Math.Min((int)(player.characterCard.charCardLevel?.Life ?? 0), total);
        var deck = player.info.deckProvidedLife;
        // Scripted fights force a maximum that the parts don't add up to.
        return hero + deck > total ? new(hero, 0, 0, total) : new(hero, deck, total - hero - deck, total);
    }

    public static string Percent(float ratio) => FormattableString.Invariant($"{ratio:0.0}%");
}
