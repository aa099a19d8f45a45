using Engine;

namespace ZarnGame.Client;

/// <summary>A deck at a glance: its hero with skills, its cards, and its life, attack and total mana.</summary>
[NeedsRect]
public class DoubleNewSelectedDeck : Component
{
    [Part] private Text txtTitleDeckName = null!;
    [Part] protected DeckPreview_Character charCard = null!;
    [Part] private List<SingleAttributePanel> attributes = [];
    [Part] private DeckPreview_Skill areaSkill = null!;
    [Part] protected DeckPreview_Card cardPrefab = null!;
    [NotCopied] protected readonly List<DeckPreview_Card> cards = [];

    /// <param name="owned">The levels to show, by card id.</param>
    /// <param name="slotCount">Negative for as many as the player's level allows.</param>
    public virtual void SetDeck(
        PlayerDBEntity player, DeckDBEntity? deck, IReadOnlyDictionary<int, CardDBEntity> owned, IReadOnlySet<int>? banned = null, int slotCount = -1)
    {
        if (deck is null) return;
        var shown = new DeckTotals(deck, owned);
        txtTitleDeckName.Content = DeckNames.Shown(deck.DeckName);
        charCard.SetData(shown.Hero, true, banned?.Contains(shown.Hero.CardID) != true, false);
        ShowHero(shown, [.. AttributesOf(shown), new CardAttributeText("manaCost", $"{shown.Mana}")]);
        cards.ShowDeck(cardPrefab, shown.Cards, slotCount < 0 ? DeckTotals.SlotsOf(player) : slotCount, banned);
    }

    /// <param name="isBoss">The hero's life is that of the solo event's boss, so no attributes are shown.</param>
    public void SetDeckForAI(AI_PersonalityExcelEntity personality, bool isBoss)
    {
        var opponent = new AIPlayerDataPlusDeck(personality.personalityID, ignoreExcelLv: false, shouldShuffle: false);
        var shown = new DeckTotals(opponent.deck, opponent.playerOwnCard);
        txtTitleDeckName.Content = Localizer.GetTextOrName("UISingleModePreBattle", "enemyDeckTitle", shown.Hero.cardExcel!.cardName);
        charCard.SetData(shown.Hero, true, true, isBoss);
        ShowPieces(false);
        ShowHero(shown, isBoss ? [] : AttributesOf(shown));
        cards.ShowDeck(cardPrefab, shown.Cards, shown.Cards.Count);
    }

    /// <summary>The hero's pieces are left out of decks whose levels aren't those of the player's own cards.</summary>
    public void ShowPieces(bool areShown) => charCard.progress.Object.Active = areShown;

    /// <summary>The hero's attributes, with the life that the cards add.</summary>
    private static List<CardAttributeText> AttributesOf(DeckTotals deck) =>
        deck is { Hero.cardExcel: { } row, HeroLevel: { } level }
            ? AttributeTextHandler.GetCharCardAttributeList(row, level)
                .ConvertAll(text => text.name == nameof(level.Life) ? text with { attrValue = $"{deck.Life}" } : text)
            : [];

    private void ShowHero(DeckTotals deck, List<CardAttributeText> values)
    {
        areaSkill.SetData(deck.Hero);
        foreach (var (index, attribute) in attributes.Index())
        {
            attribute.Object.Active = index < values.Count;
            if (index < values.Count) attribute.SetAttribute(values[index], 0, showInfoButton: false);
        }
    }
}
